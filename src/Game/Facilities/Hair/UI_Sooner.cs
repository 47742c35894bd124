using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// An ad takes time off something that lasts for hours.
[Popup("UI-Popup_Train_AD")]
[Popup("UI-Popup_Confirm_SalestandToAd")]
public sealed class UI_Sooner : Popup
{
    /// Whose texts, which ad, what the statistics hear of it, and who is glad.
    (string Word, string Ad, string Told, Action Sooner) Wait =>
        Name == "UI-Popup_Train_AD"
            ? ("Train", "Train_Time", "RewardAds_Train_Time", Data_Hair_Train.instance.Sooner)
            : ("Stand", "AD_Salestand_DecreaseTime", "RewardAds_OpenKiosk", Data_Hair_SaleStand.instance.Sooner);

    protected override Node Layout() =>
        Panel($"{Wait.Word}_Sooner_Title", 800, Icon("time", 150), Say($"{Wait.Word}_Sooner_Message"), Button("AD_Button_01", View_Ad, Tone.Honey, 340));

    void View_Ad()
    {
        Click();
        var (_, ad, told, sooner) = Wait;
        ADManager.ViewAD(ad, () =>
        {
            sooner();
            World.Platform.Analytics.Send(told);
            Hide();
        });
    }
}
