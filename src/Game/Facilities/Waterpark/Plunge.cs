using System.Collections;
using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// A way into the water. Shells are left with the number `id`.
public sealed class Plunge(int id, Func<Guest_BehaviourTree, IEnumerator> goes) : Aim
{
    public static readonly Plunge Left = new(1, guest => Hop(guest, new(-1, 0))) { Place = new(940, 1150) },
        Right = new(2, guest => Hop(guest, new(1, 0))) { Place = new(180, 1150) },
        Down = new(3, Bomb) { Place = new(620, 880) },
        Dive = new(4, Somersault) { Place = new(1010, 1064), Needs = "Waterpark_Diving" },
        Slide = new(5, Whizz) { Place = new(104, 984), Needs = "Waterpark_Slide" };

    public int Id => id;

    /// The kind of furniture that it takes; whoever owns more of it gets more shells.
    public string? Needs { get; init; }

    public bool Stands => Needs == null || Json_Object_Waterpark.instance[Needs].Exists(piece => piece.get == 1);

    /// From where he stands until he is in the water.
    public IEnumerator Enter(Guest_BehaviourTree guest) => goes(guest);

    static Chance Chance => World.Current.Chance;

    static IEnumerator Hop(Guest_BehaviourTree guest, Vector2 way)
    {
        guest.Clip = "Cheer";
        yield return Wait.Seconds(Chance.Range(.3f, .7f));
        yield return guest.JumpTo(guest.Position + way * Room.Step * Chance.Range(1.3f, 2f), Room.Step, 1, .5f);
    }

    static IEnumerator Bomb(Guest_BehaviourTree guest)
    {
        guest.Clip = "Sit";
        yield return Wait.Seconds(Chance.Range(.3f, .7f));
        yield return guest.JumpTo(guest.Position + Room.Step * new Vector2(Chance.Range(-.5f, 1f), Chance.Range(1f, 1.5f)), .6f * Room.Step, 1, .5f);
    }

    static IEnumerator Somersault(Guest_BehaviourTree guest)
    {
        yield return null;
    }

    static IEnumerator Whizz(Guest_BehaviourTree guest)
    {
        yield return null;
    }
}
