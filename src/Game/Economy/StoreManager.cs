using Mewbay.Engine;

namespace Mewbay.Game;

public sealed class StoreManager : Manager<StoreManager>
{
    public void Check_OfflineTime() { }
}
