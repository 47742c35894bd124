/*
 * Lists the quests of a feast, one row each, for several popups that share this class and differ
 * only in their name. The name picks the table, which supplies the quests and their rewards. Each
 * row reads its state and progress straight from its quest, and on a claim tells the table first
 * and then gives the reward.
 */
using System.Numerics;
using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>What a feast asks for, beside the quests of every day.</summary>
[Popup("UI-Popup_Halloween_Quest")]
[Popup("UI-Popup_Halloween_2022_Quest")]
[Popup("UI-Popup_Chrismas_Quest")]
[Popup("UI-Popup_1stAnniversary_Quest")]
[Popup("UI-Popup_SummerFesta_Quest")]
[Popup("UI-Popup_SummerFesta_Achievement")]
public sealed class UI_Popup_Errands : Popup
{
    const float Tallest = 1000;

    /// <summary>
    /// The last arm serves the summer achievements, but it also catches any name not listed, so a
    /// new Popup attribute needs its own arm here or it shows those achievements.
    /// </summary>
    IErrands Table =>
        Name switch
        {
            "UI-Popup_Halloween_Quest" => Json_Event_Halloween_Quest.instance,
            "UI-Popup_Halloween_2022_Quest" => Json_Event_2022_Halloween_Quest.instance,
            "UI-Popup_Chrismas_Quest" => Json_Event_Christmas_Quest.instance,
            "UI-Popup_1stAnniversary_Quest" => Json_Event_1stAnniversary_Quest.instance,
            "UI-Popup_SummerFesta_Quest" => Json_Event_SummerFesta_Quest.instance,
            _ => Json_Event_SummerFesta_Achievement.instance,
        };

    protected override Node Layout()
    {
        var rows = Stack.Column(14, Table.Quests.Select(quest => new ErrandRow(Table, quest)));
        string title = Table is Json_Event_SummerFesta_Achievement ? "Quest_Tab_Achievement" : "Event_Errands";
        // Three quests make a list 516 high; from six on, 6 * 162 + 30 = 1002 passes Tallest and
        // the height stays at 1000.
        return Panel(title, 1010, new ListView(900, Math.Min(Tallest, Table.Quests.Count * 162 + 30), rows));
    }
}

/// <summary>An errand of a feast.</summary>
public sealed class ErrandRow : QuestRow
{
    /// <summary>By the word in the key of its text.</summary>
    static readonly Dictionary<string, string> icons = new()
    {
        ["Dice"] = "dice",
        ["Visit"] = "calendar",
        ["Massages"] = "hand",
        ["Apples"] = "apple",
        ["Snowball"] = "ball",
        ["Presents"] = "giftbox",
        ["Pairs"] = "hearts",
        ["Cards"] = "card",
        ["Prizes"] = "trophy",
        ["Tubes"] = "tube",
        ["Ads"] = "ad",
        ["Crystals"] = "crystal",
        ["Songs"] = "music",
        ["Boosts"] = "boost",
        ["Catnip"] = "catnip",
    };

    readonly IErrands table;
    readonly Data_Event_Quest quest;

    /// <summary>
    /// The icon hangs on the second word of the text key, so "A_Dice_B" gives "dice". A key without
    /// an underscore, or with a word missing from icons, throws here.
    /// </summary>
    public ErrandRow(IErrands table, Data_Event_Quest quest)
        : base(icons[quest.Content.Split('_')[1]], quest.Content, table.Reward(quest))
    {
        (this.table, this.quest) = (table, quest);
        // State and Progress read quest, which is still null while the base constructor runs, so
        // the row can only be refreshed here.
        Refresh();
    }

    public override QuestState State =>
        quest.Claimable ? QuestState.Claimable
        : quest.Complete == 0 ? QuestState.Running
        : QuestState.Claimed;

    protected override (double, double) Progress => (quest.Count, quest.Max_Count);

    protected override void Claim(Vector2 from)
    {
        table.Claim(quest);
        table.Reward(quest).Give(from);
    }
}
