using System.Collections;
using System.Numerics;
using Mewbay.Engine;
using static Mewbay.Game.CalcurationBusinessStaff;

namespace Mewbay.Game;

/// One who works and rests by turns.
public abstract class ShiftWorker(Role role, RoomPlan home, Vector2 place) : BusinessStaff(role, home, place)
{
    bool? working;

    protected override void Live()
    {
        ref double left = ref Data.Works ? ref Data.Staff_Business_work_time : ref Data.Staff_Business_rest_time;
        if ((left -= World.Step) <= 0)
            Change();
        if (working == Data.Works)
            return;
        (working, On) = (Data.Works, true);
        Begin(Data.Works ? Work() : Rest());
    }

    /// His shift is over, or he has rested enough.
    void Change()
    {
        bool works = !Data.Works;
        var (id, lv) = (Data.index, Data.Staff_Business_lv);
        Data.Staff_Business_work = works ? 1 : 0;
        Data.Staff_Business_work_time = works ? CalcurationBusinessWorkTime(id, lv) : 0;
        Data.Staff_Business_rest_time = works ? 0 : CalcurationBusinessRestTime(id, lv);
        Json_Staff_Business.instance.Save();
    }

    /// What he does until his shift is over.
    protected abstract IEnumerator Work();

    /// And until the next one begins.
    protected abstract IEnumerator Rest();
}
