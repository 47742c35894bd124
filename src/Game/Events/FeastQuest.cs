namespace Mewbay.Game;

/// <summary>The errands of the feasts, by the index of their row, as their texts are called. Each feast has a table of its own, so numbers
/// return.</summary>
public static class FeastQuest
{
    /// <summary>Halloween, and its bingo.</summary>
    public const int Dice = 1004,
        Catnip = 1004;

    /// <summary>Christmas.</summary>
    public const int Visit = 1000,
        Massages = 1001,
        Apples = 1002,
        Snowball = 1003,
        Presents = 1004;

    /// <summary>The birthday.</summary>
    public const int Pairs = 1003,
        Cards = 1004;

    /// <summary>The summer festival, day by day and for as long as it lasts.</summary>
    public const int Prizes = 1003,
        Tubes = 1004,
        Ads = 1001,
        Crystals = 1002,
        Songs = 1003,
        Boosts = 1005;
}
