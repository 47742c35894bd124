using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// A chair in the salon: the guest sits down before the mirror, and gets a cut, a perm or a shampoo.
public sealed class Data_Hair_Chair : ServicePlace
{
    /// The seat lies this far above the foot of the chair.
    const float Top = 66;
    const int Worth = 500;

    /// How high above the seat a tall guest has his neck; small ones are smaller in all.
    const float Neck = 102,
        Small = .78f;
    const double Machine = 120;

    /// What is done here. What needs nobody is done by a machine. `Over` is what the guest sits under.
    sealed record Kind(string Icon, Sfx? Starts, Sfx Hurries, string Cape, string Rises, string Over = "")
    {
        public bool ByHand => Over == "";
    }

    static readonly Kind[] kinds =
    [
        new("icon/scissors", null, Sfx.Service_Speed, "cape/cut", "fx/tuft"),
        new("icon/perm", Sfx.Hair_Perm_Start, Sfx.Hair_Perm_Speed, "cape/perm", "fx/steam", "salon/hood"),
        new("icon/shampoo", Sfx.Hair_Shampoo_Start, Sfx.Hair_Shampoo_Speed, "cape/shampoo", "fx/bubble", "salon/foam"),
    ];

    readonly Figure stylist = new() { Clip = "Cut", On = false };
    readonly Node neck = new();
    readonly Sprite cape = new("", 170, 130) { On = false, Pivot = new(.5f, 12 / 130f) },
        over = new("", 230, 230) { On = false, Pivot = new(.5f, 200 / 230f) };
    readonly Emitter air = new()
    {
        Rate = 0,
        Large = 26,
        LargeSpread = 12,
        Life = 1.4f,
        Size = new(110, 20),
        Speed = new(0, -46),
        SpeedSpread = new(22, 14),
        Position = new(0, -130),
    };

    /// 0 a cut, 1 a perm, 2 a shampoo. It stays until the next guest sits down.
    public int Behaviour_Skill_Id { get; private set; }

    public Data_Hair_Chair(ServiceRoom service, Place place)
        : base(service, place, Top, "prop/sign-chair")
    {
        // On the side of the aisle stands who works, on the side of the wall lies what is paid.
        int aisle = X < World.Design.X / 2 ? 1 : -1;
        RingSide = -aisle;
        stylist.Mirrored = aisle > 0;
        Add(stylist).At(Seat.X + 104 * aisle, Seat.Y + Top + 14);
        Add(neck).At(Seat.X, Seat.Y - Neck);
        foreach (var worn in new Node[] { cape, over, air })
            neck.Add(worn);
        PayPlaces = [.. new[] { 96, 150, 204 }.Select(x => Position + new Vector2(-x * aisle, 24)), Position + new Vector2(-110 * aisle, -40)];
    }

    Kind Wish => kinds[Behaviour_Skill_Id];

    public override bool NeedsStaff => Wish.ByHand;
    protected override double Seconds => Wish.ByHand ? Machine / (InCharge_Staff!.speed + 1) : Machine;
    protected override double Hurry => .05;
    protected override int Tip => Worth;
    public override string Waits => "Sit";
    public override string Enjoys => "Sit";

    protected override string Draw(Data_Guest guest)
    {
        Behaviour_Skill_Id = World.Chance.Range(0, kinds.Length);
        neck.Scale = new(guest.Guest_Size == 0 ? Small : 1);
        neck.Y = Seat.Y - Neck * neck.Scale.Y;
        (cape.On, cape.Picture) = (true, Wish.Cape);
        cape.Punch(.12f, .4f);
        if (ScreenControl.instance.Here != Service.Room)
            ScreenControl.instance.Notice_Hair.On = true;
        return Wish.Icon;
    }

    public override void Take(Guest_BehaviourTree guest)
    {
        base.Take(guest);
        stylist.SpeaksFor = cape.SpeaksFor = over.SpeaksFor = guest;
    }

    protected override void Begin(string look)
    {
        Wish.Starts?.Play();
        (stylist.On, stylist.Look) = (Wish.ByHand, look);
        (over.On, over.Picture) = (!Wish.ByHand, Wish.Over);
        air.Pictures = [Wish.Rises];
        Busy(1);
        if (over.On)
        {
            over.Scale = new(.6f);
            over.ScaleTo(1, .5f, Ease.OutBack);
        }
        Deeds.Count(Wish.ByHand ? Deed.HairCut : Deed.HairTreated);
    }

    protected override void HurryUp(bool on)
    {
        Busy(on ? 3 : 1);
        if (!on)
            return;
        Wish.Hurries.Play();
        (Wish.ByHand ? (Node)stylist : over).Punch();
    }

    /// Hair flies, the hood steams, the foam bubbles.
    void Busy(float pace) => (stylist.Speed, air.Rate) = (pace, isWorking ? 2.4f * pace : 0);

    protected override void End()
    {
        stylist.On = cape.On = over.On = false;
        air.Rate = 0;
    }

    /// What is cut off becomes wool.
    protected override void PayMore(Data_Guest guest)
    {
        DropCrystals();
        if (InCharge_Staff is Data_Staff_Hair stylist)
            Drop(Money.Wool, stylist.material * (StoreManager.instance.Check_HairBooster() ? 2 : 1));
    }
}
