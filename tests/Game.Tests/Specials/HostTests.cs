/*
 * Plays the games of the special guests from their arrival to their farewell, as a player would.
 * Come sends a host, and Until lets time pass and taps what Answer picks, until a condition holds.
 * Answer in turn asks Aims when a dart is to be thrown, so a test can choose whether to win or
 * lose. World and Game are looked up through the field resort at each use, because one ending
 * replaces it by a newly started one.
 */
using Mewbay.Engine;
using Mewbay.Game;
using Xunit;

namespace Mewbay.Tests;

/// <summary>Special guests who play for a prize.</summary>
public class HostTests
{
    Resort resort = new Resort().Open(bare: true);

    World World => resort.World;
    Minigame? Game => World.Screens.Visible.OfType<Minigame>().FirstOrDefault();
    static SpecialGuestManager Special => SpecialGuestManager.instance;

    /// <summary>
    /// All kinds of money together, so a prize counts whichever kind it is paid in.
    /// </summary>
    static double Wealth => Money.All.Sum(kind => kind.Owned);

    /// <summary>Nobody else comes, and he has told his story before.</summary>
    Host Come(string name)
    {
        // Brings the honor to 160 whatever it was: with 20 owned, 140 are added. Come is called
        // many times in one test, and prizes may have changed it.
        Money.Honor.Get(160 - Money.Honor.Owned);
        var host = Special.All.OfType<Host>().First(guest => guest.GetType().Name == "Guest_Special_" + name);
        foreach (var row in Json_Guest.instance.Rows)
            row.Guest_Open = row == host.Row ? 1 : 0;
        Json_Special_Story.instance.Complete_Story(host.Story);
        Assert.True(Special.Send(host));
        return host;
    }

    /// <summary>The player listens, agrees to whatever he is offered, and plays as well or badly as is wished.</summary>
    void Until(Func<bool> done, string what, bool wins = true)
    {
        // At most 6000 steps of .05, five minutes of play.
        for (int i = 0; i < 6000; i++)
        {
            if (done())
                return;
            // No answer means waiting: time passes without a tap. A host is tapped at a point
            // given in his own measures, other nodes in their middle.
            if (Answer(wins) is { } node)
                World.Input.Tap(node is Host ? node.ToScreen(new(75, 100)) : node.Middle);
            World.Play(.05);
        }
        Assert.Fail($"he never {what}");
    }

    Node? Answer(bool wins)
    {
        // The guide's skip button goes before all else. After it comes the last button of the
        // frontmost screen, taken as the one that agrees.
        if (World.Screens.Front.Below<SoapButton>().FirstOrDefault(b => b.Showing && b.Label.Text == Texts.Get("Tutorial_Skip")) is { } skip)
            return skip;
        var button = World.Screens.Visible.LastOrDefault()?.Below<SoapButton>().LastOrDefault();
        // During a game the button must be enabled, and a dart is held back until the board stands
        // right. The host himself is tapped only when no screen offers a button.
        if (Game is { } game)
            return button is { Enabled: true } && (button.Label.Text != Texts.Get("Minigame_Dart_Throw") || Aims(game, wins)) ? button : null;
        return button ?? (Node?)Special.All.OfType<Host>().FirstOrDefault(host => host.Solid);
    }

    /// <summary>The dart needs a moment, and the board moves on meanwhile.</summary>
    static bool Aims(Minigame game, bool wins)
    {
        // The windows lie left of 0 to allow for that movement: from -75 to -15 the dart hits,
        // from -300 to -200 it is sure to miss.
        float x = game.Below<Sprite>().First(sprite => sprite.Picture == "darts/board").X;
        return wins ? x is > -75 and < -15 : x is > -300 and < -200;
    }

    [Theory]
    [InlineData("Albatross")]
    [InlineData("Pumpkin")]
    public void A_prize_is_paid_once_whatever_happens_after_the_game(string name)
    {
        // The ways in which a won game can end: by its button, by the cross, by the back key, with
        // all screens hidden, after a long pause, or by a new start from the saved files.
        Action[] endings =
        [
            () => resort.Press("Button_Ok"),
            () => World.Input.Tap(Game!.Below<CloseButton>().First().Middle),
            () => World.Input.Press(Key.Back),
            () => World.Screens.HideAll(),
            () =>
            {
                World.Pause(true);
                // The clock jumps while the game is paused; Open then plays on until the resort is
                // open again.
                resort.Clock.Now += TimeSpan.FromMinutes(11);
                World.Pause(false);
                resort.Open();
            },
            () => resort = new Resort(resort.Files, now: resort.Clock.Now).Open(),
        ];
        foreach (var (number, ending) in endings.Index())
        {
            double before = 0;
            // The dice may be against us.
            for (int games = 0; games < 50 && Game is not { IsWon: true }; games++)
            {
                if (!Special.All.Any(guest => guest.On))
                    Come(name);
                // Taken before each game, so that earlier rounds don't count towards this prize.
                before = Wealth;
                Until(() => Game is { IsWon: not null } || !Special.All.Any(guest => guest.On), "played");
                if (Game is { IsWon: false })
                    Until(() => Game == null, "spoke");
            }
            World.Play(1);
            // Read before the ending takes the screen away. From "+ 30" the last line below takes
            // "30".
            var prize = Game!.Below<Label>().Select(label => label.Text).Last(text => text.StartsWith("+ "));
            ending();
            World.Play(3);
            World.Screens.HideAll();
            World.Play(3);
            // Equal, not at least: a prize paid twice fails as much as one that is lost. The
            // number is compared with itself to show in a failure which ending it was.
            Assert.Equal((number, double.Parse(prize[2..])), (number, Wealth - before));
            Until(() => !Special.All.Any(guest => guest.On), "left");
            Assert.Equal((0, false), (Special.SpecialGuest_Count, GameManager.instance.isStory));
        }
    }

    /// <summary>
    /// A plus is a hit and a minus a miss. "++" and "--" are decided after two throws, the others
    /// need the third.
    /// </summary>
    [Theory]
    [InlineData("++", true)]
    [InlineData("+-+", true)]
    [InlineData("-+-", false)]
    [InlineData("--", false)]
    public void Two_darts_of_three_decide_and_those_on_the_board_stay_there(string throws, bool won)
    {
        Come("Albatross");
        Until(() => Game != null, "agreed");
        // No dart sticks in the board yet, so the one found is the one to be thrown.
        Until(() => Board.Parent!.Below<Sprite>().Any(dart => dart.Picture == "darts/dart"), "began");
        var button = Game!.Below<SoapButton>().First(b => b.Label.Text == Texts.Get("Minigame_Dart_Throw"));
        int stuck = 0;
        foreach (char hit in throws)
        {
            Assert.Null(Game.IsWon);
            // The button goes off when the dart is thrown.
            Until(() => !button.Enabled, "threw", wins: hit == '+');
            World.Play(.5);
            stuck += hit == '+' ? 1 : 0;
            // A dart that hits becomes a child of the board and moves with it; one that misses is
            // not counted there.
            Assert.Equal(stuck, Board.Below<Sprite>().Count(dart => dart.Picture == "darts/dart"));
            World.Play(1.5);
        }
        Assert.Equal(won, Game.IsWon);
    }

    Sprite Board => Game!.Below<Sprite>().First(sprite => sprite.Picture == "darts/board");

    [Fact]
    public void Who_loses_may_try_once_more_for_an_ad_and_then_the_captain_goes()
    {
        var ads = (InstantAds)World.Platform.Ads;
        var captain = Come("Albatross");
        Until(() => Game?.IsWon == false, "won", wins: false);
        // An ad that is closed early earns no second game, but the offer stays open and the
        // captain waits, so it can be tried again.
        ads.End = AdEnd.Closed;
        Until(() => World.Screens.Visible is [UI_SpecialGuest { Name: "UI-Popup_Special_AlbatrossToAD" }], "offered it again");
        World.Play(1);
        resort.Press("AD_Button_01");
        Assert.True(captain.Present && World.Screens.Visible is [UI_SpecialGuest]);
        ads.End = AdEnd.Rewarded;
        Until(() => Game is { IsWon: null }, "played again");
        // The defeat is not reported while the second chance is open, only after that is lost too.
        Assert.Equal(0, Json_Report.instance[Report.AlbatrossLost].Report_Get);
        Until(() => Game?.IsWon == false, "won again", wins: false);
        Until(() => captain.Leaving, "left");
        Assert.Empty(World.Screens.Visible);
        Assert.Equal(1, Json_Report.instance[Report.AlbatrossLost].Report_Get);
    }

    [Fact]
    public void Dice_show_what_they_have_rolled_and_every_number_as_often()
    {
        var dice = Enumerable.Range(0, 600).Select(_ => World.Screens.Front.Add(new Die("die/", default, new(100, 0)))).ToList();
        // Roll decides the number and Run shows the rolling; two seconds later each die must lie
        // straight with the picture of its number.
        dice.ForEach(die => die.Run(die.Roll()));
        World.Play(2);
        Assert.All(dice, die => Assert.Equal(($"die/{die.Number}", 0f), (die.Picture, die.Turn)));
        Assert.Equal([1, 2, 3, 4, 5, 6], dice.Select(die => die.Number).Distinct().Order());
        // With 600 dice each face is expected 100 times, and 35 more or less are allowed for
        // chance. A face that never came would be missing from this count, which is why the line
        // before asks for all six.
        Assert.All(dice.CountBy(die => die.Number), face => Assert.InRange(face.Value, 65, 135));
    }
}
