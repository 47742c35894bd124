/*
 * Stores channels of samples as 16-bit wave data, either straight in a file or through the
 * encoder's standard input. Both public methods end in the private Wave, which closes the stream
 * that it is given.
 */
using System.Diagnostics;
using Mewbay.Sounds.Synth;

namespace Mewbay.Sounds;

/// <summary>Writes sounds to disk.</summary>
public static class Files
{
    public static void Wave(string path, params float[][] channels)
    {
        using var file = File.Create(path);
        Wave(file, channels);
    }

    /// <summary>Music is too long for a wave file; `oggenc` from the package vorbis-tools makes it small.</summary>
    public static void Ogg(string path, params float[][] channels)
    {
        using var encoder = Process.Start(
            new ProcessStartInfo("oggenc", ["--quiet", "--quality", "2", "--serial", "1", "--output", path, "-"]) { RedirectStandardInput = true }
        )!;
        // Closing the input tells the encoder that the music is over; waiting for its exit before
        // that would never end.
        using (var input = encoder.StandardInput.BaseStream)
            Wave(input, channels);
        encoder.WaitForExit();
        if (encoder.ExitCode != 0)
            throw new IOException($"oggenc could not write {path}");
    }

    static void Wave(Stream stream, float[][] channels)
    {
        // The first channel sets the length, so no other may be shorter.
        int frames = channels[0].Length,
            frame = channels.Length * 2;
        using var w = new BinaryWriter(new BufferedStream(stream, 1 << 16));
        w.Write("RIFF"u8);
        // One second in stereo has 176400 bytes of data, and 176436 stand here.
        w.Write(36 + frames * frame);
        w.Write("WAVEfmt "u8);
        w.Write(16);
        w.Write((short)1);
        w.Write((short)channels.Length);
        w.Write(Clip.Rate);
        w.Write(Clip.Rate * frame);
        w.Write((short)frame);
        w.Write((short)16);
        w.Write("data"u8);
        w.Write(frames * frame);
        // A little noise hides the steps of 16 bits in a long fade.
        var random = new Random(1);
        // Samples of the channels alternate. A full 1.0 plus noise can pass 32767, so it is
        // clamped before the cast.
        for (int i = 0; i < frames; i++)
            foreach (var channel in channels)
                w.Write((short)Math.Clamp(Math.Round(channel[i] * 32767 + random.NextDouble() - random.NextDouble()), -32768, 32767));
    }
}
