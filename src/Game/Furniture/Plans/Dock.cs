/*
 * Builds the plan of the dock from fixed points and three small arrays while RoomPlan's static
 * fields are set up. Within a file those are set from top to bottom, and the spreads run their
 * Select at once, so posts, hook and tiles must stay above Dock: Select would throw on posts that
 * are still null, and an unset hook would put the lanterns at height 0. Furniture and Live are
 * lambdas, so the table and the FishingManager are reached only when they are called. Trade goes
 * into the name keys that Kinds makes, from Facility_Fishery_01 on.
 */
namespace Mewbay.Game;

public sealed partial record RoomPlan
{
    /// <summary>Beside each chair on the quay and at the jetty a lantern hangs from a post.</summary>
    static readonly float[] posts = [1480, 1860, 2240, 2620, 3096];
    /// <summary>
    /// X is added to the x of a post, but Y is a height in the room and isn't added to the 884 of
    /// the post. For the post at 1480 the lantern hangs at 1546, 534, its light is 158 lower at
    /// 1546, 692, and a second light falls at 1340, 1160, which is 50 to the right of the chair at
    /// 1290. The first four posts and the chairs both step by 380, so a chair that moves needs its
    /// post and its baitbox, 160 to its right, to move along.
    /// </summary>
    static readonly (float X, float Y) hook = (66, 534);

    /// <summary>The waves are the same after each screen, and reach over the room's edge, for they move.</summary>
    static readonly float[] tiles = [-1670, -590, 490, 1570, 2650, 3730, 4810];

    /// <summary>From left to right: the beach with shop and camp, the quay with its four chairs, the jetty with its berths, open water.</summary>
    public static readonly RoomPlan Dock = new(RoomNumber.Dock, "Fishing")
    {
        At = 4,
        Screens = 3.8f,
        Apart = true,
        Name = "Room_Fishing",
        Trade = "Fishery",
        Tab = 4,
        Money = Money.Starfish,
        Tune = 9,
        BySea = true,
        Furniture = () => Json_Object_Fishing.instance,
        Flat =
        [
            new("coast/sky", 720, 0) { Sky = true, Far = .9f },
            new("coast/shore", 870, 602) { Sky = true, Far = .785f },
            new("coast/sea", 540, 600) { Sky = true, Far = 1 },
            new("coast/glitter", 690, 602) { Sky = true, Far = .9f },
            .. tiles.Select(x => new Place("coast/swells", x, 600)),
            .. tiles.Select(x => new Place("coast/crests", x, 600)),
            new("coast/surf", 665, 540),
            new("coast/beach", 665, 540),
            // In a wide window one sees that the beach goes on.
            new("coast/surf", -665, 540) { Mirrored = true },
            new("coast/beach", -665, 540) { Mirrored = true },
            new("coast/islet", 3560, 800),
            new("coast/quay", 1482, 800),
            new("coast/quay", 2242, 800),
            new("coast/ramp", 1027, 800),
            new("coast/head", 2890, 800),
            .. posts.Select(x => new Place("coast/lamp", x, 884)),
            .. posts.Select(x => new Place("prop/lantern", x + hook.X, hook.Y)),
        ],
        Standing =
        [
            new("tree", 130, 800, "Fishing_Tree"),
            new("tackle", 450, 920) { Used = true },
            new("prop/sign-shop", 450, 920) { Used = true },
            new("baitstand", 850, 920) { Used = true },
            new("board", 1180, 1000) { Used = true },
            new("line", 200, 1270, "Fishing_Deco"),
            new("garden", 800, 1250, "Fishing_Garden"),
            new("campfire", 480, 1400, "Fishing_Campfire"),
            new("fishtable", 800, 1470, "Fishing_Table"),
            new("fishchair", 1290, 1210, "Fishing_Chair_01") { Used = true },
            new("baitbox", 1450, 1214, "Fishing_Bait_01"),
            new("fishchair", 1670, 1210, "Fishing_Chair_02") { Used = true },
            new("baitbox", 1830, 1214, "Fishing_Bait_02"),
            new("fishchair", 2050, 1210, "Fishing_Chair_03") { Used = true },
            new("baitbox", 2210, 1214, "Fishing_Bait_03"),
            new("fishchair", 2430, 1210, "Fishing_Chair_04") { Used = true },
            new("baitbox", 2590, 1214, "Fishing_Bait_04"),
            new("coast/rocks", 1640, 1600),
            new("coast/buoy", 2150, 1610),
            new("coast/gull", 2766, 950),
            new("jetty", 2900, 996) { Used = true },
            new("prop/sign-jetty", 2900, 990) { Used = true },
            new("boat", 3260, 1110) { Used = true },
            new("boat", 3260, 1365) { Used = true },
            new("boat", 3260, 1620) { Used = true },
        ],
        Lamps =
        [
            .. posts.Select(x => new Lamp(x + hook.X, hook.Y + 158)),
            new(450, 760, Shine.Lamp),
            new(850, 800, Shine.Lamp),
            .. posts.Select(x => new Lamp(x - 140, 1160, Shine.Lamp)),
            new(2900, 1200, Shine.Lamp),
            new(2900, 1560, Shine.Lamp),
        ],
        Live = room => room.Add(new FishingManager(room)),
        Opening = new(800, user => ref user.UserData_Fishing_Open, Report.DockOpens) { Icon = "dock", Crew = [Role.Harold, Role.Vin] },
    };
}
