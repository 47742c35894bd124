using System.Globalization;
using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>A long-running goal. Some offer twice their reward for an ad.</summary>
public sealed class AchievementRow : QuestRow
{
    /// <summary>In the order of `Goal`.</summary>
    static readonly string[] icons = (
        "calendar apple star staff facility honor heart bone cushion music hand bed promote salon wig "
        + "pencil scissors paper ad waterpark tube wave crystal fish bait starfish trophy rod boat gear"
    ).Split(' ');

    readonly Data_Achievement goal;

    public AchievementRow(Data_Achievement goal)
        : base(
            icons[(int)goal.Goal],
            goal.Achievement_Quest_Content,
            Reward(goal)
        )
    {
        this.goal = goal;
        Refresh();
    }

    static Sum Reward(Data_Achievement goal) => new(Rewards[goal.Achievement_Quest_Reward], goal.Achievement_Quest_Reward_Value);

    static Json_Achievement_Quest Table => Json_Achievement_Quest.instance;

    public override QuestState State =>
        goal.Claimable ? QuestState.Claimable
        : goal.Achievement_Quest_Complete == 1 ? QuestState.Claimed
        : QuestState.Running;

    protected override (double, double) Progress => (goal.Achievement_Quest_Count, goal.Achievement_Quest_Max_Count);

    protected override string Short(double value) =>
        goal.Goal == Goal.Apples ? ConvertValue(value) : value.ToString(CultureInfo.InvariantCulture);

    public override void Refresh()
    {
        Table.Bring_UpToDate(goal);
        base.Refresh();
    }

    protected override void Claim(Vector2 from)
    {
        if (goal.Achievement_Quest_Reward_Ad == 0)
            Achievement_Complete(1, from);
        else
            UIManager.Open<UI_Popup_AchievementBonus>().Ask(Reward(goal), times => Achievement_Complete(times, from));
    }

    void Achievement_Complete(int times, Vector2 from)
    {
        if (!goal.Claimable)
            return;
        Deeds.Count(Deed.QuestRewarded);
        goal.Achievement_Quest_Complete = 1;
        Table.Save();
        Table.Check_Complete();
        Reward(goal).Times(times).Give(from);
        if (!Destroyed)
            Refresh();
    }
}
