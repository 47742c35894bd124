/*
 * Signs that spring up from nothing. Wish and ServiceRing start hidden and can be used again: Show
 * and Begin set the picture and switch them on, but nothing here switches them off. A SpeechBubble
 * is built for one text and grows at once.
 */
using Mewbay.Engine;

namespace Mewbay.Game;

/// A bubble over a guest with what he would like.
public sealed class Wish : Node
{
    readonly Sprite icon = new("", 64) { Position = new(0, -4) };

    public Wish()
    {
        Size = new(110, 118);
        Pivot = new(.5f, 1);
        On = false;
        Add(new Skin("bubble") { Grow = new(1) });
        Add(icon);
    }

    public void Show(string picture)
    {
        icon.Picture = picture;
        On = true;
        Scale = new(0);
        this.ScaleTo(1, .35f, Ease.OutBack).Then(() => icon.ScaleTo(1.1f, .3f).Loop(-1, back: true));
    }
}

/// How far a service has come.
public sealed class ServiceRing : Node
{
    readonly Skin ring = new("ring-0") { Grow = new(1) };
    readonly Sprite icon = new("", 42);

    public ServiceRing()
    {
        Size = new(76);
        On = false;
        Add(ring);
        Add(icon);
    }

    public void Begin(string picture)
    {
        icon.Picture = picture;
        Share = 0;
        On = true;
        Scale = new(0);
        this.ScaleTo(1, .3f, Ease.OutBack);
    }

    public float Share
    {
        // Cut down, not rounded: the last picture, numbered Skin.RingSteps, appears only at a full
        // share, and overshoot stays there.
        set => ring.Look = "ring-" + (int)(Math.Clamp(value, 0, 1) * Skin.RingSteps);
    }

    public void Nudge() => this.Punch(.2f, .3f);
}

/// Somebody says something, for a moment.
public sealed class SpeechBubble : Node
{
    public SpeechBubble(string key)
    {
        var words = new Words(Type.Body, key) { WrapAt = 300 };
        // Measured after wrapping, then rounded up to whole tens: words 45 high give 107, so 110.
        Size = new(340, MathF.Ceiling((words.Needs.Y + 62) / 10) * 10);
        Pivot = new(.5f, 1);
        Add(new Skin("speech") { Grow = new(1) });
        Add(words).Position = new(0, -12);
        Scale = new(0);
        this.ScaleTo(1, .3f, Ease.OutBack);
    }
}
