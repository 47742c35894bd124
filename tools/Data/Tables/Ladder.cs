namespace Mewbay.Data;

/// <summary>How far a resort has come: the Honor that a piece asks for, its price, and the Honor that it adds.</summary>
public readonly record struct Rung(int Honor, int Price, int Gain)
{
    /// <summary>Decor has paid for itself after ten hours. Guests pay sooner: playing is worth more than waiting.</summary>
    public int Income => Math.Max(1, Price / 600);

    /// <summary>A mat has after about 130 guests.</summary>
    public int Pay => Round(5 + Price / 130);

    /// <summary>A salon chair has after about 80 guests: they come later, and would have paid for a massage.</summary>
    public int Fee => Round(5 + Price / 80);

    /// <summary>Shells that a guest leaves on top.</summary>
    public int Splash => 1 + Price / 60_000;

    /// <summary>Wigs on each place of the stand. The first stand makes the start.</summary>
    public int Wigs => Price < 10_000 ? 5 : 1;

    /// <summary>Two digits that count, so that numbers look made by people.</summary>
    public static int Round(double value)
    {
        double unit = Math.Pow(10, Math.Max(0, Math.Floor(Math.Log10(Math.Max(1, value))) - 1));
        return (int)(Math.Round(value / unit) * unit);
    }
}

/// <summary>The way up, from the first evening to a grand hotel. All furniture is priced by its rung, so the whole resort can be tuned
/// here.</summary>
public static class Ladder
{
    public static readonly Rung[] Rungs =
    [
        new(0, 200, 1),
        new(0, 400, 1),
        new(5, 650, 1),
        new(10, 950, 1),
        new(15, 1_300, 1),
        new(20, 1_800, 1),
        new(30, 2_400, 1),
        new(40, 3_200, 1),
        new(50, 4_200, 1),
        new(65, 5_400, 2),
        new(80, 7_000, 2),
        new(95, 8_800, 2),
        new(110, 11_000, 2),
        new(130, 13_500, 3),
        new(150, 16_500, 3),
        new(175, 20_000, 4),
        new(200, 24_000, 5),
        new(240, 30_000, 6),
        new(280, 36_000, 7),
        new(330, 43_000, 8),
        new(400, 52_000, 9),
        new(500, 64_000, 10),
        new(600, 78_000, 12),
        new(750, 95_000, 14),
        new(900, 115_000, 16),
        new(1_100, 140_000, 18),
        new(1_400, 170_000, 20),
        new(1_800, 205_000, 23),
        new(2_300, 240_000, 26),
        new(2_900, 280_000, 30),
        new(3_700, 330_000, 35),
        new(4_800, 390_000, 40),
    ];
}
