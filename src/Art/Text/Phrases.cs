using System.Text.Json;

namespace Mewbay.Art;

/// <summary>Where a line may break in Japanese and Chinese, which don't part their words by blanks.</summary>
static class Phrases
{
    /// <summary>Weights for the letters around a place, learned by BudouX from much Japanese: `From` counts from the letter behind it.</summary>
    readonly record struct Clue(int From, int Length, Dictionary<string, int>.AlternateLookup<ReadOnlySpan<char>> Weights);

    static readonly Lazy<(Clue[] Clues, int Least)> japanese = new(() =>
    {
        var groups = JsonSerializer.Deserialize<Dictionary<string, Dictionary<string, int>>>(Open("japanese.json"))!;
        return ([.. groups.Select(g => Read(g.Key, g.Value))], groups.Values.Sum(g => g.Values.Sum()) / 2);

        // One letter, two or three; the first group of each begins three, two and three letters before the place.
        static Clue Read(string name, Dictionary<string, int> weights)
        {
            int length = "UBT".IndexOf(name[0]) + 1;
            return new(name[2] - '1' - (length == 2 ? 2 : 3), length, weights.GetAlternateLookup<ReadOnlySpan<char>>());
        }
    });

    /// <summary>Japanese words in the middle of which the weights see a place to break.</summary>
    static readonly string[] whole =
    [
        "絵はがき", "わたしたち", "またたび", "がまん", "さがし", "いくつか", "見のがし", "逃がし", "落とし", "はちみつ", "はしご", "はしっこ",
        "もようがえ", "着がえ", "まちがえ", "ととのえ", "みがき", "ゆるし", "つながないで", "きゅっきゅっ",
    ];

    /// <summary>Signs that lead in what follows them, in Chinese.</summary>
    const string Leaders = "0123456789我你他她它在把被给給从從向对對和与與或很更最太不没沒也都就还還又再只别別请請会會能可是有这這那每第一两兩三先让讓到用为為去来來";

    /// <summary>Chinese words of two signs or more.</summary>
    const int LongestWord = 4;

    static readonly Lazy<HashSet<string>.AlternateLookup<ReadOnlySpan<char>>> chinese = new(() =>
    {
        using var reader = new StreamReader(Open("chinese.txt"));
        return reader.ReadToEnd().Split('\n').ToHashSet().GetAlternateLookup<ReadOnlySpan<char>>();
    });

    static Stream Open(string file) => typeof(Phrases).Assembly.GetManifestResourceStream(file)!;

    /// <summary>Whether a new phrase begins with the letter at `i`.</summary>
    public static bool Begin(string text, int i, int language) =>
        language switch
        {
            Fonts.Japanese => InJapanese(text, i),
            Fonts.Simplified or Fonts.Traditional => InChinese(text, i),
            _ => true,
        };

    static bool InJapanese(ReadOnlySpan<char> text, int i)
    {
        var (clues, least) = japanese.Value;
        int score = 0;
        foreach (var (from, length, weights) in clues)
            if (i + from >= 0 && i + from + length <= text.Length && weights.TryGetValue(text.Slice(i + from, length), out int weight))
                score += weight;
        if (score <= least)
            return false;
        foreach (var word in whole)
            if (text[Math.Max(0, i - word.Length + 1)..Math.Min(text.Length, i + word.Length - 1)].Contains(word, StringComparison.Ordinal))
                return false;
        return true;
    }

    /// <summary>Never inside a known word. A sign of its own stays with what is before it, or with what it leads in.</summary>
    static bool InChinese(ReadOnlySpan<char> text, int i)
    {
        if (!IsSign(text[i - 1]) || !IsSign(text[i]))
            return true;
        bool begins = Leaders.Contains(text[i]),
            ends = !Leaders.Contains(text[i - 1]);
        for (int from = Math.Max(0, i - LongestWord); from <= i; from++)
        for (int end = Math.Max(i, from + 2); end <= Math.Min(text.Length, from + LongestWord); end++)
            if (chinese.Value.Contains(text[from..end]))
            {
                if (from < i && i < end)
                    return false;
                begins |= from == i;
                ends |= end == i;
            }
        return begins && ends;
    }

    static bool IsSign(char c) => c is >= '\u3400' and <= '\u9FFF' or >= '0' and <= '9';
}
