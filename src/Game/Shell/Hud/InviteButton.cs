/*
 * Show receives the number of stored calls and the charge of the next one, and turns them into
 * badge, gauge and the look of the skin. Look builds the skin's name from that number and from
 * whether the button is pressed, so Show calls it whenever the number changes. Called plays the
 * answer to a press and takes away the hint, a speech bubble that otherwise goes by itself after
 * five seconds.
 */
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>Calls guests in. The ring around it shows how often it can be pressed, the bar below when once more.</summary>
public sealed class InviteButton : Button
{
    readonly Skin skin;
    readonly Badge charges = new("0", 48) { Anchor = default };
    readonly Gauge charge = new(104, "honey", 16) { Position = new(0, 92) };
    readonly Node hint;
    /// <summary>
    /// No real count, so the Show(0, 0) of the constructor passes the comparison and sets the first
    /// look.
    /// </summary>
    int stack = -1;

    public InviteButton(Action tap)
    {
        (Size, Tap, Round) = (new(208), tap, true);
        skin = Add(new Skin("") { Grow = new(1) });
        Add(new Sprite("icon/promote", 122) { Position = new(0, -8) });
        Add(new Words(Type.Hud.At(36), "Hud_Invite") { Position = new(0, 62) });
        Add(charge);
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
        Show(0, 0);
    }

    /// <summary>`next` is how far the next call has been charged, from 0 to 1.</summary>
    public void Show(int stack, float next)
    {
        // Comes before the early return, because the charge moves while the count stays the same.
        charge.Share = next;
        if (stack == this.stack)
            return;
        this.stack = stack;
        charges.Text = stack.ToString();
        charges.On = stack > 0;
        Look(Down);
    }

    /// <summary>
    /// The looks end at 10: with 14 calls the skin is invite-10, or invite-down-10 while pressed,
    /// though the badge still says 14.
    /// </summary>
    protected override void Look(bool down) => skin.Look = $"invite-{(down ? "down-" : "")}{Math.Clamp(stack, 0, 10)}";

    /// <summary>Somebody was called.</summary>
    public void Called()
    {
        Hint(false);
        Sfx.Anniversary_Card_Flip.Play();
        this.Punch(.12f, .3f);
        Effects.Rise(this, "fx/note", 3);
    }

    public void Hint(bool on)
    {
        if (hint.On == on)
            return;
        hint.On = on;
        // A timer left from an earlier hint would cut a new one short.
        Cancel(EndHint);
        if (!on)
            return;
        hint.Scale = new(0);
        hint.ScaleTo(1, .4f, Ease.OutBack);
        After(5, EndHint);
    }

    void EndHint() => hint.On = false;
}
