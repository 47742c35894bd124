namespace Mewbay.Game;

/// <summary>A quest of an event. Its index says what counts for it.</summary>
public abstract class Data_Event_Quest : Row
{
    [Saved]
    public int Count,
        Complete;
    public int Max_Count;
    public string Content = "";
}

public abstract class Data_Event_Quest_WithReward : Data_Event_Quest
{
    public int Reward_Value;
    public string Name = "";
}

/// <summary>The quests of an event. They count only while its season lasts.</summary>
public abstract class Json_Event_Quest<TSelf, TRow>(int number, string name, string cloudName, int season)
    : Table<TSelf, TRow>(number, name, Merge.ByIndex, cloudName)
    where TSelf : Json_Event_Quest<TSelf, TRow>
    where TRow : Data_Event_Quest, new()
{
    public void Count_DailyQuest(int id, double value)
    {
        if (!SeasonTime.CheckSeasonTime(season))
            return;
        foreach (var quest in Rows.Where(r => r.index == id && r.Complete == 0))
            quest.Count = (int)Math.Min(quest.Count + Math.Truncate(value), quest.Max_Count);
        Save();
    }
}

[Prefix("Event_Halloween_Quest_")]
public sealed class Data_Halloween_Quest : Data_Event_Quest;

public sealed class Json_Event_Halloween_Quest()
    : Json_Event_Quest<Json_Event_Halloween_Quest, Data_Halloween_Quest>(39, "Event_Halloween_Quest", "Cloud_Halloween_Quest", 3);

[Prefix("Event_Christmas_Quest_")]
public sealed class Data_Christmas_Quest : Data_Event_Quest;

public sealed class Json_Event_Christmas_Quest()
    : Json_Event_Quest<Json_Event_Christmas_Quest, Data_Christmas_Quest>(42, "Event_Christmas_Quest", "Cloud_Event_Chrismas_Quest", 6);

[Prefix("Event_1st_Quest_")]
public sealed class Data_1stAnniv_Quest : Data_Event_Quest_WithReward;

public sealed class Json_Event_1stAnniversary_Quest()
    : Json_Event_Quest<Json_Event_1stAnniversary_Quest, Data_1stAnniv_Quest>(53, "Event_1stAnniversary_Quest", "Cloud_1stAnniversary_Quest", 8);

[Prefix("Event_SummerFesta_Quest_")]
public sealed class Data_SummerFesta_Quest : Data_Event_Quest_WithReward;

public sealed class Json_Event_SummerFesta_Quest()
    : Json_Event_Quest<Json_Event_SummerFesta_Quest, Data_SummerFesta_Quest>(54, "Event_SummerFesta_Quest", "Cloud_SummerFesta_Quest", 11);

[Prefix("SummerFesta_Achievement_Quest_")]
public sealed class Data_SummerFesta_Achievement : Data_Event_Quest_WithReward;

public sealed class Json_Event_SummerFesta_Achievement()
    : Json_Event_Quest<Json_Event_SummerFesta_Achievement, Data_SummerFesta_Achievement>(
        55,
        "Event_SummerFesta_Achievement",
        "Cloud_SummerFesta_Achievement",
        11
    );

[Prefix("Event_Halloween_2022_Quest_")]
public sealed class Data_2022_Hallowen_Quest : Data_Event_Quest_WithReward;

public sealed class Json_Event_2022_Halloween_Quest()
    : Json_Event_Quest<Json_Event_2022_Halloween_Quest, Data_2022_Hallowen_Quest>(
        67,
        "Event_2022_Halloween_Bingo_Quest",
        "Cloud_2022_Halloween_Quest",
        3
    );
