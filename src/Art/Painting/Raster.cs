using Mewbay.Engine;
using SkiaSharp;

namespace Mewbay.Art;

/// <summary>Turns sprites and letters into pixels, on any thread.</summary>
static class Raster
{
    /// <summary>Clear pixels all around a picture: they soften its edges when it is turned, and keep neighbours on the page away.</summary>
    public const int Border = 1;

    /// <summary>Draws `width` x `height` pixels; none when nothing is to be seen on them.</summary>
    static unsafe Pixels? Draw(int width, int height, Action<SKCanvas> draw)
    {
        int w = width + 2 * Border,
            h = height + 2 * Border;
        var data = new byte[w * h * 4];
        fixed (byte* p = data)
        {
            using var surface = SKSurface.Create(new SKImageInfo(w, h, SKColorType.Rgba8888, SKAlphaType.Premul), (nint)p, w * 4);
            surface.Canvas.Translate(Border, Border);
            draw(surface.Canvas);
        }
        return data.AsSpan().ContainsAnyExcept((byte)0) ? new(w, h, data) : null;
    }

    public static Pixels? White() => Draw(3, 3, canvas => canvas.Clear(SKColors.White));

    public static Pixels? Sprite(string name, float width, float height, float scale) =>
        Draw((int)MathF.Ceiling(width * scale), (int)MathF.Ceiling(height * scale), canvas =>
        {
            canvas.Scale(scale);
            Sprites.Draw(canvas, name, width, height);
        });

    /// <summary>A white letter for tinting, with its strokes `fat` pixels thicker. Its picture's corner lies at `corner`, as seen from the
    /// pen.</summary>
    public static Pixels? Letter(SKPath? outline, float fat, out SKPointI corner)
    {
        corner = default;
        if (outline == null)
            return null;
        var bounds = outline.TightBounds;
        bounds.Inflate(fat / 2, fat / 2);
        var box = SKRectI.Ceiling(bounds, true);
        corner = new(box.Left - Border, box.Top - Border);
        return Draw(box.Width, box.Height, canvas =>
        {
            canvas.Translate(-box.Left, -box.Top);
            using var paint = new SKPaint
            {
                Color = SKColors.White,
                IsAntialias = true,
                Style = fat > 0 ? SKPaintStyle.StrokeAndFill : SKPaintStyle.Fill,
                StrokeWidth = fat,
                StrokeJoin = SKStrokeJoin.Round,
            };
            canvas.DrawPath(outline, paint);
        });
    }
}
