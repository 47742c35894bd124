using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// A guest waits, and nobody can serve him: somebody new could.
[Popup("UI-Popup_Employee_Staff_NotEnough")]
public sealed class UI_Popup_Employee_Staff_NotEnough : Popup
{
    protected override bool HasClose => false;

    protected override Node Layout() =>
        Panel(
            "Popup_NotEnoughStaff_Title",
            860,
            new Skin("stage", 700, 320) { Clips = true, Kids = [new Sprite("portrait/business/pang/surprised", 330) { Position = new(0, 6) }] },
            Say("Popup_NotEnoughStaff_Message"),
            Row(Button("Button_Later", Leave, Tone.Quiet), Button("Button_Employ", Go_Employee, Tone.Buy))
        );

    void Go_Employee()
    {
        Click();
        UIManager.Open<UI_Staff_Employee>();
        Hide();
    }
}
