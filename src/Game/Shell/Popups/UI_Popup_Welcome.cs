using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>Asks once for the consent that some countries require.</summary>
[Popup("UI-Popup_GDPR")]
public sealed class UI_Popup_GDPR : Popup
{
    protected override bool HasClose => false;

    protected override Node Layout()
    {
        (ClosesBeside, BlocksBack) = (false, true);
        return Panel("Popup_GDPR_Title", 900, Say(World.Platform.Settings.CodeServer == "" ? "Popup_GDPR_Message" : "Popup_GDPR_Codes"), Button("Button_Ok", Confirm, Tone.Buy, 420));
    }

    void Confirm()
    {
        TitleSoundManager.SFX_Sound();
        World.Platform.Preferences.Set("HasShownGDPR", 1);
        Hide();
        LoadingScene.instance.Check_InEurope();
    }
}

/// <summary>Asks once how old the player is.</summary>
[Popup("UI-Popup_AgeGate")]
public sealed class UI_Popup_AgeGate : Popup
{
    const int Youngest = 3,
        Oldest = 100;
    readonly Label age = Line(Type.Title.At(90) with { Edge = Ink.Plum });
    readonly Slider slider;

    public UI_Popup_AgeGate()
    {
        slider = Slide(660, Youngest, Oldest, years => age.Text = years.ToString("0"));
        slider.Value = 12;
    }

    protected override bool HasClose => false;

    protected override Node Layout()
    {
        (ClosesBeside, BlocksBack) = (false, true);
        return Panel("Popup_Age_Title", 900, Say("Popup_Age_Message"), age, slider, Space(10, 10), Button("Button_Ok", Answer, Tone.Buy));
    }

    void Answer()
    {
        TitleSoundManager.SFX_Sound();
        World.Platform.Preferences.Set("Check_Age", 1);
        World.Platform.Preferences.Set("PlayerAge", (int)slider.Value);
        Hide();
        LoadingScene.instance.Check_InEurope();
    }
}
