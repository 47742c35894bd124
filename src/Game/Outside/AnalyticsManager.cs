/*
 * Turns the player's state into named analytics events, reading world and user data afresh at each
 * call. Furniture counts and staff rests are sent at every call, while the other events pass
 * through Once, which lets a name through only the first time. Progress values are first rounded
 * down to a step by Reached, and the step becomes part of the name. The new-user events depend on
 * a stored flag, so OnAnalytics_November_NewUser has to run on day 0 before the others report
 * anything.
 */
using System.Globalization;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>What the statistics hear of a player's progress.</summary>
public static class AnalyticsManager
{
    const string NewUser = "November_NewUser";

    /// <summary>
    /// Keep these ascending: furniture is searched for the first step that is large enough, the
    /// others for the last one not above the value.
    /// </summary>
    static readonly int[] furniture = [2, 10, 20, 25, 30, 50, 70, 100, 130, 150, 170, 200, 250],
        ratings = [6, 50, 100, 200, 300, 500, 700, 1000, 1200, 1500, 2000, 2500, 3000, 3500, 4000, 5000, 6000, 8000, 10000, 12000, 15000, 20000],
        honors = [3, 6, 10, 15, 20, 30, 40, 50, 60, 70, 80, 90, 100, 120, 140, 160, 180, 200, 250, 300, 350, 400, 500, 600, 700, 800],
        catnips = [50, 100, 150, 200, 300, 400, 500, 700, 900, 1100, 1300, 1500, 2000];

    static Platform Platform => World.Current.Platform;
    static Data_User User => Json_UserData.instance.UserData;
    static int Day => User.UserData_D_Day;
    /// <summary>
    /// The flag is kept in the preferences, so who was marked on day 0 still counts as new on later
    /// days.
    /// </summary>
    static bool IsNewUser => Platform.Preferences.Int(NewUser) == 1;

    /// <summary>How many pieces the four rooms have, in coarse steps.</summary>
    public static void OnAnalyticsFurniture(string prefix)
    {
        int owned = RoomPlan.All.Where(room => room != RoomPlan.Dock).SelectMany(room => room.Kinds).SelectMany(kind => kind.Pieces).Count(piece => piece.get == 1);
        // Rounds up, so 12 pieces are told as 20. Above 250 Find returns 0, which is sent as 251.
        int step = Array.Find(furniture, most => owned <= most);
        Platform.Analytics.Send($"{prefix}{(step == 0 ? 251 : step)}", ("Rating", Money.Whole(User.UserData_Honor)), ("D-Day", Day));
    }

    public static void AnalyticsUserRating() => Reached("UserRating_", ratings, User.UserData_Honor, "Open_Day");

    /// <summary>Only who is seen on his first day counts as new.</summary>
    public static void OnAnalytics_November_NewUser()
    {
        if (Day == 0)
            Platform.Preferences.Set(NewUser, 1);
        if (IsNewUser)
            Reached(NewUser + "_Honor_", honors, User.UserData_Honor, "D-Day", "00");
    }

    public static void OnAnalytics_NewUser_Catnip()
    {
        if (IsNewUser)
            Reached(NewUser + "_Catnip_", catnips, User.UserData_Catnip, "D-Day");
    }

    public static void OnAnalytics_Employee_Massage_Staff_Count()
    {
        // The number hired is part of the name, so each head count is told once.
        if (IsNewUser)
            OnceWithHonor($"{NewUser}_Employee_Massage_Staff_Catnip_{StaffKind.Massage.Hired}");
    }

    public static void OnAnalytics_Fishing_Upgrade(string building, int level) => OnceWithHonor($"Fishing_{building}_Upgrade_Lv{level}");

    public static void OnAnalytics_Staff_Rest(string moment) => Platform.Analytics.Send("Staff_Rest_" + moment, ("D-Day", Day));

    /// <summary>Tells of the last step that was reached. Those jumped over are never told.</summary>
    static void Reached(string name, int[] steps, double value, string day, string digits = "0")
    {
        // A value of 250 among the ratings gives 200. Below the first step LastOrDefault gives 0,
        // and nothing is sent. The digits only shape the name: "00" turns 3 into "03".
        if (steps.LastOrDefault(step => step <= value) is > 0 and var step)
            Once(name + step.ToString(digits, CultureInfo.InvariantCulture), (day, Day));
    }

    static void OnceWithHonor(string name) => Once(name, ("Current_Honor", User.UserData_Honor), ("PlayTime_Day", Day));

    static void Once(string name, params (string, object)[] values)
    {
        if (Platform.Preferences.IsFirst(name))
            Platform.Analytics.Send(name, values);
    }
}
