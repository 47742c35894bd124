namespace Mewbay.Game;

/// Where tired staff go.
static class StaffRest
{
    public static void AfterWork(Data_Staff_Massage staff) { }
}
