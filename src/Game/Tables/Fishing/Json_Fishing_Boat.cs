/*
 * Holds the boats that can be bought for the jetty, and the state of the trip at each berth. A
 * boat finds its berth through its index, and the berth in turn lists the boats that compete for
 * it. Taking a boat marks it as owned and puts it to use at once.
 */
namespace Mewbay.Game;

/// <summary>A boat. The thousand of its index is its berth.</summary>
public sealed class Data_Boat : Row, IGoods
{
    public int Fishing_Boat_Price,
        Fishing_Boat_Money_Kind,
        Fishing_Boat_Add_Ability,
        Fishing_Boat_Need_Rank;

    [Saved]
    public int Fishing_Boat_Get,
        Fishing_Boat_Set;
    public int Fishing_Boat_Type,
        Fishing_Boat_Sprite_Num;
    public string Fishing_Boat_Name = "",
        Fishing_Boat_Content = "";

    /// <summary>
    /// Whole thousands count: 1005 gives berth 0 and 2003 gives berth 1. The clamp sends an index
    /// below 1000 to berth 0 and one from 4000 on to berth 2.
    /// </summary>
    public Berth Berth => FishingManager.instance.Berths[Math.Clamp(index / 1000 - 1, 0, 2)];

    public string Title => Fishing_Boat_Name;
    public string Picture => $"boat/{Fishing_Boat_Sprite_Num + 1:00}";
    public bool Owned => Fishing_Boat_Get == 1;

    public bool Chosen
    {
        get => Fishing_Boat_Set == 1;
        set => Fishing_Boat_Set = value ? 1 : 0;
    }

    public int Missing => 1 - Fishing_Boat_Get;
    public Price Price => new(Money.Starfish, Fishing_Boat_Price);
    public string? Needs => Building.Jetty.Awaited(Fishing_Boat_Need_Rank);
    /// <summary>
    /// Only the boats of the same berth, so the choice at one berth is separate from the others.
    /// </summary>
    public IEnumerable<IGoods> Kind => Berth.Boats;

    public void Take(int pieces)
    {
        // Owned has to be true before the boat is put to use. The number of pieces is ignored,
        // since a boat is had once.
        Fishing_Boat_Get = 1;
        this.Use();
    }

    public void Save() => Json_Fishing_Boat.instance.Save();
}

public sealed class Json_Fishing_Boat() : Table<Json_Fishing_Boat, Data_Boat>(64, "Fishing_Boat", Merge.ByIndex, "Cloud_Fishing_Boat")
{
    /// <summary>The boats of a berth, 0 to 2.</summary>
    public List<Data_Boat> GetDataList_Boat(int berth) => Band(1000 + 1000 * berth, 999);
}

/// <summary>A berth, and the trip of its boat.</summary>
public sealed class Data_Boat_Status : Row
{
    [Saved]
    public int Boat_Status_State,
        Boat_Status_Cur_Sprite_Num = -1,
        Boat_Status_Guest;

    [Saved]
    public double Boat_Status_Remain_Time;
    public string Boat_Status_Name = "";
}

public sealed class Json_Fishing_Boat_Status()
    : Table<Json_Fishing_Boat_Status, Data_Boat_Status>(65, "Fishing_Boat_Status", Merge.ByIndex, "Cloud_Fishing_Boat_Status");
