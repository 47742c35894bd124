using System.Collections;
using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// One guest, from door to door. What he holds (a table, a masseur, a place in a line) changes hands only in this class:
/// he takes a table in TakeTable, a masseur in Serve, and gives everything back in Leave.
public sealed partial class Guest_BehaviourTree : Figure
{
    readonly Sprite promoted = new("icon/promote", 40) { Position = new(40, -34), On = false };
    readonly Sprite angry = new("icon/angry", 62) { Position = new(46, -170), On = false };
    Steps? visit;
    float lastX;
    int promote_type;

    public Guest_State GS { get; private set; }
    public Data_Guest data_Guest { get; private set; } = new();
    public Data_MassageTable? Target_Table { get; private set; }
    public Data_Staff_Massage? InCharge_Staff_Massage { get; private set; }

    /// What he wears, as the wardrobe counts outfits.
    public int ClosetId { get; private set; }

    /// The resort's own staff have just failed to serve him; they leave him alone for a while.
    public bool auto_Delay { get; private set; }

    public Guest_BehaviourTree()
    {
        (On, Solid, Reach, Anchor) = (false, false, 10, default);
        Add(promoted);
        Add(angry);
    }

    public bool Prepared => GS is Guest_State.Massage_Prepared or Guest_State.Hair_Prepared;

    /// He comes in. `promote_type` isn't 0 when somebody called him.
    public void Invite_Guest(int promote_type)
    {
        On = true;
        this.promote_type = promote_type;
        (GS, auto_Delay, Target_Table, InCharge_Staff_Massage) = (Guest_State.None, false, null, null);
        data_Guest = GuestDraw.Next();
        (ClosetId, Look) = Wardrobe.Choose(data_Guest);
        (promoted.On, angry.On) = (promote_type != 0, false);
        (Alpha, Scale, Clip) = (0, Vector2.One, "Walk");
        MassageManager.instance.Room.Floor.Add(this);
        standing = default;
        Position = Ways.Entrance + new Vector2(World.Chance.Range(-22f, 22f), 0);
        this.FadeTo(1, .4f);
        MassageManager.instance.Welcome();
        Begin(Arrive());
        GetRand_Report_Dictionary20();
        GetRand_Report_MassageSkill_20();
        GetRand_Report_Monkey_Trio();
    }

    /// A guest does one thing at a time: what he was doing ends here.
    void Begin(IEnumerator steps)
    {
        visit?.Stop();
        this.StopTweens(Channel.Place);
        visit = Run(steps);
    }

    /// Walks through the points and looks where he goes.
    Tween Walk(params Vector2[] way)
    {
        Clip = "Walk";
        return this.WalkPath(way, Room.Step * 1.15f);
    }

    public override void Tick()
    {
        base.Tick();
        if (Clip == "Walk" && MathF.Abs(X - lastX) > .2f)
            Mirrored = X < lastX;
        lastX = X;
    }

    /// The resort's staff come back to him later.
    void Delay_Auto()
    {
        auto_Delay = true;
        After(10, EndDelay);
    }

    void EndDelay() => auto_Delay = false;

    protected override void Pressed(Vector2 screen)
    {
        var game = GameManager.instance;
        if (game.Select_Guest == null && !game.isStory && !game.isTutorial)
            game.Select_Scale(this);
    }

    protected override void Tapped()
    {
        if (GameManager.instance.Select_Guest != this)
            return;
        ReceiveService();
        GameManager.instance.UnSelect_Scale(this);
    }

    protected override void Left()
    {
        if (GameManager.instance.Select_Guest == this)
            GameManager.instance.UnSelect_Scale(this);
    }
}
