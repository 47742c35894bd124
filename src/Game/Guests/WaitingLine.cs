using System.Numerics;

namespace Mewbay.Game;

/// <summary>Where those who wait stand: in two files up the aisle, then behind the pond to the door, so that every face can be seen.
/// A short line begins at the first tables. A long one reaches the door and moves up as a whole; a very long one stands closer.</summary>
static class WaitingLine
{
    const int InAisle = 16,
        Places = 21,
        FirstOfShort = 9;

    public static Vector2 Place(int number, int waiting)
    {
        float closer = Math.Min(1, (Places - 1f) / Math.Max(1, waiting - 1)),
            place = Math.Clamp(Places - waiting, 0, FirstOfShort) + number * closer;
        int side = number % 2 == 0 ? -1 : 1;
        return place < InAisle ? new(540 + 47 * side, 1560 - 62 * place) : new(650 + 65 * (place - InAisle), 540 + 14 * side);
    }
}
