/*
 * Checks the two seasonal stalls through the interface they share, and the two birthday calendars
 * that hand out one present a day. The common resort starts at noon on 24 December 2026; tests
 * about another date open a further Resort and only then read the static instances and purses.
 * Purchases go either through the screen, with Buy of this class, or straight to the stall's own
 * Buy, which reports success as a bool. The calendar tests carry saved files from one day's resort
 * to the next, to show that a present is neither lost nor paid twice.
 */
using Mewbay.Engine;
using Mewbay.Game;
using Xunit;

namespace Mewbay.Tests;

public class StallTests
{
    readonly Resort resort = new Resort(now: new(2026, 12, 24, 12, 0, 0)).Open();

    public static TheoryData<string> Stalls => ["UI-Popup_ChuruStore", "UI-Popup_Chrismas_Store"];

    /// <summary>
    /// Any name but that of the treat stall leads to the Christmas stall, so a mistyped name
    /// wouldn't be noticed here.
    /// </summary>
    static IStall Of(string screen) => screen == "UI-Popup_ChuruStore" ? Json_Event_ChuruStore.instance : Json_Event_Chrismas_Store.instance;

    /// <summary>Presses the price twice, as quickly as a finger can.</summary>
    void Buy(string screen, int row)
    {
        var stall = Of(screen);
        // Opens the stall only when nothing is visible; otherwise the screen in front is taken to
        // be the stall already.
        if (!resort.World.Screens.AnyVisible)
            UIManager.Open<UI_Popup_Stall>(screen);
        resort.World.Play(1);
        // The row for an ad comes first.
        resort.World.Screens.Visible[^1].Below<ItemCard>().ElementAt(row + 1).Below<SoapButton>().Single().Tap!();
        resort.World.Play(1);
        // The card has brought up a further screen by now, and its last button is the one with the
        // price.
        var buy = resort.World.Screens.Visible[^1].Below<SoapButton>().Last();
        // No time is played between the two taps, so the second arrives before the screen has had
        // a chance to close.
        for (int press = 0; press < 2; press++)
            resort.World.Input.Tap(buy.Middle);
        resort.World.Play(2);
    }

    [Theory]
    [MemberData(nameof(Stalls))]
    public void A_piece_costs_what_its_card_says_once_and_stands_in_its_room(string screen)
    {
        var stall = Of(screen);
        var row = stall.Goods[0];
        // Money for three pieces, so that a second purchase couldn't fail for want of it. At a
        // price of 100, paying twice would leave owned - 200 instead of owned - 100.
        stall.Money.Get(3 * row.Shop_Price);
        double owned = stall.Money.Owned;
        Buy(screen, 0);
        Assert.Equal((owned - row.Shop_Price, 0), (stall.Money.Owned, stall.Left(row)));
        Assert.Equal((1, 1), (RoomPlan.Piece(row.Shop_index)!.get, RoomPlan.Piece(row.Shop_index)!.set));

        // Whoever asks again, from wherever, pays nothing.
        Assert.False(stall.Buy(row));
        Assert.Equal(owned - row.Shop_Price, stall.Money.Owned);
    }

    [Theory]
    [InlineData(18, true)]
    [InlineData(19, false)]
    public void Only_who_can_come_back_tomorrow_is_told_to(int day, bool more)
    {
        var last = new Resort(now: new(2027, 1, day, 12, 0, 0)).Open();
        var stall = Of("UI-Popup_Chrismas_Store");
        // The last row is the postcards, which bring money instead of costing it. The loop
        // therefore ends at the daily limit, not at an empty purse.
        while (stall.Buy(stall.Goods[^1])) { }
        var screen = UIManager.Open<UI_Popup_Stall>("UI-Popup_Chrismas_Store")!;
        last.World.Play(1);
        // On the 18th another day follows and the message shows; on the 19th it must be missing,
        // although the postcards are used up just the same.
        Assert.Equal(more, screen.Below<Label>().Any(label => label.Text == Texts.Get("Shop_Message_01")));
    }

    [Fact]
    public void The_treat_stall_calls_when_one_of_its_pieces_can_be_had()
    {
        var stall = Json_Event_ChuruStore.instance;
        var cheapest = stall.Goods.Where(row => row.IsFurniture).MinBy(row => row.Shop_Price)!;
        // Brings the purse to one below the price of the cheapest piece, counting what is already
        // there, so that a single coin decides.
        stall.Money.Get(cheapest.Shop_Price - 1 - stall.Money.Owned);
        Assert.False(stall.Waits);
        stall.Money.Get(1);
        Assert.True(stall.Waits);
        stall.Buy(cheapest);
        // The same sum is there again, but the piece is owned now, so it must no longer make the
        // stall call.
        stall.Money.Get(cheapest.Shop_Price);
        Assert.False(stall.Waits);
    }

    [Fact]
    public void Without_the_money_there_is_no_receipt()
    {
        var stall = Of("UI-Popup_Chrismas_Store");
        var bag = stall.Goods.First(row => !row.IsFurniture);
        // The later comparison with Shop_Price - 1 also requires that the purse was empty before.
        stall.Money.Get(bag.Shop_Price - 1);
        double apples = Money.Apple.Owned;
        Assert.False(stall.Buy(bag));
        Assert.Equal((bag.Shop_Price - 1, apples, 0), (stall.Money.Owned, Money.Apple.Owned, bag.Shop_Buy_Count));
    }

    [Theory]
    [MemberData(nameof(Stalls))]
    public void Three_postcards_a_day_fill_the_purse_and_the_next_morning_there_are_three_again(string screen)
    {
        var stall = Of(screen);
        double owned = stall.Money.Owned;
        // Five tries, of which three count at 20 each, hence the 60. The two refused ones must add
        // nothing.
        for (int i = 0; i < 5; i++)
            stall.Buy(stall.Goods[^1]);
        Assert.Equal((owned + 60, 0), (stall.Money.Owned, stall.Left(stall.Goods[^1])));
        JsonManager.instance.NewDay(monday: false);
        Assert.Equal(3, stall.Left(stall.Goods[^1]));
    }

    /// <summary>After that they are of no use until next year. Who is here for the first day has just got his first one.</summary>
    [Theory]
    [InlineData(4, 2, 0)]
    [InlineData(5, 2, 1)]
    [InlineData(5, 1, 0)]
    public void On_the_last_day_of_the_treat_stall_one_is_told_once_that_there_are_treats_left(int day, int played, int told)
    {
        var world = new Resort(now: new(2026, 12, day, 12, 0, 0)).Open().World;
        // Set after opening, so that the row decides the number of days played and not the fresh
        // save.
        Json_UserData.instance.UserData.UserData_D_Day = played;
        Money.Churu.Get(1);
        int heard = 0;
        // Every second the screens are counted and then hidden. A help that came back later in the
        // minute would be counted again and spoil the 1.
        for (int second = 0; second < 60; second++)
        {
            world.Play(1);
            heard += world.Screens.Visible.OfType<UI_Popup_Event_Help>().Count();
            world.Screens.HideAll();
        }
        Assert.Equal(told, heard);
    }

    /// <summary>One present a day, whatever happens between its stamp and the moment in which one sees it.</summary>
    [Theory]
    [InlineData("UI-Popup_1stAnniversary_Attend")]
    [InlineData("UI-Popup_2ndAnniversary_Attend")]
    public void A_birthday_calendar_pays_once_a_day_until_its_last(string screen)
    {
        var files = resort.Files;
        var day = new DateTime(2026, 4, 25, 12, 0, 0);
        int days = Track.Of(screen).Days;
        // Runs one pass beyond the last day. With n == days all rows are stamped and nothing
        // waits, and the pass ends there without claiming.
        for (int n = 0; n <= days; n++, day = day.AddDays(1))
        {
            var today = new Resort(files, now: day).Open();
            int taken = Track.Of(screen).Table.List.Count(row => row.Attend_Reward_Get == 1);
            Assert.Equal((n, n < days), (taken, Track.Of(screen).Waits()));
            if (n == days)
                break;
            double crystals = Money.Crystal.Owned;
            var calendar = UIManager.Open<UI_Popup_Attendance>(screen)!;
            today.World.Play(.5);
            // Either way will do: the day itself, or the button below them all.
            Button claim = n % 2 == 0 ? calendar.Below<AttendanceDay>().Single(cell => cell.Tap != null) : calendar.Below<SoapButton>().Last();
            claim.Tap!();
            // A single tick after the tap, the stamp must already be set. The files are copied at
            // this very moment, before any card for the present has been answered.
            today.World.Tick();
            Assert.False(Track.Of(screen).Waits());
            files = new MemoryFiles();
            foreach (var (path, text) in today.Files.All)
                files.All[path] = text;
            // On the second day of this calendar the present is 10 crystals. They must be in the
            // purse when the copied files are opened again, and the next pass goes on with those
            // same files.
            if (n == 1 && screen.Contains("1st"))
                Assert.Equal(crystals + 10, Reopened(files, day));
        }
    }

    /// <summary>It greets the day, so it would be back at once.</summary>
    [Fact]
    public void Who_turns_away_from_the_calendar_of_costumes_gets_his_present_and_is_left_alone()
    {
        var today = new Resort(now: new(2026, 4, 25, 12, 0, 0)).Open();
        var calendar = UIManager.Open<UI_Popup_Attendance>(UI_Popup_Attendance.SecondBirthday)!;
        today.World.Play(1);
        today.World.Input.Press(Key.Back);
        today.World.Play(4);
        // Going back has claimed the present as a tap on the day would have, and its card is now
        // waiting for Button_Ok.
        Assert.False(Track.SecondBirthday.Waits());
        today.Press("Button_Ok");
        today.World.Play(1);
        Assert.False(calendar.Visible);
    }

    /// <summary>The store may have sold it before.</summary>
    [Fact]
    public void A_costume_that_one_has_already_pays_crystals_in_the_calendar()
    {
        var today = new Resort(now: new(2026, 4, 25, 12, 0, 0)).Open();
        var track = Track.SecondBirthday;
        int day = Enumerable.Range(0, track.Days).First(day => track.Gifts(day).Any(gift => gift is StaffCostume));
        // Stamps all the days before the first one with a costume, which makes that day the next
        // to be claimed. If its index is 3, rows 0 to 2 are stamped.
        track.Table.List.Take(day).ToList().ForEach(row => row.Attend_Reward_Get = 1);
        track.Gifts(day).OfType<StaffCostume>().First().Give();
        double crystals = Money.Crystal.Owned;
        UIManager.Open<UI_Popup_Attendance>(track.Screen);
        today.World.Play(1);
        today.Press("Daily_Quest_Button_03");
        // Has to come before the purse is read, so that crystals still on their way are counted.
        ItemManager.instance.Settle();
        Assert.Equal(crystals + 30, Money.Crystal.Owned);
    }

    /// <summary>The crystals of somebody whose game was cut off just now.</summary>
    static double Reopened(MemoryFiles files, DateTime now)
    {
        // The resort itself isn't needed: opening it loads the files, and the static Money then
        // shows what they held.
        _ = new Resort(files, now: now).Open();
        return Money.Crystal.Owned;
    }
}
