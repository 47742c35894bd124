using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>A chair in the salon: the guest sits down before the mirror, and gets a cut, a perm or a shampoo.</summary>
public sealed class Data_Hair_Chair : ServicePlace
{
    /// <summary>The seat lies this far above the foot of the chair.</summary>
    const float Top = 66;
    const int Worth = 500;
    const double Machine = 120;

    /// <summary>So many taps on a perm machine make a story.</summary>
    const int Curly = 11;

    /// <summary>A stylist stands on a stool, to reach the guest's ears.</summary>
    const float Stool = 52;

    /// <summary>What is done here. What starts with a sound is a machine, and needs nobody. The guest is dressed for it, then served,
    /// and something flies: from so high above the seat, so fast.</summary>
    sealed record Kind(string Icon, Sfx? Starts, Sfx Hurries, string Dressed, string Served, float From, float Speed, params string[] Flies)
    {
        public bool ByHand => Starts == null;
    }

    static readonly Kind[] kinds =
    [
        new("icon/scissors", null, Sfx.Service_Speed, "SitForCut", "Trimmed", 150, 90, "fx/tuft"),
        new("icon/perm", Sfx.Hair_Perm_Start, Sfx.Hair_Perm_Speed, "SitForPerm", "Permed", 236, -40, "fx/puff", "fx/note"),
        new("icon/shampoo", Sfx.Hair_Shampoo_Start, Sfx.Hair_Shampoo_Speed, "SitForShampoo", "Lathered", 190, -50, "fx/bubble"),
    ];

    readonly Figure stylist = new() { Clip = "Cut" };

    /// <summary>Before the guest, so that one sees the scissors.</summary>
    readonly Node work = new() { On = false, Order = 1 };
    readonly Emitter air = new()
    {
        Rate = 0,
        Large = 38,
        LargeSpread = 12,
        Life = 1.4f,
        SpeedSpread = new(22, 14),
    };

    /// <summary>The bulbs of the mirror are on while somebody sits before it at night.</summary>
    readonly Sprite light = new("glow/soft", 380) { Blend = Blend.Add, On = false };
    int taps;

    /// <summary>0 a cut, 1 a perm, 2 a shampoo. It stays until the next guest sits down.</summary>
    public int Behaviour_Skill_Id { get; private set; }

    public Data_Hair_Chair(ServiceRoom service, Place place)
        : base(service, place, Top, "prop/sign-chair")
    {
        // On the side of the aisle stands who works, on the side of the wall lies what is paid.
        int aisle = X < World.Design.X / 2 ? 1 : -1;
        (RingSide, WishAt, StaffAt) = (-aisle, 176, 60 * aisle);
        stylist.Mirrored = aisle > 0;
        Add(light).At(Seat.X, Seat.Y - 190);
        Add(air);
        Add(work).At(Seat.X + 146 * aisle, Seat.Y + Top + 14);
        var stool = Boxes.Of("prop/stool");
        work.Add(new Sprite("prop/stool", stool.Width, stool.Height) { Pivot = new(.5f, stool.Foot / stool.Height) });
        work.Add(stylist).Position = new(0, -Stool);
        // Room for wool, catnip, an apple and three crystals: under the arrow and the buttons below lies nothing.
        int row = Y < 1400 ? 80 : -40;
        Vector2[] beside = [new(96, 24), new(150, 24), new(204, 24), new(110, -40), new(164, row), new(218, row)];
        PayPlaces = Array.ConvertAll(beside, by => Position + by * new Vector2(-aisle, 1));
    }

    Kind Wish => kinds[Behaviour_Skill_Id];

    public override bool NeedsStaff => Wish.ByHand;
    protected override double Seconds => Wish.ByHand ? Machine / (InCharge_Staff!.speed + 1) : Machine;
    protected override double Hurry => .05;
    protected override int Tip => Worth;
    public override string Waits => "Sit";
    public override string Enjoys => Wish.Served;
    public override string Thanks => "Admire";

    protected override string Draw(Data_Guest guest)
    {
        Behaviour_Skill_Id = World.Chance.Range(0, kinds.Length);
        Guest!.Clip = Wish.Dressed;
        Effects.Cloud(Guest);
        light.On = GameManager.instance.isNight;
        if (ScreenControl.instance.Here != Service.Room)
            ScreenControl.instance.Notice_Hair = true;
        return Wish.Icon;
    }

    public override void Take(Guest_BehaviourTree guest)
    {
        base.Take(guest);
        stylist.SpeaksFor = guest;
    }

    protected override void Begin(string look)
    {
        Wish.Starts?.Play(Room);
        (work.On, stylist.Look) = (Wish.ByHand, look);
        air.Pictures = Wish.Flies;
        // Hair falls on the side where it is cut, past the face.
        air.At(Seat.X + (Wish.ByHand ? .4f * (work.X - Seat.X) : 0), Seat.Y - Wish.From);
        air.Size = new(Wish.ByHand ? 20 : 110, 20);
        air.Speed = new(0, Wish.Speed);
        taps = 0;
        Busy(1);
        Deeds.Count(Wish.ByHand ? Deed.HairCut : Deed.HairTreated);
        if (!Wish.ByHand)
            return;
        StepUp();
        Report_AbilityofSunny();
    }

    Vector2 BesideStool => new(.8f * (work.X - Seat.X), 0);

    /// <summary>The stylist comes from the aisle and hops onto the stool.</summary>
    void StepUp()
    {
        (work.Alpha, stylist.Position) = (0, BesideStool);
        work.FadeTo(1, .15f);
        Hop(new(0, -Stool)).Then(() => stylist.Clip = "Cut");
    }

    void StepDown()
    {
        Hop(BesideStool);
        work.FadeTo(0, .45f, Ease.InCubic).Then(() => work.On = false);
    }

    Tween Hop(Vector2 to)
    {
        stylist.Clip = "Cheer";
        return stylist.JumpTo(to, 70, 1, .4f);
    }

    /// <summary>At noon the light falls just so, for one of the stylists.</summary>
    void Report_AbilityofSunny()
    {
        if (
            InCharge_Staff is { type: StylistId.Gala }
            && TimeManager.instance.current_ServerTime.Hour is >= 12 and <= 16
            && Json_UserData.instance.UserData.UserData_Waterpark_Open == 1
        )
            ReportManager.instance.Roll_Report(Report.NoonShine);
    }

    public override void Work_Reaction()
    {
        base.Work_Reaction();
        if (Wish == kinds[1] && ++taps == Curly)
            ReportManager.instance.Get_Report(Report.TenCurls);
    }

    protected override void HurryUp(bool on)
    {
        Busy(on ? 3 : 1);
        if (!on)
            return;
        Wish.Hurries.Play();
        (Wish.ByHand ? stylist : Guest!).Punch();
    }

    /// <summary>Hair flies, the hood puffs and hums, the foam grows.</summary>
    void Busy(float pace)
    {
        (stylist.Speed, air.Rate) = (pace, isWorking ? 2.4f * pace : 0);
        Guest?.Speed = pace;
    }

    protected override void End()
    {
        light.On = false;
        air.Rate = 0;
        if (work.On)
            StepDown();
    }

    /// <summary>What is cut off becomes wool.</summary>
    protected override void PayMore(Data_Guest guest)
    {
        DropCrystals();
        if (InCharge_Staff is Data_Staff_Hair stylist)
            Drop(Money.Wool, stylist.material * (StoreManager.instance.Check_HairBooster() ? 2 : 1));
    }
}
