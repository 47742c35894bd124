using System.Collections;
using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>A guest of the dock. He strolls about until he finds a free chair, and goes home when he has seen a fish.</summary>
public sealed class Guest_BehaviourTree_Fishing : Visitor
{
    /// <summary>Where guests stroll, between the shops and the chairs.</summary>
    static readonly Vector2 shops = new(160, 980),
        chairs = new(QuayEnds, 1100);
    public const float QuayEnds = 2600;
    public static readonly Vector2 Entrance = new(-70, 1030);

    /// <summary>Drops on the jetty have numbers of their own.</summary>
    const int Fares = 58000;

    static FishingManager Dock => FishingManager.instance;
    static Room Room => Dock.Room;

    /// <summary>Where he sits, or will. Nobody else sits there meanwhile.</summary>
    public Data_Fishing_Chair? Current_FishingZone { get; private set; }

    /// <summary>The boat to which he walks.</summary>
    public Data_Fishing_Boat? Cur_Boarding_Boat { get; private set; }

    public Guest_BehaviourTree_Fishing() => On = false;

    /// <summary>He comes in from the beach.</summary>
    public void Invite_Guest() => Come(GuestDraw.Next(), Entrance, Visit());

    /// <summary>The first to fish comes from nearby, and straight to the chair.</summary>
    public void Invite_Guest_Tutorial()
    {
        var chair = Dock.List_Fishing_Chair[0];
        Come(Json_Guest.instance.Rows[0], new(chair.X - World.Design.X / 2, Entrance.Y), Fish(chair));
    }

    /// <summary>He steps off a boat, and leaves his fare at once: nothing of it can be lost.</summary>
    public void Return(Data_Fishing_Boat boat)
    {
        var berth = boat.Berth;
        Come(berth.Passenger, Landing(boat), Go_Home());
        (Look, boat.Worn) = (boat.Worn!, null);
        ItemManager.instance.Drop(Room, new(Money.Starfish, berth.Fare, Fares + berth.Number), Position - new Vector2(0, 90), Position + new Vector2(-20, 30));
        berth.Moor();
        GetDictionary_Guest(asked: false);
    }

    void Come(Data_Guest who, Vector2 place, IEnumerator visit)
    {
        (On, Current_FishingZone, Cur_Boarding_Boat) = (true, null, null);
        Dress(who);
        Appear(Room, place);
        Alpha = 0;
        this.FadeTo(1, .4f);
        Begin(Stay(visit));
    }

    IEnumerator Stay(IEnumerator visit)
    {
        yield return visit;
        yield return Walk(new Vector2(Math.Min(X, chairs.X), chairs.Y), Entrance);
        yield return this.FadeTo(0, .3f);
        On = false;
    }

    IEnumerator Visit()
    {
        IEnumerator? plan;
        do
            yield return Random_Move();
        while ((plan = Decide_Behaviour()) == null);
        yield return plan;
        yield return Random_Move();
    }

    IEnumerator Go_Home()
    {
        Clip = "Cheer";
        Effects.Rise(this, "fx/heart", 4);
        yield return Wait.Seconds(1.4);
        yield return Walk(Head);
    }

    public static Vector2 Somewhere()
    {
        var chance = World.Current.Chance;
        return new(chance.Range(shops.X, chairs.X), chance.Range(shops.Y, chairs.Y));
    }

    IEnumerator Random_Move()
    {
        yield return Walk(Somewhere());
        Clip = "Idle";
        yield return Wait.Seconds(World.Chance.Range(.5f, 3.5f));
    }

    /// <summary>A lot says whether he looks for a chair, and on which side of the quay, or for a boat. What he finds is his at once.</summary>
    IEnumerator? Decide_Behaviour()
    {
        int lot = World.Chance.Range(0, 4);
        if (lot is 1 or 2 && (Current_FishingZone = Dock.List_Fishing_Chair.Skip(2 * lot - 2).Take(2).FirstOrDefault(chair => chair.isEmpty)) is { } chair)
            return Fish(chair);
        if (lot == 3 && (Cur_Boarding_Boat = Dock.List_Boats.Find(boat => boat.isFree)) is { } boat)
            return Board(boat);
        return null;
    }

    /// <summary>Where the jetty begins, and where one steps into a boat.</summary>
    static Vector2 Head => new(Dock.Pier.X, chairs.Y - 20);

    static Vector2 Landing(Data_Fishing_Boat boat) => new(Dock.Pier.X + (boat.Home.X < Dock.Pier.X ? -44 : 44), boat.Home.Y - 10);

    IEnumerator Board(Data_Fishing_Boat boat)
    {
        yield return Walk(Head, Landing(boat));
        Clip = "Cheer";
        yield return this.JumpTo(boat.Home - new Vector2(0, 20), 90, 1, .5f);
        yield return this.FadeTo(0, .2f);
        boat.Worn = Look;
        boat.Berth.Cast_Off(data_Guest);
        On = false;
    }

    IEnumerator Fish(Data_Fishing_Chair chair)
    {
        Current_FishingZone = chair;
        yield return Walk(new Vector2(chair.X, chairs.Y), chair.Position);
        MoveInto(chair.Seat);
        (Clip, Mirrored) = ("Fish", false);
        yield return this.JumpTo(default, 30, 1, .3f);
        yield return chair.Fishing(this);
        GetDictionary_Guest(asked: true);
        MoveInto(Room.Floor);
        Clip = "Cheer";
        yield return this.JumpTo(chair.Position - new Vector2(0, 60), 60, 1, .35f);
        Current_FishingZone = null;
        Effects.Rise(this, "fx/heart", 4);
        yield return Wait.Seconds(1);
    }
}
