using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>The little shop beside the large one: apples, wool and shells for a look at an ad, as a gift of the day, or for money where that is
/// taken.</summary>
[Popup("UI-Popup_Store")]
public sealed class UI_Store : Popup, IDeals
{
    const double AdPause = 300;

    static Json_Store Table => Json_Store.instance;
    static Data_User User => Json_UserData.instance.UserData;

    /// <summary>`Daily` tells how much an ad or a gift is worth on a day of play.</summary>
    sealed record Shelf(Money Kind, string Name, Func<List<Data_Store>> Rows, Func<int, int> Daily, Func<bool> Open);

    static readonly Shelf[] all =
    [
        new(Money.Apple, "Apples", () => Table.List_Data_Store_Apple, Game.Offer.Apples, () => true),
        new(Money.Wool, "Wools", () => Table.List_Data_Store_Wool, day => Math.Min(5 * day, 30), () => User.UserData_Hair_Open == 1),
        new(Money.Shell, "Shells", () => Table.List_Data_Store_Shell, day => Math.Min(10 * day, 50), () => User.UserData_Waterpark_Open == 1),
    ];

    readonly Shelf[] shelves = [.. all.Where(shelf => shelf.Open())];
    readonly Stack page = Stack.Grid(3, 16);

    public Money? DealsIn { get; private set; }

    protected override Node Layout()
    {
        var tabs = new TabBar(880, [.. shelves.Select(s => new Label(Type.Heading, Texts.Icon(s.Kind.Icon)))], SelectMenu);
        for (int i = 0; i < shelves.Length; i++)
            tabs.Children[i].Add(new AdPoint(Offer(shelves[i], 0)));
        tabs.On = shelves.Length > 1;
        tabs.Select(0);
        return Panel("Store_Little", 1000, Space(880, 10), tabs, page, new UI_Store_Item_BoosterPack());
    }

    /// <summary>`id` is the place of its row.</summary>
    static Offer Offer(Shelf shelf, int id)
    {
        var row = shelf.Rows()[id];
        var way = row.Shop_Kind switch
        {
            1 => Way.Ad,
            2 => Way.Purchase,
            _ => Way.Free,
        };
        return new(way, () => ref row.Shop_Buy_Count, () => ref row.Shop_Remaintime, Table.Save)
        {
            Gives = day => [new Sum(shelf.Kind, way == Way.Purchase ? row.Shop_Money_Value : shelf.Daily(day))],
            TwiceAtFirst = way == Way.Purchase,
            Most = way == Way.Purchase ? 0 : row.Shop_Buy_Max_Count,
            Pause = AdPause,
            Product = way == Way.Ad ? "IAP_" + shelf.Name : $"{shelf.Name}_{id}",
        };
    }

    void SelectMenu(int tab)
    {
        var shelf = shelves[tab];
        page.Clear();
        foreach (var offer in shelf.Rows().Select((_, id) => Offer(shelf, id)))
            if (offer.Way != Way.Purchase || offer.MoneyPrice != null)
                page.Add(new UI_Store_Item(offer));
        DealsIn = shelf.Kind == Money.Apple ? null : shelf.Kind;
    }

    /// <summary>Marks a tab behind which an ad can be watched.</summary>
    sealed class AdPoint(Offer ad) : Node, ITicks
    {
        readonly Badge badge = new();

        protected override void Start()
        {
            Grow = new(1);
            Add(badge);
        }

        public void Tick() => badge.On = ad.Ready;
    }
}
