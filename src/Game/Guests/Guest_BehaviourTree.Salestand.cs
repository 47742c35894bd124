using System.Collections;
using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

// After a massage some guests look at the wigs in the hair salon before they go home.
public sealed partial class Guest_BehaviourTree
{
    static Data_Hair_SaleStand SaleStand => Data_Hair_SaleStand.instance;

    IEnumerator Enter_Salestand()
    {
        yield return Enter(SaleStand.Room);
        yield return Walk(Ways.ToStand(Position));
        int max_move_salestand = World.Chance.Range(3, 6);
        for (int cur_move_salestand = 0; cur_move_salestand <= max_move_salestand; cur_move_salestand++)
        {
            Clip = "Idle";
            yield return Wait.Seconds(cur_move_salestand < max_move_salestand ? 1.5 : .5);
            yield return Walk(World.Chance.Pick(Ways.BesideStand));
        }
        yield return Behaviour_Salestand();
    }

    /// <summary>Every other guest buys, as long as there is something, and goes home as somebody else.</summary>
    IEnumerator Behaviour_Salestand()
    {
        if (World.Chance.OneIn(2) || SaleStand.Sell() is not { } sale)
            yield break;
        GetRand_Report_Coconut_Salestand();
        var foot = Position + new Vector2(World.Chance.Range(-45f, 45f), 30);
        ItemManager.instance.Drop(SaleStand.Room, new(Money.Apple, sale.Value, Data_Hair_SaleStand.id, sale.Look), Position - new Vector2(0, 90), foot);
        (Look, Clip) = ($"{Look}+{sale.Wig.Picture}", "Cheer");
        Effects.Rise(this, "fx/heart", 4);
        yield return Wait.Seconds(1.4);
    }
}
