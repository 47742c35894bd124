using Mewbay.Engine;

namespace Mewbay.Game;

/// The rest area, where tired staff recover on four cushions.
public sealed class RestManager : Manager<RestManager>, ITicks
{
    public readonly Room Room;
    readonly List<Data_Rest_Cushion> cushions = [];

    public IReadOnlyList<Data_Rest_Cushion> List_Cushions => cushions;

    public RestManager(Room room)
    {
        Room = room;
        var furniture = room.Furniture;
        room.Drops.Add(new WeatherManager(furniture));
        foreach (var place in room.Plan.Places.Where(p => p.Used))
        {
            cushions.Add(room.Floor.Add(new Data_Rest_Cushion(cushions.Count, place)));
            furniture.Use(place.Key, cushions[^1]);
        }
        furniture["prop/desk"].Add(new PC_Lighting()).At(96, 55);
        room.Back.Add(new RestroomStar_Lighting()).At(566, 214);
        furniture["prop/desk"].Add(new Data_Rest_PC(furniture["prop/desk"]));
        HiringDesk.Stand(furniture["prop/sign-staff"]);
    }

    public void Initialize_RestRoom() => cushions.ForEach(cushion => cushion.Initialize_Cushion());

    /// The first cushion on which somebody could lie down; -1 when there is none.
    public int GetAble_Cushion() => cushions.FindIndex(c => c.isEmpty);

    /// Seats somebody on a free cushion; false when there is none.
    public bool Rest(int position, int staff_id)
    {
        if (GetAble_Cushion() is not (>= 0 and var free))
            return false;
        cushions[free].Rest_Staff(position, staff_id);
        return true;
    }

    public void Check_Tutorial() { }

    public void Tick()
    {
        if (!GameManager.instance.isGameInitialize)
            return;
        foreach (var cushion in cushions)
            cushion.Pass();
    }

    public void Check_Rest_OfflineTime()
    {
        double away = TimeManager.instance.offline_time;
        foreach (var row in Json_Rest_Cushion.instance.Rows.Where(r => r.Cushion_time > 0))
            row.Cushion_time = GameManager.Sooner(row.Cushion_time, away);
        Json_Rest_Cushion.instance.Save();
    }

    /// Who isn't resting gets over half of his tiredness in time, a fifth of a percent a minute.
    public void Check_StaffTired_OfflineTime()
    {
        Recover(Json_Staff_Massage.instance.Rows);
        Recover(Json_Staff_Hair.instance.Rows);
        Json_Staff_Massage.instance.Save();
        Json_Staff_Hair.instance.Save();
    }

    static void Recover(IEnumerable<Data_Staff> roster)
    {
        double share = TimeManager.instance.offline_time / 60 * .2 / 100;
        foreach (var staff in roster.Where(s => s.work != 2 && s.tired > s.hp / 2))
            staff.tired = Math.Max(staff.hp / 2, staff.tired - share * staff.hp);
    }
}
