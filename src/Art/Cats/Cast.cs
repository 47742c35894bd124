/*
 * Holds ready-made looks as plain data: a list of guests, a list of staff, and one rabbit that
 * stands apart from both. Each look starts with a name, four colours and a coat given by position,
 * and an initializer then adds what sets the character apart. Colours are written as hex strings
 * and go through the helper H, or come from the shared palette Pal. The fields are filled once by
 * the static initializer, and after that callers just read them.
 */
using SkiaSharp;

namespace Mewbay.Art;

/// <summary>The cast: one row per character. Adding a guest costs one row.</summary>
static class Cast
{
    /// <summary>
    /// Shortens the rows below. It runs during static initialization, so if Pal.Hex throws on a
    /// malformed string, the whole class fails to load and not just the one row.
    /// </summary>
    static SKColor H(string s) => Pal.Hex(s);

    /// <summary>
    /// The four colours go by position and share one type, so swapping two of them compiles and
    /// quietly gives another cat. Two may be equal: Inkwell passes 54475E twice. Tool is a plain
    /// string, such as "book" or "duck", so the compiler doesn't catch a misspelt one, while Hat,
    /// Wear, Eye and Tail are checked names. The numbers are factors or offsets that a row gives
    /// where it leaves the ordinary shape, such as Size .74 for Pip and 1.08 for Big Bjorn. The
    /// field is readonly, but that guards the array and not its elements, so treat the rows as
    /// fixed.
    /// </summary>
    public static readonly CatLook[] Guests =
    [
        new("Apricot", H("#F4A55E"), H("#D9743A"), H("#FFEBD0"), H("#7FB45C"), Coat.Tabby)
        {
            // The initializer runs after the constructor, so what is named here replaces the
            // default of CatLook, and what is left out keeps it. Apricot names no Hat, Tool or Eye
            // and therefore gets the defaults for them.
            Wear = Wear.Scarf,
            A = Pal.Lagoon,
            B = Pal.Cream,
            Lock = 1,
            Wave = 78,
            Tilt = -4,
        },
        new("Inkwell", H("#54475E"), H("#54475E"), H("#FFF7EC"), H("#F2C14E"), Coat.Tuxedo)
        {
            Wear = Wear.BowTie,
            A = Pal.Ember,
            Specs = Eyewear.Monocle,
            HeadW = .98f,
            Lock = 2,
        },
        new("Biscotti", H("#FFF4E2"), H("#EE9C55"), H("#FFFFFF"), H("#6FA9C9"), Coat.Calico)
        {
            Hat = Hat.Flower,
            Wear = Wear.Dress,
            A = H("#7FC0B4"),
            B = Pal.Cream,
            Eye = Eye.Spark,
            HeadW = 1.02f,
        },
        new("Professor Sable", H("#F3E2CC"), H("#7A5548"), H("#FFF5E6"), H("#5FB2D6"), Coat.Points)
        {
            Specs = Eyewear.Glasses,
            Wear = Wear.Turtle,
            A = H("#7D6A9E"),
            Tool = "book",
            Eye = Eye.Almond,
            HeadW = .94f,
            Body = .92f,
        },
        new("Madame Plume", H("#C9C3D2"), H("#A49BB4"), H("#F4F0F8"), H("#F0A43C"), Coat.Solid)
        {
            Wear = Wear.Pearls,
            A = H("#FFF3DC"),
            Fluff = 1.2f,
            Eye = Eye.Grumpy,
            Tail = Tail.Plume,
            HeadW = 1.04f,
            HeadH = .97f,
            Body = 1.12f,
            EarS = .78f,
            Lock = 2,
        },
        new("Pip", H("#FFDFA6"), H("#F2B35E"), H("#FFF8E8"), H("#6DB0A0"), Coat.Tabby)
        {
            Hat = Hat.Propeller,
            A = H("#5E8FC7"),
            B = Pal.Butter,
            Tool = "duck",
            Size = .74f,
            HeadScale = 1.16f,
            Eye = Eye.Spark,
            Body = .86f,
            Tail = Tail.Bob,
        },
        new("Grandpa Oak", H("#A98467"), H("#7E5B47"), H("#FBF1E2"), H("#B9A14E"), Coat.Tabby)
        {
            Eye = Eye.Old,
            Wear = Wear.Cardigan,
            A = H("#5F8A63"),
            B = Pal.Honey,
            Cane = true,
            Size = .92f,
            Fluff = .55f,
            HeadW = 1.03f,
        },
        new("Midnight", H("#4A3F57"), H("#3A3046"), H("#8D7FA3"), H("#FFD45E"), Coat.Solid)
        {
            Hat = Hat.Straw,
            A = Pal.Persimmon,
            Eye = Eye.Round,
            Tool = "towel",
            Tail = Tail.Hook,
            Body = .94f,
        },
        new("Static", H("#8FA3B8"), H("#70869E"), H("#DCE6EE"), H("#8BCB7A"), Coat.Solid)
        {
            Hat = Hat.Phones,
            A = H("#F2C14E"),
            B = H("#F2929A"),
            Wear = Wear.Hoodie,
            Eye = Eye.Sleepy,
        },
        new("Marbella", H("#6B4B48"), H("#E59A56"), H("#F3C795"), H("#A7C957"), Coat.Tortie)
        {
            Hat = Hat.Beret,
            A = H("#C4526A"),
            B = Pal.Cream,
            Wear = Wear.Smock,
            HeadW = 1.0f,
            Eye = Eye.Round,
        },
        new("Rico", H("#EBB36C"), H("#8A5636"), H("#FFEFD6"), H("#5FAE86"), Coat.Spots)
        {
            Specs = Eyewear.Shades,
            Wear = Wear.Aloha,
            A = H("#E8606A"),
            B = Pal.Cream,
            Tool = "drink",
            HeadW = .95f,
        },
        new("Snowpea", H("#F7EFE6"), H("#E8D6C6"), H("#FFFFFF"), H("#7CC0E8"), Coat.Solid)
        {
            Hat = Hat.Sprout,
            Wear = Wear.Scarf,
            A = H("#8CBF63"),
            B = H("#D8EBB0"),
            Ear = Ear.Fold,
            HeadW = 1.06f,
            Body = 1.08f,
            Tail = Tail.Bob,
            Tilt = 4,
        },
        new("Big Bjorn", H("#B58B66"), H("#6F4C3B"), H("#F5E3CB"), H("#D9A441"), Coat.Blaze)
        {
            Ear = Ear.Lynx,
            Fluff = 1.1f,
            Wear = Wear.Lumber,
            A = H("#C9553F"),
            Lock = 2,
            B = H("#F3DFB8"),
            Size = 1.08f,
            Body = 1.14f,
            Tail = Tail.Plume,
        },
        new("Domino", H("#F2E7DA"), H("#6A5870"), H("#FFFFFF"), H("#62B5C9"), Coat.Split)
        {
            Wear = Wear.Collar,
            A = H("#45689C"),
            B = Pal.Cream,
            Hat = Hat.Sailor,
            HeadW = .98f,
        },
    ];
    /// <summary>
    /// The same row form as for the guests, but every row here names clothes, a hat and a tool,
    /// because these are what show the job: the porter has a vest, a bell hat and a tray, the
    /// keeper dungarees, a bandana and a broom. A new row that leaves one out falls back to the
    /// default of CatLook for it.
    /// </summary>
    public static readonly CatLook[] Staff =
    [
        new("Masseur Tofu", H("#FFF0DA"), H("#E0A36A"), H("#FFFFFF"), H("#6FAF8B"), Coat.Patch)
        {
            // The wrap, the twisted towel and the bottle belong together as the outfit of the
            // masseur, so change them as a set.
            Wear = Wear.Wrap,
            A = Pal.Lagoon,
            B = Pal.Cream,
            Hat = Hat.TowelTwist,
            Tool = "bottle",
        },
        new("Stylist Fig", H("#7B6A86"), H("#5C4C68"), H("#DCCFE4"), H("#F2C14E"), Coat.Solid)
        {
            Wear = Wear.Apron,
            A = H("#EE8C9B"),
            B = Pal.Cream,
            Hat = Hat.Beret,
            Tool = "comb",
            Eye = Eye.Almond,
        },
        new("Porter Clove", H("#E79A5C"), H("#C26D35"), H("#FFEAD0"), H("#79A857"), Coat.Tabby)
        {
            Wear = Wear.Vest,
            A = H("#A63F57"),
            B = Pal.Cream,
            Hat = Hat.Bell,
            Tool = "tray",
        },
        new("Keeper Moss", H("#9AA3A8"), H("#737E86"), H("#EEF1F0"), H("#E2B04A"), Coat.Blaze)
        {
            Wear = Wear.Dungaree,
            A = H("#4F7FA6"),
            B = Pal.Cream,
            Hat = Hat.Bandana,
            Tool = "broom",
            Eye = Eye.Sleepy,
        },
    ];
    /// <summary>
    /// Kind is set here and in none of the rows above, which makes this the one look that isn't
    /// left at the default species. It stands outside both arrays, so code that walks Guests or
    /// Staff doesn't meet it and has to name it.
    /// </summary>
    public static readonly CatLook Rabbit = new("Orbit", H("#F3EEF8"), H("#D9CDE8"), H("#FFFFFF"), H("#B58CE0"), Coat.Solid)
    {
        Kind = Species.Rabbit,
        Hat = Hat.Bubble,
        Wear = Wear.Suit,
        A = H("#E9E4F2"),
        B = H("#B9A6DC"),
        Eye = Eye.Spark,
        HeadW = .92f,
    };
}
