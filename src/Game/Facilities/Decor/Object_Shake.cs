using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// Lies on a piece of decoration that rocks when it is tapped.
public sealed class Object_Shake : Node
{
    readonly Sfx sfxId;

    public Object_Shake(Sfx sfxId)
    {
        this.sfxId = sfxId;
        (Grow, Solid) = (new(1), true);
    }

    protected override void Pressed(Vector2 screen) => GameManager.instance.Select_Scale_WithScale(Parent!, 1);

    protected override void Tapped()
    {
        if (World.Screens.AnyVisible)
            return;
        sfxId.Play();
        Parent!.StopTweens();
        Parent!.Turn = 0;
        Parent!.ShakeTurn(30, .3f, 2).Then(End_Shake);
    }

    void End_Shake()
    {
        Parent!.Turn = 0;
        Left();
    }

    protected override void Left() => GameManager.instance.UnSelect_Scale_WithScale(Parent!, 1);
}
