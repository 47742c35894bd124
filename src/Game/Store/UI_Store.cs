using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// The little shop: apples, wool and shells for a look at an ad, as a gift of the day, or for money where that is taken.
[Popup("UI-Popup_Store")]
public sealed class UI_Store : Popup
{
    static Json_Store Table => Json_Store.instance;
    static Data_User User => Json_UserData.instance.UserData;

    static readonly Shelf[] all =
    [
        new(Money.Apple, "Apples", () => Table.List_Data_Store_Apple, day => day == 1 ? 1000 : Math.Min(5000 * day - 5000, 30000), () => true),
        new(Money.Wool, "Wools", () => Table.List_Data_Store_Wool, day => Math.Min(5 * day, 30), () => User.UserData_Hair_Open == 1),
        new(Money.Shell, "Shells", () => Table.List_Data_Store_Shell, day => Math.Min(10 * day, 50), () => User.UserData_Waterpark_Open == 1),
    ];

    /// Whether there is a shelf for this money.
    public static bool Sells(Money money) => all.Any(shelf => shelf.Kind == money && shelf.Open());

    readonly Shelf[] shelves = [.. all.Where(shelf => shelf.Open())];
    readonly Stack page = Stack.Grid(3, 16);

    protected override Node Layout()
    {
        var tabs = new TabBar(880, [.. shelves.Select(s => new Label(Type.Heading, Texts.Icon(s.Kind.Icon)))], SelectMenu);
        for (int i = 0; i < shelves.Length; i++)
            tabs.Children[i].Add(new AdPoint(shelves[i]));
        tabs.On = shelves.Length > 1;
        tabs.Select(0);
        Closed += _ => ResourcesManager.instance.Wallet.Asked = null;
        return Panel("Menu_Store", 1000, Space(880, 10), tabs, page, new UI_Store_Item_BoosterPack());
    }

    void SelectMenu(int tab)
    {
        var shelf = shelves[tab];
        page.Clear();
        for (int id = 0; id < shelf.Rows().Count; id++)
            if (shelf.Sells(id))
                page.Add(new UI_Store_Item(shelf, id));
        ResourcesManager.instance.Wallet.Asked = shelf.Kind == Money.Apple ? null : shelf.Kind;
    }

    /// Marks a tab behind which an ad can be watched.
    sealed class AdPoint(Shelf shelf) : Node, ITicks
    {
        readonly Badge badge = new();

        protected override void Start()
        {
            Grow = new(1);
            Add(badge);
        }

        public void Tick() => badge.On = shelf.Ready(0);
    }
}

/// What the shop has of one kind: rows of the table by their place. `Daily` tells how much an ad or a gift is worth on a day of play.
public sealed record Shelf(Money Kind, string Name, Func<List<Data_Store>> Rows, Func<int, int> Daily, Func<bool> Open)
{
    const int Ad = 1,
        ForMoney = 2,
        Gift = 3;
    const double AdPause = 300;

    static Platform Platform => World.Current.Platform;

    Data_Store this[int id] => Rows()[id];

    string Product(int id) => $"{Name}_{id}";

    public bool Sells(int id) => this[id].Shop_Kind != ForMoney || Platform.Purchases.Price(Product(id)) != null;

    public bool IsGift(int id) => this[id].Shop_Kind == Gift;

    /// The first purchase of a pack is worth twice as much.
    public bool First(int id) => this[id] is { Shop_Kind: ForMoney, Shop_Buy_Count: 0 };

    public int Value(int id) =>
        this[id].Shop_Kind == ForMoney
            ? this[id].Shop_Money_Value * (First(id) ? 2 : 1)
            : Daily(Math.Max(1, Json_UserData.instance.UserData.UserData_D_Day));

    public bool SoldOut(int id) => this[id] is { Shop_Kind: not ForMoney } row && row.Shop_Buy_Count >= row.Shop_Buy_Max_Count;

    public bool Ready(int id) => !SoldOut(id) && this[id].Shop_Remaintime <= 0 && (this[id].Shop_Kind != Ad || Platform.Ads.Ready);

    /// The price, or the time until it can be had again.
    public string Price(int id) =>
        this[id] switch
        {
            _ when SoldOut(id) => Texts.Get("Shop_Message_01"),
            { Shop_Remaintime: > 0 } row => $"{(int)(row.Shop_Remaintime / 60)}m {(int)(row.Shop_Remaintime % 60)}s",
            { Shop_Kind: ForMoney } => Platform.Purchases.Price(Product(id)) ?? "",
            var row => Texts.Get(row.Shop_Price),
        };

    /// How often an ad was watched, and how often it can be.
    public string Count(int id) => this[id] is { Shop_Kind: Ad } row ? $"({row.Shop_Buy_Count} / {row.Shop_Buy_Max_Count})" : "";

    public void Buy(int id)
    {
        void Complete() => Buy_Complete(id);
        if (this[id].Shop_Kind == Ad)
            ADManager.ViewAD("IAP_" + Name, Complete);
        else if (this[id].Shop_Kind == ForMoney)
            Platform.Purchases.Buy(Product(id), Complete);
        else
            Complete();
    }

    void Buy_Complete(int id)
    {
        var row = this[id];
        int amount = Value(id);
        Kind.Earn(amount);
        row.Shop_Buy_Count++;
        if (row.Shop_Kind == Ad)
            row.Shop_Remaintime = AdPause;
        Json_Store.instance.Save();
        UIManager.Open<UI_Store_Confirm>().Buy_Complete(Kind, amount);
    }
}
