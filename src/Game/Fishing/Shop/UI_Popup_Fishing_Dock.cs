/*
 * Offers two pages, one with a card for each berth and one for the floors of the jetty. A card
 * leads on to Open_Boat_Info, which shows the berth's boats in place of the page, and a boat there
 * opens its own popup.
 */
using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>The jetty's popup: the boats of its berths, and the jetty itself.</summary>
[Popup("UI-Popup_Fishing_Dock")]
public sealed class UI_Popup_Fishing_Dock : Shuttered
{
    /// <summary>
    /// These numbers are positions in Pages, so both must change together.
    /// </summary>
    public const int Boats = 0,
        Jetty = 1;

    protected override Building Building => Building.Jetty;

    protected override (string Name, Func<Node> Page)[] Pages => [("Fishing_Boats", BoatPage), ("Fishing_Jetty", () => new FloorPage(Building.Jetty))];

    protected override Node Layout() => Layout("Fishing_Jetty");

    Node BoatPage() => Column(FishingManager.instance.Berths.Select(berth => new BerthCard(berth, () => Open_Boat_Info(berth))));

    /// <summary>All boats of a berth.</summary>
    void Open_Boat_Info(Berth berth)
    {
        Click();
        Show(() =>
        {
            var back = Button("Manual_Back", () => Shop_Select_Menu(Boats), Tone.Quiet, 260);
            var head = Row(new GoodsWindow(berth.Boats, warm: false, 460, 330), Column(Heading(berth.Title), new BerthState(berth), back));
            // The cast holds as long as a berth's goods are Data_Boat; anything else would throw
            // when tapped.
            return Column(head, new GoodsPage(berth.Boats, new(Window.X, 750), boat => UIManager.Open<UI_Popup_Boat_Info>().Show((Data_Boat)boat)));
        });
    }
}
