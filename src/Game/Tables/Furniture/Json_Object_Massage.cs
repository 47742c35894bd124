namespace Mewbay.Game;

[Prefix("Massage_")]
public sealed class Data_MassageObject : Data_Object
{
    /// <summary>What a counter can hold is no present.</summary>
    public override (string, string)? Bonus => Family == "counter" ? ("icon/bag", Calcuration_Value.Change_Value(add_ability)) : base.Bonus;
}

/// <summary>The furniture of the massage room.</summary>
public sealed class Json_Object_Massage()
    : Json_Object<Json_Object_Massage, Data_MassageObject>(1, "object_massage", "Cloud_Object_Massage", 10100, categories)
{
    const string categories =
        "Table_01 Table_02 Table_03 Table_04 Table_05 Table_06 Massage_Counter Massage_Window Massage_Frame "
        + "Massage_Rug Massage_Pond Massage_Prop Massage_Wallpaper Massage_Floor";

    public List<Data_MassageObject> List_Massage_Table_01 => this["Table_01"];
    public List<Data_MassageObject> List_Massage_Table_06 => this["Table_06"];
    public List<Data_MassageObject> List_Massage_Counter => this["Massage_Counter"];
    public List<Data_MassageObject> List_Massage_Rug => this["Massage_Rug"];

    /// <summary>The apples that the reception counter holds.</summary>
    public int Get_MaxApple() => List_Massage_Counter.Where(r => r.get == 1).Sum(r => r.add_ability);

    /// <summary>What a day's attendance is worth in apples.</summary>
    public int Get_AttendApple() => Get_MaxApple() is not 0 and var apples ? apples : 1000;

    /// <summary>Whether the guide counts it: furniture of the first three rooms, but not what is papered or laid over a whole room.</summary>
    public static bool Counts(Data_Object piece) => piece.index is < 11300 or (>= 20000 and < 21300) or (> 21500 and < 30900);

    /// <summary>What hangs in a room that isn't open yet is nobody's merit.</summary>
    public int Check_Count_GuideQuest() =>
        ScreenControl
            .instance.Rooms.Where(room => room.Open)
            .SelectMany(room => room.Plan.Furniture().All)
            .Count(piece => piece.get == 1 && Counts(piece));
}
