/*
 * Shows one member of the staff on a card that differs for sleepers and those awake, and starts
 * training, rest or dismissal for him. Set_Staff must come before the first tick on a visible
 * card, since everything reads `staff`. Fill rebuilds the card and notes work and level in
 * `shown`; Tick rebuilds it when either has changed, then renews the tiredness and the remaining
 * time. Clicks check first and may open a question, whose answer comes back to Staff_Traning,
 * Confirm_Dismiss or Rest_Cancle.
 */
using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>One of the staff: how he is, what he can do, and what to do for him.</summary>
[Popup("UI-Popup_Staff_Massage_Detail")]
[Popup("UI-Popup_Staff_Hair_Detail")]
public sealed partial class UI_Staff_Detail : Popup, ITicks, IDeals
{
    const int MostTrainings = 10;
    readonly Label title = Line(Type.Title, " ");
    readonly Skin stage = new("stage", 840, 400) { Clips = true };
    readonly Stack facts = Row(),
        actions = Column();
    /// <summary>
    /// Replaced at each Fill, so Tick has to go through this field to reach the one now on the
    /// card.
    /// </summary>
    Sleepiness tired = new(360);
    Data_Staff staff = null!;
    (int Work, int Level) shown;

    public Money? DealsIn => Money.Catnip;

    static GameManager Game => GameManager.instance;

    protected override Node Layout() => Panel(title, 960, stage, facts, actions);

    public void Set_Staff(Data_Staff staff)
    {
        this.staff = staff;
        title.Text = Texts.Get(staff.Book().Name);
        Fill();
    }

    /// <summary>He may have begun or finished something meanwhile.</summary>
    public void Tick()
    {
        if (!Visible)
            return;
        if (shown != (staff.work, staff.lv))
            Fill();
        tired.Show(staff);
        ShowRest();
    }

    void Fill()
    {
        // Noted at each rebuild, or the next Tick would find the old difference again and rebuild
        // without end.
        shown = (staff.work, staff.lv);
        bool sleeps = staff.Sleeps;
        stage.Look = sleeps ? "stage-lilac" : "stage";
        stage.Clear();
        if (sleeps)
            stage.Add(new Sprite(staff.Head(), 290)).At(220, 205);
        else
            stage.Add(new Sprite($"portrait/{staff.Figure()}", 400)).At(220, 206);
        var about = new Words(Type.Message.Left(), staff.Book().Content) { Size = new(380, 136) };
        var kind = Line(Type.Name.In(Ink.Leaf).Left(), staff.Talent(), 380, 76);
        tired = new(360) { On = !sleeps };
        var lines = Stack.Column(10, Line(Type.Name.Left(), $"{Texts.Get("Popup_Skill_Level")} {staff.lv}", 380, 44), kind, about, tired);
        (lines.Align, lines.Pivot) = (0, new(0, .5f));
        stage.Add(lines).At(430, 200);

        facts.Clear();
        foreach (var (name, value) in staff.Abilities())
            facts.Add(Fact(name, value, 260));
        actions.Clear();
        if (sleeps)
            FillRest();
        else
            FillWork();
    }

    void FillWork()
    {
        // At ten trainings the button loses its price but keeps its handler, which then just tells
        // why.
        bool learns = staff.training < MostTrainings;
        actions.Add(
            Inset(
                840,
                Row(
                    new Words(Type.Name, staff.field_04),
                    new Gauge(190, "lagoon", 30) { Share = (float)staff.training / MostTrainings },
                    Line(Type.Number, $"{staff.training} / {MostTrainings}"),
                    learns ? Buy(Training, Btn_Training, 290, "Popup_Staff_Train") : Button("Button_Training_01", Btn_Training, Tone.Quiet, 290)
                )
            )
        );
        var buttons = Row(Button("Popup_Staff_Dismiss", Staff_Fired, Tone.Quiet));
        if (staff.Idle)
            buttons.Add(Button("Restroom_Rest", GotoRest));
        actions.Add(buttons);
    }

    /// <summary>
    /// Worked out at each use from his present level, so it is never kept across a training.
    /// </summary>
    Price Training => new(Money.Catnip, staff.Kind.TrainingPrice(staff.lv));

    void Btn_Training()
    {
        Click();
        if (staff.training >= MostTrainings)
            Tell("Popup_Staff_Message_00");
        else if (!Training.Affordable)
            UIManager.instance.UI_NotEnough(Training);
        else if (staff.Kind.TrainsUnasked == 1)
            Staff_Traning();
        else
            UIManager.Open<UI_Staff_Training>().Ask(staff, Staff_Traning);
    }

    void Staff_Traning()
    {
        // Reached straight from the click or later from the question, so the limit is looked at
        // again. Pay comes last: at ten trainings nothing is charged, and when Pay refuses, no
        // training follows.
        if (staff.training >= MostTrainings || !Training.Pay())
            return;
        // Must be read before Train, or the result would set the new values against themselves.
        var before = staff.Abilities();
        staff.Train();
        staff.Kind.Save();
        UIManager.Open<UI_Staff_Training_Result>().ShowData(staff, before);
    }

    void GotoRest()
    {
        Click();
        if (Busy("Popup_Rest_Message_01", "Popup_Rest_Message_00"))
            return;
        // Whoever isn't tired is turned away before Rest is tried. Rest is act and test in one:
        // when it answers false, the card stays open with a message.
        if (staff.tired == 0)
            Tell("Popup_Rest_Message_03");
        else if (!RestManager.instance.Rest(staff.Kind.Position, staff.inven))
            Tell("Popup_Rest_Message_02");
        else
        {
            World.Screens.HideAll();
            ScreenControl.instance.SwipeToRestroom();
        }
    }

    void Staff_Fired()
    {
        Click();
        // The last of a kind can't go: with one hired a line tells so, with two the question
        // opens, provided he is idle.
        if (staff.Kind.Hired <= 1)
            Tell("Popup_Staff_Dismissal_01");
        else if (!Busy("Popup_Staff_Dismissal_04", "Popup_Staff_Dismissal_03"))
            UIManager.Open<UI_Staff_Confirm>().Ask(staff, Confirm_Dismiss);
    }

    /// <summary>Whoever has something to do can't do anything else; a line tells why.</summary>
    bool Busy(string atWork, string asleep)
    {
        // Anyone neither idle nor at work gets the line for sleepers.
        if (!staff.Idle)
            Tell(staff.Works ? atWork : asleep);
        return !staff.Idle;
    }

    void Confirm_Dismiss()
    {
        // He may have begun something while the question stood open, so it is checked once more
        // that he is free.
        if (staff.get != 1 || Busy("Popup_Rest_Message_01", "Popup_Rest_Message_00"))
            return;
        // Shown before Dismiss, so the message reads him as he was until then.
        UIManager.Open<UI_Staff_DismissMessage>().Show_Message(staff);
        staff.Kind.Dismiss(staff);
        ReportManager.instance.Get_Report(Report.Farewell);
        ReportManager.instance.Get_Report(Report.Strike);
        UIManager.instance.UI_Notice_Staff_Tired();
        Hide();
    }
}
