using System.Globalization;
using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Art;

/// <summary>Sets rich texts: shapes their words, breaks them into lines and shrinks them until they fit.</summary>
public sealed class Typesetter(Fonts fonts) : ITypesetter
{
    /// <summary>Steps in which a text shrinks, so that letters are drawn in few sizes.</summary>
    const float Step = .04f;

    /// <summary>A last line of fewer letters looks forgotten.</summary>
    const int Company = 3;

    /// <summary>Half the height of a capital: what stands in the middle of a line.</summary>
    const float Middle = .35f;

    readonly record struct Wish(string Text, TextStyle Style, Vector2 Box, int Language);

    readonly Recent<Wish, SetText> recent = new(1500);
    readonly HarfBuzzSharp.Buffer buffer = new();

    public int Language { get; set; } = 1;

    public Vector2 Measure(string text, TextStyle style, float width = float.PositiveInfinity) => Set(text, style, new(width, 0)).Size;

    public int Letters(string text)
    {
        Number(new Markup(text, []).Plain, out int count);
        return count;
    }

    /// <summary>Sets a text in a box. One without a width or a height is as large as the text needs.</summary>
    public SetText Set(string text, TextStyle style, Vector2 box)
    {
        var wish = new Wish(text, style, box, Language);
        return recent.Find(wish) ?? recent.Keep(wish, Make(text, style, box));
    }

    SetText Make(string text, TextStyle style, Vector2 box)
    {
        if (box.X <= 0)
            box.X = float.PositiveInfinity;
        var words = new Words(new Markup(text, style.Icons), Language, fonts.For(Language, style.Face), buffer);
        for (float size = style.Size; ; size = MathF.Max(size - style.Size * Step, TextStyle.Smallest))
        {
            var lines = words.Wrap(style.Wrap ? box.X / size : float.PositiveInfinity);
            float height = lines.Count * size * Fonts.LineHeight(Language),
                widest = size * Math.Max(words.Widest, lines.Max(l => l.Width));
            bool fits = widest <= box.X + .5f && (box.Y <= 0 || height <= box.Y + .5f);
            if (fits || size <= TextStyle.Smallest)
            {
                if (style.Align.X == .5f || lines[^1].End - lines[^1].First < Company)
                    lines = Balance(words, lines);
                return Place(words, lines, size, height / lines.Count, style.Align, box);
            }
        }
    }

    /// <summary>Makes lines about equally long, so that no word is left alone on the last one.</summary>
    static List<Line> Balance(Words words, List<Line> lines)
    {
        if (lines.Count == 1 || words.Text.Plain.Contains('\n'))
            return lines;
        float most = lines.Max(l => l.Width),
            least = Math.Max(words.Widest, lines.Sum(l => l.Width) / lines.Count);
        for (int i = 0; i < 6 && least < most; i++)
        {
            float middle = (least + most) / 2;
            var better = words.Wrap(middle);
            if (better.Count > lines.Count)
                least = middle;
            else
                (most, lines) = (middle, better);
        }
        return lines;
    }

    static SetText Place(Words words, List<Line> lines, float size, float pitch, Vector2 align, Vector2 box)
    {
        var letters = new List<Letter>(words.Glyphs.Count);
        var numbers = Number(words.Text.Plain, out _);
        var room = new Vector2(lines.Max(l => l.Width) * size, lines.Count * pitch);
        float left = float.IsFinite(box.X) ? box.X : room.X,
            y = (box.Y > 0 ? (box.Y - room.Y) * align.Y : 0) + pitch / 2;
        foreach (var line in lines)
        {
            float x = (left - line.Width * size) * align.X - line.X * size;
            foreach (var g in words.Glyphs.GetRange(line.First, line.End - line.First))
            {
                var (_, color, bold, own) = g.Manner;
                if (g.Font == null)
                {
                    float side = Words.IconSize * own * size;
                    letters.Add(new(null, 0, words.Text.Icons[g.Id], new(x + g.X * size, y - side / 2), side, color, bold, numbers[g.Char]));
                }
                else if (!char.IsWhiteSpace(words.Text.Plain[g.Char]))
                    letters.Add(
                        new(g.Font, g.Id, "", new(x + (g.X + g.Dx) * size, y + (Middle + g.Dy) * size), own * size, color, bold, numbers[g.Char])
                    );
            }
            y += pitch;
        }
        return new([.. letters], room);
    }

    /// <summary>Numbers the letters as a reader counts them: marks belong to their letter, ends of lines and zero-width blanks are none.</summary>
    static int[] Number(string text, out int count)
    {
        var numbers = new int[text.Length];
        count = 0;
        for (int i = 0, next; i < text.Length; i = next)
        {
            next = i + StringInfo.GetNextTextElementLength(text, i);
            numbers.AsSpan(i, next - i).Fill(count);
            if (text[i] is not ('\n' or '\u200B'))
                count++;
        }
        return numbers;
    }
}
