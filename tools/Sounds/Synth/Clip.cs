namespace Mewbay.Sounds.Synth;

/// <summary>A mono sound in the making. It grows when something is mixed in behind its end.</summary>
public sealed class Clip(double seconds = 0)
{
    public const int Rate = 44100;

    public float[] Samples { get; private set; } = new float[(int)(seconds * Rate)];
    public double Seconds => Samples.Length / (double)Rate;

    /// <summary>Builds a sound from a formula of the time in seconds.</summary>
    public static Clip Of(double seconds, Func<double, double> formula)
    {
        var clip = new Clip(seconds);
        for (int i = 0; i < clip.Samples.Length; i++)
            clip.Samples[i] = (float)formula(i / (double)Rate);
        return clip;
    }

    public static Clip Noise(double seconds, int seed = 1)
    {
        var random = new Random(seed);
        return Of(seconds, _ => random.NextDouble() * 2 - 1);
    }

    public Clip Add(Clip other, double at = 0, double gain = 1)
    {
        int start = (int)(at * Rate);
        Reserve(start + other.Samples.Length);
        for (int i = 0; i < other.Samples.Length; i++)
            Samples[start + i] += (float)(other.Samples[i] * gain);
        return this;
    }

    /// <summary>Adds one decaying sine wave. Everything that rings (bars, bells, strings, skins) is a sum of these.</summary>
    public void Ring(double hz, double gain, double decay, double at = 0)
    {
        // The wave turns a point round a circle instead of asking for a sine every time; 80 dB below its start nobody hears it.
        int start = (int)(at * Rate),
            length = (int)(decay * 4 / 3 * Rate);
        Reserve(start + length);
        double turn = Math.Tau * hz / Rate,
            shrink = Math.Pow(10, -3 / (decay * Rate));
        double cos = Math.Cos(turn) * shrink,
            sin = Math.Sin(turn) * shrink,
            x = gain,
            y = 0;
        for (int i = start; i < start + length; i++)
        {
            Samples[i] += (float)y;
            (x, y) = (x * cos - y * sin, x * sin + y * cos);
        }
    }

    public Clip Shape(Func<double, double> gain)
    {
        for (int i = 0; i < Samples.Length; i++)
            Samples[i] *= (float)gain(i / (double)Rate);
        return this;
    }

    public Clip Gain(double gain) => Shape(_ => gain);

    /// <summary>A soft start of `attack` seconds, then a decay by 60 dB in `decay` seconds.</summary>
    public Clip Swell(double attack, double decay) =>
        Shape(t => t < attack ? Math.Pow(Math.Sin(t / attack * Math.PI / 2), 2) : Math.Pow(10, -3 * (t - attack) / decay));

    public Clip Fade(double begin, double end) => Shape(t => Math.Clamp(t / begin, 0, 1) * Math.Clamp((Seconds - t) / end, 0, 1));

    /// <summary>Bends peaks over instead of cutting them off.</summary>
    public Clip Soften(double from = .5, double to = .8)
    {
        for (int i = 0; i < Samples.Length; i++)
            if (Math.Abs(Samples[i]) is var height && height > from)
                Samples[i] = (float)((from + (to - from) * Math.Tanh((height - from) / (to - from))) * Math.Sign(Samples[i]));
        return this;
    }

    public Clip LowPass(Curve hz, double q = .7) => Through(hz, q, (low, _, _) => low);

    public Clip HighPass(Curve hz, double q = .7) => Through(hz, q, (_, _, high) => high);

    public Clip Band(Curve hz, double q) => Through(hz, q, (_, band, _) => band / q);

    public Clip Take(double seconds)
    {
        Samples = Samples[..Math.Min(Samples.Length, (int)(seconds * Rate))];
        return this;
    }

    /// <summary>A filter whose corner may move while the sound runs through it.</summary>
    Clip Through(Curve hz, double q, Func<double, double, double, double> output)
    {
        double first = 0,
            second = 0,
            g = 0;
        for (int i = 0; i < Samples.Length; i++)
        {
            if (i % 32 == 0)
                g = Math.Tan(Math.PI * Math.Min(hz[i / (double)Rate], Rate * .45) / Rate);
            double high = (Samples[i] - (g + 1 / q) * first - second) / (1 + g * (g + 1 / q));
            double band = g * high + first,
                low = g * band + second;
            (first, second) = (g * high + band, g * band + low);
            Samples[i] = (float)output(low, band, high);
        }
        return this;
    }

    void Reserve(int length)
    {
        if (length > Samples.Length)
        {
            var longer = Samples;
            Array.Resize(ref longer, length);
            Samples = longer;
        }
    }
}
