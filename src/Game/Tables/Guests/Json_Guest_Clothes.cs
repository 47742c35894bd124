namespace Mewbay.Game;

/// <summary>What one guest wears. 0 = worn now and then, 1 = never.</summary>
public sealed class Data_Guest_Clothes : Row
{
    /// <summary>The suit and the tube of this guest; 0 when there are none.</summary>
    public int Guest_Waterpark_Suit_index;

    [Saved]
    public int Guest_Clothes_Base_Set,
        Guest_Clothes_Waterpark_Suit_Set,
        Guest_Clothes_Waterpark_Tube_Set,
        Guest_Clothes_Waterpark_All_Set;
}

public sealed class Json_Guest_Clothes() : Table<Json_Guest_Clothes, Data_Guest_Clothes>(30, "Guest_Clothes", Merge.ByIndex, "Cloud_Guest_Clothes")
{
    /// <summary>Everybody wears again what was bought for him. Nobody can wear anything else.</summary>
    protected override void Lost()
    {
        foreach (var row in Rows)
            row.Guest_Clothes_Waterpark_Suit_Set = row.Guest_Clothes_Waterpark_Tube_Set = row.Guest_Clothes_Waterpark_All_Set = 0;
    }

    /// <summary>A look that was worn isn't any more, or the other way round.</summary>
    public static int ChangeEquip(int flag) => flag == 0 ? 1 : 0;

    /// <summary>Switches what belongs to a swimsuit: 0 the everyday clothes beside it, 1 the suit, 2 the tube, 3 both together.</summary>
    public void Equip_Guest_Clothes(int suit, int kind)
    {
        if (Rows.Find(r => r.Guest_Waterpark_Suit_index == suit) is { } row)
            switch (kind)
            {
                case 0:
                    row.Guest_Clothes_Base_Set = ChangeEquip(row.Guest_Clothes_Base_Set);
                    break;
                case 1:
                    row.Guest_Clothes_Waterpark_Suit_Set = ChangeEquip(row.Guest_Clothes_Waterpark_Suit_Set);
                    break;
                case 2:
                    row.Guest_Clothes_Waterpark_Tube_Set = ChangeEquip(row.Guest_Clothes_Waterpark_Tube_Set);
                    break;
                case 3:
                    row.Guest_Clothes_Waterpark_All_Set = ChangeEquip(row.Guest_Clothes_Waterpark_All_Set);
                    break;
            }
        Save();
    }

    /// <summary>The everyday clothes of a guest who never swims.</summary>
    public void Equip_Guest_Clothes_NoWaterpark(int outfit)
    {
        if (Rows.Find(r => r.index == outfit) is { } row)
            row.Guest_Clothes_Base_Set = ChangeEquip(row.Guest_Clothes_Base_Set);
        Save();
    }

    /// <summary>A suit (1) or a tube (2) was bought: it is worn from now on, and so are both together once both are there.</summary>
    public void BuyEquip_Guest_Clothes(int suit, int kind)
    {
        if (Rows.Find(r => r.Guest_Waterpark_Suit_index == suit) is not { } row)
            return;
        if (kind == Wardrobe.Suit)
            row.Guest_Clothes_Waterpark_Suit_Set = 0;
        else
            row.Guest_Clothes_Waterpark_Tube_Set = 0;
        if (
            Json_Waterpark_Suit.instance.Rows.Find(r => r.index == suit) is { Get: 1 }
            && Json_Waterpark_Tube.instance.Rows.Find(r => r.index == suit) is { Get: 1 }
        )
            row.Guest_Clothes_Waterpark_All_Set = 0;
        Save();
    }
}

/// <summary>A costume of a guest.</summary>
public sealed class Data_Guest_Costume : Row
{
    [Saved]
    public int Guest_Cotume_get,
        Guest_Cotume_equip = 1,
        Guest_Cotume_Clothes_notice;
    public int Guest_Cotume_Clothes_index;
    public string Guest_Cotume_name = "",
        Guest_Cotume_content = "";

    /// <summary>What a guest's look is called in his first costume, his second …</summary>
    public static string Suffix(int place) => place == 0 ? "/costume" : $"/costume-{place + 1}";

    /// <summary>How somebody looks in it.</summary>
    public string On(Data_Guest guest) => guest.Look + Suffix(Json_Guest_Costume.instance.GetList_Guest_Costumes(Guest_Cotume_Clothes_index).IndexOf(this));
}

public sealed class Json_Guest_Costume()
    : Table<Json_Guest_Costume, Data_Guest_Costume>(46, "Guest_Costume_table", Merge.ByIndex, "Cloud_Guest_Costume")
{
    /// <summary>Nobody wears what isn't owned.</summary>
    protected override void Loaded()
    {
        foreach (var costume in Rows.Where(r => r.Guest_Cotume_get == 0))
            costume.Guest_Cotume_equip = 1;
    }

    /// <summary>The costumes that belong to an outfit, owned or not.</summary>
    public List<Data_Guest_Costume> GetList_Guest_Costumes(int outfit) => Rows.FindAll(r => r.Guest_Cotume_Clothes_index == outfit);

    public void Equip_Guest_Costume(int id)
    {
        if (Rows.Find(r => r.index == id) is { } costume)
            costume.Guest_Cotume_equip = Json_Guest_Clothes.ChangeEquip(costume.Guest_Cotume_equip);
        Save();
    }

    /// <summary>The costume was won. It is worn at once; one that was there already stays as it is.</summary>
    public void Get_Gacha_Costume(int id)
    {
        if (Rows.Find(r => r.index == id) is { Guest_Cotume_get: 0 } costume)
            (costume.Guest_Cotume_get, costume.Guest_Cotume_equip) = (1, 0);
        Check_Report_FashionShow();
        Save();
    }

    void Check_Report_FashionShow()
    {
        if (Rows.Count(r => r.Guest_Cotume_get == 1) >= 20)
            ReportManager.instance.Get_Report(Report.FashionShow);
    }
}
