namespace Mewbay.Art;

/// <summary>Lantern eyes: a full iris, a big pupil, a heavy upper lid. Lid is how far the lid hangs down, Slant how grumpily.</summary>
sealed record Eye(float Width, float Height, float Pupil, float Lid = 0, float Slant = 0, float Brow = 6)
{
    /// <summary>Empty for an oval.</summary>
    public string Outline { get; init; } = "";
    public bool Lashes { get; init; }

    /// <summary>White brows, small eyes.</summary>
    public bool Bushy { get; init; }

    public static readonly Eye Round = new(10, 11.8f, .66f),
        Spark = new(11, 13, .74f),
        Almond = new(10.6f, 10, .56f) { Outline = "-10,4 -6,-7 3,-10 12,-8 9,5 0,10" },
        Doll = new(11, 12.6f, .7f) { Lashes = true },
        Sleepy = new(10, 11.8f, .66f, Lid: .42f, Brow: -10),
        Grumpy = new(10, 11.8f, .66f, Lid: .4f, Slant: 5, Brow: 20),
        Sly = new(10.6f, 11, .6f, Lid: .5f, Slant: 2.5f, Brow: 8),
        Carved = new(12, 11, .3f) { Outline = "M-13,9 Q-6,-13 2,-13 Q10,-6 13,9 Q0,12 -13,9 Z" },
        Old = new(7.6f, 8.4f, .7f) { Bushy = true };
}
