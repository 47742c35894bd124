using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>Crystals for tasks of others. What the player has earned there waits for him, also over a restart.</summary>
public static class OfferwallManager
{
    const string GiveCredits = "GiveCredits";
    const int Absurd = 1_000_000_000;

    static Preferences Preferences => World.Current.Platform.Preferences;

    public static int Waiting => Preferences.Int(GiveCredits);

    public static void ShowOfferwall() => World.Current.Platform.Offers.Show(Earned);

    /// <summary>What waited before is paid at once, or the new amount would take its place.</summary>
    static void Earned(int amount)
    {
        if (Waiting > 0 && GameManager.instance != null)
            PayCredits_Crystal().Give();
        Preferences.Set(GiveCredits, amount is > 0 and < Absurd ? amount : 0);
    }

    static Sum PayCredits_Crystal()
    {
        var pay = new Sum(Money.Crystal, Waiting);
        Preferences.Set(GiveCredits, 0);
        return pay;
    }

    public static void Show_Reward() => UIManager.Open<UI_Popup_Present>("UI-Popup_OfferwallReward")!.Show_GetItems(PayCredits_Crystal());
}
