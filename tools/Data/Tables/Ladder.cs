namespace Mewbay.Data;

/// <summary>How far a resort has come: the Honor that a piece asks for, its price, and the Honor that it adds. Then what it brings, by its kind:
/// apples a minute if it is pretty, apples on a mat or in a salon's chair for each guest, shells, or how many apples a counter holds. All counters
/// together hold some hours of what the resort earns: a night away is worth coming back for.
/// On the first evening a price soon comes back. Later pieces are bought for their looks and for Honor: if they paid for themselves as fast,
/// income would double every day, and the whole resort would be bought in a week.</summary>
public readonly record struct Rung(int Honor, int Price, int Gain, int Income, int Pay, int Fee, int Splash, int Till)
{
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
        // Honor, price, Honor added; a minute, on a mat, in a chair, shells, in the till
        new(0, 200, 1, 1, 6, 7, 1, 1_000),
        new(0, 400, 1, 1, 8, 10, 1, 2_800),
        new(5, 650, 1, 1, 10, 13, 1, 4_600),
        new(10, 950, 1, 1, 12, 16, 1, 6_200),
        new(15, 1_300, 1, 2, 15, 21, 1, 7_800),
        new(20, 1_800, 1, 3, 18, 27, 1, 9_400),
        new(30, 2_400, 1, 4, 23, 35, 1, 13_000),
        new(40, 3_200, 1, 5, 29, 45, 1, 17_000),
        new(50, 4_200, 1, 7, 37, 57, 1, 19_000),
        new(65, 5_400, 2, 7, 46, 72, 1, 40_000),
        new(80, 7_000, 2, 7, 58, 92, 1, 65_000),
        new(95, 8_800, 2, 7, 72, 110, 1, 67_000),
        new(110, 11_000, 2, 7, 80, 120, 1, 70_000),
        new(130, 13_500, 3, 8, 85, 130, 1, 72_000),
        new(150, 16_500, 3, 8, 90, 140, 1, 81_000),
        new(175, 20_000, 4, 8, 95, 150, 1, 90_000),
        new(200, 26_000, 5, 8, 100, 160, 1, 100_000),
        new(240, 44_000, 6, 9, 105, 175, 1, 115_000),
        new(280, 60_000, 7, 9, 110, 185, 1, 130_000),
        new(330, 76_000, 8, 9, 115, 195, 1, 145_000),
        new(400, 94_000, 9, 11, 120, 205, 1, 160_000),
        new(500, 115_000, 10, 12, 125, 215, 2, 180_000),
        new(600, 135_000, 12, 14, 130, 225, 2, 200_000),
        new(750, 170_000, 14, 17, 135, 240, 2, 220_000),
        new(900, 220_000, 16, 21, 140, 255, 2, 240_000),
        new(1_100, 280_000, 18, 30, 150, 270, 2, 270_000),
        new(1_400, 380_000, 20, 42, 160, 285, 3, 310_000),
        new(1_800, 520_000, 23, 60, 180, 300, 3, 350_000),
        new(2_300, 750_000, 26, 85, 200, 330, 3, 390_000),
        new(2_900, 1_200_000, 30, 115, 210, 350, 4, 540_000),
        new(3_700, 2_000_000, 35, 150, 230, 370, 4, 690_000),
        new(4_800, 2_700_000, 40, 190, 250, 400, 5, 840_000),
        new(5_600, 6_000_000, 60, 260, 270, 420, 6, 900_000),
    ];
}
