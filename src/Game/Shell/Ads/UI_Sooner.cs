/*
 * Four popup names share this one window, and Name decides which texts, picture, ad, statistics
 * word and callback Wait hands out. Layout builds its texts and picture from that choice, and
 * View_Ad passes its ad to ADManager. Time is taken off only inside the callback given there. The
 * last arm of the switch serves the extra spin and would also catch a popup name added without an
 * arm of its own.
 */
using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>An ad takes time off something that lasts for hours.</summary>
[Popup("UI-Popup_Train_AD")]
[Popup("UI-Popup_Confirm_SalestandToAd")]
[Popup("UI-Popup_Roulett_Ads")]
[Popup("UI-Popup_Roulett_MoreSpin")]
public sealed class UI_Sooner : Popup
{
    /// <summary>Whose texts, which picture, which ad, what the statistics hear of it, and who is glad.</summary>
    (string Word, string Icon, string Ad, string Told, Action Sooner) Wait =>
        Name switch
        {
            "UI-Popup_Train_AD" => ("Train", "time", "Train_Time", "RewardAds_Train_Time", Data_Hair_Train.instance.Sooner),
            "UI-Popup_Confirm_SalestandToAd" => ("Stand", "time", "AD_Salestand_DecreaseTime", "RewardAds_OpenKiosk", Data_Hair_SaleStand.instance.Sooner),
            "UI-Popup_Roulett_Ads" => ("Roulette", "time", "AD_Roulette_Cooltime", "RewardAds_Roulette_Cooltime", Roulette.Sooner),
            _ => ("Spin", "roulette", "AD_Roulette_MoreSpin", "RewardAds_Roulette_MoreSpin", Roulette.Again),
        };

    protected override bool HasClose => false;

    protected override Node Layout()
    {
        // HasClose is false too, so the player leaves by the refusing button or through the ad's
        // callback.
        ClosesBeside = ClosesOnBack = false;
        return Panel(
            $"{Wait.Word}_Sooner_Title",
            800,
            Icon(Wait.Icon, 150),
            Say($"{Wait.Word}_Sooner_Message"),
            Row(Late(Button("Button_NoThanks", Close, Tone.Quiet)), Button("AD_Button_01", View_Ad, Tone.Honey))
        );
    }

    void View_Ad()
    {
        Click();
        var (_, _, ad, told, sooner) = Wait;
        ADManager.ViewAD(ad, () =>
        {
            sooner();
            World.Platform.Analytics.Send(told);
            Hide();
        });
    }
}
