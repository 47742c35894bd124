/*
 * Shows the landed fish above a message and a button that leaves, and 1.6 seconds after the start
 * swaps his picture for half a second to make him wink.
 */
using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>He is landed, looked at, and let go.</summary>
[Popup("UI-Popup_Fishing_Boss_Result")]
public sealed class UI_Fishing_Boss_Result : Popup
{
    readonly Sprite fish = new("boss/fish", 600, 400);

    protected override Node Layout()
    {
        Sfx.Event_Chrismas_Success.Play();
        var stage = new Skin("stage", 660, 420) { Clips = true, Kids = [Rays(), fish] };
        return Panel("Fishing_Result_Title", 800, stage, Say("Fishing_Boss_Message"), Button("Button_Ok", Leave, Tone.Buy));
    }

    protected override void Start() => After(1.6, Wink);

    /// <summary>
    /// Runs once, since only Start schedules it.
    /// </summary>
    void Wink()
    {
        fish.Picture = "boss/winking";
        After(.5, () => fish.Picture = "boss/fish");
    }
}
