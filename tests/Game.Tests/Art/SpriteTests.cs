/*
 * Draws each name of each family on a small canvas and reports those that leave it nearly blank,
 * which means fewer than 60 of 9216 pixels with visible ink. The drawing runs in parallel, and the
 * faults are sorted so that the report reads the same each time.
 */
using Mewbay.Art;
using SkiaSharp;
using Xunit;

namespace Mewbay.Tests;

public class SpriteTests
{
    [Fact]
    public void Every_named_picture_draws_something()
    {
        var faults = new System.Collections.Concurrent.ConcurrentBag<string>();
        var all = Sprites.Families.SelectMany(f => f.Names.Select(n => f.Word + "/" + n));
        Parallel.ForEach(all, name =>
        {
            using var bitmap = new SKBitmap(96, 96);
            using var canvas = new SKCanvas(bitmap);
            canvas.Clear();
            Sprites.Draw(canvas, name, 96, 96);
            if (bitmap.Pixels.Count(p => p.Alpha > 20) < 60)
                faults.Add(name);
        });
        Assert.Empty(faults.Order());
    }
}
