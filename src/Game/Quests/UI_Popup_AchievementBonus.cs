using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>Twice the reward for an ad, or the plain one.</summary>
[Popup("UI-Popup_Confirm_AchievementBonus")]
public sealed class UI_Popup_AchievementBonus : UI_AdReward
{
    readonly Label reward = Kit.Line(Type.Title.At(60), "", 500, 90);
    Action<int> pay = _ => { };

    protected override AdReward Reward =>
        new("Popup_Bonus_Title", "Popup_Bonus_Message", "Achievemnt_Reward_X2", "AchievementBonus", () => pay(2)) { Refused = () => pay(1) };

    protected override Node Picture => reward;

    /// <summary>`pay` is called once, with 1 or 2.</summary>
    public void Ask(Present present, Action<int> pay)
    {
        this.pay = pay;
        reward.Text = present.Line + " × 2";
    }
}
