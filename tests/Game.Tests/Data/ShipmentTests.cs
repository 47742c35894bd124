/*
 * Checks the resources as they ship: that they match what Shipment makes from the sources, that
 * the tables can be read, and that the texts they name exist. The first test compares whole files,
 * the next two go through Tables.All, and the last looks at the Thai texts alone. Two of the
 * failures say which command to run.
 */
using System.Text.Json;
using System.Text.RegularExpressions;
using Mewbay.Data;
using Xunit;

namespace Mewbay.Tests.Data;

public partial class ShipmentTests
{
    readonly Book book = new();

    [Fact]
    public void What_ships_is_made_from_its_sources()
    {
        var shipment = new Shipment(Book.Root);
        Assert.Empty(shipment.Faults);
        // The order of the languages has to agree as well.
        Assert.Equal(Texts.Languages, Game.Language.All.Select(language => language.File));

        // People add texts side by side, so their order may differ from a fresh one; nothing else may.
        var old = shipment.Files.Where(f =>
            !File.Exists(Shipped(f.Path)) || !JsonElement.DeepEquals(Parse(f.Text), Parse(File.ReadAllText(Shipped(f.Path))))
        );
        // DeepEquals ignores the order of properties in an object but not that of items in an
        // array.
        Assert.True(!old.Any(), "run: dotnet run --project tools/Data\nnot up to date: " + string.Join(", ", old.Select(f => f.Path)));

        static string Shipped(string path) => Path.Combine(Book.Root, "resources", path);
        static JsonElement Parse(string text) => JsonDocument.Parse(text).RootElement;
    }

    [Fact]
    public void Rows_are_complete_and_can_be_read()
    {
        foreach (var table in Tables.All.Select(t => t.Name))
        {
            var sheet = book[table];
            // The first row sets the pattern: the others need the same columns in the same order.
            var columns = sheet[0].Columns;
            sheet.All("index", r => r.Columns.SequenceEqual(columns));
            if (sheet.Count > 1)
                // The rest area keeps its fourth cushion beside the others.
                sheet
                    .Has(sheet.Lines.Select(r => r["index"]).Distinct().Count() == sheet.Count)
                    .Has(
                        table == "02_object_restroom"
                            || sheet.Lines.Select(r => r["index"]).SequenceEqual(sheet.Lines.Select(r => r["index"]).Order())
                    );
            // The first row also decides whether a column holds numbers. They must be whole and
            // fit an int, except for two times that may have fractions.
            foreach (var column in columns.Where(c => c is not ("Guest_Time" or "Restroom_cushion_time") && sheet[0].IsNumber(c)))
                sheet.Each(column, x => x == Math.Floor(x) && Math.Abs(x) < int.MaxValue);
        }
        book.Check();
    }

    [Fact]
    public void Every_text_that_a_table_names_exists()
    {
        var words = new[] { "Language/01_Text_translation_en", "ShopText/01_Shop_Text_en" }.SelectMany(book.Words).Select(x => x.Key).ToHashSet();
        // Columns for pictures and icons hold no text keys, and tables that start with 00_ are
        // left out.
        var named =
            from table in Tables.All.Where(table => !table.Name.StartsWith("00_")).Select(table => book[table.Name])
            from column in table[0].Columns
            where !column.EndsWith("img_num") && !column.EndsWith("_Icon") && table[0].IsText(column)
            from row in table.Lines
            select row.Text(column);
        // These few values may stand in a text column without being a key.
        string missing = string.Join('\n', named.Distinct().Except([.. words, "null", "", "date"]));
        Assert.True(missing == "", $"Write in texts:\n{missing}");
    }

    [Fact]
    public void Thai_can_be_broken_into_lines()
    {
        // A run of 24 Thai letters with nothing between them is too long; 23 pass. Any other
        // character in between starts the count anew.
        var stuck = book.Words("Language/11_Text_translation_thai").Where(x => ThaiRun().IsMatch(x.Value)).Select(x => x.Key);
        Assert.True(!stuck.Any(), "run: node tools/Data/thai.mjs\n" + string.Join(' ', stuck));
    }

    [GeneratedRegex(@"[\u0E00-\u0E7F]{24}")]
    private static partial Regex ThaiRun();
}
