namespace Mewbay.Game;

[Prefix("Restroom_")]
public sealed class Data_RestObject : Data_Object
{
    /// <summary>What a cushion adds to the speed of rest.</summary>
    public double cushion_time;

    public override (string, string)? Bonus => cushion_time > 0 ? ("Icon_Time", $"+{(int)(cushion_time * 100)}%") : base.Bonus;
}

/// <summary>The furniture of the rest area.</summary>
public sealed class Json_Object_Restroom()
    : Json_Object<Json_Object_Restroom, Data_RestObject>(2, "object_restroom", "Cloud_Object_Rest", 30100, categories)
{
    const string categories =
        "Cushion_01 Cushion_02 Cushion_03 Restroom_Bookcase Restroom_Snackbar Restroom_Rug Restroom_FaceRug "
        + "Cushion_04 Restroom_Wallpaper Restroom_Floor";

    public List<Data_RestObject> List_Rest_Cushion_01 => this["Cushion_01"];
}
