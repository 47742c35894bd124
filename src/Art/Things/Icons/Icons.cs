using SkiaSharp;

namespace Mewbay.Art;

/// <summary>Small pictures of one thing each, drawn 100 wide around the origin. Their line is thick enough to show at 48 pixels.</summary>
static partial class Icons
{
    static readonly Dictionary<string, Action<Pen>> all = new[] { Money, Places, Signs, Objects, Seasons, Trash }
        .SelectMany(group => group)
        .ToDictionary(icon => icon.Key, icon => icon.Value);

    public static readonly Family Family = Of("icon", all);

    /// <summary>Pictures of the same size.</summary>
    public static Family Of(string word, Dictionary<string, Action<Pen>> pictures) => new(word, [.. pictures.Keys], (c, name, w, h) =>
        {
            if (pictures.TryGetValue(name, out var draw))
                Pen(c).Put(w / 2, h / 2, Math.Min(w, h) / 112, draw);
        });

    /// <summary>Those that are known by their place in a table: "fish/01", "fish/02" ...</summary>
    public static Family Numbered(string word, Action<Pen>[] pictures) => Of(word, Furniture.Number(pictures));

    /// <summary>Also the emblem of a skill.</summary>
    public static void Draw(SKCanvas canvas, string name, float x, float y, float size, float turn = 0) =>
        Pen(canvas).Put(x, y, size / 100, turn, all.GetValueOrDefault(name) ?? Skills.Emblem(name));

    public static Pen Pen(SKCanvas canvas) => new(canvas, 5, .5f, .5f);
}
