using Mewbay.Engine;

namespace Mewbay.Game;

/// Calls guests in. The ring around it shows how often it can be pressed.
public sealed class InviteButton : Button
{
    readonly Skin skin;
    readonly Badge charges = new("0", 48) { Anchor = default };
    readonly Node hint;
    int stack = -1;

    public InviteButton(Action tap)
    {
        (Size, Tap, Round) = (new(208), tap, true);
        skin = Add(new Skin("") { Grow = new(1) });
        Add(new Sprite("icon/promote", 122) { Position = new(0, -8) });
        Add(new Words(Type.Hud.At(36), "Hud_Invite") { Position = new(0, 62) });
        charges.Position = new(182, 26);
        Add(charges);
        hint = Add(
            new Skin("speech", 360, 110)
            {
                Position = new(0, -170),
                On = false,
                Kids = [new Words(Type.Name, "Hud_Invite_Hint") { Size = new(320, 80), Position = new(0, -12) }],
            }
        );
        Show(0);
    }

    public void Show(int stack)
    {
        if (stack == this.stack)
            return;
        this.stack = stack;
        charges.Text = stack.ToString();
        charges.On = stack > 0;
        Look(Down);
    }

    protected override void Look(bool down) => skin.Look = $"invite-{(down ? "down-" : "")}{Math.Clamp(stack, 0, 10)}";

    /// Somebody was called.
    public void Called()
    {
        Hint(false);
        this.Punch(.12f, .3f);
        Effects.Rise(this, "fx/note", 3);
    }

    public void Hint(bool on)
    {
        if (hint.On == on)
            return;
        hint.On = on;
        Cancel(EndHint);
        if (!on)
            return;
        hint.Scale = new(0);
        hint.ScaleTo(1, .4f, Ease.OutBack);
        After(5, EndHint);
    }

    void EndHint() => hint.On = false;
}

/// The golden apple: an offer at first, then the time that is left of it.
public sealed class BoostIcon : Node
{
    readonly Sprite apple;
    readonly Label time;
    readonly Gauge left;

    public BoostIcon()
    {
        Size = new(96);
        On = false;
        Add(new RoundButton("boost", "lilac", () => GameManager.instance.Open_BoostMode()) { Anchor = new(.5f) });
        apple = Add(new Sprite("icon/apple", 54) { Position = new(30, 26) });
        left = Add(new Gauge(96, "honey", 16) { Position = new(0, 64) });
        time = Add(new Label(Type.Hud) { Size = new(140, 64) });
    }

    public void Offer()
    {
        if (On)
            return;
        On = true;
        Scale = new(0);
        this.ScaleTo(1, .5f, Ease.OutCirc);
        left.On = false;
        time.Y = 70;
        time.Text = Texts.Get("AD_Apple_Button");
        UIManager.instance.Givers.Explain("Guide_Golden", this);
        Pulse();
    }

    public void Begin()
    {
        On = left.On = true;
        time.Y = 94;
        Pulse();
    }

    void Pulse() => apple.ScaleTo(1.18f, .6f, Ease.InOutSine).Loop(-1, back: true);

    public void Show(float share, string text) => (left.Share, time.Text) = (share, text);

    public void End()
    {
        apple.StopTweens();
        On = false;
    }
}
