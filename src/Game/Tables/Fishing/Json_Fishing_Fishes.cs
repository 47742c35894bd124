namespace Mewbay.Game;

/// <summary>A kind of fish, and how well the player knows it.</summary>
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

    public string Picture => $"fish/{Fishing_Fish_Sprite_Num + 1:00}";

    /// <summary>As players count: from 1.</summary>
    public int Level => Fishing_Fish_Lv + 1;

    /// <summary>First on what it bites, then three stories.</summary>
    public FishNote[] Notes =>
        field ??=
        [
            new(this, 5, 30, () => ref Fishing_Fish_Reward_Get_Bait),
            new(this, 10, 50, () => ref Fishing_Fish_Reward_Get_00),
            new(this, 15, 70, () => ref Fishing_Fish_Reward_Get_01),
            new(this, 20, 100, () => ref Fishing_Fish_Reward_Get_02),
        ];

    /// <summary>There is something new to read about it.</summary>
    public bool Notice => Fishing_Fish_Lv >= 4 && Notes.Any(note => note.Waits);

    /// <summary>What is known of it is worth more, the more a catch of it pays.</summary>
    public int MaxExp => (int)((Fishing_Fish_Lv + Fishing_Fish_Price + (int)Fishing_Fish_Max + 1) * 1.2 * (Fishing_Fish_Lv + 1));

    /// <summary>The share of that which the player has learned.</summary>
    public float Known => (float)Fishing_Fish_Exp / MaxExp;

    /// <summary>One was caught. However much was learned, that is worth one level at most.</summary>
    public void Learn(int experience)
    {
        Fishing_Fish_Count++;
        Fishing_Fish_Exp += experience;
        if (Fishing_Fish_Exp >= MaxExp)
        {
            Fishing_Fish_Exp -= MaxExp;
            Fishing_Fish_Lv++;
        }
        Json_Fishing_Fishes.instance.Save();
    }
}

public sealed class Json_Fishing_Fishes() : Table<Json_Fishing_Fishes, Data_Fishes>(58, "Fishing_Fish", Merge.ByIndex, "Cloud_Fishing_Fishes")
{
    /// <summary>The fish for which this kind of rod is made.</summary>
    public void Unlock_Catchable_Fishes(int rod)
    {
        foreach (var fish in Rows.Where(fish => fish.Fishing_Require_FishingRod_Lv == rod))
            fish.Fishing_Fish_Getable = 1;
        Save();
    }

    protected override void Damaged() => JsonManager.instance.needRepair = true;

    /// <summary>The player's rods know what bites.</summary>
    public override void Data_Repair()
    {
        foreach (var rod in Json_Fishing_Fishingrod.instance.Rows.Where(rod => rod.Owned))
            Unlock_Catchable_Fishes(rod.Fishing_Require_FishingRod_Lv);
    }
}
