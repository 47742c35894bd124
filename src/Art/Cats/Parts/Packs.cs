using SkiaSharp;

namespace Mewbay.Art;

/// What is carried on the back and looks out behind the body. 0,0 lies between the shoulders.
static class Packs
{
    public static readonly Prop Rucksack = new(-74, -46, 74, 56, (p, k) =>
            {
                float w = 44 * k.Build.Shoulder;
                p.Box(-w, -24, w * 2, 72, 22, k.B, 7);
                p.Form(Shape.Ribbon(-w - 8, -26, 10, w + 8, -26, 10), k.A.Light(.2f), 4, q =>
                {
                    foreach (int side in new[] { -1, 1 })
                        q.Area(side * (w - 8) - 4, -44, 8, 40, Pal.Walnut);
                });
            }),
        Logs = new(-80, -54, 80, 40, (p, k) =>
            {
                foreach (var (x, y, turn) in new[] { (0f, -18f, -8f), (2, 0, 5), (-2, 18, -4) })
                    p.Put(x, y, 1, turn, q =>
                    {
                        q.Box(-68, -11, 136, 22, 11, Pal.Teak, 5);
                        foreach (int side in new[] { -1, 1 })
                            q.Oval(side * 62, 0, 8, 10.5f, Pal.Butter, 2, r => r.Ring(side * 62, 0, 4, Pal.Oat, 2));
                    });
            }),
        Surfboard = new(-6, -150, 84, 78, (p, k) => p.Form("M20,72 C6,20 22,-110 58,-144 C82,-100 76,20 46,72 C38,78 28,78 20,72 Z", k.B, 7, q =>
                {
                    q.Line(k.A, 8, 34, 80, 40, -30, 60, -150);
                    q.Line(Pal.White.A(.8f), 3, 24, 60, 30, -40, 48, -110);
                })),
        Cape = new(-74, -30, 74, 86, (p, k) =>
            {
                var b = k.Build;
                p.Form(Shape.Sym(0, -24, 30 * b.Shoulder, -20, 52 * b.Hip, 30, 66 * b.Hip, 70, 40, 76, 18, 70, 0, 78), k.A, 7);
            }),
        Collar = new(-80, -74, 80, 86, (p, k) =>
            {
                var b = k.Build;
                p.Form(Shape.Sym(0, -24, 30 * b.Shoulder, -20, 52 * b.Hip, 30, 66 * b.Hip, 70, 40, 76, 18, 70, 0, 78), k.A, 7);
                p.Form("M-30,-14 L-74,-66 C-66,-30 -56,-10 -34,6 L34,6 C56,-10 66,-30 74,-66 L30,-14 Z", k.A, 6, q =>
                    q.Edge("M-30,-10 L-64,-52 M30,-10 L64,-52", k.B, 8)
                );
            }),
        Wings =
            new(-76, -44, 76, 60, (p, k) =>
                p.Both(q =>
                    q.Form("M8,-14 C26,-44 62,-44 70,-26 C70,-6 54,4 44,8 C54,22 48,44 36,50 C20,44 8,20 8,6 Z", k.B.A(.92f), 5, r =>
                        r.Line(k.B.Dark(.2f), 2.6f, 8, 0, 34, -18, 60, -24)
                    )
                )
            ),
        Parasol = new(-76, -148, 104, 46, (p, k) =>
            {
                p.Cord(Pal.Teak, 4, 10, -56, 36, 40);
                p.Form(Shape.Star(12, -62, 84, .95f, 12, -75), k.B.Light(.2f), 7, q =>
                {
                    for (int i = 0; i < 12; i++)
                        q.Line(k.A.A(.7f), 2.8f, 12, -62, 12 + 90 * MathF.Cos(i * .5236f), -62 + 90 * MathF.Sin(i * .5236f));
                    q.Ring(12, -62, 66, k.A, 5);
                });
            }),
        // the back half of a hotdog
        Bun = new(-72, -50, 72, 60, (p, k) => p.Box(-62, -44, 124, 96, 40, Pal.Hex("#E0A35C"), 8)),
        Drum = new(-64, -40, 64, 70, (p, k) =>
            {
                p.Box(-52, -22, 104, 76, 20, k.A, 7, q => q.Line(k.B, 5, -60, 40, -34, -10, -8, 40, 18, -10, 44, 40, 70, -10));
                p.Oval(0, -20, 52, 13, Pal.Cream, 3);
            });
}
