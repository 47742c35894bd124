/*
 * Offers three pages: bait, a grid of rod cards and the floors of the house. A rod card leads on
 * to Open_Fishingrod_Info, which shows the rods of that line, while Look opens the popup that
 * suits a single bait or rod.
 */
using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>The tackle shop: bait, the rods of each chair, and the house itself.</summary>
[Popup("UI-Popup_Fishing_Shop")]
public sealed class UI_Popup_Fishing_Shop : Shuttered
{
    /// <summary>
    /// Positions in Pages, also used by Storefront to open the right page; reorder both together.
    /// </summary>
    public const int Bait = 0,
        Rods = 1,
        House = 2;

    protected override Building Building => Building.Shop;

    protected override (string Name, Func<Node> Page)[] Pages =>
        [("Fishing_Bait", BaitPage), ("Fishing_Rods", RodPage), ("Fishing_House", () => new FloorPage(Building.Shop))];

    protected override Node Layout() => Layout("Fishing_Shop_Title");

    static Node BaitPage() => new GoodsPage(Json_Fishing_Bait.instance.Rows, Window, Look);

    Node RodPage() => Stack.Grid(2, 16, FishingManager.instance.Lines.Select(line => new RodLineCard(line, () => Open_Fishingrod_Info(line))));

    /// <summary>All rods of a chair.</summary>
    void Open_Fishingrod_Info(RodLine line)
    {
        Click();
        Show(() =>
        {
            var back = Button("Manual_Back", () => Shop_Select_Menu(Rods), Tone.Quiet, Durability.Wide);
            var about = Column(Heading("Fishing_For_Chair", line.Number + 1), new Durability(line), back);
            return Column(Row(new GoodsWindow(line.Rods, line.Warm, 460, 330), about), new GoodsPage(line.Rods, new(Window.X, 750), Look));
        });
    }

    /// <summary>One thing alone.</summary>
    static void Look(IGoods goods)
    {
        // The kind of goods decides the popup; goods of another kind are left without an answer.
        if (goods is Data_Bait bait)
            UIManager.Open<UI_Popup_Fishing_Shop_Bait_Info>().Show_Bait_Info(bait);
        else if (goods is Data_Fishingrod rod)
            UIManager.Open<UI_Popup_Fishing_Shop_FishingRod_Info>().Show(rod);
    }
}
