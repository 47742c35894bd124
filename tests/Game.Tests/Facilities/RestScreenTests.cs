/*
 * Plays the resting of staff in a whole running resort: the rest window, the cushions, the yawns
 * after work and what is left of a sleep after a restart. A test usually furnishes the resort,
 * writes tiredness or work straight into a roster row, then lets RestManager, StaffRest or a
 * tapped button act on it. Windows and timers only move while the world plays, so time is played
 * before a window is read or pressed. Rows and managers are reached through static instances,
 * which the tests and the running game share. Tests about a restart open a second Resort over the
 * files of the first.
 */
using Mewbay.Engine;
using Mewbay.Game;
using Xunit;

namespace Mewbay.Tests;

public class RestScreenTests
{
    /// <summary>
    /// Xunit builds the class anew for each case, so every case begins with a resort of its own
    /// that is already open before a static instance is asked for.
    /// </summary>
    readonly Resort resort = new Resort().Open();

    /// <summary>
    /// Looked up at each use instead of kept, so it follows the current instance, also once a
    /// second Resort has been opened.
    /// </summary>
    static Data_Staff_Massage Masseur => Json_Staff_Massage.instance.Rows[0];

    static IReadOnlyList<Data_Rest_Cushion> Cushions => RestManager.instance.List_Cushions;

    /// <summary>Opens the list for the first cushion; something happens; then the first in the list is sent to rest.</summary>
    string Choose(int cushions, Action meanwhile)
    {
        Served.Furnish(masseurs: 2);
        // Tired enough to be sent to rest, so a refusal can only come from what happens meanwhile.
        Masseur.tired = 5;
        Served.Cushions(cushions);
        // The window opens before meanwhile runs. The list therefore shows him as he was, and the
        // tap has to be judged by how things stand now.
        UIManager.Open<UI_Staff_Rest>().Set_Cushion(Cushions[0]);
        resort.World.Play(1);
        meanwhile();
        // Taps the first button of the list in the topmost window, through the screen as a player
        // would.
        resort.World.Input.Tap(resort.World.Screens.Visible[^1].Below<ListView>().First().Below<SoapButton>().First().Middle);
        resort.World.Play(.5);
        return resort.Toast;
    }

    /// <summary>
    /// Each case breaks one condition only: the first has him at work but still tired, the second
    /// has him free but not tired at all.
    /// </summary>
    [Theory]
    [InlineData(1, 5, "Popup_Rest_Message_01")]
    [InlineData(0, 0, "Popup_Rest_Message_03")]
    public void Who_is_at_work_or_wide_awake_stays_up(int work, double tired, string told)
    {
        Assert.Equal(Texts.Get(told), Choose(1, () => (Masseur.work, Masseur.tired) = (work, tired)));
        // A refusal changes nothing: his work stays what it was set to, and the cushion stays
        // free.
        Assert.Equal((work, true), (Masseur.work, Cushions[0].isEmpty));
    }

    /// <summary>Somebody else lay down while the list was open.</summary>
    [Theory]
    [InlineData(1, 0)]
    [InlineData(2, 2)]
    public void Nobody_is_sent_to_a_cushion_that_is_taken(int cushions, int work)
    {
        // The first number is the kind of staff, the second the place in its roster: the second
        // masseur takes the first free cushion, which is the one the window was opened for.
        string toast = Choose(cushions, () => RestManager.instance.Rest(0, 1));
        Assert.Same(Json_Staff_Massage.instance.Rows[1], Cushions[0].Staff);
        // With a second cushion he is sent there instead and sleeps, which is work 2; with only
        // one he stays at 0.
        Assert.Equal(work, Masseur.work);
        // Compares two truths, so the message has to appear with one cushion and has to stay away
        // with two.
        Assert.Equal(cushions == 1, toast == Texts.Get("Popup_Rest_Message_02"));
    }

    /// <summary>A save may say that somebody sleeps who has no cushion.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void After_a_start_only_who_lies_on_a_cushion_sleeps_on(int position)
    {
        Served.Cushions(1);
        var kind = StaffKind.Of(position);
        for (int place = 0; place < 2; place++)
            kind.Roster[place].Begin(place, 0, place);
        // Only the one in place 0 gets a cushion. The other is merely written down as asleep, with
        // 500 seconds to go, and saved like that.
        RestManager.instance.Rest(position, 0);
        (kind.Roster[1].work, kind.Roster[1].time) = (2, 500);
        kind.Save();
        // Read before closing, as the time left is compared with it after the restart.
        double left = Json_Rest_Cushion.instance.Rows[0].Cushion_time;
        resort.World.Close();
        new Resort(resort.Files).Open().World.Play(1);
        Assert.Equal((true, false, 0), (kind.Roster[0].Sleeps, kind.Roster[1].Sleeps, kind.Roster[1].time));
        // A second has been played since, so a little less may be left, but not more than before.
        Assert.InRange(kind.Roster[0].time, left - 10, left);
    }

    [Fact]
    public void Who_sleeps_stands_below_the_others_with_the_time_that_is_left()
    {
        Served.Furnish(masseurs: 3);
        Served.Cushions(2);
        // The first sleeps and is as tired as can be, the second is hardly tired, the third works.
        // Sorting by tiredness alone, worst first, would put the sleeper on top.
        var roster = Json_Staff_Massage.instance.Rows;
        (roster[0].tired, roster[1].tired) = (roster[0].hp, 1);
        RestManager.instance.Rest(0, 0);
        // 3700 seconds are 1 hour, 1 minute and 40 seconds. The second that is played doesn't
        // change the minute, and the seconds aren't shown.
        roster[0].time = Json_Rest_Cushion.instance.Rows[0].Cushion_time = 3700;
        roster[2].work = 1;
        UIManager.Open<UI_Staff_Rest>().Set_Cushion(Cushions[1]);
        resort.World.Play(1);
        var texts = resort.World.Screens.Visible[^1].Below<ListView>().First().Below<Label>().Select(l => l.Text).ToList();
        string Name(int place) => Texts.Get(roster[place].Book().Name);
        Assert.True(texts.IndexOf(Name(1)) < texts.IndexOf(Name(0)));
        // Who is at work isn't in the list at all.
        Assert.DoesNotContain(Name(2), texts);
        Assert.EndsWith(" 1h 1m", texts[^1]);
    }

    [Fact]
    public void Who_dozes_off_is_missed_and_a_guest_who_waits_asks_for_him()
    {
        // Marked as had already, since exactly one window may be visible further down.
        Json_Report.instance.Rows.ForEach(report => report.Report_Get = 1);
        Served.Furnish();
        Served.Cushions(1);
        var guest = Served.Guest(resort);
        Masseur.tired = Masseur.hp;
        // At full tiredness he goes to the free cushion by himself, and the toast names him and
        // how long he will sleep.
        StaffRest.AfterWork(Masseur);
        Assert.Equal(Texts.Get("Staff_Dozes", Texts.Get(Masseur.Book().Name), Duration.Text(Masseur.time)), resort.Toast);

        // One who hasn't learned yet where they sleep is shown it.
        foreach (var (learned, room) in new[] { (1, RoomNumber.Massage), (0, RoomNumber.Rest) })
        {
            // With the lesson learned the view stays in the massage room; without it, the same
            // request leads to the rest room.
            Json_Tutorial_New.instance.Tutorial_Rest_Complete.ForEach(line => line.Tutorial_Get = learned);
            guest.ReceiveService();
            resort.World.Play(1);
            Assert.Equal(room, ScreenControl.instance.Room_Num);
            var question = Assert.IsType<UI_Popup_Employee_Staff_NotEnough>(Assert.Single(resort.World.Screens.Visible));
            Assert.Contains(question.Below<Label>(), label => label.Text == Texts.Get(Masseur.Book().Name));
            // Cleared for the next round, which again expects a single window.
            resort.World.Screens.HideAll();
        }
    }

    /// <summary>Or listening, waking and laying down again would bring Honor without end.</summary>
    [Fact]
    public void Who_was_woken_has_a_new_dream_to_tell_only_when_he_has_slept_his_fill()
    {
        Served.Furnish();
        Served.Cushions(1);
        // Lays him down once more and tells whether the cushion has something to say. It needs a
        // free cushion, so he has to be awake before each call.
        bool Tells()
        {
            Masseur.tired = 5;
            RestManager.instance.Rest(0, 0);
            return Cushions[0].Speech.On;
        }
        Assert.True(Tells());
        // Woken early: the next sleep brings no dream.
        Cushions[0].Rest_Cancle();
        Assert.False(Tells());
        Cushions[0].Timer.Begin(3600);
        // Half of the 3600 seconds isn't his fill, so there is still nothing to hear.
        resort.World.Play(1800);
        Assert.False(Cushions[0].Speech.On);
        // Brings the sleep to its end, and the half second after it lets him get up before he is
        // laid down again.
        Cushions[0].Rest_Decrease();
        resort.World.Play(.5);
        Assert.True(Tells());
    }

    [Fact]
    public void Who_can_still_go_on_leaves_the_cushion_to_others()
    {
        Served.Furnish();
        Served.Cushions(1);
        // One point short of the limit at which he lies down by himself.
        Masseur.tired = Masseur.hp - 1;
        StaffRest.AfterWork(Masseur);
        Assert.Equal((0, true), (Masseur.work, Cushions[0].isEmpty));
    }

    /// <summary>A fifth of a percent a minute, until he is half as tired as one can be.</summary>
    [Theory]
    [InlineData(0, 1)]
    [InlineData(100, .8)]
    [InlineData(600, .5)]
    public void Whoever_is_worn_out_recovers_a_little_while_nobody_plays(int minutes, double tired)
    {
        // 100 minutes at a fifth of a percent give back 20 percent, which leaves .8. 600 minutes
        // would give back 120, but recovery stops at .5.
        Served.Furnish();
        Masseur.tired = Masseur.hp;
        resort.World.Pause(true);
        resort.Clock.Now += TimeSpan.FromMinutes(minutes);
        // The second resort knows only the files and the later clock, so the recovery has to be
        // worked out when it opens.
        new Resort(resort.Files, now: resort.Clock.Now).Open();
        Assert.Equal(tired, Masseur.tired / Masseur.hp, .01);
    }

    /// <summary>One decision after each massage: the free cushion, or now and then an offer to wake him up.</summary>
    [Theory]
    [InlineData(1, false, false)]
    [InlineData(0, false, true)]
    [InlineData(0, true, false)]
    public void An_ad_is_offered_only_to_who_finds_no_cushion_and_over_no_other_window(int free, bool reading, bool offered)
    {
        Served.Furnish(masseurs: 2);
        // One more than shall be free, as the second masseur takes the first cushion before the
        // decisions begin.
        Served.Cushions(free + 1);
        resort.World.Play(3);
        RestManager.instance.Rest(0, 1);
        if (reading)
            UIManager.instance.UI_Menu_Open();
        bool seen = false;
        // The offer is a matter of chance, so up to 100 decisions are made. Where none is
        // expected, all of them have to pass without one.
        for (int i = 0; i < 100 && !seen; i++)
        {
            (Masseur.tired, Masseur.work) = (Masseur.hp, 0);
            StaffRest.AfterWork(Masseur);
            seen = resort.World.Screens.Visible.OfType<UI_Popup_AD_Rest_OneStaff>().Any();
            // Having found the free cushion, he is woken so that the next round can decide again.
            // It is the second one, since the first is taken.
            if (Masseur.work == 2)
                Cushions[1].Rest_Cancle();
        }
        Assert.Equal(offered, seen);
    }

    /// <summary>Who has been busy for a while doesn't find ten windows when he pauses, nor one about somebody who has slept since.</summary>
    [Theory]
    [InlineData(false, 1)]
    [InlineData(true, 0)]
    public void After_a_busy_time_one_yawn_is_left_to_be_seen(bool rested, int offers)
    {
        Served.Furnish(masseurs: 2);
        Served.Cushions(1);
        RestManager.instance.Rest(0, 1);
        Surprises.instance.Rest();
        for (int i = 0; i < 200; i++)
        {
            (Masseur.tired, Masseur.work) = (Masseur.hp, 0);
            StaffRest.AfterWork(Masseur);
        }
        // No longer tired, so the offer that was kept for him has lost its reason.
        if (rested)
            Masseur.tired = 0;
        int seen = 0;
        double until = resort.World.Time + 100;
        resort.Tend(() =>
        {
            // Adds up the offers visible at each call, so a total of 1 means that one offer was
            // seen, and at one call only.
            seen += resort.World.Screens.Visible.OfType<UI_Popup_AD_Rest_OneStaff>().Count();
            return resort.World.Time > until;
        });
        Assert.Equal(offers, seen);
    }

    /// <summary>He has found a cushion since it was offered. Who has also slept his fill costs no ticket.</summary>
    [Theory]
    [InlineData(false, 0)]
    [InlineData(true, 1)]
    public void An_ad_wakes_whoever_still_sleeps(bool rested, int tickets)
    {
        Served.Furnish();
        Served.Cushions(1);
        Money.Ticket.Get(1);
        Masseur.tired = Masseur.hp;
        // Opened while he is still awake; he lies down behind the window.
        UIManager.Open<UI_Popup_AD_Rest_OneStaff>().SetData(Masseur);
        RestManager.instance.Rest(0, 0);
        // Half a second runs out within the second that is played, so he has got up by himself
        // before the button is pressed and the ticket is kept.
        if (rested)
            Cushions[0].Timer.Begin(.5);
        resort.World.Play(1);
        resort.Press("AD_Button_01");
        Assert.Equal((0, 0, true, tickets), (Masseur.work, Masseur.tired, Cushions[0].isEmpty, Money.Ticket.Owned));
    }
}
