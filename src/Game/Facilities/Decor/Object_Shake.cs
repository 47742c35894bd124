using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>Lies on a piece of decoration that rocks when it is tapped.</summary>
public sealed class Object_Shake(Sprite piece, Sfx sfxId) : Decoration(piece)
{
    protected override void Answer()
    {
        sfxId.Play();
        Piece.ShakeTurn(30, .3f, 2).Then(() => Piece.Turn = 0);
    }
}
