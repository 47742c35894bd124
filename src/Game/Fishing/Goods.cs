namespace Mewbay.Game;

/// <summary>What the dock sells: rods, bait, floors and looks. Of those that can take each other's place one is in use.</summary>
public interface IGoods
{
    string Title { get; }
    string Picture { get; }

    bool Owned { get; }
    bool Chosen { get; set; }

    /// <summary>How many more of it the player can have.</summary>
    int Missing { get; }

    /// <summary>What one of it costs.</summary>
    Price Price { get; }

    /// <summary>What has to come first, as its card says it; none when it can be had.</summary>
    string? Needs { get; }

    /// <summary>Those that can take its place, and itself.</summary>
    IEnumerable<IGoods> Kind { get; }

    /// <summary>It is the player's now, with all that this changes.</summary>
    void Take(int pieces);

    void Save();
}

public static class Goods
{
    /// <summary>Takes the price and hands over the goods in one tick, so that no save knows only one of the two.</summary>
    public static bool Buy(this IGoods goods, int pieces = 1)
    {
        pieces = Math.Min(pieces, goods.Missing);
        if (pieces < 1 || goods.Needs != null || !goods.Price.Times(pieces).Pay())
            return false;
        goods.Take(pieces);
        goods.Save();
        return true;
    }

    /// <summary>Whoever shows what is in use hears of it from the manager.</summary>
    public static void Use(this IGoods goods)
    {
        foreach (var other in goods.Kind)
            other.Chosen = other == goods;
        goods.Save();
        FishingManager.instance.Show(goods);
    }
}
