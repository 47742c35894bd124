/*
 * Checks what the feasts of the year have in common: when they run, how the resort changes with
 * them, and how their screens, help, errands and postcards behave. A case picks a day, opens a
 * resort at that time and lets World.Play carry the change through before it looks at icons,
 * sounds, draw items or screens. The resort has to be open first, because the static tables and
 * managers that the cases read belong to it. Several cases take their feast from Feast.All by the
 * name of its screen, so such a name must occur there just once.
 */
using Mewbay.Engine;
using Mewbay.Game;
using Xunit;

namespace Mewbay.Tests;

public class FeastTests
{
    /// <summary>
    /// The rows stand on both sides of an edge: window 6 is closed on 18 December, open from the
    /// 19th, still open on 19 January and closed on the 20th. The years differ because a window is
    /// bound to the day of the year, and 29 February has to be answered too.
    /// </summary>
    [Theory]
    [InlineData("2026-12-18", "")]
    [InlineData("2026-12-19", "6")]
    [InlineData("2026-12-31", "6")]
    [InlineData("2027-01-01", "6")]
    [InlineData("2027-01-19", "6")]
    [InlineData("2027-01-20", "")]
    [InlineData("2026-10-21", "3 4")]
    [InlineData("2028-11-21", "3 4")]
    [InlineData("2026-11-29", "5")]
    [InlineData("2026-12-06", "")]
    [InlineData("2026-04-25", "8 10 12")]
    [InlineData("2026-05-26", "12")]
    [InlineData("2026-07-24", "11")]
    [InlineData("2028-02-29", "")]
    public void Feasts_come_back_every_year_also_across_New_Year(string day, string windows)
    {
        _ = new Resort(now: DateTime.Parse(day).AddHours(12)).Open();
        // Range(3, 10) counts ten numbers, 3 to 12. Windows 7 and 9 are left out, so an empty
        // string says nothing about those two.
        Assert.Equal(windows, string.Join(' ', Enumerable.Range(3, 10).Where(window => window is not (7 or 9) && SeasonTime.CheckSeasonTime(window))));
    }

    /// <summary>Nobody has to start the game anew for it.</summary>
    [Theory]
    [InlineData(RoomNumber.Massage, false)]
    [InlineData(RoomNumber.Rest, true)]
    public void Snow_falls_in_the_rest_area_and_not_next_door(int room, bool snows)
    {
        var world = new Resort(now: new(2026, 12, 24, 12, 0, 0)).Open().World;
        ScreenControl.instance.Jump(room);
        world.Play(30);
        var list = new DrawList();
        world.Draw(list, beside: 600);
        var design = new Area(0, 0, World.Design.X, World.Design.Y);
        // Being in the draw list doesn't mean being in sight: snow of the neighbouring room may be
        // listed as well. An item counts only when its position lies inside its own window and
        // inside the design area.
        bool Seen(DrawItem item) => item.Window.Has(item.At.Translation) && design.Has(item.At.Translation);
        Assert.Equal(snows, list.Items.ToArray().Any(item => item.Name == "fx/snow" && Seen(item)));
    }

    [Fact]
    public void At_midnight_Christmas_comes_and_goes_in_a_resort_that_stays_open()
    {
        var resort = new Resort(now: new(2026, 12, 18, 23, 50, 0)).Open();
        var sound = (Silence)resort.World.Platform.Sound;
        bool Snows() => ScreenControl.instance[RoomNumber.Rest].Below<Sprite>().Any(sprite => sprite.Picture == "prop/desk-snow");
        Assert.False(Snows());
        // Emptied so that music/05 further down must have been asked for after this moment, during
        // the twelve minutes that lead from 23:50 to 0:02 on the first day of the feast.
        sound.Asked.Clear();
        resort.World.Play(12 * 60);
        Assert.True(Snows());
        Assert.Contains("music/05", sound.Asked);

        resort.Clock.Now = new(2027, 1, 19, 23, 59, 0);
        resort.World.Play(8 * 60);
        Assert.False(Snows());
        // The list still holds music/05 from December, so the last tune decides; other sounds are
        // filtered out because they may follow it.
        Assert.Equal("music/00", sound.Asked.Last(asked => asked.StartsWith("music/")));
    }

    [Fact]
    public void Whoever_opens_his_resort_at_Christmas_hears_it()
    {
        var resort = new Resort(now: new(2026, 12, 24, 12, 0, 0)).Open();
        // No time is played here: the tune has to be chosen while the resort opens. Taking the
        // last one also rules out that the ordinary music replaced it.
        Assert.Equal("music/05", ((Silence)resort.World.Platform.Sound).Asked.Last(asked => asked.StartsWith("music/")));
    }

    [Fact]
    public void When_a_feast_is_over_the_buttons_after_it_move_up()
    {
        var resort = new Resort(now: new(2027, 5, 21, 23, 58, 0)).Open();
        resort.World.Play(5);
        // Icons are found by their picture. Single would throw if the icon were gone, so a feast
        // that is over must switch its icon off and leave it in the tree, as the final assertion
        // expects of the cake.
        HudIcon Icon(string name) => UIManager.instance.Below<HudIcon>().Single(icon => icon.Below<Sprite>().Any(sprite => sprite.Picture == "icon/" + name));
        float first = Icon("cake").X;
        Assert.True(Icon("costume").X > first);
        resort.Clock.Now = new(2027, 5, 22, 0, 1, 0);
        resort.World.Play(30);
        Assert.Equal((false, true, first), (Icon("cake").On, Icon("costume").On, Icon("costume").X));
    }

    /// <summary>Over the screen that it explains, not beneath it.</summary>
    [Theory]
    [InlineData("2026-10-25", "UI-Popup_Halloween", "Help_Walk")]
    [InlineData("2026-10-25", "UI-Popup_Halloween_2022_Bingo", "Help_Bingo")]
    [InlineData("2026-11-30", "UI-Popup_ChuruStore", "Help_Treats")]
    [InlineData("2026-12-24", "UI-Popup_Chrismas", "Help_Christmas")]
    [InlineData("2026-07-01", "UI-Popup_SummerFesta", "Help_Festival")]
    [InlineData("2026-04-25", "UI-Popup_1stAnniversary_Album", "1stAnniversary_Help_Album")]
    public void Who_opens_a_feast_for_the_first_time_is_told_how_it_works(string day, string screen, string seen)
    {
        var world = new Resort(now: DateTime.Parse(day).AddHours(12)).Open().World;
        world.Platform.Preferences.Set(seen, 0);
        var feast = Feast.All.Single(feast => feast.Screen == screen);
        Assert.True(feast.Calls);
        // Clears the screens, opens the feast's own and names what lies on top. Without HideAll
        // the second call could meet the help that the first one left standing.
        string Front()
        {
            world.Screens.HideAll();
            world.Play(1);
            UIManager.Open<Screen>(screen);
            world.Play(1);
            return world.Screens.Visible[^1].Name;
        }
        Assert.Equal("UI-Popup_Event_Help", Front());
        // Before the first visit the feast calls because its help is unread. Once that has been
        // shown, it may call only when something waits to be collected.
        Assert.Equal(feast.Waits(), feast.Calls);
        Assert.Equal(screen, Front());
        // The pattern with two parts doesn't match null, so a feast that leaves nothing is passed
        // over, as is a screen that isn't an IDeals.
        if (feast.Leaves is var (money, _) && world.Screens.Visible[^1] is IDeals shown)
            Assert.Equal(money, shown.DealsIn);
    }

    [Theory]
    [InlineData("2026-10-25", "UI-Popup_Halloween", typeof(Json_Event_Halloween_Quest))]
    [InlineData("2026-10-25", "UI-Popup_Halloween_2022_Bingo", typeof(Json_Event_2022_Halloween_Quest))]
    [InlineData("2026-12-24", "UI-Popup_Chrismas", typeof(Json_Event_Christmas_Quest))]
    [InlineData("2026-04-25", "UI-Popup_1stAnniversary_Album", typeof(Json_Event_1stAnniversary_Quest))]
    [InlineData("2026-07-01", "UI-Popup_SummerFesta", typeof(Json_Event_SummerFesta_Quest))]
    [InlineData("2026-07-01", "UI-Popup_SummerFesta", typeof(Json_Event_SummerFesta_Achievement))]
    public void Where_a_feast_calls_for_an_errand_one_finds_it(string day, string screen, System.Type table)
    {
        var world = new Resort(now: DateTime.Parse(day).AddHours(12)).Open().World;
        var errand = JsonManager.instance.Children.OfType<IErrands>().Single(errands => errands.GetType() == table).Quests[0];
        errand.Count = errand.Max_Count;
        var hub = UIManager.Open<Screen>(screen)!;
        world.Play(1);
        // One errand has been filled, so exactly one badge may show, and its parent is the button
        // that leads there; none or two would make Single throw. The summer festival has two
        // tables behind one screen, hence its two rows above.
        world.Input.Tap(hub.Below<Badge>().Single(badge => badge.Showing).Parent!.Middle);
        world.Play(1);
        Assert.Single(world.Screens.Visible[^1].Below<ErrandRow>(), row => row.State == QuestState.Claimable);
    }

    [Fact]
    public void Every_feast_has_a_name_and_says_how_long_it_lasts()
    {
        _ = new Resort().Open();
        // A key that comes back unchanged counts as a missing text.
        Assert.All(Feast.All.SelectMany(feast => new[] { feast.Title, feast.Until }), key => Assert.NotEqual(key, Texts.Get(key)));
        Assert.Contains(Texts.Get(Feast.SecondBirthday.Until), Texts.Get("Spring_Sale"));
    }

    [Fact]
    public void Whatever_a_feast_asks_for_is_counted_by_somebody()
    {
        _ = new Resort().Open();
        GameManager.instance.Custom_EventSeason = 1;
        // A million of each deed is meant to fill any errand. One that can't be claimed afterwards
        // depends on something that no deed counts, and the message names its table and index.
        foreach (var deed in Enum.GetValues<Deed>())
            Deeds.Count(deed, 1e6);
        var errands = JsonManager.instance.Children.OfType<IErrands>().SelectMany(table => table.Quests);
        Assert.All(errands, errand => Assert.True(errand.Claimable, $"{errand.GetType().Name} {errand.index}"));
    }

    [Theory]
    [InlineData("2026-10-25", "UI-Popup_Halloween")]
    [InlineData("2026-10-25", "UI-Popup_Halloween_2022_Bingo")]
    [InlineData("2026-07-01", "UI-Popup_SummerFesta")]
    public void A_postcard_brings_more_of_what_the_feast_is_played_with(string day, string screen)
    {
        var resort = new Resort(now: DateTime.Parse(day).AddHours(12)).Open();
        var hub = UIManager.Open<Screen>(screen)!;
        // A screen that deals in a currency says which; for the others it is what guests leave
        // behind during that feast. With neither, the exclamation mark lets the case fail here.
        var money = (hub as IDeals)?.DealsIn ?? Feast.All.Single(feast => feast.Screen == screen).Leaves!.Value.Kind;
        double owned = money.Owned;
        resort.World.Play(1);
        resort.World.Input.Tap(hub.Below<RoundButton>().Single(button => button.Icon.Picture == "icon/ad").Middle);
        resort.World.Play(1);
        resort.Press("AD_Button_01");
        // The pay may still be on its way to the counter; Settle books it before the comparison.
        ItemManager.instance.Settle();
        Assert.True(money.Owned > owned);
    }

    /// <summary>Those of the other feasts come once.</summary>
    [Fact]
    public void Errands_and_postcards_of_a_day_are_back_in_the_morning()
    {
        _ = new Resort().Open();
        AdLimit[] postcards = [Socks.Ads, Bingo.Ads];
        IErrands[] errands = [Json_Event_Christmas_Quest.instance, Json_Event_2022_Halloween_Quest.instance];
        foreach (var limit in postcards)
            while (!limit.Reached)
                limit.Count();
        foreach (var table in errands)
        foreach (var errand in table.Quests)
        {
            // Filled first, so that the claim leaves marks in both Count and Complete, and the
            // zeros at the end can come from the new day alone.
            errand.Count = errand.Max_Count;
            table.Claim(errand);
        }
        // Not a Monday, so the reset has to belong to the day and not to the week.
        JsonManager.instance.NewDay(monday: false);
        Assert.All(postcards, limit => Assert.Equal(3, limit.Left));
        Assert.All(errands.SelectMany(table => table.Quests), errand => Assert.Equal((0, 0), (errand.Count, errand.Complete)));
    }

    /// <summary>The calendar isn't closed over it, however often one presses.</summary>
    [Theory]
    [InlineData(UI_Popup_Attendance.Birthday)]
    [InlineData(UI_Popup_Attendance.SecondBirthday)]
    public void Whoever_takes_the_present_of_a_day_gets_to_see_it(string calendar)
    {
        var resort = new Resort(now: new(2026, 4, 25, 12, 0, 0)).Open();
        resort.World.Screens.HideAll();
        UIManager.Open<UI_Popup_Attendance>(calendar);
        resort.World.Play(1);
        resort.Press("Daily_Quest_Button_03");
        // Three presses within 0.3 seconds fall into the time between the tap and the card. Two
        // seconds later the card must be in front all the same.
        for (int press = 0; press < 3; press++)
        {
            resort.World.Input.Press(Key.Back);
            resort.World.Play(.1);
        }
        resort.World.Play(2);
        Assert.Equal(UI_Popup_Attendance.PresentCard, resort.World.Screens.Visible.LastOrDefault()?.Name);
    }
}
