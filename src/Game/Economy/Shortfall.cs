namespace Mewbay.Game;

/// <summary>An ad that makes up for the apples which are missing for something dear: only where they are worth one, and not too many. How many
/// that may be grows with the player's Honor; a band reaches up to the next one's.</summary>
public sealed class Shortfall(params (double Honor, double Least, double Most)[] bands)
{
    public static readonly Shortfall Skill = new((0, 3_000, 8_000), (100, 10_000, 50_000), (500, 35_000, 100_000), (1_000, 75_000, 150_000)),
        Furniture =
            new(
                (0, 1_500, 4_000),
                (50, 3_000, 8_000),
                (100, 4_000, 15_000),
                (200, 6_000, 30_000),
                (300, 10_000, 50_000),
                (500, 35_000, 100_000),
                (1_000, 75_000, 150_000),
                (3_000, 130_000, 200_000)
            );

    /// <summary>All offers rest together.</summary>
    static readonly AdRest rest = new("LastShortfall", 3_600);

    public static bool Ready => rest.Over;

    public bool Offers(Price price) => Ready && price.Money == Money.Apple && Covers(price.Amount - Money.Apple.Owned, Money.Honor.Owned);

    public bool Covers(double missing, double honor)
    {
        var (_, least, most) = bands.Last(band => band.Honor <= honor);
        return missing >= least && missing <= most;
    }

    /// <summary>Shows the ad. Its reward is what is missing by then: income goes on meanwhile.</summary>
    public static void Watch(string placement, Price price, Action<double> paid)
    {
        // It may have come in while he was looking at the offer.
        if (price.Affordable)
            paid(0);
        else
            ADManager.ViewAD(placement, () =>
            {
                rest.Begin();
                double missing = Math.Max(0, price.Amount - price.Money.Owned);
                price.Money.Get(missing);
                paid(missing);
            });
    }
}
