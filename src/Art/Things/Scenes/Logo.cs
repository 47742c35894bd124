/*
 * Draws the name of the game as six bent letters with a common border. Each Letter holds a center
 * line in its own units; Outline thickens it into a closed shape and puts it in its place, and
 * Tail is joined to the last one. Draw then paints shadow, border, letters, ear linings and
 * sparkles in that order. The order of the letters array matters, because Draw and Outline pick
 * letters by index.
 */
using SkiaSharp;
using static Mewbay.Art.Pal;

namespace Mewbay.Art;

/// <summary>The game's name: letters bent from one thick line. The M has ears, the y a tail.</summary>
static class Logo
{
    public const float Wide = 960,
        High = 430;
    const float Thick = 47;

    /// <summary>
    /// Line is drawn around the letter's own origin, which X, Y and Turn then place. Top and Bottom
    /// are colors without their "#", which Draw adds.
    /// </summary>
    sealed record Letter(string Line, float X, float Y, float Turn, string Top, string Bottom);

    static readonly Letter[] letters =
    [
        new("M4,200 L16,30 L92,142 L168,30 L180,200", 62, 112, -7, "FFCB63", "EE6A48"),
        new("M20,128 L128,118 C122,32 6,36 6,128 C6,216 88,222 118,186", 286, 92, -4, "FFCB63", "EE6A48"),
        new("M4,58 C6,166 30,202 58,200 C86,198 92,150 90,110 C90,150 98,198 126,200 C154,200 176,160 176,58", 452, 82, -2, "FFCB63", "EE6A48"),
        new("M8,-26 L10,200 M10,130 C14,34 136,34 136,130 C136,226 14,226 10,130", 676, 82, 2, "86E6D6", "2B949C"),
        new("M134,58 L138,202 M134,130 C130,34 8,34 8,130 C8,226 130,226 134,130", 856, 92, 5, "86E6D6", "2B949C"),
        new("M4,58 C4,158 40,178 68,174 C104,168 122,130 124,58 M124,58 C128,150 130,200 112,236", 1040, 108, 8, "86E6D6", "2B949C"),
    ];

    /// <summary>From the y back under the whole word, thinner towards its tip.</summary>
    static SKPath Tail =>
        Shape.Ribbon(1132, 336, 24, 1080, 398, 27, 960, 420, 28, 760, 408, 28, 540, 392, 27, 330, 396, 25, 214, 424, 22, 150, 404, 19, 160, 362, 15);

    public static void Draw(SKCanvas c)
    {
        c.Save();
        // Letters are laid out in larger units: after this shift and scale, the width of 960 holds
        // x up to (960 - 10) / .79, about 1202.
        c.Translate(10, 26);
        c.Scale(.79f);
        var p = new Pen(c, 0, .42f, .5f);
        SKPath[] shapes = [.. letters.Select(Outline)];
        shapes[^1] = Shape.Union(shapes[^1], Tail);
        // Each pass goes over all the shapes before the next begins. That melts the borders into
        // one; letter by letter, the dark rim of one would cut through the cream of its neighbor.
        foreach (var (width, down, color) in new[] { (52f, 14f, Hex("#3B2350").A(.35f)), (50f, 0f, Hex("#4A2C40")), (30f, 0f, Hex("#FFF7E8")) })
        foreach (var shape in shapes)
            p.Edge(shape.At(0, down), color, width);
        // Fills the round openings of the two letters with cream before their bodies are drawn.
        foreach (int i in new[] { 3, 4 })
            p.Dot(letters[i].X + 70, letters[i].Y + 132, 44, Hex("#FFF7E8"));
        foreach (int i in new[] { 5, 0, 1, 2, 3, 4 }) // the tail runs under the other letters
        {
            var letter = letters[i];
            p.Edge(shapes[i], Hex("#4A2C40"), 9);
            p.Form(shapes[i], Hex("#" + letter.Bottom), 9, q =>
            {
                using (var color = Ink.Grad(0, letter.Y + 20, 0, letter.Y + 210, Hex("#" + letter.Top), Hex("#" + letter.Bottom)))
                    q.Canvas.DrawRect(shapes[i].TightBounds, color);
                // The stripes belong to the tail, so they are drawn only with letter 5. They go
                // left in steps of 66, from x 1016 to 224.
                for (int k = 0; k < 13 && i == 5; k++)
                    q.Line(Hex("#1F7780").A(.5f), 17, 1016 - k * 66, 370, 1000 - k * 66, 410, 1010 - k * 66, 450);
            });
        }
        // Uses the place and turn of the M, so the linings sit in the ears that Outline has added.
        p.Put(letters[0].X, letters[0].Y, 1, letters[0].Turn, q =>
        {
            q.Flat("M2,26 L3,-18 L28,18 Z".Soft(6), Hex("#FFDCD2"));
            q.Flat("M182,26 L181,-18 L156,18 Z".Soft(6), Hex("#FFDCD2"));
        });
        foreach (var (x, y, size) in new[] { (40f, 50f, 34f), (1128f, 74f, 38f), (600f, 54f, 24f) })
        {
            p.Edge(Shape.Star(x, y, size, .3f, 4), Hex("#4A2C40"), 13);
            p.Flat(Shape.Star(x, y, size, .3f, 4), Hex("#FFF7E8"));
        }
        c.Restore();
    }

    static SKPath Outline(Letter letter)
    {
        using var pen = Ink.Stroke(White, Thick);
        using var line = Shape.Svg(letter.Line);
        // Simplify merges the places where the thick line crosses itself, as at stem and bowl;
        // otherwise inner contours would get an edge as well.
        var outline = pen.GetFillPath(line)!.Simplify();
        // The ears are joined before the letter is placed, so they turn with it.
        if (letter == letters[0])
            outline = Shape.Union(outline, "M-12,70 L-12,-50 L58,50 Z".Soft(12), "M196,70 L196,-50 L126,50 Z".Soft(12));
        return outline.At(letter.X, letter.Y, 1, letter.Turn);
    }
}
