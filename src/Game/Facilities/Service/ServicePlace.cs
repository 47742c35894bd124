using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// Where a guest is served: a massage table, a chair in the salon. It is free, or it belongs to one guest, from the moment he sets out
/// for it until he has been served. Taking, wishing, working, hurrying and ending stand here, for all such places.
public abstract partial class ServicePlace : Node, IFurnished
{
    const float ShortestService = 5;

    protected readonly Sprite Piece;
    readonly RoomPlan plan;
    readonly string key;
    readonly Wish wish;
    readonly ServiceRing ring;

    /// On which side the ring shows how far the service has come: where nobody stands.
    protected int RingSide
    {
        init => ring.X = Seat.X + 140 * value;
    }

    /// How far above the seat the guest's wish floats: over his face, not before it.
    protected float WishAt
    {
        init => wish.Y = Seat.Y - value;
    }

    /// How far beside the seat his words come from who works here.
    protected float StaffAt { private get; init; } = 30;
    string wished = "";
    double curTime,
        maxTime;

    public readonly ServiceRoom Service;

    /// The place's number in its room, from 0.
    public readonly int Number;

    /// Where the guest lies or sits.
    public readonly Node Seat;

    /// Over the heads of all who stand in the room: the wish, how far the service has come, and what is said.
    public readonly Node Signs;

    /// Where a guest leaves what he pays: neither where somebody's head is nor in the aisle.
    public Vector2[] PayPlaces { get; protected init; } = [];

    public Node Offer { get; }
    public bool isEnable { get; private set; }
    public Guest_BehaviourTree? Guest { get; private set; }

    /// Who works here; nobody where machines do.
    public Data_Staff? InCharge_Staff { get; private set; }
    public bool isWorking { get; private set; }
    public bool isEmpty => isEnable && Guest == null && Sleeper == null;

    /// Somebody has taken the place who doesn't want to be served. When he goes, others may come.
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

    /// By this number belong together the place's furniture and what is left beside it.
    public int id => Pieces[0].index;

    protected IReadOnlyList<Data_Object> Pieces => plan.Furniture()[key];

    /// `seat` is how far above its foot somebody lies or sits on it.
    protected ServicePlace(ServiceRoom service, Place place, float seat, string sign)
    {
        (Service, plan, key, Number) = (service, service.Room.Plan, place.Key, service.Places.Count);
        var box = Boxes.Of(place.Family);
        Size = new(box.Width, box.Height);
        Pivot = box.Pivot;
        this.At(place.X, place.Y);
        Piece = Add(new Sprite("", box.Width, box.Height));
        Offer = Add(new Sprite(sign, 150, 190) { On = false }).At(box.Width / 2, box.Foot - 70);
        Seat = Add(new Node()).At(box.Width / 2, box.Foot - seat);
        Signs = new Node { Size = Size, Pivot = Pivot }.At(X, Y);
        wish = Signs.Add(new Wish()).At(Seat.X + 50, Seat.Y - 78);
        ring = Signs.Add(new ServiceRing()).At(Seat.X + 140, Seat.Y + 42);
        (Solid, Reach, Touch) = (true, 8, new Touch(this, () => UI_Facility.Go_Menu_Detail(Service.Room, key)));
    }

    /// What this guest would like, drawn by lot: a picture of it.
    protected abstract string Draw(Data_Guest guest);

    /// Whether somebody has to do it; machines serve alone.
    public abstract bool NeedsStaff { get; }

    /// Why the wish can't be fulfilled at all; none when it can.
    public virtual string? Refusal => null;

    protected abstract double Seconds { get; }

    /// The share of the whole time that a tap on the guest saves.
    protected abstract double Hurry { get; }

    /// What the service itself brings, without the furniture and who did it.
    protected abstract int Tip { get; }

    /// How the guest waits, and how he is served.
    public abstract string Waits { get; }
    public abstract string Enjoys { get; }

    /// What he still does in his place when it is done.
    public virtual string Thanks => "";

    /// The work begins, gets faster for a moment, or has ended.
    protected abstract void Begin(string look);
    protected abstract void HurryUp(bool on);
    protected abstract void End();

    /// Shows the chosen piece, or the place where one could stand. From the first piece on guests may come.
    public void Equip()
    {
        bool opened = !isEnable && Service.Room.Open && Pieces.Any(p => p.get == 1);
        isEnable |= opened;
        Piece.Alpha = isEnable ? 1 : Furnishing.Vacant;
        Solid = !isEnable;
        Piece.Picture = (Pieces.FirstOrDefault(p => p.set == 1) ?? Pieces[0]).Picture;
        if (!isEnable || !GameManager.instance.isGameInitialize)
            return;
        Effects.Cloud(Piece);
        if (opened)
            WaitingManager.instance.Next_Guest();
    }

    /// The place is his from now on, though he still has to walk here.
    public virtual void Take(Guest_BehaviourTree guest) => wish.SpeaksFor = ring.SpeaksFor = Guest = guest;

    /// Everything that belonged to the guest is free again.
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

    public void Select_Behaviour(Data_Guest guest) => wish.Show(wished = Draw(guest));

    /// Somebody jumps on the guest's back, and his wish has to wait.
    public void Bounce(float seconds)
    {
        wish.FadeTo(0, .1f).Then(() => wish.FadeTo(1, .2f).After(seconds));
        Guest?.JumpTo(default, 34, 1, seconds / 2).After(seconds / 2);
    }

    /// Nobody is free: the guest has to wait a little.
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
        ring.Begin(wished);
        Begin(staff?.Figure() ?? "");
    }

    /// A tap on the guest hurries those who serve him.
    public virtual void Work_Reaction()
    {
        curTime += maxTime * Hurry;
        ring.Nudge();
        if (hurried)
            return;
        hurried = true;
        HurryUp(true);
        if (World.Chance.Range(0, 20) <= 1)
            Speech();
        After(1.5, Calm);
    }

    bool hurried;

    void Calm()
    {
        hurried = false;
        HurryUp(false);
    }

    /// Called by the room in every tick.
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

    /// The service can't be given; the guest leaves, angry.
    public void Cancle()
    {
        var guest = Guest;
        guest?.Cancled();
        Free();
    }
}
