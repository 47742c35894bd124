using Mewbay.Engine;

namespace Mewbay.Game;

/// A kind of furniture: its key in the tables, the pictures that show it, and the key of its name.
public readonly record struct FurnitureKind(string Key, string Family, string Name);

/// A room as the furniture menus know it.
public sealed record FurnitureRoom(int Number, string Name, int FirstId, string Unlock)
{
    public required FurnitureKind[] Kinds { get; init; }
    public required Func<string, IReadOnlyList<Data_Object>> Pieces { get; init; }

    /// Puts a piece in its place and shows the room.
    public required Action<string, int> Equip { get; init; }

    /// The first piece of a kind was bought: a place can be used.
    public Action<int> FirstOfKind { get; init; } = _ => { };

    /// The place of the piece that stands in the room; that of the first while there is none.
    public int Chosen(FurnitureKind kind) => Math.Max(0, Pieces(kind.Key).ToList().FindIndex(p => p.set == 1));

    public int KindOf(int id) => Math.Clamp((id - FirstId) / 100, 0, Kinds.Length - 1);

    static FurnitureKind[] Make(IReadOnlyList<string> keys, string families, string name) =>
        [.. keys.Zip(families.Split(' '), (key, family) => (key, family)).Select((k, i) => new FurnitureKind(k.key, k.family, $"{name}{i + 1:00}"))];

    public static readonly FurnitureRoom Massage = new(RoomNumber.Massage, "Room_Massage", 10100, "")
    {
        Kinds = Make(
            Json_Object_Massage.instance.Keys,
            "mat mat mat mat mat mat counter window frame rug pond display wallpaper floor",
            "Facility_Massage_"
        ),
        Pieces = key => Json_Object_Massage.instance[key],
        Equip = (key, piece) => MassageManager.instance.Massage_Object_Equip(key, piece),
        FirstOfKind = kind =>
        {
            if (kind < 6)
                MassageManager.instance.MassageTable_Buy(kind);
        },
    };

    public static readonly FurnitureRoom Rest = new(RoomNumber.Rest, "Room_Rest", 30100, "")
    {
        Kinds = Make(
            Json_Object_Restroom.instance.Keys,
            "cushion cushion cushion bookcase snackbar restrug facerug cushion restwallpaper restfloor",
            "Facility_Restroom_"
        ),
        Pieces = key => Json_Object_Restroom.instance[key],
        Equip = (key, piece) => RestManager.instance.Restroom_Object_Equip(key, piece),
        FirstOfKind = kind =>
        {
            if (kind is < 3 or 7)
                RestManager.instance.Restroom_Cushion_Buy(Math.Min(kind, 3));
        },
    };
}
