/*
 * Keeps a pond's water alive: two emitters, a looping ripple and two fish hang on one node set at
 * the pond's pivot. Dress decides for each picture which fish are on and what they look like. A
 * tap comes through Object_ActionWithSound to Leap, which hides the first fish, sends a separate
 * sprite through the air and lets the fish show again once that lands. Splash marks both ends of
 * the jump.
 */
using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>What lives on the pond's water: glitter, rings under the spout, and fish, one of which leaps when the water is tapped.</summary>
public sealed class Pond : Node, ILivingPart
{
    /// <summary>Who swims in each of the ponds; nobody bathes among lemons.</summary>
    static readonly Dictionary<string, string[]> swimmers = new()
    {
        ["pond/koi"] = ["koi", "koi-white"],
        ["pond/lemons"] = [],
        ["pond/frogs"] = ["koi-gold"],
        ["pond/lagoon"] = ["koi"],
        ["pond/roses"] = ["koi-white"],
    };

    /// <summary>
    /// Order counts: Dress hands out names from the front, so a pond with one name keeps only the
    /// first fish, and Leap takes that one too. The negative pace sends the second fish round the
    /// other way.
    /// </summary>
    readonly Koi[] fish = [new(new(-22, -30), new(66, 8), .36f), new(new(4, 34), new(48, 9), -.3f)];
    readonly Emitter spray = new()
    {
        Pictures = ["fx/drop"],
        Rate = 7,
        Large = 11,
        LargeSpread = 4,
        Life = .45f,
        LifeSpread = .1f,
        Size = new(22, 2),
        Speed = new(0, -62),
        SpeedSpread = new(36, 16),
        Pull = new(0, 260),
        Position = new(76, -20),
    };

    public Pond(Sprite pond)
    {
        Anchor = pond.Pivot;
        Add(
            new Emitter
            {
                Pictures = ["fx/sparkle"],
                Rate = 2.4f,
                Large = 20,
                LargeSpread = 8,
                Life = .9f,
                Size = new(250, 76),
            }
        );
        foreach (var koi in fish)
            Add(koi);
        var ring = Add(new Sprite("fx/ripple", 84) { Position = new(76, -18), Scale = new(.3f) });
        ring.ScaleTo(1.15f, 1.7f, Ease.OutSine).Loop();
        ring.FadeTo(0, 1.7f).Loop();
        Add(spray);
        pond.Add(new Object_ActionWithSound(pond, Sfx.Object_Pond, Leap));
    }

    /// <summary>Puts in the fish that belong to this pond.</summary>
    public string Dress(string picture)
    {
        // A picture that is not in the table gets two koi, while an empty list, as for the lemons,
        // turns both fish off.
        var names = swimmers.GetValueOrDefault(picture, ["koi", "koi-gold"]);
        for (int i = 0; i < fish.Length; i++)
        {
            fish[i].On = i < names.Length;
            if (fish[i].On)
                fish[i].Picture = "fx/" + names[i];
        }
        return Fitting.Like(picture, "water");
    }

    /// <summary>Whoever swims at the back leaps to the front and dives home.</summary>
    Tween Leap()
    {
        var swimmer = fish[0];
        var from = swimmer.On ? swimmer.Position : new(-40, 0);
        // Jumps towards the roomier side. The first fish swims between x -88 and 44, so from -88
        // it lands at 8, and from 44 at -52. Without fish a lemon goes from -40 to 56.
        float side = from.X < -10 ? 1 : -1;
        var to = new Vector2(from.X + 96 * side, 24);
        Splash(from);
        swimmer.Alpha = 0;
        var jumper = Add(
            new Sprite(swimmer.On ? swimmer.Picture : "emblem/lemon", 84)
            {
                Position = from,
                Scale = new(side, 1),
                Turn = -62 * side,
            }
        );
        // Takes as long as the jump, so that the nose points up at the start and down at the
        // landing.
        jumper.TurnTo(70 * side, .62f);
        // Object_ActionWithSound holds this tween and ignores taps until it is done.
        return jumper
            .JumpTo(to, 112, 1, .62f)
            .Then(() =>
            {
                jumper.Destroy();
                Splash(to);
                // The hidden fish has kept circling, so it reappears wherever its oval has brought
                // it, not at the landing point.
                swimmer.FadeTo(1, .8f);
            });
    }

    /// <summary>
    /// Both sprites destroy themselves when faded; otherwise each leap would leave four behind.
    /// </summary>
    void Splash(Vector2 at)
    {
        var splash = Add(new Sprite("fx/splash", 96) { Position = at - new Vector2(0, 24), Scale = new(.4f) });
        splash.ScaleTo(1.1f, .3f, Ease.OutCubic);
        splash.FadeTo(0, .3f).After(.16f).Then(splash.Destroy);
        var ring = Add(new Sprite("fx/ripple", 130) { Position = at, Scale = new(.3f) });
        ring.ScaleTo(1.2f, .9f, Ease.OutCubic);
        ring.FadeTo(0, .9f).Then(ring.Destroy);
    }

    /// <summary>Goes round in a lazy oval, now slower, now faster.</summary>
    sealed class Koi(Vector2 middle, Vector2 reach, float pace) : Sprite("", 70)
    {
        protected override void Pose()
        {
            // The sine varies the speed between .3 and 1.7 times the pace, so the fish never swims
            // backwards. The middle's X only shifts the starting angle.
            float t = (float)World.Time,
                angle = pace * (t + 1.4f * MathF.Sin(t * .5f)) + middle.X;
            var (sin, cos) = MathF.SinCos(angle);
            Position = middle + reach * new Vector2(cos, sin);
            // Heading comes from the direction of travel. The pace stays in both terms because its
            // sign turns the fish round; the last term wags it by 5 degrees.
            Turn = MathF.Atan2(reach.Y * cos * pace, -reach.X * sin * pace) * 180 / MathF.PI + 5 * MathF.Sin(t * 5);
        }
    }
}
