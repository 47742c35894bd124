namespace Mewbay.Engine;

/// What a step sequence may yield to wait for something. Also: null for the next tick, a Tween or Steps for their end,
/// and another sequence to run it through.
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

    /// Holds only the duration, so one object may serve many sequences.
    public static Wait Seconds(double seconds) => new(Kind.Seconds, seconds);

    /// Goes on while the game stands still.
    public static Wait RealSeconds(double seconds) => new(Kind.RealSeconds, seconds);

    public static Wait Until(Func<bool> condition) => new(Kind.Condition, 0, condition);
}
