/*
 * Shows the looks of one building as cards, in a list that Create_Items fills.
 */
using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>Other looks for a building of the dock.</summary>
[Popup("UI-Popup_Fishing_Shop_Building_Skin")]
public sealed class UI_Popup_Fishing_Shop_Building_Skin : Popup
{
    readonly Node list = new() { Size = new(600, 380) };

    protected override Node Layout() => Panel("Fishing_Looks", 720, list);

    /// <summary>
    /// The width grows with the looks: three take three card widths and 3 * 20 + 16 = 76 more.
    /// </summary>
    public void Create_Items(Building building) =>
        list.Add(new GoodsPage(building.Looks, list.Size with { X = building.Looks.Count() * (ItemCard.Standard.X + 20) + 16 }, _ => { }));
}
