namespace Mewbay.Engine;

/// <summary>A node of which there is one at a time. The first stands in `instance`; a later duplicate destroys itself.</summary>
public abstract class Manager<T> : Node
    where T : Manager<T>
{
    [ThreadStatic]
    static T? slot;

    /// <summary>The one of the current world; none while there is none, also after the one that was there is gone.</summary>
    public static T instance => slot is { Destroyed: false } && slot.World == World.Current ? slot : null!;

    protected Manager()
    {
        if (instance != null)
            Destroy();
        else
            slot = (T)this;
    }
}
