using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>Where a table keeps the seconds that are left.</summary>
public delegate ref double Seconds();

/// <summary>What calls a player back, by the keys of its texts.</summary>
public sealed record Notice(string Title, string Text);

/// <summary>Something that takes its time, also over a restart. `Clocks` lets it run.</summary>
public sealed class SavedTimer(Seconds left, Action save)
{
    /// <summary>Called when the time is up, also when that was while nobody played.</summary>
    public Action Ended { get; init; } = () => { };

    /// <summary>What there is to say then; none for what nobody waits for.</summary>
    public Notice? Notice { get; init; }

    /// <summary>Its end would bring something.</summary>
    public Func<bool> Awaited { get; init; } = () => true;

    /// <summary>Seconds that stay when it runs out at a stroke, so that its owner sees the end.</summary>
    public double Moment { private get; init; } = .1;

    /// <summary>It stands still while nobody plays.</summary>
    public bool OnlyInPlay { get; init; }

    public bool Runs => left() > 0;
    public double Left => Math.Max(0, left());

    public void Begin(double seconds)
    {
        left() = seconds;
        save();
    }

    /// <summary>Time away, an ad, or somebody's help. What runs out this way keeps a `Moment`; so does what a save holds from beyond it.</summary>
    public void Shorten(double by)
    {
        ref double seconds = ref left();
        if (seconds != 0)
            seconds = seconds > by ? seconds - by : Moment;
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
}
