/*
 * Turns a tagged text into a flat list of tokens: coloured stretches of text, icons and forced
 * line ends. `Parse` walks the text once and hands what stands in angle brackets to `Tag`, which
 * changes the shared stack of colours or adds an icon. All other text is cut where `Splits` allows
 * it and takes the colour on top of the stack.
 */
using System.Globalization;
using Mewbay.Engine;

namespace Mewbay.Art;

/// A stretch of text of one colour, or an icon. What stands between two tokens may be torn apart at a line's end.
readonly record struct Token(string Text, string Icon, Rgba? Color, bool Break);

/// Cuts a text with its tags into what stays together.
static class RichText
{
    const char Joint = '\u200b';
    const string NoStart = "、。，．！？：；）」』】〉》ー々ぁぃぅぇぉっゃゅょァィゥェォッャュョ…%!?,.:;)",
        NoEnd = "（「『【〈《(";

    /// Icons that texts name, where the picture is called otherwise.
    static readonly Dictionary<string, string> icons = new() { ["Icon_Churu"] = "icon/catnip" };

    public static List<Token> Parse(string text, TextStyle style)
    {
        var tokens = new List<Token>();
        var colors = new Stack<Rgba>();
        for (int i = 0; i < text.Length; )
        {
            if (text[i] == '<' && text.IndexOf('>', i) is > 0 and var end && Tag(text[(i + 1)..end], colors, tokens, style))
            {
                i = end + 1;
                continue;
            }
            if (text[i] == '\n')
                tokens.Add(new("", "", null, true));
            // The joint leaves no token; it only ends the stretch before it, so that a line may
            // break there.
            if (text[i] is '\n' or Joint)
            {
                i++;
                continue;
            }
            // The first letter is taken unchecked, so a `<` that opens no known tag stays as text
            // and the loop still moves on.
            int start = i++;
            while (i < text.Length && text[i] is not ('<' or '\n' or Joint) && !Splits(text[i - 1], text[i]))
                i++;
            tokens.Add(new(text[start..i], "", colors.TryPeek(out var color) ? color : null, false));
        }
        return tokens;
    }

    /// False for what only looks like a tag.
    static bool Tag(string tag, Stack<Rgba> colors, List<Token> tokens, TextStyle style)
    {
        // With `color=#`, six or eight hex digits make 13 or 15 letters. `color=#FFF` has 10,
        // matches no branch and is shown as text.
        if (tag.StartsWith("color=#") && tag.Length is 13 or 15 && uint.TryParse(tag.AsSpan(7), NumberStyles.HexNumber, null, out _))
            colors.Push(Rgba.Hex(tag[6..]));
        else if (tag == "/color")
            colors.TryPop(out _);
        else if (tag.StartsWith("sprite name="))
            tokens.Add(new("", Picture(tag[12..].Trim('"', '\\')), null, false));
        else if (tag.StartsWith("sprite=") && int.TryParse(tag.AsSpan(7), out int number))
            tokens.Add(new("", style.Icons.ElementAtOrDefault(number) ?? "", null, false));
        else
            return tag is "b" or "/b" or "i" or "/i";
        return true;
    }

    /// <summary>
    /// `Icon_Fish` and `Fish` differ: the first becomes `icon/fish`, the second `icon/Fish`.
    /// </summary>
    static string Picture(string name) =>
        icons.GetValueOrDefault(name)
        ?? (
            name.StartsWith("Icon_") ? "icon/" + name[5..].ToLowerInvariant()
            : name.Contains('/') ? name
            : "icon/" + name
        );

    /// <summary>
    /// A blank stays with the word before it. 猫 and 、 aren't parted, as 、 can't start a line.
    /// </summary>
    static bool Splits(char before, char after) =>
        before == ' ' || ((IsIdeograph(before) || IsIdeograph(after)) && !NoStart.Contains(after) && !NoEnd.Contains(before));

    static bool IsIdeograph(char c) => c is >= '\u2e80' and <= '\u9fff' or >= '\uff00' and <= '\uffef';
}
