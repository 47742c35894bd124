/*
 * Takes nearly every kind of special guest through each way a visit can end and checks that
 * nothing stays behind. For each ending, Prepare sets up tables and guests, the theory sends the
 * guest and waits until he can be tapped, and End brings the visit to its close, mostly by calling
 * Answer again and again. The endings follow one another on one resort, so leftovers of one show
 * up in the next. End replaces the resort when the game is killed, and a guest fetched before that
 * belongs to the old one.
 */
using Mewbay.Engine;
using Mewbay.Game;
using Xunit;

namespace Mewbay.Tests;

public class VisitTests
{
    /// <summary>What the player does about a visit, or what happens to him meanwhile.</summary>
    public enum Ending
    {
        SaysNo,
        PressesBack,
        LeavesAdEarly,
        Minimises,
        HearsAnotherStory,
        ComesBackLate,
        Killed,
        SaysYes,
    }

    Resort resort = new Resort().Open(bare: true);

    World World => resort.World;
    static SpecialGuestManager Special => SpecialGuestManager.instance;

    /// <summary>Only he comes, two guests lie on tables, and one table is free.</summary>
    SpecialGuest Prepare(string name)
    {
        var guest = Special.All.First(g => g.GetType().Name == name);
        // The whole condition comes before the question mark: ordinary guests are open, and of the
        // special ones only the one with this number.
        foreach (var row in Json_Guest.instance.Rows)
            row.Guest_Open = !row.IsSpecial || row.Guest_Sprite_Num == guest.Number ? 1 : 0;
        Served.Furnish(tables: 3);
        WaitingManager.instance.SendHome();
        // Emptied first, so that exactly the two spawned below lie down and the third table stays
        // free.
        foreach (var table in MassageManager.instance.List_Massage.Take(3))
            table.Cancle();
        GameManager.instance.Spawn_Guest(0);
        GameManager.instance.Spawn_Guest(0);
        World.Play(12);
        return guest;
    }

    /// <summary>The tenor's partner comes and goes with him, and Muffler to the dock.</summary>
    public static TheoryData<string> Names =>
        [
            .. typeof(SpecialGuest)
                .Assembly.GetTypes()
                .Where(type => type is { IsAbstract: false } && type.IsSubclassOf(typeof(SpecialGuest)))
                .Except([typeof(Guest_Special_Songbird), typeof(Guest_Special_Muffler)])
                .Select(type => type.Name),
        ];

    /// <summary>
    /// The names come from the assembly by reflection, so a new subclass of SpecialGuest is tested
    /// without being listed here.
    /// </summary>
    [Theory]
    [MemberData(nameof(Names))]
    public void However_a_visit_ends_nothing_is_left_of_it_and_he_can_come_again(string name)
    {
        foreach (var ending in Enum.GetValues<Ending>())
        {
            var guest = Prepare(name);
            // He may have come by himself while Prepare let time pass; then there is no need to
            // send him.
            Assert.True(guest.On || Special.Send(guest), $"can't come again before {ending}");
            Assert.False(Special.Send(guest));
            Assert.Equal(guest.HoldsPlace ? 1 : 0, Places(guest));
            // MakeRoom returns true in any case, so its negation never ends the wait. It is called
            // only to free a table at each step.
            Until(() => guest.Solid || !MakeRoom(), "arrives");
            End(guest, ending);
            // After Killed the old guest equals nobody in the new resort, so this counts whoever
            // holds a place there except the bird.
            Assert.Equal(0, Places(guest));
            Assert.All(MassageManager.instance.List_Massage, table => Assert.Null(table.Sleeper));
            // The line may hold only ordinary guests who still wait; a special guest forgotten in
            // it would make the count too high.
            Assert.Equal(Pooling_Guest.instance.List_Guest.Count(g => g is { On: true, GS: Guest_State.Waiting }), WaitingManager.instance.Count);
            Assert.False(GameManager.instance.isStory || NightManager.instance.isDark);
            Assert.Empty(World.Screens.Visible.OfType<UI_SpecialGuest>());
            Assert.NotEqual("music/01", ((Silence)World.Platform.Sound).Asked.FindLast(sound => sound.StartsWith("music/")));
        }
    }

    /// <summary>Those that are held. The bird also comes by himself.</summary>
    static int Places(SpecialGuest guest) => Special.All.Count(other => other.HoldsPlace && (other == guest || other is not Guest_Special_HumanBird));

    /// <summary>Whoever waits in the line shall have his turn.</summary>
    static bool MakeRoom()
    {
        var tables = MassageManager.instance.List_Massage;
        // Nothing is cleared when a table is empty or a special guest already lies on one.
        if (!tables.Any(table => table.isEmpty || table.Sleeper != null))
            tables[0].Cancle();
        return true;
    }

    void End(SpecialGuest guest, Ending ending)
    {
        var ads = (InstantAds)World.Platform.Ads;
        // Set before any offer is answered, since it decides how an ad ends once he says yes.
        ads.End = ending == Ending.LeavesAdEarly ? AdEnd.Closed : AdEnd.Rewarded;
        switch (ending)
        {
            case Ending.ComesBackLate:
                World.Pause(true);
                // Eleven minutes pass while the game is paused, and the visit must be over without
                // any answer.
                resort.Clock.Now += TimeSpan.FromMinutes(11);
                World.Pause(false);
                resort.Open();
                return;
            case Ending.Killed:
                resort = new Resort(resort.Files, now: resort.Clock.Now).Open();
                return;
            case Ending.HearsAnotherStory:
                Special.Show_SpecialStory(StoryId.Reindeer);
                // Only pests can be hit; for others the cast gives null and the call is skipped.
                for (int i = 0; i < 5; i++)
                    (guest as Pest)?.Polibear_Attack();
                World.Play(2);
                break;
        }
        // Counts rounds, whether or not one of them taps anything. Minimising happens in rounds 3,
        // 10, 17 and so on.
        int taps = 0;
        Until(
            () =>
            {
                if (ending == Ending.Minimises && taps % 7 == 3)
                {
                    World.Pause(true);
                    World.Pause(false);
                }
                // The cricket stays until the morning, and the bear as long as there may be somebody to hunt.
                if (guest is Guest_Special_Cricket && taps == 12)
                    Hour(8);
                // The cricket is left alone until he can be tapped; with others each round
                // answers.
                if (guest is { Solid: true } or not Guest_Special_Cricket)
                    Answer(guest, ending, taps);
                taps++;
                // A bear who was told yes gives up his place and goes on hunting, which counts as
                // the end here.
                return !guest.On || ending == Ending.SaysYes && guest is Guest_Special_Polibear { HoldsPlace: false };
            },
            $"leaves: {ending}"
        );
        // Copied first, because hiding a page changes the list being walked through.
        foreach (var page in World.Screens.Visible.ToArray())
            page.Hide();
        Hour(12);
        World.Play(1);
        // The page of a new guest comes when the player pauses.
        World.Screens.HideAll();
    }

    void Hour(int hour)
    {
        resort.Clock.Now = resort.Clock.Now.Date.AddHours(hour);
        TimeManager.instance.GetServerTime(TimeType.DayChange);
    }

    /// <summary>Skips stories, taps whoever can be tapped, and answers offers.</summary>
    void Answer(SpecialGuest guest, Ending ending, int taps)
    {
        if (World.Screens.Front.Below<SoapButton>().FirstOrDefault(b => b.Showing && b.Label.Text == Texts.Get("Tutorial_Skip")) is { } skip)
            World.Input.Tap(skip.Middle);
        else if (World.Screens.Visible.OfType<UI_SpecialGuest>().LastOrDefault() is { } offer)
        {
            // With LeavesAdEarly the even rounds accept and the odd ones refuse, so an ad closed
            // early is followed by a no that can end the visit.
            bool yes = ending == Ending.SaysYes || ending == Ending.LeavesAdEarly && taps % 2 == 0;
            // Presses Back except in rounds 0, 30, 60 and so on, which refuse by the button.
            if (ending == Ending.PressesBack && taps % 30 != 0)
                World.Input.Press(Key.Back);
            else
                World.Input.Tap(offer.Below<SoapButton>().ElementAt(yes ? 1 : 0).Middle);
        }
        else if (World.Screens.AnyVisible)
            World.Screens.HideAll();
        else if (guest.Solid)
            World.Input.Tap(guest.ToScreen(new(75, guest.Clip == "Lie" ? 170 : 100)));
    }

    void Until(Func<bool> done, string what)
    {
        // Asks before it plays, so a condition that already holds costs no time. The limit is 1500
        // steps of .15 s, 225 seconds in the world.
        for (int i = 0; i < 1500; i++)
        {
            if (done())
                return;
            World.Play(.15);
        }
        Assert.Fail($"he never {what}");
    }
}
