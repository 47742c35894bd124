using System.Collections;
using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>A guest who doesn't come to be served. He has a story, and something that only he does, until he is sent away. Whatever ends
/// his visit goes through Exit_Special_Guest, and everything else follows from that he is here.</summary>
public abstract class SpecialGuest : Visitor
{
    /// <summary>Where there is room for somebody to be seen, and nobody walks: below the pond.</summary>
    protected static readonly Vector2[] Posts = [new(714, 824), new(830, 830), new(884, 836)];

    /// <summary>Where he stands, or will in a moment.</summary>
    Vector2 post;

    /// <summary>Over the heads of all who stand in the room: that he wants to be tapped, and whatever else he shows.</summary>
    protected readonly Node Above = new()
    {
        On = false,
        Anchor = default,
        Scale = new(.8f),
    };
    protected readonly Wish point = new() { Anchor = default, Position = new(0, 20) };

    /// <summary>How far above his feet, or what he lies on, one sees what he shows.</summary>
    protected float Tall;

    /// <summary>His number among the special guests: `Guest_Sprite_Num` of his row.</summary>
    public readonly int Number;

    /// <summary>The first line of what he tells when he is met.</summary>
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

    /// <summary>On his way to the door. Nothing is asked of him any more.</summary>
    public bool Leaving { get; private set; }

    public bool Present => On && !Leaving;

    /// <summary>The lot may bring him. Some have a time of their own.</summary>
    public virtual bool ByLot => true;

    /// <summary>One of the three who may be here at a time.</summary>
    public virtual bool HoldsPlace => Present;

    protected override bool Performs => Leaving && On;

    protected bool Heard => Json_Special_Story.instance.Heard(Story);

    /// <summary>Where he is in his room, also when he lies on something.</summary>
    public Vector2 Place => Here.Floor.FromScreen(ToScreen(Pivot * Box));

    /// <summary>Comes in, by the door of the massage room if by no other.</summary>
    protected virtual void Enter()
    {
        Appear(MassageManager.instance.Room, Ways.Entrance + new Vector2(World.Chance.Range(-22f, 22f), 0));
        MassageManager.instance.Welcome();
    }

    /// <summary>A post that none of the others has.</summary>
    protected Vector2 Post()
    {
        var free = Posts.Where(place => !Others.All.Any(other => other != this && other.Present && other.post == place));
        return post = World.Chance.Pick(free.DefaultIfEmpty(Posts[0]).ToList());
    }

    protected Tween WalkToPost() => Walk(Ways.Aisled(Position, Post(), Here.Plan));

    /// <summary>What he does until he is tapped, or sent away.</summary>
    protected abstract IEnumerator Visit();

    /// <summary>Somebody has tapped him.</summary>
    protected abstract void Answer();

    /// <summary>He has told what he had to tell.</summary>
    public virtual void Told() => Exit_Special_Guest();

    /// <summary>The player has taken what he offered.</summary>
    public virtual void Agreed() { }

    /// <summary>The player wants nothing of it.</summary>
    public virtual void Refused() => Exit_Special_Guest();

    /// <summary>He is sent away, or has had enough: what he gives back, and what remains of him.</summary>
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

    /// <summary>The one way out, however the visit ends.</summary>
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

    /// <summary>He has arrived, and can be tapped.</summary>
    protected void Ready(bool asks = true)
    {
        Sfx.Special_Visit.Play();
        Solid = true;
        if (asks)
            point.Show("icon/exclaim");
    }

    /// <summary>He has the player's attention, and needn't ask for it any more.</summary>
    protected void Noticed() => point.On = false;

    /// <summary>Tells his story to whoever looks on, has time for it and hasn't heard it, and goes on.</summary>
    protected void Speak()
    {
        Noticed();
        if (Heard || ScreenControl.instance.Here != Here || !Game.PlayerIsFree || World.Screens.AnyVisible)
            Told();
        else
            Others.Show_SpecialStory(Story, this);
    }

    /// <summary>Tells who he is; whoever knows that hears at once what he has in mind.</summary>
    protected void Propose()
    {
        Sfx.Touch.Play();
        Others.Show_SpecialStory(Heard ? Story + 100 : Story, this);
    }

    /// <summary>Makes his offer. He can't be asked again until it has been answered.</summary>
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
