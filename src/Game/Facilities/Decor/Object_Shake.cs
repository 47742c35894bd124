using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>Lies on a piece of decoration that rocks when it is tapped.</summary>
public sealed class Object_Shake : Node
{
    public Object_Shake(Sprite piece, Sfx sfxId) =>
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
