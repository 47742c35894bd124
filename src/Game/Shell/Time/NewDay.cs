using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>What a new day brings. Each table looks after its own things.</summary>
static class NewDay
{
    public static void Begin(DateTime last, DateTime today)
    {
        var preferences = World.Current.Platform.Preferences;
        preferences.Set("todayGameNotice", 0);
        preferences.Set("InitGameNotice", 0);

        GameManager.instance.WeatherChange();
        GameManager.instance.PlayTheme();
        JsonManager.instance.NewDay(Monday(today) > Monday(last));
        Deeds.Count(Deed.DayPlayed);
        if (Json_UserData.instance.UserData.UserData_D_Day == 30)
            ReportManager.instance.Get_Report(Report.ThirtyDays);
    }

    /// <summary>The Monday with which the week of a day began.</summary>
    static DateTime Monday(DateTime day) => day.Date.AddDays(-((int)day.DayOfWeek + 6) % 7);
}
