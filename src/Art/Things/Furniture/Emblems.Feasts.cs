/*
 * Holds the festive and playful half of the emblem table, as drawing actions keyed by name. An
 * action draws around the origin, about 60 units wide, and leaves position and size to its caller.
 * Parts are painted back to front, so the order of calls decides what hides what. Symmetrical
 * parts are written for the right side only and repeated by Both, and details passed to Form as a
 * callback may overrun the shape, because they count on Form to keep them inside it.
 */
using SkiaSharp;
using static Mewbay.Art.Pal;

namespace Mewbay.Art;

static partial class Emblems
{
    /// <summary>
    /// Builds a new dictionary on each read; the merged table reads it once. A name used here must
    /// not occur in Nature, or the merge throws.
    /// </summary>
    static Dictionary<string, Action<Pen>> Feasts =>
        new()
        {
            ["bow"] = p =>
            {
                p.Both(q => q.Form("M2,4 L14,26 L24,18 Z".Soft(4), Hex("#7BA2D0"), 3));
                p.Both(q => q.Form("M0,0 C10,-20 28,-22 29,-8 C30,8 14,12 0,4 Z", Hex("#9CC0E4"), 5));
                // The knot comes last to cover the point at x = 0 where the mirrored loops meet.
                p.Oval(0, 0, 7, 8, Cream, 2);
            },
            ["teapot"] = p =>
            {
                // Handle and spout go down before the body, which hides their inner ends: the
                // handle starts at x = 18, where the body reaches about 20.
                p.Cord(Hex("#6E8F4E"), 5, 18, 0, 32, -4, 28, 12, 17, 14);
                p.Form("M-18,2 L-32,-10 L-25,-14 L-14,-6 Z".Soft(3), Hex("#7F9F58"), 2);
                // The stripe is 60 wide and the body 44 at most, so the overhang depends on Form
                // confining it.
                p.Form("-22,2 -12,-12 12,-12 22,2 16,20 -16,20", Hex("#8FB268"), 5, q => q.Area(-30, 6, 60, 4, Cream));
                p.Oval(0, -14, 11, 5, Hex("#7F9F58"), 2);
                p.Oval(0, -21, 4, 4, Cream, 1);
            },
            ["pumpkin"] = p =>
            {
                p.Form(Shape.Ribbon(0, -16, 4, 4, -27, 4), Moss, 1);
                // Joining the lobes and ears first gives one outline around the whole; separate
                // forms would show edges where they overlap.
                p.Form(
                    Shape.Union(
                        Shape.Oval(-12, 2, 15, 18),
                        Shape.Oval(12, 2, 15, 18),
                        Shape.Oval(0, 2, 14, 20),
                        "M-25,-6 L-23,-25 L-8,-14 Z".Soft(4),
                        "M25,-6 L23,-25 L8,-14 Z".Soft(4)
                    ),
                    Hex("#F08A3C"),
                    5,
                    q => q.Both(r => r.Line(Hex("#C56743"), 2.4f, 7, -18, 11, 2, 7, 20))
                );
                p.Both(q => q.Flat("M5,0 L14,0 L10,-8 Z".Soft(2), Hex("#FFE08A")));
                p.Line(Hex("#FFE08A"), 3.2f, -9, 8, -4, 12, 0, 8, 4, 12, 9, 8);
            },
            ["ghost"] = p =>
            {
                p.Form(
                    "M0,-28 C18,-28 22,-12 22,2 C22,12 30,20 24,26 C18,28 16,20 9,26 C4,30 -4,30 -9,26 C-16,20 -18,28 -24,26 C-30,20 -22,12 -22,2 C-22,-12 -18,-28 0,-28 Z",
                    Hex("#FBF8FF"),
                    6
                );
                p.Both(q =>
                {
                    q.Flat(Shape.Oval(8, -8, 3.4f, 4.6f), Plum);
                    q.Flat(Shape.Oval(14, 0, 4, 2.6f), Rose);
                });
                p.Flat(Shape.Oval(0, 2, 4, 5), Plum);
            },
            ["hat"] = p =>
            {
                p.Form("M-30,18 C-20,10 20,10 30,18 C24,28 -24,28 -30,18 Z", Hex("#5B4E7A"), 4);
                p.Form("M-17,16 C-14,-6 -8,-18 14,-30 C12,-22 10,-20 14,-12 C16,-4 17,6 17,16 C8,20 -8,20 -17,16 Z".Soft(4), Hex("#6C5D90"), 5, q =>
                    q.Area(-30, 5, 60, 8, Hex("#A6C95B"))
                );
                // The buckle runs from y = 5 to 15 and the band from 5 to 13, so it hangs 2 below
                // the band.
                p.Box(-6, 5, 12, 10, 3, Honey, 1, null, 2.6f);
            },
            ["holly"] = p =>
            {
                p.Both(q =>
                    q.Form(
                        "M0,0 L6,-9 L11,-5 L17,-13 L21,-7 L30,-8 L26,0 L30,7 L21,7 L17,12 L11,6 L6,8 Z".Soft(3).At(0, 0, 1, -14),
                        Hex("#3F8F68"),
                        3
                    )
                );
                // Berries of radius 7 sit 12 or less apart, so they overlap. The top one is last
                // in the list and lies over the other two.
                foreach (var (x, y) in new[] { (-6f, 3f), (6f, 3f), (0f, -6f) })
                    p.Oval(x, y, 7, 7, Hex("#E5484D"), 3, null, 3);
            },
            ["teddy"] = p =>
            {
                p.Form(Shape.Union(Shape.Oval(0, 3, 25, 22), Shape.Oval(-18, -16, 10, 10), Shape.Oval(18, -16, 10, 10)), Hex("#D59A62"), 5);
                p.Both(q =>
                {
                    q.Dot(18, -16, 5, Hex("#F6D2A4"));
                    q.Dot(10, -1, 3, Plum);
                });
                p.Flat(Shape.Oval(0, 10, 11, 8.4f), Hex("#F9E2C0"));
                p.Flat(Shape.Oval(0, 6, 4, 3), Plum);
                p.Line(Plum, 2.4f, -5, 11, 0, 14, 5, 11);
            },
            ["watch"] = p => // always a little late for tea
            {
                // A ring 8 thick under one 3 thick leaves 2.5 of line colour on either side. Its
                // lowest point, -20, meets the top of the case.
                p.Ring(0, -25, 5, Pal.Line(Honey), 8);
                p.Ring(0, -25, 5, Honey, 3);
                p.Oval(0, 3, 23, 23, Honey, 4);
                p.Flat(Shape.Oval(0, 3, 17, 17), Cream);
                p.Flat("M0,14 C-13,5 -12,-6 -6,-6 C-2,-6 0,-3 0,-1 C0,-3 2,-6 6,-6 C12,-6 13,5 0,14 Z", Hex("#E56A8C"));
                // The hand pointing up is 12 long and the one pointing right is 9, so the watch
                // reads three o'clock.
                p.Line(Plum, 2.8f, 0, 3, 0, -9);
                p.Line(Plum, 2.8f, 0, 3, 9, 3);
            },
            ["cake"] = p =>
            {
                p.Cord(Sky, 3, 0, -18, 0, -12);
                p.Form("0,-31 4,-25 0,-20 -4,-25", Honey, 1, null, 2.4f);
                p.Box(-26, 4, 52, 22, 5, Hex("#F6C98C"), 4, q => q.Area(-30, 14, 60, 4, Hex("#F58FA8")));
                // The icing starts at y = -12, where the candle ends, and reaches past the cake's
                // top at 4, so it covers both joins. Drawing it earlier would expose them.
                p.Form(Hem.Drip.Cloth(-25, -12, 50, 18, 7, 6), Hex("#FFFAF2"), 4);
                p.Both(q => q.Oval(15, -13, 4.4f, 4.4f, Hex("#E8505B"), 1, null, 2.6f));
            },
            ["bunny"] = p =>
            {
                p.Form(
                    Shape.Union(Shape.Oval(0, 9, 23, 18), Shape.Oval(-10, -14, 7, 17).At(0, 0, 1, -6), Shape.Oval(10, -14, 7, 17).At(0, 0, 1, 6)),
                    Hex("#5E5472"),
                    5
                );
                p.Both(q =>
                {
                    // Uses the same turn of 6 about the origin as the right ear above, which keeps
                    // the lining centred in it. Change the two together.
                    q.Flat(Shape.Oval(10, -14, 3, 11).At(0, 0, 1, 6), Hex("#F3A9C4"));
                    q.Dot(9, 7, 3.6f, Hex("#FFE38C"));
                    q.Dot(9, 7, 1.8f, Plum);
                });
                p.Flat(Shape.Oval(0, 13, 3, 2.2f), Hex("#F3A9C4"));
            },
            ["crown"] = p => p.Put(0, 0, .62f, q => Icons.Draw(q.Canvas, "crown", 0, 0, 100)),
            ["lantern"] = p => p.Put(0, 0, .62f, q => Icons.Draw(q.Canvas, "lantern", 0, 0, 100)),
            ["balloon"] = p =>
            {
                p.Line(Plum, 2.4f, 0, 14, 4, 22, -2, 30);
                p.Form("M0,-30 C20,-30 26,-10 18,4 C12,13 4,16 0,16 C-4,16 -12,13 -18,4 C-26,-10 -20,-30 0,-30 Z", Hex("#EE6A5E"), 6, q =>
                {
                    // The stripe spans y = -34 to 18 and the balloon -30 to 16, so Form trims it
                    // at both ends.
                    q.Flat(Shape.Oval(0, -8, 7, 26), Cream);
                });
                p.Form("M0,14 L5,20 L-5,20 Z".Soft(1), Hex("#EE6A5E"), 1, null, 2.6f);
            },
            ["rainbow"] = p =>
            {
                // Bands come from overpainting: edges at 29, 23 and 17 leave 6 units of each
                // colour, and the arch's own hole at 11 ends the last one. The inner fills have no
                // hole, so they rely on Form to keep the middle open.
                p.Form("M-29,16 C-29,-28 29,-28 29,16 L11,16 C11,-2 -11,-2 -11,16 Z", Hex("#F58A8A"), 0, q =>
                {
                    q.Flat("M-23,16 C-23,-20 23,-20 23,16 L-23,16 Z", Honey);
                    q.Flat("M-17,16 C-17,-11 17,-11 17,16 L-17,16 Z", Hex("#8CCBE0"));
                });
                p.Both(q => q.Form(Shape.Union(Shape.Round(8, 12, 24, 12, 6), Shape.Oval(18, 12, 8, 8)), White, 3, null, 2.8f));
            },
        };
}
