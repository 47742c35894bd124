using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>Many things in one. Nobody takes money for it here, so it is a present; where it has a price there may be more in it. Whether it has
/// reached the store, and how often it can be had as a present, stands in its row.</summary>
public sealed class Package
{
    const double Day = 86_400;

    readonly Sum[] gift;

    /// <summary>What is in it when it is paid for.</summary>
    Sum[] Sold { get; init; } = [];

    /// <summary>A time in which everything goes better, and the column where it is kept. As long as that lasts there is no second one.</summary>
    Func<Present>? Boost { get; init; }
    Seconds Lasts { get; init; }

    /// <summary>The package that reaches the store after it; 0 for none.</summary>
    int Brings { get; init; }

    /// <summary>It comes back every Monday.</summary>
    public bool Weekly { get; private init; }

    public string Picture { get; }
    string Told { get; }

    /// <summary>`told` is what the statistics call it.</summary>
    Package(string picture, string told, params Sum[] gift)
    {
        (Picture, Told, this.gift) = ("package/" + picture, told, gift);
        Lasts = () => ref Row.Shop_Package_Remaintime;
    }

    /// <summary>By the place in the table. `tools/Players habits` tells whether presents outrun the prices.</summary>
    public static readonly Package[] All =
    [
        new("golden", "", Tickets(20)) { Boost = () => Golden(Day), Lasts = GoldenTime },
        new("golden", "") { Boost = () => Golden(7 * Day), Lasts = GoldenTime },
        new("chest", "SuperCheap_Rating_", Crystals(350), Apples(800_000), Tickets(10)) { Brings = 5 },
        new("woolly", "") { Boost = () => new Boost(StoreManager.instance.HairBooster, "wool", "Package_Hair_Booster_Name", Day) },
        new("splash", "Waterpark_Rating_", Crystals(400), Shells(300), Apples(100_000), Tickets(20))
        {
            Sold = [Crystals(400), Shells(3_000), Apples(1_500_000), Tickets(20)],
            Brings = 6,
        },
        new("chest", "SuperCheap2_Rating_", Crystals(550), Apples(1_500_000), Tickets(10)) { Weekly = true },
        new("splash", "Waterpark2_Rating_", Crystals(500), Shells(5_000), Apples(2_000_000), Tickets(20)) { Weekly = true },
        new("fisher", "Fishing_Money_Rating_", Crystals(700), Starfish(5_000), Tickets(20))
        {
            Sold = [Crystals(700), Starfish(50_000), Tickets(20)],
            Brings = 8,
        },
        new("fisher", "Fishing_Money2_Rating_", Crystals(900), Starfish(75_000), Tickets(20)) { Weekly = true },
        new("stack", "Blackticket_Discount_Gold_Rating_", Tickets(150)),
        new("tickets", "Blackticket_Discount_Silver_Rating_", Tickets(50)),
        new("tickets", "Blackticket_Weekly", Tickets(60)) { Weekly = true },
        new("tickets", "Blackticket_Discount_50_Rating_", Tickets(50)) { Brings = 11 },
        new("tickets", "Blackticket_Discount_80_Rating_", Tickets(50)) { Brings = 12 },
    ];

    public static Package HairBooster => All[3];
    public static Package Waterpark => All[4];
    public static Package Fishing => All[7];

    static Sum Crystals(int amount) => new(Money.Crystal, amount);

    static Sum Apples(int amount) => new(Money.Apple, amount);

    static Sum Shells(int amount) => new(Money.Shell, amount);

    static Sum Starfish(int amount) => new(Money.Starfish, amount);

    static Sum Tickets(int amount) => new(Money.Ticket, amount);

    static Boost Golden(double seconds) => new(StoreManager.instance.Booster, "boost", "Package_Booster_Day_Name", seconds);

    static ref double GoldenTime() => ref Json_Store.instance.Data_BoosterPack.Shop_Remaintime;

    int Number => Array.IndexOf(All, this);
    public Data_Store_Package Row => Json_Store_Package.instance.Rows[Number];

    string Product => $"Package_{Number}";
    public bool IsGift => World.Current.Platform.Purchases.Price(Product) == null;

    /// <summary>Again and again, whenever its time is over.</summary>
    public bool Endless => Boost != null && (!IsGift || Row.Shop_Package_Buy_Max_Count < 0);

    /// <summary>Seconds for which it still works.</summary>
    public double Left => Boost == null ? 0 : Math.Max(0, Lasts());

    /// <summary>What can be had only once leaves the store with its owner.</summary>
    public bool OnShelf =>
        Row.Shop_Package_Open == 1 && (!IsGift || Row.Shop_Package_Buy_Max_Count != 0) && (!Offer.SoldOut || Weekly || Left > 0);

    public Offer Offer =>
        new(IsGift ? Way.Free : Way.Purchase, () => ref Row.Shop_Package_Buy_Count, Lasts, Json_Store_Package.instance.Save)
        {
            Gives = _ => [.. Sold.Length > 0 && !IsGift ? Sold : gift, .. Boost == null ? [] : new[] { Boost() }],
            Most = Endless ? 0 : 1,
            Product = Product,
            Taken = Taken,
        };

    void Taken()
    {
        if (Brings > 0)
            All[Brings].Row.Shop_Package_Open = 1;
        double honor = Money.Honor.Owned;
        string band = honor <= 500 ? "500" : honor <= 2000 ? "2000" : "2001";
        if (Told != "")
            World.Current.Platform.Analytics.Send(
                "IAP_Package_" + Told + band,
                ("D-Day", Json_UserData.instance.UserData.UserData_D_Day),
                ("Rating", Money.Whole(honor))
            );
    }
}
