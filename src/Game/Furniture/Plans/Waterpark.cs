namespace Mewbay.Game;

public sealed partial record RoomPlan
{
    public static readonly RoomPlan Waterpark = new(RoomNumber.Waterpark, "Waterpark")
    {
        At = -2,
        Name = "Room_Waterpark",
        Tab = 3,
        Money = Money.Shell,
        Furniture = () => Json_Object_Waterpark.instance,
        Flat = [new("parkwallpaper", 540, 0, "Waterpark_Wallpaper"), new("pool", 560, 1110, "Waterpark_Pool")],
        Standing =
        [
            new("poolprop", 950, 800, "Waterpark_Prop") { Earns = true },
            new("fountain", 610, 800, "Waterpark_Fountain") { Earns = true },
            new("slide", 210, 980, "Waterpark_Slide"),
            new("diving", 950, 1060, "Waterpark_Diving"),
            new("toy", 690, 1150, "Waterpark_Toy") { Earns = true },
            new("pooltable", 600, 1462, "Waterpark_Table_01") { Earns = true },
            new("pooltable", 632, 1640, "Waterpark_Table_02") { Earns = true },
            new("parasol", 120, 1500, "Waterpark_Parasol") { Earns = true },
            new("sunbed", 260, 1560, "Waterpark_Chair"),
            new("sunitem", 470, 1580, "Waterpark_Item"),
        ],
        Lamps =
        [
            new(560, 1110, Shine.Water),
            new(300, 1100, Shine.Water),
            new(820, 1100, Shine.Water),
            new(610, 720, Shine.Lamp),
            new(240, 1480, Shine.Lamp),
            new(620, 1500, Shine.Lamp),
        ],
        Live = room => room.Add(new WaterparkManager(room)),
        Opening = new(500, user => ref user.UserData_Waterpark_Open, Report: 64, Deed.WaterparkOpened) { Icon = "waterpark" },
    };
}
