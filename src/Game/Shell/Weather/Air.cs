using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>Light that falls on everything below, and in a wide window also beside it, on these `sides`: -1 left, 1 right.</summary>
public sealed class Air : Sprite
{
    /// <summary>Beside a room it is so much wider than in it: a wide window shows more than a screen there.</summary>
    const float Beside = 1.25f;

    public Air(string picture, Vector2 size, params IEnumerable<int> sides)
        : base(picture, size.X, size.Y)
    {
        Blend = Blend.Multiply;
        foreach (int side in sides)
            Add(
                new Sprite(picture, size.X, size.Y)
                {
                    Blend = Blend.Multiply,
                    Scale = new(-Beside, 1),
                    X = side * size.X * (1 + Beside) / 2,
                }
            );
    }
}
