using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>The album of everybody who has stayed or worked here, with places kept for those who haven't come yet.</summary>
[Popup("UI-Popup_Dictionary")]
public sealed class UI_Dictionary : Popup, ITicks
{
    /// <summary>So many photographs are glued in at a time: all at once would stop the game for a moment.</summary>
    const int Handful = 6;
    readonly Queue<Action> waiting = [];
    const float Wide = 884,
        High = 1180;
    readonly Node page = new() { Size = new(Wide, High) };

    /// <summary>The guests and the staff, each from when one first turns to them: what is new stays so while the book is open.</summary>
    readonly ListView?[] pages = new ListView?[2];
    readonly TabBar tabs;

    public UI_Dictionary()
    {
        tabs = new TabBar(Wide, [new Words(Type.Name, "Book_Field_00"), new Words(Type.Name, "Book_Field_01")], Dictionary_Change);
        Closed += _ => UIManager.instance.Dictionary_Notice = false;
    }

    protected override string Paper => "album";

    protected override Node Layout()
    {
        tabs.Select(0);
        return Panel("Menu_Dictionary", 1010, tabs, page);
    }

    /// <summary>0 the guests, 1 the staff.</summary>
    public void Select(int number) => tabs.Select(number);

    void Dictionary_Change(int number)
    {
        pages[number] ??= page.Add(new ListView(Wide, High, Stack.Column(30, number == 0 ? [Photos(Entry.Guests)] : Staff())));
        foreach (var (other, list) in pages.Index())
            list?.On = other == number;
    }

    public void Tick()
    {
        for (int i = 0; i < Handful && waiting.TryDequeue(out var glue); i++)
            glue();
    }

    IEnumerable<Node> Staff()
    {
        (string Name, IEnumerable<Entry> Entries)[] parts =
        [
            ("Business", Entry.Managers),
            .. StaffKind.All.Select(kind => (kind.Name, Entry.Staff(kind))),
        ];
        foreach (var (name, entries) in parts)
        {
            yield return new Skin("tape-lilac", 420, 62) { Turn = -1, Kids = [new Words(Type.Name, "Popup_Staff_" + name) { Size = new(380, 50) }] };
            yield return Photos(entries);
        }
    }

    Stack Photos(IEnumerable<Entry> entries)
    {
        var photos = Stack.Grid(3, 22);
        foreach (var (number, entry) in entries.Index())
            waiting.Enqueue(() => photos.Add(new Photo(entry, number)));
        return photos;
    }
}
