using System.Globalization;
using Mewbay.Engine;
using Microsoft.Xna.Framework;

namespace Mewbay.Desktop;

/// <summary>Remembers where the window stood, how large it was, and whether it was maximised.</summary>
sealed class WindowPlace(IFiles files)
{
    const string File = "window.txt";
    const int Least = 200,
        TitleBar = 20;

    /// <summary>After so many updates a place counts: a window that is being maximised may have its new size before it says so.</summary>
    const int Steady = 10;
    readonly (Rectangle? Place, bool Maximized) kept = Read(files);

    /// <summary>The window as it is now, as it last was without being maximised, and as it was given to the player.</summary>
    Rectangle seen,
        usual,
        given;
    int same;

    static (Rectangle?, bool) Read(IFiles files)
    {
        string text = "";
        try
        {
            text = files.Read(File) ?? "";
        }
        catch (IOException) { }
        int[] n = [.. text.Split(' ').Select(n => int.TryParse(n, CultureInfo.InvariantCulture, out int v) ? v : 0)];
        return (n.Length >= 4 ? new Rectangle(n[0], n[1], n[2], n[3]) : null, n is [_, _, _, _, 1]);
    }

    /// <summary>None when the player has chosen none, or one that no screen here has room for.</summary>
    public Point? Size => kept.Place is { Width: >= Least, Height: >= Least } place && Fits(Sdl.Screens(), place.Size) ? place.Size : null;

    public static bool Fits(IEnumerable<Rectangle> screens, Point size) =>
        !screens.Any() || screens.Any(s => s.Width >= size.X && s.Height - TitleBar >= size.Y);

    /// <summary>Puts the window where it stood.</summary>
    public void Put(GameWindow window)
    {
        if (kept.Place is { } place)
            Put(window, place.Location);
    }

    static void Put(GameWindow window, Point at) =>
        window.Position = Within(Sdl.Screens(), new(at, window.ClientBounds.Size), Sdl.Frame(window.Handle));

    /// <summary>The same for one that has its title bar. A new one stays where it is, but for the task bars. There it also goes back to from being
    /// maximised.</summary>
    public void Restore(GameWindow window)
    {
        Put(window, kept.Place?.Location ?? window.Position);
        if (kept.Maximized)
            Sdl.Maximize(window.Handle);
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

    /// <summary>Looks with each update where the window is.</summary>
    public void Watch(GameWindow window)
    {
        var now = new Rectangle(window.Position, window.ClientBounds.Size);
        same = now == seen && !Sdl.IsMaximized(window.Handle) && !Sdl.IsMinimized(window.Handle) ? same + 1 : 0;
        seen = now;
        if (same < Steady)
            return;
        usual = now;
        if (given.IsEmpty)
            given = now;
    }

    /// <summary>Keeps what the player has changed. On a small screen he loses neither the place nor the size that he has chosen on a large one.</summary>
    public void Keep(GameWindow window, Unsaved unsaved)
    {
        bool maximized = Sdl.IsMaximized(window.Handle);
        if (usual == given && maximized == kept.Maximized)
            return;
        var (width, height) = usual.Size == given.Size ? kept.Place?.Size ?? default : usual.Size;
        unsaved.Add(File, () => string.Create(CultureInfo.InvariantCulture, $"{usual.X} {usual.Y} {width} {height} {(maximized ? 1 : 0)}"));
    }
}
