using System.Globalization;
using System.Text.Json;

namespace Mewbay.Engine;

/// <summary>Small values by name that outlive the game. Changes are on disk at the end of the tick.</summary>
public sealed class Preferences
{
    const string File = "preferences.json",
        Wish = "DeletedAll";
    readonly Platform platform;
    readonly Dictionary<string, string> values;
    bool changed;

    /// <summary>The player wanted everything forgotten, and no new game has begun since. Only this mark says so: a file that is
    /// missing or damaged never does.</summary>
    public bool DeletedAll
    {
        get => Has(Wish);
        set
        {
            if (value)
                Set(Wish, "yes");
            else
                changed |= values.Remove(Wish);
        }
    }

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
                return (JsonSerializer.Deserialize<Dictionary<string, string?>>(text) ?? [])
                    .Where(p => p.Value != null)
                    .ToDictionary(p => p.Key, p => p.Value!);
        }
        catch (Exception e) when (e is JsonException or IOException)
        {
            platform.Log.Fault($"{File} can't be read. {platform.Files.PutAside(File)}", e);
        }
        return [];
    }

    public bool Has(string key) => values.ContainsKey(key);

    public string Text(string key) => values.GetValueOrDefault(key, "");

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

    /// <summary>True the first time that somebody asks for this name, and never again.</summary>
    public bool IsFirst(string key)
    {
        bool first = Int(key) == 0;
        if (first)
            Set(key, 1);
        return first;
    }

    public void DeleteAll()
    {
        values.Clear();
        DeletedAll = true;
    }

    internal void Save(Unsaved unsaved)
    {
        if (changed)
            unsaved.Add(File, () => JsonSerializer.Serialize(values));
        changed = false;
    }
}
