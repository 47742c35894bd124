using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>The door to the developers' panel. It has no lock of its own: only the right code shows it.</summary>
public static class CheatManager
{
    public static void Open_Cheat()
    {
        UIManager.Open<UI_Popup_Cheat>();
        UIManager.Close<UI_Option>();
    }
}
