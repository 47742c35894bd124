namespace Mewbay.Data;

/// <summary>Feasts and anniversaries: their counters, errands, calendars and stalls.</summary>
public static class Events
{
    static IEnumerable<int> Count(int n) => Enumerable.Range(0, n);

    public static Row Counters =>
        new("EventData_")
        {
            { "Chrismas_GiftBox", 0 },
            { "Chrismas_Socks", 3 },
            { "Chrismas_Socks_AdCount", 0 },
            { "Chrismas_SocksChargeTime", 7200 },
            { "1stAnniverary_Card_Count", 20 },
            { "1stAnniverary_Card_AdCount", 0 },
            { "1stAnniverary_Hint_Count", 3 },
            { "1stAnniverary_Hint_AdCount", 0 },
            { "SummerFesta_Tube SummerFesta_Complete_Count SummerFesta_Tube_AdCount", 0 },
            { "2022_Halloween_Money 2022_Halloween_Money_AdCount 2022_Halloween_Bingo_Complete 2022_Halloween_Bingo_Complete_Line", 0 },
        };

    public static Row Marble => new("Event_Halloween_") { { "Dice Complete MarblePos CompleteReward AD_Count", 0 } };

    sealed record Errand(int Id, string Name, int Target, int Reward = 0);

    public static IEnumerable<Row> HalloweenErrands => Errands("Event_Halloween_Quest_", false, new Errand(1004, "Dice", 10));

    public static IEnumerable<Row> ChristmasErrands =>
        Errands(
            "Event_Christmas_Quest_",
            false,
            new Errand(1000, "Visit", 1),
            new Errand(1001, "Massages", 20),
            new Errand(1002, "Apples", 20_000),
            new Errand(1003, "Snowball", 1),
            new Errand(1004, "Presents", 20)
        );

    public static IEnumerable<Row> AnniversaryErrands =>
        Errands("Event_1st_Quest_", true, new Errand(1003, "Pairs", 20, 10), new Errand(1004, "Cards", 30, 10));
    public static IEnumerable<Row> SummerErrands =>
        Errands("Event_SummerFesta_Quest_", true, new Errand(1003, "Prizes", 5, 50), new Errand(1004, "Tubes", 100, 60));

    public static IEnumerable<Row> SummerGoals =>
        Errands(
            "SummerFesta_Achievement_Quest_",
            true,
            new Errand(1001, "Ads", 10, 30),
            new Errand(1002, "Crystals", 300, 60),
            new Errand(1003, "Songs", 3, 30),
            new Errand(1004, "Tubes", 300, 100),
            new Errand(1005, "Boosts", 5, 30)
        );

    public static IEnumerable<Row> BingoErrands => Errands("Event_Halloween_2022_Quest_", true, new Errand(1004, "Catnip", 100, 20));

    static IEnumerable<Row> Errands(string prefix, bool named, params Errand[] errands)
    {
        foreach (var e in errands)
        {
            var row = new Row(prefix)
            {
                { "index", e.Id },
                { "Count", 0 },
                { "Max_Count", e.Target },
                { "Complete", 0 },
            };
            if (named)
            {
                row.Add("Reward_Value", e.Reward);
                row.Add("Name", $"Event_{e.Name}_Name");
            }
            row.Add("Content", $"Event_{e.Name}_Content");
            yield return row;
        }
    }

    /// <summary>Code of the goods, their amount, price, and how often they can be bought; -1 is as often as one likes.</summary>
    static Row Good(int index, int kind, string name, int code, int amount, int price, int most) =>
        new()
        {
            { "index", index },
            { "Shop_Kind", kind },
            { "Shop_Name", name },
            { "Shop_index", code },
            { "Shop_Money_Value", amount },
            { "Shop_Price", price },
            { "Shop_Buy_Count", 0 },
            { "Shop_Buy_Max_Count", most },
        };

    const int Crystals = 1000,
        Apples = 1001;

    /// <summary>The stall takes treats, for furniture and for money in growing bags. The last row pays out treats for an ad.</summary>
    public static IEnumerable<Row> TreatShop => Stall(5, 24, 1003, [("Stall_Apples", Apples, 400), ("Stall_Crystals", Crystals, .2)]);

    /// <summary>The Christmas stall takes gift boxes.</summary>
    public static IEnumerable<Row> ChristmasShop =>
        Stall(6, 39, 1004, [("Stall_Apples", Apples, 400), ("Stall_Catnip", 1000, .4), ("Stall_Crystals", 1003, .1)]);

    /// <summary>Money is worth so much for each piece of what the stall takes. Whoever has all the furniture can go on for ever.</summary>
    static IEnumerable<Row> Stall(int season, int rows, int ad, (string Name, int Code, double Worth)[] bags)
    {
        var pieces = Furniture.From(season).OrderBy(piece => piece.Cost).ToArray();
        return pieces
            .Select((x, n) => Good(100 + n, 1, x.Name, x.Id, 1, x.Cost, 1))
            .Concat(
                Count(rows - 1 - pieces.Length)
                    .Select(n =>
                    {
                        var (name, code, worth) = bags[n % bags.Length];
                        int price = 10 * (1 + n / bags.Length);
                        return Good(100 + pieces.Length + n, 1, name, code, (int)(worth * price), price, -1);
                    })
            )
            .Append(Good(99 + rows, 2, "Stall_Ad", ad, 20, 0, 3));
    }

    /// <summary>The first day brings a report, the others crystals.</summary>
    public static IEnumerable<Row> FirstAnniversary =>
        Count(10)
            .Select(day => new Row("Attend_Reward_")
            {
                { "index", 100 + day },
                { "Get", 0 },
                { "Kind", day == 0 ? 1 : 0 },
                { "Index", day == 0 ? 105 : 5 + 5 * day },
                { "Name", day == 0 ? "Report_Birthday_Name" : "Palm_Money_4" },
            });

    /// <summary>Three weeks. Every third day brings a costume for one of the staff, and there are eight of them.</summary>
    public static IEnumerable<Row> SecondAnniversary =>
        Count(21)
            .Select(day =>
            {
                const int Last = 19;
                bool third = day % 3 == 2;
                return new Row("Attend_Reward_")
                {
                    { "index", 100 + day },
                    { "Kind_00", day % 6 },
                    { "Value_00", new[] { 10, 10_000, 20, 10, 50, 100 }[day % 6] * (1 + day / 6) },
                    { "Kind_01", third || day == Last ? 6 : -1 },
                    {
                        "Value_01",
                        day == Last ? 1607
                        : third ? 1600 + day / 3
                        : 0
                    },
                    { "Get", 0 },
                };
            });

    /// <summary>Photographs of the album: four pieces of furniture, three reports, and crystals. The one that can be found again and again
    /// pays little.</summary>
    public static IEnumerable<Row> Album
    {
        get
        {
            var pieces = Furniture.From(8).Select(piece => piece.Id).ToArray();
            return Count(14)
                .Select(n =>
                {
                    var (kind, value) = n switch
                    {
                        3 or 7 or 11 => (1, 105 + (n + 1) / 4),
                        1 or 5 or 9 or 13 => (pieces[n / 4] / 10_000 == 1 ? 2 : 3, pieces[n / 4]),
                        12 => (0, 5),
                        _ => (0, 20),
                    };
                    return new Row("Polaroid_")
                    {
                        { "index", n },
                        { "Card_Shuffle Complete Reward_Get", 0 },
                        { "Reward_Type", kind },
                        { "Reward_Index", value },
                    };
                });
        }
    }

    /// <summary>What an evening of the festival brings, one prize for every thirty tubes: crystals, apples, Honor and two pieces of
    /// furniture.</summary>
    static readonly (int Type, int Value)[] evening = [(0, 5), (1, 0), (2, 5), (0, 10), (3, 0), (2, 5), (0, 10), (1, 0), (2, 10), (3, 0)];

    static readonly int[] eveningApples = [20_000, 100_000, 200_000, 400_000];

    /// <summary>In the order in which the park fills: the large ones come last.</summary>
    static readonly string[] festivalPieces = ["Parasol", "Sunbed", "Toy", "Pooltable", "Poolprop", "Fountain", "Diving", "Slide"];

    /// <summary>Four evenings, and a fifth without apples and furniture, which comes again and again.</summary>
    public static IEnumerable<Row> SummerPresents
    {
        get
        {
            var pieces = new Queue<int>(Furniture.From(11).OrderBy(piece => Array.IndexOf(festivalPieces, piece.Name.Split('_')[0])).Select(piece => piece.Id));
            return Count(50)
                .Select(n =>
                {
                    var (type, value) = evening[n % 10];
                    if (n >= 40 && value == 0)
                        (type, value) = (0, 5);
                    int picture = type == 3 ? 8 - pieces.Count : type;
                    return new Row("SummerFesta_Reward_")
                    {
                        { "index", 1000 + n },
                        { "Num", n / 10 },
                        { "Get", 0 },
                        { "Type", type },
                        {
                            "Value",
                            type == 3 ? pieces.Dequeue()
                            : value == 0 ? eveningApples[n / 10]
                            : value
                        },
                        { "ImageNum", picture },
                    };
                });
        }
    }

    public static IEnumerable<Row> BingoFields =>
        Count(25).Select(n => new Row("Halloween_Bingo_Panel_") { { "index", n }, { "Cur_Num Reward_Value Get", 0 } });

    /// <summary>What the lines of a board bring: rows, columns, and both diagonals. `Piece` is furniture, as long as there is a new one.</summary>
    static readonly int[] lines = [Wool, Shells, Catnip, Wool, Shells, Catnip, Wool, Shells, Catnip, Honor, Piece, Honor];

    const int Wool = 2,
        Shells = 3,
        Catnip = 4,
        Honor = 5,
        Piece = 6;

    /// <summary>Seven boards. The last one comes again and again.</summary>
    public static IEnumerable<Row> BingoPresents
    {
        get
        {
            var pieces = Furniture.From(4).ToArray();
            return Count(7 * lines.Length)
                .Select(n =>
                {
                    int board = n / lines.Length,
                        kind = lines[n % lines.Length];
                    bool piece = kind == Piece && board < pieces.Length;
                    if (kind == Piece && !piece)
                        kind = Honor;
                    return new Row("Halloween_Bingo_Reward_")
                    {
                        { "index", n },
                        { "Index", board },
                        { "Type", piece ? Room(pieces[board].Id) : kind },
                        { "Value", piece ? pieces[board].Id : (1 + board) * new[] { 5, 20, 15, 3 }[kind - Wool] },
                        { "Get", 0 },
                        { "ImageNo", kind },
                    };
                });
        }
    }

    /// <summary>Furniture is named by its room, in the order in which rooms are opened.</summary>
    static int Room(int piece) => Piece + Array.IndexOf([1, 3, 2, 4], piece / 10_000);
}
