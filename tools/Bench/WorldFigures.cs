using Mewbay.Engine;
using Mewbay.Game;

namespace Mewbay.Bench;

/// How fast time can pass without a window.
static class WorldFigures
{
    public static void Run()
    {
        Console.WriteLine($"ticks of an empty world: {Ticks(new World(), 2_000_000):F0} a second");
        Console.WriteLine($"ticks of a resort: {Ticks(Resort(), 500_000):F0} a second");
        var full = Resort();
        Furnish();
        BusyMinutes(full, 3);
        Console.WriteLine($"an hour of a full resort: {Cpu.Of(() => BusyMinutes(full, 60)) / 1e3:F1} s");
    }

    /// Six tables, and somebody fresh for each.
    static void Furnish()
    {
        for (int i = 0; i < 6; i++)
        {
            var mat = Json_Object_Massage.instance[$"Table_0{i + 1}"][0];
            (mat.get, mat.set) = (1, 1);
            MassageManager.instance.List_Massage[i].Equip();
            StaffKind.Massage.Roster[i].Begin(i, 0, i);
        }
    }

    /// Thirty guests always wait, everybody is served at once, and nobody picks up what they leave.
    static void BusyMinutes(World world, int minutes)
    {
        for (int second = 0; second < minutes * 60; second++)
        {
            if (WaitingManager.instance.Count < 30)
                GameManager.instance.Spawn_Guest(0);
            foreach (var guest in Pooling_Guest.instance.List_Guest.Where(g => g is { On: true, Prepared: true }))
                guest.ReceiveService_Auto();
            foreach (var staff in StaffKind.Massage.Roster)
                staff.tired = 0;
            world.Screens.HideAll();
            world.Play(1);
        }
    }

    static double Ticks(World world, int count)
    {
        for (int i = 0; i < count; i++)
            world.Tick();
        double start = Cpu.Milliseconds;
        for (int i = 0; i < count; i++)
            world.Tick();
        return count * 1e3 / (Cpu.Milliseconds - start);
    }

    /// A resort that has just opened.
    static World Resort()
    {
        var platform = new Platform { Resources = new ResourceFolder(ResourceFolder.Nearest), Log = new TextLog(TextWriter.Null) };
        var world = new World(platform);
        Scene.Answer(platform.Preferences);
        Start.Begin(world);
        Scene.Open(world);
        return world;
    }
}
