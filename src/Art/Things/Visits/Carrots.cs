/*
 * Draws a square field with as many carrots as the picture's name says. Family offers the names
 * "3" to "7", turns the name back into a number and scales the 296 wide field to the box; Field
 * then sets a Carrot on each of the first beds.
 */
using SkiaSharp;
using static Mewbay.Art.Pal;

namespace Mewbay.Art;

/// <summary>What the rabbit from space grows at home: "carrots/5" shows five of them. All fields look alike but for that.</summary>
static class Carrots
{
    /// <summary>
    /// The name is read as a single digit, so this cannot pass 9, and beds needs at least this many
    /// entries: Take would quietly stop at the last one.
    /// </summary>
    public const int Fewest = 3,
        Most = 7;

    /// <summary>Where they grow, in the order in which they are planted.</summary>
    static readonly (float X, float Y, float Size)[] beds =
    [
        (-66, 34, 1), (70, 22, .96f), (2, 62, 1.08f), (-16, 4, .86f), (112, 66, 1.02f), (-112, 74, 1.04f), (44, -14, .78f),
    ];

    public static readonly Family Family = new(
        "carrots",
        [.. Enumerable.Range(Fewest, Most - Fewest + 1).Select(n => $"{n}")],
        (c, name, w, h) => new Pen(c, 4).Put(w / 2, h / 2, Math.Min(w, h) / 310, p => Field(p, name[0] - '0'))
    );

    static void Field(Pen p, int count) => p.Box(-148, -148, 296, 296, 34, Hex("#3E3A73"), 0, q =>
    {
        q.Flat(Shape.Oval(0, 200, 290, 230), Hex("#CFC3E6"));
        q.Spots("-120,30 20,30 96,118 -50,124", 20, 8, Hex("#B6A6D6"));
        q.Spots("-118,-112 -60,-84 8,-126 120,-60 -20,-62 60,-92", 3.4f, 3.4f, Butter);
        q.Put(94, -104, 1, r =>
        {
            r.Oval(0, 0, 27, 27, Hex("#7FC3D8"), 6, s => s.Flat("-20,-12 4,-18 10,0 -8,10", Leaf));
        });
        // Take comes before the sorting, so a larger count keeps the earlier places and adds new
        // ones. Sorting by Y then lets nearer carrots cover farther ones: three are drawn at 22,
        // 34 and 62.
        foreach (var (x, y, size) in beds.Take(count).OrderBy(bed => bed.Y))
            q.Put(x, y, size, Carrot);
    });

    static void Carrot(Pen p)
    {
        p.Flat(Shape.Oval(0, 34, 26, 7), Hex("#9C8AC4"));
        foreach (int turn in new[] { -32, 32, 0 })
            p.Put(0, -16, 1, turn, q => q.Form("M0,4 C-12,-10 -9,-26 0,-38 C9,-26 12,-10 0,4 Z", Leaf, 3, null, 3));
        p.Form("M-24,-6 C-22,-22 22,-22 24,-6 C22,14 12,30 8,36 L-8,36 C-12,30 -22,14 -24,-6 Z".Soft(6), Persimmon, 6, q =>
        {
            q.Line(Ember.A(.6f), 3, -22, 2, -10, 4);
            q.Line(Ember.A(.6f), 3, 6, 14, 18, 12);
        }, 3.4f);
    }
}
