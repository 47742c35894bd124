namespace Mewbay.Art;

/// <summary>The movements. Each is a formula of the seconds since it began, and loops.</summary>
static partial class Clips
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
        ["Work"] = (s, t) => s.Work(t),
        ["WorkPaws"] = (s, t) => s.WorkPaws(t),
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
        // on the trunk of a palm, which stands to the right
        ["Shin"] = (s, t) => s.Stand(Shin(t)),
        ["Rattle"] = (s, t) => s.Stand(Rattle(t)),
        ["Dive"] = (s, t) => s.Stand(Stretch),
        ["Wash"] = (s, t) => s.Stand(Wash(t)),
        ["Rest"] = (s, t) => s.Curl(.02f * Wave(t, 3.2f)),
        // of guests who don't come for a massage
        ["Fly"] = (s, t) => s.Stand(Flap(t)),
        ["Fiddle"] = (s, t) => s.Fiddle(Sway(t), Wave(t, .8f)),
        ["Pounce"] = (s, t) => s.Stand(Pounce),
        ["Sing"] = (s, t) => s.Stand(Sing(t)),
    };

    /// <summary>Seconds in which each paw has pressed once.</summary>
    public const float Kneading = .9f;

    /// <summary>-1 to 1 and back in so many seconds.</summary>
    public static float Wave(float t, float seconds) => MathF.Sin(t / seconds * MathF.Tau);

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

    /// <summary>Two steps in .7 seconds. The standing leg's foot stays on the ground, so the hips rise as the legs pass.</summary>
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

    /// <summary>The arm is stretched out wide: a paw at the cheek would look like toothache.</summary>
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

    /// <summary>Crouches, jumps with the paws up, lands softly.</summary>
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

    /// <summary>A number from 0 to 1 that belongs to the stretch of time with this number.</summary>
    static float Own(float stretch)
    {
        float x = MathF.Sin(stretch * 12.9898f) * 43758.547f;
        return x - MathF.Floor(x);
    }

    /// <summary>Eyes shut for a moment, never in step: each stretch of 2.7 seconds has its own moment.</summary>
    static Mood Blinking(float t, Mood mood)
    {
        float stretch = MathF.Floor(t / 2.7f),
            since = t - stretch * 2.7f - .4f - Own(stretch + 1) * 2;
        return since is <= 0 or > .13f ? mood
            : mood == Mood.Happy ? Mood.Joy
            : Mood.Blink;
    }

    /// <summary>A look to one side now and then.</summary>
    static float Glance(float t)
    {
        float stretch = MathF.Floor(t / 4.1f),
            u = Math.Clamp((t - stretch * 4.1f) / 1.7f, 0, 1),
            aside = MathF.Min(1, 4 * MathF.Sin(u * MathF.PI));
        return aside * (Own(stretch + .5f) * 8 - 4);
    }
}
