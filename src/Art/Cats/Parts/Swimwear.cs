using SkiaSharp;

namespace Mewbay.Art;

/// <summary>What guests wear at the waterpark, in their own colours. Neighbours in the guest book get different cuts and prints.</summary>
static class Swimwear
{
    static readonly Action<Tailor>[] cuts = [Trunks, Suit, Skirt];

    static readonly Action<Pen, Look>[] prints =
    [
        (p, k) => Rows(p, k.B, 14, 6),
        (p, k) => Rows(p, k.B, 46, 9),
        (p, k) => p.Flat(Shape.SoftStar(2, -44, 14), k.B),
        (p, k) =>
        {
            for (int i = 0; i < 35; i++)
                p.Dot(i % 7 * 18 - 54 + i / 7 % 2 * 9, i / 7 * 15 - 84, 3.6f, k.B);
        },
        (p, k) =>
        {
            for (int i = -5; i < 6; i++)
                p.Area(i * 13 - 2.5f, -110, 5, 110, k.B);
        },
    ];

    public static readonly Wear Tube = new() { Tube = true, Spread = 1.25f };

    public static Wear Of(int guest) => new(cuts[guest % cuts.Length]) { Print = prints[guest % prints.Length], Swims = true };

    static void Trunks(Tailor t) => t.Put(t.Cut(-52, -8), t.A);

    static void Suit(Tailor t)
    {
        t.Put(t.Cut(-72, -8), t.A);
        foreach (int side in new[] { -1, 1 })
            t.Pen.Cord(t.A, 4, t.X + side * 17, -96, t.X + side * 19, -72);
    }

    static void Skirt(Tailor t)
    {
        Suit(t);
        var b = t.Look.Build;
        t.Put(Shape.Sym(0, -54, 40 * b.Belly, -52, 54 * b.Hip, -30, 40 * b.Hip, -24, 20 * b.Hip, -27, 0, -24), t.A, 4);
    }

    /// <summary>Even on the slimmest a tube is wider than where his arms hang.</summary>
    public static float Girth(Look k) => MathF.Max(1, k.Build.Hip);

    /// <summary>The tube around the waist of somebody who stands on dry land.</summary>
    public static void Ring(Tailor t)
    {
        float w = 62 * Girth(t.Look);
        t.Pen.Form(Shape.Cut(Shape.Oval(0, -44, w, 23), Shape.Oval(0, -60, w * .74f, 12)), t.B, 7, q => Stripes(q, t.A, w / 70, -80));
    }

    /// <summary>The stripes of a tube 140 wide.</summary>
    public static void Stripes(Pen p, SKColor colour, float width, float top)
    {
        for (int i = -2; i <= 2; i++)
            p.Flat(Shape.Poly(i * 30 - 7, 0, i * 30 + 7, 0, i * 34 + 9, 70, i * 34 - 9, 70).At(0, top, 1, 0, width), colour);
    }

    /// <summary>Mask and pipe of somebody who looks for fish, over his eyes.</summary>
    public static void Snorkel(Pen p)
    {
        p.Cord("M34,30 C52,34 62,20 61,-10 L60,-58", Pal.Persimmon, 8);
        p.Edge("M60,-56 L60,-42", Pal.Cream, 8);
        p.Line(Pal.Line(Pal.Deep), 7, -58, -8, -44, -2);
        p.Line(Pal.Line(Pal.Deep), 7, 58, -8, 44, -2);
        var mask = Shape.Cut("M-44,-14 C-20,-20 20,-20 44,-14 C52,6 46,22 28,24 C14,26 8,16 0,16 C-8,16 -14,26 -28,24 C-46,22 -52,6 -44,-14 Z".Path(), Glass);
        p.Flat(Glass, Pal.Sky.A(.34f));
        p.Form(mask, Pal.Lagoon, 3, null, 2.8f);
        p.Line(Pal.White.A(.8f), 4, -32, 4, -24, -6);
        p.Line(Pal.White.A(.8f), 4, 16, 4, 24, -6);
    }

    static SKPath Glass => "M-37,-8 C-18,-13 18,-13 37,-8 C44,6 38,16 26,17 C14,18 10,9 0,9 C-10,9 -14,18 -26,17 C-38,16 -44,6 -37,-8 Z".Path();

    static void Rows(Pen p, SKColor colour, float gap, float width)
    {
        for (int i = 0; i < 8; i++)
            p.Area(-90, -92 + i * gap, 180, width, colour);
    }
}
