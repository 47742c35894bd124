/*
 * Renders a world into a bitmap in memory and writes it out as a PNG. Take builds one draw list
 * and has a Painter paint it again and again until its art is complete, with this object as the
 * surface: the painter's quads come in through Draw, and Gather and Show enclose a figure that
 * fades as a whole. Call Take before Save, which stores whatever the canvas holds at that moment.
 */
using System.Numerics;
using Mewbay.Engine;
using SkiaSharp;

namespace Mewbay.Art;

/// <summary>Paints the world into memory, without a window or a graphics card. The design is `width` pixels wide; `beside` is how much of it
/// a wide window would show on both sides.</summary>
public sealed class Picture(int width, float beside = 0) : ISurface, IDisposable
{
    readonly float scale = width / World.Design.X;
    /// <summary>
    /// The bitmap is wider than `width` by the two side strips: with half a pixel to the design
    /// unit, a `beside` of 100 adds 50 pixels on the left and 50 on the right. Fractions are cut
    /// off.
    /// </summary>
    readonly SKSurface surface = SKSurface.Create(
        new SKImageInfo(
            (int)(width * (1 + 2 * beside / World.Design.X)),
            (int)(width * World.Design.Y / World.Design.X),
            SKColorType.Rgba8888,
            SKAlphaType.Premul
        )
    );
    readonly SKPaint paint = new();

    /// <summary>Paints what is to be seen now, as soon as all art for it is there.</summary>
    public void Take(World world, Typesetter type)
    {
        using var painter = new Painter(this, type, world.Platform.Log, Environment.ProcessorCount);
        var list = new DrawList();
        // The backdrop goes into the list before the world, because the painter paints in list
        // order and later items cover earlier ones.
        Backdrop.Surround(list, new(-beside, 0), World.Design + new Vector2(beside, 0));
        world.Draw(list, beside);
        do
        {
            surface.Canvas.Clear(SKColors.Black);
            // The corner shifts the design right, so that x = -beside falls on pixel 0.
            painter.Paint(list, scale, new(beside * scale, 0), 100);
        } while (!painter.Complete);
    }

    /// <summary>One sprite alone.</summary>
    public static Pixels? Of(string sprite, int size) => Raster.Sprite(sprite, size, size, 1);

    public IPage NewPage(int width, int height) => new Page(width, height);

    public void Draw(IPage page, in Quad quad)
    {
        var canvas = surface.Canvas;
        var (from, at, tint, window) = (quad.From, quad.At, quad.Tint, quad.Window);
        canvas.Save();
        // The window is given in surface pixels, so it must clip before the quad's matrix is
        // applied, or it would turn and stretch with the quad.
        canvas.ClipRect(new(window.Left, window.Top, window.Right, window.Bottom));
        // Matrix3x2 keeps its shift in the third row, SKMatrix in the third column, hence the
        // swapped order: x becomes M11 * x + M21 * y + M31.
        canvas.Concat(new SKMatrix(at.M11, at.M21, at.M31, at.M12, at.M22, at.M32, 0, 0, 1));
        paint.BlendMode = quad.Blend switch
        {
            Blend.Add => SKBlendMode.Plus,
            Blend.Multiply => SKBlendMode.Multiply,
            _ => SKBlendMode.SrcOver,
        };
        // Modulate multiplies colour and alpha by the tint; white would change nothing and needs
        // no filter.
        using var filter = tint == Rgba.White ? null : SKColorFilter.CreateBlendMode(new(tint.R, tint.G, tint.B, tint.A), SKBlendMode.Modulate);
        paint.ColorFilter = filter;
        canvas.DrawImage(
            ((Page)page).Image,
            new SKRect(from.Left, from.Top, from.Right, from.Bottom),
            new SKRect(0, 0, quad.Size.X, quad.Size.Y),
            new SKSamplingOptions(SKFilterMode.Linear),
            paint
        );
        canvas.Restore();
    }

    public bool Gather(Area bounds, byte alpha, Area window)
    {
        // Two levels are saved here, the clip and the layer, and Show must take back both.
        surface.Canvas.Save();
        surface.Canvas.ClipRect(new(window.Left, window.Top, window.Right, window.Bottom));
        using var through = new SKPaint { Color = SKColors.White.WithAlpha(alpha) };
        surface.Canvas.SaveLayer(new SKRect(bounds.Left, bounds.Top, bounds.Right, bounds.Bottom), through);
        return true;
    }

    public void Show()
    {
        surface.Canvas.Restore();
        surface.Canvas.Restore();
    }

    public void Save(string file)
    {
        using var image = surface.Snapshot();
        using var data = image.Encode(SKEncodedImageFormat.Png, 100);
        using var stream = File.Create(file);
        data.SaveTo(stream);
    }

    public void Dispose()
    {
        surface.Dispose();
        paint.Dispose();
    }

    sealed class Page : IPage
    {
        readonly SKBitmap bitmap;
        readonly SKPixmap pixmap;
        public readonly SKImage Image;

        public Page(int width, int height)
        {
            bitmap = new(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
            bitmap.Erase(SKColors.Empty);
            pixmap = bitmap.PeekPixels();
            // The image looks at the same memory: what is put on the page later shows on it as well.
            Image = SKImage.FromPixels(pixmap);
        }

        public void Put(int x, int y, Pixels pixels)
        {
            // Rows are copied one at a time because the page's rows are longer than the picture's.
            // The picture must fit at x, y: past the right edge it would run on into the next row.
            var page = bitmap.GetPixelSpan();
            int row = pixels.Width * 4;
            for (int i = 0; i < pixels.Height; i++)
                pixels.Data.AsSpan(i * row, row).CopyTo(page[((y + i) * bitmap.RowBytes + x * 4)..]);
        }

        public void Dispose()
        {
            // The image and the pixmap look into the bitmap's memory, so they go first.
            Image.Dispose();
            pixmap.Dispose();
            bitmap.Dispose();
        }
    }
}
