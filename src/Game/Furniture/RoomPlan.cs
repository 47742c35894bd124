using System.Numerics;

namespace Mewbay.Game;

/// The rooms by number, as the tables and the tutorial know them.
public static class RoomNumber
{
    public const int Massage = 0,
        Rest = 1,
        Hair = 2,
        Waterpark = 3,
        Dock = 4;
}

/// Where a piece of furniture stands in its room: the point of its foot line, or the middle of what hangs or lies.
/// `Key` is the kind of furniture from which the player chooses; what has none is always the same.
public sealed record Place(string Family, float X, float Y, string Key = "")
{
    /// All that the player owns of this kind earns apples at the reception.
    public bool Earns { get; init; }

    /// Somebody sleeps, sits or is served here: the room puts its own piece there, which knows who.
    public bool Used { get; init; }

    /// The sky is to be seen on it, so that there is a picture of it for each hour.
    public bool Sky { get; init; }

    /// How far behind the room it lies: 0 passes with the room when that is dragged along, 1 never moves.
    public float Far { get; init; }
}

/// How something shines: a lantern hangs there for all to see, a lamp over a place lights only what is done there, water shimmers.
public enum Shine
{
    Lantern,
    Lamp,
    Water,
}

/// A light of a room, and the middle of what it lights.
public readonly record struct Lamp(float X, float Y, Shine Shine = Shine.Lantern);

/// All there is to say about a room. Whoever shows, furnishes, sells, lights, cleans or counts rooms reads it here,
/// so that a room is one file.
public sealed partial record RoomPlan(int Number, string Word)
{
    /// From left to right in screens, the massage room being 0.
    public required int At { get; init; }

    /// How many screens wide it is. A wide one can be dragged along.
    public float Screens { get; init; } = 1;

    /// It doesn't lie beside the others, and is reached over the map.
    public bool Apart { get; init; }

    /// Where one walks from its back to its front.
    public float Aisle { get; init; } = Ways.Aisle;

    /// Something stands in the aisle from here on to the wall, and whoever leaves the room turns aside before it.
    public float? AisleEnds { get; init; }

    /// The key of its name.
    public required string Name { get; init; }

    /// The word for it in the names of its kinds of furniture.
    public string Trade { get => field ?? Word; init; }

    /// Its number among the tabs of the furniture menu.
    public required int Tab { get; init; }

    /// The money whose counter belongs to this room.
    public required Money Money { get; init; }

    /// The table of its furniture.
    public required Func<IFurniture> Furniture { get; init; }

    /// What hangs on the wall or lies on the floor, and what stands there, from back to front.
    public required Place[] Flat { get; init; }
    public required Place[] Standing { get; init; }

    /// What shines when it gets dark.
    public Lamp[] Lamps { get; init; } = [];

    /// Where trash settles: places that no guest and no drop needs, and no button covers.
    public Vector2[] Trash { get; init; } = [];

    /// The number of its own music.
    public int? Tune { get; init; }

    /// One hears the waves.
    public bool BySea { get; init; }

    /// What it takes to open the room; none for those that are open from the start.
    public Opening? Opening { get; init; }

    /// Brings the room to life: who works in it, and what its furniture can do.
    public Action<Room> Live { get; init; } = _ => { };

    public IEnumerable<Place> Places => Flat.Concat(Standing);

    /// The rooms of the resort.
    public static RoomPlan[] All => [Massage, Rest, Hair, Waterpark, Dock];

    /// All furniture that there is.
    public static IEnumerable<Data_Object> AllPieces => All.SelectMany(room => room.Furniture().All);

    /// A piece of furniture by its index, in whichever room it stands.
    public static Data_Object? Piece(int index) => AllPieces.FirstOrDefault(piece => piece.index == index);
}

public delegate ref int Flag(Data_User user);

/// How a room is opened. The flag in the player's profile is 1 from then on.
public sealed record Opening(int Honor, Flag Flag, Report Report, Deed? Deed = null)
{
    /// The picture of the room.
    public string Icon { get; init; } = "home";

    /// Who has always worked there and needn't be hired.
    public Role[] Crew { get; init; } = [];
}
