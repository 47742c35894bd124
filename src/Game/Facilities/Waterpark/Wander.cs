using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>What a guest in the waterpark may do next.</summary>
public abstract class Aim
{
    /// <summary>Where he walks for it.</summary>
    public required Vector2 Place { get; init; }
}

/// <summary>A spot where he looks around. `next` is what may follow, each as likely; none is the way home.</summary>
public sealed class Spot(Func<Aim?[]> next) : Aim
{
    public static readonly Spot Gate = new(() => [Sunbed, Table, Stall, Fountain, SecondTable, Plunge.Left]) { Place = new(830, 850) },
        Sunbed = new(() => [Table, SecondTable, Gate, Stall, Fountain, Plunge.Down, Plunge.Slide, null]) { Place = new(470, 1520) },
        Table = new(() => [Sunbed, Gate, SecondTable, Fountain, Stall, Plunge.Right, Plunge.Dive]) { Place = new(690, 1466) },
        SecondTable = new(() => [Table, Sunbed, Fountain, Stall, Gate, Plunge.Right, Plunge.Dive]) { Place = new(620, 1618) },
        Fountain = new(() => [SecondTable, Table, Sunbed, Stall, Gate]) { Place = new(450, 850) },
        Stall = new(() => [Fountain, SecondTable, Table, Sunbed, Gate, Plunge.Left]) { Place = new(810, 1400) };

    /// <summary>After the fifth way he has seen enough to think of his supper: from the gate he may go home, elsewhere he comes to that more and
    /// more often after another four.</summary>
    public Aim? Draw(Chance chance, int ways)
    {
        var all = next();
        int more =
            ways <= 5 ? 0
            : this == Gate ? 1
            : ways - 10;
        return all.ElementAtOrDefault(chance.Range(0, all.Length + more));
    }
}
