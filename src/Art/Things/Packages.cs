/*
 * Draws the store's packages, each by its own method, and offers them as one family of named
 * pictures. The family looks the name up in the table, moves the origin to the middle of the
 * wanted area, scales, and hands over the pen. Most containers are layered from back to front:
 * handle or open lid, then the contents through Peep, then the front wall, which hides the
 * contents' lower parts. Changing that order would put the goods in front of their basket.
 */
using SkiaSharp;
using static Mewbay.Art.Pal;

namespace Mewbay.Art;

/// <summary>What the store packs together, and the box in which some of it arrives. 200 wide around the origin.</summary>
static class Packages
{
    /// <summary>
    /// The family takes its names from these keys, so a new picture needs only an entry here. The
    /// table has to stay above the family, which reads it while the class is initialised.
    /// </summary>
    static readonly Dictionary<string, Action<Pen>> all = new()
    {
        ["golden"] = Golden,
        ["woolly"] = Woolly,
        ["splash"] = Splash,
        ["fisher"] = Fisher,
        ["chest"] = Chest,
        ["tickets"] = p => Fan(p, -22, 0, 22),
        ["stack"] = Stack,
        ["box"] = Box,
        ["lid"] = Lid,
    };

    public static readonly Family Family = new("package", [.. all.Keys], (c, name, w, h) =>
    {
        // An unknown name draws nothing. The divisor 220 leaves a margor of 10 on each side of a
        // picture 200 wide: in an area of 110 by 110 the scale is .5, so the picture is 100 wide
        // with 5 to spare.
        if (all.TryGetValue(name, out var draw))
            new Pen(c, 3.6f, .5f, .5f).Put(w / 2, h / 2, Math.Min(w, h) / 220, draw);
    });

    /// <summary>Something peeps out of a package.</summary>
    static void Peep(Pen p, string icon, float x, float y, float size, float turn = 0) => Icons.Draw(p.Canvas, icon, x, y, size, turn);

    /// <summary>The sun is an apple that day.</summary>
    static void Golden(Pen p)
    {
        // The radius of 108 stays just within the 110 that the scale allows from the middle to the
        // edge.
        using (var glow = Ink.Glow(0, 0, 108, Butter, Honey.A(.5f), Honey.A(0)))
            p.Canvas.DrawCircle(0, 0, 108, glow);
        p.Form(Shape.SoftStar(0, 2, 98, .76f, 12, -90, .5f), Honey, 10);
        p.Oval(0, 2, 67, 66, Butter, 9, q => q.Flat(Shape.Oval(-22, -26, 40, 30), White.A(.35f)));
        Peep(p, "apple", 0, 0, 92);
        foreach (var (x, y, size) in new[] { (-78f, -66f, 15f), (84f, -44f, 11f), (64f, 76f, 13f) })
            p.Form(Shape.Star(x, y, size, .3f, 4), White, 0, null, 2.6f);
    }

    static void Woolly(Pen p)
    {
        p.Cord("M-66,8 C-60,-104 60,-104 66,8", Teak, 11);
        Peep(p, "wool", -38, -10, 84, -20);
        Peep(p, "wool", 40, -8, 80, 30);
        Peep(p, "wool", 2, -32, 92);
        // The front wall begins at y 4 and so covers the lower part of the wool.
        p.Form("M-86,4 L86,4 L70,82 L-70,82 Z".Soft(18), Oat, 10, q =>
        {
            // Odd rows are shifted by 15, half of the step of 30, like bricks. Boxes of 26 by 13
            // on steps of 30 and 17 leave gaps of 4 both ways, and the rows run past the sides so
            // that no edge stays bare.
            for (int row = 0; row < 5; row++)
            for (int i = -6; i < 7; i++)
                q.Box(i * 30 + row % 2 * 15 - 13, 6 + row * 17, 26, 13, 6, row % 2 == 0 ? Hex("#E3C49A") : Hex("#C99B6C"), 2, null, 1.6f);
        });
        // The rim spans y -6 to 16 and hides the ends of the handle at y 8.
        p.Box(-92, -6, 184, 22, 11, Teak, 5);
        p.Form("M-20,14 C-50,-6 -54,34 -20,24 Z M20,14 C50,-6 54,34 20,24 Z", Rose, 4);
        p.Oval(0, 19, 13, 12, Rose.Dark(.15f), 3);
    }

    static void Splash(Pen p)
    {
        p.Cord("M-44,-14 C-50,-96 50,-96 44,-14", Cream, 10);
        Peep(p, "shell", -42, -26, 70, -18);
        Peep(p, "apple", 6, -34, 72);
        Peep(p, "crystal", 48, -24, 64, 16);
        p.Form("M-82,-10 L82,-10 L92,86 L-92,86 Z".Soft(20), Cream, 10, q =>
        {
            // The step of 2 leaves a cream gap beside each stripe. Stripes spread from 17 to 20
            // per step and widen from 18 to 22 on the way down, following the slant of the bucket.
            // The numbers are whole, so no culture's decimal comma can get into the path.
            for (int i = -5; i < 6; i += 2)
                q.Flat($"M{i * 17 - 9},-20 L{i * 17 + 9},-20 L{i * 20 + 11},96 L{i * 20 - 11},96 Z", Lagoon);
        });
        p.Line(Deep.A(.6f), 3, -74, 2, 0, 4, 74, 2);
        p.Oval(0, 42, 30, 29, Butter, 6, q => q.Paw(0, 39, 1.25f, Persimmon));
    }

    static void Fisher(Pen p)
    {
        // The open lid with its dark inside comes first, so that the catch stands out against it.
        p.Form("M-84,-30 L-66,-78 L66,-78 L84,-30 Z".Soft(10), Teak.Dark(.2f), 7, q => q.Flat("M-70,-34 L-56,-68 L56,-68 L70,-34 Z", Walnut.Dark(.35f)));
        Peep(p, "starfish", -40, -34, 76, -14);
        Peep(p, "rod", 44, -44, 88, 10);
        Peep(p, "starfish", 6, -28, 66, 20);
        p.Box(-90, -18, 180, 98, 12, Teak, 10, q =>
        {
            foreach (float y in new[] { 14f, 48 })
                q.Line(Walnut.A(.7f), 3.4f, -94, y, 0, y + 1, 94, y);
        });
        p.Both(q => q.Box(56, -24, 18, 108, 6, Lagoon.Dark(.15f), 4));
        p.Box(-20, 6, 40, 38, 9, Honey, 5, q => q.Paw(0, 26, .9f, Walnut));
    }

    static void Chest(Pen p)
    {
        p.Form("M-88,-18 C-88,-92 88,-92 88,-18 Z", Berry.Dark(.2f), 8, q => q.Flat("M-74,-16 C-70,-72 70,-72 74,-16 Z", Plum));
        Peep(p, "apple", -42, -28, 68, -10);
        Peep(p, "crystal", 38, -34, 70, 14);
        Peep(p, "crystal", -2, -42, 66, -8);
        p.Box(-92, -14, 184, 94, 14, Berry, 10, q => q.Area(-100, 22, 200, 9, Honey.A(.5f)));
        p.Both(q => q.Box(58, -20, 20, 104, 6, Honey, 4));
        p.Oval(0, 26, 24, 23, Honey, 5, q => q.Paw(0, 24, 1, Berry.Dark(.3f)));
    }

    static void Fan(Pen p, params float[] turns)
    {
        // The tickets turn about a common point at 0,60, below their middles, which spreads them
        // like a hand of cards; a later one lies over an earlier one.
        foreach (float turn in turns)
            p.Put(0, 60, 1, turn, q => Peep(q, "ticket", 0, -62, 128, -68));
    }

    static void Stack(Pen p)
    {
        Fan(p, -34, 30);
        // Built from the bottom up: each layer is 22 high but only 17 above the last, so it
        // overlaps by 5. Every other one is shifted by 6 to look loosely piled.
        for (int i = 0; i < 5; i++)
            p.Box(-78 + i % 2 * 6, 60 - i * 17, 150, 22, 6, i % 2 == 0 ? Hex("#4B3B63") : Hex("#65508A"), 4);
        p.Box(-18, -14, 36, 100, 7, Honey, 5, q => q.Paw(0, 36, 1, Hex("#4B3B63")));
    }

    static void Box(Pen p)
    {
        // The top edge at y -14 belongs with Lid, whose lower edge is at y -4: around the same
        // origin the lid overlaps the box by 10 and juts out by 12 on each side.
        p.Box(-76, -14, 152, 100, 14, Lagoon, 11, q =>
        {
            foreach (var (x, y) in new[] { (-50f, 12f), (-46, 60), (48, 16), (52, 62) })
                q.Paw(x, y, .8f, Mist.A(.55f));
            q.Area(-17, -30, 34, 130, Honey);
            q.Area(-11, -30, 5, 130, Butter);
        });
    }

    /// <summary>Its bow has ears.</summary>
    static void Lid(Pen p)
    {
        p.Box(-88, -44, 176, 40, 13, Lagoon.Light(.22f), 8, q =>
        {
            q.Area(-19, -60, 38, 80, Honey);
            q.Area(-12, -60, 5, 80, Butter);
        });
        p.Both(q => q.Form("M4,-46 C20,-64 30,-96 58,-98 C70,-84 66,-54 52,-46 C36,-40 18,-42 4,-46 Z".Soft(6), Persimmon, 6, r => r.Flat("M26,-54 C34,-66 40,-80 52,-84 C58,-74 54,-60 46,-54 Z", Persimmon.Light(.45f))));
        // The knot comes after the loops to cover their inner ends.
        p.Oval(0, -50, 17, 15, Persimmon.Dark(.12f), 5);
    }
}
