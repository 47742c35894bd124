using Mewbay.Engine;

namespace Mewbay.Game;

/// What a new day puts back.
static class NewDay
{
    public static void Begin(DateTime last, DateTime today)
    {
        var preferences = World.Current.Platform.Preferences;
        preferences.Set("todayGameNotice", 0);
        preferences.Set("InitGameNotice", 0);
        if (SeasonTime.CheckSeasonTime(12))
            preferences.Set("2ndAnnivAttend", 0);

        var user = Json_UserData.instance.UserData;
        user.UserData_GetAttendance = 0;
        user.UserData_Free_Employee = 0;
        user.UserData_D_Day++;
        Deeds.Count(Deed.DayPlayed);
        if (user.UserData_D_Day == 30)
            ReportManager.instance.Get_Report(4);

        Shops();
        if (Monday(today) > Monday(last))
            Packages();
        Events();
    }

    /// The Monday with which the week of a day began.
    static DateTime Monday(DateTime day) => day.Date.AddDays(-((int)day.DayOfWeek + 6) % 7);

    static void Shops()
    {
        var money = Json_Store_Money.instance;
        foreach (var row in money.DailyRows)
            row.Shop_Money_Buy_Count = 0;
        money.Save();
        foreach (var row in Json_Store.instance.DailyRows)
            row.Shop_Buy_Count = 0;
        Json_Store.instance.Save();
    }

    static void Packages()
    {
        var packages = Json_Store_Package.instance;
        foreach (int weekly in new[] { 5, 6, 8, 11 })
            packages.Rows[weekly].Shop_Package_Buy_Count = 0;
        packages.Save();
    }

    static void Events()
    {
        Json_Event_ChuruStore.instance.Rows[23].Shop_Buy_Count = 0;
        Json_Event_ChuruStore.instance.Save();
        Json_Event_Chrismas_Store.instance.Rows[38].Shop_Buy_Count = 0;
        Json_Event_Chrismas_Store.instance.Save();
        var events = Json_Event_UserData.instance.Rows[0];
        events.EventData_Chrismas_Socks_AdCount = 0;
        events.EventData_2022_Halloween_Money_AdCount = 0;
        Json_Event_UserData.instance.Save();
        Json_Gacha.instance.Rows[0].Gacha_FreeAd = 0;
        Json_Gacha.instance.Save();
    }
}
