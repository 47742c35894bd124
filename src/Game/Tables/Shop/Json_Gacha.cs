using System.Globalization;

namespace Mewbay.Game;

/// <summary>The player under the coconut tree.</summary>
[Saved(Amounts = true)]
public sealed class Data_Gacha : Row
{
    public int Gacha_Mileage,
        Gacha_FreeCrystal,
        Gacha_FreeAd;
    public double Gacha_FreeAd_Cooltime;
    public int Gacha_Rotation,
        Gacha_Rotation_Costume_Week,
        Gacha_Rotation_Furniture_Week;
    public string Gacha_Rotation_Time = "",
        Gacha_Rotation_LimitTime = "";
}

public sealed class Json_Gacha() : Table<Json_Gacha, Data_Gacha>(44, "GachaData", Merge.Single, "Cloud_GachaData")
{
    /// <summary>After so many fortnights costumes and furniture come round again.</summary>
    const int CostumeWeeks = 3,
        FurnitureWeeks = 6,
        Fortnight = 14;

    public Data_Gacha GachaData => Rows[0];

    /// <summary>In a fortnight that never was nothing would hang there: a new one begins.</summary>
    protected override void Loaded()
    {
        if (GachaData is not { Gacha_Rotation_Costume_Week: >= 1 and <= CostumeWeeks, Gacha_Rotation_Furniture_Week: >= 1 and <= FurnitureWeeks })
            GachaData.Gacha_Rotation_LimitTime = "";
    }

    public override void NewDay(bool monday)
    {
        GachaData.Gacha_FreeAd = 0;
        Save();
    }

    /// <summary>What hangs in the palm stays there for two weeks. Where more are left the clock was once in the future; up to a day more,
    /// the player has only flown west.</summary>
    public void Check_Gacha_Rotation()
    {
        var left = ServerTime.Read(GachaData.Gacha_Rotation_LimitTime) - ServerTime.Now;
        if (left is not { TotalDays: >= 0 and <= Fortnight + 1 })
            Set_Gacha_Rotation();
        Json_Gacha_List.instance.Set_GachaList_Rotation(GachaData);
    }

    /// <summary>From which day on something hangs there next. A fortnight begins when the player looks in, up to a day after the last has
    /// ended.</summary>
    public DateTime? Returns(Data_GachaList row)
    {
        var (now, weeks) =
            row.Content == Content.Costume ? (GachaData.Gacha_Rotation_Costume_Week, CostumeWeeks) : (GachaData.Gacha_Rotation_Furniture_Week, FurnitureWeeks);
        int later = (row.Gacha_List_Rotation_Week - now - 1 + weeks) % weeks;
        return ServerTime.Read(GachaData.Gacha_Rotation_LimitTime)?.AddDays((Fortnight + 1) * later + 1);
    }

    /// <summary>As the palm writes it.</summary>
    public static string Day(DateTime? day) => day?.ToString("MM/dd", CultureInfo.InvariantCulture) ?? "";

    void Set_Gacha_Rotation()
    {
        var now = ServerTime.Now;
        (GachaData.Gacha_Rotation_Time, GachaData.Gacha_Rotation_LimitTime) = (ServerTime.Text(now), ServerTime.Text(now.AddDays(Fortnight)));
        GachaData.Gacha_Rotation_Costume_Week = GachaData.Gacha_Rotation_Costume_Week % CostumeWeeks + 1;
        GachaData.Gacha_Rotation_Furniture_Week = GachaData.Gacha_Rotation_Furniture_Week % FurnitureWeeks + 1;
        Save();
    }
}

/// <summary>Something that may be in a coconut.</summary>
public sealed class Data_GachaList : Row
{
    public int Gacha_List_Kind,
        Gacha_List_index,
        Gacha_List_Money,
        Gacha_List_Money_Value,
        Gacha_List_Class;

    [Saved]
    public int Gacha_List_Get,
        Gacha_List_Rotation;
    public int Gacha_List_Mileage,
        Gacha_Mileage_Cost,
        Gacha_List_Type_AD,
        Gacha_List_Type_Apple,
        Gacha_List_Type_Crystal,
        Gacha_List_ImgNo;
    public string Gacha_List_Goods_Name = "";
    public int Gacha_List_Rotation_Week;

    static readonly Money[] moneys = [Money.Apple, Money.Wool, Money.Shell, Money.Crystal, Money.PalmPoint];

    public Content Content => (Content)Gacha_List_Kind;

    public Present Present =>
        Content switch
        {
            Content.Costume => new GuestCostume(Gacha_List_index),
            Content.Furniture => new Piece(Gacha_List_index, everywhere: true),
            Content.Guest => new Invitation(Gacha_List_index),
            Content.Skill => new Skill(Gacha_List_index),
            Content.Wig => new Pattern(Gacha_List_index),
            _ => new Sum(moneys[Gacha_List_Money - 1], Gacha_List_Money_Value),
        };

    /// <summary>A second one would be of no use, wherever the first came from.</summary>
    public bool Owned => Gacha_List_Get == 1 || Present.Owned;

    /// <summary>Furniture that falls nowhere else. What friends bring as well isn't counted.</summary>
    public bool IsTreasure => Content == Content.Furniture && FurnitureOrigin.Of(RoomPlan.Piece(Gacha_List_index)!) == Elsewhere.Palm;

    /// <summary>In the shop for points.</summary>
    public Price Price => new(Money.PalmPoint, Gacha_Mileage_Cost);

    /// <summary>Costumes and furniture take turns; all else is always there.</summary>
    public bool Hangs => Content is not (Content.Costume or Content.Furniture) || Gacha_List_Rotation == 1;
}

public sealed class Json_Gacha_List() : Table<Json_Gacha_List, Data_GachaList>(43, "Gacha_List_Table", Merge.ByIndex, "Cloud_Gacha_List")
{
    /// <summary>A piece or a costume, if it ever hangs there.</summary>
    public Data_GachaList? Of(Data_Object piece) => Rows.Find(row => row.Content == Content.Furniture && ((Piece)row.Present).Includes(piece));

    public Data_GachaList? Of(Data_Guest_Costume costume) => Rows.Find(row => row.Content == Content.Costume && row.Gacha_List_index == costume.index);

    public IEnumerable<Data_GachaList> Hanging => Rows.Where(row => row.Hangs);

    /// <summary>Everything that hangs there now and can be had for points.</summary>
    public IEnumerable<Data_GachaList> Things => Hanging.Where(row => row.Content != Content.Money);

    public void Set_GachaList_Rotation(Data_Gacha state)
    {
        foreach (var row in Rows)
            row.Gacha_List_Rotation = row.Content switch
            {
                Content.Costume when row.Gacha_List_Rotation_Week == state.Gacha_Rotation_Costume_Week => 1,
                Content.Furniture when row.Gacha_List_Rotation_Week == state.Gacha_Rotation_Furniture_Week => 1,
                _ => 0,
            };
        Save();
    }
}
