/*
 * Runs nested enumerators as one sequence on a stack, the innermost on top. Go advances it until
 * something must be waited for, Await notes that as a wake time or a condition, and Pass checks it
 * and calls Go again. Pass returns false once the sequence is over.
 */
using System.Collections;

namespace Mewbay.Engine;

/// <summary>A running sequence of timed steps. It ends when its owner is switched off or destroyed, and isn't taken up again.</summary>
public sealed class Steps
{
    readonly Node owner;
    /// <summary>
    /// The owner's Epoch at the start; when it differs later, Pass ends the sequence.
    /// </summary>
    readonly int epoch;
    readonly Stack<IEnumerator> running = new();
    double wake;
    Func<bool>? condition;

    public bool Done { get; private set; }
    internal bool WaitsForRealTime { get; private set; }

    internal Steps(Node owner, IEnumerator steps)
    {
        (this.owner, epoch) = (owner, owner.Epoch);
        running.Push(steps);
        // The first steps run inside the constructor, up to the first wait.
        Go();
    }

    /// <summary>Ends the sequence; the rest of it doesn't run.</summary>
    public void Stop() => Done = true;

    internal bool Pass()
    {
        if (Done || owner.Destroyed || owner.Epoch != epoch)
            return !(Done = true);
        // A condition takes precedence over the clock; the small tolerance absorbs rounding in the
        // summed time.
        if (condition != null ? !condition() : wake > (WaitsForRealTime ? owner.World.RealTime : owner.World.Time) + 1e-9)
            return true;
        Go();
        return !Done;
    }

    void Go()
    {
        (condition, WaitsForRealTime, wake) = (null, false, 0);
        while (running.TryPeek(out var steps))
        {
            bool more = false;
            try
            {
                // When Report accepts the exception, `more` stays false: only this enumerator is
                // dropped, and the one that yielded it carries on.
                more = steps.MoveNext();
            }
            catch (Exception e) when (owner.Report("steps", e)) { }
            // The step itself may have called Stop, so nothing further may be started.
            if (Done)
                return;
            if (!more)
            {
                running.Pop();
                continue;
            }
            // An inner sequence starts at once, without waiting for the next Pass.
            if (steps.Current is IEnumerator inner)
                running.Push(inner);
            else
            {
                Await(steps.Current);
                return;
            }
        }
        Done = true;
    }

    void Await(object? what)
    {
        switch (what)
        {
            case Wait { What: Wait.Kind.Seconds } wait:
                wake = owner.World.Time + wait.Length;
                break;
            case Wait { What: Wait.Kind.RealSeconds } wait:
                (wake, WaitsForRealTime) = (owner.World.RealTime + wait.Length, true);
                break;
            case Wait wait:
                condition = wait.Condition;
                break;
            case Tween tween:
                condition = () => tween.Done;
                break;
            case Steps steps:
                condition = () => steps.Done;
                break;
            // Wake stays 0 and there is no condition, so the next Pass goes on.
            case null:
                break;
            default:
                throw new ArgumentException($"a step can't wait for {what.GetType().Name}");
        }
    }
}
