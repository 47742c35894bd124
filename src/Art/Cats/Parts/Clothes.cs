using SkiaSharp;

namespace Mewbay.Art;

/// What cats wear every day.
static class Clothes
{
    public static readonly Wear Scarf =
            new(t =>
            {
                Stripes(t, Shape.Ribbon(t.X + 12, -78, 8, t.X + 19, -60, 9, t.X + 18, -44, 9), true);
                Stripes(t, Shape.Ribbon(-27 * t.Look.Build.Shoulder, -88, 8, t.X, -77, 10, 27 * t.Look.Build.Shoulder, -88, 8), false);
            }),
        BowTie = new(t => Bow(t.Pen, t.X, -79, 1, t.A)),
        Pearls =
            new(t =>
            {
                for (int i = -4; i <= 4; i++)
                    t.Pen.Oval(t.X + i * 6.6f, -72 - i * i * .95f, 4.4f, 4.4f, t.A, 1.6f, width: 1.8f);
            }),
        Dress =
            new(t =>
            {
                var b = t.Look.Build;
                t.Pen.Form(
                    Shape.Sym(0, -96, 20 * b.Shoulder, -94, 30 * b.Belly, -74, 44 * b.Hip, -40, 52 * b.Hip, -18, 26 * b.Hip, -12, 0, -15),
                    t.A,
                    7,
                    q =>
                        q.Spots(
                            "-44,-80 -22,-80 0,-80 22,-80 44,-80 -35,-56 -13,-56 9,-56 31,-56 53,-56 -26,-32 -4,-32 18,-32 40,-32 -48,-32",
                            3.4f,
                            3.4f,
                            t.B
                        )
                );
            }),
        Sweater = new(Pullover) { Sleeve = .74f, Print = Knit },
        Cardigan =
            new(t =>
            {
                Pullover(t);
                Buttoned(t);
            })
            {
                Sleeve = .74f,
            },
        Hoodie =
            new(t =>
            {
                Pullover(t);
                t.Pen.Flat(t.Turned("-20,-46 20,-46 26,-27 -26,-27"), t.A.Dark(.12f));
                t.Pen.Line(t.B, 3, t.X - 8, -90, t.X - 9, -70);
                t.Pen.Line(t.B, 3, t.X + 8, -90, t.X + 9, -74);
            })
            {
                Sleeve = .74f,
            },
        Smock =
            new(t =>
            {
                t.Put(t.Cut(-110, -16), t.A, 6);
                Buttoned(t);
            })
            {
                Sleeve = .74f,
            },
        Aloha =
            new(t =>
            {
                Pullover(t);
                t.Pen.Flat(Shape.Poly(t.X - 12, -98, t.X + 12, -98, t.X, -78), t.Look.Pale);
                t.Seam(t.A, -78, -30);
            })
            {
                Sleeve = .5f,
                Print = (p, k) =>
                {
                    foreach (var (x, y) in new[] { (-26f, -82f), (2, -60), (28, -76), (-20, -38), (24, -40), (-4, -92), (0, 4), (6, 18) })
                    {
                        for (int i = 0; i < 5; i++)
                            p.Dot(x + MathF.Cos(i * 1.2566f) * 4.4f, y + MathF.Sin(i * 1.2566f) * 4.4f, 3.3f, k.B);
                        p.Dot(x, y, 2.3f, Pal.Honey);
                    }
                },
            },
        Lumber =
            new(t =>
            {
                Pullover(t);
                t.Seam(t.A, -92, -30);
            })
            {
                Sleeve = .74f,
                Print = (p, _) =>
                {
                    for (int i = -5; i < 6; i++)
                    {
                        p.Area(i * 16 - 4, -120, 7, 160, Pal.Plum.A(.32f));
                        p.Area(-80, i * 16 - 60, 160, 7, Pal.Plum.A(.32f));
                    }
                },
            },
        Sailor =
            new(t =>
            {
                t.Pen.Form(Shape.Sym(0, -100, 30, -98, 38, -76, 20, -66, 8, -68, 0, -58), t.A, 4, q =>
                    q.Edge(Shape.Sym(0, -106, 34, -104, 33, -79, 18, -71, 7, -73, 0, -64), t.B, 3)
                );
                Bow(t.Pen, t.X, -68, .75f, Pal.Persimmon);
            });

    /// The masseurs' crossed tunic with a rolled sash.
    public static readonly Wear Wrap = new(t =>
    {
        t.Put(t.Cut(-108, -22), t.A, 6);
        t.Pen.Flat(Shape.Poly(t.X - 13, -101, t.X + 13, -101, t.X + 1, -78), t.Look.Pale);
        t.Pen.Line(t.B, 5.5f, t.X + 15, -100, t.X + 2, -77, t.X - 18, -50);
        t.Pen.Line(t.B, 5.5f, t.X - 15, -100, t.X, -79);
        t.Pen.Box(-42 * t.Look.Build.Hip, -54, 84 * t.Look.Build.Hip, 13, 6, t.B, 3, width: 2.6f);
    })
    {
        Sleeve = .5f,
    };

    /// A shirt down to the hips, with a ribbed hem.
    static void Pullover(Tailor t)
    {
        float hip = t.Look.Build.Hip;
        t.Put(Shape.Union(t.Cut(-110, -27), Shape.Round(-41 * hip, -36, 82 * hip, 10, 5)), t.A, 6);
    }

    static void Buttoned(Tailor t)
    {
        t.Seam(t.A, -92, -30);
        for (int i = 0; i < 3; i++)
            t.Button(-76 + i * 17, t.B, 6);
    }

    static void Knit(Pen p, Look k)
    {
        for (int i = 0; i < 12; i++)
            p.Line(Pal.Line(k.A).A(.18f), 2, -70, -96 + i * 11, 70, -96 + i * 11);
    }

    static void Stripes(Tailor t, SKPath cloth, bool across)
    {
        t.Pen.Form(cloth, t.A, 4, q =>
        {
            for (int i = 0; i < 5; i++)
                if (across)
                    q.Area(t.X, -82 + i * 14, 50, 5, t.B);
                else
                    q.Area(-32 + i * 15, -110, 5, 40, t.B);
        });
    }

    public static void Bow(Pen p, float x, float y, float size, SKColor colour) => p.Put(x, y, size, q =>
        {
            q.Both(r => r.Form("0,0 10,-10 20,-11 22,0 20,11 10,9", colour, 4, width: 3));
            q.Oval(0, 0, 6.5f, 7, colour.Light(.12f), 2, width: 2.8f);
        });
}
