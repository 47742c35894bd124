using System.Globalization;
using System.Text.Json;

namespace Mewbay.Engine;

/// Small values by name that outlive the game. Changes are on disk at the end of the tick.
public sealed class Preferences
{
    const string File = "preferences.json";
    readonly Platform platform;
    readonly Dictionary<string, string> values;
    bool changed;

    /// There was no file, or none that can be read. That differs from a player who wanted everything forgotten.
    public bool Lost { get; private set; }

    public Preferences(Platform platform)
    {
        this.platform = platform;
        values = Load();
    }

    Dictionary<string, string> Load()
    {
        try
        {
            if (platform.Files.Read(File) is { } text)
                return JsonSerializer.Deserialize<Dictionary<string, string>>(text) ?? [];
        }
        catch (Exception e) when (e is JsonException or IOException)
        {
            platform.Log.Fault($"{File} can't be read; it is kept as {File}.bad", e);
            platform.Files.Move(File, File + ".bad");
        }
        Lost = true;
        return [];
    }

    public bool Has(string key) => values.ContainsKey(key);

    public string Text(string key, string otherwise = "") => values.GetValueOrDefault(key, otherwise);

    public int Int(string key, int otherwise = 0) =>
        int.TryParse(values.GetValueOrDefault(key), NumberStyles.Integer, CultureInfo.InvariantCulture, out int n) ? n : otherwise;

    public void Set(string key, string value)
    {
        if (values.TryGetValue(key, out var old) && old == value)
            return;
        values[key] = value;
        changed = true;
    }

    public void Set(string key, int value) => Set(key, value.ToString(CultureInfo.InvariantCulture));

    public void DeleteAll()
    {
        values.Clear();
        (changed, Lost) = (true, false);
    }

    internal void Save(Unsaved unsaved)
    {
        if (changed)
            unsaved.Add(File, () => JsonSerializer.Serialize(values));
        changed = false;
    }
}
