namespace Mewbay.Game;

/// <summary>A kind of bait, and the pieces of it that are left.</summary>
public sealed class Data_Bait : Row, IGoods
{
    /// <summary>What a tin holds.</summary>
    public const int Tin = 99;

    public int Fishing_Bait_Sprite_Num,
        Fishing_Bait_Group,
        Fishing_Bait_Price,
        Fishing_Bait_Money_Kind,
        Fishing_Bait_Need_Rank;

    [Saved(Amounts = true)]
    public int Fishing_Bait_Get,
        Fishing_Bait_Value,
        Fishing_Bait_Set;
    public int Fishing_Add_Weight;
    public string Fishing_Bait_Name = "",
        Fishing_Bait_Content_00 = "";
    public int Fishing_Fish_Sprite_Num_00,
        Fishing_Fish_Sprite_Num_01,
        Fishing_Fish_Sprite_Num_02;

    public string Title => Fishing_Bait_Name;
    public string Picture => $"bait/{Fishing_Bait_Sprite_Num + 1:00}";

    /// <summary>Who likes it most, by the numbers of their pictures.</summary>
    public int[] Fishes => [Fishing_Fish_Sprite_Num_00, Fishing_Fish_Sprite_Num_01, Fishing_Fish_Sprite_Num_02];

    public bool Owned => Fishing_Bait_Value > 0;

    public bool Chosen
    {
        get => Fishing_Bait_Set == 1;
        set => Fishing_Bait_Set = value ? 1 : 0;
    }

    public int Missing => Math.Max(0, Tin - Fishing_Bait_Value);

    /// <summary>The lesson gives away what it asks for.</summary>
    public static bool Free => !Json_Tutorial_New.instance.IsDone(lesson => lesson.Tutorial_Fishing_Buy_Bait);
    public Price Price => new(Fishing_Bait_Money_Kind == 0 ? Money.Apple : Money.Starfish, Free ? 0 : Fishing_Bait_Price);
    public string? Needs => Building.Shop.Awaited(Fishing_Bait_Need_Rank);
    public IEnumerable<IGoods> Kind => Json_Fishing_Bait.instance.Rows;

    /// <summary>Buying some of these is a deed of its own.</summary>
    Deed? Bought =>
        index switch
        {
            BaitId.BreadCrumbs => Deed.CrumbsBought,
            BaitId.Shrimp => Deed.ShrimpBought,
            _ => null,
        };

    /// <summary>Whoever has nothing on the hook wants to use what he buys.</summary>
    public void Take(int pieces)
    {
        bool used = Json_OptionData.instance.OptionData.Option_Fishing_Bait_Equip == 0 || Json_Fishing_Bait.instance.InUse == null;
        Fishing_Bait_Value += pieces;
        Deeds.Count(Deed.BaitBought, pieces);
        if (Bought is { } deed)
            Deeds.Count(deed, pieces);
        if (used)
            this.Use();
    }

    /// <summary>One was taken by a fish. After the last the best that is left goes on the hook.</summary>
    public void Spend()
    {
        Fishing_Bait_Value--;
        if (Fishing_Bait_Value <= 0 && Json_Fishing_Bait.instance.Rows.FindLast(bait => bait.Owned) is { } next)
            next.Use();
        Save();
    }

    public void Save() => Json_Fishing_Bait.instance.Save();
}

public sealed class Json_Fishing_Bait() : Table<Json_Fishing_Bait, Data_Bait>(57, "Fishing_Bait", Merge.ByIndex, "Cloud_Fishing_Baites")
{
    /// <summary>What is on the hook: chosen, and some of it left. The lesson uses none up, and begins with an empty tin.</summary>
    public Data_Bait? InUse => Rows.Find(bait => bait.Chosen && (bait.Owned || FishingManager.Learning));
}
