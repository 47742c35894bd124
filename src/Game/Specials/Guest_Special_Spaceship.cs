using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>Hovers over the heads and lights a beam for whoever gets off or on.</summary>
public sealed class Guest_Special_Spaceship : Node
{
    const float Speed = 2 * Room.Step,
        Height = 430,
        ToHatch = 120;

    readonly Sprite UFO_Beam = new("beam/saucer", 290, (Height - ToHatch) / .93f) { Position = new(0, ToHatch), Pivot = new(.5f, 0) };

    /// <summary>He is seen in the dome while he is aboard.</summary>
    public readonly Sprite Pilot = new("head/special/10", 118) { Position = new(0, -42) };

    public Guest_Special_Spaceship()
    {
        (On, Size, Anchor) = (false, new(420, 330), default);
        foreach (var part in new[] { UFO_Beam, new Sprite("saucer/seat", 420, 330), Pilot, new Sprite("saucer/hull", 420, 330) })
            Add(part);
    }

    public Vector2 Hatch => Position + new Vector2(0, ToHatch);

    /// <summary>Also from its way home.</summary>
    public Tween Come(Room room, Vector2 floor)
    {
        if (!On)
        {
            room.Signs.Add(this);
            (On, Position, Turn, UFO_Beam.Alpha) = (true, new(1000, -200), -4, 0);
            this.TurnTo(4, .9f, Ease.InOutSine).Loop(-1, back: true);
        }
        return this.WalkPath([new(680, 260), floor - new Vector2(0, Height)], Speed).Then(() => UFO_Beam.FadeTo(1, .25f));
    }

    public Tween Return_UFO()
    {
        UFO_Beam.FadeTo(0, .25f);
        return this.WalkPath([new(160, 240), new(-300, -200)], Speed).Then(() => On = false);
    }
}
