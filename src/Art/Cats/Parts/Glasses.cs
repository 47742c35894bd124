/*
 * Props for the face, stored as static fields that pair four numbers with a drawing callback. The
 * numbers box the drawing as left, top, right and bottom, so they need to follow when a shape
 * grows. Glasses with two lenses share Pair, which works out the centres and calls back once per
 * lens; the others draw on the pen directly. Within a callback later shapes cover earlier ones.
 */
using SkiaSharp;

namespace Mewbay.Art;

/// <summary>What sits on the face: glasses, beards, spots.</summary>
static class Glasses
{
    static readonly SKColor Frame = Pal.Hex("#7A4A32");

    /// <summary>
    /// The box follows from the drawing at head width 1: the left lens ends at -23 - 16.5 less half
    /// the rim, about -41, and the box leaves a little room at -43.
    /// </summary>
    public static readonly Prop Round = new(-43, -15, 47, 25, (p, k) => Pair(
            p,
            k,
            (q, x) =>
            {
                q.Flat(Shape.Oval(x, 5, 16.5f, 16.5f), Pal.White.A(.22f));
                q.Ring(x, 5, 16.5f, Frame, 3.4f);
            },
            Frame
        ));

    public static readonly Prop Half = new(-41, -3, 45, 24, (p, k) =>
        Pair(p, k, (q, x) => q.Edge(Shape.Curve(x - 15, 7, x - 13, 17, x, 21, x + 13, 17, x + 15, 7), Pal.Honey.Dark(.2f), 3.2f), Pal.Honey.Dark(.2f))
    );

    public static readonly Prop Square = new(-43, -12, 47, 21, (p, k) => Pair(
            p,
            k,
            (q, x) =>
            {
                var lens = Shape.Round(x - 17, -9, 34, 27, 8);
                q.Flat(lens, Pal.White.A(.22f));
                q.Edge(lens, k.A.Dark(.3f), 4);
            },
            k.A.Dark(.3f)
        ));

    public static readonly Prop Shades = new(-42, -10, 46, 19, (p, k) => Pair(
            p,
            k,
            (q, x) =>
            {
                var lens = Shape.Round(x - 17, -7, 34, 23, 10);
                q.Flat(lens, Pal.Hex("#4B3560"));
                // The gleam is a slanted stripe that starts above the lens, at -14 against -7, so
                // it is cut to the lens before it is filled.
                q.Flat(Shape.And(lens, Shape.Poly(x - 16, 12, x - 8, 18, x + 10, -12, x + 2, -14)), Pal.Sky.A(.7f));
                q.Edge(lens, Pal.Plum, 3.4f);
            },
            Pal.Plum
        ));

    public static readonly Prop Monocle = new(6, -15, 48, 48, (p, k) =>
    {
        // The same centre as Pair gives the right lens, 27 at width 1, so the monocle sits over
        // the right eye.
        float x = 25 * k.Build.HeadWidth + 2;
        p.Flat(Shape.Oval(x, 5, 16.5f, 16.5f), Pal.White.A(.22f));
        p.Ring(x, 5, 16.5f, Pal.Honey.Dark(.1f), 3.6f);
        p.Line(Pal.Honey.Dark(.1f), 2, x + 15, 12, x + 20, 30, x + 12, 46);
    });

    public static readonly Prop Patch = new(-61, -25, 61, 24, (p, k) =>
    {
        float x = 25 * k.Build.HeadWidth + 2;
        p.Line(Pal.Plum, 3.4f, -58, -4, -30, -22, x, -8, 58, 10);
        p.Form(Shape.Blob(x - 16, -6, x, -11, x + 16, -6, x + 13, 14, x, 20, x - 13, 14), Pal.Plum, 3, width: 2.4f);
    });

    /// <summary>
    /// Only the right half is written out, from x 0 outwards; Both supplies the other.
    /// </summary>
    public static readonly Prop Moustache = new(-47, 13, 47, 40, (p, k) =>
        p.Both(q => q.Form("M0,20 C8,15 20,17 27,25 C33,30 40,27 42,20 C46,32 34,39 24,35 C14,33 6,30 0,27 Z", Whiskers(k), 3, width: 2.6f))
    );

    public static readonly Prop Beard = new(-38, 16, 39, 62, (p, k) =>
    {
        p.Form(
            "M-34,20 C-20,26 -10,22 0,24 C10,22 20,26 34,20 C38,40 20,58 1,58 C-18,58 -36,40 -34,20 Z",
            k.Pale,
            4,
            q =>
            {
                foreach (int x in new[] { -16, 0, 16 })
                    q.Line(Pal.Line(k.Pale).A(.35f), 2.4f, x, 40, x * .8f, 52);
            },
            2.8f
        );
        // Drawn after the beard, which would otherwise cover the mouth.
        p.Form("-8,30 0,28 8,30 0,35", Pal.Hex("#7E2F43"), 0, width: 0);
    });

    public static readonly Prop Bristles = new(-52, 9, 52, 43, (p, k) =>
        p.Both(q =>
            q.Form("M0,20 L10,17 L18,13 L20,18 L33,13 L30,20 L46,20 L36,26 L48,34 L32,32 L34,39 L20,32 L8,33 L0,27 Z", k.Mark, 3, width: 2.6f)
        )
    );

    // up to the nose and over the ears
    public static readonly Prop Muffler = new(-74, 1, 89, 81, (p, k) =>
    {
        float w = k.Build.HeadWidth;
        // The hanging end goes first so that the wraps cover its top.
        p.Form(Shape.Ribbon(48, 30, 9, 70, 44, 10, 74, 66, 11), k.A, 4, q =>
        {
            for (int i = 0; i < 4; i++)
                q.Area(50, 34 + i * 13, 60, 5, k.B);
        });
        // The lower wrap comes first and the upper one overlaps it. Their ends widen with the head
        // while the middle stays at 0.
        foreach (float y in new[] { 34f, 20 })
            p.Form(Shape.Ribbon(-56 * w, y - 6, 9, 0, y + 5, 12, 56 * w, y - 6, 9), k.A, 5, q =>
            {
                for (int i = -4; i < 5; i++)
                    q.Area(i * 15 - 3, 0, 6, 80, k.B);
            });
    });

    public static readonly Prop Fangs = new(-9, 22, 13, 35, (p, _) =>
    {
        foreach (int side in new[] { -1, 1 })
            p.Form(Shape.Poly(side * 5.5f + 2 - 2.4f, 25.5f, side * 5.5f + 2 + 2.4f, 25.5f, side * 5.5f + 2, 32), Pal.White, 0, width: 1.8f);
    });

    public static readonly Prop Spot = new(25, 23, 33, 31, (p, _) => p.Dot(29, 27, 2.8f, Pal.Plum));

    /// <summary>
    /// Picks the colour that stands out from the muzzle: Mark on a pale one, Pale otherwise.
    /// </summary>
    static SKColor Whiskers(Look k) => k.Coat.PaleMuzzle ? k.Mark : k.Pale;

    /// <summary>Two lenses and the bridge between them; the nose has turned 2 to the right.</summary>
    static void Pair(Pen p, Look k, Action<Pen, float> lens, SKColor bridge)
    {
        float w = k.Build.HeadWidth;
        // The lens callback receives the centre x, -23 and 27 at width 1. Lenses of radius 16.5
        // then end at -6.5 and 10.5, where the bridge from -7 to 11 meets them; it is drawn last
        // to lie over the rims.
        foreach (int side in new[] { -1, 1 })
            lens(p, side * 25 * w + 2);
        p.Line(bridge, 3.2f, 2 - 9 * w, 3, 2, 0, 2 + 9 * w, 3);
    }
}
