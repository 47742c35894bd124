/*
 * Runs the errand lists of the feasts: progress is counted while the feast lasts, a full errand
 * can be claimed once, and daily lists are cleared in the morning. Json_Event_Quest holds all of
 * this logic; the sealed tables below it only choose the feast, the currency, the common pay and
 * whether the list is daily. Callers can work through IErrands without knowing the row type. To
 * pay out, they check Claimable, read Reward, call Claim and give the sum themselves.
 */
namespace Mewbay.Game;

/// <summary>An errand of a feast. Its index says what counts for it.</summary>
public abstract class Data_Event_Quest : Row
{
    /// <summary>
    /// Count stops at Max_Count; Complete is 0 until the errand is claimed, then 1.
    /// </summary>
    [Saved]
    public int Count,
        Complete;
    public int Max_Count;
    public string Content = "";

    /// <summary>
    /// With a Max_Count of 10, a Count of 9 isn't enough and 10 is; once Complete is 1 it stays
    /// false, whatever the count.
    /// </summary>
    public bool Claimable => Complete == 0 && Count >= Max_Count;

    /// <summary>How much it pays; 0 where all errands of its list pay the same.</summary>
    public virtual int Value => 0;
}

/// <summary>
/// For lists whose rows name their own pay. A Reward_Value of 0 falls back to the `each` of the
/// list.
/// </summary>
public abstract class Data_Event_Quest_WithReward : Data_Event_Quest
{
    public int Reward_Value;
    public string Name = "";
    public override int Value => Reward_Value;
}

/// <summary>The errands of a feast, whatever columns their table has.</summary>
public interface IErrands
{
    IReadOnlyList<Data_Event_Quest> Quests { get; }

    /// <summary>Something waits to be claimed.</summary>
    bool isComplete { get; }

    Sum Reward(Data_Event_Quest quest);

    /// <summary>Marks it; what it pays is for the caller to give, in the same tick.</summary>
    void Claim(Data_Event_Quest quest);
}

/// <summary>The errands of a feast. They count only while it lasts. `each` is what one pays whose row doesn't say it; the daily ones begin anew every
/// morning.</summary>
public abstract class Json_Event_Quest<TSelf, TRow>(
    int number,
    string name,
    string cloudName,
    Feast feast,
    Func<Data_Event_Quest, Money> pays,
    int each = 0,
    bool daily = false
) : Table<TSelf, TRow>(number, name, Merge.ByIndex, cloudName), IErrands
    where TSelf : Json_Event_Quest<TSelf, TRow>
    where TRow : Data_Event_Quest, new()
{
    /// <summary>
    /// IReadOnlyList is covariant, so the rows can be handed out as their base type without a copy.
    /// </summary>
    public IReadOnlyList<Data_Event_Quest> Quests => Rows;
    public bool isComplete => Rows.Exists(r => r.Claimable);

    /// <summary>
    /// The row's own value wins if it is above 0: a Christmas errand has none and pays 10, an
    /// anniversary errand with 5 pays 5.
    /// </summary>
    public Sum Reward(Data_Event_Quest quest) => new(pays(quest), quest.Value > 0 ? quest.Value : each);

    /// <summary>
    /// Adds progress to the open errands with this id, in lists that aren't daily too. Outside the
    /// feast nothing changes and nothing is saved.
    /// </summary>
    public void Count_DailyQuest(int id, double value)
    {
        if (!feast.On)
            return;
        // Fractions are dropped at each call, so 0.9 adds nothing. The sum is a double and is
        // capped before the cast: 8 plus 5.9 with a maximum of 10 becomes 13, then 10. Rows that
        // share the id all advance.
        foreach (var quest in Rows.Where(r => r.index == id && r.Complete == 0))
            quest.Count = (int)Math.Min(quest.Count + Math.Truncate(value), quest.Max_Count);
        Save();
    }

    public void Claim(Data_Event_Quest quest)
    {
        // Claimable isn't checked here, so the caller has to do that first.
        quest.Complete = 1;
        Save();
    }

    public override void NewDay(bool monday)
    {
        if (!daily)
            return;
        // Clearing Complete along with Count lets yesterday's claimed errands be earned again;
        // this doesn't depend on the feast being on.
        foreach (var quest in Rows)
            (quest.Count, quest.Complete) = (0, 0);
        Save();
    }
}

[Prefix("Event_Halloween_Quest_")]
public sealed class Data_Halloween_Quest : Data_Event_Quest;

public sealed class Json_Event_Halloween_Quest()
    : Json_Event_Quest<Json_Event_Halloween_Quest, Data_Halloween_Quest>(
        39,
        "Event_Halloween_Quest",
        "Cloud_Halloween_Quest",
        Feast.Halloween,
        _ => Money.Dice,
        each: 1
    );

[Prefix("Event_Christmas_Quest_")]
public sealed class Data_Christmas_Quest : Data_Event_Quest;

public sealed class Json_Event_Christmas_Quest()
    : Json_Event_Quest<Json_Event_Christmas_Quest, Data_Christmas_Quest>(
        42,
        "Event_Christmas_Quest",
        "Cloud_Event_Chrismas_Quest",
        Feast.Christmas,
        _ => Money.Chrismasball,
        each: 10,
        daily: true
    );

[Prefix("Event_1st_Quest_")]
public sealed class Data_1stAnniv_Quest : Data_Event_Quest_WithReward;

/// <summary>
/// The errand for cards pays hints and the others pay cards, so that one currency isn't earned by
/// spending time on itself alone. The amount comes from the row, as `each` stays 0.
/// </summary>
public sealed class Json_Event_1stAnniversary_Quest()
    : Json_Event_Quest<Json_Event_1stAnniversary_Quest, Data_1stAnniv_Quest>(
        53,
        "Event_1stAnniversary_Quest",
        "Cloud_1stAnniversary_Quest",
        Feast.Birthday,
        quest => quest.index == FeastQuest.Cards ? Money.Hint : Money.Card
    );

[Prefix("Event_SummerFesta_Quest_")]
public sealed class Data_SummerFesta_Quest : Data_Event_Quest_WithReward;

public sealed class Json_Event_SummerFesta_Quest()
    : Json_Event_Quest<Json_Event_SummerFesta_Quest, Data_SummerFesta_Quest>(
        54,
        "Event_SummerFesta_Quest",
        "Cloud_SummerFesta_Quest",
        Feast.SummerFestival,
        _ => Money.SummerFesta_Tube
    );

[Prefix("SummerFesta_Achievement_Quest_")]
public sealed class Data_SummerFesta_Achievement : Data_Event_Quest_WithReward;

/// <summary>
/// Has rows of its own, so progress must be counted here separately from the other summer list,
/// though both pay tubes.
/// </summary>
public sealed class Json_Event_SummerFesta_Achievement()
    : Json_Event_Quest<Json_Event_SummerFesta_Achievement, Data_SummerFesta_Achievement>(
        55,
        "Event_SummerFesta_Achievement",
        "Cloud_SummerFesta_Achievement",
        Feast.SummerFestival,
        _ => Money.SummerFesta_Tube
    );

[Prefix("Event_Halloween_2022_Quest_")]
public sealed class Data_2022_Hallowen_Quest : Data_Event_Quest_WithReward;

/// <summary>
/// Unlike the other lists with a Reward_Value, this one begins anew each day.
/// </summary>
public sealed class Json_Event_2022_Halloween_Quest()
    : Json_Event_Quest<Json_Event_2022_Halloween_Quest, Data_2022_Hallowen_Quest>(
        67,
        "Event_2022_Halloween_Bingo_Quest",
        "Cloud_2022_Halloween_Quest",
        Feast.HalloweenBingo,
        _ => Money.Bingo,
        daily: true
    );
