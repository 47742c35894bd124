using System.Globalization;
using Mewbay.Engine;
using Microsoft.Xna.Framework;

namespace Mewbay.Desktop;

/// <summary>Remembers where the window stood and how large it was.</summary>
sealed class WindowPlace(IFiles files)
{
    const string File = "window.txt";
    const int Least = 200;

    /// <summary>X11 gives a window its title bar some time after it has appeared. Only then is its place known.</summary>
    const int Framed = 3;
    readonly Rectangle kept = Read(files);
    int updates;

    static Rectangle Read(IFiles files)
    {
        string text = "";
        try
        {
            text = files.Read(File) ?? "";
        }
        catch (IOException) { }
        int[] n = [.. text.Split(' ').Select(n => int.TryParse(n, CultureInfo.InvariantCulture, out int v) ? v : 0)];
        return n.Length == 4 && n[2] >= Least && n[3] >= Least ? new(n[0], n[1], n[2], n[3]) : default;
    }

    public (int Width, int Height)? Size => kept.IsEmpty ? null : (kept.Width, kept.Height);

    /// <summary>Puts the window where it stood: at once, and again when it has its title bar. With each update.</summary>
    public void Restore(GameWindow window)
    {
        if (!kept.IsEmpty && updates++ is 0 or Framed)
            window.Position = Within(Sdl.Screens(), kept, Sdl.Frame(window.Handle));
    }

    /// <summary>The place nearest to where it stood at which the whole window lies on a screen, its frame too.</summary>
    public static Point Within(IEnumerable<Rectangle> screens, Rectangle window, (int Left, int Top, int Right, int Bottom) frame) =>
        screens
            .Select(s => new Point(
                Math.Max(s.Left + frame.Left, Math.Min(window.X, s.Right - frame.Right - window.Width)),
                Math.Max(s.Top + frame.Top, Math.Min(window.Y, s.Bottom - frame.Bottom - window.Height))
            ))
            .DefaultIfEmpty(window.Location)
            .MinBy(at => (at - window.Location).ToVector2().LengthSquared());

    public void Keep(GameWindow window, Unsaved unsaved)
    {
        var (x, y) = window.Position;
        var (width, height) = window.ClientBounds.Size;
        if (width >= Least && height >= Least)
            unsaved.Add(File, () => string.Create(CultureInfo.InvariantCulture, $"{x} {y} {width} {height}"));
    }
}
