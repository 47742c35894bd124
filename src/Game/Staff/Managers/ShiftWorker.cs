using System.Collections;
using System.Numerics;
using Mewbay.Engine;
using static Mewbay.Game.CalcurationBusinessStaff;

namespace Mewbay.Game;

/// One who works and sleeps by turns. His basket stands in the rest area.
public abstract class ShiftWorker(int role, Vector2 bed) : BusinessStaff(role, RoomPlan.Rest, bed)
{
    bool? working;

    protected override void Live()
    {
        ref double left = ref Data.Works ? ref Data.Staff_Business_work_time : ref Data.Staff_Business_rest_time;
        if ((left -= World.Step) <= 0)
            Change();
        if (Data.Works)
            AtWork();
        if (working == Data.Works)
            return;
        if (working == null)
            In(RoomPlan.Rest).Floor.Add(new Sprite("prop/basket", 250, 100) { Pivot = new(.5f, .44f) }).At(Place.X, Place.Y - 1);
        working = Data.Works;
        Begin(Data.Works ? Work() : Rest());
    }

    /// His shift is over, or he has slept enough.
    void Change()
    {
        bool works = !Data.Works;
        var (id, lv) = (Data.index, Data.Staff_Business_lv);
        Data.Staff_Business_work = works ? 1 : 0;
        Data.Staff_Business_work_time = works ? CalcurationBusinessWorkTime(id, lv) : 0;
        Data.Staff_Business_rest_time = works ? 0 : CalcurationBusinessRestTime(id, lv);
        Json_Staff_Business.instance.Save();
    }

    /// Called in every tick of a shift.
    protected virtual void AtWork() { }

    /// What he does until his shift is over.
    protected abstract IEnumerator Work();

    protected virtual IEnumerator Rest()
    {
        yield return GoTo(In(RoomPlan.Rest), Place);
        Clip = "Rest";
    }
}
