namespace Mewbay.Game;

/// <summary>Where a guest is in his visit.</summary>
public enum Guest_State
{
    /// <summary>On his way in or out.</summary>
    None,

    /// <summary>In the line, because no place was free.</summary>
    Waiting,

    /// <summary>A place is his; he is walking to it.</summary>
    Coming,

    /// <summary>He lies or sits there and can be served.</summary>
    Prepared,

    /// <summary>He has asked, and waits for somebody free.</summary>
    Reserved,
    Served,

    /// <summary>He is in the waterpark, or on his way there, and asks for nothing.</summary>
    Waterpark,
}
