using System.Collections;
using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>Somebody who is in the way until the player has driven him off, or the polar bear.</summary>
public abstract class Pest(int number, int story) : SpecialGuest(number, story)
{
    const int Patience = 20,
        BearHits = 4;
    readonly Gauge Tap_Bar = new(130, "rose", 22) { Anchor = default, Position = new(0, -36) };
    int Tap_Count;

    /// <summary>At large: he does what he has come for.</summary>
    public bool isActive { get; private set; }

    /// <summary>The report of those who saw him run, if there is one.</summary>
    protected virtual Report? Runaway => null;

    /// <summary>How he stands there when he has lost.</summary>
    protected virtual string Sorry => "Sad";

    protected override void Answer() => Count_Tap(1);

    public void Polibear_Attack() => Count_Tap(BearHits);

    /// <summary>From now on he can be driven off.</summary>
    protected void Begin_Attack()
    {
        (isActive, Tap_Count) = (true, 0);
        Above.Add(Tap_Bar).On = false;
        Ready(asks: false);
    }

    protected virtual void Count_Tap(int taps)
    {
        if (!isActive)
            return;
        Sfx.Special_Swatter.Play(Here);
        Tap_Count += taps;
        (Tap_Bar.On, Tap_Bar.Share) = (true, Tap_Count / (float)Patience);
        this.Punch(.12f, .25f);
        Effects.Rise(this, "fx/star", 1);
        if (Tap_Count < Patience)
            return;
        if (taps == BearHits && Runaway != null)
            ReportManager.instance.Roll_Report(Report.BearAtTheDoor);
        (isActive, Solid, Tap_Bar.On) = (false, false, false);
        Begin(GiveUp());
    }

    protected virtual IEnumerator GiveUp()
    {
        Clip = Sorry;
        Effects.Rise(this, "fx/star", 4);
        yield return Wait.Seconds(.9);
        Speak();
    }

    protected override void Leave()
    {
        isActive = false;
        GetDictionary_Guest(asked: true);
        if (Runaway is { } report)
            ReportManager.instance.Roll_Report(report);
    }
}
