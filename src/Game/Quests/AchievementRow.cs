/*
 * Shows one Data_Achievement as a quest row and pays its reward. State and Progress read the goal
 * directly, and Refresh brings it up to date through the table before the base redraws. Claim pays
 * at once or asks through the bonus popup first; both ways end in Achievement_Complete.
 */
using System.Globalization;
using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>A long-running goal. Some offer twice their reward for an ad.</summary>
public sealed class AchievementRow : QuestRow
{
    /// <summary>
    /// A goal without an entry here makes the constructor throw, so a new Goal used by the table
    /// needs an icon too.
    /// </summary>
    static readonly Dictionary<Goal, string> icons = new()
    {
        [Goal.Days] = "calendar",
        [Goal.Apples] = "apple",
        [Goal.Rabbit] = "star",
        [Goal.Guests] = "staff",
        [Goal.Pieces] = "facility",
        [Goal.Honor] = "honor",
        [Goal.Staff] = "heart",
        [Goal.Trash] = "bone",
        [Goal.Rests] = "cushion",
        [Goal.Chats] = "music",
        [Goal.Skills] = "hand",
        [Goal.Massages] = "bed",
        [Goal.Invitations] = "promote",
        [Goal.Salon] = "salon",
        [Goal.Wigs] = "wig",
        [Goal.Crafts] = "pencil",
        [Goal.Haircuts] = "scissors",
        [Goal.Reports] = "paper",
        [Goal.Ads] = "ad",
        [Goal.Waterpark] = "waterpark",
        [Goal.Wei] = "tube",
        [Goal.Swims] = "wave",
        [Goal.Crystals] = "crystal",
        [Goal.Fish] = "fish",
        [Goal.Bait] = "bait",
        [Goal.Starfish] = "starfish",
        [Goal.Giants] = "trophy",
        [Goal.Beauties] = "rod",
        [Goal.Boats] = "boat",
        [Goal.Repairs] = "gear",
    };

    readonly Data_Achievement goal;

    public AchievementRow(Data_Achievement goal)
        : base(
            icons[goal.Goal],
            goal.Achievement_Quest_Content,
            Reward(goal)
        )
    {
        // The base constructor runs before this field is set, so the refresh, which reads the
        // goal, has to come after it.
        this.goal = goal;
        Refresh();
    }

    /// <summary>
    /// Static, because the constructor passes its result to the base, where no instance member can
    /// be used yet.
    /// </summary>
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
        // With an ad on offer, the popup's answer decides how many times the reward is given;
        // without one it is given once.
        if (goal.Achievement_Quest_Reward_Ad == 0)
            Achievement_Complete(1, from);
        else
            UIManager.Open<UI_Popup_AchievementBonus>().Ask(Reward(goal), times => Achievement_Complete(times, from));
    }

    void Achievement_Complete(int times, Vector2 from)
    {
        // The popup answers later, so the goal is checked again; a second answer finds it no
        // longer claimable and gives nothing.
        if (!goal.Claimable)
            return;
        Deeds.Count(Deed.QuestRewarded);
        // Marked and saved before the reward is given, so that the goal is already closed when the
        // money arrives.
        goal.Achievement_Quest_Complete = 1;
        Table.Save();
        Table.Check_Complete();
        Reward(goal).Times(times).Give(from);
        // The row may have been removed while the popup was open.
        if (!Destroyed)
            Refresh();
    }
}
