using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>Pulls a fish out: the player turns the big reel until its gauge is full. The fuller it is, the harder the fish pulls.</summary>
public sealed class Reel : Node, ITicks
{
    /// <summary>Beside the float, which has to be seen.</summary>
    public static readonly Vector2 Axle = new(350, 1620);

    /// <summary>In a second.</summary>
    const float Drains = .04f;

    readonly Crank crank = new(410);
    readonly Skin gauge = new("ring-0", 500, 500);
    readonly float chargeFill;

    /// <summary>How much of the line is in, 0 to 1.</summary>
    public float curFill { get; private set; }

    public bool Landed => curFill >= 1;

    /// <summary>Rare fish take more turns.</summary>
    public Reel(Data_Fishes fish)
    {
        (Grow, Solid, Keeps) = (new(1), true, true);
        chargeFill = 1f / (4 + fish.Fishing_Fish_Sprite_Num / 5);
        Add(gauge).At(Axle.X, Axle.Y);
        gauge.Add(crank);
        gauge.Scale = new(.2f);
        gauge.ScaleTo(1, .3f, Ease.OutBack);
    }

    public void Tick()
    {
        curFill += crank.Turned(curFill) * chargeFill;
        curFill = Landed ? 1 : Math.Max(0, curFill - Drains * (float)World.Step);
        gauge.Look = "ring-" + (int)(curFill * Skin.RingSteps);
    }
}
