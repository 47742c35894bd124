/*
 * Holds the table that gives the fish their numbers, and the parts they are built from. Family
 * hands the table to Icons.Numbered, and an entry draws one fish with the pen it receives. A
 * drawing usually calls Fin for the tail, then Body, which calls back for the marks, then Eye.
 */
using SkiaSharp;
using static Mewbay.Art.Pal;

namespace Mewbay.Art;

/// <summary>The fish of the bay, "fish/01" to "fish/30"; 100 wide, heading left. Until one is caught it is a black shape, so none has the outline of
/// another.</summary>
static partial class Fishes
{
    /// <summary>
    /// The place in the list is the number, so inserting or moving a fish renumbers those after it.
    /// The octopus is shrunk and lowered here: its arms, down to y 34, then end at 34 * .84 + 12,
    /// about 41.
    /// </summary>
    static readonly Action<Pen>[] all =
    [
        Sardines,
        Goby,
        Anchovy,
        Mackerel,
        SandDab,
        Bream,
        Herring,
        Flounder,
        Squid,
        Garfish,
        Mullet,
        Rockfish,
        Puffer,
        Seahorse,
        p => p.Put(0, 12, .84f, Octopus),
        Bass,
        Eel,
        Lantern,
        Tuna,
        Ray,
        Salmon,
        Swordfish,
        Moonfish,
        Lobster,
        Marlin,
        Coelacanth,
        Sunfish,
        Koi,
        Wink,
        Whiskers,
    ];

    /// <summary>
    /// Must stay below `all`: static fields are set in the order of the text, and above it the
    /// table would still be null.
    /// </summary>
    public static readonly Family Family = Icons.Numbered("fish", all);

    /// <summary>
    /// The tails are rooted at x 22 to 26, short of the usual end of a body at 30, which covers the
    /// joint.
    /// </summary>
    const string Fork = "M24,0 L46,-22 L40,0 L46,22 Z",
        Fan = "M22,-4 C32,-22 48,-18 47,0 C48,18 32,22 22,4 Z",
        Sickle = "M26,-3 C36,-8 40,-24 47,-36 C43,-14 43,14 47,36 C40,24 36,8 26,3 Z";

    /// <summary>`back` and `belly` are its height above and below the nose.</summary>
    static void Body(Pen p, SKColor skin, float back, float belly, Action<Pen, SKColor>? marks = null, float nose = -45, float end = 30)
    {
        // Turns a share of the length into x: with nose -45 and end 30, a share of .55 gives
        // -3.75, where the body is highest.
        float At(float share) => nose + (end - nose) * share;
        var outline = Shape.Blob(nose, 2, At(.22f), -back * .8f, At(.55f), -back, At(.93f), -back * .26f, end, 0, At(.93f), belly * .26f, At(.55f), belly, At(.22f), belly * .8f);
        p.Form(outline, skin, 7, q =>
        {
            // The oval spans .36 to 1.8 times the belly's depth, so its upper rim alone shapes the
            // pale part.
            q.Flat(Shape.Oval(At(.46f), belly * 1.08f, (end - nose) * .56f, belly * .72f), Cream);
            marks?.Invoke(q, skin);
        });
    }

    static void Fin(Pen p, SKColor skin, string outline, float soft = 4) => p.Form(outline.Path().Soft(soft), skin.Dark(.14f), 3);

    static void Eye(Pen p, float x, float y)
    {
        p.Dot(x, y, 6, Cream);
        p.Dot(x - 1, y, 4, Plum);
    }

    static void Spots(Pen p, SKColor skin) => p.Spots("-8,-9 6,-4 0,-14 16,-2 -14,-2", 3.4f, 3.4f, skin.Dark(.3f));

    static void Stripe(Pen p, SKColor skin) => p.Line(skin.Dark(.3f), 4, -22, -2, 4, -5, 30, 0);

    static void Bars(Pen p, SKColor skin)
    {
        // Slanted bars nine apart, from x -14 to 22. They start at y -24, above the back, so they
        // belong in the callback of a body.
        for (int i = 0; i < 5; i++)
            p.Line(skin.Dark(.35f), 4, -14 + i * 9, -24, -10 + i * 9, -6);
    }

    static void Scales(Pen p, SKColor skin)
    {
        // Four to a row, three rows: i = 6 is column 2 of row 1, at 10,-1.
        for (int i = 0; i < 12; i++)
            p.Edge("M-5,-5 C5,-5 5,5 -5,5".Path().At(-10 + i % 4 * 10, -10 + i / 4 * 9), skin.Light(.4f), 2.8f);
    }
}
