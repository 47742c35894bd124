/*
 * Lists the massage staff as looks built in two steps. Paws or Feet first makes a complete look in
 * the tunic of its group, and a `with` on the row then replaces what is personal, such as build,
 * hair or tail. Cast numbers the finished array, so a row's place becomes its name: Tofu is
 * "massage/00" and the first of the treading group, Bongo, is "massage/10".
 */
namespace Mewbay.Art;

/// <summary>Who gives massages, all in the house tunic. The first ten work with their paws, the others tread.</summary>
static class Masseurs
{
    /// <summary>
    /// The first dye is fixed for the group and the sash is the second; the space inside the
    /// literal parts the two, so it must stay. Juniper's sash gives "3FA9A1 CFE3B4". Hat is just a
    /// start that a row may replace, as Juniper does with a flower.
    /// </summary>
    static Look Paws(string name, Coat coat, string fur, string sash = "FFF7E8") =>
        new(name, coat, fur, "3FA9A1 " + sash) { Wear = Clothes.Wrap, Hat = Hats.TowelTwist };

    /// <summary>
    /// Differs from Paws in the first dye and in the hat, which is what tells the two groups apart
    /// in the same clothes.
    /// </summary>
    static Look Feet(string name, Coat coat, string fur, string sash = "FFF7E8") =>
        new(name, coat, fur, "F2825A " + sash) { Wear = Clothes.Wrap, Hat = Hats.Headband };

    /// <summary>
    /// Ten rows of Paws come before ten of Feet. Keep that split when adding, since a row put in
    /// early renames all that follow and pushes the last of the first ten into the second half.
    /// `with` works on a copy and replaces whole values: Basil sets Dye, so he has to repeat the
    /// 3FA9A1 of the tunic to keep it. The same goes for nested presets: Pippin takes Kitten with
    /// Size .84 instead of .74 and keeps its Head of 1.18, and the shared Kitten is left as it was.
    /// </summary>
    public static readonly Look[] All =
    [
        Paws("Tofu", Coat.Patch, "FFF0DA E0A36A FFFFFF 6FAF8B"),
        Paws("Juniper", Coat.Tabby, "9FA69A 6F786C F2F4EC 8FB65A", "CFE3B4") with
        {
            Build = Build.Slim,
            Hat = Hats.Flower,
            Tail = Tail.Hook,
        },
        Paws("Pebble", Coat.Solid, "8E98A8 727C8E DFE5EC F2C14E") with
        {
            Build = Build.Round,
            Ear = Ear.Soft,
            Eye = Eye.Sleepy,
            Tail = Tail.Bob,
        },
        Paws("Cinnamon", Coat.Points, "F6E3C8 A8643E FFF6E6 6FA9C9") with
        {
            Eye = Eye.Almond,
            Hair = Hair.Bun with { Colour = "7A4632" },
            Hat = Hats.Ribbon,
        },
        Paws("Barnaby", Coat.Blaze, "A87B58 7C5640 FBEBD6 8A6A3C") with
        {
            Build = Build.Broad,
            Ear = Ear.Small,
            Tail = Tail.Stub,
            Fluff = .6f,
        },
        Paws("Mochi", Coat.Solid, "FFF6EC F0DDC8 FFFFFF 8A6AC0", "F6B8C8") with
        {
            Build = Build.Low,
            Ear = Ear.Fold,
            Eye = Eye.Sleepy,
            Tail = Tail.Puff,
        },
        Paws("Basil", Coat.Tuxedo, "4F5A52 4F5A52 FBF7EC A8C95A") with
        {
            Specs = Glasses.Round,
            Hat = Hats.Sprout,
            Dye = "3FA9A1 8CBF63",
            Tail = Tail.Kink,
            Tool = "bottle",
        },
        Paws("Clover", Coat.Calico, "FFF4E2 EE9C55 FFFFFF 7FB45C", "CFE3B4") with
        {
            Build = Build.Low,
            Eye = Eye.Spark,
            Hair = Hair.Pigtails with { Colour = "7A4E36" },
            Hat = Hats.Sprout,
            Dye = "3FA9A1 8CBF63",
        },
        Paws("Old Willow", Coat.Solid, "B9B4BC 98929E F4F0F4 8A9A5C", "E9C46A") with
        {
            Build = Build.Elder,
            Eye = Eye.Old,
            Specs = Glasses.Beard,
            Fluff = .5f,
        },
        Paws("Ginger", Coat.Tabby, "F08A4A C85A30 FFE2C2 5FAE86") with
        {
            Build = Build.Slim with { Size = .94f },
            Ear = Ear.Big,
            Hair = Hair.Tuft,
            Hat = Hats.Sweatband,
        },
        Feet("Bongo", Coat.Spots, "E3B070 7A4E36 FFF0D6 F2C14E", "FFDF6E") with
        {
            Hair = Hair.Mohawk with { Colour = "4A2F3C" },
            Tail = Tail.Whip,
        },
        Feet("Pinto", Coat.Tabby, "E8C79A 9A6A48 FFF8EA 4FA8B8") with
        {
            Hair = Hair.Quiff,
        },
        Feet("Dumpling", Coat.Solid, "F3DFC6 DDBE9A FFFBF2 7A5A3A") with
        {
            Build = Build.Round with { Size = .96f },
            Ear = Ear.Round,
            Tail = Tail.Puff,
        },
        Feet("Zephyr", Coat.Points, "EAF0F6 7F94B4 FFFFFF 5F8AD0") with
        {
            Build = Build.Slim,
            Eye = Eye.Almond,
            Ear = Ear.Bat,
            Tail = Tail.Whip,
        },
        Feet("Soot", Coat.Solid, "4A4252 393142 8F839C 9BD06A") with
        {
            Eye = Eye.Sly,
            Hat = Hats.Bandana,
            Tail = Tail.Hook,
        },
        Feet("Marmalade", Coat.Patch, "F2A95C C8602E FFF0DC 7FB45C") with
        {
            Eye = Eye.Doll,
            Hair = Hair.Pigtails with { Colour = "C8602E" },
            Tail = Tail.Plume,
        },
        Feet("Granite", Coat.Tortie, "7C7480 56505E C9C2CC E0B04A") with
        {
            Build = Build.Broad,
            Ear = Ear.Lynx,
            Eye = Eye.Grumpy,
            Tail = Tail.Stub,
        },
        Feet("Pippin", Coat.Split, "FFF2E2 F0A050 FFFFFF 8A6AC0") with
        {
            Build = Build.Kitten with { Size = .84f },
            Eye = Eye.Spark,
            Tail = Tail.Bob,
        },
        Feet("Lady Moss", Coat.Blaze, "8FA07A 6A7A58 F4F6E6 D9A441", "DCEBC0") with
        {
            Hair = Hair.Long with { Colour = "4F6A4A" },
            Eye = Eye.Almond,
            Hat = Hats.Flower,
            Tail = Tail.Fox,
        },
        Feet("Coco", Coat.Tuxedo, "6B4B3C 6B4B3C FFF1DC 5FC0B8") with
        {
            Hair = Hair.Cloud with { Colour = "3F2A28" },
            Tail = Tail.Long,
        },
    ];
}
