namespace Mewbay.Sounds.Synth;

/// <summary>Measures how loud people find a sound, as broadcasters do: treble counts more, bass less, silence not at all.</summary>
public static class Loudness
{
    const double Offset = -.691;

    /// <summary>The loudness of a whole piece in LUFS, from blocks of 0.4 s that overlap by three quarters.</summary>
    public static double OfPiece(params float[][] channels)
    {
        var blocks = Blocks(channels, .4, .1).Where(p => Level(p) > -70).ToList();
        if (blocks.Count == 0)
            return double.NegativeInfinity;
        double gate = Level(blocks.Average()) - 10;
        return Level(blocks.Where(p => Level(p) > gate).Average());
    }

    /// <summary>The loudness of an effect: its loudest fifth of a second, for that is how long the ear takes to judge a short sound.</summary>
    public static double OfEffect(float[] samples) =>
        Level(
            Blocks(
                    [
                        [.. samples, .. new float[Clip.Rate / 5]],
                    ],
                    .2,
                    .02
                )
                .Max()
        );

    static double Level(double power) => Offset + 10 * Math.Log10(power + 1e-12);

    /// <summary>The mean power of each block, all channels together.</summary>
    static IEnumerable<double> Blocks(float[][] channels, double seconds, double step)
    {
        var power = new double[channels[0].Length + 1];
        foreach (var weighted in channels.Select(Weigh))
        {
            double sum = 0;
            for (int i = 0; i < weighted.Length; i++)
                power[i + 1] += sum += weighted[i] * weighted[i];
        }
        int length = (int)(seconds * Clip.Rate);
        for (int start = 0; start + length < power.Length; start += (int)(step * Clip.Rate))
            yield return (power[start + length] - power[start]) / length;
    }

    static double[] Weigh(float[] samples)
    {
        // The head's shelf and the ear's weak bass, as in ITU-R BS.1770, for 44.1 kHz.
        var shelf = Filter([.. samples.Select(s => (double)s)], 1.5308412300, -2.6509799951, 1.1690790799, -1.6636551132, .7125954280);
        return Filter(shelf, 1, -2, 1, -1.9891696736, .9891990357);
    }

    static double[] Filter(double[] input, double b0, double b1, double b2, double a1, double a2)
    {
        var output = new double[input.Length];
        double x1 = 0,
            x2 = 0,
            y1 = 0,
            y2 = 0;
        for (int i = 0; i < input.Length; i++)
        {
            double y = b0 * input[i] + b1 * x1 + b2 * x2 - a1 * y1 - a2 * y2;
            (x2, x1, y2, y1) = (x1, input[i], y1, y);
            output[i] = y;
        }
        return output;
    }
}
