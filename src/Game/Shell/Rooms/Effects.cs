using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// Small surprises that clean up after themselves.
public static class Effects
{
    /// A few pictures float up from something and fade.
    public static void Rise(Node from, string picture, int count)
    {
        var emitter = from.Add(
            new Emitter
            {
                Pictures = [picture],
                Size = from.Size * .4f,
                Position = new(0, -from.Size.Y * .2f),
                Large = 46,
                LargeSpread = 14,
                Life = 1.2f,
                Speed = new(0, -110),
                SpeedSpread = new(50, 40),
                Spin = 20,
            }
        );
        emitter.Burst(count);
        emitter.After(2, emitter.Destroy);
    }

    /// A puff where something new has appeared.
    public static void Cloud(Node at, float size = 1)
    {
        var puff = at.Parent!.Add(
            new Emitter
            {
                Anchor = at.Anchor,
                Position = at.Position + (new Vector2(.5f) - at.Pivot) * at.Size,
                Order = at.Order + 1,
            }
        );
        (puff.Size, puff.Pictures) = (at.Size * .5f, ["fx/dust", "fx/sparkle"]);
        (puff.Large, puff.Life, puff.Speed, puff.SpeedSpread) = (70 * size, .7f, new(0, -60), new(140, 80));
        puff.Burst(14);
        puff.After(1.5, puff.Destroy);
        at.Punch(.08f, .35f, at.Scale.X);
    }
}
