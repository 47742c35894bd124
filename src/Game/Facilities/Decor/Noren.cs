using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>The cloth in a doorway. It stirs in the draught, and flies up when somebody comes through.</summary>
public sealed class Noren : Sprite, ILivingPart, ITicks
{
    const float Rod = 46;
    float push,
        lifted;

    public Noren(Sprite door)
        : base("", door.Size.X, door.Size.Y) => Anchor = Pivot = new(.5f, Rod / door.Size.Y);

    /// <summary>Door and cloth are made for the wall around them.</summary>
    public string Dress(string picture)
    {
        Picture = Fitting.Like(picture, "noren");
        return Fitting.Like(picture, "gateway");
    }

    public void Part() => push = 1;

    public void Tick()
    {
        float t = (float)World.Time;
        push *= .965f;
        lifted += (push - lifted) * .2f;
        Scale.Y = 1 + .014f * MathF.Sin(t * 1.7f) * MathF.Max(.2f, MathF.Sin(t * .45f)) - .34f * lifted;
    }
}
