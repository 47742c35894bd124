using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>Light that falls on everything below. What lies `beside` it in a wide window gets the same, as in a mirror.</summary>
public sealed class Air : Sprite
{
    public Air(string picture, Vector2 size, bool beside)
        : base(picture, size.X, size.Y)
    {
        Blend = Blend.Multiply;
        foreach (int side in beside ? new[] { -1, 1 } : [])
            Add(
                new Sprite(picture, size.X, size.Y)
                {
                    Blend = Blend.Multiply,
                    Scale = new(-1, 1),
                    X = side * size.X,
                }
            );
    }
}
