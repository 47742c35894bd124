/*
 * Holds what is worn on the back, each a Prop of a hand-typed reach and a function that draws it.
 * Parts.Pack asks a look's pack for its Reach and calls Put, which runs the function with a finer
 * pen. Some packs scale with the shoulders or hips of the build, others have one size for
 * everybody.
 */
using SkiaSharp;

namespace Mewbay.Art;

/// <summary>What is carried on the back and looks out behind the body. 0,0 lies between the shoulders.</summary>
static class Packs
{
    public static readonly Prop Rucksack = new(-66, -40, 66, 52, (p, k) =>
    {
        // Half the width of the bag: at a Shoulder of 1 it spans -44 to 44, the flap goes 8
        // further, and the straps are centred 8 further in, at 36.
        float w = 44 * k.Build.Shoulder;
        p.Box(-w, -24, w * 2, 72, 22, k.B, 7);
        p.Form(Shape.Ribbon(-w - 8, -26, 10, w + 8, -26, 10), k.A.Light(.2f), 4, q =>
        {
            foreach (int side in new[] { -1, 1 })
                q.Area(side * (w - 8) - 4, -44, 8, 40, Pal.Walnut);
        });
    });

    public static readonly Prop Logs = new(-99, -56, 99, 30, (p, k) =>
    {
        // The logs go from the bottom up, 22 apart and 24 high, so each overlaps the one below by
        // about 2.
        foreach (var (x, y, turn) in new[] { (0f, 8f, 4f), (-3, -14, -3), (3, -36, 3) })
            p.Put(x, y, 1, turn, q =>
            {
                q.Box(-90, -12, 180, 24, 12, Pal.Teak, 5, r => r.Line(Pal.Walnut.A(.6f), 2.4f, -80, -3, 0, -5, 80, -2));
                foreach (int side in new[] { -1, 1 })
                    q.Oval(side * 83, 0, 8.5f, 11.5f, Pal.Butter, 2, r => r.Ring(side * 83, 0, 4, Pal.Oat, 2));
            });
    });

    public static readonly Prop Surfboard = new(11, -149, 77, 81, (p, k) =>
        p.Form("M20,72 C6,20 22,-110 58,-144 C82,-100 76,20 46,72 C38,78 28,78 20,72 Z", k.B, 7, q =>
        {
            q.Line(k.A, 8, 34, 80, 40, -30, 60, -150);
            q.Line(Pal.White.A(.8f), 3, 24, 60, 30, -40, 48, -110);
        })
    );

    public static readonly Prop Cape = new(-92, -30, 92, 82, (p, k) =>
    {
        var b = k.Build;
        p.Form(Shape.Sym(0, -24, 30 * b.Shoulder, -20, 52 * b.Hip, 30, 66 * b.Hip, 70, 40, 76, 18, 70, 0, 78), k.A, 7);
    });

    public static readonly Prop Collar = new(-78, -71, 78, 82, (p, k) =>
    {
        var b = k.Build;
        // The same outline as Cape has; a change to one must be made to the other if they are to
        // match.
        p.Form(Shape.Sym(0, -24, 30 * b.Shoulder, -20, 52 * b.Hip, 30, 66 * b.Hip, 70, 40, 76, 18, 70, 0, 78), k.A, 7);
        p.Form("M-30,-14 L-74,-66 C-66,-30 -56,-10 -34,6 L34,6 C56,-10 66,-30 74,-66 L30,-14 Z", k.A, 6, q =>
            q.Edge("M-30,-10 L-64,-52 M30,-10 L64,-52", k.B, 8)
        );
    });

    /// <summary>
    /// Only the right wing is described; Both supplies the left one, which is why the reach is the
    /// same on either side.
    /// </summary>
    public static readonly Prop Wings = new(-74, -43, 74, 54, (p, k) =>
        p.Both(q =>
            q.Form("M8,-14 C26,-44 62,-44 70,-26 C70,-6 54,4 44,8 C54,22 48,44 36,50 C20,44 8,20 8,6 Z", k.B.A(.92f), 5, r =>
                r.Line(k.B.Dark(.2f), 2.6f, 8, 0, 34, -18, 60, -24)
            )
        )
    );

    public static readonly Prop Parasol = new(-74, -148, 98, 46, (p, k) =>
    {
        p.Cord(Pal.Teak, 4, 10, -56, 36, 40);
        p.Form(Shape.Star(12, -62, 84, .95f, 12, -75), k.B.Light(.2f), 7, q =>
        {
            // .5236 is 30 degrees in radians, so twelve ribs go all the way round. At 90 they are
            // longer than the canopy's radius of 84 and so meet its edge.
            for (int i = 0; i < 12; i++)
                q.Line(k.A.A(.7f), 2.8f, 12, -62, 12 + 90 * MathF.Cos(i * .5236f), -62 + 90 * MathF.Sin(i * .5236f));
            q.Ring(12, -62, 66, k.A, 5);
        });
    });

    // the back half of a hotdog
    public static readonly Prop Bun = new(-66, -48, 66, 56, (p, k) => p.Box(-62, -44, 124, 96, 40, Pal.Hex("#E0A35C"), 8));

    public static readonly Prop Drum = new(-56, -37, 56, 58, (p, k) =>
    {
        p.Box(-52, -22, 104, 76, 20, k.A, 7, q => q.Line(k.B, 5, -60, 40, -34, -10, -8, 40, 18, -10, 44, 40, 70, -10));
        // The skin comes last, to cover the upper edge of the drum.
        p.Oval(0, -20, 52, 13, Pal.Cream, 3);
    });
}
