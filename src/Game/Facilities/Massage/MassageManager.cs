using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>The massage room: six tables, the porter at the counter, and the door through which everybody comes.</summary>
public sealed class MassageManager : Manager<MassageManager>
{
    public readonly Porter Porter = new();

    public readonly Room Room;
    public readonly ServiceRoom Service;

    /// <summary>Massages that have just been given to the resort: word gets around.</summary>
    public readonly Queue<Data_Skill_Massage> Novelties = new();

    public IReadOnlyList<ServicePlace> List_Massage => Service.Places;

    public MassageManager(Room room)
    {
        Room = room;
        Service = room.Service = Add(new ServiceRoom(room, StaffKind.Massage, guest => guest.Guest_Massage_Enter == 0));
        foreach (var place in room.Plan.Places.Where(p => p.Used))
            Service.Put(new Data_MassageTable(Service, place), place.Key);
        room.Floor.Add(Porter).At(Porter.Place.X, Porter.Place.Y);
        room.Back.Add(new MassageDoor_Lighting()).At(850, 500);
        room.Floor.Add(new Data_Counter(room.Furniture["counter"]));
        room.Floor.Add(new UI_Popup_Massage_Skill_Open()).At(86, 590);
    }

    /// <summary>Somebody comes in by the door.</summary>
    public void Welcome()
    {
        Porter.Greet();
        Room.Furniture["door"].Below<Noren>().Single().Part();
    }
}
