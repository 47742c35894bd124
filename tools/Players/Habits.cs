namespace Mewbay.Players;

/// <summary>What a settler does besides running his resort. Each tells whether it outruns the prices.</summary>
[Flags]
public enum Habits
{
    None,

    /// <summary>Takes the day's gift from the calendar.</summary>
    Gifts = 1,

    /// <summary>Sees every ad that pays.</summary>
    Posters = 2,

    /// <summary>Buys furniture for crystals.</summary>
    Looks = 4,

    /// <summary>Buys apples for crystals.</summary>
    Bags = 8,

    /// <summary>Hires managers and promotes them. Without it, the guide doesn't ask for them.</summary>
    Managers = 16,

    /// <summary>Hires nobody, and lets the one masseur work until he drops: a guest who waits has to tell where he is.</summary>
    Alone = 32,

    /// <summary>Turns the lucky wheel whenever it or one of its ads is ready.</summary>
    Wheel = 64,

    /// <summary>Unpacks every package, and each box that comes.</summary>
    Packages = 128,

    /// <summary>Has a fifth of his apples for the palm.</summary>
    Palm = 256,
    All = Gifts | Posters | Looks | Bags | Managers | Wheel | Packages | Palm,
}
