namespace Mewbay.Game;

/// A rod. The thousand of its index is its line.
public sealed class Data_Fishingrod : Row
{
    public int Fishing_Fishingrod_Price,
        Fishing_Fishingrod_Money_Kind,
        Fishing_Fishingrod_Add_Ability,
        Fishing_Fishingrod_Need_Rank;

    [Saved]
    public int Fishing_Fishingrod_Get,
        Fishing_Fishingrod_Using;
    public int Fishing_Require_FishingRod_Lv,
        Fishing_Fishingrod_Sprite_Num;
    public string Fishing_Fishingrod_Name = "",
        Fishing_Fishingrod_Content = "";
    public int Fishing_Fish_Sprite_Num_00,
        Fishing_Fish_Sprite_Num_01,
        Fishing_Fish_Sprite_Num_02;
    public int Fishing_Fish_Sprite_Num_03,
        Fishing_Fish_Sprite_Num_04,
        Fishing_Fish_Sprite_Num_05;
}

public sealed class Json_Fishing_Fishingrod()
    : Table<Json_Fishing_Fishingrod, Data_Fishingrod>(59, "Fishing_Fishingrod", Merge.ByIndex, "Cloud_Fishing_Fishingrod")
{
    /// The rods of a line, 0 to 3.
    public List<Data_Fishingrod> GetDataList_Fishingrod_FindID(int line) => Band(1000 + 1000 * line, 999);
}

/// How worn a line of rods is.
public sealed class Data_Fishingrod_Status : Row
{
    [Saved]
    public int Fishingrod_Status_Cur_Durability,
        Fishingrod_Status_State;

    [Saved]
    public double Fishingrod_Status_RepairTime;
    public int Fishingrod_Status_Max_Durability;
}

public sealed class Json_Fishing_Fishingrod_Status()
    : Table<Json_Fishing_Fishingrod_Status, Data_Fishingrod_Status>(60, "Fishingrod_Status", Merge.ByIndex, "Cloud_Fishing_Fishingrod_Status");
