using Mewbay.Engine;
using Mewbay.Game;
using Xunit;

namespace Mewbay.Tests;

public sealed class LoadTests
{
    readonly Platform platform = new()
    {
        Resources = new Shelf(),
        NetworkTime = new NoNetwork { Answer = new(2026, 5, 1) },
    };

    MemoryFiles Files => (MemoryFiles)platform.Files;
    StrictLog Log => (StrictLog)platform.Log;

    /// A start of the game, up to the moment when all tables are there.
    World Start(SaveCloudData? copy = null)
    {
        var world = new World(platform);
        var tables = world.Scenes.Keep(new JsonManager { SCD = copy });
        var load = tables.Run(tables.Load_PlayerData());
        world.Play(5);
        Assert.True(load.Done);
        return world;
    }

    [Fact]
    public void A_new_player_gets_every_table_and_finds_them_again()
    {
        Start();
        Assert.Equal(71, JsonManager.instance.jsonCount);
        Assert.Equal(71, JsonManager.instance.Complete_Json_Count);
        Assert.Equal(71, Files.All.Keys.Count(f => f.StartsWith("Save/")));
        Json_UserData.instance.UserData.UserData_Crystal = 7;
        Json_UserData.instance.Save();
        JsonManager.instance.World.Tick();

        Start();
        Assert.Equal(7, Json_UserData.instance.UserData.UserData_Crystal);
        Assert.Equal([], Log.Lines.Where(l => !l.StartsWith("Time pulled")));
    }
}
