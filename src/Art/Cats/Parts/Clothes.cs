/*
 * Defines everyday clothes as shared Wear values and holds the helpers that the trade clothes use
 * too. A body routine gets a Tailor and paints cloth and details; an optional Print gets only a
 * Pen and a Look and adds a pattern, so it cannot follow t.X. Accessories that leave the body bare
 * go through Around, which sets just the collar. Pullover or t.Put has to come first in a routine,
 * because necklines, lapels, seams and buttons paint over what is already there.
 */
using SkiaSharp;

namespace Mewbay.Art;

/// <summary>What cats wear every day.</summary>
static partial class Clothes
{
    /// <summary>
    /// As constants these are compiled in, so the static fields of this partial class can use them
    /// whatever the order in which they are initialised.
    /// </summary>
    const float Long = .74f,
        Short = .5f;

    public static readonly Wear Scarf = Around(t =>
    {
        // The hanging end comes first, so the band around the neck covers its upper edge at -78.
        Stripes(t, Shape.Ribbon(t.X + 12, -78, 8, t.X + 19, -60, 9, t.X + 18, -44, 9), true);
        Stripes(t, Shape.Ribbon(-27 * t.Look.Build.Shoulder, -88, 8, t.X, -77, 10, 27 * t.Look.Build.Shoulder, -88, 8), false);
    });

    public static readonly Wear BowTie = new(t => Bow(t.Pen, t.X, -79, 1, t.A));

    public static readonly Wear Kerchief = Around(t =>
        t.Pen.Form(Shape.Blob(t.X - 27, -90, t.X + 27, -90, t.X + 20, -78, t.X, -58, t.X - 20, -78), t.A, 4, q =>
            q.Spots("-16,-84 0,-84 16,-84 -8,-75 8,-75 0,-66", 2.4f, 2.4f, t.B)
        )
    );

    public static readonly Wear Pearls = Around(t =>
    {
        // Nine pearls on a parabola: the middle one hangs at -72, the outer ones sit at 26.4 to
        // either side and 15.2 higher, at -87.2.
        for (int i = -4; i <= 4; i++)
            t.Pen.Oval(t.X + i * 6.6f, -72 - i * i * .95f, 4.4f, 4.4f, t.A, 1.6f, width: 1.8f);
    });

    public static readonly Wear Sweater = new(Pullover) { Sleeve = Long, Print = Knit };

    public static readonly Wear Marine = new(Pullover) { Sleeve = Long, Print = Rings };

    public static readonly Wear Tee = new(t =>
    {
        Pullover(t);
        t.Pen.Flat(Shape.SoftStar(t.X, -58, 13), t.B);
    })
    {
        Sleeve = Short,
    };

    public static readonly Wear Waffle = new(Pullover) { Sleeve = Long, Print = (p, k) => Grid(p, 11, k.A.Dark(.22f)) };

    public static readonly Wear Pixels = new(Pullover)
    {
        Sleeve = Long,
        Print = (p, k) =>
        {
            // Positions are cells of 8 units, with column 0 centred on x = 0 and row 0 starting at
            // -60. So (-2, 0) fills -20 to -12 across and -60 to -52 down. Cell (0, 0) is left
            // out, which leaves a hole in the middle.
            foreach (
                var (x, y) in new[]
                {
                    (-2, 0),
                    (-1, -1),
                    (0, -1),
                    (1, -1),
                    (2, 0),
                    (-1, 0),
                    (1, 0),
                    (-2, 1),
                    (0, 1),
                    (2, 1),
                    (-4, -3),
                    (4, -3),
                    (-4, 3),
                    (4, 3),
                }
            )
                p.Area(x * 8 - 4, -60 + y * 8, 8, 8, k.B);
        },
    };

    public static readonly Wear Cardigan = new(t =>
    {
        Pullover(t);
        Buttoned(t);
    })
    {
        Sleeve = Long,
    };

    public static readonly Wear Hoodie = new(t =>
    {
        Pullover(t);
        t.Pen.Flat(t.Turned("-20,-46 20,-46 26,-27 -26,-27"), t.A.Dark(.12f));
        t.Pen.Line(t.B, 3, t.X - 8, -90, t.X - 9, -70);
        t.Pen.Line(t.B, 3, t.X + 8, -90, t.X + 9, -74);
    })
    {
        Sleeve = Long,
    };

    public static readonly Wear Smock = new(t =>
    {
        t.Put(t.Cut(-110, -16), t.A, 6);
        Buttoned(t);
    })
    {
        Sleeve = Long,
    };

    public static readonly Wear Aloha = new(t =>
    {
        Pullover(t);
        Neckline(t, -78);
        t.Seam(t.A, -78, -30);
    })
    {
        Sleeve = Short,
        Print = (p, k) =>
        {
            foreach (var (x, y) in new[] { (-26f, -82f), (2, -60), (28, -76), (-20, -38), (24, -40), (-4, -92), (0, 4), (6, 18) })
            {
                // Five petals, 1.2566 radians or a fifth of a turn apart. Their centres are about
                // 5.2 apart and their radius is 3.3, so they overlap into one flower; the honey
                // dot goes on last to cover the middle.
                for (int i = 0; i < 5; i++)
                    p.Dot(x + MathF.Cos(i * 1.2566f) * 4.4f, y + MathF.Sin(i * 1.2566f) * 4.4f, 3.3f, k.B);
                p.Dot(x, y, 2.3f, Pal.Honey);
            }
        },
    };

    public static readonly Wear Lumber = new(t =>
    {
        Pullover(t);
        t.Seam(t.A, -92, -30);
    })
    {
        // The colour is translucent, so the squares where two bars cross come out darker, as in
        // woven checks.
        Sleeve = Long,
        Print = (p, _) => Grid(p, 16, Pal.Plum.A(.32f), 7),
    };

    public static readonly Wear Tweed = new(t =>
    {
        Pullover(t);
        Neckline(t, -62);
        Lapels(t, t.A.Light(.15f));
        t.Button(-48, t.B);
        t.Button(-37, t.B);
    })
    {
        Sleeve = Long,
        Print = (p, k) => Grid(p, 9, k.A.Dark(.2f), 1.8f),
    };

    public static readonly Wear Punk = new(t =>
    {
        t.Put(t.Cut(-110, -34), t.A, 6);
        Neckline(t, -60, t.B);
        Lapels(t, t.A.Light(.2f));
        t.Pen.Spots("-26,-86 -22,-76 26,-86 22,-76", 2.6f, 2.6f, Pal.Hex("#E9E4F2"));
    })
    {
        Sleeve = Long,
    };

    public static readonly Wear Braces = new(t =>
    {
        t.Put(t.Cut(-108, -40), Pal.Cream);
        // The trousers start at -48 while the shirt reaches down to -40, so no gap shows at the
        // waist. The braces follow last and end at -46, just on the trousers.
        t.Put(t.Cut(-48, -12), t.A, 6);
        foreach (int side in new[] { -1, 1 })
            t.Pen.Cord(t.A, 4.5f, t.X + side * 17, -98, t.X + side * 16, -70, t.X + side * 18, -46);
        t.Pen.Cord(t.A, 4.5f, t.X - 16, -70, t.X + 16, -70);
    })
    {
        Sleeve = Long,
        Shirt = true,
        Trousers = .45f,
    };

    public static readonly Wear Runner = new(t =>
    {
        Pullover(t);
        t.Seam(t.B, -92, -30);
        // The stripes run along the sides, so they widen with belly and hip and ignore t.X.
        foreach (int side in new[] { -1, 1 })
            t.Pen.Line(t.B, 4, side * 20, -96, side * 31 * t.Look.Build.Belly, -60, side * 37 * t.Look.Build.Hip, -32);
    })
    {
        Sleeve = Long,
        Trousers = .7f,
    };

    static Wear Around(Action<Tailor> collar) => new() { Collar = collar };

    /// <summary>A shirt down to the hips, with a ribbed hem.</summary>
    static void Pullover(Tailor t)
    {
        float hip = t.Look.Build.Hip;
        // The hem is a bar from -36 to -26 that overlaps the cloth. Joining both before drawing
        // gives one outline, and the width of 82 follows the hip.
        t.Put(Shape.Union(t.Cut(-110, -27), Shape.Round(-41 * hip, -36, 82 * hip, 10, 5)), t.A, 6);
    }

    static void Buttoned(Tailor t)
    {
        t.Seam(t.A, -92, -30);
        // Buttons at -76, -59 and -42, set 6 beside the seam and not on it.
        for (int i = 0; i < 3; i++)
            t.Button(-76 + i * 17, t.B, 6);
    }

    /// <summary>An open collar that shows fur or a shirt.</summary>
    static void Neckline(Tailor t, float depth, SKColor? below = null) =>
        t.Pen.Flat(Shape.Poly(t.X - 13, -101, t.X + 13, -101, t.X, depth), below ?? t.Look.Pale);

    static void Lapels(Tailor t, SKColor cloth)
    {
        // Each lapel is mirrored around 0 and then moved, so both tips meet at t.X, -58. Callers
        // paint the neckline first, since the lapels have to lie over its edges.
        foreach (int side in new[] { -1, 1 })
            t.Pen.Form(t.Cut(Shape.Poly(side * 9, -104, side * 25, -100, side * 19, -74, 0, -58).At(t.X, 0)), cloth, 3, width: 2.6f);
    }

    static void Knit(Pen p, Look k)
    {
        // The last line falls at 25, well below the hem of Pullover at -26, so the rows cover the
        // whole body.
        for (int i = 0; i < 12; i++)
            p.Line(Pal.Line(k.A).A(.18f), 2, -90, -96 + i * 11, 90, -96 + i * 11);
    }

    static void Rings(Pen p, Look k)
    {
        for (int i = 0; i < 10; i++)
            p.Area(-90, -98 + i * 14, 180, 6, k.B);
    }

    static void Grid(Pen p, float gap, SKColor colour, float width = 2.6f)
    {
        // The number of bars is fixed at 19 each way, so the reach is 9 times the gap: 81 for a
        // gap of 9. A gap of 4 would reach only 36 and leave the sides of a hem of 41 bare.
        for (int i = -9; i < 10; i++)
        {
            p.Area(i * gap - width / 2, -120, width, 170, colour);
            p.Area(-90, i * gap - 50, 180, width, colour);
        }
    }

    static void Stripes(Tailor t, SKPath cloth, bool across) => t.Pen.Form(cloth, t.A, 4, q =>
        {
            // Across means level bars to the right of t.X, for the hanging end; otherwise upright
            // bars from -41 to 39, for the band around the neck.
            for (int i = 0; i < 6; i++)
                if (across)
                    q.Area(t.X, -82 + i * 14, 50, 5, t.B);
                else
                    q.Area(-41 + i * 15, -110, 5, 40, t.B);
        });

    public static void Bow(Pen p, float x, float y, float size, SKColor colour) => p.Put(x, y, size, q =>
        {
            // The loop is given for one side only, around 0, and Both supplies the other. The knot
            // follows so that it hides where the loops meet.
            q.Both(r => r.Form("0,0 10,-10 20,-11 22,0 20,11 10,9", colour, 4, width: 3));
            q.Oval(0, 0, 6.5f, 7, colour.Light(.12f), 2, width: 2.8f);
        });
}
