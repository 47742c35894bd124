using System.Collections;

namespace Mewbay.Engine;

// What a node does over time.
public partial class Node
{
    /// <summary>Starts a sequence of timed steps: it runs at once up to its first wait. What must outlive this node is started on a
    /// manager.</summary>
    public Steps Run(IEnumerator steps)
    {
        var run = new Steps(this, steps);
        if (!run.Done)
            World.Steps.Add(run);
        return run;
    }

    public void After(double seconds, Action action) => World.Calls.Add(new(this, action, World.Time + seconds));

    /// <summary>Takes back all pending calls of this action.</summary>
    public void Cancel(Action action)
    {
        foreach (var call in World.Calls.Items)
            if (call.Is(this, action))
                call.Cancel();
    }
}
