using System.Collections;
using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>Comes to the dock with an airship full of scarves, and strolls about where the player looks. For an ad he flies a few rounds.</summary>
public sealed class Guest_Special_Muffler() : SpecialGuest(20, StoryId.Muffler)
{
    const double Pause = 300,
        Thinks = 60;
    const float Hurry = 3.5f * Room.Step;

    /// <summary>Seconds until he comes; after the resort has opened it is less than after a flight.</summary>
    double coolTime = 180;

    /// <summary>The dock has a time for him, and he is in nobody's way.</summary>
    public override bool ByLot => false;
    public override bool HoldsPlace => false;

    static FishingManager Dock => FishingManager.instance;

    /// <summary>Called as long as guests come to the dock.</summary>
    public void Pass()
    {
        if (On || Dock.isAcitve_Muffler || (coolTime -= World.Step) > 0)
            return;
        coolTime = Pause;
        Others.Send(this);
    }

    protected override void Enter() => Appear(Dock.Room, Guest_BehaviourTree_Fishing.Entrance);

    protected override IEnumerator Visit()
    {
        yield return Walk(Somewhere());
        Ready();
        while (true)
        {
            Clip = "Idle";
            yield return Wait.Seconds(World.Chance.Range(.5f, 3.5f));
            yield return Walk(Somewhere());
        }
    }

    Vector2 Somewhere()
    {
        const float Margin = 200;
        var place = Guest_BehaviourTree_Fishing.Somewhere();
        var screen = ScreenControl.instance;
        if (screen.Here == Here)
            place.X = Math.Clamp(place.X, screen.Along + Margin, screen.Along + World.Design.X - Margin);
        // Who looks at the boats sees him at the end of the quay, not on the water.
        return place with { X = Math.Min(place.X, Guest_BehaviourTree_Fishing.QuayEnds) };
    }

    protected override void Answer() => Propose();

    /// <summary>He stays, and asks again in a while.</summary>
    public override void Refused() => After(Thinks, () => Ready());

    public override void Agreed() => Exit_Special_Guest();

    protected override IEnumerator Out()
    {
        Clip = Gait;
        yield return this.MoveAtSpeed(Guest_BehaviourTree_Fishing.Entrance, Hurry);
        On = false;
        Dock.Airship.Fly(Look, Landed);
    }

    void Landed()
    {
        coolTime = Pause;
        ReportManager.instance.Get_Report(Report.Airmail);
        GetDictionary_Guest(asked: true);
    }
}
