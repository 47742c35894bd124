namespace Mewbay.Game;

public sealed partial record RoomPlan
{
    public static readonly RoomPlan Dock = new(RoomNumber.Dock, "Fishing")
    {
        At = 4,
        Apart = true,
        Name = "Room_Fishing",
        Tab = 4,
        Money = Money.Starfish,
        Tune = 9,
        BySea = true,
        Furniture = () => Json_Object_Fishing.instance,
        Flat = [new("dockground", 540, 0)],
        Standing =
        [
            new("tree", 120, 640, "Fishing_Tree"),
            new("tackle", 800, 640),
            new("line", 330, 700, "Fishing_Deco"),
            new("garden", 180, 830, "Fishing_Garden"),
            new("fishtable", 900, 860, "Fishing_Table"),
            new("campfire", 420, 880, "Fishing_Campfire"),
            new("jetty", 540, 960),
            new("fishchair", 250, 1130, "Fishing_Chair_01"),
            new("fishchair", 830, 1130, "Fishing_Chair_02"),
            new("baitbox", 410, 1140, "Fishing_Bait_01"),
            new("baitbox", 670, 1140, "Fishing_Bait_02"),
            new("fishchair", 250, 1450, "Fishing_Chair_03"),
            new("fishchair", 830, 1450, "Fishing_Chair_04"),
            new("baitbox", 410, 1460, "Fishing_Bait_03"),
            new("baitbox", 670, 1460, "Fishing_Bait_04"),
            new("boat", 180, 1720),
            new("boat", 900, 1720),
        ],
        Lamps = [new(420, 840, Shine.Lamp), new(800, 560, Shine.Lamp), new(540, 1160, Shine.Lamp), new(540, 1500, Shine.Lamp)],
        Opening = new(800, user => ref user.UserData_Fishing_Open, Report: 110) { Icon = "dock" },
    };
}
