namespace Mewbay.Engine;

/// <summary>The properties that a tween can hold. Each has one tween at a time: the one that started last.</summary>
public enum Channel
{
    Place,
    Scale,
    Turn,
    Alpha,
    Value,
}

/// <summary>A change over time. Switching its node off doesn't stop it, destroying it does; stopped, it leaves the value where it is and tells
/// nobody.</summary>
public sealed class Tween
{
    readonly Node owner;
    readonly Func<Action<float>> begin;
    readonly float length;
    readonly Func<float, float> ease;
    Action<float>? apply;
    Action? then;
    double clock;
    int rounds = 1;
    bool swings;

    internal Channel Channel { get; }
    public bool Done { get; private set; }

    /// <summary>`begin` is asked when the tween starts to move, after its delay, and gives what sets the value for 0 to 1.</summary>
    internal Tween(Node owner, Channel channel, float seconds, Func<float, float>? ease, Func<Action<float>> begin)
    {
        (this.owner, Channel, length, this.ease, this.begin) = (owner, channel, Math.Max(0, seconds), ease ?? Ease.Linear, begin);
        owner.World.Tweens.Add(this);
    }

    public Tween After(float seconds)
    {
        clock = -seconds;
        return this;
    }

    /// <summary>Called when the tween has come to its end by itself.</summary>
    public Tween Then(Action action)
    {
        then += action;
        return this;
    }

    /// <summary>Repeats the tween, -1 for ever; `back` lets every second round run backwards.</summary>
    public Tween Loop(int times = -1, bool back = false)
    {
        (rounds, swings) = (times, back);
        return this;
    }

    public void Stop() => Done = true;

    internal bool Moves(Node node, Channel? channel) => !Done && owner == node && (channel == null || channel == Channel);

    internal bool Pass()
    {
        if (Done || owner.Destroyed)
            return !(Done = true);
        clock += World.Step;
        if (clock < -1e-9)
            return true;
        if (apply == null)
        {
            foreach (var other in owner.World.Tweens.Items)
                if (other != this && other.apply != null && other.Moves(owner, Channel) && Channel != Channel.Value)
                    other.Stop();
            apply = begin();
        }
        double at = length == 0 ? 1 : clock / length;
        bool over = rounds >= 0 && at >= rounds - 1e-6;
        if (over)
            at = rounds;
        double round = Math.Floor(at),
            part = at - round;
        if (over)
            (round, part) = (round - 1, 1);
        if (swings && (long)round % 2 == 1)
            part = 1 - part;
        float value = ease((float)part);
        try
        {
            apply(value);
        }
        catch (Exception e) when (owner.Report("tween", e)) { }
        if (!over)
            return true;
        Done = true;
        if (then != null)
            owner.Try(then);
        return false;
    }
}
