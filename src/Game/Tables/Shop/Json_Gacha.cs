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
    public Data_Gacha GachaData => Rows[0];

    public override void NewDay(bool monday)
    {
        GachaData.Gacha_FreeAd = 0;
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
}

public sealed class Json_Gacha_List() : Table<Json_Gacha_List, Data_GachaList>(43, "Gacha_List_Table", Merge.ByIndex, "Cloud_Gacha_List");
