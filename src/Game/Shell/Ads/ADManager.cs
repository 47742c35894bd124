using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>Rewarded ads. While the player lets his black tickets be used, one of them stands in for an ad.</summary>
public static class ADManager
{
    /// <summary>What the player will see behind a button: an ad, or one of his tickets going.</summary>
    public static string Icon => GameManager.instance._isBlackTicket ? "ticket" : "ad";

    /// <summary>The reward comes when the ad was watched to its end, whichever screen is open then; `missed` is called when it wasn't.
    /// False when there is no ad to see.</summary>
    public static bool ViewAD(string placement, Action reward, Action? missed = null)
    {
        var ads = World.Current.Platform.Ads;
        var game = GameManager.instance;
        if (!ads.Ready && !game.Cheat_Ad)
        {
            Kit.Tell("Popup_AD_Message_00");
            return false;
        }
        Deeds.Count(Deed.AdWatched);
        reward += () => Deeds.Count(Deed.AdSeen);
        if (game.Cheat_Ad)
        {
            reward();
            return true;
        }
        if (game._isBlackTicket)
        {
            Money.Ticket.Spend(1);
            reward();
            return true;
        }
        ads.Show(placement, end =>
        {
            // The resort may have been closed meanwhile.
            if (GameManager.instance != game)
                return;
            if (end == AdEnd.Failed)
                Kit.Tell("Popup_AD_Message_00");
            (end == AdEnd.Rewarded ? reward : missed)?.Invoke();
        });
        return true;
    }

    /// <summary>The strip at the screen's edge, while a screen is open.</summary>
    public static void Show_Banner()
    {
        if (GameManager.instance is { isGameInitialize: true, isTutorial: false })
            World.Current.Platform.Ads.Banner = true;
    }
}
