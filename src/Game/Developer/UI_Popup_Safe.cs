using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>Takes a code. The developers' own opens their panel; without one in the settings, none does.</summary>
[Popup("UI-Popup_Safe")]
public sealed class UI_Popup_Safe : Popup
{
    readonly TextField code = Field(640, "Cloud_Code");

    protected override Node Layout() => Panel("Option_Code", 820, Icon("lock", 150), code, Button("Button_Ok", OnButtonClick));

    void OnButtonClick()
    {
        Click();
        if (code.Text == "" || code.Text != World.Platform.Settings.DeveloperCode)
        {
            Tell("Popup_Safe_Fail");
            return;
        }
        GameManager.instance.EditorMode = 1;
        CheatManager.Open_Cheat();
        Hide();
    }
}
