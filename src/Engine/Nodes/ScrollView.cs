using System.Numerics;

namespace Mewbay.Engine;

/// <summary>A window onto content that is longer than it. Dragged or turned with the wheel, it runs on for a while and springs back at its
/// ends.</summary>
public class ScrollView : Node, IDragged, ITicks
{
    public readonly Node Content;
    public bool Sideways;

    /// <summary>Off, the content stays where it is.</summary>
    public bool Scrolls = true;

    /// <summary>Pixels a second.</summary>
    public float Velocity;
    bool held;

    public ScrollView(Node content)
    {
        Clips = Solid = true;
        Content = Add(content);
        content.Anchor = content.Pivot = default;
    }

    /// <summary>How far the content has moved on, 0 to `Longest`.</summary>
    public float Offset
    {
        get => -(Sideways ? Content.X : Content.Y);
        set
        {
            if (Sideways)
                Content.X = -value;
            else
                Content.Y = -value;
        }
    }

    public float Longest => Math.Max(0, Sideways ? Content.Size.X - Box.X : Content.Size.Y - Box.Y);

    /// <summary>Makes the view no larger than its content, and tells its size.</summary>
    public Vector2 Fit()
    {
        World.Arrange();
        return Size = Longest > 0 ? Size : Content.Size;
    }

    /// <summary>Begins at an offset, as far as the content reaches.</summary>
    public void From(float offset)
    {
        World.Arrange();
        Offset = Math.Clamp(offset, 0, Longest);
    }

    /// <summary>Brings a child of the content into the middle of the view.</summary>
    public void Reveal(Node child, float seconds = .3f)
    {
        World.Arrange();
        var middle = Content.FromScreen(child.Middle) - Box / 2;
        float from = Offset,
            to = Math.Clamp(Sideways ? middle.X : middle.Y, 0, Longest);
        Velocity = 0;
        this.StopTweens(Channel.Value);
        this.Over(seconds, t => Offset = from + (to - from) * t, Ease.OutCubic);
    }

    bool IDragged.Moves => Scrolls && Longest > 0;

    void IDragged.Drag(Vector2 by)
    {
        float d = Sideways ? -by.X : -by.Y;
        // Beyond its ends the content follows reluctantly.
        if ((Offset < 0 && d < 0) || (Offset > Longest && d > 0))
            d *= .35f;
        held = true;
        Offset += d;
        Velocity = Velocity * .4f + d / (float)World.Step * .6f;
    }

    void IDragged.Wheel(float notches)
    {
        if (Scrolls)
            Velocity -= notches * 1400;
    }

    void IDragged.LetGo() => held = false;

    public void Tick()
    {
        float offset = Offset,
            end = Math.Clamp(offset, 0, Longest);
        // Who holds it still doesn't throw it.
        if (held)
            Velocity *= .8f;
        if (held || (Velocity == 0 && offset == end))
            return;
        offset += Velocity * (float)World.Step;
        Velocity *= offset >= 0 && offset <= Longest ? .95f : .8f;
        if (Math.Abs(Velocity) < 6)
            Velocity = 0;
        end = Math.Clamp(offset, 0, Longest);
        Offset = Math.Abs(end - offset) < .5f ? end : offset + (end - offset) * .22f;
    }
}
