using System.Numerics;

namespace Mewbay.Engine;

/// <summary>Something to tap. It answers when the pointer is let go on it.</summary>
public class Button : Node
{
    public Action? Tap;

    /// <summary>Called as soon as the pointer goes down, before Tap.</summary>
    public Action? Press;

    /// <summary>The button is a circle, and its corners belong to what lies behind.</summary>
    public bool Round;
    bool enabled = true;

    public Button()
    {
        Solid = true;
        Reach = 8;
    }

    public bool Down { get; private set; }

    /// <summary>Off, the button takes the pointer but doesn't answer.</summary>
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

    /// <summary>Shows whether the button is held down; how, is its own affair.</summary>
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
