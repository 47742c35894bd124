/*
 * Offers the parts of the palm scene as one family of named pictures, each drawn in units of its
 * own size. The table joins three pieces for each grade of coconut, made by Shells, with five
 * single ones. The family finds the piece, lets Fit adapt the canvas to its size and then calls
 * its drawing action. Husk paints the outside of nut, bowl and lid alike, so the markings agree
 * when a nut breaks.
 */
using SkiaSharp;
using static Mewbay.Art.Pal;

namespace Mewbay.Art;

/// <summary>The coconut palm in its parts, so that it can sway and be shaken, what falls from it, and the crab that tidies up.</summary>
static class Coconuts
{
    static readonly SKColor bark = Hex("#B98058"),
        flesh = Hex("#FFFAEC");

    /// <summary>The husk of each grade: brown, green, silver, gold.</summary>
    static readonly SKColor[] husks = [Hex("#96613F"), Hex("#7FB052"), Hex("#B9C6DA"), Hex("#F7BE3E")];

    /// <summary>With the size in which it is drawn.</summary>
    sealed record Piece(string Name, float Width, float Height, Action<Pen> Draw);

    /// <summary>
    /// Gives nut-1 to nut-4, bowl-1 to bowl-4, lid-1 to lid-4 and the five others. It needs husks
    /// initialised first, so it must stay below it, and two pieces of one name would throw.
    /// </summary>
    static readonly Dictionary<string, Piece> all = Enumerable
        .Range(0, husks.Length)
        .SelectMany(Shells)
        .Concat([new("trunk", 220, 1000, Trunk), new("frond", 480, 250, Frond), new("foam", 1200, 110, Foam), new("crab", 150, 110, Crab), new("cloud", 300, 130, Cloud)])
        .ToDictionary(piece => piece.Name);

    public static readonly Family Family = new("palm", [.. all.Keys], (c, name, w, h) =>
    {
        // An unknown name leaves the canvas untouched.
        if (!all.TryGetValue(name, out var piece))
            return;
        Art.Family.Fit(c, w, h, piece.Width, piece.Height);
        piece.Draw(new(c, 4));
    });

    /// <summary>It stands on the middle of its lower edge.</summary>
    static void Trunk(Pen p)
    {
        // The numbers go in threes, x, y and breadth, from the foot at y 966 to the top at y 24.
        // The trunk narrows from 52 to 29 and swells to 34 under the leaves.
        var outline = Shape.Ribbon(114, 966, 52, 110, 910, 47, 112, 800, 39, 128, 640, 34, 132, 380, 31, 112, 140, 29, 104, 24, 34);
        p.Form(outline, bark, 12, q =>
        {
            // A ring every 46, each a dark line with a light one below it; the lines overshoot the
            // trunk on both sides.
            for (float y = 30; y < 1000; y += 46)
            {
                q.Line(bark.Dark(.34f), 6, 20, y - 6, 110, y + 14, 200, y - 8);
                q.Line(bark.Light(.3f).A(.7f), 4, 30, y + 6, 110, y + 25, 190, y + 4);
            }
        });
    }

    /// <summary>A leaf that hangs to the right from the middle of its left edge.</summary>
    static void Frond(Pen p)
    {
        const int Blades = 11;
        // The midrib for t from 0 to 1: it starts at 14,125, rises to y 77 halfway and droops to
        // 458,171.
        static SKPoint Spine(float t) => new(14 + 444 * t, 125 - 238 * t * (1 - t) + 46 * t * t);
        var edge = new List<float>();
        // Adds a notch near the midrib and a tip further out, above it for side -1 and below it
        // for 1. The outline runs out along the top and back along the bottom, so the lower side
        // adds its tip first; otherwise the edge would cross itself. The last blade's tip would
        // lie at t 1.02, hence the limit of 1.
        void Blade(int i, int side)
        {
            float t = i / (float)Blades,
                wide = 16 + 76 * MathF.Sin(MathF.PI * (.1f + .86f * t));
            var (notch, tip) = (Spine(t), Spine(MathF.Min(1, t + .11f)));
            float[] points = [notch.X, notch.Y + side * wide * .42f, tip.X, tip.Y + side * wide];
            edge.AddRange(side < 0 ? points : [points[2], points[3], points[0], points[1]]);
        }
        for (int i = 0; i < Blades; i++)
            Blade(i, -1);
        // The point of the leaf, a little beyond the midrib's end, joins the upper edge to the
        // lower.
        edge.AddRange([Spine(1).X + 12, Spine(1).Y + 8]);
        for (int i = Blades - 1; i >= 0; i--)
            Blade(i, 1);
        p.Form(Shape.Poly([.. edge]).Soft(9), Leaf, 12, q =>
        {
            for (int i = 1; i < Blades; i++)
            {
                var (from, to) = (Spine(i / (float)Blades), Spine(MathF.Min(1, i / (float)Blades + .1f)));
                q.Line(Moss.A(.6f), 4, from.X, from.Y, to.X, to.Y - 66);
                q.Line(Moss.A(.6f), 4, from.X, from.Y, to.X, to.Y + 66);
            }
            q.Line(Leaf.Light(.5f), 7, [.. Enumerable.Range(0, 9).Select(i => Spine(i / 8f)).SelectMany(s => new[] { s.X, s.Y })]);
        });
    }

    static void Cloud(Pen p) => Bay.Cloud(p, 146, 92, 3.6f, White);

    static void Foam(Pen p)
    {
        // Used twice: closed along the top of the picture as the water's fill, and left open as
        // its white rim, so the two cannot drift apart.
        const string Edge = "M0,66 C60,52 120,78 200,62 C290,46 350,84 450,66 C540,48 610,78 700,60 C800,44 860,82 960,62 C1040,50 1110,84 1200,54";
        p.Flat(Edge + " L1200,0 L0,0 Z", Hex("#BDEFEA").A(.6f));
        p.Edge(Edge, White.A(.95f), 11);
        p.Edge("M0,38 C90,26 170,50 260,36 C380,18 470,52 580,34 C700,18 800,50 900,34 C1000,20 1100,48 1200,30", White.A(.55f), 6);
    }

    static void Crab(Pen p) => p.Put(75, 62, 1, q =>
        {
            // Legs, claws and eyes come before the body, which then covers their inner ends.
            q.Both(r =>
            {
                foreach (var (x, y) in new[] { (58f, 20f), (56f, 32f), (48f, 42f) })
                    r.Cord(Ember, 6, 24, y - 16, x - 8, y - 12, x, y);
                r.Cord(Ember, 7, 30, -2, 48, -14, 50, -26);
                r.Form("M50,-22 C36,-30 40,-50 54,-52 L52,-38 L64,-46 C70,-32 62,-22 50,-22 Z".Soft(3), Persimmon, 4);
                r.Cord(Persimmon, 5, 13, -18, 15, -34);
                r.Oval(15, -38, 9, 10, White, 2, s => s.Dot(14, -37, 5, Plum));
            });
            q.Oval(0, 6, 42, 29, Persimmon, 8, r => r.Spots("-16,-6 12,-10 24,4", 5, 4, Honey));
            q.Line(Plum, 4, -9, 14, 0, 20, 9, 14);
        });

    /// <summary>A coconut of a grade, whole, and the two halves into which it breaks. The lower one is a bowl.</summary>
    static IEnumerable<Piece> Shells(int grade)
    {
        // Grades count from 0 in the code and from 1 in the names. The origin is put in the middle
        // of the 160 by 160.
        Piece Shell(string name, Action<Pen> draw) => new($"{name}-{grade + 1}", 160, 160, p => p.Put(80, 80, 1, draw));
        var whole = Shape.Oval(0, 2, 68, 70);
        yield return Shell("nut", p => Husk(p, grade, whole));
        yield return Shell("bowl", p =>
        {
            // Keeps what lies below y 6, and the lid keeps what lies above it, so the halves meet
            // without gap or overlap.
            Husk(p, grade, Shape.And(whole, Shape.Round(-90, 6, 180, 90, 0)));
            p.Oval(0, 8, 67, 20, flesh, 4, q => q.Flat(Shape.Oval(0, 12, 48, 13), Hex("#DDEFE8")));
        });
        yield return Shell("lid", p =>
        {
            Husk(p, grade, Shape.And(whole, Shape.Round(-90, -90, 180, 96, 0)));
            // The jagged edge of the break hangs over the straight cut at y 6.
            p.Flat("M-62,2 L-48,12 L-34,1 L-18,13 L-2,2 L16,13 L32,2 L48,12 L62,2 Z", flesh);
        });
    }

    static void Husk(Pen p, int grade, SKPath outline)
    {
        var husk = husks[grade];
        p.Form(outline, husk, 12, q =>
        {
            // The fibres bulge with the nut: the outermost goes from x 39 at the top through 75 to
            // 42.
            for (int i = -3; i <= 3; i++)
                q.Line(husk.Dark(.22f).A(.7f), 4, i * 13, -74, i * 25, 0, i * 14, 76);
            // Brown gets three dark spots, green a leafy cap, silver and gold a paw and a shine. A
            // grade added to husks would get its pieces by itself and be marked like gold.
            if (grade == 0)
                foreach (var (x, y) in new[] { (-16f, -30f), (14f, -32f), (0f, -12f) })
                    q.Dot(x, y, 8, husk.Dark(.5f));
            else if (grade == 1)
                q.Flat("M-34,-70 C-20,-40 -8,-56 0,-36 C8,-56 20,-40 34,-70 Z", Moss);
            else
            {
                q.Paw(0, -6, 2.1f, grade == 2 ? White.A(.9f) : Hex("#FFF1B8"));
                q.Shine(-38, -38, 2);
            }
        });
    }
}
