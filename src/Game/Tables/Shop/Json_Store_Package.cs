namespace Mewbay.Game;

/// <summary>A package. The place in the table says which.</summary>
public sealed class Data_Store_Package : Row
{
    public int Shop_Package_Type,
        Shop_Package_Value;

    [Saved]
    public int Shop_Package_Buy_Count;

    /// <summary>-1 = no limit.</summary>
    public int Shop_Package_Buy_Max_Count;

    [Saved]
    public double Shop_Package_Remaintime,
        Shop_Package_Cooltime;

    /// <summary>Whether it is offered yet.</summary>
    [Saved]
    public int Shop_Package_Open;
    public string Shop_Package_Name = "",
        Shop_Package_Content = "";
}

public sealed class Json_Store_Package() : Table<Json_Store_Package, Data_Store_Package>(35, "Shop_Package", Merge.ByIndex, "Cloud_Store_Package")
{
    const int Money = 2,
        HairBooster = 3,
        Waterpark = 4;

    public Data_Store_Package HairBoosterRow => Rows[HairBooster];

    /// <summary>Offers what the player has come far enough for.</summary>
    public void Check_Opend_Package()
    {
        var lessons = Json_Tutorial_New.instance;
        Open(Money, Json_Object_Massage.instance.List_Massage_Table_06[0].get == 1);
        Open(HairBooster, lessons.Tutorial_Salestand_Wig_Complete[0].Tutorial_Get == 1);
        Open(Waterpark, lessons.Tutorial_Waterpark_Complete[0].Tutorial_Get == 1);
        Save();
    }

    /// <summary>Some come back every week.</summary>
    public override void NewDay(bool monday)
    {
        if (!monday)
            return;
        foreach (int weekly in new[] { 5, 6, 8, 11 })
            Rows[weekly].Shop_Package_Buy_Count = 0;
        Save();
    }

    void Open(int package, bool reached)
    {
        if (reached)
            Rows[package].Shop_Package_Open = 1;
    }
}
