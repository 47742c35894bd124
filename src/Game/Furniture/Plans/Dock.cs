namespace Mewbay.Game;

public sealed partial record RoomPlan
{
    /// From left to right: the beach with shop and camp, the quay with its four chairs, the jetty with its berths, open water.
    public static readonly RoomPlan Dock = new(RoomNumber.Dock, "Fishing")
    {
        At = 4,
        Screens = 3.4f,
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
            new("coast/shore", 870, 600) { Sky = true, Far = .75f },
            new("coast/sea", 540, 600) { Sky = true },
            new("coast/sea", 1620, 600) { Sky = true },
            new("coast/sea", 2700, 600) { Sky = true },
            new("coast/sea", 3780, 600) { Sky = true },
            new("coast/surf", 656, 636),
            new("coast/beach", 650, 620),
            new("coast/quay", 1485, 690),
            new("coast/quay", 2295, 690),
        ],
        Standing =
        [
            new("tree", 150, 800, "Fishing_Tree"),
            new("tackle", 470, 920) { Used = true },
            new("prop/sign-shop", 470, 920) { Used = true },
            new("baitstand", 880, 920) { Used = true },
            new("board", 1180, 850) { Used = true },
            new("line", 240, 1160, "Fishing_Deco"),
            new("garden", 880, 1220, "Fishing_Garden"),
            new("campfire", 520, 1330, "Fishing_Campfire"),
            new("fishtable", 800, 1440, "Fishing_Table"),
            new("fishchair", 1300, 1210, "Fishing_Chair_01") { Used = true },
            new("baitbox", 1470, 1214, "Fishing_Bait_01"),
            new("fishchair", 1670, 1210, "Fishing_Chair_02") { Used = true },
            new("baitbox", 1840, 1214, "Fishing_Bait_02"),
            new("fishchair", 2040, 1210, "Fishing_Chair_03") { Used = true },
            new("baitbox", 2210, 1214, "Fishing_Bait_03"),
            new("fishchair", 2410, 1210, "Fishing_Chair_04") { Used = true },
            new("baitbox", 2580, 1214, "Fishing_Bait_04"),
            new("jetty", 2900, 960) { Used = true },
            new("prop/sign-jetty", 2760, 960) { Used = true },
            new("boat", 2540, 1560) { Used = true },
            new("boat", 3260, 1300) { Used = true },
            new("boat", 3260, 1640) { Used = true },
        ],
        Lamps = [new(470, 760, Shine.Lamp), new(880, 800, Shine.Lamp), new(520, 1290, Shine.Lamp), new(1480, 1160, Shine.Lamp), new(2220, 1160, Shine.Lamp), new(2900, 1200, Shine.Lamp)],
        Live = room => room.Add(new FishingManager(room)),
        Opening = new(800, user => ref user.UserData_Fishing_Open, Report: 110) { Icon = "dock" },
    };
}
