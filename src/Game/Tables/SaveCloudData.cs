using System.Text.Json;

namespace Mewbay.Game;

/// <summary>A copy of all the player's tables, as it is kept outside the game: each table's records under a name of its own.</summary>
public sealed class SaveCloudData
{
    readonly JsonElement fields;

    SaveCloudData(JsonElement fields) => this.fields = fields;

    /// <summary>Something in it couldn't be read.</summary>
    public bool Damaged;

    /// <summary>The records of a table; none when the copy is older than the table.</summary>
    public string? this[string name] => fields.TryGetProperty(name, out var records) ? records.GetRawText() : null;

    public string Cloud_Save_Date => fields.TryGetProperty(nameof(Cloud_Save_Date), out var date) ? date.ToString() : "";

    /// <summary>The Honor of the player whose copy this is.</summary>
    public double UserData_Honor => Honor(fields)!.Value;

    public static string Write(IEnumerable<ITable> tables, string date) =>
        $"{{{string.Concat(tables.Select(t => $"\"{t.CloudName}\":{t.Set_CloudData()},"))}\"Cloud_Save_Date\":\"{date}\"}}";

    /// <summary>None when the text isn't a copy, or holds no player.</summary>
    public static SaveCloudData? Read(string text)
    {
        try
        {
            using var json = JsonDocument.Parse(text);
            return Honor(json.RootElement) == null ? null : new(json.RootElement.Clone());
        }
        catch (JsonException)
        {
            return null;
        }
    }

    static double? Honor(JsonElement fields) =>
        fields.ValueKind == JsonValueKind.Object
        && fields.TryGetProperty("Cloud_User", out var users)
        && users.ValueKind == JsonValueKind.Array
        && users.GetArrayLength() > 0
        && users[0].ValueKind == JsonValueKind.Object
        && users[0].TryGetProperty("UserData_Honor", out var honor)
        && honor.ValueKind == JsonValueKind.Number
        && honor.TryGetDouble(out double number)
            ? number
            : null;
}
