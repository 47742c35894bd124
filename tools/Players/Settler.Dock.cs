using System.Numerics;
using Mewbay.Engine;
using Mewbay.Game;

namespace Mewbay.Players;

// The dock, where he sits for a few minutes now and then.
public sealed partial class Settler
{
    const double DockEvery = 600,
        Stays = 180;
    double left = double.NegativeInfinity;
    int caught;

    static FishingManager Dock => FishingManager.instance;

    /// <summary>He has built the resort up to its dock, and goes on from there.</summary>
    public void Fish(int days, string resources, TextWriter to)
    {
        Sit(evening, resources);
        HeadStart.To(RoomPlan.Dock.Opening!.Honor - 1);
        Money.Honor.Get(1);
        world.Close();
        to.WriteLine("day    starfish  caught  shop  honor  new since then");
        for (int half = 0; half < 2 * days; half++)
        {
            Sit(evening.AddHours(12 * (half + 1)), resources);
            PlayOn(Sitting);
            to.WriteLine(
                $"{1 + half / 2d, 4:0.0} {Money.Starfish.Owned, 10:0} {caught, 7} {Building.Shop.Level, 5} {Money.Honor.Owned, 6:0}  {bought.Count}: {string.Join(", ", bought.Select(b => b.What).TakeLast(7))}"
            );
            world.Close();
        }
    }

    void GoFishing()
    {
        if (!Dock.Room.Open || world.Time - left < DockEvery)
            return;
        ScreenControl.instance.Jump(RoomNumber.Dock);
        Equip();
        for (double until = world.Time + Stays; world.Time < until; Pass(1))
        {
            while (world.Screens.AnyVisible)
                Leave();
            if (User.UserData_Promote_Stack > 0 && !FishingManager.Full)
                Tap(UIManager.instance.Btn_Promote);
            if (Dock.Room.Drops.Below<DropItem>().FirstOrDefault() is { } fare)
                PickUp(fare);
            if (Dock.List_Fishing_Chair.Find(chair => chair is { Bites: true, Line.Refusal: null }) is { } chair && Json_Fishing_Bait.instance.InUse != null)
                Catch(chair);
        }
        // Rods are mended while he is away.
        foreach (var line in Dock.Lines)
            if (line is { Most: > 0, Repair: 0 } && line.Left < .3 * line.Most)
                line.Begin();
        ScreenControl.instance.Jump(RoomNumber.Massage);
        left = world.Time;
    }

    /// <summary>What a passenger has left on the jetty.</summary>
    void PickUp(DropItem fare)
    {
        ScreenControl.instance.LookAt(fare.Place.X, 0);
        Pass(.2);
        Tap(fare);
    }

    void Catch(Data_Fishing_Chair chair)
    {
        ScreenControl.instance.LookAt(chair.X, 0);
        Pass(.3);
        Tap(chair);
        PullOut();
    }

    /// <summary>Nothing else can be touched while a fish pulls.</summary>
    void PullOut()
    {
        if (!Dock.isFishing)
            return;
        var reel = Game.Reel.Axle;
        world.Input.Down(reel);
        for (float angle = 0; !world.Screens.AnyVisible && angle < 300; angle += .18f)
        {
            world.Input.Move(reel + 160 * new Vector2(MathF.Cos(angle), MathF.Sin(angle)));
            world.Tick();
        }
        world.Input.Up(reel);
        Pass(2);
        if (Press("Button_Ok"))
            caught++;
    }

    /// <summary>Another floor of the shop opens more than furniture does: he doesn't spend on one piece what would be a quarter of it.</summary>
    static bool SavesForFloor(Data_Object piece) =>
        piece is Data_FishingObject && Building.Shop.Floors.FirstOrDefault(floor => floor is { Owned: false, Needs: null }) is { } floor && piece.buy > floor.Buy / 4;

    /// <summary>The tin is filled with the best that he can pay, and then he buys floors before rods.</summary>
    void Equip()
    {
        var tin = Json_Fishing_Bait.instance.Rows;
        if (tin.Sum(bait => bait.Fishing_Bait_Value) < 30)
            tin.FindLast(bait => bait.Needs == null && bait.Price.Money.Owned > 40 * bait.Price.Amount)?.Buy(20);
        IEnumerable<IGoods> goods = [.. Building.Shop.Floors, .. Building.Jetty.Floors, .. Dock.Berths.SelectMany(berth => berth.Boats), .. Dock.Lines.Where(line => Dock.List_Fishing_Chair[line.Number].isEnable).SelectMany(line => line.Rods)];
        while (goods.FirstOrDefault(thing => thing is { Owned: false, Needs: null, Price.Affordable: true }) is { } next && next.Buy())
            Note(Texts.Get(next.Title));
    }
}
