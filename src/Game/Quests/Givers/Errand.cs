using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>What a quest asks for: how far the player is with it, the room in which it is done, and what is to be touched there next.</summary>
public sealed record Errand(Func<Data_Quest, double> Progress, RoomPlan? Room = null, Func<Node?>? Next = null)
{
    /// <summary>Where in a wide room it happens, while there is nothing to touch.</summary>
    public Func<Node>? Scene { private get; init; }

    /// <summary>What adds to the quest's saved count, also where its progress is told from something else; as a rule only while it is asked
    /// for.</summary>
    public Deed? Counts { get; init; }

    /// <summary>What was done before counts too.</summary>
    public bool Ahead { get; init; }

    /// <summary>Called when it is its turn.</summary>
    public Action Asked { get; init; } = () => { };

    /// <summary>What the analytics call it; most have only a number.</summary>
    public string? Word { get; init; }

    /// <summary>"Show me": leads into the room and points. Nobody is led away from a lesson: what that lights would be out of reach.</summary>
    public void Show()
    {
        if (!GameManager.instance.PlayerIsFree)
        {
            GameManager.instance.Refuse();
            return;
        }
        if (Room != null)
            Lead(ScreenControl.instance[Room.Number]);
        if (Next != null)
            Pointer.instance.At(Next);
    }

    /// <summary>In a wide room what is to be touched may be out of sight.</summary>
    void Lead(Room room)
    {
        var screens = ScreenControl.instance;
        var thing = Next?.Invoke() is { } next && next.Within(room) ? next : Scene?.Invoke();
        var place = thing != null ? room.FromScreen(thing.Middle) : default;
        if (room != screens.Here || place != default && room.Way > 0)
            screens.Send(room, place.X);
    }
}
