/*
 * Maps names to drawings for the places and functions a button can open, in the same form as
 * Objects: a delegate that paints back to front on the Pen it is given. Most compose shapes
 * through the Pen, but the roulette and the map also paint straight on its Canvas with paints they
 * dispose themselves. Below the table stand routines that take their position or colour from the
 * caller or are used by name: Objects takes Cushion and Boat as they are, and WaveBand serves both
 * its wave and the water park here.
 */
using SkiaSharp;
using static Mewbay.Art.Pal;

namespace Mewbay.Art;

/// <summary>What the buttons of the resort open.</summary>
static partial class Icons
{
    static Dictionary<string, Action<Pen>> Places =>
        new()
        {
            ["facility"] = p =>
            {
                p.Box(-30, -40, 60, 56, 22, Lagoon, 7, q => q.Both(r => r.Dot(10, -16, 3.4f, Deep)));
                p.Box(-28, 4, 56, 24, 9, Lagoon.Light(.3f), 5);
                // Just the right-hand leg and armrest are given, and Both sees to the pair. The
                // armrest comes second and covers the top 4 units of the leg.
                p.Both(q =>
                {
                    q.Box(25, 30, 10, 14, 4, Walnut, 2);
                    q.Box(24, -8, 22, 42, 11, Lagoon.Light(.08f), 5);
                });
            },
            ["staff"] = p => p.Put(0, 14, .74f, q => Head.Whole(q, Cast.Look("massage/00"), Mood.Happy)),
            ["quest"] = p =>
            {
                p.Box(-33, -36, 66, 80, 11, Teak, 5);
                p.Box(-25, -26, 50, 62, 5, Cream, 4, null, 3);
                // Bar and knob are merged so that no outline runs between them; the knob reaches 7
                // units above the bar.
                p.Form(Shape.Union(Shape.Round(-17, -43, 34, 17, 7), Shape.Oval(0, -42, 8, 8)), Honey, 4);
                for (int i = 0; i < 3; i++)
                {
                    // Rows lie 15 apart, at y -9, 6 and 21. The first two ticks are coloured and
                    // the third is pale, so the list reads as two done and one to go.
                    p.Line(i < 2 ? Lagoon : Oat, 5.5f, -18, -9 + i * 15, -14, -5 + i * 15, -7, -13 + i * 15);
                    p.Line(Oat, 5.5f, 1, -9 + i * 15, 17, -9 + i * 15);
                }
            },
            ["menu"] = p => // the three bars are folded towels
            {
                // The towels are listed from the bottom up, and y falls by exactly their height of
                // 26 (14, -12, -38), so they touch without a gap. Change the height and these
                // values must follow.
                foreach (
                    var (x, y, w, color, stripe) in new[]
                    {
                        (-41, 14, 82, Lagoon, Cream),
                        (-37, -12, 74, Cream, Rose),
                        (-40, -38, 80, Persimmon, Cream),
                    }
                )
                {
                    // The stripe is 60 tall and starts 10 above the towel, far more than needed,
                    // so that it crosses the full height and is cut to the rounded shape.
                    p.Box(x, y, w, 26, 11, color, 5, q => q.Area(18, y - 10, 6, 60, stripe));
                    p.Line(Plum.A(.45f), 3.4f, -28, y + 14, -20, y + 9, -14, y + 14, -22, y + 17);
                }
            },
            ["promote"] = p => p.Put(0, 0, 1, -16, q =>
                {
                    q.Box(-14, 8, 15, 34, 6, Honey, 3);
                    q.Form(
                        "M-30,-14 L-8,-16 C8,-18 22,-28 30,-40 C36,-44 40,-40 40,-34 L40,30 C40,36 36,40 30,36 C22,24 8,16 -8,14 L-30,12 Z",
                        Persimmon,
                        8,
                        r => r.Area(-16, -60, 11, 120, Cream)
                    );
                    q.Box(-42, -15, 17, 28, 8, Cream, 4);
                    // The oval closes the wide end of the horn and the paler one inside it gives
                    // it depth, so both must follow the horn. All of it is drawn level and then
                    // tilted by Put.
                    q.Oval(38, -2, 9, 35, Ember, 0);
                    q.Flat(Shape.Oval(40, -2, 4, 20), Butter);
                }),
            ["boost"] = p =>
            {
                p.Oval(0, 2, 41, 41, Hex("#6F62B5"), 8);
                p.Form("M8,-46 L-24,8 L-4,8 L-10,44 L26,-12 L5,-12 L18,-46 Z".Soft(5), Butter, 6);
            },
            ["inbox"] = p =>
            {
                p.Box(-43, -29, 86, 60, 11, Cream, 6, q => q.Both(r => r.Line(Oat, 4, 44, 32, 10, 4)));
                // The flap covers the inner ends of the two seams, and the seal drawn next hides
                // the flap's tip, so these three steps must keep their order.
                p.Form("M-40,-26 L40,-26 L7,8 C3,12 -3,12 -7,8 Z".Soft(6), Linen, 4, null, 4);
                p.Oval(0, 8, 14, 14, Persimmon, 4, null, 4);
                p.Paw(0, 7, .62f, Cream);
            },
            ["gacha"] = p =>
            {
                // Points come in threes of x, y and width: the trunk narrows from 9 at the foot to
                // 6 at the crown.
                p.Form(Shape.Ribbon(-4, 42, 9, -2, 16, 7, 6, -8, 6), Teak, 4, q =>
                {
                    for (int i = 0; i < 4; i++)
                        q.Line(Walnut, 3, -20, 32 - i * 12, 20, 28 - i * 12);
                });
                // Each frond grows from its own (0,0), which At moves to the crown at (5,-13) and
                // turns there. The test for the lighter green compares the turn with the very same
                // literals, so changing -112 or -66 here without changing it there makes that
                // frond lose its tint.
                foreach (var (turn, size) in new[] { (-150f, 1f), (-32f, 1f), (-112f, .92f), (-66f, .9f), (172f, .86f), (8f, .86f) })
                    p.Form(
                        "M0,0 C10,-13 32,-13 42,4 C32,0 26,2 22,6 C16,0 8,4 0,0 Z".Path().At(5, -13, size, turn),
                        turn is -112f or -66f ? Leaf.Light(.12f) : Leaf,
                        4
                    );
                // The coconuts come last to cover the spot where the fronds meet.
                p.Oval(-6, -4, 10, 10, Walnut, 3);
                p.Oval(14, -3, 10, 10, Walnut.Light(.12f), 3);
            },
            ["roulette"] = p =>
            {
                p.Oval(0, 4, 41, 41, Cream, 0, q =>
                {
                    SKColor[] fields = [Persimmon, Butter, Lagoon, Cream, Rose, Sky];
                    // Six wedges of 60 degrees. Skia measures angles clockwise from the right, so
                    // taking off 90 starts the first at the top. The rectangle is centred on (0,4)
                    // like the wheel, but its radius of 60 exceeds the wheel's 41, so the wheel's
                    // edge does the trimming. Another number of fields needs a new count and a new
                    // angle.
                    for (int i = 0; i < 6; i++)
                        using (var fill = Ink.Fill(fields[i]))
                            q.Canvas.DrawArc(new(-60, -56, 60, 64), i * 60 - 90, 60, true, fill);
                });
                p.Ring(0, 4, 37, Honey, 6);
                p.Oval(0, 4, 11, 11, Honey, 4, null, 4);
                p.Form("M-10,-48 L10,-48 L0,-26 Z".Soft(4), Ember, 2);
            },
            ["map"] = p =>
            {
                p.Form("M-42,-26 L-14,-34 L14,-26 L42,-34 L42,28 L14,36 L-14,28 L-42,36 Z".Soft(5), Mist, 5, q =>
                {
                    q.Flat("-46,-10 -20,-16 -6,4 -18,22 -48,20", Butter);
                    // A faint tint over the middle panel, x -14 to 14, which makes the sheet look
                    // folded. It follows the land so that it darkens that too.
                    q.Flat("M-14,-40 L14,-30 L14,40 L-14,30 Z", Plum.A(.10f));
                    using var dashes = Ink.Stroke(Persimmon, 4);
                    dashes.PathEffect = SKPathEffect.CreateDash([7, 7], 0);
                    // The route is drawn on the Canvas itself because the dashes are set on the
                    // paint. It ends at (18,-4), under the pin that is drawn afterwards.
                    q.Canvas.DrawPath(Shape.Curve(-26, 10, -4, 16, 8, 2, 18, -4), dashes);
                });
                p.Form("M20,8 C8,-8 4,-16 4,-24 C4,-34 11,-41 20,-41 C29,-41 36,-34 36,-24 C36,-16 32,-8 20,8 Z", Persimmon, 4);
                p.Dot(20, -24, 6, Cream);
            },
            ["camera"] = p =>
            {
                p.Form(Shape.Union(Shape.Round(-42, -22, 84, 56, 13), Shape.Round(-18, -34, 36, 20, 8)), Rose, 6, q =>
                    q.Area(-50, -8, 100, 9, Cream)
                );
                p.Oval(0, 6, 20, 20, Cream, 3, null, 4);
                p.Oval(0, 6, 12, 12, Night, 0, null, 3);
                p.Dot(-4, 2, 4, Sky);
            },
            ["gear"] = p =>
            {
                // The wheel grows by union: a disc of radius 31 takes on eight teeth, each the
                // same upright block turned by a further 45 degrees. A block spans y -43 to -19,
                // so it stands 12 out of the disc and is rooted 12 deep in it. The axle hole is
                // cut from the finished shape.
                var wheel = Shape.Oval(0, 0, 31, 31);
                for (int i = 0; i < 8; i++)
                    wheel = Shape.Union(wheel, Shape.Round(-9, -43, 18, 24, 6).At(0, 0, 1, i * 45));
                p.Form(Shape.Cut(wheel, Shape.Oval(0, 0, 12, 12)), Hex("#A9A0C2"), 7);
            },
            ["shop"] = p => // a stall with a striped awning
            {
                p.Box(-34, -8, 68, 50, 6, Linen, 6, q => q.Area(-24, 12, 22, 40, Teak));
                p.Box(6, 8, 21, 18, 4, Sky, 0, null, 3.4f);
                p.Form(Hem.Scallop.Cloth(-42, -36, 84, 28, 12, 5), Persimmon, 5, q =>
                {
                    // Two cream stripes of 17 split the 84 wide awning into five bands of about
                    // equal width: they begin at x -25 and 8.5, and the red shows between and
                    // beside them.
                    q.Area(-25, -40, 17, 60, Cream);
                    q.Area(8.5f, -40, 17, 60, Cream);
                });
            },
            ["home"] = p =>
            {
                p.Form("M-30,-6 L30,-6 L30,40 L-30,40 Z".Soft(5), Linen, 6, q => q.Flat("M-11,44 L-11,16 C-11,4 11,4 11,16 L11,44 Z", Teak));
                // The roof comes after the walls to hide their top edge, and overhangs them by 15
                // on either side (45 against 30).
                p.Form("M0,-42 L45,-2 L36,6 L0,-22 L-36,6 L-45,-2 Z".Soft(6), Persimmon, 5);
                p.Form(Shape.Oval(0, -2, 6, 6), Honey, 2, null, 3);
            },
            ["salon"] = p => // a comb over a mirror
            {
                p.Oval(-4, -6, 33, 33, Rose, 5);
                p.Oval(-4, -6, 22, 22, Hex("#CDEEF2"), 0, q => q.Line(White.A(.8f), 7, -16, -6, 2, -24), 3.4f);
                p.Box(-10, 26, 12, 20, 6, Rose, 3);
                p.Put(24, 18, .9f, 24, q =>
                {
                    q.Form("M-8,-30 L8,-30 L8,28 L-8,28 Z".Soft(4), Honey, 3);
                    // The notches run from x 0 to the right edge at 8, so the left half stays
                    // whole as the comb's back.
                    for (int i = 0; i < 5; i++)
                        q.Line(Honey.Dark(.4f), 2.6f, 0, -20 + i * 10, 8, -20 + i * 10);
                });
            },
            ["waterpark"] = p =>
            {
                p.Cord(Teak, 5, 6, -30, -6, 20);
                p.Put(4, -12, 1, 12, q =>
                    q.Form(
                        "M-42,4 C-38,-22 -18,-32 0,-32 C18,-32 38,-22 42,4 C34,-4 26,-4 21,4 C14,-4 7,-4 0,4 C-7,-4 -14,-4 -21,4 C-26,-4 -34,-4 -42,4 Z",
                        Persimmon,
                        6,
                        r =>
                        {
                            // The lower edge meets at x -42, -21, 0, 21 and 42, which gives four
                            // panels. This fills the second and the next line the fourth, so the
                            // colours alternate.
                            r.Flat("M0,-34 C-16,-24 -21,-10 -21,8 L0,8 Z", Cream);
                            r.Flat("M0,-34 C34,-26 40,-10 42,8 L21,8 C21,-10 16,-24 0,-34 Z", Cream);
                        }
                    )
                );
                // The water goes last, to cover the foot of the pole at y 20.
                WaveBand(p, 16, Hex("#5FB9D2"));
            },
            ["dock"] = p =>
            {
                p.Cord("M0,-24 L0,36 M-16,-12 L16,-12", Hex("#5F86B8"), 8);
                p.Cord("M-34,8 C-32,28 -16,36 0,38 C16,36 32,28 34,8", Hex("#5F86B8"), 8);
                p.Both(q => q.Form("M24,14 L36,-6 L44,16 Z".Soft(3), Hex("#5F86B8"), 2));
                // The ring's hole ends at y -28 and the stem starts at -24, so the stem does not
                // show through it.
                p.Form(Shape.Cut(Shape.Oval(0, -32, 12, 12), Shape.Oval(0, -32, 4, 4)), Honey, 3);
            },
            ["collection"] = p => // a picture album
            {
                p.Put(0, 0, 1, -7, q =>
                {
                    q.Box(-36, -38, 72, 76, 9, Hex("#8E6BB0"), 6, r => r.Area(-40, -40, 13, 80, Hex("#6F4E93")));
                    q.Box(-16, -22, 42, 36, 5, Cream, 3, null, 3.4f);
                    q.Paw(5, -5, 1, Rose);
                });
            },
            ["tablet"] = p =>
            {
                p.Box(-30, -43, 60, 86, 11, Hex("#6C6590"), 6);
                p.Box(-22, -33, 44, 62, 4, Hex("#BFEAF0"), 0, q => q.Flat("M-24,32 L-6,-2 L6,14 L14,4 L28,32 Z", Lagoon), 3);
                p.Dot(0, 36, 3.4f, Cream);
            },
        };

    /// <summary>
    /// Draws the corner tassels first, so that the cushion covers their inner ends. It has the
    /// signature of a table entry and is used as one without a lambda.
    /// </summary>
    static void Cushion(Pen p)
    {
        p.Both(q => q.Form("M34,24 L47,20 L44,34 L36,42 Z".Soft(3), Honey, 2));
        p.Form(
            "M-38,-14 C-20,-6 20,-6 38,-14 C44,-16 45,-10 43,-4 C38,10 38,20 43,32 C45,39 42,42 36,40 C18,34 -18,34 -36,40 C-42,42 -45,39 -43,32 C-38,20 -38,10 -43,-4 C-45,-10 -44,-16 -38,-14 Z",
            Rose,
            8,
            q => q.Paw(0, 11, 1.5f, Cream)
        );
    }

    /// <summary>
    /// Draws a Z of 36 by 40 units times size, centred on (x, y) and tilted 8 degrees. The with
    /// expression sets Width on a copy of the pen, so the caller's own pen keeps its width.
    /// </summary>
    static void Zed(Pen p, float x, float y, float size) =>
        p.Put(x, y, size, 8, q => (q with { Width = 7 }).Cord("M-18,-20 L18,-20 L-18,20 L18,20", White, 12, Pal.Line(Deep)));

    /// <summary>
    /// Draws a band of water from x -44 to 44 whose crest swings around y and whose floor lies at y
    /// + 32: 34 for the wave icon, 48 for the water park. The path is text, so it must be formatted
    /// invariantly; in a culture with a decimal comma 2.5 would become "2,5" and read as two
    /// numbers.
    /// </summary>
    static void WaveBand(Pen p, float y, SKColor water) =>
        p.Form(
            FormattableString
                .Invariant(
                    $"M-44,{y + 4} C-36,{y - 10} -26,{y - 10} -18,{y + 4} C-10,{y + 14} -4,{y - 10} 6,{y - 6} C16,{y - 2} 16,{y + 10} 26,{y + 2} C34,{y - 6} 40,{y - 4} 44,{y + 2} L44,{y + 32} L-44,{y + 32} Z"
                )
                .Soft(4),
            water,
            5,
            q => q.Line(White.A(.8f), 4, -30, y + 20, -16, y + 14, 0, y + 20, 16, y + 14, 30, y + 20)
        );

    /// <summary>
    /// Draws the mast first and the hull last, so the hull, from y 10 down, hides the mast's foot
    /// at 16. The sails end at y 4 and stay clear of it.
    /// </summary>
    static void Boat(Pen p)
    {
        p.Cord(Walnut, 4, -2, -42, -2, 16);
        p.Form("M4,-38 C24,-28 34,-10 34,4 L4,4 Z".Soft(4), Cream, 6, q => q.Area(0, -14, 50, 8, Persimmon));
        p.Form("M-8,-26 C-20,-18 -28,-6 -30,4 L-8,4 Z".Soft(4), Butter, 5);
        p.Form("M-42,10 L42,10 C40,28 28,38 14,38 L-16,38 C-30,38 -40,26 -42,10 Z".Soft(5), Ember, 6, q => q.Area(-50, 14, 100, 6, Cream));
    }
}
