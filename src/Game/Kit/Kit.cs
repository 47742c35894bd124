using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>The pieces that screens are made of: `using static Mewbay.Game.Kit`.</summary>
public static class Kit
{
    /// <summary>The sound of every button that has none of its own.</summary>
    public static void Click() => Sfx.Touch.Play();

    /// <summary>What a button does that leads to another screen.</summary>
    public static Action Opens(string screen) => () =>
        {
            Click();
            UIManager.Open<Screen>(screen);
        };

    /// <summary>One line over the game that goes by itself.</summary>
    public static void Tell(string key, params object[] values) => GameManager.instance.Send_System_Message(Texts.Get(key, values));

    /// <summary>A sentence or two on a panel.</summary>
    public static Words Say(string key, params object[] values) => new(Type.Message, key, values);

    /// <summary>Smaller print, for cards and notes.</summary>
    public static Words Note(string key, params object[] values) => new(Type.Body, key, values);

    public static Words Heading(string key, params object[] values) => new(Type.Heading, key, values);

    /// <summary>At the foot of a feast's panel: how long it lasts.</summary>
    public static Words Until(string key, params object[] values) => new(Type.Name.In(Ink.Slate), key, values) { Size = new(868, 44) };

    /// <summary>How long something takes, or still will: an hourglass and "2h 5m".</summary>
    public static string Time(double seconds) => $"{Texts.Icon("Icon_Time")} {Duration.Text(seconds)}";

    /// <summary>A text that changes while the screen is open.</summary>
    public static Label Line(TextStyle style, string text = "", float width = 0, float height = 0) => new(style, text) { Size = new(width, height) };

    public static Stack Row(params IEnumerable<Node> kids) => Stack.Row(20, kids);

    public static Stack Column(params IEnumerable<Node> kids) => Stack.Column(16, kids);

    public static Sprite Icon(string name, float size = 60) => new("icon/" + name, size);

    /// <summary>One of the resort's own people, in a frame.</summary>
    public static Skin Portrait(string name) =>
        new("stage", 640, 300) { Clips = true, Kids = [new Sprite("portrait/business/" + name, 330) { Position = new(0, 16) }] };

    public static SoapButton Button(string key, Action tap, Tone? tone = null, float width = 300) =>
        new(tone ?? Tone.Use, new Words(Type.Button, key), tap, width);

    /// <summary>A button whose text isn't a key: amounts, times, names.</summary>
    public static SoapButton PlainButton(string text, Action tap, Tone? tone = null, float width = 300) =>
        new(tone ?? Tone.Use, new Label(Type.Button, text), tap, width);

    /// <summary>Buys something; red on grey when it is too dear, and pale when it isn't `ready`. The tap comes in all cases. `act` is a key that says
    /// what is done for the price.</summary>
    public static SoapButton Buy(Price price, Action? tap, float width = 244, string? act = null, Func<bool>? ready = null) =>
        new PriceButton(price, tap, width, act, ready);

    /// <summary>Looks at an ad for something.</summary>
    public static SoapButton Watch(Action tap, float width = 300)
    {
        var button = Button("AD_Button_01", tap, Tone.Honey, width);
        button.Add(new AdSign(76) { SpeaksFor = button, Anchor = new(0, .5f), Position = new(22, -6) });
        return button;
    }

    /// <summary>At the foot of a card: there is only one of it, and it is the player's.</summary>
    public static Skin Taken => new("ticket", 244, 64) { Kids = [Icon("check", 48)] };

    /// <summary>At the corner of something special, which apples don't buy.</summary>
    public static Sprite Star =>
        new("icon/star", 64)
        {
            Anchor = default,
            Position = new(30, 32),
            Turn = -12,
        };

    /// <summary>Puts something that one owns to use, or says that it is there already.</summary>
    public static Node Choice(bool chosen, Action choose, float width, string use = "Fishery_Bate_01", string inUse = "Fishery_Bate_02") =>
        chosen
            ? new Skin("ticket", width, 64) { Kids = [new Words(Type.Name.In(Ink.Bronze), inUse) { Size = new(width - 24, 50) }] }
            : Button(use, choose, Tone.Use, width);

    /// <summary>A way out that comes a moment later, so that nobody leaves by mistake.</summary>
    public static SoapButton Late(SoapButton button)
    {
        button.Scale = default;
        button.ScaleTo(1, .2f).After(2);
        return button;
    }

    /// <summary>A figure on a pill, and what it tells: "Tips", then an apple and 10.</summary>
    public static Stack Fact(string key, string value, float width) =>
        Framed("pill", width, new(20, 10, 20, 12), Row(new Words(Type.Name, key), Line(Type.Number.In(Ink.Leaf), value)));

    /// <summary>What something is now, and behind an arrow what it will be at the next level, if there is one: green where that is better.</summary>
    public static Stack Growth(string key, string now, string? next = null, bool better = true)
    {
        var row = Row(new Words(Type.Name.Left(), key) { Size = new(300, 68) }, Line(Type.Number.Left(), now, 200, 44));
        if (next != null)
        {
            row.Add(Icon("right", 40));
            row.Add(Line((better ? Type.Number.In(Ink.Leaf) : Type.Number).Left(), next, 150, 44));
        }
        return row;
    }

    /// <summary>A whole number, chosen with a finger.</summary>
    public static Slider Slide(float width, int from, int to, Action<float> moved)
    {
        var slider = new Slider
        {
            Size = new(width, 60),
            From = from,
            To = to,
            Whole = true,
            Knob = new Skin("knob", 84, 84),
            Moved = moved,
        };
        slider.Add(new Skin("bar") { Grow = new(1, 0), Size = new(0, 24) });
        slider.Add(slider.Knob);
        return slider;
    }

    /// <summary>A slider between two buttons that jump to its ends.</summary>
    public static Stack Ends(Slider slider)
    {
        SoapButton End(float count) => PlainButton($"{count}", () =>
            {
                Click();
                slider.Value = count;
            }, Tone.Quiet, 110);
        return Stack.Row(50, End(slider.From), slider, End(slider.To));
    }

    /// <summary>A slow wreath of light behind something worth a look.</summary>
    public static Sprite Rays()
    {
        var rays = new Sprite("fx/ray", 1080) { Tint = Rgba.Hex("#FFE9A8") };
        rays.TurnTo(360, 30).Loop();
        return rays;
    }

    /// <summary>A line to type in. The hint is a key.</summary>
    public static TextField Field(float width, string hint = "", TextStyle? style = null)
    {
        var field = new TextField(style ?? Type.Heading, new(60, 20))
        {
            Size = new(width, 92),
            Hint = Texts.Get(hint),
        };
        field.Add(new Skin("field") { Grow = new(1) }).ToBack();
        return field;
    }

    public static Skin Space(float width, float height) => new("", width, height);

    /// <summary>A frame for a few lines that belong together.</summary>
    public static Stack Inset(float width, params IEnumerable<Node> kids) => Framed("inset", width, new(28, 22, 28, 24), kids);

    /// <summary>A column of things on a piece of linen or card. Texts without a size of their own break their lines at its inner width.</summary>
    public static Stack Framed(string look, float width, Vector4 padding, params IEnumerable<Node> kids)
    {
        var column = Stack.Column(18);
        column.Padding = padding;
        column.Least = new(width, 0);
        column.Add(new Skin(look) { Grow = new(1), Loose = true });
        foreach (var kid in kids)
        {
            if (kid is Label { WrapAt: 0, Style.Wrap: true } label && label.Size == default)
                label.WrapAt = width - padding.X - padding.Z;
            column.Add(kid);
        }
        return column;
    }
}
