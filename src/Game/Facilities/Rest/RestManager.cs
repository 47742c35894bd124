using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>The rest area, where tired staff recover on four cushions.</summary>
public sealed class RestManager : Manager<RestManager>, ITicks
{
    public readonly Room Room;

    /// <summary>Where new staff introduce themselves.</summary>
    public readonly Node Desk;
    readonly List<Data_Rest_Cushion> cushions = [];

    public IReadOnlyList<Data_Rest_Cushion> List_Cushions => cushions;

    public RestManager(Room room)
    {
        Room = room;
        var furniture = room.Furniture;
        room.Drops.Add(new WeatherManager(furniture));
        foreach (var place in room.Plan.Places.Where(p => p.Used))
        {
            cushions.Add(room.Floor.Add(new Data_Rest_Cushion(room, cushions.Count, place)));
            furniture.Use(place.Key, cushions[^1]);
        }
        furniture["prop/desk"].Add(new PC_Lighting()).At(96, 55);
        room.Back.Add(new RestroomStar_Lighting()).At(566, 214);
        furniture["prop/desk"].Add(new Data_Rest_PC(furniture["prop/desk"]));
        Desk = HiringDesk.Stand(furniture["prop/sign-staff"]);
    }

    public void Initialize_RestRoom() => cushions.ForEach(cushion => cushion.Initialize_Cushion());

    /// <summary>The first cushion on which somebody could lie down; -1 when there is none.</summary>
    public int GetAble_Cushion() => cushions.FindIndex(c => c.isEmpty);

    /// <summary>Where somebody sleeps; none when he has got up.</summary>
    public Data_Rest_Cushion? CushionOf(Data_Staff staff) => cushions.Find(c => c.Staff == staff);

    /// <summary>Seats somebody on a free cushion; false when there is none.</summary>
    public bool Rest(int position, int staff_id)
    {
        if (GetAble_Cushion() is not (>= 0 and var free))
            return false;
        cushions[free].Rest_Staff(position, staff_id);
        return true;
    }

    public void Tick()
    {
        if (!GameManager.instance.isGameInitialize)
            return;
        foreach (var cushion in cushions)
            cushion.Pass();
    }
}
