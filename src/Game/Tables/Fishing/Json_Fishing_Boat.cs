namespace Mewbay.Game;

/// A boat. The thousand of its index is its slot at the dock.
public sealed class Data_Boat : Row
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
}

public sealed class Json_Fishing_Boat() : Table<Json_Fishing_Boat, Data_Boat>(64, "Fishing_Boat", Merge.ByIndex, "Cloud_Fishing_Boat");

/// A slot at the dock, and the trip of its boat.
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
    : Table<Json_Fishing_Boat_Status, Data_Boat_Status>(65, "Fishing_Boat_Status", Merge.ByIndex, "Cloud_Fishing_Boat_Status")
{
    /// A boat that was out when the game ended comes home soon, also when its time was up.
    protected override void Loaded()
    {
        foreach (var slot in Rows.Where(r => r is { Boat_Status_State: 1, Boat_Status_Remain_Time: <= 0 }))
            slot.Boat_Status_Remain_Time = 5;
    }
}
