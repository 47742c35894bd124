using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>Explains where the crystals come from before the offers of others open.</summary>
[Popup("UI-Popup_Offerwall")]
public sealed class UI_Popup_Offerwall : Popup
{
    protected override Node Layout() =>
        Panel("Popup_Offerwall_Message_06", 820, Icon("crystal", 170), Say("Popup_Offerwall_Message_05"), Button("Button_Ok", Open_Offerwall, Tone.Buy));

    void Open_Offerwall()
    {
        Click();
        OfferwallManager.ShowOfferwall();
        Hide();
    }
}
