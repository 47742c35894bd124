namespace Mewbay.Game;

/// <summary>The windows of the year in which seasonal things can be had. Rows of the tables name them by number; `Feast` says what they are.</summary>
public static class SeasonTime
{
    /// <summary>First and last day, as month and day. They come back every year; one that ends before it begins lasts over New Year.</summary>
    static readonly Dictionary<int, (int First, int Last)> windows = new()
    {
        [1] = (0701, 0831),
        [3] = (1021, 1121),
        [4] = (1021, 1121),
        [5] = (1129, 1205),
        [6] = (1219, 0119),
        [7] = (0101, 1231),
        [8] = (0401, 0521),
        [9] = (0101, 1231),
        [10] = (0401, 0521),
        [11] = (0624, 0724),
        [12] = (0421, 0526),
        [-1] = (1101, 1205),
        [-2] = (0101, 0131),
        [-3] = (0624, 0724),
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
        int today = Today;
        return w.First <= w.Last ? today >= w.First && today <= w.Last : today >= w.First || today <= w.Last;
    }

    /// <summary>As month and day.</summary>
    public static int LastDay(int window) => windows[window].Last;

    public static bool IsLastDay(int window) => LastDay(window) == Today;

    static int Today => MonthAndDay(ServerTime.Now);

    static int MonthAndDay(DateTime day) => 100 * day.Month + day.Day;
}
