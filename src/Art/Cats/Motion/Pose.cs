namespace Mewbay.Art;

/// One moment of a standing body: only numbers, so that a movement is a short formula. Angles are degrees, lengths are units.
/// Arms and legs swing away from the body; seen from the side, they swing forward.
record struct Pose()
{
    public bool Side;

    /// Up in the air, squashed (the volume stays), leaning and nodding forward.
    public float Lift,
        Squash,
        Lean,
        Nod;

    /// How far the eyes and the mouth have turned away.
    public float Glance;
    public float ArmL = 20,
        ArmR = 20;

    /// How much longer the arms are, or shorter, when the paws sink into something in turn.
    public float PressL,
        PressR;
    public float LegL,
        LegR,
        StepL,
        StepR;
    public float Wag;

    /// Raised arms pass in front of the head.
    public bool ArmsUp;

    /// How far the hat has left the head.
    public float HatOff;

    /// The hat lies elsewhere.
    public bool Bare;
    public Mood Mood = Mood.Calm;

    /// Instead of what the look holds.
    public string? Tool;

    /// Seen from the side, the arm behind the body holds it and doesn't cover the face.
    public bool FarHand;

    /// Both paws hold the tool before the belly, turned so far.
    public float? Grip;
}
