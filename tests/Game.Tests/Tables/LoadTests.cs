using System.Text.Json;
using Mewbay.Engine;
using Mewbay.Game;
using Xunit;

namespace Mewbay.Tests;

/// All tables together, from start to start.
public sealed class LoadTests
{
    readonly Platform platform = new()
    {
        Resources = new Shelf(),
        NetworkTime = new NoNetwork { Answer = new(2026, 5, 1) },
    };

    int letGo;

    MemoryFiles Files => (MemoryFiles)platform.Files;
    StrictLog Log => (StrictLog)platform.Log;

    /// A start of the game, up to the moment when all tables are there.
    World Start(string? copy = null)
    {
        var world = new World(platform);
        var tables = world.Scenes.Keep(new JsonManager { SCD = copy == null ? null : SaveCloudData.Read(copy) });
        tables.Restored += () => letGo++;
        Log.Lines.Clear();
        var load = tables.Run(tables.Load_PlayerData());
        world.Play(5);
        Assert.True(load.Done);
        Assert.Equal((71, 71), (tables.jsonCount, tables.Complete_Json_Count));
        return world;
    }

    static void Earn(World world, int crystals)
    {
        Json_UserData.instance.UserData.UserData_Crystal = crystals;
        Json_UserData.instance.Save();
        world.Tick();
    }

    [Fact]
    public void What_is_saved_of_each_table_never_changes_its_name()
    {
        var world = Start();
        Json_MessageBox.instance.Rows.Add(new());
        Json_MessageBox.instance.Save();
        world.Tick();
        using var copy = JsonDocument.Parse(JsonManager.instance.Set_CloudData());
        foreach (var line in File.ReadLines(Path.Combine(AppContext.BaseDirectory, "Tables/SaveFormat.txt")))
        {
            var words = line.Split(' ');
            using var save = JsonDocument.Parse(Envelope.Open(Files.All[$"Save/{words[0]}.json"]));
            var record = save.RootElement.ValueKind == JsonValueKind.Array ? save.RootElement[0] : save.RootElement;
            Assert.Equal(line, string.Join(' ', [.. words[..2], .. record.EnumerateObject().Select(p => p.Name)]));
            Assert.Equal(record.GetRawText(), copy.RootElement.GetProperty(words[1])[0].GetRawText());
        }
    }

    [Fact]
    public void A_new_player_gets_every_table_and_finds_them_again()
    {
        Earn(Start(), 7);
        Assert.Empty(Log.Lines);
        Start();
        Assert.Equal(7, Json_UserData.instance.UserData.UserData_Crystal);
        Assert.Empty(Log.Lines);
    }

    [Fact]
    public void Who_wants_everything_forgotten_begins_anew_but_who_loses_the_preferences_does_not()
    {
        Earn(Start(), 7);
        Files.All.Remove("preferences.json");
        platform.Preferences = new(platform);
        Start();
        Assert.Equal(7, Json_UserData.instance.UserData.UserData_Crystal);
        platform.Preferences.DeleteAll();
        Start();
        Assert.Equal(0, Json_UserData.instance.UserData.UserData_Crystal);
    }

    [Fact]
    public void A_copy_is_restored_and_let_go_only_when_it_is_on_disk()
    {
        Earn(Start(), 7);
        var copy = JsonManager.instance.Set_CloudData();
        Earn(JsonManager.instance.World, 0);

        platform.Preferences.Set("LoginType", 3);
        Files.Full = true;
        Start(copy);
        Assert.Equal(0, letGo);
        Files.Full = false;
        platform.Preferences.Set("LoginType", 3);
        Start(copy);
        Assert.Equal((7, 1), (Json_UserData.instance.UserData.UserData_Crystal, letGo));
        Start();
        Assert.Equal(7, Json_UserData.instance.UserData.UserData_Crystal);

        // The game ended between the choice and the restore: the copy is no longer in memory.
        platform.Preferences.Set("LoginType", 3);
        Start();
        Assert.Equal(7, Json_UserData.instance.UserData.UserData_Crystal);
    }

    [Theory]
    [InlineData("")]
    [InlineData("{ half")]
    [InlineData("[]")]
    [InlineData("""{"Cloud_User":[]}""")]
    [InlineData("""{"Cloud_User":[{"UserData_Honor":"none"}]}""")]
    public void What_isnt_a_copy_isnt_taken_for_one(string text) => Assert.Null(SaveCloudData.Read(text));

    [Fact]
    public void A_copy_from_an_older_game_restores_what_it_has()
    {
        Start();
        platform.Preferences.Set("LoginType", 3);
        Start("""{"Cloud_User":[{"UserData_Honor":12.5,"UserData_Crystal":"x"}],"Cloud_Guest":5,"Cloud_Save_Date":"5/1/2026 1:02:03 PM"}""");
        Assert.Equal(12.5, Json_UserData.instance.UserData.UserData_Honor);
        Assert.Equal((1, 1, 0, 1), Flags());
    }

    static (int, int, int, int) Flags()
    {
        var flags = Json_FixData.instance.FixData;
        return (
            flags.FixData_WonderlnadCostumeReset,
            flags.FixData_StarlightAndChrismasID,
            flags.FixData_ExchangeData_Tutorial,
            flags.FixData_ExchangeData_GuideQuest
        );
    }
}
