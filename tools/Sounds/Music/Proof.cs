namespace Mewbay.Sounds.Music;

/// <summary>Reads a score as a strict teacher would and names the notes that grate, so that each of them is meant.</summary>
public static class Proof
{
    public static IEnumerable<string> Doubts(Score score)
    {
        foreach (string section in score.Form.Distinct())
        foreach (var part in score.Band)
        {
            int octave = -1;
            var chords = score.Marks(section, "chords");
            foreach (var mark in score.Marks(section, part.Name))
            {
                var chord = Chord.Read(chords.Last(c => c.Beat <= mark.Beat + .01).Text);
                string text = mark.Text.TrimEnd('!', '?', '~');
                if (!char.IsUpper(text[0]))
                    continue;
                foreach (string note in text.Split('/', '+'))
                {
                    int above = (Notes.Key(note, ref octave) - chord.Root) % 12;
                    bool strong = mark.Beat % (score.Beats == 4 ? 2 : score.Beats) < .01 || mark.Beats >= 1.5;
                    if (strong && mark.Beats >= .5 && !Fits(chord, above))
                        yield return $"{score.Name}, {section}, bar {(int)(mark.Beat / score.Beats) + 1}, beat {mark.Beat % score.Beats + 1:0.##}: {part.Name} has {text} over {chord.Name}";
                }
            }
        }
    }

    /// <summary>A note fits when the chord has it, or when it lies a whole tone above a note that the chord has.</summary>
    static bool Fits(Chord chord, int above)
    {
        var tones = chord.Tones.Select(t => t % 12).ToHashSet();
        return tones.Contains(above) || (tones.Contains((above + 10) % 12) && !tones.Contains((above + 11) % 12));
    }
}
