using System.Collections;
using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// Keeps the dock. He stands where he has always stood, and watches the water.
public sealed class Harold() : BusinessStaff(6, RoomPlan.Dock, place)
{
    static readonly Vector2 place = new(706, 966);
    bool watches;

    protected override void Live()
    {
        if (watches)
            return;
        watches = true;
        Begin(Watch());
    }

    IEnumerator Watch()
    {
        while (true)
        {
            Clip = "Watch";
            yield return Wait.Seconds(World.Chance.Range(6f, 14f));
            Clip = "Wave";
            yield return Wait.Seconds(1.8);
        }
    }
}
