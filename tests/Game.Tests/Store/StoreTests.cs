/*
 * Checks the large store: its daily gift, its ads, goods for crystals, and the ways that lead to a
 * shelf. Item opens the store on a tab and returns one item by its place, and Tap presses the
 * button of that item twice before time goes on. Results are read from the purse, from the rows of
 * the money table and from the counters of the guide quests.
 */
using Mewbay.Engine;
using Mewbay.Game;
using Xunit;

namespace Mewbay.Tests;

public class StoreTests
{
    readonly Resort resort = new Resort().Open();

    static Json_Store_Money Table => Json_Store_Money.instance;

    /// <summary>
    /// A quest index that isn't in the table ends in a null reference, so a wrong number can't pass
    /// unnoticed.
    /// </summary>
    static int Guide(int quest) => Json_GuideQuest.instance.Rows.Find(r => r.index == quest)!.Now_Value;

    /// <summary>
    /// The place follows the order on the screen. An item belongs to the store that was opened
    /// last, since the others are hidden first.
    /// </summary>
    UI_Store_Item Item(int tab, int place)
    {
        resort.World.Screens.HideAll();
        UIManager.Open<UI_IAPStore>().IAPStore_SelectTap(tab);
        resort.World.Play(1);
        return resort.World.Screens.Visible[^1].Below<UI_Store_Item>().ElementAt(place);
    }

    void Tap(Node item)
    {
        var button = item.Below<SoapButton>().Single();
        resort.World.Input.Tap(button.Middle);
        // The second tap comes before any time has passed. Each test that uses Tap thereby also
        // checks that a double tap counts once.
        resort.World.Input.Tap(button.Middle);
        resort.World.Play(1);
    }

    [Fact]
    public void The_gift_of_crystals_is_had_once_a_day_also_in_a_store_that_stays_open()
    {
        double crystals = Money.Crystal.Owned;
        var gift = Item(UI_IAPStore.Crystals, 0);
        Tap(gift);
        Assert.Equal((crystals + 5, 1), (Money.Crystal.Owned, Guide(104)));
        resort.Press("Button_Ok");
        Tap(gift);
        Assert.Equal(crystals + 5, Money.Crystal.Owned);

        // The same item is tapped again without opening the store anew, so the gift has to come
        // back on a screen that is already there.
        Table.NewDay(false);
        resort.World.Play(.1);
        Tap(gift);
        Assert.Equal(crystals + 10, Money.Crystal.Owned);
    }

    [Fact]
    public void Each_ad_of_the_store_is_told_by_what_it_brings()
    {
        foreach (var row in Table.AdRows)
        {
            row.Offer.Take();
            resort.World.Play(1);
        }
        // The names are cut after the length of RewardAds_Store, so RewardAds_Store_Crystal leaves
        // _Crystal with its underscore, and RewardAds_StoreApple leaves Apple.
        Assert.Equal(
            ["_Crystal", "Apple", "Catnip", "Wool", "Shell", "Starfish"],
            ((QuietAnalytics)resort.World.Platform.Analytics).Sent.Where(told => told.StartsWith("RewardAds_")).Select(told => told["RewardAds_Store".Length..])
        );
    }

    [Fact]
    public void An_ad_can_be_seen_again_after_its_pause_and_five_times_a_day()
    {
        double crystals = Money.Crystal.Owned;
        for (int i = 1; i <= 6; i++)
        {
            var ad = Item(UI_IAPStore.Crystals, 1);
            Tap(ad);
            // Each ad brings 10 crystals up to the fifth. The sixth round taps as well and must
            // leave the sum at 50.
            Assert.Equal(crystals + 10 * Math.Min(i, 5), Money.Crystal.Owned);
            string sign = ad.Below<SoapButton>().Single().Label.Text;
            Assert.True(i < 5 ? sign.Contains("9m ") : sign == Texts.Get("Shop_Message_01"), sign);
            resort.World.Screens.HideAll();
            // 600 seconds are the whole pause, which showed 9m and some seconds just after the ad.
            Clocks.instance.CatchUp(600);
            resort.World.Play(1);
        }
    }

    [Fact]
    public void A_black_ticket_shows_itself_and_stands_in_for_an_ad()
    {
        var ad = Item(UI_IAPStore.Crystals, 1);
        Assert.DoesNotContain(ad.Below<Sprite>(), s => s.Picture == "icon/ticket");
        Money.Ticket.Get(1);
        // The picture has to appear within one tick in the store that is already open.
        resort.World.Tick();
        Assert.Contains(ad.Below<Sprite>(), s => s.Picture == "icon/ticket");
        Tap(ad);
        Assert.Equal((0, 1), (Money.Ticket.Owned, Table.List_Data_Store_Crystal[1].Shop_Money_Buy_Count));
    }

    [Fact]
    public void Crystals_are_taken_once_and_only_after_a_question()
    {
        // Brings the purse to exactly 20 crystals, whatever it held before, so that one purchase
        // empties it.
        Money.Crystal.Get(20 - Money.Crystal.Owned);
        double catnip = Money.Catnip.Owned;
        int bag = Table.List_Data_Store_Catnip[1].Shop_Money_Reward_Value;
        Tap(Item(UI_IAPStore.Moneys, 4));
        // Tap has pressed the item twice, and still nothing may be paid before the question is
        // answered.
        Assert.Equal((20, catnip), (Money.Crystal.Owned, Money.Catnip.Owned));
        var yes = resort.World.Screens.Visible[^1].Below<SoapButton>().Last();
        resort.World.Input.Tap(yes.Middle);
        resort.World.Input.Tap(yes.Middle);
        resort.World.Play(1);
        // The bag comes once in spite of two taps on yes. The quest counts the catnip received,
        // not the purchases.
        Assert.Equal((0, catnip + bag, bag), (Money.Crystal.Owned, Money.Catnip.Owned, Guide(114)));

        Tap(Item(UI_IAPStore.Moneys, 4));
        Assert.Equal("UI-Popup_NotEnough_Crystal", resort.World.Screens.Visible[^1].Name);
        resort.Press("Menu_Store");
        // Two items tell the shelf of crystals from the one for the other goods, which has 15.
        Assert.Equal(2, resort.World.Screens.Visible.OfType<UI_IAPStore>().Single().Below<UI_Store_Item>().Count());
    }

    [Fact]
    public void What_is_missing_leads_to_its_shelf()
    {
        resort.World.Input.Tap(ResourcesManager.instance.Wallet[Money.Crystal].Below<Counter>().Single().Middle);
        resort.World.Play(1);
        Assert.Equal(2, resort.World.Screens.Visible.OfType<UI_IAPStore>().Single().Below<UI_Store_Item>().Count());
        resort.World.Screens.HideAll();

        Assert.False(new Price(Money.Catnip, 10_000).Pay());
        resort.World.Play(1);
        // The popup names what is missing and not the price, so the sum is 10,000 less what the
        // player owns.
        Assert.Contains(resort.World.Screens.Visible[^1].Below<Label>(), label => label.Text == $"{new Price(Money.Catnip, 10_000 - Money.Catnip.Owned)}");
        resort.Press("Menu_Store");
        Assert.Equal(15, resort.World.Screens.Visible.OfType<UI_IAPStore>().Single().Below<UI_Store_Item>().Count());
    }

    [Fact]
    public void A_package_gives_all_that_is_in_it_and_doubles_nothing()
    {
        var row = Json_Store_Package.instance.Rows[4];
        var (crystals, wool) = (Money.Crystal.Owned, Money.Wool.Owned);
        var costume = new StaffCostume(1000);
        // The counters are handed over by reference, so the offer writes into the real row of the
        // table, while its contents are made up here.
        var package = new Offer(Way.Purchase, () => ref row.Shop_Package_Buy_Count, () => ref row.Shop_Package_Remaintime, Json_Store_Package.instance.Save)
        {
            Gives = _ => [new Sum(Money.Crystal, 50), new Sum(Money.Wool, 20), costume],
            Most = row.Shop_Package_Buy_Max_Count,
        };
        package.Give();
        Assert.Equal((crystals + 50, wool + 20, true, true), (Money.Crystal.Owned, Money.Wool.Owned, costume.Owned, package.SoldOut));
        var thanks = resort.World.Screens.Visible.OfType<UI_Store_Confirm>().Single();
        // Intersect keeps the order of the labels, so this also checks the order in which the
        // thanks list the presents.
        Assert.Equal(["+ 50", "+ 20", costume.Name], thanks.Below<Label>().Select(label => label.Text).Intersect(package.Presents.Select(p => p.Name)));
    }
}
