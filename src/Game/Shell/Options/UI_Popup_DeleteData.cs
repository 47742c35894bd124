/*
 * Asks in two steps before progress is deleted. The first popup lets the player choose how much,
 * the second asks for a yes and calls GameManager. The choice travels only in the name under which
 * the second popup is opened, since one class answers to both names.
 */
using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>Everything, or only what was earned?</summary>
[Popup("UI-Popup_SelectDelete")]
public sealed class UI_Popup_DeleteData_Select : Popup
{
    protected override Node Layout() =>
        Panel(
            "Delete_Title",
            860,
            Icon("warning", 150),
            Say("Delete_Message"),
            Button("Delete_Things", Select_Things_Data, Tone.Ember, 560),
            Button("Delete_All", Select_All_Data, Tone.Close, 560),
            Button("Button_NoThanks", Close, Tone.Quiet, 560)
        );

    void Select_All_Data() => Ask("UI-Popup_DeleteData");

    void Select_Things_Data() => Ask("UI-Popup_DeleteData_Things");

    void Ask(string question)
    {
        Click();
        UIManager.Open<Screen>(question);
        Hide();
    }
}

/// <summary>The last question before it happens.</summary>
[Popup("UI-Popup_DeleteData")]
[Popup("UI-Popup_DeleteData_Things")]
public sealed class UI_Popup_DeleteData : Popup
{
    /// <summary>
    /// This text must match the attribute above and the name used in Select_Things_Data. If it
    /// differs, the popup takes the other branch, and a yes deletes everything.
    /// </summary>
    bool Things => Name == "UI-Popup_DeleteData_Things";

    protected override bool HasClose => false;

    protected override Node Layout() =>
        Panel(
            Things ? "Delete_Things" : "Delete_All",
            860,
            Portrait("pang/sad"),
            Say(Things ? "Delete_Things_Message" : "Delete_All_Message"),
            Row(Button("Button_NoThanks", Close, Tone.Quiet), Button("Delete_Yes", DeleteData, Tone.Close))
        );

    void DeleteData()
    {
        Click();
        if (Things)
            GameManager.instance.DeleteData_Things();
        else
            GameManager.instance.DeleteData();
    }
}
