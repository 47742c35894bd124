using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>Lies on a piece of decoration that answers a tap. Beside its outline one touches what stands behind it.</summary>
public abstract class Decoration : Node
{
    protected readonly Sprite Piece;

    protected Decoration(Sprite piece)
    {
        Piece = piece;
        (Grow, Solid, Touch) = (new(1), true, new Touch(this, Answer, piece));
    }

    protected abstract void Answer();

    protected override float Away(Vector2 p)
    {
        float away = base.Away(p);
        return away > 0 || World.Platform.Bodies.Fills(Piece.Picture, Box, p) ? away : float.PositiveInfinity;
    }
}
