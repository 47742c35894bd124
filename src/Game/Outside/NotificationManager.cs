/*
 * Schedules reminders on the device when the game is paused and withdraws them when it resumes.
 * The due clocks come first, then the general reminders, and those that would fall into the night
 * are left out.
 */
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>What the player would like to hear while the resort is out of his sight. It is all put down when he turns away.</summary>
public sealed class NotificationManager : Manager<NotificationManager>
{
    const double Hour = 3600,
        Day = 24 * Hour;

    static readonly string[] push_close_message = ["Push_Message_Hour_00", "Push_Message_Hour_01", "Push_Message_Hour_02"],
        push_day_message = ["Push_Message_Day_00", "Push_Message_Day_01"];

    static INotifications Device => World.Current.Platform.Notifications;

    /// <summary>Hours in which nobody is called.</summary>
    public static bool NightTime(int hour) => hour is < 8 or >= 23;

    protected override void Start() => World.Paused += OnPause;

    protected override void Ended() => World.Paused -= OnPause;

    void OnPause(bool paused)
    {
        // Runs on pausing and on returning, so old reminders neither pile up nor arrive during
        // play.
        Device.CancelAll();
        if (
            paused
            && GameManager.instance.isGameInitialize
            && Json_OptionData.instance.OptionData.Option_Notification == 0
            && !NightTime(ServerTime.Now.Hour)
        )
            CreateAllNotifications();
    }

    static void CreateAllNotifications()
    {
        // Paused at 14:00, the reminder after 8 hours falls at 22:00 and stays, while those after
        // 10 and 12 hours fall at 0:00 and 2:00 and are dropped.
        foreach (var (seconds, title, text) in Clocks.instance.Due.Concat(Reminders))
            if (!NightTime(ServerTime.Now.AddSeconds(seconds).Hour))
                Device.Schedule(World.Current.Platform.Clock.Now.AddSeconds(seconds), title == "" ? text : $"{title}: {text}");
    }

    static IEnumerable<(double Seconds, string Title, string Text)> Reminders
    {
        // Each reminder picks one of its keys by chance and has no title, so its text stands
        // alone.
        get
        {
            (double, string, string) Say(double seconds, params string[] keys) => (seconds, "", Texts.Get(World.Current.Chance.Pick(keys)));
            if (Data_Counter.instance.SecondsToFull is { } full)
                yield return Say(full, "Push_Message_Day_01");
            foreach (int hours in new[] { 8, 10, 12 })
                yield return Say(hours * Hour, push_close_message);
            yield return Say(Day, "Push_Message_Daily_Reward");
            foreach (int days in new[] { 1, 2, 3, 7, 15, 30 })
                yield return Say(days * Day, push_day_message);
        }
    }
}
