using Mewbay.Engine;

namespace Mewbay.Game;

/// Somebody speaks: a portrait behind a linen box, the speaker's name on a soap, and a text that types itself.
public sealed class TalkBox : Node, ITicks
{
    const float LettersPerSecond = 38;
    readonly Sprite portrait;
    readonly Label text;
    readonly SoapButton name;
    readonly Skin next;
    double shown;
    int letters;

    /// Called when the whole text is shown and the box is tapped.
    public Action? Read;

    public TalkBox()
    {
        Size = new(1000, 330);
        portrait = Add(
            new Sprite("", 820, 820)
            {
                Anchor = new(0, 0),
                Pivot = new(.5f, 1),
                Position = new(290, 60),
            }
        );
        var box = Add(new Button { Grow = new(1), Tap = GoOn });
        box.Add(new Skin("panel") { Grow = new(1) });
        text = box.Add(
            new Label(Type.Talk)
            {
                Grow = new(1),
                Size = new(-124, -120),
                Position = new(0, 10),
            }
        );
        next = box.Add(
            new Skin("next", 40, 28)
            {
                Anchor = new(1),
                Position = new(-84, -60),
                On = false,
            }
        );
        name = Add(
            new SoapButton(Tone.Ember, new Label(Type.Button.At(40)), null, 240)
            {
                Anchor = default,
                Position = new(172, -4),
                Solid = false,
            }
        );
    }

    public bool Typing => shown < letters;

    public void Say(string speaker, string portraitName, string words)
    {
        name.Label.Text = speaker;
        name.Size = new(Math.Clamp(name.Label.Needs.X + 84, 160, 420), 74);
        name.X = 52 + name.Size.X / 2;
        portrait.Picture = portraitName;
        text.Text = words;
        letters = World.Platform.Type.Letters(words);
        text.Letters = 0;
        shown = 0;
        next.On = false;
    }

    void GoOn()
    {
        if (Typing)
            shown = letters;
        else
            Read?.Invoke();
    }

    public void Tick()
    {
        if (next.On)
        {
            next.Position = new(-84, -60 + 5 * MathF.Sin((float)World.Time * 5));
            return;
        }
        shown += LettersPerSecond * World.Step;
        text.Letters = Typing ? (int)shown : -1;
        next.On = !Typing;
    }
}
