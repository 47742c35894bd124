/*
 * Working hats in the same form as the class's other props: a box of left, top, right and bottom,
 * then a callback that stacks shapes in head space from back to front. Hats that wrap the head
 * share Band, which fits its ends to the width of the head and passes a print on to Form; the
 * others have fixed outlines or scale their own points. Changing Band therefore changes the towel,
 * headband, sweatband, goggles and visor together.
 */
using SkiaSharp;

namespace Mewbay.Art;

/// <summary>Hats that tell what somebody does.</summary>
static partial class Hats
{
    public static readonly Prop TowelTwist = new(-65, -68, 65, -7, (p, k) =>
    {
        Band(p, k, k.B, 8, q =>
        {
            for (int i = -4; i <= 4; i++)
                q.Line(k.A, 3, i * 15 - 4, -46, i * 15 + 5, -8);
        });
        // The two ends of the towel come after the band and before the knot, which covers where
        // they meet.
        p.Form(Shape.Ribbon(4, -40, 5, 14, -56, 7.5f), k.B, 3);
        p.Form(Shape.Ribbon(-4, -40, 5, -12, -54, 7.5f), k.B, 3);
        p.Oval(0, -38, 8, 7.5f, k.A, 3);
    });

    public static readonly Prop Headband = new(-64, -46, 85, 4, (p, k) =>
    {
        float w = k.Build.HeadWidth;
        // The tails start at 48 times the head width, just inside the band's end at 50, and are
        // drawn first so that the band covers their roots.
        p.Form(Shape.Ribbon(48 * w, -20, 4, 62 * w, -28, 5, 70 * w, -22, 4), k.B, 2);
        p.Form(Shape.Ribbon(48 * w, -18, 4, 62 * w, -14, 5, 68 * w, -4, 4), k.B, 2);
        Band(p, k, k.B, 6.5f, q => q.Flat(Shape.Oval(0, -35, 8, 5), k.A));
    });

    public static readonly Prop Sweatband = new(-57, -47, 57, -7, (p, k) =>
        Band(p, k, k.A, 7.5f, q => q.Line(k.B, 4, -56, -12, -28, -31, 0, -35, 28, -31, 56, -12))
    );

    public static readonly Prop Bandana = new(-52, -51, 71, -10, (p, k) =>
    {
        float w = k.Build.HeadWidth;
        p.Form(Shape.Blob(46 * w, -22, 58 * w, -34, 66 * w, -26, 54 * w, -14), k.A, 2);
        // The points at the sides move with the head's width while those near the middle stay,
        // which stretches the cloth only where it wraps round. The knot has been drawn already and
        // is tucked under it.
        p.Form(Shape.Blob(-47 * w, -18, -30, -39, 0, -47, 30, -39, 47 * w, -18, 0, -27), k.A, 5, q =>
            q.Spots("-40,-24 -30,-33 -20,-26 -10,-37 0,-32 10,-38 20,-28 30,-33 40,-24", 2.6f, 2.6f, k.B)
        );
    });

    public static readonly Prop Bell = new(-25, -72, 25, -33, (p, k) =>
    {
        // The stripe is 120 wide on a box of 42, so only the box's outline decides where it ends.
        p.Box(-21, -62, 42, 25, 7, k.A, 5, q => q.Area(-60, -46, 120, 6, Pal.Honey));
        p.Oval(0, -64, 5, 4, Pal.Honey, 1);
    });

    public static readonly Prop Sailor = new(-35, -64, 35, -29, (p, k) =>
    {
        p.Form("-24,-36 -27,-54 0,-60 27,-54 24,-36", Pal.Cream, 5);
        p.Box(-29, -46, 58, 13, 6, Pal.Cream, 3, q => q.Area(-60, -42, 120, 4.5f, k.A));
    });

    public static readonly Prop Chef = new(-39, -90, 39, -28, (p, k) =>
        p.Form(
            Shape.Union(Shape.Oval(-18, -62, 17, 15), Shape.Oval(18, -62, 17, 15), Shape.Oval(0, -70, 19, 16), Shape.Round(-24, -60, 48, 28, 4)),
            Pal.Cream,
            6,
            q => q.Area(-60, -41, 120, 5, k.A)
        )
    );

    public static readonly Prop Captain = new(-48, -72, 48, -17, (p, k) =>
    {
        p.Form("-30,-34 -42,-54 0,-68 42,-54 30,-34 0,-39", Pal.Cream);
        p.Form(Shape.Ribbon(-31, -33, 6, 0, -39, 6.5f, 31, -33, 6), k.A, 3);
        // The peak covers the lower edge of the band, and its darker shade sets it off.
        p.Form("-26,-32 0,-38 26,-32 20,-22 0,-25 -20,-22", k.A.Dark(.25f), 2);
        p.Form(Shape.SoftStar(0, -50, 9), Pal.Honey, 1, width: 2.4f);
    });

    public static readonly Prop Driver = new(-37, -68, 37, -21, (p, k) =>
    {
        p.Form("M-28,-36 L-33,-58 Q0,-70 33,-58 L28,-36 Z", k.A, 5, q =>
        {
            // Nine stripes, 3 wide and 8 apart. Taking off 1.5 centres them, so the middle one
            // runs from -1.5 to 1.5.
            for (int i = -4; i <= 4; i++)
                q.Area(i * 8 - 1.5f, -80, 3, 60, k.B);
        });
        p.Form("-30,-35 0,-41 30,-35 25,-25 0,-30 -25,-25", k.A.Dark(.2f), 3);
    });

    public static readonly Prop Goggles = new(-58, -56, 58, -9, (p, k) =>
    {
        Band(p, k, Pal.Walnut, 4.5f);
        // A loop and not a mirrored drawing, because the gleam has to lean the same way in both
        // lenses: it always runs from 9 left of the centre to the centre.
        foreach (int side in new[] { -1, 1 })
            p.Oval(side * 15, -37, 14, 13, Pal.Sky, 3, q => q.Line(Pal.White.A(.8f), 4, side * 15 - 9, -34, side * 15, -46), 4.5f);
        p.Cord(Pal.Honey, 4, -3, -38, 3, -38);
    });

    public static readonly Prop Rain = new(-60, -68, 60, -15, (p, k) =>
    {
        // The brim is first here and the crown stands on it.
        p.Form("-56,-22 -36,-40 0,-46 36,-40 56,-22 30,-20 0,-28 -30,-20", k.A, 5);
        p.Form("-32,-34 -27,-54 0,-64 27,-54 32,-34 0,-31", k.A, 6, q =>
        {
            q.Line(k.A.Dark(.2f), 2.6f, -12, -30, -9, -60);
            q.Line(k.A.Dark(.2f), 2.6f, 12, -30, 9, -60);
        });
    });

    public static readonly Prop Alpine = new(-46, -91, 49, -22, (p, k) =>
    {
        // The feather starts behind the crown, which hides its root; the blossom comes last, over
        // the brim.
        p.Form("M22,-48 C22,-68 30,-82 44,-87 C46,-72 40,-56 28,-46 Z", Pal.Cream, 4, q => q.Line(Pal.Oat, 2.6f, 24, -48, 32, -66, 42, -84));
        p.Form("-30,-34 -26,-58 -4,-68 10,-60 28,-58 30,-34 0,-30", k.A, 6, q => q.Area(-60, -44, 120, 7, k.B));
        p.Form("-42,-37 -30,-41 0,-34 30,-41 42,-37 28,-28 0,-26 -28,-28", k.A, 4);
        Blossom(p, 22, -43, .62f, Pal.White, Pal.Honey);
    });

    public static readonly Prop Hunter = new(-55, -73, 55, -3, (p, k) =>
    {
        // The ear flaps go under the cap. Their ground is darker than the cap's, but both get the
        // same checks.
        foreach (int side in new[] { -1, 1 })
            p.Form(Shape.Blob(side * 30, -40, side * 46, -34, side * 50, -12, side * 40, -8, side * 32, -22), k.A.Dark(.1f), 4, q => Checks(q, k.A));
        p.Form("-34,-33 -29,-56 0,-66 29,-56 34,-33 0,-36", k.A, 6, q => Checks(q, k.A));
        p.Form("-30,-34 0,-41 30,-34 22,-23 0,-27 -22,-23", k.A.Dark(.16f), 3);
        p.Oval(0, -65, 5, 4, k.A.Dark(.16f), 1);
    });

    public static readonly Prop Safari = new(-54, -80, 54, -17, (p, k) =>
    {
        p.Form("-50,-24 -34,-36 0,-42 34,-36 50,-24 28,-22 0,-28 -28,-22", Pal.Hex("#E9D3A0"), 5);
        p.Form("-33,-34 -30,-58 0,-72 30,-58 33,-34 0,-30", Pal.Hex("#E9D3A0"), 6, q =>
        {
            q.Area(-60, -46, 120, 9, k.A);
            // The seam starts at -46, the top edge of the band, and so does not cross it.
            q.Line(Pal.Oat, 2.6f, 0, -46, 0, -76);
        });
        p.Oval(0, -72, 4.5f, 4, Pal.Oat, 1);
    });

    public static readonly Prop Shower = new(-55, -77, 55, -12, (p, k) =>
    {
        p.Form("-44,-24 -46,-50 -22,-69 14,-71 42,-54 44,-24 0,-32", k.A.Light(.3f), 7, q =>
            q.Spots("-28,-40 -12,-54 6,-42 22,-56 32,-38 -30,-58 2,-64", 4, 4, k.B)
        );
        // The elastic is drawn over the lower edge of the cap and closes it off.
        p.Form(Shape.Ribbon(-45, -22, 5.5f, -24, -32, 6, 0, -35, 6.5f, 24, -32, 6, 45, -22, 5.5f), k.B, 3);
    });

    public static readonly Prop Visor = new(-63, -48, 63, -8, (p, k) =>
    {
        Band(p, k, k.A, 6);
        // Slightly see-through at .95, so the band beneath it must be drawn first.
        p.Form("-36,-33 0,-44 36,-33 42,-18 0,-28 -42,-18", k.A.Light(.2f).A(.95f), 4);
    });

    public static readonly Prop Angler = new(-54, -70, 54, -17, (p, k) =>
    {
        p.Form("M-27,-38 L-23,-62 Q0,-69 23,-62 L27,-38 Z", k.A, 5, q => q.Area(-40, -50, 80, 9, k.A.Dark(.25f)));
        p.Form("-29,-41 0,-36 29,-41 50,-24 26,-22 0,-25 -26,-22 -50,-24", k.A, 5);
        // One path with two closed figures, body and tail, which makes the fish a single shape.
        p.Form("M10,-47 Q20,-56 28,-47 Q20,-40 10,-47 Z M27,-47 L34,-53 L34,-41 Z", Pal.Persimmon, 1, width: 2.4f);
        p.Line(Pal.Honey, 2.6f, -18, -54, -18, -42, -12, -40, -10, -45);
    });

    /// <summary>A band around the head, below the ears.</summary>
    static void Band(Pen p, Look k, SKColor colour, float width, Action<Pen>? print = null)
    {
        float w = k.Build.HeadWidth;
        // The ends sit at 50 times the head's width and narrow to three quarters: width 8 gives 6
        // there. The inner points do not scale, so a broad head draws out only the sides. Without
        // a print, null is handed on to Form.
        p.Form(Shape.Ribbon(-50 * w, -17, width * .75f, -28, -31, width, 0, -35, width, 28, -31, width, 50 * w, -17, width * .75f), colour, 4, print);
    }
}
