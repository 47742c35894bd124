/*
 * Maps each picture's name to the method that draws it and offers the names as a family, which
 * fits the design size to the wanted one before drawing. An unknown name draws nothing.
 */
using SkiaSharp;

namespace Mewbay.Art;

/// <summary>Full pictures in the design size of 1080 x 1920, and the logo.</summary>
static class Scenes
{
    /// <summary>
    /// Must stay above Family: static fields are set in the order they are written, and Family
    /// reads the keys at once.
    /// </summary>
    static readonly Dictionary<string, Action<SKCanvas>> all = new()
    {
        ["title"] = c =>
        {
            Title.Back(c);
            Title.Front(c);
        },
        ["way-morning"] = c => Way.Draw(c, "morning"),
        ["way-noon"] = c => Way.Draw(c, "noon"),
        ["way-evening"] = c => Way.Draw(c, "evening"),
        ["way-night"] = c => Way.Draw(c, "night"),
        ["beach-morning"] = c => Beach.Draw(c, "morning"),
        ["beach-noon"] = c => Beach.Draw(c, "noon"),
        ["beach-evening"] = c => Beach.Draw(c, "evening"),
        ["beach-night"] = c => Beach.Draw(c, "night"),
        ["logo"] = Logo.Draw,
    };

    public static readonly Family Family = new("scene", [.. all.Keys], (c, name, w, h) =>
    {
        if (!all.TryGetValue(name, out var draw))
            return;
        var size = name == "logo" ? (Logo.Wide, Logo.High) : (1080, 1920);
        Art.Family.Fit(c, w, h, size.Item1, size.Item2);
        draw(c);
    });
}
