using System.Globalization;
using System.Text;

namespace Mewbay.Art;

/// <summary>A line of glyphs: from `First` to before `End`, beginning at `X` and `Width` wide.</summary>
readonly record struct Line(int First, int End, float X, float Width);

/// <summary>A text's words, shaped side by side on one endless line. Lengths are ems.</summary>
sealed class Words
{
    public const float IconSize = 1.25f;

    /// <summary>`Width` leaves out the blanks at the end.</summary>
    readonly record struct Word(int First, int End, float X, float Width, bool Opens);

    readonly List<Word> words = [];
    public readonly Markup Text;
    public readonly List<Glyph> Glyphs = [];

    /// <summary>The longest word: a line can't be narrower without breaking it.</summary>
    public readonly float Widest;

    public Words(Markup text, int language, Font[] fonts, HarfBuzzSharp.Buffer buffer)
    {
        Text = text;
        var plain = text.Plain;
        int manner = 0,
            icon = 0;
        float x = 0;
        for (int start = 0, end; start < plain.Length; start = end)
        {
            for (end = start + 1; end < plain.Length && !LineBreaks.Before(plain, end, language); )
                end++;
            int first = Glyphs.Count;
            float from = x;
            for (int i = start, next; i < end; i = next)
            {
                while (manner + 1 < text.Manners.Count && text.Manners[manner + 1].Start <= i)
                    manner++;
                int until = manner + 1 < text.Manners.Count ? Math.Min(end, text.Manners[manner + 1].Start) : end;
                var look = text.Manners[manner];
                next = i + 1;
                if (plain[i] == Markup.IconMark)
                    Glyphs.Add(new(null, (ushort)icon++, i, look, x, x += IconSize * look.Size));
                else if (plain[i] is not ('\n' or '\u200B'))
                {
                    var font = For(plain, i, fonts) ?? fonts[0];
                    for (next = Next(plain, i); next < until && plain[next] is not ('\n' or '\u200B' or Markup.IconMark); next = Next(plain, next))
                        if ((For(plain, next, fonts) ?? font) != font)
                            break;
                    x = font.Shape(plain.AsSpan(i, next - i), i, look, x, buffer, Glyphs);
                }
            }
            int visible = Glyphs.Count;
            while (visible > first && char.IsWhiteSpace(plain[Glyphs[visible - 1].Char]))
                visible--;
            var word = new Word(
                first,
                Glyphs.Count,
                from,
                (visible > first ? Glyphs[visible - 1].Next : from) - from,
                start > 0 && plain[start - 1] == '\n'
            );
            words.Add(word);
            Widest = Math.Max(Widest, word.Width);
        }
    }

    static int Next(string text, int i) => i + StringInfo.GetNextTextElementLength(text, i);

    /// <summary>The first font that has a letter; none for a blank, which any font has.</summary>
    static Font? For(string text, int i, Font[] fonts)
    {
        if (char.IsWhiteSpace(text[i]) || !Rune.TryGetRuneAt(text, i, out var letter))
            return null;
        foreach (var font in fonts)
            if (font.Has(letter.Value))
                return font;
        return null;
    }

    /// <summary>Breaks the text into lines. A word longer than a line is broken between its letters.</summary>
    public List<Line> Wrap(float width)
    {
        var lines = new List<Line>();
        int first = 0;
        float x = 0,
            end = 0;
        // Rounding must not push the last word out of a box that was made for it.
        width += .001f;
        foreach (var word in words)
        {
            if (word.Opens || (word.First > first && word.X + word.Width - x > width))
                Close(word.First, word.X);
            if (word.X + word.Width - x > width)
                for (int i = word.First; i < word.End; i++)
                    if (i > first && Glyphs[i].Next - x > width && Glyphs[i].Char != Glyphs[i - 1].Char)
                    {
                        end = Glyphs[i - 1].Next;
                        Close(i, Glyphs[i].X);
                    }
            end = word.X + word.Width;
        }
        Close(Glyphs.Count, 0);
        return lines;

        void Close(int next, float from)
        {
            lines.Add(new(first, next, x, Math.Max(0, end - x)));
            (first, x) = (next, from);
        }
    }
}
