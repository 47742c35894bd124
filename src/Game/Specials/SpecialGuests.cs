namespace Mewbay.Game;

/// Guests with a story of their own.
public static class SpecialGuests
{
    /// Sends the one with this id, unless it is there already or can't come.
    public static bool Send(int id) => false;

    /// Sends any who may come.
    public static bool SendAny() => false;
}
