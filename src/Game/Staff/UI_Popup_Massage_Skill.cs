/*
 * Lists the massage skills as cards in a grid, each with a foot that fits its state: locked,
 * learned, to be had elsewhere, or for sale. A tap on an open skill leads to the detail popup, and
 * when that closes all cards are refreshed. Cards, grid children and skill rows share one order,
 * so a place in one is the place in the others.
 */
using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>All kinds of massage, learned or not.</summary>
[Popup("UI-Popup_Massage_Skill")]
public sealed class UI_Popup_Massage_Skill : Popup
{
    /// <summary>
    /// Filled by Card in the order of the skill rows; Refresh finds the card of a skill by its
    /// place.
    /// </summary>
    readonly List<(ItemCard Card, Badge New)> cards = [];

    static List<Data_Skill_Massage> Skills => Json_Skill_Massage.instance.Rows;

    protected override Node Layout()
    {
        ADManager.Show_Banner();
        // Comes before the cards are made, as they and Next read which skills are open.
        Json_Skill_Massage.instance.OpenByHonor();
        var grid = Stack.Grid(3, 16, Skills.Select((_, i) => (Node)Card(i)));
        var list = new ListView(912, 1240, grid);
        // Next is null when nothing can be improved or learned and no skill is still closed; the
        // list then isn't moved.
        if (Next is { } next)
            list.Reveal(grid.Children[Skills.IndexOf(next)], 0);
        return Panel("Popup_Skill_Title", 1024, Say("Popup_Skill_Message"), list);
    }

    /// <summary>What can be improved or learned now; else what Honor opens next.</summary>
    static Data_Skill_Massage? Next =>
        Skills.Find(skill => skill.Skill_massage_get == 1 ? skill.Progress >= 1 : skill is { Skill_massage_open: 1, Skill_Massge_type: 0 })
        ?? Skills.Find(skill => skill.Skill_massage_open == 0);

    ItemCard Card(int place)
    {
        var skill = Skills[place];
        var stage = skill.Skill_massage_get == 1 ? "warm" : "cool";
        var card = new ItemCard(new Words(Type.Name, skill.Skill_Massage_name), new Sprite($"skill/{place + 1:00}", 150), stage, () => Open(place)) { Name = skill.Skill_Massage_name };
        // Must be in the list before Refresh, which looks the card up by its place.
        cards.Add((card, card.Mark(Texts.Get("Badge_New"))));
        Refresh(place);
        return card;
    }

    /// <summary>
    /// The order of the cases counts: a closed skill shows the Honor it needs whatever its type,
    /// and a learned one its level even if it came from elsewhere. Only what is left with type 0
    /// gets a price.
    /// </summary>
    void Refresh(int place)
    {
        var skill = Skills[place];
        var (card, mark) = cards[place];
        mark.On = skill is { Skill_massage_open: 1, Skill_massage_get: 0, Skill_Massge_type: 0 };
        if (skill.Skill_massage_open == 0)
            card.Lock($"{Texts.Icon("Icon_Honor")} {skill.Skill_massage_honor}");
        else if (skill.Skill_massage_get == 1)
            card.Foot(skill.Progress >= 1 ? Button("Skill_Button_Upgrade", () => Open(place), Tone.Use, 244) : Level(skill));
        else if (skill.Skill_Massge_type != 0)
            card.Foot(Button("Popup_Skill_Event", () => Open(place), Tone.Honey, 244));
        else
            card.Sell(skill.Price);
    }

    static Stack Level(Data_Skill_Massage skill) =>
        Row(
            Line(Type.Name.In(Ink.Bronze), Texts.Get("Popup_Skill_Level_Short", skill.Skill_massage_lv), 110, 50),
            new Gauge(112, "lagoon") { Share = skill.Progress }
        );

    void Open(int place)
    {
        Click();
        var skill = Skills[place];
        if (skill.Skill_massage_open == 0)
        {
            GameManager.instance.Send_System_Message_Honor(skill.Skill_massage_honor);
            return;
        }
        var info = UIManager.Open<UI_Popup_Massage_Skill_Info>();
        info.Open_Skill_Info(place);
        info.Closed += _ => RefreshAll();
    }

    /// <summary>What was spent on one skill is missing for the others.</summary>
    void RefreshAll()
    {
        for (int i = 0; i < cards.Count; i++)
            Refresh(i);
    }
}
