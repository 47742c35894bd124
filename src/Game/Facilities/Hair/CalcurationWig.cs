/*
 * Works out cost, time, wool, selling price and needed experience of wigs from a fixed table. Each
 * formula looks up its row through Of and adds the steps for the level, except the experience,
 * which is the same for all wigs. Nothing is stored here; Batch multiplies the seconds by
 * CraftManager.Pace and leaves out the apples until the first wig has been made.
 */
namespace Mewbay.Game;

/// <summary>What a wig takes to make, and what it is worth.</summary>
public static class CalcurationWig
{
    /// <summary>Apples and seconds to make one, and what a guest pays for it: each a start, and what every level adds. Wool grows with every third
    /// level.</summary>
    readonly record struct Recipe(int Cost, int CostStep, double Time, double TimeStep, int Wool, float WoolStep, int Price, int PriceStep);

    const int First = 100;

    static readonly Recipe unknown = new(50, 150, .5, .5, 0, 0, 200, 200);

    /// <summary>
    /// The place in the list is the id: the first row is 100, the last of the thirty 129. A row put
    /// in between would shift the recipes of all later ids.
    /// </summary>
    static readonly Recipe[] recipes =
    [
        new(50, 150, 60, 60, 0, 0, 800, 200),
        new(200, 200, 80, 60, 1, 1, 1750, 450),
        new(260, 240, 110, 70, 1, 1, 2300, 700),
        new(500, 300, 130, 80, 1, 1, 4400, 1100),
        new(1160, 340, 140, 90, 2, 1.5f, 8000, 2000),
        new(320, 280, 90, 60, 2, 1.5f, 5200, 1300),
        new(3150, 350, 150, 110, 2, 2, 12000, 3000),
        new(3780, 420, 175, 125, 2, 2, 16500, 4500),
        new(4120, 580, 200, 130, 3, 2, 20900, 5100),
        new(4900, 700, 245, 135, 3, 2, 25600, 6400),
        new(5950, 850, 275, 145, 3, 2, 31300, 7200),
        new(2550, 450, 180, 60, 4, 2, 19000, 3000),
        new(7300, 1000, 315, 155, 4, 2, 37000, 8000),
        new(9300, 1200, 360, 160, 4, 2, 42800, 9200),
        new(10500, 1500, 395, 175, 4, 2, 49500, 10000),
        new(10280, 1800, 410, 190, 5, 2, 56200, 10800),
        new(12300, 1800, 420, 210, 6, 2, 59400, 11600),
        new(13800, 1800, 445, 225, 6, 2, 65600, 12400),
        new(15200, 1800, 475, 255, 7, 2, 72300, 13200),
        new(17400, 1800, 490, 280, 8, 2, 79000, 14000),
        new(180, 220, 100, 50, 1, 1, 3400, 600),
        new(320, 280, 120, 60, 2, 1.5f, 5200, 1300),
        new(7300, 1000, 310, 140, 4, 2, 37000, 8000),
        new(13200, 2800, 470, 230, 5, 2, 67000, 13000),
        new(4000, 500, 190, 125, 2, 2, 18700, 4800),
        new(8000, 1100, 335, 160, 4, 2, 40900, 8600),
        new(13650, 2550, 475, 225, 7, 2, 69500, 12500),
        new(340, 290, 145, 65, 2, 2, 5220, 1330),
        new(340, 295, 150, 65, 2, 2, 5250, 1350),
        new(340, 300, 150, 70, 2, 2, 5250, 1400),
    ];

    /// <summary>
    /// Ids outside the table get the unknown recipe instead of failing.
    /// </summary>
    static Recipe Of(int id) => id >= First && id < First + recipes.Length ? recipes[id - First] : unknown;

    /// <summary>
    /// Recipe 100 at level 2 costs 50 + 150 * 2 = 350 apples for each wig.
    /// </summary>
    public static int CalcurationCraftWigPrice(int id, int lv, int count) => count * (Of(id).Cost + Of(id).CostStep * lv);

    public static double CalcurationCraftWigTime(int id, int lv, int count) => count * (Of(id).Time + Of(id).TimeStep * lv);

    /// <summary>
    /// Both lv / 3 and the cast round down, and for one wig before the count comes in. Recipe 104
    /// at level 3 takes 2 + 1.5 = 3.5, so 3 wool, and ten wigs take 30, not 35.
    /// </summary>
    public static int CalcurationCraftWigMaterial(int id, int lv, int count) => count * (int)(Of(id).Wool + Of(id).WoolStep * (lv / 3));

    /// <summary>
    /// For a single wig, unlike the three above.
    /// </summary>
    public static int CalcurationWigSellPrice(int id, int lv) => Of(id).Price + Of(id).PriceStep * lv;

    /// <summary>Wigs to be made before the next level.</summary>
    public static int CalcurationWigMaxExp(int lv) => (lv - 1) * (50 * lv + 25) + 50;
}
