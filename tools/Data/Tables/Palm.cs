namespace Mewbay.Data;

/// <summary>What falls from the coconut palm: money, and things that nobody sells. Costumes and furniture take turns by the week.</summary>
public static class Palm
{
    const int Season = 7,
        /// <summary>What friends bring falls here as well.</summary>
        Friends = 9;

    /// <summary>What a shake costs decides which coconuts can fall: one for watching an ad, one for apples, one for crystals.</summary>
    enum Shake
    {
        Ad,
        Apples,
        Crystals,
    }

    const int Apples = 1,
        Wool = 2,
        Shells = 3,
        Crystals = 4,
        Points = 5;

    static readonly (Shake Shake, int Grade, int Money, int Amount)[] money =
    [
        (Shake.Ad, 1, Apples, 3_000),
        (Shake.Ad, 1, Points, 20),
        (Shake.Ad, 1, Wool, 5),
        (Shake.Ad, 2, Apples, 12_000),
        (Shake.Ad, 2, Crystals, 5),
        (Shake.Apples, 1, Apples, 8_000),
        (Shake.Apples, 1, Points, 30),
        (Shake.Apples, 1, Shells, 20),
        (Shake.Apples, 2, Apples, 20_000),
        (Shake.Apples, 2, Wool, 10),
        (Shake.Crystals, 2, Apples, 30_000),
        (Shake.Crystals, 2, Points, 50),
        (Shake.Crystals, 2, Crystals, 10),
        (Shake.Crystals, 3, Apples, 100_000),
        (Shake.Crystals, 3, Crystals, 50),
    ];

    /// <summary>Furniture by its first place. Saves know it by its place in this list: what is new stands at the end.</summary>
    static readonly int[] furniture =
    [
        10124, 10125, 10126, 10713, 10816, 10918, 10919, 11016, 11017, 11215, 11216, 30122, 30123, 30124, 30414, 30513, 30712, 30713,
        20114, 20222, 20614, 21017, 21018, 21108, 21505, 40110, 40310, 40509, 40909, 41009,
        10114, 11105,
    ];

    static int Place(int piece) =>
        Array.IndexOf(furniture, piece) is >= 0 and var place
            ? place
            : throw new InvalidDataException($"{piece} falls from the palm, but isn't in its list. What is new stands at the end, there and in the catalogue.");

    static readonly (int Id, string Name)[] guests = [(1067, "Name_Lotus"), (1068, "Name_Comet"), (1069, "Name_Pearl")];

    public static Row State =>
        new("Gacha_")
        {
            { "Mileage FreeCrystal FreeAd FreeAd_Cooltime Rotation Rotation_Costume_Week Rotation_Furniture_Week", 0 },
            { "Rotation_Time Rotation_LimitTime", "" },
        };

    public static IEnumerable<Row> Goods =>
        money
            .Select((x, n) => Item(1000 + n, 1, 0, x.Money, x.Amount, x.Grade, (0, 0), [x.Shake], n, $"Palm_Money_{x.Money}", 0))
            .Concat(Guests.CostumeNames.Select((x, n) => Item(2000 + n, 2, x.Id, 0, 0, Grade(n), (30, 300), Pools(n), n, x.Name, Week(n))))
            .Concat(
                Furniture
                    .From(Season)
                    .Concat(Furniture.From(Friends))
                    .Select(x => (x.Id, x.Name, Place: Place(x.Id)))
                    .OrderBy(x => x.Place)
                    .Select((x, n) => Item(3000 + x.Place, 3, x.Id, 0, 0, 3 + n % 2, (50, 500), [Shake.Crystals], n, x.Name, n % 6 + 1))
            )
            .Concat(guests.Select((x, n) => Item(4000 + n, 4, x.Id, 0, 0, 4, (100, 800), [Shake.Crystals], n, x.Name, 0)))
            .Concat(Skills.FromPalm.Select((x, n) => Item(5000 + n, 5, x.Id, 0, 0, 4, (80, 600), [Shake.Crystals], n, x.Name, 0)))
            .Concat(Salon.FromPalm.Select((x, n) => Item(6000 + n, 6, x.Id, 0, 0, 3, (80, 600), [Shake.Crystals], n, x.Name, 0)));

    /// <summary>Ten costumes a week: three of the best, three good ones, four for every purse. The first seven of each came earlier.</summary>
    const string Early = "4433222",
        Late = "432";

    static readonly int Old = 3 * Early.Length;

    static int Week(int n) => (n < Old ? n / Early.Length : (n - Old) / Late.Length) + 1;

    static int Grade(int n) => (n < Old ? Early[n % Early.Length] : Late[(n - Old) % Late.Length]) - '0';

    static Shake[] Pools(int n) => Grade(n) > 2 ? [Shake.Crystals] : [Shake.Ad, Shake.Apples];

    /// <summary>Points are what a second one is worth, and what one costs in the shop for them.</summary>
    static Row Item(
        int index,
        int kind,
        int id,
        int money,
        int amount,
        int grade,
        (int Worth, int Cost) points,
        Shake[] shakes,
        int picture,
        string name,
        int week
    ) =>
        new("Gacha_")
        {
            { "index", index },
            { "List_Kind", kind },
            { "List_index", id },
            { "List_Money", money },
            { "List_Money_Value", amount },
            { "List_Class", grade },
            { "List_Get", 0 },
            { "List_Mileage", points.Worth },
            { "Mileage_Cost", points.Cost },
            { "List_Type_AD", shakes.Contains(Shake.Ad) ? 1 : 0 },
            { "List_Type_Apple", shakes.Contains(Shake.Apples) ? 1 : 0 },
            { "List_Type_Crystal", shakes.Contains(Shake.Crystals) ? 1 : 0 },
            { "List_Rotation", 0 },
            { "List_ImgNo", picture },
            { "List_Goods_Name", name },
            { "List_Rotation_Week", week },
        };
}
