using System.Diagnostics;
using Mewbay.Engine;
using Mewbay.Game;

// Kills the game at any moment while it changes everything in every tick, and looks whether the next start finds everything,
// all of the same tick and nothing older than what had been on the disk:
// dotnet run --project tools/Kill [times]
if (args is ["play", var folder, var saved])
    return Play(folder, int.Parse(saved));

var files = Directory.CreateTempSubdirectory("mewbay").FullName;
int times = args is [var n] ? int.Parse(n) : 200,
    last = 0,
    early = 0;
for (int i = 1; i <= times; i++)
{
    using var game = Process.Start(new ProcessStartInfo(Environment.ProcessPath!, ["play", files, $"{last}"]) { RedirectStandardOutput = true })!;
    var kill = Task.Delay(Random.Shared.Next(1000)).ContinueWith(_ => game.Kill());
    bool loaded = false;
    while (game.StandardOutput.ReadLine() is { } line)
        (last, loaded) = (int.Parse(line), true);
    await kill;
    game.WaitForExit();
    if (game.ExitCode == 1)
        return 1;
    early += loaded ? 0 : 1;
}
Directory.Delete(files, recursive: true);
Console.WriteLine($"{times} times killed, {early} of them while loading; {last} ticks saved" + (last > 0 ? ", and none of them lost." : ": that proves nothing."));
return last > 0 ? 0 : 1;

/// <summary>Counts in many tables at once. Now and then it waits for the disk, and says how far it is.</summary>
static int Play(string folder, int saved)
{
    var log = new StrictLog();
    var world = new World(
        new Platform
        {
            Files = new DiskFiles(folder, log),
            Resources = new ResourceFolder(ResourceFolder.Nearest),
            Log = log,
        }
    );
    var tables = world.Scenes.Keep(new JsonManager());
    log.Lines.Clear();
    var load = tables.Run(tables.Load_PlayerData());
    while (!load.Done)
        world.Tick();

    Counter[] counters =
    [
        () => ref Json_UserData.instance.UserData.UserData_Trash_Count,
        () => ref Json_Object_Massage.instance.Rows[^1].set,
        () => ref Json_Staff_Massage.instance.Rows[^1].lv,
        () => ref Json_Hair_Wig.instance.Rows[^1].Hair_Wig_Value,
        () => ref Json_Guest.instance.Rows[^1].Guest_Notice,
        () => ref Json_Tutorial_New.instance.Rows[^1].Tutorial_Get,
        () => ref Json_Attendance.instance.Rows[^1].Attend_Reward_Get,
        () => ref Json_Store_Money.instance.Rows[^1].Shop_Money_Buy_Count,
        () => ref Json_Gacha.instance.GachaData.Gacha_Mileage,
        () => ref Json_Event_UserData.instance.EventData_User.EventData_Chrismas_Socks,
    ];
    for (int tick = counters[0](); ; tick++)
    {
        if (log.Lines.Count > 0 || saved > 0 && (tick < saved || counters.Any(c => c() != tick)))
        {
            Console.Error.WriteLine(
                $"Tick {saved} was on the disk, but found are {string.Join(' ', counters.Select(c => c()))}. {string.Join('\n', log.Lines)}"
            );
            return 1;
        }
        if (Random.Shared.Next(20) == 0)
        {
            world.Unsaved.Finish();
            Console.WriteLine(tick);
        }
        foreach (var counter in counters)
            counter() = tick + 1;
        tables.SaveAll();
        world.Tick();
    }
}

delegate ref int Counter();
