namespace Mewbay.Data;

/// Cushions to rest on, wigs to craft and the stand that sells them.
public static class Salon
{
    public static IEnumerable<Row> Cushions =>
        Enumerable
            .Range(0, 4)
            .Select(n => new Row
            {
                { "index", n },
                { "Cushion_using Cushion_time", 0 },
                { "Cushion_staff Cushion_position", -1 },
            });

    public static IEnumerable<Row> Stand =>
        Enumerable
            .Range(0, 5)
            .Select(n => new Row
            {
                { "index", n },
                { "Salestand_Item_Index", -1 },
                { "Salestand_Item_Value", 0 },
            });

    const int Dice = 1,
        Palm = 2;

    /// Honor, apples. The first is a present, as its lesson can't be left.
    static readonly (string Name, int Honor, int Price, int From)[] wigs =
    [
        ("Fringe", 200, 0, 0),
        ("Bob", 210, 20_000, 0),
        ("Pigtails", 230, 28_000, 0),
        ("Quiff", 260, 48_000, 0),
        ("Beehive", 300, 85_000, 0),
        ("Bowl", 340, 60_000, 0),
        ("Ringlets", 400, 130_000, 0),
        ("Plait", 470, 170_000, 0),
        ("Afro", 550, 210_000, 0),
        ("Mohawk", 640, 260_000, 0),
        ("Chignon", 740, 320_000, 0),
        ("Mullet", 850, 240_000, 0),
        ("Dreadlocks", 980, 400_000, 0),
        ("Powdered", 1_120, 460_000, 0),
        ("Mermaid", 1_280, 540_000, 0),
        ("Samurai", 1_460, 620_000, 0),
        ("Pompadour", 1_680, 700_000, 0),
        ("Cascade", 1_950, 800_000, 0),
        ("Peacock", 2_350, 950_000, 0),
        ("Crown_Of_Curls", 3_000, 1_200_000, 0),
        ("Jack", 300, 0, Dice),
        ("Palm_Tuft", 300, 0, Palm),
        ("Rainbow_Bob", 900, 0, Palm),
        ("Comet_Tail", 1_800, 0, Palm),
        ("Sea_Foam", 450, 0, Palm),
        ("Cotton_Candy", 1_000, 0, Palm),
        ("Bird_Nest", 1_900, 0, Palm),
        ("Coconut", 320, 0, Palm),
        ("Pineapple", 330, 0, Palm),
        ("Fountain", 340, 0, Palm),
    ];

    public static IEnumerable<(int Id, string Name)> FromPalm =>
        wigs.Select((w, p) => (w.From, Id: 100 + p, Name: $"Wig_{w.Name}_Name")).Where(x => x.From == Palm).Select(x => (x.Id, x.Name));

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
