/*
 * Keeps a table of hair shapes and colours and turns it into two families of pictures, one of the
 * wig by itself and one to lay on somebody's head. Cut wraps each entry of the table in a drawing
 * action, and Draw does the work when that action runs: hair with a hole for the face, then the
 * fringe, then the wig's own charm, then a pinned icon. The families differ in their name and in
 * the width of the hole. On picks the worn picture by swapping the prefix of the wig's name.
 */
using SkiaSharp;
using static Mewbay.Art.Pal;

namespace Mewbay.Art;

/// <summary>The wigs of the salon by their recipes' names, "wig/bob", 100 wide. They are open in the middle, for a head of radius 22 a little below
/// the centre.</summary>
static class Wigs
{
    /// <summary>On somebody's head, whose chin is at 0,0.</summary>
    public static Limb On(string wig) => new(wig.Replace("wig/", "worn-wig/"), new(234, 206), new(-117, -136));

    /// <summary>`Hair` is what shows behind the face, `Fringe` lies over the forehead, and an icon is pinned to the right.</summary>
    sealed record Wig(string Color, SKPath Hair, string Fringe = Swept, string Pin = "", Action<Pen>? Charm = null, Action<Pen>? Dye = null);

    /// <summary>
    /// Draw tells two notations apart by the first character: a fringe that begins with M is path
    /// data, anything else, here Curly and Rolled, is a bare list of points. An empty fringe would
    /// throw there, since that character is read unchecked. Swept has to be a constant because it
    /// is the default of a record parameter.
    /// </summary>
    const string Swept = "M-28,2 C-30,-28 18,-34 28,0 C18,-2 6,-8 0,-16 C-6,-6 -18,0 -28,2 Z",
        Straight = "M-27,-19 C-14,-31 14,-31 27,-19 L25,-1 L-25,-1 Z",
        Curly = "-28,-10 -20,-22 -10,-18 0,-26 10,-18 20,-22 28,-10 20,0 8,-6 0,-2 -8,-6 -20,0",
        Zigzag = "M-26,-20 L26,-20 L22,2 L13,-8 L6,4 L-2,-8 L-11,4 L-15,-8 L-23,2 Z",
        Parted = "M-29,4 C-30,-20 -14,-28 0,-27 C14,-28 30,-20 29,4 C18,0 6,-8 0,-20 C-6,-8 -18,0 -29,4 Z",
        Rolled = "-28,-10 -24,-26 0,-32 24,-28 30,-12 16,-8 4,-14 -12,-4";

    /// <summary>
    /// The keys carry no "wig/", and the colours no #, which Draw adds. The paths are made once,
    /// when the class is initialised, and serve both families in later drawings, so nothing may
    /// change or dispose them. An entry that throws here, for instance by a wrong count of numbers
    /// in Balls, would make the whole class unusable.
    /// </summary>
    static readonly Dictionary<string, Wig> all = new()
    {
        ["bob"] = new("8A5A44", "M0,-42 C36,-42 42,-8 39,18 C38,38 26,42 18,34 L-18,34 C-26,42 -38,38 -39,18 C-42,-8 -36,-42 0,-42 Z".Path()),
        ["pony"] = new("E9A33F", Shape.Union(Shape.Oval(0, -4, 32, 34), Shape.Ribbon(20, -22, 9, 35, -14, 11, 34, 18, 9, 39, 40, 4))),
        ["curls"] = new("C9653F", Balls(0, -26, 19, -20, -20, 16, 20, -20, 16, -33, -2, 13, 33, -2, 13, -33, 16, 12, 33, 16, 12), Curly),
        ["pageboy"] = new("4A3F57", "M0,-40 C36,-40 42,-12 39,10 L-39,10 C-42,-12 -36,-40 0,-40 Z".Soft(4), Straight),
        ["buns"] = new("F2B8C6", Shape.Union(Balls(-28, -32, 15, 28, -32, 15, 0, -8, 31), Shape.Round(-31, -10, 62, 40, 15))),
        ["quiff"] = new("B87C52", Shape.Union(Round(12), "-34,-18 -26,-40 2,-48 32,-42 40,-26 22,-14 -6,-12".Path()), Rolled),
        ["long"] = new("F3CF6A", Waves(), Parted, "flower"),
        ["spikes"] = new(
            "5FB7D8",
            "M-34,30 L-46,10 L-34,6 L-46,-16 L-29,-14 L-30,-40 L-12,-28 L0,-47 L12,-28 L30,-40 L29,-14 L46,-16 L34,6 L46,10 L34,30 Z".Soft(4),
            Zigzag
        ),
        ["braids"] = new(
            "D9753A",
            Shape.Union(Round(8), Balls(-34, 14, 10, 34, 14, 10, -36, 28, 9, 36, 28, 9, -35, 41, 7, 35, 41, 7)),
            Swept,
            "apple"
        ),
        ["afro"] = new("6B4636", Balls(0, -10, 38, -28, -20, 17, 28, -20, 17, -36, 6, 13, 36, 6, 13, -12, -38, 13, 14, -38, 13), Curly),
        ["heart_bob"] = new(
            "E0626A",
            "M0,-32 C-10,-52 -46,-46 -44,-12 C-43,12 -34,34 -18,40 L-14,30 L14,30 L18,40 C34,34 43,12 44,-12 C46,-46 10,-52 0,-32 Z".Path(),
            Parted,
            "heart"
        ),
        ["bell_curls"] = new(
            "FFF0C9",
            Balls(0, -24, 20, -22, -16, 16, 22, -16, 16, -33, 2, 12, 33, 2, 12, -32, 20, 12, 32, 20, 12, -33, 37, 10, 33, 37, 10),
            Curly,
            "bell"
        ),
        ["leaf_buns"] = new("7FBF5F", Shape.Union(Round(14), Balls(-37, 8, 14, 37, 8, 14)), Parted, Charm: q => q.Both(Sprout)),
        ["star_long"] = new(
            "A98BC4",
            "M0,-40 C32,-40 36,-10 32,10 C34,26 46,34 44,46 C34,50 26,44 20,36 L-20,36 C-26,44 -34,50 -44,46 C-46,34 -34,26 -32,10 C-36,-10 -32,-40 0,-40 Z".Path(),
            Straight,
            "star"
        ),
        ["music_quiff"] = new("3FA9A1", Shape.Union(Round(14), "-38,-12 -34,-40 0,-50 36,-38 38,-14".Path()), Curly, "music", q =>
            q.Edge("M-24,-32 C-14,-42 0,-44 10,-42", Mist, 4)
        ),
        ["candy_pony"] = new("F58FA8", Shape.Union(Round(16), Balls(31, 10, 11, 34, 25, 10, 36, 38, 8)), Swept, Charm: q =>
            Icons.Draw(q.Canvas, "wrapper", 31, -4, 30, 30)
        ),
        ["sun_spikes"] = new("F27B4F", Shape.Union(Shape.Star(0, -2, 46, .74f, 13), Round(12)), Zigzag, Charm: q =>
            Icons.Draw(q.Canvas, "sun", 0, -30, 36)
        ),
        ["snow_braids"] = new("8CCBE0", Ropes(), Curly, "snowflake", q => q.Both(r => r.Dot(35, 30, 4, White))),
        ["crown_pageboy"] = new(
            "F8BD4A",
            "M0,-40 C34,-40 38,-12 37,10 L40,34 L18,34 L18,10 L-18,10 L-18,34 L-40,34 L-37,10 C-38,-12 -34,-40 0,-40 Z".Soft(6),
            Straight,
            Charm: q => Icons.Draw(q.Canvas, "crown", 0, -34, 40)
        ),
        ["gift_afro"] = new(
            "F9BFD8",
            Balls(0, -18, 30, -27, -16, 18, 27, -16, 18, -36, 6, 12, 36, 6, 12, -12, -38, 11, 14, -38, 11),
            Curly,
            Charm: q => Icons.Draw(q.Canvas, "gift", 0, -33, 34)
        ),
        ["pumpkin_long"] = new(
            "F08A3C",
            "-40,2 -34,-26 -12,-38 12,-38 34,-26 40,2 36,24 46,44 30,46 16,34 -16,34 -30,46 -46,44 -36,24".Path(),
            Zigzag,
            Charm: q => q.Cord(Moss, 6, 0, -36, 6, -47),
            Dye: Ribs
        ),
        ["shell_bob"] = new(
            "B9E0D8",
            "M0,-42 C30,-42 38,-18 35,0 C33,12 48,12 44,26 C38,38 22,34 17,26 L-17,26 C-22,34 -38,38 -44,26 C-48,12 -33,12 -35,0 C-38,-18 -30,-42 0,-42 Z".Path(),
            Swept,
            "shell"
        ),
        ["coconut_buns"] = new("6DBF6A", Shape.Union(Shape.Oval(0, 2, 28, 23), Fan(5)), Zigzag, Charm: q =>
            q.Both(r => r.Oval(11, -20, 10, 10, Walnut, 3, s => s.Dot(12, -22, 2.4f, Plum), 3.4f))
        ),
        ["starfish_quiff"] = new(
            "F4698A",
            Shape.Union(Shape.Oval(0, 2, 29, 24), "M-16,-12 L-24,-34 L-11,-30 L-7,-49 L2,-36 L13,-49 L14,-30 L26,-32 L16,-12 Z".Soft(4)),
            "M-14,-12 L14,-12 L5,2 L-2,-6 L-9,4 Z",
            Charm: q => Icons.Draw(q.Canvas, "starfish", 25, -8, 30, 12)
        ),
        ["cloud_curls"] = new(
            "8E9AE0",
            Balls(
                0,
                -28,
                17,
                -18,
                -24,
                14,
                18,
                -26,
                15,
                -32,
                -8,
                12,
                32,
                -10,
                11,
                -34,
                10,
                10,
                34,
                8,
                12,
                -30,
                26,
                8,
                32,
                28,
                9,
                -8,
                -42,
                7,
                26,
                -40,
                6
            ),
            Curly,
            "cloud"
        ),
        ["lightning_spikes"] = new(
            "F5D25E",
            "M-30,26 L-44,2 L-30,4 L-44,-24 L-22,-20 L-12,-50 L0,-28 L26,-50 L20,-24 L46,-26 L30,-4 L46,6 L30,26 Z".Soft(3),
            Zigzag,
            "boost"
        ),
        ["flower_braids"] = new(
            "F4A0AC",
            Shape.Union(Round(14), Balls(-36, -8, 9, -30, -24, 10, -16, -36, 10, 0, -40, 10, 16, -36, 10, 30, -24, 10, 36, -8, 9)),
            Parted,
            Charm: Blossoms
        ),
        ["crystal_pony"] = new(
            "F4F0FA",
            Shape.Union(
                Round(14),
                Shape.Ribbon(0, -24, 9, -15, -38, 8, -34, -28, 8, -40, -4, 6),
                Shape.Ribbon(0, -24, 9, 15, -38, 8, 34, -28, 8, 40, -4, 6)
            ),
            Swept,
            Charm: q =>
            {
                Icons.Draw(q.Canvas, "crystal", 0, -34, 34);
                // The outer ribbons end at 40,-4, so this drop, 12 wide and reaching from y 2 to
                // 24, hangs just below their tips.
                q.Both(r => r.Form("M42,2 L48,12 L42,24 L36,12 Z".Path(), Sky, 3));
            }
        ),
        ["fish_afro"] = new("5FBFB8", Shape.Oval(0, -8, 44, 37), Curly, "fish", q =>
        {
            // The bubbles keep to the left because the fish is pinned on the right, at 25,-24.
            foreach (var (x, y, r) in new[] { (-22f, -30f, 5f), (-33f, -16f, 3.6f), (-10f, -37f, 3.4f) })
                q.Ring(x, y, r, White, 2.6f);
        }),
        ["trophy_long"] = new("E9BB4E", Shape.Union(Fan(7), Round(34)), Swept, Charm: q =>
        {
            // The count has to be the one given to Fan above, or the eyes would miss the feathers.
            Eyes(q, 7);
            Icons.Draw(q.Canvas, "trophy", 0, -18, 34);
        }),
    };

    /// <summary>
    /// Has to stay below the table: static fields are initialised in the order of the text, and Cut
    /// reads the table at once.
    /// </summary>
    public static readonly Family Family = Cut("wig", 21);

    /// <summary>Heads are broader than busts, and want to see something.</summary>
    public static readonly Family Worn = Cut("worn-wig", 28);

    /// <summary>
    /// Only makes the actions; each holds on to its wig and to half the width of the face, and Draw
    /// runs when the action is called.
    /// </summary>
    static Family Cut(string name, float face) => Icons.Of(name, all.ToDictionary(wig => wig.Key, wig => new Action<Pen>(p => Draw(p, wig.Value, face))));

    static void Draw(Pen p, Wig wig, float width)
    {
        var hair = Hex("#" + wig.Color);
        // Both tones come from the one colour of the wig, strands darker and the fringe lighter,
        // so a new wig needs no further colours.
        var strand = hair.Dark(.22f);
        // The width counts from the middle to the side. With 21 the oval spans x -21 to 21 and y
        // -10 to 34, and the block below it x -15 to 15 down to y 64. The block reaches past the
        // lower edge of the hair, so the hole stays open at the neck instead of closing under the
        // chin.
        using var face = Shape.Union(Shape.Oval(0, 12, width, 22), Shape.Round(6 - width, 14, 2 * width - 12, 50, 0));
        // The face is cut out of the hair and not painted on it, so whatever was drawn before
        // shows through the hole.
        p.Form(Shape.Cut(wig.Hair, face), hair, 7, q =>
        {
            // A dye takes the place of the usual strands and is not added to them.
            if (wig.Dye != null)
                wig.Dye(q);
            else
                q.Both(r => r.Line(strand, 3.4f, 24, -24, 33, 2, 30, 34));
        });
        // Comes after the hair so that it lies over the upper rim of the hole. Path data gets its
        // corners softened by 4, while a list of points goes to Path as it is.
        p.Form(
            wig.Fringe[0] == 'M' ? wig.Fringe.Soft(4) : wig.Fringe.Path(),
            hair.Light(.12f),
            5,
            q =>
            {
                q.Line(strand, 3, -8, -24, -13, -6);
                q.Line(strand, 3, 9, -24, 12, -6);
            },
            4
        );
        // The thinner pen is a copy and matters only to charms that draw with the pen itself;
        // those that call Icons.Draw pass on just the canvas.
        wig.Charm?.Invoke(p with { Width = 3.6f });
        // Drawn last, so it covers fringe and charm. Its place is the same for all wigs, so a
        // charm on a pinned wig should keep away from the upper right.
        if (wig.Pin != "")
            Icons.Draw(p.Canvas, wig.Pin, 25, -24, 34, 12);
    }

    /// <summary>A cap of hair that reaches down to the given height.</summary>
    static SKPath Round(float bottom) => Shape.Union(Shape.Oval(0, -4, 33, 34), Shape.Round(-33, -6, 66, bottom + 6, 11));

    /// <summary>
    /// Takes the numbers in threes: x, y and radius. "0, -26, 19" gives a circle of radius 19
    /// around 0,-26. A count that three does not divide leaves a short last group and throws.
    /// </summary>
    static SKPath Balls(params float[] balls) => Shape.Union([.. balls.Chunk(3).Select(b => Shape.Oval(b[0], b[1], b[2], b[2]))]);

    /// <summary>
    /// The feathers stand 150 / feathers degrees apart, evenly to both sides of upright: five are
    /// turned by -60, -30, 0, 30 and 60. They share a foot at 0,-4 and are 46 long, which Eyes
    /// relies on.
    /// </summary>
    static SKPath Fan(int feathers) =>
        Shape.Union([
            Shape.Oval(0, -8, 31, 30),
            .. Enumerable
                .Range(0, feathers)
                .Select(i => "M0,0 C-13,-18 -11,-38 0,-46 C11,-38 13,-18 0,0 Z".Path().At(0, -4, 1, (i - (feathers - 1) / 2f) * 150 / feathers)),
        ]);

    /// <summary>
    /// Between the two locks the outline climbs back to y 34, so they hang apart at the sides and
    /// the hole for the face can open downwards.
    /// </summary>
    static SKPath Waves() =>
        "M0,-42 C32,-42 40,-14 34,4 C30,18 44,22 42,34 C42,46 30,50 20,44 L18,34 L-18,34 L-20,44 C-30,50 -42,46 -42,34 C-44,22 -30,18 -34,4 C-40,-14 -32,-42 0,-42 Z".Path();

    /// <summary>
    /// Two strips of 10 touch on each side. The outer ones are 52 long and end at y 36, the inner
    /// ones 62 and end at y 46.
    /// </summary>
    static SKPath Ropes() =>
        Shape.Union([
            Shape.Oval(0, -10, 33, 30),
            .. new[] { -37, -27, 27, 37 }.Select(x => Shape.Round(x - 5, -16, 10, Math.Abs(x) > 30 ? 52 : 62, 5)),
        ]);

    /// <summary>
    /// The sprig is drawn around its own origin; Put then moves it to the bun, halves it and turns
    /// it.
    /// </summary>
    static void Sprout(Pen p) => p.Put(36, -8, .5f, 24, q => Emblems.Draw(q with { Width = 5 }, "sprig", 0, 0, 1));

    static void Blossoms(Pen p)
    {
        // The flowers sit over the row of balls that flower_braids has along the top, the larger
        // one in the middle.
        foreach (var (x, y, size) in new[] { (-28f, -24f, 24f), (0f, -38f, 28f), (28f, -24f, 24f) })
            Icons.Draw(p.Canvas, "flower", x, y, size);
    }

    /// <summary>
    /// Serves as a dye, so these lines are the only ones on the hair. Their colour is fixed and
    /// does not follow that of the wig.
    /// </summary>
    static void Ribs(Pen p) => p.Both(q => q.Line(Hex("#C56743"), 3.4f, 12, -40, 24, 0, 16, 40));

    /// <summary>
    /// Repeats the foot and the angles of Fan, so a change to either formula has to be made in
    /// both. The dots lie 35 up from the foot, well inside a feather of 46.
    /// </summary>
    static void Eyes(Pen p, int feathers)
    {
        for (int i = 0; i < feathers; i++)
            p.Put(0, -4, 1, (i - (feathers - 1) / 2f) * 150 / feathers, q =>
            {
                q.Dot(0, -35, 5.4f, Honey);
                q.Dot(0, -35, 2.8f, Hex("#3B5FA8"));
            });
    }
}
