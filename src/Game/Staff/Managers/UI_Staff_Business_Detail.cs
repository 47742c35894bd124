/*
 * Shows somebody's portrait, what his level brings and, once he is hired, his training. Set_Staff
 * has to follow the opening, because the page is built from the staff member it receives. Tick
 * compares a snapshot of level, training state and ad icon with the present: a change rebuilds the
 * page through Fill, while ShowTraining merely renews gauge and time. Hiring closes the page, and
 * raising fills it again.
 */
using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>One of the resort's own people: what he does, what the next level would bring, and how far he is with it.</summary>
[Popup("UI-Popup_Staff_Business_Detail")]
public sealed class UI_Staff_Business_Detail : Popup, ITicks
{
    /// <summary>
    /// In seconds, like Staff_Business_time: 7200 are the two hours that the ad button promises.
    /// </summary>
    const double AdTrains = 7200;
    readonly Label title = Line(Type.Title, " ");
    readonly Skin stage = new("stage", 840, 400) { Clips = true };
    readonly Stack effects = Column(),
        actions = Column();
    /// <summary>
    /// Gauge and label are replaced whenever FillTraining runs, since Fill has cleared the row that
    /// held the former ones. ShowTraining writes to the current pair.
    /// </summary>
    Gauge gauge = new(0);
    Label left = new(Type.Number);
    Data_Staff_Business staff = null!;
    (int Level, bool Trained, string Ad) shown;

    protected override Node Layout() => Panel(title, 960, stage, effects, actions);

    public void Set_Staff(Data_Staff_Business staff)
    {
        this.staff = staff;
        title.Text = Texts.Get(staff.Staff_Business_name);
        Fill();
    }

    /// <summary>He learns while one looks at him.</summary>
    public void Tick()
    {
        if (!Visible)
            return;
        if (shown != Now)
            Fill();
        ShowTraining();
    }

    (int, bool, string) Now => (staff.Staff_Business_lv, staff.Trained, World.Platform.Ads.Ready ? ADManager.Icon : "");

    void Fill()
    {
        // Taken first, because FillTraining reads it to decide on the ad button, and so that the
        // next Tick finds no difference and doesn't build again.
        shown = Now;
        stage.Clear();
        stage.Add(new Sprite($"portrait/{staff.Look}", 400)).At(220, 206);
        var lines = Stack.Column(
            12,
            Line(Type.Name.Left(), $"{Texts.Get("Popup_Skill_Level")} {staff.Staff_Business_lv}", 380, 44),
            new Words(Type.Name.In(Ink.Leaf).Left(), staff.Staff_Business_field_01) { Size = new(380, 104) },
            new Words(Type.Message.Left(), staff.Staff_Business_content) { Size = new(380, 190) }
        );
        (lines.Align, lines.Pivot) = (0, new(0, .5f));
        stage.Add(lines).At(430, 200);

        var labels = new[] { staff.Staff_Business_field_02, staff.Staff_Business_field_03 };
        effects.Clear();
        // Zip stops at the shorter side, so a label without an effect is dropped. Pang has two
        // effects and gets three rows with honor; Luna has one and gets two.
        effects.Add(Inset(840, [.. labels.Zip(Job.Of(staff).Effects, Effect), Effect(staff.Staff_Business_field_04, Job.Honor)]));
        actions.Clear();
        if (staff.Hired)
        {
            FillTraining();
            actions.Add(Button("Business_Closet", Open_Closet, Tone.Quiet));
        }
        else
            actions.Add(Buy(staff.Price, Buy_BusinessStaff, 400, "Button_Employ"));
    }

    Node Effect(string label, Effect effect)
    {
        int level = staff.Staff_Business_lv;
        string next = effect.At(staff.index, level + 1);
        // The next value is handed on only for somebody hired who is below his best level;
        // otherwise the row gets null and shows the present value alone.
        return Growth(label, $"{Texts.Icon(effect.Icon)} {effect.At(staff.index, level)}", staff is { Hired: true, Best: false } ? next : null);
    }

    void FillTraining()
    {
        (gauge, left) = (new(330, "lagoon", 30), Line(Type.Number, "", 230, 50));
        var training = Inset(840, Row(new Words(Type.Name, "Business_Training"), gauge, left));
        actions.Add(training);
        ShowTraining();
        // At the best level there is nothing left to buy or to shorten, so neither button is
        // added.
        if (staff.Best)
            return;
        var buttons = Row(Buy(staff.Price, Upgrade_BusiniessStaff, 440, "Business_Raise", ready: () => staff.Trained));
        // Offered only while he still learns and an ad is ready. Both are part of the snapshot, so
        // the button comes and goes with the next rebuild.
        if (shown is { Trained: false, Ad: not "" })
            buttons.Add(PlainButton($"{Texts.Icon(shown.Ad)} -2h", View_Ad, Tone.Honey, 270));
        training.Add(buttons);
    }

    void ShowTraining()
    {
        if (!staff.Hired)
            return;
        // With 1800 of 7200 seconds learned the share is .25, and the label counts down from 5400.
        // At the best level the gauge is simply full, whatever time is stored.
        gauge.Share = staff.Best ? 1 : (float)(staff.Staff_Business_time / staff.Training);
        left.Text =
            staff.Best ? Texts.Get("Button_Training_01")
            : staff.Trained ? Texts.Icon("icon/check")
            : $"{Texts.Icon("Icon_Time")} {Duration.Text(staff.Training - staff.Staff_Business_time, parts: 3)}";
    }

    void Open_Closet()
    {
        Click();
        var closet = UIManager.Open<UI_Business_Closet>();
        closet.GetClosetData(staff);
        // The snapshot doesn't hold his look, so Tick wouldn't notice a change of clothes; the
        // portrait is renewed here.
        closet.Closed += _ => Fill();
    }

    void Buy_BusinessStaff()
    {
        if (!Job.Hire(staff))
        {
            Click();
            return;
        }
        Sfx.Facility_Buy.Play();
        Hide();
        // The staff list goes too, so that the room can be seen. The view is then sent to his
        // place of work, unless that room is marked Apart.
        UIManager.Close<UI_Staff>();
        if (Job.Of(staff).Room is { Apart: false } room)
            ScreenControl.instance.Send(ScreenControl.instance[room.Number]);
    }

    void Upgrade_BusiniessStaff()
    {
        Click();
        // Raise would refuse him as well, but without telling the player why. When only the
        // payment fails, nothing is said here.
        if (!staff.Trained)
            Tell("Popup_Business_Message_01");
        else if (Job.Raise(staff))
        {
            Sfx.Get_Dictionary.Play();
            Tell("Popup_Business_Message_00");
            Fill();
            Effects.Rise(stage, "fx/sparkle", 6);
        }
    }

    void View_Ad()
    {
        Click();
        ADManager.ViewAD("BusinessStaff_Increase_Time", () =>
        {
            World.Platform.Analytics.Send("RewardAds_BusinessStaff_UpgradeTime");
            // No Fill is needed: Tick moves the gauge, and rebuilds the page if this completes the
            // training.
            staff.Staff_Business_time += AdTrains;
            Json_Staff_Business.instance.Save();
        });
    }
}
