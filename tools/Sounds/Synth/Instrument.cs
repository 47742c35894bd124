namespace Mewbay.Sounds.Synth;

/// <summary>Something that plays notes.</summary>
public abstract record Instrument
{
    /// <summary>Frequencies at which the instrument's body (its wood, its air, a mouth) answers, how strongly, and how broadly.</summary>
    public (double Hz, double Gain, double Width)[] Body { get; init; } = [];

    /// <summary>One note: its key (60 is middle C), the seconds until it is let go, and its force from 0 to 1.</summary>
    public abstract Clip Play(double key, double seconds = .5, double force = .7);

    protected double Answer(double hz) => Body.Aggregate(1.0, (sum, b) => sum + b.Gain / (1 + Math.Pow((hz - b.Hz) / b.Width, 2)));

    protected static double Pitch(double key) => 440 * Math.Pow(2, (key - 69) / 12);

    /// <summary>No two notes are quite alike, but the same piece sounds the same whenever it is made.</summary>
    protected static Random Chance(double key, double force) => new((int)(key * 7919 + force * 1e6));
}

/// <summary>A bar, tine or bell: its partials stand in a fixed relation to its pitch, and its mallet decides how many of them are heard.</summary>
public sealed record Struck(params (double Ratio, double Gain, double Decay)[] Partials) : Instrument
{
    /// <summary>The frequency above which a soft mallet gives little.</summary>
    public double Mallet { get; init; } = 2500;
    public double Knock { get; init; } = .1;
    public double KnockHz { get; init; } = 600;

    public override Clip Play(double key, double seconds = .5, double force = .7)
    {
        var random = Chance(key, force);
        double pitch = Pitch(key),
            mallet = Mallet * (.4 + force);
        var note = new Clip();
        foreach (var (ratio, gain, decay) in Partials)
        {
            double hz = pitch * ratio,
                touch = 1 / (1 + Math.Pow(hz / mallet, 2));
            note.Ring(hz, gain * touch * Answer(hz) * (.85 + .3 * random.NextDouble()), decay * Math.Sqrt(523 / pitch));
        }
        note.Shape(t => Math.Min(1, t / .0015));
        note.Add(Clip.Noise(.06, random.Next()).Band(KnockHz, 1.5).Swell(.001, .05), 0, Knock * force);
        return note.Gain(force * force);
    }
}

/// <summary>A plucked string.</summary>
public sealed record Plucked : Instrument
{
    /// <summary>Seconds that middle C takes to fade by 60 dB.</summary>
    public double Decay { get; init; } = 3;

    /// <summary>Where the finger plucks: .5 is the middle of the string (round), .1 is near the bridge (thin).</summary>
    public double Finger { get; init; } = .3;

    /// <summary>The frequency above which the finger's flesh gives little.</summary>
    public double Flesh { get; init; } = 1800;
    public double Stiffness { get; init; } = .00006;
    public double Thump { get; init; } = .15;

    /// <summary>Seconds that the string sounds on when it is let go.</summary>
    public double LetGo { get; init; } = .25;

    public override Clip Play(double key, double seconds = .5, double force = .7)
    {
        var random = Chance(key, force);
        double pitch = Pitch(key),
            flesh = Flesh * (.5 + force),
            decay = Decay * Math.Pow(262 / pitch, .6);
        double finger = Finger * (.9 + .2 * random.NextDouble());
        var note = new Clip();
        for (int n = 1; n <= 24; n++)
        {
            double hz = n * pitch * Math.Sqrt(1 + Stiffness * n * n);
            double gain = Math.Sin(n * Math.PI * finger) / n / (1 + Math.Pow(hz / flesh, 2)) * Answer(hz) * (.8 + .4 * random.NextDouble());
            double fade = decay / (1 + .12 * (n - 1) + Math.Pow(hz / 3500, 2));
            if (hz > 12000 || Math.Abs(gain) < .0004)
                continue;
            // A string swings up and down and to and fro, a hair apart in pitch: first it is loud, then it sings on.
            note.Ring(hz, gain * .7, fade * .45);
            note.Ring(hz * 1.0004, gain * .3, fade);
        }
        note.Add(Clip.Noise(.05, random.Next()).Band(300, 1).Swell(.001, .04), 0, Thump * force);
        return note.Shape(t => Math.Min(1, t / .001) * (t < seconds ? 1 : Math.Pow(10, -3 * (t - seconds) / LetGo)))
            .Gain(force * force * Math.Pow(pitch / 262, .5))
            .Take(seconds + LetGo * 1.3);
    }
}

/// <summary>A flute, a reed, a voice or a bow: a tone that lasts as long as the breath does.</summary>
public sealed record Blown(params double[] Harmonics) : Instrument
{
    public double Attack { get; init; } = .05;
    public double Release { get; init; } = .12;

    /// <summary>How loud the breath itself is.</summary>
    public double Air { get; init; } = .05;

    /// <summary>From how many cents below its pitch a note begins.</summary>
    public double Scoop { get; init; } = 20;

    /// <summary>Depth of the vibrato in cents; it comes in late, as players do it.</summary>
    public double Vibrato { get; init; } = 12;

    /// <summary>How many cents four players or reeds differ from the middle; 0 is one alone.</summary>
    public double Spread { get; init; }

    public override Clip Play(double key, double seconds = .5, double force = .7)
    {
        var random = Chance(key, force);
        double pitch = Pitch(key),
            end = seconds + Release;
        var colour = Harmonics.Select((gain, i) => gain * Answer(pitch * (i + 1)) * Math.Pow(.5 + force * .7, i * .5)).ToArray();
        var note = new Clip();
        foreach (double player in Spread == 0 ? [0] : new[] { -1, -.3, .4, 1 })
        {
            double phase = random.NextDouble(),
                late = random.NextDouble() * Math.Tau;
            note.Add(Clip.Of(end, t =>
                {
                    double breath = Ease(t / Attack) * Ease((end - t) / Release),
                        wave = Math.Clamp((t - .2) / .4, 0, 1) * Math.Sin(Math.Tau * 5.1 * t + late),
                        bend = player * Spread - Scoop * Math.Exp(-t / .03) + Vibrato * wave;
                    phase += Math.Tau * pitch * Math.Pow(2, bend / 1200) / Clip.Rate;
                    return breath * (1 + .08 * wave) * Tone(colour, phase, Math.Pow(breath, .4));
                }));
        }
        if (Air > 0)
            note.Add(
                Clip.Noise(end, random.Next())
                    .Band(pitch * 2, 1.5)
                    .Shape(t => (1 + 3 * Math.Exp(-t / .04)) * Ease(t / .02) * Ease((end - t) / Release)),
                0,
                Air
            );
        return note.Gain(force);
    }

    /// <summary>The sum of the harmonics; the less breath, the duller they are.</summary>
    static double Tone(double[] colour, double phase, double breath)
    {
        // Each sine follows from the two before it.
        double sum = 0,
            bright = 1,
            before = 0,
            sine = Math.Sin(phase),
            twice = 2 * Math.Cos(phase);
        foreach (double gain in colour)
        {
            sum += gain * bright * sine;
            bright *= breath;
            (before, sine) = (sine, twice * sine - before);
        }
        return sum;
    }

    static double Ease(double x) => x >= 1 ? 1 : Math.Pow(Math.Sin(Math.Max(0, x) * Math.PI / 2), 2);
}

/// <summary>A drum, a brush, a shaker: sounds without a pitch, each made by a recipe of its own from a seed.</summary>
public sealed record Beaten(Func<int, Clip> Recipe) : Instrument
{
    public override Clip Play(double key = 60, double seconds = .5, double force = .7) =>
        Recipe(Chance(key, force).Next()).LowPass(3000 + 9000 * force).Gain(force * force);
}
