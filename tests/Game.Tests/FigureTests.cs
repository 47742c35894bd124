/*
 * Draws the sprites that the figures use in their looks and clips, and reports those that are
 * nearly empty or run into the edge of their bitmap. Poses are gathered first and keyed by sprite
 * name, so a shared sprite is drawn once. The drawing runs in parallel, hence the concurrent bag,
 * and the sorted faults are reported together.
 */
using System.Collections.Concurrent;
using Mewbay.Art;
using SkiaSharp;
using Xunit;

namespace Mewbay.Tests;

public class FigureTests
{
    /// <summary>
    /// The caller owns the bitmap and has to dispose of it.
    /// </summary>
    static SKBitmap Draw(string sprite, int w, int h)
    {
        var bitmap = new SKBitmap(w, h);
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear();
        Assert.True(Sprites.Draw(canvas, sprite, w, h), sprite);
        return bitmap;
    }

    [Fact]
    public void Every_movement_of_every_look_shows_whole_pictures()
    {
        var parts = new List<FigurePart>();
        var sizes = new Dictionary<string, System.Numerics.Vector2>();
        foreach (var look in Figures.Looks)
            foreach (var clip in Figures.Clips)
            {
                parts.Clear();
                // Samples nine moments of the clip, from 0 to 2.96 seconds.
                for (float t = 0; t < 3; t += .37f)
                    Figures.Pose(look, clip, t, parts);
                Assert.True(parts.Count > 0, $"{look} {clip}");
                foreach (var part in parts)
                    sizes[part.Sprite] = part.Size;
            }
        var faults = new ConcurrentBag<string>();
        Parallel.ForEach(sizes, part =>
        {
            int w = (int)part.Value.X,
                h = (int)part.Value.Y;
            using var picture = Draw(part.Key, w, h);
            // Fainter pixels don't count, so a soft rim may touch the edge.
            bool Ink(int x, int y) => picture.GetPixel(x, y).Alpha > 60;
            if (picture.Pixels.Count(p => p.Alpha > 60) < 12)
                faults.Add(part.Key + " is empty");
            string edges =
                (Enumerable.Range(0, w).Any(x => Ink(x, 0)) ? "top " : "")
                + (Enumerable.Range(0, w).Any(x => Ink(x, h - 1)) ? "bottom " : "")
                + (Enumerable.Range(0, h).Any(y => Ink(0, y)) ? "left " : "")
                + (Enumerable.Range(0, h).Any(y => Ink(w - 1, y)) ? "right " : "");
            if (edges != "")
                faults.Add($"{part.Key} is cut off: {edges}");
        });
        Assert.Empty(faults.Order());
    }
}
