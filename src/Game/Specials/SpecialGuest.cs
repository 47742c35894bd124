using System.Collections;
using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// A guest who doesn't come to be served. He has a story, and something that only he does, until he is sent away. Whatever ends
/// his visit goes through Exit_Special_Guest, and everything else follows from that he is here.
public abstract class SpecialGuest : Visitor
{
    /// Where there is room for somebody to be seen: on both sides of the line, and before it.
    protected static readonly Vector2 LeftOfLine = new(420, 806),
        RightOfLine = new(676, 824),
        BeforeLine = new(540, 1650);

    /// Over the heads of all who stand in the room: that he wants to be tapped, and whatever else he shows.
    protected readonly Node Above = new()
    {
        On = false,
        Anchor = default,
        Scale = new(.8f),
    };
    protected readonly Wish point = new() { Anchor = default, Position = new(0, 20) };

    /// How far above his feet, or what he lies on, one sees what he shows.
    protected float Tall;

    /// His number among the special guests: `Guest_Sprite_Num` of his row.
    public readonly int Number;

    /// The first line of what he tells when he is met.
    public readonly int Story;

    protected SpecialGuest(int number, int story)
    {
        (Number, Story, On, Reach) = (number, story, false, 20);
        Above.Add(point).SpeaksFor = this;
        Touch = new Touch(this, Answer);
    }

    public Data_Guest Row => Json_Guest.instance.Rows.Find(row => row.IsSpecial && row.Guest_Sprite_Num == Number)!;

    protected static GameManager Game => GameManager.instance;
    protected static SpecialGuestManager Others => SpecialGuestManager.instance;

    /// On his way to the door. Nothing is asked of him any more.
    public bool Leaving { get; private set; }

    public bool Present => On && !Leaving;

    /// The lot may bring him. Some have a time of their own.
    public virtual bool ByLot => true;

    /// One of the three who may be here at a time.
    public virtual bool HoldsPlace => Present;

    protected override bool Performs => Leaving && On;

    protected bool Heard => Json_Special_Story.instance.Heard(Story);

    /// Where he is in his room, also when he lies on something.
    public Vector2 Place => Here.Floor.FromScreen(ToScreen(Pivot * Box));

    /// Comes in, by the door of the massage room if by no other.
    protected virtual void Enter()
    {
        Appear(MassageManager.instance.Room, Ways.Entrance + new Vector2(World.Chance.Range(-22f, 22f), 0));
        MassageManager.instance.Welcome();
    }

    /// What he does until he is tapped, or sent away.
    protected abstract IEnumerator Visit();

    /// Somebody has tapped him.
    protected abstract void Answer();

    /// He has told what he had to tell.
    public virtual void Told() => Exit_Special_Guest();

    /// The player has taken what he offered.
    public virtual void Agreed() { }

    /// The player wants nothing of it.
    public virtual void Refused() => Exit_Special_Guest();

    /// He is sent away, or has had enough: what he gives back, and what remains of him.
    protected virtual void Leave() { }

    public void Invite_Special_Guest()
    {
        Dress(Row);
        Tall = World.Platform.Bodies.Height(Look);
        (On, Leaving, Solid, Alpha, Scale) = (true, false, false, 0, Vector2.One);
        (Clip, StandsAt, point.On) = ("Walk", null, false);
        Enter();
        Here.Signs.Add(Above).On = true;
        this.FadeTo(1, .4f);
        Begin(Visit());
    }

    /// The one way out, however the visit ends.
    public void Exit_Special_Guest()
    {
        if (!Present)
            return;
        (Leaving, Solid, Above.On) = (true, false, false);
        Leave();
        Begin(Out());
    }

    protected virtual IEnumerator Out()
    {
        MoveInto(Here.Floor);
        (Anchor, StandsAt) = (default, null);
        yield return Walk(Ways.ToDoor(Position));
        yield return this.FadeTo(0, .4f);
        On = false;
    }

    /// He has arrived, and can be tapped.
    protected void Ready(bool asks = true)
    {
        Sfx.Special_Visit.Play();
        Solid = true;
        if (asks)
            point.Show("icon/exclaim");
    }

    /// He has the player's attention, and needn't ask for it any more.
    protected void Noticed() => point.On = false;

    /// Tells his story to whoever hasn't heard it and has time for it, and goes on.
    protected void Speak()
    {
        Noticed();
        if (Heard || !Game.PlayerIsFree || World.Screens.AnyVisible)
            Told();
        else
            Others.Show_SpecialStory(Story, this);
    }

    /// Tells who he is; whoever knows that hears at once what he has in mind.
    protected void Propose()
    {
        Sfx.Touch.Play();
        Others.Show_SpecialStory(Heard ? Story + 100 : Story, this);
    }

    /// Makes his offer. He can't be asked again until it has been answered.
    public void Offer(string name)
    {
        Solid = false;
        Noticed();
        if (UIManager.Open<UI_SpecialGuest>(UI_SpecialGuest.Names + name) == null)
            Exit_Special_Guest();
    }

    public override void Tick()
    {
        base.Tick();
        if (Above.On)
            Above.Position = Above.PositionAt(ToScreen(Pivot * Box - new Vector2(0, Tall - 14)));
    }
}
