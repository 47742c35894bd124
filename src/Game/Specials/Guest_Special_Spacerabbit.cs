using System.Collections;
using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>Comes from further up and then left, where one weighs less. His ship lets him down on a beam, and fetches him when he is done.</summary>
public sealed class Guest_Special_Spacerabbit : Host
{
    /// <summary>Where the beam meets the floor, and where else he bounces.</summary>
    static readonly Vector2 landing = new(206, 800);
    static readonly Vector2[] around = [landing, new(300, 796), new(420, 806)];

    readonly Guest_Special_Spaceship ship = new();

    public Guest_Special_Spacerabbit()
        : base(10, StoryId.SpaceRabbit, "UI-Popup_Minigame_Sapcerabbit") => (Again, Beaten) = (Beaten, Again);

    bool Aboard
    {
        set
        {
            ship.Pilot.On = value;
            Look = value ? "" : data_Guest.Look;
        }
    }

    protected override IEnumerator Visit()
    {
        Aboard = true;
        yield return ship.Come(Here, landing);
        Aboard = false;
        (Clip, Position, StandsAt, Scale) = ("Fly", ship.Hatch, landing.Y, new(.5f));
        this.ScaleTo(1, 1.2f);
        yield return this.MoveAtSpeed(landing, Room.Step);
        ship.Return_UFO();
        ReportManager.instance.Roll_Report(Report.CropCircle);
        Ready();
        while (true)
        {
            (Clip, StandsAt, Mirrored) = (World.Chance.Pick(new[] { "Idle", "Wave", "Cheer" }), null, false);
            yield return Wait.Seconds(World.Chance.Range(3f, 6f));
            var to = World.Chance.Pick(around);
            (Clip, StandsAt) = ("Fly", to.Y);
            yield return this.JumpTo(to, 130, 1, 1.5f);
        }
    }

    public override void Agreed()
    {
        if (!minigame_replay)
            Deeds.Count(Deed.RabbitChallenged);
        base.Agreed();
    }

    protected override IEnumerator Out()
    {
        yield return this.MoveTo(new(X, StandsAt ?? Y), .2f);
        Clip = "Wave";
        yield return ship.Come(Here, Position);
        (Clip, StandsAt) = ("Fly", Y);
        this.ScaleTo(.5f, 1);
        yield return this.MoveTo(ship.Hatch, 1, Ease.InQuad);
        Aboard = true;
        yield return ship.Return_UFO();
        On = false;
    }

    /// <summary>Whoever doesn't dare to play hasn't got to know him.</summary>
    protected override void Leave()
    {
        if (minigame_replay)
            base.Leave();
    }
}
