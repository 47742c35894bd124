using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>Where a guest is served: a massage table, a chair in the salon. It is free, or it belongs to one guest, from the moment he sets out
/// for it until he has been served. Taking, wishing, working, hurrying and ending stand here, for all such places.</summary>
public abstract partial class ServicePlace : FurnishedPlace
{
    const float ShortestService = 5;

    readonly Wish wish;
    readonly ServiceRing ring;

    /// <summary>On which side the ring shows how far the service has come: where nobody stands.</summary>
    protected int RingSide
    {
        init => ring.X = Seat.X + 140 * value;
    }

    /// <summary>How far above the seat the guest's wish floats: over his face, not before it.</summary>
    protected float WishAt
    {
        init => wish.Y = Seat.Y - value;
    }

    /// <summary>How far beside the seat his words come from who works here.</summary>
    protected float StaffAt { private get; init; } = 30;
    double curTime,
        maxTime;

    public readonly ServiceRoom Service;

    /// <summary>The place's number in its room, from 0.</summary>
    public readonly int Number;

    /// <summary>Over the heads of all who stand in the room: the wish, how far the service has come, and what is said.</summary>
    public readonly Node Signs;

    /// <summary>Where a guest leaves what he pays: neither where somebody's head is nor in the aisle.</summary>
    public Vector2[] PayPlaces { get; protected init; } = [];

    public Guest_BehaviourTree? Guest { get; private set; }

    /// <summary>The picture of what he would like.</summary>
    protected string Wished { get; private set; } = "";

    /// <summary>Who works here; nobody where machines do.</summary>
    public Data_Staff? InCharge_Staff { get; private set; }
    public bool isWorking { get; private set; }
    public bool isEmpty => isEnable && Guest == null && Sleeper == null;

    /// <summary>Somebody has taken the place who doesn't want to be served. When he goes, others may come.</summary>
    public Visitor? Sleeper
    {
        get;
        set
        {
            field = value;
            if (value == null)
                WaitingManager.instance.Next_Guest();
        }
    }

    /// <summary>By this number belong together the place's furniture and what is left beside it.</summary>
    public int id => Pieces[0].index;

    protected ServicePlace(ServiceRoom service, Place place, float seat, string sign)
        : base(service.Room, place, seat, sign)
    {
        (Service, Number) = (service, service.Places.Count);
        Signs = new Node { Size = Size, Pivot = Pivot }.At(X, Y);
        wish = Signs.Add(new Wish()).At(Seat.X + 50, Seat.Y - 78);
        ring = Signs.Add(new ServiceRing()).At(Seat.X + 140, Seat.Y + 42);
    }

    /// <summary>What this guest would like, drawn by lot: a picture of it.</summary>
    protected abstract string Draw(Data_Guest guest);

    /// <summary>Whether somebody has to do it; machines serve alone.</summary>
    public abstract bool NeedsStaff { get; }

    /// <summary>Why the wish can't be fulfilled at all; none when it can.</summary>
    public virtual string? Refusal => null;

    protected abstract double Seconds { get; }

    /// <summary>The share of the whole time that a tap on the guest saves.</summary>
    protected abstract double Hurry { get; }

    /// <summary>What the service itself brings, without the furniture and who did it.</summary>
    protected abstract int Tip { get; }

    /// <summary>How the guest waits, and how he is served.</summary>
    public abstract string Waits { get; }
    public abstract string Enjoys { get; }

    /// <summary>What he still does in his place when it is done.</summary>
    public virtual string Thanks => "";

    /// <summary>The work begins, gets faster for a moment, or has ended.</summary>
    protected abstract void Begin(string look);
    protected abstract void HurryUp(bool on);
    protected abstract void End();

    /// <summary>From now on guests may come, and what they want is asked of them.</summary>
    protected override void Opened()
    {
        Solid = false;
        if (GameManager.instance.isGameInitialize)
            WaitingManager.instance.Next_Guest();
    }

    /// <summary>The place is his from now on, though he still has to walk here.</summary>
    public virtual void Take(Guest_BehaviourTree guest) => wish.SpeaksFor = ring.SpeaksFor = Guest = guest;

    /// <summary>Everything that belonged to the guest is free again.</summary>
    void Free()
    {
        Cancel(Calm);
        Calm();
        End();
        (Guest, InCharge_Staff, isWorking) = (null, null, false);
        wish.On = ring.On = false;
        SpeechOff();
        WaitingManager.instance.Next_Guest();
    }

    public void Select_Behaviour(Data_Guest guest) => wish.Show(Wished = Draw(guest));

    /// <summary>Somebody jumps on the guest's back, and his wish has to wait.</summary>
    public void Bounce(float seconds)
    {
        wish.FadeTo(0, .1f).Then(() => wish.FadeTo(1, .2f).After(seconds));
        Guest?.JumpTo(default, 34, 1, seconds / 2).After(seconds / 2);
    }

    /// <summary>Nobody is free: the guest has to wait a little.</summary>
    public void Reserve()
    {
        SpeechOff();
        wish.Show("icon/clock");
    }

    public void Work(Data_Staff? staff)
    {
        SpeechOff();
        (InCharge_Staff, isWorking) = (staff, true);
        (curTime, maxTime) = (0, Math.Max(ShortestService, Seconds));
        wish.On = false;
        ring.Begin(Wished);
        Begin(staff?.Figure() ?? "");
    }

    /// <summary>A tap on the guest hurries those who serve him.</summary>
    public virtual void Work_Reaction()
    {
        curTime += maxTime * Hurry;
        ring.Nudge();
        if (hurried)
            return;
        hurried = true;
        HurryUp(true);
        if (World.Chance.OneIn(10))
            Speech();
        After(1.5, Calm);
    }

    bool hurried;

    void Calm()
    {
        hurried = false;
        HurryUp(false);
    }

    /// <summary>Called by the room in every tick.</summary>
    public void Pass()
    {
        AskForTap();
        if (!isWorking)
            return;
        curTime += World.Step;
        ring.Share = (float)(curTime / maxTime);
        if (curTime < maxTime)
            return;
        // The guest still needs to know the place and who served him when he pays.
        Guest!.Complete();
        Free();
    }

    /// <summary>The service can't be given; the guest leaves, angry.</summary>
    public void Cancle()
    {
        var guest = Guest;
        guest?.Cancled();
        Free();
    }
}
