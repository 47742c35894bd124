using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>Asks before the player leaves the game.</summary>
[Popup("UI-Popup_GameExit")]
public sealed class UI_Popupp_GameExit : Popup
{
    protected override bool HasClose => false;

    protected override Node Layout() =>
        Panel(
            "Popup_Exit_Title",
            860,
            Portrait("pang/sad"),
            Say(World.Unsaved.Refuses ? "Popup_Save_Message" : "Popup_Exit_Message"),
            Row(Button("Popup_Exit_No", Close), Button("Popup_Exit_Yes", World.Platform.Window.Quit, Tone.Close))
        );
}

/// <summary>There is no network: the game goes on, but its clock is the device's own.</summary>
[Popup("UI-Popup_NeedInternet")]
[Popup("UI-Popup_NeedInternet_Main")]
public sealed class UI_Popup_NeedInternet : Popup
{
    protected override Node Layout() =>
        Panel("Popup_Internet_Title", 820, Icon("cloud", 150), Say("Popup_Internet_Message"), Button("Button_Ok", Leave));
}

/// <summary>Takes every tap and shows nothing, while something must not be disturbed.</summary>
[Popup("UI-Popup_Block")]
public sealed class UI_Popup_Block : Screen
{
    protected override Node Layout()
    {
        (ClosesBeside, BlocksBack, Shade) = (false, true, 0);
        return new Node();
    }
}
