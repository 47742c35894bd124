/*
 * Plays a report's arrival as a chain of tweens, each step started by the end of the one before.
 * Open_Report_Result resets the parts and starts the flight, Report_Arrived_Scale lets the picture
 * settle, and Active_Btns brings the buttons. Confirm_Report_Result sends the picture off and
 * hides the screen. The `report` field keeps the last one shown for Close_Report, which runs on
 * closing.
 */
using System.Numerics;
using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>Tells of a new report: its picture flies in like a photograph, spins and settles over what it says.</summary>
[Popup("UI-Popup_Report_Result")]
[Popup("UI-Popup_MoreGames_GetReward")]
public sealed class UI_Report_Result : Popup
{
    static readonly Vector2 rest = new(0, -250),
        from = new(-760, 525),
        to = new(760, 525);

    readonly ReportPicture picture = new(760) { Position = from };
    readonly Emitter sparks = new()
    {
        Position = rest,
        Size = new(760, 560),
        Pictures = ["fx/sparkle", "icon/star", "icon/paw"],
        Life = 1.1f,
        Speed = new(0, -80),
        SpeedSpread = new(420, 320),
        Pull = new(0, 500),
        Large = 54,
        Spin = 200,
    };
    readonly Words name = Heading(""),
        content = Say("");
    readonly Stack paper,
        buttons;
    Report report;

    public UI_Report_Result()
    {
        (ClosesOnBack, ClosesBeside) = (false, false);
        paper = Framed("panel-small", 880, new(60, 46, 60, 84), name, content);
        (paper.Pivot, paper.Position) = (new(.5f, 0), new(0, 110));
        buttons = Row(Button("Popup_Report_Share", Share_Report_Result), Button("Button_Ok", Confirm_Report_Result, Tone.Buy));
        (buttons.Loose, buttons.Anchor, buttons.Position) = (true, new(.5f, 1), new(0, -8));
        paper.Add(buttons);
        Closed += _ => Close_Report();
    }

    protected override Node Layout() => new() { Grow = new(1), Kids = [paper, picture, sparks] };

    /// <summary>Also begins anew with another report while one is still on screen.</summary>
    public void Open_Report_Result(Data_Report data_report)
    {
        Sfx.Get_Report.Play();
        report = data_report.Report;
        (ClosesOnBack, ClosesBeside) = (false, false);
        // When a second report takes over, tweens of the first may still run. They would pull
        // against those started below, and the one that leaves even ends in Hide.
        foreach (var part in new Node[] { picture, paper, buttons })
            part.StopTweens();
        (paper.Alpha, buttons.Scale, buttons.Deaf) = (1, Vector2.Zero, false);
        name.Set(data_report.Report_Name);
        // What the player has typed is no markup.
        content.Set(data_report.Report_Content, Json_UserData.instance.UserData.UserData_StoreName.Replace('<', '‹'));

        picture.Show(data_report);
        (picture.Position, picture.Scale, picture.Turn) = (from, new(.3f), 0);
        picture.MoveTo(rest, 1.3f, Ease.OutExpo);
        // One full turn and 15 degrees more, so that it lands tilted.
        picture.TurnTo(375, 1.3f, Ease.OutExpo);
        picture.ScaleTo(1.1f, 1.3f, Ease.OutExpo).Then(Report_Arrived_Scale);
    }

    void Report_Arrived_Scale()
    {
        sparks.Burst(26);
        // Looks the same as 375, but the next tween now turns back only 17 degrees to -2 instead
        // of unwinding the whole spin.
        picture.Turn = 15;
        picture.ScaleTo(1, .3f, Ease.OutCirc).After(.05f);
        picture.TurnTo(-2, .3f, Ease.OutBack).After(.05f).Then(Active_Btns);
    }

    void Active_Btns()
    {
        // Back is held off until the picture has settled and the buttons are coming.
        ClosesOnBack = true;
        ComesUnasked();
        buttons.ScaleTo(1, .3f, Ease.OutCirc);
        if (GameManager.instance is { isTutorial: true } or { isStory: true })
            Confirm_Report_Result();
    }

    void Confirm_Report_Result()
    {
        Sfx.End_Report.Play();
        // Another tap during the .7 seconds of leaving would start the exit again.
        buttons.Deaf = true;
        paper.FadeTo(0, .35f);
        picture.MoveTo(to, .7f);
        picture.TurnTo(360, .7f);
        picture.ScaleTo(0, .7f).Then(Hide);
    }

    static void Share_Report_Result() => ShareManager.Share_ScreenCapture("Popup_Share_02");

    void Close_Report()
    {
        // Goes by the last report shown: if another has replaced the salon's on this screen, the
        // review isn't asked for here.
        if (report == Report.SalonOpens && UI_Popup_Review.Wanted)
            Surprises.instance.Announce(() => UIManager.Open<UI_Popup_Review>());
        Json_Guest.instance.Check_Open_Guest();
    }
}
