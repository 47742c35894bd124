using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// The pool: where one swims in it, and what its water does. All basins leave room for the same swimmers.
public sealed class Pool : Node
{
    /// Where one climbs out, and the tiles before it.
    public static readonly Vector2 Ladder = new(560, 1262),
        Bank = new(560, 1372);

    /// The water that no basin lacks.
    static readonly Vector2 from = new(350, 1030),
        to = new(700, 1240);
    const int Tries = 6;

    readonly Room room;

    public Pool(Room room)
    {
        this.room = room;
        room.Furniture["pool"].Add(this);
    }

    /// A place in the water with room around it.
    public Vector2 Roomiest(Guest_BehaviourTree swimmer)
    {
        var others = room.Floor.Children.OfType<Guest_BehaviourTree>().Where(guest => guest != swimmer && guest.Clip == "Swim").ToList();
        var places = Enumerable.Range(0, Tries).Select(_ => new Vector2(World.Chance.Range(from.X, to.X), World.Chance.Range(from.Y, to.Y)));
        return places.MaxBy(place => others.Select(other => Vector2.Distance(place, other.Position)).Append(1000).Min());
    }

    /// Somebody comes into the water or out of it.
    public void Splash(Vector2 at)
    {
        Sfx.Waterpark_Pool_01.Play();
        var splash = room.Floor.Add(new Sprite("fx/splash", 190) { Pivot = new(.5f, .84f), Scale = new(.4f) }).At(at.X, at.Y + 1);
        splash.ScaleTo(1.1f, .35f, Ease.OutCubic);
        splash.FadeTo(0, .35f).After(.2f).Then(splash.Destroy);
    }
}
