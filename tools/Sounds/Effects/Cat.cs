/*
 * Makes a cat's sounds out of sines and noise. Voice adds up the harmonics of a gliding pitch and
 * lifts those near three resonances, two of which move with the mouth and tongue curves; Mew and
 * Chirrup only supply curves for it. Purr goes another way and sets drum thumps with a little
 * noise in a row.
 */
using Mewbay.Sounds.Synth;

namespace Mewbay.Sounds.Effects;

/// <summary>The voice of a small cat.</summary>
static class Cat
{
    /// <summary>Sings with a mouth that opens (0 "m", 1 "ah") and a tongue that comes forward (0 "oo", 1 "ee").</summary>
    public static Clip Voice(double seconds, Curve pitch, Curve open, Curve front, double purr = 0)
    {
        // Both carry over from one sample to the next, so the function below has to run once for
        // each sample, in order of time.
        double phase = 0,
            waver = 0;
        var random = new Random((int)(seconds * 1000));
        return Clip.Of(seconds, t =>
            {
                waver += .002 * (random.NextDouble() - .5) - waver * .002;
                double hz = pitch[t] * (1 + waver),
                    mouth = open[t],
                    tongue = front[t],
                    sum = 0;
                phase += hz / Clip.Rate;
                // The pitch must stay above zero, or n * hz would not reach 6500 and the loop
                // would not end. A steady 720 Hz gets nine harmonics, the last at 6480 Hz.
                for (int n = 1; n * hz < 6500; n++)
                {
                    double low = Near(n * hz, 420 + 650 * mouth, 180),
                        high = Near(n * hz, 950 + 500 * mouth + 1400 * tongue, 280),
                        top = Near(n * hz, 3700, 500);
                    sum += Math.Sin(Math.Tau * n * phase) / Math.Pow(n, .8) * (.08 + low + .85 * high + .12 * top);
                }
                // Swings 27 times a second between 1 - purr and 1: for a purr of .6, between .4
                // and 1.
                double throat = 1 - purr * (.5 + .5 * Math.Sin(Math.Tau * 27 * t));
                return sum * (.25 + .75 * mouth) * throat;
            })
            .Fade(.03, Math.Min(.12, seconds / 3));
    }

    public static Clip Mew(double hz = 720, double seconds = .26) =>
        Voice(
            seconds,
            new((0, hz * .85), (seconds * .35, hz * 1.12), (seconds, hz * .8)),
            new((0, .1), (seconds * .4, .8), (seconds, .15)),
            new((0, .9), (seconds * .5, .5), (seconds, .1))
        );

    /// <summary>The little question with which a cat says hello.</summary>
    public static Clip Chirrup(double hz = 560, double seconds = .3) =>
        Voice(
            seconds,
            new((0, hz * .8), (seconds * .6, hz), (seconds, hz * 1.5)),
            new((0, .15), (seconds, .5)),
            new((0, .8), (seconds * .6, .5), (seconds, 0)),
            .6
        );

    public static Clip Purr(double seconds)
    {
        // Breath in, breath out: the second is a little lower. Each beat of the throat is a soft thump with some breath.
        var purr = new Clip(seconds);
        // Each breath lasts .45 s, with 27 beats a second going in and 24 going out. i counts the
        // beats and gives each its own noise.
        for (double t = 0, i = 0; t < seconds - .05; t += 1 / (t % .9 < .45 ? 27 : 24.0), i++)
            purr.Add(
                Instruments
                    .Drum(118, 90, .06)
                    .Gain(.5)
                    .Add(Instruments.Drum(354, 90, .04), 0, .35)
                    .Add(Clip.Noise(.05, (int)i + 1).Band(760, .8).Swell(.004, .035), 0, 2),
                t,
                .6 + .4 * Math.Sin(Math.PI * (t % .45) / .45)
            );
        return purr.Fade(.12, .2);
    }

    /// <summary>
    /// Is 1 at the centre and one half at a distance of width: with 420 and 180, 600 Hz gives .5.
    /// </summary>
    static double Near(double hz, double centre, double width) => 1 / (1 + Math.Pow((hz - centre) / width, 2));
}
