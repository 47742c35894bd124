/*
 * Checks who is drawn from the pool of guests: by season and story, and by new costumes that bring
 * their wearers first. Both tests go through the static tables and the pool, so a Resort has to be
 * opened before either is touched. The second one opens another Resort on the same files to see
 * what was kept.
 */
using Mewbay.Engine;
using Mewbay.Game;
using Xunit;

namespace Mewbay.Tests;

public class WhoComesTests
{
    /// <summary>Some come for a feast only, by their numbers.</summary>
    [Theory]
    [InlineData("2026-03-05", GuestId.Jack, GuestId.Boo, GuestId.Hex, GuestId.Tinsel, GuestId.Icicle)]
    [InlineData("2026-11-01", GuestId.Tinsel, GuestId.Icicle)]
    public void Everybody_comes_whom_the_season_allows_and_who_has_no_story_of_his_own(string day, params int[] away)
    {
        // The day is handed in as the resort's clock, at noon.
        _ = new Resort(now: DateTime.Parse(day).AddHours(12)).Open();
        Json_Guest.instance.Rows.ForEach(guest => guest.Guest_Open = 1);
        Pooling_Guest.instance.List_Guest.ForEach(guest => guest.Exit_Guest());
        var came = new HashSet<Data_Guest>();
        // Each guest leaves at once, and 3000 draws make it very unlikely that an allowed one is
        // missed by chance.
        for (int i = 0; i < 3000; i++)
        {
            var guest = Pooling_Guest.instance.GetPooled_Guest();
            guest.Invite_Guest(0);
            came.Add(guest.data_Guest);
            guest.Exit_Guest();
        }
        var all = Json_Guest.instance.Rows.Where(guest => !guest.IsSpecial).Select(guest => guest.index);
        Assert.Equal(all.Except(away), came.Select(guest => guest.index).Order());
    }

    [Fact]
    public void Who_has_something_new_to_wear_comes_next_also_after_a_new_start()
    {
        var resort = new Resort().Open();
        int[] won = [.. Json_Guest_Costume.instance.Rows.Take(2).Select(costume => costume.index)];
        foreach (int costume in won)
            new GuestCostume(costume).Give();
        // The tick runs after the gifts and before closing.
        resort.World.Tick();
        resort.World.Close();

        var next = new Resort(resort.Files).Open();
        // Evaluated at each call, so it reads the tables of the second resort.
        string[] New() => [.. Json_Guest_Costume.instance.Rows.Take(2).Select(costume => costume.On(new GuestCostume(costume.index).Guest))];
        next.World.Play(60);
        Assert.Empty(New().Except(Pooling_Guest.instance.List_Guest.Select(guest => guest.Look)));
        // Nobody may be left on the list of the expected once both have come.
        Assert.Null(Pooling_Guest.instance.TakeExpected());
    }
}
