using System.Collections;
using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// One who has a basket in the rest area, and sleeps in it after work.
public abstract class Sleeper(int role, Vector2 bed) : ShiftWorker(role, RoomPlan.Rest, bed)
{
    protected override void Start() => Here.Floor.Add(new Sprite("prop/basket", 250, 100) { Pivot = new(.5f, .44f) }).At(Place.X, Place.Y - 1);

    protected override IEnumerator Rest()
    {
        yield return GoTo(In(RoomPlan.Rest), Place);
        Clip = "Rest";
    }
}
