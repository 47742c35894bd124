/*
 * Draws the beach and, as a picture of its own, the wave along its edge. Both use room coordinates
 * and first shift the canvas up by Top, so they fit together when placed at the same corner. Start
 * and Waterline are the shared shape: closed, they bound the sand; open, they guide the shallows
 * and the surf. Beach and Surf leave the canvas shifted, so the caller has to restore it before
 * drawing anything else there.
 */
using SkiaSharp;
using static Mewbay.Art.Pal;

namespace Mewbay.Art;

/// <summary>The beach of the dock, in places of the room.</summary>
static class Strand
{
    /// <summary>The corner of the room where the pictures begin.</summary>
    const float Top = 540;

    /// <summary>Where the sand ends: from below the quay down to the left edge.</summary>
    const string Waterline =
        "C1240,1080 1232,1250 1150,1370 C1070,1480 930,1490 800,1566 C650,1654 440,1640 280,1706 C170,1750 80,1766 -40,1790";
    /// <summary>
    /// Kept apart from the curve and ending in a space, so that the two join into a valid path.
    /// Sand goes on from the end of Waterline and closes back to this point.
    /// </summary>
    const string Start = "M1204,880 ";

    static readonly SKColor dry = Hex("#F9E6BE"),
        sand = Hex("#F3D9A6"),
        wet = Hex("#D9B680");

    /// <summary>
    /// Builds a new path at every read, which the reader has to dispose; Beach therefore reads it
    /// once and keeps it.
    /// </summary>
    static SKPath Sand => (Start + Waterline + " L-40,652 C160,630 360,664 560,648 C760,634 940,652 1080,672 C1160,690 1196,770 1204,880 Z").Path();

    public static void Beach(Pen p)
    {
        // A point at 1600 in the room lands at 1060 in the picture.
        p.Canvas.Translate(0, -Top);
        Shallows(p);
        Hedge(p);
        using var beach = Sand;
        p.Flat(beach, wet);
        p.Canvas.Save();
        p.Canvas.ClipPath(beach, SKClipOperation.Intersect, true);
        // Copies shifted up and to the left leave a strip of wet sand along the water, then one of
        // plain sand before the dry. The clip keeps them from spilling over the top and left
        // edges.
        p.Flat(beach.At(-26, -34), sand);
        p.Flat(beach.At(-96, -128), dry.Dark(.02f));
        // This darkens the sand near the hedge and fades to nothing at 1500, where the rectangle
        // ends as well, so no border is seen.
        using (var sun = Ink.Grad(0, 660, 0, 1500, sand.Dark(.06f).A(.7f), sand.A(0)))
            p.Canvas.DrawRect(0, 600, 1300, 900, sun);
        Ripples(p);
        p.Canvas.Restore();
        Path(p);
        Icons.Draw(p.Canvas, "shell", 690, 1520, 50, -16);
        Icons.Draw(p.Canvas, "starfish", 980, 1392, 46, 20);
        Icons.Draw(p.Canvas, "shell", 1074, 1240, 36, 24);
        Castle(p, 250, 1600);
        foreach (var (x, y, size) in new[] { (28f, 690f, 1.3f), (664f, 676f, 1f), (1000f, 690f, 1.2f), (1060f, 704f, .8f), (36f, 1480f, 1.1f) })
            p.Put(x, y, size, Grass);
    }

    /// <summary>The sand shines through where the water isn't deep.</summary>
    static void Shallows(Pen p)
    {
        // The strokes are centred on the waterline, and the sand drawn later hides their inner
        // halves. Out in the water they add up: about half opaque up to 48 from the shore, a third
        // up to 85 and .16 up to 125.
        foreach (var (wide, alpha) in new[] { (250f, .16f), (170f, .2f), (96f, .26f) })
            p.Edge(Start + Waterline, Hex("#BFF0DF").A(alpha), wide);
    }

    /// <summary>Keeps the towels from flying away, here too.</summary>
    static void Hedge(Pen p)
    {
        for (int i = 0; i < 10; i++)
        {
            // Bushes shrink to the right with a fixed unevenness, the same at every drawing: 74
            // for the first, 70 + 12 = 82 for the second, 38 + 6 = 44 for the last. The sand then
            // covers their feet.
            float r = 74 - i * 4 + i * 29 % 17;
            p.Oval(i * 78 - 30, 656 - i, r, r * .84f, i % 2 == 0 ? Moss.Light(.12f) : Leaf, 10, null, 0);
        }
        foreach (var (x, y, color) in new[] { (32f, 612f, Blush), (210f, 618f, Butter), (286f, 630f, Cream), (604f, 630f, Blush), (664f, 642f, Butter) })
            p.Form(Shape.SoftStar(x, y, 14, .6f), color, 2, null, 2.4f);
    }

    /// <summary>What the wind has written.</summary>
    static void Ripples(Pen p)
    {
        foreach (var (x, y, w) in new[] { (690f, 1290f, 150f), (250f, 1290, 170), (1020f, 1330, 120), (120f, 1440, 190), (640f, 1470, 120), (420f, 1560, 150), (940f, 1160, 120), (300f, 860, 130), (1010f, 800, 120) })
        {
            // Invariant, because a decimal comma from the user's culture would be read as a
            // separator and spoil the path. A ripple at 690 with width 150 runs from 615 to 765;
            // the light one below it is shorter.
            p.Edge(FormattableString.Invariant($"M{x - w / 2},{y} C{x - w / 4},{y - 15} {x + w / 4},{y - 11} {x + w / 2},{y + 5}"), wet.A(.55f), 5);
            p.Edge(FormattableString.Invariant($"M{x - w / 3},{y + 15} C{x - w / 5},{y + 5} {x + w / 5},{y + 6} {x + w / 3},{y + 16}"), White.A(.4f), 4);
        }
    }

    /// <summary>Round stones lead from the resort to the quay, as they lead to every bath.</summary>
    static void Path(Pen p)
    {
        for (int i = 0; i < 13; i++)
        {
            // The stones swing around 1030 and step alternately up and down. The second one is at
            // x = 98, y = 1030 + 14.3 + 17, about 1061. Radii go from 38 to 46 and start over at
            // the tenth stone.
            float x = 10 + i * 88,
                y = 1030 + 20 * MathF.Sin(i * .8f) + (i % 2 == 0 ? -15 : 17),
                r = 38 + i * 37 % 9;
            p.Flat(Shape.Oval(x + 3, y + 7, r + 3, r * .55f), wet.Dark(.1f).A(.7f));
            p.Oval(x, y, r, r * .5f, Mix(Hex("#D8CFC6"), Hex("#C4BCC4"), i * 53 % 10 / 10f), 5, null, 2.4f);
            // Paws on the stones with i = 2, 6 and 10.
            if (i % 4 == 2)
                p.Put(x, y, .9f, q => q.Paw(0, -2, 1, Hex("#A79CA8")));
        }
    }

    /// <summary>Somebody small has built the resort.</summary>
    static void Castle(Pen p, float x, float y) => p.Put(x, y, 1, q =>
        {
            var wall = Hex("#E9C288");
            Ink.Shadow(q.Canvas, 6, 4, 112, 15);
            q.Flat("-110,4 -80,-14 0,-20 80,-16 112,4 60,14 -60,14", wall.Dark(.12f));
            // The side towers go first; the middle one reaches out to 52 and covers their inner
            // edge at 44.
            q.Both(r => r.Box(44, -76, 42, 78, 7, wall, 6));
            q.Both(r => r.Form("M40,-72 L48,-98 L64,-80 L80,-98 L90,-72 Z".Soft(5), wall.Light(.2f), 4));
            q.Form("M-52,2 L-48,-66 L-46,-116 L-18,-92 L18,-92 L46,-116 L48,-66 L52,2 Z".Soft(8), wall.Light(.12f), 8);
            q.Form("M-15,2 L-15,-20 C-15,-42 15,-42 15,-20 L15,2 Z", wall.Dark(.4f), 0, null, 2.6f);
            q.Both(r => r.Dot(19, -62, 5, Plum.A(.75f)));
            Icons.Draw(q.Canvas, "shell", 0, -46, 24);
            q.Line(Walnut, 4, 0, -94, 0, -146);
            q.Form("M2,-146 L40,-134 L2,-120 Z".Soft(3), Persimmon, 3, null, 2.8f);
            // The bucket stands outside Both, or there would be a second one on the left.
            q.Put(128, 2, .86f, r =>
            {
                r.Form("M-26,-46 L26,-46 L20,0 L-20,0 Z".Soft(5), Lagoon, 6, s => s.Area(-30, -30, 60, 9, Cream));
                r.Cord("M-24,-46 C-20,-78 20,-78 24,-46", Cream, 4);
            });
        });

    public static void Grass(Pen p)
    {
        // Short outer blades come first, the tallest last and in front. A blade is 14 wide at its
        // root and ends at lean, -high; the roots stay close together, as only .3 of the lean
        // counts there: -40 gives -19 to -5.
        foreach (var (lean, high, color) in new[] { (-40f, 40f, Moss), (34f, 42f, Moss), (-22f, 62f, Leaf), (18f, 64f, Leaf), (-3f, 76f, Leaf.Light(.2f)) })
            p.Form(FormattableString.Invariant($"M{lean * .3f - 7},4 C{lean * .35f - 6},{-high * .5f} {lean * .6f},{-high * .8f} {lean},{-high} C{lean * .8f + 6},{-high * .6f} {lean * .4f + 8},{-high * .3f} {lean * .3f + 7},4 Z"), color, 3, null, 2.4f);
    }

    /// <summary>The last wave, which comes and goes by itself.</summary>
    public static void Surf(Pen p)
    {
        p.Canvas.Translate(0, -Top);
        using var edge = (Start + Waterline).Path();
        p.Edge(edge.At(3, 5), White.A(.95f), 15);
        p.Edge(edge.At(22, 30), White.A(.55f), 9);
        using var measure = new SKPathMeasure(edge);
        // Walks along the shore from 300 past its upper end, in uneven steps of 46 to 85: 300,
        // 346, 423, 491. Both variables are float because one for header can declare only one
        // type. A point that can't be measured is skipped.
        for (float way = 300, i = 0; way < measure.Length; way += 46 + i * 31 % 40, i++)
            if (measure.GetPosition(way, out var at))
                p.Flat(Shape.Oval(at.X + 8, at.Y + 10, 13 + i * 17 % 12, 9 + i * 7 % 6), White.A(.95f));
    }
}
