using System.Collections.Concurrent;
using Microsoft.Xna.Framework.Audio;
using NVorbis;

namespace Mewbay.Desktop;

/// <summary>A long piece, read from its file while it plays.</summary>
sealed class Music
{
    /// <summary>Samples that are read at once, for each channel, and how many such portions wait to be played.</summary>
    const int Portion = 16384,
        Ahead = 4;

    readonly Reader reader;
    readonly BlockingCollection<byte[]> portions = new(Ahead);

    public readonly DynamicSoundEffectInstance Player;

    public Music(string file, bool loops)
    {
        reader = new(file, loops);
        Player = new(reader.Rate, reader.Channels == 1 ? AudioChannels.Mono : AudioChannels.Stereo);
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
        var samples = new float[Portion * reader.Channels];
        while (reader.Read(samples) is > 0 and var count)
        {
            var portion = new byte[count * 2];
            for (int i = 0; i < count; i++)
                BitConverter.TryWriteBytes(portion.AsSpan(i * 2), (short)(Math.Clamp(samples[i], -1, 1) * short.MaxValue));
            // That nobody listens any more is noticed once in a while.
            while (!portions.TryAdd(portion, 500))
                if (Player.IsDisposed)
                {
                    reader.Dispose();
                    return;
                }
        }
        portions.CompleteAdding();
        reader.Dispose();
    }

    /// <summary>The samples of a file. A piece that loops goes on from its end to its beginning without a gap.</summary>
    internal sealed class Reader(string file, bool loops) : IDisposable
    {
        readonly VorbisReader vorbis = new(file);

        public int Rate => vorbis.SampleRate;
        public int Channels => vorbis.Channels;
        public long Length => vorbis.TotalSamples;

        /// <summary>Fills the samples, left and right in turn; fewer come only at the very end.</summary>
        public int Read(float[] samples)
        {
            int count = 0;
            while (count < samples.Length)
            {
                int read = vorbis.ReadSamples(samples, count, samples.Length - count);
                count += read;
                if (read > 0)
                    continue;
                if (!loops)
                    break;
                vorbis.SeekTo(0);
            }
            return count;
        }

        public void Dispose() => vorbis.Dispose();
    }
}
