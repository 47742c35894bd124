using System.Collections;
using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>Sweeps where trash lies, in her own room first, and otherwise here and there.</summary>
public sealed class Mei() : Sleeper(Role.Mei, new(970, 812))
{
    /// <summary>Where she sweeps when all is clean, in the rest area: not where trash settles, or it would look as if she missed it.</summary>
    static readonly Vector2[] spots = [new(330, 1230), new(750, 1230), new(400, 1600), new(680, 1600)];

    protected override IEnumerator Shift()
    {
        while (true)
        {
            var trash = ItemManager.instance.List_Trash.MinBy(piece => piece.Room != Here);
            if (trash == null)
                yield return GoTo(In(RoomPlan.Rest), World.Chance.Pick(spots));
            else
                yield return GoTo(trash.Room, Ways.Beside(trash.Position));
            Clip = "Sweep";
            Effects.Rise(this, "fx/sparkle", 6);
            yield return Wait.Seconds(1);
            if (trash is { Destroyed: false })
            {
                ReportManager.instance.Roll_Report(Report.MeiAndTheBone);
                trash.Clean_Trash();
            }
            yield return Wait.Seconds(1);
            Clip = "Watch";
            yield return Wait.Seconds(World.Chance.Range(2f, 4.5f));
        }
    }
}
