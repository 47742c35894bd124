/*
 * Plays the tackle shop through its windows: taps go to the middle of what is on screen, and the
 * results are read from the goods and the purses. The constructor opens the dock, marks the
 * reports as told and buys the first shop floor, so the tests begin with the shop usable and no
 * window open. Card and Price look in the front window at the moment of the call, so the same
 * expression finds a new button after a window has changed. Later tests follow the arrow of
 * Harold's errands, and the last one cuts the power at random moments and compares belongings
 * before and after.
 */
using System.Numerics;
using Mewbay.Engine;
using Mewbay.Game;
using Xunit;

namespace Mewbay.Tests;

/// <summary>The tackle shop as the player's finger finds it.</summary>
public class TackleShopTests
{
    readonly Resort resort = new();

    static Storefront Shop => FishingManager.instance.Shop;
    static RodLine Line => FishingManager.instance.Lines[0];
    static Data_Fishingrod Rod => Line.Rods[0];
    static Data_Bait Crumbs => Json_Fishing_Bait.instance.Rows[0];
    static Data_Bait Shrimps => Json_Fishing_Bait.instance.Rows[1];

    public TackleShopTests()
    {
        resort.Open();
        Money.Honor.Get(1000);
        FishingManager.instance.Room.TryOpen();
        // Reports that count as told bring up no news window over the shop.
        Json_Report.instance.Rows.ForEach(report => report.Report_Get = 1);
        ScreenControl.instance.Jump(RoomNumber.Dock);
        Assert.True(Building.Shop.Rows[0].Buy());
        resort.World.Play(2);
        resort.World.Screens.HideAll();
    }

    /// <summary>
    /// Throws when no screen is visible, so a window that closed unexpectedly ends the test here.
    /// </summary>
    Screen Front => resort.World.Screens.Visible[^1];

    /// <summary>
    /// The 1.5 seconds let windows and shutters finish moving. Tests about quick fingers or the
    /// shutter itself tap through the input directly.
    /// </summary>
    void Tap(Node thing)
    {
        resort.World.Input.Tap(thing.Middle);
        resort.World.Play(1.5);
    }

    ItemCard Card(IGoods goods) => Front.Below<ItemCard>().First(card => card.Name == goods.Title);

    /// <summary>
    /// Null when no price button shows, which is how a full tin is recognised.
    /// </summary>
    PriceButton? Price => Front.Below<PriceButton>().FirstOrDefault(button => button.Showing);

    [Fact]
    public void Bait_is_bought_by_the_piece_until_the_tin_is_full()
    {
        // Adding the difference brings the purse to exactly 100,000, whatever the start gave.
        Money.Apple.Get(100_000 - Money.Apple.Owned);
        Money.Starfish.Get(10);
        Tap(Shop.Stall);
        Tap(Card(Crumbs));
        Tap(Price!);
        Assert.Equal((1, 100_000d - 50, true), (Crumbs.Fishing_Bait_Value, Money.Apple.Owned, Crumbs.Chosen));
        // One piece is owned, so asking for 500 buys 98. The tin then holds 99, and 99 * 50 = 4950
        // apples have been paid in all.
        Front.Below<Slider>().Single().Value = 500;
        Tap(Price!);
        Assert.Equal((99, 100_000d - 99 * 50), (Crumbs.Fishing_Bait_Value, Money.Apple.Owned));
        Assert.Null(Price);

        // New bait goes on the hook, unless the player doesn't want that.
        Tap(Front.Below<Toggle>().Single());
        Tap(Front.Below<CloseButton>().Single());
        Tap(Card(Shrimps));
        Tap(Price!);
        Assert.Equal((1, 8d, true, false), (Shrimps.Fishing_Bait_Value, Money.Starfish.Owned, Crumbs.Chosen, Shrimps.Chosen));
        resort.Press("Fishery_Bate_01");
        Assert.Equal((false, true), (Crumbs.Chosen, Shrimps.Chosen));
    }

    [Fact]
    public void The_lesson_gives_bait_once_however_quick_the_finger_is()
    {
        Json_Tutorial_New.instance.Tutorial_Fishing_Buy_Bait[0].Tutorial_Get = 0;
        Tap(Shop.Stall);
        Tap(Card(Crumbs));
        // Four taps within .4 seconds, too quick for the Tap helper. Ten pieces in the end mean
        // that one gift was made and not four.
        for (int tap = 0; tap < 4; tap++)
        {
            resort.World.Input.Tap(Price!.Middle);
            resort.World.Play(.1);
        }
        Assert.Equal(10, Crumbs.Fishing_Bait_Value);
    }

    [Fact]
    public void Boats_are_in_the_news_with_the_first_jetty_whichever_floor_it_has()
    {
        var news = Json_Report.instance[Report.BoatsIn];
        news.Report_Get = 0;
        // Takes the second row while the first is not taken, so the news can't depend on the first
        // row.
        Building.Jetty.Rows[1].Take(1);
        Assert.Equal(1, news.Report_Get);
    }

    [Fact]
    public void A_look_for_crystals_is_asked_about_before_it_is_paid()
    {
        var look = Building.Shop.Looks.First();
        // Exactly 50 crystals more than the price, so a second payment could not go unnoticed.
        Money.Crystal.Get(look.Price.Amount + 50 - Money.Crystal.Owned);
        UIManager.Open<UI_Popup_Fishing_Shop_Building_Skin>().Create_Items(Building.Shop);
        resort.World.Play(1);
        Tap(Price!);
        resort.Press("Button_NoThanks");
        resort.World.Play(1);
        Assert.Equal((false, look.Price.Amount + 50), (look.Owned, Money.Crystal.Owned));
        // The first tap brings the question back and the second answers it: Price is looked up
        // again and now finds the button of the question.
        Tap(Price!);
        Tap(Price!);
        Assert.Equal((true, 50d), (look.Owned, Money.Crystal.Owned));
    }

    [Fact]
    public void What_waits_for_a_floor_cannot_be_had_wherever_one_taps()
    {
        // With plenty of money, the missing floor is what stands in the way and not the price.
        Money.Starfish.Get(100_000);
        Tap(Shop.Rods);
        Tap(Front.Below<GoodsWindow>().First());
        var later = Line.Rods.Skip(1).ToList();
        foreach (var rod in later)
            for (float y = .1f; y < 1; y += .1f)
            {
                var card = Card(rod);
                resort.World.Input.Tap(card.ToScreen(card.Box * new Vector2(.5f, y)));
                resort.World.Play(.1);
            }
        Assert.IsType<UI_Popup_Fishing_Shop>(Front);
        Assert.DoesNotContain(later, rod => rod.Owned);
        Assert.Equal(100_000, Money.Starfish.Owned);
    }

    [Fact]
    public void An_empty_purse_buys_nothing_but_the_first_rod()
    {
        Tap(Shop.Rods);
        // The list is taken before the first tap, because buying changes the window. The first rod
        // is free; the second button leads to the window for missing money.
        foreach (var button in Front.Below<PriceButton>().Take(2).ToList())
            Tap(button);
        Assert.IsType<UI_IAPStore_NotEnough_Moneys>(Front);
        Assert.Equal((true, false), (Rod.Owned, FishingManager.instance.Lines[1].Rods[0].Owned));
        Assert.Equal((12, 0), (Line.Left, FishingManager.instance.Lines[1].Most));
    }

    [Fact]
    public void Rods_are_given_away_for_repair_and_an_ad_brings_them_back_once()
    {
        Rod.Buy();
        Line.Strengthen(-4);
        double repaired = Repaired;
        Tap(Shop.Rods);
        Tap(Front.Below<Durability>().First().Below<SoapButton>().Single());
        // Four lost points at 300 seconds each make 1200 seconds, shown as 20 minutes.
        Assert.Contains(Front.Below<Label>(), label => label.Text.EndsWith(" 20m"));
        resort.Press("Fishing_Repair");
        Assert.Equal("Popup_Fishery_Message_07", Line.Refusal);
        Assert.IsType<UI_Popup_Fishing_Shop>(Front);
        Tap(Front.Below<Durability>().First().Below<SoapButton>().Single());
        resort.Press("AD_Button_01");
        resort.World.Play(1);
        Assert.IsType<UI_Popup_Fishing_Shop>(Front);
        // The repair was begun by hand and finished by the advertisement, yet it counts once.
        Assert.Equal((12, 0, repaired + 1), (Line.Left, Line.Repair, Repaired));
    }

    static double Repaired => Json_Achievement_Quest.instance.Counted(Goal.Repairs);

    [Fact]
    public void Harold_and_Vin_come_with_the_dock() => Assert.All(Json_Staff_Business.instance.Rows.Skip(6), keeper => Assert.True(keeper.Hired));

    /// <summary>Wherever in the resort he is.</summary>
    [Theory]
    [InlineData(101)]
    [InlineData(103)]
    [InlineData(105)]
    [InlineData(106)]
    [InlineData(107)]
    [InlineData(109)]
    [InlineData(110)]
    public void Whoever_follows_the_arrow_finds_what_Harold_asks_for(int index)
    {
        Money.Starfish.Get(10_000);
        Money.Apple.Get(10_000);
        Resort.Meet(Giver.Harold);
        var quests = Json_HaroldQuest.instance.Rows;
        // Earlier quests are cleared and this one and later ones are not, so the errand belongs to
        // the quest under test.
        quests.ForEach(earlier => earlier.Clear_Check = earlier.index < index ? 1 : 0);
        var quest = quests.Find(quest => quest.index == index)!;
        // Even numbers start in the massage room and odd ones at the dock, so the arrow must also
        // lead from one room to another.
        ScreenControl.instance.Jump(index % 2 == 0 ? RoomNumber.Massage : RoomNumber.Dock, 3000);
        resort.World.Play(1);
        Giver.Harold.Errand(quest).Show();
        resort.World.Play(4);
        // The target is read again after each tap, since the arrow moves on. The limit of nine
        // ends a way that leads in circles.
        for (int taps = 0; taps < 9 && Pointer.instance.Target is { } target; taps++)
            Tap(target);
        Assert.True(Giver.Harold.Errand(quest).Progress(quest) > 0);
    }

    /// <summary>First bait, then a rod that isn't worn out, then the fish itself.</summary>
    [Fact]
    public void Whoever_is_to_catch_fish_is_led_to_what_he_lacks_first()
    {
        new Piece(Json_Object_Fishing.instance["Fishing_Chair_01"][0].index).Give();
        Money.Apple.Get(1000);
        Rod.Buy();
        // The rod is owned but fully worn and no bait is there, so fishing is blocked in two ways.
        Line.Strengthen(-Line.Most);
        var quest = Json_HaroldQuest.instance.Rows[0];
        // Each round closes the windows and shows the errand anew, so the way is worked out again
        // from what is still lacking.
        for (int asked = 0; asked < 40 && !FishingManager.instance.isFishing; asked++)
        {
            resort.World.Screens.HideAll();
            Giver.Harold.Errand(quest).Show();
            resort.World.Play(4);
            for (int taps = 0; taps < 5 && Pointer.instance.Target is { } target; taps++)
                Tap(target);
        }
        Assert.True(FishingManager.instance.isFishing);
    }

    [Fact]
    public void Nobody_leaves_or_reaches_under_the_shutter()
    {
        var input = resort.World.Input;
        input.Tap(Shop.Stall.Middle);
        // Short enough that the shutter is still moving, so both the back key and the tab arrive
        // while it is closed and must be ignored.
        resort.World.Play(.3);
        var shop = (UI_Popup_Fishing_Shop)Front;
        Assert.True(shop.isShutter);
        input.Press(Key.Back);
        input.Tap(shop.Tab(UI_Popup_Fishing_Shop.Rods).Middle);
        resort.World.Play(2);
        Assert.True(shop is { Visible: true, isShutter: false });
        Assert.NotEmpty(shop.Below<GoodsPage>());
        input.Press(Key.Back);
        resort.World.Play(.1);
        Assert.False(shop.Visible);
    }

    /// <summary>Whatever is bought, fished and worn out: the next start finds money and goods as they were at the same moment.</summary>
    [Fact]
    public void Killed_while_buying_and_fishing_nothing_is_lost_or_paid_twice()
    {
        // A fixed seed makes the same sequence of choices on each run.
        var luck = new Random(3);
        var game = resort;
        Money.Starfish.Get(500);
        for (int kill = 0; kill < 12; kill++)
        {
            for (int i = luck.Next(60); i > 0; i--)
            {
                Act(luck);
                game.World.Tick();
            }
            // The files are taken first. Clearing the floor afterwards credits what still lay
            // there, so the comparison demands that the saved state already accounts for it.
            var found = game.PowerCut();
            ItemManager.instance.ClearFloor();
            // Must be read before the new resort opens, because Belongings goes through the static
            // instances, which afterwards show the restarted game.
            var expected = Belongings();
            game = new Resort(found, kill).Open();
            Assert.Equal(expected, Belongings());
        }
        // Guards against a run in which the lines hardly caught anything and the comparisons would
        // prove little.
        Assert.InRange(Json_Fishing_Fishes.instance.Rows.Sum(fish => fish.Fishing_Fish_Count), 20, 500);
    }

    /// <summary>
    /// Two times in three it fishes, otherwise it buys 1 to 19 pieces. A line that can't fish gives
    /// no catch, and goods that are locked or too dear are passed over, so some calls change
    /// nothing.
    /// </summary>
    static void Act(Random luck)
    {
        IGoods[] goods =
        [
            .. Building.Shop.Rows,
            .. Building.Jetty.Rows,
            .. Json_Fishing_Fishingrod.instance.Rows,
            .. Json_Fishing_Boat.instance.Rows,
            .. Json_Fishing_Bait.instance.Rows,
        ];
        var line = FishingManager.instance.Lines[luck.Next(4)];
        var wanted = goods[luck.Next(goods.Length)];
        if (luck.Next(3) > 0)
            Catch.Strike(line)?.Book();
        else if (wanted.Needs == null && wanted.Price.Affordable)
            wanted.Buy(luck.Next(1, 20));
    }

    /// <summary>
    /// Ownership and use are packed into one number: 0 is not owned, 1 owned, 3 owned and in use.
    /// As one string, a difference shows up at its place in the failure message.
    /// </summary>
    static string Belongings() =>
        string.Join(
            ' ',
            [
                Money.Starfish.Owned,
                Money.Apple.Owned,
                .. FishingManager.instance.Lines.Select(line => line.Left),
                .. Json_Fishing_Bait.instance.Rows.Select(bait => bait.Fishing_Bait_Value),
                .. Json_Fishing_Fishes.instance.Rows.Select(fish => fish.Fishing_Fish_Count),
                .. Json_Fishing_Fishingrod.instance.Rows.Select(rod => rod.Fishing_Fishingrod_Get + 2 * rod.Fishing_Fishingrod_Using),
                .. Json_Fishing_Boat.instance.Rows.Select(boat => boat.Fishing_Boat_Get + 2 * boat.Fishing_Boat_Set),
                .. Building.Shop.Rows.Concat<Data_Building>(Building.Jetty.Rows).Select(floor => floor.Upgrade + 2 * floor.Set),
            ]
        );
}
