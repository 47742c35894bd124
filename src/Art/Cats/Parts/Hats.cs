/*
 * Holds the hats, each a Prop made of its reach (left, top, right, bottom) and a function that
 * draws it. Nothing is drawn until Prop.Put calls that function with a finer pen and the look, as
 * Head.Whole does after the face and Parts.Hat does by itself. Shapes are painted in the order
 * written, so a later one covers what lies beneath it. The reach is typed in by hand and not
 * derived from the drawing, so whoever moves a shape must check those four numbers too.
 */
using SkiaSharp;

namespace Mewbay.Art;

/// <summary>What cats wear on their heads. Hats sit about 34 above the neck; the skull is 84 wide there and the ears' tips reach 62.</summary>
static partial class Hats
{
    /// <summary>
    /// The reach is the drawing plus about 4 for its line: the brim's half-width of 55 gives 59,
    /// the crown's top at -66 gives -70, and the brim's lower edge at -31 + 13 = -18 gives -14.
    /// </summary>
    public static readonly Prop Straw = new(-59, -70, 59, -14, (p, k) =>
    {
        p.Oval(0, -31, 55, 13, Pal.Butter, 5);
        // The crown comes after the brim and ends at -27, while the brim goes on to -18, so the
        // brim's front stays visible below it.
        p.Form("-31,-32 -28,-56 0,-66 28,-56 31,-32 0,-27", Pal.Butter.Light(.1f), 6, q =>
        {
            q.Area(-60, -43, 120, 9, k.A);
            for (int i = 0; i < 4; i++)
                q.Line(Pal.Oat.A(.6f), 2, -40, -50 - i * 6, 0, -53 - i * 6, 40, -50 - i * 6);
        });
    });

    public static readonly Prop Beret = new(-40, -77, 52, -27, (p, k) =>
    {
        p.Cord(k.A, 5, 10, -62, 14, -70);
        p.Form("-34,-34 -26,-54 8,-64 44,-52 42,-36 4,-32", k.A);
    });

    public static readonly Prop Propeller = new(-36, -79, 36, -29, (p, k) =>
    {
        // The panel starts above the crown's top and ends below its rim, so it counts on Form to
        // keep it within the outline.
        p.Form("-30,-34 -26,-52 0,-61 26,-52 30,-34 0,-37", k.A, 5, q => q.Flat(Shape.Poly(0, -66, 12, -30, -12, -30), k.B));
        p.Oval(-14, -70, 14, 5, Pal.Persimmon, 2);
        p.Oval(14, -68, 14, 5, Pal.Lagoon, 2);
        // The hub comes last to hide the seam at 0, where the two blades meet.
        p.Oval(0, -67, 4.6f, 5.6f, Pal.Honey, 1);
    });

    public static readonly Prop Phones = new(-71, -59, 71, 21, (p, k) =>
    {
        float w = k.Build.HeadWidth;
        // Only the band's ends follow the width of the head; its bends at 45 and its top stay put.
        p.Cord(k.A, 5.6f, -57 * w, 0, -45, -38, 0, -52, 45, -38, 57 * w, 0);
        // Each box starts 9 left of its centre and is 18 wide, so at w = 1 the cups span 49 to 67
        // on either side and cover the band's ends at 57.
        foreach (int side in new[] { -1, 1 })
            p.Box(side * 58 * w - 9, -12, 18, 29, 9, k.B, 4);
    });

    public static readonly Prop Muffs = new(-83, -59, 83, 26, (p, k) =>
    {
        float w = k.Build.HeadWidth;
        p.Cord(k.A, 5, -57 * w, 0, -45, -38, 0, -52, 45, -38, 57 * w, 0);
        // At w = 1 the centre at 59, the radius of 19 and 5 to spare make up the reach of 83.
        foreach (int side in new[] { -1, 1 })
            p.Form(Shape.Star(side * 59 * w, 4, 19, .84f, 11).Soft(5), k.B, 5);
    });

    public static readonly Prop Sprout = new(-33, -75, 34, -30, (p, k) =>
    {
        p.Cord(Pal.Leaf, 3, 0, -36, -1, -50, 2, -56);
        p.Form("M0,0 C-6,-14 -22,-16 -30,-8 C-22,2 -10,6 0,0 Z".Path().At(1, -54), k.A, 3);
        p.Form("M0,0 C4,-16 20,-20 29,-13 C24,0 10,6 0,0 Z".Path().At(1, -54), k.A.Light(.15f), 3);
    });

    public static readonly Prop Flower = new(-50, -60, -10, -18, (p, k) => Blossom(p, -31, -39, 1, k.B, Pal.Honey));

    public static readonly Prop Ribbon = new(-3, -60, 54, -26, (p, k) => Clothes.Bow(p, 26 * k.Build.HeadWidth, -43, 1.05f, k.A));

    public static readonly Prop Top = new(-43, -101, 43, -25, (p, k) =>
    {
        p.Form("M-24,-36 L-28,-92 Q0,-101 28,-92 L24,-36 Z", Pal.Hex("#4B3F58"), 6, q => q.Area(-40, -52, 80, 12, k.A));
        p.Form("-37,-35 -30,-43 0,-39 30,-43 37,-35 0,-29", Pal.Hex("#4B3F58"), 4);
    });

    public static readonly Prop Bowler = new(-45, -77, 45, -24, (p, k) =>
    {
        p.Form("-30,-36 -29,-60 0,-73 29,-60 30,-36 0,-32", k.A, 6, q => q.Area(-50, -48, 100, 8, k.A.Dark(.4f)));
        p.Form("-41,-39 -30,-42 0,-36 30,-42 41,-39 32,-31 0,-28 -32,-31", k.A, 4);
    });

    public static readonly Prop Flat = new(-46, -67, 46, -23, (p, k) =>
    {
        p.Form("-38,-34 -34,-54 2,-63 36,-54 38,-34 0,-38", k.A, 6, q => Checks(q, k.A));
        p.Form("-40,-35 -10,-42 22,-39 40,-32 20,-28 -16,-28", k.A.Dark(.14f), 3);
    });

    public static readonly Prop Cap = new(-39, -66, 39, -21, (p, k) =>
    {
        p.Form("-32,-32 -28,-52 0,-62 28,-52 32,-32 0,-36", k.A, 6, q => q.Flat(Shape.Oval(0, -48, 9, 8), k.B));
        p.Form("-30,-34 0,-40 30,-34 26,-25 0,-29 -26,-25", k.A.Dark(.15f), 3);
    });

    public static readonly Prop Beanie = new(-47, -84, 47, -20, (p, k) =>
    {
        // The bobble goes first, so that the crown hides its lower part.
        p.Oval(0, -70, 10, 10, k.B, 3);
        p.Form("-36,-32 -30,-56 0,-67 30,-56 36,-32 0,-36", k.A, 6, q =>
        {
            // The ribs close in towards the top: the outermost runs from 33 at the rim to 24 at
            // -66.
            for (int i = -3; i <= 3; i++)
                q.Line(k.A.Dark(.18f), 2.4f, i * 11, -34, i * 8, -66);
        });
        p.Form(Shape.Ribbon(-36, -31, 7, 0, -37, 7.5f, 36, -31, 7), k.B, 3);
    });

    public static readonly Prop Boater = new(-49, -65, 49, -24, (p, k) =>
    {
        p.Form("M-28,-38 L-28,-58 Q0,-64 28,-58 L28,-38 Z", Pal.Butter.Light(.25f), 5, q => q.Area(-40, -49, 80, 10, k.A));
        p.Oval(0, -36, 45, 8, Pal.Butter.Light(.25f), 3);
    });

    public static readonly Prop Bucket = new(-50, -70, 50, -18, (p, k) =>
    {
        p.Form("M-26,-40 L-23,-62 Q0,-69 23,-62 L26,-40 Z", k.A, 5);
        p.Form("-28,-42 0,-37 28,-42 46,-25 24,-23 0,-25 -24,-23 -46,-25", k.A, 5, q =>
            q.Edge("-44,-29 -20,-28 0,-30 20,-28 44,-29".Curve(), k.B, 3)
        );
    });

    public static readonly Prop Sun = new(-80, -72, 80, -12, (p, k) =>
    {
        p.Form("-76,-24 -52,-38 0,-44 52,-38 76,-24 52,-16 0,-24 -52,-16", k.A, 6);
        p.Form("-33,-34 -30,-58 0,-68 30,-58 33,-34 0,-30", k.A.Light(.1f), 6, q => q.Area(-60, -44, 120, 9, k.B));
        Blossom(p, 27, -42, .8f, Pal.Cream, Pal.Honey);
        // This centre is about 16 from the first blossom's, less than their radii of 14 and 11
        // together, so the two overlap and the smaller must come second to lie on top.
        Blossom(p, 12, -37, .62f, Pal.Rose, Pal.Butter);
    });

    public static readonly Prop Fern = new(-80, -91, 80, -13, (p, k) =>
    {
        // The suffixes in the first tuple make floats of all three. The leaves come before brim
        // and crown, which cover their roots.
        foreach (var (x, turn, size) in new[] { (20f, 34f, 1f), (26, 62, .9f), (14, 8, .84f) })
            p.Put(x, -42, size, turn, q => q.Form("M0,6 C-9,-6 -10,-32 0,-54 C10,-32 9,-6 0,6 Z", Pal.Leaf, 4, r =>
                {
                    for (int i = 0; i < 6; i++)
                        r.Line(Pal.Moss, 2.6f, -10, -2 - i * 8, 0, 2 - i * 8, 10, -2 - i * 8);
                }));
        p.Form("-76,-26 -50,-38 0,-43 50,-38 76,-26 50,-17 0,-24 -50,-17", k.A, 6);
        p.Form("-30,-34 -27,-52 0,-60 27,-52 30,-34 0,-30", k.A, 6, q => q.Area(-60, -44, 120, 8, k.B));
    });

    public static readonly Prop Plume = new(-9, -102, 53, -27, (p, k) =>
    {
        p.Form("M6,-40 C-6,-66 4,-96 34,-98 C50,-98 52,-84 42,-80 C46,-70 36,-62 30,-62 C30,-52 20,-44 6,-40 Z", k.A, 5, q =>
            q.Line(k.A.Light(.5f), 2.6f, 6, -40, 12, -66, 36, -88)
        );
        p.Oval(4, -39, 9, 8, Pal.Honey, 3);
    });

    /// <summary>
    /// Put scales the whole flower, so its radius is (9 + 8) * size, for instance 13.6 at .8.
    /// </summary>
    public static void Blossom(Pen p, float x, float y, float size, SKColor petals, SKColor heart) => p.Put(x, y, size, q =>
        {
            for (int i = 0; i < 5; i++)
            {
                // Five steps of 72 degrees close the circle; the first petal points right, the
                // second sits at about 2.8, 8.6.
                var (sin, cos) = MathF.SinCos(i * 72 * MathF.PI / 180);
                q.Oval(cos * 9, sin * 9, 8, 8, petals, 3, width: 2.6f);
            }
            q.Oval(0, 0, 5.6f, 5.6f, heart, 2, width: 2);
        });

    static void Checks(Pen p, SKColor cloth)
    {
        // Eleven bars each way, from -65 to 65 across and from -89 to 21 down, cover more than the
        // cap, so this belongs inside a Form's callback.
        for (int i = -5; i < 6; i++)
        {
            p.Area(i * 13, -110, 3.5f, 120, Pal.Plum.A(.2f));
            p.Area(-70, -34 + i * 11, 140, 3.5f, cloth.Light(.5f).A(.5f));
        }
    }
}
