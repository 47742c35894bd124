using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>Everything in the resort that takes its time.</summary>
public sealed class Clocks : Manager<Clocks>, ITicks
{
    readonly SavedTimer[] all =
    [
        Roulette.Timer,
        Palm.Timer,
        Data_Hair_Train.instance.Timer,
        Data_Hair_SaleStand.instance.Timer,
        .. CraftManager.instance.Timers,
        .. RestManager.instance.List_Cushions.Select(cushion => cushion.Timer),
        .. FishingManager.instance.Lines.Select(line => line.Timer),
        .. FishingManager.instance.Berths.Select(berth => berth.Timer),
        .. BusinessManager.instance.Timers,
        .. StoreManager.instance.Timers,
    ];

    /// <summary>What the player would come back for: in how many seconds, and what there is to say then. Of what is alike, the last
    /// one counts.</summary>
    public IEnumerable<(double Seconds, string Title, string Text)> Due =>
        from timer in all
        where timer is { Runs: true, Notice: not null } && timer.Awaited()
        group timer.Left by timer.Notice into alike
        let last = alike.Max()
        orderby last
        select (last, Texts.Get(alike.Key.Title), Texts.Get(alike.Key.Text));

    public void Tick()
    {
        if (GameManager.instance.isGameInitialize)
        {
            Array.ForEach(all, timer => timer.Pass());
            Socks.Tick();
        }
    }

    /// <summary>So many seconds have passed while nobody played.</summary>
    public void CatchUp(double seconds)
    {
        foreach (var timer in all.Where(timer => !timer.OnlyInPlay))
            timer.Shorten(seconds);
        Socks.CatchUp(seconds);
    }
}
