/*
 * Asks before a payment, with a picture, a line of text and two buttons: one closes the popup, the
 * other shows the price and pays. Layout only sets up empty parts, so Ask has to follow the
 * opening, and just once, because it adds to the stage and the buttons without clearing them.
 */
using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>Crystals are rare: stores ask before they take them.</summary>
[Popup("UI-Popup_Check_Purchase")]
public sealed class UI_IAPStore_CheckPurchase : Popup
{
    readonly Skin stage = new("stage", 600, 260) { Clips = true };
    readonly Words title = new(Type.Title, "Popup_Check_Title");
    readonly Label what = Line(Type.Title.At(56));
    readonly Stack buttons = Row();

    protected override bool HasClose => false;

    protected override Node Layout() => Panel(title, 760, stage, what, buttons);

    public void Ask(Offer offer) => Ask(
            Row(offer.Presents.Select(present => present.Picture(new(180)))),
            string.Join("  ", offer.Presents.Select(present => present.Name)),
            offer.Price,
            offer.Buy
        );

    /// <summary>`buy` pays the price. What isn't wrapped up has a title of its own.</summary>
    public void Ask(Node picture, string text, Price price, Action buy, string title = "Popup_Check_Title")
    {
        this.title.Set(title);
        stage.Add(Rays());
        stage.Add(picture);
        what.Text = text;
        buttons.Add(Button("Button_NoThanks", Close, Tone.Quiet, 290));
        // The joined actions run in order: the popup is told to leave first, and `buy` comes
        // after.
        buttons.Add(Buy(price, Leave + buy, 290));
    }
}
