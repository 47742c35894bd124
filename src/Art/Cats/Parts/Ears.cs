/*
 * Holds ear shapes as outlines about the ear's root and turns them into placed paths for one side
 * of the head. Shell and Hollow both go through Placed, so the outer and inner outlines get the
 * same shift, scale, tilt and mirroring and stay in register. More bypasses this: it draws
 * straight in head space and places its own marks.
 */
using SkiaSharp;

namespace Mewbay.Art;

/// <summary>The right ear about its root, and where the root sits on the head; the left one is its mirror image.</summary>
sealed record Ear(string Outer, string Inner, float X, float Y, float Tilt = 0)
{
    const string Tip = "M-24,12 C-20,-10 -8,-29 5,-36 C11,-39 16,-36 18,-31 C23,-17 24,0 20,20 Z",
        Cup = "M-9,6 C-7,-8 0,-19 7,-24 C12,-16 14,-4 12,9 Z";

    public float Scale { get; init; } = 1;

    /// <summary>What hangs on the ear or hides its root.</summary>
    public Action<Pen, Look>? More { get; init; }

    /// <summary>
    /// Has to stand above Small, Big and Lynx: static fields are set from top to bottom, and
    /// copying a Point that is still null would throw.
    /// </summary>
    public static readonly Ear Point = new(Tip, Cup, 35, -24, 13);

    public static readonly Ear Small = Point with { Scale = .74f, Y = -27 };

    public static readonly Ear Big = Point with { Scale = 1.34f, X = 37, Y = -20, Tilt = 20 };

    public static readonly Ear Bat = new(
        "M-22,14 C-30,-18 -18,-50 2,-62 C9,-66 14,-61 16,-55 C25,-32 27,-6 21,18 Z",
        "M-11,6 C-15,-18 -7,-38 4,-48 C12,-32 16,-10 12,9 Z",
        36,
        -20,
        22
    );

    public static readonly Ear Soft = new("-20,6 -12,-20 6,-34 18,-24 22,0 14,14", "-8,2 -3,-14 7,-23 13,-15 13,4", 34, -28);

    public static readonly Ear Fold = new("-17,4 -10,-16 10,-20 24,-6 22,6 10,4 4,10", "", 33, -30)
    {
        More = (p, k) => p.Line(Pal.Line(k.Base).A(.7f), 2.6f, 20 * k.Build.HeadWidth, -28, 36 * k.Build.HeadWidth, -25, 52 * k.Build.HeadWidth, -30),
    };

    public static readonly Ear Curl = new(
        "M-20,14 C-22,-10 -16,-30 -4,-38 C2,-42 8,-40 8,-33 C8,-27 3,-26 6,-18 C10,-8 20,0 18,18 Z",
        "-9,6 -8,-12 -2,-24 2,-14 9,6",
        34,
        -24,
        8
    );

    /// <summary>
    /// The tuft's 53, -55 lies near the tip that Point's root and tilt give, so it must be moved by
    /// hand if those change.
    /// </summary>
    public static readonly Ear Lynx = Point with
    {
        More = (p, k) =>
            p.Form(
                "M-3,7 C-3,-1 1,-8 8,-14 C8,-6 7,1 5,8 Z".Path().At(53 * k.Build.HeadWidth, -55, .8f, 10),
                Pal.Mix(k.Base, k.Mark, .6f),
                0,
                width: 2.6f
            ),
    };

    public static readonly Ear Round = new("-19,8 -21,-10 -8,-24 10,-23 21,-9 17,10", "-9,3 -10,-8 -2,-14 8,-13 12,-5 9,5", 37, -28);

    public static readonly Ear Rabbit = new(
        "-13,6 -16,-34 -9,-66 3,-81 14,-68 16,-34 12,6",
        "-5,-2 -7,-32 -3,-58 3,-68 7,-56 8,-32 5,-2",
        24,
        -30,
        7
    );

    public static readonly Ear Flop = new("-18,-2 -8,-17 12,-16 26,0 33,26 26,48 10,46 2,24 -8,10", "", 36, -24);

    public static readonly Ear Leaf = new("-6,6 0,-12 22,-22 40,-16 36,0 16,10", "4,0 10,-9 24,-14 32,-11 26,-3 14,3", 40, -22);

    public static readonly Ear None = new("", "", 0, 0);

    /// <summary>
    /// Side must be 1 or -1. On a head of width 1.2, Point's root lands at 42 with tilt 13, or at
    /// -42 with tilt -13; the width shifts the ear but does not stretch it.
    /// </summary>
    SKPath Placed(string outline, float headWidth, int side) => outline.Path().At(side * X * headWidth, Y, Scale, side * Tilt, side);

    public SKPath Shell(Look k, int side) => Placed(Outer, k.Build.HeadWidth, side);

    public SKPath Hollow(Look k, int side) => Placed(Inner, k.Build.HeadWidth, side);
}
