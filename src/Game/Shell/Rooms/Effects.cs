using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>Small surprises that clean up after themselves.</summary>
public static class Effects
{
    /// <summary>A few pictures float up from somebody, one after the other.</summary>
    public static Emitter Rise(Node from, string picture, int count)
    {
        const float Rate = 7;
        var emitter = from.Add(
            new Emitter
            {
                Pictures = [picture],
                Size = new(from.Size.X * .6f, 20),
                Position = new(0, -from.Size.Y * .5f),
                Large = 48,
                LargeSpread = 12,
                Life = 1.2f,
                Speed = new(0, -120),
                SpeedSpread = new(36, 30),
                Spin = 18,
            }
        );
        emitter.Burst(1);
        emitter.Rate = Rate;
        emitter.After((count - 1) / Rate, () => emitter.Rate = 0);
        emitter.After(3, emitter.Destroy);
        return emitter;
    }

    /// <summary>Something new drops into its place and bounces in a cloud.</summary>
    public static void Cloud(Node at)
    {
        float large = Math.Clamp(at.Size.X * .24f, 44, 96);
        Burst(at, "fx/puff", 9, large, new(1.1f * at.Size.X, 30), -20, .6f);
        Burst(at, "fx/sparkle", 7, large * .5f, new(at.Size.X * .8f, 120), -70, 1);
        at.Scale = new(1.12f, .72f);
        at.ScaleTo(1, .55f, Ease.OutBack);
    }

    static void Burst(Node at, string picture, int count, float large, Vector2 spread, float rise, float life)
    {
        var size = at.Size * new Vector2(.5f, .2f);
        var burst = at.Parent!.Add(
            new Emitter
            {
                Pictures = [picture],
                Anchor = at.Anchor,
                // It stands a little nearer than the thing, so that it's drawn in front, and lies over its lower half.
                Position = at.Position + new Vector2(0, 1),
                Pivot = new Vector2(.5f) - (new Vector2(.5f, .62f) - at.Pivot) * at.Size / size,
                Order = at.Order + 1,
                Size = size,
                Large = large,
                LargeSpread = large * .3f,
                Life = life,
                Speed = new(0, rise),
                SpeedSpread = spread,
            }
        );
        burst.Burst(count);
        burst.After(2, burst.Destroy);
    }
}
