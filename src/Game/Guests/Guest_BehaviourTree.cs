using System.Collections;
using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>One guest, from door to door. What he holds (a place, somebody who serves him, a turn in a line) changes hands only in this class:
/// he takes a place in Take, staff in Serve, and gives everything back in Leave.</summary>
public sealed partial class Guest_BehaviourTree : Visitor, IWaits
{
    readonly Sprite promoted = new("icon/promote", 40) { Position = new(40, -34), On = false };
    readonly Sprite angry = new("icon/angry", 62) { Position = new(46, -170), On = false };

    /// <summary>Who dresses up leaves it at home, and where he lies or swims he needs none.</summary>
    readonly NightLight light = new();
    int promote_type;

    public Guest_State GS { get; private set; }

    /// <summary>Where he is served, or will be.</summary>
    public ServicePlace? Target { get; private set; }

    /// <summary>The resort's own staff have just failed to serve him; they leave him alone for a while.</summary>
    public bool auto_Delay { get; private set; }

    public Guest_BehaviourTree()
    {
        (On, Solid, Reach) = (false, false, 10);
        Add(promoted);
        Add(angry);
        Add(light);
        Touch = new Touch(this, ReceiveService);
    }

    public bool Prepared => GS == Guest_State.Prepared;

    /// <summary>He comes in. `promote_type` isn't 0 when somebody called him.</summary>
    public void Invite_Guest(int promote_type, Data_Guest? who = null)
    {
        var expected = who == null ? Pooling_Guest.instance.TakeExpected() : null;
        Dress(who ?? expected?.Guest ?? GuestDraw.Next());
        Look = expected?.Look ?? Look;
        On = true;
        this.promote_type = promote_type;
        (GS, auto_Delay, Target, Park) = (Guest_State.None, false, null, null);
        (promoted.On, angry.On) = (promote_type != 0, false);
        light.On = GameManager.instance.isNight && Look == data_Guest.Look;
        (Alpha, Scale, Clip, Solid) = (0, Vector2.One, "Walk", false);
        Upright();
        Appear(MassageManager.instance.Room, Ways.Entrance + new Vector2(World.Chance.Range(-22f, 22f), 0));
        ComeIn();
        MassageManager.instance.Welcome();
        Begin(Arrive());
        GetRand_Report_Dictionary20();
        GetRand_Report_MassageSkill_20();
        GetRand_Report_Monkey_Trio();
    }

    /// <summary>The resort's staff come back to him later.</summary>
    void Delay_Auto()
    {
        auto_Delay = true;
        After(10, EndDelay);
    }

    void EndDelay() => auto_Delay = false;
}
