using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>A small button at the right edge. It slides in when there is something behind it, and out when that is over; "!" says that something
/// waits there.</summary>
public sealed class HudIcon : RoundButton
{
    const float Edge = 1012,
        Beyond = 1180;
    readonly Badge point = new("!", 40) { Position = new(0, 10), On = false };
    float height;

    public HudIcon(string icon, string color, Action tap, string? name = null)
        : base(icon, color, tap, 84, name)
    {
        Add(point);
        Anchor = default;
        On = false;
    }

    public Func<bool> Shows { get; init; } = () => true;
    public Func<bool> Waits { get; init; } = () => false;

    /// <summary>It shakes now and then, until somebody looks.</summary>
    public bool Calls { get; init; }

    /// <summary>It has its place in the column, or is on its way there.</summary>
    public bool There { get; private set; }

    /// <summary>Called some times a second, also while it isn't there. Those above it may have come or gone.</summary>
    public void Refresh(float place)
    {
        bool there = Shows();
        point.On = there && Waits();
        if (there == There && (!there || place == height))
            return;
        this.StopTweens();
        Cancel(Shake);
        Turn = 0;
        if (!there)
            this.MoveTo(new(Beyond, Y), .5f, Ease.InBack).Then(() => On = false);
        else
        {
            if (!There)
                (On, Position) = (true, new(Beyond, place));
            this.MoveTo(new(Edge, place), .5f, Ease.OutBack).Then(Shake);
        }
        (There, height) = (there, place);
    }

    void Shake()
    {
        if (Calls)
            this.ShakeTurn(10, 1.2f).Then(() => After(2, Shake));
    }
}
