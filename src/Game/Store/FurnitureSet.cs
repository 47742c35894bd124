namespace Mewbay.Game;

/// <summary>What a set of furniture has in one room. Each room's part is bought for itself.</summary>
public sealed class FurnitureSet
{
    public readonly RoomPlan Room;
    public readonly int Number;

    /// <summary>One of each kind: places that are alike have the same piece.</summary>
    public readonly Data_Object[] Pieces;
    public readonly Suite Suite;
    readonly Data_Object[] all;

    public FurnitureSet(RoomPlan room, int number)
    {
        (Room, Number) = (room, number);
        all = [.. room.Furniture().All.Where(piece => piece.set_num == number)];
        Pieces = [.. all.DistinctBy(piece => piece.Picture)];
        Suite = new(
            Json_Store_Facility.instance.Rows[number - 1].Name(room),
            [.. Pieces.Select(piece => new Piece(piece.index, everywhere: true))],
            () => all.Where(piece => piece.get == 0).Sum(piece => piece.buy)
        );
    }

    /// <summary>The numbers of the sets that have something for a room, the newest first.</summary>
    public static IEnumerable<int> In(RoomPlan room) =>
        room.Furniture().All.Select(piece => piece.set_num).Where(number => number > 0).Distinct().OrderDescending();

    /// <summary>For a room that is open and lacks some of it; none when nothing is missing.</summary>
    public static FurnitureSet? Newest =>
        (
            from room in ScreenControl.instance.Rooms
            where room.Open
            from number in In(room.Plan)
            select new FurnitureSet(room.Plan, number)
        ).FirstOrDefault(set => !set.Suite.Owned);

    /// <summary>The set's word without the room: "Starlight".</summary>
    public string Title => Texts.Get(Suite.Name).Split(" · ")[0];

    /// <summary>Places the whole set, with what the player had already and has put away.</summary>
    public bool Buy()
    {
        if (!Suite.Buy())
            return false;
        foreach (var kind in Room.Kinds)
            if (kind.Pieces.ToList().FindIndex(piece => piece.set_num == Number && piece.set == 0) is >= 0 and var place)
                ScreenControl.instance[Room.Number].Put(kind.Key, place);
        return true;
    }
}
