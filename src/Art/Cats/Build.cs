namespace Mewbay.Art;

/// The outline of a body; 1 is the ordinary cat. Torso and Leg are heights, the others widths, Head the scale of the whole head.
sealed record Build
{
    public float Size = 1,
        Shoulder = 1,
        Belly = 1,
        Hip = 1,
        Torso = 1,
        Leg = 1,
        Head = 1,
        HeadWidth = 1,
        HeadHeight = 1;

    public static readonly Build Plain = new(),
        Slim =
            new()
            {
                Shoulder = .9f,
                Belly = .8f,
                Hip = .78f,
                Torso = 1.06f,
                Leg = 1.15f,
                HeadWidth = .94f,
            },
        Round =
            new()
            {
                Shoulder = 1.14f,
                Belly = 1.4f,
                Hip = 1.32f,
                Leg = .8f,
                HeadWidth = 1.09f,
            },
        Tall =
            new()
            {
                Shoulder = 1,
                Belly = .92f,
                Hip = .86f,
                Torso = 1.28f,
                Leg = 1.45f,
                HeadWidth = .95f,
                HeadHeight = 1.04f,
            },
        Kitten =
            new()
            {
                Size = .74f,
                Belly = .88f,
                Hip = .86f,
                Head = 1.18f,
            },
        Broad =
            new()
            {
                Size = 1.06f,
                Shoulder = 1.5f,
                Belly = 1.24f,
                Hip = 1,
                Torso = 1.08f,
                Leg = .9f,
                HeadWidth = 1.02f,
            },
        Low =
            new()
            {
                Shoulder = 1.02f,
                Belly = 1.08f,
                Hip = 1.12f,
                Torso = .86f,
                Leg = .5f,
                HeadWidth = 1.07f,
            },
        Pear =
            new()
            {
                Shoulder = .92f,
                Belly = 1.14f,
                Hip = 1.4f,
                Leg = .85f,
            },
        Elder =
            new()
            {
                Size = .93f,
                Shoulder = 1.04f,
                Belly = 1.04f,
                Hip = .96f,
                Torso = .94f,
                Leg = .8f,
                HeadWidth = 1.03f,
            };

    /// Heights above the ground of hip, shoulder and neck.
    public float HipY => 33 * Leg;
    public float ShoulderY => HipY + 46 * Torso;
    public float NeckY => HipY + 93 * Torso;
}
