/*
 * Drives the prize wheel through a simulated resort: tests open screens, press buttons by name,
 * let game time pass with Play and compare the purse before and after. xUnit builds the class anew
 * for each case, so every case begins with its own opened resort. A spin pays apples or crystals,
 * and it starts a wait of six hours that Roulette.Left counts down in seconds. The tests follow a
 * turn from the icon that calls the player, over the draw and the prize card, to the ads that
 * offer another turn or shorten the wait.
 */
using Mewbay.Engine;
using Mewbay.Game;
using Xunit;

namespace Mewbay.Tests;

public class RouletteTests
{
    readonly Resort resort = new Resort().Open();

    /// <summary>
    /// Each read builds a new array, so a stored purse is a snapshot. The order, apples then
    /// crystals, is the one With relies on.
    /// </summary>
    static double[] Purse => [Money.Apple.Owned, Money.Crystal.Owned];

    string? Front => resort.World.Screens.Visible.LastOrDefault()?.Name;

    InstantAds Ads => (InstantAds)resort.World.Platform.Ads;

    /// <summary>
    /// Opens the screen first and plays a second before the press, then returns while the wheel is
    /// still turning. Callers choose how far to play on.
    /// </summary>
    UI_Popup_Roulett Spin()
    {
        var screen = UIManager.Open<UI_Popup_Roulett>();
        resort.World.Play(1);
        resort.Press("Roulette_Icon");
        return screen;
    }

    /// <summary>
    /// Adds the amount to the matching slot only: [100, 5] with 10 crystals becomes [100, 15]. A
    /// kind that is neither apples nor crystals leaves both as they were.
    /// </summary>
    static double[] With(double[] purse, Money kind, double amount) => [purse[0] + (kind == Money.Apple ? amount : 0), purse[1] + (kind == Money.Crystal ? amount : 0)];

    [Fact]
    public void The_wheel_is_found_beside_the_quests_by_whoever_has_100_Honor()
    {
        var button = UIManager.instance.Btn_Roulett;
        // Gives just the difference to 99.9, whatever the resort starts with, so that the next .1
        // reaches the threshold.
        Money.Honor.Get(99.9 - Money.Honor.Owned);
        Assert.False(button.On);
        Money.Honor.Get(.1);
        bool Calls()
        {
            resort.World.Play(1);
            return button.Below<Badge>().Single().On;
        }
        Assert.True(Calls());
        resort.World.Input.Tap(button.Middle);
        resort.World.Play(1);
        Assert.Equal("UI-Popup_Roulett", Front);
        // A running wait has to silence the badge, even though the Honor is still there.
        Roulette.Timer.Begin(60);
        Assert.False(Calls());
    }

    [Fact]
    public void The_wheel_gives_what_its_tongue_points_at()
    {
        // Prizes are told apart by the text of their amount, so the final count holds only if no
        // two amounts are alike and forty turns bring each of them up.
        HashSet<string> seen = [];
        for (int turn = 0; turn < 40; turn++)
        {
            var purse = Purse;
            var screen = Spin();
            resort.World.Play(2.5);
            // What stands highest is under the tongue.
            var amount = screen.Below<Wheel>().Single().Below<Label>().MinBy(label => label.Middle.Y)!;
            // The currency is read off the wheel too: the first sprite beside the amount must
            // carry the icon of one of the kinds of money.
            var kind = Money.All.First(money => "icon/" + money.Icon == amount.Parent!.Below<Sprite>().First().Picture);
            resort.World.Play(1);
            resort.Press("Button_Ok");
            Assert.Equal(With(purse, kind, double.Parse(amount.Text)), Purse);
            seen.Add(amount.Text);
            resort.World.Screens.HideAll();
            // Sets the saved time back to zero, so that the next round of the loop can spin
            // without waiting or watching an ad.
            Json_UserData.instance.UserData.UserData_Roulette_Time = 0;
        }
        Assert.Equal(Roulette.Prizes.Length, seen.Count);
    }

    /// <summary>
    /// The rows stand on both sides of each border: 32 still gives 5,000 and 33 already 25,000. Lot
    /// 99 takes its result from the prize before, so 100,000 comes again; where no prize matches
    /// the 0 of a missing argument, it gives 15.
    /// </summary>
    [Theory]
    [InlineData(32, 5_000)]
    [InlineData(33, 25_000)]
    [InlineData(57, 25_000)]
    [InlineData(58, 100_000)]
    [InlineData(64, 100_000)]
    [InlineData(65, 5)]
    [InlineData(87, 5)]
    [InlineData(88, 15)]
    [InlineData(98, 15)]
    [InlineData(99, 15)]
    [InlineData(99, 100_000, 100_000)]
    public void Each_prize_has_its_share_of_the_lots_and_the_last_lot_repeats_the_one_before(int lot, int amount, int before = 0) =>
        Assert.Equal(amount, Roulette.Draw(lot, Roulette.Prizes.FirstOrDefault(prize => prize.Amount == before)).Amount);

    /// <summary>
    /// Half a second leaves the wheel in mid-turn, four seconds let it finish. Each moment is tried
    /// with an orderly close and with a power cut.
    /// </summary>
    [Theory]
    [InlineData(.5, false)]
    [InlineData(.5, true)]
    [InlineData(4, false)]
    [InlineData(4, true)]
    public void Whoever_leaves_the_turning_wheel_has_won_once_and_waits(double after, bool cut)
    {
        var purse = Purse;
        Spin();
        resort.World.Play(after);
        var files = cut ? resort.PowerCut() : resort.Files;
        if (!cut)
            resort.World.Close();
        double[]? once = null;
        // The first start fixes what was won through ??=, and the second must find the same purse.
        // A prize paid out again on loading would show up there.
        for (int start = 0; start < 2; start++)
        {
            new Resort(files).Open();
            once ??= Purse;
            Assert.Contains(Roulette.Prizes, prize => With(purse, prize.Kind, prize.Amount).SequenceEqual(Purse));
            Assert.Equal(once, Purse);
            // The full wait is 6 × 3,600 = 21,600 seconds, and the range lets up to 600 of them
            // have passed.
            Assert.InRange(Roulette.Left, 21_000, 21_600);
        }
    }

    /// <summary>Before he has answered the card.</summary>
    [Fact]
    public void Whoever_turns_to_the_store_finds_his_prize_there()
    {
        var purse = Purse;
        Spin();
        resort.World.Play(4);
        ResourcesManager.instance.Popup_Open_Store(UI_IAPStore.Crystals);
        // The card is still unanswered here, yet the purse must already equal the old one plus
        // exactly one prize.
        Assert.Contains(Roulette.Prizes, prize => With(purse, prize.Kind, prize.Amount).SequenceEqual(Purse));
    }

    [Fact]
    public void Nothing_closes_the_wheel_while_it_turns_and_it_turns_once()
    {
        var screen = Spin();
        // The back key, two taps, a call for the store and a second start all fall within the
        // turn. None may add, remove or cover a screen.
        resort.World.Input.Press(Key.Back);
        resort.World.Play(.2);
        resort.World.Input.Tap(new(540, 1850));
        resort.World.Play(.2);
        resort.World.Input.Tap(screen.Below<CloseButton>().Single().Middle);
        resort.World.Play(.2);
        ResourcesManager.instance.Popup_Open_Store(UI_IAPStore.Crystals);
        screen.Roulett_Start();
        resort.World.Play(3);
        Assert.Equal(["UI-Popup_Roulett", "UI-Popup_GetItem_CanAds"], resort.World.Screens.Visible.Select(s => s.Name));
    }

    [Theory]
    [InlineData(AdEnd.Rewarded, 2)]
    [InlineData(AdEnd.Closed, 1)]
    public void One_more_turn_is_offered_once_and_costs_an_ad(AdEnd end, int prizes)
    {
        Spin();
        resort.World.Play(4);
        resort.Press("Button_Ok");
        Assert.Equal("UI-Popup_Roulett_MoreSpin", Front);
        Ads.End = end;
        // Taken after the first prize is in, so a difference at the end can only come from the
        // second turn.
        var purse = Purse;
        resort.Press("AD_Button_01");
        resort.World.Play(4);
        if (prizes == 2)
            resort.Press("Button_Ok");
        else
        {
            // After an ad that was broken off, the back key must leave the offer standing; it is
            // declined with its own button.
            resort.World.Input.Press(Key.Back);
            resort.World.Play(.5);
            Assert.Equal("UI-Popup_Roulett_MoreSpin", Front);
            resort.Press("Button_NoThanks");
        }
        resort.World.Play(2);
        Assert.Equal("UI-Popup_Roulett", Front);
        Assert.Equal(prizes == 2, !purse.SequenceEqual(Purse));
        Assert.True(Roulette.Left > 21_000);
    }

    [Fact]
    public void An_ad_takes_an_hour_off_and_the_next_comes_five_minutes_later()
    {
        // Booking a prize directly starts the wait without a turn of the wheel.
        Roulette.Book(Roulette.Prizes[0]);
        var screen = UIManager.Open<UI_Popup_Roulett>();
        resort.World.Play(1);
        SoapButton Sooner() => screen.Below<SoapButton>().Single(button => button.Tone == Tone.Honey);
        resort.World.Input.Tap(Sooner().Middle);
        resort.World.Play(1);
        resort.Press("AD_Button_01");
        // One ad takes 3,600 seconds off: 21,600 becomes 18,000, less the moments played
        // meanwhile.
        Assert.InRange(Roulette.Left, 17_900, 18_000);
        Assert.False(Sooner().Enabled);
        // 290 seconds are too few and ten more make the full 300. The tick after each change lets
        // the screen see the new time.
        resort.Clock.Now += TimeSpan.FromSeconds(290);
        resort.World.Tick();
        Assert.False(Sooner().Enabled);
        resort.Clock.Now += TimeSpan.FromSeconds(10);
        resort.World.Tick();
        Assert.True(Sooner().Enabled);
    }
}
