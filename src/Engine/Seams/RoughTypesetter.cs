/*
 * Estimates sizes from letter counts alone: Measure and Letters both strip tags through Plain,
 * then Measure adds up lines by fixed ratios of the font size.
 */
using System.Numerics;
using System.Text.RegularExpressions;

namespace Mewbay.Engine;

/// <summary>Guesses the size of a text without any font: enough for rules, not for pictures.</summary>
public sealed partial class RoughTypesetter : ITypesetter
{
    public int Language { get; set; } = 1;

    public Vector2 Measure(string text, TextStyle style, float width = float.PositiveInfinity)
    {
        float line = style.Size * 1.25f,
            widest = 0,
            height = 0;
        foreach (var part in Plain(text, "WW").Split('\n'))
        {
            float length = part.Length * style.Size * .55f;
            widest = Math.Max(widest, Math.Min(length, width));
            // Wrapping ignores word boundaries. Thirty letters at size 20 are 330 long, so a width
            // of 200 gives two lines, 50 high; an empty line still counts as one.
            height += line * Math.Max(1, MathF.Ceiling(length / width));
        }
        return new(widest, height);
    }

    public int Letters(string text) => Plain(text, "W").Length;

    static string Plain(string text, string icon) => Tags().Replace(text, m => m.Value.StartsWith("<sprite") ? icon : "");

    [GeneratedRegex("<[^>]*>")]
    private static partial Regex Tags();
}
