using SkiaSharp;
using static Mewbay.Art.Pal;

namespace Mewbay.Art;

/// <summary>Boards over the water on which guests sit and fish. Its pieces stand side by side and share the rows of their boards.</summary>
static class Quay
{
    /// <summary>Where boards begin and end, counted from the top of each picture.</summary>
    const float Back = 76,
        Front = 510;
    const float Wide = 760,
        Post = 190;

    /// <summary>How far a piece reaches into the next one. Side by side, the sea would shine through between them.</summary>
    const float Lap = 4;

    public static readonly SKColor[] Wood = [Hex("#E3BB8D"), Hex("#DBB081"), Hex("#E7C196"), Hex("#D8AB7D")];

    /// <summary>How high the ropes of the railing are tied, and how far they sag.</summary>
    static readonly (float High, float Sag)[] ropes = [(24, 16), (48, 13)];

    static readonly SKColor joint = Hex("#94654C"),
        beam = Hex("#A06C50");

    /// <summary>A stretch whose ends fit together.</summary>
    public static void Boards(Pen p)
    {
        Below(p, 0, Wide, Front);
        for (int i = 0; i < 4; i++)
            Pile(p, Post / 2 + i * Post, Front);
        Floor(p, _ => (0, Wide + Lap), Front);
        Beam(p, -20, Wide + 20, Front);
        foreach (int i in new[] { 1, 3 })
            Fender(p, Post / 2 + i * Post, Front);
        Railing(p, 0, Wide);
    }

    /// <summary>Where the boards run out on the sand.</summary>
    public static void Ramp(Pen p)
    {
        const float Width = 150;
        static (float, float) Ends(int row) => (34 + row * 47 % 60, Width + Lap);
        for (int row = 0; row < 11; row++)
        {
            var (y, high) = Row(row);
            p.Flat(Shape.Round(Ends(row).Item1 - 8, y + 6, 90, high + 3, 8), Plum.A(.16f));
        }
        Floor(p, Ends, Front);
        p.Canvas.Save();
        p.Canvas.ClipPath(Shape.Poly(52, Front + 30, Width, Front + 30, Width, Front + 150), SKClipOperation.Intersect, true);
        Below(p, 0, Width, Front);
        p.Canvas.Restore();
        Beam(p, 40, Width + 20, Front);
        foreach (var (high, sag) in ropes)
            p.Cord(Flax, 6, Width - 40, high, Width - 20, high + sag * .75f, Width, high + sag, Width + 20, high + sag);
        Stake(p, Width - 40);
    }

    /// <summary>The far end. Behind it only the jetty goes on.</summary>
    public static void Head(Pen p)
    {
        const float Corner = 84,
            Width = 500;
        float narrow = Row(5).Y;
        Below(p, Corner - 10, Width, narrow);
        foreach (int x in new[] { 200, 335, 470 })
            Pile(p, x, narrow);
        Floor(p, _ => (Corner - 10, Width), narrow);
        Beam(p, Corner, Width, narrow);
        Below(p, 0, Corner, Front);
        Pile(p, 40, Front);
        Floor(p, row => (0, Corner - row % 2 * 5), Front);
        Beam(p, -20, Corner + 4, Front);
        p.Box(Width - 6, Back - 4, 12, narrow - Back + 6, 4, beam, 4, null, 2.6f);
        p.Box(Corner - 8, narrow - 2, 12, Front - narrow + 4, 4, beam, 4, null, 2.6f);
        p.Canvas.Save();
        p.Canvas.ClipRect(new(0, 0, Width - 24, Back)); // as far as the lamp
        Railing(p, 0, Width);
        p.Canvas.Restore();
        Bollard(p, Corner - 26, Front - 6);
        Bollard(p, Width - 24, narrow - 4);
    }

    /// <summary>Boards are wider near the player.</summary>
    static (float Y, float High) Row(int row) => (Back + row * 24.5f + 1.5f * row * (row - 1), 24.5f + 3 * row);

    static void Floor(Pen p, Func<int, (float From, float To)> ends, float front)
    {
        for (int row = 0; Row(row).Y < front - 2; row++)
        {
            var (y, high) = Row(row);
            var (from, to) = ends(row);
            p.Area(from, y, to - from, high + 1, Wood[row * 3 % Wood.Length]);
            p.Area(from, y, to - from, 3.4f, White.A(.3f));
            p.Area(from, y + high - 3, to - from, 3.4f, joint.A(.8f));
            p.Area(from, y, 3, high, joint.A(from > 0 ? .8f : 0));
            // It gets darker towards the back.
            p.Area(from, y, to - from, high, Hex("#8A5A6E").A(MathF.Max(0, .2f - row * .05f)));
            // Two lengths of board, which pass over the seams of the pieces.
            for (float x = 60 + row * 233 % 380; x < to; x += 380)
                if (x > from + 16 && x < to - 16)
                {
                    p.Area(x, y, 3.4f, high, joint.A(.8f));
                    foreach (float side in new[] { -12f, 15 })
                    foreach (float down in new[] { .3f, .68f })
                        p.Dot(x + side, y + high * down, 2.6f, joint.A(.7f));
                }
            for (float x = 150 + row * 149 % 300; x < to - 90; x += 340)
                if (x > from)
                    p.Edge(FormattableString.Invariant($"M{x},{y + high * .5f} c24,{-high * .16f} 50,{high * .16f} 84,0"), joint.A(.28f), 3);
        }
    }

    /// <summary>Flat in its colours, so that one goes over into the next.</summary>
    static void Beam(Pen p, float from, float to, float y)
    {
        const float High = 40;
        p.Box(from, y - 4, to - from, High, 5, beam, 0);
        p.Area(from, y - 4, to - from, 9, beam.Light(.35f));
        p.Area(from, y + High - 13, to - from, 9, beam.Dark(.28f));
        for (float x = from - from % 95 + 47; x < to; x += 95)
            p.Dot(x, y + 16, 4.4f, joint.Dark(.35f));
    }

    /// <summary>What the boards leave of the light.</summary>
    static void Below(Pen p, float from, float to, float y)
    {
        using var shade = Ink.Grad(0, y + 30, 0, y + 150, Hex("#173F63").A(.62f), Hex("#1F5E74").A(0));
        p.Canvas.DrawRect(from, y, to - from, 150, shade);
    }

    static void Pile(Pen p, float x, float y)
    {
        foreach (var (down, half) in new[] { (124f, 19f), (134f, 23f), (145f, 14f) }) // its reflection
            p.Flat(Shape.Oval(x + down % 3 * 2, y + down, half, 4), Plum.A(.26f));
        p.Box(x - 21, y, 42, 112, 10, Walnut, 9, q =>
        {
            q.Area(x - 21, y + 84, 42, 30, Moss.Dark(.25f));
            q.Line(joint.Dark(.3f), 3, x - 6, y + 40, x - 4, y + 76);
        });
        p.Flat(Shape.Oval(x, y + 112, 42, 10), White.A(.55f));
        p.Flat(Shape.Oval(x, y + 109, 25, 5.6f), Hex("#3F8FA8").A(.8f));
    }

    /// <summary>A cork on a rope, so that boats don't scratch the wood.</summary>
    static void Fender(Pen p, float x, float y)
    {
        p.Cord(Flax, 5, x, y - 2, x, y + 20);
        p.Box(x - 15, y + 14, 30, 58, 14, Persimmon, 7, q => q.Area(x - 20, y + 34, 40, 14, Cream));
    }

    /// <summary>Whatever moors here is held by it.</summary>
    public static void Bollard(Pen p, float x, float y)
    {
        Ink.Shadow(p.Canvas, x + 4, y, 30, 7);
        p.Box(x - 15, y - 46, 30, 46, 7, Hex("#5B6C8C"), 6);
        p.Box(x - 23, y - 58, 46, 18, 9, Hex("#6F82A4"), 5);
        p.Cord(Flax, 6, x - 15, y - 20, x, y - 14, x + 15, y - 20);
        p.Cord(Flax, 6, x - 15, y - 12, x, y - 6, x + 15, y - 12);
    }

    static void Railing(Pen p, float from, float to)
    {
        const float Half = Post / 2;
        for (float x = from - Half; x < to; x += Post)
            foreach (var (high, sag) in ropes)
                p.Cord(Flax, 6, x, high, x + Half, high + sag, x + Post, high);
        for (float x = from + Half; x < to; x += Post)
            Stake(p, x);
    }

    static void Stake(Pen p, float x)
    {
        p.Box(x - 11, 8, 22, Back - 2, 7, Walnut, 6);
        p.Box(x - 15, 2, 30, 16, 8, Teak, 4);
    }

    /// <summary>Holds up a lantern beside each chair; its foot is the origin, its hook is up on the right.</summary>
    public static void Lamp(Pen p)
    {
        p.Cord("M14,-300 C14,-356 40,-366 66,-352", Walnut, 9);
        p.Box(-11, -330, 22, 330, 7, Walnut, 7, q =>
        {
            foreach (int y in new[] { -60, -52, -44 })
                q.Area(-12, y, 24, 4, Flax);
        });
        p.Cord("M8,-256 C30,-276 44,-310 46,-348", Walnut, 6);
        p.Box(-16, -340, 32, 18, 8, Teak, 4);
    }
}
