/*
 * Builds the fixed list of salon staff in two steps, a shared base and then a personal variation.
 * Apron makes a look that already carries the common garment and its colour, and the with
 * expression after each call copies that look and sets what is particular to one stylist. The list
 * is created once, before its first use, and is shared by its readers. No row sets Wear again,
 * which is what keeps the whole staff in the same clothes.
 */
namespace Mewbay.Art;

/// <summary>Who cuts and curls, all in the salon's apron and each with a hairdo to show for it.</summary>
static class Stylists
{
    /// <summary>
    /// Joins the common first colour and the shirt into one string of two colours: the default
    /// shirt gives "EE8C9B FFF7E8", and Poppy's gives "EE8C9B FFDF8E". The space at the end of the
    /// literal keeps the two hex values apart, so it must stay. A change to the first colour or to
    /// Wear here reaches all the rows at once.
    /// </summary>
    static Look Apron(string name, Coat coat, string fur, string shirt = "FFF7E8") =>
        new(name, coat, fur, "EE8C9B " + shirt) { Wear = Clothes.Apron };

    /// <summary>
    /// Each row has either a Hair or a Hat, never both, so a new stylist needs one of them to have
    /// a hairdo to show. Hair presets are recoloured on a copy, as in Hair.Bun with { Colour =
    /// "E8A93A" }; Marigold and Midge can therefore share Hair.Bun in different colours. Paint and
    /// Nugget keep the preset's own colour. Rows have no key besides their position, so a row
    /// inserted in the middle moves the index of those after it, whereas one added at the end moves
    /// nothing.
    /// </summary>
    public static readonly Look[] All =
    [
        Apron("Fig", Coat.Solid, "7B6A86 5C4C68 DCCFE4 F2C14E") with
        {
            Eye = Eye.Almond,
            Hat = Hats.Beret,
        },
        Apron("Poppy", Coat.Patch, "FFF0E2 E8843A FFFFFF 6FA9C9", "FFDF8E") with
        {
            Hair = Hair.Fringe with { Colour = "D8433F" },
        },
        Apron("Monsieur Tress", Coat.Tuxedo, "4F4458 4F4458 FFF7EC 8FB65A") with
        {
            Build = Build.Slim,
            Hair = Hair.Quiff with { Colour = "2F2838" },
            Specs = Glasses.Moustache,
            Tool = "comb",
        },
        Apron("Blossom", Coat.Calico, "FFF4E2 F0A0A8 FFFFFF 7FB45C", "CFE9E2") with
        {
            Eye = Eye.Doll,
            Hair = Hair.Buns with { Colour = "E8839A" },
            Tail = Tail.Plume,
        },
        Apron("Razor", Coat.Tabby, "8C8A94 5E5C68 EDEDF2 E8604A", "4A4456") with
        {
            Ear = Ear.Curl,
            Eye = Eye.Sly,
            Hair = Hair.Mohawk with { Colour = "4FC0B0" },
            Tail = Tail.Kink,
        },
        Apron("Marigold", Coat.Points, "FBE9CC B87A4A FFF8EA 5FA8D8", "FFE2B0") with
        {
            Build = Build.Pear,
            Hair = Hair.Bun with { Colour = "E8A93A" },
            Specs = Glasses.Half,
        },
        Apron("Cirrus", Coat.Solid, "E6EAF4 C4CCE0 FFFFFF 7C8AC8", "D6DEF2") with
        {
            Build = Build.Round,
            Eye = Eye.Sleepy,
            Hair = Hair.Cloud with { Colour = "B9A6DC" },
            Tail = Tail.Puff,
        },
        Apron("Bramley", Coat.Blaze, "C98A5A 94603E FFF1DC 6E9B57", "CFE3B4") with
        {
            Build = Build.Broad,
            Ear = Ear.Small,
            Hat = Hats.Flat,
            Dye = "EE8C9B 8FB65A",
            Specs = Glasses.Beard,
            Tail = Tail.Stub,
        },
        Apron("Dot", Coat.Spots, "FBE6C4 A8764A FFF9EC 8A6AC0") with
        {
            Build = Build.Kitten with { Size = .84f },
            Eye = Eye.Spark,
            Hair = Hair.Pigtails with { Colour = "7A4E36" },
            Specs = Glasses.Round,
        },
        Apron("Ziggy", Coat.Split, "F6C9A0 D8603F FFF1DC 5FC0B8", "4F86C0") with
        {
            Hair = Hair.Flame with { Colour = "E8503F" },
            Tail = Tail.Whip,
        },
        Apron("Lavender", Coat.Solid, "D9CCE8 B9A6D0 FAF6FF 6A5AA8", "EFE6FA") with
        {
            Eye = Eye.Sleepy,
            Hair = Hair.Long with { Colour = "8A74B8" },
            Tail = Tail.Fox,
        },
        Apron("Paint", Coat.Tabby, "E8C79A 9A6A48 FFF8EA 4FA8B8") with
        {
            Hair = Hair.Quiff,
        },
        Apron("Sable Snip", Coat.Points, "E9DCCB 6B4A42 FFF5E6 5FB2D6") with
        {
            Build = Build.Slim,
            Ear = Ear.Big,
            Hair = Hair.Fringe with { Colour = "4A3330" },
            Eye = Eye.Almond,
        },
        Apron("Rosalind", Coat.Tortie, "A8543A 5E3A34 F6CFA8 8FB65A", "FBD3DA") with
        {
            Build = Build.Pear,
            Eye = Eye.Doll,
            Hat = Hats.Dahlia,
            Dye = "EE8C9B FBD3DA",
            Tail = Tail.Plume,
        },
        Apron("Nugget", Coat.Solid, "F2C46A D99A3A FFF3CC 6E9B57") with
        {
            Build = Build.Low with { Size = .92f },
            Ear = Ear.Soft,
            Hair = Hair.Tuft,
            Tail = Tail.Bob,
        },
        Apron("Master Obsidian", Coat.Solid, "4A4456 383244 9A90AC F2C14E", "F8BD4A") with
        {
            Build = Build.Slim with { Torso = 1.14f },
            Eye = Eye.Old,
            Hair = Hair.Wild with { Colour = "6A6278" },
        },
        Apron("Master Ivory", Coat.Solid, "F6F0E6 DED2C2 FFFFFF 5F8AB8", "F8BD4A") with
        {
            Build = Build.Slim with { Torso = 1.14f },
            Eye = Eye.Old,
            Hair = Hair.Wild with { Colour = "DCE0EC" },
        },
        Apron("Tangerine", Coat.Calico, "FFDDB4 D8603F FFF6E8 4FA8A0", "FFE2B0") with
        {
            Ear = Ear.Curl,
            Hair = Hair.Cloud with { Colour = "E8843A" },
            Tail = Tail.Kink,
        },
        Apron("Midge", Coat.Tuxedo, "6A7488 6A7488 F6F8FC E0B04A", "B9D6EC") with
        {
            Build = Build.Kitten with { Size = .86f },
            Eye = Eye.Grumpy,
            Hair = Hair.Bun with { Colour = "3F4656" },
        },
        Apron("Gala", Coat.Blaze, "EBD9E6 C9A8C4 FFFFFF D98A3A", "FFF0C8") with
        {
            Eye = Eye.Doll,
            Hair = Hair.Wig with { Colour = "F6C6D0" },
            Specs = Glasses.Spot,
            Tail = Tail.Plume,
        },
    ];
}
