namespace Mewbay.Game;

/// Where a guest is in his visit.
public enum Guest_State
{
    /// On his way in or out.
    None,

    /// In the line, because no place was free.
    Waiting,

    /// A place is his; he is walking to it.
    Coming,

    /// He lies or sits there and can be served.
    Prepared,

    /// He has asked, and waits for somebody free.
    Reserved,
    Served,

    /// He is in the waterpark, or on his way there, and asks for nothing.
    Waterpark,
}
