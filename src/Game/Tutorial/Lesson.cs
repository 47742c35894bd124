using System.Collections;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>What shall be touched next, and the key of a hint about it; nothing while there is only to wait.</summary>
public readonly record struct Step(Node? Thing, string Hint = "")
{
    /// <summary>It isn't to be tapped but dragged to the left.</summary>
    public bool Slides { get; init; }

    public static implicit operator Step(Node? thing) => new(thing);
}

/// <summary>A lesson: first somebody speaks, with the lines that the table has from `Id` on, then the light leads to the goal. The goal is a fact
/// that tables and rooms hold. So it doesn't matter how the player got there, what he closed on the way, or when he left the game.</summary>
public sealed record Lesson(int Id)
{
    /// <summary>Lessons of a course follow each other without a break.</summary>
    public int Course => Id / 10_000;

    /// <summary>It is about a room that the player has opened, and is given there.</summary>
    public bool Local => Course is >= 3 and <= 6;

    /// <summary>Its time has come. Without this it follows the lesson before it.</summary>
    public Func<bool>? Begins { get; init; }

    /// <summary>Sets the scene for what is said.</summary>
    public Func<IEnumerator>? Before { get; init; }

    /// <summary>What is lit while somebody speaks.</summary>
    public Func<Node>? Shows { get; init; }

    /// <summary>What the player has to do; nothing where there is only to listen.</summary>
    public Func<Step>? Next { get; init; }
    public Func<bool> Goal { get; init; } = () => true;

    /// <summary>What happens when the goal is reached, before the lesson counts as done.</summary>
    public Func<IEnumerator>? After { get; init; }

    /// <summary>What is told to the statistics when the player shall act, and when it is done.</summary>
    public string Asked { get; init; } = "";
    public string Event { get; init; } = "";
}
