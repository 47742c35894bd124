using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>Lies on a piece of decoration that rocks when it is tapped. Beside its outline one touches what stands behind it.</summary>
public sealed class Object_Shake : Node
{
    readonly Sprite piece;

    public Object_Shake(Sprite piece, Sfx sfxId)
    {
        this.piece = piece;
        (Grow, Solid, Touch) = (
            new(1),
            true,
            new Touch(
                this,
                () =>
                {
                    sfxId.Play();
                    piece.ShakeTurn(30, .3f, 2).Then(() => piece.Turn = 0);
                },
                piece
            )
        );
    }

    protected override float Away(Vector2 p)
    {
        float away = base.Away(p);
        return away > 0 || World.Platform.Bodies.Fills(piece.Picture, Box, p) ? away : float.PositiveInfinity;
    }
}
