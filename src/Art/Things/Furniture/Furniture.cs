using Mewbay.Game;
using SkiaSharp;

namespace Mewbay.Art;

/// What the player buys for a room. A piece is one row of parameters for its kind's shape; "mat/01" is the first row.
static class Furniture
{
    /// The shape draws around the origin: the middle of the foot line, or the middle of a thing that hangs or lies.
    public static Family Family<T>(string word, IReadOnlyList<T> rows, Action<Pen, T> shape)
    {
        var box = Boxes.Of(word);
        return new(word, Numbers(rows.Count), (c, name, w, h) =>
        {
            if (!int.TryParse(name, out int n) || n < 1 || n > rows.Count)
                return;
            Art.Family.Fit(c, w, h, box.Width, box.Height);
            c.Translate(box.Width / 2, box.Foot);
            shape(new(c), rows[n - 1]);
        });
    }

    public static string[] Numbers(int count) => [.. Enumerable.Range(1, count).Select(n => n.ToString("00"))];
}
