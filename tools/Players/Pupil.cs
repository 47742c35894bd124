using System.Numerics;
using Mewbay.Engine;
using Mewbay.Game;

namespace Mewbay.Players;

/// <summary>A new player who does as he is told: he taps what is lit, goes on when somebody has spoken, closes what is in his
/// way, and lets nobody lie there waiting.</summary>
public sealed class Pupil(string resources, int seed, DateTime now, int language = 1, Mishap mishap = Mishap.None, ITypesetter? type = null)
{
    /// <summary>What comes up by itself takes its turn, with half a minute of air between.</summary>
    const double Patience = 120,
        OpensWithin = 60;
    readonly MemoryFiles files = new();
    readonly List<string> seen = [];
    World world = null!;
    string last = "";
    double since;
    int restarts;

    /// <summary>Everything that was new to him.</summary>
    public IReadOnlyList<string> Seen => seen;
    public World World => world;

    static TutorialManager? Lessons => TutorialManager.instance;
    AlphaModule? Light => world.Screens.Front.Below<AlphaModule>().FirstOrDefault(light => light.On);
    Dialogue Dialogue => world.Screens.Front.Below<Dialogue>().First();

    /// <summary>Everything that is taught in the first rooms, without the hours in between.</summary>
    public void LearnAll()
    {
        Until(() => GameManager.instance is { isGameInitialize: true });
        Until(() => world.Screens.Visible.Count == 0 && Lessons!.Running == null);
        Until(() => Json_Tutorial_New.instance.IsDone(t => t.Tutorial_Rest_Complete), Tire);
        ItemManager.instance.Create_Trash_CurrentTime();
        Until(() => Json_Tutorial_New.instance.IsDone(t => t.Tutorial_ETC_Trash));
        ReportManager.instance.Get_Report(Report.NewForOld);
        Until(() => Json_Tutorial_New.instance.IsDone(t => t.Tutorial_ETC_Change_Facility));
        OpenSalon();
        Until(() => Json_Tutorial_New.instance.IsDone(t => t.Tutorial_Salestand_Wig_Complete), () => GoTo(RoomNumber.Hair));
        Money.Honor.Get(RoomPlan.Waterpark.Opening!.Honor);
        ScreenControl.instance[RoomNumber.Waterpark].TryOpen();
        Until(() => Json_Tutorial_New.instance.IsDone(t => t.Tutorial_Waterpark_Complete), () => GoTo(RoomNumber.Waterpark));
        Money.Honor.Get(RoomPlan.Dock.Opening!.Honor);
        ScreenControl.instance.Jump(RoomNumber.Dock);
        ScreenControl.instance[RoomNumber.Dock].TryOpen();
        Until(() => Json_Tutorial_New.instance.IsDone(t => t.Tutorial_Fishing_Complete), () => GoTo(RoomNumber.Dock));
        FishingManager.instance.Lines[0].Strengthen(-99);
        Until(() => Json_Tutorial_New.instance.IsDone(t => t.Tutorial_Fishingrod_Fixing_Complete), () => GoTo(RoomNumber.Dock));
    }

    /// <summary>The lessons of a room wait for him there, also when he has left the game meanwhile.</summary>
    static void GoTo(int room)
    {
        if (GameManager.instance is { isGameInitialize: true, PlayerIsFree: true } && ScreenControl.instance.Room_Num != room)
            ScreenControl.instance.Jump(room);
    }

    /// <summary>The builders have left, and the first wig stand was bought.</summary>
    static void OpenSalon()
    {
        Money.Honor.Get(RoomPlan.Hair.Opening!.Honor);
        ScreenControl.instance[RoomNumber.Hair].TryOpen();
        Json_UserData.instance.UserData.UserData_Hair_Salestand_Open = Data_Hair_SaleStand.Built;
        Json_UserData.instance.Save();
        new Piece(Json_Object_Hair.instance.List_Hair_SaleStand[0].index).Give();
    }

    /// <summary>As many massages do.</summary>
    static void Tire()
    {
        if (!Json_Tutorial_New.instance.IsDone(t => t.Tutorial_Rest_BuyCushion))
            foreach (var masseur in StaffKind.Massage.Roster.Where(s => s.get == 1))
                masseur.tired = masseur.hp;
    }

    /// <summary>Is told of everything that is new to him.</summary>
    public Action<string> Notes { private get; init; } = _ => { };

    /// <summary>Plays until it is so.</summary>
    public void Until(Func<bool> end, Action? watch = null)
    {
        if (world == null)
            Start();
        while (!end())
        {
            Turn();
            watch?.Invoke();
        }
    }

    void Start()
    {
        // Who comes back an hour later finds everybody awake again.
        world = Opening.Begin(resources, files, seed + restarts, now.AddHours(restarts), type);
        restarts++;
        while (Lessons is not { On: true })
        {
            world.Tick();
            if (world.Time > OpensWithin)
                throw new StuckException("the resort doesn't open");
        }
        if (Json_OptionData.instance.OptionData.Option_Language != language)
            Language.Trans_Location(language);
        since = world.Time;
    }

    public void Turn()
    {
        if (FishingManager.instance is { isFishing: true })
            Reel();
        else if (Light is { TouchLock: false, Target: Room })
            Drag(new(700, 1000), new(300, 1000));
        else if (Act() is { } at)
            Tap(at);
        world.Play(.4);
        string now = Situation();
        if (now != last)
        {
            last = now;
            // Each thing happens to him once in the same place, or he would never get away from there.
            if (!seen.Contains(now))
            {
                since = world.Time;
                Stumble();
            }
            seen.Add(now);
            Notes(now);
        }
        else if (world.Time - since > Patience)
            throw new StuckException($"nothing new for two minutes: {now}");
    }

    void Tap(Vector2 at)
    {
        world.Input.Tap(at);
        if (mishap != Mishap.ClicksTwice)
            return;
        world.Play(.12);
        world.Input.Tap(at);
    }

    void Drag(params ReadOnlySpan<Vector2> way)
    {
        world.Input.Down(way[0]);
        foreach (var point in way[1..])
        {
            world.Input.Move(point);
            world.Tick();
        }
        world.Input.Up(way[^1]);
    }

    /// <summary>Twice round with the finger.</summary>
    void Reel() =>
        Drag([.. Enumerable.Range(0, 60).Select(i => Game.Reel.Axle + 170 * new Vector2(MathF.Cos(i * .2f), MathF.Sin(i * .2f)))]);

    /// <summary>Where he taps next; nowhere while there is only to look on.</summary>
    Vector2? Act()
    {
        if (Dialogue.On)
            return Dialogue.Below<TalkBox>().First().Middle;
        if (Light is { TouchLock: false, Target: { } lit })
            return lit.Middle;
        if (Light == null && world.Screens.Visible.LastOrDefault() is { } screen)
            return screen is UI_Popupp_GameExit ? screen.Below<SoapButton>().First().Middle : screen.Below<TalkBox>().FirstOrDefault()?.Middle
                ?? screen.Below<CloseButton>().FirstOrDefault(b => b.Showing)?.Middle
                ?? screen.Below<SoapButton>().LastOrDefault(b => b.Showing)?.Middle;
        if (Light != null || !StaffKind.Massage.AnyAwake || Pooling_Guest.instance.Get_Guest() is not { } guest)
            return null;
        GoTo(RoomNumber.Massage);
        return guest.Middle;
    }

    string Situation()
    {
        string words = Dialogue.On ? Dialogue.Below<Label>().MaxBy(l => l.Text.Length)!.Text : "";
        return $"{Lessons!.Running?.Id} {world.Screens.Visible.LastOrDefault()?.Name} {Light?.Target} {words}";
    }

    void Stumble()
    {
        switch (mishap)
        {
            case Mishap.Killed:
                Start();
                break;
            case Mishap.PressesBack:
                world.Input.Press(Key.Back);
                world.Input.Press(Key.Left);
                break;
            case Mishap.TurnsTheWheel:
                world.Input.Move(Light?.Target?.Middle ?? World.Design / 2);
                world.Input.Wheel(-3);
                break;
            case Mishap.Minimises:
                world.Pause(true);
                world.Pause(false);
                break;
        }
    }
}

/// <summary>What happens to a pupil each time that he sees something new.</summary>
public enum Mishap
{
    None,
    Killed,
    PressesBack,
    Minimises,
    TurnsTheWheel,
    ClicksTwice,
}
