namespace Mewbay.Engine;

/// <summary>What a step sequence may yield to wait for something. Also: null for the next tick, a Tween or Steps for their end,
/// and another sequence to run it through.</summary>
public sealed class Wait
{
    internal enum Kind
    {
        Seconds,
        RealSeconds,
        Condition,
    }

    internal readonly Kind What;
    internal readonly double Length;
    internal readonly Func<bool>? Condition;

    Wait(Kind what, double length, Func<bool>? condition = null) => (What, Length, Condition) = (what, length, condition);

    /// <summary>Holds only the duration, so one object may serve many sequences.</summary>
    public static Wait Seconds(double seconds) => new(Kind.Seconds, seconds);

    /// <summary>Goes on while the game stands still.</summary>
    public static Wait RealSeconds(double seconds) => new(Kind.RealSeconds, seconds);

    public static Wait Until(Func<bool> condition) => new(Kind.Condition, 0, condition);
}
