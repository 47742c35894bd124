using System.Numerics;

namespace Mewbay.Engine;

/// Something to tap. It answers when the pointer is let go on it.
public class Button : Node
{
    public Action? Tap;

    /// Called as soon as the pointer goes down, before Tap.
    public Action? Press;

    /// The button is a circle, and its corners belong to what lies behind.
    public bool Round;
    bool enabled = true;

    public Button()
    {
        Solid = true;
        Reach = 8;
    }

    public bool Down { get; private set; }

    /// Off, the button takes the pointer but doesn't answer.
    public bool Enabled
    {
        get => enabled;
        set
        {
            enabled = value;
            Look(Down = false);
        }
    }

    protected override float Away(Vector2 p) => Round ? MathF.Max(0, Vector2.Distance(p, Box / 2) - Box.X / 2) : base.Away(p);

    /// Shows whether the button is held down; how, is its own affair.
    protected virtual void Look(bool down) { }

    protected internal override void Pressed(Vector2 screen)
    {
        if (!Enabled)
            return;
        Look(Down = true);
        Press?.Invoke();
    }

    protected internal override void Tapped()
    {
        if (!Enabled)
            return;
        Look(Down = false);
        Tap?.Invoke();
    }

    protected internal override void Left() => Look(Down = false);
}
