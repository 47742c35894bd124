using System.Collections;
using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>Goes from guest to guest with her tray, and sees to it that somebody comes to each.</summary>
public sealed class Meshi : Sleeper
{
    const double Pause = 5;

    public Meshi()
        : base(Role.Meshi, new(754, 812)) => Gait = "Carry";

    protected override IEnumerator Shift()
    {
        while (true)
        {
            var guest = Pooling_Guest.instance.Get_Guest();
            var place = guest?.Target ?? AnyPlace([.. ScreenControl.instance.Rooms.Where(room => room.Open)]);
            yield return Enter(place.Service.Room);
            // On her way the player may have been quicker.
            if (guest?.Target == place)
                guest.ReceiveService_Auto();
            if (Json_Staff_Business.instance[Role.Mei].Works)
                ReportManager.instance.Roll_Report(Report.BusyHands);
            yield return GoTo(place.Service.Room, Ways.Beside(place));
            Clip = "Watch";
            yield return Wait.Seconds(Pause);
        }
    }

    protected override IEnumerator Rest()
    {
        if (GameManager.instance.isNight && Json_Report.instance[Report.FiveTaps].Report_Get == 1)
            ReportManager.instance.Roll_Report(Report.NightThief);
        return base.Rest();
    }
}
