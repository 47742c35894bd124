/*
 * Tells that nobody is free to serve, and leads to the hiring screen. It opens with a surprised
 * portrait, which Show_Sleeper replaces with whoever wakes up first and his remaining time.
 */
using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>A guest waits, and nobody can serve him: somebody new could, and one sees who wakes up first.</summary>
[Popup("UI-Popup_Employee_Staff_NotEnough")]
public sealed class UI_Popup_Employee_Staff_NotEnough : Popup
{
    readonly Skin stage = Portrait("pang/surprised");

    protected override Node Layout() =>
        Panel("Popup_NotEnoughStaff_Title", 860, stage, Say("Popup_NotEnoughStaff_Message"), Button("Button_Employ", Go_Employee, Tone.Buy));

    public void Show_Sleeper(StaffKind staff)
    {
        // Awaited is null while somebody is up, or when nobody hired sleeps; the surprised
        // portrait then stays.
        if (staff.Awaited is not { } sleeper)
            return;
        stage.Look = "stage-lilac";
        stage.Clear();
        stage.Add(new Sprite(sleeper.Head(), 250)).At(170, 155);
        stage.Add(Column(new Words(Type.Heading, sleeper.Book().Name), new Words(Type.Name, "Restroom_Remain_Time"), new TimeLeft(sleeper))).At(450, 150);
    }

    void Go_Employee()
    {
        Click();
        UIManager.Open<UI_Staff_Employee>();
        Hide();
    }
}
