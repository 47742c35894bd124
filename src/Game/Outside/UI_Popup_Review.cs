using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>Asks whether the player would tell others what he thinks: once in a game, when he has read about the new salon.</summary>
[Popup("UI-Popup_Review")]
public sealed class UI_Popup_Review : Popup
{
    /// <summary>There is a page for it, and he hasn't been there.</summary>
    public static bool Wanted => World.Current.Platform is { Settings.Page: not "", Preferences: var preferences } && preferences.Int("Go_Review") == 0;

    protected override bool HasClose => false;

    protected override Node Layout()
    {
        ComesUnasked();
        return Panel(
            "Popup_Review_Title",
            860,
            Portrait("pang/happy"),
            Say("Popup_Review_Message"),
            Row(Button("Button_NoThanks", Cancle, Tone.Quiet), Button("Popup_Review_Yes", Go_Review, Tone.Buy))
        );
    }

    void Go_Review()
    {
        Click();
        Answer(World.Platform.Sharing.Open(World.Platform.Settings.Page));
    }

    void Cancle()
    {
        Sfx.UI_Close.Play();
        Answer(false);
    }

    void Answer(bool gone)
    {
        World.Platform.Preferences.Set("Go_Review", gone ? 1 : 0);
        Hide();
    }
}
