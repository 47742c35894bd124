using System.Text.Json;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>The texts of one kind in the current language, by key.</summary>
public abstract class TextTable<T> : Manager<T>
    where T : TextTable<T>
{
    Dictionary<string, string> texts = [];

    /// <summary>Grows with every load, so that whoever keeps a text knows when to ask again.</summary>
    public int Version { get; private set; }

    protected abstract string Folder { get; }
    protected abstract string Infix { get; }

    /// <summary>Reads the texts of the language that is set. What can't be read leaves the texts as they were.</summary>
    public void CheckJson()
    {
        int language = Math.Clamp(World.Platform.Type.Language, 0, Language.All.Length - 1);
        string resource = $"00_JSON/{Folder}/{language:00}_{Infix}_{Language.All[language].File}";
        if (World.Platform.Resources.Text(resource) is not { } json)
        {
            World.Platform.Log.Say($"there are no texts {resource}");
            return;
        }
        texts = JsonSerializer.Deserialize<Dictionary<string, string>[]>(json)![0];
        Version++;
    }

    public bool Has(string key) => texts.ContainsKey(key);

    internal string? Find(string key) => texts.GetValueOrDefault(key);
}

/// <summary>The texts of the game.</summary>
public sealed class Json_TextData : TextTable<Json_TextData>
{
    /// <summary>Wraps a value in red.</summary>
    public const string Text_Color_Red = "<color=#D5522F>{0}</color>";

    protected override string Folder => "Language";
    protected override string Infix => "Text_translation";

    /// <summary>The text of a key, also of what the shops sell, or the key itself where there is none.</summary>
    public string GetTextData(string content) => Find(content) ?? Json_TextData_Shop.instance?.Find(content) ?? content;
}

/// <summary>The texts of the how-to-play pages.</summary>
public sealed class Json_TextData_Manual : TextTable<Json_TextData_Manual>
{
    protected override string Folder => "ManualText";
    protected override string Infix => "Manual_Text";

    public string GetTextData(string content) => Find(content) ?? content;
}

/// <summary>The texts of the shops.</summary>
public sealed class Json_TextData_Shop : TextTable<Json_TextData_Shop>
{
    protected override string Folder => "ShopText";
    protected override string Infix => "Shop_Text";
}
