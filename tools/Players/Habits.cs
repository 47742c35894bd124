namespace Mewbay.Players;

/// What a settler does besides running his resort. Each tells whether it outruns the prices.
[Flags]
public enum Habits
{
    None,

    /// Takes the day's gift from the calendar.
    Gifts = 1,

    /// Sees every ad that pays.
    Posters = 2,

    /// Buys furniture for crystals.
    Looks = 4,

    /// Buys apples for crystals.
    Bags = 8,

    /// Hires managers and promotes them. Without it, the guide doesn't ask for them.
    Managers = 16,

    /// Hires nobody, and lets the one masseur work until he drops: a guest who waits has to tell where he is.
    Alone = 32,

    /// Turns the lucky wheel whenever it or one of its ads is ready.
    Wheel = 64,
    All = Gifts | Posters | Looks | Bags | Managers | Wheel,
}
