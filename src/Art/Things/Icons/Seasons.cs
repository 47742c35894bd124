/*
 * Holds two more tables of named drawings, Seasons for weather and feasts and Trash for litter,
 * both rebuilt on each read and painted back to front like the others. Much of the work is
 * repetition: one ray, arm or petal is described upright and Put turns it round the centre. Flower
 * does this for a colour chosen by its caller, while the pumpkin is passed on to Emblems with a
 * thinner pen width set on a copy. Where pieces should share a single outline, they are merged
 * into one shape before being drawn.
 */
using SkiaSharp;
using static Mewbay.Art.Pal;

namespace Mewbay.Art;

/// <summary>Weather and feasts, and what lies on the floor for want of a broom.</summary>
static partial class Icons
{
    static Dictionary<string, Action<Pen>> Seasons =>
        new()
        {
            ["sun"] = p =>
            {
                // Eight rays at steps of 45 degrees make the full circle, so the count and the
                // angle must change together.
                for (int i = 0; i < 8; i++)
                    p.Put(0, 0, 1, i * 45, q => q.Form("M-8,-30 L0,-47 L8,-30 Z".Soft(4), Persimmon, 2));
                p.Oval(0, 0, 29, 29, Honey, 7);
                p.Both(q => q.Dot(9, -3, 3.4f, Plum));
                p.Line(Plum, 3.4f, -5, 6, 0, 10, 5, 6);
            },
            ["moon"] = p =>
            {
                // A disc of radius 40 loses a smaller one set up and to the right, which leaves a
                // crescent. The star at (20,-12) sits in the gap, close to the centre of the part
                // cut away.
                p.Form(Shape.Cut(Shape.Oval(-4, 0, 40, 40), Shape.Oval(16, -11, 32, 32)).Soft(3), Butter, 7);
                p.Form(Shape.SoftStar(20, -12, 13), Honey, 3, null, 3.6f);
            },
            ["snowflake"] = p =>
            {
                const string Arm = "M0,0 L0,-36 M-10,-32 L0,-22 L10,-32";
                // The colours form the outer loop so that all six wide arms are down before the
                // first narrow one. Swap the loops and the dark edge of a later arm would cross
                // the pale middle of those before it. Widths 19 and 9 leave an edge of 5 on either
                // side.
                foreach (var (color, width) in new[] { (Pal.Line(Hex("#8CCBE8")), 19f), (Hex("#BFE8FA"), 9f) })
                    for (int i = 0; i < 6; i++)
                        p.Put(0, 0, 1, i * 60, q => q.Edge(Arm, color, width));
            },
            ["pumpkin"] = p => p.Put(0, 5, 1.62f, q => Emblems.Draw(q with { Width = 3.1f }, "pumpkin")),
            ["tree"] = p =>
            {
                p.Box(-8, 26, 16, 18, 4, Teak, 3);
                // Three triangles, each 44 tall and drawn from the bottom up, so a higher one
                // overlaps the one below: the middle tier ends at y 12, while the lowest begins at
                // -14. w is half the width of the base.
                foreach (var (y, w) in new[] { (8f, 38f), (-10f, 30f), (-28f, 21f) })
                    p.Form(Shape.Poly(0, y - 22, w, y + 22, -w, y + 22).Soft(7), Hex("#4F9A63"), 5);
                foreach (var (x, y, color) in new[] { (-14f, 20f, red), (12f, 4f, Honey), (-8f, -10f, Sky), (17f, 22f, Honey) })
                    p.Dot(x, y, 4.6f, color);
                p.Form(Shape.SoftStar(0, -40, 10), Honey, 2, null, 3.4f);
            },
            ["cake"] = p =>
            {
                // The candle comes first, as its foot at y -18 has to vanish under the top edge of
                // the icing.
                p.Cord(Sky, 5, 0, -28, 0, -18);
                p.Form("0,-46 6,-36 0,-29 -6,-36", Honey, 2, null, 3.4f);
                p.Box(-38, 6, 76, 34, 8, Hex("#F6C98C"), 6, q => q.Area(-50, 22, 100, 7, Rose));
                p.Form(Hem.Drip.Cloth(-38, -18, 76, 28, 11, 6), Cream, 5);
                p.Both(q => q.Oval(22, -20, 7, 7, red, 3, null, 4));
            },
            ["lantern"] = p =>
            {
                p.Line(Walnut, 4, 0, -48, 0, -34);
                p.Form("-16,-32 16,-32 36,0 18,32 -18,32 -36,0", Hex("#FFE0A0"), 7, q =>
                {
                    // Ribs at y -16, 0 and 16, each 4 lower in the middle, which makes the flat
                    // hexagon look round.
                    for (int i = -1; i < 2; i++)
                        q.Line(Hex("#E9A65C"), 3.4f, -44, i * 16, 0, i * 16 + 4, 44, i * 16);
                });
                p.Box(-17, -38, 34, 11, 4, Persimmon, 2);
                p.Box(-15, 28, 30, 10, 4, Persimmon, 2);
                p.Line(Persimmon, 5, 0, 38, 0, 48);
            },
            ["leaf"] = p =>
                p.Form("M-34,38 C-44,-6 -16,-40 38,-40 C42,10 10,42 -26,28 Z".Soft(4), Leaf, 8, q => q.Line(Moss, 4, -36, 40, -8, 4, 26, -28)),
            ["flower"] = p => Flower(p, Rose.Light(.1f)),
        };

    /// <summary>In the order of the trash that the sea breeze brings in; the sixth is worth a report.</summary>
    static Dictionary<string, Action<Pen>> Trash =>
        new()
        {
            ["bone"] = p => p.Put(0, 0, 1, -20, q =>
                {
                    var ribs = Shape.Ribbon(-28, 0, 4, 20, 0, 4);
                    // Four ribs, 10 apart, each bowed 3 units towards the head and longer than the
                    // last: i = 0 reaches 13 above and below the spine, i = 3 reaches 19. Joining
                    // them to the spine and tail gives the skeleton one outline with no lines
                    // across the joints.
                    for (int i = 0; i < 4; i++)
                        ribs = Shape.Union(
                            ribs,
                            Shape.Ribbon(-16 + i * 10, -13 - i * 2, 3.2f, -13 + i * 10, 0, 3.2f, -16 + i * 10, 13 + i * 2, 3.2f)
                        );
                    ribs = Shape.Union(ribs, "M-26,0 L-44,-15 L-39,0 L-44,15 Z".Soft(4));
                    q.Form(ribs, Cream, 3);
                    // The head starts at x 18 and covers the end of the spine at 20.
                    q.Form("M18,-18 C34,-18 44,-8 46,0 C44,8 34,18 18,18 Z".Soft(5), Cream, 4);
                    q.Dot(30, -4, 3.6f, Plum);
                }),
            ["paper"] = p => p.Form("M-36,-6 L-20,-32 L4,-28 L24,-34 L40,-8 L32,20 L8,36 L-24,30 L-40,12 Z".Soft(6), Hex("#EFE8F2"), 8, q =>
                {
                    q.Line(Lilac, 3.4f, -24, -14, -2, -2, 22, -18);
                    // Starts at (-2,-2), the middle point of the crease above, so the folds meet
                    // there.
                    q.Line(Lilac, 3.4f, -2, -2, -10, 24);
                    q.Line(Lilac, 3.4f, 4, 8, 22, 6);
                }),
            ["can"] = p => p.Put(0, 2, 1, 24, q =>
                {
                    q.Form("M-24,-30 L24,-30 L26,-8 L18,6 L26,20 L24,34 L-24,34 L-26,8 L-20,-6 Z".Soft(6), Hex("#E98A6A"), 8, r =>
                    {
                        r.Form("-12,4 0,-4 12,4 18,-2 18,12 12,7 0,14 -12,8", Cream, 0, null, 0);
                        r.Area(-40, -22, 80, 5, Cream);
                    });
                    // The lid follows the body to cover its straight top edge at y -30.
                    q.Oval(0, -30, 24, 8, Hex("#CCD3DE"), 3);
                    q.Form("M-6,-30 C-16,-52 14,-54 10,-32 Z".Soft(3), Hex("#E3E8EF"), 3);
                }),
            ["peel"] = p =>
            {
                p.Form(
                    "M-4,-30 C8,-34 14,-22 14,-12 C30,-6 42,10 40,28 C30,26 20,16 12,6 C12,20 4,34 -8,38 C-14,26 -10,14 -6,4 C-18,10 -34,10 -42,0 C-34,-12 -18,-16 -6,-14 Z",
                    Hex("#FBD24E"),
                    7,
                    q =>
                    {
                        q.Line(Hex("#FFF3B8"), 6, 10, -4, 24, 8, 36, 26);
                        q.Line(Hex("#FFF3B8"), 6, -2, 2, 0, 16, -6, 34);
                    }
                );
                p.Form("M-5,-30 L4,-32 L5,-42 L-3,-41 Z".Soft(2), Walnut, 1);
            },
            ["toy"] = p => // a wound-up mouse that lost its wheel
            {
                // The tail goes first so that its root at (30,14) is hidden by the body.
                p.Cord(Rose, 4, 30, 14, 46, 4, 40, -16);
                p.Form("M-42,16 C-38,-6 -18,-22 6,-20 C28,-18 38,0 36,20 L-38,20 Z".Soft(5), Hex("#A9B4C4"), 7);
                p.Oval(-14, -18, 12, 12, Hex("#C5CDD9"), 4, q => q.Dot(-13, -17, 6, Blush));
                p.Oval(-12, 24, 10, 10, Honey, 3, null, 4);
                p.Put(12, -26, 1, 16, q => q.Edge("M0,8 L0,-6 M-10,-14 C-10,-4 10,-4 10,-14 C10,-22 -10,-22 -10,-14", Honey.Dark(.45f), 5));
                p.Dot(-30, 2, 3.4f, Plum);
                p.Oval(-43, 14, 5, 5, Rose, 1, null, 3.4f);
                // The loose wheel lies at (24,32), clear of the one still in place. Scaled by .8,
                // its radius of 11 comes to 8.8, a little less than the other's 10.
                p.Put(24, 32, .8f, 30, q => q.Oval(0, 0, 11, 11, Honey, 3, null, 5));
            },
            ["wrapper"] = p => p.Put(0, 0, 1, -18, q =>
                {
                    // The twisted ends start at x 18, inside the sweet's radius of 25, and are
                    // drawn first so that it covers where they join.
                    q.Both(r => r.Form("M18,-2 L46,-24 L40,-4 L48,4 L38,8 L44,26 L18,6 Z".Soft(4), Hex("#F7A8BC"), 4));
                    q.Oval(0, 1, 25, 22, Hex("#E65C84"), 7, r =>
                    {
                        r.Flat("M-30,0 C-10,-10 -4,-30 10,-34 L22,-28 C6,-18 0,0 -22,14 Z", Cream);
                        r.Flat("M2,26 C10,10 18,2 34,-2 L34,18 Z", Cream);
                    });
                }),
        };

    /// <summary>
    /// Draws five petals, 72 degrees apart, and then the centre, whose radius of 11 hides their
    /// inner tips 4 units from the middle. Petals overlap in drawing order, so the last one lies
    /// over both its neighbours.
    /// </summary>
    static void Flower(Pen p, SKColor petals)
    {
        for (int i = 0; i < 5; i++)
            p.Put(0, 0, 1, i * 72, q => q.Form("M0,-4 C-20,-14 -18,-44 0,-44 C18,-44 20,-14 0,-4 Z", petals, 5));
        p.Oval(0, 0, 11, 11, Honey, 4, null, 4);
    }
}
