namespace Mewbay.Art;

/// <summary>The outline of a body; 1 is the ordinary cat. Torso and Leg are heights, Neck is added length, Head scales the whole head, the others are
/// widths.</summary>
sealed record Build(
    float Size = 1,
    float Shoulder = 1,
    float Belly = 1,
    float Hip = 1,
    float Torso = 1,
    float Leg = 1,
    float Neck = 0,
    float Head = 1,
    float HeadWidth = 1,
    float HeadHeight = 1
)
{
    public static readonly Build Plain = new(),
        Slim = new(Shoulder: .9f, Belly: .8f, Hip: .78f, Torso: 1.06f, Leg: 1.15f, HeadWidth: .94f),
        Round = new(Shoulder: 1.14f, Belly: 1.4f, Hip: 1.32f, Leg: .8f, HeadWidth: 1.09f),
        Tall = new(Belly: .92f, Hip: .86f, Torso: 1.28f, Leg: 1.45f, HeadWidth: .95f, HeadHeight: 1.04f),
        Kitten = new(Size: .74f, Belly: .88f, Hip: .86f, Head: 1.18f),
        Broad = new(Size: 1.06f, Shoulder: 1.5f, Belly: 1.24f, Torso: 1.08f, Leg: .9f, HeadWidth: 1.02f),
        Low = new(Shoulder: 1.02f, Belly: 1.08f, Hip: 1.12f, Torso: .86f, Leg: .5f, HeadWidth: 1.07f),
        Pear = new(Shoulder: .92f, Belly: 1.14f, Hip: 1.4f, Leg: .85f),
        Elder = new(Size: .93f, Shoulder: 1.04f, Belly: 1.04f, Hip: .96f, Torso: .94f, Leg: .8f, HeadWidth: 1.03f);

    /// <summary>Heights above the ground of hip and neck.</summary>
    public float HipY => 33 * Leg;
    public float NeckY => HipY + (93 + Neck) * Torso;
}
