using System.Numerics;
using Mewbay.Engine;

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

/// One room of the resort: a screen wide, with its own layers. Places in it are design pixels from its upper left corner.
/// Rooms that aren't on screen go on living; only nobody draws them.
public class Room : Node
{
    /// Distances and speeds in the resort's rules are told in steps: a cat walks one or two of them a second.
    public const float Step = 150;

    /// Wall and floor, with all that hangs or lies flat.
    public readonly Node Back;

    /// Everybody and everything that stands on the floor, by depth.
    public readonly Node Floor;

    /// What lies on the floor to be picked up.
    public readonly Node Drops;

    /// The light over all of that.
    public readonly Node Air;

    /// Bubbles, gauges and signs over the heads.
    public readonly Node Signs;

    /// From left to right, the massage room being 0.
    public readonly int Place;

    public Room(int place)
    {
        Place = place;
        Size = World.Design;
        Anchor = default;
        Position = new(place * World.Design.X, 0);
        Culls = true;
        Back = Layer();
        Floor = Layer();
        Floor.ByDepth = true;
        Drops = Layer();
        Air = Layer();
        Signs = Layer();
    }

    Node Layer() => Add(new Node { Size = World.Design });
}

public static class Placing
{
    /// Puts a node at a place given from the upper left corner of its parent.
    public static T At<T>(this T node, float x, float y)
        where T : Node
    {
        (node.Anchor, node.Position) = (default, new Vector2(x, y));
        return node;
    }
}
