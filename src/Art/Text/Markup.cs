/*
 * Splits a tagged text in one pass, made by the constructor. Letters gather in a builder, `Take`
 * turns each known tag into a new `Manner` or an icon, and the stacks remember what a closing tag
 * returns to. Afterwards only the three public results matter.
 */
using System.Globalization;
using System.Text;
using Mewbay.Engine;

namespace Mewbay.Art;

/// <summary>How the letters of a rich text look from `Start` on.</summary>
readonly record struct Manner(int Start, Rgba? Color, bool Bold, float Size);

/// <summary>A rich text taken apart: its plain letters, how they look, and the icons among them.</summary>
sealed class Markup
{
    /// <summary>Stands in the plain text where an icon is.</summary>
    public const char IconMark = '\uFFFC';

    readonly StringBuilder plain = new();
    readonly Stack<Rgba> colors = new();
    readonly Stack<float> sizes = new();
    /// <summary>
    /// A count, so that nested tags need as many closings.
    /// </summary>
    int bold;

    /// <summary>
    /// Ordered by `Start`. Of several with the same start the last one counts:
    /// "&lt;b&gt;Hi&lt;/b&gt;!" gives plain at 0, bold at 0 and plain at 2.
    /// </summary>
    public readonly List<Manner> Manners = [new(0, null, false, 1)];
    /// <summary>
    /// In the order of the icon marks in `Plain`.
    /// </summary>
    public readonly List<string> Icons = [];
    public readonly string Plain;

    public Markup(string text, IReadOnlyList<string> set)
    {
        for (int i = 0; i < text.Length; i++)
        {
            // A "<" that opens no known tag stays in the text, and reading goes on right behind
            // it, so in "a < b <b>c" the later tag still works.
            int end = text[i] == '<' ? text.IndexOf('>', i) : -1;
            if (end > 0 && Take(text.AsSpan(i + 1, end - i - 1), set))
                i = end;
            else if (text[i] != '\r')
                plain.Append(text[i]);
        }
        Plain = plain.ToString();
    }

    /// <summary>Obeys a tag; false when it is none and belongs to the text.</summary>
    bool Take(ReadOnlySpan<char> tag, IReadOnlyList<string> set)
    {
        if (tag.StartsWith("sprite"))
            return Icon(tag["sprite".Length..].Trim(), set);
        if (tag.StartsWith("color=#"))
        {
            // Seven characters come before the digits, so 13 and 15 allow six or eight of them.
            if (tag.Length is not (13 or 15) || !uint.TryParse(tag[7..], NumberStyles.HexNumber, CultureInfo.InvariantCulture, out _))
                return false;
            colors.Push(Rgba.Hex(tag[6..].ToString()));
        }
        else if (tag.StartsWith("size=") && tag.EndsWith("%"))
        {
            if (!float.TryParse(tag[5..^1], NumberStyles.Float, CultureInfo.InvariantCulture, out float percent))
                return false;
            // 120% becomes 1.2. An inner size replaces the outer one and isn't multiplied with it.
            sizes.Push(Math.Clamp(percent / 100, .1f, 4));
        }
        else
            switch (tag)
            {
                case "b":
                    bold++;
                    break;
                case "/b":
                    // A closing tag too many is swallowed without effect.
                    bold = Math.Max(0, bold - 1);
                    break;
                case "/color":
                    colors.TryPop(out _);
                    break;
                case "/size":
                    sizes.TryPop(out _);
                    break;
                default:
                    return false;
            }
        // Holds for the letters appended from now on.
        Manners.Add(new(plain.Length, colors.TryPeek(out var color) ? color : null, bold > 0, sizes.TryPeek(out float size) ? size : 1));
        return true;
    }

    /// <summary>
    /// Takes name="Icon_Apple", which becomes "icon/apple", or =3 for the entry 3 of `set`. A
    /// number beyond the set gives an empty name but keeps its mark, so marks and names stay in
    /// step.
    /// </summary>
    bool Icon(ReadOnlySpan<char> which, IReadOnlyList<string> set)
    {
        if (which.StartsWith("name="))
            Icons.Add(Picture(which["name=".Length..].Trim('"').ToString()));
        else if (which is ['=', ..] && int.TryParse(which[1..], NumberStyles.None, CultureInfo.InvariantCulture, out int number))
            Icons.Add(number < set.Count ? Picture(set[number]) : "");
        else
            return false;
        plain.Append(IconMark);
        return true;
    }

    /// <summary>The texts say "Icon_Apple" where the art says "icon/apple".</summary>
    static string Picture(string name) =>
        name.Contains('/') ? name
        : name == "Icon_Churu" ? "icon/catnip"
        : "icon/" + (name.StartsWith("Icon_") ? name["Icon_".Length..] : name).ToLowerInvariant();
}
