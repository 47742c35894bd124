using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>What a second start shows while the resort is open in another window.</summary>
public sealed class RefusalScene : Node
{
    public RefusalScene()
    {
        Grow = new(1);
        Add(new Json_OptionData()).CheckJson();
        Add(new Json_TextData());
        Add(new Json_TextData_Manual());
        Add(new Json_TextData_Shop());
        Language.Load();
        Add(new Sprite("scene/title", 1080, 1920));
    }

    protected override void Start() => UIManager.Open<UI_Popup_AlreadyOpen>();
}

[Popup("UI-Popup_AlreadyOpen")]
public sealed class UI_Popup_AlreadyOpen : Popup
{
    protected override bool HasClose => false;

    protected override Node Layout()
    {
        Closed += _ => World.Platform.Window.Quit();
        return Panel(
            "Popup_AlreadyOpen_Title",
            900,
            Portrait("pang"),
            Say("Popup_AlreadyOpen_Message"),
            Button("Button_Ok", Hide, Tone.Buy)
        );
    }
}
