using Mewbay.Engine;

namespace Mewbay.Game;

/// The desk in the rest area, where new staff introduce themselves.
public static class HiringDesk
{
    public static void Stand(Sprite desk)
    {
        var touch = new Button { Grow = new(1), Tap = Open };
        desk.Add(touch);
    }

    static void Open()
    {
        SoundManager.instance.SFX_Sound(0);
        UIManager.Open<UI_Staff_Employee>("UI-Popup_Employee_Staff_Select");
    }
}
