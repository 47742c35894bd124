/*
 * Compares the constants that the code uses for rows with the names those rows have in the tables,
 * so that a constant can't silently point to another row. Reflection lists the constants of a
 * class, and the class's entry in tables turns each number into a name, through Row, Word or
 * Picture. The errands of feasts are compared as a whole, since they are spread over several
 * tables.
 */
using System.Reflection;
using Mewbay.Game;
using Xunit;

namespace Mewbay.Tests.Data;

public class NamedRowsTests
{
    static readonly Book book = new();
    /// <summary>
    /// Stands after book, because static fields are set in the order they are written.
    /// </summary>
    static readonly Dictionary<string, string> words = book.Words("Language/01_Text_translation_en");

    /// <summary>The names of rows in the code, and what the table calls the row with this number.</summary>
    static readonly Dictionary<System.Type, Func<int, string>> tables = new()
    {
        [typeof(GuestId)] = id => Row("13_Guest", id).Text("Guest_Name")["Name_".Length..],
        [typeof(SkillId)] = id => Word("07_skill_massage", id, "Skill_Massage_name"),
        [typeof(WigId)] = id => Word("09_Hair_Wig", id, "Hair_Wig_name"),
        [typeof(BaitId)] = id => words[Row("57_Fishing_Bait", id).Text("Fishing_Bait_Name")],
        [typeof(PieceId)] = Picture,
        [typeof(MasseurId)] = look => words[book["16_Dictionary_Staff_Massage"][look].Text("Dictionary_Staff_Massage_Name")],
        [typeof(StylistId)] = look => words[book["17_Dictionary_Staff_Hair"][look].Text("Dictionary_Staff_Hair_Name")],
        [typeof(StoryId)] = id => Row("22_Special_Story", id).Text("Story_Character_Name")["Name_".Length..],
    };

    /// <summary>
    /// Throws if no row has this index, so a constant without a row fails the test too.
    /// </summary>
    static Line Row(string table, int id) => book[table].Find(id)!.Value;

    /// <summary>"Skill_Warm_Towels_Name"</summary>
    static string Word(string table, int id, string column) => string.Concat(Row(table, id).Text(column).Split('_')[1..^1]);

    /// <summary>"mat/15-toys"</summary>
    static string Picture(int id)
    {
        // An index must be known to just one of the rooms, or Single throws. "mat/15-toys" splits
        // into mat, 15 and toys, and gives "toysmat".
        var rooms = new[] { ("01_object_massage", "Massage_"), ("02_object_restroom", "Restroom_"), ("03_object_hair", "Hair_"), ("27_Object_Waterpark", "Waterpark_") };
        var picture = rooms.Select(room => book[room.Item1].Find(id)?.Text(room.Item2 + "img_num")).OfType<string>().Single().Split('/', '-');
        return picture[2] + picture[0];
    }

    [Fact]
    public void A_row_is_called_in_the_code_as_in_its_table()
    {
        // Case, spaces and underscores don't count: "Warm towels" matches WarmTowels.
        var wrong =
            from table in tables
            from name in table.Key.GetFields(BindingFlags.Public | BindingFlags.Static)
            let called = table.Value((int)name.GetRawConstantValue()!)
            where !string.Equals(name.Name, called.Replace("_", "").Replace(" ", ""), StringComparison.OrdinalIgnoreCase)
            select $"{table.Key.Name}.{name.Name} is {called}";
        Assert.Empty(wrong);
    }

    [Fact]
    public void An_errand_of_a_feast_is_called_as_in_one_of_the_tables()
    {
        // The name is the second part of the key in the column that ends with Content. Several
        // feasts may share an errand, so equal pairs of name and index count once.
        var errands =
            from table in new[] { "39_Event_Halloween_Quest", "42_Event_Christmas_Quest", "53_Event_1stAnniversary_Quest", "54_Event_SummerFesta_Quest", "55_Event_SummerFesta_Achievement", "67_Event_2022_Halloween_Bingo_Quest" }
            from row in book[table].Lines
            select (row.Text(row.Columns.Single(column => column.EndsWith("Content"))).Split('_')[1], row["index"]);
        // Both sides have to match fully: an errand without a constant fails, and so does a
        // constant without an errand.
        var named = typeof(FeastQuest).GetFields().Select(name => (name.Name, (int)name.GetRawConstantValue()!));
        Assert.Equal(errands.Distinct().Order(), named.Order());
    }
}
