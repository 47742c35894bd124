/*
 * Holds a fixed, ordered list of guest looks as plain data, with no logic of its own. A row is
 * constructed from a name, a coat, a string of four hex colours and a string of two, and its
 * initialiser then sets the build, face, clothes and belongings that differ from what Look
 * provides. The array is created once, before its first use, and its readers share the same
 * instance. Presets for builds, eyes and hair are either used as they are or varied through a with
 * expression, which works on a copy.
 */
namespace Mewbay.Art;

/// <summary>The second half of the guest book: who comes from further away, for a feast or for good.</summary>
static class Travellers
{
    /// <summary>
    /// Unlike a keyed table, this array identifies a guest by position or by Name alone: "Glacier"
    /// is at index 0 and "Pearl" at index 30. Inserting, removing or sorting rows shifts the index
    /// of those that follow, which matters to a caller that stores or computes an index; adding at
    /// the end leaves existing ones alone. Nothing checks that names are unique. The readonly
    /// keyword fixes the reference, but elements can still be replaced, and the change would be
    /// seen by all readers. A colour string must keep its single spaces and its count of values,
    /// since the compiler can't check its contents.
    /// </summary>
    public static readonly Look[] All =
    [
        new("Glacier", Coat.Blaze, "B9CFE0 8FAAC4 FFFFFF 5FA8D8", "7FA8D8 FFFFFF")
        {
            // Inside an initialiser the left Build is the member of the look and the right one is
            // the type that holds the presets. A preset used as it stands follows later changes to
            // that preset. A row such as "Puddle" takes Build.Kitten and fixes Size and Leg at .8,
            // so changes to those two values in the preset no longer reach it, while its other
            // proportions still do. The same holds for Eye.Almond with { Lashes = true } and for
            // the recoloured Hair presets further down.
            Build = Build.Broad,
            Tail = Tail.Fox,
            Fluff = 1.2f,
            Hat = Hats.Muffs,
            Wear = Clothes.Scarf,
        },
        new("Puddle", Coat.Tabby, "A9A4B0 7E7888 F5F2F6 6FA9C9", "F6C544 3FA9A1")
        {
            Build = Build.Kitten with { Size = .8f, Leg = .8f },
            Tail = Tail.Bob,
            Hat = Hats.Rain,
            Wear = Clothes.Raincoat,
            Boots = "3FA9A1",
        },
        new("Edelweiss", Coat.Blaze, "A87856 7C5540 FFF4E4 7FA8C8", "6E8A4E C9553F")
        {
            Build = Build.Tall,
            Tail = Tail.Hook,
            Hat = Hats.Alpine,
            Wear = Clothes.Braces,
            Pack = Packs.Rucksack,
            Boots = "8A5A44",
        },
        new("Cricket Jones", Coat.Tabby, "8C7A70 5E4E4A EFE4DA 8FB65A", "C9A06A FFF7E8")
        {
            Build = Build.Slim,
            Eye = Eye.Sly,
            Tail = Tail.Hook,
            Hat = Hats.Hunter,
            Wear = Clothes.Trench,
            Tool = "magnifier",
        },
        new("Sandy", Coat.Spots, "EFD2A0 C9A06A FFF6E2 5FAEB8", "6FB6D0 FFF7E8")
        {
            Build = Build.Low,
            Ear = Ear.Round,
            Eye = Eye.Spark,
            Tail = Tail.Puff,
            Hat = Hats.Bucket,
            Tool = "bucket",
        },
        new("Quill", Coat.Solid, "F4EEE8 DCCFC6 FFFFFF 7A6AB0", "3F5586 FFF7E8")
        {
            Build = Build.Slim,
            Eye = Eye.Almond,
            Hair = Hair.Long with { Colour = "6A5A86" },
            Tail = Tail.Whip,
            Wear = Clothes.Jabot,
            Tool = "quill",
        },
        new("Bonbon", Coat.Solid, "FBD3D6 F2A9B4 FFF4F4 8A6AC0", "E8608A FFF0C8")
        {
            Build = Build.Low with { Size = .9f },
            Eye = Eye.Doll,
            Tail = Tail.Plume,
            Fluff = .8f,
            Hat = Hats.Candy,
            Wear = Clothes.Puff,
            Tool = "lollipop",
        },
        new("Captain Tuna", Coat.Tuxedo, "6E7A8C 566274 F6F3EC 7FC0D0", "2F4A78 F8BD4A")
        {
            Build = Build.Broad,
            Tail = Tail.Stub,
            Hat = Hats.Captain,
            Specs = Glasses.Beard,
            Wear = Clothes.Uniform,
            Tool = "fish",
        },
        new("Mademoiselle Minuet", Coat.Points, "FBF3EC C9A6A0 FFFFFF 6FA9D8", "F6A9B8 FBD3DA")
        {
            Build = Build.Slim with { Leg = 1.4f },
            Eye = Eye.Doll,
            Hair = Hair.Bun with { Colour = "8A5A58" },
            Tail = Tail.Whip,
            Hat = Hats.Tiara,
            Wear = Clothes.Tutu,
        },
        new("Rusty", Coat.Tortie, "B8683C 5E3A34 F0C8A0 D9A441", "4F6A9A FFF7E8")
        {
            Build = Build.Elder,
            Ear = Ear.Curl,
            Eye = Eye.Old,
            Tail = Tail.Kink,
            Hat = Hats.Driver,
            Wear = Clothes.Dungaree,
            Tool = "lantern",
        },
        new("Drizzle", Coat.Split, "B4C6D8 8AA2BC F6FAFC 6FA9C9", "A9DDE0 FFFFFF")
        {
            Eye = Eye.Sleepy,
            Tail = Tail.Long,
            Hat = Hats.Shower,
            Wear = Clothes.Robe,
            Tool = "brush",
        },
        new("Saffron", Coat.Spots, "E3A45E 9A5F3A FFE9C8 6E9B57", "F08A2E B8476B")
        {
            Build = Build.Slim,
            Ear = Ear.Bat,
            Eye = Eye.Almond with { Lashes = true },
            Hair = Hair.Long with { Colour = "4B2F3A" },
            Tail = Tail.Long,
            Wear = Clothes.Shawl,
            Tool = "tea",
        },
        new("Moustache", Coat.Tuxedo, "5C5462 D9743A FFF7EC 8FB65A", "7A4A5E F2C14E")
        {
            Build = Build.Tall,
            Tail = Tail.Hook,
            Hat = Hats.Bowler,
            Specs = Glasses.Moustache,
            Wear = Clothes.Vest,
        },
        new("Compass", Coat.Tabby, "D9B07A A87A4E FFF3DA 5F9A8A", "7A8F5A C9553F")
        {
            Tail = Tail.Fox,
            Hat = Hats.Safari,
            Wear = Clothes.Ranger,
            Pack = Packs.Rucksack,
            Tool = "map",
            Boots = "8A5A44",
        },
        new("Ada", Coat.Solid, "5A6A92 445278 C9D3EA F2C14E", "5FB2B0 F2929A")
        {
            Build = Build.Plain with { Size = .94f },
            Hair = Hair.Buns with { Colour = "2F2A4A" },
            Tail = Tail.Long,
            Specs = Glasses.Square,
            Wear = Clothes.Lab,
            Tool = "notes",
        },
        new("Pistachio", Coat.Solid, "D2AE7C B98F5A FFF3DA 7A5A3A", "8FB65A FFF7E8")
        {
            Build = Build.Low,
            Ear = Ear.Soft,
            Tail = Tail.Bob,
            Hat = Hats.Acorn,
            Wear = Clothes.Sweater,
            Tool = "icecream",
        },
        new("Baron Bristle", Coat.Bare, "EBC2B0 C99A8C FBE3D8 9BC06A", "7A2F44 F4F0F8")
        {
            Build = Build.Slim,
            Ear = Ear.Bat,
            Eye = Eye.Grumpy,
            Tail = Tail.Whip,
            Specs = Glasses.Bristles,
            Wear = Clothes.Ermine,
            Pack = Packs.Cape,
        },
        new("Clementine", Coat.Calico, "FFEED6 F2913A FFFFFF 6E9B57", "F29A3A FFE9A8")
        {
            Build = Build.Pear,
            Tail = Tail.Long,
            Hat = Hats.Sun,
            Wear = Clothes.Dungaree,
            Tool = "can",
        },
        new("Jack", Coat.Solid, "4E4452 3C3440 9A8A9E F2A13C", "F28A3A 4A3046")
        {
            Build = Build.Kitten with { Size = .84f },
            Eye = Eye.Spark,
            Tail = Tail.Kink,
            Hat = Hats.Pumpkin,
            Wear = Clothes.Marine,
            Tool = "pail",
        },
        new("Boo", Coat.Solid, "8A829A 6C6480 C9C2D6 F2D46A", "FFFFFF D6CEE2")
        {
            Eye = Eye.Spark,
            Tail = Tail.Stub,
            Hat = Hats.Sheet,
            Wear = Clothes.Sheet,
        },
        new("Hex", Coat.Tortie, "5A4A72 8A5FA8 C9B6E0 A8E05A", "5E3F8A 8FD05A")
        {
            Eye = Eye.Sly,
            Tail = Tail.Hook,
            Hat = Hats.Witch,
            Wear = Clothes.Dress,
            Tool = "broom",
        },
        new("Tempo", Coat.Spots, "F2C87A 7A4E36 FFF6E0 5FAE86", "4F86D8 FFDF6E")
        {
            Build = Build.Slim with { Leg = 1.35f },
            Ear = Ear.Round,
            Tail = Tail.Whip,
            Hat = Hats.Sweatband,
            Wear = Clothes.Runner,
            Tool = "watch",
            Boots = "F27B4F",
        },
        new("Wisteria", Coat.Points, "F3ECF6 A98BC4 FFFFFF 8A6AC0", "B49AD8 F3D9EC")
        {
            Build = Build.Slim,
            Eye = Eye.Doll,
            Tail = Tail.Plume,
            Hat = Hats.Wisteria,
            Wear = Clothes.Kimono,
            Pack = Packs.Parasol,
        },
        new("Tinsel", Coat.Tabby, "F6EDE0 D8503F FFFFFF 5F9A5A", "D8433F 6FA85A")
        {
            Build = Build.Kitten with { Size = .82f },
            Eye = Eye.Spark,
            Tail = Tail.Long,
            Hat = Hats.Elf,
            Wear = Clothes.Tinsel,
            Tool = "candycane",
        },
        new("Icicle", Coat.Solid, "E6F2FA B9D6EC FFFFFF 4F9AD0", "9AC9E8 FFFFFF")
        {
            Ear = Ear.Curl,
            Eye = Eye.Almond,
            Tail = Tail.Fox,
            Fluff = .6f,
            Hat = Hats.Ice,
            Wear = Clothes.Parka,
            Tool = "wand",
        },
        new("Maestro Umber", Coat.Solid, "9A7A62 7A5C48 EADBC8 7FA8C8", "3F3A4C C9553F")
        {
            Build = Build.Tall,
            Eye = Eye.Old,
            Hair = Hair.Wild with { Colour = "F4F0EA" },
            Tail = Tail.Long,
            Wear = Clothes.Tails,
            Tool = "baton",
        },
        new("Pixel", Coat.Split, "6FBFA0 4F8F8A E6F8EC F2A9D0", "4A4470 8FE0A0")
        {
            Eye = Eye.Sleepy,
            Tail = Tail.Kink,
            Hair = Hair.Fringe with { Colour = "E86A9A" },
            Wear = Clothes.Pixels,
            Tool = "console",
        },
        new("Countess Marzipan", Coat.Solid, "F6E3CC E3C4A0 FFF8EE 8FB65A", "8FC0B0 FBD3DA")
        {
            Eye = Eye.Doll,
            Hair = Hair.Wig with { Colour = "FBF1F4" },
            Tail = Tail.Plume,
            Specs = Glasses.Spot,
            Wear = Clothes.Gown,
            Tool = "fan",
        },
        new("Lotus", Coat.Solid, "FBD9D6 E8A0A8 FFF4F0 6E9B57", "F2A0B0 F8BD4A")
        {
            Build = Build.Round,
            Ear = Ear.Fold,
            Eye = Eye.Sleepy,
            Tail = Tail.Bob,
            Hat = Hats.Lotus,
            Wear = Clothes.Shawl,
        },
        new("Comet", Coat.Spots, "3F4A86 F2D46A 9AB0E8 F8E08A", "5A6AC0 F2D46A")
        {
            Build = Build.Plain with { Leg = 1.15f },
            Tail = Tail.Fox,
            Hair = Hair.Flame with { Colour = "F8C84A" },
            Wear = Clothes.Space,
            Pack = Packs.Cape,
        },
        new("Pearl", Coat.Solid, "FBF6F2 E6DCE6 FFFFFF 5FB2C0", "7CCFC8 F6B8C8")
        {
            Build = Build.Plain with { Size = .96f },
            Eye = Eye.Doll,
            Hair = Hair.Long with { Colour = "F0A9B8" },
            Tail = Tail.Plume,
            Hat = Hats.Shell,
            Wear = Clothes.Scales,
        },
    ];
}
