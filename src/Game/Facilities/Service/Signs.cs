using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>A bubble over somebody or something that calls the player, with a picture of what it is about.</summary>
public class Bubble : Skin
{
    readonly Sprite icon;

    public Bubble(float width, float height, float large)
        : base("bubble", width, height)
    {
        (Pivot, On) = (new(.5f, 1), false);
        icon = Add(new Sprite("", large) { Position = new(0, -4) });
    }

    public void Show(string picture)
    {
        (icon.Picture, On, Scale) = (picture, true, default);
        this.ScaleTo(1, .4f, Ease.OutBack).Then(() => this.ScaleTo(1.07f, .5f, Ease.InOutSine).Loop(-1, back: true));
    }
}

/// <summary>What a guest would like.</summary>
public sealed class Wish : Bubble
{
    readonly Sprite hand = new("icon/hand", 84) { Pivot = default, On = false };

    public Wish()
        : base(110, 118, 64)
    {
        // as far as the paw
        Reach = 60;
        Add(hand);
    }

    /// <summary>A paw shows where to tap.</summary>
    public bool Points
    {
        set
        {
            if (value == hand.On)
                return;
            hand.On = value;
            hand.Position = new(30, 26);
            if (value)
                hand.MoveTo(new(14, 10), .45f, Ease.InOutSine).Loop(-1, back: true);
            else
                hand.StopTweens();
        }
    }
}

/// <summary>How far a service has come.</summary>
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
        set => ring.Look = "ring-" + (int)(Math.Clamp(value, 0, 1) * Skin.RingSteps);
    }

    public void Nudge() => this.Punch(.2f, .3f);
}

/// <summary>Somebody above says something, for a moment.</summary>
public sealed class SpeechBubble : Node
{
    public SpeechBubble(string key)
    {
        var words = new Words(Type.Body, key) { WrapAt = 280 };
        Size = new(320, MathF.Ceiling((words.Needs.Y + 52) / 10) * 10);
        Pivot = new(.5f, 0);
        Add(new Skin("speech-up") { Grow = new(1) });
        Add(words).Position = new(0, 12);
        Scale = new(0);
        this.ScaleTo(1, .3f, Ease.OutBack);
    }
}
