using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>Light that falls on everything below, and in a wide window also beside it, on these `sides`: -1 left, 1 right.</summary>
public sealed class Air : Sprite
{
    public Air(string picture, Vector2 size, params IEnumerable<int> sides)
        : base(picture, size.X, size.Y)
    {
        Blend = Blend.Multiply;
        foreach (int side in sides)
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
