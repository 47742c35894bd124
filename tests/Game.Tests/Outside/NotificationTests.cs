/*
 * Checks which notices are scheduled when the player leaves and that they are withdrawn when he is
 * back. Timers and options are set in the Json singletons after the resort has opened and before
 * Leave pauses the world, because pausing is what schedules. The tests then compare the recorded
 * list with the resort's clock and the game's texts.
 */
using Mewbay.Engine;
using Mewbay.Game;
using Xunit;

namespace Mewbay.Tests;

public class NotificationTests
{
    static Data_User User => Json_UserData.instance.UserData;

    static List<(DateTime At, string Text)> Leave(Resort resort)
    {
        resort.World.Pause(true);
        // This is the record's own list, not a snapshot: the first test sees it emptied after the
        // world goes on.
        return ((NotificationRecord)resort.World.Platform.Notifications).Scheduled;
    }

    [Fact]
    public void Who_turns_away_is_called_when_something_is_due_and_not_any_more_when_he_is_back()
    {
        var resort = new Resort().Open();
        (User.UserData_Roulette_Time, User.UserData_TrainAdventure_Time) = (600, 3600);
        var notices = Leave(resort);
        // Allows for up to a second that has passed since scheduling: 600 accepts 599 to 600.
        void Due(int seconds, string text) => Assert.InRange((notices.Single(n => n.Text == text).At - resort.Clock.Now).TotalSeconds, seconds - 1, seconds);
        Due(600, Texts.Get("Push_Message_Roulette"));
        Due(3600, $"{Texts.Get("Push_Message_Train_Title")}: {Texts.Get("Push_Message_Train_00")}");
        Due(24 * 3600, Texts.Get("Push_Message_Daily_Reward"));
        resort.World.Pause(false);
        Assert.Empty(notices);
    }

    /// <summary>At the hour of leaving, and at its own.</summary>
    [Theory]
    [InlineData(22, 30, 600, true, true)]
    [InlineData(22, 30, 2700, true, false)]
    [InlineData(23, 10, 600, false, false)]
    [InlineData(7, 50, 1200, false, false)]
    [InlineData(8, 0, 600, true, true)]
    public void Nobody_is_called_at_night(int hour, int minute, int seconds, bool any, bool wheel)
    {
        // Leaving at 22:30, a wheel due in 600 seconds comes at 22:40 and is told; due in 2700 it
        // would come at 23:15 and is dropped, while other notices stay. Leaving at 7:50 silences
        // even what is due at 8:10.
        var resort = new Resort(now: new(2026, 3, 5, hour, minute, 0)).Open();
        User.UserData_Roulette_Time = seconds;
        var notices = Leave(resort);
        Assert.Equal((any, wheel), (notices.Count > 0, notices.Exists(n => n.Text == Texts.Get("Push_Message_Roulette"))));
        Assert.DoesNotContain(notices, n => NotificationManager.NightTime(n.At.Hour));
    }

    [Theory]
    [InlineData(4, true)]
    [InlineData(5, false)]
    public void The_palm_calls_only_whom_it_has_a_shake_for(int today, bool calls)
    {
        var resort = new Resort().Open();
        // Five ads a day shake the palm, so 4 leaves one to call for and 5 leaves none, though the
        // timer runs in both cases.
        Json_Gacha.instance.GachaData.Gacha_FreeAd = today;
        Palm.Timer.Begin(600);
        Assert.Equal(calls, Leave(resort).Exists(n => n.Text == Texts.Get("Push_Message_Gacha")));
    }

    [Fact]
    public void Who_has_switched_them_off_hears_nothing()
    {
        var resort = new Resort().Open();
        Json_OptionData.instance.OptionData.Option_Notification = 1;
        Assert.Empty(Leave(resort));
    }
}
