namespace Mewbay.Game;

/// What something costs.
public readonly record struct Price(Money Money, double Amount)
{
    public Price Times(int pieces) => this with { Amount = pieces * Amount };

    public bool Affordable => Money.Owned >= Amount;

    /// Takes it, or tells what is missing.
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

    /// Takes all of them or none.
    public static bool PayAll(params Price[] prices)
    {
        foreach (var price in prices)
            if (!price.Affordable)
                return price.Pay();
        foreach (var price in prices)
            price.Pay();
        return true;
    }

    /// What one gets for it, and the price; a gift has none. `act` is a key.
    public string For(string act) => Amount == 0 ? Texts.Get(act) : $"{Texts.Get(act)} {this}";

    /// As buttons say it: the icon and the amount.
    public override string ToString() => Amount == 0 ? Texts.Get("Shop_Button_01") : $"{Texts.Icon(Money.Icon)} {Calcuration_Value.Change_Value(Amount)}";
}
