/*
 * Puts two questions to the player, one for consent and one for age. Both popups drop the close
 * button and block the way back, so the player goes on through OK. Each OK writes its preferences,
 * hides the popup and hands control back to LoadingScene. In the age popup the slider and the
 * digit keys both end in Show, which keeps the age, its label and the OK button in step.
 */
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
        var panel = Panel("Popup_GDPR_Title", 900, Say(World.Platform.Settings.CodeServer == "" ? "Popup_GDPR_Message" : "Popup_GDPR_Codes"));
        if (World.Platform.Settings.PrivacyPolicy != "")
            panel.Add(Button("Popup_GDPR_Policy", SendToPrivacyPolicy, Tone.Quiet, 560));
        panel.Add(Button("Button_Ok", Confirm, Tone.Buy, 420));
        return panel;
    }

    void SendToPrivacyPolicy()
    {
        TitleSoundManager.SFX_Sound();
        World.Platform.Sharing.Open(World.Platform.Settings.PrivacyPolicy);
    }

    void Confirm()
    {
        TitleSoundManager.SFX_Sound();
        // Written before Check_InEurope is called, so that the answer is already stored when
        // loading goes on.
        World.Platform.Preferences.Set("HasShownGDPR", 1);
        Hide();
        LoadingScene.instance.Check_InEurope();
    }
}

/// <summary>Asks once how old the player is. He slides, or taps digits.</summary>
[Popup("UI-Popup_AgeGate")]
public sealed class UI_Popup_AgeGate : Popup
{
    /// <summary>Where the slider ends. Whoever is older may say so with digits.</summary>
    const int Oldest = 65;

    readonly Label ageTxt = Line(Type.Title.At(90) with { Edge = Ink.Plum });
    readonly Slider ageSlider;
    readonly SoapButton okButton;
    int age;

    public UI_Popup_AgeGate()
    {
        (ageSlider, okButton) = (Slide(660, 0, Oldest, SetAgeText), Button("Button_Ok", SetAge, Tone.Buy));
        // Comes after both controls exist, since SetAgeText reaches okButton through Show.
        ageSlider.Value = 0;
        Show(0);
    }

    protected override bool HasClose => false;

    protected override Node Layout()
    {
        (ClosesBeside, BlocksBack) = (false, true);
        // The empty space fills the place under 7, so that 0 stands under 8 and the key that takes
        // a digit away under 9.
        var keys = Stack.Grid(3, 16, [.. Enumerable.Range(1, 9).Select(Key), Space(150, 10), Key(0), Key(-1)]);
        // The panel keeps its size when the button comes.
        var answer = new Node { Size = okButton.Size, Kids = [okButton] };
        return Panel("Popup_Age_Title", 900, Say("Popup_Age_Message"), ageTxt, ageSlider, Space(10, 10), keys, answer);
    }

    SoapButton Key(int digit) =>
        PlainButton(digit < 0 ? Texts.Icon("icon/left") : $"{digit}", () =>
            {
                TitleSoundManager.SFX_Sound();
                SetAgeButton(digit);
            }, Tone.Quiet, 150);

    /// <summary>
    /// At the slider's end the label reads "65+", though the age kept is 65.
    /// </summary>
    void SetAgeText(float years) => Show((int)years, years < Oldest ? "" : "+");

    /// <summary>The last two digits count. One below zero takes the last away.</summary>
    void SetAgeButton(int digit)
    {
        // Typing 3 and 4 gives 34, a further 5 gives 45, and taking one away leaves 4.
        int years = digit < 0 ? age / 10 : age % 10 * 10 + digit;
        ageSlider.Value = years;
        // Follows the slider, so that a typed 72 stands even though the slider ends at 65.
        Show(years);
    }

    void Show(int years, string more = "")
    {
        age = years;
        ageTxt.Text = age < 1 ? "- -" : age + more;
        // Zero means no answer yet. With the button off, SetAge can't store it.
        okButton.On = age > 0;
    }

    void SetAge()
    {
        TitleSoundManager.SFX_Sound();
        World.Platform.Preferences.Set("Check_Age", 1);
        World.Platform.Preferences.Set("PlayerAge", age);
        Hide();
        LoadingScene.instance.Check_InEurope();
    }
}
