using System.Diagnostics;
using System.Runtime.InteropServices;
using Mewbay.Desktop;
using Mewbay.Engine;
using Microsoft.Xna.Framework;
using Xunit;

namespace Mewbay.Tests;

[Collection("MonoGame")]
public partial class SoundTests
{
    static readonly string folder = Path.Combine(ResourceFolder.Nearest, "sounds");

    [Fact]
    public void Music_that_loops_goes_on_without_a_gap()
    {
        var file = Path.Combine(folder, "music", "waves.ogg");
        using Music.Reader once = new(file, loops: false),
            loop = new(file, loops: true);
        var all = new float[once.Length * once.Channels + 1000];
        Assert.Equal(all.Length - 1000, once.Read(all));
        var more = new float[all.Length];
        Assert.Equal(more.Length, loop.Read(more));
        Assert.Equal(all[..1000], more[^1000..]);
    }

    [Fact]
    public void What_is_heard_all_day_never_sounds_the_same_twice_in_a_row()
    {
        var speaker = new Speaker(folder, new StrictLog());
        foreach (string sound in new[] { "effects/01", "effects/33", "effects/47" })
        {
            string?[] heard = [.. Enumerable.Range(0, 60).Select(_ => speaker.File(sound))];
            Assert.Equal(3, heard.Distinct().Count());
            Assert.DoesNotContain(heard.Zip(heard.Skip(1)), pair => pair.First == pair.Second);
        }
    }

    [LibraryImport("libc", StringMarshalling = StringMarshalling.Utf8)]
    private static partial int setenv(string name, string value, int overwrite);

    [Fact]
    public void Sounds_play_to_their_end_and_any_number_of_them_is_borne()
    {
        Assert.SkipUnless(OperatingSystem.IsLinux(), "needs a sound card that isn't there");
        setenv("ALSOFT_DRIVERS", "null", 1);
        var log = new StrictLog();
        var speaker = new Speaker(folder, log);
        var music = speaker.Play("music/00", .5f, loops: true);
        for (int i = 0; i < 600; i++)
            speaker.Play("effects/00", 1, i % 5 * .1f);
        Pass(.5);
        var touch = speaker.Play("effects/00");
        Assert.True(touch.Playing);
        Pass(1);
        Assert.False(touch.Playing);
        Assert.True(music.Playing);
        Assert.Equal(.5f, music.Volume);
        music.Pause();
        Assert.False(music.Playing);
        music.Resume();
        Assert.True(music.Playing);
        music.Stop();
        Assert.False(music.Playing);
        Assert.False(speaker.Play("effects/none").Playing);
        Assert.Equal(["there is no sound effects/none"], log.Lines);
    }

    static void Pass(double seconds)
    {
        for (var clock = Stopwatch.StartNew(); clock.Elapsed.TotalSeconds < seconds; Thread.Sleep(5))
            FrameworkDispatcher.Update();
    }
}
