using SkiaSharp;
using static Mewbay.Art.Pal;

namespace Mewbay.Art;

/// <summary>What guests of the salon wear and sit under. All of it is drawn around the middle of a sitting cat's neck.</summary>
static class SalonTools
{
    /// <summary>The middle of the head lies so far above the neck.</summary>
    const int Chin = 27;

    static readonly SKRect cape = new(-85, -12, 85, 118),
        head = new(-115, -200, 115, 30);

    /// <summary>The capes, from the neck (0, 0) to the seat: for a cut, a perm and a shampoo.</summary>
    public static readonly Family Capes = Around("cape", cape, new()
    {
        ["cut"] = p => Cape(p, Hex("#FBEBD3"), Lagoon, q =>
            {
                // what has been cut off lies on it
                foreach (var (x, y, turn) in new[] { (-34f, 44f, 20f), (18f, 34f, -30f), (40f, 66f, 12f), (-8f, 76f, 60f) })
                    q.Put(x, y, 1, turn, r => r.Line(Walnut.A(.7f), 4, -8, 0, 0, -5, 9, 1));
            }),
        ["perm"] = p => Cape(p, Hex("#EBDDF6"), Lilac, q => q.Spots("-40,50 -14,34 14,52 42,40 -26,82 28,84", 6, 6, Lilac.A(.55f))),
        ["shampoo"] = p => Cape(p, Hex("#DDF1F3"), Sky, q =>
            {
                foreach (var (x, y) in new[] { (-38f, 52f), (-6f, 36f), (30f, 56f), (-18f, 82f), (44f, 84f) })
                    q.Flat("M0,-12 C5,-4 8,0 8,4 A8,8 0 1 1 -8,4 C-8,0 -5,-4 0,-12 Z".Path().At(x, y, .8f), Sky.A(.75f));
            }),
    });

    /// <summary>The hood of a perm, the foam of a shampoo, and the basin behind the head.</summary>
    public static readonly Family Heads = Around("salon", head, new()
    {
        ["hood"] = Hood,
        ["foam"] = Foam,
        ["basin"] = Basin,
    });

    /// <summary>As parts of a figure: capes hang from the neck, the others sit on the middle of the head.</summary>
    public static readonly Dictionary<string, Limb> Worn = Capes
        .Names.Select(name => ("cape/" + name, cape))
        .Concat(Heads.Names.Select(name => ("salon/" + name, SKRect.Create(head.Left, head.Top + Chin, head.Width, head.Height))))
        .ToDictionary(t => t.Item1, t => new Limb(t.Item1, new(t.Item2.Width, t.Item2.Height), new(t.Item2.Left, t.Item2.Top)));

    static Family Around(string word, SKRect box, Dictionary<string, Action<Pen>> all) =>
        new(word, [.. all.Keys], (c, name, w, h) =>
        {
            if (!all.TryGetValue(name, out var draw))
                return;
            Family.Fit(c, w, h, box.Width, box.Height);
            c.Translate(-box.Left, -box.Top);
            draw(new(c));
        });

    static void Cape(Pen p, SKColor cloth, SKColor hem, Action<Pen> print)
    {
        p.Form("M-24,2 C-52,14 -72,62 -76,100 C-50,112 -26,104 0,110 C26,104 50,112 76,100 C72,62 52,14 24,2 C10,8 -10,8 -24,2 Z", cloth, 8, q =>
        {
            print(q);
            q.Edge("M-80,92 C-50,104 -26,96 0,102 C26,96 50,104 80,92", hem, 6);
            foreach (float x in new[] { -34f, 0f, 34f })
                q.Line(White.A(.5f), 4, x * .4f, 18, x * .9f, 60, x * 1.15f, 88);
        });
        p.Form("M-30,0 C-16,10 16,10 30,0 C32,8 28,14 22,16 C8,22 -8,22 -22,16 C-28,14 -32,8 -30,0 Z", hem, 3);
    }

    static void Hood(Pen p)
    {
        p.Cord(Walnut, 10, 92, 20, 104, -60, 84, -150, 40, -172);
        p.Form("M-78,-66 C-86,-190 86,-190 78,-66 C40,-54 -40,-54 -78,-66 Z", Lilac, 11, q =>
        {
            q.Line(White.A(.55f), 9, -54, -92, -42, -132, -10, -150);
            q.Edge("M-90,-78 C-40,-64 40,-64 90,-78", Butter, 9);
            foreach (float x in new[] { -30f, 0f, 30f })
                q.Line(Plum.A(.25f), 5, x, -112, x, -96);
        });
        p.Oval(0, -164, 13, 12, Persimmon, 3);
    }

    static void Foam(Pen p) =>
        p.Put(0, -70, 1, q =>
        {
            q.Form(
                Shape.Union(
                    Shape.Oval(-44, -18, 26, 24),
                    Shape.Oval(-20, -44, 30, 28),
                    Shape.Oval(14, -54, 32, 30),
                    Shape.Oval(44, -24, 27, 25),
                    Shape.Oval(0, -20, 46, 26)
                ),
                Hex("#F7FBFF"),
                9,
                r =>
                {
                    r.Ring(-26, -40, 9, Sky.A(.5f), 3);
                    r.Ring(20, -58, 12, Sky.A(.5f), 3);
                    r.Ring(42, -22, 8, Lilac.A(.4f), 3);
                }
            );
            q.Oval(6, -88, 14, 15, Hex("#F7FBFF"), 4);
            q.Shine(-30, -52, .9f);
        });

    /// <summary>The head leans back into it, under the shower.</summary>
    static void Basin(Pen p)
    {
        p.Cord(Hex("#B9C4D2"), 9, 88, -6, 100, -70, 96, -150, 60, -166);
        p.Form("M34,-150 L76,-178 L84,-164 L48,-132 Z".Soft(6), Hex("#B9C4D2"), 4);
        p.Oval(90, -12, 11, 9, Persimmon, 3);
        p.Form("M-100,-34 C-60,-46 60,-46 100,-34 C98,0 66,22 0,22 C-66,22 -98,0 -100,-34 Z", Hex("#F4F8FB"), 9, q =>
            q.Flat(Shape.Oval(0, -32, 84, 12), Sky.A(.5f))
        );
    }
}
