/*
 * Puts a row of counters over one scrolling list of shelves. Both come from the same table, so a
 * new entry there gets its counter, its shelf and a yes from Sells. A tap on a counter goes
 * through Jump to Select_MoneysTap, which the store calls directly when it leads the player to a
 * kind of money. Tick keeps the amounts current.
 */
using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>All other money, a shelf for each kind. The counters above lead to their shelves.</summary>
public sealed class UI_IAPStore_Catalog_Moneys : Stack, ITicks
{
    const float Wide = 912,
        Tall = 1020,
        Between = 18;

    /// <summary>
    /// The rows are functions, so the lists are read when a page is built and not when this class
    /// is first touched.
    /// </summary>
    static readonly (Money Kind, string Name, Func<List<Data_Store_Money>> Rows)[] all =
    [
        (Money.Apple, "Palm_Money_1", () => Json_Store_Money.instance.List_Data_Store_Apple),
        (Money.Catnip, "Store_Catnip", () => Json_Store_Money.instance.List_Data_Store_Catnip),
        (Money.Wool, "Palm_Money_2", () => Json_Store_Money.instance.List_Data_Store_Wool),
        (Money.Shell, "Palm_Money_3", () => Json_Store_Money.instance.List_Data_Store_Shell),
        (Money.Starfish, "Store_Starfish", () => Json_Store_Money.instance.List_Data_Store_Starfish),
    ];

    readonly ListView list;
    readonly List<(Money Kind, Counter Counter, Stack Shelf)> sections;

    public UI_IAPStore_Catalog_Moneys()
    {
        (Columns, Gap) = (1, new(18));
        // With five kinds a counter is 912 / 5 - 18 = 164.4 wide; five of them and the four gaps
        // take 894 of the 912.
        float each = Wide / all.Length - Between;
        sections = [.. all.Select(s => (s.Kind, new Counter(s.Kind.Icon, each, height: 48) { Tap = () => Jump(s.Kind) }, Shelf(s.Name, s.Rows())))];
        Add(Stack.Row(Between, sections.Select(s => s.Counter)));
        Add(list = new ListView(Wide, Tall - 76, Stack.Column(30, [.. sections.Select(s => s.Shelf), Little()])));
        Tick();
    }

    public static bool Sells(Money money) => all.Any(s => s.Kind == money);

    /// <summary>
    /// The second argument grows with the place in the row: -1, 1, 3 for the first three.
    /// </summary>
    static Stack Shelf(string name, List<Data_Store_Money> rows) =>
        Stack.Column(12, Heading(name), Stack.Row(16, rows.Select((row, bag) => new UI_Store_Item(row.Offer, 2 * bag - 1))));

    /// <summary>The way to the little shop.</summary>
    static Stack Little()
    {
        void Open()
        {
            Click();
            UIManager.Open<UI_Store>();
        }
        return Inset(
            872,
            Kit.Row(
                Icon("shop", 96),
                new Words(Type.Message.Left(), "Store_Little_Message") { Size = new(400, 96) },
                Button("Store_Little", Open, Tone.Honey, 280)
            )
        );
    }

    void Jump(Money kind)
    {
        Click();
        Select_MoneysTap(kind);
    }

    /// <summary>Scrolls to the shelf of a kind of money, if there is one.</summary>
    public void Select_MoneysTap(Money kind)
    {
        // Find answers with a default tuple when no kind matches. Its shelf is null, so the list
        // stays where it is.
        if (sections.Find(s => s.Kind == kind).Shelf is { } shelf)
            list.Reveal(shelf, .2f);
    }

    public void Tick()
    {
        foreach (var (kind, counter, _) in sections)
            counter.Amount.Text = Calcuration_Value.Change_Value(kind.Owned);
    }
}
