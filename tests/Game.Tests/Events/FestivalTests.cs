/*
 * Plays the summer festival, in which tubes buy the ten prizes of an evening and a finished
 * evening opens the next, until the encore. Most cases drive the rules directly through Collect,
 * Festival.Take and Festival.Next; the others tap the same steps on the festival's screen. Prizes
 * pay out through ItemManager, so Settle has to run before money is compared. Day strings guests,
 * deeds, errands and prizes together into one simulated day, and the long case repeats it to see
 * whether the pace fits the season.
 */
using Mewbay.Engine;
using Mewbay.Game;
using Xunit;

namespace Mewbay.Tests;

/// <summary>The evenings of the summer festival, played for weeks without a screen.</summary>
public class FestivalTests
{
    /// <summary>
    /// Passing the same files again opens the saved game once more, for example a year later;
    /// without files the player is new.
    /// </summary>
    static Resort InJuly(MemoryFiles? files = null, int year = 2026) => new Resort(files, now: new(year, 7, 1, 12, 0, 0)).Open();

    /// <summary>The errand that asks for them.</summary>
    static Data_Event_Quest Prizes => Json_Event_SummerFesta_Quest.instance.Quests.Single(errand => errand.index == 1003);

    static void Collect(int tubes) => Money.SummerFesta_Tube.Earn(tubes);

    static void TakeAll()
    {
        // The filter is lazy: MayTake is asked for a prize only when its turn comes, after the
        // ones before it have been taken.
        foreach (var prize in Festival.Prizes.Where(Festival.MayTake))
            Festival.Take(prize);
        ItemManager.instance.Settle();
    }

    /// <summary>What half an hour brings in a resort that is a week old.</summary>
    static void Day(bool ads)
    {
        // Each guest leaves a tube with a chance of one in OneIn. The order below matters: deeds
        // fill the errands, errands pay, and only then are prizes taken, so a day's whole income
        // counts on that day.
        for (int guests = World.Current.Chance.Range(135, 156); guests > 0; guests--)
            if (World.Current.Chance.OneIn(Feast.SummerFestival.Leaves!.Value.OneIn))
                Collect(1);
        Deeds.Count(Deed.CrystalsSpent, 30);
        if (ads)
        {
            Deeds.Count(Deed.AdSeen, 3);
            Deeds.Count(Deed.BoostBegun);
            Deeds.Count(Deed.SongHeard);
            // Neither the clock nor NewDay is touched between the simulated days, so this limit
            // isn't refilled here and ends the extra tubes after a few rounds.
            if (!Festival.Ads.Reached)
            {
                Festival.Ads.Count();
                Collect(4);
            }
        }
        foreach (var errands in new IErrands[] { Json_Event_SummerFesta_Quest.instance, Json_Event_SummerFesta_Achievement.instance })
        foreach (var errand in errands.Quests.Where(errand => errand.Claimable))
        {
            errands.Claim(errand);
            errands.Reward(errand).Give();
        }
        TakeAll();
        // Tubes left over may finish further evenings at once. Nine is merely a bound against a
        // loop without end.
        for (int evening = 0; evening < 9 && Festival.Over; evening++)
        {
            Festival.Next();
            TakeAll();
        }
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Half_an_hour_a_day_ends_the_four_evenings_in_time_and_the_next_summer_still_pays(bool ads)
    {
        var files = new MemoryFiles();
        var resort = InJuly(files);
        int days = 0;
        // Encore means that the evenings are through. If they aren't after 100 days, the range
        // below fails.
        for (; days < 100 && !Festival.Encore; days++)
            Day(ads);
        Assert.InRange(days, 14, 28);
        Assert.All(Festival.Furniture, prize => Assert.True(prize.Present.Owned));
        // The old resort is closed before the next one opens on the same files.
        resort.World.Close();

        _ = InJuly(files, 2027);
        double crystals = Money.Crystal.Owned;
        for (int day = 0; day < 30; day++)
            Day(ads);
        Assert.InRange(Money.Crystal.Owned - crystals, 100, 400);
    }

    /// <summary>
    /// With 30 tubes for a prize, 290 bring nine and the evening stays open, so Next changes
    /// nothing and 290 remain. With 310 all ten are taken, Next uses up 300, and 10 are left, too
    /// few for a prize. The last row starts after the final evening: 350 bring ten prizes, and the
    /// remaining 50 are already good for one more.
    /// </summary>
    [Theory]
    [InlineData(0, 29, 0, 29)]
    [InlineData(0, 290, 9, 290)]
    [InlineData(0, 300, 10, 0)]
    [InlineData(0, 310, 10, 10)]
    [InlineData(Festival.Evenings, 350, 10, 50)]
    public void Every_thirty_tubes_bring_a_prize_and_what_is_left_counts_for_the_next_evening(int evening, int tubes, int prizes, int left)
    {
        _ = InJuly();
        Json_Event_UserData.instance.EventData_User.EventData_SummerFesta_Complete_Count = evening;
        Collect(evening * Festival.TubesForEvening + tubes);
        Assert.Equal(prizes, Festival.Prizes.Count(Festival.MayTake));
        TakeAll();
        // The errand stops counting at its own maximum, which may be below the number of prizes
        // taken.
        Assert.Equal(Math.Min(prizes, Prizes.Max_Count), Prizes.Count);
        Festival.Next();
        Assert.Equal((left, left / Festival.TubesForPrize), (Festival.Tubes, Festival.Prizes.Count(prize => prize.Taken || Festival.MayTake(prize))));
    }

    [Fact]
    public void Furniture_stands_in_the_own_park_and_pays_crystals_when_it_stood_there_before()
    {
        _ = InJuly();
        Collect(300);
        var (parasol, sunbed) = (Festival.Prizes[4], Festival.Prizes[9]);
        Festival.Take(parasol);
        Assert.Equal(parasol.SummerFesta_Reward_Value, RoomPlan.Waterpark.Kind("Waterpark_Parasol").Chosen.index);
        // Given beforehand, and the crystals are read only afterwards, so the 30 can come from
        // nothing but the second sunbed.
        sunbed.Present.Give();
        double crystals = Money.Crystal.Owned;
        Festival.Take(sunbed);
        ItemManager.instance.Settle();
        Assert.Equal(crystals + 30, Money.Crystal.Owned);
    }

    /// <summary>Tubes that are picked up later are kept all the same.</summary>
    [Theory]
    [InlineData("2026-07-24", 5, 50)]
    [InlineData("2026-07-25", 0, 0)]
    public void Errands_count_only_while_the_festival_lasts(string day, int tubes, int crystals)
    {
        _ = new Resort(now: DateTime.Parse(day).AddHours(23)).Open();
        Collect(5);
        Money.Crystal.Get(80);
        Money.Crystal.Spend(50);
        int Counted(IErrands errands, int id) => errands.Quests.Single(errand => errand.index == id).Count;
        var goals = Json_Event_SummerFesta_Achievement.instance;
        Assert.Equal(5, Festival.Tubes);
        // The row of 24 July expects 50 and not 80, so errand 1002 counts crystals spent, not
        // received. Index 1004 occurs in both tables, which is why the table is passed along.
        Assert.Equal((tubes, tubes, crystals), (Counted(Json_Event_SummerFesta_Quest.instance, 1004), Counted(goals, 1004), Counted(goals, 1002)));
    }

    [Fact]
    public void A_prize_is_the_players_from_the_tap_on_also_when_the_game_is_cut_off()
    {
        var files = new MemoryFiles();
        var resort = InJuly(files);
        Collect(30);
        double crystals = Money.Crystal.Owned;
        resort.World.Play(1);
        var hub = UIManager.Open<UI_Popup_SummerFesta>();
        resort.World.Play(1);
        // On the screen the prizes stand in reverse order: the last one found is
        // Festival.Prizes[0], the one that 30 tubes pay for.
        resort.World.Input.Tap(hub.Below<FestivalPrize>().Last().Middle);
        resort.World.Play(.1);
        Assert.Equal("UI-Popup_SummerFesta_GetReward", resort.World.Screens.Visible[^1].Name);
        var disk = new MemoryFiles();
        // The files are copied as they are a tenth of a second after the tap, with the first
        // resort neither settled nor closed. Whatever it writes later can't reach the copy.
        foreach (var (path, text) in files.All)
            disk.All[path] = text;
        _ = InJuly(disk);
        Assert.Equal((crystals + 5, false), (Money.Crystal.Owned, Festival.MayTake(Festival.Prizes[0])));
    }

    [Fact]
    public void One_evening_follows_the_other_without_leaving_the_festival()
    {
        var resort = InJuly();
        Collect(2 * Festival.TubesForEvening + 10);
        var hub = UIManager.Open<UI_Popup_SummerFesta>();
        for (int evening = 1; evening <= 2; evening++)
        {
            // Nine are taken behind the screen's back so that the tenth, found first in the tree,
            // is won by a real tap and ends the evening.
            foreach (var prize in Festival.Prizes[..9])
                Festival.Take(prize);
            resort.World.Play(1);
            resort.World.Input.Tap(hub.Below<FestivalPrize>().First().Middle);
            resort.World.Play(1);
            resort.Press("Button_Ok");
            resort.World.Play(3);
            Assert.Contains(hub.Below<Label>(), label => label.Text == Texts.Get("Popup_Skill_Level_Short", evening));
            resort.Press("Festival_Next");
            Assert.Equal(evening, Festival.Evening);
        }
        Assert.Equal(10, Money.SummerFesta_Tube.Owned);
    }

    /// <summary>There are three in all.</summary>
    [Theory]
    [InlineData(2, "UI-Popup_SummerFesta_AD_MoreTube")]
    [InlineData(3, "UI-Popup_SummerFesta")]
    public void Nobody_is_asked_whether_he_would_like_a_postcard_when_he_has_had_them_all(int seen, string front)
    {
        var resort = InJuly();
        var hub = UIManager.Open<UI_Popup_SummerFesta>();
        for (int ad = 0; ad < seen; ad++)
            Festival.Ads.Count();
        resort.World.Play(1);
        resort.World.Input.Tap(hub.Below<RoundButton>().Single(button => button.Icon.Picture == "icon/ad").Middle);
        resort.World.Play(1);
        Assert.Equal(front, resort.World.Screens.Visible[^1].Name);
        // Both sides are truth values: the message must appear after the third postcard and must
        // be absent after the second.
        Assert.Equal(seen == 3, resort.Toast == Texts.Get("Popup_AD_Message_Ever"));
    }

    [Fact]
    public void The_festivals_button_nods_when_a_tube_reaches_the_counter()
    {
        var world = InJuly().World;
        world.Play(3);
        var button = UIManager.instance.Below<HudIcon>().Single(icon => icon.Collects == Money.SummerFesta_Tube);
        ItemManager.instance.Deliver(Money.SummerFesta_Tube, 1).Send(new(200, 1500), "tube");
        // Each call runs the world 30 ticks further and returns the largest scale seen. In the
        // first stretch the tube is still flying and the button keeps its size of 1; it has to
        // arrive within the second.
        float Largest() => Enumerable.Range(0, 30).Max(_ =>
        {
            world.Tick();
            return button.Scale.X;
        });
        Assert.Equal(1, Largest());
        Assert.InRange(Largest(), 1.2, 1.5);
    }

    [Fact]
    public void The_fireworks_begin_with_the_last_prize_of_the_last_evening()
    {
        var resort = InJuly();
        Collect(Festival.Evenings * Festival.TubesForEvening);
        // Runs once less than there are evenings, so the last one is still to be finished on the
        // screen.
        for (int evening = 1; evening < Festival.Evenings; evening++)
        {
            TakeAll();
            Festival.Next();
        }
        foreach (var prize in Festival.Prizes[..9])
            Festival.Take(prize);
        ItemManager.instance.Settle();
        var hub = UIManager.Open<UI_Popup_SummerFesta>();
        resort.World.Play(1);
        resort.World.Input.Tap(hub.Below<FestivalPrize>().First().Middle);
        resort.World.Play(1);
        resort.Press("Button_Ok");
        resort.World.Play(4);
        Assert.NotEmpty(hub.Below<Firework>());
        resort.Press("Festival_Next");
        Assert.True(Festival.Encore);
    }
}
