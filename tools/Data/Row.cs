using System.Collections;
using System.Text.Encodings.Web;
using System.Text.Json;

namespace Mewbay.Data;

/// <summary>One row of a design table, its columns in order. The prefix stands before every column's name but `index`.</summary>
public sealed class Row(string prefix = "") : IEnumerable
{
    static readonly JsonSerializerOptions plain = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };
    readonly OrderedDictionary<string, object> columns = [];

    /// <summary>Columns that hold the same value can be named together, with blanks between them.</summary>
    public void Add(string names, object value)
    {
        foreach (var name in names.Split(' '))
            columns.Add(name == "index" ? name : prefix + name, value);
    }

    public override string ToString() => JsonSerializer.Serialize(columns, plain);

    public IEnumerator GetEnumerator() => columns.GetEnumerator();
}
