/*
 * Shows one costume by its head, with its price or, once owned, a check. The constructor leaves
 * the price empty; the setter of Picked fills in all that changes, so it has to be set once after
 * making the tile and again when the choice or the ownership changes.
 */
using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>One costume of the set: whose it is, and what it costs alone.</summary>
public sealed class UI_IAPStore_Costume_ItemData : Button
{
    public Data_Staff_Business_Costume Costume { get; }
    readonly Skin back = new("card") { Grow = new(1) };
    readonly Label price = Line(Type.Number.At(31), "", 190, 44);
    readonly Sprite head;
    readonly Sprite mark = new("icon/check", 60) { Tint = Ink.Leaf };

    public UI_IAPStore_Costume_ItemData(Data_Staff_Business_Costume costume, float width, Action tap)
    {
        Costume = costume;
        (Size, Tap) = (new(width, 190), tap);
        Add(back);
        head = Add(new Sprite("head/" + costume.Business_Staff_Costume_Icon, 128)).At(width / 2, 74);
        Add(price).At(width / 2, 158);
        Add(mark).At(width - 34, 34);
    }

    public bool Picked
    {
        set
        {
            back.Look = value ? "card-on" : "card";
            mark.On = Costume.Owned;
            head.Alpha = price.Alpha = value || Costume.Owned ? 1 : .5f;
            // An owned costume has no price below, so its head moves from 74 to 95, the middle of
            // the 190.
            head.Y = Costume.Owned ? 95 : 74;
            price.Text = Costume.Owned ? "" : $"{new Price(Money.Crystal, Costume.Business_Staff_Costume_Buy)}";
        }
    }
}
