/*
 * Reads the design tables and gathers every broken rule before a test fails. Book finds the
 * resources and turns a JSON file into a Sheet, whose rules look at its rows as Lines and add a
 * note to the Book for each breach. The rules return their sheet, so they can be chained, and a
 * sheet cut out by Where writes to the same notes. Only Check turns notes into a failure, so a
 * test that uses such rules has to end with it.
 */
using System.Runtime.CompilerServices;
using System.Text.Json;
using Mewbay.Engine;
using Xunit;

namespace Mewbay.Tests.Data;

/// <summary>The shipped design tables, and a note of every rule that one of their rows breaks.</summary>
sealed class Book
{
    public static readonly string Root = Up(new(AppContext.BaseDirectory));
    readonly ResourceFolder resources = new(Path.Combine(Root, "resources"));

    public List<string> Notes { get; } = [];

    /// <summary>By the name without its first words: "13_Guest".</summary>
    public Sheet this[string table] => new(this, table, JsonDocument.Parse(Resource("00_Json/JsonData_" + table)).RootElement);

    /// <summary>
    /// Shows at most 30 notes, since one wrong column can break a rule in every row.
    /// </summary>
    public void Check() => Assert.True(Notes.Count == 0, string.Join('\n', Notes.Take(30)));

    /// <summary>All texts of a language: "Language/01_Text_translation_en".</summary>
    public Dictionary<string, string> Words(string texts) =>
        JsonSerializer.Deserialize<Dictionary<string, string>[]>(Resource("00_JSON/" + texts))![0];

    public string Resource(string path) => resources.Text(path) ?? throw new FileNotFoundException(path);

    /// <summary>
    /// Climbs from the folder of the running tests to the one that holds the solution, so the tests
    /// have to run from somewhere below it.
    /// </summary>
    static string Up(DirectoryInfo place) => File.Exists(Path.Combine(place.FullName, "Mewbay.slnx")) ? place.FullName : Up(place.Parent!);
}

/// <summary>Rows of one table. Rules are said as conditions; the note quotes the one that was broken.</summary>
sealed class Sheet(Book book, string name, JsonElement[] rows)
{
    /// <summary>
    /// A table that is a single object and no array counts as one row.
    /// </summary>
    public Sheet(Book book, string name, JsonElement table)
        : this(book, name, table.ValueKind == JsonValueKind.Array ? [.. table.EnumerateArray()] : [table]) { }

    public int Count => rows.Length;
    /// <summary>
    /// Positions count from 0 within this sheet. After Where they are places among the rows that
    /// were kept, not in the whole table.
    /// </summary>
    public IEnumerable<Line> Lines => rows.Select((r, p) => new Line(r, p));
    public Line this[int position] => new(rows[position], position);

    /// <summary>
    /// The cast makes "not found" a null; without it FirstOrDefault would give an empty Line,
    /// because Line is a struct.
    /// </summary>
    public Line? Find(int index) => Lines.Where(r => r["index"] == index).Cast<Line?>().FirstOrDefault();

    public Sheet Where(Func<Line, bool> which) => new(book, name, [.. Lines.Where(which).Select(r => r.Row)]);

    /// <summary>
    /// The compiler passes the condition's own source text as said, so Has(room.Count &gt; 0) is
    /// noted in just these words.
    /// </summary>
    public Sheet Has(bool rule, [CallerArgumentExpression(nameof(rule))] string said = "")
    {
        if (!rule)
            book.Notes.Add($"{name}: {said}");
        return this;
    }

    /// <summary>Ids follow each other without gaps, so that a row's place can be told from its id.</summary>
    public Sheet CountsFrom(int first)
    {
        // From 10100, the ids 10100, 10101, 10103 give a note for the third row, which stands at
        // position 2 and should be 10102.
        foreach (var r in Lines.Where(r => r["index"] != first + r.Position))
            Note(r, "index", $"counts from {first}");
        return this;
    }

    public Sheet Rises(string column = "index")
    {
        // Equal neighbours are noted too, while a sheet with one row or none passes.
        for (int p = 1; p < rows.Length; p++)
            if (this[p][column] <= this[p - 1][column])
                Note(this[p], column, "rises");
        return this;
    }

    /// <summary>Each of the columns keeps the rule.</summary>
    public Sheet Each(string columns, Func<double, bool> rule, [CallerArgumentExpression(nameof(rule))] string said = "")
    {
        foreach (var r in Lines)
        foreach (var column in columns.Split(' '))
            if (!rule(r.Number(column)))
                Note(r, column, said);
        return this;
    }

    public Sheet All(string column, Func<Line, bool> rule, [CallerArgumentExpression(nameof(rule))] string said = "")
    {
        // The rule sees the whole row; the column only tells the note which value to show.
        foreach (var r in Lines.Where(r => !rule(r)))
            Note(r, column, said);
        return this;
    }

    /// <summary>The columns name rows of another table, or none with 0.</summary>
    public Sheet Names(string columns, Sheet other)
    {
        // 0 joins the ids, so that a column may name no row.
        var ids = other.Lines.Select(r => r["index"]).Append(0).ToHashSet();
        return Each(columns, x => ids.Contains((int)x), "names a row of the other table");
    }

    /// <summary>
    /// The rule's source text may run over several lines; splitting at white space and joining with
    /// single spaces puts the note on one.
    /// </summary>
    void Note(Line r, string column, string said) =>
        book.Notes.Add(
            $"{name}, row {r.Position} ({r.Show("index")}), {column}: {r.Show(column)} breaks \"{string.Join(' ', said.Split(default(char[]), StringSplitOptions.RemoveEmptyEntries))}\""
        );
}

readonly record struct Line(JsonElement Row, int Position)
{
    /// <summary>
    /// Cuts off decimals: 0.5 reads as 0. Rules about fractions need Number.
    /// </summary>
    public int this[string column] => (int)Number(column);

    public double Number(string column) => Row.GetProperty(column).GetDouble();

    public string[] Columns => [.. Row.EnumerateObject().Select(x => x.Name)];

    public bool IsNumber(string column) => Row.GetProperty(column).ValueKind == JsonValueKind.Number;

    public bool IsText(string column) => Row.GetProperty(column).ValueKind == JsonValueKind.String;

    public string Text(string column) => Row.GetProperty(column).GetString()!;

    /// <summary>
    /// Gives "missing" where the other readers would throw, so a note can be written even for a row
    /// without an index.
    /// </summary>
    public string Show(string column) => Row.TryGetProperty(column, out var value) ? value.ToString() : "missing";
}
