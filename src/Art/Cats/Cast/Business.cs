/*
 * Describes those who run the resort, as looks under the names by which the rest of the art finds
 * them. Cast.Everybody takes each entry as a member of its own and then lets Costumes.Of derive
 * the themed outfits from it. A key therefore serves twice: as the name of the everyday look and
 * as the body that the costumes share, as in "business/pang" and "business/pang/store".
 */
namespace Mewbay.Art;

/// <summary>Who runs the resort.</summary>
static class Business
{
    /// <summary>
    /// The order matters as well as the keys. Cast.Everybody numbers the entries as it walks them,
    /// and Costumes.Of picks hat and clothes by that number and gives those from 6 on just the
    /// anniversary. Pang is 0, Wei 5, Harold 6 and Vin 7, so an entry put in before Harold moves
    /// outfits along and costs Wei most of his costumes if he becomes 6. Add new ones at the end.
    /// Writing a key twice doesn't throw: the later look replaces the earlier. A preset changed by
    /// `with` keeps its other values: Vin is Broad at Size 1, still with Shoulder 1.5.
    /// </summary>
    public static readonly Dictionary<string, Look> All = new()
    {
        ["business/pang"] = new("Pang", Coat.Tabby, "E79A5C C26D35 FFEAD0 79A857", "A63F57 FFF7E8")
        {
            Hat = Hats.Bell,
            Wear = Clothes.Vest,
        },
        ["business/luna"] = new("Luna", Coat.Blaze, "8A78B0 6A5A92 F6F0FA F8CF5A", "F27B4F FFF7E8")
        {
            Build = Build.Slim,
            Eye = Eye.Spark,
            Hair = Hair.Pigtails with { Colour = "4F4278" },
            Tail = Tail.Fox,
            Wear = Clothes.Runner,
            Tool = "megaphone",
        },
        ["business/meshi"] = new("Meshi", Coat.Calico, "FFF4E2 EE9C55 FFFFFF 5FA8B8", "5F9A6A FFF7E8")
        {
            Eye = Eye.Spark,
            Hair = Hair.Bun with { Colour = "8A4F38" },
            Tail = Tail.Hook,
            Hat = Hats.Headband,
            Wear = Clothes.Apron,
            Tool = "tray",
        },
        ["business/mei"] = new("Mei", Coat.Blaze, "9AA3A8 737E86 EEF1F0 E2B04A", "4F7FA6 FFF7E8")
        {
            Eye = Eye.Sleepy,
            Hat = Hats.Bandana,
            Wear = Clothes.Dungaree,
            Tool = "broom",
        },
        ["business/aily"] = new("Aily", Coat.Points, "FBEADB B07A6A FFF8F0 8A6AC0", "8F7AD0 FFDF8E")
        {
            Build = Build.Slim,
            Eye = Eye.Doll,
            Hair = Hair.Wig with { Colour = "F2B0A0" },
            Tail = Tail.Plume,
            Specs = Glasses.Half,
            Wear = Clothes.Smock,
            Tool = "tape",
        },
        ["business/wei"] = new("Wei", Coat.Spots, "F2C48A A8683E FFF3DC 4FA8C8", "E8503F FFFFFF")
        {
            Build = Build.Plain with { Shoulder = 1.15f, Leg = 1.15f },
            Ear = Ear.Big,
            Hair = Hair.Tuft,
            Tail = Tail.Whip,
            Hat = Hats.Visor,
            Wear = Clothes.Guard,
        },
        ["business/harold"] = new("Harold", Coat.Solid, "B4A48C 94846C F4EDE0 6E8AA0", "7A8F5A F3DFB8")
        {
            Build = Build.Elder with { Belly = 1.2f, Hip = 1.1f },
            Eye = Eye.Old,
            Fluff = .5f,
            Tail = Tail.Long,
            Hat = Hats.Angler,
            Specs = Glasses.Moustache,
            Wear = Clothes.Fisher,
            Tool = "rod",
        },
        ["business/vin"] = new("Vin", Coat.Tuxedo, "5A6A80 5A6A80 F6F3EC 8FCB7A", "2F6A8A FFF7E8")
        {
            Build = Build.Broad with { Size = 1 },
            Ear = Ear.Curl,
            Tail = Tail.Kink,
            Hat = Hats.Beanie,
            Wear = Clothes.Marine,
            Tool = "rope",
        },
    };
}
