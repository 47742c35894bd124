using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>Twice the reward for an ad, or the plain one.</summary>
[Popup("UI-Popup_Confirm_AchievementBonus")]
public sealed class UI_Popup_AchievementBonus : Popup
{
    readonly Label reward = Line(Type.Title.At(60), "", 500, 90);
    Action<int>? pay;

    protected override bool HasClose => false;

    protected override Node Layout()
    {
        (ClosesBeside, ClosesOnBack, BlocksBack) = (false, false, true);
        return Panel(
            "Popup_Bonus_Title",
            820,
            reward,
            Say("Popup_Bonus_Message"),
            Row(Late(Button("Button_NoThanks", Cancle, Tone.Quiet)), Button("AD_Button_01", Show_Ad, Tone.Honey))
        );
    }

    /// <summary>`pay` is called once, with 1 or 2.</summary>
    public void Ask(Present present, Action<int> pay)
    {
        this.pay = pay;
        reward.Text = present.Line + " × 2";
    }

    void Show_Ad()
    {
        Click();
        ADManager.ViewAD("Achievemnt_Reward_X2", () => Finish(2));
    }

    void Cancle()
    {
        Sfx.UI_Close.Play();
        Finish(1);
    }

    void Finish(int times)
    {
        pay?.Invoke(times);
        pay = null;
        Hide();
    }
}
