using static Mewbay.Game.CalcurationBusinessStaff;

namespace Mewbay.Game;

/// <summary>What a level brings: the icon, and the value for somebody's index and level.</summary>
public sealed record Effect(string Icon, Func<int, int, string> At);

/// <summary>The work of one of the resort's own people: its icon, the room where he is found, and what his level changes.</summary>
public sealed record Job(string Icon, RoomPlan Room, params Effect[] Effects)
{
    /// <summary>What the player reads about him when he is hired.</summary>
    Report? Report { get; init; }
    Deed? Deed { get; init; }

    /// <summary>Where he works within the room stands only later.</summary>
    Func<bool> Stands { get; init; } = () => true;

    /// <summary>The name of what has to open before he can be hired, and what is told until then.</summary>
    public string Place
    {
        get => field ?? Room.Name;
        private init;
    }
    public string Refusal { get; private init; } = "";

    static readonly Effect work = new("Icon_Time", (id, lv) => Duration.Text(CalcurationBusinessWorkTime(id, lv))),
        rest = new("Icon_Time", (id, lv) => Duration.Text(CalcurationBusinessRestTime(id, lv)));

    public static readonly Effect Honor = new("Icon_Honor", (id, lv) => $"{CalcurationBusinessHonor(id, lv)}");

    /// <summary>By the place in the table.</summary>
    static readonly Job[] all =
    [
        new("apple", RoomPlan.Massage, work, rest),
        new("promote", RoomPlan.Massage, new Effect("Icon_Time", (_, lv) => $"{CalcurationBusinessPromoteTime(lv)}s"))
        {
            Report = Game.Report.LunaArrives,
        },
        new("bell", RoomPlan.Rest, work, rest),
        new("sparkles", RoomPlan.Rest, work, rest) { Report = Game.Report.MeiArrives },
        new(
            "wig",
            RoomPlan.Hair,
            new("icon/wig", (_, lv) => $"{CalcurationBusinessCraftMaximum(lv)}"),
            new("icon/wig", (_, lv) => $"{CalcurationBusinessMultipleCraft(lv)}")
        )
        {
            Stands = () => Data_Hair_SaleStand.Stands,
            Place = "Kind_Stand",
            Refusal = "Popup_Business_Lock_Message_00",
        },
        new(
            "tube",
            RoomPlan.Waterpark,
            new("Icon_Time", (_, lv) => $"{100 * CalcurationBusinessDecreaseTime(lv):0}%"),
            new("Icon_Shell", (_, lv) => $"{CalcurationBusinessAdditionalShell(lv)}")
        )
        {
            Deed = Game.Deed.LifeguardHired,
            Refusal = "Popup_Waterpark_Message_02",
        },
        new("starfish", RoomPlan.Dock, new Effect("Icon_Starfish", (_, lv) => $"{CalcurationBusinessAdditionalStarfish(lv)}"))
        {
            Refusal = "Popup_Fishery_Message_11",
        },
        new("rod", RoomPlan.Dock, new Effect("Icon_Time", (_, lv) => $"{100 * CalcurationBusinessDecreaseTime_Fishing(lv):0.#}%"))
        {
            Refusal = "Popup_Fishery_Message_11",
        },
    ];

    static List<Data_Staff_Business> Rows => Json_Staff_Business.instance.Rows;

    public static Job Of(Data_Staff_Business staff) => all[Rows.IndexOf(staff)];

    /// <summary>Whoever has found his place of work since can be hired.</summary>
    public static IReadOnlyList<Data_Staff_Business> Everybody()
    {
        foreach (var staff in Rows.Where(s => s.Locked && Of(s) is { IsOpen: true } job && job.Stands()))
        {
            staff.Staff_Business_get = 1;
            Json_Staff_Business.instance.Save();
        }
        return Rows;
    }

    public bool IsOpen => ScreenControl.instance[Room.Number].Open;

    /// <summary>Takes somebody on; false when he is here already, or too dear.</summary>
    public static bool Hire(Data_Staff_Business staff)
    {
        if (staff.Hired || !staff.Price.Pay())
            return false;
        staff.Staff_Business_get = 2;
        staff.Staff_Business_rest_time = 0;
        staff.Staff_Business_work_time = CalcurationBusinessWorkTime(staff.index, staff.Staff_Business_lv);
        Json_Staff_Business.instance.Save();
        Money.Honor.Get(staff.Honor);
        UIManager.instance.Dictionary_Notice = true;
        var job = Of(staff);
        if (job.Report is { } report)
            ReportManager.instance.Get_Report(report);
        if (job.Deed is { } deed)
            Deeds.Count(deed);
        EmployeeManager.instance.GetReport_StaffCount_10();
        Deeds.Count(Game.Deed.StaffHired);
        return true;
    }

    /// <summary>Gives him the next level; false when he hasn't learned enough, or is too dear.</summary>
    public static bool Raise(Data_Staff_Business staff)
    {
        int before = staff.Honor;
        if (!staff.Trained || !staff.Price.Pay())
            return false;
        (staff.Staff_Business_lv, staff.Staff_Business_time) = (staff.Staff_Business_lv + 1, 0);
        Json_Staff_Business.instance.Save();
        Money.Honor.Get(staff.Honor - before);
        return true;
    }
}
