namespace Mewbay.Engine;

/// <summary>The scenes by name. One is open at a time; what is kept outlives them.</summary>
public sealed class Scenes(World world)
{
    readonly Dictionary<string, Func<Node>> makers = [];
    readonly Node kept = world.Root.Add(new Node { Name = "Kept", Grow = new(1) });
    Node? scene;
    string? next;

    public string Name { get; private set; } = "";

    public void Register(string name, Func<Node> make) => makers[name] = make;

    /// <summary>Makes a node outlive the change of scenes.</summary>
    public T Keep<T>(T node)
        where T : Node => kept.Add(node);

    /// <summary>Opens a scene at the end of the tick.</summary>
    public void Open(string name) => next = name;

    internal void Close()
    {
        scene?.Destroy();
        world.Screens.Clear();
    }

    internal void Change()
    {
        if (next is not { } name)
            return;
        next = null;
        Close();
        Name = name;
        scene = world.Root.Add(makers[name]());
        scene.Order = 1;
    }
}
