/*
 * Runs the game in its window and plays a script over it. Update and Draw add their time to one
 * sum, which Draw files as a frame. After each update the script may go on: it prepares a scene,
 * yields the number of updates to wait, and then reports on the frames gathered since it last
 * cleared them.
 */
using System.Diagnostics;
using Mewbay.Desktop;
using Mewbay.Engine;
using Mewbay.Game;
using Microsoft.Xna.Framework;

namespace Mewbay.Bench;

/// <summary>Plays in the real window and clocks every frame: what the game's own thread works for it, and what passes on the clock.</summary>
sealed class WindowFigures : MainWindow
{
    /// <summary>
    /// Warm frames pass before a measurement, Long ones are measured: 600 frames are ten seconds at
    /// 60 a second.
    /// </summary>
    const int Warm = 300,
        Long = 600;

    readonly List<(double Cpu, double Wall)> frames = [];
    readonly IEnumerator<int> acts;
    (double Cpu, double Wall) spent;
    int rest;

    /// <summary>
    /// Acts is an iterator, so none of it runs here; it begins with the first update.
    /// </summary>
    WindowFigures(Options options)
        : base(options, new TextLog(TextWriter.Null), Start.Begin) => acts = Acts();

    public static void Run(string data)
    {
        // Both files must be there before the window is made, since it starts with this folder.
        File.WriteAllText(Path.Combine(data, "preferences.json"), """{"HasShownGDPR":"1","Check_Age":"1","Guide_Arrives":"1","First_OpenGuide":"1"}""");
        File.WriteAllText(Path.Combine(data, "window.txt"), "0 0 1920 1080");
        using var window = new WindowFigures(new Options(["--data", data]));
        window.Run();
    }

    protected override void Update(GameTime time)
    {
        Clock(() => base.Update(time));
        // After a yield of 120 the script goes on in the 120th update from there. It runs outside
        // Clock, so its own preparations don't count in any frame.
        if (--rest <= 0 && acts.MoveNext())
            rest = acts.Current;
    }

    protected override void Draw(GameTime time)
    {
        Clock(() => base.Draw(time));
        // When several updates come before one draw, they all belong to this frame.
        frames.Add(spent);
        spent = default;
    }

    void Clock(Action work)
    {
        long start = Stopwatch.GetTimestamp();
        double cpu = Cpu.Of(work);
        spent = (spent.Cpu + cpu, spent.Wall + Stopwatch.GetElapsedTime(start).TotalMilliseconds);
    }

    void Tell(string what, double share)
    {
        // A share of 1 takes the longest frame and .5 the middle one: of 600 frames, number 299
        // from zero. Work and clock time are sorted apart, so the two numbers may come from
        // different frames. At least one frame is needed.
        double Of(Func<(double Cpu, double Wall), double> part) => frames.Select(part).Order().ElementAt((int)(share * (frames.Count - 1)));
        Console.WriteLine($"{what}: {Of(f => f.Cpu):F2} ms of work, {Of(f => f.Wall):F2} ms by the clock");
    }

    /// <summary>What happens, and for how many frames it is watched.</summary>
    IEnumerator<int> Acts()
    {
        while (!Complete)
            yield return 1;
        // Counts from the start of the process, so loading the runtime is in it.
        Console.WriteLine($"start to first whole picture: {(DateTime.Now - Process.GetCurrentProcess().StartTime).TotalMilliseconds:F0} ms");
        var world = World.Current;
        HeadStart.Open(world);
        Scene.Furnish();
        // Three minutes of the game pass within a single update, and none of them is drawn.
        for (int second = 0; second < 180; second++)
        {
            Scene.Serve();
            world.Screens.HideAll();
            world.Play(1);
        }
        yield return Warm;

        world.Screens.Register("Gallery", () => new Gallery());
        frames.Clear();
        world.Screens.Get("Gallery")!.Show();
        yield return 120;
        Tell($"longest frame while {Gallery.Pictures} new pictures appear", 1);
        world.Screens.HideAll();

        Scene.MeetEverybody();
        frames.Clear();
        var book = UIManager.Open<UI_Dictionary>();
        for (int page = 0; page < 2; page++)
        {
            book.Select(page);
            // Single throws unless exactly one list is on, so a page with two would stop the run
            // here.
            var list = book.Below<ListView>().Single(list => list.On);
            for (int flick = 0; flick < 8; flick++)
            {
                list.Velocity = 4000;
                yield return 40;
            }
        }
        Tell("longest frame while one flicks through the collection book", 1);
        world.Screens.HideAll();

        frames.Clear();
        var palm = UIManager.Open<UI_Popup_Gacha>();
        yield return 90;
        palm.Appear_Pang(Palm.Buy(Shake.Crystals));
        yield return 360;
        palm.Coconut_All_Open();
        yield return 480;
        Tell("longest frame while the palm is shaken and ten coconuts are opened", 1);
        world.Screens.HideAll();

        Scene.Crowd();
        UIManager.Open<UI_Facility_Menu_Detail>().Set_Detail(MassageManager.instance.Room.Plan.Kinds[0]);
        yield return Warm;
        frames.Clear();
        // Each round serves once and waits 60 frames, which keeps the resort busy while it is
        // watched.
        for (int second = 0; second < Long / 60; second++)
        {
            Scene.Serve();
            yield return 60;
        }
        Tell($"frame of a resort with {Scene.Guests} guests in sight and a screen open", .5);

        var disk = world.Platform.Files;
        // Only the platform's files are exchanged, and the old ones return after the report. A
        // save each second makes writes fall among the measured frames.
        world.Platform.Files = new SlowDisk(disk);
        frames.Clear();
        for (int second = 0; second < Long / 60; second++)
        {
            Json_UserData.instance.UserData.UserData_D_Day++;
            Json_UserData.instance.Save();
            yield return 60;
        }
        Tell("longest frame on a slow disk", 1);
        world.Platform.Files = disk;

        world.Play(3600);
        yield return Warm;
        using var process = Process.GetCurrentProcess();
        // Shifting by 20 bits turns bytes into units of 1,048,576.
        Console.WriteLine($"memory after an hour: {process.WorkingSet64 >> 20} MB");

        HeadStart.To(3000);
        ScreenControl.instance.Jump(RoomNumber.Waterpark);
        Scene.FillPark();
        yield return Warm;
        frames.Clear();
        yield return Long;
        Tell($"frame of a waterpark with {WaterparkManager.instance.guest_count} guests", .5);
        Tell("longest frame there", 1);
        // Ends Run, so that the process which started this one can stop waiting.
        Exit();
    }

    /// <summary>A memory card or an old disk takes so long for each write.</summary>
    sealed class SlowDisk(IFiles files) : IFiles
    {
        const int Milliseconds = 100;

        public bool Has(string path) => files.Has(path);

        public string? Read(string path) => files.Read(path);

        public bool Move(string path, string to) => files.Move(path, to);

        public async Task Write(IEnumerable<(string Path, string Text)> changed)
        {
            // The delay is awaited and holds no thread. A frame only grows longer if the game
            // itself waits for the write.
            await Task.Delay(Milliseconds);
            await files.Write(changed);
        }
    }
}
