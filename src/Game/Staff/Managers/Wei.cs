/*
 * Runs an endless round as a coroutine: he watches for four to eight seconds, waves for two in
 * about one round of three, then walks round the pool to a post picked at random.
 */
using System.Collections;
using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>Goes round the pool and watches that nobody runs. Nobody does, now.</summary>
public sealed class Wei() : BusinessStaff(Role.Wei, RoomPlan.Waterpark, posts[0])
{
    static readonly Vector2[] posts = [new(768, 862), new(500, 862), new(730, 1398)];

    protected override IEnumerator Day()
    {
        while (true)
        {
            Clip = "Watch";
            yield return Wait.Seconds(World.Chance.Range(4f, 8f));
            if (World.Chance.OneIn(3))
            {
                (Clip, Mirrored) = ("Wave", false);
                yield return Wait.Seconds(2);
            }
            yield return Walk(Ways.AroundPool(Position, World.Chance.Pick(posts)));
        }
    }
}
