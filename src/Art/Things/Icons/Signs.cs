/*
 * Maps the names of signs to actions that draw them on a Pen. Looking up an entry paints nothing;
 * the drawing happens when a caller runs the action with a pen. Coordinates lie around an origin
 * in the middle, roughly -50 to 50 both ways with y growing downward, and later calls paint over
 * earlier ones, so the order inside an entry matters. Signs that share a figure go through helpers
 * such as Speaker, Note and Letter, which take the colour, turn or mark that varies. The table is
 * built afresh on every read of the property.
 */
using SkiaSharp;
using static Mewbay.Art.Pal;

namespace Mewbay.Art;

/// <summary>Marks that say something at a glance: yes, no, more, sound, danger.</summary>
static partial class Icons
{
    static readonly SKColor red = Hex("#E5484D");

    /// <summary>
    /// Entries are set through the indexer, so a repeated key replaces the earlier entry silently
    /// instead of throwing.
    /// </summary>
    static Dictionary<string, Action<Pen>> Signs =>
        new()
        {
            ["heart"] = p =>
            {
                p.Form(HeartShape, Hex("#F0647C"), 7);
                p.Shine(-22, -12);
            },
            ["hearts"] = p =>
            {
                p.Put(-12, 10, .68f, -12, q => q.Form(HeartShape, Hex("#F0647C"), 7));
                p.Put(24, -20, .42f, 14, q => q.Form(HeartShape, Hex("#FF9DAE"), 7, null, 8));
            },
            ["star"] = p =>
            {
                p.Form(Shape.SoftStar(0, 3, 47, .54f), Honey, 8);
                p.Shine(-14, -10, .9f);
            },
            ["sparkles"] = p =>
            {
                foreach (var (x, y, r) in new[] { (-8f, 6f, 34f), (26f, -24f, 18f), (24f, 28f, 13f) })
                    p.Form(Shape.Star(x, y, r, .3f, 4).Soft(3), Butter, 3);
            },
            ["check"] = p => p.Cord("M-26,4 L-8,24 L30,-22", White, 15, Pal.Line(Moss)),
            ["cross"] = p => p.Cord(Diagonals, White, 15, Ember.Dark(.4f)),
            ["plus"] = p => Sum(p, Leaf, "M-17,2 L17,2 M0,-15 L0,19"),
            ["left"] = p => Arrow(p, 180),
            ["right"] = p => Arrow(p, 0),
            ["down"] = p => Arrow(p, 90),
            ["pointer"] = p => // bounces above what the player should touch
            {
                p.Form("M-15,-42 L15,-42 L15,-4 L34,-4 L0,42 L-34,-4 L-15,-4 Z".Soft(8), Persimmon, 7);
                p.Line(White.A(.7f), 5, -5, -34, -5, -8);
            },
            ["upgrade"] = p =>
            {
                p.Form("M0,-44 L38,-4 L18,-4 L18,14 L-18,14 L-18,-4 L-38,-4 Z".Soft(7), Leaf, 7);
                // The bar starts at y 22 while the arrow's shaft ends at 14, and that gap of 8
                // keeps the two apart.
                p.Box(-18, 22, 36, 14, 6, Leaf.Light(.25f), 4);
            },
            ["ad"] = p => p.Put(0, 0, 1, -8, q => // a postcard from the sea, with its stamp
                {
                    q.Box(-45, -32, 90, 66, 7, Cream, 6, r =>
                    {
                        // Sky, sun, sea, in that order: the sun reaches from y -10 to 20, and the
                        // sea painted from y 6 down hides its lower part so that it seems to set.
                        r.Area(-36, -23, 72, 30, Hex("#A9E0E4"));
                        r.Dot(-13, 5, 15, Honey);
                        r.Area(-36, 6, 72, 19, Lagoon);
                        r.Line(White.A(.8f), 3.4f, -26, 16, -17, 12, -8, 16, 1, 12, 10, 16);
                    });
                    q.Box(14, -28, 25, 29, 3, Persimmon, 3, r => r.Paw(26.5f, -12, .62f, Cream));
                }),
            ["sound"] = p =>
            {
                Speaker(p, Lagoon);
                p.Cord(Honey, 6, 14, -14, 20, 0, 14, 14);
                p.Cord(Honey, 6, 29, -25, 39, 0, 29, 25);
            },
            ["sound-off"] = p =>
            {
                Speaker(p, Hex("#B5A8BC"));
                // At half size the strokes of 22 reach 11 either way, so the cross fills x 16 to
                // 38, clear of the speaker that ends at -2. The wider pen makes up for the
                // shrinking, and the with expression changes only a copy of it.
                p.Put(27, 0, .5f, q => (q with { Width = 9 }).Cord(Diagonals, red, 17));
            },
            ["music"] = p => Note(p, Hex("#8E6BB0")),
            // It flies over floors of all colours.
            ["note"] = p => Note(p, Hex("#FFE9A8")),
            ["music-off"] = p =>
            {
                Note(p, Hex("#B5A8BC"));
                p.Cord(red, 7, -34, -32, 34, 34);
            },
            ["bell"] = p =>
            {
                p.Oval(0, 32, 10, 9, Hex("#D98A34"), 3);
                p.Form("M0,-40 C22,-40 28,-22 28,-2 C28,12 34,18 40,28 L-40,28 C-34,18 -28,12 -28,-2 C-28,-22 -22,-40 0,-40 Z".Soft(7), Honey, 8);
                p.Oval(0, -41, 6, 6, Honey, 2);
                p.Shine(-13, -16);
            },
            ["globe"] = p =>
            {
                p.Oval(0, 0, 41, 41, Hex("#7FCBE0"), 8, q =>
                {
                    // Land may run past the disc: the point 8,-44 lies about 45 from the centre
                    // against a radius of 41. Drawing it through the disc's callback is what ties
                    // it to the disc.
                    q.Flat("-40,-18 -22,-32 -4,-26 -8,-10 -22,-2 -24,14 -38,10", Leaf);
                    q.Flat("6,-4 26,-14 42,-2 34,18 18,32 8,18", Leaf);
                    q.Flat("8,-44 28,-36 20,-24 6,-30", Leaf.Light(.2f));
                });
                p.Shine(-18, -24, .9f);
            },
            ["cloud"] = p => Cloud(p),
            ["upload"] = p => CloudWithArrow(p, Leaf, -90),
            ["download"] = p => CloudWithArrow(p, Persimmon, 90),
            ["refresh"] = p =>
            {
                // One arrow drawn twice, the second time half a turn round the origin, gives two
                // arrows chasing each other.
                foreach (int turn in new[] { 0, 180 })
                    p.Put(0, 0, 1, turn, q =>
                    {
                        q.Cord("M-31,-2 C-31,-24 -10,-34 8,-30", Lagoon, 11);
                        q.Form("M6,-46 L32,-26 L4,-10 Z".Soft(5), Lagoon, 3);
                    });
            },
            ["warning"] = p =>
            {
                p.Form("M0,-44 L46,38 L-46,38 Z".Soft(16), Honey, 7);
                p.Line(Plum, 10, 0, -12, 0, 10);
                p.Dot(0, 25, 5.6f, Plum);
            },
            ["question"] = p => Letter(p, Hex("#9B7FC4"), "M-11,-9 C-11,-25 12,-24 12,-9 C12,1 0,0 0,10 M0,24 L0,24"),
            ["exclaim"] = p => Letter(p, red, "M0,-20 L0,8 M0,22 L0,22"),
            ["sleep"] = p =>
            {
                Zed(p, -12, 14, .98f);
                Zed(p, 26, -22, .56f);
            },
            ["angry"] = p => // the vein of a cross cat
            {
                // The same bent stroke is turned to 10, 100, 190 and 280 degrees about the centre;
                // the extra 10 tilts the whole mark.
                for (int i = 0; i < 4; i++)
                    p.Put(0, 0, 1, i * 90 + 10, q => q.Cord("M11,-38 C12,-18 18,-12 38,-11", red, 12));
            },
            ["bubble"] = p =>
            {
                // Body, tail and two ears are merged before drawing, so one outline runs round
                // them all and no seams show where they overlap.
                var bubble = Shape.Union(
                    Shape.Round(-42, -28, 84, 56, 24),
                    "M-12,20 L14,20 L-6,44 Z".Soft(4),
                    "M-34,-18 L-28,-44 L-10,-26 Z".Soft(6),
                    "M34,-18 L28,-44 L10,-26 Z".Soft(6)
                );
                p.Form(bubble, Cream, 6);
                // Runs over -1, 0 and 1, which puts the dots at x -18, 0 and 18.
                for (int i = -1; i < 2; i++)
                    p.Dot(i * 18, 0, 5.6f, Lagoon);
            },
            ["paw"] = p =>
            {
                p.Form("0,0 17,9 25,24 14,36 0,31 -14,36 -25,24 -17,9", Rose, 6);
                foreach (var (x, y, r) in new[] { (-32f, -4f, 9f), (-13f, -25f, 10f), (13f, -25f, 10f), (32f, -4f, 9f) })
                    p.Form(Shape.Oval(x, y, r, r * 1.25f), Rose.Light(.2f), 3);
            },
            ["hand"] = p => // a paw that shows where to tap; its tip is the upper left corner
            {
                p.Form("-26,-36 -12,-44 4,-34 26,0 44,30 40,48 20,50 -8,28 -32,-8", Hex("#F7A15B"), 7, q =>
                {
                    q.Line(Hex("#D97A3C"), 8, 6, 22, 20, 8);
                    q.Line(Hex("#D97A3C"), 8, 20, 38, 34, 24);
                });
                p.Form("-40,-28 -34,-42 -18,-46 0,-40 6,-24 -2,-8 -20,-6 -36,-12", Cream, 5);
                p.Put(-17, -24, .82f, -35, q => q.Paw(0, 0, 1, Rose));
            },
        };

    /// <summary>
    /// Diagonals serves both "cross" and the small mark on "sound-off", so a change to it shows in
    /// both.
    /// </summary>
    const string Diagonals = "M-22,-22 L22,22 M22,-22 L-22,22",
        HeartShape = "M0,38 C-34,16 -44,-2 -40,-18 C-35,-36 -12,-36 0,-16 C12,-36 35,-36 40,-18 C44,-2 34,16 0,38 Z";

    /// <summary>
    /// The disc is centred on y 2, not 0, and the sign passed in must be centred there too, as the
    /// plus is with its upright from -15 to 19.
    /// </summary>
    static void Sum(Pen p, SKColor disc, string sign)
    {
        p.Oval(0, 2, 42, 42, disc, 8);
        p.Edge(sign, White, 13);
    }

    /// <summary>
    /// The chevron points right when unturned. Turns go clockwise because y grows downward, so 90
    /// carries its tip from (15,0) to (0,15), pointing down.
    /// </summary>
    static void Arrow(Pen p, float turn) => p.Put(0, 0, 1, turn, q => q.Cord("M-13,-26 L15,0 L-13,26", Lagoon, 15));

    /// <summary>
    /// Keeps to x -44 to -2, which leaves the right half free for the sound waves or the cross. The
    /// cone comes second because it overlaps the box from x -28 to -18.
    /// </summary>
    static void Speaker(Pen p, SKColor color)
    {
        p.Box(-44, -14, 26, 28, 6, color.Dark(.2f), 4);
        p.Form("M-28,-13 L-2,-34 L-2,34 L-28,13 Z".Soft(5), color, 6);
    }

    /// <summary>
    /// Stems and beam are one path, and the two heads follow so that they cover the square feet of
    /// the stems at y 28 and 20.
    /// </summary>
    static void Note(Pen p, SKColor color)
    {
        p.Form("M-18,-34 L34,-44 L34,20 L25,20 L25,-20 L-9,-13 L-9,28 L-18,28 Z".Soft(3), color, 4);
        p.Oval(-22, 28, 15, 12, color, 4);
        p.Oval(21, 20, 15, 12, color, 4);
    }

    /// <summary>
    /// A flat base and two puffs merged into one shape, so that the outline follows only the
    /// outside. It takes just a pen, which lets CloudWithArrow hand it to Put as it stands.
    /// </summary>
    static void Cloud(Pen p) =>
        p.Form(Shape.Union(Shape.Round(-44, -4, 88, 36, 18), Shape.Oval(-14, -8, 23, 23), Shape.Oval(14, -2, 20, 19)), Hex("#EAF6FB"), 8);

    /// <summary>
    /// The arrow points right when unturned, so -90 sends it up and 90 down. The cloud is raised by
    /// 10 to make room for the arrow, which is painted last and lies over its lower edge.
    /// </summary>
    static void CloudWithArrow(Pen p, SKColor color, float turn)
    {
        p.Put(0, -10, 1, Cloud);
        p.Put(0, 20, .62f, turn, q => q.Form("M-36,-13 L4,-13 L4,-34 L42,0 L4,34 L4,13 L-36,13 Z".Soft(6), color, 6, null, 8));
    }

    /// <summary>
    /// The dot of a mark is a segment of no length, such as M0,22 L0,22, which shows only through
    /// the caps of the stroke; it would vanish with flat ends.
    /// </summary>
    static void Letter(Pen p, SKColor disc, string sign)
    {
        p.Oval(0, 1, 42, 42, disc, 8);
        p.Edge(sign, Cream, 10);
    }
}
