using Mewbay.Engine;

namespace Mewbay.Game;

public sealed class StoreManager : Manager<StoreManager>
{
    public void Check_OfflineTime() { }

    public bool Check_BoosterPack() => Json_Store.instance.Rows.Exists(r => r.index == 100 && r.Shop_Remaintime > 0);
}
