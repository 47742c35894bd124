/*
 * Plays the small apple store as a player would and compares the purse and the table rows before
 * and after. Open brings the store up afresh, Tab and Press act on it, and World.Play lets game
 * time pass so that taps and rewards take effect. The amounts and counters live in static tables
 * behind instance, which have to be filled by an opened resort before a test reads them.
 */
using Mewbay.Engine;
using Mewbay.Game;
using Xunit;

namespace Mewbay.Tests;

public class LittleShopTests
{
    /// <summary>
    /// xUnit builds the class anew for each case, so no case sees the purchases of another.
    /// </summary>
    readonly Resort resort = new Resort().Open();

    static Data_User User => Json_UserData.instance.UserData;
    static Data_Store Ad => Json_Store.instance.List_Data_Store_Apple[0];

    UI_Store Open()
    {
        resort.World.Screens.HideAll();
        var store = UIManager.Open<UI_Store>();
        resort.World.Play(1);
        return store;
    }

    void Tab(UI_Store store, int tab)
    {
        resort.World.Input.Tap(store.Below<TabBar>().Single().Children[tab].Middle);
        resort.World.Play(.1);
    }

    /// <summary>
    /// Days 0 and 1 give the same, and so do 7 and 90: the gift stops growing after a week.
    /// </summary>
    [Theory]
    [InlineData(0, 1000, 5, 10)]
    [InlineData(1, 1000, 5, 10)]
    [InlineData(2, 5000, 10, 20)]
    [InlineData(4, 15000, 20, 40)]
    [InlineData(7, 30000, 30, 50)]
    [InlineData(90, 30000, 30, 50)]
    public void A_gift_grows_with_the_days(int day, int apples, int wool, int shells)
    {
        (User.UserData_D_Day, User.UserData_Hair_Open, User.UserData_Waterpark_Open) = (day, 1, 1);
        var before = (User.UserData_Apple, User.UserData_Wool, User.UserData_Shell);
        for (int tab = 0; tab < 3; tab++)
        {
            // The store is opened again for each tab and the sums are compared after all three
            // presses. Day 2 must bring 5000 apples, 10 wool and 20 shells in all.
            Tab(Open(), tab);
            resort.Press("Restroom_Free");
        }
        Assert.Equal(
            (before.UserData_Apple + apples, before.UserData_Wool + wool, before.UserData_Shell + shells),
            (User.UserData_Apple, User.UserData_Wool, User.UserData_Shell)
        );
    }

    [Fact]
    public void An_ad_can_be_watched_every_five_minutes_and_five_times_a_day()
    {
        for (int n = 0; n < 5; n++)
        {
            Open();
            resort.Press("AD_Button_01");
            resort.World.Play(1);
            Assert.Equal(n + 1, Ad.Shop_Buy_Count);
            var store = Open();
            var button = store.Below<UI_Store_Item>().First().Below<SoapButton>().Single();
            // Seconds after an ad its pause of 300 seconds reads 4m 5x. After the fifth ad the
            // message for the day stands there instead.
            Assert.Equal(n < 4 ? "4m 5" : Texts.Get("Shop_Message_01"), n < 4 ? button.Label.Text[..4] : button.Label.Text);
            Assert.False(button.Enabled);
            resort.World.Play(300);
        }
        resort.Clock.Now = resort.Clock.Now.AddDays(1);
        TimeManager.instance.GetServerTime(TimeType.DayChange);
        Assert.Equal((0, 0), (Ad.Shop_Buy_Count, Ad.Shop_Remaintime));
    }

    [Fact]
    public void An_ad_that_was_left_early_gives_nothing()
    {
        ((InstantAds)resort.World.Platform.Ads).End = AdEnd.Closed;
        double apples = User.UserData_Apple;
        Open();
        resort.Press("AD_Button_01");
        Assert.Equal((apples, 0), (User.UserData_Apple, Ad.Shop_Buy_Count));
    }

    [Fact]
    public void What_costs_money_is_on_sale_only_where_money_is_taken_and_counts_twice_at_first()
    {
        // Counted before the till is put in, while nothing can be sold for money.
        Assert.Equal(2, Open().Below<UI_Store_Item>().Count());
        var till = new Till();
        resort.World.Platform.Purchases = till;
        int pack = Json_Store.instance.List_Data_Store_Apple[1].Shop_Money_Value;
        // The first purchase pays twice the pack, the second the plain pack.
        foreach (int worth in new[] { 2 * pack, pack })
        {
            double apples = User.UserData_Apple;
            var item = Open().Below<UI_Store_Item>().ElementAt(1);
            resort.World.Input.Tap(item.Below<SoapButton>().Single().Middle);
            resort.World.Play(1);
            Assert.Equal(apples + worth, User.UserData_Apple);
        }
        Assert.Equal(["Apples_1", "Apples_1"], till.Sold);

        var booster = Open().Below<UI_Store_Item_BoosterPack>().Single();
        resort.World.Input.Tap(booster.Below<SoapButton>().Single().Middle);
        resort.World.Play(1);
        Assert.True(StoreManager.instance.Check_BoosterPack());
        // A second or so after the purchase, seven days read as 6d 23h.
        Assert.Contains(booster.Below<Label>(), l => l.On && l.Text.EndsWith("6d 23h"));
    }
}
