using System.Numerics;

namespace Mewbay.Engine;

/// <summary>The one place where time passes. A window calls Frame sixty times a second; a test calls Tick or Play as often as it likes.</summary>
public sealed class World
{
    public const double Step = 1 / 60.0;
    public static readonly Vector2 Design = new(1080, 1920);

    [ThreadStatic]
    static World? current;

    /// <summary>The world of this thread. Tests run several worlds side by side, each on a thread of its own.</summary>
    public static World Current => current ?? throw new InvalidOperationException("no world was made on this thread");

    public readonly Platform Platform;
    public readonly Chance Chance;
    public readonly Input Input;
    public readonly Screens Screens;
    public readonly Scenes Scenes;
    public readonly Unsaved Unsaved;
    internal readonly Roster<Steps> Steps = new();
    internal readonly Roster<Tween> Tweens = new();
    internal readonly Roster<DelayedCall> Calls = new();
    internal readonly List<Stack> Unarranged = [];
    readonly Roster<(Node Node, Action Tick)> ticking = new();
    readonly List<Node> unstarted = [];

    /// <summary>Holds what outlives a change of scene, then the scene, then the screens on top of it.</summary>
    public readonly Node Root;

    /// <summary>Seconds of game time, and of real time (which goes on while the game stands still).</summary>
    public double Time { get; private set; }
    public double RealTime { get; private set; }

    /// <summary>0 stands still; 1, 2, 4 and 8 are that many ticks a frame.</summary>
    public int TimeScale = 1;

    public World(Platform? platform = null, int seed = 1)
    {
        current = this;
        Platform = platform ?? new Platform();
        Chance = new(seed);
        Root = new Node
        {
            Name = "World",
            Size = Design,
            Anchor = default,
            Pivot = default,
        };
        Root.Attach();
        Input = new(this);
        Scenes = new(this);
        Screens = new(this);
        Unsaved = new(this);
    }

    /// <summary>The player has turned away (true) or come back: the window was minimised, the machine fell asleep, the game is closing.</summary>
    public event Action<bool>? Paused;
    bool paused;

    /// <summary>Tells everybody, once: who closes a window that was minimised left when he minimised it. Nobody may come back, so
    /// everything is on disk when this returns.</summary>
    public void Pause(bool on)
    {
        current = this;
        if (paused == on)
            return;
        paused = on;
        Root.Try(() => Paused?.Invoke(on));
        if (on)
            SaveNow();
    }

    /// <summary>The machine has slept since then. Everybody hears of it as of a pause that began when it fell asleep.</summary>
    public void Wake(DateTime since)
    {
        var (clock, network) = (Platform.Clock, Platform.NetworkTime);
        (Platform.Clock, Platform.NetworkTime) = (new SetClock(since) { UtcOffset = clock.UtcOffset }, new NoNetwork());
        Pause(true);
        (Platform.Clock, Platform.NetworkTime) = (clock, network);
        Pause(false);
    }

    void Save()
    {
        Platform.Preferences.Save(Unsaved);
        Unsaved.Write();
    }

    void SaveNow()
    {
        Platform.Preferences.Save(Unsaved);
        Unsaved.Finish();
    }

    /// <summary>The game ends, and its scene with it.</summary>
    public void Close()
    {
        Pause(true);
        Scenes.Close();
        SaveNow();
    }

    /// <summary>One picture's worth of time.</summary>
    public void Frame()
    {
        current = this;
        RealTime += Step;
        Input.Dispatch();
        if (TimeScale == 0)
            RunSteps(realTimeOnly: true);
        for (int i = 0; i < TimeScale; i++)
            Advance();
        Input.Forget();
    }

    /// <summary>One sixtieth of a second of everything.</summary>
    public void Tick()
    {
        current = this;
        RealTime += Step;
        Input.Dispatch();
        Advance();
        Input.Forget();
    }

    public void Play(double seconds)
    {
        for (long n = (long)Math.Round(seconds / Step); n > 0; n--)
            Tick();
    }

    void Advance()
    {
        Time += Step;
        StartNewcomers();
        ticking.Run(static turn =>
        {
            if (!turn.Node.Showing)
                return !turn.Node.Destroyed;
            try
            {
                turn.Tick();
            }
            catch (Exception e) when (turn.Node.Report("Tick", e)) { }
            return true;
        });
        RunSteps(realTimeOnly: false);
        Calls.Run(static call => call.Pass());
        Tweens.Run(static tween => tween.Pass());
        Arrange();
        Scenes.Change();
        Save();
    }

    void RunSteps(bool realTimeOnly)
    {
        if (realTimeOnly)
            Steps.Run(static steps => !steps.WaitsForRealTime || steps.Pass());
        else
            Steps.Run(static steps => steps.Pass());
    }

    internal void Enter(Node node) => unstarted.Add(node);

    void StartNewcomers()
    {
        // What starts may make more nodes; they start in the same tick.
        for (int i = 0; i < unstarted.Count; i++)
        {
            var node = unstarted[i];
            if (node.Destroyed || !node.Showing || node.Started)
                continue;
            node.Begin();
            if (node is ITicks ticks)
                ticking.Add((node, ticks.Tick));
        }
        unstarted.Clear();
    }

    /// <summary>Lays out every stack that changed, the innermost first, since an outer one needs its size.</summary>
    public void Arrange()
    {
        for (int round = 0; Unarranged.Count > 0 && round < 100; round++)
        {
            var deepest = Unarranged.MaxBy(s => s.Depth)!;
            Unarranged.Remove(deepest);
            deepest.Arrange();
        }
    }

    /// <summary>What the picture shows that is being drawn: the design, and in a wide window something on both sides of it.</summary>
    internal Area Sight { get; private set; }

    /// <summary>Adds everything that is to be seen now, from back to front. Of what `Spreads` so much is seen beside the design.</summary>
    public void Draw(DrawList list, float beside = 0)
    {
        current = this;
        Arrange();
        Sight = new(-beside, 0, Design.X + beside, Design.Y);
        Root.Draw(list, Matrix3x2.Identity, Rgba.White, new(0, 0, Design.X, Design.Y));
    }
}
