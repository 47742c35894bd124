using System.Numerics;
using Mewbay.Engine;
using SkiaSharp;

namespace Mewbay.Art;

/// Draws a frame without a window, the same way as a graphics card would.
public sealed class Picture : IPages, IQuads, IDisposable
{
    readonly Dictionary<int, (SKBitmap Bitmap, SKImage? Image)> pages = [];
    readonly SKBitmap film;
    readonly SKCanvas canvas;
    readonly float scale;
    int count;

    public Picture(int width)
    {
        scale = width / World.Design.X;
        film = new(new SKImageInfo(width, (int)(World.Design.Y * scale), SKColorType.Rgba8888, SKAlphaType.Premul));
        canvas = new(film);
    }

    /// Paints the world as it is now, once every picture that it needs has been drawn.
    public void Take(World world, Painter painter, Atlas atlas)
    {
        var list = new DrawList();
        world.Draw(list);
        do
        {
            atlas.Collect(1000);
            canvas.Clear(new SKColor(0x2A, 0x1B, 0x3F));
            painter.Paint(list, scale);
            if (atlas.Pending > 0)
                Thread.Sleep(2);
        } while (atlas.Pending > 0);
        atlas.Collect(1000);
        canvas.Clear(new SKColor(0x2A, 0x1B, 0x3F));
        painter.Paint(list, scale);
    }

    public void Save(string file)
    {
        using var data = film.Encode(SKEncodedImageFormat.Png, 90);
        File.WriteAllBytes(file, data.ToArray());
    }

    /// How many different colours a sample of the picture has.
    public int Colors => film.Pixels.Where((_, i) => i % 97 == 0).Distinct().Count();

    public int Add(int width, int height)
    {
        pages[++count] = (new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul)), null);
        pages[count].Bitmap.Erase(SKColors.Transparent);
        return count;
    }

    public unsafe void Write(int page, int x, int y, Bitmap bitmap)
    {
        var (target, image) = pages[page];
        image?.Dispose();
        pages[page] = (target, null);
        var first = (byte*)target.GetPixels();
        for (int row = 0; row < bitmap.Height; row++)
            bitmap
                .Pixels.AsSpan(row * bitmap.Width * 4, bitmap.Width * 4)
                .CopyTo(new Span<byte>(first + (y + row) * target.RowBytes + x * 4, bitmap.Width * 4));
    }

    public void Remove(int page)
    {
        pages.Remove(page, out var gone);
        gone.Image?.Dispose();
        gone.Bitmap.Dispose();
    }

    public void Quad(int page, Area source, Vector2 size, in Matrix3x2 at, Rgba tint, Area window, Blend blend)
    {
        var (bitmap, image) = pages[page];
        if (image == null)
            // The page is shown as it is; copying it for every drawing would take longer than all drawing.
            pages[page] = (bitmap, image = SKImage.FromPixels(bitmap.PeekPixels()));
        canvas.Save();
        canvas.Scale(scale);
        canvas.ClipRect(new(window.Left, window.Top, window.Right, window.Bottom));
        canvas.Concat(new SKMatrix(at.M11, at.M21, at.M31, at.M12, at.M22, at.M32, 0, 0, 1));
        using var paint = new SKPaint { Color = SKColors.White.WithAlpha(tint.A), IsAntialias = true };
        using var filter = tint is { R: 255, G: 255, B: 255 }
            ? null
            : SKColorFilter.CreateBlendMode(new SKColor(tint.R, tint.G, tint.B), SKBlendMode.Modulate);
        paint.ColorFilter = filter;
        paint.BlendMode = blend switch
        {
            Blend.Add => SKBlendMode.Plus,
            Blend.Multiply => SKBlendMode.Multiply,
            _ => SKBlendMode.SrcOver,
        };
        canvas.DrawImage(
            image,
            new SKRect(source.Left, source.Top, source.Right, source.Bottom),
            new SKRect(0, 0, size.X, size.Y),
            new SKSamplingOptions(SKFilterMode.Linear),
            paint
        );
        canvas.Restore();
    }

    public void Dispose()
    {
        foreach (int page in pages.Keys.ToArray())
            Remove(page);
        canvas.Dispose();
        film.Dispose();
    }
}
