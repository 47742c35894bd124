using System.Numerics;

namespace Mewbay.Engine;

/// <summary>Shows the part of its children that lies around its position. Moving the camera is moving this node. Over what is wider than
/// the screen the finger drags it along, and it glides on for a while.</summary>
public class Camera : Node, IDragged, ITicks
{
    static readonly Rgba Dusk = Rgba.Hex("#35284880");
    public float Zoom = 1;

    /// <summary>The way along which it can be dragged.</summary>
    float from,
        to;

    /// <summary>Pixels a second.</summary>
    float velocity;
    bool held;

    public Camera() => (Size, Spreads) = (World.Design, true);

    protected override Matrix3x2 Local =>
        Matrix3x2.CreateTranslation(-Position) * Matrix3x2.CreateScale(Zoom) * Matrix3x2.CreateTranslation(World.Design / 2);

    /// <summary>What a wide window shows beside the design lies in the dusk: there is nothing to do there.</summary>
    protected override void PaintOver(DrawList list, in Matrix3x2 at, Rgba tint, Area window)
    {
        foreach (var side in new[] { window with { Right = 0 }, window with { Left = World.Design.X } })
            list.Add(
                new(DrawKind.Sprite, "white", new(window.Width, window.Height), Matrix3x2.CreateTranslation(window.Left, window.Top), Dusk, side)
            );
    }

    /// <summary>What lies between these places can be seen by dragging.</summary>
    public void Hold(float from, float to) => (this.from, this.to, velocity) = (from, to, 0);

    public bool Moves => to > from;

    void IDragged.Drag(Vector2 by)
    {
        this.StopTweens(Channel.Place);
        held = true;
        Along(-by.X / Zoom);
        velocity = velocity * .4f - by.X / Zoom / (float)World.Step * .6f;
    }

    void IDragged.Wheel(float notches) => velocity -= Moves ? notches * 1400 : 0;

    void IDragged.LetGo() => held = false;

    void Along(float by) => X = Math.Clamp(X + by, from, to);

    public void Tick()
    {
        // Who holds it still doesn't throw it.
        if (held)
            velocity *= .8f;
        if (held || velocity == 0)
            return;
        Along(velocity * (float)World.Step);
        velocity = X <= from || X >= to || Math.Abs(velocity) < 6 ? 0 : velocity * .95f;
    }
}
