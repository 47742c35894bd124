/*
 * Holds two popups around one training: the question before it and the comparison after it. Ask
 * keeps the action it is given, and Training_Confirm runs it after storing whether to ask again;
 * closing the question in another way runs nothing. ShowData sets the abilities from before
 * against those of now, and when that card closes, Reports hands in what the training counts for.
 * Ask and ShowData bring the data, so each has to follow the opening of its popup.
 */
using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>Asks before catnip is spent on a training, as long as the player wants to be asked.</summary>
[Popup("UI-Popup_Staff_Massage_Training")]
[Popup("UI-Popup_Staff_Hair_Training")]
public sealed class UI_Staff_Training : Popup
{
    readonly Skin stage = new("stage-cool", 640, 300) { Clips = true };
    readonly Label price = Line(Type.Heading, "", 300, 60);
    readonly Toggle toggle = new(false, _ => Click());
    Data_Staff staff = null!;
    Action confirmed = () => { };

    protected override Node Layout() =>
        Panel(
            "Popup_Training_Title",
            860,
            stage,
            Say("Popup_Training_Message"),
            price,
            Row(Note("Popup_Training_Unasked"), toggle),
            Button("Popup_Staff_Train", Training_Confirm, Tone.Buy, 360)
        );

    /// <summary>
    /// Meant for one call per opened question: the head is added without clearing the stage.
    /// </summary>
    public void Ask(Data_Staff staff, Action confirmed)
    {
        (this.staff, this.confirmed) = (staff, confirmed);
        stage.Add(new Sprite(staff.Head(), 240));
        price.Text = $"{Texts.Icon("Icon_Catnip")} {staff.Kind.TrainingPrice(staff.lv)}";
    }

    void Training_Confirm()
    {
        Click();
        // Holds for the whole kind, not just for him: with 1, Btn_Training skips this popup the
        // next time.
        staff.Kind.TrainsUnasked = toggle.Value ? 1 : 0;
        Json_UserData.instance.Save();
        // Hidden first, because `confirmed` may open the result at once.
        Hide();
        confirmed();
    }
}

/// <summary>What a training has changed.</summary>
[Popup("UI-Popup_Staff_Massage_Training_Result")]
[Popup("UI-Popup_Staff_Hair_Training_Result")]
public sealed class UI_Staff_Training_Result : Popup
{
    readonly Skin stage = new("stage", 700, 380) { Clips = true };
    readonly Stack changes = Column();
    Data_Staff staff = null!;

    protected override Node Layout() => Panel("Popup_Trained_Title", 860, stage, changes, Button("Button_Ok", Leave, Tone.Buy));

    public void ShowData(Data_Staff staff, (string Name, string Value)[] before)
    {
        this.staff = staff;
        Sfx.Get_Dictionary.Play();
        stage.Add(Rays());
        stage.Add(new Sprite($"portrait/{staff.Figure()}", 380) { Position = new(0, 8) }).Punch(.12f, .6f);
        // Paired by place, so both lists must have the abilities in the same order; Zip stops at
        // the shorter one.
        foreach (var (old, now) in before.Zip(staff.Abilities()))
            changes.Add(
                Row(
                    new Words(Type.Heading.At(34).Left(), old.Name) { Size = new(170, 54) },
                    Line(Type.Number.In(Ink.Faint), old.Value, 180, 54),
                    Icon("right", 44),
                    Line(Type.Number.At(40).In(Ink.Leaf), now.Value, 200, 54)
                )
            );
        // Waits for the close; by then `staff` is set, on which the choice of reports depends.
        Closed += _ => Reports();
    }

    void Reports()
    {
        var reports = ReportManager.instance;
        if (World.Chance.OneIn(20))
            reports.Get_Report(Report.PayDay);
        // Two stylists have lessons of their own, four reports each; everyone else falls to the
        // last case and brings Practice alone.
        Report[] told = staff switch
        {
            Data_Staff_Hair { type: StylistId.Blossom } => [Report.Practice, Report.ScissorSchool, Report.ScissorSchool2, Report.ScissorSchool3],
            Data_Staff_Hair { type: StylistId.Rosalind } => [Report.Practice, Report.ColourLesson, Report.ColourLesson2, Report.ColourLesson3],
            _ => [Report.Practice],
        };
        foreach (var report in told)
            reports.Get_Report(report);
    }
}
