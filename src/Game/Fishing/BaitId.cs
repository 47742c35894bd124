namespace Mewbay.Game;

/// <summary>Bait of which the game speaks, by the index of its row.</summary>
public static class BaitId
{
    public const int BreadCrumbs = 1000,
        Shrimp = 1001,
        GlitterSpoon = 1004;
}
