using System.Collections;
using Mewbay.Engine;

namespace Mewbay.Game;

/// What shall be touched next, and the key of a hint about it; nothing while there is only to wait.
public readonly record struct Step(Node? Thing, string Hint = "")
{
    /// It isn't to be tapped but dragged to the left.
    public bool Slides { get; init; }

    public static implicit operator Step(Node? thing) => new(thing);
}

/// A lesson: first somebody speaks, with the lines that the table has from `Id` on, then the light leads to the goal. The goal is a fact
/// that tables and rooms hold. So it doesn't matter how the player got there, what he closed on the way, or when he left the game.
public sealed record Lesson(int Id)
{
    /// Its time has come. Without this it follows the lesson before it.
    public Func<bool>? Begins { get; init; }

    /// Sets the scene for what is said.
    public Func<IEnumerator>? Before { get; init; }

    /// What is lit while somebody speaks.
    public Func<Node>? Shows { get; init; }

    /// What the player has to do; nothing where there is only to listen.
    public Func<Step>? Next { get; init; }
    public Func<bool> Goal { get; init; } = () => true;

    /// What happens when the goal is reached, before the lesson counts as done.
    public Func<IEnumerator>? After { get; init; }

    /// What is told to the statistics when the player shall act, and when it is done.
    public string Asked { get; init; } = "";
    public string Event { get; init; } = "";
}
