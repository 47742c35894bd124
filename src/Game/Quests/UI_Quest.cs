/*
 * Shows two lists of quest rows on one shared page below a tab bar. Layout selects the first tab,
 * and SelectMenu, which the bar is given as its callback, empties the page and builds new rows
 * from the tables. Rows are sorted only then, so one that is claimed keeps its place until its tab
 * is built again.
 */
using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>What there is to do: today's quests with their bonus, and the long-running goals.</summary>
[Popup("UI-Popup_Quest")]
public sealed class UI_Quest : Popup, ITicks
{
    const float Wide = 900;
    readonly Node page = new() { Size = new(Wide, 1036) };
    readonly Badge daily = new("!", 40),
        achievements = new("!", 40);
    readonly TabBar tabs;

    public UI_Quest()
    {
        tabs = new TabBar(Wide, [new Words(Type.Name, "Quest_Tab_Daily"), new Words(Type.Name, "Quest_Tab_Achievement")], SelectMenu);
        // Each badge sits near the right end of its tab: 426 for the first half of the 900, 884
        // for the second.
        tabs.Add(daily).At(Wide / 2 - 24, 8);
        tabs.Add(achievements).At(Wide - 16, 8);
    }

    protected override Node Layout()
    {
        ADManager.Show_Banner();
        tabs.Select(0);
        return Panel("Hud_Quest", 1010, tabs, page);
    }

    /// <summary>0 today's quests, 1 the long goals.</summary>
    public void Select(int tab) => tabs.Select(tab);

    public void Tick() => (daily.On, achievements.On) = (Json_Daily_Quest.instance.isComplete, Json_Achievement_Quest.instance.isComplete);

    void SelectMenu(int id)
    {
        page.Clear();
        if (id == 0)
            ShowDaily();
        else
        {
            var goals = Json_Achievement_Quest.instance.Rows.Select(r => new AchievementRow(r));
            page.Add(new ListView(Wide, page.Size.Y, List(goals)));
        }
    }

    void ShowDaily()
    {
        // Made before the others, because each of them is handed its Refresh: a claim there counts
        // towards this bonus.
        var bonus = new DailyRow(Json_Daily_Quest.instance.Rows[0]);
        var quests = Json_Daily_Quest.instance.Rows.Where(r => r.Daily_Quest_Accept == 1).Select(r => new DailyRow(r) { Claimed = bonus.Refresh });
        page.Add(Column(bonus, new Skin("stitch", Wide - 60, 4), List(quests))).At(Wide / 2, 0).Pivot = new(.5f, 0);
    }

    /// <summary>First what can be claimed, then what is under way, then what is done.</summary>
    static Stack List(IEnumerable<QuestRow> rows) => Stack.Column(14, rows.OrderBy(r => r.State));
}
