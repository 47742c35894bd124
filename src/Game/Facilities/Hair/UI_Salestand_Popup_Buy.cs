/*
 * Offers the stand's place at its fixed price and closes only when the purchase goes through; if
 * the place is bought already or can't be paid, the stand answers false and the popup stays.
 */
using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>Sells the place for a wig stand.</summary>
[Popup("UI-Popup_Confirm_SalestandBuy")]
public sealed class UI_Salestand_Popup_Buy : Popup
{
    protected override Node Layout() =>
        Panel(
            "Kind_Stand",
            820,
            new Skin("stage", 660, 330) { Clips = true, Kids = [new Sprite("prop/works", 420, 290) { Position = new(0, 10) }] },
            Say("Stand_Buy_Message"),
            Buy(Data_Hair_SaleStand.Field, Salestand_Buy, 340)
        );

    void Salestand_Buy()
    {
        Click();
        if (Data_Hair_SaleStand.instance.Buy_Salestand_Field())
            Hide();
    }
}
