/*
 * Describes the rest room, whose wall and floor go on for two more screens to the right.
 * FurniturePicture.Corner finds this plan by the families restwallpaper and restfloor and takes
 * the first room that has them, so another room that used these names could be shown in its stead.
 */
namespace Mewbay.Game;

public sealed partial record RoomPlan
{
    /// <summary>
    /// The copies of wall and floor stand 1080 apart, at 540, 1620 and 2700, and the middle one is
    /// mirrored so that equal edges meet at both seams. They share their keys, so one choice
    /// changes all three. Only the copy at 540 has Earns, which is enough, as FurnitureKind.Earns
    /// asks for any such place. Each cushion has a light 80 above its point, as 950 for 1030.
    /// </summary>
    public static readonly RoomPlan Rest = new(RoomNumber.Rest, "Restroom")
    {
        At = 1,
        Name = "Room_Rest",
        Tab = 2,
        Aisle = 404,
        Money = Money.Catnip,
        Furniture = () => Json_Object_Restroom.instance,
        Sunny = true,
        Flat =
        [
            new("restwallpaper", 1620, 500, "Restroom_Wallpaper") { Mirrored = true },
            new("restfloor", 1620, 500, "Restroom_Floor") { Mirrored = true },
            // A wide window shows a little more than a screen beside it.
            new("restwallpaper", 2700, 500, "Restroom_Wallpaper"),
            new("restfloor", 2700, 500, "Restroom_Floor"),
            new("restwallpaper", 540, 500, "Restroom_Wallpaper") { Earns = true },
            new("restfloor", 540, 500, "Restroom_Floor") { Earns = true },
            new("prop/porthole", 540, 250) { Sky = true },
            new("prop/lantern", 372, 0),
            new("prop/lantern", 708, 0),
            new("restrug", 540, 1150, "Restroom_Rug") { Earns = true },
            new("facerug", 540, 1470, "Restroom_FaceRug") { Earns = true },
        ],
        Standing =
        [
            new("bookcase", 196, 640, "Restroom_Bookcase") { Earns = true },
            new("prop/desk", 540, 640),
            new("snackbar", 862, 660, "Restroom_Snackbar") { Earns = true },
            new("prop/sign-staff", 92, 820),
            new("prop/screen", 540, 890),
            new("cushion", 224, 1030, "Cushion_01") { Used = true },
            new("cushion", 856, 1030, "Cushion_02") { Used = true },
            new("cushion", 224, 1420, "Cushion_03") { Used = true },
            new("cushion", 856, 1420, "Cushion_04") { Used = true },
        ],
        Lamps =
        [
            new(372, 158),
            new(708, 158),
            new(196, 540, Shine.Lamp),
            new(540, 560, Shine.Lamp),
            new(862, 540, Shine.Lamp),
            new(224, 950, Shine.Lamp),
            new(856, 950, Shine.Lamp),
            new(224, 1340, Shine.Lamp),
            new(856, 1340, Shine.Lamp),
            new(540, 1440, Shine.Lamp),
        ],
        Trash = [new(90, 1240), new(540, 1000), new(980, 1240), new(120, 1684), new(960, 1684)],
        Live = room => room.Add(new RestManager(room)),
    };
}
