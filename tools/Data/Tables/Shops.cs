namespace Mewbay.Data;

/// <summary>What is on sale in the store, apart from furniture and costumes.</summary>
public static class Shops
{
    /// <summary>The booster, then for apples, wool and shells one row for each button of the older shop: an ad, three packs, a daily gift.</summary>
    public static IEnumerable<Row> Old
    {
        get
        {
            yield return Item(100, 0, 0, 0);
            foreach (var (first, unit) in new[] { (110, 2_000), (120, 10), (130, 40) })
            {
                yield return Item(first, 1, unit, 5);
                foreach (int pack in new[] { 1, 2, 3 })
                    yield return Item(first + pack, 2, unit * pack * 5, 0);
                yield return Item(first + 4, 3, unit, 1);
            }

            static Row Item(int index, int kind, int value, int most) =>
                new("Shop_")
                {
                    { "index", index },
                    { "Kind", kind },
                    { "Money_Value", value },
                    { "Price", kind == 1 ? "AD_Button_01" : "Restroom_Free" },
                    { "Buy_Count", 0 },
                    { "Buy_Max_Count", most },
                    { "Remaintime", 0 },
                    { "Cooltime", kind == 1 ? 600 : 0 },
                };
        }
    }

    enum Way
    {
        Free,
        Ad,
        Bought,
    }

    /// <summary>The prices of the small and the large bag, in crystals.</summary>
    static readonly int[] bags = [20, 50];

    /// <summary>First id, what the ad gives, and what is in the bags. The ad for apples pays by the day instead; its bags help out on
    /// the first evening, and no more: with larger ones crystals would buy the second.</summary>
    static readonly (int First, int Ad, int[] Bags)[] currencies =
    [
        (110, 1_000, [1_000, 3_000]),
        (120, 10, [40, 110]),
        (130, 5, [15, 40]),
        (140, 20, [70, 200]),
        (150, 50, [140, 400]),
    ];

    public static IEnumerable<Row> Money
    {
        get
        {
            yield return Item(100, Way.Free, 0, 0, 5, 1);
            yield return Item(101, Way.Ad, 0, 0, 10, 5);
            foreach (var ((first, ad, contents), kind) in currencies.Select((x, n) => (x, n + 1)))
            {
                yield return Item(first, Way.Ad, 0, kind, ad, 5);
                foreach (var (price, amount, n) in bags.Select((price, n) => (price, contents[n], n + 1)))
                    yield return Item(first + n, Way.Bought, price, kind, amount, 0);
            }

            static Row Item(int index, Way way, int price, int kind, int amount, int most) =>
                new("Shop_Money_")
                {
                    { "index", index },
                    { "Type", (int)way },
                    { "Value", price },
                    { "Reward_Kind", kind },
                    { "Reward_Value", amount },
                    { "Buy_Count", 0 },
                    { "Buy_Max_Count", most },
                    { "Remaintime", 0 },
                    { "Cooltime", way == Way.Ad ? 600 : 0 },
                };
        }
    }

    /// <summary>In the order that the game knows. Most is how often a package can be had as a present: -1 for again and again, 0 for never.</summary>
    static readonly (string Name, int Most, bool Open)[] packages =
    [
        ("Booster_Day", 1, false),
        ("Booster_Week", 0, true),
        ("Money", 0, false),
        ("Hair_Booster", -1, false),
        ("Waterpark", 1, false),
        ("Weekend_1", 0, false),
        ("Weekend_2", 0, false),
        ("Fishing_1", 1, false),
        ("Fishing_2", 0, false),
        ("Tickets_Large", 1, true),
        ("Tickets_Small", 1, true),
        ("Tickets_Weekly", -1, false),
        ("Tickets_Offer_1", 1, false),
        ("Tickets_Offer_2", 1, true),
    ];

    public static IEnumerable<Row> Packages =>
        packages.Select(
            (x, p) =>
                new Row("Shop_Package_")
                {
                    { "index", 100 + p },
                    { "Type Value Buy_Count", 0 },
                    { "Buy_Max_Count", x.Most },
                    { "Remaintime Cooltime", 0 },
                    { "Open", x.Open ? 1 : 0 },
                    { "Name", $"Package_{x.Name}_Name" },
                    { "Content", $"Package_{x.Name}_Content" },
                }
        );

    static readonly string[] sets = ["Convenience", "Wonderland", "Starlight", "Jungle", "Blackbunny", "Deepsea", "Frog"];

    /// <summary>Furniture sets, sold room by room.</summary>
    public static IEnumerable<Row> FurnitureSets =>
        sets.Select(
            (set, p) =>
                new Row("Shop_Furniture_")
                {
                    { "index", 100 + p },
                    { "Type", 3 },
                    { "Value Discount", 0 },
                    { "Name", $"Set_{set}_Massage" },
                    { "Name_Restroom", $"Set_{set}_Rest" },
                    { "Name_Hair", $"Set_{set}_Hair" },
                    { "Name_Waterpark", $"Set_{set}_Waterpark" },
                    { "Bouns_01 Bouns_02 Bouns_03 AllCollect", 0 },
                }
        );
}
