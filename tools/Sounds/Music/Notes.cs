namespace Mewbay.Sounds.Music;

/// <summary>Reads the names of notes and chords.</summary>
public static class Notes
{
    const string Letters = "C D EF G A B";

    /// <summary>"C#" is 1, "Bb" is 10.</summary>
    public static int Class(string name)
    {
        int letter = name.Length is 1 or 2 && name[0] != ' ' ? Letters.IndexOf(name[0]) : -1;
        int shift =
            name.Length < 2
                ? 0
                : name[1] switch
                {
                    '#' => 1,
                    'b' => -1,
                    _ => 99,
                };
        return letter >= 0 && shift < 99 ? (letter + shift + 12) % 12 : throw new FormatException($"\"{name}\" is no note");
    }

    /// <summary>"C4" is 60. A note without an octave takes that of the note before it.</summary>
    public static int Key(string name, ref int octave)
    {
        if (char.IsDigit(name[^1]))
            (octave, name) = (name[^1] - '0', name[..^1]);
        else if (octave < 0)
            throw new FormatException($"\"{name}\" needs an octave, as the first note of its line");
        // Cb5 lies below C5, B#4 above B4.
        int turn = name switch
        {
            "Cb" => -12,
            "B#" => 12,
            _ => 0,
        };
        return Class(name) + turn + (octave + 1) * 12;
    }
}

/// <summary>A chord as written above a melody: "Gm7", "Bbmaj9", "C/E".</summary>
public sealed record Chord(string Name, int Root, int Bass, int[] Tones)
{
    static readonly Dictionary<string, int[]> Kinds = new()
    {
        [""] = [0, 4, 7],
        ["5"] = [0, 7, 12],
        ["6"] = [0, 4, 7, 9],
        ["69"] = [0, 4, 7, 9, 14],
        ["add9"] = [0, 4, 7, 14],
        ["maj7"] = [0, 4, 7, 11],
        ["maj9"] = [0, 4, 7, 11, 14],
        ["maj7#11"] = [0, 4, 7, 11, 18],
        ["7"] = [0, 4, 7, 10],
        ["9"] = [0, 4, 7, 10, 14],
        ["13"] = [0, 4, 7, 10, 21],
        ["7b9"] = [0, 4, 7, 10, 13],
        ["7#5"] = [0, 4, 8, 10],
        ["sus4"] = [0, 5, 7],
        ["sus2"] = [0, 2, 7],
        ["7sus4"] = [0, 5, 7, 10],
        ["9sus4"] = [0, 5, 7, 10, 14],
        ["m"] = [0, 3, 7],
        ["m6"] = [0, 3, 7, 9],
        ["m7"] = [0, 3, 7, 10],
        ["m9"] = [0, 3, 7, 10, 14],
        ["m11"] = [0, 3, 7, 10, 17],
        ["madd9"] = [0, 3, 7, 14],
        ["mmaj7"] = [0, 3, 7, 11],
        ["m7b5"] = [0, 3, 6, 10],
        ["dim7"] = [0, 3, 6, 9],
        ["aug"] = [0, 4, 8],
    };

    public static Chord Read(string name)
    {
        var (upper, bass) = name.Split('/') is [var u, var b] ? (u, b) : (name, null);
        int letters = upper.Length > 1 && upper[1] is '#' or 'b' ? 2 : 1;
        int root = Notes.Class(upper[..letters]);
        return Kinds.TryGetValue(upper[letters..], out var tones)
            ? new(name, root, bass == null ? root : Notes.Class(bass), tones)
            : throw new FormatException($"\"{name}\" is no chord I know");
    }

    /// <summary>The key of a degree (1, 3, 5, 7, 8) for a bass whose lowest note is `floor`.</summary>
    public int Degree(int degree, int floor)
    {
        int bass = floor + (Bass - floor % 12 + 12) % 12,
            root = floor + (Root - floor % 12 + 12) % 12;
        return degree switch
        {
            1 => bass,
            3 or 5 => root + Tones[degree / 2],
            7 => root + (Tones.Length > 3 && Tones[3] < 12 ? Tones[3] : 12),
            8 => bass + 12,
            _ => throw new FormatException($"degree {degree} is none of 1 3 5 7 8"),
        };
    }

    /// <summary>Four notes near the key `around`, as near as can be to the notes that the part played before.</summary>
    public int[] Voices(int around, int[]? before)
    {
        // The bass has the root already; the colour matters more.
        var classes = (Tones.Length > 4 ? Tones[1..] : Tones).Select(t => (Root + t) % 12).Distinct().Order().ToArray();
        return Enumerable
            .Range(around - 12, 18)
            .Where(k => classes.Contains(k % 12))
            .Select(lowest => Enumerable.Range(lowest, 24).Where(k => classes.Contains(k % 12)).Take(4).ToArray())
            .MinBy(v => Math.Abs(v.Average() - around) + (before == null ? 0 : v.Zip(before, (a, b) => Math.Abs(a - b)).Sum()) + Rubs(v))!;
    }

    /// <summary>Neighbouring semitones at the top of a chord sound like a mistake, at its bottom like mud.</summary>
    static double Rubs(int[] voices) => voices.Zip(voices.Skip(1), (a, b) => b - a == 1 ? 5.0 : 0).Sum();
}
