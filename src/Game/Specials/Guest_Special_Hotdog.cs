using System.Collections;
using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>Takes whoever waits on a table for a trampoline. After three jumps that guest has had enough.</summary>
public sealed class Guest_Special_Hotdog() : Pest(9, StoryId.Hotdog)
{
    const int Jumps = 3;
    const double SearchEvery = 10;
    const float Leap = .5f;

    protected override Report? Runaway => Report.HotdogGone;

    protected override IEnumerator Visit()
    {
        Begin_Attack();
        yield return Walk(Ways.Around(Position, new Vector2(Ways.Aisle, 780)));
        while (true)
        {
            double searched = World.Time;
            var tables = MassageManager.instance.List_Massage;
            if (tables.FirstOrDefault(table => Waits(table.Guest)) is { Guest: { } victim } target)
            {
                yield return Attack(target, victim);
                continue;
            }
            yield return GoTo(World.Chance.Pick(tables.Where(table => table.isEnable).DefaultIfEmpty(tables[0]).ToList()));
            Clip = "Cheer";
            yield return Wait.Until(() => World.Time - searched > SearchEvery);
        }
    }

    static bool Waits(Guest_BehaviourTree? guest) => guest is { GS: Guest_State.Prepared or Guest_State.Reserved };

    static Vector2 Before(ServicePlace table) => table.Position + new Vector2(60, 36);

    /// <summary>He turns right beside the aisle: a bend is walked in a curve, and a wide one would lead him through the table.</summary>
    Tween GoTo(ServicePlace table) =>
        Walk(
            MathF.Abs(Y - Before(table).Y) < 60
                ? [Before(table)]
                : [new(Ways.Aisle + 50 * Math.Sign(X - Ways.Aisle), Y), .. Ways.Aisled(Position, Ways.Beside(table), Here.Plan), Before(table)]
        );

    IEnumerator Attack(ServicePlace table, Guest_BehaviourTree victim)
    {
        bool Bothers() => table.Guest == victim && Waits(victim);
        yield return GoTo(table);
        for (int attack_count = 0; attack_count < Jumps; attack_count++)
        {
            if (!Bothers())
                yield break;
            yield return Jump(table);
        }
        if (Bothers())
            table.Cancle();
    }

    /// <summary>Up onto the guest's back, who bounces too, and down again.</summary>
    IEnumerator Jump(ServicePlace table)
    {
        Sfx.Special_Hotdog.Play(Here);
        // In the air he is still in front of the table.
        (Clip, Mirrored, StandsAt) = ("Pounce", true, Before(table).Y);
        table.Bounce(2 * Leap);
        yield return this.JumpTo(table.Position + new Vector2(20, -128), 110, 1, Leap);
        Effects.Rise(this, "fx/puff", 2);
        Mirrored = false;
        yield return this.JumpTo(Before(table), 130, 1, Leap);
        (Clip, StandsAt) = ("Cheer", null);
        yield return Wait.Seconds(.3);
    }

    /// <summary>He may have been hit in the middle of a jump.</summary>
    protected override IEnumerator GiveUp()
    {
        this.MoveTo(new(X, StandsAt ?? Y), .2f, Ease.InQuad);
        yield return base.GiveUp();
    }
}
