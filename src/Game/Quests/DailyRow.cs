/*
 * Shows one daily quest, or the bonus in the table's first row, which counts the others already
 * claimed. State comes from the quest's saved count and completion mark, and Claim sets that mark,
 * saves, gives the reward and then calls Claimed.
 */
using System.Numerics;

namespace Mewbay.Game;

/// <summary>A quest of the day, or the bonus for claiming the others, which is the first of the table.</summary>
public sealed class DailyRow : QuestRow
{
    static readonly Dictionary<DailyQuest, string> icons = new()
    {
        [DailyQuest.Ads] = "ad",
        [DailyQuest.Massages] = "hand",
        [DailyQuest.Apples] = "apple",
        [DailyQuest.Invitations] = "promote",
        [DailyQuest.Arrivals] = "home",
        [DailyQuest.Rests] = "cushion",
        [DailyQuest.Chats] = "music",
        [DailyQuest.Trash] = "bone",
        [DailyQuest.Wigs] = "wig",
        [DailyQuest.Haircuts] = "scissors",
    };

    readonly Data_DailtyQuest quest;

    /// <summary>Called when the player has taken the reward.</summary>
    public Action? Claimed { get; init; }

    public DailyRow(Data_DailtyQuest quest)
        : base(
            IsBonus(quest) ? "gift" : icons[quest.Counts],
            quest.Daily_Quest_Content,
            Reward(quest)
        )
    {
        this.quest = quest;
        Refresh();
    }

    static Json_Daily_Quest Table => Json_Daily_Quest.instance;

    /// <summary>
    /// The place in the table alone makes a row the bonus, so the first row must stay first. It
    /// takes its icon and its money, Honor, from here instead of from its data.
    /// </summary>
    static bool IsBonus(Data_DailtyQuest quest) => quest == Table.Rows[0];

    static Sum Reward(Data_DailtyQuest quest) =>
        new(IsBonus(quest) ? Money.Honor : Rewards[quest.Daily_Quest_Reward_Type], quest.Daily_Quest_Reward_Value);

    /// <summary>
    /// Completion is asked first, because a claimed quest still has its full count and would
    /// otherwise look claimable again.
    /// </summary>
    public override QuestState State =>
        quest.Daily_Quest_Complete == 1 ? QuestState.Claimed
        : quest.Daily_Quest_Count >= quest.Daily_Quest_Max_Count ? QuestState.Claimable
        : QuestState.Running;

    protected override (double, double) Progress => (quest.Daily_Quest_Count, quest.Daily_Quest_Max_Count);

    public override void Refresh()
    {
        // Counted anew at each refresh: with four other quests claimed the count is 4, whatever
        // was there before.
        if (IsBonus(quest))
            quest.Daily_Quest_Count = Table.Rows.Skip(1).Count(r => r.Daily_Quest_Complete == 1);
        base.Refresh();
    }

    protected override void Claim(Vector2 from)
    {
        // Claiming the bonus is not reported as a rewarded quest.
        if (!IsBonus(quest))
            Deeds.Count(Deed.QuestRewarded);
        quest.Daily_Quest_Complete = 1;
        Table.Save();
        Table.Check_Complete();
        Reward(quest).Give(from);
        // Comes last, so that a listener which refreshes the bonus row already finds this quest
        // complete.
        Claimed?.Invoke();
    }
}
