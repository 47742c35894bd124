using SkiaSharp;

namespace Mewbay.Art;

/// What guests wear at the waterpark, in their own colours. Neighbours in the guest book get different cuts and prints.
static class Swimwear
{
    static readonly Action<Pen, Look>[] prints =
    [
        (p, k) => Rows(p, k, 14, 6),
        (p, k) =>
            p.Spots(
                "-40,-80 -20,-80 0,-80 20,-80 40,-80 -30,-64 -10,-64 10,-64 30,-64 -40,-48 -20,-48 0,-48 20,-48 40,-48 -30,-32 -10,-32 10,-32 30,-32",
                3.6f,
                3.6f,
                k.B
            ),
        (p, k) => Columns(p, k),
        (p, k) => p.Flat(Shape.SoftStar(2, -46, 15), k.B),
        (p, k) => p.Area(-90, -46, 180, 9, k.B),
    ];

    static readonly Action<Tailor>[] cuts = [Trunks, Suited, Skirted];

    public static Wear Suit(int n) => new(cuts[n % cuts.Length]) { Print = prints[n % prints.Length] };

    public static Wear Tube(int n) => new(Ring) { Print = prints[n % prints.Length], Spread = 1.4f };

    public static Wear Both(int n)
    {
        var cut = cuts[n % cuts.Length];
        return new(t =>
        {
            cut(t);
            Ring(t);
        })
        {
            Print = prints[n % prints.Length],
            Spread = 1.4f,
        };
    }

    static void Trunks(Tailor t) => t.Put(t.Cut(-52, -8), t.A);

    static void Suited(Tailor t)
    {
        t.Put(
            t.Cut(
                Shape.Union(
                    Shape.Round(-120, -74, 240, 80, 1),
                    Shape.Poly(-24, -100, -14, -100, -12, -70, -26, -70),
                    Shape.Poly(24, -100, 14, -100, 12, -70, 26, -70)
                )
            ),
            t.A
        );
    }

    static void Skirted(Tailor t)
    {
        Suited(t);
        var b = t.Look.Build;
        t.Put(Shape.Sym(0, -54, 40 * b.Belly, -52, 54 * b.Hip, -30, 40 * b.Hip, -24, 20 * b.Hip, -27, 0, -24), t.A, 4);
    }

    /// A tube around the waist: its back half is behind the belly.
    static void Ring(Tailor t)
    {
        float w = 62 * t.Look.Build.Hip;
        t.Pen.Form(Shape.Cut(Shape.Oval(0, -44, w, 24), Shape.Oval(0, -58, w * .72f, 13)), t.B, 7, q =>
        {
            for (int i = -2; i <= 2; i++)
                q.Flat(Shape.Poly(i * 28 - 7, -74, i * 28 + 7, -74, i * 32 + 9, 0, i * 32 - 9, 0), t.A);
        });
    }

    static void Rows(Pen p, Look k, float gap, float width)
    {
        for (int i = 0; i < 8; i++)
            p.Area(-90, -100 + i * gap, 180, width, k.B);
    }

    static void Columns(Pen p, Look k)
    {
        for (int i = -5; i < 6; i++)
            p.Area(i * 13 - 2.5f, -110, 5, 110, k.B);
    }
}
