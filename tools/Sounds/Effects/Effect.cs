using Mewbay.Sounds.Synth;

namespace Mewbay.Sounds.Effects;

/// <summary>A sound effect: its number and name in the game, its loudness in LUFS, what it is, and its recipe. What is heard all day has several.
/// All effects keep to the notes C, D, E, G and A, which fit every piece of music.</summary>
sealed record Effect(int Number, string Name, double Loudness, string What, params Func<Clip>[] Recipes)
{
    /// <summary>Effects are all equally loud, but for those that are heard every few seconds: they are all equally soft.</summary>
    public const double Aloud = -20,
        Softly = -25;

    /// <summary>The finished sound: in a small room, without rumble, as loud as the others, and without an end that hangs on.</summary>
    public Clip Make(Func<Clip> recipe)
    {
        var clip = recipe().HighPass(70).LowPass(9000);
        var room = new Room(.7, .45);
        clip.Add(new Clip(clip.Seconds + .7));
        for (int i = 0; i < clip.Samples.Length; i++)
        {
            var (left, right) = room.Next(clip.Samples[i]);
            clip.Samples[i] += (left + right) * .1f;
        }
        clip.Gain(Math.Pow(10, (Loudness - Synth.Loudness.OfEffect(clip.Samples)) / 20)).Soften();
        int end = Array.FindLastIndex(clip.Samples, s => Math.Abs(s) > .003);
        return clip.Take((end + 1) / (double)Clip.Rate).Fade(.001, .06);
    }
}
