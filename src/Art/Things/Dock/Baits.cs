/*
 * Holds ten small drawings of bait, each a lambda that paints around 0, 0 with the Pen it is
 * given. Icons.Numbered turns the array into a family in which the place in the array decides the
 * number, so the first is "bait/01". Each lambda stands alone and paints from back to front.
 */
using SkiaSharp;
using static Mewbay.Art.Pal;

namespace Mewbay.Art;

/// <summary>What the fish of the bay bite on, "bait/01" to "bait/10".</summary>
static class Baits
{
    /// <summary>
    /// Add new baits at the end: one put in between would shift the numbers of those after it.
    /// </summary>
    static readonly Action<Pen>[] all =
    [
        p => // bread crumbs
        {
            p.Form("M0,34 L-30,34 L-30,0 C-50,-34 50,-34 30,0 L30,34 Z".Soft(6), Hex("#C98A4E"), 7);
            // The crumb is the crust's outline drawn 7 units further in, which leaves the crust as
            // a border.
            p.Flat("M0,27 L-23,27 L-23,-2 C-38,-26 38,-26 23,-2 L23,27 Z".Soft(5), Hex("#F6DDB0"));
            foreach (var (x, y, r) in new[] { (-38f, 36f, 7f), (36f, 38f, 8f), (44f, 18f, 5f) })
                p.Oval(x, y, r, r * .9f, Hex("#E6B978"), 2, null, 3.6f);
        },
        p => // shrimps
        {
            foreach (var (x, y, size) in new[] { (-12f, -10f, .9f), (14f, 20f, .7f) })
                p.Put(x, y, size, q =>
                {
                    q.Cord("M-26,10 C-30,-24 20,-34 26,-4 C28,10 18,18 10,16", Hex("#F79A86"), 15);
                    q.Line(Hex("#D9685C"), 3, -14, -14, -6, -4);
                    q.Line(Hex("#D9685C"), 3, 4, -24, 6, -10);
                    q.Dot(-27, 4, 3.4f, Plum);
                });
        },
        p =>
            p.Form("M-28,34 C-40,-6 -24,-36 0,-36 C24,-36 40,-6 28,34 Z".Soft(9), Hex("#A9DE8C"), 8, q =>
                q.Line(Rose, 8, -12, 18, 2, 4, -8, -8, 8, -20)
            ), // worm jelly
        p => // corn
            p.Put(0, 0, 1, 24, q =>
            {
                q.Form("-18,-24 0,-44 18,-24 18,16 0,36 -18,16", Honey, 7, r =>
                    r.Spots("-8,-24 8,-24 -8,-8 8,-8 -8,8 8,8 0,-16 0,0 0,16", 5, 5, Butter)
                );
                q.Both(r => r.Form("M2,42 C30,34 34,4 24,-10 C16,6 6,20 2,42 Z", Leaf, 4));
            }),
        p => // glitter spoon
        {
            // A ring is a bare stroke, so its outline is made by hand: a line colour 9 wide, then
            // the metal 4 wide on top, which leaves 2.5 on either side.
            p.Ring(0, -36, 7, Pal.Line(Hex("#C9D3DE")), 9);
            p.Ring(0, -36, 7, Hex("#DDE5EC"), 4);
            p.Form("0,-28 18,-8 16,20 0,34 -16,20 -18,-8", Hex("#BFE3F0"), 8, q => q.Spots("-5,-6 6,4 -4,16", 3.4f, 3.4f, Rose));
            p.Cord("M0,34 C0,50 18,48 16,36", Hex("#B6C0CE"), 4);
            p.Form(Shape.Star(24, -22, 13, .3f, 4), White, 0, null, 2.6f);
        },
        p =>
            p.Form("M-40,20 L-34,-10 L30,-30 C40,-20 42,0 40,24 Z".Soft(6), Honey, 7, q =>
                q.Spots("-14,4 8,-8 14,12 -24,14 28,0", 6, 6, Hex("#D9952F"))
            ), // cheese
        p => // squid rings
        {
            // The small oval is cut out of the big one and not painted over it, so where rings
            // overlap, the one behind shows through the hole.
            foreach (var (x, y, color) in new[] { (-14f, -12f, Cream), (16f, -4f, Blush), (-4f, 20f, Cream) })
                p.Form(Shape.Cut(Shape.Oval(x, y, 22, 20), Shape.Oval(x, y, 9, 8)), color, 5);
        },
        p => // herring cake
        {
            p.Form("M-38,0 L38,0 L32,34 L-32,34 Z".Soft(7), Hex("#E9C08A"), 7);
            // The copy of the pen changes the line width for the fish alone.
            p.Put(0, -12, .62f, -12, q => Icons.Fish(q with { Width = 7 }, Hex("#7FC0C8")));
        },
        p => // music box
        {
            // The crank goes first, so that the box, which ends at x = 36, covers its start at 34.
            p.Cord("M34,10 L46,10 L46,-4", Honey, 5);
            p.Box(-36, -8, 72, 44, 8, Berry, 7, q => q.Area(-40, 10, 80, 6, Honey));
            p.Put(0, -24, .52f, q => Icons.Draw(q.Canvas, "music", 0, 0, 100));
        },
        p => // secret mix
        {
            p.Form("-10,-20 10,-20 34,10 24,38 0,42 -24,38 -34,10", Hex("#8E6BB0"), 8);
            p.Form("M-8,-20 L-20,-42 L-4,-36 L4,-46 L10,-36 L22,-40 L8,-20 Z".Soft(5), Hex("#8E6BB0"), 4);
            // The band runs from -24 to -15 and hides the seam at -20, where the sack meets its
            // top.
            p.Box(-14, -24, 28, 9, 4, Honey, 2);
            p.Edge("M-8,5 C-8,-6 9,-6 9,5 C9,12 0,11 0,18", Cream, 6);
            p.Dot(0, 28, 3.6f, Cream);
        },
    ];

    /// <summary>
    /// Has to stay below the array: static fields are set in the order of the text, and above it
    /// Numbered would be handed null.
    /// </summary>
    public static readonly Family Family = Icons.Numbered("bait", all);
}
