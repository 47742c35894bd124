using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>Something outside the game is being waited for. Nothing can be done until it answers.</summary>
[Popup("UI-Popup_Store_Loading")]
public sealed class UI_Popup_Store_Loading : Screen
{
    protected override Node Layout()
    {
        (ClosesBeside, BlocksBack) = (false, true);
        var wheel = new Sprite("icon/refresh", 150);
        wheel.TurnTo(360, 1.2f).Loop(-1);
        return wheel;
    }
}
