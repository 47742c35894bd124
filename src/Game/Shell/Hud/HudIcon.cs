using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>A small button at the right edge. It slides in when there is something behind it, and out when that is over; "!" says that something
/// waits there.</summary>
public sealed class HudIcon : RoundButton
{
    const float Edge = 1012,
        Beyond = 1180;
    readonly Func<float> height;
    readonly Func<bool>? shows;
    bool shown;
    float place;
    readonly Badge point = new("!", 40) { On = false };

    /// <summary>One that is always there.</summary>
    public HudIcon(string icon, string color, Action tap, float y, string? name = null)
        : base(icon, color, tap, 84, name)
    {
        height = () => y;
        Add(point);
        this.At(Edge, y);
    }

    /// <summary>One that comes and goes. It keeps the height that it is given.</summary>
    public HudIcon(string icon, string color, Action tap, Func<float> height, Func<bool> shows)
        : this(icon, color, tap, height()) => (this.height, this.shows, On) = (height, shows, false);

    public Func<bool> Waits { get; init; } = () => false;

    /// <summary>It shakes now and then, until somebody looks.</summary>
    public bool Calls { get; init; }

    /// <summary>Called in every tick, also while it isn't there.</summary>
    public void Refresh()
    {
        bool there = shows?.Invoke() ?? true;
        point.On = there && Waits();
        if (shows == null || there == shown)
        {
            Settle();
            return;
        }
        shown = !shown;
        this.StopTweens();
        Cancel(Shake);
        if (shown)
        {
            place = height();
            (On, Position) = (true, new(Beyond, place));
            this.MoveTo(new(Edge, Position.Y), .5f, Ease.OutBack).Then(Shake);
        }
        else
            this.MoveTo(new(Beyond, Position.Y), .5f, Ease.InBack).Then(() => (Turn, On) = (0, false));
    }

    /// <summary>It moves up when one above it has gone.</summary>
    void Settle()
    {
        if (!shown || place == height())
            return;
        place = height();
        this.MoveTo(new(Edge, place), .5f, Ease.OutBack);
    }

    void Shake()
    {
        if (Calls)
            this.ShakeTurn(10, 1.2f).Then(() => After(2, Shake));
    }
}
