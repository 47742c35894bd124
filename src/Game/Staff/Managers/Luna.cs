using System.Collections;
using System.Numerics;
using Mewbay.Engine;
using static Mewbay.Game.CalcurationBusinessStaff;

namespace Mewbay.Game;

/// <summary>Stands at the window, where no line hides her, and from time to time calls until somebody comes in.</summary>
public sealed class Luna() : BusinessStaff(Role.Luna, RoomPlan.Massage, new(446, 512))
{
    protected override void Live()
    {
        if (Data.Works && Busy.Runs)
            return;
        if (Data.Works)
            Call();
        (Data.Staff_Business_work, Data.Staff_Business_work_time) = (1, CalcurationBusinessPromoteTime(Data.Staff_Business_lv));
    }

    void Call()
    {
        ReportManager.instance.Get_Report(Report.Marketing, unasked: true);
        if (GameManager.Full)
            return;
        Begin(CallOut());
    }

    IEnumerator CallOut()
    {
        (Clip, Mirrored) = ("Call", false);
        Effects.Rise(this, "icon/promote", 1);
        yield return Wait.Seconds(2);
        GameManager.instance.Spawn_Guest(2);
        Clip = "Idle";
    }
}
