using System.Globalization;

namespace Mewbay.Game;

public static class Calcuration_Value
{
    /// <summary>A large amount in few letters: 999999, 1.3M, 1.0B.</summary>
    public static string Change_Value(double value) =>
        value switch
        {
            >= 1e8 => Fixed(value / 1e8, 1) + "B",
            >= 1e6 => Fixed(value / 1e6, 1) + "M",
            _ => Fixed(value, 0),
        };

    /// <summary>A number with so many decimals, halves away from zero, whatever the machine's habits.</summary>
    public static string Fixed(double value, int decimals)
    {
        if (!double.IsFinite(value) || Math.Abs(value) > 1e15)
            return value.ToString("F0", CultureInfo.InvariantCulture);
        // The decimal type reads a double at fifteen digits, so 1.15 is 1.15 and not a little less.
        decimal exact = Math.Round((decimal)value, decimals, MidpointRounding.AwayFromZero);
        return exact.ToString("F" + decimals, CultureInfo.InvariantCulture);
    }
}
