using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>The one way to touch a thing in a room: it swells under the finger, and answers when the finger is let go on it. Whether the
/// player may do that now is asked here, and asked for this thing. `shown` is what swells, if the thing itself has no picture.</summary>
public sealed class Touch(Node thing, Action answer, Node? shown = null) : ITouch
{
    const float Swells = 16;
    readonly Node shown = shown ?? thing;

    public void Pressed()
    {
        if (GameManager.instance.IsFreeFor(thing))
            shown.ScaleTo(1 + Swells / Math.Max(shown.Box.X, shown.Box.Y), .1f);
    }

    public void Tapped()
    {
        Left();
        if (GameManager.instance.IsFreeFor(thing))
            answer();
        else
            GameManager.instance.Refuse();
    }

    public void Left() => shown.ScaleTo(1, .1f);
}
