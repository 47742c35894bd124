/*
 * Decodes a whole Vorbis file into memory and turns it into a 16-bit sound effect.
 */
using Microsoft.Xna.Framework.Audio;
using NVorbis;

namespace Mewbay.Desktop;

static class Ogg
{
    /// Reads a whole piece, so that it loops without a gap.
    public static SoundEffect Load(string file)
    {
        using var reader = new VorbisReader(file);
        // TotalSamples counts for each channel, while the array holds all channels in turn.
        var samples = new float[reader.TotalSamples * reader.Channels];
        int read = 0;
        while (read < samples.Length && reader.ReadSamples(samples, read, samples.Length - read) is > 0 and var more)
            read += more;
        var pcm = new byte[read * 2];
        // Clamping keeps louder samples from overflowing: 1.5 becomes 32767, just as 1 does.
        for (int i = 0; i < read; i++)
            BitConverter.TryWriteBytes(pcm.AsSpan(i * 2), (short)(Math.Clamp(samples[i], -1, 1) * short.MaxValue));
        return new SoundEffect(pcm, reader.SampleRate, reader.Channels == 1 ? AudioChannels.Mono : AudioChannels.Stereo);
    }
}
