/*
 * Checks how the game deals with offers, ads, attribution, analytics, reviews and the player's
 * age, using the recording services that stand behind Platform. Lend works the cheat panel to put
 * an offer or a misbehaving ad in place; the tests then go through the real screens and read what
 * the records hold. Some tests close the world and build a second Resort on the same Files, to see
 * what outlasts a restart. Singletons such as GameManager.instance then belong to the new game.
 */
using Mewbay.Engine;
using Mewbay.Game;
using Xunit;

namespace Mewbay.Tests;

public class ServiceOfOthersTests
{
    readonly Resort resort = new Resort().Open();

    Platform Platform => resort.World.Platform;

    /// <summary>
    /// Opens the cheat panel, taps its last tab and presses the button whose label is exactly the
    /// given text. It hides all screens afterwards, so whatever a caller wants open must be opened
    /// after this call.
    /// </summary>
    void Lend(string what)
    {
        var panel = UIManager.Open<UI_Popup_Cheat>();
        resort.World.Play(.5);
        resort.World.Input.Tap(panel.Below<TabBar>().Single().Children[^1].Middle);
        resort.World.Play(.5);
        panel.Below<SoapButton>().Single(button => button.Label.Text == what).Tap!();
        resort.World.Screens.HideAll();
        resort.World.Play(.5);
    }

    /// <summary>
    /// Leaves the menu open, so callers hide all screens before they go on to something beneath it.
    /// </summary>
    bool OffersCrystals()
    {
        UIManager.Open<UI_Popup_Menu>();
        resort.World.Play(1);
        return resort.World.Screens.Visible[^1].Below<RoundButton>().Any(button => button.Name == "Popup_Offerwall_Message_06");
    }

    [Fact]
    public void Crystals_are_offered_while_somebody_offers_them_and_wait_for_the_player_over_a_restart()
    {
        Assert.False(OffersCrystals());
        resort.World.Screens.HideAll();
        var button = UIManager.instance.Btn_Offerwall;
        Assert.False(button.On);
        Lend("Lend an offer");
        Assert.True(OffersCrystals());
        resort.World.Screens.HideAll();
        resort.World.Play(3);
        resort.World.Input.Tap(button.Middle);
        resort.World.Play(1);
        Assert.IsType<UI_Popup_Offerwall>(resort.World.Screens.Visible[^1]);
        resort.Press("Button_Ok");
        resort.World.Close();

        var next = new Resort(resort.Files).Open();
        // Read before the reward popup is confirmed, so the 50 crystals show up as a difference.
        // Waiting at 0 then tells that nothing is left to be paid a second time.
        double crystals = Money.Crystal.Owned;
        next.Tend(() => next.World.Screens.Visible.Any(screen => screen.Name == "UI-Popup_OfferwallReward"));
        next.World.Play(1);
        next.Press("Button_Ok");
        next.World.Play(5);
        Assert.Equal((crystals + 50, 0), (Money.Crystal.Owned, OfferwallManager.Waiting));
    }

    /// <summary>Only where somebody offers something; of wool and shells nobody has any.</summary>
    [Theory]
    [InlineData(0, true)]
    [InlineData(1, false)]
    public void Whoever_has_taken_the_gift_of_the_day_is_shown_where_there_is_more(int tab, bool more)
    {
        Json_UserData.instance.UserData.UserData_Hair_Open = 1;
        // The order matters: the first round takes the day's gift while nobody offers anything, so
        // the second finds it taken and only the offer is new. Tapping the taken gift leads to the
        // offerwall in the second round alone, and only from tab 0.
        foreach (bool offered in new[] { false, true })
        {
            if (offered)
                Lend("Lend an offer");
            var store = UIManager.Open<UI_Store>();
            store.Below<TabBar>().Single().Select(tab);
            resort.World.Play(1);
            var gift = store.Below<UI_Store_Item>().Single(item => item.Offer.Way == Way.Free);
            if (!offered)
            {
                resort.Press("Restroom_Free");
                resort.Press("Button_Ok");
            }
            resort.World.Input.Tap(gift.Below<SoapButton>().Single().Middle);
            resort.World.Play(1);
            Assert.Equal(offered && more, resort.World.Screens.Visible[^1] is UI_Popup_Offerwall);
            resort.World.Screens.HideAll();
        }
    }

    [Theory]
    [InlineData(2, true)]
    [InlineData(30, false)]
    public void A_newcomer_s_return_is_told_to_whoever_sent_him(int day, bool told)
    {
        var user = Json_UserData.instance.UserData;
        (user.UserData_D_Day, user.UserData_GetAttendance) = (day, 0);
        UIManager.Open<UI_Popup_Attendance>(UI_Popup_Attendance.Today);
        resort.World.Play(1);
        resort.Press("Daily_Quest_Button_03");
        // The record keeps a line for each event told, so the count also catches a return that is
        // told twice.
        Assert.Equal(told ? 1 : 0, ((AttributionRecord)Platform.Attribution).Done.Count(what => what == "DailyReward"));
    }

    /// <summary>The player gets nothing for it, can go on, and the next ad is a good one.</summary>
    [Theory]
    [InlineData("Lend an ad that fails")]
    [InlineData("Lend an ad that never comes")]
    public void An_ad_that_doesn_t_do_what_it_should_holds_up_nobody(string ad)
    {
        // The lent ad serves for one showing only: the first press yields no boost, and the second
        // press of the same button gets an ad that pays.
        Lend(ad);
        UIManager.Open<Screen>("UI-Popup_AD_Boostmode");
        resort.World.Play(3);
        resort.Press("AD_Button_01");
        resort.World.Play(5);
        Assert.Equal(0, GameManager.instance.BoostTime);
        resort.Press("AD_Button_01");
        Assert.True(GameManager.instance.BoostTime > 0);
        Assert.False(resort.World.Screens.AnyVisible);
    }

    [Theory]
    [InlineData("", "", false)]
    [InlineData("https://mewbay.example", "Popup_Review_Yes", true)]
    [InlineData("https://mewbay.example", "Button_NoThanks", true)]
    public void A_review_is_asked_for_where_there_is_a_page_for_it_and_until_it_is_promised(string page, string answer, bool asked)
    {
        Platform.Settings = new() { Page = page };
        Assert.Equal(asked, UI_Popup_Review.Wanted);
        // With this report in, the popup may come of its own accord; the loop below waits for it.
        ReportManager.instance.Get_Report(Report.SalonOpens);
        bool Asks() => resort.World.Screens.Visible.Any(screen => screen is UI_Popup_Review);
        // Clears the screens once a second for at most 60 seconds of play, so nothing else stands
        // in the review's way. The condition is tested before each clearing, so the review itself
        // is left standing once it has come.
        for (double end = resort.World.Time + 60; !Asks() && resort.World.Time < end; resort.World.Play(1))
            resort.World.Screens.HideAll();
        Assert.Equal(asked, Asks());
        if (!asked)
            return;
        resort.World.Play(1);
        resort.Press(answer);
        bool promised = answer == "Popup_Review_Yes";
        // Only a yes opens the page, and it ends the asking; a refusal leaves Wanted true, so the
        // question may come again.
        Assert.Equal(promised ? [page] : [], ((SharingRecord)Platform.Sharing).Done);
        Assert.Equal(!promised, UI_Popup_Review.Wanted);
    }

    [Theory]
    [InlineData(15, "opt out", true)]
    [InlineData(16, "opt in", false)]
    public void Who_is_too_young_is_opted_out_at_each_return(int age, string expected, bool minor)
    {
        Platform.Preferences.Set("PlayerAge", age);
        // The age is read again on coming back, so a pause and a return are enough to apply it.
        // The limit lies between 15, opted out, and 16, opted in.
        resort.World.Pause(true);
        resort.World.Pause(false);
        Assert.Equal(expected, ((AttributionRecord)Platform.Attribution).Done[^1]);
        Assert.Equal((minor, minor), (Platform.Ads.ForMinor, Platform.Analytics.ForMinor));
    }

    [Fact]
    public void Whoever_is_too_young_is_never_followed_not_even_while_the_game_loads()
    {
        Platform.Preferences.Set("PlayerAge", 15);
        resort.World.Close();
        // Takes the world without calling Open and plays only a tenth of a second.
        // GameManager.instance being null proves that the game is still loading when analytics
        // already knows of the minor.
        var next = new Resort(resort.Files).World;
        next.Play(.1);
        Assert.Equal((null, true), (GameManager.instance, next.Platform.Analytics.ForMinor));
    }

    [Fact]
    public void A_new_player_s_steps_are_told_once_and_those_jumped_over_never()
    {
        Json_UserData.instance.UserData.UserData_D_Day = 0;
        // Moves Honor to each value in turn, also downwards, as from 13 to 6 with an amount of -7.
        // At 2 nothing is told; the leap to 12 tells only step 10; 13 lies in the same step and
        // adds nothing; 6 tells step 06.
        foreach (int honor in new[] { 2, 12, 13, 6 })
            Money.Honor.Get(honor - Money.Honor.Owned);
        Assert.Equal(
            ["November_NewUser_Honor_10", "November_NewUser_Honor_06"],
            ((QuietAnalytics)Platform.Analytics).Sent.Where(told => told.StartsWith("November_NewUser_Honor"))
        );
    }
}
