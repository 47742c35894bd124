/*
 * Checks the game's own posters and the questions that offer something for an ad or a ticket.
 * PosterAds shows a poster and reports its end once through a callback; AdReward and the timers
 * decide whether a question still has something to give. Tests move time in two ways: Play lets
 * the game run, and the resort's clock is set ahead where an hour must pass.
 */
using Mewbay.Engine;
using Mewbay.Game;
using Xunit;

namespace Mewbay.Tests;

public class PosterTests
{
    /// <summary>The time for which the player looks at the poster, and what he gets for it.</summary>
    [Theory]
    [InlineData(2, AdEnd.Closed)]
    [InlineData(7, AdEnd.Rewarded)]
    public void Only_who_looks_long_enough_is_rewarded(double seconds, AdEnd expected)
    {
        var resort = new Resort().Open();
        var ads = new PosterAds();
        // Collects each report, so comparing the whole list also shows that no second one came.
        List<AdEnd> ends = [];
        ads.Show("AD_BoostMode", ends.Add);
        resort.World.Play(seconds);
        Assert.False(ads.Ready);
        // Back closes the poster in both cases. After 2 seconds that brings nothing, after 7 the
        // reward, so the limit lies between them.
        resort.World.Input.Press(Key.Back);
        resort.World.Play(1);
        Assert.Equal([expected], ends);
        Assert.True(ads.Ready);
    }

    /// <summary>Or whoever was to be helped by it would hear that the player has gone.</summary>
    [Fact]
    public void Nobody_leaves_a_poster_or_the_guest_who_offers_it_for_the_store()
    {
        var resort = new Resort().Open();
        var offer = UIManager.Open<UI_SpecialGuest>(UI_SpecialGuest.Names + "Humanbird")!;
        ResourcesManager.instance.Popup_Open_Store(UI_IAPStore.Crystals);
        Assert.Equal([offer], resort.World.Screens.Visible);
        offer.Hide();
        new PosterAds().Show("SpecialGuest_Humanbird", _ => { });
        // As long as it takes to earn the reward in the test above: even then the store must not
        // push in.
        resort.World.Play(7);
        ResourcesManager.instance.Popup_Open_Store(UI_IAPStore.Crystals);
        Assert.IsType<UI_Popup_Poster>(Assert.Single(resort.World.Screens.Visible));
    }

    /// <summary>Or posters alone would bring crystals without end.</summary>
    [Fact]
    public void A_poster_brings_the_train_home_once_an_hour()
    {
        var resort = new Resort().Open();
        SoapButton look = null!;
        // Sends the train off for 7200 seconds, taps the last button of the question and returns
        // what is left: 0 when the train was brought home.
        double Left()
        {
            Data_Hair_Train.instance.Timer.Begin(7200);
            look = UIManager.Open<UI_AdReward>("UI-Popup_Train_AD")!.Below<SoapButton>().Last();
            resort.World.Play(1);
            resort.World.Input.Tap(look.Middle);
            resort.World.Play(1);
            resort.World.Screens.HideAll();
            return Data_Hair_Train.instance.Timer.Left;
        }
        Assert.Equal(0, Left());
        // Within the same hour the tap brings nothing, and just the few played seconds are missing
        // from 7200. The button then shows the wait that remains.
        Assert.InRange(Left(), 7190, 7200);
        Assert.Contains(" 59m", look.Label.Text);
        resort.Clock.Now = resort.Clock.Now.AddHours(1);
        Assert.Equal(0, Left());
    }

    /// <summary>The question may have stood there for hours.</summary>
    [Theory]
    [InlineData("UI-Popup_Train_AD")]
    [InlineData("UI-Popup_Confirm_SalestandToAd")]
    [InlineData("UI-Popup_Roulett_Ads")]
    [InlineData("UI-Popup_Roulett_MoreSpin")]
    [InlineData("UI-Popup_Chrismas_AD")]
    public void Nobody_spends_a_ticket_on_what_has_come_by_itself(string question)
    {
        var resort = new Resort(now: new(2026, 12, 20, 12, 0, 0)).Open();
        Money.Ticket.Get(1);
        // Half a second is left on each timer, so the question is justified when it opens and
        // pointless after the second that is played.
        foreach (var timer in new[] { Data_Hair_Train.instance.Timer, Data_Hair_SaleStand.instance.Timer, Roulette.Timer })
            timer.Begin(.5);
        var feasts = Json_Event_UserData.instance.EventData_User;
        (feasts.EventData_Chrismas_Socks, feasts.EventData_Chrismas_SocksChargeTime) = (Socks.Most - 1, .5);
        // Makes sure there was a need at first, or the unspent ticket would prove nothing.
        Assert.True(AdReward.All[question].Needed());
        UIManager.Open<UI_AdReward>(question);
        resort.World.Play(1);
        resort.Press("AD_Button_01");
        Assert.Equal((1, false), (Money.Ticket.Owned, resort.World.Screens.AnyVisible));
    }
}
