using System.Numerics;

namespace Mewbay.Engine;

/// <summary>A line that the player types. While it has the focus, no key means anything else.</summary>
public class TextField : Node
{
    public readonly Label Shown;
    readonly Node line;
    public int Longest = 100;
    public string Hint = "";

    /// <summary>What can be typed at all: a letter after which this says no isn't taken.</summary>
    public Predicate<string> Admits = _ => true;
    public Action<string>? Changed;
    public Action<string>? Entered;
    string text = "",
        composed = "";

    /// <summary>The line keeps away from the edges by half of `margin`.</summary>
    public TextField(TextStyle style, Vector2 margin = default)
    {
        Solid = true;
        line = Add(
            new Node
            {
                Grow = new(1),
                Size = -margin,
                Clips = true,
            }
        );
        Shown = line.Add(
            new Label(style)
            {
                Grow = new(1),
                Anchor = new(1, .5f),
                Pivot = new(1, .5f),
            }
        );
    }

    public string Text
    {
        get => text;
        set
        {
            value = value.ReplaceLineEndings(" ");
            value = value.Length > Longest ? value[..Longest] : value;
            if (value == text)
                return;
            text = value;
            Changed?.Invoke(text);
        }
    }

    public bool Focused
    {
        get => World.Input.Focus == this;
        set
        {
            if (value)
                World.Input.Focus = this;
            else if (Focused)
                World.Input.Focus = null;
        }
    }

    protected internal override void Tapped() => Focused = true;

    protected override void ShowingChanged()
    {
        if (!Showing)
            Focused = false;
    }

    protected override void Ended() => Focused = false;

    /// <summary>Letters that an input method hasn't settled yet: "ㅎ", "하", "한".</summary>
    internal void Compose(string letters) => composed = letters;

    internal void Type(string typed)
    {
        composed = "";
        foreach (char c in typed)
            if (c == '\b')
                Text = text == "" ? "" : text[..^(char.IsLowSurrogate(text[^1]) ? 2 : 1)];
            else if (c is '\r' or '\n')
                Entered?.Invoke(text);
            else if (!char.IsControl(c) && Admits(text + c))
                Text += c;
    }

    protected override void Paint(DrawList list, in Matrix3x2 at, Rgba tint, Area window)
    {
        string written = Focused ? text + composed : text,
            caret =
                !Focused ? ""
                : World.RealTime % 1 < .5 ? "|"
                : "<color=#00000000>|</color>";
        bool hint = written == "";
        Shown.Text = hint ? caret + Hint : written + caret;
        Shown.Alpha = hint ? .5f : 1;
        // A hint has to fit. Of a long text the end shows, where one types.
        Shown.Size = new(hint ? 0 : Math.Max(0, Shown.Needs.X - line.Box.X), 0);
    }
}
