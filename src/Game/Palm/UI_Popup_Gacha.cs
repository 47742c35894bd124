/*
 * Plays rounds at the palm, each a chain of steps. Gacha_Shake settles price or ad, Appear_Pang
 * lays out the nuts and starts Shake_Tree, and its end or Gacha_Skip leads to Drop_Complete, after
 * which nuts are opened singly or all together. Cracking leads to Check_Coconut_Open, which offers
 * the done button once all are open, and Gacha_Confirm_Complete returns to a fresh page. During a
 * round ClosesOnBack is false and the page is deaf, while waiting and opening keep the moments of
 * new things from overlapping.
 */
using System.Collections;
using System.Numerics;
using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>The beach with the coconut palm. Its page tells what hangs there; after a shake it makes room for ten coconuts. They are the player's
/// before they fall, so one may look on, skip, or leave.</summary>
[Popup("UI-Popup_Gacha")]
public sealed class UI_Popup_Gacha : Popup, IDeals
{
    const double BetweenNuts = .2,
        BetweenCracks = .08,
        /// <summary>Money flies off before the first thing has its moment.</summary>
        Flight = 1.2;
    const int InRow = 5,
        /// <summary>In one shake of so many, a coconut falls on Pang's head.</summary>
        OuchOneIn = 3;

    readonly PalmBeach beach = new();
    readonly Node sand = new() { Grow = new(1) };
    readonly Node page = new() { Grow = new(1) };
    readonly SoapButton skip,
        all,
        done;
    /// <summary>
    /// New things wait here for their moment, in the order they were opened; only Open_Waiting
    /// takes them out.
    /// </summary>
    readonly Queue<Nut> waiting = new();
    /// <summary>
    /// The nuts of the latest shake, empty before the first and kept after a round until the next
    /// shake replaces them.
    /// </summary>
    Nut[] nuts = [];
    /// <summary>
    /// The running fall, held so that Gacha_Skip can stop it.
    /// </summary>
    Steps? film;

    /// <summary>A coconut is being opened, or its moment lasts.</summary>
    bool opening;

    public UI_Popup_Gacha()
    {
        skip = Button("Tutorial_Skip", Gacha_Skip, Tone.Quiet, 220);
        all = Button("Palm_OpenAll", Coconut_All_Open, Tone.Honey, 420);
        done = Button("Button_Ok", Gacha_Confirm_Complete, Tone.Buy, 420);
    }

    public Money? DealsIn => Money.PalmPoint;

    protected override Node Layout()
    {
        ClosesBeside = skip.On = all.On = done.On = false;
        Json_Gacha.instance.Check_Gacha_Rotation();
        Turn_Page();
        return new Node
        {
            Size = World.Design,
            Clips = true,
            Solid = true,
            Kids = [beach, sand, page, skip.At(930, 200), all.At(540, 1856), done.At(540, 1856)],
        };
    }

    protected override Tween Arrive()
    {
        Front.Alpha = 0;
        return Front.FadeTo(1, .3f);
    }

    protected override void Start()
    {
        beach.Climb();
        // Leaving in the middle of a round still hands over the coconuts; without a shake the
        // sequence is simply empty.
        Closed += _ => Bring_In();
        if (Json_Report.instance[Report.PalmShaken].Report_Get == 1)
            return;
        ReportManager.instance.Get_Report(Report.PalmShaken);
        PalmPage.Popup_Help();
    }

    /// <summary>Goes on with what the player looks at.</summary>
    protected override void Back()
    {
        // During a round, back acts as a tap on the moment in front or, without one, on whichever
        // button is shown. At most one of the three is on at a time; with none on, nothing
        // happens.
        if (ClosesOnBack)
            base.Back();
        else
            (Front.Below<Moment>().FirstOrDefault() ?? Array.Find<Button>([skip, all, done], button => button.On))?.Tap?.Invoke();
    }

    public override bool Refuses() => !ClosesOnBack;

    /// <summary>What hangs there, as it is now.</summary>
    void Turn_Page()
    {
        // PalmPage gets this method as a callback and can have itself rebuilt, so the old panel
        // must go before the new one is added.
        page.Clear();
        var panel = page.Add(Panel("Palm_Title", 1040, new PalmPage(Gacha_Shake, Turn_Page)));
        (panel.Anchor, panel.Pivot, panel.Position) = (new(.5f, 1), new(.5f, 1), new(0, -16));
    }

    void Gacha_Shake(Shake how)
    {
        Click();
        // No price means that this shake is paid for with an ad, and its coconuts arrive through
        // Thank. Otherwise Palm.Buy runs only in the callback of the question, and its result goes
        // straight to Appear_Pang.
        if (Palm.Price(how) is not { } price)
            UIManager.Open<UI_AdReward>(Palm.Ad);
        else if (price.Affordable)
            UIManager
                .Open<UI_IAPStore_CheckPurchase>()
                .Ask(Icon("gacha", 220), $"{Texts.Icon("coconut")} x {Shake.Coconuts}", price, () => Appear_Pang(Palm.Buy(how)), how.Title);
        else
            UIManager.instance.UI_NotEnough(price);
    }

    /// <summary>For an ad. The beach may have been left meanwhile.</summary>
    public static void Thank()
    {
        // The coconuts are fetched before looking for a beach, because they are due either way;
        // without a visible one they are brought in with no fall shown.
        var fallen = Palm.Thank();
        if (World.Current.Screens.Visible.OfType<UI_Popup_Gacha>().LastOrDefault() is { } beach)
            beach.Appear_Pang(fallen);
        else
            Palm.Bring_In(fallen);
    }

    /// <summary>Shows what has fallen.</summary>
    public void Appear_Pang(Coconut[]? fallen)
    {
        if (fallen == null)
            return;
        nuts = [.. fallen.Select(coconut => sand.Add(new Nut(coconut, Open_Coconut) { On = false }))];
        // Five to a row: number 7 lies at x = 126 + 2 * 207 = 540 and y = 1500 + 196 = 1696.
        foreach (var (i, nut) in nuts.Index())
            nut.At(126 + i % InRow * 207, 1500 + i / InRow * 196);
        (ClosesOnBack, page.Deaf) = (false, true);
        page.MoveTo(new(0, 1200), .35f, Ease.InBack);
        skip.On = true;
        film = Run(Shake_Tree());
    }

    /// <summary>
    /// Ten nuts without a hit take .45 + 1.1 + 10 * .2 + .5, about 4 seconds; a hit adds roughly
    /// one more.
    /// </summary>
    IEnumerator Shake_Tree()
    {
        yield return Wait.Seconds(.45);
        beach.Rattle();
        yield return Wait.Seconds(1.1);
        // The draw spans three times as many numbers as there are nuts, and only one that is also
        // a nut's number leads to a hit. With ten nuts, 0 to 9 hit and the rest leave Pang alone.
        int unlucky = World.Chance.Range(0, OuchOneIn * nuts.Length);
        foreach (var (number, nut) in nuts.Index())
        {
            nut.Leave(beach.Drop(number));
            bool ouch = number == unlucky;
            if (ouch)
            {
                // Waits until the nut reaches the head, so that the cry fits the hit. The drop
                // below is not waited for, so the next nut follows after the pause alone.
                yield return nut.MoveTo(nut.PositionAt(beach.Head), .3f, Ease.InQuad);
                beach.Ouch();
            }
            nut.Drop(number, ouch ? 300 : 0).Then(() => beach.Thud(nut.Grade));
            yield return Wait.Seconds(ouch ? 1 : BetweenNuts);
        }
        yield return Wait.Seconds(.5);
        Drop_Complete();
    }

    void Gacha_Skip()
    {
        Click();
        // The film must stop first, or it would go on dropping nuts and call Drop_Complete a
        // second time.
        film?.Stop();
        Sfx.Gacha_Result_Pop.Play();
        foreach (var (number, nut) in nuts.Index())
            if (!nut.Landed)
            {
                beach.Drop(number);
                nut.Pop();
            }
        Drop_Complete();
    }

    /// <summary>Now they can be opened.</summary>
    void Drop_Complete()
    {
        // Both the film's end and a skip come here. Enabled also marks the nuts that
        // Coconut_All_Open still has to open.
        beach.Rest();
        skip.On = false;
        all.On = true;
        all.Punch();
        foreach (var nut in nuts)
            nut.Enabled = true;
    }

    void Open_Coconut(Nut nut)
    {
        // What isn't new cracks at once, even beside others. A new thing is queued and disabled,
        // so that Coconut_All_Open won't queue it again, and Open_Waiting starts only if it isn't
        // already running.
        if (!nut.IsNew)
        {
            nut.Crack().Then(Check_Coconut_Open);
            return;
        }
        waiting.Enqueue(nut);
        nut.Enabled = false;
        if (!opening)
            Run(Open_Waiting());
    }

    /// <summary>All that hold money burst like popcorn, then come the things one by one, the best last.</summary>
    public void Coconut_All_Open()
    {
        Click();
        all.On = false;
        Sfx.Gacha_Coconut_Shake.Play();
        After(.45, () => Sfx.Gacha_Coconut_Open.Play());
        // The number counts through both kinds, lowest grade first. A new thing at number 9 is
        // queued after 1.2 + 9 * .08 = 1.92 seconds, and since the delays grow with the grade, the
        // queue keeps that order.
        foreach (var (number, nut) in nuts.Where(nut => nut.Enabled).OrderBy(nut => nut.Grade).ToArray().Index())
        {
            nut.Enabled = false;
            if (nut.IsNew)
                After(Flight + number * BetweenCracks, () => Open_Coconut(nut));
            else
                After(number * BetweenCracks, () => nut.Crack(quietly: true).Then(Check_Coconut_Open));
        }
    }

    IEnumerator Open_Waiting()
    {
        opening = true;
        while (waiting.TryDequeue(out var nut))
        {
            yield return nut.Crack();
            yield return Wait.Seconds(.35);
            beach.Cheer();
            var moment = Front.Add(new Moment(nut.Coconut.Present));
            yield return Wait.Until(() => moment.Destroyed);
        }
        // Cleared before the check, which would otherwise return early and leave the player
        // without the done button.
        opening = false;
        Check_Coconut_Open();
    }

    void Check_Coconut_Open()
    {
        // Several cracks may end here, so the round must finish only once: not if done is already
        // shown, not during a moment, and not while any nut is closed.
        if (done.On || opening || !Array.TrueForAll(nuts, nut => nut.Cracked))
            return;
        (all.On, done.On) = (false, true);
        done.Punch();
        beach.Cheer();
        beach.Tidy();
    }

    void Gacha_Confirm_Complete()
    {
        Click();
        // The coconuts are handed over before Turn_Page builds the page anew. That happens while
        // the page is still moved away, and only then does it slide back.
        Bring_In();
        (done.On, ClosesOnBack, page.Deaf) = (false, true, false);
        foreach (var nut in nuts)
            nut.ScaleTo(0, .25f, Ease.InBack).Then(nut.Destroy);
        beach.Bear();
        beach.Climb();
        Turn_Page();
        page.MoveTo(default, .45f, Ease.OutBack);
    }

    void Bring_In() => Palm.Bring_In(nuts.Select(nut => nut.Coconut));
}
