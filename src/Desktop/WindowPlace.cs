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

    /// <summary>A window that is being maximised may have its new size before it says so.</summary>
    const int Steady = 10;
    readonly (Rectangle Place, bool Maximized) kept = Read(files);
    Rectangle seen,
        usual;
    int updates,
        same;

    static (Rectangle, bool) Read(IFiles files)
    {
        string text = "";
        try
        {
            text = files.Read(File) ?? "";
        }
        catch (IOException) { }
        int[] n = [.. text.Split(' ').Select(n => int.TryParse(n, CultureInfo.InvariantCulture, out int v) ? v : 0)];
        var place = n.Length >= 4 && n[2] >= Least && n[3] >= Least ? new Rectangle(n[0], n[1], n[2], n[3]) : default;
        // The large screen on which it stood may be gone.
        bool fits = Sdl.Screens().DefaultIfEmpty(place).Any(s => s.Width >= place.Width && s.Height >= place.Height);
        return (fits ? place : default, n is [_, _, _, _, 1]);
    }

    public (int Width, int Height)? Size => kept.Place.IsEmpty ? null : (kept.Place.Width, kept.Place.Height);

    /// <summary>Puts the window where it stood: at once, and again when it has its title bar. With each update.</summary>
    public void Restore(GameWindow window)
    {
        updates++;
        if (!kept.Place.IsEmpty && updates is 1 or Framed)
            window.Position = Within(Sdl.Screens(), kept.Place, Sdl.Frame(window.Handle));
        if (kept.Maximized && updates == Framed + Steady)
            Sdl.Maximize(window.Handle);
        var now = new Rectangle(window.Position, window.ClientBounds.Size);
        same = now == seen && !Sdl.IsMaximized(window.Handle) && !Sdl.IsMinimized(window.Handle) ? same + 1 : 0;
        seen = now;
        if (same >= Steady)
            usual = now;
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
        var (x, y, width, height) = usual.IsEmpty ? seen : usual;
        string how = Sdl.IsMaximized(window.Handle) ? " 1" : "";
        if (width >= Least && height >= Least)
            unsaved.Add(File, () => string.Create(CultureInfo.InvariantCulture, $"{x} {y} {width} {height}{how}"));
    }
}
