/*
 * Throws up a burst of drops, scaled by size when made and placed by At.
 */
using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>Drops that leap up where something breaks the surface.</summary>
public sealed class Spray : Emitter
{
    /// <summary>
    /// Speed and life grow with the root of size under a fixed pull, so the height grows with size
    /// itself: 260² / 1800 is about 38, and at size 4 520² / 1800 is about 150.
    /// </summary>
    public Spray(float size)
    {
        (Anchor, Pictures, Size) = (default, ["fx/drop"], size * new Vector2(70, 10));
        (Large, LargeSpread, Life) = (24 * size, 10 * size, .6f * MathF.Sqrt(size));
        (Speed, SpeedSpread, Pull) = (MathF.Sqrt(size) * new Vector2(0, -260), size * new Vector2(130, 90), new(0, 900));
    }

    public void At(Vector2 place, int drops)
    {
        Position = place;
        Burst(drops);
    }
}
