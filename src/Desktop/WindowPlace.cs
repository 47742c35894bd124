using System.Globalization;
using Mewbay.Engine;
using Microsoft.Xna.Framework;

namespace Mewbay.Desktop;

/// Remembers where the window stood and how large it was.
sealed class WindowPlace(IFiles files)
{
    const string File = "window.txt";
    readonly int[] kept = Read(files);

    static int[] Read(IFiles files)
    {
        var numbers = (files.Read(File) ?? "").Split(' ').Select(n => int.TryParse(n, CultureInfo.InvariantCulture, out int v) ? v : 0).ToArray();
        return numbers.Length == 4 && numbers[2] >= 200 && numbers[3] >= 300 ? numbers : [];
    }

    public (int Width, int Height)? Size => kept.Length == 0 ? null : (kept[2], kept[3]);

    public void Restore(Microsoft.Xna.Framework.GameWindow window)
    {
        if (kept.Length > 0)
            window.Position = new Point(Math.Max(0, kept[0]), Math.Max(0, kept[1]));
    }

    public void Keep(Microsoft.Xna.Framework.GameWindow window)
    {
        var bounds = window.ClientBounds;
        if (bounds is { Width: > 0, Height: > 0 })
            files
                .Write(File, string.Create(CultureInfo.InvariantCulture, $"{window.Position.X} {window.Position.Y} {bounds.Width} {bounds.Height}"))
                .Wait();
    }
}
