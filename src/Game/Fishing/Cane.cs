using System.Numerics;

namespace Mewbay.Game;

/// A rod in somebody's paws: the art draws it there, and the line hangs from its end.
public static class Cane
{
    /// Where it is held, seen from his seat.
    public static readonly Vector2 Paws = new(16, -40);

    /// From the paws to the tip, while nothing bites and while something pulls.
    public static readonly Outline Rest = new("M0,0 C48,-42 108,-94 158,-146"),
        Bowed = new("M0,0 C58,-62 132,-118 186,-74");
}
