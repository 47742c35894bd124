using System.Numerics;
using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// The furniture menu: the rooms above, below them a tile for every kind of furniture.
[Popup("UI-Popup_Facility")]
public sealed class UI_Facility : Popup
{
    static readonly FurnitureRoom[] rooms = [FurnitureRoom.Massage, FurnitureRoom.Rest];
    readonly Node tiles = new() { Size = new(900, 1120) };
    readonly TabBar tabs;

    public UI_Facility() => tabs = new TabBar(900, [.. rooms.Select(r => new Words(Type.Name, r.Name))], i => Show(rooms[i]));

    protected override Node Layout() => Panel("Hud_Facility", 1010, tabs, tiles);

    /// By the numbers of the menu: 0 massage room, 1 hair salon, 2 rest area.
    public void Select_Menu(int tab) => tabs.Select(tab == 2 ? 1 : 0);

    void Show(FurnitureRoom room)
    {
        tiles.Clear();
        var grid = Stack.Grid(3, 16, room.Kinds.Select((kind, i) => Tile(room, kind, i)));
        tiles.Add(new ListView(tiles.Size.X, tiles.Size.Y, grid));
    }

    Node Tile(FurnitureRoom room, FurnitureKind kind, int number)
    {
        var pieces = room.Pieces(kind.Key);
        int owned = pieces.Count(p => p.get == 1);
        var window = new Vector2(256, 184);
        var card = new ItemCard(
            new Words(Type.Name, kind.Name),
            FurniturePicture.Make(kind.Family, room.Chosen(kind), window),
            owned > 0 ? "warm" : "off",
            () => Open(room, number)
        );
        if (owned == 0)
            card.Picture.Tint = Rgba.Hex("#B7A6B5");
        card.Foot(Row(new Gauge(150, "lagoon") { Share = (float)owned / pieces.Count }, Line(Type.Name, $"{owned}/{pieces.Count}")));
        if (pieces.Any(p => UI_Facility_Menu_Detail.Affordable(p)))
            card.Mark("!");
        return card;
    }

    /// Opens the panel of the kind that this id begins.
    public void Go_Menu_Detail_Massage(int id) => Open(FurnitureRoom.Massage, FurnitureRoom.Massage.KindOf(id));

    public void Go_Menu_Detail_Restroom(int id) => Open(FurnitureRoom.Rest, FurnitureRoom.Rest.KindOf(id));

    static void Open(FurnitureRoom room, int kind)
    {
        Click();
        string name = room.Number == RoomNumber.Massage ? "UI-Popup_Facility_Info_Massage" : "UI-Popup_Facility_Info_Restroom";
        UIManager.Open<UI_Facility_Menu_Detail>(name)?.Set_Detail(room, kind);
    }
}
