using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>Where a table keeps the seconds that are left.</summary>
public delegate ref double Seconds();

/// <summary>Runs down while the game is played; the table that keeps its seconds shortens them after time away.</summary>
public sealed class SavedTimer(Seconds left, Action save)
{
    /// <summary>Called when the time is up, also when that was while nobody played.</summary>
    public Action Ended { get; init; } = () => { };

    public bool Runs => left() > 0;
    public double Left => Math.Max(0, left());

    public void Begin(double seconds)
    {
        left() = seconds;
        save();
    }

    /// <summary>An ad, or somebody's help.</summary>
    public void Shorten(double by)
    {
        Sooner(ref left(), by);
        save();
    }

    /// <summary>Called in every tick.</summary>
    public void Pass()
    {
        ref double seconds = ref left();
        if (seconds <= 0 || (seconds -= World.Step) > 0)
            return;
        seconds = 0;
        save();
        Ended();
    }

    /// <summary>What runs out this way keeps a moment, so that its owner sees the end.</summary>
    public static void Sooner(ref double seconds, double by)
    {
        if (seconds > 0)
            seconds = Math.Max(.1, seconds - by);
    }
}
