namespace Mewbay.Sounds.Music;

/// <summary>A word of a bar, and when it sounds.</summary>
public readonly record struct Mark(double Beat, double Beats, string Text);

/// <summary>Reads what is written in a bar. Its words share the time equally: "-" holds the word before it, "." is silence,
/// and words in [ ] share one place.</summary>
public static class Phrase
{
    public static void Read(List<Mark> marks, string bar, double beat, double beats) =>
        Share(marks, new(bar.Replace("[", " [ ").Replace("]", " ] ").Split(' ', StringSplitOptions.RemoveEmptyEntries)), beat, beats);

    static void Share(List<Mark> marks, ArraySegment<string> words, double beat, double beats)
    {
        List<ArraySegment<string>> places = [];
        for (int i = 0, depth = 0, start = 0; i < words.Count; i++)
        {
            depth += words[i] switch
            {
                "[" => 1,
                "]" => -1,
                _ => 0,
            };
            if (depth != 0)
                continue;
            places.Add(words[start..(i + 1)]);
            start = i + 1;
        }
        double length = beats / places.Count;
        foreach (var place in places)
        {
            if (place.Count > 1)
                Share(marks, place[1..^1], beat, length);
            else if (place[0] == "-" && marks.Count > 0 && Math.Abs(marks[^1].Beat + marks[^1].Beats - beat) < .001)
                marks[^1] = marks[^1] with { Beats = marks[^1].Beats + length };
            else if (place[0] is not ("-" or "."))
                marks.Add(new(beat, length, place[0]));
            beat += length;
        }
    }
}
