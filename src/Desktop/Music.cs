using System.Collections.Concurrent;
using Microsoft.Xna.Framework.Audio;
using NVorbis;

namespace Mewbay.Desktop;

/// A long piece, read from its file while it plays. A piece that loops goes on from its end to its beginning without a gap.
sealed class Music
{
    /// Samples that are read at once, for each channel.
    const int Portion = 16384,
        Ahead = 4;

    readonly string file;
    readonly bool loops;
    readonly BlockingCollection<byte[]> portions = new(Ahead);

    public readonly DynamicSoundEffectInstance Player;

    public Music(string file, bool loops)
    {
        (this.file, this.loops) = (file, loops);
        using var reader = new VorbisReader(file);
        Player = new(reader.SampleRate, reader.Channels == 1 ? AudioChannels.Mono : AudioChannels.Stereo);
        Player.BufferNeeded += (_, _) => Feed();
        new Thread(Read) { IsBackground = true, Name = "Music" }.Start();
    }

    void Feed()
    {
        if (portions.TryTake(out var portion))
            Player.SubmitBuffer(portion);
        else if (portions.IsCompleted && Player.PendingBufferCount == 0)
            Player.Stop();
    }

    void Read()
    {
        using var reader = new VorbisReader(file);
        var samples = new float[Portion * reader.Channels];
        while (!Player.IsDisposed)
        {
            int count = 0;
            while (count < samples.Length)
            {
                int read = reader.ReadSamples(samples, count, samples.Length - count);
                count += read;
                if (read > 0)
                    continue;
                if (!loops)
                    break;
                reader.SeekTo(0);
            }
            if (count == 0)
                break;
            var portion = new byte[count * 2];
            for (int i = 0; i < count; i++)
                BitConverter.TryWriteBytes(portion.AsSpan(i * 2), (short)(Math.Clamp(samples[i], -1, 1) * short.MaxValue));
            // Who has stopped listening is noticed once in a while.
            while (!portions.TryAdd(portion, 500))
                if (Player.IsDisposed)
                    return;
        }
        portions.CompleteAdding();
    }
}
