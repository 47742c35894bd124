/*
 * Maps icon names to drawing routines for things such as a clock, a bed or a fish, and holds the
 * routines Lock and Fish that some entries hand their work to. Reading the table draws nothing: a
 * caller picks a delegate and runs it with a Pen, and whatever is drawn later covers what came
 * before, so the order of calls is part of the picture. Shapes sit around (0,0), reaching roughly
 * 50 units to either side, with y growing downwards. Details passed as a callback to Form, Box or
 * Oval often run past the outline and rely on being cut off at its edge.
 */
using SkiaSharp;
using static Mewbay.Art.Pal;

namespace Mewbay.Art;

/// <summary>Things that stand for themselves.</summary>
static partial class Icons
{
    /// <summary>
    /// Builds a new dictionary on each read, so a change made to one result is gone at the next
    /// read. Entries are set through the indexer: a repeated key replaces the earlier drawing
    /// without an error, and lookup is case-sensitive.
    /// </summary>
    static Dictionary<string, Action<Pen>> Objects =>
        new()
        {
            ["gift"] = p => Parcel(p, Lagoon, Honey),
            ["bag"] = p => // its goods peep out above
            {
                p.Form("-40,-8 -47,22 -36,42 0,46 36,42 47,22 40,-8 20,0 0,2 -20,0", Lagoon, 8, q => q.Paw(0, 24, 1.1f, Cream));
                // The rim spans y -17 to 7 and comes second, to cover the top edge of the body,
                // which starts at -8.
                p.Form("-44,-16 -22,-10 0,-8 22,-10 44,-16 46,-4 24,5 0,7 -24,5 -46,-4", Lagoon.Light(.3f), 3);
            },
            ["costume"] = p => // on its hanger
            {
                p.Cord("M0,-24 C0,-32 12,-33 11,-42 C9,-50 -4,-49 -5,-42", Honey, 5);
                p.Form("M-13,-25 C-6,-15 6,-15 13,-25 L45,-7 L35,16 L22,9 C22,22 26,32 31,44 L-31,44 C-26,32 -22,22 -22,9 L-35,16 L-45,-7 Z".Soft(6), Hex("#D9628A"), 7, q =>
                {
                    // The trim is 80 wide although the hem measures only 62 (x -31 to 31), so it
                    // follows the slanted sides by being cut to the garment.
                    q.Area(-40, 34, 80, 14, Butter);
                    q.Flat(Shape.Star(0, 9, 12, .45f), Butter);
                });
            },
            ["lock"] = p => Lock(p, "M-17,0 L-17,-18 C-17,-42 17,-42 17,-18 L17,0"),
            ["unlocked"] = p => Lock(p, "M-17,0 L-17,-28 C-17,-52 17,-52 17,-28 L17,-22"),
            ["key"] = p => p.Put(2, 0, 1, -42, q =>
                {
                    // Shaft and two teeth are merged first, so one outline runs round them all.
                    // The teeth start at y 0, inside the shaft that reaches down to 6; start them
                    // below 6 and they would come loose.
                    q.Form(Shape.Union(Shape.Round(-8, -6, 50, 12, 5), Shape.Round(18, 0, 10, 18, 3), Shape.Round(33, 0, 9, 14, 3)), Honey, 4);
                    // The hole is really cut out, so anything behind it would show. It ends at x
                    // -16, and the shaft only begins at -8, where the bow covers it.
                    q.Form(Shape.Cut(Shape.Oval(-22, 0, 23, 22), Shape.Oval(-24, 0, 8, 8)), Honey, 6);
                }),
            ["clock"] = p =>
            {
                p.Oval(0, 2, 40, 40, Cream, 7);
                p.Ring(0, 2, 36, Lagoon, 7);
                p.Line(Plum, 6.5f, 0, 2, 0, -18);
                // The short hand goes 13 right and 8 down from the centre, about 122 degrees
                // clockwise from the top. With the long hand upright, the clock reads four.
                p.Line(Plum, 6.5f, 0, 2, 13, 10);
                p.Dot(0, 2, 5, Persimmon);
            },
            ["time"] = p => // sand runs through a glass
            {
                p.Form(
                    "M-24,-32 L24,-32 C24,-10 7,-6 6,2 C7,10 24,14 24,36 L-24,36 C-24,14 -7,10 -6,2 C-7,-6 -24,-10 -24,-32 Z",
                    Hex("#D9F1F2"),
                    5,
                    q =>
                    {
                        q.Flat("M-20,-16 C-10,-12 10,-20 20,-14 L4,0 L-4,0 Z", Honey);
                        q.Flat("M-28,40 C-20,22 -8,16 0,14 C8,16 20,22 28,40 Z", Honey);
                        // The stream falls from y 0, where the upper sand ends, to 20, well inside
                        // the heap whose top is at 14, so no gap shows between them.
                        q.Line(Honey, 3.4f, 0, 0, 0, 20);
                    }
                );
                // The two caps come after the glass to hide its flat ends: this one covers y -42
                // to -29 over a glass edge at -32.
                p.Box(-31, -42, 62, 13, 6, Persimmon, 3);
                p.Box(-31, 32, 62, 13, 6, Persimmon, 3);
            },
            ["bed"] = p =>
            {
                // The legs go first. They span y 14 to 38 and the frame covers them down to 22,
                // leaving 16 units in sight.
                p.Both(q => q.Box(28, 14, 10, 24, 4, Teak, 2));
                p.Box(-44, -34, 14, 62, 6, Teak, 4);
                p.Box(-40, 0, 82, 22, 9, Lagoon, 6);
                p.Box(-38, -14, 80, 20, 10, Cream, 5);
                p.Form("-34,-16 -30,-26 -14,-28 0,-24 2,-14 -14,-11", Blush, 4);
            },
            ["cushion"] = Cushion,
            ["scissors"] = p => p.Put(0, 0, 1, 45, q =>
                {
                    q.Form("M-9,8 L6,-46 L14,-38 L4,14 Z".Soft(4), Hex("#CFD8E6"), 3);
                    // This blade is the first one with the sign of x turned, (6,-46) becoming
                    // (-6,-46), in a lighter tint. Change a point in one and the other needs the
                    // same change.
                    q.Form("M9,8 L-6,-46 L-14,-38 L-4,14 Z".Soft(4), Hex("#E6ECF4"), 3);
                    q.Both(r => r.Form(Shape.Cut(Shape.Oval(15, 28, 15, 17), Shape.Oval(15, 28, 6, 8)), Persimmon, 4));
                    q.Dot(0, 6, 4, Plum);
                }),
            ["perm"] = p => // a curler with its curl
            {
                // The numbers after the width are x,y pairs, eight points here, so add or remove
                // them two at a time.
                p.Cord(Walnut, 9, -34, -26, -6, -40, 22, -30, 30, -4, 10, 14, -14, 6, -10, -12, 8, -10);
                p.Put(0, 26, 1, -14, q =>
                {
                    q.Box(-36, -12, 72, 24, 12, Lilac, 5);
                    for (int i = -1; i <= 1; i++)
                        q.Line(White.A(.6f), 4, i * 20, -10, i * 20, 10);
                });
            },
            ["shampoo"] = p => // a bottle, and what comes out of it
            {
                p.Box(-12, -46, 22, 16, 5, Persimmon, 3);
                // The spout leaves from the cap's top edge, at y -46, and the bottle drawn next
                // hides the cap's lowest 2 units.
                p.Cord(Persimmon, 6, 4, -46, 26, -44);
                p.Box(-26, -32, 50, 74, 14, Sky, 7, q => q.Area(-40, -6, 90, 24, Cream));
                p.Oval(28, -14, 10, 10, White, 2);
                p.Oval(36, 8, 7, 7, White, 2);
            },
            ["wig"] = p => // curls on a stand
            {
                p.Form("M-9,10 L9,10 L7,34 L20,44 L-20,44 L-7,34 Z".Soft(5), Teak, 3);
                p.Oval(0, -2, 20, 24, Linen, 4);
                // Five overlapping ovals become one outline. The side curls end at y 10 and the
                // lower ones begin at 5, and that overlap keeps the hair in one piece while the
                // middle of the head stays bare.
                p.Form(
                    Shape.Union(
                        Shape.Oval(0, -22, 31, 19),
                        Shape.Oval(-28, -4, 14, 14),
                        Shape.Oval(28, -4, 14, 14),
                        Shape.Oval(-29, 16, 11, 11),
                        Shape.Oval(29, 16, 11, 11)
                    ),
                    Hex("#E9A33F"),
                    7,
                    q =>
                    {
                        q.Line(Hex("#C67A2B"), 3.4f, -20, -14, -4, -30, 16, -34);
                        q.Line(Hex("#C67A2B"), 3.4f, -4, -12, 8, -24, 26, -24);
                    }
                );
            },
            ["mirror"] = p =>
            {
                p.Box(-6, 22, 12, 24, 5, Honey, 3);
                p.Oval(0, -10, 33, 35, Honey, 5);
                // The glass is 11 smaller than the frame in both radii (33 by 35 against 22 by
                // 24), which leaves a rim of even width.
                p.Oval(0, -10, 22, 24, Hex("#CDEEF2"), 0, q => q.Line(White, 7, -14, -4, 6, -24), 3.4f);
            },
            ["wave"] = p => WaveBand(p, 2, Hex("#5FB9D2")),
            ["rod"] = p =>
            {
                p.Cord(Teak, 5, -40, 40, -4, 2, 30, -42);
                // The line starts at the rod's tip, (30,-42), so the two must move together. Its
                // lower end at y 12 disappears under the float, whose top is at 8.
                p.Line(Plum, 2.6f, 30, -42, 36, -10, 30, 12);
                p.Cord(Walnut, 9, -40, 40, -26, 25);
                p.Oval(-14, 20, 9, 9, Honey, 3, null, 4);
                // The coloured area begins at y 18, the centre of the float, so just the lower
                // half is filled.
                p.Oval(30, 18, 10, 10, Cream, 3, q => q.Area(15, 18, 30, 16, red), 4);
            },
            ["bite"] = p => // the tail of somebody who has just gone under, and hurry
            {
                p.Put(-14, 0, 1, q => q.Form("M-8,30 C-16,4 -14,-10 -34,-34 C-14,-36 -2,-28 2,-16 C8,-28 20,-36 38,-30 C22,-10 16,6 12,30 Z".Soft(4), Hex("#5FA8D6"), 6));
                // The water comes after the tail to cover its cut-off lower end near y 30.
                p.Edge("M-48,32 C-34,22 -20,40 -6,32 C4,24 12,34 20,32", Hex("#3F8FC0"), 6);
                p.Form("M24,-44 L46,-44 L41,8 L29,8 Z".Soft(5), red, 4);
                p.Oval(35, 28, 9, 9, red, 4);
            },
            ["wrench"] = p =>
                p.Put(0, 0, 1, 42, q => q.Form("M-9,44 L-9,-8 C-28,-16 -28,-40 -10,-48 L-10,-26 L10,-26 L10,-48 C28,-40 28,-16 9,-8 L9,44 C6,50 -6,50 -9,44 Z".Soft(3), Hex("#B9C6D4"), 6)),
            ["bait"] = p =>
            {
                // The pink cord dips to y -2, and the rim drawn last covers -10 to 3, so the cord
                // seems to go into the tin and come out again.
                p.Cord(Hex("#F08A9A"), 9, -22, -14, -12, -34, 4, -26, 2, -8, 18, -2, 26, -22);
                p.Form("M-34,-4 L34,-4 L28,38 L-28,38 Z".Soft(7), Hex("#8FA3B5"), 7, q => q.Area(-50, 12, 100, 13, Cream));
                p.Box(-38, -10, 76, 13, 6, Hex("#B6C6D3"), 3);
            },
            ["fish"] = p => Fish(p, Hex("#5FA8D6")),
            ["boat"] = Boat,
            ["pencil"] = p => p.Put(0, 0, 1, 45, q =>
                {
                    // The pencil is drawn upright and turned 45 degrees as a whole by Put. The
                    // dark dot has radius 8, wider than the point there, and takes its shape from
                    // it.
                    q.Form("M-11,28 L0,48 L11,28 Z".Soft(3), Flax, 2, r => r.Dot(0, 46, 8, Plum));
                    q.Box(-11, -32, 22, 62, 2, Honey, 4, r => r.Area(-4, -40, 8, 80, Butter));
                    q.Box(-12, -46, 24, 17, 6, Rose, 3);
                }),
            ["book"] = p =>
            {
                p.Form(
                    "M0,-24 C-14,-36 -32,-34 -44,-30 L-44,28 C-32,24 -14,24 0,36 C14,24 32,24 44,28 L44,-30 C32,-34 14,-36 0,-24 Z".Soft(3),
                    Lagoon,
                    5
                );
                p.Form(
                    "M0,-20 C-12,-30 -26,-28 -36,-26 L-36,20 C-26,18 -12,18 0,28 C12,18 26,18 36,20 L36,-26 C26,-28 12,-30 0,-20 Z".Soft(2),
                    Cream,
                    4,
                    q =>
                    {
                        q.Line(Oat, 3, 0, -30, 0, 40);
                        q.Both(r =>
                        {
                            // Three lines of text at y -12, -1 and 10, each rising 4 towards the
                            // outer edge to follow the slope of the page.
                            for (int i = 0; i < 3; i++)
                                r.Line(Oat, 3.4f, 9, -12 + i * 11, 28, -16 + i * 11);
                        });
                    },
                    3.4f
                );
            },
            ["calendar"] = p =>
            {
                p.Box(-38, -32, 76, 74, 11, Cream, 6, q => q.Area(-50, -40, 100, 28, Persimmon));
                p.Both(q => q.Cord(Flax, 6, 18, -42, 18, -26));
                // Whole-number arithmetic lays six days in rows of three: i = 4 gives column 1 and
                // row 1, so x = -25 + 19 = -6 and y = -4 + 18 = 14. That is the one marked day.
                for (int i = 0; i < 6; i++)
                    p.Box(-25 + i % 3 * 19, -4 + i / 3 * 18, 12, 11, 3, i == 4 ? Lagoon : Oat, 0, null, 0);
            },
            ["trophy"] = p =>
            {
                p.Both(q => q.Cord(Honey, 6, 24, -28, 42, -26, 36, -4, 18, 2));
                p.Form("M-27,-38 L27,-38 C28,-4 16,10 8,14 L8,26 L-8,26 L-8,14 C-16,10 -28,-4 -27,-38 Z".Soft(4), Honey, 7);
                p.Paw(0, -17, .95f, Hex("#C9782B"));
                p.Box(-24, 24, 48, 18, 6, Teak, 4);
            },
            ["crown"] = p =>
            {
                p.Form("M-38,30 L-44,-22 L-20,2 L0,-36 L20,2 L44,-22 L38,30 Z".Soft(5), Honey, 7, q => q.Area(-50, 16, 100, 7, Hex("#D98A34")));
                p.Oval(0, -38, 6, 6, red, 2);
                p.Both(q => q.Oval(43, -24, 5, 5, Lagoon, 2));
                p.Oval(0, 6, 6, 7, red, 2, null, 3);
            },
            ["magnifier"] = p =>
            {
                p.Cord(Teak, 10, 16, 16, 36, 36);
                p.Oval(-8, -8, 31, 31, Honey, 4);
                p.Oval(-8, -8, 21, 21, Hex("#CDEEF2"), 0, q => q.Line(White, 7, -20, -4, -4, -20), 3.4f);
            },
            ["coconut"] = p =>
            {
                p.Oval(0, 4, 38, 38, Walnut, 8, q =>
                {
                    // The steps shrink from 18 at the bottom to 15 and then 12 at the top, so the
                    // five fibres fan out downwards.
                    for (int i = 0; i < 5; i++)
                        q.Line(Walnut.Dark(.25f), 3, -40 + i * 18, 36, -26 + i * 15, 4, -16 + i * 12, -30);
                });
                p.Oval(0, -14, 27, 16, Cream, 0, q => q.Flat(Shape.Oval(0, -11, 18, 9), Hex("#D8F0EE")), 4);
                p.Cord(Persimmon, 5, 6, -14, 16, -36, 28, -40);
            },
            ["soda"] = p => // a cup from the snack bar
            {
                // The straw goes in before the cup and its rim, which covers y -30 to -17 and so
                // hides the straw's foot at -20.
                p.Cord(Persimmon, 5, 6, -20, 10, -42, 24, -44);
                p.Form("M-26,-22 L26,-22 L19,42 L-19,42 Z".Soft(6), Hex("#7FCBE0"), 7, q => q.Area(-40, -2, 80, 18, Cream));
                p.Box(-31, -30, 62, 13, 6, Cream, 3);
                p.Paw(0, 8, .55f, Persimmon);
            },
        };

    /// <summary>
    /// Draws both padlocks; the caller's path alone decides whether it is open. The shackle goes
    /// first so that the body, from y -6 down, hides its feet. The closed path ends at y 0 on both
    /// sides, while the open one stops at -22 on the right, 16 above the body.
    /// </summary>
    static void Lock(Pen p, string shackle)
    {
        p.Cord(shackle, Flax, 8);
        p.Box(-31, -6, 62, 48, 13, Honey, 7);
        p.Flat(Shape.Union(Shape.Oval(0, 13, 7, 7), Shape.Round(-3, 13, 6, 16, 3)), Walnut.Dark(.3f));
    }

    /// <summary>
    /// Draws a fish facing left, with the shades of fins and scale marks derived from the one
    /// colour passed in, so a new kind needs only a new colour. Tail and fin come first because the
    /// body, reaching x 28, must cover their inner ends.
    /// </summary>
    public static void Fish(Pen p, SKColor scales)
    {
        p.Form("M22,0 L44,-24 L40,0 L44,24 Z".Soft(6), scales.Dark(.12f), 4);
        p.Form("M-6,-18 L16,-36 L18,-10 Z".Soft(5), scales.Dark(.12f), 3);
        p.Form("-44,2 -26,-20 2,-24 28,-4 28,4 2,26 -26,24", scales, 8, q =>
        {
            q.Flat("-40,18 -10,12 20,14 10,34 -30,34", Cream);
            // Three bent marks, 10 apart, starting at x -4, 6 and 16.
            for (int i = 0; i < 3; i++)
                q.Line(scales.Dark(.25f), 3, -4 + i * 10, -10, 2 + i * 10, 0, -4 + i * 10, 10);
        });
        p.Dot(-25, -3, 6, Cream);
        // The pupil sits 1 further left than the white, leaving 1 unit of white in front and 3
        // behind, which turns the gaze forward.
        p.Dot(-26, -3, 4, Plum);
    }
}
