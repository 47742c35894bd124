/*
 * Follows rewards from the moment they are granted to the ledger and checks that each arrives
 * once, whatever comes between: an ad, a close, a power cut or another reward. The tests note what
 * is owned, start the payment through a popup or the ledger, let the world play, and compare.
 * Where a restart matters, a second Resort is opened on the files of the first, and the static
 * members are then read again for the new game.
 */
using Mewbay.Engine;
using Mewbay.Game;
using Xunit;

namespace Mewbay.Tests;

public class RewardTests
{
    /// <summary>
    /// The test framework makes a new instance for each case, so each starts with a fresh resort.
    /// </summary>
    readonly Resort resort = new Resort().Open();

    static ResourcesManager Ledger => ResourcesManager.instance;

    /// <summary>
    /// Picks the button by its position below the screen, counted from 0, and calls its action
    /// directly instead of sending a touch.
    /// </summary>
    static void Press(Screen screen, int button) => screen.Below<SoapButton>().ElementAt(button).Tap!();

    InstantAds Ads => (InstantAds)resort.World.Platform.Ads;

    /// <summary>
    /// Button 1 asks for the ad. Only an ad that ends as Rewarded adds a second 25; after Closed or
    /// Failed the first 25 must still be paid.
    /// </summary>
    [Theory]
    [InlineData(0, AdEnd.Rewarded, 25)]
    [InlineData(1, AdEnd.Rewarded, 50)]
    [InlineData(1, AdEnd.Closed, 25)]
    [InlineData(1, AdEnd.Failed, 25)]
    public void A_prize_is_paid_once_and_an_ad_that_was_watched_doubles_it(int button, AdEnd end, int gain)
    {
        double crystals = Money.Crystal.Owned;
        var prize = UIManager.Open<UI_Popup_GetItem_CanAds>();
        prize.Show_Prize(new(Money.Crystal, 25), new Sum(Money.Crystal, 25).Deliver());
        Ads.End = end;
        Press(prize, button);
        // The game is paused while an ad runs.
        resort.World.Pause(true);
        resort.World.Pause(false);
        resort.World.Play(2);
        Assert.Equal(crystals + gain, Money.Crystal.Owned);
        // Who waits for an ad that fails hears of it.
        Assert.Equal(end == AdEnd.Failed, resort.Toast == Texts.Get("Popup_AD_Message_00"));
    }

    [Fact]
    public void A_reward_that_nobody_has_confirmed_is_kept_when_the_game_ends()
    {
        UIManager.Open<UI_Popup_Present>().Show_GetItems(new Sum(Money.Starfish, 12));
        // Read while the popup is open: the 12 are not in the ledger yet and have to come on top
        // after the restart.
        double starfish = Money.Starfish.Owned;
        resort.World.Close();
        new Resort(resort.Files).Open();
        Assert.Equal(starfish + 12, Money.Starfish.Owned);
    }

    [Theory]
    [InlineData(0, 300)]
    [InlineData(1, 600)]
    public void The_till_is_emptied_into_the_ledger(int button, int gain)
    {
        var user = Json_UserData.instance.UserData;
        double apples = Money.Apple.Owned;
        user.UserData_Counter_Apple = 300;
        var till = UIManager.Open<UI_Popup_CounterReward>();
        resort.World.Play(.5);
        Press(till, button);
        resort.World.Play(5);
        Assert.Equal((apples + gain, 0), (Money.Apple.Owned, user.UserData_Counter_Apple));
    }

    /// <summary>
    /// The delays cut the payment at different points of its way. The till's 300 and the drop's 50
    /// make the 350 expected each time.
    /// </summary>
    [Theory]
    [InlineData(.02)]
    [InlineData(.5)]
    [InlineData(1.5)]
    [InlineData(5)]
    public void A_power_cut_takes_nothing_on_its_way_from_the_till_and_pays_it_once(double after)
    {
        double apples = Money.Apple.Owned;
        Json_UserData.instance.UserData.UserData_Counter_Apple = 300;
        Ledger.Get_CounterReward();
        ItemManager.instance.Drop(ScreenControl.instance.Rooms[0], new(Money.Apple, 50, 1), new(500, 1300), new(500, 1400));
        resort.World.Play(after);
        var files = resort.PowerCut();
        // The second start uses the files that the first has left. It would show too much if the
        // first had paid the debt without striking it out.
        for (int start = 0; start < 2; start++)
        {
            new Resort(files).Open();
            Assert.Equal((apples + 350, 0), (Money.Apple.Owned, Json_UserData.instance.UserData.UserData_Counter_Apple));
        }
    }

    [Fact]
    public void Only_real_amounts_are_owed()
    {
        double[] had = [Money.Apple.Owned, Money.Crystal.Owned, Money.Catnip.Owned];
        resort.World.Close();
        // Written after the close, so that nothing saved on closing can replace it. A negative
        // amount and one beyond the range of a double pay nothing; only the 7 catnip count.
        resort.Files.All["Save/Owed.json"] = Envelope.Close("""{"apple":-50,"crystal":1e999,"catnip":7}""");
        new Resort(resort.Files).Open();
        Assert.Equal([had[0], had[1], had[2] + 7], [Money.Apple.Owned, Money.Crystal.Owned, Money.Catnip.Owned]);
    }

    [Fact]
    public void A_black_ticket_stands_in_for_the_ad_at_the_till()
    {
        double apples = Money.Apple.Owned;
        Json_UserData.instance.UserData.UserData_Counter_Apple = 300;
        Money.Ticket.Get(1);
        // An ad would fail if it were asked for, so the doubled 600 can only come from the ticket,
        // which is used up.
        Ads.End = AdEnd.Failed;
        Press(UIManager.Open<UI_Popup_CounterReward>(), 1);
        resort.World.Play(5);
        Assert.Equal((apples + 600, 0), (Money.Apple.Owned, Money.Ticket.Owned));
    }

    [Fact]
    public void Rewards_that_follow_each_other_closely_are_all_paid()
    {
        var (wool, done) = (Money.Wool.Owned, 0);
        Ledger.Get_TrainAdventure_Reward(Money.Wool, 40, new(540, 900), () => done++);
        resort.World.Play(.4);
        Ledger.Get_TrainAdventure_Reward(Money.Wool, 2, new(540, 900), () => done++);
        resort.World.Play(.4);
        // This call brings no callback, so `done` ends at 2 although three rewards add up to 40 +
        // 2 + 100 = 142.
        Ledger.Get_Quest_Reward(Money.Wool, 100, new(540, 900));
        resort.World.Play(4);
        Assert.Equal((wool + 142, 2), (Money.Wool.Owned, done));
    }
}
