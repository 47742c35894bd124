using SkiaSharp;

namespace Mewbay.Art;

/// <summary>Everything that makes one character; a guest is one row of this.
/// Fur names base, marks, pale parts and eyes; Dye the outfit and its accent, both as hex colours.</summary>
sealed record Look(string Name, Coat Coat, string Fur, string Dye = "F27B4F FFF7E8")
{
    public SKColor Base => Colour(Fur, 0);
    public SKColor Mark => Colour(Fur, 1);
    public SKColor Pale => Colour(Fur, 2);
    public SKColor Iris => Colour(Fur, 3);
    public SKColor A => Colour(Dye, 0);
    public SKColor B => Colour(Dye, 1);

    public Animal Kind = Animal.Cat;
    public Build Build = Build.Plain;
    public Ear Ear = Ear.Point;
    public Eye Eye = Eye.Round;
    public Tail Tail = Tail.Long;

    /// <summary>Long hair: cheeks, chest and hips end in tufts. 0 to 1.2.</summary>
    public float Fluff;
    public Hair? Hair;
    public Wear? Wear;

    /// <summary>What sits on the head, before the face and on the back.</summary>
    public Prop? Hat,
        Specs,
        Pack;

    /// <summary>The colour of the boots, if there are any.</summary>
    public string Boots = "";

    /// <summary>What the right paw holds; see Tools.</summary>
    public string Tool = "";

    static SKColor Colour(string colours, int n) => SKColor.Parse(colours.AsSpan(n * 7, 6));
}
