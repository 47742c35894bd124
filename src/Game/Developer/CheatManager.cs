using Mewbay.Engine;

namespace Mewbay.Game;

/// The door to the developers' panel. It has no lock of its own: only the right code shows it.
public static class CheatManager
{
    public static void Open_Cheat()
    {
        if (UIManager.Open<Screen>("UI-Popup_Cheat") != null)
            World.Current.Screens.Hide("UI-Popup_Option");
    }
}
