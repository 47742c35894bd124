using System.Numerics;
using Mewbay.Engine;
using SkiaSharp;

namespace Mewbay.Art;

/// <summary>What is painted on: the window's graphics card, or a picture in memory.</summary>
public interface ISurface
{
    IPage NewPage(int width, int height);

    void Draw(IPage page, in Quad quad);

    /// <summary>What is drawn from now on, within `bounds`, becomes one picture that shows through as a whole. False when there is no room for
    /// it.</summary>
    bool Gather(Area bounds, byte alpha, Area window);

    /// <summary>Shows what was gathered.</summary>
    void Show();
}

/// <summary>A large texture that pictures lie on.</summary>
public interface IPage : IDisposable
{
    void Put(int x, int y, Pixels pixels);
}

/// <summary>A piece of a page, `From`, that fills the box `Size` placed by `At`. `From`, `At` and `Window` are in pixels.</summary>
public readonly record struct Quad(Area From, Vector2 Size, Matrix3x2 At, Rgba Tint, Area Window, Blend Blend = Blend.Normal);

/// <summary>Colours with premultiplied alpha, row by row: red, green, blue, alpha.</summary>
public sealed record Pixels(int Width, int Height, byte[] Data)
{
    public void Save(string file)
    {
        using var image = SKImage.FromPixelCopy(new SKImageInfo(Width, Height, SKColorType.Rgba8888, SKAlphaType.Premul), Data);
        using var png = image.Encode(SKEncodedImageFormat.Png, 100);
        File.WriteAllBytes(file, png.ToArray());
    }
}
