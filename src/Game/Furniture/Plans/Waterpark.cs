/*
 * Describes the waterpark, an open place with a wallpaper but no floor to buy.
 * FurniturePicture.Corner therefore finds no partner for parkwallpaper and shows it alone, from
 * its top edge down. The same class asks this plan for Waterpark_Chair by name, to show a sunitem
 * beside the chosen sunbed, so that key can't be renamed here alone.
 */
namespace Mewbay.Game;

public sealed partial record RoomPlan
{
    /// <summary>
    /// The backdrop goes on to the left in steps of 1080, at -540 and -1620, with the nearer copy
    /// mirrored so that equal edges meet. The pool is among the flat things, so its Y of 1118
    /// doesn't set it before the slide at 980. Some lights follow what they belong to: those at 500
    /// and 684 lie 92 to either side of the bulbs at 592, and the first Shine.Water has the very
    /// point of the pool. Move them together.
    /// </summary>
    public static readonly RoomPlan Waterpark = new(RoomNumber.Waterpark, "Waterpark")
    {
        At = -2,
        Name = "Room_Waterpark",
        Tab = 3,
        Money = Money.Shell,
        Tune = 11,
        BySea = true,
        Furniture = () => Json_Object_Waterpark.instance,
        Flat =
        [
            new("parkwallpaper", -540, 0, "Waterpark_Wallpaper") { Sky = true, Mirrored = true },
            // A wide window shows a little more than a screen beside it.
            new("parkwallpaper", -1620, 0, "Waterpark_Wallpaper") { Sky = true },
            new("parkwallpaper", 540, 0, "Waterpark_Wallpaper") { Sky = true },
            new("prop/bulbs", 592, 396),
            new("pool", 545, 1118, "Waterpark_Pool"),
        ],
        Standing =
        [
            new("prop/palm", 384, 676),
            new("prop/palm", 800, 676),
            new("poolprop", 962, 800, "Waterpark_Prop") { Earns = true },
            new("fountain", 592, 806, "Waterpark_Fountain") { Earns = true },
            new("slide", 210, 980, "Waterpark_Slide"),
            new("diving", 958, 1056, "Waterpark_Diving"),
            new("toy", 770, 1244, "Waterpark_Toy") { Earns = true },
            new("prop/shower", 396, 1424),
            new("pooltable", 690, 1500, "Waterpark_Table_01") { Earns = true },
            new("pooltable", 620, 1650, "Waterpark_Table_02") { Earns = true },
            new("parasol", 120, 1530, "Waterpark_Parasol") { Earns = true },
            new("sunbed", 262, 1590, "Waterpark_Chair"),
            new("sunitem", 480, 1608, "Waterpark_Item"),
            new("prop/clothstall", 900, 1706),
        ],
        Lamps =
        [
            new(500, 470),
            new(684, 470),
            new(545, 1118, Shine.Water),
            new(300, 1110, Shine.Water),
            new(790, 1110, Shine.Water),
            new(592, 720, Shine.Lamp),
            new(110, 880, Shine.Lamp),
            new(980, 960, Shine.Lamp),
            new(240, 1500, Shine.Lamp),
            new(640, 1540, Shine.Lamp),
            new(900, 1560, Shine.Lamp),
        ],
        Trash = [new(56, 1330), new(60, 1704), new(360, 1716), new(1022, 1340), new(1020, 900)],
        Live = room => room.Add(new WaterparkManager(room)),
        Opening = new(500, user => ref user.UserData_Waterpark_Open, Report.WaterparkOpens, Deed.WaterparkOpened) { Icon = "waterpark" },
    };
}
