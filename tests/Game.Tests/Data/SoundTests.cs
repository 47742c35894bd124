/*
 * Measures the sound files listed in sounds.json and tests the code that measures and composes
 * them. Effects are read as WAV by Wave and music as Ogg Vorbis by Ogg; both give samples as
 * floats, which go to Loudness and to checks of length, peak and ends. The remaining tests need no
 * files: they give Loudness tones of a known level, and Phrase and Score short texts. The list is
 * read once into a static field, so a fault in it fails the whole class.
 */
using System.Text.Json;
using Mewbay.Sounds.Music;
using Mewbay.Sounds.Synth;
using NVorbis;
using Xunit;

namespace Mewbay.Tests;

/// <summary>What ships in resources/sounds.</summary>
public class SoundTests
{
    /// <summary>
    /// The web options ignore case when they match JSON names to these parameters. Loudness is the
    /// level the list claims for a file, which the test of the effects compares with the measured
    /// one.
    /// </summary>
    sealed record Sound(int Number, string Name, string File, double Loudness);

    static readonly string folder = Path.Combine(Resort.Root, "resources", "sounds");
    /// <summary>
    /// Must stay below folder: static fields are initialized in the order of the text, and this one
    /// already needs the path.
    /// </summary>
    static readonly Dictionary<string, Sound[]> table = JsonSerializer.Deserialize<Dictionary<string, Sound[]>>(
        File.ReadAllText(Path.Combine(folder, "sounds.json")),
        JsonSerializerOptions.Web
    )!;

    [Fact]
    public void Every_effect_of_the_game_is_as_loud_as_it_says_and_begins_and_ends_without_a_click()
    {
        // Distinct lets several entries share a number, as long as the numbers first appear in
        // rising order without a gap. The four below may not repeat.
        Assert.Equal(Enumerable.Range(0, 64), table["effects"].Select(s => s.Number).Distinct());
        Assert.Equal(Enumerable.Range(0, 4), table["chrismas"].Select(s => s.Number));
        Assert.All(table["effects"].Concat(table["chrismas"]), sound =>
        {
            var samples = Wave(sound.File);
            Assert.InRange(samples.Length / 44100.0, .05, 3.6);
            Assert.InRange(Loudness.OfEffect(samples), sound.Loudness - .5, sound.Loudness + .5);
            Assert.InRange(samples.Max(Math.Abs), .02, .9);
            // A mean away from zero would be a constant offset, heard as a step where the sound
            // starts and stops.
            Assert.InRange(samples.Average(), -.002, .002);
            // Both ends share one allowance of .002, about 65 of the 32768 steps of a 16-bit
            // sample.
            Assert.InRange(Math.Abs(samples[0]) + Math.Abs(samples[^1]), 0, .002);
        });
    }

    [Fact]
    public void Every_piece_of_music_goes_round_without_a_seam()
    {
        Assert.Equal(Enumerable.Range(0, 12), table["music"].Select(s => s.Number));
        // Pieces are checked on several threads at once, so the body may only read what is shared.
        // Waves need not keep to the length and loudness of the music, but must pass the other
        // checks.
        Parallel.ForEach(table["music"].Concat(table["waves"]), sound =>
        {
            var (left, right) = Ogg(sound.File);
            Assert.True(sound.Name == "Waves" || left.Length / 44100.0 is > 55 and < 240, $"{sound.Name} is too short or too long");
            Assert.True(left.Concat(right).Max(Math.Abs) < .95, $"{sound.Name} is distorted");
            Assert.True(sound.Name == "Waves" || Math.Abs(Loudness.OfPiece(left, right) + 25) < .5, $"{sound.Name} is not as loud as the others");
            // This is 35,280 samples, the last .8 seconds of the piece.
            int moment = 44100 * 4 / 5;
            Assert.True(Loudness.OfPiece(left[^moment..], right[^moment..]) > -50, $"{sound.Name} falls silent before it begins again");
            foreach (var side in new[] { left, right })
            {
                // From the last sample to the first there is no greater step than nearby.
                float[] round = [.. side[^2000..], .. side[..2000]];
                // The 4000 samples give 3999 steps. Step 1999 leads from the last sample of the
                // piece to its first, and it is left out of the maximum below, since otherwise it
                // would be compared with itself and always pass.
                var steps = round.Zip(round.Skip(1), (a, b) => Math.Abs(b - a)).ToArray();
                Assert.True(steps[1999] <= steps.Where((_, i) => i != 1999).Max() + .002, $"{sound.Name} clicks when it begins again");
            }
        });
    }

    [Theory]
    // A tone of 1 kHz reads as its level, silence around it does not count, and bass is heard less.
    [InlineData(1000, -23, 0, -23)]
    [InlineData(1000, -33, 10, -33)]
    [InlineData(40, -23, 0, -29.3)]
    public void Loudness_is_measured_as_broadcasters_do(double hz, double level, double silence, double expected)
    {
        var tone = Clip.Of(5, t => Math.Pow(10, level / 20) * Math.Sin(Math.Tau * hz * t)).Add(new Clip(5 + silence)).Samples;
        Assert.Equal(expected, Loudness.OfPiece(tone, tone), .3);
    }

    /// <summary>
    /// Words get equal shares of the bar. In the second case three words share 4 beats, 1.33 each;
    /// the brackets halve their share, and the dash lengthens E from .67 to 2. A dash with no note
    /// just before it adds nothing, as the third case shows.
    /// </summary>
    [Theory]
    [InlineData("C5 - D .", "C5 at 0 for 2, D at 2 for 1")]
    [InlineData("C5 [D E] -", "C5 at 0 for 1.33, D at 1.33 for 0.67, E at 2 for 2")]
    [InlineData("- . - x", "x at 3 for 1")]
    public void Words_of_a_bar_share_its_time(string bar, string expected)
    {
        List<Mark> marks = [];
        Phrase.Read(marks, bar, 0, 4);
        Assert.Equal(expected, string.Join(", ", marks.Select(m => $"{m.Text} at {m.Beat:0.##} for {m.Beats:0.##}")));
    }

    [Theory]
    [InlineData("tune: Trombone level 0", "the band has no Trombone")]
    [InlineData("tume | C5 D |", "tume is not in the band")]
    public void A_mistake_in_a_score_is_found_by_its_line(string line, string mistake)
    {
        // The faulty line comes third, so the expected number shows that comment lines are counted
        // too.
        var found = Assert.Throws<FormatException>(() => new Score("tango", new StringReader($"# A tango\nname Tango\n{line}")));
        Assert.Equal($"tango, line 3: {mistake}", found.Message);
    }

    static float[] Wave(string file)
    {
        // Expects the plain header of 44 bytes, with channels at byte 22, rate at 24 and bits at
        // 34. The samples therefore begin at the 22nd pair of bytes, and dividing by 32768 brings
        // them between -1 and 1.
        var bytes = File.ReadAllBytes(Path.Combine(folder, file));
        Assert.Equal((1, 44100, 16), (BitConverter.ToInt16(bytes, 22), BitConverter.ToInt32(bytes, 24), BitConverter.ToInt16(bytes, 34)));
        return [.. Enumerable.Range(22, bytes.Length / 2 - 22).Select(i => BitConverter.ToInt16(bytes, i * 2) / 32768f)];
    }

    static (float[] Left, float[] Right) Ogg(string file)
    {
        using var reader = new VorbisReader(Path.Combine(folder, file));
        // TotalSamples counts one channel, hence the doubling for stereo. A read may return less
        // than was asked for, so the loop goes on until nothing comes. The two sides alternate in
        // the buffer, left first.
        var samples = new float[reader.TotalSamples * 2];
        int read = 0;
        while (reader.ReadSamples(samples, read, samples.Length - read) is > 0 and var more)
            read += more;
        Assert.Equal(samples.Length, read);
        return ([.. samples.Where((_, i) => i % 2 == 0)], [.. samples.Where((_, i) => i % 2 == 1)]);
    }
}
