using Mewbay.Engine;

namespace Mewbay.Game;

/// The lamp behind the guests' door: it breathes, never twice alike.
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

/// The shine of a computer's screen.
public sealed class PC_Lighting : Sprite, ITicks
{
    float rand_time;

    public PC_Lighting()
        : base("glow/soft", 260) => Blend = Blend.Add;

    public void Tick()
    {
        if ((rand_time += (float)World.Step) <= .1f)
            return;
        rand_time = 0;
        Alpha = .5f + World.Chance.Range(3, 10) * .04f;
    }
}

/// The first star over the bay, seen from the rest area.
public sealed class RestroomStar_Lighting : Sprite, ITicks
{
    float rand_time;

    public RestroomStar_Lighting()
        : base("fx/glint", 44) => Blend = Blend.Add;

    public void Tick()
    {
        if ((rand_time += (float)World.Step) <= .1f)
            return;
        rand_time = 0;
        Alpha = World.Chance.Range(.55f, 1f);
    }
}

/// Flies around a light, in loops that never quite meet.
public sealed class Firefly(int number) : Sprite("fx/firefly", 30), ITicks
{
    public void Tick()
    {
        float t = (float)World.Time * (.7f + number * .13f) + number * 2;
        Position = new(110 * MathF.Sin(t) + 30 * MathF.Sin(t * 2.7f), 66 * MathF.Sin(t * 1.6f + number) + 18 * MathF.Cos(t * 3.1f));
        Alpha = .62f + .38f * MathF.Sin(t * 3.3f);
    }
}
