using Mewbay.Engine;
using Mewbay.Game;
using Xunit;

namespace Mewbay.Tests;

public class WhoComesTests
{
    [Theory]
    [InlineData("2026-03-05", false)]
    [InlineData("2026-11-01", true)]
    public void Everybody_whom_the_season_allows_comes_and_nobody_with_a_story_of_his_own(string day, bool halloween)
    {
        _ = new Resort(now: DateTime.Parse(day).AddHours(12)).Open();
        Json_Guest.instance.Rows.ForEach(guest => guest.Guest_Open = 1);
        Pooling_Guest.instance.List_Guest.ForEach(guest => guest.Exit_Guest());
        var came = new HashSet<Data_Guest>();
        for (int i = 0; i < 3000; i++)
        {
            var guest = Pooling_Guest.instance.GetPooled_Guest();
            guest.Invite_Guest(0);
            came.Add(guest.data_Guest);
            guest.Exit_Guest();
        }
        bool Comes(Data_Guest guest) =>
            !guest.IsSpecial && guest.index is not (1062 or 1063) && (halloween || guest.index is not (1056 or 1057 or 1059));
        Assert.Equal(Json_Guest.instance.Rows.Where(Comes).Select(g => g.index), came.Select(g => g.index).Order());
    }
}
