/*
 * Tests what the game makes of time: days that change, hours spent away, time zones, wrong clocks
 * and a missing network. A test moves resort.Clock by hand, then lets the game notice through
 * World.Pause, World.Wake or a second Resort opened on the files of the first. The result is read
 * from TimeManager.offline_time, or from UserData_Roulette_Time, which falls by one for a second,
 * so that 5000 and an absence of 300 seconds leave about 4700. Ranges leave room for the seconds
 * that opening and playing take.
 */
using Mewbay.Engine;
using Mewbay.Game;
using Xunit;

namespace Mewbay.Tests;

public class ClockTests
{
    /// <summary>
    /// Looked up at each use, because opening a resort anew can put other data behind the instance.
    /// </summary>
    static Data_User User => Json_UserData.instance.UserData;

    /// <summary>
    /// The clock moves between pause and return, so the game sees the whole of it as absence.
    /// </summary>
    static void Sleep(Resort resort, TimeSpan time)
    {
        resort.World.Pause(true);
        resort.Clock.Now += time;
        resort.World.Pause(false);
    }

    [Fact]
    public void Midnight_brings_a_new_day_once_also_when_a_save_is_the_first_to_see_it()
    {
        // The sixth minute only saves: midnight falls just before it.
        var resort = new Resort(now: new(2026, 3, 5, 23, 54, 30)).Open();
        // Attendance is set so that the new day can be seen to clear it.
        User.UserData_GetAttendance = 1;
        int day = User.UserData_D_Day;
        // Midnight comes after five and a half minutes. The rest of the twenty would show a day
        // counted twice.
        resort.World.Play(20 * 60);
        Assert.Equal((day + 1, 0), (User.UserData_D_Day, User.UserData_GetAttendance));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(9)]
    [InlineData(-5)]
    public void A_machine_that_slept_while_the_game_ran_makes_it_good_too(int zone)
    {
        var resort = new Resort(now: new(2026, 3, 5, 20, 0, 0));
        resort.Clock.UtcOffset = TimeSpan.FromHours(zone);
        resort.Open();
        // 5000 seconds are less than an hour and a half: an offset of 9 or 5 hours mistaken for
        // sleep would leave nothing of them.
        User.UserData_Roulette_Time = 5000;
        int day = User.UserData_D_Day;
        var asleep = resort.Clock.Now;
        resort.Clock.Now += TimeSpan.FromSeconds(300);
        // No pause came before this sleep, so Wake has to be told when it began.
        resort.World.Wake(asleep);
        Assert.InRange(User.UserData_Roulette_Time, 4690, 4701);
        Assert.Equal(day, User.UserData_D_Day);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(9)]
    [InlineData(-5)]
    public void A_night_with_the_lid_closed_brings_what_a_closed_game_would_have_earned(int zone)
    {
        var evening = new DateTime(2026, 3, 5, 22, 0, 0);
        Resort Open(MemoryFiles? files, DateTime now)
        {
            var resort = new Resort(files, now: now);
            resort.Clock.UtcOffset = TimeSpan.FromHours(zone);
            return resort.Open();
        }
        (double Till, int Day, int Minutes) Morning() =>
            (User.UserData_Counter_Apple, User.UserData_D_Day, (int)User.UserData_Roulette_Time / 60);

        var asleep = Open(null, evening);
        HeadStart.To(900);
        User.UserData_Roulette_Time = 50_000;
        asleep.World.Pause(true);
        asleep.World.Pause(false);
        // These files are the closed game of the comparison. They are taken before the clock
        // moves, so both ways begin at ten in the evening with the same resort.
        var closed = asleep.PowerCut();
        var (till, day, _) = Morning();
        var since = asleep.Clock.Now;
        // Eight hours lead to six in the morning and so over one midnight.
        asleep.Clock.Now += TimeSpan.FromHours(8);
        asleep.World.Wake(since);
        asleep.World.Tick();
        // So long a sleep starts the resort anew, which is why it has to be opened again before
        // its values are read.
        asleep.Open();
        var woken = Morning();
        Assert.True(woken.Till > till);
        Assert.Equal(day + 1, woken.Day);

        Open(closed, since.AddHours(8));
        // Whole minutes hide small differences in playing time: 50000 less 28800 leaves 21200
        // seconds, which is 353 minutes with 20 seconds to spare.
        Assert.Equal(Morning(), woken);
    }

    [Theory]
    [InlineData(5)]
    [InlineData(-5)]
    public void A_clock_that_is_hours_wrong_makes_no_hours_of_a_nap(int slow)
    {
        var resort = new Resort();
        var network = (NoNetwork)resort.World.Platform.NetworkTime;
        // The network's time stays a fixed number of hours from the machine's, ahead for 5 and
        // behind for -5, however far the clock has moved.
        DateTime Right() => resort.Clock.Now.AddHours(slow);
        var nap = TimeSpan.FromSeconds(20);
        // The answer has to be there before opening, so that the game can learn the difference
        // from it.
        network.Answer = Right();
        resort.Open();

        var asleep = resort.Clock.Now;
        resort.Clock.Now += nap;
        network.Answer = Right();
        resort.World.Wake(asleep);
        // The nap took 20 seconds. Had the difference been counted as time, it would be 18000 more
        // or less.
        Assert.InRange(TimeManager.instance.offline_time, 1, 50);

        // The network often comes back later than the player.
        resort.World.Pause(true);
        resort.Clock.Now += nap;
        // Without an answer the game has to go on with the difference it knew. Falling back to the
        // bare clock would put five hours between leaving and returning.
        network.Answer = null;
        resort.World.Pause(false);
        Assert.InRange(TimeManager.instance.offline_time, 1, 50);
    }

    [Theory]
    [InlineData(int.MinValue)]
    [InlineData(int.MaxValue)]
    public void Damaged_preferences_dont_take_the_time_away(int slow)
    {
        var resort = new Resort();
        // So many minutes are about 4083 years. Taken from 2026 they lead to before the year 1,
        // which a DateTime can't hold, so such a value has to be dropped.
        resort.World.Platform.Preferences.Set("ClockMinutesSlow", slow);
        resort.Open();
        Assert.Equal(resort.Clock.Now, ServerTime.Now);
    }

    /// <summary>Nine zones to the east, home again, and the last Sunday in March.</summary>
    [Theory]
    [InlineData(1, 10)]
    [InlineData(10, 1)]
    [InlineData(1, 2)]
    public void Clocks_that_show_another_hour_make_no_time_of_it(int before, int after)
    {
        var resort = new Resort(now: new(2026, 3, 29, 20, 0, 0));
        resort.Clock.UtcOffset = TimeSpan.FromHours(before);
        resort.Open();
        int day = User.UserData_D_Day;
        resort.World.Close();
        // Five minutes really pass; the remainder is the change of zone. From 1 to 10 the clock
        // shows 5:05 on the next date, yet it must stay 300 seconds and the same day.
        var there = new Resort(resort.Files, now: resort.Clock.Now.AddHours(after - before).AddMinutes(5));
        there.Clock.UtcOffset = TimeSpan.FromHours(after);
        there.Open();
        Assert.InRange(TimeManager.instance.offline_time, 300, 310);
        Assert.Equal(day, User.UserData_D_Day);

        // Kept to show that the way back is made good in place, without a new GameManager.
        var open = GameManager.instance;
        there.World.Pause(true);
        there.Clock.Now = there.Clock.Now.AddHours(before - after).AddMinutes(5);
        there.Clock.UtcOffset = TimeSpan.FromHours(before);
        there.World.Pause(false);
        Assert.Same(open, GameManager.instance);
        Assert.InRange(TimeManager.instance.offline_time, 300, 301);
    }

    [Fact]
    public void A_save_that_says_nothing_of_time_zones_is_whole_and_was_made_here()
    {
        const string profile = "Save/JsonData_00_UserData.json";
        var resort = new Resort().Open();
        resort.World.Close();
        var text = Envelope.Open(resort.Files.All[profile]);
        // Takes the offset out of the saved profile and closes the envelope again, so that the
        // file is readable and lacks just this entry.
        resort.Files.All[profile] = Envelope.Close(text.Replace(",\"UserData_Login_Offset\":\"+00:00\"", ""));
        var later = new Resort(resort.Files, now: resort.Clock.Now.AddHours(1));
        later.Clock.UtcOffset = TimeSpan.FromHours(-3.5);
        later.Open();
        // A missing offset counts as the present one, which leaves the one hour between the
        // clocks. Read as +00:00 it would be four and a half hours.
        Assert.InRange(TimeManager.instance.offline_time, 3600, 3610);
        // A path with .bad would show that the save had been taken for a damaged one.
        Assert.DoesNotContain(resort.Files.All.Keys, path => path.Contains(".bad"));
        Assert.Contains("\"UserData_Login_Offset\":\"-03:30\"", Json_UserData.instance.Set_CloudData());
    }

    /// <summary>
    /// 2 March 2026 is a Monday. From the 1st to the 2nd or the 4th the week turns; from the 2nd to
    /// the 8th, a Sunday, it doesn't, though the day does.
    /// </summary>
    [Theory]
    [InlineData("3/5/2026", "3/5/2026", false, false)]
    [InlineData("3/5/2026", "3/6/2026", true, false)]
    [InlineData("3/1/2026", "3/2/2026", true, true)]
    [InlineData("3/1/2026", "3/4/2026", true, true)]
    [InlineData("3/2/2026", "3/8/2026", true, false)]
    [InlineData("3/5/2026", "4/5/2026", true, true)]
    public void A_new_date_is_a_new_day_and_the_first_one_after_a_monday_brings_back_what_is_weekly(string last, string now, bool day, bool week)
    {
        // The resort opens on the later date first. The older login is written afterwards, so that
        // the call below, and not the opening, finds the change.
        new Resort(now: ServerTime.Read(now)!.Value.AddHours(12)).Open();
        var package = Json_Store_Package.instance.Rows[5];
        (User.UserData_Login_Time, User.UserData_GetAttendance, package.Shop_Package_Buy_Count) = (last + " 6:00:00 PM", 1, 1);
        TimeManager.instance.GetServerTime(TimeType.DayChange);
        Assert.Equal((day, week), (User.UserData_GetAttendance == 0, package.Shop_Package_Buy_Count == 0));
    }

    [Fact]
    public void A_short_pause_is_made_good_in_place_and_a_long_one_opens_the_resort_anew()
    {
        var resort = new Resort().Open();
        User.UserData_Roulette_Time = 5000;
        var before = GameManager.instance;
        Sleep(resort, TimeSpan.FromSeconds(300));
        Assert.Same(before, GameManager.instance);
        Assert.InRange(User.UserData_Roulette_Time, 4690, 4701);

        // Ten hours are 36000 seconds, far more than the wheel had left, so it stops at zero and
        // doesn't go below.
        Sleep(resort, TimeSpan.FromHours(10));
        resort.World.Play(1);
        resort.Open();
        Assert.NotSame(before, GameManager.instance);
        Assert.InRange(User.UserData_Roulette_Time, 0, .1);
        Assert.InRange(Pooling_Guest.instance.List_Guest.Count(g => g.On), 10, 11);
    }

    [Fact]
    public void Who_closes_a_window_that_was_minimised_left_when_it_was_minimised()
    {
        var resort = new Resort().Open();
        User.UserData_Roulette_Time = 5000;
        resort.World.Pause(true);
        // The hour between minimising and closing counts as absence: 5000 less 3600 leaves 1400.
        // Counted from the closing, almost 5000 would be left.
        resort.Clock.Now += TimeSpan.FromHours(1);
        resort.World.Close();
        new Resort(resort.Files, now: resort.Clock.Now).Open();
        Assert.InRange(User.UserData_Roulette_Time, 1390, 1401);
    }

    [Fact]
    public void A_clock_that_was_set_back_neither_gives_nor_takes_time()
    {
        var first = new Resort().Open();
        User.UserData_Roulette_Time = 5000;
        first.World.Close();
        // The second clock begins a day before the first one was closed, so the time away would be
        // negative; it has to become 0.
        var second = new Resort(first.Files, now: new(2026, 3, 4, 9, 0, 0)).Open();
        Assert.Equal(0, TimeManager.instance.offline_time);
        Assert.InRange(User.UserData_Roulette_Time, 4990, 5000);
        // Guests must still come, and not wait until the clock has caught up with the old date.
        second.World.Play(120);
        Assert.True(Pooling_Guest.instance.List_Guest.Exists(g => g.On));
    }

    [Fact]
    public void A_lost_network_is_mentioned_once_and_the_game_goes_on()
    {
        var resort = new Resort().Open();
        var network = (NoNetwork)resort.World.Platform.NetworkTime;
        string[] Open() => [.. resort.World.Screens.Visible.Select(s => s.Name)];

        network.Reachable = false;
        resort.World.Play(4);
        Assert.Equal(["UI-Popup_NeedInternet_Main"], Open());
        resort.World.Screens.HideAll();
        // The network is still away, but the player has been told and isn't told again.
        resort.World.Play(30);
        Assert.Empty(Open());

        // A network that came back makes the next loss worth a new message.
        network.Reachable = true;
        resort.World.Play(4);
        network.Reachable = false;
        resort.Tend(() => Open().Length > 0);
        Assert.Equal(["UI-Popup_NeedInternet_Main"], Open());
    }

    [Theory]
    [InlineData(5, true)]
    [InlineData(6, false)]
    [InlineData(17, false)]
    [InlineData(18, true)]
    public void It_is_night_from_six_to_six(int hour, bool night)
    {
        // Half past the hour lies on either side of both borders: 5:30 and 18:30 are night, 6:30
        // and 17:30 are day.
        new Resort(now: new(2026, 3, 5, hour, 30, 0)).Open();
        Assert.Equal(night, GameManager.instance.isNight);
    }

    [Fact]
    public void Another_language_changes_what_is_on_screen_at_once()
    {
        var resort = new Resort().Open();
        // Reads the label on the button, not the text table, so a button that kept its old words
        // would be found out.
        static string Invite() => UIManager.instance.Btn_Promote.Below<Words>().First().Text;
        var english = Invite();
        Language.Trans_Location(0);
        resort.World.Tick();
        Assert.NotEqual(english, Invite());
    }
}
