/*
 * Checks what the packages of the store give, when they stand on the shelf and when one comes to
 * the player as a box. Most checks go through Take, which taps an offer several times and returns
 * the change of the purse in the order of kinds. Packages are named by their index in Package.All,
 * and Open unlocks them through their table rows. Several tests close the resort and open another
 * from its files, to see what outlasts the game.
 */
using Mewbay.Engine;
using Mewbay.Game;
using Xunit;

namespace Mewbay.Tests;

public class PackageTests
{
    /// <summary>
    /// Not readonly, because tests put a reopened resort in its place.
    /// </summary>
    Resort resort = new Resort().Open();

    /// <summary>
    /// The order is a contract: the amounts in the test data follow it, and index 2 of what Take
    /// returns means tickets.
    /// </summary>
    static readonly Money[] kinds = [Money.Crystal, Money.Apple, Money.Ticket, Money.Shell, Money.Starfish];

    /// <summary>
    /// Builds a new array on each access, so an earlier one keeps the old amounts for comparison.
    /// </summary>
    static double[] Purse => [.. kinds.Select(kind => kind.Owned)];

    static int[] OnShelf => [.. Package.All.Index().Where(package => package.Item.OnShelf).Select(package => package.Index)];

    static void Open(params int[] packages)
    {
        foreach (int package in packages)
            Package.All[package].Row.Shop_Package_Open = 1;
    }

    bool BoxCame => resort.World.Screens.Visible.OfType<UI_IAPStore_OpenPackage>().Any();

    /// <summary>What it adds to the purse, however often it is tapped.</summary>
    double[] Take(int package)
    {
        var before = Purse;
        // Three taps without a tick between them must count as one. Package 0 has to bring 20
        // tickets here, not 60.
        for (int i = 0; i < 3; i++)
            Package.All[package].Offer.Take();
        resort.World.Play(.1);
        return [.. Purse.Zip(before, (now, then) => now - then)];
    }

    /// <summary>Crystals, apples, tickets, shells, starfish.</summary>
    [Theory]
    [InlineData(0, 0, 0, 20, 0, 0)]
    [InlineData(4, 400, 100_000, 20, 300, 0)]
    [InlineData(7, 700, 0, 20, 0, 5_000)]
    [InlineData(9, 0, 0, 150, 0, 0)]
    [InlineData(10, 0, 0, 50, 0, 0)]
    public void A_present_gives_what_it_says_once_for_ever(int package, params int[] gives)
    {
        Open(package);
        Assert.Equal(gives.Select(amount => (double)amount), Take(package));
        // A new week and more than two days of game time are what could bring an offer back. A
        // present must withstand both.
        Json_Store_Package.instance.NewDay(monday: true);
        Clocks.instance.CatchUp(200_000);
        resort.World.Play(1);
        Assert.Equal(0, Take(package).Sum());
        Assert.DoesNotContain(package, OnShelf);
    }

    [Fact]
    public void Tickets_bring_more_tickets_and_in_the_end_some_every_week()
    {
        Assert.Equal([9, 10, 13], OnShelf);
        // The order matters: 12 and 11 aren't on the shelf at first, and each package taken has to
        // bring its tickets before the next one is tried.
        foreach (int package in new[] { 9, 10, 13, 12, 11 })
            Assert.InRange(Take(package)[2], 50, 150);
        Assert.Equal([11], OnShelf);

        // On a Sunday nothing has changed. Who stays away over the Monday finds them back all the same.
        foreach (var (days, tickets) in new[] { (3, 0), (11, 60) })
        {
            resort.World.Close();
            // The base day is a Thursday, so 3 days later is the Sunday and 11 days later a
            // Monday, with another Monday in between. The tickets still come once, 60 and not 120.
            resort = new Resort(resort.Files, now: new DateTime(2026, 3, 5, 12, 0, 0).AddDays(days)).Open();
            resort.World.Play(1);
            Assert.Equal(tickets, Take(11)[2]);
        }
    }

    [Fact]
    public void A_booster_rests_while_it_works_and_can_be_had_again_afterwards()
    {
        Open(3);
        var woolly = Package.All[3];
        Take(3);
        // A day has 86,400 seconds. The ten seconds of tolerance leave room for the time that Take
        // itself plays.
        Assert.InRange(woolly.Left, 86_390, 86_400);
        Assert.True(StoreManager.instance.Check_HairBooster());
        Clocks.instance.CatchUp(86_400);
        resort.World.Play(1);
        Assert.Equal((0, true), (woolly.Left, woolly.Offer.Ready));
    }

    [Fact]
    public void Where_money_is_taken_everything_is_sold_and_some_of_it_is_larger()
    {
        var till = new Till();
        resort.World.Platform.Purchases = till;
        Open(2, 4);
        // The till has to be in place before this, since the shelf differs where money is taken: 1
        // stands on it here and not in the free store.
        Assert.Equal([1, 2, 4, 9, 10, 13], OnShelf);
        // As a present the same package gives 100,000 apples and 300 shells. Crystals and tickets
        // are equal in both.
        Assert.Equal([400, 1_500_000, 20, 3_000, 0], Take(4));
        Assert.Equal([350, 800_000, 10, 0, 0], Take(2));
        Assert.Equal(["Package_4", "Package_2"], till.Sold);
        // The two that were sold are gone, and 5 and 6 have come up in their place.
        Assert.Equal([1, 5, 6, 9, 10, 13], OnShelf);
    }

    /// <summary>The power goes in every tick, from the moment in which the box comes until its thanks are read.</summary>
    [Fact]
    public void A_box_is_lost_by_no_power_cut_and_given_twice_by_none()
    {
        HeadStart.To(2_000);
        Open(3, 7);
        // With all lessons marked as done, none is left to hold up the box.
        Json_Tutorial_New.instance.Rows.ForEach(lesson => lesson.Tutorial_Get = 1);
        GameManager.instance.GameSave();
        ScreenControl.instance.Jump(RoomNumber.Waterpark);
        Assert.Equal(Package.Waterpark, Parcel.Next?.Package);
        resort.Tend(() => BoxCame);

        double tickets = Money.Ticket.Owned;
        var disks = new List<MemoryFiles>();
        for (int tick = 0; tick < 200; tick++)
        {
            // The two taps in the middle of the screen open the box while the snapshots are being
            // taken.
            if (tick is 40 or 44)
                resort.World.Input.Tap(World.Design / 2);
            resort.World.Tick();
            // A snapshot is kept when the files differ from the last one, so each state of the
            // disk is tried once and not 200 times.
            if (disks.Count == 0 || !disks[^1].All.SequenceEqual(resort.Files.All))
                disks.Add(resort.PowerCut());
        }
        Assert.IsType<UI_Store_Confirm>(resort.World.Screens.Visible[^1]);

        var found = new HashSet<(double, bool)>();
        foreach (var disk in disks)
        {
            resort = new Resort(disk, now: resort.Clock.Now).Open();
            found.Add((Money.Ticket.Owned - tickets, Package.Waterpark.OnShelf));
        }
        // Two outcomes are allowed: nothing given and the box still on the shelf, or 20 tickets
        // given and the box gone. A pair of 0 and false would be a lost box, 20 and true one that
        // could be had twice.
        Assert.Equal([(0, true), (20, false)], found.Order());
    }

    [Fact]
    public void A_box_comes_in_the_room_that_it_is_for_while_somebody_lies_waiting_next_door()
    {
        Resort.Meet(Giver.Aily);
        ScreenControl.instance[RoomNumber.Hair].OpenUp();
        resort.Tend(() => Surprises.instance.MayCome);
        resort.World.Play(10);
        Assert.False(BoxCame);
        var guest = Served.Guest(resort);
        ScreenControl.instance.Jump(RoomNumber.Hair);
        for (int second = 0; second < 30 && !BoxCame; second++)
            resort.World.Play(1);
        // The guest must still be in the state Prepared, which shows that the box didn't wait
        // until he had been served.
        Assert.Equal((true, Guest_State.Prepared), (BoxCame, guest.GS));
    }

    [Fact]
    public void Who_left_a_box_in_the_store_is_reminded_once_while_a_quest_is_dear()
    {
        HeadStart.To(2_000);
        Open(3, 4, 7);
        Json_Tutorial_New.instance.Rows.ForEach(lesson => lesson.Tutorial_Get = 1);
        foreach (var (giver, dear, package) in new[] { (Giver.Wei, 104, Package.Waterpark), (Giver.Harold, 110, Package.Fishing) })
        {
            Resort.Meet(giver);
            ScreenControl.instance.Jump(giver == Giver.Wei ? RoomNumber.Waterpark : RoomNumber.Dock);
            foreach (var quest in giver.Quests)
            {
                // Next has to be null for each quest but the dear one, so a box offered too early
                // or too late fails here as well.
                Assert.Equal(quest.index == dear ? package : null, Parcel.Next?.Package);
                Parcel.Next?.Bring();
                Assert.Null(Parcel.Next);
                // Clearing the quest moves the giver on to the next one of the loop.
                quest.Clear_Check = 1;
            }
        }
    }

    /// <summary>He may read of it in any room. Who is shown the way isn't held up, and has the box later.</summary>
    [Theory]
    [InlineData(104, true)]
    [InlineData(103, false)]
    public void A_box_comes_to_whoever_turns_away_from_a_dear_quest(int asked, bool comes)
    {
        HeadStart.To(2_000);
        Open(3, 4, 7);
        Json_Tutorial_New.instance.Rows.ForEach(lesson => lesson.Tutorial_Get = 1);
        Resort.Meet(Giver.Wei);
        // Clearing all quests below the asked one makes that one current, which is the only
        // difference between the two cases.
        foreach (var quest in Giver.Wei.Quests.Where(quest => quest.index < asked))
            quest.Clear_Check = 1;
        Giver.Wei.Current!.Clear_Value = 1_000_000;
        foreach (bool goes in new[] { true, false })
        {
            UIManager.Open<UI_Popup_GiverQuest>(Giver.Wei.Screen);
            resort.World.Play(1);
            if (goes)
                resort.Press("Guide_Quest_Button_00");
            else
                resort.World.Input.Press(Key.Back);
            resort.World.Play(.5);
            // In the first round the player follows the guide, so no box may come. In the second
            // he goes back, and it comes for quest 104 but not for 103.
            Assert.Equal(comes && !goes, BoxCame);
            ScreenControl.instance.Jump(RoomNumber.Massage);
        }
    }

    [Fact]
    public void The_switch_decides_whether_tickets_or_ads_pay()
    {
        resort.World.Screens.HideAll();
        var store = UIManager.Open<UI_IAPStore>();
        store.IAPStore_SelectTap(UI_IAPStore.Packages);
        resort.World.Play(1);
        var use = store.Below<Toggle>().Single();
        void Switch()
        {
            resort.World.Input.Tap(use.Middle);
            resort.World.Play(.5);
        }

        Switch();
        Assert.Equal((false, false, Texts.Get("Popup_Blackticket_00")), (use.Value, BlackTickets.Used, resort.Toast));
        // Two tickets are enough to turn the switch on by itself at the next tick, without a tap.
        Money.Ticket.Get(2);
        resort.World.Tick();
        Assert.True(use.Value);
        Switch();
        int paid = 0;
        ADManager.ViewAD("Test", () => paid++);
        Assert.Equal((false, 2), (BlackTickets.Used, Money.Ticket.Owned));
        // Lets the first ad run out. Its callback may still count, which is why paid is set to 0
        // again below.
        resort.World.Play(8);
        Switch();
        paid = 0;
        ADManager.ViewAD("Test", () => paid++);
        // Nothing is played between the call and this check: a ticket pays at once, where an ad
        // needs time.
        Assert.Equal((1, 1), (paid, Money.Ticket.Owned));
    }
}
