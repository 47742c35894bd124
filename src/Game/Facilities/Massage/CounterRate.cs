namespace Mewbay.Game;

/// <summary>What the decoration of all rooms earns in a minute.</summary>
static class CounterRate
{
    public static int Sum() => ScreenControl.instance.Rooms.Sum(room => Of(room.Plan));

    static int Of(RoomPlan room) =>
        room.Places.Where(p => p.Earns).SelectMany(p => room.Furniture()[p.Key]).Where(piece => piece.get == 1).Sum(piece => piece.Apples);
}
