using System.Globalization;
using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Art;

/// A glyph or an icon at its place in a set text. `Letter` counts the letters before it, for texts that are being typed.
public readonly record struct Placed(FontFile? Font, ushort Glyph, string Icon, Vector2 At, Rgba? Color, int Letter);

/// A text set in its box.
public sealed record SetText(IReadOnlyList<Placed> Glyphs, Vector2 Size, float FontSize);

/// Sets texts in the fonts of the language. Remembers what it has set, so that a label costs nothing while it stays the same.
public sealed class Typesetter(Fonts fonts) : ITypesetter
{
    const float LineHeight = 1.26f,
        Baseline = .94f,
        IconSize = 1.3f;
    const int Remembered = 4000;

    record Key(string Text, TextStyle Style, Vector2 Box, int Language);

    sealed class Line
    {
        public readonly List<Placed> Glyphs = [];
        public float Width,
            Blank;
    }

    readonly Dictionary<Key, SetText> known = [];

    public int Language { get; set; } = 1;

    public Vector2 Measure(string text, TextStyle style, float width = float.PositiveInfinity) =>
        Remember(new(text, style, new(width, 0), Language), () => Place(Break(text, style, style.Size, width), style, style.Size, null)).Size;

    /// The text in its box, smaller where it wouldn't fit.
    public SetText Fit(string text, TextStyle style, Vector2 box) => Remember(new(text, style, box, Language), () =>
        {
            float size = style.Size;
            var lines = Break(text, style, size, box.X + 1);
            while ((lines.Max(l => l.Width) > box.X + 2 || lines.Count * size * LineHeight > box.Y + 4) && size > style.Size * style.Smallest)
                lines = Break(text, style, size *= .95f, box.X + 1);
            return Place(lines, style, size, box);
        });

    SetText Remember(Key key, Func<SetText> make)
    {
        if (known.TryGetValue(key, out var set))
            return set;
        if (known.Count >= Remembered)
            known.Clear();
        return known[key] = make();
    }

    List<Line> Break(string text, TextStyle style, float size, float width)
    {
        var order = fonts.Order(Language, style.Face);
        var lines = new List<Line> { new() };
        int letters = 0;
        foreach (var token in RichText.Parse(text, style))
        {
            var word = new List<Placed>();
            float advance = token.Icon != "" ? size * IconSize : Shape(order, token.Text, size, word, letters, token.Color);
            // A blank at the end of a line takes no room.
            float blank = token.Text.EndsWith(' ') ? size * .25f : 0;
            var line = lines[^1];
            float x = line.Width + line.Blank;
            if (token.Break || (style.Wrap && x > 0 && x + advance - blank > width))
            {
                lines.Add(line = new());
                x = 0;
            }
            if (token.Icon != "")
                line.Glyphs.Add(new(null, 0, token.Icon, new(x, -size * 1.02f), null, letters++));
            foreach (var glyph in word)
                line.Glyphs.Add(glyph with { At = glyph.At + new Vector2(x, 0) });
            letters += token.Text.Length;
            (line.Width, line.Blank) = (x + advance - blank, blank);
        }
        return lines;
    }

    static SetText Place(List<Line> lines, TextStyle style, float size, Vector2? box)
    {
        var needs = new Vector2(lines.Max(l => l.Width), lines.Count * size * LineHeight);
        var spare = (box ?? needs) - needs;
        var glyphs = new List<Placed>();
        float y = spare.Y * style.Align.Y + size * Baseline;
        foreach (var line in lines)
        {
            var corner = new Vector2(((box ?? needs).X - line.Width) * style.Align.X, y);
            foreach (var glyph in line.Glyphs)
                glyphs.Add(glyph with { At = glyph.At + corner });
            y += size * LineHeight;
        }
        return new(glyphs, needs, size);
    }

    /// Shapes a word, each part of it in the first font that has its letters.
    static float Shape(FontFile[] order, string word, float size, List<Placed> into, int letter, Rgba? color)
    {
        float x = 0;
        for (int i = 0; i < word.Length; )
        {
            var font = For(order, word, i);
            int start = i;
            for (i++; i < word.Length && (IsMark(word, i) || For(order, word, i) == font); i++) { }
            float left = x;
            x += font.Shape(word[start..i], size, (glyph, gx, gy, cluster) =>
                into.Add(new(font, glyph, "", new(left + gx, gy), color, letter + start + cluster))
            );
        }
        return x;
    }

    static bool IsMark(string text, int i) =>
        char.IsLowSurrogate(text[i])
        || CharUnicodeInfo.GetUnicodeCategory(text, i) is UnicodeCategory.NonSpacingMark or UnicodeCategory.SpacingCombiningMark;

    static FontFile For(FontFile[] order, string text, int i)
    {
        int letter = char.IsHighSurrogate(text[i]) && i + 1 < text.Length ? char.ConvertToUtf32(text[i], text[i + 1]) : text[i];
        return Array.Find(order, f => f.Has(letter)) ?? order[0];
    }
}
