using System.Globalization;
using System.Text;
using System.Text.Json;

namespace Mewbay.Game;

/// How values stand in the tables' files. A number may also be given as text.
static class Json
{
    static readonly CultureInfo invariant = CultureInfo.InvariantCulture;

    public static bool Int(JsonElement value, out int number)
    {
        number = 0;
        if (value.ValueKind == JsonValueKind.String)
            return int.TryParse(value.GetString(), NumberStyles.Integer, invariant, out number);
        if (value.ValueKind != JsonValueKind.Number)
            return false;
        // A whole number may have been written as 20.0.
        if (value.TryGetInt32(out number))
            return true;
        double exact = value.GetDouble();
        number = (int)exact;
        return number == exact;
    }

    public static bool Double(JsonElement value, out double number)
    {
        number = 0;
        bool read =
            value.ValueKind == JsonValueKind.Number
                ? value.TryGetDouble(out number)
                : value.ValueKind == JsonValueKind.String
                    && double.TryParse(value.GetString(), NumberStyles.Float | NumberStyles.AllowThousands, invariant, out number);
        return read && double.IsFinite(number);
    }

    public static bool Text(JsonElement value, out string text)
    {
        text = value.ValueKind == JsonValueKind.String ? value.GetString()! : value.GetRawText();
        return value.ValueKind is JsonValueKind.String or JsonValueKind.Number;
    }

    public static bool Ints(JsonElement value, out int[] numbers)
    {
        numbers = new int[value.ValueKind == JsonValueKind.Array ? value.GetArrayLength() : 0];
        for (int i = 0; i < numbers.Length; i++)
            if (!Int(value[i], out numbers[i]))
                return false;
        return value.ValueKind == JsonValueKind.Array;
    }

    public static void Write(StringBuilder json, int number) => json.Append(invariant, $"{number}");

    /// A whole number keeps a ".0", so that it stays a double for whoever reads it.
    public static void Write(StringBuilder json, double number)
    {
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

    public static void Write(StringBuilder json, int[] numbers) => json.Append('[').AppendJoin(',', numbers).Append(']');
}
