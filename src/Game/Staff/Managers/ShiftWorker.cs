using System.Collections;
using System.Numerics;
using Mewbay.Engine;
using static Mewbay.Game.CalcurationBusinessStaff;

namespace Mewbay.Game;

/// <summary>One who works and rests by turns.</summary>
public abstract class ShiftWorker(Role role, RoomPlan home, Vector2 place) : BusinessStaff(role, home, place)
{
    bool? working;

    protected override void Live()
    {
        if (!(Data.Works ? Busy : Nap).Runs)
            Change();
        if (working == Data.Works)
            return;
        (working, On) = (Data.Works, true);
        Begin(Data.Works ? Work() : Rest());
    }

    /// <summary>His shift is over, or he has rested enough.</summary>
    void Change()
    {
        bool works = !Data.Works;
        var (id, lv) = (Data.index, Data.Staff_Business_lv);
        Data.Staff_Business_work = works ? 1 : 0;
        Data.Staff_Business_work_time = works ? CalcurationBusinessWorkTime(id, lv) : 0;
        Data.Staff_Business_rest_time = works ? 0 : CalcurationBusinessRestTime(id, lv);
        Json_Staff_Business.instance.Save();
    }

    /// <summary>What he does until his shift is over.</summary>
    protected abstract IEnumerator Work();

    /// <summary>And until the next one begins.</summary>
    protected abstract IEnumerator Rest();
}
