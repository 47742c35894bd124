namespace Mewbay.Game;

/// <summary>One of the quests that a day may bring. The first row is the bonus for claiming the others.</summary>
public sealed class Data_DailtyQuest : Row
{
    public int Daily_Quest_Type,
        Daily_Quest_Require_Open,
        Daily_Quest_Require_Open_Value,
        Daily_Quest_Open;

    [Saved]
    public double Daily_Quest_Count;
    public double Daily_Quest_Max_Count;

    [Saved]
    public int Daily_Quest_Accept,
        Daily_Quest_Complete;
    public int Daily_Quest_Reward_Type,
        Daily_Quest_Reward_Value;
    public string Daily_Quest_Content = "";

    public DailyQuest Counts => (DailyQuest)Daily_Quest_Type;

    public bool Claimable => this is { Daily_Quest_Accept: 1, Daily_Quest_Complete: 0 } && Daily_Quest_Count >= Daily_Quest_Max_Count;
}

public sealed class Json_Daily_Quest() : Table<Json_Daily_Quest, Data_DailtyQuest>(99, "Daily_Quest_List", Merge.ByIndex, "Cloud_Daily")
{
    /// <summary>Something waits to be claimed.</summary>
    public bool isComplete { get; private set; }

    /// <summary>Nobody knows what the day has asked for.</summary>
    public bool IsLost;

    protected override void Lost() => IsLost = true;

    /// <summary>Honor opens quests, but only from one start of the game to the next.</summary>
    protected override void Loaded()
    {
        double honor = Json_UserData.instance.UserData.UserData_Honor;
        foreach (var row in Rows.Where(r => honor >= r.Daily_Quest_Require_Open_Value))
            row.Daily_Quest_Open = 1;
        Check_Complete();
    }

    public void Count_DailyQuest(DailyQuest quest, double value)
    {
        foreach (var row in Rows.Where(r => r is { Daily_Quest_Accept: 1, Daily_Quest_Complete: 0 } && r.Counts == quest))
            row.Daily_Quest_Count = Math.Min(row.Daily_Quest_Count + value, row.Daily_Quest_Max_Count);
        Check_Complete();
        Save();
    }

    public void Check_Complete() => isComplete = Rows.Exists(r => r.Claimable);
}
