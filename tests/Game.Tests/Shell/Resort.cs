using System.Runtime.CompilerServices;
using Mewbay.Engine;
using Mewbay.Game;

namespace Mewbay.Tests;

/// <summary>A whole game without a window, for tests: the shipped data, files in memory, a clock that can be set.</summary>
public sealed class Resort
{
    public readonly World World;
    public readonly MemoryFiles Files;
    public readonly SetClock Clock;

    public static string Root => Path.GetDirectoryName(ResourceFolder.Nearest)!;

    /// <summary>Who doesn't know the place yet is met by the guide.</summary>
    public Resort(MemoryFiles? files = null, int seed = 1, DateTime? now = null, ITypesetter? type = null, bool knows = true)
    {
        Files = files ?? new MemoryFiles();
        var platform = new Platform { Files = Files, Resources = new ResourceFolder(ResourceFolder.Nearest) };
        platform.Type = type ?? platform.Type;
        platform.Bodies = new Art.Bodies();
        World = new World(platform, seed);
        platform.Clock = Clock = new SetClock(now ?? new DateTime(2026, 3, 5, 12, 0, 0));
        if (knows)
            HeadStart.Know(platform.Preferences);
        Start.Begin(World);
    }

    /// <summary>Plays on until the resort is open. A bare one has nothing of what a new player starts with: no table, no masseur, no skill.
    /// Only who asks for it finds the day's gift still waiting.</summary>
    public Resort Open(bool bare = false, bool gift = false)
    {
        for (int tick = 0; bare && tick < 6000 && World.Scenes.Name != "Main"; tick++)
        {
            World.Tick();
            if (!gift)
                Json_UserData.instance?.Rows.ForEach(user => user.UserData_GetAttendance = 1);
            Json_Tutorial_New.instance?.Rows.ForEach(lesson => lesson.Tutorial_Get = 1);
            Json_Report.instance?.Rows.Take(1).ToList().ForEach(opening => opening.Report_Get = 1);
        }
        Xunit.Assert.True(HeadStart.Open(World, gift), string.Join('\n', ((StrictLog)World.Platform.Log).Lines.TakeLast(20)));
        return this;
    }

    /// <summary>What is left on the disk when the power fails now.</summary>
    public MemoryFiles PowerCut()
    {
        var left = new MemoryFiles();
        foreach (var (path, text) in Files.All)
            left.All[path] = text;
        return left;
    }

    /// <summary>Plays on until it is so; fails when that never comes.</summary>
    public void Until(Func<bool> end, [CallerArgumentExpression(nameof(end))] string what = "")
    {
        for (double latest = World.Time + 900; !end(); World.Tick())
            Xunit.Assert.True(World.Time < latest, "never " + what);
    }

    /// <summary>Sees to everybody who comes, and closes what comes up, until it is so.</summary>
    public void Tend(Func<bool> end, int seconds = 120)
    {
        for (double start = World.Time; !end(); World.Play(.1))
        {
            Xunit.Assert.True(World.Time - start < seconds);
            foreach (var guest in Pooling_Guest.instance.List_Guest.Where(guest => guest is { On: true, Prepared: true }))
                guest.ReceiveService_Auto();
            World.Screens.HideAll();
        }
    }

    /// <summary>He has come, and those before him have nothing left to ask for.</summary>
    public static void Meet(Giver giver)
    {
        giver.Known = true;
        foreach (var earlier in Giver.All.TakeWhile(other => other != giver).SelectMany(other => other.Quests))
            earlier.Clear_Check = 1;
    }

    /// <summary>Presses the button with the text of this key on the frontmost screen, and waits for what comes of it.</summary>
    public void Press(string key)
    {
        var buttons = World.Screens.Visible[^1].Below<SoapButton>();
        World.Input.Tap(buttons.First(b => b.Label.Text == Texts.Get(key)).Middle);
        World.Play(1);
    }

    /// <summary>The line that is shown to the player just now.</summary>
    public string Toast => UI_SystemMessage.instance is { On: true } toast ? toast.Below<Label>().First().Text : "";
}
