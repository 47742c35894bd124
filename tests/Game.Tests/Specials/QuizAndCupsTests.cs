/*
 * Plays whole visits of two special guests, the Spacerabbit and the Duke, and checks what is paid
 * and what remains afterwards. The first theory sends the guest once per course; Play then steps
 * the world and answers whichever screen is shown, and hands a minigame to Finish, which reads the
 * right answer off the pictures. All courses run on one shared resort, which Play replaces when
 * the game is killed, so the world has to be read through the property and not kept in a variable.
 * The second theory only moves the clock and asks whether the Duke is in the lot that day.
 */
using System.Numerics;
using Mewbay.Engine;
using Mewbay.Game;
using Xunit;

namespace Mewbay.Tests;

public class QuizAndCupsTests
{
    /// <summary>How a visit goes, from the first offer on.</summary>
    public enum Course
    {
        SaysNo,
        WalksOut,
        Wins,
        WinsAndIsKilled,
        LosesAndSaysNo,
        LosesAndWins,
        LosesTwice,
    }

    /// <summary>
    /// Not readonly, because Play puts a new resort here for WinsAndIsKilled.
    /// </summary>
    Resort resort = new Resort(now: new DateTime(2027, 10, 30, 12, 0, 0)).Open(bare: true);

    World World => resort.World;
    static SpecialGuestManager Special => SpecialGuestManager.instance;

    [Theory]
    [InlineData("Spacerabbit")]
    [InlineData("Duke")]
    public void However_a_game_ends_its_prize_is_paid_once_and_he_goes_and_can_come_again(string name)
    {
        Money.Honor.Get(12.9 - Money.Honor.Owned);
        foreach (var course in Enum.GetValues<Course>())
        {
            // Looked up anew for each course, since the resort may have been replaced and the
            // guest with it. The check on HoldsPlace below finds him by Number for the same
            // reason.
            var guest = Special.All.First(g => g.GetType().Name == "Guest_Special_" + name);
            (guest.Row.Guest_Open, guest.Row.Guest_Get) = (1, 0);
            Assert.True(Special.Send(guest), $"can't come again before {course}");
            var (prize, amount) = name == "Duke" ? (Money.Bingo, 5) : (Money.Apple, 240);
            double before = prize.Owned;
            Play(guest, course);
            bool won = course is Course.Wins or Course.WinsAndIsKilled or Course.LosesAndWins;
            // The course stands in both tuples only so that a failure names it.
            Assert.Equal((course, won ? amount : 0), (course, prize.Owned - before));
            Assert.Equal((false, false), (Special.All.First(g => g.Number == guest.Number).HoldsPlace, GameManager.instance.isStory));
            Assert.DoesNotContain(World.Screens.Visible, screen => screen is Minigame or UI_SpecialGuest);
            // Whoever wouldn't play with the rabbit doesn't know him.
            if (course != Course.WinsAndIsKilled)
                Assert.Equal(name == "Duke" || course is not (Course.SaysNo or Course.WalksOut), guest.Row.Guest_Get == 1);
            World.Screens.HideAll();
        }
    }

    void Play(SpecialGuest guest, Course course)
    {
        // Games finished so far. LosesAndSaysNo accepts at 0 and refuses at 1; LosesAndWins loses
        // at 0 and wins at 1.
        int games = 0;
        // The limit keeps a stuck visit from hanging the test; the assertion after the loop then
        // reports the course.
        for (int i = 0; i < 3000 && guest.On; i++)
        {
            World.Play(.1);
            var shown = World.Screens.Visible.LastOrDefault();
            if (World.Screens.Front.Below<SoapButton>().FirstOrDefault(b => b.Showing && b.Label.Text == Texts.Get("Tutorial_Skip")) is { } skip)
                World.Input.Tap(skip.Middle);
            else if (shown is UI_SpecialGuest offer)
            {
                World.Play(3);
                bool no = course == Course.SaysNo || course == Course.LosesAndSaysNo && games == 1;
                // Button 0 refuses and button 1 accepts.
                World.Input.Tap(offer.Below<SoapButton>().ElementAt(no ? 0 : 1).Middle);
            }
            else if (shown is Minigame game)
            {
                if (course == Course.WalksOut)
                {
                    World.Play(2);
                    game.Hide();
                    continue;
                }
                bool wins = course is Course.Wins or Course.WinsAndIsKilled || course == Course.LosesAndWins && games == 1;
                // The increment comes after wins is worked out, and again gets the count from
                // before it: false for the first game, true for the second.
                Finish(game, wins, again: games++ > 0);
                if (course == Course.WinsAndIsKilled)
                {
                    // Same files and same time, as after a restart. Returning here skips the check
                    // on guest.On, because that guest belongs to the resort just given up.
                    resort = new Resort(resort.Files, now: resort.Clock.Now).Open(bare: true);
                    return;
                }
                resort.Press("Button_Ok");
            }
            else if (shown != null)
                World.Screens.HideAll();
            else if (guest.Solid)
                World.Input.Tap(guest.ToScreen(new(75, 100)));
        }
        Assert.False(guest.On, $"he never leaves: {course}");
        World.Play(2);
    }

    /// <summary>Plays as one does who watches closely, and loses on purpose.</summary>
    void Finish(Minigame game, bool wins, bool again)
    {
        World.Play(.5);
        var start = game.Below<SoapButton>().FirstOrDefault(b => b.Label.Text == Texts.Get("Minigame_Play"));
        // Whoever comes back from an ad isn't surprised by the game.
        Assert.True(start != null || !again);
        if (start != null)
            World.Input.Tap(start.Middle);
        // Once a cup is found it is kept as an object, so it is still known after the cups have
        // changed places.
        Button? right = null;
        string field = "";
        for (int i = 0; i < 400 && game.IsWon == null; i++)
        {
            World.Play(.05);
            var things = game.Below<Button>().Where(b => b.Below<Sprite>().Any(s => s.Picture == "cups/cup" || s.Picture.StartsWith("carrots/"))).ToList();
            // With nothing to choose from yet, the last carrot picture seen is remembered, even
            // after it disappears. When buttons come, a remembered picture means the quiz, and the
            // button with that picture is right. Without one it is the cups: while they all hang
            // more than 100 above the light (a smaller Y is higher), the nearest one is right.
            if (things.Count == 0)
                field = game.Below<Sprite>().FirstOrDefault(s => s.Picture.StartsWith("carrots/"))?.Picture ?? field;
            else if (field != "")
                right = things.Find(b => b.Below<Sprite>().First().Picture == field);
            else if (right == null && game.Below<Sprite>().First(s => s.Picture == "cups/light") is var light && things.All(cup => cup.Middle.Y < light.Middle.Y - 100))
                right = things.MinBy(cup => Vector2.Distance(cup.Middle, light.Middle));
            // Taps wait until each button is enabled. To lose, the first button that isn't the
            // right one is taken.
            if (right != null && things.All(thing => thing.Enabled))
                World.Input.Tap((wins ? right : things.First(thing => thing != right)).Middle);
        }
        // IsWon is still null if 400 steps of .05 s weren't enough, and that fails here too.
        Assert.Equal(wins, game.IsWon);
        World.Play(1);
    }

    [Theory]
    [InlineData("2027-10-20", false)]
    [InlineData("2027-10-21", true)]
    [InlineData("2031-11-21", true)]
    [InlineData("2031-11-22", false)]
    public void The_Duke_comes_every_year_when_October_ends(string day, bool comes)
    {
        // The four days fix both ends: 20 October is out, 21 October in, 21 November still in, 22
        // November out, whatever the year.
        resort.Clock.Now = DateTime.Parse(day).AddHours(12);
        Assert.Equal(comes, Special.Get<Guest_Special_Duke>().ByLot);
    }
}
