using Mewbay.Engine;

namespace Mewbay.Tests;

/// <summary>A shop that takes money and counts what it sold.</summary>
sealed class Till : IPurchases
{
    public readonly List<string> Sold = [];

    public string? Price(string product) => "€ 1";

    public void Buy(string product, Action bought)
    {
        Sold.Add(product);
        bought();
    }
}
