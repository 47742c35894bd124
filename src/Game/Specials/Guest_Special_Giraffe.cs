using System.Collections;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>Stands in the line like anybody else, lies down on the first free table, and sleeps there.</summary>
public sealed class Guest_Special_Giraffe : Pest, IWaits
{
    readonly Emitter SleepEffect = new()
    {
        Pictures = ["fx/sleep"],
        Life = 2.6f,
        Large = 44,
        LargeSpread = 12,
        Speed = new(16, -50),
        SpeedSpread = new(10, 8),
        Spin = 14,
        Position = new(-150, 10),
    };

    /// <summary>The table that is blocked by him.</summary>
    ServicePlace? Target_Table;

    public Guest_Special_Giraffe()
        : base(2, StoryId.Giraffe) => Add(SleepEffect);

    protected override Report? Runaway => Report.GiraffeGone;
    protected override string Sorry => "Sit";

    protected override IEnumerator Visit()
    {
        yield return Walk(Ways.Inside);
        if (!FindPlace())
            WaitingManager.instance.Enter_Waiting(this);
    }

    /// <summary>From the moment he sets out for a table it is his.</summary>
    public bool FindPlace()
    {
        if (MassageManager.instance.List_Massage.FirstOrDefault(table => table.isEmpty) is not { } free)
            return false;
        (Target_Table, free.Sleeper) = (free, this);
        ComeIn();
        Begin(Massage_Special_Guest(free));
        return true;
    }

    IEnumerator Massage_Special_Guest(ServicePlace table)
    {
        yield return Walk(Ways.To(Position, table));
        MoveInto(table.Seat);
        (Clip, Mirrored, Anchor) = ("Cheer", false, default);
        yield return this.JumpTo(default, 60, 1, .3f);
        (Clip, Tall) = ("Lie", 90);
        Effects.Rise(this, "fx/puff", 3);
        Begin_Attack();
    }

    public override void Tick()
    {
        base.Tick();
        SleepEffect.Rate = Clip == "Lie" ? 1.1f : 0;
    }

    /// <summary>Somebody sends the whole line home.</summary>
    public void Exit_Guest() => Exit_Special_Guest();

    protected override void Leave()
    {
        base.Leave();
        WaitingManager.instance.Leave(this);
        Target_Table?.Sleeper = null;
        Target_Table = null;
    }
}
