/*
 * Reads a piece line by line into settings, band and sections, and hands out the marks of a part
 * on request. The constructor does all the reading through Read, which tells the kinds of line
 * apart. Bars stay plain text until Marks passes them to Phrase, so a wrong note shows only when
 * the piece is played or proofread.
 */
using System.Globalization;
using Mewbay.Sounds.Synth;

namespace Mewbay.Sounds.Music;

/// <summary>A member of the band: how loud against the others (dB), where from left (-100) to right (100), how much of the room (%), and around which
/// key.</summary>
public sealed record Part(string Name, Instrument Instrument, double Level, double Pan, double Room, int Around);

/// <summary>A piece as it is written down; README.md tells how.</summary>
public sealed class Score
{
    sealed record Section(Section? Model, Dictionary<string, List<string>> Lines)
    {
        /// <summary>
        /// A part without a line here takes the model's, which may come from a model in turn. A "="
        /// takes only the model's bar at the same place. Null means that nobody wrote the part.
        /// </summary>
        public List<string>? Bars(string part) =>
            Lines.TryGetValue(part, out var own) ? [.. own.Select((bar, i) => bar == "=" ? Model!.Bars(part)![i] : bar)] : Model?.Bars(part);
    }

    readonly Dictionary<string, Section> sections = [];
    readonly Dictionary<string, string[]> settings = [];

    public string Name => settings["name"][0];

    /// <summary>The first line of the piece says what it is.</summary>
    public string What { get; }
    public List<Part> Band { get; } = [];
    public double Tempo => Number("tempo", 100);
    public int Beats => (int)Number("beats", 4);

    /// <summary>How much of a beat its first half takes: .5 is straight, .66 a triplet.</summary>
    public double Swing => Number("swing", 50) / 100;
    public double RoomSeconds => Number("room", 1.4);
    /// <summary>
    /// Names of sections in playing order; one that is named twice is played twice.
    /// </summary>
    public IReadOnlyList<string> Form => settings["form"];

    public Score(string file, TextReader text)
    {
        What = text.ReadLine()!.TrimStart('#', ' ');
        Section section = new(null, []);
        for (int number = 2; text.ReadLine() is { } line; number++)
            try
            {
                Read(line.Trim(), ref section);
            }
            catch (Exception e) when (e is FormatException or KeyNotFoundException or ArgumentException)
            {
                throw new FormatException($"{file}, line {number}: {e.Message}", e);
            }
    }

    void Read(string line, ref Section section)
    {
        if (line == "" || line[0] == '#')
            return;
        if (line[0] == '[')
        {
            // "[B like A]" gives B and A; A must stand earlier in the piece.
            var names = line.Trim('[', ']').Split(" like ");
            sections.Add(names[0], section = new(names.Length > 1 ? sections[names[1]] : null, []));
        }
        else if (line.Contains('|'))
        {
            // "flute | C4 | % |" splits into the name, two bars and an empty end. The slice below
            // drops the first and the last, so a line needs its closing bar line.
            var bars = line.Split('|', StringSplitOptions.TrimEntries);
            if (bars[0] is not ("chords" or "dynamics") && Band.All(p => p.Name != bars[0]))
                throw new FormatException($"{bars[0]} is not in the band");
            // Another line for the same part carries on where the last one stopped.
            if (!section.Lines.TryGetValue(bars[0], out var written))
                section.Lines.Add(bars[0], written = []);
            // "%" copies the text before it, so after "=" it means the model's bar at its own
            // place.
            foreach (string bar in bars[1..^1])
                written.Add(bar == "%" ? written[^1] : bar);
        }
        else
        {
            var words = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
            if (words[0].EndsWith(':'))
                Band.Add(Player(words));
            else
                settings.Add(words[0], words[1..]);
        }
    }

    static Part Player(string[] words)
    {
        // Finds a word and reads the number behind it; without the word the default holds.
        double Of(string what, double otherwise) => Array.IndexOf(words, what) is > 0 and var i ? Value(words[i + 1]) : otherwise;
        int octave = -1,
            around = Array.IndexOf(words, "around");
        return new(
            words[0][..^1],
            Instruments.Named(words[1]),
            Of("level", 0),
            Of("pan", 0),
            Of("room", 25),
            around < 0 ? 60 : Notes.Key(words[around + 1], ref octave)
        );
    }

    double Number(string setting, double otherwise) => settings.TryGetValue(setting, out var words) ? Value(words[0]) : otherwise;

    static double Value(string word) => double.Parse(word, CultureInfo.InvariantCulture);

    /// <summary>
    /// The chords decide how long a section is, so each one played needs them, its own or its
    /// model's.
    /// </summary>
    public int Bars(string section) => sections[section].Bars("chords")!.Count;

    /// <summary>All that a part has in a section, in order. A line shorter than the section begins again.</summary>
    public List<Mark> Marks(string section, string part)
    {
        // One list for the whole section lets "-" hold a note over a bar line, but not into the
        // next section.
        List<Mark> marks = [];
        if (sections[section].Bars(part) is { } bars)
            for (int i = 0; i < Bars(section); i++)
                Phrase.Read(marks, bars[i % bars.Count], i * Beats, Beats);
        return marks;
    }
}
