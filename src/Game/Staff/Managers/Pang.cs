using System.Collections;
using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// Leaves the reception, goes from one thing on the floor to the next, and every ten seconds brings in all that lies about. Then he dozes
/// behind his counter.
public sealed class Pang() : ShiftWorker(0, RoomPlan.Massage, Porter.Place)
{
    const double Every = 10;
    const int SecondCounter = 1;
    double time;

    static Porter Porter => MassageManager.instance.Porter;

    protected override void Live()
    {
        base.Live();
        (Porter.On, Porter.Look, Porter.Dozes) = (!On, Look, !On);
        if ((time += World.Step) < Every)
            return;
        time = 0;
        if (Data.Works)
            Collect();
        else if (Json_Object_Massage.instance["Massage_Counter"][SecondCounter].get == 1)
            ReportManager.instance.Roll_Report(23);
    }

    static void Collect()
    {
        var items = ItemManager.instance;
        items.GetAll_Apple();
        items.GetAll_Wool();
        items.GetAll_Catnip();
        if (Json_Tutorial_New.instance.IsDone(t => t.Tutorial_Waterpark_Complete))
            items.GetAll_Shell();
    }

    protected override IEnumerator Work()
    {
        time = 0;
        var room = In(RoomPlan.Massage);
        while (true)
        {
            var lying = room.Drops.Children.OfType<DropItem>().Where(d => !d.Drop.IsGift).Select(d => d.Place).ToList();
            yield return GoTo(room, lying.Count > 0 ? World.Chance.Pick(lying) : Ways.Beside(World.Chance.Pick(Tables)));
            Clip = lying.Count > 0 ? "Cheer" : "Watch";
            yield return Wait.Seconds(1.4);
        }
    }

    protected override IEnumerator Rest()
    {
        time = 0;
        yield return GoTo(In(RoomPlan.Massage), Place);
        On = false;
    }

    static IReadOnlyList<ServicePlace> Tables => MassageManager.instance.List_Massage;
}
