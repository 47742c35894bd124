namespace Mewbay.Game;

/// <summary>The windows that have names.</summary>
public static class Season
{
    public const int Halloween = 3,
        Christmas = 6,
        FirstAnniversary = 8,
        SecondAnniversary = 12;
}

/// <summary>The windows of the year in which seasonal things can be had. Rows of the tables name them by number.</summary>
public static class SeasonTime
{
    record struct Window(DateOnly Start, DateOnly End, bool EveryYear = false);

    static readonly Window always = new(DateOnly.MinValue, DateOnly.MaxValue);

    static readonly Dictionary<int, Window> windows = new()
    {
        [1] = new(new(2023, 7, 1), new(2023, 8, 31)),
        [3] = new(new(2023, 10, 21), new(2023, 11, 21), true),
        [4] = new(new(2023, 10, 21), new(2023, 11, 21)),
        [5] = new(new(2021, 11, 29), new(2021, 12, 5), true),
        [6] = new(new(2022, 12, 19), new(2023, 1, 19)),
        [7] = always,
        [8] = new(new(2022, 4, 1), new(2022, 5, 21)),
        [9] = always,
        [10] = new(new(2022, 4, 1), new(2022, 5, 21)),
        [11] = new(new(2022, 6, 24), new(2022, 7, 24)),
        [12] = new(new(2022, 4, 21), new(2022, 5, 26)),
        [-1] = new(new(2021, 11, 1), new(2021, 12, 5), true),
        [-2] = new(new(2022, 1, 1), new(2022, 1, 31), true),
        [-3] = new(new(2022, 6, 24), new(2022, 7, 24), true),
    };

    /// <summary>Whether today lies in a window; both ends belong to it.</summary>
    public static bool CheckSeasonTime(int window)
    {
        if (window == 0)
            return false;
        if (GameManager.instance?.Custom_EventSeason == 1)
            return true;
        if (!windows.TryGetValue(window, out var w))
            return false;
        var today = DateOnly.FromDateTime(ServerTime.Now);
        if (!w.EveryYear)
            return today >= w.Start && today <= w.End;
        return (today.Month, today.Day).CompareTo((w.Start.Month, w.Start.Day)) >= 0
            && (today.Month, today.Day).CompareTo((w.End.Month, w.End.Day)) <= 0;
    }
}
