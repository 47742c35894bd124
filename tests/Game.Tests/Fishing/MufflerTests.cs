/*
 * Follows the dock's special visitor from his arrival through his offer to the airship flight and
 * the wait for his next visit. The constructor opens him, completes his story, opens the dock and
 * goes there, so that his clock is all that is left to wait for. Until lets game time pass until
 * something happens, and Ask builds on it to tap him and bring up his offer, which the tests then
 * accept, refuse or abandon. Time here is game time in seconds, moved on by World.Play.
 */
using Mewbay.Engine;
using Mewbay.Game;
using Xunit;

namespace Mewbay.Tests;

/// <summary>The dock's own visitor and his airship.</summary>
public class MufflerTests
{
    /// <summary>
    /// Not readonly, because one test replaces it with a resort restarted from the same files;
    /// World then follows to the new one.
    /// </summary>
    Resort resort = new Resort().Open(bare: true);

    World World => resort.World;
    static FishingManager Dock => FishingManager.instance;
    static Guest_Special_Muffler Muffler => SpecialGuestManager.instance.Get<Guest_Special_Muffler>();

    public MufflerTests()
    {
        Muffler.Row.Guest_Open = 1;
        Json_Special_Story.instance.Complete_Story(Muffler.Story);
        Dock.Room.OpenUp();
        ScreenControl.instance.Jump(RoomNumber.Dock);
    }

    /// <summary>
    /// Looks four times per game second and fails with the given name once the limit is reached.
    /// Windows are closed on each pass, so it can't be used to wait for a window.
    /// </summary>
    void Until(Func<bool> end, double most, string what)
    {
        for (double time = 0; !end(); time += .25)
        {
            Assert.True(time < most, what + " never came");
            World.Screens.HideAll();
            World.Play(.25);
        }
    }

    /// <summary>Taps him, hears him out and waits for his offer.</summary>
    UI_SpecialGuest Ask()
    {
        Until(() => Muffler.Solid, 400, "he");
        World.Screens.HideAll();
        World.Input.Tap(Muffler.ToScreen(new(75, 100)));
        // Up to 50 seconds of talk. The screens must not be hidden in here, since that would
        // dismiss the offer being waited for; the skip button is tapped instead whenever it shows.
        for (int i = 0; i < 200; i++)
        {
            World.Play(.25);
            if (World.Screens.Visible.OfType<UI_SpecialGuest>().LastOrDefault() is { } offer)
            {
                // Gives the offer three more seconds on screen before a test presses anything on
                // it.
                World.Play(3);
                return offer;
            }
            if (World.Screens.Front.Below<SoapButton>().FirstOrDefault(b => b.Showing && b.Label.Text == Texts.Get("Tutorial_Skip")) is { } skip)
                World.Input.Tap(skip.Middle);
        }
        throw new Xunit.Sdk.XunitException("he never made his offer");
    }

    [Fact]
    public void He_comes_after_three_minutes_and_five_minutes_after_each_flight()
    {
        // The first visit falls between 175 and 185 seconds after the start.
        World.Play(175);
        Assert.False(Muffler.On);
        World.Play(10);
        Assert.True(Muffler.On);
        for (int flight = 0; flight < 2; flight++)
        {
            Ask();
            resort.Press("AD_Button_01");
            Until(() => Dock.isAcitve_Muffler, 20, "the airship");
            Assert.False(Muffler.On);
            Until(() => !Dock.isAcitve_Muffler, 150, "the end of the flight");
            // Stays 1 after the second flight too: it marks that he has been met and doesn't count
            // visits.
            Assert.Equal(1, Muffler.Row.Guest_Get);
            // The five minutes run from the end of the flight, not from its beginning: at 290
            // seconds he is still away, at 310 he is there.
            World.Play(290);
            Assert.False(Muffler.On);
            World.Play(20);
            Assert.True(Muffler.On);
        }
    }

    [Theory]
    [InlineData("no")]
    [InlineData("back")]
    [InlineData("ad left early")]
    [InlineData("minimised")]
    [InlineData("closed")]
    public void Whoever_doesnt_take_his_offer_is_asked_again_a_minute_later(string how)
    {
        Ask();
        switch (how)
        {
            case "no":
                resort.Press("Button_NoThanks");
                break;
            case "back":
                World.Input.Press(Key.Back);
                break;
            // An advertisement closed early earns no flight and leaves the offer open, so it still
            // has to be turned down. The setting is put back to Rewarded before the second offer,
            // which must lead to a flight.
            case "ad left early":
                ((InstantAds)World.Platform.Ads).End = AdEnd.Closed;
                resort.Press("AD_Button_01");
                // He still waits for an answer.
                resort.Press("Button_NoThanks");
                break;
            case "minimised":
                World.Pause(true);
                World.Pause(false);
                resort.Press("Button_NoThanks");
                break;
            default:
                World.Screens.HideAll();
                break;
        }
        World.Play(55);
        // After a refusal he stays in sight but can't be tapped, which is why Ask waits for Solid
        // and not for Present.
        Assert.Equal((true, false, false), (Muffler.Present, Muffler.Solid, Dock.isAcitve_Muffler));
        World.Play(10);
        ((InstantAds)World.Platform.Ads).End = AdEnd.Rewarded;
        Ask();
        resort.Press("AD_Button_01");
        Until(() => Dock.isAcitve_Muffler, 20, "the airship");
    }

    [Fact]
    public void While_he_flies_everything_pays_double_and_more_guests_come()
    {
        Building.Jetty.Rows[0].Take(1);
        Dock.Berths[0].Boats[0].Take(1);
        // The same catch is read before, during and after the flight. Its price goes 33, 66, 33,
        // so it is worked out on reading, while the experience stays at 16 and doesn't follow the
        // doubling.
        var fish = new Catch(Json_Fishing_Fishes.instance.Rows[0], Json_Fishing_Bait.instance.Rows[0], 3, 33);
        int fare = Dock.Berths[0].Fare;
        Assert.Equal((33, 16), (fish.Price, fish.Experience));
        Ask();
        resort.Press("AD_Button_01");
        Until(() => Dock.isAcitve_Muffler, 20, "the airship");
        Assert.Equal((66, 16, 2 * fare), (fish.Price, fish.Experience, Dock.Berths[0].Fare));
        int Guests() => Pooling_Guest.instance.List_Guest_Fishing.Count(guest => guest.On);
        int before = Guests();
        World.Play(62);
        // Measured as an increase over the guests already there, about five in 62 seconds.
        Assert.InRange(Guests() - before, 4, 6);
        Until(() => !Dock.isAcitve_Muffler, 150, "the end of the flight");
        Assert.Equal(33, fish.Price);
    }

    [Fact]
    public void A_game_that_was_cut_off_begins_with_a_quiet_dock_and_he_comes_again()
    {
        Ask();
        resort.Press("AD_Button_01");
        Until(() => Dock.isAcitve_Muffler, 20, "the airship");
        // Starts again from the saved files at the same moment, so no time away can account for
        // the ended flight. The wait is then the three minutes of a first visit.
        resort = new Resort(resort.Files, now: resort.Clock.Now).Open();
        Assert.Equal((false, false), (Muffler.On, Dock.isAcitve_Muffler));
        World.Play(185);
        Assert.True(Muffler.On);
    }
}
