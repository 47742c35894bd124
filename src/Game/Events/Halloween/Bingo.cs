using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>The places of the numbers that were drawn, the lines that they have filled, and what each draw pays besides. It has happened already: the
/// screen only follows.</summary>
public sealed record Draw(int[] Places, int[] Lines, Sum Pay)
{
    /// <summary>On its way to its counter.</summary>
    public Delivery Money { get; } = Pay.Deliver();
}

/// <summary>The bingo of the Halloween weeks. Tickets draw numbers, a full line brings what stands at its end, and seven boards follow each other;
/// the last one comes again and again.</summary>
public static class Bingo
{
    public const int Side = 5,
        Numbers = 5,
        Tickets = 10,
        LastBoard = 6;

    /// <summary>The places of their fields: rows, columns, and both diagonals. Prizes stand in the same order.</summary>
    public static readonly int[][] Lines =
    [
        .. Across.Select(row => Line(row * Side, 1)),
        .. Across.Select(column => Line(column, Side)),
        Line(0, Side + 1),
        Line((Side - 1) * Side, 1 - Side),
    ];

    static IEnumerable<int> Across => Enumerable.Range(0, Side);

    static int[] Line(int first, int step) => [.. Across.Select(n => first + n * step)];

    static Data_Event User => Json_Event_UserData.instance.EventData_User;
    static Chance Chance => World.Current.Chance;

    /// <summary>For tickets, every day anew.</summary>
    public static readonly AdLimit Ads = AdLimit.AtFeast(() => ref User.EventData_2022_Halloween_Money_AdCount, 3);

    /// <summary>From 0 on.</summary>
    public static int Board => User.EventData_2022_Halloween_Bingo_Complete;
    public static IReadOnlyList<Data_Bingo_Panel> Fields => Json_Event_2022_Halloween_Bingo_Panel.instance.Rows;
    public static IReadOnlyList<Data_Bingo_Reward> Prizes =>
        Json_Event_2022_Halloween_Bingo_Reward.instance.Rows.GetRange(Board * Lines.Length, Lines.Length);

    /// <summary>All lines are filled.</summary>
    public static bool Full => Prizes.All(prize => prize.Halloween_Bingo_Reward_Get > 0);

    /// <summary>And all that they brought is taken.</summary>
    public static bool Done => Prizes.All(prize => prize.Halloween_Bingo_Reward_Get == 2);

    public static bool Waits => Prizes.Any(prize => prize.Halloween_Bingo_Reward_Get == 1) || Money.Bingo.Owned >= Tickets && !Full || Full && Done;

    /// <summary>The first board is dealt when somebody looks at it. Also sees to lines that were left open when a game was cut off.</summary>
    public static void Begin()
    {
        if (Fields.All(field => field.Halloween_Bingo_Panel_Cur_Num == 0))
            Deal();
        Fill();
    }

    static void Deal()
    {
        foreach (var (field, number) in Fields.Zip(Chance.Shuffled(Enumerable.Range(1, Fields.Count))))
            (field.Halloween_Bingo_Panel_Cur_Num, field.Halloween_Bingo_Panel_Reward_Value, field.Halloween_Bingo_Panel_Get) = (number, 2, 0);
        Json_Event_2022_Halloween_Bingo_Panel.instance.Save();
    }

    /// <summary>None without the tickets for it, and none on a full board.</summary>
    public static Draw? Pick()
    {
        if (Money.Bingo.Owned < Tickets || Full)
            return null;
        Money.Bingo.Spend(Tickets);
        int[] drawn = [.. Chance.Shuffled(Enumerable.Range(0, Fields.Count).Where(place => Fields[place].Halloween_Bingo_Panel_Get == 0)).Take(Numbers)];
        foreach (int place in drawn)
            Fields[place].Halloween_Bingo_Panel_Get = 1;
        Json_Event_2022_Halloween_Bingo_Panel.instance.Save();
        return new(drawn, Fill(), new(Money.Crystal, Board < LastBoard - 1 ? 10 : 5));
    }

    /// <summary>Puts out the prizes of lines that have become full, and answers these.</summary>
    static int[] Fill()
    {
        var prizes = Prizes;
        int[] full =
        [
            .. Enumerable
                .Range(0, Lines.Length)
                .Where(line => prizes[line].Halloween_Bingo_Reward_Get == 0 && Lines[line].All(field => Fields[field].Halloween_Bingo_Panel_Get == 1)),
        ];
        foreach (int line in full)
            prizes[line].Halloween_Bingo_Reward_Get = 1;
        Json_Event_2022_Halloween_Bingo_Reward.instance.Save();
        return full;
    }

    /// <summary>Answers money, which can fly when the player has seen it.</summary>
    public static Delivery[] Take(Data_Bingo_Reward prize)
    {
        if (prize.Halloween_Bingo_Reward_Get != 1)
            return [];
        prize.Halloween_Bingo_Reward_Get = 2;
        Json_Event_2022_Halloween_Bingo_Reward.instance.Save();
        return Present.Book(prize.Present.OrCrystals);
    }

    public static void Next()
    {
        if (!Done)
            return;
        if (Board < LastBoard)
            User.EventData_2022_Halloween_Bingo_Complete++;
        else
            foreach (var prize in Prizes)
                prize.Halloween_Bingo_Reward_Get = 0;
        Json_Event_UserData.instance.Save();
        Json_Event_2022_Halloween_Bingo_Reward.instance.Save();
        Deal();
        Tell();
    }

    /// <summary>Tells once of each board that was reached.</summary>
    public static void Tell()
    {
        var platform = World.Current.Platform;
        for (int board = 1; board <= Board; board++)
            if (platform.Preferences.IsFirst($"Halloween_2022_Bingo_Complete_Lv{board}"))
                platform.Analytics.Send($"Halloween_2022_Complete_Bingo_Level_0{board}", ("D-Day", Json_UserData.instance.UserData.UserData_D_Day));
    }
}
