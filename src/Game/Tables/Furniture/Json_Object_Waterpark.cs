namespace Mewbay.Game;

[Prefix("Waterpark_")]
public sealed class Data_WaterparkObject : Data_Object
{
    /// <summary>What add_ability pays: 0 apples a minute on the counter, 1 shells.</summary>
    public int ability_type;

    public override int Apples => ability_type == 0 ? add_ability : 0;
    public override (string, string)? Bonus => ability_type == 0 ? base.Bonus : ("Icon_Shell", $"+{add_ability}");
}

/// <summary>The furniture of the waterpark.</summary>
public sealed class Json_Object_Waterpark()
    : Json_Object<Json_Object_Waterpark, Data_WaterparkObject>(27, "Object_Waterpark", "Cloud_Object_Waterpark", 40100, categories)
{
    const string categories =
        "Waterpark_Chair Waterpark_Parasol Waterpark_Toy Waterpark_Prop Waterpark_Slide Waterpark_Fountain "
        + "Waterpark_Table_01 Waterpark_Table_02 Waterpark_Diving Waterpark_Item Waterpark_Pool Waterpark_Wallpaper";

    public List<Data_WaterparkObject> List_Waterpark_Toy => this["Waterpark_Toy"];

    /// <summary>One of its kind was bought and stands in the park.</summary>
    public bool Stands(string key) => this[key].Exists(piece => piece is { get: 1, set: 1 });
}
