namespace Mewbay.Game;

[Prefix("Hair_")]
public sealed class Data_HairObject : Data_Object
{
    /// <summary>Stands have room for wigs, and each train after the first brings more.</summary>
    public override (string, string)? Bonus =>
        Family switch
        {
            "stand" => ("icon/wig", $"+{add_ability}"),
            "train" when this != Json_Object_Hair.instance["Hair_Train"][0] => ("icon/gift", $"+{(int)(100 * Data_Hair_Train.More)}%"),
            _ => base.Bonus,
        };
}

/// <summary>The furniture of the hair salon.</summary>
public sealed class Json_Object_Hair() : Json_Object<Json_Object_Hair, Data_HairObject>(3, "object_hair", "Cloud_Object_Hair", 20100, categories)
{
    const string categories =
        "Hair_SaleStand HairChair_01 HairChair_02 HairChair_03 HairChair_04 Hair_Mirror_01 Hair_Mirror_02 "
        + "Hair_Mirror_03 Hair_Mirror_04 Hair_Prop Hair_Lamp Hair_Train Hair_Wallpaper Hair_Floor Hair_Permmachine";

    public List<Data_HairObject> List_Hair_SaleStand => this["Hair_SaleStand"];
}
