/*
 * Compares the touch shapes of Bodies with what Figures and Sprites really paint. Painted poses a
 * character at a given moment and draws its parts on a bitmap with the feet at a fixed point. The
 * tests then hold the answers of Bodies, which are relative to the feet, against the alpha of
 * those pixels.
 */
using System.Numerics;
using Mewbay.Art;
using SkiaSharp;
using Xunit;

namespace Mewbay.Tests;

public class BodiesTests
{
    const int Width = 480,
        Height = 400,
        Step = 3;
    static readonly Vector2 feet = new(Width / 2, Height - 40);

    /// <summary>What is to be seen of a character, without what it throws on the ground.</summary>
    static SKBitmap Painted(string look, string clip, float seconds)
    {
        // The caller owns the bitmap and has to dispose it.
        var parts = new List<FigurePart>();
        Figures.Pose(look, clip, seconds, parts);
        var bitmap = new SKBitmap(Width, Height);
        using var canvas = new SKCanvas(bitmap);
        foreach (var part in parts.Where(p => p.Sprite is not ("part/shadow" or "part/ripple")))
        {
            var at = part.At * Matrix3x2.CreateTranslation(feet);
            // Skia takes the matrix by rows with the shift last, while Matrix3x2 keeps the shift
            // in its third row, hence the swapped order.
            canvas.SetMatrix(new SKMatrix(at.M11, at.M21, at.M31, at.M12, at.M22, at.M32, 0, 0, 1));
            Sprites.Draw(canvas, part.Sprite, part.Size.X, part.Size.Y);
        }
        return bitmap;
    }

    [Theory]
    [InlineData("Idle")]
    [InlineData("Walk")]
    [InlineData("Cheer")]
    [InlineData("Work")]
    [InlineData("Lie")]
    [InlineData("LieMassaged")]
    [InlineData("Rest")]
    public void A_character_can_be_touched_where_it_is_seen_and_hardly_anywhere_else(string clip)
    {
        var bodies = new Bodies();
        foreach (var look in new[] { "guest/00", "guest/20", "guest/35", "guest/46", "special/10", "massage/08" }.Intersect(Figures.Looks))
        {
            using var picture = Painted(look, clip, .4f);
            int dead = 0,
                seen = 0,
                touched = 0;
            for (int x = 0; x < Width; x += Step)
            for (int y = 0; y < Height; y += Step)
            {
                // Both sides must use the same clip and moment, or the poses would not match. A
                // distance of 0 counts as a touch.
                bool visible = picture.GetPixel(x, y).Alpha > 128,
                    answers = bodies.Away(look, clip, .4f, new Vector2(x, y) - feet) == 0;
                seen += visible ? 1 : 0;
                touched += answers ? 1 : 0;
                dead += visible && !answers ? 1 : 0;
            }
            Assert.Equal(0, dead);
            // With 1000 points seen, between 1000 and 2000 may answer, which leaves a margin
            // around the body but not a whole box.
            Assert.InRange(touched, seen, seen * 2);
        }
    }

    /// <summary>Who is shown on a stage has to fit into it, whatever he wears.</summary>
    [Fact]
    public void Hats_and_necks_count_to_a_character_s_height()
    {
        var bodies = new Bodies();
        foreach (var look in Figures.Looks.Where(look => look.StartsWith("guest/") || look.StartsWith("special/")))
        {
            using var picture = Painted(look, "Idle", 0);
            int top = Enumerable.Range(0, Height).First(y => Enumerable.Range(0, Width).Any(x => picture.GetPixel(x, y).Alpha > 128));
            // If the topmost painted row is 100, the figure is 260 tall above the feet at 360, and
            // Height may say 259 to 290.
            Assert.InRange(bodies.Height(look), feet.Y - top - 1, feet.Y - top + 30);
        }
    }
}
