using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>The language of everything on screen.</summary>
public static class Language
{
    /// <summary>By the number that the options keep: the language's own name, the one that support knows it by, the end of the
    /// names of its files, and what a device calls it. Malay is only chosen by hand.</summary>
    public static readonly (string Name, string English, string File, string Device)[] All =
    [
        ("한국어", "Korean", "kr", "ko"),
        ("English", "English", "en", "en"),
        ("Español", "Spanish", "sp", "es"),
        ("Français", "French", "fr", "fr"),
        ("简体中文", "ChineseSimplified", "cn", "zh"),
        ("繁體中文", "ChineseTraditional", "tw", "zh-Hant"),
        ("Deutsch", "German", "ger", "de"),
        ("Italiano", "Italian", "ita", "it"),
        ("日本語", "Japanese", "jp", "ja"),
        ("Português", "Portuguese", "ptbr", "pt"),
        ("Bahasa Melayu", "English", "my", "-"),
        ("ไทย", "Thai", "thai", "th"),
        ("Русский", "Russian", "ru", "ru"),
        ("Tiếng Việt", "Vietnamese", "vlet", "vi"),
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
