using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>The big reel under the player's finger. Its handle follows the finger round.</summary>
public sealed class Crank : Node, ITicks
{
    /// <summary>How far it turns in a second while nothing pulls.</summary>
    const float Quickest = 1300;
    const float Round = 360;

    readonly Sprite handle,
        paw = new("icon/hand", 110) { Pivot = default };
    float angle,
        turned;

    public Crank(float size)
    {
        Size = new(size);
        Add(new Sprite("reel/disc", size));
        handle = Add(new Sprite("reel/handle", size));
        Add(paw);
    }

    /// <summary>Turns after the finger; answers how much of a round that was. `pull`, 0 to 1, makes it heavy.</summary>
    public float Turned(float pull)
    {
        if (!World.Input.Held)
            return 0;
        var finger = World.Input.At - Middle;
        float most = Quickest * (1 - .5f * pull) * (float)World.Step,
            way = Math.Clamp(MathF.IEEERemainder(MathF.Atan2(finger.Y, finger.X) * 180 / MathF.PI - angle, Round), -most, most);
        angle += way;
        handle.Turn = angle;
        if ((turned += Math.Abs(way)) >= Round / 2)
            Shake(pull);
        return Math.Abs(way) / Round;
    }

    void Shake(float pull)
    {
        turned -= Round / 2;
        (pull < .4f ? Sfx.Fishing_Reel_Soft : Sfx.Fishing_Reel_Hard).Play(pull * .5f);
        this.Shake(4 + 14 * pull, .2f);
    }

    /// <summary>A paw shows the way round until the player has taken the handle.</summary>
    public void Tick()
    {
        paw.Alpha = World.Input.Held || World.Input.Rests < 1 ? 0 : 1;
        float t = (float)World.Time * 4;
        paw.Position = .41f * Size.X * new Vector2(MathF.Cos(t), MathF.Sin(t));
    }
}
