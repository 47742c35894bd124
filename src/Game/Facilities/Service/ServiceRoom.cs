using System.Collections;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>A room where guests are served: its places, and those who have asked and wait until somebody is free.</summary>
public sealed class ServiceRoom(Room room, StaffKind staff, Predicate<Data_Guest> admits) : Node, ITicks
{
    const float SpeechEvery = 10;
    readonly List<ServicePlace> places = [];
    float speechTime;
    Steps? handover;

    public Room Room => room;
    public StaffKind Staff => staff;
    public IReadOnlyList<ServicePlace> Places => places;

    /// <summary>In the order in which they asked.</summary>
    public readonly List<Guest_BehaviourTree> Waiting = [];

    /// <summary>The resort's own staff have told the player that nobody is free.</summary>
    public bool Complained;

    /// <summary>Somebody is saying something.</summary>
    public bool isSpeech;

    public void Put(ServicePlace place, string key)
    {
        places.Add(room.Floor.Add(place));
        room.Signs.Add(place.Signs);
        room.Furniture.Use(key, place);
    }

    /// <summary>The first free place that this guest may use.</summary>
    public ServicePlace? FreeFor(Data_Guest guest) => room.Open && admits(guest) ? places.Find(p => p.isEmpty) : null;

    /// <summary>Somebody is free, however that came about. Or nobody is up any more, and who waits has to ask again. While all are at work he keeps
    /// his turn.</summary>
    bool IsSomebodysTurn => Waiting.Count > 0 && (staff.AnyFree || !staff.AnyAwake);

    /// <summary>The first in the line is served in a moment.</summary>
    IEnumerator Check_Reservation()
    {
        yield return Wait.Seconds(.05);
        // Whoever stands here without waiting any more would hold up everybody behind.
        Waiting.RemoveAll(g => !g.On || g.GS != Guest_State.Reserved);
        if (IsSomebodysTurn)
            Waiting[0].ReservationService();
    }

    public void Tick()
    {
        foreach (var place in places)
            place.Pass();
        if (IsSomebodysTurn && handover is not { Done: false })
            handover = Run(Check_Reservation());
        if (!GameManager.instance.isGameInitialize || (speechTime += (float)World.Step) < SpeechEvery)
            return;
        speechTime = 0;
        if (World.Chance.Percent(5) && !isSpeech && places.FindAll(p => p.InCharge_Staff != null) is { Count: > 0 } working)
            World.Chance.Pick(working).Speech();
    }
}
