namespace Mewbay.Art;

/// <summary>Where a line may end. What blanks don't part is parted by zero-width blanks in the texts (Thai) or by its phrases (Chinese,
/// Japanese).</summary>
static class LineBreaks
{
    const string NeverFirst = "、。，．・：；？！…‥ー々〜～的了吗嗎吧呢们們ぁぃぅぇぉっゃゅょゎァィゥェォッャュョヮヵヶ）」』】〉》〕］｝’”»%,.:;?!)]}",
        NeverLast = "（「『【〈《〔［｛‘“([{#$";

    /// <summary>Whether a line may begin with the letter at `i`.</summary>
    public static bool Before(string text, int i, int language)
    {
        char last = text[i - 1],
            next = text[i];
        if (last is '\n' or '\u200B')
            return true;
        if (next is ' ' or '\u00A0' || last == '\u00A0')
            return false;
        if (last == ' ')
            // An icon and the amount behind it stay together, and so do French words and their marks.
            return i < 2 || !(text[i - 2] is Markup.IconMark or '«' || NeverFirst.Contains(next));
        if (last == '-')
            return i > 1 && char.IsLetter(text[i - 2]) && char.IsLetter(next);
        return (Loose(last) || Loose(next)) && !NeverFirst.Contains(next) && !NeverLast.Contains(last) && Phrases.Begin(text, i, language);
    }

    static bool Loose(char c) => c is >= '\u2E80' and <= '\u9FFF' or >= '\uF900' and <= '\uFAFF' or >= '\uFF00' and <= '\uFF9F';
}
