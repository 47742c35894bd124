using Mewbay.Engine;

namespace Mewbay.Game;

public enum TimeType
{
    DayChange,
    OfflineTime,
    SaveNowTime,
    BackgroundOfflineTime,
    GamePause,
}

/// <summary>The clock of the main scene: it knows what passed while nobody played, and when a day has changed.</summary>
public sealed class TimeManager : Manager<TimeManager>
{
    const double LongPause = 600;
    DateTime? paused;

    /// <summary>The last check found a new day.</summary>
    public bool Change_Day { get; private set; }

    /// <summary>Seconds that the last catch-up has to make good.</summary>
    public double offline_time { get; private set; }

    public DateTime current_ServerTime { get; private set; }

    static Data_User User => Json_UserData.instance.UserData;

    /// <summary>When the game was last saved, as the clocks here show it now: neither a journey nor summer time is time away. What can't be
    /// read counts as now.</summary>
    DateTime LastLogin => ServerTime.Read(User.UserData_Login_Time, User.UserData_Login_Offset) ?? current_ServerTime;

    /// <summary>The one way to ask for the time: it is fetched afresh, then used.</summary>
    public void GetServerTime(TimeType use)
    {
        ServerTime.instance.Init();
        if (use != TimeType.BackgroundOfflineTime)
            current_ServerTime = ServerTime.Now;
        switch (use)
        {
            case TimeType.DayChange:
                Check_DayChange();
                break;
            case TimeType.OfflineTime:
                Measure();
                GameManager.instance.Check_OfflineTime();
                Check_DayChange();
                break;
            case TimeType.GamePause:
                Measure();
                GameManager.instance.Check_GamePause();
                Check_DayChange();
                break;
            case TimeType.SaveNowTime:
                // The stamp below would hide a midnight that no check has seen yet.
                if (IsNewDay)
                    Check_DayChange();
                Stamp();
                GameManager.instance.GameSave();
                break;
            case TimeType.BackgroundOfflineTime:
                Check_BackgroundOfflineTime();
                break;
        }
    }

    void Measure() => offline_time = Math.Max(0, (current_ServerTime - LastLogin).TotalSeconds);

    void Stamp() => (User.UserData_Login_Time, User.UserData_Login_Offset) = (ServerTime.Text(current_ServerTime), ServerTime.Offset);

    bool IsNewDay => LastLogin.Date != current_ServerTime.Date;

    public void Check_DayChange()
    {
        Change_Day = IsNewDay;
        if (Change_Day)
            NewDay.Begin(LastLogin, current_ServerTime);
        QuestManager.instance.Accept_DailyQuest(0);
        Stamp();
        // Whatever runs down is as old as the stamp, or a power cut would cost the minutes between them.
        JsonManager.instance.SaveAll();
        Check_Night(current_ServerTime.Hour is < 6 or >= 18);
    }

    /// <summary>The night brings its musician, and the morning sends him home.</summary>
    static void Check_Night(bool night)
    {
        var guests = SpecialGuestManager.instance;
        var cricket = guests.Get<Guest_Special_Cricket>();
        if (!night && GameManager.instance.isGameInitialize)
            cricket.Exit_Special_Guest();
        else if (night && Json_Tutorial_New.instance.IsDone(t => t.Tutorial_Base_Complete))
            guests.Send(cricket);
        GameManager.instance.ChangeNightTime(night ? 0 : 1);
    }

    public void SetPauseTime()
    {
        paused = World.Platform.Clock.UtcNow;
        GetServerTime(TimeType.SaveNowTime);
    }

    public void CheckPauseTime()
    {
        if (paused is not { } since)
            return;
        paused = null;
        bool tooLong = (World.Platform.Clock.UtcNow - since).TotalSeconds >= LongPause;
        World.Platform.Ads.Banner = false;
        World.Platform.Log.Say(tooLong ? "Pause Over" : "Pause End");
        GetServerTime(tooLong ? TimeType.BackgroundOfflineTime : TimeType.GamePause);
    }

    /// <summary>Too much has passed to catch up in place: the game begins anew.</summary>
    void Check_BackgroundOfflineTime()
    {
        GameManager.instance.isGameInitialize = false;
        UIManager.Open<UI_Popup_Block>();
        GameManager.instance.GameRestart();
    }
}
