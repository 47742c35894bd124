using System.Collections;
using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>Comes with the night, climbs onto the windowsill and plays. For whoever knows him he turns the lamps down, and has a light of his
/// own.</summary>
public sealed class Guest_Special_Cricket : SpecialGuest
{
    static readonly Vector2 below = new(600, 548),
        Sill = new(612, 376);

    readonly Emitter Effect_MusicNote = new()
    {
        Pictures = ["fx/note", "fx/glint"],
        Life = 2.4f,
        Large = 38,
        LargeSpread = 10,
        Speed = new(-26, -54),
        SpeedSpread = new(20, 12),
        Spin = 20,
        Position = new(-20, -120),
    };

    public Guest_Special_Cricket()
        : base(15, StoryId.NightCricket) => Add(Effect_MusicNote);

    /// <summary>The clock sends him, and he is in nobody's way.</summary>
    public override bool ByLot => false;
    public override bool HoldsPlace => false;

    protected override IEnumerator Visit()
    {
        yield return Walk(below);
        yield return Hop(Sill);
        (Clip, Mirrored, Effect_MusicNote.Rate) = ("Fiddle", false, 1.2f);
        Ready(asks: !Heard);
    }

    Tween Hop(Vector2 to)
    {
        Clip = "Pounce";
        return this.JumpTo(to, 70, 1, .5f);
    }

    protected override void Answer()
    {
        Sfx.Touch.Play();
        if (!Heard)
        {
            Speak();
            return;
        }
        NightManager.instance.Light(this);
        Game.SwitchNightTime();
    }

    public override void Told() => GetDictionary_Guest(asked: true);

    protected override IEnumerator Out()
    {
        yield return Hop(below);
        yield return base.Out();
    }

    protected override void Leave()
    {
        Effect_MusicNote.Rate = 0;
        Game.ChangeNightTime(1);
        Game.OffNightTime();
        NightManager.instance.LightOff();
    }
}
