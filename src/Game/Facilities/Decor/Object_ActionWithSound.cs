using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>Lies on a piece of decoration that does something of its own when it is tapped: one thing at a time.</summary>
public sealed class Object_ActionWithSound : Node
{
    readonly Sfx sfx_id;
    readonly Func<Tween?> action;
    Tween? running;

    /// <summary>`action` starts what happens, and gives what ends last; nothing when it may start anew at each tap.</summary>
    public Object_ActionWithSound(Sprite piece, Sfx sfx_id, Func<Tween?> action)
    {
        (this.sfx_id, this.action) = (sfx_id, action);
        (Grow, Solid, Touch) = (new(1), true, new Touch(this, Act, piece));
    }

    void Act()
    {
        if (running is { Done: false })
            return;
        sfx_id.Play();
        running = action();
    }
}
