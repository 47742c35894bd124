namespace Mewbay.Game;

/// <summary>Something that comes up by itself: when it is due, and how it opens.</summary>
public sealed record Surprise(Func<bool> Due, Action Open)
{
    /// <summary>It greets a later day, and comes at its start without waiting for its turn.</summary>
    public bool Greets { get; init; }

    /// <summary>It belongs to the room on screen, and doesn't wait for guests next door.</summary>
    public Func<bool> Here { get; init; } = () => false;
}
