using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>What a day's login has brought. It is underway already, and flies to its counters when the player has seen it.</summary>
[Popup("UI-Popup_Attendance_GetReward")]
public sealed class UI_Popup_Attendance_GetReward : RewardPopup
{
    Delivery[] rewards = [];

    protected override Node Layout()
    {
        ClosesBeside = ClosesOnBack = false;
        return Panel(Button("Button_Ok", Confirm, Tone.Buy));
    }

    public void Show_GetItems(params (Money Kind, double Amount)[] gifts)
    {
        Show([.. gifts.Select(gift => (gift.Kind.Icon, "+ " + gift.Amount))]);
        rewards = [.. gifts.Select(gift => ItemManager.instance.Deliver(gift.Kind, gift.Amount))];
    }

    void Confirm()
    {
        Array.ForEach(rewards, Fly);
        UIManager.Close<UI_Popup_Attendance>();
        Leave();
        GameManager.instance.Check_TutorialAndNotice();
    }
}
