using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>Somebody speaks: a portrait behind a linen box, the speaker's name on a soap, and a text that types itself.
/// Two can talk with each other, one on the right and one on the left; who listens steps back.</summary>
public sealed class TalkBox : Node, ITicks
{
    const double Finished = .2,
        Opening = 1,
        Longest = 3;
    const int OnTheLeft = 1;
    readonly Speaker[] sides;
    readonly Button box;
    readonly Label text;
    readonly SoapButton name;
    readonly Skin next;
    double shown,
        begun,
        deafUntil;
    int letters;

    /// <summary>Called when the whole text is shown and the box is tapped.</summary>
    public Action? Read;
    public float LettersPerSecond { get; init; } = 38;

    public TalkBox()
    {
        Size = new(1000, 330);
        sides = [Add(new Speaker(690, 1)), Add(new Speaker(306, -1))];
        box = Add(new Button { Grow = new(1), Tap = GoOn });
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

    /// <summary>A new conversation. Who has just been tapping didn't mean to skip its beginning.</summary>
    public void Begin()
    {
        (begun, deafUntil) = (World.Time, World.Time + Opening);
        foreach (var speaker in sides)
            speaker.Vanish();
    }

    /// <summary>`side` is 0 for the right, 1 for the left, and -1 when nobody is to be seen.</summary>
    public void Say(string speaker, string portrait, string words, int side = OnTheLeft)
    {
        name.On = side >= 0;
        name.Label.Text = speaker;
        name.Size = new(Math.Clamp(name.Label.Needs.X + 84, 160, 420), 74);
        float edge = 52 + name.Size.X / 2;
        name.X = side == OnTheLeft ? edge : Size.X - edge;
        bool comes = false;
        for (int i = 0; i < sides.Length; i++)
            if (i == side)
                comes = sides[i].Speak(portrait);
            else if (side < 0)
                sides[i].Go();
            else
                sides[i].Listen();
        text.Text = words;
        letters = World.Platform.Type.Letters(words);
        text.Letters = 0;
        // Who has just come takes a breath first.
        shown = comes ? -LettersPerSecond * Speaker.Seconds : 0;
        next.On = false;
    }

    public void GoOn()
    {
        Kit.Click();
        if (World.Time < deafUntil)
        {
            // Who goes on hammering hasn't seen it yet.
            deafUntil = Math.Max(deafUntil, Math.Min(World.Time + Opening / 2, begun + Longest));
            return;
        }
        if (Typing)
            (shown, deafUntil) = (letters, World.Time + Finished);
        else
            Read?.Invoke();
    }

    public void Tick()
    {
        // A key does what a tap does, and nothing where that wouldn't reach the box.
        if (World.Input.Hit(Key.On) && World.Input.Under(box.Middle) == box)
            GoOn();
        if (next.On)
        {
            next.Position = new(-84, -60 + 5 * MathF.Sin((float)World.Time * 5));
            return;
        }
        shown += LettersPerSecond * World.Step;
        text.Letters = Typing ? (int)Math.Max(0, shown) : -1;
        next.On = !Typing && World.Time >= deafUntil;
    }

    /// <summary>Whoever stands on one side. `towards` is 1 for who comes from the right, -1 from the left.</summary>
    sealed class Speaker : Node
    {
        public const float Seconds = .3f;
        static readonly Rgba behind = Rgba.Hex("#A79BB5");
        readonly float towards;
        Sprite? seen;

        public Speaker(float x, float towards)
        {
            this.towards = towards;
            this.At(x, 60);
        }

        /// <summary>True when he had to come first.</summary>
        public bool Speak(string portrait)
        {
            // "portrait/business/pang/happy" is Pang, whatever his face.
            string who = string.Join('/', portrait.Split('/').Take(3));
            bool comes = seen?.Picture.StartsWith(who) != true;
            if (comes)
            {
                seen?.Tint = behind;
                Go();
                seen = Add(new Sprite("", 820, 820) { Pivot = new(.5f, 1), Position = new(300 * towards, 0), Alpha = 0 });
                seen.FadeTo(1, Seconds);
                seen.MoveTo(default, Seconds, Ease.OutCubic);
            }
            seen!.Picture = portrait;
            Order = 0;
            Stand(1, Rgba.White);
            return comes;
        }

        /// <summary>Whoever stood there is gone at once.</summary>
        public void Vanish()
        {
            Clear();
            seen = null;
        }

        /// <summary>He steps back, and hides nobody who speaks.</summary>
        public void Listen()
        {
            Order = -1;
            Stand(.85f, behind);
        }

        public void Go()
        {
            var old = seen;
            seen = null;
            old?.FadeTo(0, Seconds);
            old?.MoveTo(new(300 * towards, 0), Seconds).Then(old.Destroy);
        }

        void Stand(float size, Rgba tint)
        {
            if (seen == null)
                return;
            seen.Tint = tint;
            seen.ScaleTo(size, Seconds, Ease.OutBack);
        }
    }
}
