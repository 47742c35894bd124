/*
 * Puts single values through saving, loading, choosing a language and telling the time, and
 * compares them with exact texts and numbers. xUnit makes a new instance for each case, so no case
 * sees the files or the world of another. A test keeps a manager in the world's scenes, reaches it
 * through its static instance, and ticks the world before it looks for a written file in memory.
 */
using Mewbay.Engine;
using Mewbay.Game;
using Xunit;

namespace Mewbay.Tests;

/// <summary>Single values: how they stand in files, the options, and the time.</summary>
public sealed class ValueTests
{
    readonly MemoryFiles files = new();
    readonly NoNetwork network = new();
    readonly World world;

    public ValueTests() =>
        world = new World(
            new Platform
            {
                Files = files,
                Resources = new Shelf(),
                NetworkTime = network,
                Clock = new FixedClock(),
            }
        );

    sealed class FixedClock : IClock
    {
        /// <summary>
        /// Noon at two hours ahead of UTC, so 10:00 UTC. The expected times of the server and date
        /// tests are worked out from this pair.
        /// </summary>
        public DateTime Now => new(2026, 5, 1, 12, 0, 0);
        public TimeSpan UtcOffset => TimeSpan.FromHours(2);
    }

    [Theory]
    [InlineData(20, "20.0")]
    [InlineData(0.1 + 0.2, "0.3")]
    [InlineData(1.5e20, "1.5E+20")]
    [InlineData(-0.25, "-0.25")]
    [InlineData(double.NaN, "0.0")]
    [InlineData(double.PositiveInfinity, "0.0")]
    public void Amounts_are_written_so_that_they_can_be_read(double apples, string text)
    {
        world.Scenes.Keep(new JsonManager());
        Json_UserData.instance.Parsing_Json();
        Json_UserData.instance.UserData.UserData_Apple = apples;
        // The comma after the number belongs to the check: without it "0.3" would also be found in
        // 0.30000000000000004. JSON has no number for NaN or infinity, so 0.0 is expected for
        // both.
        Assert.Contains($"\"UserData_Apple\":{text},", Json_UserData.instance.Set_CloudData());
    }

    [Fact]
    public void A_name_in_any_script_comes_back()
    {
        const string name = "\"Möwe\"\\\n하루🐈";
        world.Scenes.Keep(new JsonManager());
        Json_UserData.instance.Parsing_Json();
        Json_UserData.instance.UserData.UserData_StoreName = name;
        world.Tick();
        var text = Envelope.Open(files.All["Save/JsonData_00_UserData.json"]);
        Assert.Contains("""\"M\u00F6we\"\\\n\uD558\uB8E8\uD83D\uDC08""", text);
        Json_UserData.instance.CheckData();
        Assert.Equal(name, Json_UserData.instance.UserData.UserData_StoreName);
    }

    /// <summary>The options keep a language by its number.</summary>
    [Fact]
    public void Every_language_keeps_its_number()
    {
        // The place in this list is the number in the options: "en" is 1, "ger" is 6. The first
        // check fails when a language is moved or renamed, the second when one is added and not
        // yet listed here.
        string[] known = ["kr", "en", "sp", "fr", "cn", "tw", "ger", "ita", "jp", "ptbr", "my", "thai", "ru", "vlet"];
        string now = string.Join(' ', Language.All.Select(language => language.File));
        Assert.True(now.StartsWith(string.Join(' ', known)), $"Players would find another language than they chose. A new one stands at the end of Language.All.\n{now}");
        Assert.True(now.Length == string.Join(' ', known).Length, $"Options will know the new one. Add it to the end of this list:\n{now}");
    }

    [Theory]
    [InlineData("ms-MY", 1)]
    [InlineData("nl-BE", 1)]
    [InlineData("de", 6)]
    [InlineData("pt-BR", 9)]
    [InlineData("zh-Hant-HK", 5)]
    [InlineData("zh_CN", 4)]
    [InlineData("sw", 1)]
    public void The_first_start_speaks_the_language_of_the_device(string device, int language)
    {
        // Must be set before CheckJson, where a missing file leads to the choice. A language that
        // isn't known gives 1, and the region must not mislead: "ms-MY" is not "my".
        world.Platform.Language = device;
        world.Scenes.Keep(new Json_OptionData()).CheckJson();
        world.Tick();
        Assert.Equal(language, Json_OptionData.instance.OptionData.Option_Language);
        Assert.Contains($"\"Option_Language\":{language}", files.All["JsonData_00_OptionData.json"]);
    }

    [Theory]
    [InlineData("""{"Option_BGM":1,"Option_Language":3}""", 1, 3)]
    [InlineData("""{"Option_BGM":"loud","Option_Language":99}""", 0, 1)]
    [InlineData("{ half", 0, 1)]
    public void Options_survive_whatever_is_in_their_file(string file, int music, int language)
    {
        // A bad value falls back by itself: "loud" gives 0 and 99, beyond the list, gives 1.
        // Broken JSON gives the same pair.
        files.All["JsonData_00_OptionData.json"] = file;
        world.Scenes.Keep(new Json_OptionData()).CheckJson();
        var options = Json_OptionData.instance.OptionData;
        Assert.Equal((music, language), (options.Option_BGM, options.Option_Language));
    }

    [Fact]
    public void Time_comes_from_the_servers_in_turn_and_from_the_device_as_they_put_it_right_when_none_answers()
    {
        world.Scenes.Keep(new JsonManager());
        Assert.Equal(world.Platform.Clock.Now, ServerTime.Now);
        network.Answer = new(2026, 5, 1, 10, 30, 0);
        ServerTime.instance.Init();
        // 10:30 UTC is 12:30 here, half an hour ahead of the device. That difference is what must
        // outlast the failures below, where the year 1900 counts as no answer.
        Assert.Equal(new(2026, 5, 1, 12, 30, 0), ServerTime.Now);
        foreach (var answer in new DateTime?[] { null, new(1900, 1, 1), null })
        {
            network.Answer = answer;
            ServerTime.instance.Init();
            Assert.Equal(world.Platform.Clock.Now.AddMinutes(30), ServerTime.Now);
        }
        // A server that answered is asked again, and one that failed hands over to the other.
        Assert.Equal(["time.google.com", "pool.ntp.org", "pool.ntp.org", "time.google.com", "pool.ntp.org"], network.Asked);
    }

    [Theory]
    [InlineData("5/1/2026 1:02:03 PM", true)]
    [InlineData("5/1/2026 1:02:03\u202FPM", true)]
    [InlineData("yesterday", false)]
    [InlineData("", false)]
    public void Dates_are_read_in_either_spelling(string text, bool read)
    {
        Assert.Equal(read ? new DateTime(2026, 5, 1, 13, 2, 3) : null, ServerTime.Read(text));
        // 13:02:03 at -03:30 is 16:32:03 UTC, and 18:32:03 on the device's clock.
        Assert.Equal(read ? new DateTime(2026, 5, 1, 18, 32, 3) : null, ServerTime.Read(text, "-03:30"));
        Assert.Equal("5/1/2026 1:02:03 PM", ServerTime.Text(new(2026, 5, 1, 13, 2, 3)));
    }
}
