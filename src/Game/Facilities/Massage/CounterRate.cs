namespace Mewbay.Game;

/// What the decoration of all rooms earns in a minute.
static class CounterRate
{
    static readonly string[] massage =
        ["Massage_Window", "Massage_Frame", "Massage_Rug", "Massage_Pond", "Massage_Prop", "Massage_Wallpaper", "Massage_Floor"],
        hair = ["Hair_Mirror_01", "Hair_Mirror_02", "Hair_Mirror_03", "Hair_Mirror_04", "Hair_Prop", "Hair_Wallpaper", "Hair_Floor"],
        rest = ["Restroom_Bookcase", "Restroom_Snackbar", "Restroom_Rug", "Restroom_FaceRug", "Restroom_Wallpaper", "Restroom_Floor"],
        waterpark = ["Waterpark_Parasol", "Waterpark_Toy", "Waterpark_Prop", "Waterpark_Fountain", "Waterpark_Table_01", "Waterpark_Table_02"];

    public static int Sum() =>
        Of(massage, key => Json_Object_Massage.instance[key])
        + Of(hair, key => Json_Object_Hair.instance[key])
        + Of(rest, key => Json_Object_Restroom.instance[key])
        + Of(waterpark, key => Json_Object_Waterpark.instance[key].Where(r => r.ability_type == 0));

    static int Of(string[] keys, Func<string, IEnumerable<Data_Object>> pieces) =>
        keys.SelectMany(pieces).Where(piece => piece.get == 1).Sum(piece => piece.add_ability);
}
