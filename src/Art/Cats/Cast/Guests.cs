/*
 * Lists guest looks as data, one row for each, with a name, a line of text, a coat and two strings
 * of colours, followed by an initializer for whatever departs from the plain cat. Shapes, eyes,
 * hats and clothes come from shared presets such as Build and Clothes, so a change to a preset
 * reaches every row that names it.
 */
namespace Mewbay.Art;

/// The ordinary guests in the order of the guest book.
static class Guests
{
    /// <summary>
    /// Text, coat and colours go by position. The text is empty for all but Apricot, yet the place
    /// must be filled, or the strings after it no longer fit. The first colour string holds four
    /// values and the second two, parted by single spaces. Build decides the proportions: Midnight
    /// is Tall, so the hip lies at 33 * 1.45 = 47.85 and the neck at 47.85 + 93 * 1.28 = 166.89,
    /// while Snowpea is Low with 16.5 and 96.48. The plain build has 33 and 126. Size isn't part of
    /// these heights.
    /// </summary>
    public static readonly Look[] All =
    [
        new(
            "Apricot",
            "First at the door every morning, in the scarf that her aunt knitted.",
            Coat.Tabby,
            "F4A55E D9743A FFEBD0 7FB45C",
            "3FA9A1 FFF7E8"
        )
        {
            // Just hair and clothes are named, so build, eyes, ears and tail stay at the defaults
            // of Look.
            Hair = Hair.Curl,
            Wear = Clothes.Scarf,
        },
        new("Inkwell", "", Coat.Tuxedo, "54475E 54475E FFF7EC F2C14E", "C94F37 FFF7E8")
        {
            Wear = Clothes.BowTie,
            Hair = Hair.Tuft,
            Build = Build.Slim,
        },
        new("Biscotti", "", Coat.Calico, "FFF4E2 EE9C55 FFFFFF 6FA9C9", "7FC0B4 FFF7E8") { Wear = Clothes.Dress, Eye = Eye.Spark },
        new("Professor Sable", "", Coat.Points, "F3E2CC 7A5548 FFF5E6 5FB2D6", "7D6A9E FFF7E8")
        {
            Wear = Clothes.Sweater,
            Eye = Eye.Almond,
            Ear = Ear.Big,
            Specs = Glasses.Round,
        },
        new("Madame Plume", "", Coat.Solid, "C9C3D2 A49BB4 F4F0F8 F0A43C", "FFF3DC FFF7E8")
        {
            Wear = Clothes.Pearls,
            Fluff = 1.2f,
            Eye = Eye.Grumpy,
            Tail = Tail.Plume,
            Build = Build.Round,
            Ear = Ear.Small,
            Hair = Hair.Tuft,
        },
        new("Pip", "", Coat.Tabby, "FFDFA6 F2B35E FFF8E8 6DB0A0", "5E8FC7 FFDF8E")
        {
            Build = Build.Kitten,
            Eye = Eye.Spark,
            Tail = Tail.Bob,
            Tool = "duck",
            Hat = Hats.Propeller,
        },
        new("Grandpa Oak", "", Coat.Tabby, "A98467 7E5B47 FBF1E2 B9A14E", "5F8A63 F8BD4A")
        {
            Build = Build.Elder,
            Eye = Eye.Old,
            Wear = Clothes.Cardigan,
            Fluff = .55f,
        },
        new("Midnight", "", Coat.Solid, "4A3F57 3A3046 8D7FA3 FFD45E", "F27B4F FFF7E8")
        {
            Tail = Tail.Hook,
            Build = Build.Tall,
            Hat = Hats.Straw,
        },
        new("Static", "", Coat.Solid, "8FA3B8 70869E DCE6EE 8BCB7A", "F2C14E F2929A")
        {
            Wear = Clothes.Hoodie,
            Hat = Hats.Phones,
            Eye = Eye.Sleepy,
        },
        new("Marbella", "", Coat.Tortie, "6B4B48 E59A56 F3C795 A7C957", "C4526A FFF7E8") { Wear = Clothes.Smock, Hat = Hats.Beret },
        new("Rico", "", Coat.Spots, "EBB36C 8A5636 FFEFD6 5FAE86", "E8606A FFF7E8") { Wear = Clothes.Aloha },
        new("Snowpea", "", Coat.Solid, "F7EFE6 E8D6C6 FFFFFF 7CC0E8", "8CBF63 D8EBB0")
        {
            Wear = Clothes.Scarf,
            Ear = Ear.Fold,
            Hat = Hats.Sprout,
            Build = Build.Low,
            Tail = Tail.Bob,
        },
        new("Big Bjorn", "", Coat.Blaze, "B58B66 6F4C3B F5E3CB D9A441", "C9553F F3DFB8")
        {
            Wear = Clothes.Lumber,
            Pack = Packs.Rucksack,
            Ear = Ear.Lynx,
            Build = Build.Broad,
            Fluff = 1.1f,
            Tail = Tail.Plume,
        },
        new("Domino", "", Coat.Split, "F2E7DA 6A5870 FFFFFF 62B5C9", "45689C FFF7E8")
        {
            Wear = Clothes.Sailor,
            Hat = Hats.Sailor,
            Build = Build.Pear,
        },
    ];
}
