using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>A red bubble that calls for a look. Without a text it shows "!".</summary>
public sealed class Badge : Node
{
    readonly Label label;

    public Badge(string text = "!", float size = 42)
    {
        label = new Label(Type.Badge.At(size * .7f), text) { Grow = new(1), Position = new(0, -1) };
        Size = new(size);
        Loose = true;
        Anchor = new(1, 0);
        Add(new Skin("badge") { Grow = new(1) });
        Add(label);
    }

    protected override void Start() => SpeaksFor = Parent;

    public string Text
    {
        get => label.Text;
        set
        {
            label.Text = value;
            Size = new(Math.Max(Size.Y, label.Needs.X + Size.Y * .55f), Size.Y);
        }
    }
}

/// <summary>Whether an ad will be seen, or a black ticket stands in for it.</summary>
public sealed class AdSign(float size) : Sprite("icon/" + ADManager.Icon, size), ITicks
{
    public void Tick() => Picture = "icon/" + ADManager.Icon;
}

/// <summary>A bar that fills from the left.</summary>
public sealed class Gauge : Node
{
    // The filling is drawn in a few lengths only, so that a moving gauge doesn't order a new picture in every frame.
    const int Steps = 60;
    readonly Skin fill;
    float share = -1;

    public Gauge(float width, string color = "rose", float height = 24)
    {
        Size = new(width, height);
        Add(new Skin("bar") { Grow = new(1) });
        fill = Add(new Skin("") { Anchor = new(0, .5f), Pivot = new(0, .5f) });
        Color = color;
        Share = 0;
    }

    public string Color
    {
        set => fill.Look = "bar-" + value;
    }

    /// <summary>0 to 1.</summary>
    public float Share
    {
        get => share;
        set
        {
            share = Math.Clamp(float.IsNaN(value) ? 0 : value, 0, 1);
            float step = MathF.Ceiling(share * Steps) / Steps;
            fill.On = step > 0;
            fill.Size = new(Math.Max(Size.Y, Size.X * step), Size.Y);
        }
    }
}

/// <summary>An amount with its icon, as the HUD shows it.</summary>
public sealed class Counter : Button
{
    public readonly Label Amount;
    public readonly Sprite Icon;

    public Counter(string icon, float width, Action? plus = null, float height = 58)
    {
        Size = new(width, height);
        Tap = plus;
        Add(new Skin("counter") { Grow = new(1) });
        Icon = Add(new Sprite("icon/" + icon, height * 1.36f) { SpeaksFor = this, Anchor = new(0, .5f), Position = new(20, -1) });
        float right = plus == null ? 22 : height;
        Amount = Add(
            new Label(Type.Number.Right(), "0")
            {
                Grow = new(1),
                Size = new(-height - right, 0),
                Position = new((height - right) / 2 + 2, 0),
            }
        );
        if (plus != null)
            Add(new Sprite("icon/plus", 44) { Anchor = new(1, .5f), Position = new(-height / 2 - 2, 0) });
    }
}

/// <summary>A list in a window, with a bar that tells where one is.</summary>
public sealed class ListView : ScrollView
{
    readonly Skin track,
        thumb;

    /// <summary>Room for the outlines of what stands at the edges.</summary>
    const float Margin = 12;

    public ListView(float width, float height, Node content)
        : base(content)
    {
        Size = new(width, height);
        if (content is Stack stack)
            stack.Padding = new(Margin, Margin, Margin, Margin * 2);
        track = new Skin("scroll", 12, height) { Anchor = new(1, 0), Pivot = new(1, 0) };
        thumb = track.Add(new Skin("scroll-thumb", 12, 80) { Anchor = new(.5f, 0), Pivot = new(.5f, 0) });
        Add(track);
    }

    protected override void Paint(DrawList list, in Matrix3x2 at, Rgba tint, Area window)
    {
        track.Alpha = Longest > 0 ? 1 : 0;
        if (Longest <= 0)
            return;
        // Whole steps of sixteen keep the number of lengths small that must be drawn.
        float length = Math.Clamp(MathF.Round(Box.Y * Box.Y / Content.Size.Y / 16) * 16, 64, Box.Y);
        thumb.Size = new(12, length);
        thumb.Y = (Box.Y - length) * Math.Clamp(Offset / Longest, 0, 1);
    }
}

/// <summary>Something to switch on and off.</summary>
public sealed class Toggle : Button
{
    readonly Skin skin;
    readonly Action<bool> changed;
    bool value;

    public Toggle(bool value, Action<bool> changed)
    {
        (this.value, this.changed) = (value, changed);
        Size = new(124, 64);
        skin = Add(new Skin(value ? "toggle-on" : "toggle-off") { Grow = new(1) });
        Tap = () => Value = !Value;
    }

    public bool Value
    {
        get => value;
        set
        {
            if (value == this.value)
                return;
            this.value = value;
            skin.Look = value ? "toggle-on" : "toggle-off";
            changed(value);
        }
    }
}
