/*
 * Checks the drawn furniture of those families that have a box in Boxes. Pixels draws a piece in
 * its box at a chosen scale, and Pieces picks the names worth looking at. One test compares each
 * piece with the one before it in its family, the other looks for ink along the edges of the box.
 */
using Mewbay.Art;
using Mewbay.Game;
using SkiaSharp;
using Xunit;

namespace Mewbay.Tests;

public class FurnitureTests
{
    /// <summary>Kinds that fill their whole box.</summary>
    static readonly string[] sheets =
    [
        "friend",
        "wallpaper",
        "floor",
        "restwallpaper",
        "restfloor",
        "hairwallpaper",
        "hairfloor",
        "parkwallpaper",
        "poster",
    ];

    static IEnumerable<Family> Kinds => Sprites.Families.Where(f => Boxes.Has(f.Word));

    /// <summary>Of what shows the sky, once and not at every hour.</summary>
    static string[] Pieces(Family kind) => [.. kind.Names.Where(name => name.Split('-')[^1] is not ("morning" or "evening" or "night"))];

    static SKColor[] Pixels(string word, string name, float scale)
    {
        var box = Boxes.Of(word);
        using var bitmap = new SKBitmap((int)(box.Width * scale), (int)(box.Height * scale));
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear();
        Sprites.Draw(canvas, word + "/" + name, bitmap.Width, bitmap.Height);
        return bitmap.Pixels;
    }

    [Fact]
    public void Neighbouring_pieces_differ_at_a_glance()
    {
        var alike = new List<string>();
        foreach (var kind in Kinds)
        {
            // Of those the player buys most, so each has an outline of its own.
            double shape =
                sheets.Contains(kind.Word) ? 0
                : kind.Word is "mat" or "cushion" ? .06
                : .02;
            var names = Pieces(kind);
            // The order has to survive the parallel drawing, since neighbours are compared and
            // names[i] is reported.
            var pieces = names.AsParallel().AsOrdered().Select(n => Pixels(kind.Word, n, .25f)).ToArray();
            for (int i = 1; i < pieces.Length; i++)
            {
                double color = 0,
                    outline = 0,
                    size = 0;
                foreach (var (a, b) in pieces[i - 1].Zip(pieces[i]))
                {
                    // Each pixel adds 0 to 1, as 765 is three channels of 255 and the larger alpha
                    // is the weight. Opaque white against opaque red (255, 0, 0) gives 510 / 765,
                    // about .67.
                    color +=
                        (Math.Abs(a.Red - b.Red) + Math.Abs(a.Green - b.Green) + Math.Abs(a.Blue - b.Blue))
                        / 765.0
                        * Math.Max(a.Alpha, b.Alpha)
                        / 255;
                    outline += a.Alpha > 128 != b.Alpha > 128 ? 1 : 0;
                    size += a.Alpha > 128 || b.Alpha > 128 ? 1 : 0;
                }
                // Both sums are taken per pixel that at least one piece covers, so a small piece
                // in a big box is judged as strictly as a large one.
                if (color / size < .05 || outline / size < shape)
                    alike.Add($"{kind.Word}/{names[i]} {color / size:F3} {outline / size:F3}");
            }
        }
        Assert.True(alike.Count == 0, string.Join("\n", alike));
    }

    [Fact]
    public void No_piece_is_cut_off_by_its_box()
    {
        var cut = new List<string>();
        foreach (var kind in Kinds.Where(k => !sheets.Contains(k.Word)))
        foreach (var name in Pieces(kind))
        {
            var box = Boxes.Of(kind.Word);
            // Has to agree with the size that Pixels computes for a scale of .5, or the edges
            // below would be sought in the wrong places.
            int w = (int)(box.Width / 2),
                h = (int)(box.Height / 2);
            var pixels = Pixels(kind.Word, name, .5f);
            int touching = 0; // what hangs from the ceiling may touch the top
            for (int i = 0; i < pixels.Length; i++)
                if (i % w == 0 || i % w == w - 1 || (i < w && box.Foot > 10) || i >= w * (h - 1))
                    touching += pixels[i].Alpha > 200 ? 1 : 0;
            if (touching > 0)
                cut.Add($"{kind.Word}/{name} {touching}");
        }
        Assert.True(cut.Count == 0, string.Join("\n", cut));
    }
}
