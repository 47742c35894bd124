using System.Numerics;

namespace Mewbay.Game;

/// <summary>The rooms by number, as the tables and the tutorial know them.</summary>
public static class RoomNumber
{
    public const int Massage = 0,
        Rest = 1,
        Hair = 2,
        Waterpark = 3,
        Dock = 4;
}

/// <summary>Where a piece of furniture stands in its room: the point of its foot line, or the middle of what hangs or lies.
/// `Key` is the kind of furniture from which the player chooses; what has none is always the same.</summary>
public sealed record Place(string Family, float X, float Y, string Key = "")
{
    /// <summary>All that the player owns of this kind earns apples at the reception.</summary>
    public bool Earns { get; init; }

    /// <summary>Somebody sleeps, sits or is served here: the room puts its own piece there, which knows who.</summary>
    public bool Used { get; init; }

    /// <summary>The sky is to be seen on it, so that there is a picture of it for each hour.</summary>
    public bool Sky { get; init; }

    public bool Mirrored { get; init; }

    /// <summary>How far behind the room it lies: 0 passes with the room when that is dragged along, 1 never moves.</summary>
    public float Far { get; init; }
}

/// <summary>How something shines: a lantern hangs there for all to see, a lamp over a place lights only what is done there, water shimmers.</summary>
public enum Shine
{
    Lantern,
    Lamp,
    Water,
}

/// <summary>A light of a room, and the middle of what it lights.</summary>
public readonly record struct Lamp(float X, float Y, Shine Shine = Shine.Lantern);

/// <summary>All there is to say about a room. Whoever shows, furnishes, sells, lights, cleans or counts rooms reads it here,
/// so that a room is one file.</summary>
public sealed partial record RoomPlan(int Number, string Word)
{
    /// <summary>From left to right in screens, the massage room being 0.</summary>
    public required int At { get; init; }

    /// <summary>How many screens wide it is. A wide one can be dragged along.</summary>
    public float Screens { get; init; } = 1;

    /// <summary>It doesn't lie beside the others, and is reached over the map.</summary>
    public bool Apart { get; init; }

    /// <summary>Where one walks from its back to its front.</summary>
    public float Aisle { get; init; } = Ways.Aisle;

    /// <summary>Something stands in the aisle from here on to the wall, and whoever leaves the room turns aside before it.</summary>
    public float? AisleEnds { get; init; }

    /// <summary>The key of its name.</summary>
    public required string Name { get; init; }

    /// <summary>The word for it in the names of its kinds of furniture.</summary>
    public string Trade { get => field ?? Word; init; }

    /// <summary>Its number among the tabs of the furniture menu.</summary>
    public required int Tab { get; init; }

    /// <summary>The money whose counter belongs to this room.</summary>
    public required Money Money { get; init; }

    /// <summary>The table of its furniture.</summary>
    public required Func<IFurniture> Furniture { get; init; }

    /// <summary>What hangs on the wall or lies on the floor, and what stands there, from back to front.</summary>
    public required Place[] Flat { get; init; }
    public required Place[] Standing { get; init; }

    /// <summary>Sun and moon fall through a window onto its floor.</summary>
    public bool Sunny { get; init; }

    /// <summary>What shines when it gets dark.</summary>
    public Lamp[] Lamps { get; init; } = [];

    /// <summary>Where trash settles: places that no guest and no drop needs, and no button covers.</summary>
    public Vector2[] Trash { get; init; } = [];

    /// <summary>The number of its own music.</summary>
    public int? Tune { get; init; }

    /// <summary>One hears the waves.</summary>
    public bool BySea { get; init; }

    /// <summary>What it takes to open the room; none for those that are open from the start.</summary>
    public Opening? Opening { get; init; }

    /// <summary>Brings the room to life: who works in it, and what its furniture can do.</summary>
    public Action<Room> Live { get; init; } = _ => { };

    public IEnumerable<Place> Places => Flat.Concat(Standing);

    /// <summary>The rooms of the resort.</summary>
    public static RoomPlan[] All => [Massage, Rest, Hair, Waterpark, Dock];

    /// <summary>All furniture that there is.</summary>
    public static IEnumerable<Data_Object> AllPieces => All.SelectMany(room => room.Furniture().All);

    /// <summary>A piece of furniture by its index, in whichever room it stands.</summary>
    public static Data_Object? Piece(int index) => AllPieces.FirstOrDefault(piece => piece.index == index);
}

public delegate ref int Flag(Data_User user);

/// <summary>How a room is opened. The flag in the player's profile is 1 from then on.</summary>
public sealed record Opening(int Honor, Flag Flag, Report Report, Deed? Deed = null)
{
    /// <summary>The picture of the room.</summary>
    public string Icon { get; init; } = "home";

    /// <summary>Who has always worked there and needn't be hired.</summary>
    public Role[] Crew { get; init; } = [];
}
