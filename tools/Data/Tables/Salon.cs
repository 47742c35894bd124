/*
 * Builds the starting rows for the salon's cushions, its sales stand and its wigs. Cushions and
 * stand are a fixed number of blank places, while the wigs come from one private list that two
 * members read: `Wigs` makes a row of each, and `FromPalm` picks those that `Palm.Goods` offers.
 * Both number a wig as 100 plus its place in that list, and they must go on agreeing, or a coconut
 * would name another wig.
 */
namespace Mewbay.Data;

/// <summary>Cushions to rest on, wigs to craft and the stand that sells them.</summary>
public static class Salon
{
    /// <summary>
    /// Four places, numbered 0 to 3. Staff and position start at -1 because 0 is itself a number in
    /// use.
    /// </summary>
    public static IEnumerable<Row> Cushions =>
        Enumerable
            .Range(0, 4)
            .Select(n => new Row
            {
                { "index", n },
                { "Cushion_using Cushion_time", 0 },
                { "Cushion_staff Cushion_position", -1 },
            });

    /// <summary>
    /// Five places, 0 to 4. The item starts at -1, which no wig has, as those count from 100.
    /// </summary>
    public static IEnumerable<Row> Stand =>
        Enumerable
            .Range(0, 5)
            .Select(n => new Row
            {
                { "index", n },
                { "Salestand_Item_Index", -1 },
                { "Salestand_Item_Value", 0 },
            });

    /// <summary>
    /// Where a wig comes from; 0 stands for neither. Inside this class `Palm` means this number and
    /// hides the class of that name.
    /// </summary>
    const int Dice = 1,
        Palm = 2;

    /// <summary>A wig's picture is called like it. Honor, apples. The first is a present, as its lesson can't be left.</summary>
    static readonly (string Name, int Honor, int Price, int From)[] wigs =
    [
        ("Bob", 200, 0, 0),
        ("Pony", 210, 20_000, 0),
        ("Curls", 230, 28_000, 0),
        ("Pageboy", 300, 48_000, 0),
        ("Buns", 450, 130_000, 0),
        ("Quiff", 350, 60_000, 0),
        ("Long", 1_000, 400_000, 0),
        ("Spikes", 1_600, 700_000, 0),
        ("Braids", 2_500, 1_200_000, 0),
        ("Afro", 3_400, 1_800_000, 0),
        ("Heart_Bob", 4_200, 2_600_000, 0),
        ("Bell_Curls", 2_000, 600_000, 0),
        ("Leaf_Buns", 4_800, 3_500_000, 0),
        ("Star_Long", 5_200, 5_000_000, 0),
        ("Music_Quiff", 5_500, 7_000_000, 0),
        ("Candy_Pony", 5_800, 10_000_000, 0),
        ("Sun_Spikes", 6_000, 14_000_000, 0),
        ("Snow_Braids", 6_200, 19_000_000, 0),
        ("Crown_Pageboy", 6_400, 25_000_000, 0),
        ("Gift_Afro", 6_600, 33_000_000, 0),
        ("Pumpkin_Long", 300, 0, Dice),
        ("Shell_Bob", 300, 0, Palm),
        ("Coconut_Buns", 300, 0, Palm),
        ("Starfish_Quiff", 300, 0, Palm),
        ("Cloud_Curls", 900, 0, Palm),
        ("Lightning_Spikes", 900, 0, Palm),
        ("Flower_Braids", 900, 0, Palm),
        ("Crystal_Pony", 1800, 0, Palm),
        ("Fish_Afro", 1800, 0, Palm),
        ("Trophy_Long", 1800, 0, Palm),
    ];

    /// <summary>
    /// Places are counted before the filter: `Shell_Bob` at place 21 gets 121. Filtering first
    /// would give it 100, the number of `Bob`.
    /// </summary>
    public static IEnumerable<(int Id, string Name)> FromPalm =>
        wigs.Select((w, p) => (w.From, Id: 100 + p, Name: $"Wig_{w.Name}_Name")).Where(x => x.From == Palm).Select(x => (x.Id, x.Name));

    /// <summary>
    /// The last case of `field_06` takes whatever is neither 0 nor `Dice`, so a new origin would
    /// get the palm's text until it has its own case. "null" is a word here, not a missing value.
    /// </summary>
    public static IEnumerable<Row> Wigs =>
        wigs.Select(
            (w, p) =>
                new Row("Hair_Wig_")
                {
                    { "index", 100 + p },
                    { "Lv Value Open", 0 },
                    { "Need_Honor", w.Honor },
                    { "Buy", w.Price },
                    { "Crafting", 0 },
                    { "Stand", -1 },
                    { "Craft_Time Exp Get Expected_Value", 0 },
                    { "type", w.From },
                    { "name", $"Wig_{w.Name}_Name" },
                    { "content", $"Wig_{w.Name}_Content" },
                    { "field_01", "Wig_Time" },
                    { "field_02", "Wig_Wool" },
                    { "field_03", "Wig_Cost" },
                    { "field_04", "Wig_Price" },
                    { "field_05", "null" },
                    {
                        "field_06",
                        w.From == 0 ? "null"
                        : w.From == Dice ? "Facility_Halloween_Field_00"
                        : "Skill_Massage_Field_08"
                    },
                }
        );
}
