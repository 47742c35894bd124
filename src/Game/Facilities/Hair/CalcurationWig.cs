namespace Mewbay.Game;

/// What a wig is worth.
public static class CalcurationWig
{
    const int First = 100;

    /// By recipe: what a guest pays for a plain wig, and what each level adds.
    static readonly (int Base, int Step)[] prices =
    [
        (800, 200),
        (1750, 450),
        (2300, 700),
        (4400, 1100),
        (8000, 2000),
        (5200, 1300),
        (12000, 3000),
        (16500, 4500),
        (20900, 5100),
        (25600, 6400),
        (31300, 7200),
        (19000, 3000),
        (37000, 8000),
        (42800, 9200),
        (49500, 10000),
        (56200, 10800),
        (59400, 11600),
        (65600, 12400),
        (72300, 13200),
        (79000, 14000),
        (3400, 600),
        (5200, 1300),
        (37000, 8000),
        (67000, 13000),
        (18700, 4800),
        (40900, 8600),
        (69500, 12500),
        (5220, 1330),
        (5250, 1350),
        (5250, 1400),
    ];

    public static int CalcurationWigSellPrice(int id, int lv)
    {
        var (start, step) = id >= First && id < First + prices.Length ? prices[id - First] : (200, 200);
        return start + step * lv;
    }
}
