using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>A sentence that the player has to have seen.</summary>
[Popup("UI-Popup_Message")]
[Popup("UI-Popup_Halloween_Trap")]
public sealed class UI_Popup_Message : Popup
{
    readonly Words message = Say("");

    protected override Node Layout() => Panel("Popup_Message_Title", 860, message, Button("Button_Ok", Leave));

    public void SetMessage(string key) => message.Set(key);
}
