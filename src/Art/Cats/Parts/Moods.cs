namespace Mewbay.Art;

enum Lids
{
    Open,
    Wide,
    Heavy,

    /// <summary>Shut and content, as in sleep.</summary>
    Shut,

    /// <summary>Shut with joy.</summary>
    Arch,
    Wink,
}

enum Mouth
{
    Smile,
    Laugh,
    Frown,
    Oh,
    Grit,
}

/// <summary>A face for a moment: how far the eyes are open, how the brows stand (degrees, down towards the nose; height), what the mouth
/// does.</summary>
sealed record Mood(string Name, Lids Lids = Lids.Open, Mouth Mouth = Mouth.Smile, float Brow = 0, float Lift = 0)
{
    public static readonly Mood Calm = new("calm"),
        Blink = new("blink", Lids.Shut),
        Happy = new("happy", Mouth: Mouth.Laugh, Lift: 2),
        Joy = new("joy", Lids.Arch, Mouth.Laugh, Lift: 3),
        Sleep = new("sleep", Lids.Shut, Lift: 2),
        Tired = new("tired", Lids.Heavy, Mouth.Frown, -14),
        Sad = new("sad", Mouth: Mouth.Frown, Brow: -24, Lift: 1),
        Angry = new("angry", Mouth: Mouth.Grit, Brow: 30, Lift: -3),
        Surprised = new("surprised", Lids.Wide, Mouth.Oh, -8, 6),
        Wink = new("wink", Lids.Wink, Mouth.Laugh, Lift: 2);

    public static readonly Mood[] All = [Calm, Blink, Happy, Joy, Sleep, Tired, Sad, Angry, Surprised, Wink];
}
