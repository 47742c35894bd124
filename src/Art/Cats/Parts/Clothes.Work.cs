/*
 * Builds the clothes of a trade as ready Wear values, mostly from a body routine that paints
 * through a Tailor, plus settings for sleeves, shirt, collar and trousers. Painting goes from back
 * to front, so the order of calls is the order of layers: cloth or shirt first, then panels, then
 * belt, seams, buttons and bow. Heights are negative, with the neck near -100 and hems near -20.
 * Details of the front are placed from t.X, while Build factors widen belts and loose outlines.
 * Pullover, Neckline, Lapels and Bow are shared with the everyday clothes.
 */
using SkiaSharp;

namespace Mewbay.Art;

/// <summary>Uniforms and what else belongs to a trade.</summary>
static partial class Clothes
{
    /// <summary>The masseurs' crossed tunic with a rolled sash.</summary>
    public static readonly Wear Wrap = new(t =>
    {
        t.Put(t.Cut(-108, -22), t.A, 6);
        Neckline(t, -78);
        // The first edge crosses the middle and runs on to the left hip. The second stops at -79,
        // where it meets the first, so it seems to be tucked under.
        t.Pen.Line(t.B, 5.5f, t.X + 15, -100, t.X + 2, -77, t.X - 18, -50);
        t.Pen.Line(t.B, 5.5f, t.X - 15, -100, t.X, -79);
        Belt(t, t.B);
    })
    {
        Sleeve = Short,
    };

    /// <summary>The hairdressers' apron over a shirt.</summary>
    public static readonly Wear Apron = new(t =>
    {
        var b = t.Look.Build;
        t.Pen.Form(t.Cut(-108, -24), t.B, 5);
        // The outline is scaled around 0 and only then moved by t.X, so a wide belly or hip does
        // not push the apron off centre.
        t.Pen.Form(Shape.Sym(0, -89, 20, -88, 23, -62, 33 * b.Belly, -52, 30 * b.Hip, -20, 0, -16).At(t.X, 0), t.A, 5, width: 2.8f);
        t.Pen.Box(t.X - 13, -50, 26, 18, 7, t.A.Light(.25f), 0, width: 2);
    })
    {
        Sleeve = Short,
        Shirt = true,
    };

    public static readonly Wear Vest = new(t =>
    {
        t.Pen.Form(t.Cut(-108, -24), t.B, 5);
        // Only the offsets are mirrored, t.X is added afterwards. With t.X = 4 the inner edges at
        // -60 lie at 3 and 5, which leaves a gap of 2 for the shirt. The outer corners at 80 lie
        // far beyond the body, so the side edge depends on t.Cut.
        foreach (int side in new[] { -1, 1 })
            t.Pen.Form(
                t.Cut(Shape.Poly(side * 80, -110, side * 14 + t.X, -104, side + t.X, -60, side + t.X, -26, side * 80, -26)),
                t.A,
                5,
                width: 2.6f
            );
        t.Button(-50, Pal.Honey, 7);
        t.Button(-37, Pal.Honey, 7);
        Bow(t.Pen, t.X, -79, .8f, Pal.Persimmon);
    })
    {
        Sleeve = Long,
        Shirt = true,
    };

    /// <summary>The vest of singers, striped.</summary>
    public static readonly Wear Barber = new(t =>
    {
        t.Pen.Form(t.Cut(-108, -24), Pal.Cream, 5);
        foreach (int side in new[] { -1, 1 })
            t.Pen.Form(
                t.Cut(Shape.Poly(side * 80, -110, side * 13 + t.X, -104, side + t.X, -62, side + t.X, -26, side * 80, -26)),
                t.A,
                5,
                q =>
                {
                    // Seventeen bars, each centred on a multiple of 12, from -96 to 96. They do
                    // not depend on side, so both panels carry one continuous pattern.
                    for (int i = -8; i < 9; i++)
                        q.Area(i * 12 - 2, -120, 4, 110, Pal.Cream);
                },
                2.6f
            );
        Bow(t.Pen, t.X, -79, .8f, t.A);
    });

    public static readonly Wear Dungaree = new(t =>
    {
        t.Pen.Form(t.Cut(-108, -24), t.B, 5, q =>
        {
            for (int i = 0; i < 7; i++)
                q.Area(-90, -104 + i * 13, 180, 5, t.A.Light(.45f));
        });
        // Bib and trousers overlap from -56 to -40 and are joined before drawing, so no outline
        // runs between them.
        t.Pen.Form(Shape.Union(t.Cut(-56, -8), Shape.Round(t.X - 22, -80, 44, 40, 9)), t.A);
        t.Pen.Box(t.X - 11, -72, 22, 17, 5, t.A.Light(.18f), 0, width: 2);
        t.Button(-75, Pal.Honey, -16);
        t.Button(-75, Pal.Honey, 16);
    })
    {
        Sleeve = Long,
        Shirt = true,
        Trousers = .5f,
    };

    public static readonly Wear Sailor = Around(t =>
    {
        // The trim follows a second outline whose top lies 6 above the collar and whose lower edge
        // lies 3 to 6 inside it.
        t.Pen.Form(Shape.Sym(0, -100, 30, -98, 38, -76, 20, -66, 8, -68, 0, -58), t.A, 4, q =>
            q.Edge(Shape.Sym(0, -106, 34, -104, 33, -79, 18, -71, 7, -73, 0, -64), t.B, 3)
        );
        Bow(t.Pen, t.X, -68, .75f, Pal.Persimmon);
    });

    public static readonly Wear Raincoat = new(t =>
    {
        var b = t.Look.Build;
        // The coat has its own outline instead of one from t.Cut: it flares from 20 at the
        // shoulder to 50 at the hem, each times its Build factor.
        t.Pen.Form(Shape.Sym(0, -100, 20 * b.Shoulder, -96, 32 * b.Belly, -72, 44 * b.Hip, -40, 50 * b.Hip, -18, 0, -15), t.A, 7);
        t.Seam(t.A, -94, -20);
        foreach (int y in new[] { -74, -54, -34 })
            t.Pen.Cord(t.B, 3, t.X - 6, y, t.X + 6, y);
    })
    {
        Sleeve = .8f,
    };

    public static readonly Wear Trench = new(t =>
    {
        t.Put(t.Cut(-110, -14), t.A, 7);
        Neckline(t, -66, t.B);
        Lapels(t, t.A.Light(.15f));
        // The belt goes over the lapels and covers -54 to -41, which is why the seam below starts
        // only at -40.
        Belt(t, t.A.Dark(.25f));
        t.Seam(t.A, -40, -18);
        t.Button(-62, t.A.Dark(.4f), -8);
        t.Button(-62, t.A.Dark(.4f), 8);
    })
    {
        Sleeve = .8f,
    };

    public static readonly Wear Lab = new(t =>
    {
        t.Put(t.Cut(-110, -14), Pal.Cream, 6);
        Neckline(t, -54, t.A);
        Lapels(t, Pal.White);
        t.Seam(Pal.Cream, -54, -18);
        t.Pen.Box(t.X + 11, -50, 14, 12, 3, Pal.White, 0, width: 2);
        // Both pens start on the pocket's upper edge at -50 and stick out by 7 and 6.
        t.Pen.Line(t.B, 3, t.X + 15, -50, t.X + 15, -57);
        t.Pen.Line(t.A, 3, t.X + 20, -50, t.X + 20, -56);
    })
    {
        Sleeve = Long,
        Shirt = true,
    };

    public static readonly Wear Uniform = new(t =>
    {
        Pullover(t);
        foreach (int side in new[] { -1, 1 })
        {
            // The shoulder pieces follow the width of the shoulders and not t.X, unlike the
            // buttons and cords.
            t.Pen.Oval(side * 25 * t.Look.Build.Shoulder, -88, 12, 6, Pal.Honey, 3, width: 2.6f);
            foreach (int y in new[] { -72, -58, -44 })
                t.Button(y, Pal.Honey, side * 9);
        }
        // The cords are drawn after the buttons and link the two upper pairs, sagging by 2 in the
        // middle.
        t.Pen.Line(Pal.Honey, 3.4f, t.X - 9, -72, t.X, -70, t.X + 9, -72);
        t.Pen.Line(Pal.Honey, 3.4f, t.X - 9, -58, t.X, -56, t.X + 9, -58);
    })
    {
        Sleeve = Long,
    };

    public static readonly Wear Ranger = new(t =>
    {
        Pullover(t);
        Neckline(t, -80);
        t.Seam(t.A, -80, -30);
        foreach (int side in new[] { -1, 1 })
            t.Pen.Box(t.X + side * 17 - 8, -66, 16, 14, 3, t.A.Light(.15f), 0, width: 2);
    })
    {
        Collar = t => Neckerchief(t.Pen, t.X, t.B),
        Sleeve = Short,
    };

    public static readonly Wear Fisher = new(t =>
    {
        t.Pen.Form(t.Cut(-108, -24), t.B, 5);
        foreach (int side in new[] { -1, 1 })
        {
            // The inner edges slant from 17 to 6 off the middle, so the shirt shows 34 wide at the
            // neck and 12 at the hem.
            t.Pen.Form(
                t.Cut(Shape.Poly(side * 80, -110, side * 17 + t.X, -104, side * 8 + t.X, -60, side * 6 + t.X, -26, side * 80, -26)),
                t.A,
                5,
                width: 2.8f
            );
            t.Pen.Box(t.X + side * 20 - 8, -62, 16, 13, 3, t.A.Light(.2f), 0, width: 2);
            t.Pen.Box(t.X + side * 21 - 8, -44, 16, 13, 3, t.A.Light(.2f), 0, width: 2);
        }
    })
    {
        Sleeve = Long,
        Shirt = true,
    };

    // a board for the street, with a paw on it
    public static readonly Wear Board = new(t =>
    {
        // The straps end at -70, below the board's top at -76, and must be drawn first so that the
        // board hides their ends.
        foreach (int side in new[] { -1, 1 })
            t.Pen.Line(Pal.Walnut, 6, t.X + side * 20, -100, t.X + side * 24, -70);
        t.Pen.Box(t.X - 32, -76, 64, 56, 7, Pal.Cream, 5, q => q.Edge(Shape.Round(t.X - 27, -71, 54, 46, 4), t.A, 3.4f));
        t.Pen.Paw(t.X, -48, 1.1f, t.A);
    });

    public static readonly Wear Guard = new(t =>
    {
        t.Put(t.Cut(-90, -26), t.A, 6);
        // Both bars are 24 by 8 and centred on -54, which makes an even cross; moving one means
        // moving the other.
        t.Pen.Box(t.X - 4, -66, 8, 24, 1, Pal.White, 0, width: 0);
        t.Pen.Box(t.X - 12, -58, 24, 8, 1, Pal.White, 0, width: 0);
        t.Pen.Line(Pal.Plum, 2.4f, t.X - 17, -92, t.X, -76, t.X + 17, -92);
        t.Pen.Oval(t.X, -74, 6, 5, Pal.Honey, 2, width: 2.4f);
    });

    /// <summary>
    /// Centred on 0, not on t.X, because it spans the whole body. With a hip of 1.2 it is 100.8
    /// wide and starts at -50.4, slightly wider than the hem of Pullover.
    /// </summary>
    static void Belt(Tailor t, SKColor colour)
    {
        float hip = t.Look.Build.Hip;
        t.Pen.Box(-42 * hip, -54, 84 * hip, 13, 6, colour, 3, width: 2.6f);
    }

    static void Neckerchief(Pen p, float x, SKColor colour) =>
        p.Form(Shape.Blob(x - 22, -92, x + 22, -92, x + 12, -80, x, -68, x - 12, -80), colour, 3, width: 2.8f);
}
