using Mewbay.Engine;

namespace Mewbay.Game;

/// Where tired staff go.
static class StaffRest
{
    /// Who can't go on lies down by himself when a cushion is free.
    public static void AfterWork(Data_Staff_Massage staff)
    {
        if (staff.Exhausted)
            RestManager.instance.Rest(0, Json_Staff_Massage.instance.Rows.IndexOf(staff));
    }
}
