/*
 * Checks how texts reach the disk and come back, even when the disk is full, busy, slow or
 * damaged. World.Unsaved takes a path and a function that makes the text, and the world passes
 * what is waiting to its IFiles when it ticks, pauses or closes. The first tests use disks in
 * memory, MemoryFiles and SlowDisk, whose behaviour they control. The later ones let DiskFiles and
 * ResourceFolder work in a real temporary folder, often with a new instance on the same folder to
 * see what a restart would find.
 */
using System.Diagnostics;
using Mewbay.Engine;
using Xunit;

namespace Mewbay.Tests;

public sealed class FileTests : IDisposable
{
    const string Guests = "Save/JsonData_13_Guest.json",
        Owed = "Save/Owed.json";
    /// <summary>
    /// Each test case gets an instance and so a folder of its own, which Dispose deletes with all
    /// it holds.
    /// </summary>
    readonly string folder = Directory.CreateTempSubdirectory("mewbay").FullName;
    readonly StrictLog log = new();

    public void Dispose() => Directory.Delete(folder, true);

    [Fact]
    public void Preferences_survive_a_restart_a_full_disk_and_a_damaged_file()
    {
        var files = new MemoryFiles();
        var platform = new Platform { Files = files };
        var world = new World(platform);
        platform.Preferences.Set("a", 5);
        // The tick finds no room for the 5. It has to stay waiting and be written during the play
        // that follows, once there is room.
        files.Full = true;
        world.Tick();
        files.Full = false;
        world.Play(2);
        Assert.Equal(5, new Preferences(platform).Int("a"));
        files.All["preferences.json"] = "{ half";
        // A file that can't be read counts as empty, and its text is kept under the same name with
        // ".bad" added.
        var fresh = new Preferences(platform);
        Assert.False(fresh.Has("a"));
        Assert.Equal("{ half", files.All["preferences.json.bad"]);
        // Odd values don't spoil the file: null reads as an empty text, and the text "5" as the
        // number 5.
        files.All["preferences.json"] = """{"a":null,"b":"5"}""";
        fresh = new Preferences(platform);
        Assert.Equal(("", 5), (fresh.Text("a"), fresh.Int("b")));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void What_changes_while_the_disk_is_busy_is_written_next_even_if_the_disk_fails(bool fails)
    {
        var files = new MemoryFiles();
        var world = new World(new Platform { Files = files });
        int apples = 1,
            told = 0;
        world.Unsaved.Refused += () => told++;
        // The function reads `apples` when it runs, not when it is added.
        void Save() => world.Unsaved.Add("apples", () => $"{apples}");

        var way = new TaskCompletionSource();
        // The first write can't end before `way` does, so it is still running when `apples`
        // becomes 2.
        files.Way = way.Task;
        Save();
        world.Tick();
        apples = 2;
        Save();
        // Set before `way` ends, so that the next write finishes at once instead of meeting the
        // same failed task again.
        files.Way = Task.CompletedTask;
        if (fails)
            way.SetException(new IOException("unplugged"));
        else
            way.SetResult();
        world.Play(2);
        Assert.Equal(("2", false), (files.All["apples"], world.Unsaved.Any));
        // A failed write is told once through Refused, although the next attempt succeeds.
        Assert.Equal(fails ? 1 : 0, told);
    }

    /// <summary>An old disk: each write takes a tenth of a second.</summary>
    sealed class SlowDisk : IFiles
    {
        readonly MemoryFiles disk = new();
        /// <summary>
        /// One entry for each finished write, with the files that were handed over together.
        /// </summary>
        public readonly List<(string Path, string Text)[]> Taken = [];

        public bool Has(string path) => disk.Has(path);

        public string? Read(string path) => disk.Read(path);

        public bool Move(string path, string to) => disk.Move(path, to);

        public async Task Write(IEnumerable<(string Path, string Text)> files)
        {
            // Makes the texts at the time of the call; after the delay the game would have moved
            // on.
            var all = files.ToArray();
            await Task.Delay(100);
            Taken.Add(all);
        }
    }

    [Fact]
    public void No_tick_waits_for_a_slow_disk_but_the_end_does()
    {
        var disk = new SlowDisk();
        var world = new World(new Platform { Files = disk });
        int tick = 0;
        var clock = Stopwatch.StartNew();
        while (tick < 1000)
        {
            tick++;
            // The two texts are opposite numbers, so a sum of 0 shows that both come from the same
            // tick.
            world.Unsaved.Add("till", () => $"{-tick}");
            world.Unsaved.Add("wallet", () => $"{tick}");
            world.Tick();
        }
        // A thousand writes one after another would take 100 seconds, so staying below 20 shows
        // that ticks don't wait for them.
        Assert.InRange(clock.Elapsed.TotalSeconds, 0, 20);
        world.Close();
        // What belongs together was always written together, and in order.
        var amounts = disk.Taken.Select(files => files.Sum(f => int.Parse(f.Text)) == 0 ? int.Parse(files[1].Text) : -1).ToList();
        // A pair that doesn't match has become -1, which breaks the rising order or, in first
        // place, the check below.
        Assert.Equal(amounts.Order(), amounts);
        Assert.Equal((1, 1000), (amounts[0], amounts[^1]));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void When_files_vanish_during_play_all_are_written_anew(bool atTheEnd)
    {
        var place = Path.Combine(folder, "game");
        var world = new World(new Platform { Files = new DiskFiles(place, log) });
        int apples = 1;
        world.Unsaved.Add(Owed, () => $"{apples}");
        world.Unsaved.Add(Guests, () => "5");
        // The pause brings both files to the disk, so that there is something to vanish.
        world.Pause(true);
        world.Pause(false);
        Directory.Delete(place, recursive: true);
        // Only the first file changes again, yet the second must come back as well with its old
        // "5".
        apples = 2;
        world.Unsaved.Add(Owed, () => $"{apples}");
        // Writing goes on beside the game, so this plays at least five rounds and then until
        // nothing waits, with 1,000 rounds as the limit. It is skipped when the close alone has to
        // do the work.
        for (int i = 0; i < 1000 && !atTheEnd && (world.Unsaved.Any || i < 5); i++, Thread.Sleep(10))
            world.Play(1);
        if (atTheEnd)
            world.Close();
        var left = new DiskFiles(place, log);
        Assert.Equal(("2", "5"), (left.Read(Owed), left.Read(Guests)));
    }

    [Fact]
    public async Task Files_are_replaced_together_or_not_at_all()
    {
        var files = new DiskFiles(folder, log);
        // The leading slash makes no difference: the file is read back below without it.
        await files.Write([("/" + Owed, "old"), (Guests, "old")]);
        // Something stands where the second wants to be written.
        await Assert.ThrowsAsync<IOException>(() => files.Write([(Owed, "new"), ("Save", "new")]));
        // Nothing stood in the way of the first file, but it must keep its old text because the
        // second failed.
        Assert.Equal(("old", "old"), (files.Read(Owed), files.Read(Guests)));

        // A crash came between the step that makes files valid and their places.
        Directory.CreateDirectory(Path.Combine(folder, "written/Save"));
        // A file below "written" counts as valid, so it wins over the older one in its place.
        File.WriteAllText(Path.Combine(folder, "written", Owed), "newer");
        files = new DiskFiles(folder, log);
        Assert.Equal("newer", files.Read(Owed));
        await files.Write("window.txt", "c");
        Assert.Equal(("newer", "old", "c"), (files.Read(Owed), files.Read(Guests), files.Read("window.txt")));
        // After the next write the newer text also lies in its own place, not only below
        // "written".
        Assert.Equal("newer", File.ReadAllText(Path.Combine(folder, Owed)));
    }

    /// <summary>In a folder from somebody else, or one whose saves the player keeps on another drive.</summary>
    [Fact]
    public async Task After_a_crash_nothing_but_saves_moves_through_a_link()
    {
        Assert.SkipWhen(OperatingSystem.IsWindows(), "here links need a right of their own");
        string Made(string name) => Directory.CreateDirectory(Path.Combine(folder, name)).FullName;
        string game = Made("game"),
            home = Made("home"),
            drive = Made("drive");
        // This link leads out of the game's folder and isn't the one for saves, so nothing may
        // move through it.
        Directory.CreateSymbolicLink(Path.Combine(game, "home"), home);
        Directory.CreateSymbolicLink(Path.Combine(game, "Save"), drive);
        File.WriteAllText(Path.Combine(home, ".bashrc"), "mine");
        File.WriteAllText(Path.Combine(drive, ".bashrc"), "mine");
        // A save that is itself a link must be replaced by a real file. Writing through it would
        // change the .bashrc in `home`.
        File.CreateSymbolicLink(Path.Combine(drive, "JsonData_13_Guest.json"), Path.Combine(home, ".bashrc"));
        Made("game/written/home");
        Made("game/written/Save");
        // Only the last of the three is a save. The others aim at a .bashrc behind each of the two
        // links, and both must stay as they are.
        foreach (var path in new[] { "home/.bashrc", "Save/.bashrc", Guests })
            File.WriteAllText(Path.Combine(game, "written", path), "new");
        // Leads back to its own parent, so a search that followed links would go round in circles.
        Directory.CreateSymbolicLink(Path.Combine(game, "written/loop"), Path.Combine(game, "written"));

        var files = new DiskFiles(game, log);
        await files.Write("preferences.json", "{}");
        Assert.Equal(("new", "{}"), (files.Read(Guests), files.Read("preferences.json")));
        Assert.Equal("new", File.ReadAllText(Path.Combine(drive, "JsonData_13_Guest.json")));
        Assert.Equal(["mine", "mine"], new[] { home, drive }.Select(place => File.ReadAllText(Path.Combine(place, ".bashrc"))));
        // What was refused isn't thrown away: it is kept below "written.bad", and one line in the
        // log names it.
        Assert.Equal("new", File.ReadAllText(Path.Combine(game, "written.bad/home/.bashrc")));
        Assert.Contains("home/.bashrc", log.Lines.Single());
    }

    [Fact]
    public void Resources_are_found_in_either_spelling_of_their_folder()
    {
        // Where the disk tells capitals from small letters these are two folders. Each text is
        // then asked for in the spelling it was not written in.
        foreach (var (path, text) in new[] { ("00_Json/A.json", "a"), ("00_JSON/Language/B.json", "b") })
        {
            Directory.CreateDirectory(Path.GetDirectoryName(Path.Combine(folder, path))!);
            File.WriteAllText(Path.Combine(folder, path), text);
        }
        var resources = new ResourceFolder(folder);
        Assert.Equal("a", resources.Text("00_JSON/A"));
        Assert.Equal("b", resources.Text("00_Json/Language/B"));
        Assert.Null(resources.Text("00_Json/C"));
    }
}
