using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>The wheel with its prizes. A tongue at the top clicks from peg to peg, and shows where it has stopped.</summary>
public sealed class Wheel : Node, ITicks
{
    public const int Pegs = 18;
    const float Round = 360,
        BetweenPegs = Round / Pegs,
        Seconds = 3;

    /// <summary>Clicks that follow each other more quickly would be a buzz.</summary>
    const double Quickest = .05;

    readonly Sprite disc,
        tongue;
    int peg;
    double clicked;

    public Wheel(float size)
    {
        Size = new(size);
        disc = Add(new Sprite("wheel/disc", size));
        foreach (var (prize, from, to) in Roulette.Fields)
            disc.Add(
                new Node
                {
                    Turn = -(from + to) / 2,
                    Kids =
                    [
                        prize.Present.Picture(new(size * .14f)).At(0, size * -.225f),
                        new Label(Type.Gain.At(size * .056f), $"{prize.Amount}") { Position = new(0, size * -.335f) },
                    ],
                }
            );
        Add(new Sprite("wheel/hub", size * .26f));
        tongue = Add(
            new Sprite("wheel/tongue", size * .15f)
            {
                Anchor = new(.5f, 0),
                Pivot = new(.5f, .25f),
                Position = new(0, size * -.005f),
            }
        );
    }

    /// <summary>Some rounds, and then to the prize.</summary>
    public Tween Stop(Prize prize)
    {
        disc.Turn %= Round;
        peg = Peg;
        return disc.TurnTo(prize.Stop, Seconds, Ease.OutCubic);
    }

    /// <summary>The last peg that has passed the tongue; the wheel never stops on one.</summary>
    int Peg => (int)MathF.Floor((disc.Turn + BetweenPegs / 2) / BetweenPegs);

    public void Tick()
    {
        if (peg == Peg || World.Time - clicked < Quickest)
            return;
        (peg, clicked) = (Peg, World.Time);
        Sfx.Event_Roulette.Play();
        tongue.Turn = -24;
        tongue.TurnTo(0, .18f, Ease.OutBack);
    }
}
