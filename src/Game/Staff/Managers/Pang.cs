using System.Collections;
using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>Leaves the reception and goes to what lies on the floor. Every ten seconds he holds up his paws, and all of it flies to the counters.
/// After work he dozes behind his own.</summary>
public sealed class Pang() : ShiftWorker(Role.Pang, RoomPlan.Massage, Porter.Place)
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
            ReportManager.instance.Roll_Report(Report.TwoDesks);
    }

    void Collect()
    {
        if (Lying.Any())
            Begin(Cheer());
        foreach (var money in Money.All.Where(Takes))
            ItemManager.instance.GetAll(money);
    }

    /// <summary>Honor and crystals are for the player to find.</summary>
    static bool Takes(Money money) =>
        money == Money.Apple
        || money == Money.Wool
        || money == Money.Catnip
        || (money == Money.Shell && Json_Tutorial_New.instance.IsDone(t => t.Tutorial_Waterpark_Complete));

    /// <summary>Whether he brings this in.</summary>
    public static bool Takes(DropItem item) => !item.Drop.IsGift && Takes(item.Drop.Kind);

    protected override IEnumerator Work()
    {
        time = 0;
        return Round();
    }

    IEnumerator Cheer()
    {
        Clip = "Cheer";
        yield return Wait.Seconds(1.4);
        yield return Round();
    }

    /// <summary>From one thing to the next, and where nothing lies, from table to table.</summary>
    IEnumerator Round()
    {
        while (true)
        {
            var item = World.Chance.Pick(Lying.DefaultIfEmpty().ToList());
            yield return GoTo(Room, item != null ? Ways.Beside(item.Place) : Ways.Beside(AnyPlace(Room)));
            Clip = "Watch";
            yield return Wait.Seconds(1.4);
            while (item is { Destroyed: false })
                yield return null;
        }
    }

    protected override IEnumerator Rest()
    {
        time = 0;
        yield return GoTo(Room, Place);
        On = false;
    }

    static Room Room => In(RoomPlan.Massage);

    static IEnumerable<DropItem> Lying => Room.Drops.Children.OfType<DropItem>().Where(Takes);
}
