/*
 * Turns a two-sided card by narrowing the side that is up to no width and then widening the other
 * one.
 */
using System.Collections;
using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>A card that turns over, edge-on in the middle.</summary>
public class FlipCard : Button
{
    const float Half = .3f;
    readonly Node front,
        back;

    /// <summary>The back is up.</summary>
    public bool Flipped { get; private set; }
    public bool Moves { get; private set; }

    public FlipCard(Node front, Node back, bool flipped = false)
    {
        (this.front, this.back, Flipped, Size) = (Add(front), Add(back), flipped, front.Size);
        (flipped ? front : back).Scale = new(0, 1);
    }

    public void Flip()
    {
        // A call in the middle of a turn is dropped, not queued.
        if (!Moves)
            Run(Flip(Flipped ? back : front, Flipped ? front : back));
    }

    IEnumerator Flip(Node from, Node to)
    {
        // Flipped changes only after both halves, .6 seconds in all, so whoever asks during the
        // turn still gets the old side.
        Moves = true;
        yield return from.ScaleTo(new Vector2(0, 1), Half, Ease.InQuad);
        yield return to.ScaleTo(new Vector2(1, 1), Half, Ease.OutQuad);
        (Moves, Flipped) = (false, !Flipped);
    }
}
