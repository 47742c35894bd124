namespace Mewbay.Game;

/// <summary>Something that a store sells for the money of its event.</summary>
public abstract class Data_Event_Store : Row
{
    public int Shop_Kind;
    public string Shop_Name = "";
    public int Shop_index,
        Shop_Money_Value,
        Shop_Price;

    [Saved]
    public int Shop_Buy_Count;
    public int Shop_Buy_Max_Count;
}

public sealed class Data_Event_ChuruStore : Data_Event_Store;

public sealed class Json_Event_ChuruStore()
    : Table<Json_Event_ChuruStore, Data_Event_ChuruStore>(40, "Event_ChuruShop", Merge.ByPlaceAlone, "Cloud_Event_ChuruStore")
{
    public override void NewDay(bool monday)
    {
        Rows[23].Shop_Buy_Count = 0;
        Save();
    }
}

public sealed class Data_Event_Chrismas_Store : Data_Event_Store;

public sealed class Json_Event_Chrismas_Store()
    : Table<Json_Event_Chrismas_Store, Data_Event_Chrismas_Store>(41, "Event_Christmas_Shop", Merge.ByPlaceAlone, "Cloud_Event_Chrismas_Store")
{
    public override void NewDay(bool monday)
    {
        Rows[38].Shop_Buy_Count = 0;
        Save();
    }
}
