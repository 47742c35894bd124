/*
 * Turns the seconds since a clip began into the pose of somebody at work. The table in Clips.All
 * hands these poses to the stage, except Bend, which also needs the grasp of the paws. Nothing is
 * remembered between calls, so any moment can be asked for by itself. Poses that start from
 * Breathe keep its squash and wag unless they set their own.
 */
namespace Mewbay.Art;

// How somebody works.
static partial class Clips
{
    /// <summary>The whole body goes with the paws.</summary>
    public static Pose Bend(float t, Grasp grasp)
    {
        // How far the left paw is from 22 left of the back's middle: kneading holds it 17 left, so
        // aside is 5 and the lean .8 before the press.
        float aside = grasp.Left.X - Massage.Back.X + 22,
            press = Wave(t, Kneading);
        return new()
        {
            ArmsApart = true,
            Lift = -3 * MathF.Abs(press),
            Lean = .16f * aside - 2 * press,
            Nod = 3 - 2 * press,
            Wag = 6 * press,
            Mood = Blinking(t, Mood.Happy),
        };
    }

    /// <summary>Stands to the left of a chair and cuts around somebody's ears.</summary>
    static Pose Snip(float t) =>
        new()
        {
            Side = true,
            ArmL = 70 + 5 * Wave(t, 1.3f),
            ArmR = 112 + 14 * Wave(t + .3f, 1.3f),
            FarHand = true,
            Lean = 4,
            Nod = 3 * Wave(t, 1.3f),
            Wag = 6 * Wave(t, 2.4f),
            Squash = .01f * Wave(t, .65f),
            Mood = Blinking(t, Mood.Calm),
            Tool = Wave(t, .33f) > 0 ? "scissors" : "scissors-open",
        };

    static Pose Sweep(float t)
    {
        // At 1 the arms are at -26 and -28, at -1 at -42 and -12.
        float stroke = Wave(t, 1.1f);
        return Breathe(t) with
        {
            Lean = 3 * stroke,
            ArmL = -34 + 8 * stroke,
            ArmR = -20 - 8 * stroke,
            Grip = 24 * stroke,
            Glance = 3 * stroke,
            Tool = "broom",
        };
    }

    /// <summary>One stitch after the other, and a look at what it is becoming.</summary>
    static Pose Knit(float t)
    {
        float stitch = Wave(t, .42f);
        return Breathe(t) with
        {
            ArmL = -27 + 7 * stitch,
            ArmR = -27 - 7 * stitch,
            Grip = 5 * stitch,
            Glance = 0,
            Nod = 3 + 2 * Wave(t, 3.4f),
            Mood = Blinking(t, Mood.Happy),
            Tool = "knitting",
        };
    }

    /// <summary>Something big is on the hook.</summary>
    static Pose Haul(float t)
    {
        // Above -.3 for about three fifths of each .38 seconds, so Joy outlasts Happy.
        float tug = Wave(t, .38f);
        return new()
        {
            Squash = .03f * tug,
            Nod = -7 + 4 * tug,
            Wag = 14 * tug,
            Glance = 8,
            Mood = tug > -.3f ? Mood.Joy : Mood.Happy,
        };
    }

    /// <summary>Three knocks, and a look at what they have done.</summary>
    static Pose Hammer(float t)
    {
        // Three waves of .5 seconds fill the first 1.5, and the knock is back at 0 when the .9
        // seconds of looking begin.
        float u = t % 2.4f,
            knock = u < 1.5f ? MathF.Max(0, Wave(u, .5f)) : 0;
        return Breathe(t) with
        {
            ArmL = -20,
            ArmR = -24 + 52 * knock,
            Glance = 0,
            Nod = u < 1.5f ? 4 : -2,
            Mood = Blinking(t, u < 1.5f ? Mood.Calm : Mood.Happy),
            Tool = "hammer",
        };
    }

    /// <summary>Through a megaphone, in two breaths.</summary>
    static Pose Call(float t)
    {
        // The negative half of the wave is cut to 0, a pause of .4 seconds after each shout.
        float shout = MathF.Max(0, Wave(t, .8f));
        return Breathe(t) with
        {
            ArmR = 64 + 6 * shout,
            Squash = .03f * shout,
            Nod = -3 * shout,
            Glance = 3,
            Mood = shout > .2f ? Mood.Happy : Mood.Calm,
            Tool = "megaphone",
        };
    }
}
