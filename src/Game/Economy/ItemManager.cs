using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>What lies on the floors, and what is on its way from there to the counters.
/// Money is in one place at a time: on the floor, underway, or in the ledger.</summary>
public sealed partial class ItemManager : Manager<ItemManager>, ITicks
{
    /// <summary>More than this many of a kind don't lie at one place: the new one takes the oldest in. Crystals come three at a time.</summary>
    static int Most(Money kind) => kind == Money.Crystal ? 3 : 2;

    /// <summary>Further down the buttons of the HUD would lie over it.</summary>
    const float Lowest = 1690;

    /// <summary>Collected quickly one after the other, things sound higher each time, on a scale that never jars.</summary>
    static readonly float[] scale = [0, 2 / 12f, 4 / 12f, 7 / 12f, 9 / 12f, 1];

    readonly List<DropItem> floor = [];
    readonly List<Delivery> underway = [];
    double lastCollected;
    int inARow;

    public void Drop(Room room, Drop drop, Vector2 from, Vector2 to)
    {
        var same = floor.FindAll(d => d.Drop.Kind == drop.Kind && d.Drop.Group == drop.Group);
        var item = Lay(room, drop, from, to);
        if (!drop.IsGift && same.Count >= Most(drop.Kind))
            Join(same[0], item);
    }

    /// <summary>Each of the places holds one piece. When all are taken, the oldest that has a twin makes room and joins it.</summary>
    public void DropAmong(Vector2[] places, Room room, Drop drop, Vector2 from)
    {
        var lying = floor.FindAll(d => d.Drop.Group == drop.Group);
        var free = Array.FindAll(places, p => !lying.Exists(d => d.Place == p));
        if (free.Length > 0)
        {
            Lay(room, drop, from, World.Chance.Pick(free));
            return;
        }
        DropItem? Twin(DropItem item) => lying.FindLast(d => d != item && d.Drop.Kind == item.Drop.Kind);
        var old = lying.Find(d => d.Drop.Kind == drop.Kind) ?? lying.Find(d => Twin(d) != null) ?? lying[0];
        lying.Add(Lay(room, drop, from, old.Place));
        if (Twin(old) is { } twin)
            Join(old, twin);
    }

    /// <summary>Something was left at the place with this number, and waits to be collected.</summary>
    public bool LiesAt(int group) => floor.Exists(d => d.Drop.Group == group);

    DropItem Lay(Room room, Drop drop, Vector2 from, Vector2 to)
    {
        var item = room.Drops.Add(new DropItem(drop, Collect));
        item.Land(from, to with { Y = Math.Min(to.Y, Lowest) });
        floor.Add(item);
        Changed();
        return item;
    }

    void Join(DropItem old, DropItem other)
    {
        other.TakeIn(old.Drop);
        PickUp(old);
    }

    /// <summary>Of some places the one with the most room around it.</summary>
    public Vector2 Roomiest(Room room, IEnumerable<Vector2> places)
    {
        var taken = room.Drops.Children.Select(c => (c as DropItem)?.Place ?? c.Position).ToList();
        float RoomAt(Vector2 place) => taken.Append(new(float.MaxValue)).Min(t => MathF.Min(100, Vector2.Distance(t, place)));
        return places.MaxBy(p => RoomAt(p) + World.Chance.Range(0f, 20f));
    }

    void PickUp(DropItem item)
    {
        floor.Remove(item);
        item.Destroy();
        Changed();
    }

    /// <summary>One drop was touched: all of its kind that lie at the same place go with it.</summary>
    void Collect(DropItem touched)
    {
        // The same finger may meet it twice.
        if (touched.Destroyed)
            return;
        var (kind, _, group, _) = touched.Drop;
        inARow = World.Time - lastCollected < 1.2 ? Math.Min(inARow + 1, scale.Length - 1) : 0;
        lastCollected = World.Time;
        Sfx.Touch.Play(scale[inARow]);
        var at = touched.Middle - new Vector2(0, 50);
        ResourcesManager.instance.Show_Gain(at, Send(kind, d => d.Group == group, scale[inARow]));
        // What the first massage has brought comes with the first touch.
        if (!Json_Tutorial_New.instance.IsDone(t => t.Tutorial_Massage))
            Array.ForEach([Money.Apple, Money.Catnip], GetAll);
    }

    /// <summary>Collects everything of a kind, wherever it lies.</summary>
    public void GetAll(Money kind)
    {
        double sum = Send(kind, d => d.Group is not (Game.Drop.Gift or Game.Drop.OfflineSaleWig), 0);
        int room = ScreenControl.instance.Room_Num;
        bool elsewhere = (kind == Money.Wool && room != RoomNumber.Hair) || (kind == Money.Starfish && room != RoomNumber.Dock);
        if (sum > 0 && !elsewhere && !World.Screens.AnyVisible)
            ResourcesManager.instance.Show_Gain(ResourcesManager.instance.Below(kind), sum);
    }

    /// <summary>Lets drops fly to their counter, together; answers what they are worth.</summary>
    double Send(Money kind, Predicate<Drop> which, float pitch)
    {
        var items = floor.FindAll(d => d.Drop.Kind == kind && which(d.Drop));
        double sum = items.Sum(d => d.Drop.Value);
        if (items.Count == 0)
            return 0;
        var delivery = Deliver(kind, sum, kind == Money.Wool ? () => Deeds.Count(Deed.WoolPicked, sum) : null, pitch);
        // What somebody picks up in a room that is covered flies across nobody's screen.
        bool seen = !World.Screens.AnyVisible;
        foreach (var item in items)
        {
            if (seen)
                delivery.Send(item.Middle, item.Drop.Icon);
            PickUp(item);
        }
        if (!seen)
            Received(delivery);
        return sum;
    }

    /// <summary>Money that belongs to the player from now on. `received` is called when it has reached the ledger.</summary>
    public Delivery Deliver(Money kind, double amount, Action? received = null, float pitch = 0)
    {
        var delivery = new Delivery(this, kind, amount, pitch, received);
        underway.Add(delivery);
        Changed();
        return delivery;
    }

    /// <summary>False when it has been received before.</summary>
    internal bool Received(Delivery delivery)
    {
        if (!underway.Remove(delivery))
            return false;
        Changed();
        delivery.Credit();
        delivery.Received?.Invoke();
        return true;
    }

    /// <summary>Brings in at once what is underway: nothing may hang in the air when the game is saved.</summary>
    public void Settle()
    {
        if (underway.Count == 0)
            return;
        var all = underway.ToArray();
        underway.Clear();
        Changed();
        // First all the money, then whatever else was waiting for it.
        foreach (var delivery in all)
            delivery.Credit();
        foreach (var delivery in all)
            delivery.Received?.Invoke();
    }

    /// <summary>The resort closes: what still lies about is the player's.</summary>
    public void ClearFloor()
    {
        foreach (var item in floor.ToArray())
        {
            PickUp(item);
            item.Drop.Kind.Earn(item.Drop.Value);
        }
        Settle();
    }

    /// <summary>The balances were set anew: what came from the old ones is gone with them.</summary>
    public void Forget()
    {
        if (underway.Count > 0)
            Changed();
        underway.Clear();
        floor.ToList().ForEach(PickUp);
    }

    // The rooms end before the ledger does.
    protected override void Ended() => ClearFloor();

    public void Tick()
    {
        Sweep();
        if (floor.Count > 0 && World.Chance.Percent(2.5))
            World.Chance.Pick(floor).Glint();
        TickTrash();
    }
}
