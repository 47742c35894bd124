using System.Numerics;
using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>The furniture menu: the rooms above, below them a tile for every kind of furniture.</summary>
[Popup("UI-Popup_Facility")]
public sealed class UI_Facility : Popup
{
    /// <summary>What lies apart has the menu for itself.</summary>
    readonly Room[] rooms =
    [
        .. ScreenControl.instance.Rooms.Where(room => room.Plan.Apart == ScreenControl.instance.Here.Plan.Apart).OrderBy(room => room.Plan.Tab),
    ];
    readonly Node page = new() { Size = new(912, 1120) };
    readonly TabBar tabs;
    Action leave = () => { };

    public UI_Facility()
    {
        tabs = new TabBar(900, [.. rooms.Select(room => ClosedRoom.Tab(room.Plan.Name, room.Open))], number => Show(rooms[number]));
        Closed += _ => leave();
    }

    protected override Node Layout() => Panel("Hud_Facility", 1024, tabs, page);

    protected override void Start() => ADManager.Show_Banner();

    /// <summary>By the rooms' numbers in this menu: 0 massage room, 1 hair salon, 2 rest area, 3 waterpark, 4 dock.</summary>
    public void Select_Menu(int tab) => tabs.Select(Math.Max(0, Array.FindIndex(rooms, room => room.Plan.Tab == tab)));

    void Show(Room room)
    {
        leave();
        leave = () => { };
        page.Clear();
        if (room.Open)
            ShowKinds(room);
        else
            page.Add(ClosedRoom.Notice(room.Plan));
    }

    /// <summary>Where the player left the list, or at first where something can be had of which he has nothing yet.</summary>
    void ShowKinds(Room room)
    {
        var kinds = room.Plan.Kinds;
        var grid = Stack.Grid(3, 16, kinds.Select(Tile));
        var list = page.Add(new ListView(page.Size.X, page.Size.Y, grid));
        leave = () => room.Browsed = list.Offset;
        if (room.Browsed is { } left)
            list.From(left);
        else if (kinds.Where(Tempts).OrderBy(kind => kind.Pieces.Any(piece => piece.get == 1)).FirstOrDefault() is { } news)
            list.Reveal(grid.Children[Array.IndexOf(kinds, news)], 0);
    }

    /// <summary>Something of it could be bought right now.</summary>
    static bool Tempts(FurnitureKind kind) => kind.Refusal == null && kind.Pieces.Any(UI_Facility_Menu_Detail.Affordable);

    static Node Tile(FurnitureKind kind)
    {
        var pieces = kind.Pieces;
        int owned = pieces.Count(p => p.get == 1);
        var window = new Vector2(256, 184);
        var card = new ItemCard(
            new Words(Type.Name, kind.Name),
            FurniturePicture.Make(kind.Chosen, window),
            owned > 0 ? "warm" : "off",
            () => Open(kind)
        )
        {
            Name = kind.Key,
        };
        if (owned == 0)
            card.Picture.Tint = Rgba.Hex("#B7A6B5");
        card.Foot(Row(new Gauge(150, "lagoon") { Share = (float)owned / pieces.Count }, Line(Type.Name, $"{owned}/{pieces.Count}")));
        if (kind.Chosen.special == 1)
            card.Add(Star);
        if (Tempts(kind))
            card.Mark("!");
        return card;
    }

    /// <summary>Opens the menu at the kind of furniture that belongs to a place.</summary>
    public static void Go_Menu_Detail(Room room, string key)
    {
        UIManager.Open<UI_Facility>().Select_Menu(room.Plan.Tab);
        Open(room.Plan.Kind(key));
    }

    static void Open(FurnitureKind kind)
    {
        Click();
        if (kind.Refusal is { } why)
            Tell(why);
        else
            UIManager.Open<UI_Facility_Menu_Detail>().Set_Detail(kind);
    }
}
