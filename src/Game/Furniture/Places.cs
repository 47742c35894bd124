/*
 * Holds the fixed layouts of five rooms as plain lists of family and point, with no logic of its
 * own. A family that stands in several spots has one entry for each, so one mat differs from the
 * next only by its point and its position in the list. That position is also its depth: moving an
 * entry changes what covers what, even when its X and Y stay the same.
 */
namespace Mewbay.Game;

/// Where a piece of furniture stands in its room: the point of its foot line, or the middle of what hangs or lies.
public readonly record struct Place(string Family, float X, float Y);

/// The rooms' floor plans in design pixels, from back to front.
public static class Places
{
    /// <summary>
    /// The rug comes before the counter although its Y is greater, 1352 against 716, because what
    /// lies flat must be under what stands. The mats go left, right, row by row, 302 pixels apart.
    /// </summary>
    public static readonly Place[] Massage =
    [
        new("wallpaper", 540, 500),
        new("floor", 540, 500),
        new("window", 540, 256),
        new("frame", 236, 262),
        new("door", 850, 508),
        new("prop/lantern", 362, 0),
        new("prop/lantern", 718, 0),
        new("rug", 540, 1352),
        new("counter", 232, 716),
        new("pond", 800, 632),
        new("display", 974, 754),
        new("prop/bush", 42, 770),
        new("mat", 250, 1042),
        new("mat", 830, 1042),
        new("mat", 250, 1344),
        new("mat", 830, 1344),
        new("mat", 250, 1646),
        new("mat", 830, 1646),
    ];

    /// <summary>
    /// The cushions mirror each other about the middle: 224 and 856 are both 316 from 540. The rugs
    /// come first, to lie beneath them.
    /// </summary>
    public static readonly Place[] Rest =
    [
        new("restwallpaper", 540, 500),
        new("restfloor", 540, 500),
        new("prop/porthole", 540, 250),
        new("prop/lantern", 372, 0),
        new("prop/lantern", 708, 0),
        new("restrug", 540, 1150),
        new("facerug", 540, 1470),
        new("bookcase", 196, 640),
        new("prop/desk", 540, 640),
        new("snackbar", 862, 660),
        new("prop/sign-staff", 92, 820),
        new("prop/screen", 540, 890),
        new("cushion", 224, 1030),
        new("cushion", 856, 1030),
        new("cushion", 224, 1420),
        new("cushion", 856, 1420),
    ];

    /// <summary>
    /// Each mirror precedes the chair 110 pixels below it, and the back row precedes the front one,
    /// so the nearer thing wins where two overlap.
    /// </summary>
    public static readonly Place[] Hair =
    [
        new("hairwallpaper", 540, 500),
        new("hairfloor", 540, 500),
        new("hairlamp", 250, 0),
        new("hairlamp", 540, 0),
        new("hairlamp", 830, 0),
        new("train", 540, 560),
        new("stand", 210, 860),
        new("hairprop", 520, 800),
        new("perm", 960, 850),
        new("mirror", 250, 1130),
        new("mirror", 830, 1130),
        new("chair", 250, 1240),
        new("chair", 830, 1240),
        new("mirror", 250, 1540),
        new("mirror", 830, 1540),
        new("chair", 250, 1650),
        new("chair", 830, 1650),
    ];

    /// <summary>
    /// The order isn't that of Y: the pool at 1110 precedes the slide at 980, which it would
    /// otherwise cover where they meet.
    /// </summary>
    public static readonly Place[] Waterpark =
    [
        new("parkwallpaper", 540, 0),
        new("poolprop", 950, 800),
        new("fountain", 610, 800),
        new("pool", 560, 1110),
        new("slide", 210, 980),
        new("diving", 950, 1060),
        new("toy", 690, 1150),
        new("pooltable", 640, 1470),
        new("pooltable", 950, 1480),
        new("parasol", 120, 1500),
        new("sunbed", 260, 1560),
        new("sunitem", 470, 1580),
    ];

    /// <summary>
    /// The jetty precedes the fishtable although its Y is greater, 960 against 860, so the table
    /// stays in front.
    /// </summary>
    public static readonly Place[] Dock =
    [
        new("dockground", 540, 0),
        new("tree", 120, 640),
        new("tackle", 800, 640),
        new("line", 330, 700),
        new("garden", 180, 830),
        new("campfire", 420, 880),
        new("jetty", 540, 960),
        new("fishtable", 900, 860),
        new("fishchair", 250, 1130),
        new("fishchair", 830, 1130),
        new("fishchair", 250, 1450),
        new("fishchair", 830, 1450),
        new("boat", 180, 1720),
        new("boat", 900, 1720),
    ];
}
