/*
 * Describes the hair salon: what lies flat or hangs, what stands, where light falls and how the
 * room opens. Kinds goes through the keys of the table behind Furniture and takes the family of
 * the first place with the same key, so a table key that has no place makes First throw. Keys here
 * and in the table must therefore change together.
 */
namespace Mewbay.Game;

public sealed partial record RoomPlan
{
    /// <summary>
    /// Other code relies on these keys: Stem cuts off the digits, so HairChair_01 to HairChair_04
    /// count as alike, and Refusal asks for Hair_SaleStand by name. The three lamps share one key
    /// and so are one kind with one choice; each has its light 150 below it. Opening hands out a
    /// reference to the user's field, not a copy.
    /// </summary>
    public static readonly RoomPlan Hair = new(RoomNumber.Hair, "Hair")
    {
        At = -1,
        Name = "Room_Hair",
        Tab = 1,
        Money = Money.Wool,
        AisleEnds = 930,
        Tune = 10,
        Furniture = () => Json_Object_Hair.instance,
        Sunny = true,
        Flat =
        [
            new("hairwallpaper", 540, 500, "Hair_Wallpaper") { Earns = true },
            new("hairfloor", 540, 500, "Hair_Floor") { Earns = true },
            new("prop/styles", 540, 272),
            new("prop/rails", 540, 545),
            new("hairlamp", 250, 0, "Hair_Lamp"),
            new("hairlamp", 540, 0, "Hair_Lamp"),
            new("hairlamp", 830, 0, "Hair_Lamp"),
        ],
        Standing =
        [
            new("train", 540, 545, "Hair_Train") { Used = true },
            new("hairprop", 150, 770, "Hair_Prop") { Earns = true },
            new("perm", 930, 770, "Hair_Permmachine"),
            new("stand", 540, 850, "Hair_SaleStand") { Used = true },
            new("mirror", 250, 1130, "Hair_Mirror_01") { Earns = true },
            new("mirror", 830, 1130, "Hair_Mirror_02") { Earns = true },
            new("chair", 250, 1240, "HairChair_01") { Used = true },
            new("chair", 830, 1240, "HairChair_02") { Used = true },
            new("mirror", 250, 1540, "Hair_Mirror_03") { Earns = true },
            new("mirror", 830, 1540, "Hair_Mirror_04") { Earns = true },
            new("chair", 250, 1650, "HairChair_03") { Used = true },
            new("chair", 830, 1650, "HairChair_04") { Used = true },
        ],
        Lamps =
        [
            new(250, 150),
            new(540, 150),
            new(830, 150),
            new(150, 660, Shine.Lamp),
            new(540, 720, Shine.Lamp),
            new(930, 660, Shine.Lamp),
            new(250, 1110, Shine.Lamp),
            new(830, 1110, Shine.Lamp),
            new(250, 1520, Shine.Lamp),
            new(830, 1520, Shine.Lamp),
        ],
        Trash = [new(80, 1690), new(760, 1690), new(1000, 1686), new(540, 1400)],
        Opening = new(200, user => ref user.UserData_Hair_Open, Report.SalonOpens, Deed.SalonOpened) { Icon = "salon" },
        Live = room => room.Add(new HairManager(room)),
    };
}
