using System.Globalization;

namespace Mewbay.Game;

public static class Texts
{
    /// <summary>The text of a key in the current language, with its values put in.</summary>
    public static string Get(string key, params object[] values) => Format(Json_TextData.instance?.GetTextData(key) ?? key, values);

    /// <summary>Puts values into a text; one that doesn't fit together is shown as it is.</summary>
    public static string Format(string text, params object[] values)
    {
        if (!text.Contains('{'))
            return text;
        try
        {
            return string.Format(CultureInfo.InvariantCulture, text, values);
        }
        catch (FormatException)
        {
            return text;
        }
    }

    /// <summary>An icon inside a text.</summary>
    public static string Icon(string name) => $"<sprite name=\"{name}\">";
}
