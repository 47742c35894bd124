namespace Mewbay.Engine;

/// Things that cost real money, by the name under which a shop outside the game sells them.
public interface IPurchases
{
    /// In the player's own currency; none for what can't be bought here.
    string? Price(string product);

    /// `bought` is called once the money is paid, on the game's thread.
    void Buy(string product, Action bought);
}

/// Where nobody takes money, nothing is sold for it.
public sealed class NoPurchases : IPurchases
{
    public string? Price(string product) => null;

    public void Buy(string product, Action bought) { }
}
