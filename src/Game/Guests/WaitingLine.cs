using System.Numerics;

namespace Mewbay.Game;

/// <summary>Where those who wait stand: in two files up the aisle, then behind the pond, so that every face can be seen. For more there is no
/// room inside: they wait behind the door.</summary>
static class WaitingLine
{
    public const int Inside = 12;
    const int InAisle = 9;

    public static Vector2 Place(int number)
    {
        int side = number % 2 == 0 ? -1 : 1;
        return number < InAisle ? new(Ways.Aisle + 54 * side, 1360 - 88 * number)
            : number < Inside ? new(650 + 65 * (number - InAisle), 540 + 14 * side)
            : Ways.Entrance;
    }
}
