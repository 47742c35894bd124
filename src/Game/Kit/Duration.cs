namespace Mewbay.Game;

/// <summary>How long something takes, in signs that all languages share.</summary>
public static class Duration
{
    static readonly (long Seconds, char Sign)[] units = [(86_400, 'd'), (3_600, 'h'), (60, 'm'), (1, 's')];

    /// <summary>"2h 5m", "3m", "45s": as many units as asked for, from the largest down.</summary>
    public static string Text(double seconds, int parts = 2)
    {
        long left = (long)Math.Max(0, seconds);
        int first = Math.Max(0, Array.FindIndex(units, unit => left >= unit.Seconds));
        var text = new List<string>();
        foreach (var (unit, sign) in units.Skip(first).Take(parts))
        {
            if (left >= unit)
                text.Add($"{left / unit}{sign}");
            left %= unit;
        }
        return text.Count > 0 ? string.Join(' ', text) : "0s";
    }
}
