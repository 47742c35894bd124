namespace Mewbay.Game;

/// <summary>Things that belong together and are sold for crystals. Whoever buys them pays for what he lacks, and gets exactly that, all at once.
/// `Name` is a key, `Lacks` answers what the missing ones cost.</summary>
public sealed record Suite(string Name, IReadOnlyList<Present> Pieces, Func<double> Lacks)
{
    public bool Owned => Pieces.All(piece => piece.Owned);

    public Price Price => new(Money.Crystal, Lacks());

    /// <summary>False when nothing was bought, and then nothing has changed.</summary>
    public bool Buy()
    {
        if (Owned || !Price.Pay())
            return false;
        Present.GiveAll(Pieces.Where(piece => !piece.Owned));
        return true;
    }
}
