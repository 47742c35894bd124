using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// Lies on a piece of decoration that does something of its own when it is tapped: one thing at a time.
public sealed class Object_ActionWithSound : Node
{
    readonly Sfx sfx_id;
    readonly Func<Tween> action;
    bool isAnim;

    /// `action` starts what happens, and gives what ends last.
    public Object_ActionWithSound(Sfx sfx_id, Func<Tween> action)
    {
        (this.sfx_id, this.action) = (sfx_id, action);
        (Grow, Solid) = (new(1), true);
    }

    public bool GetIsAnim() => isAnim;

    protected override void Pressed(Vector2 screen)
    {
        var game = GameManager.instance;
        if (World.Screens.AnyVisible || game.Select_Guest == Parent)
            return;
        game.Select_Guest = Parent;
        game.Punch_Scale_Size(Parent!);
    }

    protected override void Tapped()
    {
        var game = GameManager.instance;
        if (!World.Screens.AnyVisible && game is { isStory: false, isTutorial: false } && game.Select_Guest == Parent && !isAnim)
        {
            isAnim = true;
            sfx_id.Play();
            action().Then(Anim_Complete);
        }
        game.UnSelect_Scale(Parent!);
    }

    void Anim_Complete() => isAnim = false;

    protected override void Left()
    {
        if (GameManager.instance.Select_Guest == Parent)
            GameManager.instance.UnSelect_DontScale();
    }
}
