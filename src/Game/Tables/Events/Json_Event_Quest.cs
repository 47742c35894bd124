namespace Mewbay.Game;

/// A quest of an event. Its index says what counts for it.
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

[Prefix("Event_Halloween_Quest_")]
public sealed class Data_Halloween_Quest : Data_Event_Quest;

public sealed class Json_Event_Halloween_Quest()
    : Table<Json_Event_Halloween_Quest, Data_Halloween_Quest>(39, "Event_Halloween_Quest", Merge.ByIndex, "Cloud_Halloween_Quest");

[Prefix("Event_Christmas_Quest_")]
public sealed class Data_Christmas_Quest : Data_Event_Quest;

public sealed class Json_Event_Christmas_Quest()
    : Table<Json_Event_Christmas_Quest, Data_Christmas_Quest>(42, "Event_Christmas_Quest", Merge.ByIndex, "Cloud_Event_Chrismas_Quest");

[Prefix("Event_1st_Quest_")]
public sealed class Data_1stAnniv_Quest : Data_Event_Quest_WithReward;

public sealed class Json_Event_1stAnniversary_Quest()
    : Table<Json_Event_1stAnniversary_Quest, Data_1stAnniv_Quest>(53, "Event_1stAnniversary_Quest", Merge.ByIndex, "Cloud_1stAnniversary_Quest");

[Prefix("Event_SummerFesta_Quest_")]
public sealed class Data_SummerFesta_Quest : Data_Event_Quest_WithReward;

public sealed class Json_Event_SummerFesta_Quest()
    : Table<Json_Event_SummerFesta_Quest, Data_SummerFesta_Quest>(54, "Event_SummerFesta_Quest", Merge.ByIndex, "Cloud_SummerFesta_Quest");

[Prefix("SummerFesta_Achievement_Quest_")]
public sealed class Data_SummerFesta_Achievement : Data_Event_Quest_WithReward;

public sealed class Json_Event_SummerFesta_Achievement()
    : Table<Json_Event_SummerFesta_Achievement, Data_SummerFesta_Achievement>(
        55,
        "Event_SummerFesta_Achievement",
        Merge.ByIndex,
        "Cloud_SummerFesta_Achievement"
    );

[Prefix("Event_Halloween_2022_Quest_")]
public sealed class Data_2022_Hallowen_Quest : Data_Event_Quest_WithReward;

public sealed class Json_Event_2022_Halloween_Quest()
    : Table<Json_Event_2022_Halloween_Quest, Data_2022_Hallowen_Quest>(
        67,
        "Event_2022_Halloween_Bingo_Quest",
        Merge.ByIndex,
        "Cloud_2022_Halloween_Quest"
    );
