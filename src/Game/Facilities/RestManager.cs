/*
 * Declares a manager whose methods for setting up, furnishing and time spent offline all have
 * empty bodies.
 */
using Mewbay.Engine;

namespace Mewbay.Game;

public sealed class RestManager : Manager<RestManager>
{
    public void Initialize_RestRoom() { }

    public void Restroom_Object_Equip(string object_type, int object_num) { }

    public void Restroom_Cushion_Buy(int id) { }

    public void Check_Tutorial() { }

    public void Check_StaffTired_OfflineTime() { }

    public void Check_Rest_OfflineTime() { }
}
