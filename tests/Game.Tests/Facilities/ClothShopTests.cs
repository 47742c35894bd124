/*
 * Plays through the waterpark's clothes shop by tapping what a player would tap. The constructor
 * brings a bare resort to the point where the waterpark is open and in view, and Look then walks
 * from the shop's sign over a tab to one card. Which screen is in front afterwards tells whether
 * the piece is unlocked, affordable or bought. The tests check purchases and what guests wear, and
 * when the badge on the sign calls.
 */
using Mewbay.Engine;
using Mewbay.Game;
using Xunit;

namespace Mewbay.Tests;

public class ClothShopTests
{
    readonly Resort resort = new();

    /// <summary>
    /// Shop 0 holds the suits and shop 1 the tubes, in the same order as the tabs that Look taps.
    /// </summary>
    static Data_Waterpark_Clothes Cloth(int shop, int place) => ClothShop.All[shop].Clothes[place];

    /// <summary>
    /// Meant for suits, since it matches on the suit's index. Single throws unless exactly one
    /// guest row belongs to it.
    /// </summary>
    static Data_Guest_Clothes Worn(Data_Waterpark_Clothes cloth) =>
        Json_Guest_Clothes.instance.Rows.Single(row => row.Guest_Waterpark_Suit_index == cloth.index);

    /// <summary>
    /// The Honor must come before TryOpen, which depends on it. At the end the screens are hidden,
    /// because the taps of the tests have to reach the room itself.
    /// </summary>
    public ClothShopTests()
    {
        resort.Open(bare: true);
        Money.Honor.Get(500);
        WaterparkManager.instance.Room.TryOpen();
        Json_Report.instance.Rows.ForEach(report => report.Report_Get = 1);
        ScreenControl.instance.Jump(RoomNumber.Waterpark);
        resort.World.Play(2);
        resort.World.Screens.HideAll();
    }

    void Tap(Node thing)
    {
        resort.World.Input.Tap(thing.Middle);
        resort.World.Play(1);
    }

    Screen? Front => resort.World.Screens.Visible.LastOrDefault();

    /// <summary>
    /// Needs a clear view of the room, so tests hide all screens before calling it again. A card
    /// that leads nowhere leaves the shop in front.
    /// </summary>
    void Look(int tab, Data_Waterpark_Clothes cloth)
    {
        Tap(UI_Waterpark_ClothShop_Open.instance);
        Tap(Front!.Below<TabBar>().Single().Children[tab]);
        Tap(Front!.Below<ItemCard>().First(card => card.Name == cloth.Name));
    }

    [Fact]
    public void What_is_bought_is_worn_and_with_suit_and_tube_both_together()
    {
        var (suit, tube) = (Cloth(0, 0), Cloth(1, 0));
        double honor = Money.Honor.Owned;
        Look(0, suit);
        Tap(Front!.Below<PriceButton>().Single());
        resort.World.Play(2);
        Assert.IsType<UI_Popup_Waterpark_ClothShop>(Front);
        Assert.Equal((1, 1, honor + suit.Add_Honor), (suit.Get, suit.Notice, Money.Honor.Owned));
        // A 0 marks what guests may now wear. The suit alone changes only its own field; once the
        // tube is bought too, all three are 0.
        Assert.Equal((0, 1, 1), (Worn(suit).Guest_Clothes_Waterpark_Suit_Set, Worn(suit).Guest_Clothes_Waterpark_Tube_Set, Worn(suit).Guest_Clothes_Waterpark_All_Set));
        resort.World.Screens.HideAll();

        // Too dear: nothing changes hands.
        Look(1, tube);
        Tap(Front!.Below<PriceButton>().Single());
        Assert.IsType<UI_IAPStore_NotEnough_Moneys>(Front);
        Assert.Equal((0, 0d), (tube.Get, Money.Shell.Owned));
        resort.World.Screens.HideAll();
        // Exactly the price, so the purse must be back at 0 after the purchase.
        Money.Shell.Get(tube.Buy);
        Look(1, tube);
        Tap(Front!.Below<PriceButton>().Single());
        resort.World.Play(2);
        Assert.Equal((1, 0d), (tube.Get, Money.Shell.Owned));
        Assert.Equal((0, 0, 0), (Worn(suit).Guest_Clothes_Waterpark_Suit_Set, Worn(suit).Guest_Clothes_Waterpark_Tube_Set, Worn(suit).Guest_Clothes_Waterpark_All_Set));
    }

    [Fact]
    public void Honor_unlocks_for_good_and_calls_until_somebody_looks()
    {
        var badge = UI_Waterpark_ClothShop_Open.instance.Below<Badge>().Single();
        var next = Cloth(0, 4);
        // One Honor short of the next suit. The badge is on for what was unlocked earlier, and
        // looking into the shop puts it out.
        Money.Honor.Get(next.Need_Honor - Money.Honor.Owned - 1);
        resort.World.Tick();
        Assert.True(badge.On);
        Look(0, next);
        Assert.IsType<UI_Popup_Waterpark_ClothShop>(Front);
        resort.World.Screens.HideAll();
        Assert.False(badge.On);

        Money.Honor.Get(1);
        resort.World.Tick();
        Assert.True(badge.On);
        Look(0, next);
        Assert.IsType<UI_Popup_Waterpark_ClothShop_Info>(Front);
        resort.World.Screens.HideAll();
        // Honor drops far below what the suit needs, but a piece once unlocked must still open its
        // info screen.
        Money.Honor.Get(-100);
        Look(0, next);
        Assert.IsType<UI_Popup_Waterpark_ClothShop_Info>(Front);
        resort.World.Screens.HideAll();

        // Whoever owns everything isn't called any more.
        foreach (var cloth in ClothShop.All.SelectMany(shop => shop.Clothes))
            cloth.Get = 1;
        Money.Honor.Get(1);
        resort.World.Tick();
        Assert.False(badge.On);
    }
}
