namespace Mewbay.Game;

/// Small stories that a guest's visit may leave behind.
static class GuestReports
{
    public static void Arrived(Guest_BehaviourTree guest) { }

    public static void Served(Guest_BehaviourTree guest) { }

    public static void Paid(Guest_BehaviourTree guest) { }
}
