using Mewbay.Engine;

namespace Mewbay.Game;

public sealed class RestManager : Manager<RestManager>
{
    public void Initialize_RestRoom() { }

    public void Check_Tutorial() { }

    public void Check_StaffTired_OfflineTime() { }

    public void Check_Rest_OfflineTime() { }
}
