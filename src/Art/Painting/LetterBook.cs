using System.Numerics;
using SkiaSharp;

namespace Mewbay.Art;

/// A letter in one size. The upper left corner of its tile lies at `Corner`, as seen from the pen.
sealed class LetterCopy
{
    public readonly Tile Tile;
    public Vector2 Corner { get; private set; }

    /// `fat` thickens the strokes, `shift` moves the letter by a part of a pixel.
    public LetterCopy(Font font, ushort glyph, float size, float fat, float shift) => Tile = new("a letter", () =>
        {
            using var outline = font.Outline(glyph, size);
            outline?.Transform(SKMatrix.CreateTranslation(shift, 0));
            var pixels = Raster.Letter(outline, fat, out var corner);
            Corner = new(corner.X - shift, corner.Y);
            return pixels;
        });
}

/// Finds the tiles of letters.
sealed class LetterBook
{
    /// Sizes are told apart by quarters of a pixel.
    const float Grain = 4;

    readonly Dictionary<ulong, LetterCopy> copies = [];

    /// Sizes and places are in pixels. Of `x`, where the pen stands, only the part behind the point counts.
    public LetterCopy Find(Font font, ushort glyph, float size, float fat, float x)
    {
        ulong sizes = (ulong)MathF.Round(size * Grain),
            fats = (ulong)MathF.Round(fat * Grain),
            shift = Shift(size, x);
        ulong key = glyph | shift << 16 | (ulong)font.Id << 18 | sizes << 26 | fats << 42;
        if (!copies.TryGetValue(key, out var copy))
            copies[key] = copy = new(font, glyph, sizes / Grain, fats / Grain, shift / Grain);
        return copy;
    }

    /// Small letters are drawn where they stand between two pixels, or their spacing would limp.
    static ulong Shift(float size, float x) => size > 36 ? 0 : (ulong)((x - MathF.Floor(x)) * Grain) & 3;
}
