using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

// What a guest leaves beside the place where he was served.
public abstract partial class ServicePlace
{
    public void Pay()
    {
        var guest = Guest!.data_Guest;
        DropApples();
        Drop(Money.Catnip, 1);
        // The table counts the cases in a hundred from 0, so 4 is five of them.
        if (guest.Guest_Add_Money != 0 && World.Chance.Percent((int)guest.Guest_Add_Money + 1))
            DropApples();
        PayMore(guest);
        foreach (var feast in Feast.Today.Where(_ => GameManager.instance.isGameInitialize))
            if (feast.Leaves is var (kind, oneIn) && World.Chance.OneIn(oneIn))
                Drop(kind, 1);
    }

    /// <summary>What only some guests leave, or only in this room.</summary>
    protected abstract void PayMore(Data_Guest guest);

    /// <summary>Crystals come from anybody now and then.</summary>
    protected void DropCrystals()
    {
        if (World.Chance.Percent(5))
            for (int n = World.Chance.Range(1, 4); n > 0; n--)
                Drop(Money.Crystal, 1);
    }

    void DropApples()
    {
        int furniture = Pieces.Where(p => p.get == 1).Sum(p => p.add_ability);
        var (value, look) = Pays.Multiplied(furniture + Tip + (InCharge_Staff?.tip ?? 0));
        Drop(Money.Apple, value, look);
    }

    /// <summary>It hops down and comes to rest before the place.</summary>
    protected void Drop(Money kind, int value, int look = 0) =>
        ItemManager.instance.DropAmong(PayPlaces, Service.Room, new(kind, value, id, look), Position - new Vector2(0, 130));
}
