namespace Mewbay.Data;

/// <summary>A design table as it ships: a list of rows, one to a line, or a single record.</summary>
public sealed record Table(string Name, string Text)
{
    public Table(string name, IEnumerable<Row> rows)
        : this(name, "[\n" + string.Join(",\n", rows) + "\n]\n") { }

    public Table(string name, Row record)
        : this(name, record + "\n") { }

    public string File => $"00_Json/JsonData_{Name}.json";
}
