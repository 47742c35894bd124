using SkiaSharp;

namespace Mewbay.Art;

/// What cats wear on their heads every day. Hats sit about 36 above the neck, on a head that is 84 wide up there.
static class Hats
{
    public static readonly Prop TowelTwist = new(-62, -70, 62, -2, (p, k) =>
            {
                float w = k.Build.HeadWidth;
                p.Form(
                    Shape.Ribbon(-50 * w, -17, 6, -28, -31, 8, 0, -35, 9, 28, -31, 8, 50 * w, -17, 6),
                    k.B,
                    4,
                    q =>
                    {
                        for (int i = -3; i <= 3; i++)
                            q.Line(k.A, 3, i * 15 - 4, -46, i * 15 + 5, -18);
                    },
                    3.2f
                );
                p.Form(Shape.Ribbon(4, -40, 5, 14, -56, 7.5f), k.B, 3, width: 3);
                p.Form(Shape.Ribbon(-4, -40, 5, -12, -54, 7.5f), k.B, 3, width: 3);
                p.Oval(0, -38, 8, 7.5f, k.A, 3, width: 3);
            }),
        Straw = new(-62, -72, 62, -12, (p, k) =>
            {
                p.Oval(0, -31, 55, 13, Pal.Butter, 5, width: 3.2f);
                p.Form(
                    "-31,-32 -28,-56 0,-66 28,-56 31,-32 0,-27",
                    Pal.Butter.Light(.1f),
                    6,
                    q =>
                    {
                        q.Area(-60, -43, 120, 9, k.A);
                        for (int i = 0; i < 4; i++)
                            q.Line(Pal.Oat.A(.6f), 2, -40, -50 - i * 6, 0, -53 - i * 6, 40, -50 - i * 6);
                    },
                    3.2f
                );
            }),
        Beret = new(-42, -80, 52, -24, (p, k) =>
            {
                p.Form(Shape.Ribbon(10, -62, 2.6f, 14, -70, 2.6f), k.A, 0, width: 2.8f);
                p.Form("-34,-34 -26,-54 8,-64 44,-52 42,-36 4,-32", k.A, 6, width: 3.2f);
            }),
        Propeller = new(-38, -84, 38, -26, (p, k) =>
            {
                p.Form("-30,-34 -26,-52 0,-61 26,-52 30,-34 0,-37", k.A, 5, q => q.Flat(Shape.Poly(0, -66, 12, -30, -12, -30), k.B), 3.2f);
                p.Oval(-14, -70, 14, 5, Pal.Persimmon, 2, width: 2.8f);
                p.Oval(14, -68, 14, 5, Pal.Lagoon, 2, width: 2.8f);
                p.Oval(0, -67, 4.6f, 5.6f, Pal.Honey, 1, width: 2.6f);
            }),
        Phones = new(-76, -64, 76, 26, (p, k) =>
            {
                float w = k.Build.HeadWidth;
                p.Cord(k.A, 5.6f, -57 * w, 0, -45, -38, 0, -52, 45, -38, 57 * w, 0);
                foreach (int side in new[] { -1, 1 })
                    p.Box(side * 58 * w - 9, -12, 18, 29, 9, k.B, 4, width: 3.2f);
            }),
        Sprout = new(-38, -80, 38, -30, (p, k) =>
            {
                p.Cord(Pal.Leaf, 3, 0, -36, -1, -50, 2, -56);
                p.Form("M0,0 C-6,-14 -22,-16 -30,-8 C-22,2 -10,6 0,0 Z".Path().At(1, -54), k.A, 3, width: 3);
                p.Form("M0,0 C4,-16 20,-20 29,-13 C24,0 10,6 0,0 Z".Path().At(1, -54), k.A.Light(.15f), 3, width: 3);
            }),
        Sailor = new(-38, -68, 38, -24, (p, k) =>
            {
                p.Form("-24,-36 -27,-54 0,-60 27,-54 24,-36", Pal.Cream, 5, width: 3.2f);
                p.Box(-29, -46, 58, 13, 6, Pal.Cream, 3, q => q.Area(-60, -42, 120, 4.5f, k.A), 3.2f);
            });
}
