using System.Collections;
using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>One who has a basket in the rest area, and sleeps in it after work.</summary>
public abstract class Sleeper(Role role, Vector2 bed) : ShiftWorker(role, RoomPlan.Rest, bed)
{
    protected override void Start() => Here.Floor.Add(new Sprite("prop/basket", 250, 100) { Pivot = new(.5f, .44f) }).At(Place.X, Place.Y - 1);

    /// <summary>Before the baskets, so that nobody walks over a sleeper.</summary>
    Vector2 Bedside => Place + new Vector2(0, 92);

    protected sealed override IEnumerator Work()
    {
        if (Position == Place)
            yield return Walk(Bedside);
        yield return Shift();
    }

    protected abstract IEnumerator Shift();

    protected override IEnumerator Rest()
    {
        yield return GoTo(In(RoomPlan.Rest), Bedside);
        yield return Walk(Place);
        Clip = "Rest";
    }
}
