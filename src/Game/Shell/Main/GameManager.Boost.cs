using Mewbay.Engine;

namespace Mewbay.Game;

// From time to time a golden apple offers to double what the guests pay, for an ad.
public sealed partial class GameManager
{
    const float BoostLength = 300,
        BoostPause = 180;

    /// <summary>Seconds of boost that are left. While there are any, guests pay double.</summary>
    public float BoostTime { get; private set; }
    float BoostCoolTime;

    /// <summary>One guest in twenty brings the offer.</summary>
    public void Check_Boostmode()
    {
        if (isSpecialGuest && BoostCoolTime <= 0 && World.Chance.OneIn(20))
            Forced_Boostmode();
    }

    public void Forced_Boostmode() => Hud.Boost.Offer();

    public void Open_BoostMode()
    {
        Kit.Click();
        if (PlayerIsFree && BoostTime <= 0)
            UIManager.Open<UI_AdReward>("UI-Popup_AD_Boostmode");
    }

    /// <summary>The ad was watched.</summary>
    public void Active_Boostmode()
    {
        BoostTime = BoostLength;
        Deeds.Count(Deed.BoostBegun);
        Hud.Boost.Begin();
        GetRand_Report_GoldenApple();
    }

    public void Off_Boostmode()
    {
        Hud.Boost.End();
        (BoostTime, BoostCoolTime) = (0, BoostPause);
    }

    void TickBoost()
    {
        if (BoostTime <= 0)
            return;
        BoostTime -= Step;
        // The bar stays full until the last minute.
        Hud.Boost.Show(BoostTime / 60, Duration.Text(BoostTime));
        if (BoostTime <= 0)
            Off_Boostmode();
    }
}
