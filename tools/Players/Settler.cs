using Mewbay.Engine;
using Mewbay.Game;

namespace Mewbay.Players;

/// <summary>Plays like a friendly beginner: one tap after the other, tends to the guests first, and buys the cheapest useful thing.
/// What he tells shows whether the prices keep an evening moving.</summary>
public sealed partial class Settler(int seed, Habits habits = Habits.Gifts | Habits.Managers | Habits.Palm)
{
    const double TapEvery = .7,
        LookRound = 12;

    /// <summary>First places count as if they cost less than half: nobody would leave them empty. So does the counter, which
    /// earns at night: he even saves for it.</summary>
    const double First = .4;
    const string Counter = "Massage_Counter";

    /// <summary>Short naps are over sooner.</summary>
    const double NapAt = .3;

    static readonly DateTime evening = new(2026, 3, 5, 19, 0, 0);

    /// <summary>The first half hour, in seconds: by then a newcomer has decided whether he stays.</summary>
    const double Beginning = 1800;
    const int Night = 10,
        Sitting = 30;

    readonly Chance chance = new(seed);
    readonly MemoryFiles files = new();
    readonly List<(double Time, string What)> bought = [];
    World world = null!;
    Eyes eyes = null!;
    double lookedRound,
        opened,
        served;
    int known;

    /// <summary>Apples that came in while he played, and how many had when he told of it last.</summary>
    double earned,
        told;
    double toldAt;

    static Data_User User => Json_UserData.instance.UserData;

    const string Columns = "    apples a minute  honor  catnip  massages  masseurs  guests known  new since then";

    /// <summary>One long evening, and a look into the till after the night.</summary>
    public void Play(int minutes, int every, string resources, TextWriter to)
    {
        Sit(evening, resources);
        to.WriteLine("minute" + Columns);
        for (int m = 0; m <= minutes; m += every)
        {
            PlayOn(m);
            Tell(to, $"{m, 6}");
        }
        to.WriteLine($"first massage after {FirstMassage:0} s");
        to.WriteLine($"longest time in the first half hour in which guests lay there and nobody was served: {LongestRest / 60:0.0} minutes");
        to.WriteLine($"longest wait for something new in the first half hour: {LongestWait / 60:0.0} minutes");
        world.Close();
        Sleep(minutes, resources, to);
    }

    /// <summary>Half an hour in the morning and half an hour in the evening, day after day. Answers the Honor at the end of each.</summary>
    public double[] Live(int days, string resources, TextWriter to)
    {
        var honor = new double[days];
        to.WriteLine("day   " + Columns);
        for (int half = 0; half < 2 * days; half++)
        {
            Sit(evening.AddHours(12 * (half - 1)), resources);
            PlayOn(Sitting);
            Tell(to, $"{1 + half / 2d, 6:0.0}");
            honor[half / 2] = Money.Honor.Owned;
            world.Close();
        }
        return honor;
    }

    void Sit(DateTime when, string resources)
    {
        Join(Opening.Enter(resources, files, chance.Range(0, 1_000_000), when));
        if (!habits.HasFlag(Habits.Managers))
            ForgetManagers();
        (opened, toldAt, lookedRound, asksAgain) = (world.Time, world.Time, 0, 0);
        (left, caught) = (double.NegativeInfinity, 0);
        served = opened;
        bought.Clear();
        known = 0;
    }

    /// <summary>Goes on in a game that somebody has begun.</summary>
    public void Join(World begun) => (world, eyes) = (begun, new(begun, chance));

    void PlayOn(int untilMinute)
    {
        while (world.Time - opened < untilMinute * 60)
        {
            Turn();
            if (FirstMassage == 0 && MassageManager.instance.List_Massage.Any(t => t.isWorking))
                FirstMassage = world.Time - opened;
            WatchService();
        }
    }

    /// <summary>Time goes by, and the apples that come in are counted.</summary>
    void Pass(double seconds)
    {
        for (long n = (long)Math.Round(seconds / World.Step); n > 0; n--)
        {
            double had = Money.Apple.Owned;
            world.Tick();
            earned += Math.Max(0, Money.Apple.Owned - had);
            forPalm += Math.Max(0, Money.Apple.Owned - had) / 5;
        }
    }

    void WatchService()
    {
        var tables = MassageManager.instance.List_Massage;
        if (tables.Any(t => t.isWorking) || !tables.Any(t => t.Guest is { Prepared: true }))
            served = world.Time;
        if (world.Time - opened < Beginning)
            LongestRest = Math.Max(LongestRest, world.Time - served);
    }

    /// <summary>He comes back in the morning and looks into the till.</summary>
    void Sleep(int minutes, string resources, TextWriter to)
    {
        world = Opening.Enter(resources, files, chance.Range(0, 1_000_000), evening.AddMinutes(minutes).AddHours(Night));
        double till = User.UserData_Counter_Apple;
        to.WriteLine(
            $"after a night of {Night} hours the till holds {till:0} apples, as many as {till * minutes / earned:0} minutes of play brought"
        );
        world.Close();
    }

    /// <summary>Seconds until a masseur is at work.</summary>
    public double FirstMassage { get; private set; }

    /// <summary>Seconds in which guests lay on the tables and nobody was served, in the first half hour.</summary>
    public double LongestRest { get; private set; }

    /// <summary>Seconds without anything new in the first half hour.</summary>
    public double LongestWait
    {
        get
        {
            double[] news = [0, .. bought.Select(b => b.Time).Where(t => t < Beginning), Beginning];
            return news.Zip(news.Skip(1), (a, b) => b - a).Max();
        }
    }

    void Tell(TextWriter to, string when)
    {
        int massages = (int)Json_Achievement_Quest.instance.Counted(Goal.Massages),
            masseurs = StaffKind.Massage.Hired,
            guests = Json_Guest.instance.Rows.Count(g => g.Guest_Get == 1);
        var news = bought.Skip(known).Select(b => b.What).ToArray();
        known = bought.Count;
        double rate = (earned - told) / Math.Max(1, (world.Time - toldAt) / 60);
        (told, toldAt) = (earned, world.Time);
        to.WriteLine(
            $"{when} {Money.Apple.Owned, 9:0} {rate, 8:0} {Money.Honor.Owned, 6:0} {Money.Catnip.Owned, 7} {massages, 9} {masseurs, 9} {guests, 13}  {news.Length}: {string.Join(", ", news.TakeLast(5))}"
        );
    }

    public void Turn()
    {
        if (!habits.HasFlag(Habits.Gifts) && UI_Popup_Attendance.Waits)
        {
            User.UserData_GetAttendance = 1;
            world.Screens.HideAll();
        }
        if (!habits.HasFlag(Habits.Packages))
            UIManager.Close<UI_IAPStore_OpenPackage>();
        if (world.Screens.AnyVisible)
            Leave();
        else if (world.Time - lookedRound > LookRound)
        {
            lookedRound = world.Time;
            FollowGuide();
            LookAround();
            GoFishing();
            GoWhereIsMostToDo();
        }
        else
        {
            if (Wishes().ToArray().Select(eyes.Spot).FirstOrDefault(s => s != null) is { } spot)
                world.Input.Tap(spot);
            Pass(TapEvery);
        }
    }

    /// <summary>Where guests wait for a tap and money lies about; in doubt to the massage room.</summary>
    void GoWhereIsMostToDo()
    {
        var busiest = ScreenControl.instance.Rooms.Where(r => r.Open && !r.Plan.Apart).MaxBy(r => 3 * Ready(r).Count() + r.Drops.Children.Count)!;
        ScreenControl.instance.Send(busiest);
        Pass(1);
    }

    static IEnumerable<Guest_BehaviourTree> Ready(Room room) =>
        Pooling_Guest.instance.List_Guest.Where(g => g is { On: true, Prepared: true } && g.Target!.Service.Room == room);

    /// <summary>What a look at the room asks for, the most urgent first.</summary>
    IEnumerable<Node> Wishes()
    {
        var room = ScreenControl.instance.Here;
        foreach (var guest in Ready(room))
            if (!guest.Target!.NeedsStaff || guest.Target.Service.Staff.Roster.Any(s => s is { get: 1, Idle: true, Exhausted: false }))
                yield return chance.Pick([guest, .. room.Below<Node>().Where(n => n.Showing && n.SpeaksFor == guest)]);
        foreach (var drop in room.Drops.Below<DropItem>())
            yield return drop;
        foreach (var trash in ItemManager.instance.List_Trash)
            yield return trash;
        if (User.UserData_Promote_Stack > 0 && WaitingManager.instance.Count < 2)
            yield return UIManager.instance.Btn_Promote;
    }

    void LookAround()
    {
        foreach (var room in ScreenControl.instance.Rooms.Where(r => !r.Open && r.Plan.Opening is { } o && Money.Honor.Owned >= o.Honor))
            OpenUp(room);
        foreach (var kind in StaffKind.All.Where(k => k.Open && !habits.HasFlag(Habits.Alone)))
            if (kind == StaffKind.Massage && User.UserData_Free_Employee == 0 || EmployeeManager.PriceOf(kind).Affordable && kind.FreePlace() != null)
                Hire(kind);
        if (!habits.HasFlag(Habits.Alone) && StaffKind.All.SelectMany(kind => kind.Roster).Any(s => s is { get: 1, Idle: true } && s.tired >= s.hp * NapAt))
            Rest();
        SendTrain();
        TendWigs();
        if (!StaffKind.Massage.Roster.Any(s => s is { get: 1, Exhausted: false, Sleeps: false }))
            Wake();
        if (StaffKind.Massage.FreePlace() == null || StaffKind.Massage.Hired >= 4)
            Train();
        Practise();
        if (Json_Daily_Quest.instance.isComplete || Json_Achievement_Quest.instance.isComplete)
            Claim();
        if (User.UserData_Counter_Apple > 50)
            EmptyTill();
        if (!saves)
            Shop();
        VisitStores();
    }

    void EmptyTill()
    {
        double held = User.UserData_Counter_Apple;
        Press<UI_Popup_CounterReward>("Popup_Counter_Collect");
        if (User.UserData_Counter_Apple < held)
            emptied += held;
    }

    /// <summary>The salon's train is emptied when it has come home, and sent off again.</summary>
    void SendTrain()
    {
        var train = Data_Hair_Train.instance;
        for (int taps = 0; taps < 2 && train is { isEnable: true, Waits: true }; taps++)
        {
            ScreenControl.instance.Send(ScreenControl.instance[RoomNumber.Hair]);
            Pass(1);
            Tap(train.Below<Sprite>().First());
            if (Press("Popup_Counter_Collect"))
                Note("what the train has brought");
            Pass(1);
        }
    }

    void OpenUp(Room room)
    {
        ScreenControl.instance.Send(room);
        // The way to the dock leads over the map.
        Pass(room.Plan.Apart ? 3 : 2);
        // The sign is painted on the building site: nothing of its own is to be seen.
        world.Input.Tap(room.Sign!.Middle);
        Pass(2);
        if (room.Open)
            Note($"the room {Texts.Get(room.Plan.Name)}");
    }

    void Claim()
    {
        var screen = Open<UI_Quest>();
        for (int tab = 0; tab < 2; tab++)
        {
            if (tab == 1)
                Tap(screen.Below<TabBar>().First().Below<Button>().Last());
            for (int i = 0; i < 5 && Press("Daily_Quest_Button_03"); i++)
                while (world.Screens.Visible is [.., var front] && front != screen)
                    Leave();
        }
        Leave();
    }

    void Note(string what) => bought.Add((world.Time - opened, what));

    T Open<T>(Action<T>? fill = null)
        where T : Screen
    {
        var screen = UIManager.Open<T>();
        fill?.Invoke(screen);
        Pass(.8);
        return screen;
    }

    void Press<T>(string key)
        where T : Screen
    {
        Open<T>();
        Press(key);
        Leave();
    }

    /// <summary>Presses the button with this text on the frontmost screen; false when there is none.</summary>
    bool Press(string key)
    {
        var button = world.Screens.Visible.LastOrDefault()?.Below<SoapButton>().FirstOrDefault(b => b is { Showing: true, Enabled: true } && b.Label.Text == Texts.Get(key));
        if (button != null)
            Tap(button);
        return button != null;
    }

    /// <summary>Closes the frontmost screen, as a player would who has read it.</summary>
    void Leave()
    {
        if (world.Screens.Visible is not [.., var front])
            return;
        var way = front.Below<CloseButton>().FirstOrDefault<Button>(b => b.Showing) ?? front.Below<SoapButton>().LastOrDefault<Button>(b => b.Showing) ?? front.Below<Button>().LastOrDefault(b => b.Showing);
        if (way != null)
            Tap(way);
        if (front.Visible)
        {
            world.Input.Press(Key.Back);
            Pass(.4);
        }
    }

    void Tap(Node thing)
    {
        if (eyes.Spot(thing) is { } at)
            world.Input.Tap(at);
        Pass(TapEvery);
    }
}
