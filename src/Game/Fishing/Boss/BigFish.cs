using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>The big one in person, heading left. His pieces lie in one box, and each moves about its own root.</summary>
public sealed class BigFish : Node, ITicks
{
    const float Large = 1.18f;

    /// <summary>In which his pieces are drawn, and where the hook sits.</summary>
    static readonly Vector2 box = new(660, 440),
        lip = new(96, 318);

    readonly Sprite tail = Piece("tail", 520, 220),
        jaw = Piece("jaw", 190, 284),
        fin = Piece("fin", 296, 290);
    float beat;

    /// <summary>How hard he struggles, 0 to 1.</summary>
    public float Rage;

    public BigFish()
    {
        Size = box * Large;
        foreach (var piece in new[] { tail, Piece("body", 330, 220), jaw, fin })
            Add(piece);
    }

    static Sprite Piece(string name, float x, float y)
    {
        var root = new Vector2(x, y) / box;
        return new("boss/" + name, 0) { Grow = new(1), Anchor = root, Pivot = root };
    }

    /// <summary>On the screen.</summary>
    public Vector2 Lip => ToScreen(lip * Large);

    public void Tick()
    {
        beat += (float)World.Step * (3 + 13 * Rage);
        // The tail beats towards the player and away from him.
        tail.Scale = new(.8f + .2f * MathF.Cos(beat), 1);
        fin.Turn = 10 * MathF.Sin(beat * .5f);
        jaw.Turn = -(3 + 11 * Rage) * (.5f + .5f * MathF.Sin(beat * .6f));
    }
}
