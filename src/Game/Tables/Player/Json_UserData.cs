namespace Mewbay.Game;

/// <summary>The player: money, Honor, what is open, and a few clocks.</summary>
[Saved(Amounts = true)]
public sealed class Data_User : Row
{
    /// <summary>More letters than the resort's sign has room for.</summary>
    public const int LongestName = 18;

    public string UserData_StoreName = "Pawlora";
    public int UserData_Crystal;
    public double UserData_Apple,
        UserData_Honor;
    public int UserData_Wool,
        UserData_Churu,
        UserData_Shell;
    public double UserData_Counter_Apple;
    public int UserData_Trash_Count,
        UserData_Hair_Open,
        UserData_Massage_Training,
        UserData_Hair_Training,
        UserData_Hair_Salestand_Open;
    public double UserData_Hair_Salestand_Cooltime;
    public int UserData_D_Day,
        UserData_Free_Employee;
    public string UserData_Login_Time = "",
        UserData_Upload_Time = "";
    public double UserData_TrainAdventure_Time;
    public int UserData_TrainAdventure_Reward,
        UserData_GetAttendance,
        UserData_Waterpark_Open;
    public double UserData_Roulette_Time;
    public int UserData_Fishing_Open,
        UserData_Fishing_Open_Dock;
    public double UserData_Fishing_Open_Dock_Cooltime;
    public int UserData_StarFish,
        UserData_Catnip,
        UserData_Promote_Stack,
        UserData_BlackTicket;

    /// <summary>How far the clocks were ahead of UTC at the last login: "+01:00".</summary>
    [Late]
    public string UserData_Login_Offset = "";
}

public sealed class Json_UserData() : Table<Json_UserData, Data_User>(0, "UserData", Merge.Single, "Cloud_User")
{
    public Data_User UserData => Rows[0];

    /// <summary>The player is new, and gets to know one thing after the other.</summary>
    public bool FirstDay => UserData.UserData_D_Day <= 1;

    /// <summary>The player's file couldn't be read, and nobody has told him yet.</summary>
    public bool IsLost;

    bool isRepair;

    protected override void Loaded()
    {
        UserData.UserData_StoreName = string.Concat(UserData.UserData_StoreName.EnumerateRunes().Take(Data_User.LongestName));
        UserData.UserData_TrainAdventure_Reward = Math.Clamp(UserData.UserData_TrainAdventure_Reward, 0, 3);
        UserData.UserData_Promote_Stack = Math.Clamp(UserData.UserData_Promote_Stack, 0, GameManager.Max_Promote_Stack);
        var now = ServerTime.Text(ServerTime.Now);
        if (UserData.UserData_Login_Time == "")
            UserData.UserData_Login_Time = now;
        if (UserData.UserData_Upload_Time == "")
            UserData.UserData_Upload_Time = now;
        if (UserData.UserData_Login_Offset == "")
            UserData.UserData_Login_Offset = ServerTime.Offset;
    }

    public override void NewDay(bool monday)
    {
        (UserData.UserData_GetAttendance, UserData.UserData_Free_Employee) = (0, 0);
        UserData.UserData_D_Day++;
        Save();
    }

    protected override void Damaged() => isRepair = JsonManager.instance.needRepair = true;

    protected override void Lost()
    {
        IsLost = true;
        Damaged();
    }

    /// <summary>Every game has had this table from its first day.</summary>
    protected override void Missing() => Lost();

    /// <summary>What the things and the goals know of the player.</summary>
    public override void Data_Repair()
    {
        if (!isRepair)
            return;
        isRepair = false;
        var goals = Json_Achievement_Quest.instance;
        UserData.UserData_Honor = Math.Max(UserData.UserData_Honor, Math.Max(HonorOfThings(), goals.Counted(Goal.Honor)));
        UserData.UserData_D_Day = Math.Max(UserData.UserData_D_Day, (int)goals.Counted(Goal.Days));
        foreach (var opening in RoomPlan.All.Where(WasOpen).Select(room => room.Opening!))
        {
            opening.Flag(UserData) = 1;
            // With less, what is taught there couldn't be had.
            UserData.UserData_Honor = Math.Max(UserData.UserData_Honor, opening.Honor);
        }
        if (Json_Hair_Wig.instance.Rows.Exists(wig => wig.Known))
            UserData.UserData_Hair_Salestand_Open = Data_Hair_SaleStand.Built;
        Save();
    }

    /// <summary>Its opening was reported, or something was bought for it.</summary>
    static bool WasOpen(RoomPlan room) =>
        room.Opening is { } opening
        && (Json_Report.instance[opening.Report].Report_Get == 1 || room.Furniture().All.Any(piece => piece is { get: 1, buy: > 0 }));

    /// <summary>What the player's furniture, managers and reports have brought.</summary>
    public static double HonorOfThings() =>
        RoomPlan
            .AllPieces.Where(piece => piece.get == 1)
            .Sum(piece => (double)piece.add_honor)
        + Json_Staff_Business.instance.Rows.Sum(staff => staff.Honor)
        + Json_Report.instance.Rows.Where(r => r is { Report_Get: 1, Report_Honor_Get: 1 }).Sum(r => (double)r.Report_Honor);

    /// <summary>Whether today's reward has been taken may also stand in the preferences. It is carried over once.</summary>
    public void Take_AttendReward()
    {
        const string key = "GetAttendReward";
        int taken = World.Platform.Preferences.Int(key, -1);
        if (taken == -1)
            return;
        UserData.UserData_GetAttendance = taken;
        World.Platform.Log.Say($"Get Attendance : {taken}");
        World.Platform.Preferences.Set(key, -1);
        Save();
    }
}
