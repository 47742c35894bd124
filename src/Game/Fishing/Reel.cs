using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// The big reel, for the player to turn. Its handle follows his finger, and the fuller the gauge, the harder the fish pulls.
public sealed class Reel : Node, ITicks
{
    /// Beside the float, which has to be seen.
    public static readonly Vector2 Axle = new(350, 1620);

    /// In a second: how much the gauge loses, and how far the handle turns while nothing pulls.
    const float Drains = .04f,
        Quickest = 1300;
    const float Round = 360;

    readonly Sprite handle = new("reel/handle", 410),
        paw = new("icon/hand", 110) { Pivot = default };
    readonly Skin gauge = new("ring-0", 500, 500);
    readonly Node reel = new() { Size = new(500) };

    readonly float chargeFill;
    float angle,
        turned;

    /// How much of the line is in, 0 to 1.
    public float curFill { get; private set; }

    public bool Landed => curFill >= 1;

    /// Rare fish take more turns.
    public Reel(Data_Fishes fish)
    {
        (Grow, Solid, Keeps) = (new(1), true, true);
        chargeFill = 1f / (4 + fish.Fishing_Fish_Sprite_Num / 5);
        Add(reel).At(Axle.X, Axle.Y);
        reel.Add(gauge);
        reel.Add(new Sprite("reel/disc", 410));
        reel.Add(handle);
        reel.Add(paw);
        reel.Scale = new(.2f);
        reel.ScaleTo(1, .3f, Ease.OutBack);
    }

    public void Tick()
    {
        if (World.Input.Held)
            Follow(World.Input.At - reel.Middle);
        curFill = Landed ? 1 : Math.Max(0, curFill - Drains * (float)World.Step);
        gauge.Look = "ring-" + (int)(curFill * Skin.RingSteps);
        Point();
    }

    void Follow(Vector2 finger)
    {
        float way = MathF.IEEERemainder(MathF.Atan2(finger.Y, finger.X) * 180 / MathF.PI - angle, Round),
            most = Quickest * (1 - .5f * curFill) * (float)World.Step;
        way = Math.Clamp(way, -most, most);
        angle += way;
        handle.Turn = angle;
        curFill += Math.Abs(way) / Round * chargeFill;
        if ((turned += Math.Abs(way)) < Round / 2)
            return;
        turned -= Round / 2;
        Shake();
    }

    void Shake()
    {
        (curFill < .4f ? Sfx.Fishing_Reel_Soft : Sfx.Fishing_Reel_Hard).Play(curFill * .5f);
        reel.Shake(4 + 14 * curFill, .2f);
    }

    /// A paw shows the way round until the player has taken the handle.
    void Point()
    {
        paw.Alpha = World.Input.Held || World.Input.Rests < 1 ? 0 : 1;
        float t = (float)World.Time * 4;
        paw.Position = 170 * new Vector2(MathF.Cos(t), MathF.Sin(t));
    }
}
