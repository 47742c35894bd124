/*
 * Presents the candidate whom EmployeeManager holds, and lets the player take him or see another
 * for an ad. There must be a Candidate when it opens, as Show_StaffData reads him unchecked.
 * Closing ends in Pick_Employee through Closed, so the button and the pause need do no more than
 * Hide. A repick exchanges the candidate and runs Show_StaffData again on the same card.
 */
using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>The candidate's card. However it closes, he is welcome: he has been paid for.</summary>
[Popup("UI-Popup_Employee_Staff_Result")]
public sealed class UI_Staff_Employee_Result : Popup
{
    readonly Node stage = new Skin("stage", 760, 480) { Clips = true };
    readonly Label name = Line(Type.Heading.At(50), "", 760, 66),
        type = Line(Type.Name.In(Ink.Leaf), "", 700, 44);
    readonly Words greeting = new(Type.Talk.At(36) with { Align = new(.5f) }, "") { Size = new(680, 140) };
    /// <summary>
    /// A field, because its label is written anew with each candidate; made in the constructor,
    /// because a field's initializer can't name an instance method.
    /// </summary>
    readonly SoapButton again;

    public UI_Staff_Employee_Result() => again = PlainButton("", Employee_Repick, Tone.Honey, 360);

    static EmployeeManager Desk => EmployeeManager.instance;

    protected override bool HasClose => false;

    /// <summary>Who turned to the store would hire him without another look.</summary>
    public override bool Refuses() => true;

    protected override Node Layout()
    {
        ClosesBeside = ClosesOnBack = false;
        var buttons = Row(Button("Popup_Result_Pick", Employee_Pick, Tone.Buy, 360));
        // Until the game is initialized the player can't ask for another: the button exists but
        // isn't put on the card.
        if (GameManager.instance.isGameInitialize)
            buttons.Add(again).ToBack();
        return Panel("Popup_Result_Title", 900, stage, name, type, Inset(760, greeting), buttons);
    }

    protected override void Start()
    {
        Show_StaffData();
        World.Paused += OnPause;
        Closed += _ => Desk.Pick_Employee();
    }

    /// <summary>
    /// Undoes the subscription from Start; left in place, it would go on calling a card that has
    /// closed.
    /// </summary>
    protected override void Ended() => World.Paused -= OnPause;

    /// <summary>The game may not come back from a pause, and the player has paid: whoever stands here is hired. Under the ad for the next one he has
    /// been turned down, and a game that ends there owes the price.</summary>
    void OnPause(bool paused)
    {
        if (paused && Towards.Front<UI_Staff_Employee_Result>() == this)
            Hide();
    }

    void Show_StaffData()
    {
        Sfx.Employee_Staff.Play();
        World.Screens.IgnoreSecondClick();
        again.Label.Text = $"{Texts.Icon(ADManager.Icon)} {Texts.Get("Popup_Result_Repick")}";
        var staff = Desk.Candidate!;
        var page = staff.Book();
        // One card shows several candidates in turn, so the last one's portrait and badge must go
        // first.
        stage.Clear();
        stage.Add(Rays());
        var portrait = stage.Add(
            new Sprite($"portrait/{staff.Figure()}", 470)
            {
                Anchor = new(.5f, 1),
                Pivot = new(.5f, 1),
                Position = new(0, 6),
            }
        );
        portrait.Punch(.1f, .5f);
        if (GameManager.instance.isGameInitialize)
            stage.Add(new RoundButton("camera", "cream", Share, 84) { Anchor = default, Position = new(62, 62) });
        name.Text = $"{Texts.Get("Restroom_Name")} {Texts.Get(page.Name)}";
        type.Text = staff.Talent();
        greeting.Set(World.Chance.Pick([page.Employ_00, page.Employ_01, page.Employ_02]));
        // The badge is for those whose page has Get at 0. It starts at no size, swells to 1.1 and
        // settles at 1.
        if (page.Get != 0)
            return;
        var badge = stage.Add(new Badge("!", 56) { Text = Texts.Get("Badge_New"), Position = new(-76, 50) });
        badge.Scale = default;
        badge.ScaleTo(1.1f, .25f, Ease.OutQuad).After(.5f).Then(() => badge.ScaleTo(1, .15f));
    }

    void Employee_Repick()
    {
        Click();
        ADManager.ViewAD("Staff_Repick", () =>
        {
            // The ad ends later than the click, and by then the card may have closed and its
            // candidate been picked; without one there is nobody to exchange.
            if (Desk.Candidate == null)
                return;
            Desk.Repick_Employee();
            World.Platform.Analytics.Send("RewardAds_RepickEmployee");
            if (Visible)
                Show_StaffData();
        });
    }

    void Employee_Pick()
    {
        Click();
        Hide();
    }

    static void Share() => ShareManager.Share_ScreenCapture("Popup_Share_01");
}
