namespace Mewbay.Game;

/// A kind of fish, and how well the player knows it.
public sealed class Data_Fishes : Row
{
    public int Fishing_Fish_Sprite_Num,
        Fishing_Fish_Bait_Group,
        Fishing_Fish_Price;
    public double Fishing_Fish_Min,
        Fishing_Fish_Max;

    [Saved]
    public int Fishing_Fish_Reward_Get_Bait,
        Fishing_Fish_Reward_Get_00,
        Fishing_Fish_Reward_Get_01,
        Fishing_Fish_Reward_Get_02;

    [Saved]
    public int Fishing_Fish_Get,
        Fishing_Fish_Count,
        Fishing_Fish_Exp,
        Fishing_Fish_Lv,
        Fishing_Fish_Getable;
    public int Fishing_Require_FishingRod_Lv,
        Fishing_Fish_Weight,
        Fishing_Fish_Notice;
    public string Fishing_Bait_Field_00 = "",
        Fishing_Bait_Field_01 = "",
        Fishing_Fishingrod_Field_00 = "",
        Fishing_Fishingrod_Field_01 = "";
    public string Fishing_Fish_Name = "",
        Fishing_Fish_Content_00 = "",
        Fishing_Fish_Content_01 = "",
        Fishing_Fish_Content_02 = "";
}

public sealed class Json_Fishing_Fishes() : Table<Json_Fishing_Fishes, Data_Fishes>(58, "Fishing_Fish", Merge.ByIndex, "Cloud_Fishing_Fishes");

/// A kind of bait, and the pieces of it that are left.
public sealed class Data_Bait : Row
{
    public int Fishing_Bait_Sprite_Num,
        Fishing_Bait_Group,
        Fishing_Bait_Price,
        Fishing_Bait_Money_Kind,
        Fishing_Bait_Need_Rank;

    [Saved]
    public int Fishing_Bait_Get,
        Fishing_Bait_Value,
        Fishing_Bait_Set;
    public int Fishing_Add_Weight;
    public string Fishing_Bait_Name = "",
        Fishing_Bait_Content_00 = "";
    public int Fishing_Fish_Sprite_Num_00,
        Fishing_Fish_Sprite_Num_01,
        Fishing_Fish_Sprite_Num_02;
}

public sealed class Json_Fishing_Bait() : Table<Json_Fishing_Bait, Data_Bait>(57, "Fishing_Bait", Merge.ByIndex, "Cloud_Fishing_Baites");
