using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>How something on a shelf is had.</summary>
public enum Way
{
    Free,
    Ad,
    Crystals,
    Purchase,
}

/// <summary>Something on a shelf of either shop: what it gives, how it is had, how often, and how soon again. `taken` and `rest` are columns of its
/// row.</summary>
public sealed class Offer(Way way, Pieces taken, Seconds rest, Action save)
{
    public Way Way => way;

    /// <summary>What it gives: one thing, or a package of many. What grows with the days asks for the day of play.</summary>
    public required Func<int, Present[]> Gives { get; init; }

    /// <summary>The first time it gives twice as much money.</summary>
    public bool TwiceAtFirst { get; init; }

    /// <summary>How often a day; 0 for as often as one likes.</summary>
    public int Most { get; init; }

    /// <summary>Seconds until an ad can be seen again.</summary>
    public double Pause { get; init; }

    /// <summary>In crystals.</summary>
    public int Cost { get; init; }

    /// <summary>By this name ads and purchases are known.</summary>
    public string Product { get; init; } = "";

    /// <summary>What else counts when it was taken.</summary>
    public Action Taken { get; init; } = () => { };

    static Platform Platform => World.Current.Platform;

    /// <summary>What it gives now.</summary>
    public Present[] Presents =>
        [
            .. Gives(Math.Max(1, Json_UserData.instance.UserData.UserData_D_Day))
                .Select(present => IsFirst && present is Sum sum ? sum.Times(2) : present),
        ];

    /// <summary>None for packages.</summary>
    public Money? Kind => Presents is [Sum sum] ? sum.Kind : null;

    public bool IsFirst => TwiceAtFirst && taken() == 0;

    public int Left => Math.Max(0, Most - taken());
    public bool SoldOut => Most > 0 && Left == 0;
    public double Rest => SoldOut ? 0 : Math.Max(0, rest());
    public bool Ready => !SoldOut && Rest == 0 && (way != Way.Ad || Platform.Ads.Ready);

    public Price Price => new(Money.Crystal, Cost);

    /// <summary>None where it isn't sold.</summary>
    public string? MoneyPrice => Platform.Purchases.Price(Product);

    /// <summary>Apples for a look at an ad: little on the first day, when little is needed.</summary>
    public static int Apples(int day) => day == 1 ? 1000 : Math.Min(5000 * (day - 1), 30000);

    public void Take()
    {
        if (!Ready)
            return;
        if (way == Way.Ad)
            ADManager.ViewAD(Product, Give);
        else if (way == Way.Purchase)
            Platform.Purchases.Buy(Product, Give);
        else if (way == Way.Free)
            Give();
        else if (Price.Affordable)
            UIManager.Open<UI_IAPStore_CheckPurchase>().Ask(this);
        else
            UIManager.instance.UI_NotEnough(Price);
    }

    public void Buy()
    {
        if (Price.Pay())
            Give();
    }

    /// <summary>The player has done his part.</summary>
    public void Give() => UIManager.Open<UI_Store_Confirm>().Show_GetItems(Book());

    /// <summary>Everything becomes the player's in this moment. Answers what it was.</summary>
    public Present[] Book()
    {
        var presents = Presents;
        Present.GiveAll(presents);
        if (way != Way.Crystals)
            taken()++;
        if (way == Way.Ad)
            rest() = Pause;
        save();
        Taken();
        Sfx.Get_Dictionary.Play();
        return presents;
    }
}
