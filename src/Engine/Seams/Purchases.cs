namespace Mewbay.Engine;

/// <summary>Things that cost real money, by the name under which a shop outside the game sells them.</summary>
public interface IPurchases
{
    /// <summary>In the player's own currency; none for what can't be bought here.</summary>
    string? Price(string product);

    /// <summary>`bought` is called once the money is paid, on the game's thread.</summary>
    void Buy(string product, Action bought);
}

/// <summary>Where nobody takes money, nothing is sold for it.</summary>
public sealed class NoPurchases : IPurchases
{
    public string? Price(string product) => null;

    public void Buy(string product, Action bought) { }
}
