/*
 * Keeps long-running goals as steps: each row has its own target, and rows of one goal type
 * advance together. Loading brings the counts into line, Count_Achievement moves them during play
 * and saves, and Bring_UpToDate refreshes a single row. Goals known to Recount are read from other
 * tables, while the rest add up what callers report. isComplete is a stored answer, so
 * Check_Complete has to run after counts or claims change.
 */
namespace Mewbay.Game;

/// <summary>A long-running goal.</summary>
public sealed class Data_Achievement : Row
{
    public int Achievement_Quest_Type;

    /// <summary>
    /// Only the count and the completion mark are saved; target, rewards and text come from the
    /// design.
    /// </summary>
    [Saved]
    public double Achievement_Quest_Count;
    public double Achievement_Quest_Max_Count;
    public int Achievement_Quest_Reward,
        Achievement_Quest_Reward_Value,
        Achievement_Quest_Reward_Ad;

    [Saved]
    public int Achievement_Quest_Complete;
    public string Achievement_Quest_Content = "";

    public Goal Goal => (Goal)Achievement_Quest_Type;

    /// <summary>
    /// A completed step can't be claimed again, though its count stays at or above the target.
    /// </summary>
    public bool Claimable => Achievement_Quest_Complete == 0 && Achievement_Quest_Count >= Achievement_Quest_Max_Count;
}

public sealed class Json_Achievement_Quest()
    : Table<Json_Achievement_Quest, Data_Achievement>(19, "Achievement_Quest", Merge.ByIndex, "Cloud_Achievement")
{
    /// <summary>Something waits to be claimed.</summary>
    public bool isComplete { get; private set; }

    protected override void Loaded()
    {
        // Completed steps are lifted first, because Counted takes the highest count of a goal.
        // With a completed step of 10 and a new one of 50, both loaded at 0, the first becomes 10
        // and the second then starts at 10.
        foreach (var row in Rows.Where(r => r.Achievement_Quest_Complete == 1))
            row.Achievement_Quest_Count = Math.Max(row.Achievement_Quest_Count, row.Achievement_Quest_Max_Count);
        // A step that has joined since the last start begins where its goal stands.
        foreach (var row in Rows)
            row.Achievement_Quest_Count = Math.Max(row.Achievement_Quest_Count, Math.Min(Counted(row.Goal), row.Achievement_Quest_Max_Count));
        Check_Complete();
    }

    /// <summary>How often it has happened, as far as its steps count.</summary>
    public double Counted(Goal goal) => Rows.Where(r => r.Goal == goal).Max(r => r.Achievement_Quest_Count);

    public void Count_Achievement(Goal goal, double value)
    {
        // Where Recount has an answer it replaces the count and `value` is ignored; otherwise
        // `value` is added. Either way the target is the ceiling: 8 plus 5 with a target of 10
        // gives 10.
        foreach (var row in Rows.Where(r => r.Achievement_Quest_Complete == 0 && r.Goal == goal))
            row.Achievement_Quest_Count = Math.Min(Recount(goal) ?? row.Achievement_Quest_Count + value, row.Achievement_Quest_Max_Count);
        Check_Complete();
        Save();
    }

    /// <summary>What was gained in other ways than those that count shows when the goal is looked at.</summary>
    public void Bring_UpToDate(Data_Achievement row)
    {
        // Goals that only add up give null here and keep their count. Nothing is saved, and
        // isComplete isn't renewed.
        if (row.Achievement_Quest_Complete == 0 && Recount(row.Goal) is { } now)
            row.Achievement_Quest_Count = Math.Min(now, row.Achievement_Quest_Max_Count);
    }

    /// <summary>Some are counted afresh from the other tables; the others add up.</summary>
    int? Recount(Goal goal) =>
        goal switch
        {
            Goal.Days => Json_UserData.instance.UserData.UserData_D_Day,
            Goal.Guests => Check_GetGuest(),
            Goal.Pieces => Check_GetFacility(),
            Goal.Honor => (int)Json_UserData.instance.UserData.UserData_Honor,
            Goal.Skills => Check_GetMassageSkill(),
            Goal.Wigs => Check_GetHairWig(),
            Goal.Reports => Check_GetReport(),
            Goal.Salon => Json_UserData.instance.UserData.UserData_Hair_Open,
            Goal.Waterpark => Json_UserData.instance.UserData.UserData_Waterpark_Open,
            Goal.Wei => Json_Staff_Business.instance[Role.Wei].Hired ? 1 : 0,
            _ => null,
        };

    public void Check_Complete() => isComplete = Rows.Exists(r => r.Claimable);

    /// <summary>
    /// Only guests of type 0 count towards the goal.
    /// </summary>
    public int Check_GetGuest() => Json_Guest.instance.Rows.Count(r => r is { Guest_Get: 1, Guest_Type: 0 });

    /// <summary>The dock has goals of its own.</summary>
    public int Check_GetFacility() => RoomPlan.AllPieces.Except(RoomPlan.Dock.Furniture().All).Count(piece => piece.get == 1);

    public int Check_GetMassageSkill() => Json_Skill_Massage.instance.Count_MassageSkill();

    public int Check_GetHairWig() => Json_Hair_Wig.instance.Rows.Count(r => r.Hair_Wig_Get == 1);

    public int Check_GetReport() => Json_Report.instance.Rows.Count(r => r.Report_Get == 1);
}
