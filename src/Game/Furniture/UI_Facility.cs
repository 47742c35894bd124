using Mewbay.Engine;

namespace Mewbay.Game;

public sealed class UI_Facility : Popup
{
    protected override Node Layout() => Panel("Hud_Facility", 1000);

    public void Select_Menu(int tab) { }

    public void Go_Menu_Detail_Massage(int id) { }
}
