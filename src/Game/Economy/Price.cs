namespace Mewbay.Game;

/// <summary>What something costs.</summary>
public readonly record struct Price(Money Money, double Amount)
{
    public Price Times(int pieces) => this with { Amount = pieces * Amount };

    public bool Affordable => Money.Owned >= Amount;

    /// <summary>Takes it, or tells what is missing.</summary>
    public bool Pay()
    {
        if (!Affordable)
        {
            UIManager.instance.UI_NotEnough(this);
            return false;
        }
        Money.Spend(Amount);
        return true;
    }

    /// <summary>Takes all of them or none.</summary>
    public static bool PayAll(params Price[] prices)
    {
        foreach (var price in prices)
            if (!price.Affordable)
                return price.Pay();
        foreach (var price in prices)
            price.Pay();
        return true;
    }

    /// <summary>What one gets for it, and the price; a gift has none. `act` is a key.</summary>
    public string For(string act) => Amount == 0 ? Texts.Get(act) : $"{Texts.Get(act)} {this}";

    /// <summary>As buttons say it: the icon and the amount.</summary>
    public override string ToString() => Amount == 0 ? Texts.Get("Shop_Button_01") : $"{Texts.Icon(Money.Icon)} {Calcuration_Value.Change_Value(Amount)}";
}
