using System.Numerics;
using SkiaSharp;

namespace Mewbay.Art;

/// <summary>A letter in one size, its strokes thickened by `fat`, moved by a part of a pixel, `shift`.</summary>
sealed class LetterCopy
{
    public readonly float Size,
        Fat;
    public readonly Tile Tile;

    /// <summary>Where the tile's upper left corner lies, as seen from the pen.</summary>
    public Vector2 Corner { get; private set; }

    public LetterCopy(Font font, ushort glyph, float size, float fat, float shift)
    {
        (Size, Fat) = (size, fat);
        Tile = new("a letter", () =>
        {
            using var outline = font.Outline(glyph, size);
            outline?.Transform(SKMatrix.CreateTranslation(shift, 0));
            var pixels = Raster.Letter(outline, fat, out var corner);
            Corner = new(corner.X - shift, corner.Y);
            return pixels;
        });
    }
}

/// <summary>Finds the right copy for the size in which a letter is shown.</summary>
sealed class LetterBook(Atlas atlas)
{
    /// <summary>Sizes are told apart by quarters of a pixel.</summary>
    const float Grain = 4;

    /// <summary>Small letters are drawn where they stand between two pixels, or their spacing would limp.</summary>
    const float Small = 36;

    readonly Dictionary<ulong, LetterCopy> copies = [];
    readonly Dictionary<ulong, List<LetterCopy>> kin = [];

    /// <summary>Sizes and places are in pixels; of `x`, where the pen stands, only the part behind the point counts.
    /// Until the copy that is meant is ready, the most similar one stands in. None for a blank, and for a letter that is quite new.</summary>
    public LetterCopy? Find(Font font, ushort glyph, float size, float fat, float x, out bool exact)
    {
        ulong letter = glyph | (ulong)font.Id << 16,
            sizes = (ulong)MathF.Round(size * Grain),
            fats = (ulong)MathF.Round(fat * Grain),
            shift = size > Small ? 0 : (ulong)((x - MathF.Floor(x)) * Grain) & 3;
        ulong key = letter | shift << 24 | sizes << 26 | fats << 42;
        if (!copies.TryGetValue(key, out var copy))
        {
            copies[key] = copy = new(font, glyph, sizes / Grain, fats / Grain, shift / Grain);
            if (!kin.TryGetValue(letter, out var family))
                kin[letter] = family = [];
            family.Add(copy);
        }
        if (exact = atlas.Has(copy.Tile, Urgency.Letter))
            return copy;
        exact = copy.Tile.State == TileState.Blank;
        return exact ? null : StandIn(kin[letter], copy);
    }

    LetterCopy? StandIn(List<LetterCopy> family, LetterCopy wanted)
    {
        LetterCopy? best = null;
        float least = 1;
        foreach (var copy in family)
        {
            float off = MathF.Abs(copy.Size / wanted.Size - 1) + 4 * MathF.Abs(copy.Fat / copy.Size - wanted.Fat / wanted.Size);
            if (copy.Tile.State == TileState.Ready && off < least)
                (best, least) = (copy, off);
        }
        if (best != null)
            atlas.Has(best.Tile);
        return best;
    }
}
