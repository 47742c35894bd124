namespace Mewbay.Game;

/// A level or another look of the fishing shop or the dock.
public abstract class Data_Building : Row
{
    public int Need_Honor,
        Money_Kind,
        Buy;

    [Saved]
    public int Upgrade,
        Set;
    public int Lv,
        Sprite_Num_00,
        Sprite_Num_01,
        Type,
        Sprite_Num;
    public string Name = "";
}

[Prefix("Fishingshop_Building_")]
public sealed class Data_Fishingshop_Building : Data_Building
{
    public int Sprite_Num_02;
}

public sealed class Json_Fishing_Building()
    : Table<Json_Fishing_Building, Data_Fishingshop_Building>(61, "Fishing_Fishingshop_Building", Merge.ByIndex, "Cloud_Fishing_Building");

[Prefix("Dock_Building_")]
public sealed class Data_Dock_Building : Data_Building;

public sealed class Json_Fishing_Dock_Building()
    : Table<Json_Fishing_Dock_Building, Data_Dock_Building>(62, "Fishing_Dock_Building", Merge.ByIndex, "Cloud_Dock_Building");
