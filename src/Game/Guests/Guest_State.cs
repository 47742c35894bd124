namespace Mewbay.Game;

/// Where a guest is in his visit.
public enum Guest_State
{
    /// On his way in or out.
    None,

    /// In the line, because no place was free.
    Waiting,

    /// A massage table is his; he is walking to it.
    Massage_Waiting,

    /// He lies there and can be served.
    Massage_Prepared,

    /// He has asked, and waits for a free masseur.
    Massage_Reservation,
    Massage,
    Hair_Waiting,
    Hair_Prepared,
    Hair_Reservation,
    Hair,
    Waterpark_Waiting,
    Waterpark_Prepared,
    Waterpark,
}
