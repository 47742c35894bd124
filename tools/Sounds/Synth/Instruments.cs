/*
 * Builds a fixed set of ready-to-play instruments once, as public static fields, and lets them be
 * fetched by field name. Each is a Struck, Plucked or Blown with its numbers, or a Beaten that
 * holds a function from a seed to a Clip. Drum and Jingle make clips for several of those
 * functions. The name table is filled by reflection over the public fields, so declaring an
 * instrument here is enough for Named to find it, and renaming one changes the name callers must
 * use.
 */
namespace Mewbay.Sounds.Synth;

/// <summary>The resort's band.</summary>
public static class Instruments
{
    /// <summary>
    /// Later entries lean on earlier ones: Rim casts WoodBlock to Struck, so turning WoodBlock into
    /// another kind would still compile but throw when Rim's function runs, and retuning it alters
    /// Rim too. Snap gives its second burst seed + 1 so that it doesn't repeat the noise of the
    /// first. In Sweep the three .42s belong together: the squared sine is 0 at both ends and 1 at
    /// .21, so changing the length alone would cut the swell short or start a second one.
    /// </summary>
    public static readonly Instrument
        // Soft mallets
        Marimba = new Struck((1, 1, 1.3), (3.93, .42, .45), (9.5, .35, .12))
        {
            Mallet = 2200,
            Knock = .25,
            KnockHz = 450,
        },
        Kalimba = new Struck((1, 1, 1.3), (1.004, .25, 2.2), (2.01, .08, .5), (6.5, .6, .13), (15.2, .3, .04))
        {
            Mallet = 3800,
            Knock = .6,
            KnockHz = 340,
        },
        Vibraphone = new Struck((1, 1, 3.6), (3.98, .3, .9), (10, .3, .2)) { Mallet = 2600, Knock = .1 },
        Celesta = new Struck((1, 1, 2), (2.75, .12, .4), (5.4, .5, .2), (9.1, .3, .12)) { Mallet = 3400, Knock = .2 },
        Glockenspiel = new Struck((1, 1, 3), (2.75, .7, 1), (5.4, .6, .4)) { Mallet = 3600, Knock = .08 },
        MusicBox = new Struck((1, 1, 1.8), (1.003, .3, 2.2), (4, .7, .9), (6.3, .3, .3), (10.9, .4, .25))
        {
            Mallet = 3600,
            Knock = .2,
            KnockHz = 1200,
        },
        SteelPan = new Struck((1, 1, .9), (2, .8, 1.2), (3.01, .35, .4), (4, .7, .7), (6, .2, .2), (8, .12, .2))
        {
            Mallet = 3000,
            Knock = .15,
            KnockHz = 500,
        },
        TubularBell = new Struck((.62, .1, 4), (1, .5, 4.5), (2, 1, 3), (2.99, .8, 2.2), (4.17, .6, 1.2), (5.55, .35, .7))
        {
            Mallet = 2600,
            Knock = .05,
        },
        WoodBlock = new Struck((1, 1, .09), (2.4, .4, .05), (4.1, .2, .03))
        {
            Mallet = 2600,
            Knock = .3,
            KnockHz = 900,
        },
        // Plucked strings
        Ukulele = new Plucked
        {
            Decay = 2.6,
            Finger = .26,
            Flesh = 4800,
            LetGo = .4,
            Thump = .14,
            Body = [(360, .9, 120), (680, .8, 160), (1600, .7, 600)],
        },
        Guitar = new Plucked
        {
            Decay = 4.5,
            Finger = .22,
            Flesh = 2600,
            Thump = .12,
            Body = [(110, .8, 40), (220, 1, 60), (420, .5, 120)],
        },
        Harp = new Plucked
        {
            Decay = 4.6,
            Finger = .42,
            Flesh = 2200,
            Thump = .06,
            LetGo = 1.2,
            Body = [(260, .5, 120)],
        },
        Koto = new Plucked
        {
            Decay = 3.6,
            Finger = .12,
            Flesh = 4200,
            Thump = .12,
            LetGo = .9,
            Body = [(300, .6, 120), (900, .5, 300)],
        },
        Pizzicato = new Plucked
        {
            Decay = 1.5,
            Finger = .22,
            Flesh = 1800,
            Thump = .3,
            Body = [(280, 1, 90), (460, .8, 100), (1100, .4, 300)],
        },
        Bass = new Plucked
        {
            Decay = 3.2,
            Finger = .25,
            Flesh = 1300,
            Thump = .3,
            LetGo = .12,
            Body = [(100, .6, 50), (200, .8, 80)],
        },
        // Breath
        Flute = new Blown(1, .6, .25, .1, .05, .02)
        {
            Attack = .06,
            Air = .07,
            Vibrato = 14,
        },
        Ocarina = new Blown(1, .12, .1, .02, .02)
        {
            Attack = .05,
            Air = .05,
            Vibrato = 10,
        },
        Whistle = new Blown(1, .05, .02)
        {
            Scoop = 60,
            Attack = .05,
            Air = .06,
            Vibrato = 22,
        },
        Clarinet = new Blown(1, .04, .6, .05, .35, .06, .2, .05, .1, .04, .05)
        {
            Attack = .05,
            Air = .02,
            Vibrato = 5,
        },
        Concertina = new Blown(1, .8, .65, .5, .35, .25, .2, .14, .1, .06)
        {
            Attack = .05,
            Release = .08,
            Air = .01,
            Vibrato = 3,
            Spread = 6,
            Body = [(700, .5, 300)],
        },
        Strings = new Blown(1, .6, .4, .28, .18, .11, .07, .04)
        {
            Attack = .3,
            Release = .5,
            Air = .01,
            Vibrato = 9,
            Spread = 7,
            Body = [(500, .6, 250)],
        },
        Choir = new Blown(1, .5, .33, .25, .2, .16, .14, .12, .1, .08)
        {
            Attack = .25,
            Release = .45,
            Air = .03,
            Vibrato = 16,
            Spread = 8,
            Body = [(480, 3, 110), (900, 1.6, 130), (2600, .5, 250)],
        },
        // Skins, brushes and small things
        Heart = new Beaten(seed => Drum(62, 95, .22).Add(Clip.Noise(.04, seed).LowPass(500).Swell(.002, .03), 0, .25)),
        Conga = new Beaten(seed => Drum(185, 60, .2).Add(Clip.Noise(.05, seed).Band(900, 1).Swell(.001, .04), 0, .3)),
        Bongo = new Beaten(seed => Drum(330, 80, .12).Add(Clip.Noise(.04, seed).Band(1500, 1).Swell(.001, .03), 0, .3)),
        Brush = new Beaten(seed => Clip.Noise(.16, seed).Band(2600, .8).Swell(.004, .13).Add(Drum(190, 30, .06), 0, .25)),
        Sweep = new Beaten(seed =>
            Clip.Noise(.42, seed).Band(new Curve((0, 2200), (.25, 3600), (.42, 2600)), .9).Shape(t => Math.Pow(Math.Sin(t / .42 * Math.PI), 2))
        ),
        Shaker = new Beaten(seed => Clip.Noise(.1, seed).Band(5200, 1.1).Swell(.022, .07)),
        Snap = new Beaten(seed =>
            Clip.Noise(.1, seed).Band(1900, 2.5).Swell(.001, .06).Add(Clip.Noise(.02, seed + 1).Band(1300, 2).Swell(.001, .01), .012)
        ),
        Rim = new Beaten(_ => ((Struck)WoodBlock).Play(79).Add(WoodBlock.Play(72), 0, .6)),
        Sleigh = new Beaten(seed => Jingle(seed, 14, .09)),
        Triangle = new Beaten(_ => new Struck((1, .6, 1.6), (1.47, 1, 1.3), (2.09, .5, .8), (2.9, .3, .5)) { Mallet = 5000, Knock = 0 }.Play(93));

    /// <summary>A skin whose pitch falls as it comes to rest.</summary>
    public static Clip Drum(double hz, double drop, double decay)
    {
        // Summed step by step because the pitch moves: multiplying the current pitch by t would
        // bend the wave wrongly. The lambda keeps this running total, so it must be called once
        // per sample, in order.
        double phase = 0;
        // Pitch over the sample rate is the part of a cycle to advance, and Tau turns cycles into
        // radians. With hz 62 and drop 95 the pitch starts at 157, is near 97 after .018 s and
        // settles towards 62. The clip lasts 1.3 times the decay.
        return Clip.Of(decay * 1.3, t => Math.Sin(Math.Tau * (phase += (hz + drop * Math.Exp(-t / .018)) / Clip.Rate))).Swell(.002, decay);
    }

    /// <summary>A handful of little bells that don't quite fall together.</summary>
    public static Clip Jingle(int seed, int bells, double spread)
    {
        // Seeded, so the same seed gives the same jingle. Each bell takes four draws, in argument
        // order; adding or reordering one changes the bells that follow.
        var random = new Random(seed);
        // Starts empty and is filled through Ring, whose result is ignored, so the loop relies on
        // Ring changing this clip in place.
        var clip = new Clip();
        // Squaring the last draw crowds the bells towards the start: with spread .09, a draw of .5
        // gives .0225 instead of .045, and about half the bells land within the first quarter of
        // the spread.
        for (int i = 0; i < bells; i++)
            clip.Ring(
                2600 + 2600 * random.NextDouble(),
                .3 * random.NextDouble(),
                .12 + .2 * random.NextDouble(),
                spread * Math.Pow(random.NextDouble(), 2)
            );
        // Fades in the clip as a whole, not each bell: the factor is 0 at the start, .5 at .002
        // and 1 from .004 on.
        return clip.Shape(t => Math.Min(1, t / .004));
    }

    /// <summary>
    /// Must stay below the instruments, since static initializers run in textual order and the
    /// fields would still be null. GetFields returns only public ones, which leaves this table out;
    /// a public field of another type would fail the cast, and two names differing only in case
    /// would be a duplicate key. Either stops the whole class from loading.
    /// </summary>
    static readonly Dictionary<string, Instrument> ByName = typeof(Instruments)
        .GetFields()
        .ToDictionary(f => f.Name, f => (Instrument)f.GetValue(null)!, StringComparer.OrdinalIgnoreCase);

    /// <summary>
    /// Case doesn't matter, so "musicbox" finds MusicBox, but spaces aren't trimmed. An unknown
    /// name throws FormatException, a null one ArgumentNullException from the dictionary.
    /// </summary>
    public static Instrument Named(string name) => ByName.TryGetValue(name, out var i) ? i : throw new FormatException($"the band has no {name}");
}
