/*
 * Lets a tap switch a hearth between burning and cold. isFire is the only state, starts out false,
 * and decides sound, picture, glow and sparks together. It lives in this node and is not saved
 * here.
 */
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>A fire that a tap lights and puts out.</summary>
public sealed class Campfire : Decoration, ILivingPart
{
    readonly Emitter sparks = new()
    {
        Pictures = ["fx/firefly"],
        Rate = 0,
        Large = 20,
        LargeSpread = 8,
        Life = 1.6f,
        Size = new(60, 10),
        Speed = new(0, -120),
        SpeedSpread = new(26, 30),
    };
    readonly Campfire_Lighting glow = new() { On = false };
    bool isFire;

    public Campfire(Sprite piece)
        : base(piece)
    {
        Add(glow);
        Add(sparks);
    }

    protected override void Answer()
    {
        // Flipped before anything else, since all that follows, Dress included, reads the new
        // value.
        isFire = !isFire;
        (isFire ? Sfx.Special_Swatter : Sfx.Cleaning).Play();
        Effects.Rise(Piece, "fx/puff", 3);
        Piece.Picture = Dress(Piece.Picture);
        (glow.On, sparks.Rate) = (isFire, isFire ? 4 : 0);
    }

    public string Dress(string picture) => Fitting.Like(picture, isFire ? "campfire" : "hearth");
}
