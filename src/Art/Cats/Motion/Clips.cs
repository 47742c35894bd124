namespace Mewbay.Art;

/// The movements. Each is a formula of the seconds since it began, and loops.
static class Clips
{
    public delegate void Clip(Stage stage, float t);

    public static readonly Dictionary<string, Clip> All = new()
    {
        ["Idle"] = (s, t) => s.Stand(Breath(t)),
        ["Walk"] = (s, t) => s.Stand(Step(t) with { Mood = Blinking(t, Mood.Calm) }),
        ["Lie"] = (s, t) => s.Lie(.015f * Wave(t, 2.8f), 0, Mood.Sleep),
        ["LieMassaged"] = (s, t) => s.Lie(0, Wave(t, .9f), Mood.Sleep),
        ["Sit"] = (s, t) => s.Sit(Breath(t)),
        ["Swim"] = (s, t) =>
        {
            float drift = Wave(t, 2);
            s.Swim(
                new Pose
                {
                    Lift = 4 * drift,
                    Lean = 3 * Wave(t + .4f, 2),
                    Squash = .04f * drift,
                    ArmL = 5 * drift,
                    ArmR = -5 * drift,
                    Mood = Blinking(t, Mood.Happy),
                }
            );
        },
        ["Work"] = (s, t) => s.Stand(Press(t)),
        ["WorkPaws"] = (s, t) => s.Reach(Press(t)),
        ["Cut"] = (s, t) =>
            s.Stand(Breath(t) with { ArmL = -30 + 3 * Wave(t, 1.2f), ArmR = -42 + 8 * Wave(t, .5f), Nod = 2 * Wave(t, 1.2f), Tool = "scissors" }),
        ["Rest"] = (s, t) => s.Curl(.02f * Wave(t, 3.2f)),
        ["Wave"] = (s, t) =>
            s.Stand(Breath(t) with { ArmR = 138 + 14 * Wave(t, .55f), ArmsUp = true, Nod = 3 * Wave(t, 1.1f), Mood = Mood.Happy, Tool = "" }),
        ["Cheer"] = (s, t) =>
        {
            float jump = MathF.Max(0, Wave(t, 1.1f));
            s.Stand(
                new Pose
                {
                    Lift = 26 * jump,
                    Squash = jump > 0 ? .05f * jump : .1f * Wave(t, 1.1f),
                    ArmL = 120 + 20 * jump,
                    ArmR = 120 + 20 * jump,
                    ArmsUp = true,
                    LegL = 10 * jump,
                    LegR = 10 * jump,
                    Wag = 12 * Wave(t, .55f),
                    HatOff = 6 * jump,
                    Mood = Mood.Joy,
                    Tool = "",
                }
            );
        },
        ["Angry"] = (s, t) =>
        {
            float stamp = MathF.Max(0, Wave(t, .5f));
            s.Stand(
                new Pose
                {
                    StepR = 9 * stamp,
                    Lean = -1.5f * stamp,
                    ArmL = 8 + 4 * stamp,
                    ArmR = 8 + 4 * stamp,
                    Wag = 16 * Wave(t, .5f),
                    Squash = -.015f * stamp,
                    Mood = Mood.Angry,
                }
            );
        },
        ["Sweep"] = (s, t) =>
            s.Stand(Breath(t) with { Lean = 4 * Wave(t, 1.1f), ArmL = -20 + 14 * Wave(t, 1.1f), ArmR = 14 - 16 * Wave(t, 1.1f), Tool = "broom" }),
        ["Carry"] = (s, t) => s.Stand(Step(t) with { ArmL = 62 + 3 * Wave(t, .35f), ArmR = 62, Mood = Blinking(t, Mood.Calm), Tool = "tray" }),
        ["Sad"] = (s, t) =>
            s.Stand(
                new Pose
                {
                    Squash = -.02f + .01f * Wave(t, 3),
                    ArmL = 6,
                    ArmR = 6,
                    Nod = 6,
                    Wag = -18,
                    Mood = Mood.Sad,
                }
            ),
    };

    /// -1 to 1 and back in so many seconds.
    static float Wave(float t, float seconds) => MathF.Sin(t / seconds * MathF.Tau);

    static Pose Breath(float t)
    {
        float breath = Wave(t, 2.4f);
        return new()
        {
            Squash = .012f * breath,
            ArmL = 21 + 2 * breath,
            ArmR = 21 + 2 * breath,
            Wag = 5 * breath,
            Mood = Blinking(t, Mood.Calm),
        };
    }

    /// The paws sink into a back in turn.
    static Pose Press(float t)
    {
        float press = Wave(t, .9f);
        return new()
        {
            Squash = .01f * press,
            Nod = 2 * press,
            ArmL = 24,
            ArmR = 24,
            PressL = 4 * press,
            PressR = -4 * press,
            Wag = 6 * press,
            Mood = Blinking(t, Mood.Happy),
            Tool = "",
        };
    }

    /// Two steps in .7 seconds. The standing leg's foot stays on the ground, so the hips rise as the legs pass.
    static Pose Step(float t)
    {
        var (s, c) = MathF.SinCos(t / .7f * MathF.Tau);
        float pass = MathF.Abs(c);
        return new()
        {
            Side = true,
            LegL = 30 * s,
            LegR = -30 * s,
            StepL = 7 * MathF.Max(0, c),
            StepR = 7 * MathF.Max(0, -c),
            ArmL = -24 * s,
            ArmR = 24 * s,
            Lift = 4.4f * (pass - 1),
            Squash = .03f * (pass - .5f),
            Lean = 3,
            Nod = 2 * s,
            Wag = 10 * s,
        };
    }

    /// Eyes shut for a moment, never in step: each stretch of 2.7 seconds has its own moment.
    static Mood Blinking(float t, Mood mood)
    {
        float stretch = MathF.Floor(t / 2.7f),
            own = MathF.Sin(stretch * 12.9898f) * 43758.547f,
            since = t - stretch * 2.7f - (own - MathF.Floor(own)) * 2.3f;
        return since is > 0 and < .13f ? Mood.Blink : mood;
    }
}
