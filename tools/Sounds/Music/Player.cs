/*
 * Turns a score into two channels of equal length. The public Play renders each part on a line of
 * its own, brings it to its loudness, spreads it between left and right and gathers what goes to
 * the room; echo and final level come last. The private Play walks through the form and turns
 * marks into strokes, while Follow, Hands, Swing, Accent and Stress settle which keys sound, when
 * and how hard. Positions are counted in beats until Swing and `beat` make seconds of them.
 */
using Mewbay.Sounds.Synth;

namespace Mewbay.Sounds.Music;

/// <summary>Plays a score as a band would: a little late here, a little louder there, and round in a circle.</summary>
public sealed class Player(Score score)
{
    /// <summary>Music stays a little below the effects.</summary>
    const double Target = -25;

    static readonly Dictionary<string, double> Dynamics = new()
    {
        ["pp"] = .38,
        ["p"] = .48,
        ["mp"] = .57,
        ["mf"] = .66,
        ["f"] = .76,
    };

    readonly double beat = 60 / score.Tempo;
    /// <summary>
    /// 16 bars of 4 beats at tempo 100 last 38.4 seconds.
    /// </summary>
    readonly double seconds = score.Form.Sum(score.Bars) * score.Beats * 60 / score.Tempo;

    /// <summary>The whole piece, left and right. What still rings at its end is heard at its beginning, so that it can go round for ever.</summary>
    public (float[] Left, float[] Right) Play()
    {
        // Asking a Loop for the length makes these arrays match the lines that the parts return.
        int length = new Loop(seconds).Samples.Length;
        float[] left = new float[length],
            right = new float[length],
            room = new float[length];
        foreach (var part in score.Band)
        {
            var line = Play(part);
            double loudness = Loudness.OfPiece(line);
            // A part that never sounds would get an infinite gain, and zero times infinity would
            // spoil the whole mix with NaN.
            if (double.IsNegativeInfinity(loudness))
                continue;
            double gain = Math.Pow(10, (Target + part.Level - loudness) / 20);
            // Pan -100, 0 and 100 become 0, 45 and 90 degrees. The squares of cosine and sine add
            // up to 1, so a part keeps its power wherever it stands.
            double angle = (part.Pan / 100 + 1) * Math.PI / 4;
            for (int i = 0; i < length; i++)
            {
                left[i] += (float)(line[i] * gain * Math.Cos(angle));
                right[i] += (float)(line[i] * gain * Math.Sin(angle));
                room[i] += (float)(line[i] * gain * part.Room / 100);
            }
        }
        // The first time round fills the room, the second time is kept.
        var walls = new Room(score.RoomSeconds);
        // The walls keep their state between the two rounds, so the beginning carries the echo of
        // the end.
        foreach (float sample in room)
            walls.Next(sample);
        for (int i = 0; i < length; i++)
        {
            var (l, r) = walls.Next(room[i]);
            left[i] += l;
            right[i] += r;
        }
        double level = Math.Pow(10, (Target - Loudness.OfPiece(left, right)) / 20);
        return ([.. left.Select(s => (float)(s * level))], [.. right.Select(s => (float)(s * level))]);
    }

    float[] Play(Part part)
    {
        var line = new Loop(seconds);
        // Adding up the characters gives the same seed in every run, which a string's hash code
        // would not.
        var random = new Random(part.Name.Sum(c => c) + score.Name.Length);
        // Kept from section to section, so that the first chord of one lies close to the last of
        // the other.
        int[]? voices = null;
        double start = 0;
        foreach (string section in score.Form)
        {
            var chords = score.Marks(section, "chords");
            var dynamics = score.Marks(section, "dynamics");
            // Each section starts without an octave, so its first note has to name one.
            int octave = -1;
            foreach (var mark in Follow(score.Marks(section, part.Name), chords))
            {
                // The small margin forgives rounding where a beat was divided, as in thirds. A
                // chord must have begun by the time of the mark, or Last throws.
                var chord = Chord.Read(chords.Last(c => c.Beat <= mark.Beat + .01).Text);
                voices = chord.Voices(part.Around, voices);
                string text = mark.Text.TrimEnd('!', '?', '~');
                string manner = mark.Text[text.Length..];
                // Until a section writes its first dynamic, it is mf.
                double force = Dynamics[dynamics.LastOrDefault(d => d.Beat <= mark.Beat + .01, new(0, 0, "mf")).Text];
                // An mf on the first beat with "!" gives .66 * 1.06 + .14, about .84, and chance
                // moves it by up to .02.
                force = Math.Clamp(force * Accent(mark.Beat) + Stress(manner) + .04 * (random.NextDouble() - .5), .12, 1);
                double time = (start + Swing(mark.Beat)) * beat + .008 * (random.NextDouble() - .5);
                // Both ends go through Swing: at .66 the first half of a beat lasts .66 and the
                // second .34.
                double length = (Swing(mark.Beat + mark.Beats) - Swing(mark.Beat)) * beat;
                var strokes = part.Instrument is Beaten ? [(60, 0, 1)] : Hands(text, chord, voices, part.Around, ref octave);
                // A later stroke is shortened by its delay, so that all keys are let go together.
                // A roll takes only the keys.
                foreach (var (key, delay, weight) in strokes)
                    if (manner.Contains('~'))
                        Roll(line, part.Instrument, key, time, length, force);
                    else
                        line.Put(part.Instrument.Play(key, length - delay, force * weight), time + delay);
            }
            start += score.Bars(section) * score.Beats;
        }
        return line.Samples;
    }

    /// <summary>Whoever holds a chord while the harmony moves on goes along with it.</summary>
    static IEnumerable<Mark> Follow(List<Mark> marks, List<Mark> chords)
    {
        // An "x" over beats 0 to 4 with a new chord at 2 becomes two marks, 0 to 2 and 2 to 4.
        // Other words pass whole.
        foreach (var mark in marks)
        {
            double end = mark.Beat + mark.Beats,
                beat = mark.Beat;
            foreach (var next in chords.Where(c => mark.Text == "x" && c.Beat > mark.Beat + .01 && c.Beat < end - .01))
            {
                yield return mark with
                {
                    Beat = beat,
                    Beats = next.Beat - beat,
                };
                beat = next.Beat;
            }
            yield return mark with
            {
                Beat = beat,
                Beats = end - beat,
            };
        }
    }

    /// <summary>What the hands do for one word: which keys, how many seconds one after the other, how strongly.</summary>
    static IEnumerable<(int Key, double Delay, double Weight)> Hands(string text, Chord chord, int[] voices, int around, ref int octave)
    {
        // A capital means written notes; all other words are signs for the hands. The list is
        // filled at once because each note may change the octave for the next.
        if (char.IsUpper(text[0]))
        {
            List<(int, double, double)> notes = [];
            // A grace note, written "D/E", comes just before its note.
            foreach (var (name, i) in text.Split('/').Select((n, i) => (n, i)))
            foreach (string together in name.Split('+'))
                notes.Add((Notes.Key(together, ref octave), text.Contains('/') ? i * .07 : 0, text.Contains('/') && i == 0 ? .7 : 1));
            return notes;
        }
        // Voices gives four keys from low to high, which the letters p, i, m and a pick singly.
        // "d" runs up through them 13 ms apart, "u" down through the top three.
        return text switch
        {
            "x" => voices.Select(v => (v, 0.0, 1.0)),
            "d" => voices.Select((v, i) => (v, i * .013, 1 - i * .04)),
            "u" => voices.Reverse().Take(3).Select((v, i) => (v, i * .011, .8 - i * .08)),
            "p" => [(voices[0], 0, 1)],
            "i" => [(voices[1], 0, .9)],
            "m" => [(voices[2], 0, .9)],
            "a" => [(voices[3], 0, .95)],
            _ when int.TryParse(text, out int degree) => [(chord.Degree(degree, around), 0, 1)],
            _ => throw new FormatException($"nobody knows how to play \"{text}\""),
        };
    }

    /// <summary>Marimbas and their like hold a long note by striking it again and again.</summary>
    static void Roll(Loop line, Instrument instrument, int key, double time, double seconds, double force)
    {
        // Half a second takes six strokes: the first at full force, the others growing from about
        // .6 towards .8 of it, each odd one a little stronger.
        const double Stroke = .085;
        for (int i = 0; i * Stroke < seconds - .05; i++)
            line.Put(instrument.Play(key, Stroke, force * (i == 0 ? 1 : .55 + .25 * i * Stroke / seconds + .05 * (i % 2))), time + i * Stroke);
    }

    static double Stress(string manner) =>
        manner.Contains('!') ? .14
        : manner.Contains('?') ? -.16
        : 0;

    /// <summary>
    /// The first arm that matches wins. In a bar of 4 the beats weigh 1.06, .95, 1 and .95, the
    /// halves between them .89 and finer places .84.
    /// </summary>
    double Accent(double at) =>
        (at % score.Beats) switch
        {
            < .01 => 1.06,
            var b when Math.Abs(b - score.Beats / 2.0) < .01 => 1,
            var b when b % 1 < .01 => .95,
            var b when Math.Abs(b % 1 - .5) < .01 => .89,
            _ => .84,
        };

    /// <summary>
    /// Whole beats stay where they are and the two halves between them are stretched or squeezed.
    /// With .66, .25 moves to .33, .5 to .66 and .75 to .83. The tiny addend lets 2.9999999 count
    /// as 3.
    /// </summary>
    double Swing(double at)
    {
        double whole = Math.Floor(at + 1e-6),
            part = at - whole;
        return whole + (part < .5 ? part * 2 * score.Swing : score.Swing + (part - .5) * 2 * (1 - score.Swing));
    }
}
