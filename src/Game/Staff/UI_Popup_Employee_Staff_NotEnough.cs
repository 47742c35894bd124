using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>A guest waits, and nobody can serve him: somebody new could, or the one who has slept longest.</summary>
[Popup("UI-Popup_Employee_Staff_NotEnough")]
public sealed class UI_Popup_Employee_Staff_NotEnough : Popup
{
    readonly Skin stage = Portrait("pang/surprised");
    readonly Stack ways = Row();

    protected override Node Layout()
    {
        ways.Add(Button("Button_Employ", Go_Employee, Tone.Buy));
        return Panel("Popup_NotEnoughStaff_Title", 860, stage, Say("Popup_NotEnoughStaff_Message"), ways);
    }

    /// <summary>Where the guest waits.</summary>
    public void Show_Sleeper(ServiceRoom service)
    {
        if (service.Staff.Awaited is not { } sleeper)
            return;
        stage.Look = "stage-lilac";
        stage.Clear();
        stage.Add(new Sprite(sleeper.Head(), 250)).At(170, 155);
        stage.Add(Column(new Words(Type.Heading, sleeper.Book().Name), new Words(Type.Name, "Restroom_Remain_Time"), new TimeLeft(sleeper))).At(450, 150);
        ways.Add(PlainButton($"{Texts.Icon("ad")} {Texts.Get("Staff_Wake")}", () => Wake(service, sleeper), Tone.Honey));
    }

    void Wake(ServiceRoom service, Data_Staff sleeper)
    {
        Click();
        StaffRest.Wake(sleeper, () =>
        {
            Hide();
            ScreenControl.instance.Send(service.Room);
        });
    }

    void Go_Employee()
    {
        Click();
        UIManager.Open<UI_Staff_Employee>();
        Hide();
    }
}
