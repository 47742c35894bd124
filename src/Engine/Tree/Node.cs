using System.Numerics;

namespace Mewbay.Engine;

/// <summary>A node that does something in every tick while it is showing.</summary>
public interface ITicks
{
    void Tick();
}

/// <summary>A thing in the tree: a place in its parent, and perhaps a picture, a touch and a life.
/// All lengths are pixels of the 1080 x 1920 design, y grows downwards. Making a node creates it at once;
/// Start follows before its first tick, when it shows for the first time.</summary>
public partial class Node
{
    public readonly World World = World.Current;
    public string Name = "";
    readonly List<Node> children = [];
    bool on = true,
        unsorted,
        entered;
    float order;
    Vector2 size;

    public Node? Parent { get; private set; }
    public IReadOnlyList<Node> Children => children;
    public bool Destroyed { get; private set; }
    internal bool Started { get; private set; }

    /// <summary>Counts how often the node was switched off: steps from before end.</summary>
    internal int Epoch { get; private set; }

    /// <summary>The node's own switch.</summary>
    public bool On
    {
        get => on;
        set
        {
            if (on == value)
                return;
            on = value;
            Refresh();
            Rearrange(Parent);
        }
    }

    /// <summary>On, and every parent on, and part of the world.</summary>
    public bool Showing { get; private set; }

    /// <summary>Children are drawn from the smallest order to the largest, equals in order of joining.</summary>
    public float Order
    {
        get => order;
        set
        {
            if (order == value)
                return;
            order = value;
            if (Parent != null)
                Parent.unsorted = true;
        }
    }

    /// <summary>Adds children in the order in which they are drawn.</summary>
    public IEnumerable<Node> Kids
    {
        init
        {
            foreach (var kid in value)
                Add(kid);
        }
    }

    public T Add<T>(T child)
        where T : Node
    {
        if (child.Destroyed)
            return child;
        child.Parent?.Release(child);
        child.Parent = this;
        children.Add(child);
        unsorted = true;
        child.Refresh();
        Rearrange(this);
        return child;
    }

    /// <summary>Moves the node to another parent; its place on the screen stays.</summary>
    public void MoveInto(Node parent)
    {
        var at = ToScreen(Pivot * Box);
        parent.Add(this);
        Position = parent.FromScreen(at) - Anchor * parent.Box;
    }

    public void ToFront() => Parent?.Reorder(this, Parent.children.Count - 1);

    public void ToBack() => Parent?.Reorder(this, 0);

    void Reorder(Node child, int place)
    {
        children.Remove(child);
        children.Insert(place, child);
        unsorted = true;
        Rearrange(this);
    }

    public void Clear()
    {
        foreach (var child in children.ToArray())
            child.Destroy();
    }

    /// <summary>Ends the node and all below it, their steps, calls and tweens, without a word to anyone but Ended.</summary>
    public void Destroy()
    {
        if (Destroyed)
            return;
        Destroyed = true;
        Parent?.Release(this);
        foreach (var child in children.ToArray())
            child.Destroy();
        Showing = false;
        Epoch++;
        Try(Ended);
    }

    void Release(Node child)
    {
        children.Remove(child);
        child.Parent = null;
        Rearrange(this);
    }

    /// <summary>Makes a node without a parent part of the world.</summary>
    internal void Attach()
    {
        entered = true;
        Refresh();
    }

    void Refresh()
    {
        bool showing = on && !Destroyed && (Parent?.Showing ?? entered);
        if (showing == Showing)
            return;
        Showing = showing;
        if (!showing)
            Epoch++;
        else if (!Started)
            World.Enter(this);
        Try(ShowingChanged);
        for (int i = 0; i < children.Count; i++)
            children[i].Refresh();
    }

    internal void Begin()
    {
        Started = true;
        Try(Start);
    }

    /// <summary>Before the first tick, once.</summary>
    protected virtual void Start() { }

    /// <summary>Whenever Showing has changed.</summary>
    protected virtual void ShowingChanged() { }

    /// <summary>When the node is destroyed.</summary>
    protected virtual void Ended() { }

    /// <summary>A fault in one node is written down and stops nothing else; false where faults shall be thrown.</summary>
    internal bool Report(string doing, Exception fault)
    {
        if (World.Platform.Log.Throws)
            return false;
        World.Platform.Log.Fault($"{this}: {doing}", fault);
        return true;
    }

    /// <summary>Does something that mustn't stop what comes after it.</summary>
    protected internal void Try(Action action)
    {
        try
        {
            action();
        }
        catch (Exception e) when (Report(action.Method.Name, e)) { }
    }

    public IEnumerable<T> Below<T>()
    {
        foreach (var child in children)
        {
            if (child is T found)
                yield return found;
            foreach (var deeper in child.Below<T>())
                yield return deeper;
        }
    }

    public bool Within(Node above) => Parent == above || Parent?.Within(above) == true;

    public int Depth => Parent == null ? 0 : Parent.Depth + 1;

    static void Rearrange(Node? node) => (node as Stack)?.Changed();

    public override string ToString() => Name == "" ? GetType().Name : $"{GetType().Name} {Name}";
}
