using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>A rod in somebody's paws: the art draws it there, and the line hangs from its end.</summary>
public static class Cane
{
    /// <summary>Where it is held, seen from his seat.</summary>
    public static readonly Vector2 Paws = new(16, -40);

    /// <summary>From the paws to the tip, while nothing bites and while something pulls.</summary>
    public static readonly Outline Rest = new("M0,0 C48,-42 108,-94 158,-146"),
        Bowed = new("M0,0 C58,-62 132,-118 186,-74");

    /// <summary>The end of a rod that is turned by so many degrees, seen from the seat.</summary>
    public static Vector2 Tip(Outline bend, float turn) => Paws + Vector2.Transform(bend.Points[^1], Matrix3x2.CreateRotation(turn * MathF.PI / 180));

    public static Sprite Line(float thick) => new("white", 1, thick) { Anchor = default, Pivot = new(0, .5f), Tint = Rgba.Hex("#FFF7E8C0") };

    /// <summary>Draws a line tight.</summary>
    public static void Span(this Sprite line, Vector2 from, Vector2 to)
    {
        var way = to - from;
        (line.Position, line.Size, line.Turn) = (from, new(way.Length(), line.Size.Y), MathF.Atan2(way.Y, way.X) * 180 / MathF.PI);
    }
}
