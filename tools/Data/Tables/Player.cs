namespace Mewbay.Data;

/// <summary>What a new player starts with.</summary>
public static class Player
{
    /// <summary>Enough for the first mat and the first skill, and a little to choose with.</summary>
    public const int Apples = 1_000;

    public static Row Profile =>
        new("UserData_")
        {
            { "StoreName", "Pawlora" },
            { "Crystal", 20 },
            { "Apple", Apples },
            { "Honor Wool Churu Shell Counter_Apple Trash_Count", 0 },
            { "Hair_Open Massage_Training Hair_Training Hair_Salestand_Open Hair_Salestand_Cooltime", 0 },
            { "D_Day Free_Employee", 0 },
            { "Login_Time Upload_Time", "" },
            { "TrainAdventure_Time TrainAdventure_Reward GetAttendance Waterpark_Open Roulette_Time", 0 },
            { "Fishing_Open Fishing_Open_Dock Fishing_Open_Dock_Cooltime StarFish", 0 },
            { "Catnip", 30 },
            { "Promote_Stack", 10 },
            { "BlackTicket", 0 },
            { "Login_Offset", "" },
        };

    public static Row Options =>
        new("Option_")
        {
            { "BGM SFX Notification", 0 },
            { "Language", 1 },
            { "Fishing_Bait_Equip", 0 },
        };

    public static Row Fixes =>
        new("FixData_") { { "WonderlnadCostumeReset StarlightAndChrismasID ExchangeData_Tutorial ExchangeData_GuideQuest", 1 } };

    /// <summary>Seven days of a login track. What a day pays is a rule of the game.</summary>
    public static IEnumerable<Row> Week => Enumerable.Range(0, 7).Select(day => new Row { { "index", 100 + day }, { "Attend_Reward_Get", 0 } });
}
