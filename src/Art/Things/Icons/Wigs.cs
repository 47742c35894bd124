using SkiaSharp;
using static Mewbay.Art.Pal;

namespace Mewbay.Art;

/// The wigs of the salon, "wig/01" to "wig/30", 100 wide. They are open in the middle, for a head of radius 22 a little below the centre.
static class Wigs
{
    enum Cut
    {
        Bob,
        Curls,
        Long,
        Buns,
        Pony,
        Spikes,
        Afro,
        Braids,
        Quiff,
        Pageboy,
    }

    sealed record Wig(Cut Cut, string Color, string Charm = "");

    static readonly Wig[] all =
    [
        new(Cut.Bob, "8A5A44"),
        new(Cut.Pony, "E9A33F"),
        new(Cut.Curls, "C9653F"),
        new(Cut.Pageboy, "4A3F57"),
        new(Cut.Buns, "F2B8C6"),
        new(Cut.Quiff, "B87C52"),
        new(Cut.Long, "F3CF6A", "flower"),
        new(Cut.Spikes, "5FB7D8"),
        new(Cut.Braids, "D9753A", "apple"),
        new(Cut.Afro, "6B4636"),
        new(Cut.Bob, "E0626A", "heart"),
        new(Cut.Curls, "FFF0C9", "bell"),
        new(Cut.Buns, "7FBF5F", "leaf"),
        new(Cut.Long, "A98BC4", "star"),
        new(Cut.Quiff, "3FA9A1", "music"),
        new(Cut.Pony, "F58FA8", "wrapper"),
        new(Cut.Spikes, "F27B4F", "sun"),
        new(Cut.Braids, "8CCBE0", "snowflake"),
        new(Cut.Pageboy, "F8BD4A", "crown"),
        new(Cut.Afro, "F9BFD8", "gift"),
        new(Cut.Long, "6C5379", "pumpkin"),
        new(Cut.Bob, "B9E0D8", "shell"),
        new(Cut.Buns, "4F9A63", "coconut"),
        new(Cut.Quiff, "F4698A", "starfish"),
        new(Cut.Curls, "8E9AE0", "cloud"),
        new(Cut.Spikes, "F5D25E", "boost"),
        new(Cut.Braids, "F4A0AC", "flower"),
        new(Cut.Pony, "FFF7E8", "crystal"),
        new(Cut.Afro, "5FBFB8", "fish"),
        new(Cut.Long, "E9BB4E", "trophy"),
    ];

    public static readonly Family Family = new("wig", Furniture.Numbers(all.Length), (c, name, w, h) =>
    {
        if (int.TryParse(name, out int n) && n > 0 && n <= all.Length)
            Icons.Pen(c).Put(w / 2, h / 2, Math.Min(w, h) / 112, p => Draw(p, all[n - 1]));
    });

    static void Draw(Pen p, Wig wig)
    {
        var hair = Hex("#" + wig.Color);
        var strand = hair.Dark(.24f);
        using var face = Shape.Union(Shape.Oval(0, 12, 21, 22), Shape.Round(-15, 14, 30, 50, 0));
        p.Form(Shape.Cut(Back(wig.Cut), face), hair, 7, q =>
        {
            q.Both(r => r.Line(strand, 3.4f, 24, -24, 33, 2, 30, 34));
            q.Line(strand, 3.4f, 4, -38, -4, -22);
        });
        p.Form(
            Fringe(wig.Cut),
            hair.Light(.12f),
            5,
            q =>
            {
                q.Line(strand, 3, -8, -24, -13, -6);
                q.Line(strand, 3, 9, -24, 12, -6);
            },
            4
        );
        if (wig.Charm != "")
            Icons.Draw(p.Canvas, wig.Charm, 25, -24, 34, 12);
    }

    static SKPath Balls(params (float X, float Y, float R)[] balls) => Shape.Union([.. balls.Select(b => Shape.Oval(b.X, b.Y, b.R, b.R))]);

    static SKPath Back(Cut cut) =>
        cut switch
        {
            Cut.Curls => Balls(
                (0, -24, 22),
                (-22, -16, 17),
                (22, -16, 17),
                (-32, 4, 14),
                (32, 4, 14),
                (-31, 25, 14),
                (31, 25, 14),
                (-24, 39, 8),
                (24, 39, 8),
                (0, 0, 22)
            ),
            Cut.Long =>
                "M0,-42 C32,-42 38,-14 36,8 C36,24 46,36 40,46 C28,50 22,40 18,34 L-18,34 C-22,40 -28,50 -40,46 C-46,36 -36,24 -36,8 C-38,-14 -32,-42 0,-42 Z".Path(),
            Cut.Buns => Shape.Union(Balls((-28, -32, 15), (28, -32, 15), (0, -8, 31)), Shape.Round(-31, -10, 62, 40, 15)),
            Cut.Pony => Shape.Union(Shape.Oval(0, -4, 32, 34), Shape.Ribbon(20, -22, 9, 35, -14, 11, 34, 18, 9, 39, 40, 4)),
            Cut.Spikes =>
                "M-34,30 L-46,10 L-34,6 L-46,-16 L-29,-14 L-30,-40 L-12,-28 L0,-47 L12,-28 L30,-40 L29,-14 L46,-16 L34,6 L46,10 L34,30 Z".Soft(4),
            Cut.Afro => Balls((0, -10, 38), (-28, -20, 17), (28, -20, 17), (-36, 6, 13), (36, 6, 13), (-12, -38, 13), (14, -38, 13)),
            Cut.Braids => Shape.Union(
                Shape.Oval(0, -6, 33, 33),
                Balls((-34, 14, 10), (34, 14, 10), (-36, 28, 9), (36, 28, 9), (-35, 41, 7.4f), (35, 41, 7.4f))
            ),
            Cut.Quiff => Shape.Union(Shape.Oval(0, -2, 31, 30), "-34,-18 -26,-40 2,-48 32,-42 40,-26 22,-14 -6,-12".Path()),
            Cut.Pageboy => "M0,-42 C34,-42 38,-12 37,10 L40,34 L18,34 L18,10 L-18,10 L-18,34 L-40,34 L-37,10 C-38,-12 -34,-42 0,-42 Z".Soft(6),
            _ => "M0,-42 C36,-42 42,-8 38,18 C38,36 26,40 18,34 L-18,34 C-26,40 -38,36 -38,18 C-42,-8 -36,-42 0,-42 Z".Path(),
        };

    static SKPath Fringe(Cut cut) =>
        cut switch
        {
            Cut.Pageboy or Cut.Long => "M-27,-20 C-14,-32 14,-32 27,-20 L25,-1 L-25,-1 Z".Soft(5),
            Cut.Curls or Cut.Afro => Balls((-17, -12, 11), (0, -16, 12), (17, -12, 11)),
            Cut.Spikes => "M-26,-20 L26,-20 L22,2 L13,-8 L6,4 L-2,-8 L-11,4 L-15,-8 L-23,2 Z".Soft(3),
            Cut.Quiff => "-28,-10 -24,-26 0,-32 24,-28 30,-12 16,-8 4,-14 -12,-4".Path(),
            _ => "M-28,2 C-30,-28 18,-34 28,0 C18,-2 6,-8 0,-16 C-6,-6 -18,0 -28,2 Z".Path(),
        };
}
