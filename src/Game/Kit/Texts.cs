using System.Globalization;

namespace Mewbay.Game;

public static class Texts
{
    /// The text of a key in the current language, with its values put in.
    public static string Get(string key, params object[] values) => Format(Json_TextData.instance?.GetTextData(key) ?? key, values);

    /// Puts values into a text; one that doesn't fit together is shown as it is.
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

    /// An icon inside a text.
    public static string Icon(string name) => $"<sprite name=\"{name}\">";
}
