namespace Mewbay.Art;

/// The movements. Each is a formula of the seconds since it began, and loops.
static class Clips
{
    public delegate void Clip(Stage stage, float t);

    public static readonly Dictionary<string, Clip> All = new()
    {
        ["Idle"] = (s, t) => s.Stand(Breathe(t)),
        ["Walk"] = (s, t) => s.Stand(Step(t)),
        ["Carry"] = (s, t) => s.Stand(Step(t) with { ArmL = 58 + 3 * Wave(t, .35f), ArmR = 66, Tool = "tray" }),
        ["Watch"] = (s, t) => s.Stand(Breathe(t) with { Glance = 7 * MathF.Min(1, t * 5), Nod = 2 * MathF.Min(1, t * 5) }),
        ["Wave"] = (s, t) => s.Stand(Hail(t)),
        ["Cheer"] = (s, t) => s.Stand(Leap(t)),
        ["Angry"] = (s, t) => s.Stand(Stamp(t)),
        ["Sad"] = (s, t) => s.Stand(Sigh(t)),
        // at work; what the paws lie on is drawn before "WorkPaws"
        ["Work"] = (s, t) => s.Press(Knead(t)),
        ["WorkPaws"] = (s, t) => s.Reach(Knead(t)),
        ["Tread"] = (s, t) => s.Stand(Tread(t)),
        ["Cut"] = (s, t) => s.Stand(Snip(t)),
        ["Sweep"] = (s, t) => s.Stand(Sweep(t)),
        ["Call"] = (s, t) => s.Stand(Call(t)),
        ["Knit"] = (s, t) => s.Stand(Knit(t)),
        ["Mend"] = (s, t) => s.Stand(Hammer(t)),
        // off their feet
        ["Lie"] = (s, t) => s.Lie(.015f * Wave(t, 2.8f)),
        ["LieMassaged"] = (s, t) => s.Lie(0, Wave(t, Kneading)),
        ["Sit"] = (s, t) => s.Sit(Breathe(t)),
        // with a rod, which is drawn before "FishPaws"
        ["Fish"] = (s, t) => s.Sit(Breathe(t) with { Glance = 8 }, holds: true),
        ["Pull"] = (s, t) => s.Sit(Haul(t), holds: true),
        ["FishPaws"] = (s, _) => s.Hold(),
        // in the salon: what each is dressed for, what is done to him, and how he likes it
        ["SitForCut"] = (s, t) => s.Groom(Breathe(t), "cape/cut"),
        ["SitForPerm"] = (s, t) => s.Groom(Breathe(t), "cape/perm"),
        ["SitForShampoo"] = (s, t) => s.Groom(Breathe(t), "cape/shampoo"),
        ["Trimmed"] = (s, t) => s.Groom(KeepStill(t), "cape/cut"),
        ["Permed"] = (s, t) => s.Groom(Listen(t), "cape/perm", "salon/hood", raised: 70 * Fresh(t, .7f), turned: 1.4f * Wave(t, .11f)),
        ["Lathered"] = (s, t) =>
            s.Groom(Wallow(t), "cape/shampoo", "salon/foam", grown: 1.3f - .75f * Fresh(t, 16) + .03f * Wave(t, .7f), turned: 3 * Wave(t, 1.4f)),
        ["Admire"] = (s, t) => s.Sit(Admire(t)),
        ["Swim"] = (s, t) => s.Swim(Drift(t)),
        ["Snorkel"] = (s, t) => s.Swim(Peer(t), snorkels: true),
        ["Climb"] = (s, t) => s.Stand(Climb(t)),
        ["Ride"] = (s, t) => s.Sit(Ride(t)),
        ["Dive"] = (s, t) => s.Stand(Stretch),
        ["Wash"] = (s, t) => s.Stand(Wash(t)),
        ["Rest"] = (s, t) => s.Curl(.02f * Wave(t, 3.2f)),
        // of guests who don't come for a massage
        ["Fly"] = (s, t) => s.Stand(Flap(t)),
        ["Fiddle"] = (s, t) => s.Fiddle(Sway(t), Wave(t, .8f)),
        ["Pounce"] = (s, t) => s.Stand(Pounce),
        ["Sing"] = (s, t) => s.Stand(Sing(t)),
    };

    /// Seconds in which each paw has pressed once.
    const float Kneading = .9f;

    /// -1 to 1 and back in so many seconds.
    static float Wave(float t, float seconds) => MathF.Sin(t / seconds * MathF.Tau);

    static Pose Breathe(float t)
    {
        float breath = Wave(t, 2.4f);
        return new()
        {
            Squash = .012f * breath,
            ArmL = 21 + 2 * breath,
            ArmR = 21 + 2 * breath,
            Wag = 5 * breath,
            Glance = Glance(t),
            Mood = Blinking(t, Mood.Calm),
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
            Mood = Blinking(t, Mood.Calm),
        };
    }

    /// The arm is stretched out wide: a paw at the cheek would look like toothache.
    static Pose Hail(float t) =>
        Breathe(t) with
        {
            ArmR = 124 + 15 * Wave(t, .55f),
            PressR = .5f,
            ArmsUp = true,
            Nod = 2 * Wave(t, 1.1f) - 7,
            Glance = 0,
            Mood = Blinking(t, Mood.Happy),
            Tool = "",
        };

    /// Crouches, jumps with the paws up, lands softly.
    static Pose Leap(float t)
    {
        float u = t / 1.1f % 1,
            air = u is > .28f and < .8f ? (u - .28f) / .52f : 0,
            jump = 4 * air * (1 - air),
            crouch = u < .28f ? MathF.Sin(u / .28f * MathF.PI) : MathF.Max(0, MathF.Sin((u - .8f) / .2f * MathF.PI));
        return new()
        {
            Lift = 30 * jump,
            Squash = .05f * jump - .1f * crouch,
            ArmL = 118 + 26 * jump - 30 * crouch,
            ArmR = 118 + 26 * jump - 30 * crouch,
            ArmsUp = true,
            LegL = 12 * jump,
            LegR = 12 * jump,
            Wag = 14 * jump,
            HatOff = 7 * jump,
            Mood = Mood.Joy,
            Tool = "",
        };
    }

    static Pose Stamp(float t)
    {
        float stamp = MathF.Max(0, Wave(t, .5f));
        return new()
        {
            StepR = 9 * stamp,
            Lean = -1.5f * stamp,
            Squash = -.015f * stamp,
            ArmL = 6 + 6 * stamp,
            ArmR = 6 + 6 * stamp,
            Wag = 16 * Wave(t, .5f),
            Mood = Mood.Angry,
        };
    }

    static Pose Sigh(float t) =>
        new()
        {
            Squash = -.02f + .012f * Wave(t, 3),
            ArmL = 5,
            ArmR = 5,
            Nod = 5 + Wave(t, 3),
            Wag = -24,
            Mood = Mood.Sad,
        };

    /// The paws sink into a back in turn.
    static Pose Knead(float t)
    {
        float press = Wave(t, Kneading);
        return new()
        {
            Lift = -4 * MathF.Abs(press),
            Lean = -3.5f * press,
            Nod = -3 * press,
            ArmL = -7,
            ArmR = -7,
            PressL = .3f * press,
            PressR = -.3f * press,
            Wag = 6 * press,
            Mood = Blinking(t, Mood.Happy),
            Tool = "",
        };
    }

    /// Steps on the spot, on somebody's back, arms out for balance.
    static Pose Tread(float t)
    {
        float step = Wave(t, .9f);
        return new()
        {
            StepL = 7 * MathF.Max(0, step),
            StepR = 7 * MathF.Max(0, -step),
            Lean = 3 * step,
            ArmL = 62 - 10 * step,
            ArmR = 62 + 10 * step,
            Wag = -10 * step,
            Mood = Blinking(t, Mood.Happy),
            Tool = "",
        };
    }

    /// Stands to the left of a chair and cuts around somebody's ears.
    static Pose Snip(float t) =>
        new()
        {
            Side = true,
            ArmL = 70 + 5 * Wave(t, 1.3f),
            ArmR = 134 + 9 * Wave(t + .3f, 1.3f),
            FarHand = true,
            Lean = 4,
            Nod = 3 * Wave(t, 1.3f),
            Wag = 6 * Wave(t, 2.4f),
            Squash = .01f * Wave(t, .65f),
            Mood = Blinking(t, Mood.Calm),
            Tool = Wave(t, .33f) > 0 ? "scissors" : "scissors-open",
        };

    /// 1 at the beginning, 0 after so many seconds, slower and slower.
    static float Fresh(float t, float seconds) => MathF.Pow(1 - MathF.Min(1, t / seconds), 2);

    /// Blades are near: the head stays where it is, and only the eyes follow them.
    static Pose KeepStill(float t) => Breathe(t) with { Glance = 5 * Wave(t, 2.6f), Nod = 0 };

    /// It hums under the hood, and he nods along.
    static Pose Listen(float t) => Breathe(t) with { Nod = 2.5f * Wave(t, 1.6f), Glance = 0, Wag = 12 * Wave(t, 1.6f), Mood = Mood.Happy };

    /// Eyes shut because of the soap, and because it's nice.
    static Pose Wallow(float t) => Breathe(t) with { Nod = 4 * Wave(t, 1.4f), Glance = 0, Mood = Mood.Joy };

    /// He finds himself in the hand mirror, looks from both sides, and is delighted.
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

    static Pose Sweep(float t)
    {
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

    /// One stitch after the other, and a look at what it is becoming.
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

    /// Something big is on the hook.
    static Pose Haul(float t)
    {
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

    /// Three knocks, and a look at what they have done.
    static Pose Hammer(float t)
    {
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

    /// Through a megaphone, in two breaths.
    static Pose Call(float t)
    {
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

    /// Something has moved down there.
    static Pose Peer(float t) => Drift(t) with { Nod = 7 + 9 * Wave(t, 3.4f), Lift = 4 * Wave(t, 2) - 4, Glance = 4 * Wave(t, 5.1f), Mood = Blinking(t, Mood.Surprised) };

    /// Paw over paw.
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

    /// Down, down, down, with a paw in the air.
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

    /// Long as an arrow.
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

    /// Both paws behind the ears, where the sand is.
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

    /// Two beats of the wings a second, high over the floor; the body hangs between them.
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

    /// A musician moves with what he plays, eyes shut at the beautiful places.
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

    /// In the middle of a leap, all paws ahead.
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

    /// With the whole body, and arms for an opera house.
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

    /// A number from 0 to 1 that belongs to the stretch of time with this number.
    static float Own(float stretch)
    {
        float x = MathF.Sin(stretch * 12.9898f) * 43758.547f;
        return x - MathF.Floor(x);
    }

    /// Eyes shut for a moment, never in step: each stretch of 2.7 seconds has its own moment.
    static Mood Blinking(float t, Mood mood)
    {
        float stretch = MathF.Floor(t / 2.7f),
            since = t - stretch * 2.7f - .4f - Own(stretch + 1) * 2;
        return since is <= 0 or > .13f ? mood
            : mood == Mood.Happy ? Mood.Joy
            : Mood.Blink;
    }

    /// A look to one side now and then.
    static float Glance(float t)
    {
        float stretch = MathF.Floor(t / 4.1f),
            u = Math.Clamp((t - stretch * 4.1f) / 1.7f, 0, 1),
            aside = MathF.Min(1, 4 * MathF.Sin(u * MathF.PI));
        return aside * (Own(stretch + .5f) * 8 - 4);
    }
}
