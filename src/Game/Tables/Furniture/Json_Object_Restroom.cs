namespace Mewbay.Game;

[Prefix("Restroom_")]
public sealed class Data_RestObject : Data_Object
{
    /// What a cushion adds to the speed of rest.
    public double cushion_time;
}

/// The furniture of the rest area.
public sealed class Json_Object_Restroom()
    : Json_Object<Json_Object_Restroom, Data_RestObject>(2, "object_restroom", "Cloud_Object_Rest", 30100, categories)
{
    const string categories =
        "Cushion_01 Cushion_02 Cushion_03 Restroom_Bookcase Restroom_Snackbar Restroom_Rug Restroom_FaceRug "
        + "Cushion_04 Restroom_Wallpaper Restroom_Floor";

    public List<Data_RestObject> List_Total_Rest_Object => Rows;
    public List<Data_RestObject> List_Rest_Cushion_01 => this["Cushion_01"];
    public List<Data_RestObject> List_Rest_Cushion_02 => this["Cushion_02"];
    public List<Data_RestObject> List_Rest_Cushion_03 => this["Cushion_03"];
    public List<Data_RestObject> List_Rest_Cushion_04 => this["Cushion_04"];
    public List<Data_RestObject> List_Rest_Bookcase => this["Restroom_Bookcase"];
    public List<Data_RestObject> List_Rest_Snackbar => this["Restroom_Snackbar"];
    public List<Data_RestObject> List_Rest_Rug => this["Restroom_Rug"];
    public List<Data_RestObject> List_Rest_FaceRug => this["Restroom_FaceRug"];
    public List<Data_RestObject> List_Rest_Wallpaper => this["Restroom_Wallpaper"];
    public List<Data_RestObject> List_Rest_Floor => this["Restroom_Floor"];

    public int GetCount_LackofFurnitrue_Cushion(int set) => Lacking(set, "Cushion_");
}
