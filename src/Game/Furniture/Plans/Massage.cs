/*
 * Describes the massage room, both for the menus, which read its keys and families, and for play,
 * where Live adds a new MassageManager to the room it is given. Kinds starts from the keys of the
 * table, so a place without a key, such as prop/bush, is never offered for sale.
 */
namespace Mewbay.Game;

public sealed partial record RoomPlan
{
    /// <summary>
    /// The door shares the key of the wallpaper and must stay behind it in the list: Kinds takes
    /// the family of the first place with a key, and "door" is none that Covers knows as a wall.
    /// Table_01 to Table_06 have one stem, so Grant.Model gives a mat to all six. Each mat has a
    /// light 112 above its point, as 930 for 1042.
    /// </summary>
    public static readonly RoomPlan Massage = new(RoomNumber.Massage, "Massage")
    {
        At = 0,
        Name = "Room_Massage",
        Tab = 0,
        Money = Money.Catnip,
        Furniture = () => Json_Object_Massage.instance,
        Sunny = true,
        Flat =
        [
            new("wallpaper", 540, 500, "Massage_Wallpaper") { Earns = true },
            new("floor", 540, 500, "Massage_Floor") { Earns = true },
            new("window", 540, 256, "Massage_Window") { Earns = true, Sky = true },
            new("frame", 236, 286, "Massage_Frame") { Earns = true },
            new("door", 850, 508, "Massage_Wallpaper"),
            new("prop/lantern", 362, 0),
            new("prop/lantern", 718, 0),
            new("rug", 540, 1352, "Massage_Rug") { Earns = true },
        ],
        Standing =
        [
            new("counter", 232, 716, "Massage_Counter"),
            new("pond", 800, 632, "Massage_Pond") { Earns = true },
            new("display", 104, 758, "Massage_Prop") { Earns = true },
            new("prop/bush", 1036, 760),
            new("mat", 250, 1042, "Table_01") { Used = true },
            new("mat", 830, 1042, "Table_02") { Used = true },
            new("mat", 250, 1344, "Table_03") { Used = true },
            new("mat", 830, 1344, "Table_04") { Used = true },
            new("mat", 250, 1646, "Table_05") { Used = true },
            new("mat", 830, 1646, "Table_06") { Used = true },
        ],
        Lamps =
        [
            new(362, 158),
            new(718, 158),
            new(200, 560, Shine.Lamp),
            new(540, 700, Shine.Lamp),
            new(800, 610, Shine.Lamp),
            new(250, 930, Shine.Lamp),
            new(830, 930, Shine.Lamp),
            new(250, 1232, Shine.Lamp),
            new(830, 1232, Shine.Lamp),
            new(250, 1534, Shine.Lamp),
            new(830, 1534, Shine.Lamp),
        ],
        Trash = [new(64, 1704), new(300, 1704), new(404, 1716), new(676, 1710), new(800, 1704), new(1010, 1704), new(500, 1600)],
        Live = room => room.Add(new MassageManager(room)),
    };
}
