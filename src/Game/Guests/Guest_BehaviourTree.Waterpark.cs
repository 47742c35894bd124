using System.Collections;
using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

// In the waterpark he looks after himself: he strolls around the pool, lies in the sun, swims, takes a shower and goes home.
public sealed partial class Guest_BehaviourTree
{
    /// <summary>One lies so far above the foot of a sunbed.</summary>
    const float BedTop = 65;

    /// <summary>A shell lies there in nobody's way, and not on his drink.</summary>
    static readonly Vector2 BesideBed = new(530, 1452);

    static WaterparkManager Waterpark => WaterparkManager.instance;

    /// <summary>His visit to the waterpark, while he is there or on his way.</summary>
    public ParkVisit? Park { get; private set; }

    public bool Afloat => Clip is "Swim" or "Snorkel";

    bool Enter_Waterpark()
    {
        if (!Waterpark.Admits(data_Guest))
            return false;
        (GS, Park) = (Guest_State.Waterpark, new());
        Begin(Bathe(Park));
        return true;
    }

    IEnumerator Bathe(ParkVisit visit)
    {
        yield return Enter(Waterpark.Room);
        promoted.On = false;
        Aim? next = Spot.Gate;
        for (; next is Spot spot; next = Decide(spot, visit))
        {
            yield return Stroll(spot.Place);
            if (spot == Spot.Sunbed && World.Chance.OneIn(2) && Waterpark.TakeSunbed(visit))
                yield return Sunbathe(visit);
        }
        if (next is Plunge way)
            yield return Swim(way, visit);
        yield return Leave_Waterpark();
    }

    /// <summary>Somebody else may come in now.</summary>
    IEnumerator Leave_Waterpark()
    {
        (GS, Park) = (Guest_State.None, null);
        WaitingManager.instance.Next_Guest();
        yield return Walk(Ways.FromPark(Position));
        Exit_Guest();
    }

    /// <summary>He comes in by the gate, in a suit that has never been wet, lets everybody look, and jumps in.</summary>
    public void Invite_Guest_Tutorial_Waterpark(Data_Guest who)
    {
        Invite_Guest(0, who);
        (ClosetId, Look, light.On) = (Wardrobe.Suit, ClothShop.Suits.Worn(ClothShop.Suits.Clothes[0]), false);
        (GS, Park) = (Guest_State.Waterpark, new() { Swims = true });
        Appear(Waterpark.Room, Spot.Gate.Place);
        Begin(Show(Park));
    }

    IEnumerator Show(ParkVisit visit)
    {
        Clip = "Cheer";
        yield return Wait.Seconds(3.3);
        yield return Swim(Plunge.Down, visit);
        yield return Leave_Waterpark();
    }

    /// <summary>Two who look at the same thing stand beside each other.</summary>
    IEnumerator Stroll(Vector2 place)
    {
        yield return Walk(Ways.AroundPool(Position, place + new Vector2(World.Chance.Range(-60f, 60f), World.Chance.Range(-16f, 16f))));
        Clip = "Idle";
        yield return Wait.Seconds(World.Chance.Range(.3f, 1f));
    }

    /// <summary>Into the water only where that is possible now; who can't thinks again.</summary>
    Aim? Decide(Spot spot, ParkVisit visit)
    {
        while (true)
        {
            var next = spot.Draw(World.Chance, ++visit.Moving_Count);
            if (spot == Spot.Gate)
            {
                GetRand_Report_WaterparkEnter_Nocarryin();
                GetReport_WaterparkEnter_Sandbath();
            }
            if (next is not Plunge way || Waterpark.TakePool(visit, way))
                return next;
        }
    }

    IEnumerator Sunbathe(ParkVisit visit)
    {
        visit.Moving_Count += 5;
        var beside = Spot.Sunbed.Place;
        MoveInto(Waterpark.Seat);
        (Clip, Mirrored, light.On) = ("Cheer", false, false);
        yield return this.JumpTo(new(0, -BedTop), 60, 1, .4f);
        Clip = "Lie";
        Effects.Cloud(Waterpark.Room.Furniture["sunbed"]);
        Leave_Shell(6, BesideBed, "Waterpark_Chair", "Waterpark_Item");
        GetDictionary_Guest(asked: false);
        GetReport_TanningtoSunbed();
        yield return Wait.Seconds(WaterparkManager.Stay);
        MoveInto(Here.Floor);
        Clip = "Cheer";
        yield return this.JumpTo(beside, 60, 1, .4f);
        visit.Uses = null;
    }

    IEnumerator Swim(Plunge way, ParkVisit visit)
    {
        yield return Walk(Ways.AroundPool(Position, way.Place));
        Leave_Shell(way.Id, Position, way.Needs);
        GetRand_Report_SwimRaccon();
        GetReport_Snorkeling();
        GetReport_Waterpool_HamsterAll();
        if (way == Plunge.Dive)
            GetReport_DivingofMango();
        (StandsAt, light.On) = (Y, false);
        yield return way.Enter(this);
        visit.Uses = null;
        Upright();
        // With a tube one can't look for fish.
        Clip = ClosetId is Wardrobe.Tube or Wardrobe.Everything || !World.Chance.OneIn(3) ? "Swim" : "Snorkel";
        Waterpark.Pool.Splash(Position);
        GetDictionary_Guest(asked: false);
        Deeds.Count(Deed.GuestSwam);
        double until = World.Time + WaterparkManager.Stay;
        while (World.Time < until)
        {
            yield return Wait.Seconds(World.Chance.Range(.7f, 1.5f));
            visit.Stroke = Waterpark.Pool.Roomiest(this);
            var stroke = this.MoveAtSpeed(visit.Stroke, Room.Step * World.Chance.Range(.3f, .7f));
            yield return Wait.Until(() => stroke.Done || World.Time >= until);
        }
        visit.Swims = false;
        yield return this.MoveAtSpeed(Pool.Ladder, Room.Step);
        Waterpark.Pool.Splash(Position);
        Clip = "Cheer";
        yield return this.JumpTo(Pool.Bank, 60, 1, .5f);
        GetReport_PoolExitShower();
        yield return Shower(visit);
    }

    /// <summary>On his feet, as if he had never stood on his head.</summary>
    void Upright()
    {
        this.StopTweens(Channel.Turn);
        (Turn, Pivot, StandsAt) = (0, new(.5f, 1), null);
    }

    IEnumerator Shower(ParkVisit visit)
    {
        Clip = "Idle";
        yield return Wait.Until(() => Waterpark.TakeShower(visit));
        yield return Walk(Waterpark.Shower);
        (Clip, Mirrored) = ("Wash", false);
        yield return Waterpark.Rain();
        Clip = "Cheer";
        Effects.Rise(this, "fx/heart", 4);
        yield return Wait.Seconds(1.1);
    }

    /// <summary>`used` are the kinds of furniture that made it so nice.</summary>
    void Leave_Shell(int id, Vector2 foot, params string?[] used)
    {
        var drop = new Drop(Money.Shell, WaterparkManager.Shells(used.OfType<string>()), id);
        ItemManager.instance.Drop(Here, drop, Here.Floor.FromScreen(Middle), foot + new Vector2(World.Chance.Range(-45f, 0), 10));
    }
}
