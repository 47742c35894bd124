using System.Numerics;

namespace Mewbay.Engine;

/// <summary>A value between two ends, set by dragging. `Knob` stands where the value is.</summary>
public class Slider : Node
{
    public float From,
        To = 1;
    public bool Whole;
    public Action<float>? Moved;
    float value;

    /// <summary>It hangs over the ends, and can be gripped there too.</summary>
    public Node? Knob
    {
        get;
        init
        {
            field = value;
            value?.SpeaksFor = this;
        }
    }

    public Slider() => Solid = Keeps = true;

    public float Value
    {
        get => value;
        set
        {
            value = Math.Clamp(Whole ? MathF.Round(value) : value, From, Math.Max(From, To));
            bool moved = value != this.value;
            this.value = value;
            if (Knob != null)
                (Knob.Anchor, Knob.Position) = (new(Share, .5f), default);
            if (moved)
                Moved?.Invoke(value);
        }
    }

    /// <summary>Where the value stands between its ends, 0 to 1.</summary>
    public float Share => To > From ? (value - From) / (To - From) : 0;

    protected internal override void Pressed(Vector2 screen) => Take(screen);

    protected internal override void Dragged(Vector2 screen, Vector2 by) => Take(screen);

    void Take(Vector2 screen) => Value = From + (To - From) * Math.Clamp(FromScreen(screen).X / Math.Max(1, Box.X), 0, 1);
}
