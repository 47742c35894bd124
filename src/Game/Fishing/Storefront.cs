using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>The tackle shop on the beach, and the stall for bait beside it.</summary>
public sealed class Storefront : Site
{
    /// <summary>The upper share of the house is roof and sign; below them is the window with the rods.</summary>
    const float Roof = .5f;

    readonly Sprite house,
        stall;

    public Storefront(Room room)
        : base(room, Building.Shop, "prop/sign-shop", () => Open(UI_Popup_Fishing_Shop.House))
    {
        house = Put(room, "tackle");
        stall = Put(room, "baitstand");
        Answer(stall, () => Open(UI_Popup_Fishing_Shop.Bait));
        Answer(house, () => Open(UI_Popup_Fishing_Shop.House));
        Rods = house.Add(new Node { Size = new(house.Size.X * .8f, house.Size.Y * (1 - Roof)), Anchor = new(.5f, (1 + Roof) / 2) });
        Answer(Rods, () => Open(UI_Popup_Fishing_Shop.Rods), house);
        Show();
    }

    public Node House => house;
    public Node Rods { get; }
    public Node Stall => stall;

    protected override (Sprite, string)[] Parts => [(house, "tackle"), (stall, "baitstand")];

    static void Open(int page) => UIManager.Open<UI_Popup_Fishing_Shop>().Shop_Select_Menu(page);
}
