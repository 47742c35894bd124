using System.Numerics;
using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>The furniture menu: the rooms above, below them a tile for every kind of furniture.</summary>
[Popup("UI-Popup_Facility")]
public sealed class UI_Facility : Popup
{
    readonly RoomPlan[] rooms = [.. ScreenControl.instance.Rooms.Where(r => r.Open).Select(r => r.Plan).OrderBy(p => p.Tab)];
    readonly Node tiles = new() { Size = new(900, 1120) };
    readonly TabBar tabs;

    public UI_Facility() => tabs = new TabBar(900, [.. rooms.Select(r => new Words(Type.Name, r.Name))], i => Show(rooms[i]));

    protected override Node Layout() => Panel("Hud_Facility", 1010, tabs, tiles);

    /// <summary>By the rooms' numbers in this menu: 0 massage room, 1 hair salon, 2 rest area, 3 waterpark, 4 dock.</summary>
    public void Select_Menu(int tab) => tabs.Select(Math.Max(0, Array.FindIndex(rooms, r => r.Tab == tab)));

    void Show(RoomPlan room)
    {
        tiles.Clear();
        var grid = Stack.Grid(3, 16, room.Kinds.Select(Tile));
        tiles.Add(new ListView(tiles.Size.X, tiles.Size.Y, grid));
    }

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
            card.Star();
        if (kind.Refusal == null && pieces.Any(UI_Facility_Menu_Detail.Affordable))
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
