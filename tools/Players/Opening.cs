using Mewbay.Art;
using Mewbay.Engine;
using Mewbay.Game;

namespace Mewbay.Players;

/// The way into the game, without a window.
static class Opening
{
    public static World Enter(string resources, MemoryFiles files, int seed, DateTime now)
    {
        var platform = new Platform { Files = files, Resources = new ResourceFolder(resources), Bodies = new Bodies() };
        var world = new World(platform, seed);
        platform.Clock = new SetClock(now);
        platform.Preferences.Set("HasShownGDPR", 1);
        platform.Preferences.Set("Check_Age", 1);
        Start.Begin(world);
        Wait(world);
        return world;
    }

    /// Plays on until the resort is open.
    public static void Wait(World world)
    {
        for (int i = 0; i < 3000 && GameManager.instance is not { isGameInitialize: true }; i++)
            world.Tick();
        if (GameManager.instance is not { isGameInitialize: true })
            throw new StuckException("the resort doesn't open");
    }
}
