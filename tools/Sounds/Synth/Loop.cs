namespace Mewbay.Sounds.Synth;

/// <summary>A tape glued into a ring: what sounds on past its end is heard at its beginning.</summary>
public sealed class Loop(double seconds)
{
    public float[] Samples { get; } = new float[(int)(seconds * Clip.Rate)];

    public void Put(Clip clip, double at, double gain = 1)
    {
        int start = (int)(at * Clip.Rate) + Samples.Length;
        for (int i = 0; i < clip.Samples.Length; i++)
            Samples[(start + i) % Samples.Length] += (float)(clip.Samples[i] * gain);
    }
}
