using System.Numerics;

namespace Mewbay.Engine;

public enum Key
{
    Back,

    /// <summary>Goes on in a talk.</summary>
    On,
    Left,
    Right,
    Up,
    Down,
}

/// <summary>The pointer and the keys. The window (or a test) tells what happened; it takes effect at the start of the next tick,
/// so nothing that happens between two ticks is lost.</summary>
public sealed class Input(World world)
{
    const float DragStarts = 14;
    readonly Queue<Action> events = new();
    readonly HashSet<Key> keys = [];
    IDragged? scrolling;
    Vector2 start;
    bool left;
    double touched;

    /// <summary>Where the pointer is, in design pixels.</summary>
    public Vector2 At { get; private set; }
    public bool Held { get; private set; }

    /// <summary>Seconds since the player last touched anything, turned the wheel or pressed a key.</summary>
    public double Rests => Held ? 0 : world.Time - touched;

    /// <summary>The pointer has moved too far for a tap.</summary>
    public bool Dragging { get; private set; }

    /// <summary>From where the pointer went down to where it was let go, the last time.</summary>
    public Vector2 Way { get; private set; }

    /// <summary>What the pointer went down on; none on bare ground.</summary>
    public Node? Target { get; private set; }
    public TextField? Focus
    {
        get;
        set
        {
            if (field == value)
                return;
            field?.Compose("");
            field = value;
            world.Platform.Window.Typing = value != null;
        }
    }

    /// <summary>A key that went down since the last tick and that no screen has taken.</summary>
    public bool Hit(Key key) => keys.Contains(key);

    public void Move(Vector2 to) => events.Enqueue(() => Moved(to));

    public void Down(Vector2 at) => events.Enqueue(() => Pressed(at));

    public void Up(Vector2 at) => events.Enqueue(() => Released(at));

    /// <summary>The pointer went up where the game doesn't hear of it: what it was on isn't meant any more.</summary>
    public void Lose() =>
        events.Enqueue(() =>
        {
            Leave();
            Released(At);
        });

    /// <summary>A whole tap, for tests and tools.</summary>
    public void Tap(Vector2 at)
    {
        Down(at);
        Up(at);
    }

    public void Wheel(float notches) =>
        events.Enqueue(() =>
        {
            touched = world.Time;
            MovesAt(At)?.Wheel(notches);
        });

    public void Type(string text) => events.Enqueue(() => Focus?.Type(text));

    /// <summary>Letters that may still change until they are typed, as when Korean syllables are put together.</summary>
    public void Compose(string letters) => events.Enqueue(() => Focus?.Compose(letters));

    public void Press(Key key) =>
        events.Enqueue(() =>
        {
            touched = world.Time;
            if (key == Key.Back)
                Focus = null;
            if (Focus == null && !(key == Key.Back && world.Screens.TakeBack()))
                keys.Add(key);
        });

    internal void Dispatch()
    {
        while (events.TryDequeue(out var happened))
        {
            // What the last one has opened stands in its place before the next one touches it.
            world.Arrange();
            world.Root.Try(happened);
        }
    }

    internal void Forget() => keys.Clear();

    /// <summary>The frontmost thing under a point that takes the pointer. Nothing does beside the design, whatever a window shows there.</summary>
    public Node? Under(Vector2 screen) => screen == Vector2.Clamp(screen, default, World.Design) ? world.Root.Hit(screen) : null;

    void Pressed(Vector2 at)
    {
        if (Held)
            Released(at);
        (At, start, Held, Dragging, left, scrolling) = (at, at, true, false, false, null);
        Target = Under(at);
        if (Focus != null && Target != Focus)
            Focus = null;
        Target?.Pressed(at);
    }

    void Moved(Vector2 to)
    {
        var by = to - At;
        At = to;
        if (!Held)
            return;
        if (!Dragging && Vector2.Distance(to, start) > DragStarts)
        {
            Dragging = true;
            // A list takes over from the button on it, and the button isn't meant any more.
            if (Target is not { Keeps: true } && MovesAt(start) is { Moves: true } list)
            {
                scrolling = list;
                Leave();
            }
        }
        if (scrolling != null)
            scrolling.Drag(by);
        else if (Target is { Destroyed: false })
        {
            Target.Dragged(to, by);
            if (Under(to) != Target)
                Leave();
        }
    }

    void Released(Vector2 at)
    {
        Moved(at);
        (Held, Way, touched) = (false, at - start, world.Time);
        scrolling?.LetGo();
        var node = Target;
        if (node is { Destroyed: false, Showing: true } && !left && Under(at) == node)
            node.Tapped();
        else
            Leave();
        Target = null;
    }

    void Leave()
    {
        if (!left && Target is { Destroyed: false })
            Target.Left();
        left = true;
    }

    IDragged? MovesAt(Vector2 at)
    {
        for (var node = Under(at); node != null; node = node.Parent)
            if (node is IDragged moved)
                return moved;
        return null;
    }
}
