using System.Numerics;

namespace Mewbay.Engine;

public enum DrawKind
{
    Sprite,
    Text,
    Figure,
}

public enum Blend
{
    Normal,
    Add,
    Multiply,
}

/// <summary>An upright rectangle in design pixels.</summary>
public readonly record struct Area(float Left, float Top, float Right, float Bottom)
{
    public static readonly Area Whole = new(0, 0, 1, 1);
    public float Width => Right - Left;
    public float Height => Bottom - Top;
    public bool Empty => Right <= Left || Bottom <= Top;

    public bool Has(Vector2 p) => p.X >= Left && p.X < Right && p.Y >= Top && p.Y < Bottom;

    public Area Cut(Area o) => new(Math.Max(Left, o.Left), Math.Max(Top, o.Top), Math.Min(Right, o.Right), Math.Min(Bottom, o.Bottom));
}

/// <summary>One thing to draw in a frame. The window and the picture without a window read the same list.
/// Sprite: `Name` fills the box `Size`; `Part` is the fraction of the picture that shows (gauges). `Before` stands in until it is drawn.
/// Text: `Name` is the rich text, set in the box `Size` in the given `Style`; `Letters` limits how many show (typed text), -1 for all.
/// Figure: `Name` is a character's look, `Clip` its movement at the moment `Time` (seconds); the origin lies between its feet.</summary>
public readonly record struct DrawItem(DrawKind Kind, string Name, Vector2 Size, Matrix3x2 At, Rgba Tint, Area Window)
{
    public Area Part { get; init; } = Area.Whole;
    public string Before { get; init; } = "";
    public Blend Blend { get; init; }
    public TextStyle? Style { get; init; }
    public int Letters { get; init; } = -1;
    public string Clip { get; init; } = "";
    public float Time { get; init; }
}
