/*
 * Gives the everyday looks of the guests with the lowest numbers. Cast puts this array in front of
 * Travellers.All and numbers the two as one list, so the places here decide the names of the looks
 * in both. From each row it also derives swimwear, and costumes where Costumes.Guests has an entry
 * under the guest's name. A row is thus the source of several looks, and a change to its fur,
 * build or face shows in all of them.
 */
namespace Mewbay.Art;

/// <summary>The first half of the guest book: who lives around the bay.</summary>
static class Neighbours
{
    /// <summary>
    /// Thirty rows, from Apricot as "guest/00" to Mango as "guest/29", so the travellers start at
    /// 30. A row added or removed here renames all that follow, and since Swimwear.Of gets the same
    /// number, it changes their suits too. The name is also a key: rename Rico and his two costumes
    /// are gone without an error. Presets changed by `with` are copies, so Miso's Eye.Old without
    /// Bushy leaves Grandpa Oak's as it is. Sardine takes Slim with a narrower Belly and Hip but
    /// keeps its Leg of 1.15, so the hip still lies at 33 * 1.15 = 37.95.
    /// </summary>
    public static readonly Look[] All =
    [
        new("Apricot", Coat.Tabby, "F4A55E D9743A FFEBD0 7FB45C", "3FA9A1 FFF7E8")
        {
            // What stands here carries over unless a derived look replaces it. The swimwear looks
            // clear Tool, Pack and Boots and change Wear, so the curl stays and the scarf goes.
            // The costumes start from the full row instead, so they keep tool and pack unless they
            // clear them: both of Mango's set Pack to null to be rid of the surfboard, while Big
            // Bjorn's leave him his logs.
            Hair = Hair.Curl,
            Wear = Clothes.Scarf,
        },
        new("Inkwell", Coat.Tuxedo, "54475E 54475E FFF7EC F2C14E", "C94F37 FFF7E8")
        {
            Build = Build.Slim,
            Hat = Hats.Top,
            Specs = Glasses.Monocle,
            Wear = Clothes.BowTie,
        },
        new("Biscotti", Coat.Calico, "FFF4E2 EE9C55 FFFFFF 6FA9C9", "7FC0B4 FFF7E8")
        {
            Eye = Eye.Spark,
            Hat = Hats.Flower,
            Wear = Clothes.Dress,
        },
        new("Professor Sable", Coat.Points, "F3E2CC 7A5548 FFF5E6 5FB2D6", "7D6A9E FFF7E8")
        {
            Build = Build.Slim,
            Ear = Ear.Big,
            Eye = Eye.Almond,
            Specs = Glasses.Round,
            Wear = Clothes.Sweater,
            Tool = "book",
        },
        new("Madame Plume", Coat.Solid, "C9C3D2 A49BB4 F4F0F8 F0A43C", "B8476B FFF3DC")
        {
            Build = Build.Round,
            Ear = Ear.Small,
            Eye = Eye.Grumpy,
            Tail = Tail.Plume,
            Fluff = 1.2f,
            Hat = Hats.Plume,
            Wear = Clothes.Pearls,
        },
        new("Pip", Coat.Tabby, "FFDFA6 F2B35E FFF8E8 6DB0A0", "5E8FC7 FFDF8E")
        {
            Build = Build.Kitten,
            Eye = Eye.Spark,
            Tail = Tail.Bob,
            Hat = Hats.Propeller,
            Tool = "duck",
        },
        new("Grandpa Oak", Coat.Tabby, "A98467 7E5B47 FBF1E2 B9A14E", "5F8A63 F8BD4A")
        {
            Build = Build.Elder,
            Eye = Eye.Old,
            Fluff = .55f,
            Hat = Hats.Flat,
            Wear = Clothes.Cardigan,
            Tool = "cane",
        },
        new("Midnight", Coat.Solid, "4A3F57 3A3046 8D7FA3 FFD45E", "F27B4F FFF7E8")
        {
            Tail = Tail.Hook,
            Hat = Hats.Straw,
            Tool = "towel",
        },
        new("Static", Coat.Solid, "8FA3B8 70869E DCE6EE 8BCB7A", "F2C14E F2929A")
        {
            Build = Build.Plain with { Belly = 1.16f, Hip = 1.08f, Leg = .85f },
            Eye = Eye.Sleepy,
            Hat = Hats.Phones,
            Wear = Clothes.Hoodie,
        },
        new("Marbella", Coat.Tortie, "6B4B48 E59A56 F3C795 A7C957", "C4526A FFF7E8")
        {
            Hat = Hats.Beret,
            Wear = Clothes.Smock,
            Tool = "palette",
        },
        new("Rico", Coat.Spots, "EBB36C 8A5636 FFEFD6 5FAE86", "E8606A FFF7E8")
        {
            Build = Build.Slim,
            Hair = Hair.Quiff with { Colour = "6B4334" },
            Tail = Tail.Whip,
            Specs = Glasses.Shades,
            Wear = Clothes.Aloha,
            Tool = "drink",
        },
        new("Snowpea", Coat.Solid, "F7EFE6 E8D6C6 FFFFFF 7CC0E8", "8CBF63 D8EBB0")
        {
            Build = Build.Low,
            Ear = Ear.Fold,
            Tail = Tail.Bob,
            Hat = Hats.Sprout,
            Wear = Clothes.Scarf,
        },
        new("Big Bjorn", Coat.Blaze, "B58B66 6F4C3B F5E3CB D9A441", "C9553F F3DFB8")
        {
            Build = Build.Broad,
            Ear = Ear.Lynx,
            Tail = Tail.Plume,
            Fluff = 1.1f,
            Wear = Clothes.Lumber,
            Pack = Packs.Logs,
        },
        new("Domino", Coat.Split, "F2E7DA 6A5870 FFFFFF 62B5C9", "45689C FFF7E8")
        {
            Tail = Tail.Kink,
            Hat = Hats.Sailor,
            Wear = Clothes.Sailor,
            Tool = "boat",
        },
        new("Dahlia", Coat.Patch, "FFEFE0 D98A5A FFFFFF 8FB65A", "C24B72 FBC4BE")
        {
            Eye = Eye.Doll,
            Tail = Tail.Plume,
            Hat = Hats.Dahlia,
            Wear = Clothes.Gown,
        },
        new("Pepper", Coat.Solid, "6C6470 544C58 C9C0CC 9BD06A", "3F3A4C F2C14E")
        {
            Build = Build.Slim,
            Ear = Ear.Curl,
            Eye = Eye.Sly,
            Tail = Tail.Kink,
            Hair = Hair.Mohawk with { Colour = "E8503F" },
            Wear = Clothes.Punk,
        },
        new("Miso", Coat.Tabby, "EBD3B0 B98A62 FFF6E6 8A6A3C", "C9553F FFF7E8")
        {
            Build = Build.Round,
            Ear = Ear.Soft,
            Eye = Eye.Old with { Bushy = false },
            Tail = Tail.Bob,
            Hat = Hats.Headband,
            Wear = Clothes.Apron,
            Tool = "bowl",
        },
        new("Old Anchor", Coat.Solid, "8C8790 6E6A74 E9E4E6 6FA9C9", "3E5C8A FFF7E8")
        {
            Build = Build.Broad,
            Ear = Ear.Small,
            Tail = Tail.Stub,
            Fluff = .6f,
            Hat = Hats.Beanie,
            Specs = Glasses.Patch,
            Wear = Clothes.Marine,
        },
        new("Duchess Fern", Coat.Solid, "EFE0C4 D4BC94 FFF9EC 6E9B57", "4F8553 F3E3B0")
        {
            Build = Build.Pear,
            Eye = Eye.Almond,
            Tail = Tail.Plume,
            Fluff = 1,
            Hat = Hats.Fern,
            Wear = Clothes.Dress,
            Tool = "basket",
        },
        new("Waffles", Coat.Blaze, "D9935A A9683A FFF1DC 8A5A3A", "F2C878 FFF7E8")
        {
            Build = Build.Round,
            Ear = Ear.Round,
            Tail = Tail.Stub,
            Hat = Hats.Chef,
            Wear = Clothes.Waffle,
            Tool = "waffle",
        },
        new("Tinker", Coat.Tabby, "B9A68E 84705C F6ECDC 5FB2B0", "5E7F9E F2C14E")
        {
            Build = Build.Slim,
            Ear = Ear.Big,
            Hair = Hair.Tuft,
            Hat = Hats.Goggles,
            Wear = Clothes.Dungaree,
            Tool = "wrench",
        },
        new("Sardine", Coat.Tabby, "C3CCD6 8898AA F7FAFC E0B04A", "6FA0C4 FFF7E8")
        {
            Build = Build.Slim with { Belly = .7f, Hip = .66f, Size = .94f },
            Eye = Eye.Round,
            Tail = Tail.Whip,
            Hat = Hats.Fish,
            Wear = Clothes.Marine,
        },
        new("Nimbus", Coat.Solid, "EAF3FA BCD2E6 FFFFFF 7C9CC8", "7FA8D8 FFFFFF")
        {
            Build = Build.Round,
            Eye = Eye.Sleepy,
            Tail = Tail.Puff,
            Fluff = .9f,
            Hair = Hair.Cloud,
            Hat = Hats.Cloudlet,
        },
        new("Paprika", Coat.Tortie, "D9653A 8A3F34 FFD9B0 F2C14E", "D8433F FFDF8E")
        {
            Build = Build.Slim,
            Eye = Eye.Almond with { Lashes = true },
            Tail = Tail.Whip,
            Hair = Hair.Bun with { Colour = "4B2F3A" },
            Wear = Clothes.Flamenco,
            Tool = "fan",
        },
        new("Velvet", Coat.Solid, "7A5A78 5E4460 C9A6C4 8FE0C8", "A83250 E9C46A")
        {
            Build = Build.Slim,
            Ear = Ear.Bat,
            Eye = Eye.Sly,
            Tail = Tail.Hook,
            Wear = Clothes.Robe,
        },
        new("Sir Bramble", Coat.Blaze, "B09A7E 8A745C F6ECDC 7FA05A", "5B7A4E 7A3F66")
        {
            Build = Build.Tall,
            Eye = Eye.Almond,
            Tail = Tail.Fox,
            Fluff = .7f,
            Hat = Hats.Wreath,
            Wear = Clothes.Tweed,
            Tool = "cane",
        },
        new("Do", Coat.Solid, "9AA0A8 7C828C ECEEF0 D9A441", "D8503F FFF7E8")
        {
            Build = Build.Broad,
            Ear = Ear.Small,
            Tail = Tail.Stub,
            Hat = Hats.Boater,
            Specs = Glasses.Moustache,
            Wear = Clothes.Barber,
        },
        new("Re", Coat.Points, "F6E7CE 9A6A4E FFF8EA 6FA9C9", "E8A93A FFF7E8")
        {
            Build = Build.Slim,
            Eye = Eye.Spark,
            Tail = Tail.Long,
            Hat = Hats.Boater,
            Wear = Clothes.Barber,
        },
        new("Mi", Coat.Calico, "FFF4E2 EE9C55 FFFFFF 7FB45C", "4F86C0 FFF7E8")
        {
            Build = Build.Kitten,
            Eye = Eye.Spark,
            Tail = Tail.Bob,
            Hat = Hats.Boater,
            Wear = Clothes.Barber,
        },
        new("Mango", Coat.Blaze, "F6B64A E8843A FFF3CC 4FA8B8", "2F9AA8 FFDF6E")
        {
            Build = Build.Plain with { Shoulder = 1.2f },
            Hair = Hair.Tuft,
            Tail = Tail.Hook,
            Hat = Hats.Goggles,
            Wear = Swimwear.Of(0),
            Pack = Packs.Surfboard,
        },
    ];
}
