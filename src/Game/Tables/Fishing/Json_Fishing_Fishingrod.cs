namespace Mewbay.Game;

/// <summary>A rod. The thousand of its index is its line.</summary>
public sealed class Data_Fishingrod : Row, IGoods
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

    public RodLine Line => FishingManager.instance.Lines[Math.Clamp(index / 1000 - 1, 0, 3)];

    public string Title => Fishing_Fishingrod_Name;
    public string Picture => $"rod/{Fishing_Fishingrod_Sprite_Num + 1:00}";

    /// <summary>For whom it is made, by the numbers of their pictures.</summary>
    public int[] Fishes =>
        [
            Fishing_Fish_Sprite_Num_00,
            Fishing_Fish_Sprite_Num_01,
            Fishing_Fish_Sprite_Num_02,
            Fishing_Fish_Sprite_Num_03,
            Fishing_Fish_Sprite_Num_04,
            Fishing_Fish_Sprite_Num_05,
        ];

    public bool Owned => Fishing_Fishingrod_Get == 1;

    public bool Chosen
    {
        get => Fishing_Fishingrod_Using == 1;
        set => Fishing_Fishingrod_Using = value ? 1 : 0;
    }

    public int Missing => 1 - Fishing_Fishingrod_Get;
    public Price Price => new(Money.Starfish, Fishing_Fishingrod_Price);
    public string? Needs => Building.Shop.Awaited(Fishing_Fishingrod_Need_Rank);
    public IEnumerable<IGoods> Kind => Line.Rods;

    /// <summary>The line lasts longer, and fish bite that didn't before.</summary>
    public void Take(int pieces)
    {
        Fishing_Fishingrod_Get = 1;
        Line.Strengthen(Fishing_Fishingrod_Add_Ability);
        Json_Fishing_Fishes.instance.Unlock_Catchable_Fishes(Fishing_Require_FishingRod_Lv);
        this.Use();
    }

    public void Save() => Json_Fishing_Fishingrod.instance.Save();
}

public sealed class Json_Fishing_Fishingrod()
    : Table<Json_Fishing_Fishingrod, Data_Fishingrod>(59, "Fishing_Fishingrod", Merge.ByIndex, "Cloud_Fishing_Fishingrod")
{
    /// <summary>The rods of a line, 0 to 3.</summary>
    public List<Data_Fishingrod> GetDataList_Fishingrod_FindID(int line) => Band(1000 + 1000 * line, 999);
}

/// <summary>How worn a line of rods is.</summary>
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
    : Table<Json_Fishing_Fishingrod_Status, Data_Fishingrod_Status>(60, "Fishingrod_Status", Merge.ByIndex, "Cloud_Fishing_Fishingrod_Status")
{
    /// <summary>As new, or nobody could fish for hours. It lasts no longer than its rods.</summary>
    protected override void Lost() => Rows.ForEach(line => line.Fishingrod_Status_Cur_Durability = int.MaxValue);
}
