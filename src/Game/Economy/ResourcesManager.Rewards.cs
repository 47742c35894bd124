using System.Collections;
using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

// Rewards that are worth a little show.
public sealed partial class ResourcesManager
{
    /// <summary>A reward that was claimed on a screen flies from there to its counter.</summary>
    public void Get_Quest_Reward(Money kind, double amount, Vector2 from) =>
        ItemManager
            .instance.Deliver(kind, amount, () =>
            {
                Show_Gain(Below(kind), amount);
                if (kind == Money.Apple || kind == Money.Churu || kind == Money.Crystal)
                    World.Screens.Hide(UI_Popup_Attendance.Regular);
            })
            .Send(from);

    /// <summary>Under a counter, where a text has room to rise.</summary>
    public Vector2 Below(Money kind) => Wallet[kind].Icon.Middle + new Vector2(60, 200);

    /// <summary>Pieces spring up around a point, rest for a moment, and fly to their counter. The money is the player's from the start.</summary>
    void Burst(Money kind, double amount, Vector2 around, int pieces, float spread, Action? received = null) =>
        Run(Burst(ItemManager.instance.Deliver(kind, amount, received), kind.Icon, around, pieces, spread));

    IEnumerator Burst(Delivery delivery, string icon, Vector2 around, int pieces, float spread)
    {
        var shown = new List<Sprite>();
        for (int i = 0; i < pieces; i++)
        {
            var piece = Sky.Add(new Sprite("icon/" + icon, 62));
            piece.Position = piece.PositionAt(around);
            var to = piece.Position + new Vector2(World.Chance.Range(-spread, spread), World.Chance.Range(-spread, spread) * .6f);
            var rolls = new Vector2(to.X >= piece.X ? 15 : -15, 15);
            piece.JumpTo(to, 90, 1, .6f).Then(() => piece.JumpTo(to + rolls, 30, 1, .3f));
            shown.Add(piece);
            yield return Wait.Seconds(.05);
        }
        yield return Wait.Seconds(.5);
        foreach (var piece in shown)
            delivery.Send(piece);
    }

    /// <summary>Pays out the reception's till.</summary>
    public void Get_CounterReward()
    {
        double amount = User.UserData_Counter_Apple;
        User.UserData_Counter_Apple = 0;
        Save();
        float share = (float)(amount / Json_Object_Massage.instance.Get_MaxApple() * 100);
        int pieces = share switch
        {
            < .3f => World.Chance.Range(2, 4),
            < .7f => World.Chance.Range(5, 11),
            _ => World.Chance.Range(20, 25),
        };
        Deeds.Count(Deed.TillEmptied);
        Burst(Money.Apple, amount, Data_Counter.instance.Middle, pieces, 170);
    }

    /// <summary>What the salon's train has brought home. `received` sends it on its way again.</summary>
    public void Get_TrainAdventure_Reward(Money kind, int amount, Vector2 from, Action received)
    {
        World.Platform.Log.Say("Get Train Reward");
        (User.UserData_TrainAdventure_Time, User.UserData_TrainAdventure_Reward) = (0, 0);
        Save();
        Burst(kind, amount, from, World.Chance.Range(10, 21), 45, () =>
        {
            received();
            ReportManager.instance.Get_Report(Report.TrainHome);
        });
    }
}
