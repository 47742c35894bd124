/*
 * Draws with Skia straight into a byte array of four bytes per pixel, rows without padding.
 * `Glyph` measures a letter's outline, has `Draw` paint it into a box that just holds it, and
 * keeps the box's corner so that the pixels can be placed relative to the glyph's origin.
 */
using SkiaSharp;

namespace Mewbay.Art;

/// Premultiplied pixels. `Left` and `Top` tell where they begin, seen from the point for which they were drawn.
public sealed record Bitmap(int Width, int Height, float Left, float Top, byte[] Pixels)
{
    public static unsafe Bitmap Draw(int width, int height, Action<SKCanvas> draw, float left = 0, float top = 0)
    {
        var pixels = new byte[width * height * 4];
        // Skia writes through a raw address, so the array must stay pinned until the surface is
        // disposed at the end of this block.
        fixed (byte* first = pixels)
        {
            using var surface = SKSurface.Create(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul), (nint)first, width * 4);
            draw(surface.Canvas);
        }
        return new(width, height, left, top, pixels);
    }

    /// A glyph in white, grown by its edge; none for a blank.
    public static Bitmap? Glyph(FontFile font, ushort glyph, float size, float edge)
    {
        using var sized = new SKFont(font.Typeface, size) { Hinting = SKFontHinting.None };
        using var path = sized.GetGlyphPath(glyph);
        if (path == null || path.IsEmpty)
            return null;
        var bounds = path.TightBounds;
        // One pixel beyond the edge leaves room for antialiasing. Rounding outwards then turns a
        // side at .3, with no edge, into -.7 and -1.
        bounds.Inflate(edge + 1, edge + 1);
        var box = SKRectI.Ceiling(bounds, true);
        return Draw(
            box.Width,
            box.Height,
            canvas =>
            {
                canvas.Translate(-box.Left, -box.Top);
                using var paint = new SKPaint
                {
                    IsAntialias = true,
                    Color = SKColors.White,
                    StrokeJoin = SKStrokeJoin.Round,
                    StrokeWidth = edge * 2,
                };
                // Half of a stroke falls inside the outline, hence the doubled width. Without an
                // edge it only fills, as Skia draws a stroke of width 0 as a hairline.
                paint.Style = edge > 0 ? SKPaintStyle.StrokeAndFill : SKPaintStyle.Fill;
                canvas.DrawPath(path, paint);
            },
            box.Left,
            box.Top
        );
    }
}
