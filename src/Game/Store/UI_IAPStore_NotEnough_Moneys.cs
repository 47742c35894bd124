using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// Tells how much of a currency is missing.
[Popup("UI-Popup_NotEnough_Moneys")]
public sealed class UI_IAPStore_NotEnough_Moneys : Popup
{
    readonly Sprite icon = Icon("apple", 150);
    readonly Label missing = Line(Type.Heading);

    readonly SoapButton shop;

    public UI_IAPStore_NotEnough_Moneys() => shop = Button("Menu_Store", Go_Store, Tone.Buy);

    protected override Node Layout() =>
        Panel("Popup_NotEnough_Title", 800, icon, Say("Popup_NotEnough_Message"), missing, Row(Button("Button_Ok", Leave), shop));

    public void Show_NotEnough_Moneys(Price price)
    {
        icon.Picture = "icon/" + price.Money.Icon;
        missing.Text = Calcuration_Value.Change_Value(price.Amount - price.Money.Owned);
        shop.On = UI_Store.Sells(price.Money);
    }

    void Go_Store()
    {
        Leave();
        UIManager.Open<UI_Store>();
    }
}

/// Crystals and black tickets are few: here the icon says enough.
[Popup("UI-Popup_NotEnough_Crystal")]
[Popup("UI-Popup_NotEnough_Blackticket")]
public sealed class UI_Popup_NotEnough_Rare : Popup
{
    protected override Node Layout() =>
        Panel(
            "Popup_NotEnough_Title",
            800,
            Icon(Name.EndsWith("Crystal") ? "crystal" : "ticket", 150),
            Say("Popup_NotEnough_Message"),
            Button("Button_Ok", Leave)
        );
}
