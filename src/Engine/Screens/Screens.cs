namespace Mewbay.Engine;

/// <summary>The screens by name, and those that are open.</summary>
public sealed class Screens
{
    /// <summary>Within these seconds, and so far around the first, a second click belongs to the same double click.</summary>
    const double DoubleClick = .3;
    const float Spot = 120;

    readonly Dictionary<string, Func<Screen>> makers = [];
    readonly List<Screen> visible = [];
    readonly Node layer;

    /// <summary>What stays in sight over all screens. It ends with the scene, after it.</summary>
    public readonly Node Front;
    readonly World world;
    int backOff;

    internal Screens(World world)
    {
        this.world = world;
        layer = world.Root.Add(
            new Node
            {
                Name = "Screens",
                Grow = new(1),
                Order = 100,
            }
        );
        Front = world.Root.Add(
            new Node
            {
                Name = "Front",
                Grow = new(1),
                Order = 101,
            }
        );
    }

    public IEnumerable<string> Names => makers.Keys;

    /// <summary>The open screens in order of opening. A screen that has begun to hide isn't one of them.</summary>
    public IReadOnlyList<Screen> Visible => visible;

    public bool AnyVisible => visible.Count > 0;

    public void Register(string name, Func<Screen> make) => makers[name] = make;

    /// <summary>A fresh copy, not yet shown; none when there is no screen of that name.</summary>
    public Screen? Get(string name)
    {
        if (!makers.TryGetValue(name, out var make))
        {
            world.Platform.Log.Say($"there is no screen {name}");
            return null;
        }
        var screen = make();
        screen.Name = name;
        layer.Add(screen);
        screen.Build();
        return screen;
    }

    /// <summary>Hides every shown copy; does nothing when there is none.</summary>
    public void Hide(string name)
    {
        foreach (var screen in visible.Where(s => s.Name == name).ToArray())
            screen.Hide();
    }

    public void HideAll()
    {
        foreach (var screen in visible.ToArray())
            screen.Hide(Closing.Replaced);
    }

    internal void Clear()
    {
        visible.Clear();
        backOff = 0;
        layer.Clear();
        Front.Clear();
    }

    internal void Enter(Screen screen)
    {
        visible.Add(screen);
        screen.ToFront();
    }

    internal void Leave(Screen screen)
    {
        visible.Remove(screen);
        IgnoreSecondClick();
    }

    /// <summary>Where the finger is, nothing is touched for a moment: the second click of a double click isn't meant for what the first has
    /// brought there.</summary>
    public void IgnoreSecondClick()
    {
        var spot = layer.Add(new Node { Size = new(Spot), Solid = true });
        spot.Position = spot.PositionAt(world.Input.At);
        spot.After(DoubleClick, spot.Destroy);
    }

    /// <summary>The back key means nothing until it was allowed as often as it was forbidden, or by force.</summary>
    public void ForbidBack() => backOff++;

    public void AllowBack(bool force = false) => backOff = force ? 0 : Math.Max(0, backOff - 1);

    /// <summary>Gives the back key to the frontmost screen; true when the game shall not see it.</summary>
    internal bool TakeBack()
    {
        if (backOff > 0)
            return true;
        if (visible.LastOrDefault() is not { } front)
            return false;
        if (!visible.Any(s => s.BlocksBack))
            front.Back();
        return true;
    }
}
