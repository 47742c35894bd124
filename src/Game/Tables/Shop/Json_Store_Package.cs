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
    const int GoldenDay = 0,
        Chest = 2,
        HairBooster = 3;

    /// <summary>With double pay from the start there would be nothing left to build.</summary>
    const double Established = 4_000;

    public Data_Store_Package HairBoosterRow => Rows[HairBooster];

    /// <summary>Offers what the player has come far enough for. Others come in a box (`Parcel`), or after another package.</summary>
    public void Check_Opend_Package()
    {
        Rows[GoldenDay].Shop_Package_Open = Json_UserData.instance.UserData.UserData_Honor >= Established ? 1 : 0;
        if (Json_Object_Massage.instance.List_Massage_Table_06[0].get == 1)
            Rows[Chest].Shop_Package_Open = 1;
        Save();
    }

    /// <summary>Some come back every week.</summary>
    public override void NewDay(bool monday)
    {
        if (!monday)
            return;
        foreach (var weekly in Package.All.Where(package => package.Weekly))
            weekly.Row.Shop_Package_Buy_Count = 0;
        Save();
    }
}
