/*
 * Starts the game on a platform with in-memory files and a set clock; Begin returns at once, and
 * Enter also waits until the resort is open.
 */
using Mewbay.Art;
using Mewbay.Engine;
using Mewbay.Game;

namespace Mewbay.Players;

/// <summary>The way into the game, without a window.</summary>
static class Opening
{
    public static World Enter(string resources, MemoryFiles files, int seed, DateTime now)
    {
        var world = Begin(resources, files, seed, now);
        Wait(world);
        return world;
    }

    /// <summary>
    /// Passing the same files again, as a restarted pupil does, carries saves into the next world.
    /// </summary>
    public static World Begin(string resources, MemoryFiles files, int seed, DateTime now, ITypesetter? type = null)
    {
        var platform = new Platform { Files = files, Resources = new ResourceFolder(resources), Bodies = new Bodies() };
        platform.Type = type ?? platform.Type;
        var world = new World(platform, seed);
        platform.Clock = new SetClock(now);
        platform.Preferences.Set("HasShownGDPR", 1);
        platform.Preferences.Set("Check_Age", 1);
        Start.Begin(world);
        return world;
    }

    /// <summary>Plays on until the resort is open.</summary>
    public static void Wait(World world)
    {
        // Failure comes back as false and is thrown here, so whoever returns from Wait has an open
        // resort.
        if (!HeadStart.Open(world))
            throw new StuckException("the resort doesn't open");
    }
}
