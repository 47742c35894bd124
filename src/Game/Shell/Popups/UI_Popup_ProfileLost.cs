using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>Tells that the player's own page of the saves is lost, or others, or all of them, and offers to bring them back from a backup.</summary>
[Popup("UI-Popup_ProfileLost")]
public sealed class UI_Popup_ProfileLost : Popup
{
    protected override bool HasClose => false;

    protected override Node Layout()
    {
        ClosesBeside = false;
        // Without his lessons he begins anew.
        string lost =
            !Json_Tutorial_New.instance.IsDone(t => t.Tutorial_Base_Complete) ? "Saves"
            : JsonManager.instance.LacksPages ? "Pages"
            : "Profile";
        Closed += _ => Json_UserData.instance.IsLost = JsonManager.instance.LacksPages = false;
        return Panel(
            $"{lost}_Lost_Title",
            860,
            Portrait("pang/sad"),
            Say($"{lost}_Lost_Message"),
            Row(Button("Button_NoThanks", Close, Tone.Quiet), Button("Cloud_Load", Restore))
        );
    }

    void Restore()
    {
        Click();
        UIManager.Open<UI_Popup_CloudLoad>().mText_UID.Text = World.Platform.Preferences.Text(nameof(Installation.BackupCode));
    }
}
