/*
 * Ticks worlds as fast as they go and prints the speed of an empty one, of a newly opened resort
 * and of a full one. The scene helpers work on static instances, so the full resort is made last
 * and furnished right after.
 */
using Mewbay.Engine;
using Mewbay.Game;

namespace Mewbay.Bench;

/// <summary>How fast time can pass without a window.</summary>
static class WorldFigures
{
    public static void Run()
    {
        Console.WriteLine($"ticks of an empty world: {Ticks(new World(), 2_000_000):F0} a second");
        Console.WriteLine($"ticks of a resort: {Ticks(Resort(), 500_000):F0} a second");
        var full = Resort();
        Scene.Furnish();
        // Three minutes fill the rooms before the hour is timed.
        BusyMinutes(full, 3);
        Console.WriteLine($"an hour of a full resort: {Cpu.Of(() => BusyMinutes(full, 60)) / 1e3:F1} s");
    }

    static void BusyMinutes(World world, int minutes)
    {
        for (int second = 0; second < minutes * 60; second++)
        {
            Scene.Serve();
            world.Screens.HideAll();
            world.Play(1);
        }
    }

    static double Ticks(World world, int count)
    {
        // An untimed round of the same length comes first, so that compiling and first-time work
        // stay out of the figure.
        for (int i = 0; i < count; i++)
            world.Tick();
        double start = Cpu.Milliseconds;
        for (int i = 0; i < count; i++)
            world.Tick();
        // 500,000 ticks in 250 ms make 2,000,000 a second.
        return count * 1e3 / (Cpu.Milliseconds - start);
    }

    /// <summary>A resort that has just opened.</summary>
    static World Resort()
    {
        var platform = new Platform { Resources = new ResourceFolder(ResourceFolder.Nearest), Log = new TextLog(TextWriter.Null) };
        var world = new World(platform);
        // The preferences must be known before the game begins.
        HeadStart.Know(platform.Preferences);
        Start.Begin(world);
        HeadStart.Open(world);
        return world;
    }
}
