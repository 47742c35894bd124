/*
 * Defines festive outfits as Wear values, each made of a drawing delegate and a few settings.
 * Body.Draw runs the delegate on the finished fur with a Tailor, which carries the pen, the look,
 * its two colours and the sideways shift X of a turned body. Body.Arm reads Sleeve and Print,
 * Body.Leg reads Trousers, and Body.Collar paints the Collar as a piece of its own, which Stage
 * lays over lowered arms. Within a delegate, later calls cover earlier ones, so their order is the
 * layering of the cloth. The helpers at the end hold the cuts that several outfits share.
 */
using SkiaSharp;

namespace Mewbay.Art;

/// <summary>Gowns, robes and what is worn on a stage or at a feast.</summary>
static partial class Clothes
{
    public static readonly Wear Dress = new(t => Skirt(t, 1, -12, q => q.Spots(Dots, 3.4f, 3.4f, t.B)));

    public static readonly Wear Gown = new(t =>
    {
        Skirt(t, 1.32f, -6, q =>
        {
            // Folds fan out from 4 apart at the waist to 17 at the hem. The outermost ends at 68,
            // just inside the skirt's half width of 52 × 1.32 = 68.6 for a Hip of 1.
            for (int i = -4; i <= 4; i++)
                q.Line(t.A.Dark(.2f), 3, i * 4, -52, i * 10, -30, i * 17, 0);
        });
        Frill(t, 1.32f, -12, t.B);
        Belt(t, t.B);
    })
    {
        // Stays .04 above the skirt's factor of 1.32, as it does in Flamenco and Puff; change the
        // two together.
        Spread = 1.36f,
    };

    public static readonly Wear Flamenco = new(t =>
    {
        Skirt(t, 1.2f, -8);
        // Frills go on from the hem upwards, so that each wavy edge hides the top of the one
        // below. Their factors shrink with the skirt, which narrows towards the waist.
        Frill(t, 1.16f, -14, t.B);
        Frill(t, .98f, -32, t.A.Light(.2f));
        Frill(t, .8f, -48, t.B);
    })
    {
        Spread = 1.24f,
    };

    public static readonly Wear Tutu = new(t =>
    {
        t.Put(t.Cut(-92, -40), t.A);
        // Starts at -56, 16 above the end of the bodice, to hide its lower edge. It follows a turn
        // by .4 of X, and its width does not depend on the build.
        t.Pen.Form(Shape.Sym(0, -56, 36, -54, 62, -46, 68, -36, 56, -33, 44, -29, 30, -33, 14, -28, 0, -32).At(t.X * .4f, 0), t.B, 5, q =>
            q.Edge("-62,-42 -30,-46 0,-47 30,-46 62,-42".Curve(), Pal.White.A(.7f), 3)
        );
    })
    {
        Spread = 1.7f,
    };

    public static readonly Wear Puff = new(t =>
    {
        Skirt(t, 1.3f, -14, q =>
        {
            // Stripes reach 102 to either side, far past the skirt, so that they fill it at a wide
            // Hip too; Form has to keep them inside the outline.
            for (int i = -6; i < 7; i++)
                q.Line(t.B, 6, i * 16 + 6, -100, i * 16 - 6, -55, i * 16 + 6, 0);
        });
        Frill(t, 1.28f, -16, Pal.Cream);
        Bow(t.Pen, t.X, -76, .8f, t.B);
    })
    {
        Spread = 1.34f,
    };

    public static readonly Wear Robe = new(t =>
    {
        t.Put(t.Cut(-110, -14), t.A, 7);
        Neckline(t, -62);
        // This band runs on to -20 while the other stops at -66, where they meet, so one side
        // wraps over the other. The belt follows because it must cover the long band.
        t.Pen.Line(t.B, 8, t.X + 17, -100, t.X + 2, -62, t.X - 2, -20);
        t.Pen.Line(t.B, 8, t.X - 17, -100, t.X - 2, -66);
        Belt(t, t.B);
        t.Pen.Cord(t.B, 5, t.X + 8, -44, t.X + 12, -28);
    })
    {
        Sleeve = .8f,
    };

    public static readonly Wear Kimono = new(t =>
    {
        t.Put(t.Cut(-110, -12), t.A, 7);
        Neckline(t, -78);
        t.Pen.Line(t.B, 6, t.X + 16, -100, t.X + 2, -76, t.X - 8, -60);
        t.Pen.Line(t.B, 6, t.X - 16, -100, t.X, -78);
        float hip = t.Look.Build.Hip;
        // Position and width both scale with the hip, which keeps the sash centred. It spans -62
        // to -40, and the cord at -51 runs along its middle.
        t.Pen.Box(-41 * hip, -62, 82 * hip, 22, 6, t.B, 4, q => q.Line(t.A, 4, -60, -51, 60, -51), 2.8f);
    })
    {
        Sleeve = .8f,
        Print = (p, k) =>
        {
            // Five dots, 72 degrees apart on a radius of 4, make a flower. Body.Arm runs the same
            // print around the shoulder, where the sleeve spans about -13 to 33: the flower at 2,
            // 10 is the one for it, and the others suit the torso.
            foreach (var (x, y) in new[] { (-28f, -80f), (26, -86), (-22, -28), (8, -24), (32, -32), (2, 10) })
                for (int i = 0; i < 5; i++)
                    p.Dot(x + MathF.Cos(i * 1.2566f) * 4, y + MathF.Sin(i * 1.2566f) * 4, 2.8f, k.B.Light(.3f));
        },
    };

    public static readonly Wear Shawl = new(t =>
    {
        t.Put(t.Cut(-110, -12), t.B, 7);
        // The drape runs out to -70 on one side and leaves it to Cut to trim it to the body.
        t.Pen.Form(t.Cut("-70,-110 34,-110 40,-84 10,-56 -20,-40 -70,-30".Path()), t.A, 5, q =>
            q.Line(Pal.Honey, 4, 44, -96, 8, -62, -22, -46, -70, -38)
        );
    });

    public static readonly Wear Ermine = new(Mantle)
    {
        Sleeve = .9f,
        Collar = t =>
        {
            // The outer points follow the shoulders, so that the fur reaches the edge of the
            // mantle on broad and narrow builds alike.
            float s = t.Look.Build.Shoulder;
            t.Pen.Form(Shape.Sym(0, -98, 28 * s, -97, 41 * s, -84, 37 * s, -69, 16, -60, 0, -58), Pal.White, 5, q =>
                q.Spots("-32,-82 -20,-72 -5,-66 11,-70 27,-76 -10,-80 15,-82 34,-86", 2.2f, 4, Pal.Plum)
            );
        },
    };

    public static readonly Wear Cape = new(Mantle)
    {
        Sleeve = .9f,
        Collar = t =>
        {
            float s = t.Look.Build.Shoulder;
            t.Pen.Form(Shape.Ribbon(-29 * s, -88, 9, t.X, -79, 10, 29 * s, -88, 9), t.B, 4);
            t.Pen.Oval(t.X, -78, 6, 6, Pal.Honey, 2, width: 2.6f);
        },
    };

    public static readonly Wear Tails = new(t =>
    {
        t.Pen.Form(t.Cut(-108, -24), Pal.White, 4);
        // X is added to the inner edges alone: the opening moves with a turn, while the outer
        // edges stay at 80, beyond the body, for Cut to trim. The gap is narrowest at -56, 4 to
        // each side.
        foreach (int side in new[] { -1, 1 })
            t.Pen.Form(
                t.Cut(Shape.Poly(side * 80, -110, side * 13 + t.X, -104, side * 4 + t.X, -56, side * 24 + t.X, -30, side * 26, -8, side * 80, -8)),
                t.A,
                6,
                width: 2.8f
            );
        Bow(t.Pen, t.X, -79, .8f, t.B);
    })
    {
        Sleeve = Long,
    };

    public static readonly Wear Jabot = new(t =>
    {
        Pullover(t);
        t.Seam(t.A, -70, -30);
        // The lowest and narrowest tier comes first, so that each wider one above falls over it.
        foreach (var (y, w) in new[] { (-62f, 9f), (-72, 13), (-82, 18) })
            t.Pen.Form(
                Shape.Blob(t.X - w, y - 6, t.X, y - 9, t.X + w, y - 6, t.X + w * .7f, y + 7, t.X, y + 4, t.X - w * .7f, y + 7),
                t.B,
                3,
                width: 2.6f
            );
    })
    {
        Sleeve = Long,
    };

    public static readonly Wear Armour = new(t =>
    {
        t.Put(t.Cut(-110, -22), t.A, 7);
        // The plate is shifted by X before it is cut; the other way round, a turned plate would
        // stick out past the body.
        t.Pen.Form(t.Cut("-24,-100 24,-100 28,-60 22,-14 -22,-14 -28,-60".Path().At(t.X, 0)), t.B, 5, q =>
            q.Flat(Shape.SoftStar(t.X, -58, 14), Pal.Honey)
        );
        Belt(t, Pal.Walnut);
    })
    {
        Sleeve = .9f,
        Trousers = .9f,
    };

    public static readonly Wear Ruff = new(t =>
    {
        Pullover(t);
        Buttoned(t);
    })
    {
        Sleeve = Long,
        Collar = t => t.Pen.Form(Shape.Star(0, 0, 42, .84f, 15).At(t.X, -84, .46f, 0, 2.1f).Soft(3), t.B, 4),
    };

    public static readonly Wear Tinsel = Around(t =>
    {
        t.Pen.Form(Fuzzy(-34, -76, t.X, -58, 34, -76), t.B, 4);
        // The heights follow the strip, which lies near -68 at x = -26 and near -59 at x = -9.
        // Change them along with its curve.
        foreach (var (x, y, c) in new[] { (-26f, -70f, Pal.Honey), (-9, -60, Pal.Ember), (10, -60, Pal.Sky), (27, -70, Pal.Honey) })
            t.Pen.Oval(x + t.X, y, 5.6f, 5.6f, c, 2, width: 2.2f);
    });

    public static readonly Wear Parka = new(t =>
    {
        Pullover(t);
        t.Seam(t.A, -80, -30);
    })
    {
        Collar = t => t.Pen.Form(Fuzzy(-34 * t.Look.Build.Shoulder, -88, t.X, -76, 34 * t.Look.Build.Shoulder, -88), t.B, 4),
        Sleeve = Long,
        Trousers = .4f,
    };

    public static readonly Wear Sheet = new(t =>
    {
        var b = t.Look.Build;
        // The hem jumps between -9 and -20 to look ragged. The cloth is white whatever colours the
        // look has.
        t.Pen.Form(Shape.Sym(0, -100, 24, -96, 40 * b.Belly, -64, 54 * b.Hip, -14, 42 * b.Hip, -20, 30 * b.Hip, -9, 16, -18, 0, -9), Pal.White, 7);
    })
    {
        Sleeve = .86f,
    };

    public static readonly Wear Space = new(t =>
    {
        t.Put(t.Cut(-100, -12), t.A, 7);
        t.Pen.Box(t.X - 15, -66, 30, 22, 6, t.B, 3, q => q.Spots("-6,-58 4,-58", 3, 3, Pal.Honey), 2.6f);
        Belt(t, t.B);
    })
    {
        Sleeve = .8f,
        Trousers = .9f,
        Collar = t => t.Pen.Form(Shape.Ribbon(-27, -90, 7, t.X, -82, 8, 27, -90, 7), t.B, 3),
    };

    // the front half of a hotdog
    public static readonly Wear Bun = new(t =>
    {
        // Both halves stop at least 22 from the middle, so the body shows between them.
        foreach (int side in new[] { -1, 1 })
            t.Pen.Form(
                Shape.Blob(side * 22, -90, side * 44, -86, side * 54, -54, side * 46, -22, side * 24, -16, side * 29, -52),
                Pal.Hex("#EDB66E"),
                6
            );
        t.Pen.Cord(Pal.Honey, 5, t.X, -84, t.X - 9, -74, t.X + 9, -62, t.X - 9, -50, t.X + 9, -38, t.X, -26);
    })
    {
        Spread = 1.2f,
    };

    // wound around again and again
    public static readonly Wear Muffler = new(t =>
    {
        var b = t.Look.Build;
        // Counts down from the lowest winding, at -30 and 50 wide to each side, to the highest, at
        // -90 and 28 wide, so that upper ones overlap lower ones.
        for (int i = 4; i >= 0; i--)
        {
            float y = -90 + i * 15,
                w = (28 + i * 5.5f) * b.Belly;
            Stripes(t, Shape.Ribbon(-w, y, 9, t.X, y + 7, 10, w, y, 9), false);
        }
    })
    {
        Spread = 1.1f,
    };

    public static readonly Wear Scales = new(t =>
    {
        t.Put(t.Cut(-60, -10), t.A, 7);
        t.Pen.Form(Shape.Sym(0, -64, 40 * t.Look.Build.Belly, -60, 42 * t.Look.Build.Hip, -52, 14, -50, 0, -54), t.B, 3, width: 2.8f);
        foreach (int side in new[] { -1, 1 })
            t.Pen.Oval(t.X + side * 11, -78, 10, 8, t.B, 3, width: 2.8f);
    })
    {
        Print = (p, k) =>
        {
            // Odd rows shift by 7, half the spacing of 14, so that each arc sits between two of
            // the row above.
            for (int row = 0; row < 5; row++)
            for (int i = -6; i < 7; i++)
                p.Edge(
                    Shape.Curve(
                        i * 14 + row % 2 * 7 - 7,
                        -50 + row * 9,
                        i * 14 + row % 2 * 7,
                        -42 + row * 9,
                        i * 14 + row % 2 * 7 + 7,
                        -50 + row * 9
                    ),
                    k.A.Dark(.25f),
                    2.2f
                );
        },
    };

    /// <summary>
    /// Three rows of x,y pairs, 22 apart, with the rows offset against each other so that the dots
    /// don't line up in columns.
    /// </summary>
    const string Dots = "-44,-80 -22,-80 0,-80 22,-80 44,-80 -57,-56 -35,-56 -13,-56 9,-56 31,-56 53,-56 -48,-32 -26,-32 -4,-32 18,-32 40,-32 62,-32";

    static void Skirt(Tailor t, float width, float hem, Action<Pen>? print = null)
    {
        var b = t.Look.Build;
        // Width flares the skirt from -40 downwards, while chest and waist keep to the build. The
        // hem is negative because it hangs above the ground at 0.
        float w = b.Hip * width;
        t.Pen.Form(Shape.Sym(0, -96, 20 * b.Shoulder, -94, 30 * b.Belly, -74, 44 * w, -40, 52 * w, hem - 6, 26 * w, hem, 0, hem - 3), t.A, 7, print);
    }

    /// <summary>Open in front, down to the ground.</summary>
    static void Mantle(Tailor t)
    {
        var b = t.Look.Build;
        // The outline returns up the middle to -72, which leaves a gap 22 wide at -48 and 68 wide
        // at -12 for a Hip of 1.
        t.Pen.Form(Shape.Sym(0, -98, 26 * b.Shoulder, -95, 40 * b.Shoulder, -70, 52 * b.Hip, -22, 34 * b.Hip, -12, 11, -48, 0, -72), t.A, 6);
    }

    /// <summary>A wavy strip of cloth around the skirt.</summary>
    static void Frill(Tailor t, float width, float y, SKColor cloth)
    {
        float w = 50 * t.Look.Build.Hip * width;
        var points = new List<float> { -w * .92f, y - 10, 0, y - 6, w * .92f, y - 10 };
        // The top edge ran left to right, so the wave goes back from right to left; otherwise the
        // outline would cross itself. For i = 8, 7, 6 the heights are y + 1, y + 9 and y + 3.
        for (int i = 8; i >= 0; i--)
            points.AddRange([(i / 4f - 1) * w, y + (i % 2 == 0 ? 1 : 7) + (i is 0 or 8 ? 0 : 2)]);
        t.Pen.Form(Shape.Blob([.. points]), cloth, 4, width: 2.8f);
    }

    static SKPath Fuzzy(float x0, float y0, float x1, float y1, float x2, float y2)
    {
        var strip = Shape.Ribbon(x0, y0, 7, x1, y1, 8, x2, y2, 7);
        for (int i = 0; i <= 8; i++)
        {
            // A quadratic curve through all three points: its control point is twice the middle
            // one less the mean of the ends. Heights of -76, -58 and -76 give a control of -40,
            // and at u = .5 that is -38 - 20 = -58.
            float u = i / 8f,
                x = (1 - u) * (1 - u) * x0 + 2 * u * (1 - u) * (2 * x1 - (x0 + x2) / 2) + u * u * x2,
                y = (1 - u) * (1 - u) * y0 + 2 * u * (1 - u) * (2 * y1 - (y0 + y2) / 2) + u * u * y2;
            // Joining the stars to the strip gives one outline around the whole, without lines
            // where they overlap; Soft then rounds its points.
            strip = Shape.Union(strip, Shape.Star(x, y, 12, .74f, 9));
        }
        return strip.Soft(3);
    }
}
