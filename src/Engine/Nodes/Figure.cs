using System.Numerics;

namespace Mewbay.Engine;

/// <summary>A character in one of its looks, doing one of its movements. It stands on its position.</summary>
public class Figure : Node, ITicks
{
    public string Look;

    /// <summary>Looks to the left.</summary>
    public bool Mirrored;

    /// <summary>0 freezes the pose.</summary>
    public float Speed = 1;
    const string AtRest = "Idle";
    string clip = AtRest;
    readonly double breath;
    double clock;

    public Figure(string look = "")
    {
        Look = look;
        Size = new(150, 200);
        Pivot = new(.5f, 1);
        clock = breath = Breath;
    }

    /// <summary>Nobody breathes in step with the neighbour.</summary>
    protected virtual float Breath => World.Chance.Range(0f, 10f);

    /// <summary>The movement; a new one starts from its beginning. Who comes to rest goes on breathing and blinking in his own time.</summary>
    public string Clip
    {
        get => clip;
        set
        {
            if (clip != value)
                (clip, clock) = (value, value == AtRest ? breath : 0);
        }
    }

    public void Restart() => clock = 0;

    public virtual void Tick() => clock += World.Step * Speed;

    /// <summary>It is touched where it is seen, whatever it is doing.</summary>
    protected override float Away(Vector2 p)
    {
        var feet = p - new Vector2(Box.X / 2, Box.Y);
        return World.Platform.Bodies.Away(Look, clip, (float)clock, Mirrored ? feet with { X = -feet.X } : feet);
    }

    protected override void Paint(DrawList list, in Matrix3x2 at, Rgba tint, Area window)
    {
        if (Look == "")
            return;
        var feet = Matrix3x2.CreateScale(Mirrored ? -1 : 1, 1) * Matrix3x2.CreateTranslation(Box.X / 2, Box.Y) * at;
        list.Add(new(DrawKind.Figure, Look, Box, feet, tint, window) { Clip = clip, Time = (float)clock });
    }
}
