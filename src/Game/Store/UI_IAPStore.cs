using Mewbay.Engine;

namespace Mewbay.Game;

public sealed class UI_IAPStore : Popup
{
    protected override Node Layout() => Panel("Hud_Store", 1000);

    public void IAPStore_SelectTap(int tab) { }
}
