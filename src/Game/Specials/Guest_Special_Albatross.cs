using System.Collections;
using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>A captain with three darts. He has never lost; there was always a wind.</summary>
public sealed class Guest_Special_Albatross : Host
{
    const float Air = .9f;
    static readonly Vector2 paw = new(-56, 6);
    readonly Sprite dart = new("darts/dart", 76) { On = false };

    public Guest_Special_Albatross()
        : base(16, StoryId.Albatross, "UI-Popup_Minigame_Dart") => Add(dart);

    /// <summary>He follows her, and comes once she has been here.</summary>
    public override bool ByLot => Json_Guest.instance.Met(GuestId.Compass);

    protected override float Breath => 2;

    protected override IEnumerator Visit()
    {
        yield return WalkToPost();
        (Clip, Mirrored) = ("Idle", false);
        Ready();
        while (true)
        {
            yield return Wait.Seconds(World.Chance.Range(2f, 4f));
            yield return Practise();
        }
    }

    /// <summary>He tosses a dart up without looking. Now and then it comes down on his cap.</summary>
    IEnumerator Practise()
    {
        bool catches = !World.Chance.OneIn(3);
        (dart.On, dart.Position, dart.Turn, Clip) = (true, paw, 0, "Wave");
        dart.TurnTo(catches ? 360 : 540, Air);
        yield return dart.JumpTo(catches ? paw : new(0, -84), 170, 1, Air);
        Clip = catches ? "Cheer" : "Sad";
        if (!catches)
            Effects.Rise(this, "fx/star", 3);
        yield return Wait.Seconds(1.2);
        (dart.On, Clip) = (false, "Idle");
    }

    protected override void Leave()
    {
        dart.On = false;
        base.Leave();
    }
}
