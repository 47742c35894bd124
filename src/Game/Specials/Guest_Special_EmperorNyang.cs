using System.Collections;
using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>Sits down beside the line and lets himself be adored. Once he has been greeted he walks up and down, and whenever he is
/// tapped something falls from his sleeves.</summary>
public sealed class Guest_Special_EmperorNyang : SpecialGuest
{
    const double ActiveTime = 20,
        CountsFrom = 5;
    const int HonorInHundred = 10;

    /// <summary>To and fro, in front of whoever else stands there.</summary>
    static readonly Vector2[] round = [new(714, 850), new(830, 850)];
    readonly Label Countdown = new(Type.Gain.At(72))
    {
        Size = new(120, 90),
        Anchor = default,
        Position = new(0, -44),
    };
    readonly Emitter petals = new()
    {
        Pictures = ["fx/petal"],
        Size = new(300, 20),
        Position = new(0, -230),
        Speed = new(0, 150),
        SpeedSpread = new(30, 30),
        Life = 1.5f,
        Large = 26,
        Spin = 120,
    };

    /// <summary>Seconds in which he still gives.</summary>
    double left;

    public Guest_Special_EmperorNyang()
        : base(1, StoryId.Emperor)
    {
        Above.Add(Countdown);
        Add(petals);
    }

    protected override IEnumerator Visit()
    {
        yield return WalkToPost();
        (Clip, Mirrored) = ("Sit", false);
        Ready();
        while (true)
        {
            Adore();
            yield return Wait.Seconds(World.Chance.Range(.8f, 1.8f));
        }
    }

    /// <summary>Somebody in the line can't contain himself; without a line it's up to the porter.</summary>
    void Adore()
    {
        var crowd = Pooling_Guest.instance.List_Guest.FindAll(guest => guest is { On: true, GS: Guest_State.Waiting, Clip: "Idle" });
        if (crowd.Count == 0)
            MassageManager.instance.Porter.Greet();
        else
            World.Chance.Pick(crowd).Adore();
    }

    protected override void Answer()
    {
        Sfx.Touch.Play();
        Noticed();
        if (left > 0)
            Drop_Item();
        else
            Speak();
    }

    public override void Told() => Emperor_Active();

    void Emperor_Active()
    {
        (left, petals.Rate, point.Points) = (ActiveTime, 7, true);
        point.Show("icon/apple");
        Begin(Emperor_ActiveMove());
    }

    /// <summary>While something lies over the room, or somebody talks or teaches, his time stands still.</summary>
    public override void Tick()
    {
        base.Tick();
        if (left > 0 && !World.Screens.AnyVisible && Game.PlayerIsFree && !UIManager.instance.Givers.Speaks && (left -= World.Step) <= 0)
            Exit_Special_Guest();
        Countdown.On = left is > 0 and <= CountsFrom;
        if (Countdown.On)
            Noticed();
        Countdown.Text = $"{left:0}";
    }

    IEnumerator Emperor_ActiveMove()
    {
        while (true)
        {
            Adore();
            yield return Walk(round);
        }
    }

    /// <summary>Apples for all that the resort is worth, or some Honor.</summary>
    void Drop_Item()
    {
        var drop =
            World.Chance.Percent(HonorInHundred)
                ? new Drop(Money.Honor, World.Chance.Range(1f, 3f), Drop.Emperor)
                : new Drop(Money.Apple, 2 * Math.Truncate(Money.Honor.Owned), Drop.Emperor);
        ItemManager.instance.Drop(Here, drop, Position - new Vector2(0, 90), Position + new Vector2(World.Chance.Range(-110f, 110f), World.Chance.Range(-40f, 6f)));
    }

    protected override void Leave()
    {
        (left, petals.Rate, point.Points) = (0, 0, false);
        GetDictionary_Guest(asked: true);
        ReportManager.instance.Roll_Report(Report.ImperialVisit);
    }
}
