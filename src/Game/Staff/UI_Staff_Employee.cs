using Mewbay.Engine;

namespace Mewbay.Game;

public sealed class UI_Staff_Employee : Popup
{
    public int staff_massage_inven = -1,
        staff_hair_inven = -1;

    protected override Node Layout() => Panel("Hud_Staff", 1000);
}
