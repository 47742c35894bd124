/*
 * Merges two groups of named drawing actions into one table and offers it in two ways: as a
 * furniture family that fits an emblem into a given cell, and as Draw calls that place one on
 * another piece. The figures are drawn around the origin, and Pen.Put supplies position, scale and
 * turn. Some borrow an icon drawn at 100 and shrink it to about 60 to match the rest.
 */
using SkiaSharp;
using static Mewbay.Art.Pal;

namespace Mewbay.Art;

/// <summary>The small figure that every theme puts on its pieces: 60 wide around the origin.</summary>
static partial class Emblems
{
    /// <summary>
    /// Nature and Feasts are properties, not fields, so this does not depend on the order in which
    /// the partial class sets its fields. ToDictionary throws on a repeated name, which would make
    /// the class fail to load. Keep it above Family, which reads the keys at once.
    /// </summary>
    static readonly Dictionary<string, Action<Pen>> all = new[] { Nature, Feasts }
        .SelectMany(group => group)
        .ToDictionary(emblem => emblem.Key, emblem => emblem.Value);

    public static readonly Family Family = new("emblem", [.. all.Keys], (c, name, w, h) =>
    {
        // An unknown name draws nothing here, whereas both Draw methods throw
        // KeyNotFoundException.
        if (all.TryGetValue(name, out var draw))
            new Pen(c).Put(w / 2, h / 2, Math.Min(w, h) / 70, draw);
    });

    /// <summary>
    /// Draws at the pen's own origin and scale, with no placing.
    /// </summary>
    public static void Draw(Pen p, string name) => all[name](p);

    /// <summary>
    /// The size is a factor, not a width: .95 makes the figure about 57 wide.
    /// </summary>
    public static void Draw(Pen p, string name, float x, float y, float size, float turn = 0) => p.Put(x, y, size, turn, all[name]);

    static Dictionary<string, Action<Pen>> Nature =>
        new()
        {
            ["sprig"] = p =>
            {
                // The upright leaf is last and larger, so it overlaps the two side leaves, and
                // turn == 0 also picks it out for the lighter colour.
                foreach (var (turn, size) in new[] { (-62f, .95f), (62f, .95f), (0f, 1.1f) })
                    p.Form("M0,4 C-11,-4 -10,-20 0,-28 C10,-20 11,-4 0,4 Z".Path().At(0, 8, size, turn), turn == 0 ? Leaf.Light(.15f) : Leaf, 4);
                p.Oval(0, 8, 6, 6, Persimmon, 2);
            },
            ["lemon"] = p =>
            {
                p.Form("M0,-24 C10,-24 12,-34 26,-32 C24,-20 14,-16 2,-20 Z", Leaf, 3);
                p.Oval(0, 3, 24, 24, Hex("#F7C83A"), 4);
                p.Flat(Shape.Oval(0, 3, 18.5f, 18.5f), Hex("#FFF6C8"));
                // Six segments at 60 degrees fill the circle. Their tips start 3 from the centre,
                // which leaves pale flesh between them.
                for (int i = 0; i < 6; i++)
                    p.Flat("M0,-3 C-6,-8 -6,-16 0,-16 C6,-16 6,-8 0,-3 Z".Path().At(0, 3, 1, i * 60), Hex("#FBD850"));
            },
            ["shell"] = p => p.Put(0, 0, .6f, q => Icons.Draw(q.Canvas, "shell", 0, 0, 100)),
            ["blossom"] = p =>
            {
                for (int i = 0; i < 5; i++)
                    p.Put(0, 2, 1, i * 72, q => q.Form("M0,-3 C-15,-9 -14,-28 -5,-28 L0,-23 L5,-28 C14,-28 15,-9 0,-3 Z", Hex("#FFC4D2"), 3));
                // Radius 6 hides the petal tips, which stop 3 from the centre.
                p.Oval(0, 2, 6, 6, Honey, 2, null, 2.6f);
            },
            ["bee"] = p =>
            {
                // Wings come before the body so that it covers their roots.
                p.Both(q => q.Form("M2,-8 C6,-30 30,-30 26,-14 C22,-4 8,-4 2,-8 Z", Hex("#E4F4F6"), 3, null, 2.8f));
                p.Oval(0, 6, 17, 19, Hex("#FBC53C"), 5, q =>
                {
                    q.Area(-30, 1, 60, 6, Plum);
                    q.Area(-30, 13, 60, 6, Plum);
                });
                p.Both(q => q.Dot(6, -5, 2.4f, Plum));
            },
            ["berry"] = p =>
            {
                p.Form("M-22,-10 C-18,-22 18,-22 22,-10 C22,8 8,26 0,28 C-8,26 -22,8 -22,-10 Z", Hex("#E8505B"), 5, q =>
                {
                    foreach (var (x, y) in new[] { (-11f, -2f), (2f, 0f), (13f, -4f), (-5f, 11f), (7f, 11f) })
                        q.Flat(Shape.Oval(x, y, 1.9f, 2.8f), Butter);
                });
                p.Form("M0,-26 L6,-18 L20,-20 L12,-10 L0,-12 L-12,-10 L-20,-20 L-6,-18 Z".Soft(3), Leaf, 2);
            },
            ["mushroom"] = p =>
            {
                p.Form("M-8,0 L8,0 C9,12 13,18 10,26 L-10,26 C-13,18 -9,12 -8,0 Z", Cream, 3);
                // The lower edge of the cap sags to y = 9 in the middle and hides the top of the
                // stem at 0.
                p.Form("M-29,6 C-28,-20 -14,-28 0,-28 C14,-28 28,-20 29,6 C18,10 -18,10 -29,6 Z", Hex("#DB5B4C"), 5, q =>
                {
                    foreach (var (x, y, r) in new[] { (-14f, -4f, 6f), (6f, -14f, 6f), (18f, 0f, 5f) })
                        q.Dot(x, y, r, Cream);
                });
            },
            ["sun"] = p =>
            {
                p.Form(Shape.SoftStar(0, 0, 31, .74f, 10, -90, .1f), Hex("#F59A3E"), 3);
                p.Oval(0, 0, 19, 19, Hex("#FFD257"), 4, null, 2.6f);
                p.Both(q => q.Flat(Shape.Round(2, -7, 13, 9, 4), Night));
                // Bridges the gap from -2 to 2 between the mirrored lenses.
                p.Line(Night, 2.6f, -4, -5, 4, -5);
                p.Line(Plum, 2.6f, -6, 7, 0, 11, 6, 7);
            },
            ["monstera"] = p =>
            {
                p.Form(
                    "M0,26 C-10,22 -28,12 -28,-6 L-16,-2 L-25,-16 C-20,-26 -10,-28 -8,-27 L-5,-14 L0,-30 C12,-30 22,-24 25,-16 L14,-8 L28,-6 C28,12 10,22 0,26 Z".Soft(
                        3
                    ),
                    Hex("#4F9A63"),
                    5,
                    q =>
                    {
                        q.Line(Hex("#A5CB97"), 2.6f, 0, 26, 0, -16);
                        q.Both(r => r.Line(Hex("#A5CB97"), 2.2f, 0, 10, 16, 3));
                    }
                );
                p.Form(Shape.SoftStar(15, 12, 12, .6f), Hex("#F4698A"), 2, null, 2.8f);
                p.Dot(15, 12, 3, Honey);
            },
            ["frog"] = p =>
            {
                // The belly reaches y = 30 but the head ends at 25, so Form cuts it to the chin.
                p.Form(Shape.Union(Shape.Oval(0, 5, 27, 20), Shape.Oval(-15, -14, 11, 11), Shape.Oval(15, -14, 11, 11)), Hex("#8CCB62"), 5, q =>
                    q.Flat(Shape.Oval(0, 20, 20, 10), Hex("#DDF0B8"))
                );
                p.Both(q =>
                {
                    q.Dot(15, -14, 6.4f, Cream);
                    // The pupil sits 1 nearer the middle than the white, so the mirrored eyes both
                    // look inward.
                    q.Dot(14, -13, 3.8f, Plum);
                    q.Flat(Shape.Oval(19, 5, 4.4f, 3), Rose);
                });
                p.Line(Plum, 2.8f, -9, 3, 0, 8, 9, 3);
            },
            ["moon"] = p =>
            {
                p.Form(Shape.Cut(Shape.Oval(0, 0, 25, 25), Shape.Oval(13, -7, 20, 20)), Hex("#F7CB62"), 5);
                // The star's centre is under 3 from that of the cut-out disc, so its radius of 11
                // fits inside the hollow of 20.
                p.Form(Shape.SoftStar(11, -5, 11), Cream, 2, null, 2.8f);
            },
            ["jellyfish"] = p =>
            {
                foreach (var (x, y) in new[] { (-14f, 22f), (-5f, 28f), (5f, 24f), (14f, 28f) })
                    p.Cord(Hex("#F3A9CF"), 4, x, 0, x + 4, y * .4f, x - 3, y * .7f, x + 2, y);
                p.Form("M-27,4 C-30,-38 30,-38 27,4 C22,10 16,10 13,4 C9,10 4,10 0,4 C-4,10 -9,10 -13,4 C-16,10 -22,10 -27,4 Z", Hex("#F7BFDC"), 6);
                p.Both(q => q.Dot(8, -10, 2.6f, Plum));
                p.Line(Plum, 2.4f, -4, -5, 0, -2, 4, -5);
            },
            ["palm"] = p => p.Put(0, 0, .66f, q => Icons.Draw(q.Canvas, "gacha", 0, 0, 100)),
            ["flamingo"] = p =>
            {
                p.Cord("M5,10 L5,30 M5,18 L14,22", Hex("#E8708A"), 2.6f);
                p.Form("M-10,6 C-10,-8 12,-10 29,-4 C28,10 18,18 6,18 C-4,18 -10,14 -10,6 Z", Hex("#F79CAC"), 5, q =>
                    q.Line(Hex("#E66F88"), 3, 2, 4, 12, 9, 24, 2)
                );
                // The neck follows the body because its lower end lies on top of it; the beak and
                // eye then go over the neck.
                p.Cord("M-4,6 C-20,4 -4,-14 -12,-22 C-15,-26 -20,-25 -22,-20", Hex("#F79CAC"), 7);
                p.Form("M-20,-22 L-29,-16 L-28,-8 L-19,-14 Z".Soft(2), Plum, 0, null, 2);
                p.Dot(-14.5f, -21.5f, 1.9f, Plum);
            },
            ["snowflake"] = p => p.Put(0, 0, .62f, q => Icons.Draw(q.Canvas, "snowflake", 0, 0, 100)),
        };
}
