/*
 * Gives a tab to each room that has furniture sets, in order of room number, and one page below
 * that SelectCategory_Furniture refills. An open room gets a list of its sets, a closed one a
 * notice.
 */
using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>Sets of furniture, room by room.</summary>
public sealed class UI_IAPStore_Catalog_Facility : Stack
{
    const float Wide = 912;
    readonly Node page = new() { Size = new(Wide, 910) };

    public UI_IAPStore_Catalog_Facility()
    {
        (Columns, Gap) = (1, new(20));
        Room[] rooms = [.. ScreenControl.instance.Rooms.Where(room => FurnitureSet.In(room.Plan).Any()).OrderBy(room => room.Plan.Number)];
        // The place of a tab is an index into `rooms`, not the number of the room.
        var tabs = Add(new TabBar(Wide, [.. rooms.Select(room => ClosedRoom.Tab(room.Plan.Name, room.Open))], place => SelectCategory_Furniture(rooms[place])));
        Add(page);
        tabs.Select(0);
    }

    /// <summary>
    /// Each set gets this method as its `left` action, so closing a preview builds the page anew
    /// with fresh counts and prices.
    /// </summary>
    void SelectCategory_Furniture(Room room)
    {
        page.Clear();
        page.Add<Node>(
            room.Open
                ? new ListView(
                    Wide,
                    page.Size.Y,
                    Stack.Column(18, FurnitureSet.In(room.Plan).Select(number => new UI_IAPStore_FacilitySet(new(room.Plan, number), () => SelectCategory_Furniture(room))))
                )
                : ClosedRoom.Notice(room.Plan)
        );
    }
}
