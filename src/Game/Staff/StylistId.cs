namespace Mewbay.Game;

/// <summary>Stylists of whom the game tells something of their own, by their look.</summary>
public static class StylistId
{
    public const int Fig = 0,
        Blossom = 3,
        Razor = 4,
        Ziggy = 9,
        Paint = 11,
        Rosalind = 13,
        MasterObsidian = 15,
        MasterIvory = 16,
        Gala = 19;
}
