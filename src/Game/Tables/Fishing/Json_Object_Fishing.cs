namespace Mewbay.Game;

/// A piece of furniture of the dock.
public sealed class Data_FishingObject : Row
{
    public int Fishing_Ability_Add,
        Fishing_Ability_Entry,
        Fishing_add_honor,
        Fishing_need_honor,
        Fishing_money_kind,
        Fishing_buy;

    [Saved]
    public int Fishing_get,
        Fishing_set;
    public string Fishing_name = "",
        Fishing_content = "",
        Fishing_field_01 = "",
        Fishing_field_02 = "",
        Fishing_field_03 = "";
    public int Fishing_special,
        Fishing_Event;
}

public sealed class Json_Object_Fishing()
    : Table<Json_Object_Fishing, Data_FishingObject>(63, "Object_Fishing", Merge.ByIndex, "Cloud_Object_Fishing")
{
    public List<Data_FishingObject> List_Total_Fishing_Object => Rows;
    public List<Data_FishingObject> List_Fishing_Chair_01 => Band(50100);
    public List<Data_FishingObject> List_Fishing_Chair_02 => Band(50200);
    public List<Data_FishingObject> List_Fishing_Chair_03 => Band(50300);
    public List<Data_FishingObject> List_Fishing_Chair_04 => Band(50400);
    public List<Data_FishingObject> List_Fishing_Bait_01 => Band(50500);
    public List<Data_FishingObject> List_Fishing_Bait_02 => Band(50600);
    public List<Data_FishingObject> List_Fishing_Bait_03 => Band(50700);
    public List<Data_FishingObject> List_Fishing_Bait_04 => Band(50800);
    public List<Data_FishingObject> List_Fishing_Tree => Band(50900);
    public List<Data_FishingObject> List_Fishing_Deco => Band(51000);
    public List<Data_FishingObject> List_Fishing_Table => Band(51100);
    public List<Data_FishingObject> List_Fishing_Garden => Band(51200);
    public List<Data_FishingObject> List_Fishing_Campfire => Band(51300);
}
