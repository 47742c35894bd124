using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>The large store.</summary>
[Popup("UI-Popup_IAPStore")]
public sealed class UI_IAPStore : Popup
{
    public const int Furniture = 0,
        Crystals = 1,
        Moneys = 2,
        Costumes = 3,
        Packages = 4;
    const float Wide = 912;

    /// <summary>Each tab: its number, by which others ask for it, its icon and its page.</summary>
    static readonly (int Number, string Icon, Func<Node> Page)[] all =
    [
        (Furniture, "facility", () => new UI_IAPStore_Catalog_Facility()),
        (Crystals, "crystal", () => new UI_IAPStore_Catalog_Crystals()),
        (Moneys, "bag", () => new UI_IAPStore_Catalog_Moneys()),
        (Costumes, "costume", () => new UI_IAPStore_Catalog_Costume()),
        (Packages, "gift", () => new UI_IAPStore_Catalog_Package()),
    ];

    readonly Node page = new() { Size = new(Wide, 1020) };
    TabBar tabs = null!;

    protected override Node Layout()
    {
        tabs = new(Wide, [.. all.Select(tab => new Label(Type.Heading.At(56), Texts.Icon(tab.Icon)))], Show);
        tabs.Select(0);
        return Panel("Menu_Store", 1024, tabs, page);
    }

    void Show(int place)
    {
        page.Clear();
        var shown = page.Add(all[place].Page());
        (shown.Anchor, shown.Pivot) = (new(.5f, 0), new(.5f, 0));
    }

    /// <summary>A tab that doesn't exist leads to the first.</summary>
    public void IAPStore_SelectTap(int tab) => tabs.Select(Math.Max(0, Array.FindIndex(all, t => t.Number == tab)));

    static int TabOf(Money money) => money == Money.Crystal ? Crystals : Moneys;

    /// <summary>Behind which some kind of money is sold.</summary>
    public Node Tab(Money money) => tabs.Children[Array.FindIndex(all, tab => tab.Number == TabOf(money))];

    public static bool Sells(Money money) => money == Money.Crystal || UI_IAPStore_Catalog_Moneys.Sells(money);

    /// <summary>Leads to where some kind of money is sold, in the store that is in front or a new one.</summary>
    public static void Sell(Money money)
    {
        var store = World.Current.Screens.Visible.LastOrDefault() as UI_IAPStore ?? UIManager.Open<UI_IAPStore>();
        store.IAPStore_SelectTap(TabOf(money));
        (store.page.Children[0] as UI_IAPStore_Catalog_Moneys)?.Select_MoneysTap(money);
    }
}
