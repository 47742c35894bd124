namespace Mewbay.Game;

/// What one guest wears. 0 = worn now and then, 1 = never.
public sealed class Data_Guest_Clothes : Row
{
    /// The suit and the tube of this guest; 0 when there are none.
    public int Guest_Waterpark_Suit_index;

    [Saved]
    public int Guest_Clothes_Base_Set,
        Guest_Clothes_Waterpark_Suit_Set,
        Guest_Clothes_Waterpark_Tube_Set,
        Guest_Clothes_Waterpark_All_Set;
}

public sealed class Json_Guest_Clothes() : Table<Json_Guest_Clothes, Data_Guest_Clothes>(30, "Guest_Clothes", Merge.ByIndex, "Cloud_Guest_Clothes")
{
    public List<Data_Guest_Clothes> List_Guest_Clothes => Rows;
}

/// A costume of a guest.
public sealed class Data_Guest_Costume : Row
{
    [Saved]
    public int Guest_Cotume_get,
        Guest_Cotume_equip = 1,
        Guest_Cotume_Clothes_notice;
    public int Guest_Cotume_Clothes_index;
    public string Guest_Cotume_name = "",
        Guest_Cotume_content = "";
}

public sealed class Json_Guest_Costume()
    : Table<Json_Guest_Costume, Data_Guest_Costume>(46, "Guest_Costume_table", Merge.ByIndex, "Cloud_Guest_Costume")
{
    public List<Data_Guest_Costume> List_Data_Guest_Costume => Rows;

    /// Nobody wears what isn't owned.
    protected override void Loaded()
    {
        foreach (var costume in Rows.Where(r => r.Guest_Cotume_get == 0))
            costume.Guest_Cotume_equip = 1;
    }

    /// The costume with this index, or an empty one.
    public Data_Guest_Costume GetData_Costume(int id) => Rows.Find(r => r.index == id) ?? new();

    /// The costumes that belong to an outfit, owned or not.
    public List<Data_Guest_Costume> GetList_Guest_Costumes(int outfit) => Rows.FindAll(r => r.Guest_Cotume_Clothes_index == outfit);
}
