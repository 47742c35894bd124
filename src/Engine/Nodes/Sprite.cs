using System.Numerics;

namespace Mewbay.Engine;

/// <summary>A picture by name, drawn to fill the box. "white" is a plain white area.</summary>
public class Sprite : Node
{
    public string Picture
    {
        get;
        set
        {
            if (field != value)
                (before, field) = (field, value);
        }
    } = "";
    public Blend Blend;

    string before = "";

    /// <summary>The share of the picture that shows, from the left: a gauge.</summary>
    public float Fill = 1;

    public Sprite() { }

    public Sprite(string picture, float width, float height) => (Picture, Size) = (picture, new(width, height));

    public Sprite(string picture, float size)
        : this(picture, size, size) { }

    protected override void Paint(DrawList list, in Matrix3x2 at, Rgba tint, Area window)
    {
        if (Picture == "" || Fill <= 0)
            return;
        list.Add(
            new(DrawKind.Sprite, Picture, Box, at, tint, window)
            {
                Part = new(0, 0, Math.Min(1, Fill), 1),
                Blend = Blend,
                Before = before,
            }
        );
    }
}
