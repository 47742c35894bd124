/*
 * Builds the table of massage skills and a short list of those that come from a palm. Everything
 * is derived from one array, in which a skill's position gives its id, 1000 plus the position, and
 * its name gives the keys of its texts. Rows writes the whole array out and FromPalm picks a few
 * entries from it, and both count positions over the full array, so an id means the same skill in
 * either. Nothing is kept between calls: each read of a property makes a new sequence.
 */
namespace Mewbay.Data;

/// <summary>What a masseur can do, in the order of the pictures and of the tips, which are a rule of the game.</summary>
public static class Skills
{
    /// <summary>
    /// Values of From, written to the table as they are. A skill that leaves From at 0 has a price,
    /// while those marked Dice or Palm have neither honor nor price.
    /// </summary>
    const int Dice = 1,
        Palm = 2;

    /// <summary>Seconds a massage takes, and the percents beyond the first that a tap takes off it.</summary>
    sealed record Skill(string Name, int Honor, int Price, int Seconds, int Haste, int From = 0);

    /// <summary>
    /// A new entry in the middle would shift the ids of all that follow: Hot_Stones is 1000,
    /// Mustard_Bath 1046, Sea_Breeze 1051. Honor rises down to Mustard_Bath, but prices do not:
    /// Bamboo_Sticks costs 2,800 right after Feather at 6,500.
    /// </summary>
    static readonly Skill[] all =
    [
        new("Hot_Stones", 0, 100, 20, 0),
        new("Oil_Of_Happiness", 5, 700, 20, 0),
        new("Kneading_Paws", 10, 1_200, 21, 0),
        new("Warm_Towels", 20, 2_000, 22, 0),
        new("Pink_Salt", 35, 3_200, 23, 0),
        new("Long_Brush", 50, 4_600, 24, 0),
        new("Feather", 65, 6_500, 25, 0),
        new("Bamboo_Sticks", 75, 2_800, 26, 0),
        new("Lavender", 90, 11_000, 26, 0),
        new("Aloe", 105, 13_000, 27, 0),
        new("Honey", 120, 14_000, 28, 0),
        new("Pearl_Shell", 135, 16_000, 29, 1),
        new("Herb_Pouch", 150, 19_000, 30, 1),
        new("Singing_Bowl", 170, 23_000, 31, 1),
        new("Cucumber", 190, 16_000, 32, 1),
        new("Bath_Milk", 210, 30_000, 33, 1),
        new("Rose_Petals", 235, 34_000, 33, 1),
        new("Orange", 260, 39_000, 34, 1),
        new("Sea_Mud", 290, 46_000, 35, 1),
        new("Ice_Cubes", 320, 55_000, 36, 1),
        new("Seaweed", 360, 71_000, 37, 1),
        new("Candle", 400, 55_000, 38, 1),
        new("Little_Fish", 450, 91_000, 39, 2),
        new("Wooden_Roller", 500, 110_000, 40, 2),
        new("Jade_Roller", 550, 130_000, 40, 2),
        new("Glass_Cups", 600, 130_000, 41, 2),
        new("Warm_Sand", 660, 150_000, 42, 2),
        new("Coconut_Oil", 720, 170_000, 43, 2),
        new("Mint", 790, 180_000, 44, 2),
        new("Wool_Ball", 860, 120_000, 45, 2),
        new("Charcoal", 940, 230_000, 46, 2),
        new("Cocoa_Butter", 1_020, 240_000, 46, 2),
        new("Sunbath", 1_100, 270_000, 47, 2),
        new("Moon_Water", 1_200, 300_000, 48, 3),
        new("Steam", 1_300, 340_000, 49, 3),
        new("Bubbles", 1_400, 380_000, 50, 3),
        new("Cream_Jar", 1_550, 430_000, 51, 3),
        new("Ginger", 1_700, 480_000, 52, 3),
        new("Lotus", 1_850, 540_000, 53, 3),
        new("Drumming", 2_000, 590_000, 53, 3),
        new("Acupuncture", 2_200, 670_000, 54, 3),
        new("Static_Comb", 2_400, 740_000, 55, 3),
        new("Hammock", 2_600, 530_000, 56, 3),
        new("First_Snow", 2_800, 600_000, 57, 3),
        new("Wishing_Star", 3_050, 900_000, 58, 4),
        new("Cherry_Blossom", 3_300, 1_100_000, 59, 4),
        new("Mustard_Bath", 3_600, 1_300_000, 60, 4),
        new("Pumpkin_Mask", 0, 0, 30, 2, Dice),
        new("Palm_Leaf", 0, 0, 40, 2, Palm),
        new("Rainbow_Stone", 0, 0, 40, 2, Palm),
        new("Golden_Paw", 0, 0, 40, 2, Palm),
        new("Sea_Breeze", 0, 0, 40, 2, Palm),
    ];

    /// <summary>
    /// Ids are given before the filter, since numbering only what is left would start again at
    /// 1000. The result is 1048 to 1051, Palm_Leaf to Sea_Breeze, each with the key of its name and
    /// not the name itself.
    /// </summary>
    public static IEnumerable<(int Id, string Name)> FromPalm =>
        all.Select((s, p) => (s.From, Id: 1000 + p, Name: $"Skill_{s.Name}_Name")).Where(x => x.From == Palm).Select(x => (x.Id, x.Name));

    /// <summary>
    /// The last field depends on where the skill comes from: 0 writes the word null, Dice the
    /// Halloween text, and whatever else the palm's text, so a third source would need a case of
    /// its own here.
    /// </summary>
    public static IEnumerable<Row> Rows =>
        all.Select(
            (s, p) =>
                new Row
                {
                    { "index", 1000 + p },
                    { "Skill_massage_lv", 1 },
                    { "Skill_massage_honor", s.Honor },
                    { "Skill_massage_buy", s.Price },
                    { "Skill_massage_open Skill_massage_get Skill_massage_exp Skill_massage_notice", 0 },
                    { "Skill_massage_time", s.Seconds },
                    { "Skill_massage_public", 1 },
                    { "Skill_Massge_type", s.From },
                    { "Skill_Massge_shorten", s.Haste },
                    { "Skill_Massage_name", $"Skill_{s.Name}_Name" },
                    { "Skill_Massage_content", $"Skill_{s.Name}_Content" },
                    { "Skill_Massage_field_01", "Skill_Tip" },
                    { "Skill_Massage_field_02", "null" },
                    { "Skill_Massage_field_03", "Skill_Time" },
                    { "Skill_Massage_field_04 Skill_Massage_field_05 Skill_Massage_field_06", "null" },
                    {
                        "Skill_Massage_field_07",
                        s.From == 0 ? "null"
                        : s.From == Dice ? "Facility_Halloween_Field_00"
                        : "Skill_Massage_Field_08"
                    },
                }
        );
}
