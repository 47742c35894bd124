using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>The rod of a guest, its line, and the float on the water. Places are told from where he sits.</summary>
public sealed class Bobber : Node, ITicks
{
    /// <summary>Where the float lies below the quay.</summary>
    static readonly Vector2 water = new(230, 236);

    readonly Sprite rod = new("", 420, 420) { Anchor = default, Position = Cane.Paws };
    readonly Sprite line = Cane.Line(3);
    readonly Sprite ring = new("fx/ripple", 90) { Anchor = default, Position = water };
    readonly Sprite shadow = new("", 130) { Anchor = default, Position = water, Tint = Rgba.Hex("#1F4A6480"), On = false };
    readonly Sprite bobber = new("fx/bobber", 46) { Anchor = default };
    readonly Spray splash = new(1);

    /// <summary>Those of whoever sits here, over his rod.</summary>
    Figure? paws;

    /// <summary>Those of the chair; one may be bought or changed while somebody sits there.</summary>
    RodLine? rods;
    Outline bend = Cane.Rest;
    float pull;

    /// <summary>How far the fish is on its way to and fro.</summary>
    double swum;

    public Bobber()
    {
        On = false;
        foreach (var part in new Node[] { ring, shadow, rod, line, bobber, splash })
            Add(part);
    }

    /// <summary>The end of the rod, wherever that has turned.</summary>
    Vector2 Tip => Cane.Tip(bend, rod.Turn);

    /// <summary>Thrown out in a bow, by a guest who looks like this.</summary>
    public void Cast(RodLine rods, string look)
    {
        (On, this.rods, bend, pull, shadow.On) = (true, rods, Cane.Rest, 0, false);
        rod.Alpha = 1;
        paws?.Destroy();
        paws = Add(new Figure(look) { Clip = "FishPaws", Anchor = default });
        (bobber.Position, bobber.Alpha) = (Tip, 1);
        ring.Scale = default;
        bobber.ArcTo(water, new(60, -120), .6f, Ease.InQuad).Then(() => Splash(5));
        ring.ScaleTo(1.3f, 1.2f, Ease.OutQuad).After(.6f).Loop();
    }

    void Splash(int drops) => splash.At(bobber.Position, drops);

    /// <summary>The float goes under again and again.</summary>
    public void Bite()
    {
        Splash(8);
        bobber.MoveTo(water + new Vector2(0, 26), .16f, Ease.InOutSine).Loop(-1, back: true);
    }

    /// <summary>The fish runs to and fro, and comes nearer. `share` is how near it is, 0 to 1.</summary>
    public void Fight(float share)
    {
        const float Way = 120;
        bobber.StopTweens();
        (bend, pull) = (Cane.Bowed, share);
        double t = swum += World.Step * (2 + 2 * share);
        var run = new Vector2((float)Math.Sin(t) * Way * (1 - .6f * share), 60 * (1 - share) + 12 * (float)Math.Sin(2.7 * t));
        bobber.Position = water + run;
        (shadow.On, shadow.Picture, shadow.Position) = (true, "fx/fish", bobber.Position + new Vector2(0, 34));
        shadow.Scale = new(Math.Cos(t) > 0 ? -1 : 1, 1);
        if (World.Chance.Percent(6 + 14 * share))
            Splash(2);
    }

    /// <summary>Out of the water it flies up to whoever has caught it.</summary>
    public Tween Land(string fish)
    {
        const float Flight = .9f;
        pull = 0;
        Splash(16);
        (bobber.Alpha, shadow.On, paws!.On) = (0, false, false);
        rod.FadeTo(0, .3f);
        var caught = Add(new Sprite(fish, 150) { Anchor = default, Position = bobber.Position, Scale = new(.5f) });
        caught.ScaleTo(1.1f, Flight, Ease.OutQuad);
        caught.TurnTo(-380, Flight, Ease.OutQuad);
        return caught
            .ArcTo(new(0, -250), new(60, -130), Flight, Ease.OutQuad)
            .Then(() =>
            {
                (On, caught.Alpha) = (false, 0);
                caught.Destroy();
            });
    }

    public void Tick()
    {
        string cane = rods?.InUse?.Picture.Replace("rod", "cane") ?? "";
        rod.Picture = cane == "" || bend == Cane.Rest ? cane : cane + "-bowed";
        // Without a rod nothing hangs in the water.
        (ring.On, bobber.On) = (cane != "", cane != "");
        line.On = cane != "" && bobber.Alpha > 0;
        rod.Turn = 10 * pull + pull * 5 * (float)Math.Sin(World.Time * 31);
        line.Span(Tip, bobber.Position);
    }
}
