namespace Mewbay.Game;

/// <summary>A set of costumes of the business staff. The place in the table is the number of the set.</summary>
public sealed class Data_Store_Costume : Row
{
    public int Shop_Costume_Type,
        Shop_Costume_Value;
    public double Shop_Costume_Discount;
    public string Shop_Costume_Name = "";

    [Saved]
    public int Shop_Costume_Bouns_01,
        Shop_Costume_Bouns_02,
        Shop_Costume_Bouns_03,
        Shop_Costume_AllCollect;
}

public sealed class Json_Store_Costume() : Table<Json_Store_Costume, Data_Store_Costume>(34, "Shop_Costume", Merge.ByIndex, "Cloud_Store_Costume")
{
    /// <summary>So many costumes are a whole set.</summary>
    const int Whole = 6;

    protected override void Loaded() => Fix_ChrismasIndex();

    /// <summary>Once for each player: three sets had got mixed up. Their marks are set right by the costumes that are owned.</summary>
    void Fix_ChrismasIndex()
    {
        var done = Json_FixData.instance;
        if (done.FixData.FixData_StarlightAndChrismasID != 0)
            return;
        for (int set = 3; set <= 5 && set < Rows.Count; set++)
            SetRight(Rows[set], Json_Staff_Business_Costume.instance.Rows.Count(r => r.index / 100 == 10 + set && r.Business_Staff_Costume_Get == 1));
        Save();
        done.FixData.FixData_StarlightAndChrismasID = 1;
        done.Save();
    }

    static void SetRight(Data_Store_Costume set, int owned)
    {
        if (owned >= Whole)
            set.Shop_Costume_AllCollect = 1;
        else if (set.Shop_Costume_Bouns_01 == 1)
            set.Shop_Costume_AllCollect = set.Shop_Costume_Bouns_01 = set.Shop_Costume_Bouns_02 = set.Shop_Costume_Bouns_03 = 0;
    }
}

/// <summary>A set of furniture for all rooms. Set n stands at place n - 1.</summary>
public sealed class Data_Store_Facility : Row
{
    public int Shop_Furniture_Type,
        Shop_Furniture_Value;
    public double Shop_Furniture_Discount;
    public string Shop_Furniture_Name = "",
        Shop_Furniture_Name_Restroom = "",
        Shop_Furniture_Name_Hair = "",
        Shop_Furniture_Name_Waterpark = "";

    /// <summary>What the set is called in a room.</summary>
    public string Name(RoomPlan room) =>
        room.Number switch
        {
            RoomNumber.Massage => Shop_Furniture_Name,
            RoomNumber.Rest => Shop_Furniture_Name_Restroom,
            RoomNumber.Hair => Shop_Furniture_Name_Hair,
            _ => Shop_Furniture_Name_Waterpark,
        };

    [Saved]
    public int Shop_Furniture_Bouns_01,
        Shop_Furniture_Bouns_02,
        Shop_Furniture_Bouns_03,
        Shop_Furniture_AllCollect;
}

public sealed class Json_Store_Facility()
    : Table<Json_Store_Facility, Data_Store_Facility>(32, "Shop_Furniture", Merge.ByIndex, "Cloud_Store_Facility");
