/*
 * Plays the arrival of a package and hands over what is in it. Shake starts the jumps, which end
 * in Open by themselves, while a tap gets there sooner. Open lets just the first call through and
 * books a gift before Burst plays, so the animation shows what is already granted. Burst then
 * hides the screen and opens either the list of presents or the packages in the store.
 */
using System.Collections;
using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>Somebody has left a box. It jumps a few times and bursts, or at once when it is tapped: what is in it is the player's from that
/// moment on.</summary>
[Popup("UI-Popup_Open_Package")]
public sealed class UI_IAPStore_OpenPackage : Screen
{
    const float Large = 460;
    const int Jumps = 3;
    static readonly Vector2 floor = new(0, 330);

    /// <summary>
    /// The pivot lies close to the bottom edge, so squashing, stretching and turning leave the foot
    /// of the box on the floor.
    /// </summary>
    readonly Button box = new() { Size = new(Large), Pivot = new(.5f, .94f), Position = floor };
    readonly Sprite lid = new("package/lid", Large),
        light = new("fx/ray", 1080) { Tint = Rgba.Hex("#FFD98A"), Blend = Blend.Add, Alpha = .4f, Position = new(0, 130) },
        shadow = new("fx/shadow", 420) { Position = floor };
    readonly Words about = new(Type.Title with { Wrap = true }, "") { Size = new(900, 150), Position = new(0, -420) };
    readonly Emitter sparks = new()
    {
        Size = new(260, 160),
        Position = floor - new Vector2(0, 250),
        Pictures = ["fx/sparkle", "icon/star", "fx/confetti-1", "fx/confetti-2", "fx/confetti-3"],
        Life = 1.2f,
        Speed = new(0, -420),
        SpeedSpread = new(620, 380),
        Pull = new(0, 1100),
        Large = 64,
        Spin = 240,
    };
    Package package = null!;
    bool open;

    /// <summary>
    /// Closing by back or by a tap beside is off, so that the player leaves through Open and a gift
    /// isn't skipped.
    /// </summary>
    protected override Node Layout()
    {
        (ClosesOnBack, ClosesBeside, box.Tap) = (false, false, Open);
        light.TurnTo(360, 14).Loop();
        box.Add(new Sprite("package/box", Large));
        box.Add(lid);
        return new() { Grow = new(1), Kids = [light, shadow, box, about, sparks] };
    }

    public void Shake(Package package)
    {
        this.package = package;
        about.Set(package.Row.Shop_Package_Content);
        Run(Jump());
    }

    /// <summary>Crouches, jumps, lands.</summary>
    IEnumerator Jump()
    {
        // `open` is looked at between jumps. After an early tap the loop ends at its next check,
        // and the Open behind it returns at once.
        for (int jump = 0; jump < Jumps && !open; jump++)
        {
            yield return box.ScaleTo(new Vector2(1.12f, .84f), .16f, Ease.OutQuad);
            box.ScaleTo(new Vector2(.94f, 1.1f), .12f);
            box.TurnTo(jump % 2 == 0 ? 7 : -7, .22f, Ease.OutQuad).Then(() => box.TurnTo(0, .2f));
            shadow.ScaleTo(.7f, .23f, Ease.OutQuad).Then(() => shadow.ScaleTo(1, .23f, Ease.InQuad));
            // The lid is in the air for .62 seconds and the box for .46, so the lid comes down
            // after the box has landed.
            lid.JumpTo(default, 46, 1, .62f);
            yield return box.JumpTo(floor, 170, 1, .46f);
            Sfx.Gacha_Coconut_Drop.Play();
            box.ScaleTo(new Vector2(1.16f, .82f), .07f).Then(() => box.ScaleTo(1, .35f, Ease.OutBack));
            yield return Wait.Seconds(.45);
        }
        Open();
    }

    /// <summary>It jumps away from the finger.</summary>
    protected override void Tapped() => Open();

    void Open()
    {
        if (open)
            return;
        // Set before anything is booked, so a second tap or the end of the jumps can't book the
        // gift again.
        open = true;
        Sfx.Gacha_Coconut_Shake.Play();
        // A package that is no gift, or whose offer isn't ready, gives an empty array, and that
        // sends Burst to the store.
        Run(Burst(package is { IsGift: true, Offer.Ready: true } ? package.Offer.Book() : []));
    }

    /// <summary>What isn't a present lies in the store, with its price.</summary>
    IEnumerator Burst(Present[] presents)
    {
        // A tap may catch the box in mid-air, so it is brought back to the floor first.
        box.MoveTo(floor, .1f);
        about.FadeTo(0, .2f);
        light.ScaleTo(1.5f, .5f).Then(() => light.FadeTo(0, .4f));
        box.ShakeTurn(5, .5f, 6);
        yield return box.ScaleTo(new Vector2(1.25f, .8f), .5f, Ease.InQuad);
        Sfx.Gacha_Coconut_Open.Play();
        sparks.Burst(46);
        lid.JumpTo(new(260, -700), 260, 1, .7f);
        lid.TurnTo(200, .7f);
        box.ScaleTo(new Vector2(.8f, 1.35f), .1f).Then(() => box.ScaleTo(0, .25f, Ease.InBack).After(.1f));
        shadow.FadeTo(0, .3f);
        yield return Wait.Seconds(.5);
        Hide();
        if (presents.Length > 0)
            UIManager.Open<UI_Store_Confirm>().Show_GetItems(presents);
        else
            UIManager.Open<UI_IAPStore>().IAPStore_SelectTap(UI_IAPStore.Packages);
    }
}
