using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>Lies on a piece of decoration that does something of its own when it is tapped: one thing at a time. `action` starts what happens, and
/// gives what ends last; nothing when it may start anew at each tap.</summary>
public sealed class Object_ActionWithSound(Sprite piece, Sfx sfx_id, Func<Tween?> action) : Decoration(piece)
{
    Tween? running;

    protected override void Answer()
    {
        if (running is { Done: false })
            return;
        sfx_id.Play();
        running = action();
    }
}
