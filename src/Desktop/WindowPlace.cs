using System.Globalization;
using Mewbay.Engine;
using Microsoft.Xna.Framework;

namespace Mewbay.Desktop;

/// <summary>Remembers where the window stood and how large it was.</summary>
sealed class WindowPlace(IFiles files)
{
    const string File = "window.txt";
    const int Least = 200,
        // So much of the title bar must be within reach.
        Grip = 60;
    readonly Rectangle kept = Read(files);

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

    /// <summary>Puts the window where it stood, unless that screen is gone.</summary>
    public void Restore(GameWindow window)
    {
        var bar = new Rectangle(kept.X + Grip, kept.Y, Math.Max(0, kept.Width - 2 * Grip), Grip);
        if (!kept.IsEmpty && Sdl.Screens().Any(s => s.Intersects(bar)))
            window.Position = kept.Location;
    }

    public void Keep(GameWindow window, Unsaved unsaved)
    {
        var (x, y) = window.Position;
        var (width, height) = window.ClientBounds.Size;
        if (width >= Least && height >= Least)
            unsaved.Add(File, () => string.Create(CultureInfo.InvariantCulture, $"{x} {y} {width} {height}"));
    }
}
