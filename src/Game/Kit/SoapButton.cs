using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>The colours of a button and of the letters on it.</summary>
public sealed record Tone(string Look, Rgba Edge)
{
    public static readonly Tone Buy = new("buy", Rgba.Hex("#3B4A3C")),
        Use = new("use", Rgba.Hex("#23414E")),
        Close = new("close", Rgba.Hex("#7A3A3C")),
        Quiet = new("quiet", Rgba.Hex("#4F3E6B")),
        Ember = new("ember", Rgba.Hex("#5B2A35")),
        Honey = new("honey", Rgba.Hex("#7A5230")),
        /// <summary>Too dear, or not yet to be had: the letters are dark red and carry no edge.</summary>
        Dear = new("dear", Rgba.None);
}

/// <summary>A bar of soap with a text on it, which gives way under the pointer.</summary>
public class SoapButton : Button
{
    readonly Skin skin;
    public readonly Label Label;
    Tone tone = Tone.Use;

    public SoapButton(Tone tone, Label label, Action? tap, float width, float height = 74)
    {
        Size = new(width, height);
        Tap = tap;
        skin = Add(new Skin("") { Grow = new(1) });
        Label = Add(label);
        label.Grow = new(1);
        label.Size = new(-36, -16);
        Tone = tone;
    }

    public Tone Tone
    {
        get => tone;
        set
        {
            tone = value;
            Label.Style = Label.Style with { Edge = tone.Edge, Color = tone == Tone.Dear ? Ink.Red : Rgba.White };
            Look(false);
        }
    }

    /// <summary>Whatever it does can't be done yet. A tap tells why.</summary>
    public bool Pale
    {
        get;
        set
        {
            field = value;
            Look(false);
        }
    }

    protected override void Look(bool down)
    {
        skin.Look = "button-" + tone.Look + (down ? "-down" : "");
        Label.Position = new(0, down ? 1 : -4);
        (Alpha, skin.Alpha) = Enabled && !Pale ? (1, 1) : (.85f, .6f);
    }
}

/// <summary>Says what something costs, and whether the player has that much: money comes in while he looks. Red would say that it is too dear, so
/// what he can pay, and not have yet, is only pale.</summary>
public sealed class PriceButton : SoapButton, ITicks
{
    public readonly Price Price;
    readonly Func<bool>? ready;

    public PriceButton(Price price, Action? tap, float width, string? act, Func<bool>? ready)
        : base(Tone.Buy, new Label(Type.Button.At(34), act == null ? price.ToString() : price.For(act)), tap, width, 68)
    {
        (Price, this.ready) = (price, ready);
        Tick();
    }

    public void Tick()
    {
        var tone = Price.Affordable ? Tone.Buy : Tone.Dear;
        if (Tone != tone)
            Tone = tone;
        if (Showing)
            ResourcesManager.instance.Wallet.Ask(Price.Money);
        bool waits = ready?.Invoke() == false;
        if (Pale != waits)
            Pale = waits;
    }
}

/// <summary>A round button with an icon that spills over its edge, and perhaps a name below.</summary>
public class RoundButton : Button
{
    readonly Skin skin;
    readonly string color;
    public readonly Sprite Icon;
    readonly Words? caption;

    public RoundButton(string icon, string color, Action? tap, float size = 96, string? name = null)
    {
        this.color = color;
        (Size, Tap, Round) = (new(size), tap, true);
        skin = Add(new Skin("") { Grow = new(1) });
        Icon = Add(new Sprite("icon/" + icon, size * .8f) { Position = new(0, -6) });
        if (name != null)
            caption = Add(new Words(Type.Hud, name) { Size = new(1.5f * size, 37), Anchor = new(.5f, 1), Position = new(0, 6) });
        Look(false);
    }

    /// <summary>Another meaning for the same place.</summary>
    public void Show(string icon, string name)
    {
        Icon.Picture = "icon/" + icon;
        caption?.Set(name);
    }

    protected override void Look(bool down)
    {
        skin.Look = "round-" + color + (down ? "-down" : "");
        Icon.Position = new(0, down ? -2 : -6);
    }
}
