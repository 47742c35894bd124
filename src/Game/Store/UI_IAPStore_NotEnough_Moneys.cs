/*
 * Shows the shortfall for a price, with the icon of the money and a text on where it comes from.
 * Show_NotEnough_Moneys has to follow the opening, as it fills these parts and keeps the money
 * that the store button passes on.
 */
using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>Tells how much of some money is missing, and leads to where the store has it.</summary>
[Popup("UI-Popup_NotEnough_Moneys")]
[Popup("UI-Popup_NotEnough_Crystal")]
public sealed class UI_IAPStore_NotEnough_Moneys : Popup
{
    readonly Sprite icon = Icon("apple", 150);
    readonly Words comfort = Say("");
    readonly Label missing = Line(Type.Heading);
    readonly SoapButton store;
    Money money = Money.Apple;

    public UI_IAPStore_NotEnough_Moneys() => store = Button("Menu_Store", Go_IAPStore_Money, Tone.Buy);

    protected override Node Layout() =>
        Panel("Popup_NotEnough_Title", 800, icon, missing, comfort, Row(Button("Button_Ok", Leave), store));

    public void Show_NotEnough_Moneys(Price price)
    {
        money = price.Money;
        store.On = UI_IAPStore.Sells(money);
        icon.Picture = "icon/" + money.Icon;
        comfort.Set(money.Source);
        // A price of 50 with 30 owned shows 20, in the price's own format.
        missing.Text = $"{price with { Amount = price.Amount - money.Owned }}";
    }

    void Go_IAPStore_Money()
    {
        Leave();
        UI_IAPStore.Sell(money);
    }
}
