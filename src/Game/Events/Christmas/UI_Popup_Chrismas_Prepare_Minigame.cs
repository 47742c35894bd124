using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>Asks before a sock goes that took two hours to dry.</summary>
[Popup("UI-Popup_Chrismas_Prepare_Minigame")]
public sealed class UI_Popup_Chrismas_Prepare_Minigame : Popup
{
    protected override bool HasClose => false;

    protected override Node Layout()
    {
        ClosesBeside = ClosesOnBack = false;
        return Panel(
            "Minigame_Snowballs",
            820,
            Icon("socks", 170),
            Say("Snowball_Prepare"),
            Stack.Row(52, Late(Button("Button_NoThanks", Close, Tone.Quiet)), Button("Minigame_Play", Start_Minigame, Tone.Buy))
        );
    }

    /// <summary>The sock is gone when the game is there, and not before.</summary>
    void Start_Minigame()
    {
        Click();
        Hide();
        if (UIManager.Open<UI_Popup_Minigame_Chrismas>() is { Visible: true })
            Socks.Take();
    }
}
