/*
 * Tests the rules of the palm without its scene: the odds, the fortnightly rotation, prices, ads
 * and the exchange for points. Draws are made straight from a Shake or through Palm.Buy, which
 * pays and returns the coconuts. Their contents reach the player only with ItemManager.Settle, so
 * tests that go on to count money or things call it in between. Time passes by moving the resort's
 * clock for the rotation and by Clocks.CatchUp for the ad timer.
 */
using Mewbay.Engine;
using Mewbay.Game;
using Xunit;

namespace Mewbay.Tests;

/// <summary>What falls, and when.</summary>
public class ShakeTests
{
    readonly Resort resort = new Resort().Open();

    static Data_Gacha State => Json_Gacha.instance.GachaData;

    /// <summary>
    /// Does what a watched ad leads to, with no screen: it uses up one of the day's ads and gives
    /// the reward.
    /// </summary>
    static void WatchAd()
    {
        Palm.Limit.Count();
        AdReward.All[Palm.Ad].Give();
    }

    /// <summary>Shares of a hundred, by content and grade; grade 0 stands for all.</summary>
    static readonly Dictionary<Shake, (Content Content, int Grade, double Share)[]> odds = new()
    {
        [Shake.Apples] = [(Content.Money, 1, 75), (Content.Money, 2, 20), (Content.Costume, 0, 5)],
        [Shake.Crystals] =
        [
            (Content.Money, 2, 71.67), (Content.Money, 3, 14.33), (Content.Costume, 3, 11.56), (Content.Costume, 4, 1.44),
            (Content.Furniture, 0, .25), (Content.Guest, 0, .25), (Content.Skill, 0, .25), (Content.Wig, 0, .25),
        ],
        [Shake.Ad] = [(Content.Money, 1, 78.16), (Content.Money, 2, 20.84), (Content.Costume, 0, 1)],
    };

    [Fact]
    public void A_thousand_shakes_have_their_odds_in_every_fortnight()
    {
        var goods = Json_Gacha_List.instance;
        for (int week = 1; week <= 6; week++)
        {
            // Costumes go round in 3 weeks and furniture in 6, so week 4 pairs costumes 1 with
            // furniture 4, and week 6 costumes 3 with furniture 6.
            int costumes = (week - 1) % 3 + 1;
            goods.Set_GachaList_Rotation(new() { Gacha_Rotation_Costume_Week = costumes, Gacha_Rotation_Furniture_Week = week });
            foreach (var (shake, parts) in odds)
            {
                var fallen = Enumerable.Range(0, 1000).SelectMany(_ => shake.Draw(goods.Hanging, resort.World.Chance)).ToList();
                Assert.Equal(10_000, fallen.Count);
                foreach (var (content, grade, share) in parts)
                {
                    bool Is(Data_GachaList row) => row.Content == content && (grade == 0 || row.Gacha_List_Class == grade);
                    // RemoveAll counts and takes away at once. What is left at the end is a row
                    // that no entry of the odds covers or one from the wrong week, and the list
                    // must be empty.
                    int count = fallen.RemoveAll(row => Is(row) && Fits(row, costumes, week));
                    // Five standard deviations of a percentage over 10,000 draws. For a share of
                    // 75 this is about 2.17, so 72.83 to 77.17 passes; for .25 it is just under
                    // .25, so at least one must fall.
                    double luck = 5 * Math.Sqrt(share * (100 - share) / 10_000);
                    Assert.InRange(count / 100.0, share - luck, share + luck);
                }
                Assert.Empty(fallen);
            }
        }
    }

    /// <summary>
    /// Only costumes and furniture follow the rotation; everything else fits in any week.
    /// </summary>
    static bool Fits(Data_GachaList row, int costumes, int furniture) =>
        row.Content switch
        {
            Content.Costume => row.Gacha_List_Rotation_Week == costumes,
            Content.Furniture => row.Gacha_List_Rotation_Week == furniture,
            _ => true,
        };

    [Fact]
    public void What_hangs_there_changes_every_two_weeks_one_step_at_a_time()
    {
        (int, int) Weeks()
        {
            Json_Gacha.instance.Check_Gacha_Rotation();
            return (State.Gacha_Rotation_Costume_Week, State.Gacha_Rotation_Furniture_Week);
        }
        Assert.Equal((1, 1), Weeks());
        // The limit itself still belongs to the old fortnight; the change comes one second later.
        resort.Clock.Now = ServerTime.Read(State.Gacha_Rotation_LimitTime)!.Value;
        Assert.Equal((1, 1), Weeks());
        resort.Clock.Now += TimeSpan.FromSeconds(1);
        Assert.Equal((2, 2), Weeks());
        // Forty days span more than two fortnights, yet one check moves one step only. Costumes
        // wrap after 3 and furniture after 6.
        foreach (var next in new[] { (3, 3), (1, 4), (2, 5), (3, 6), (1, 1) })
        {
            resort.Clock.Now += TimeSpan.FromDays(40);
            Assert.Equal(next, Weeks());
        }
        // A limit that can't be read counts as passed: the weeks move one step.
        State.Gacha_Rotation_LimitTime = "the day after never";
        Assert.Equal((2, 2), Weeks());
        // A flight to the west, and the end of a clock that was a year ahead.
        resort.Clock.Now -= TimeSpan.FromHours(12);
        Assert.Equal((2, 2), Weeks());
        // Twelve hours back changes nothing, but a limit that suddenly lies a year ahead is given
        // up and the weeks move on.
        resort.Clock.Now -= TimeSpan.FromDays(365);
        Assert.Equal((3, 3), Weeks());
    }

    [Theory]
    [InlineData(0)]
    [InlineData(7)]
    public void A_fortnight_that_never_was_leaves_no_coconut_empty(int week)
    {
        (State.Gacha_Rotation_Costume_Week, State.Gacha_Rotation_Furniture_Week) = (week, week);
        // Weeks 0 and 7 lie outside both cycles. They are saved and loaded again, and the new game
        // must still fill ten coconuts in each of 1000 shakes.
        Json_Gacha.instance.Save();
        resort.World.Close();
        var later = new Resort(resort.Files, now: resort.Clock.Now).Open();
        Assert.Equal(10_000, Enumerable.Range(0, 1000).SelectMany(_ => Shake.Crystals.Draw(Json_Gacha_List.instance.Hanging, later.World.Chance)).Count());
    }

    [Fact]
    public void On_most_of_a_hundred_days_there_is_something_that_one_has_not_got()
    {
        var goods = Json_Gacha_List.instance;
        int hopeful = 0;
        for (int day = 0; day < 100; day++)
        {
            resort.Clock.Now += TimeSpan.FromDays(1);
            // Comes before the ads are counted, since the new day is what makes them available
            // again.
            Json_Gacha.instance.NewDay(false);
            Json_Gacha.instance.Check_Gacha_Rotation();
            for (int ads = Palm.Ads; ads > 0; ads--)
                WatchAd();
            if (day % 3 == 0)
            {
                Money.Apple.Get(250_000);
                Palm.Buy(Shake.Apples);
            }
            if (day % 7 == 0)
            {
                Money.Crystal.Get(500);
                Palm.Buy(Shake.Crystals);
            }
            ItemManager.instance.Settle();
            // Counted after Settle has brought in the day's things and before points are
            // exchanged, so a day counts if anything was still missing at that moment.
            hopeful += goods.Things.Any(row => !row.Owned) ? 1 : 0;
            // Buys until nothing missing is affordable. Each success makes a thing owned, which is
            // what ends the loop; a refused exchange fails the assertion.
            while (goods.Things.FirstOrDefault(row => !row.Owned && row.Price.Affordable) is { } wish)
                Assert.True(Palm.Exchange(wish));
        }
        Assert.InRange(hopeful, 40, 100);
    }

    [Fact]
    public void The_first_shake_for_crystals_is_free_and_only_that()
    {
        // With no crystals at all, only a free shake can succeed.
        Money.Crystal.Spend(Money.Crystal.Owned);
        Assert.NotNull(Palm.Buy(Shake.Crystals));
        ItemManager.instance.Settle();
        // Brings the purse to exactly 499 whatever the free shake dropped. A refused purchase
        // returns null and takes nothing.
        Money.Crystal.Get(499 - Money.Crystal.Owned);
        Assert.Null(Palm.Buy(Shake.Crystals));
        Assert.Equal(499, Money.Crystal.Owned);
        Money.Crystal.Get(1);
        Assert.NotNull(Palm.Buy(Shake.Crystals));
        Assert.Equal(0, Money.Crystal.Owned);
    }

    [Fact]
    public void Five_ads_a_day_shake_it_two_hours_apart()
    {
        for (int ads = 4; ads >= 0; ads--)
        {
            Assert.True(Palm.AdReady);
            WatchAd();
            Assert.Equal(ads, Palm.Ads);
            Assert.False(Palm.AdReady);
            // The wait is 7200 seconds: after 7190 the palm is still not ready, after 10 more it
            // is. After the fifth ad even the full wait doesn't help, only a new day.
            Clocks.instance.CatchUp(7190);
            Assert.False(Palm.AdReady);
            Clocks.instance.CatchUp(10);
            resort.World.Play(.2);
        }
        Assert.False(Palm.AdReady);
        Json_Gacha.instance.NewDay(false);
        Assert.True(Palm.AdReady);
    }

    [Fact]
    public void Whoever_has_all_thirty_treasures_of_the_palm_has_their_report()
    {
        // These two pieces come from friends, not from the palm, so they don't count towards the
        // thirty.
        int[] friends = [10114, 11105];
        var treasures = Json_Gacha_List.instance.Rows.Where(row => row.Content == Content.Furniture && !friends.Contains(row.Gacha_List_index)).ToList();
        Assert.Equal(30, treasures.Count);
        foreach (var treasure in treasures)
        {
            // Asked before each exchange, so the report must not come before the last treasure.
            Assert.Equal(0, Json_Report.instance[Report.PalmTreasures].Report_Get);
            Money.PalmPoint.Get(treasure.Gacha_Mileage_Cost);
            Assert.True(Palm.Exchange(treasure));
        }
        Assert.Equal(1, Json_Report.instance[Report.PalmTreasures].Report_Get);
    }

    [Fact]
    public void A_thing_is_bought_for_points_once_and_worth_points_when_it_falls_again()
    {
        var wish = Json_Gacha_List.instance.Things.First(row => row.Content == Content.Costume);
        Money.PalmPoint.Get(wish.Gacha_Mileage_Cost - 1);
        Assert.False(Palm.Exchange(wish));
        Assert.False(wish.Owned);
        Money.PalmPoint.Get(1);
        Assert.True(Palm.Exchange(wish));
        Assert.True(wish.Owned);
        Assert.Equal(0, Money.PalmPoint.Owned);
        Money.PalmPoint.Get(1000);
        // What is owned can't be bought again, and the points stay. Fallen again, it turns into a
        // Sum of its Gacha_List_Mileage.
        Assert.False(Palm.Exchange(wish));
        Assert.Equal(1000, Money.PalmPoint.Owned);
        Assert.Equal(wish.Gacha_List_Mileage, Assert.IsType<Sum>(new Coconut(wish, wish.Owned).Present).Amount);
    }

    [Fact]
    public void The_same_new_thing_in_two_coconuts_is_worth_points_in_the_second()
    {
        int twice = 0;
        Money.Crystal.Get(500 * 300);
        for (int i = 0; i < 300; i++)
        {
            // Forgets all ownership before each shake, so a coconut can be Known only through an
            // earlier one of the same shake.
            foreach (var row in Json_Gacha_List.instance.Rows)
                row.Gacha_List_Get = 0;
            foreach (var costume in Json_Guest_Costume.instance.Rows)
                costume.Guest_Cotume_get = 0;
            var things = Palm.Buy(Shake.Crystals)!.Where(coconut => coconut.Row.Content == Content.Costume).GroupBy(coconut => coconut.Row);
            foreach (var same in things)
            {
                // In order of falling only the first of a kind is new: three alike must read
                // false, true, true.
                Assert.Equal(same.Select((_, n) => n > 0), same.Select(coconut => coconut.Known));
                twice += same.Count() - 1;
            }
        }
        // Without a single repeat in 300 shakes the comparison above would have proved nothing.
        Assert.NotEqual(0, twice);
    }
}
