/*
 * Makes sure that the fish can be told apart by their black shapes alone. Shape draws a fish and
 * keeps for each pixel whether it is covered, and the test compares each pair of fish once by the
 * share of pixels in which they differ.
 */
using Mewbay.Art;
using SkiaSharp;
using Xunit;

namespace Mewbay.Tests;

public class FishTests
{
    /// <summary>In the book an uncaught fish is a black shape, and that shape is the player's only hint.</summary>
    [Fact]
    public void No_fish_has_the_outline_of_another()
    {
        const double Least = .16;
        var names = Sprites.Families.Single(family => family.Word == "fish").Names;
        var shapes = names.Select(name => Shape("fish/" + name)).ToArray();
        var alike =
            from a in Enumerable.Range(0, shapes.Length)
            from b in Enumerable.Range(a + 1, shapes.Length - a - 1)
            let differs = shapes[a].Zip(shapes[b]).Count(p => p.First != p.Second) / (double)shapes[a].Zip(shapes[b]).Count(p => p.First || p.Second)
            where differs < Least
            select $"{names[a]} and {names[b]}: {differs:F2}";
        Assert.True(!alike.Any(), string.Join("\n", alike));
    }

    static bool[] Shape(string sprite)
    {
        using var bitmap = new SKBitmap(80, 80);
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear();
        Sprites.Draw(canvas, sprite, bitmap.Width, bitmap.Height);
        return [.. bitmap.Pixels.Select(pixel => pixel.Alpha > 128)];
    }
}
