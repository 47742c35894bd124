/*
 * Runs one cushion from lying down to getting up. Its state is kept in a saved row, where a
 * negative Cushion_staff means that nobody lies here; Staff, isEmpty and the timer all go by that
 * row. Rest_Staff fills it, Pass brings the sleeper's time and the clock up to date, and
 * Rest_Complete or Rest_Cancle ends the rest through Free. Now and then a sleeper offers a dream:
 * OnSpeech shows the bubble, Listen opens the popup, and closing that leads to Drop_Honor.
 */
using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>A cushion: not bought yet, free, or with somebody asleep on it.</summary>
public sealed class Data_Rest_Cushion : FurnishedPlace
{
    const float Top = 62;
    /// <summary>
    /// In seconds: no rest is planned below five minutes, an ad takes off two hours, and a dream is
    /// drawn for every half minute.
    /// </summary>
    const double ShortestRest = 300,
        AdShortens = 7200,
        SpeechEvery = 30;

    readonly Figure sleeper = new() { Clip = "Rest", On = false };
    readonly Skin clock = new("pill", 170, 52) { On = false };
    readonly Label time = new(Type.Name);

    /// <summary>Tapped, the sleeper tells what he dreams.</summary>
    public readonly Button Speech = new() { Size = new(96, 104), On = false };
    readonly Emitter dreams = new()
    {
        Pictures = ["fx/sleep"],
        Rate = .55f,
        Life = 2.8f,
        Large = 34,
        LargeSpread = 8,
        Speed = new(-9, -32),
        SpeedSpread = new(8, 6),
        Spin = 14,
    };
    double speechTime;

    /// <summary>
    /// Also the index of the saved row. RestManager counts it up in the order of the used places,
    /// so another order there would put saved sleepers on other cushions.
    /// </summary>
    public readonly int id;
    public readonly SavedTimer Timer;

    public Data_Rest_Cushion(Room room, int id, Place place)
        : base(room, place, Top, "prop/sign-cushion")
    {
        this.id = id;
        // The timer works on the row's own Cushion_time through a reference. Rest_Staff therefore
        // starts a rest just by writing that field.
        Timer = new(() => ref Row.Cushion_time, Json_Rest_Cushion.instance.Save)
        {
            Ended = Rest_Complete,
            Notice = new("Push_Message_Title", "Push_Message_Content"),
        };
        Seat.Add(sleeper).Position = default;
        sleeper.Add(dreams).Position = new(-56, -10);
        clock.Add(time);
        clock.SpeaksFor = this;
        Add(clock).At(Frame.Width / 2, Frame.Height + 6);
        Speech.Add(new Skin("bubble") { Grow = new(1) });
        Speech.Add(new Sprite("icon/heart", 54) { Position = new(0, -4) });
        Speech.Tap = Listen;
        Add(Speech).At(Frame.Width / 2 + 70, -10);
    }

    Data_Cushion Row => Json_Rest_Cushion.instance.Rows[id];
    public bool isEmpty => isEnable && Row.Cushion_staff < 0;

    /// <summary>Who rests here.</summary>
    public Data_Staff? Staff => Row.Cushion_staff < 0 ? null : StaffKind.Of(Row.Cushion_position).Roster[Row.Cushion_staff];

    /// <summary>Whoever slept when the resort closed sleeps on.</summary>
    public void Initialize_Cushion()
    {
        if (Staff is not { } staff)
            return;
        staff.work = 2;
        ShowSleeper();
    }

    /// <summary>From how tired he is, and from all pieces of this cushion that the player owns.</summary>
    public double GetRestTime(Data_Staff staff)
    {
        // Bonuses add up before they divide: owned pieces with 0.2 and 0.3 make 1.5, so 3600
        // seconds become 2400. 400 seconds would become 267 and are raised to 300.
        double comfort = 1 + Json_Object_Restroom.instance[Category].Where(r => r.get == 1).Sum(r => r.cushion_time);
        return Math.Max(ShortestRest, CalcurationRestroom.CalcurationRestTime((float)staff.tired / staff.hp) / comfort);
    }

    /// <summary>`position` tells the roster: 0 masseurs, 1 hairdressers.</summary>
    public void Rest_Staff(int position, int staff_id)
    {
        var staff = StaffKind.Of(position).Roster[staff_id];
        Sfx.Staff_Rest.Play();
        (staff.work, staff.time) = (2, GetRestTime(staff));
        (Row.Cushion_using, Row.Cushion_time, Row.Cushion_staff, Row.Cushion_position) = (1, staff.time, staff_id, position);
        // Roster and cushion are saved apart. Both are needed, or the two would disagree after a
        // restart about who is asleep.
        StaffKind.Of(position).Save();
        Json_Rest_Cushion.instance.Save();
        StaffKind.Of(position).Forget(staff);
        Deeds.Count(Deed.StaffRested);
        GetRand_Report_PawloraBand();
        ShowSleeper();
        if (!staff.Woken)
            OnSpeech();
    }

    /// <summary>Somebody lies down without being sent: the player hears who is missing.</summary>
    public void Doze(Data_Staff staff)
    {
        // Here inven has to be his place in the roster, because Rest_Staff looks him up by it.
        Rest_Staff(staff.Kind.Position, staff.inven);
        StaffRest.Tell(staff);
    }

    /// <summary>Two of a band dream at the same time.</summary>
    static void GetRand_Report_PawloraBand()
    {
        if (
            Json_Staff_Massage.instance.Rows.Exists(s => s is { type: MasseurId.Bongo, Sleeps: true })
            && Json_Staff_Hair.instance.Rows.Exists(s => s is { type: StylistId.Ziggy, Sleeps: true })
        )
            ReportManager.instance.Get_Report(Report.CushionBand);
    }

    void ShowSleeper()
    {
        sleeper.Look = Staff!.Figure();
        sleeper.On = clock.On = true;
        UIManager.instance.UI_Notice_Staff_Tired();
    }

    /// <summary>Called by the rest area in every tick.</summary>
    public void Pass()
    {
        if (Staff is not { } staff)
            return;
        // The timer leads and staff.time is a copy, which the popups and lists read.
        staff.time = Timer.Left;
        time.Text = Duration.Text(staff.time);
        // The wait grows only while no bubble shows, and not for somebody who was woken early;
        // Woken holds until a rest is slept out. With 7 in 100 every 30 seconds, a dream comes
        // after about seven minutes on average.
        if (!Speech.On && !staff.Woken && (speechTime += World.Step) >= SpeechEvery)
        {
            speechTime = 0;
            if (World.Chance.Percent(7))
                OnSpeech();
        }
    }

    public void OnSpeech()
    {
        Speech.On = true;
        // The pulse below loops without end, so an earlier one must stop before a new one starts.
        Speech.StopTweens();
        Speech.Scale = new(.9f);
        Speech.ScaleTo(1.06f, .6f, Ease.InOutSine).Loop(-1, back: true);
    }

    /// <summary>Fresh again. Whoever is exhausted and idle lies down next.</summary>
    void Rest_Complete()
    {
        // Fetched before Free, which resets the row that Staff is read from.
        var staff = Staff!;
        (staff.work, staff.tired, staff.time, staff.Woken) = (0, 0, 0, false);
        // Has to come before Doze below, which may lay the next sleeper on this same cushion.
        Free();
        AnalyticsManager.OnAnalytics_Staff_Rest("Complete");
        foreach (var report in new[] { Report.FirstNap, Report.PillowTalk, Report.DeepSleep })
            ReportManager.instance.Get_Report(report);
        // One at most lies down, masseurs before hairdressers. A negative answer means nobody; 0
        // is a valid place in the roster.
        if (Json_Staff_Massage.instance.Check_Staff_MaxTired() is >= 0 and var masseur)
            Doze(StaffKind.Massage.Roster[masseur]);
        else if (Json_Staff_Hair.instance.Check_Staff_MaxTired() is >= 0 and var hairdresser)
            Doze(StaffKind.Hair.Roster[hairdresser]);
    }

    /// <summary>Up again before the time, as tired as before.</summary>
    public void Rest_Cancle()
    {
        if (Staff is not { } staff)
            return;
        (staff.work, staff.time, staff.Woken) = (0, 0, true);
        Free();
    }

    /// <summary>
    /// Callers change the sleeper's own fields first, because the roster is saved here.
    /// </summary>
    void Free()
    {
        // Read before the row is reset, so that the roster of whoever got up is the one saved.
        int position = Row.Cushion_position;
        Row.Data_Cushion_Initialize();
        StaffKind.Of(position).Save();
        Json_Rest_Cushion.instance.Save();
        sleeper.On = clock.On = Speech.On = false;
        UIManager.instance.UI_Notice_Staff_Tired();
    }

    /// <summary>An ad was watched.</summary>
    public void Rest_Decrease() => Timer.Shorten(AdShortens);

    /// <summary>Crystals were paid.</summary>
    public void Rest_Decrease_Crystal() => Timer.Shorten(Timer.Left);

    protected override void Use()
    {
        Sfx.Touch.Play();
        if (isEmpty)
            UIManager.Open<UI_Staff_Rest>().Set_Cushion(this);
        else
            UIManager.Open<UI_Staff_Detail>().Set_Staff(Staff!);
    }

    void Listen()
    {
        Sfx.Rest_Speechbox.Play();
        // One bubble opens one talk, and so earns honor once.
        Speech.On = false;
        UIManager.Open<UI_Popup_Rest_SpeechBox>().Show_Speech(this);
    }

    /// <summary>What a rested mind gives back.</summary>
    public void Drop_Honor()
    {
        // Rounding makes 2 the likeliest: 1.4 gives 1, 1.6 and 2.4 give 2, 2.6 gives 3. An even
        // draw yields 2 half of the time.
        float value = World.Chance.Range(1f, 3f);
        var foot = Position + new Vector2(World.Chance.Range(-60f, 60f), 116);
        ItemManager.instance.Drop(RestManager.instance.Room, new(Money.Honor, (int)MathF.Round(value), id), Position - new Vector2(0, 90), foot);
    }
}
