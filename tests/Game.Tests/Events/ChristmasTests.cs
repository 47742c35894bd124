/*
 * Checks the Christmas event: socks that come back with time, the snowball game that costs one,
 * the boxes it pays and the errands that count along. xUnit builds the class anew for each case,
 * so a case starts with its own resort at noon on 24 December. The cases write stored numbers
 * straight into the event data, let time run with World.Play or Clocks.CatchUp, press buttons, and
 * read the outcome from Socks, Money and the screens. The game cases start from Begin, which
 * spends the one sock there is.
 */
using Mewbay.Engine;
using Mewbay.Game;
using Xunit;

namespace Mewbay.Tests;

public class ChristmasTests
{
    readonly Resort resort = new Resort(now: new(2026, 12, 24, 12, 0, 0)).Open();

    /// <summary>
    /// A property and not a field: a static field would be filled once and go on pointing at the
    /// data of whichever resort was open then.
    /// </summary>
    static Data_Event Feasts => Json_Event_UserData.instance.EventData_User;

    /// <summary>
    /// A sock takes 7,200 seconds. In the second row 20,000 seconds hold two such spans and 5,600
    /// over, so two socks hang and 7,200 - 5,600 = 1,600 are left; the 7,000 from before don't
    /// enter that sum. In the last row the absence is shorter than what was left, so just 7,000 -
    /// 3,000 = 4,000 remain. The third row would bring thirteen more and stops at three with a full
    /// span.
    /// </summary>
    [Theory]
    [InlineData(3, 7200, 3_000, 3, 4200)]
    [InlineData(0, 7000, 20_000, 2, 1600)]
    [InlineData(1, 5000, 100_000, 3, 7200)]
    [InlineData(0, 7000, 3_000, 0, 4000)]
    public void Socks_dry_while_nobody_plays(int before, double left, double away, int socks, double then)
    {
        (Feasts.EventData_Chrismas_Socks, Feasts.EventData_Chrismas_SocksChargeTime) = (before, left);
        Clocks.instance.CatchUp(away);
        Assert.Equal((socks, then), (Socks.Count, Socks.Left));
    }

    [Fact]
    public void While_somebody_plays_one_follows_the_other_up_to_three()
    {
        (Feasts.EventData_Chrismas_Socks, Feasts.EventData_Chrismas_SocksChargeTime) = (2, .5);
        resort.World.Play(1);
        Assert.Equal((3, 7200), (Socks.Count, Feasts.EventData_Chrismas_SocksChargeTime));
        // With three on the line the time has to stay at a full span; if it ran on, these five
        // seconds would show.
        resort.World.Play(5);
        Assert.Equal((3, 7200), (Socks.Count, Feasts.EventData_Chrismas_SocksChargeTime));
    }

    [Theory]
    [InlineData(2, 3)]
    [InlineData(3, 3)]
    [InlineData(7, 3)]
    [InlineData(-4, 1)]
    public void The_line_never_holds_more_than_three(int before, int after)
    {
        Feasts.EventData_Chrismas_Socks = before;
        UIManager.Open<UI_Popup_Chrismas>();
        resort.World.Play(1);
        // The row with -4 ends at 1, so a negative number has been raised to 0 before this adds
        // one; 2 becomes 3, while 3 and 7 both end at 3.
        Socks.Hang();
        resort.World.Play(1);
        Assert.Equal((after, after), (Socks.Count, Feasts.EventData_Chrismas_Socks));
    }

    [Fact]
    public void Boxes_and_socks_are_still_there_after_the_first_midnight()
    {
        Money.Chrismasball.Get(40);
        int socks = Socks.Count;
        // The clock is put a minute before midnight and then played across it, so the change of
        // day happens in a running resort and not while one is opened.
        resort.Clock.Now = new(2026, 12, 24, 23, 59, 0);
        resort.World.Play(8 * 60);
        Assert.Equal((40, socks), (Money.Chrismasball.Owned, Socks.Count));
    }

    UI_Popup_Minigame_Chrismas Begin()
    {
        resort.World.Platform.Preferences.Set("Minigame_Chrismas", 1);
        Feasts.EventData_Chrismas_Socks = 1;
        UIManager.Open<UI_Popup_Chrismas>();
        resort.World.Play(1);
        resort.Press("Minigame_Snowballs");
        // Opening the game costs nothing yet; the sock goes with the press of Minigame_Play below.
        Assert.Equal(1, Socks.Count);
        resort.Press("Minigame_Play");
        Assert.Equal(0, Socks.Count);
        return (UI_Popup_Minigame_Chrismas)resort.World.Screens.Visible[^1];
    }

    /// <summary>For the ball in front, while there is one.</summary>
    static Button? Right(Screen game, bool right = true)
    {
        // The balls of the row and the pictures on the two buttons share their names, so those
        // with a Button as parent are left out. The highest Order lies in front.
        if (game.Below<Sprite>().Where(s => s.Picture is "snowball/0" or "snowball/1" && s.Parent is not Button).MaxBy(s => s.Order) is not { } front)
            return null;
        var buttons = game.Below<Button>().Where(b => b.Below<Sprite>().Any(s => s.Picture.StartsWith("snowball/"))).ToArray();
        // The first button belongs to snowball/0, the second to snowball/1. With right = false the
        // comparison flips: snowball/1 in front gives false == false, hence button 0, the wrong
        // one.
        return buttons[(front.Picture == "snowball/0") == right ? 0 : 1];
    }

    /// <summary>Somebody who answers in 0.4 seconds and slips once in ten times.</summary>
    [Fact]
    public void Who_is_quick_sorts_a_dozen_rows_and_is_paid_for_each()
    {
        var game = Begin();
        double boxes = Money.Chrismasball.Owned;
        // The limit of 399 answers, about 160 seconds of play, turns a game that doesn't end into
        // a failed assertion instead of an endless loop.
        for (int answer = 1; game.IsWon == null && answer < 400; answer++)
        {
            resort.World.Play(.4);
            if (Right(game, answer % 10 > 0) is { Enabled: true } button)
                button.Tap!();
        }
        Assert.True(game.IsWon);
        Assert.Contains("effects/chrismas-3", ((Silence)resort.World.Platform.Sound).Asked);
        resort.Press("Button_Ok");
        resort.World.Play(3);
        Assert.InRange(Money.Chrismasball.Owned - boxes, 8, 15);
        Assert.Equal(1, Json_Event_Christmas_Quest.instance.Rows[3].Count);
    }

    /// <summary>Also before the first ball rolls: the sock is spent by then.</summary>
    [Theory]
    [InlineData(1, false)]
    [InlineData(1, true)]
    [InlineData(5, false)]
    [InlineData(5, true)]
    public void Nobody_loses_his_sock_to_a_slip_of_the_finger(double after, bool minimized)
    {
        var game = Begin();
        resort.World.Play(after);
        // Beside the crystals stands a plus.
        resort.World.Input.Tap(ResourcesManager.instance.Wallet[Money.Crystal].Below<Button>().Last().Middle);
        resort.World.Play(.1);
        Assert.True(game.Visible);
        if (minimized)
        {
            resort.World.Pause(true);
            resort.World.Pause(false);
        }
        else
            resort.World.Input.Press(Key.Back);
        // Later 40 seconds are enough to lose, so a game still undecided after these 60 shows that
        // its time stood still.
        resort.World.Play(60);
        Assert.Equal((true, null), (game.Visible, game.IsWon));
        resort.Press("Minigame_Play");
        resort.World.Play(40);
        Assert.False(game.IsWon);

        // He has played all the same, and the next press of the key is enough.
        Assert.Equal(1, Json_Event_Christmas_Quest.instance.Rows[3].Count);
        resort.World.Input.Press(Key.Back);
        resort.World.Play(1);
        Assert.False(game.Visible);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Who_looks_away_before_the_first_ball_is_counted_in_again(bool asksForHelp)
    {
        var game = Begin();
        if (asksForHelp)
            resort.World.Input.Tap(game.Below<RoundButton>().Single().Middle);
        else
            resort.World.Input.Press(Key.Back);
        resort.World.Play(60);
        resort.Press("Minigame_Play");
        // A ball is in front already, but its button stays locked until the count is over; three
        // seconds later it must answer.
        Assert.False(Right(game)!.Enabled);
        resort.World.Play(3);
        Assert.True(Right(game)!.Enabled);
    }

    [Fact]
    public void What_one_errand_pays_counts_for_the_next_before_ones_eyes()
    {
        var rows = Json_Event_Christmas_Quest.instance.Rows;
        (rows[0].Count, rows[4].Count) = (rows[0].Max_Count, rows[4].Max_Count - 10);
        var errands = UIManager.Open<UI_Popup_Errands>("UI-Popup_Chrismas_Quest")!;
        resort.World.Play(1);
        // Rows on the screen are matched to the table by position: button 0 pays errand 0, and
        // that pay has to cover the ten that errand 4 lacks, with the screen left open.
        var buttons = errands.Below<ErrandRow>().Select(row => row.Below<SoapButton>().Single()).ToArray();
        Assert.False(buttons[4].Showing);
        buttons[0].Tap!();
        resort.World.Play(5);
        Assert.Equal((false, true), (buttons[0].Showing, buttons[4].Showing));
    }

    [Fact]
    public void The_clock_stands_still_while_nobody_sees_the_hill()
    {
        var game = Begin();
        resort.World.Play(5);
        // The time left is found as the first label whose whole text is a number.
        string Left() => game.Below<Label>().First(label => int.TryParse(label.Text, out _)).Text;
        game.Below<CloseButton>().Single().Tap!();
        resort.World.Play(1);
        string left = Left();
        resort.World.Play(60);
        resort.World.Pause(true);
        // Two kinds of absence are tried: a minute that the world plays through behind the
        // question, and 100 seconds that pass on the clock while the world is paused.
        resort.Clock.Now += TimeSpan.FromSeconds(100);
        resort.World.Pause(false);
        Assert.Equal((left, null), (Left(), game.IsWon));

        // Who gives up gets nothing, and the sock is gone.
        double boxes = Money.Chrismasball.Owned;
        resort.Press("Snowball_Leave");
        Assert.False(game.Visible);
        Assert.Equal((boxes, 0), (Money.Chrismasball.Owned, Socks.Count));
    }
}
