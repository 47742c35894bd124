using Mewbay.Engine;

namespace Mewbay.Game;

public sealed class UI_Staff : Popup
{
    protected override Node Layout() => Panel("Hud_Staff", 1000);

    public void Select_Menu(int tab) { }
}
