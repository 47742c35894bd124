/*
 * Shows one cloth worn by a guest, with its facts and, while its Get is 0, a button to buy it.
 * Show is meant to be called once after opening, as it adds to the foot without clearing it. A
 * purchase that succeeds plays a cheer and then hides the popup.
 */
using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>A swimsuit or a tube, tried on.</summary>
[Popup("UI-Popup_Waterpark_ClothShop_Info")]
public sealed class UI_Popup_Waterpark_ClothShop_Info : Popup
{
    /// <summary>So long he is happy with it.</summary>
    const float Joy = 1.3f;

    readonly Label title = Line(Type.Title, " ");
    readonly Model guest = new(370);
    readonly Words about = Say("");
    readonly Stack foot = Column();

    protected override Node Layout()
    {
        var stage = new Skin("stage", 700, 430) { Clips = true, Kids = [Rays(), guest] };
        return Panel(title, 860, stage, about, foot);
    }

    public void Show(ClothShop shop, Data_Waterpark_Clothes cloth)
    {
        title.Text = Texts.Get(shop.Name);
        about.Set(cloth.Content);
        guest.Show(shop.Worn(cloth));
        foot.Add(
            Row(
                Fact(cloth.Field_03, Texts.Get(cloth.Field_04), 400),
                Fact("Massage_Field_02", $"{Texts.Icon("Icon_Honor")} +{cloth.Add_Honor}", 280)
            )
        );
        if (cloth.Get == 0)
            foot.Add(Buy(cloth.Price, () => Buy_Item(shop, cloth), 320));
    }

    void Buy_Item(ClothShop shop, Data_Waterpark_Clothes cloth)
    {
        if (!shop.Buy(cloth))
            return;
        // Show added the buy button last, so it is the last child; it goes at once so that it
        // can't be tapped again during the cheer.
        foot.Children[^1].Destroy();
        guest.Clip = "Cheer";
        Effects.Rise(guest, "fx/heart", 5);
        After(Joy, Hide);
    }
}
