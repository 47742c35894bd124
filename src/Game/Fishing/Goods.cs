namespace Mewbay.Game;

/// What the dock sells: rods, bait, floors and looks. Of those that can take each other's place one is in use.
public interface IGoods
{
    string Title { get; }
    string Picture { get; }

    bool Owned { get; }
    bool Chosen { get; set; }

    /// How many more of it the player can have.
    int Missing { get; }

    /// What one of it costs.
    Price Price { get; }

    /// What has to come first, as its card says it; none when it can be had.
    string? Needs { get; }

    /// Those that can take its place, and itself.
    IEnumerable<IGoods> Kind { get; }

    /// It is the player's now, with all that this changes.
    void Take(int pieces);

    void Save();
}

public static class Goods
{
    /// Takes the price and hands over the goods in one tick, so that no save knows only one of the two.
    public static bool Buy(this IGoods goods, int pieces = 1)
    {
        pieces = Math.Min(pieces, goods.Missing);
        if (pieces < 1 || goods.Needs != null || !goods.Price.Times(pieces).Pay())
            return false;
        goods.Take(pieces);
        goods.Save();
        return true;
    }

    /// Whoever shows what is in use hears of it from the manager.
    public static void Use(this IGoods goods)
    {
        foreach (var other in goods.Kind)
            other.Chosen = other == goods;
        goods.Save();
        FishingManager.instance.Show(goods);
    }
}
