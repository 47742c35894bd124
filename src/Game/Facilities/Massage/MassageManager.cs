using System.Collections;
using Mewbay.Engine;

namespace Mewbay.Game;

/// The massage room: six tables, the furniture that can be exchanged, and the guests who wait for a free masseur.
public sealed class MassageManager : Manager<MassageManager>, ITicks
{
    const float SpeechEvery = 10;

    public readonly Room Room;
    readonly Porter porter = new();
    readonly List<Data_MassageTable> tables = [];
    float speechTime;

    /// In the order in which they asked.
    public readonly List<Guest_BehaviourTree> List_Massage_Waiting = [];

    /// A masseur is saying something.
    public bool isSpeech;

    public IReadOnlyList<Data_MassageTable> List_Massage => tables;

    public MassageManager(Room room)
    {
        Room = room;
        foreach (var place in room.Plan.Places.Where(p => p.Used))
        {
            tables.Add(room.Floor.Add(new Data_MassageTable(tables.Count, place)));
            room.Signs.Add(tables[^1].Signs);
            room.Furniture.Use(place.Key, tables[^1]);
        }
        room.Floor.Add(porter).At(206, 640);
        room.Back.Add(new MassageDoor_Lighting()).At(850, 500);
        porter.SpeaksFor = room.Floor.Add(new Data_Counter(room.Furniture["counter"]));
        room.Floor.Add(new UI_Popup_Massage_Skill_Open()).At(86, 590);
    }

    /// Somebody comes in by the door.
    public void Welcome()
    {
        porter.Greet();
        Room.Furniture.Noren!.Part();
    }

    /// A masseur is free, or the line has changed: the first in it is served in a moment.
    public void Check_Massage_Reservation() => Run(ServeFirst());

    IEnumerator ServeFirst()
    {
        yield return Wait.Seconds(.05);
        // Whoever stands here without waiting any more would hold up everybody behind.
        List_Massage_Waiting.RemoveAll(g => !g.On || g.GS != Guest_State.Massage_Reservation);
        if (List_Massage_Waiting.Count > 0)
            List_Massage_Waiting[0].ReservationService();
    }

    public void Tick()
    {
        foreach (var table in tables)
            table.Pass();
        if (!GameManager.instance.isGameInitialize || (speechTime += (float)World.Step) < SpeechEvery)
            return;
        speechTime = 0;
        if (World.Chance.Range(0, 100) <= 4 && !isSpeech)
            Speech();
    }

    void Speech()
    {
        var working = tables.FindAll(t => t.InCharge_Staff != null);
        if (working.Count > 0)
            World.Chance.Pick(working).Speech();
    }
}
