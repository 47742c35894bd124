namespace Mewbay.Game;

/// <summary>A long-running goal.</summary>
public sealed class Data_Achievement : Row
{
    public int Achievement_Quest_Type;

    [Saved]
    public double Achievement_Quest_Count;
    public double Achievement_Quest_Max_Count;
    public int Achievement_Quest_Reward,
        Achievement_Quest_Reward_Value,
        Achievement_Quest_Reward_Ad;

    [Saved]
    public int Achievement_Quest_Complete;
    public string Achievement_Quest_Content = "";

    public bool Claimable => Achievement_Quest_Complete == 0 && Achievement_Quest_Count >= Achievement_Quest_Max_Count;
}

public sealed class Json_Achievement_Quest()
    : Table<Json_Achievement_Quest, Data_Achievement>(19, "Achievement_Quest", Merge.ByIndex, "Cloud_Achievement")
{
    /// <summary>Something waits to be claimed.</summary>
    public bool isComplete { get; private set; }

    protected override void Loaded()
    {
        foreach (var row in Rows.Where(r => r.Achievement_Quest_Complete == 1))
            row.Achievement_Quest_Count = Math.Max(row.Achievement_Quest_Count, row.Achievement_Quest_Max_Count);
        Check_Complete();
    }

    /// <summary>How often something of this type has happened, as far as its goals count.</summary>
    public double Counted(int type) => Rows.Where(r => r.Achievement_Quest_Type == type).Max(r => r.Achievement_Quest_Count);

    public void Count_Achievement(int type, double value)
    {
        foreach (var row in Rows.Where(r => r.Achievement_Quest_Complete == 0 && r.Achievement_Quest_Type == type))
            row.Achievement_Quest_Count = Math.Min(Recount(type) ?? row.Achievement_Quest_Count + value, row.Achievement_Quest_Max_Count);
        Check_Complete();
        Save();
    }

    /// <summary>What was gained in other ways than those that count shows when the goal is looked at.</summary>
    public void Bring_UpToDate(Data_Achievement row)
    {
        if (row.Achievement_Quest_Complete == 0 && Recount(row.Achievement_Quest_Type) is { } now)
            row.Achievement_Quest_Count = Math.Min(now, row.Achievement_Quest_Max_Count);
    }

    /// <summary>Types that are counted afresh from the other tables; the others add up.</summary>
    int? Recount(int type) =>
        type switch
        {
            0 => Json_UserData.instance.UserData.UserData_D_Day,
            3 => Check_GetGuest(),
            4 => Check_GetFacility(),
            5 => (int)Json_UserData.instance.UserData.UserData_Honor,
            10 => Check_GetMassageSkill(),
            14 => Check_GetHairWig(),
            17 => Check_GetReport(),
            _ => null,
        };

    public void Check_Complete() => isComplete = Rows.Exists(r => r.Claimable);

    public int Check_GetGuest() => Json_Guest.instance.Rows.Count(r => r is { Guest_Get: 1, Guest_Type: 0 });

    /// <summary>The dock has goals of its own.</summary>
    public int Check_GetFacility() => RoomPlan.AllPieces.Except(RoomPlan.Dock.Furniture().All).Count(piece => piece.get == 1);

    public int Check_GetMassageSkill() => Json_Skill_Massage.instance.Count_MassageSkill();

    public int Check_GetHairWig() => Json_Hair_Wig.instance.Rows.Count(r => r.Hair_Wig_Get == 1);

    public int Check_GetReport() => Json_Report.instance.Rows.Count(r => r.Report_Get == 1);
}
