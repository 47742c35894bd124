using System.Numerics;

namespace Mewbay.Engine;

public enum Edge
{
    Left,
    Right,
    Top,
    Bottom,
}

/// A picture by name, drawn to fill the box. "white" is a plain white area.
public class Sprite : Node
{
    public string Picture = "";
    public Blend Blend;

    /// The share of the picture that shows, from `FillFrom` on: a gauge.
    public float Fill = 1;
    public Edge FillFrom = Edge.Left;

    public Sprite() { }

    public Sprite(string picture, float width, float height) => (Picture, Size) = (picture, new(width, height));

    public Sprite(string picture, float size)
        : this(picture, size, size) { }

    protected override void Paint(DrawList list, in Matrix3x2 at, Rgba tint, Area window)
    {
        if (Picture == "" || Fill <= 0)
            return;
        var part =
            Fill >= 1
                ? Area.Whole
                : FillFrom switch
                {
                    Edge.Left => new(0, 0, Fill, 1),
                    Edge.Right => new(1 - Fill, 0, 1, 1),
                    Edge.Top => new(0, 0, 1, Fill),
                    _ => new(0, 1 - Fill, 1, 1),
                };
        list.Add(new(DrawKind.Sprite, Picture, Box, at, tint, window) { Part = part, Blend = Blend });
    }
}
