using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>What the player sees when the resort stays closed: one popup that says why, and then the game ends.</summary>
public sealed class RefusalScene : Node
{
    readonly string popup;

    public RefusalScene(string popup)
    {
        this.popup = popup;
        Grow = new(1);
        Add(new Sprite("scene/title", 1080, 1920));
    }

    protected override void Start() => UIManager.Open<UI_Popup_Refusal>(popup);
}

[Popup("UI-Popup_AlreadyOpen")]
[Popup("UI-Popup_WrongKey")]
[Popup("UI-Popup_Unreadable")]
public sealed class UI_Popup_Refusal : Popup
{
    protected override bool HasClose => false;

    protected override Node Layout()
    {
        Closed += _ => World.Platform.Window.Quit();
        string key = Name["UI-".Length..];
        var saves = World.Platform.Files.Place(JsonManager.SavePath);
        return Panel(key + "_Title", 900, Portrait("pang"), Say(key + "_Message", saves), Button("Button_Ok", Hide, Tone.Buy));
    }
}
