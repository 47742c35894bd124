using Mewbay.Sounds.Music;
using Mewbay.Sounds.Synth;

namespace Mewbay.Sounds.Effects;

/// <summary>What the resort is made of, as one hears it.</summary>
static class Matter
{
    /// <summary>A few notes in the notation of the scores, within so many seconds.</summary>
    public static Clip Play(Instrument instrument, double seconds, string notes, double force = .7)
    {
        var clip = new Clip();
        List<Mark> marks = [];
        int octave = -1;
        Phrase.Read(marks, notes, 0, seconds);
        foreach (var mark in marks)
        foreach (string note in mark.Text.TrimEnd('!', '?').Split('+'))
            clip.Add(
                instrument.Play(
                    Notes.Key(note, ref octave),
                    mark.Beats,
                    force
                        + (
                            mark.Text[^1] switch
                            {
                                '!' => .2,
                                '?' => -.2,
                                _ => 0,
                            }
                        )
                ),
                mark.Beat
            );
        return clip;
    }

    public static Clip Hit(Instrument drum, double force = .7, double key = 60) => drum.Play(key, .3, force);

    /// <summary>A drop falls into water: the bubble that it leaves rings higher as it rises.</summary>
    public static Clip Drop(double hz, double decay = .12, double rise = 1.6)
    {
        double phase = 0;
        return Clip.Of(decay * 1.3, t => Math.Sin(Math.Tau * (phase += hz * (1 + (rise - 1) * t / decay) / Clip.Rate))).Swell(.004, decay);
    }

    /// <summary>Many drops, at random between two pitches.</summary>
    public static Clip Drops(int count, double seconds, double low, double high, int seed = 1)
    {
        var random = new Random(seed);
        var clip = new Clip();
        for (int i = 0; i < count; i++)
        {
            double hz = low * Math.Pow(high / low, random.NextDouble());
            clip.Add(Drop(hz, 40 / hz + .03, 1.2 + random.NextDouble()), seconds * random.NextDouble(), .2 + .8 * random.NextDouble());
        }
        return clip;
    }

    /// <summary>Moving air: a gust whose pitch follows the curve.</summary>
    public static Clip Gust(double seconds, Curve hz, double width = 1.2, int seed = 1) =>
        Clip.Noise(seconds, seed).Band(hz, width).Band(hz, width).Shape(t => Math.Pow(Math.Sin(Math.PI * Math.Pow(t / seconds, .7)), 2));

    /// <summary>A dull thing lands on a soft one. A small speaker plays only the soft one.</summary>
    public static Clip Thud(double hz = 110, double decay = .12) =>
        Instruments.Drum(hz, hz * .6, decay).Add(Clip.Noise(.09).Band(750, .6).Swell(.003, .09), 0, 2.2);

    public static Clip Knock(double hz, double decay = .07) =>
        new Struck((1, 1, decay), (1.52, .5, decay * .8), (2.71, .3, decay * .5))
        {
            Mallet = 2500,
            Knock = .4,
            KnockHz = hz * 1.4,
        }.Play(69 + 12 * Math.Log2(hz / 440));

    /// <summary>Paper or a card: a short crackle of many tiny folds.</summary>
    public static Clip Paper(double seconds, double hz = 2600, int seed = 1)
    {
        var random = new Random(seed);
        double fold = 0;
        return Clip.Noise(seconds, seed)
            .Shape(_ => fold = random.NextDouble() < .004 ? .4 + .6 * random.NextDouble() : fold * .9985)
            .Band(hz, .9)
            .Band(hz, .9)
            .Fade(.004, seconds * .6);
    }

    /// <summary>The same sound again and again, at the given times.</summary>
    public static Clip At(this Clip clip, params double[] times)
    {
        var all = new Clip();
        foreach (double time in times)
            all.Add(clip, time);
        return all;
    }
}
