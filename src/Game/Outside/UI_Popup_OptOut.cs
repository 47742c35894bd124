/*
 * One window serves both laws: the name it was opened under picks the flag to read and the setter
 * to call.
 */
using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>Switches off whatever counts how the game is played.</summary>
[Popup("UI-Popup_OptOut_CCPA")]
[Popup("UI-Popup_OptOut_GDPR")]
public sealed class UI_Popup_OptOut : Popup
{
    protected override Node Layout()
    {
        var (isOut, optOut) = Name.EndsWith("CCPA") ? (CCPA.isCCPA, (Action<bool>)CCPA.CCPAOptOut) : (CCPA.isGDPR, CCPA.GDPROptOut);
        return Panel(
            "Popup_OptOut_Title",
            820,
            Say("Popup_OptOut_Message"),
            new Toggle(!isOut, counted =>
            {
                Click();
                // The switch means "counted", the reverse of the flag, so on passes false.
                optOut(!counted);
            })
        );
    }
}
