using System.Collections;
using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>The friendliest bouncer there is. He strolls about and looks large; once he has been asked to, he drives off whoever is in the
/// way.</summary>
public sealed class Guest_Special_Polibear() : SpecialGuest(12, StoryId.PolarBear)
{
    const float Hurry = 2 * Room.Step,
        Arm = 110,
        Hit = .5f;
    const int Shift = 3;

    /// <summary>He hunts, and no longer holds a place: there must be somebody to hunt.</summary>
    bool isActive;

    /// <summary>So many has he driven off. After three it's time for his fish.</summary>
    int driven;

    public override bool HoldsPlace => Present && !isActive;

    protected override bool Performs => isActive && Target != null || base.Performs;

    protected override IEnumerator Visit()
    {
        (isActive, driven) = (false, 0);
        yield return WalkToPost();
        Ready();
        yield return Move_Polibear();
    }

    /// <summary>The worst first.</summary>
    static Pest? Target => Others.All.OfType<Pest>().FirstOrDefault(pest => pest.isActive);

    IEnumerator Move_Polibear()
    {
        while (driven < Shift)
        {
            if (isActive && Target is { } pest)
            {
                yield return Attack(pest);
                continue;
            }
            (Clip, Mirrored) = ("Sit", false);
            double until = World.Time + World.Chance.Range(4f, 8f);
            yield return Wait.Until(() => World.Time > until || isActive && Target != null);
            if (!isActive || Target == null)
                yield return WalkToPost();
        }
        (Clip, Mirrored) = ("Wave", false);
        yield return Wait.Seconds(2);
        Exit_Special_Guest();
    }

    /// <summary>Runs after him wherever he goes, and gives him a friendly push.</summary>
    IEnumerator Attack(Pest pest)
    {
        while (pest.isActive && Vector2.Distance(Position, Beside(pest)) > 30)
        {
            Clip = Gait;
            this.MoveAtSpeed(Beside(pest), Hurry);
            yield return Wait.Seconds(.2);
        }
        if (!pest.isActive)
            yield break;
        var stand = Position;
        (Clip, Mirrored) = ("Pounce", pest.Place.X < X);
        yield return this.JumpTo(Vector2.Lerp(stand, pest.Place, .6f), 50, 1, Hit);
        if (pest.isActive)
        {
            pest.Polibear_Attack();
            driven += pest.isActive ? 0 : 1;
        }
        yield return this.JumpTo(stand, 20, 1, Hit);
    }

    Vector2 Beside(Pest pest) => pest.Place + new Vector2(pest.Place.X < Ways.Aisle ? Arm : -Arm, 40);

    protected override void Answer()
    {
        Sfx.Touch.Play();
        Speak();
    }

    public override void Told() => Offer("Polibear");

    public override void Agreed()
    {
        isActive = true;
        GetDictionary_Guest(asked: true);
        if (Json_Report.instance[Report.DeepSleep].Report_Get == 1)
            ReportManager.instance.Roll_Report(Report.BearHug);
        Clip = "Cheer";
    }
}
