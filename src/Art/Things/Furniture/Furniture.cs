using Mewbay.Game;
using SkiaSharp;

namespace Mewbay.Art;

/// <summary>What the player buys for a room. A piece is one row of parameters for its kind's shape, known by its title in the catalogue:
/// "mat/tide".</summary>
static class Furniture
{
    /// <summary>The shape draws around the origin: the middle of the foot line, or the middle of a thing that hangs or lies.</summary>
    public static Family Family<T>(string word, Dictionary<string, T> pieces, Action<Pen, T> shape)
    {
        var box = Boxes.Of(word);
        return new(word, [.. pieces.Keys], (c, name, w, h) =>
        {
            if (!pieces.TryGetValue(name, out var piece))
                return;
            Art.Family.Fit(c, w, h, box.Width, box.Height);
            c.Translate(box.Width / 2, box.Foot);
            shape(new(c), piece);
        });
    }

    /// <summary>Pieces that have little in common.</summary>
    public static Family Family(string word, Dictionary<string, Action<Pen>> pieces) => Family(word, pieces, (p, draw) => draw(p));

    /// <summary>Pieces that are called like their theme.</summary>
    public static Family Family<T>(string word, T[] pieces, Func<T, Theme> theme, Action<Pen, T> shape) =>
        Family(word, pieces.ToDictionary(piece => theme(piece).Word), shape);

    /// <summary>Things that tables know by their place: "boat/01", "boat/02" ...</summary>
    public static Family Numbered<T>(string word, T[] things, Action<Pen, T> shape) => Family(word, Number(things), shape);

    public static Dictionary<string, T> Number<T>(IEnumerable<T> things) =>
        things.Select((thing, place) => (thing, place)).ToDictionary(x => $"{x.place + 1:00}", x => x.thing);
}
