namespace Mewbay.Game;

/// <summary>A row of the older shop, or the booster pack.</summary>
public sealed class Data_Store : Row
{
    public int Shop_Kind,
        Shop_Money_Value;
    public string Shop_Price = "";

    [Saved]
    public int Shop_Buy_Count;
    public int Shop_Buy_Max_Count;

    [Saved]
    public double Shop_Remaintime,
        Shop_Cooltime;
}

public sealed class Json_Store() : Table<Json_Store, Data_Store>(20, "Shop", Merge.ByIndex, "Cloud_Store")
{
    /// <summary>Its remaining time is that of the booster.</summary>
    public Data_Store Data_BoosterPack => Band(100, 1)[0];
    public List<Data_Store> List_Data_Store_Apple => Band(110, 10);
    public List<Data_Store> List_Data_Store_Wool => Band(120, 10);
    public List<Data_Store> List_Data_Store_Shell => Band(130, 10);

    public Data_Store[] AdRows => [List_Data_Store_Apple[0], List_Data_Store_Wool[0], List_Data_Store_Shell[0]];

    /// <summary>The rows for an ad and the gifts are opened anew.</summary>
    public override void NewDay(bool monday)
    {
        foreach (var row in Rows.Where(r => r.Shop_Buy_Max_Count > 0))
            row.Shop_Buy_Count = 0;
        Save();
    }
}
