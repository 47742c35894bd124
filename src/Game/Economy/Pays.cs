namespace Mewbay.Game;

/// <summary>What boosts and trash make of the apples that guests leave. `Look` is the colour of those apples.</summary>
public static class Pays
{
    /// <summary>Twice for a booster pack, twice for boost time.</summary>
    public static (int Value, int Look) Boosted(int amount)
    {
        int factor = (StoreManager.instance.Check_BoosterPack() ? 2 : 1) * (GameManager.instance.BoostTime > 0 ? 2 : 1);
        return (Money.Whole((double)amount * factor), factor > 1 ? 1 : 0);
    }

    /// <summary>Half of that while more than two pieces of trash lie about.</summary>
    public static (int Value, int Look) Multiplied(int amount)
    {
        var paid = Boosted(amount);
        return ItemManager.instance.Check_Trash() ? (paid.Value / 2, 2) : paid;
    }
}
