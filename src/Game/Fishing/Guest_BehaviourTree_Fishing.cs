using System.Collections;
using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// A guest of the dock. He strolls about until he finds a free chair, and goes home when he has seen a fish.
public sealed class Guest_BehaviourTree_Fishing : Visitor
{
    /// Where guests stroll, between the shops and the chairs.
    static readonly Vector2 shops = new(160, 980),
        chairs = new(2600, 1100);
    static readonly Vector2 entrance = new(-70, 1030);

    static FishingManager Dock => FishingManager.instance;
    static Room Room => Dock.Room;

    /// Where he sits, or will. Nobody else sits there meanwhile.
    public Data_Fishing_Chair? Current_FishingZone { get; private set; }

    public Guest_BehaviourTree_Fishing() => On = false;

    /// He comes in from the beach.
    public void Invite_Guest() => Come(GuestDraw.Next(), entrance, Visit());

    /// The first to fish comes from nearby, and straight to the chair.
    public void Invite_Guest_Tutorial()
    {
        var chair = Dock.List_Fishing_Chair[0];
        Come(Json_Guest.instance.Rows[0], new(chair.X - World.Design.X / 2, entrance.Y), Visit(chair));
    }

    void Come(Data_Guest who, Vector2 place, IEnumerator visit)
    {
        (On, Current_FishingZone) = (true, null);
        Dress(who);
        Appear(Room, place);
        Alpha = 0;
        this.FadeTo(1, .4f);
        Begin(visit);
    }

    IEnumerator Visit(Data_Fishing_Chair? chair = null)
    {
        for (; chair == null; chair = Decide_Behaviour())
            yield return Random_Move();
        yield return Fish(chair);
        yield return Random_Move();
        yield return Walk(entrance);
        yield return this.FadeTo(0, .3f);
        On = false;
    }

    IEnumerator Random_Move()
    {
        yield return Walk(new Vector2(World.Chance.Range(shops.X, chairs.X), World.Chance.Range(shops.Y, chairs.Y)));
        Clip = "Idle";
        yield return Wait.Seconds(World.Chance.Range(.5f, 3.5f));
    }

    /// A lot says on which side of the quay he looks for a chair, if he does at all.
    Data_Fishing_Chair? Decide_Behaviour() =>
        World.Chance.Range(0, 3) switch
        {
            0 => Dock.List_Fishing_Chair.Take(2).FirstOrDefault(chair => chair.isEmpty),
            1 => Dock.List_Fishing_Chair.Skip(2).FirstOrDefault(chair => chair.isEmpty),
            _ => null,
        };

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
