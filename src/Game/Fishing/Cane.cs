using System.Numerics;

namespace Mewbay.Game;

/// <summary>A rod in somebody's paws: the art draws it there, and the line hangs from its end.</summary>
public static class Cane
{
    /// <summary>Where it is held, seen from his seat.</summary>
    public static readonly Vector2 Paws = new(16, -40);

    /// <summary>From the paws to the tip, while nothing bites and while something pulls.</summary>
    public static readonly Outline Rest = new("M0,0 C48,-42 108,-94 158,-146"),
        Bowed = new("M0,0 C58,-62 132,-118 186,-74");
}
