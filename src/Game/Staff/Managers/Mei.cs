using System.Collections;
using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// Sweeps, and where trash lies there first.
public sealed class Mei() : Sleeper(3, new(970, 812))
{
    /// Where she sweeps when all is clean, in the rest area.
    static readonly Vector2[] corners = [new(150, 1240), new(540, 1000), new(930, 1240), new(540, 1660)];

    protected override IEnumerator Work()
    {
        while (true)
        {
            var trash = ItemManager.instance.List_Trash.FirstOrDefault();
            if (trash == null)
                yield return GoTo(In(RoomPlan.Rest), World.Chance.Pick(corners));
            else
                yield return GoTo(trash.Room, trash.Position - new Vector2(50, 0));
            Clip = "Sweep";
            yield return Wait.Seconds(1);
            if (trash is { Destroyed: false })
            {
                ReportManager.instance.Roll_Report(15);
                trash.Clean_Trash();
            }
            yield return Wait.Seconds(1);
            Clip = "Watch";
            yield return Wait.Seconds(World.Chance.Range(2f, 4.5f));
        }
    }
}
