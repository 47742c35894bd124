using Mewbay.Engine;

namespace Mewbay.Game;

/// Where a table keeps the seconds that are left.
public delegate ref double Seconds();

/// Runs down while the game is played; the table that keeps its seconds shortens them after time away.
public sealed class SavedTimer(Seconds left, Action save)
{
    /// Called when the time is up, also when that was while nobody played.
    public Action Ended { get; init; } = () => { };

    public bool Runs => left() > 0;
    public double Left => Math.Max(0, left());

    public void Begin(double seconds)
    {
        left() = seconds;
        save();
    }

    /// An ad, or somebody's help.
    public void Shorten(double by)
    {
        Sooner(ref left(), by);
        save();
    }

    /// Called in every tick.
    public void Pass()
    {
        ref double seconds = ref left();
        if (seconds <= 0 || (seconds -= World.Step) > 0)
            return;
        seconds = 0;
        save();
        Ended();
    }

    /// What runs out this way keeps a moment, so that its owner sees the end.
    public static void Sooner(ref double seconds, double by)
    {
        if (seconds > 0)
            seconds = Math.Max(.1, seconds - by);
    }
}
