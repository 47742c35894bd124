/*
 * Shows the boost in two states that share one node: an offer with words, and a running boost with
 * gauge and time. Offer or Begin brings it up, Show feeds the running state with a share and a
 * text that the caller has worked out, and End hides it. Nothing here measures time.
 */
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>The golden apple: an offer at first, then the time that is left of it.</summary>
public sealed class BoostIcon : Node
{
    readonly Sprite apple;
    readonly Words offer = new(Type.Hud with { Wrap = true }, "AD_Apple_Button") { Size = new(140, 74), Position = new(0, 74) };
    readonly Label time;
    readonly Gauge left;

    public BoostIcon()
    {
        Size = new(96);
        On = false;
        Add(new RoundButton("boost", "lilac", () => GameManager.instance.Open_BoostMode()) { Anchor = new(.5f) });
        apple = Add(new Sprite("icon/apple-gold", 54) { Position = new(30, 26) });
        left = Add(new Gauge(96, "honey", 16) { Position = new(0, 64) });
        Add(offer);
        time = Add(new Label(Type.Hud) { Size = new(140, 64), Position = new(0, 94) });
    }

    public void Offer()
    {
        // Asking again while it is visible neither restarts the entrance nor puts the offer over a
        // running boost.
        if (On)
            return;
        On = true;
        Scale = new(0);
        this.ScaleTo(1, .5f, Ease.OutCirc);
        (offer.On, left.On, time.On) = (true, false, false);
        Pulse();
    }

    public void Begin()
    {
        (On, offer.On, left.On, time.On) = (true, false, true, true);
        Pulse();
    }

    void Pulse() => apple.ScaleTo(1.18f, .6f, Ease.InOutSine).Loop(-1, back: true);

    public void Show(float share, string text) => (left.Share, time.Text) = (share, text);

    public void End()
    {
        // Pulse loops without end, so it has to be stopped here.
        apple.StopTweens();
        On = false;
    }
}
