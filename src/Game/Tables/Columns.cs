using System.Text;
using System.Text.Json;

namespace Mewbay.Game;

/// <summary>The columns that a file holds, in its order.</summary>
sealed class Columns(IEnumerable<Column> columns)
{
    readonly Column[] columns = [.. columns];

    public int Count => columns.Length;

    /// <summary>Fills the rows of a file, and tells what is missing there or doesn't fit. `blank` makes the row for a place. Where the file
    /// has something else than a row there is none, and the others keep their places.</summary>
    public List<T?> Read<T>(string file, Func<int, T> blank, HashSet<string> faults)
        where T : Row
    {
        var rows = new List<T?>();
        var json = new Utf8JsonReader(Encoding.UTF8.GetBytes(file));
        while (json.Read())
            if (json.TokenType == JsonTokenType.StartObject)
            {
                var row = blank(rows.Count);
                Read(ref json, row, faults);
                rows.Add(row);
            }
            else if (json.TokenType is not (JsonTokenType.StartArray or JsonTokenType.EndArray))
            {
                faults.Add($"at place {rows.Count} there is no record");
                rows.Add(null);
            }
        return rows;
    }

    void Read(ref Utf8JsonReader json, Row row, HashSet<string> faults)
    {
        ulong found = 0;
        int next = 0;
        while (json.Read() && json.TokenType == JsonTokenType.PropertyName)
        {
            int at = Find(ref json, next);
            json.Read();
            if (at >= 0)
            {
                found |= 1ul << at;
                next = at + 1;
                if (!columns[at].Read(row, ref json))
                    faults.Add($"{columns[at].Name} can't be {Encoding.UTF8.GetString(json.ValueSpan)}");
            }
            json.Skip();
        }
        for (int i = 0; i < columns.Length; i++)
            if ((found & 1ul << i) == 0 && !columns[i].Late)
                faults.Add($"{columns[i].Name} is missing, and isn't [Late]");
    }

    /// <summary>Files mostly keep the order of the columns, so a column is looked for behind the last one first.</summary>
    int Find(ref Utf8JsonReader json, int next)
    {
        for (int i = 0; i < columns.Length; i++, next++)
            if (json.ValueTextEquals(columns[next % columns.Length].Key))
                return next % columns.Length;
        return -1;
    }

    public void Write(Row row, StringBuilder file)
    {
        char before = '{';
        foreach (var column in columns)
        {
            file.Append(before).Append('"').Append(column.Name).Append("\":");
            column.Write(row, file);
            before = ',';
        }
        file.Append('}');
    }

    public void Copy(Row from, Row to)
    {
        foreach (var column in columns)
            column.Copy(from, to);
    }
}
