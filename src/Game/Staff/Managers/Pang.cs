using System.Collections;
using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// Goes from one thing on the floor to the next, and every ten seconds brings in all that lies about.
public sealed class Pang() : ShiftWorker(0, new(306, 812))
{
    const double Every = 10;
    double time;

    protected override void AtWork()
    {
        if ((time += World.Step) < Every)
            return;
        time = 0;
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
            yield return GoTo(room, Ways.Aisled(Position, lying.Count > 0 ? World.Chance.Pick(lying) : Ways.Beside(World.Chance.Pick(Tables))));
            Clip = lying.Count > 0 ? "Cheer" : "Watch";
            yield return Wait.Seconds(1.4);
        }
    }

    static IReadOnlyList<ServicePlace> Tables => MassageManager.instance.List_Massage;
}
