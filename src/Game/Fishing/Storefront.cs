using Mewbay.Engine;

namespace Mewbay.Game;

/// The tackle shop as it stands on the beach: a plot at first, then the house, and a stall for bait beside it.
public sealed class Storefront
{
    /// The upper share of the house is roof and sign; below them is the window with the rods.
    const float Roof = .5f;

    readonly Sprite house,
        stall,
        plot;

    public Storefront(Room room)
    {
        plot = Put(room, "prop/sign-shop");
        plot.Picture = "prop/sign-shop";
        house = Put(room, "tackle");
        stall = Put(room, "baitstand");
        Open(plot, plot, UI_Popup_Fishing_Shop.House);
        Open(stall, stall, UI_Popup_Fishing_Shop.Bait);
        Open(house, house, UI_Popup_Fishing_Shop.House);
        Rods = house.Add(new Node { Size = new(house.Size.X * .8f, house.Size.Y * (1 - Roof)), Anchor = new(.5f, (1 + Roof) / 2) });
        Open(Rods, house, UI_Popup_Fishing_Shop.Rods);
    }

    /// What the lesson leads to, one after the other.
    public Node Plot => plot;
    public Node House => house;
    public Node Rods { get; }
    public Node Stall => stall;

    static Sprite Put(Room room, string family)
    {
        var (place, box) = (room.Plan.Places.First(place => place.Family == family), Boxes.Of(family));
        return room.Floor.Add(new Sprite("", box.Width, box.Height) { Pivot = new(.5f, box.Foot / box.Height) }).At(place.X, place.Y);
    }

    static void Open(Node thing, Node shown, int page)
    {
        void Enter()
        {
            Kit.Click();
            UIManager.Open<UI_Popup_Fishing_Shop>().Shop_Select_Menu(page);
        }
        (thing.Solid, thing.Touch) = (true, new Touch(thing, Enter, shown));
    }

    public void Show(bool built = false)
    {
        var look = Building.Shop.Shown;
        (plot.On, house.On, stall.On) = (look == null, look != null, look != null);
        if (look == null)
            return;
        (house.Picture, stall.Picture) = (look.Picture, look.Picture.Replace("tackle", "baitstand"));
        if (!built)
            return;
        Sfx.Facility_Buy.Play();
        Effects.Cloud(house);
        Effects.Cloud(stall);
    }
}
