using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>Thanks for a purchase. What it shows is the player's already.</summary>
[Popup("UI-Popup_Confirm_Store")]
public sealed class UI_Store_Confirm : RewardPopup
{
    protected override Node Layout() => Panel(Button("Button_Ok", Close));
}
