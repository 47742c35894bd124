using System.Collections;
using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>The lamp behind the guests' door: it breathes, never twice alike.</summary>
public sealed class MassageDoor_Lighting : Sprite, ITicks
{
    float min_intensity,
        max_intensity,
        intensity;
    bool intensity_up = true;

    public MassageDoor_Lighting()
        : base("glow/door", 320, 190)
    {
        (Blend, Pivot) = (Blend.Add, new(.5f, 0));
        intensity = min_intensity = Low;
        max_intensity = High;
    }

    float Low => World.Chance.Range(.9f, 1.2f);
    float High => World.Chance.Range(2f, 2.5f);

    public void Tick()
    {
        intensity += (float)World.Step * (intensity_up ? .3f : -.45f);
        if (intensity_up && intensity >= max_intensity)
            (min_intensity, intensity_up) = (Low, false);
        else if (!intensity_up && intensity <= min_intensity)
            (max_intensity, intensity_up) = (High, true);
        Alpha = intensity / 2.5f;
    }
}

/// <summary>A light that changes ten times a second.</summary>
public abstract class Flicker : Sprite, ITicks
{
    float rand_time;

    protected Flicker(string picture, float size)
        : base(picture, size) => Blend = Blend.Add;

    public virtual void Tick()
    {
        if ((rand_time += (float)World.Step) <= .1f)
            return;
        rand_time = 0;
        Change();
    }

    protected abstract void Change();
}

/// <summary>The shine of a computer's screen.</summary>
public sealed class PC_Lighting() : Flicker("glow/soft", 260)
{
    protected override void Change() => Alpha = .5f + World.Chance.Range(3, 10) * .04f;
}

/// <summary>What a fire throws on the sand and on whoever sits near it.</summary>
public sealed class Campfire_Lighting() : Flicker("glow/lamp", 820)
{
    protected override void Change() => (Alpha, Scale) = (World.Chance.Range(.75f, 1f), new(World.Chance.Range(.94f, 1.04f)));
}

/// <summary>The first star over the bay, seen from the rest area.</summary>
public sealed class RestroomStar_Lighting() : Flicker("fx/glint", 44)
{
    protected override void Change() => Alpha = World.Chance.Range(.55f, 1f);
}

/// <summary>The bulbs between the palms light up the leaves at night, and tremble.</summary>
public sealed class WateparkTree_Lighting() : Flicker("glow/lamp", 300)
{
    public override void Tick()
    {
        Alpha = GameManager.instance.isNight ? .8f : 0;
        base.Tick();
    }

    protected override void Change() => Scale = new(World.Chance.Range(1.3f, 1.7f) / 1.5f);
}

/// <summary>One of the stars over the waterpark isn't in a hurry to find its place.</summary>
public sealed class WaterparkStar_Lighting : Sprite, ITicks
{
    static readonly Vector2 from = new(90, 170),
        to = new(990, 430);

    public WaterparkStar_Lighting()
        : base("fx/glint", 60) => Blend = Blend.Add;

    protected override void Start() => Run(Drift());

    IEnumerator Drift()
    {
        while (true)
        {
            yield return Wait.Seconds(World.Chance.Range(.3f, .6f));
            var next = new Vector2(World.Chance.Range(from.X, to.X), World.Chance.Range(from.Y, to.Y));
            yield return this.MoveAtSpeed(next, Room.Step * World.Chance.Range(1f, 2f));
        }
    }

    public void Tick()
    {
        Alpha = GameManager.instance.isNight ? 1 : 0;
        Turn += 30 * (float)World.Step;
    }
}

/// <summary>The full moon over the bay shines through the air of the night.</summary>
public sealed class Moon() : Sprite("coast/moon", 150)
{
    protected override void Pose() => Alpha = GameManager.instance.isNight ? 1 : 0;
}

/// <summary>Flies around a light, in loops that never quite meet.</summary>
public sealed class Firefly(int number) : Sprite("fx/firefly", 30)
{
    protected override void Pose()
    {
        float t = (float)World.Time * (.7f + number * .13f) + number * 2;
        Position = new(110 * MathF.Sin(t) + 30 * MathF.Sin(t * 2.7f), 66 * MathF.Sin(t * 1.6f + number) + 18 * MathF.Cos(t * 3.1f));
        Alpha = .62f + .38f * MathF.Sin(t * 3.3f);
    }
}

/// <summary>The lantern that goes beside somebody who comes through the night.</summary>
public sealed class NightLight : Sprite
{
    const float Beside = 84;

    public NightLight()
        : base("glow/soft", 150)
    {
        Blend = Blend.Add;
        Add(new Sprite("icon/lantern", 58));
    }

    protected override void Pose()
    {
        float t = (float)World.Time;
        Position = new(Beside + 8 * MathF.Sin(1.7f * t), 12 * MathF.Sin(2.3f * t) - 16);
    }
}
