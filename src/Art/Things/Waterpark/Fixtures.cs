/*
 * Holds the drawings of the waterpark's fixed things under their names, for a caller that looks
 * one up and hands it a pen. What stands on the ground has its foot near y = 0 and rises into
 * negative y, with its shadow drawn first; the bulbs instead hang down from y = 0. Suit is a
 * helper of ClothStall and has no name of its own.
 */
using SkiaSharp;
using static Mewbay.Art.Pal;

namespace Mewbay.Art;

/// <summary>What stands in the waterpark from its first day.</summary>
static class Fixtures
{
    /// <summary>
    /// The delegates read steel only when they are called. Calling one while the static fields are
    /// still being set up would find it empty, as it is declared further down.
    /// </summary>
    public static readonly Dictionary<string, Action<Pen>> All = new()
    {
        ["palm"] = p =>
        {
            Ink.Shadow(p.Canvas, 6, -3, 62, 11);
            Resort.Palm(p, -6, 0, 1.78f, 3);
        },
        ["bulbs"] = Bulbs,
        ["clothstall"] = ClothStall,
        ["shower"] = Shower,
    };

    static readonly SKColor steel = Hex("#C9D3DE");

    /// <summary>From palm to palm.</summary>
    static void Bulbs(Pen p)
    {
        // A parabola: 62 in the middle and about 0 at x = 208. Cord and bulbs both take their
        // height from it, which keeps the bulbs on the cord.
        static float Sag(float x) => 62 - x * x / 700;
        p.Line(Pal.Line(Teak), 4, -208, Sag(-208), -104, Sag(-104), 0, Sag(0), 104, Sag(104), 208, Sag(208));
        SKColor[] colors = [Butter, Rose, Mist, Honey, Blush];
        // Nine bulbs from -176 to 176. The + 4 is needed for the colour index, since a negative i
        // would give a negative remainder.
        for (int i = -4; i <= 4; i++)
        {
            float x = i * 44,
                y = Sag(x);
            p.Box(x - 5, y - 2, 10, 9, 3, Walnut, 1, null, 2.4f);
            p.Oval(x, y + 18, 11, 13, colors[(i + 4) % colors.Length], 4, q => q.Dot(x - 3, y + 14, 4, White.A(.8f)), 2.8f);
        }
    }

    /// <summary>Suits on a line, tubes below, and an awning over all of it.</summary>
    static void ClothStall(Pen p)
    {
        Ink.Shadow(p.Canvas, 5, -3, 148, 15);
        p.Both(q => q.Box(112, -236, 13, 234, 5, Teak, 4));
        p.Area(-112, -206, 224, 120, Hex("#5B3A4A").A(.22f));
        p.Line(Pal.Line(Teak), 4, -114, -192, 0, -184, 114, -192);
        // The changed Width belongs to a copy of the pen, so the rest of the stall keeps its own.
        foreach (var (x, cloth, trim, cut) in new[] { (-76f, Rose, Cream, 0), (-26, Lagoon, Butter, 1), (26, Honey, Persimmon, 2), (76, Lilac, Cream, 1) })
            p.Put(x, -186, 1, q => Suit(q with { Width = 3 }, cloth, trim, cut));
        p.Box(-132, -98, 264, 96, 12, Hex("#3F8FC9"), 8, q =>
        {
            for (int i = 0; i < 5; i++)
                q.Area(-132, -84 + i * 22, 264, 5, Hex("#2F78B4"));
        });
        p.Form(Hem.Scallop.Cloth(-138, -112, 276, 22, 15, 10).Soft(4), Butter, 5);
        p.Put(0, -44, 1, q => Icons.Draw(q.Canvas, "sun", 0, 0, 66));
        Icons.Draw(p.Canvas, "tube", -112, -26, 82, -14);
        // Comes after the posts to hide their tops at -236.
        p.Form("M-150,-226 L-116,-300 L116,-300 L150,-226 Z".Soft(8), Butter, 8, q =>
        {
            // Four stripes, at -3, -1, 1 and 3. They widen from 34 to 44 as their spacing grows
            // from 66 to 86, so stripes and gaps stay nearly equal.
            for (int i = -3; i <= 3; i += 2)
                q.Flat(Shape.Poly(i * 33 - 17, -304, i * 33 + 17, -304, i * 43 + 22, -220, i * 43 - 22, -220), Persimmon);
        });
        p.Form(Hem.Scallop.Cloth(-152, -234, 304, 14, 14, 11).Soft(4), Cream, 5);
    }

    /// <summary>On its peg: trunks, a suit, or one with a skirt.</summary>
    static void Suit(Pen p, SKColor cloth, SKColor trim, int cut)
    {
        p.Line(Pal.Line(Teak), 2.6f, 0, -4, 0, 6);
        // 0 gives trunks and returns; any other number gives the suit, and 2 adds the skirt over
        // it.
        if (cut == 0)
        {
            p.Form("M-20,12 L20,12 L23,50 L4,50 L0,34 L-4,50 L-23,50 Z".Soft(4), cloth, 4, q => q.Area(-30, 12, 60, 8, trim));
            return;
        }
        p.Form("M-17,6 C-12,18 12,18 17,6 L21,34 C20,50 10,62 0,62 C-10,62 -20,50 -21,34 Z".Soft(3), cloth, 4, q => q.Spots("-9,28 8,30 0,42 -10,48 11,48", 3, 3, trim));
        if (cut == 2)
            p.Form("M-21,34 L21,34 L29,50 C10,57 -10,57 -29,50 Z".Soft(4), trim, 3);
    }

    /// <summary>The last thing on the way out of the water.</summary>
    static void Shower(Pen p)
    {
        Ink.Shadow(p.Canvas, 4, -3, 58, 11);
        p.Oval(0, -8, 56, 14, Hex("#D9A566"), 4, q =>
        {
            for (int x = -48; x <= 48; x += 16)
                q.Line(Hex("#B9814A"), 4, x, -24, x, 8);
        });
        p.Cord("M-46,-10 L-46,-238 C-46,-268 -6,-268 -6,-240", steel, 9);
        p.Oval(-46, -96, 11, 11, Persimmon, 3, q => q.Dot(-46, -96, 4, Cream));
        p.Form("M-32,-222 C-32,-244 20,-244 20,-222 L24,-212 L-36,-212 Z".Soft(4), steel, 5);
        Icons.Draw(p.Canvas, "fish", -46, -262, 46);
    }
}
