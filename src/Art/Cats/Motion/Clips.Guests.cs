namespace Mewbay.Art;

// What guests do and have done to them.
static partial class Clips
{
    /// <summary>1 at the beginning, 0 after so many seconds, slower and slower.</summary>
    static float Fresh(float t, float seconds) => MathF.Pow(1 - MathF.Min(1, t / seconds), 2);

    /// <summary>Blades are near: the head stays where it is, and only the eyes follow them.</summary>
    static Pose KeepStill(float t) => Breathe(t) with { Glance = 5 * Wave(t, 2.6f), Nod = 0 };

    /// <summary>It hums under the hood, and he nods along.</summary>
    static Pose Listen(float t) => Breathe(t) with { Nod = 2.5f * Wave(t, 1.6f), Glance = 0, Wag = 12 * Wave(t, 1.6f), Mood = Mood.Happy };

    /// <summary>Eyes shut because of the soap, and because it's nice.</summary>
    static Pose Wallow(float t) => Breathe(t) with { Nod = 4 * Wave(t, 1.4f), Glance = 0, Mood = Mood.Joy };

    /// <summary>He finds himself in the hand mirror, looks from both sides, and is delighted.</summary>
    static Pose Admire(float t) =>
        Breathe(t) with
        {
            ArmsUp = true,
            ArmR = 128,
            Nod = 7 * Wave(t, 1.5f),
            Glance = 7,
            Wag = 16 * Wave(t, .6f),
            Mood =
                t < .5f ? Mood.Calm
                : t < 1.1f ? Mood.Happy
                : Mood.Joy,
            Tool = "mirror",
        };

    /// <summary>Something has moved down there.</summary>
    static Pose Peer(float t) => Drift(t) with { Nod = 7 + 9 * Wave(t, 3.4f), Lift = 4 * Wave(t, 2) - 4, Glance = 4 * Wave(t, 5.1f), Mood = Blinking(t, Mood.Surprised) };

    /// <summary>Paw over paw.</summary>
    static Pose Climb(float t)
    {
        float pull = Wave(t, .7f);
        return new()
        {
            ArmsUp = true,
            ArmL = 148 + 20 * pull,
            ArmR = 148 - 20 * pull,
            StepL = 11 * MathF.Max(0, pull),
            StepR = 11 * MathF.Max(0, -pull),
            Lean = 2.5f * pull,
            Wag = 10 * pull,
            Mood = Blinking(t, Mood.Happy),
            Tool = "",
        };
    }

    /// <summary>Up a trunk: the paws reach in turn, the feet follow.</summary>
    static Pose Shin(float t)
    {
        float reach = Wave(t, .46f);
        return new()
        {
            Side = true,
            Aloft = true,
            ArmL = 118 + 26 * reach,
            ArmR = 118 - 26 * reach,
            PressL = .4f,
            PressR = .4f,
            LegL = 56 - 16 * reach,
            LegR = 56 + 16 * reach,
            Lean = -4 + 3 * reach,
            Squash = .05f * Wave(t, .23f),
            Wag = 14 * reach,
            Mood = Blinking(t, Mood.Happy),
            Tool = "",
        };
    }

    /// <summary>Holds on with all fours and throws his whole body back and forth.</summary>
    static Pose Rattle(float t)
    {
        float pull = Wave(t, Rattling);
        return new()
        {
            Side = true,
            Aloft = true,
            ArmL = 102 + 10 * pull,
            ArmR = 106 + 10 * pull,
            PressL = .42f + .12f * pull,
            PressR = .42f + .12f * pull,
            LegL = 62 - 8 * pull,
            LegR = 50 - 8 * pull,
            Lean = -9 - 13 * pull,
            Nod = 11 * pull,
            Squash = .06f * pull,
            Wag = -26 * Wave(t - .07f, Rattling),
            HatOff = 8 * MathF.Max(0, -pull),
            Mood = Mood.Joy,
            Tool = "",
        };
    }

    /// <summary>Seconds from one throw to the next; the palm answers in the same time.</summary>
    const float Rattling = .3f;

    /// <summary>Down, down, down, with a paw in the air.</summary>
    static Pose Ride(float t) =>
        Breathe(t) with
        {
            ArmsUp = true,
            ArmR = 132 + 10 * Wave(t, .4f),
            Glance = 3,
            Wag = 18 * Wave(t, .5f),
            Mood = Mood.Joy,
            Tool = "",
        };

    /// <summary>Long as an arrow.</summary>
    static readonly Pose Stretch = new()
    {
        ArmsUp = true,
        ArmL = 170,
        ArmR = 170,
        Squash = -.05f,
        Wag = 30,
        Mood = Mood.Joy,
        Tool = "",
    };

    /// <summary>Both paws behind the ears, where the sand is.</summary>
    static Pose Wash(float t) =>
        Breathe(t) with
        {
            ArmsUp = true,
            ArmL = 142 + 12 * Wave(t, .45f),
            ArmR = 142 - 12 * Wave(t, .45f),
            PressL = -.2f,
            PressR = -.2f,
            Nod = 4 * Wave(t, .9f),
            Glance = 0,
            Wag = 14 * Wave(t, .9f),
            Mood = Mood.Joy,
            Tool = "",
        };

    /// <summary>Two beats of the wings a second, high over the floor; the body hangs between them.</summary>
    static Pose Flap(float t)
    {
        float beat = Wave(t, .46f);
        return new()
        {
            Lift = 60 - 9 * Wave(t + .1f, .46f),
            ArmL = 92 + 44 * beat,
            ArmR = 92 + 44 * beat,
            PressL = .25f,
            PressR = .25f,
            LegL = 14,
            LegR = 14,
            Nod = 3,
            Wag = 9 * beat,
            Mood = Blinking(t, Mood.Calm),
        };
    }

    /// <summary>A musician moves with what he plays, eyes shut at the beautiful places.</summary>
    static Pose Sway(float t) =>
        Breathe(t) with
        {
            Lean = 4 * Wave(t, 3.2f),
            Nod = -6 + 3 * Wave(t, 1.6f),
            Glance = 0,
            ArmL = 58,
            ArmR = -20 + 16 * Wave(t, .8f),
            Wag = 8 * Wave(t, 1.6f),
            Mood = Wave(t, 6.4f) > 0 ? Mood.Joy : Mood.Calm,
            Tool = "",
        };

    /// <summary>In the middle of a leap, all paws ahead.</summary>
    static readonly Pose Pounce = new()
    {
        Side = true,
        Lean = 24,
        Nod = -20,
        ArmL = 84,
        ArmR = 70,
        LegL = -46,
        LegR = -62,
        Wag = 26,
        Mood = Mood.Joy,
        Tool = "",
    };

    /// <summary>With the whole body, and arms for an opera house.</summary>
    static Pose Sing(float t)
    {
        float note = MathF.Max(0, Wave(t, 1.3f));
        return Breathe(t) with
        {
            ArmL = 70 + 30 * note,
            ArmR = 70 + 30 * note,
            Squash = .05f * note,
            Lean = 4 * Wave(t, 2.6f),
            Nod = -9 * note,
            Glance = 0,
            Mood = note > .15f ? Mood.Happy : Mood.Joy,
            Tool = "",
        };
    }

    static Pose Drift(float t)
    {
        float drift = Wave(t, 2);
        return new()
        {
            Lift = 4 * drift,
            Lean = 3 * Wave(t + .4f, 2),
            Squash = .04f * drift,
            ArmL = 5 * drift,
            ArmR = -5 * drift,
            Mood = Blinking(t, Mood.Happy),
        };
    }
}
