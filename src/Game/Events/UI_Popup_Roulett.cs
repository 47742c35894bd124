/*
 * Runs a turn of the wheel from the press to the prize. Roulett_Start draws and books the prize at
 * once; the wheel then only acts it out, and when it stands still come the sound, a second's pause
 * and the prize popup. Tick keeps the buttons in step with the timer, and offers another turn once
 * this popup is in front again. isRoll spans the whole turn and won the time from there to the
 * offer.
 */
using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>Turns the wheel. While it rests, an ad shortens the wait.</summary>
[Popup("UI-Popup_Roulett")]
public sealed class UI_Popup_Roulett : Popup, ITicks
{
    readonly Wheel wheel = new(780);
    readonly SoapButton start,
        sooner;
    readonly Label wait = Line(Type.Heading, "", 360, 74);
    readonly Stack waiting;
    Prize? last;

    /// <summary>Won, and not yet looked at.</summary>
    bool won,
        isMoreSpin;
    bool isRoll;

    public UI_Popup_Roulett()
    {
        start = Button("Roulette_Icon", Roulett_Start, Tone.Buy, 420);
        sooner = PlainButton("", Opens("UI-Popup_Roulett_Ads"), Tone.Honey, 270);
        waiting = Row(wait, sooner);
    }

    protected override Node Layout()
    {
        var panel = Panel("Roulette_Title", 940, wheel, new Node { Size = new(700, 90), Kids = [start, waiting] });
        UI_Popup_Event_Help.Corner(panel, "Roulette_Shop_Manual_Content_00", 84);
        Tick();
        return panel;
    }

    public void Tick()
    {
        // Booking starts the rest while the wheel still turns, so without isRoll the start button
        // would give way to the waiting row in the middle of a turn.
        start.On = isRoll || Roulette.Left <= 0;
        waiting.On = !start.On;
        start.Enabled = !isRoll;
        wait.Text = Time(Roulette.Left);
        int rests = Roulette.Ads.Left;
        sooner.Enabled = rests == 0;
        sooner.Label.Text = rests > 0 ? Duration.Text(rests) : $"{Texts.Icon(ADManager.Icon)} -1h";
        if (won && Towards.Front<UI_Popup_Roulett>() == this && World.Platform.Ads.Ready)
            Offer_MoreSpin();
    }

    public void Roulett_Start()
    {
        // Roulette.Again calls this too, not just the button, so the check can't be left to the
        // button's Enabled.
        if (isRoll || Roulette.Left > 0)
            return;
        isRoll = true;
        // The chances add up to 99, so a lot of 99 matches none and repeats last, or gives the
        // final entry of the table if this popup hasn't drawn before.
        last = Roulette.Draw(World.Chance.Range(0, 100), last);
        var money = Roulette.Book(last);
        World.Platform.Analytics.Send("Start_Roulette");
        wheel.Stop(last).Then(() => Result_Sfx(last.Present, money));
    }

    void Result_Sfx(Sum prize, Delivery money)
    {
        Sfx.Get_Dictionary.Play();
        wheel.Punch(.06f, .5f);
        Effects.Rise(wheel, "fx/sparkle", 16);
        After(1, () => Roulette_Result(prize, money));
    }

    void Roulette_Result(Sum prize, Delivery money)
    {
        (isRoll, won) = (false, true);
        UIManager.Open<UI_Popup_GetItem_CanAds>().Show_Prize(prize, money);
    }

    /// <summary>Once in each visit, when the first prize has been seen.</summary>
    void Offer_MoreSpin()
    {
        // Cleared before the checks, so each prize gets one look at the offer. isMoreSpin is set
        // only when the offer opens, so a prize won while the ad rests leaves the chance to a
        // later one.
        won = false;
        if (isMoreSpin || !Roulette.Ads.Over)
            return;
        isMoreSpin = true;
        UIManager.Open<UI_AdReward>("UI-Popup_Roulett_MoreSpin");
    }

    public override bool Refuses() => isRoll;
}
