/*
 * Reads and writes single values of the tables' JSON. The readers take the reader's current token,
 * return false for what doesn't fit, and accept numbers and text in each other's place. The
 * writers append to a StringBuilder, culture-independent and in plain ASCII.
 */
using System.Globalization;
using System.Text;
using System.Text.Json;

namespace Mewbay.Game;

/// <summary>How values stand in the tables' files. A number may also be given as text.</summary>
static class Json
{
    static readonly CultureInfo invariant = CultureInfo.InvariantCulture;

    public static bool Int(ref Utf8JsonReader json, out int number)
    {
        number = 0;
        if (json.TokenType == JsonTokenType.String)
            return int.TryParse(Letters(ref json), NumberStyles.Integer, invariant, out number);
        if (json.TokenType != JsonTokenType.Number)
            return false;
        // A whole number may have been written as 20.0.
        if (json.TryGetInt32(out number) || !json.TryGetDouble(out double exact))
            return true;
        // The cast drops any fraction, and comparing back reveals it: 20.0 gives 20 and true, 20.5
        // gives 20 and false.
        number = (int)exact;
        return number == exact;
    }

    public static bool Double(ref Utf8JsonReader json, out double number)
    {
        number = 0;
        bool read = json.TokenType switch
        {
            JsonTokenType.Number => json.TryGetDouble(out number),
            JsonTokenType.String => double.TryParse(Letters(ref json), NumberStyles.Float | NumberStyles.AllowThousands, invariant, out number),
            _ => false,
        };
        // Text such as "NaN" parses as a double, but is refused here.
        return read && double.IsFinite(number);
    }

    public static bool Text(ref Utf8JsonReader json, out string text)
    {
        // A number is taken as its raw characters, so 1.50 becomes "1.50" and not "1.5".
        var read = json.TokenType switch
        {
            JsonTokenType.String => Letters(ref json),
            JsonTokenType.Number => Encoding.UTF8.GetString(json.ValueSpan),
            _ => null,
        };
        text = read ?? "";
        return read != null;
    }

    /// <summary>None for what isn't a text after all, such as half an emoji.</summary>
    static string? Letters(ref Utf8JsonReader json)
    {
        try
        {
            return json.GetString();
        }
        catch (InvalidOperationException)
        {
            return null;
        }
    }

    public static void Write(StringBuilder json, int number) => json.Append(invariant, $"{number}");

    /// <summary>A whole number keeps a ".0", so that it stays a double for whoever reads it.</summary>
    public static void Write(StringBuilder json, double number)
    {
        // Fifteen digits hide rounding noise: 0.1 + 0.2 is written as 0.3. JSON has no NaN or
        // infinity, so these become 0. A text with an exponent, such as 1E+20, gets no ".0", which
        // would make it invalid.
        var text = (double.IsFinite(number) ? number : 0).ToString("G15", invariant);
        json.Append(text);
        if (!text.Contains('.') && !text.Contains('E'))
            json.Append(".0");
    }

    public static void Write(StringBuilder json, string text)
    {
        json.Append('"');
        foreach (char c in text)
            _ = c switch
            {
                '"' or '\\' => json.Append('\\').Append(c),
                '\n' => json.Append("\\n"),
                '\r' => json.Append("\\r"),
                '\t' => json.Append("\\t"),
                '\f' => json.Append("\\f"),
                '\b' => json.Append("\\b"),
                < ' ' or > '~' => json.Append(invariant, $"\\u{(int)c:X4}"),
                _ => json.Append(c),
            };
        json.Append('"');
    }
}
