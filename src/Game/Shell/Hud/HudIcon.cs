using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>A small button at the edge. It slides in when there is something behind it, and out when that is over; "!" says that something
/// waits there.</summary>
public sealed class HudIcon : RoundButton
{
    const float Beyond = 100;
    readonly Badge point = new("!", 40) { Position = new(0, 10), On = false };
    Vector2 place;

    public HudIcon(string icon, string color, Action tap, string? name = null)
        : base(icon, color, tap, 84, name)
    {
        Add(point);
        Anchor = default;
        On = false;
    }

    public Func<bool> Shows { get; init; } = () => true;
    public Func<bool> Waits { get; init; } = () => false;

    /// <summary>What is used behind it.</summary>
    public Money? Collects { get; init; }

    /// <summary>It shakes now and then, until somebody looks.</summary>
    public bool Calls { get; init; }

    /// <summary>The preference that remembers its great entrance: for the first time it comes from the middle of the screen.</summary>
    public string Debut { get; init; } = "";

    /// <summary>It has made that entrance.</summary>
    public bool Known => World.Platform.Preferences.Int(Debut) != 0;

    /// <summary>It belongs to the row at the upper left, not to the column at the right.</summary>
    public bool OnWall { get; init; }

    /// <summary>It has its place, or is on its way there.</summary>
    public bool There { get; private set; }

    /// <summary>Called some times a second, also while it isn't there. Those before it may have come or gone.</summary>
    public void Refresh(Vector2 to)
    {
        bool there = Shows();
        point.On = there && Waits();
        if (there == There && (!there || to == place))
            return;
        this.StopTweens();
        Cancel(Shake);
        (Turn, Scale, Deaf) = (0, Vector2.One, false);
        float outside = OnWall ? -Beyond : World.Design.X + Beyond;
        if (!there)
            this.MoveTo(new(outside, Y), .5f, Ease.InBack).Then(() => On = false);
        else if (!There && Debut != "" && World.Platform.Preferences.IsFirst(Debut))
            Enter(to);
        else
        {
            if (!There)
                (On, Position) = (true, new(outside, to.Y));
            this.MoveTo(to, .5f, Ease.OutBack).Then(Shake);
        }
        (There, place) = (there, to);
    }

    void Enter(Vector2 to)
    {
        Surprises.instance.Rest();
        (On, Deaf, Position, Scale) = (true, true, World.Design / 2, default);
        Sfx.Get_Dictionary.Play();
        Effects.Rise(this, "fx/sparkle", 8);
        this.ScaleTo(2.2f, .5f, Ease.OutElastic)
            .Then(() =>
            {
                this.ScaleTo(1, 1);
                this.MoveTo(to, 1)
                    .Then(() =>
                    {
                        Deaf = false;
                        this.Punch();
                    });
            });
    }

    void Shake()
    {
        if (Calls)
            this.ShakeTurn(10, 1.2f).Then(() => After(2, Shake));
    }
}
