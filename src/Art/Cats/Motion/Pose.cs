namespace Mewbay.Art;

/// <summary>One moment of a standing body: only numbers, so that a movement is a short formula. Angles are degrees, lengths are units.
/// Arms and legs swing away from the body; seen from the side, they swing forward.</summary>
record struct Pose()
{
    public bool Side;

    /// <summary>Up in the air, squashed (the volume stays), leaning and nodding forward.</summary>
    public float Lift,
        Squash,
        Lean,
        Nod;

    /// <summary>How far the eyes and the mouth have turned away.</summary>
    public float Glance;
    public float ArmL = 20,
        ArmR = 20;

    /// <summary>How much longer the arms are, or shorter, when the paws sink into something in turn.</summary>
    public float PressL,
        PressR;
    public float LegL,
        LegR,
        StepL,
        StepR;
    public float Wag;

    /// <summary>There is no ground below the feet.</summary>
    public bool Aloft;

    /// <summary>Raised arms pass in front of the head.</summary>
    public bool ArmsUp;

    /// <summary>The arms are drawn later, over what they lie on.</summary>
    public bool ArmsApart;

    /// <summary>How far the hat has left the head.</summary>
    public float HatOff;

    /// <summary>The hat lies elsewhere.</summary>
    public bool Bare;
    public Mood Mood = Mood.Calm;

    /// <summary>Instead of what the look holds.</summary>
    public string? Tool;

    /// <summary>Seen from the side, the arm behind the body holds it: only the tool itself is before the face.</summary>
    public bool FarHand;

    /// <summary>Both paws hold the tool before the belly, turned so far.</summary>
    public float? Grip;
}
