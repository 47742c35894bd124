using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>Everything that comes up by itself: windows, lessons, and whoever has something to say. One comes at a time, when the player pauses, has
/// had some air since the last, and nobody lies waiting for him.</summary>
public sealed class Surprises : Manager<Surprises>, ITicks
{
    const double Air = 25,
        Pause = 2.5;

    /// <summary>In ticks. Nobody notices that a surprise comes a moment later.</summary>
    const int BetweenLooks = 8;

    /// <summary>The most urgent first.</summary>
    static readonly Surprise[] all =
    [
        new(() => Json_UserData.instance.IsLost || JsonManager.instance.LacksPages, () => UIManager.Open<UI_Popup_ProfileLost>()) { Greets = true },
        // The floor comes before the post.
        new(() => TutorialManager.instance.Due != null, () => TutorialManager.instance.Begin())
        {
            Here = () => TutorialManager.instance.Due is { Local: true },
        },
        new(() => UI_Popup_Attendance.Waits && !FirstDay, UI_Popup_Attendance.Greet) { Greets = true },
        // One massage belongs to the lessons. The first gift comes after one of the player's own.
        new(() => UI_Popup_Attendance.Waits && MassagesDone > 1, UI_Popup_Attendance.Greet),
        new(() => PartyWaits && !FirstDay, OpenParty) { Greets = true },
        // He heard of the snow when the great snowball was finished.
        new(
            () => Feast.Christmas.On && new Keepsake(Report.Snowball).Owned && !new Keepsake(Report.RedNose).Owned && !instance.HasNews,
            () => SpecialGuestManager.instance.Show_SpecialStory(StoryId.Reindeer)
        ),
        // She comes for the cake once the founders have been found in the album.
        new(
            () => Feast.Birthday.On && new Keepsake(Report.AlbumFounders).Owned && !Json_Special_Story.instance.Heard(StoryId.Host),
            () => SpecialGuestManager.instance.Show_SpecialStory(StoryId.Host)
        ),
        new(() => UI_Popup_Stall.ClosesSoon, UI_Popup_Stall.Warn) { Greets = true },
        new(() => instance.greets && UI_Popup_GameNotice.Waits, UI_Popup_GameNotice.Greet) { Greets = true },
        new(() => OfferwallManager.Waiting > 0, OfferwallManager.Show_Reward),
        new(() => Givers.Newcomer != null, () => Givers.Introduce()) { Here = () => Givers.Newcomer is { AtHome: true } },
        // Who is new gets to know one calendar after the other, and the guide between them.
        new(() => PartyWaits && !UI_Popup_Attendance.Waits, OpenParty),
        new(() => Feast.SecondBirthday.On && !new Keepsake(Report.SecondBirthday).Owned, () => ReportManager.instance.Get_Report(Report.SecondBirthday)),
        // While it runs there is nothing to offer.
        Explained("Guide_Golden", () => Game.BoostTime > 0 ? null : UIManager.instance.Boost),
        // One has to see him to tap him.
        Explained(
            "Guide_Pest",
            () => SpecialGuestManager.instance.All.OfType<Pest>().FirstOrDefault(pest => pest.isActive && pest.Here == ScreenControl.instance.Here)
        ),
        // The airship that the player has just sent up is worth a look.
        new(() => Parcel.Next != null && !FishingManager.instance.isAcitve_Muffler, () => Parcel.Next!.Bring()) { Here = () => true },
        new(() => instance.HasNews, () => instance.Tell()),
    ];

    readonly List<Surprise> news = [];
    double quiet;
    int ticks;

    /// <summary>The resort has just opened, or a day begins: what greets it comes in one go.</summary>
    bool greets = true;

    /// <summary>What the player looks at now without having asked for it.</summary>
    public Surprise? Shown { get; private set; }

    static GameManager Game => GameManager.instance;
    static GiverButton Givers => UIManager.instance.Givers;

    /// <summary>They are counted when they begin.</summary>
    static double MassagesDone =>
        Json_Achievement_Quest.instance.Counted(Goal.Massages) - MassageManager.instance.List_Massage.Count(table => table.isWorking);

    static bool PartyWaits => Feast.SecondBirthday.On && Track.SecondBirthday.Waits();

    static void OpenParty() => UIManager.Open<UI_Popup_Attendance>(UI_Popup_Attendance.SecondBirthday);

    static bool FirstDay => Json_UserData.instance.FirstDay;

    /// <summary>The guide tells of something when it matters for the first time.</summary>
    static Surprise Explained(string key, Func<Node?> thing) =>
        new(
            () => World.Current.Platform.Preferences.Int(key) == 0 && Givers.Icon.On && thing() is { On: true },
            () => Givers.Explain(key, thing()!)
        );

    /// <summary>The player looks at something else than the rooms.</summary>
    public bool Busy =>
        !Game.PlayerIsFree
        || World.Screens.AnyVisible
        || ScreenMapMove.instance.Travels
        || Pointer.instance.On
        || Givers.Speaks
        || HonorNews.instance.Speaks;

    bool Pauses => World.Input.Rests > Pause;

    /// <summary>Here or next door, where the player would see to him.</summary>
    static bool SomebodyWaits
    {
        get
        {
            var rooms = ScreenControl.instance;
            Room?[] near = [rooms.Here, rooms.Beside(rooms.Here, -1), rooms.Beside(rooms.Here, 1)];
            return near.Any(WaitsIn);
        }
    }

    static bool WaitsIn(Room? room) =>
        room?.Service is { } service && service.Places.Any(place => place.Guest is { Prepared: true } && (!place.NeedsStaff || service.Staff.AnyAwake));

    bool Rested => World.Time >= quiet;

    bool Calm => Rested && !SomebodyWaits;

    /// <summary>Whatever happens now can be told at once.</summary>
    public bool MayCome => !Busy && Pauses && Calm;

    /// <summary>Something has happened that is worth a window, as soon as there is a moment for it, unless the player has `seen` it by then. What
    /// he has just done himself comes `first`.</summary>
    public void Announce(Action open, Func<bool>? seen = null, bool first = false)
    {
        // A network that comes and goes is one thing to tell.
        if (news.Exists(waiting => waiting.Open == open))
            return;
        news.Insert(first ? 0 : news.Count, new(() => seen?.Invoke() != true, open));
        Look();
    }

    /// <summary>Something is still to be told that is new to the player.</summary>
    public bool HasNews
    {
        get
        {
            news.RemoveAll(next => !next.Due());
            return news.Count > 0;
        }
    }

    void Tell()
    {
        var next = news[0];
        news.RemoveAt(0);
        next.Open();
    }

    public void Tick()
    {
        if (!Busy)
            Shown = null;
        if (Shown != null)
            Rest();
        if (!greets && ++ticks % BetweenLooks != 0)
            return;
        Look();
    }

    /// <summary>From now on the player is left alone for a while.</summary>
    public void Rest(double seconds = Air) => quiet = World.Time + seconds;

    void Look()
    {
        if (Busy || !greets && !Pauses)
            return;
        bool calm = Calm,
            calmHere = Rested && !WaitsIn(ScreenControl.instance.Here);
        if (Array.Find(all, surprise => (surprise.Greets || calm || calmHere && surprise.Here()) && surprise.Due()) is { } next)
        {
            (Shown, greets) = (next, greets || next.Greets);
            next.Open();
        }
        else if (greets)
        {
            greets = false;
            Game.GetReport_ByHour();
        }
    }
}
