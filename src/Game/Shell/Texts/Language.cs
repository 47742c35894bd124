using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>The language of everything on screen.</summary>
public static class Language
{
    /// <summary>By the number that the options keep: the language's own name, and the one that support knows it by.</summary>
    public static readonly (string Name, string English)[] All =
    [
        ("한국어", "Korean"),
        ("English", "English"),
        ("Español", "Spanish"),
        ("Français", "French"),
        ("简体中文", "ChineseSimplified"),
        ("繁體中文", "ChineseTraditional"),
        ("Deutsch", "German"),
        ("Italiano", "Italian"),
        ("日本語", "Japanese"),
        ("Português", "Portuguese"),
        ("Bahasa Melayu", "English"),
        ("ไทย", "Thai"),
        ("Русский", "Russian"),
        ("Tiếng Việt", "Vietnamese"),
    ];

    /// <summary>Loads the texts of the language in the options.</summary>
    public static void Load()
    {
        World.Current.Platform.Type.Language = Json_OptionData.instance.OptionData.Option_Language;
        Json_TextData.instance.CheckJson();
        Json_TextData_Manual.instance.CheckJson();
        Json_TextData_Shop.instance.CheckJson();
        foreach (var stack in World.Current.Root.Below<Stack>())
            stack.Changed();
    }

    /// <summary>The player chose another one.</summary>
    public static void Trans_Location(int id)
    {
        Json_OptionData.instance.OptionData.Option_Language = id;
        Json_OptionData.instance.Save();
        Load();
    }
}
