using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>The language of everything on screen.</summary>
public static class Language
{
    /// <summary>By the number that the options keep: the language's own name, the one that support knows it by, and the end of
    /// the names of its files.</summary>
    public static readonly (string Name, string English, string File)[] All =
    [
        ("한국어", "Korean", "kr"),
        ("English", "English", "en"),
        ("Español", "Spanish", "sp"),
        ("Français", "French", "fr"),
        ("简体中文", "ChineseSimplified", "cn"),
        ("繁體中文", "ChineseTraditional", "tw"),
        ("Deutsch", "German", "ger"),
        ("Italiano", "Italian", "ita"),
        ("日本語", "Japanese", "jp"),
        ("Português", "Portuguese", "ptbr"),
        ("Bahasa Melayu", "English", "my"),
        ("ไทย", "Thai", "thai"),
        ("Русский", "Russian", "ru"),
        ("Tiếng Việt", "Vietnamese", "vlet"),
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
