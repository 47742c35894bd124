using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>The cloth in a doorway. It stirs in the draught, and flies up when somebody comes through.</summary>
public sealed class Noren : Sprite, ITicks
{
    const float Rod = 46;
    float push,
        lifted;

    public Noren(PictureBox box)
        : base("", box.Width, box.Height)
    {
        (Anchor, Pivot) = (new(.5f, Rod / box.Height), new(.5f, Rod / box.Height));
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
