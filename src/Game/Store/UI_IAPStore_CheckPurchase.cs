using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// Crystals are rare: the store asks before it takes them.
[Popup("UI-Popup_Check_Purchase")]
public sealed class UI_IAPStore_CheckPurchase : Popup
{
    readonly Skin stage = new("stage", 600, 260) { Clips = true };
    readonly Label what = Line(Type.Title.At(56));
    readonly Stack buttons = Row();

    protected override bool HasClose => false;

    protected override Node Layout() => Panel("Popup_Check_Title", 760, stage, what, buttons);

    public void Ask(Offer offer) => Ask(Icon(offer.Kind.Icon, 180), "+ " + Calcuration_Value.Change_Value(offer.Amount), offer.Price, offer.Give);

    /// `buy` comes when the price is paid.
    public void Ask(Node picture, string text, Price price, Action buy)
    {
        stage.Add(Rays());
        stage.Add(picture);
        what.Text = text;
        buttons.Add(Button("Button_NoThanks", Close, Tone.Quiet, 290));
        buttons.Add(Buy(price, () => Buy_Item(price, buy), 290));
    }

    void Buy_Item(Price price, Action buy)
    {
        Leave();
        if (price.Pay())
            buy();
    }
}
