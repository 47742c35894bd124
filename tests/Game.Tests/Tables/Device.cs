using Mewbay.Engine;
using Mewbay.Game;
using Xunit;

namespace Mewbay.Tests;

/// <summary>What stays between two starts of the game.</summary>
sealed class Device(IResources resources)
{
    /// <summary>All but the options, which are there from the title on.</summary>
    static readonly int all = typeof(ITable)
        .Assembly.GetTypes()
        .Count(type => !type.IsAbstract && type.IsAssignableTo(typeof(ITable)) && type != typeof(Json_OptionData));

    public readonly Platform Platform = new()
    {
        Resources = resources,
        NetworkTime = new NoNetwork { Answer = new(2026, 5, 1) },
    };

    public MemoryFiles Files => (MemoryFiles)Platform.Files;

    /// <summary>What the tables have said since the last start.</summary>
    public IEnumerable<string> Said => ((StrictLog)Platform.Log).Lines.Where(line => !line.StartsWith("Time pulled"));

    /// <summary>How often a restored copy was let go.</summary>
    public int LetGo { get; private set; }

    /// <summary>Starts the game up to the moment when all tables are there.</summary>
    public World Start(string? copy = null)
    {
        ((StrictLog)Platform.Log).Lines.Clear();
        var world = new World(Platform);
        var tables = world.Scenes.Keep(new JsonManager { SCD = copy == null ? null : SaveCloudData.Read(copy) });
        tables.Restored += () => LetGo++;
        var load = tables.Run(tables.Load_PlayerData());
        world.Play(5);
        Assert.True(load.Done);
        Assert.Equal((all, all), (tables.jsonCount, tables.Complete_Json_Count));
        return world;
    }

    /// <summary>The player does something and comes back later.</summary>
    public void Play(Action change)
    {
        change();
        JsonManager.instance.SaveAll();
        JsonManager.instance.World.Tick();
        Start();
    }
}
