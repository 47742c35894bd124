using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>Takes a code. Most are worth a present; the developers' own opens their panel, and without one in the settings none does.</summary>
[Popup("UI-Popup_Safe")]
public sealed class UI_Popup_Safe : Popup
{
    public readonly TextField code = Field(640, "Cloud_Code");
    readonly SoapButton confirm;

    public UI_Popup_Safe() => confirm = Button("Button_Ok", OnButtonClick);

    protected override Node Layout()
    {
        code.Entered = _ => OnButtonClick();
        return Panel("Option_Code", 820, Icon("ticket", 150), code, confirm);
    }

    protected override void Start() => code.Focused = true;

    void OnButtonClick()
    {
        Click();
        // Where the window stays, one can type on.
        code.Focused = true;
        if (code.Text == "")
            Tell("Popup_Safe_Empty");
        else if (code.Text == World.Platform.Settings.DeveloperCode)
        {
            GameManager.instance.EditorMode = 1;
            CheatManager.Open_Cheat();
            Hide();
        }
        else if (code.Text.ToUpperInvariant() is ("CCPA" or "GDPR") and var law)
        {
            UIManager.Open<UI_Popup_OptOut>("UI-Popup_OptOut_" + law);
            Hide();
        }
        else if (!confirm.Deaf)
        {
            confirm.Deaf = true;
            Codes.Redeem(code.Text.Trim(), confirm.Middle, Answered);
        }
    }

    void Answered(CodeAnswer answer)
    {
        confirm.Deaf = false;
        // Without a network it may be good all the same.
        if (answer.Message != Codes.Unheard)
            (code.Text, code.Hint) = ("", answer.Reply);
        Tell(answer.Message);
        if (answer.Message is not (Codes.Unheard or Codes.Spent))
            Hide();
    }
}
