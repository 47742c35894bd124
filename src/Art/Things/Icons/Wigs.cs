using SkiaSharp;
using static Mewbay.Art.Pal;

namespace Mewbay.Art;

/// The wigs of the salon, "wig/01" to "wig/30", 100 wide. They are open in the middle, for a head of radius 22 a little below the centre.
static class Wigs
{
    /// `Hair` is what shows behind the face, `Fringe` lies over the forehead.
    sealed record Wig(string Color, SKPath Hair, string Fringe = Swept, Action<Pen>? Charm = null, Action<Pen>? Dye = null);

    const string Swept = "M-28,2 C-30,-28 18,-34 28,0 C18,-2 6,-8 0,-16 C-6,-6 -18,0 -28,2 Z",
        Straight = "M-27,-19 C-14,-31 14,-31 27,-19 L25,-1 L-25,-1 Z",
        Curly = "-28,-10 -20,-22 -10,-18 0,-26 10,-18 20,-22 28,-10 20,0 8,-6 0,-2 -8,-6 -20,0",
        Zigzag = "M-26,-20 L26,-20 L22,2 L13,-8 L6,4 L-2,-8 L-11,4 L-15,-8 L-23,2 Z",
        Parted = "M-29,4 C-30,-20 -14,-28 0,-27 C14,-28 30,-20 29,4 C18,0 6,-8 0,-20 C-6,-8 -18,0 -29,4 Z";

    static readonly Wig[] all =
    [
        new("8A5A44", Round(28), Straight), // the fringe
        new("5C4A63", "M0,-42 C36,-42 42,-8 39,18 C38,38 26,42 18,34 L-18,34 C-26,42 -38,38 -39,18 C-42,-8 -36,-42 0,-42 Z".Path()), // the bob
        new("E9A33F", Both(Round(16), "30,-6 44,0 47,24 38,42 32,22"), Parted, Ties), // pigtails
        new(
            "B87C52",
            Shape.Union(Round(12), "-34,-18 -26,-40 2,-48 32,-42 40,-26 22,-14 -6,-12".Path()),
            "-28,-10 -24,-26 0,-32 24,-28 30,-12 16,-8 4,-14 -12,-4"
        ), // the quiff
        new("6B4B48", Shape.Union(Round(22), "-27,-12 -24,-36 0,-50 24,-36 27,-12".Path()), Swept, q => Bands(q, Rose)), // the beehive
        new("E07B4A", "M0,-40 C36,-40 42,-12 39,10 L-39,10 C-42,-12 -36,-40 0,-40 Z".Soft(4), Straight), // the bowl
        new("C9653F", Balls(0, -24, 20, -22, -16, 16, 22, -16, 16, -33, 2, 12, 33, 2, 12, -32, 20, 12, 32, 20, 12, -33, 37, 10, 33, 37, 10), Curly), // ringlets
        new("D9A24E", Shape.Union(Round(16), Balls(31, 12, 11, 34, 26, 10, 36, 38, 8)), Swept, q => Emblems.Draw(q, "bow", 36, 42, .36f)), // the plait
        new("F4F0FA", Balls(0, -18, 30, -27, -16, 18, 27, -16, 18, -36, 6, 12, 36, 6, 12, -12, -38, 11, 14, -38, 11), Curly), // the cloud
        new(
            "3FA9A1",
            Shape.Union(Shape.Oval(0, 2, 28, 24), "M-14,-12 L-20,-34 L-9,-30 L-6,-48 L2,-36 L12,-48 L12,-30 L22,-32 L14,-12 Z".Soft(4)),
            "M-12,-12 L12,-12 L4,2 L-2,-6 L-8,4 Z"
        ), // the mohawk
        new("7A4A3C", Shape.Union(Round(10), Balls(0, -36, 14)), Parted, q => q.Cord(Honey, 3, -22, -46, 22, -28)), // the chignon
        new(
            "E2B85A",
            "M0,-40 C32,-40 36,-10 32,10 C34,26 46,34 44,46 C34,50 26,44 20,36 L-20,36 C-26,44 -34,50 -44,46 C-46,34 -34,26 -32,10 C-36,-10 -32,-40 0,-40 Z".Path(),
            Zigzag
        ), // the mullet
        new("5E4A3E", Ropes(), Curly, q => q.Both(r => r.Dot(35, 30, 4, Honey))), // dreadlocks
        new(
            "FBF6EE",
            Balls(0, -34, 15, -18, -26, 14, 18, -26, 14, -32, -8, 13, 32, -8, 13, -35, 12, 13, 35, 12, 13, -33, 30, 11, 33, 30, 11),
            Parted,
            q => Emblems.Draw(q, "bow", 0, -38, .42f)
        ), // the powdered
        new("4FB7A8", Waves(), Swept, q => Icons.Draw(q.Canvas, "starfish", 24, -22, 30)), // the mermaid
        new("8E6BB0", Shape.Union(Round(8), Balls(0, -38, 12)), Straight), // the topknot
        new("4A3F57", Shape.Union(Round(14), "-38,-12 -34,-40 0,-50 36,-38 38,-14".Path()), Curly, q =>
            q.Edge("M-20,-34 C-8,-44 12,-44 24,-30", Lilac, 4)
        ), // the pompadour
        new("F3CF6A", Waves(), Parted), // the cascade
        new("2F9A9C", Fan(7), Swept, q => Eyes(q, 7)), // the peacock
        new("D98A3C", Balls(0, -26, 19, -20, -20, 16, 20, -20, 16, -33, -2, 13, 33, -2, 13, -33, 16, 12, 33, 16, 12), Curly, q =>
            Icons.Draw(q.Canvas, "crown", 0, -34, 40)
        ), // crown of curls
        new(
            "F08A3C",
            "-40,4 -34,-26 -12,-38 12,-38 34,-26 40,4 32,30 14,36 -14,36 -32,30".Path(),
            Zigzag,
            q => q.Cord(Moss, 6, 0, -36, 6, -47),
            Ribs
        ), // the pumpkin
        new("6DBF6A", Shape.Union(Shape.Oval(0, 2, 28, 23), Fan(5)), Zigzag, q => q.Both(r => r.Oval(9, -16, 7, 7, Walnut, 2, null, 3.4f))), // palm tuft
        new(
            "F58A8A",
            "M0,-42 C36,-42 42,-8 39,18 C38,38 26,42 18,34 L-18,34 C-26,42 -38,38 -39,18 C-42,-8 -36,-42 0,-42 Z".Path(),
            Straight,
            null,
            Rainbow
        ), // rainbow bob
        new("F7C95C", Shape.Union(Round(10), Shape.Ribbon(20, -22, 12, 36, -8, 11, 38, 18, 8, 40, 44, 3)), Swept, q =>
            Icons.Draw(q.Canvas, "star", -20, -26, 34)
        ), // comet tail
        new(
            "BFE8F2",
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
            q => q.Shine(-8, -30, .6f)
        ), // sea foam
        new("F9AFCB", Shape.Union(Round(20), "-34,-10 -28,-28 -18,-34 -14,-46 4,-50 16,-40 28,-30 34,-10".Path()), Curly, q =>
            q.Edge("M-20,-24 C-6,-16 20,-22 18,-32 C12,-40 -8,-38 -6,-32", White, 4)
        ), // candy floss
        new(
            "B98A54",
            Shape.Union(
                Shape.Oval(0, -6, 36, 26),
                "M-44,-14 L-24,-20 L-34,-34 L-12,-26 L-4,-42 L8,-26 L30,-36 L24,-18 L45,-16 L26,6 L-26,6 Z".Soft(3)
            ),
            Zigzag,
            Eggs
        ), // bird's nest
        new("8A5A44", "M-39,10 C-42,-50 42,-50 39,10 L30,16 L-30,16 Z".Soft(4), "M-30,2 C-28,-20 28,-20 30,2 C16,-6 -16,-6 -30,2 Z", q =>
            q.Both(r => r.Dot(10, -30, 3.4f, Plum))
        ), // the coconut
        new(
            "F5BE42",
            "-34,12 -34,-16 -18,-30 18,-30 34,-16 34,12 24,28 -24,28".Path(),
            Parted,
            q => q.Form("M-15,-22 L-24,-40 L-9,-34 L0,-50 L9,-34 L24,-40 L15,-22 Z".Soft(3), Leaf, 4),
            Grid
        ), // the pineapple
        new(
            "7FCBE6",
            Shape.Union(
                Round(14),
                Shape.Ribbon(0, -24, 9, -15, -38, 8, -34, -28, 8, -40, -4, 6),
                Shape.Ribbon(0, -24, 9, 15, -38, 8, 34, -28, 8, 40, -4, 6)
            ),
            Swept,
            q => q.Both(r => r.Dot(43, 6, 4, Hex("#BFECF6")))
        ), // the fountain
    ];

    public static readonly Family Family = Icons.Numbered("wig", [.. all.Select<Wig, Action<Pen>>(wig => p => Draw(p, wig))]);

    static void Draw(Pen p, Wig wig)
    {
        var hair = Hex("#" + wig.Color);
        var strand = hair.Dark(.22f);
        using var face = Shape.Union(Shape.Oval(0, 12, 21, 22), Shape.Round(-15, 14, 30, 50, 0));
        p.Form(Shape.Cut(wig.Hair, face), hair, 7, q =>
        {
            if (wig.Dye != null)
                wig.Dye(q);
            else
                q.Both(r => r.Line(strand, 3.4f, 24, -24, 33, 2, 30, 34));
        });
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
        wig.Charm?.Invoke(p with { Width = 3.6f });
    }

    /// A cap of hair that reaches down to the given height.
    static SKPath Round(float bottom) => Shape.Union(Shape.Oval(0, -4, 33, 34), Shape.Round(-33, -6, 66, bottom + 6, 11));

    static SKPath Both(SKPath cap, string side) => Shape.Union(cap, side.Path(), side.Path().At(0, 0, sx: -1));

    static SKPath Balls(params float[] balls) => Shape.Union([.. balls.Chunk(3).Select(b => Shape.Oval(b[0], b[1], b[2], b[2]))]);

    static SKPath Fan(int feathers) =>
        Shape.Union([
            Shape.Oval(0, -8, 31, 30),
            .. Enumerable
                .Range(0, feathers)
                .Select(i => "M0,0 C-13,-18 -11,-38 0,-46 C11,-38 13,-18 0,0 Z".Path().At(0, -4, 1, (i - (feathers - 1) / 2f) * 150 / feathers)),
        ]);

    static SKPath Waves() =>
        "M0,-42 C32,-42 40,-14 34,4 C30,18 44,22 42,34 C42,46 30,50 20,44 L18,34 L-18,34 L-20,44 C-30,50 -42,46 -42,34 C-44,22 -30,18 -34,4 C-40,-14 -32,-42 0,-42 Z".Path();

    static SKPath Ropes() =>
        Shape.Union([
            Shape.Oval(0, -10, 33, 30),
            .. new[] { -37, -27, 27, 37 }.Select(x => Shape.Round(x - 5, -16, 10, Math.Abs(x) > 30 ? 52 : 62, 5)),
        ]);

    static void Ties(Pen p) => p.Both(q => q.Oval(34, -3, 6, 6, Rose, 2));

    static void Bands(Pen p, SKColor color) => p.Edge("M-25,-22 C-10,-14 10,-14 25,-22", color, 7);

    static void Ribs(Pen p) => p.Both(q => q.Line(Hex("#C56743"), 3.4f, 12, -40, 24, 0, 16, 40));

    static void Grid(Pen p)
    {
        for (int i = -5; i < 6; i++)
            p.Edge(FormattableString.Invariant($"M{i * 14 - 30},-40 L{i * 14 + 30},40 M{i * 14 + 30},-40 L{i * 14 - 30},40"), Hex("#D9953A"), 2.8f);
    }

    static void Rainbow(Pen p)
    {
        SKColor[] stripes = [Hex("#F58A8A"), Honey, Hex("#A9DE9C"), Hex("#8CCBF0"), Lilac];
        for (int i = 0; i < 10; i++)
            p.Area(-45 + i * 9, -50, 9, 100, stripes[i < 5 ? i : 9 - i]);
    }

    static void Eyes(Pen p, int feathers)
    {
        for (int i = 0; i < feathers; i++)
            p.Put(0, -4, 1, (i - (feathers - 1) / 2f) * 150 / feathers, q =>
            {
                q.Dot(0, -35, 5.4f, Honey);
                q.Dot(0, -35, 2.8f, Hex("#3B5FA8"));
            });
    }

    static void Eggs(Pen p)
    {
        foreach (var (x, color) in new[] { (-13f, Mist), (1f, Cream), (15f, Blush) })
            p.Oval(x, -28, 8, 10, color, 3);
    }
}
