/*
 * Holds one fixed table of guest looks that is looked up by number and contains no drawing or
 * checking of its own. The table is built once, before its first use, and is shared by whoever
 * reads it. A row passes a name, a coat, a string of four hex colours and a string of two, then
 * sets further members of the look in an initialiser; a member that a row leaves out keeps
 * whatever Look gives it. Shared presets such as Build.Round are varied through a with expression,
 * which changes a copy, so other rows that use the same preset are not affected.
 */
namespace Mewbay.Art;

/// <summary>Guests with a story, by the number under which they are called.</summary>
static class Specials
{
    /// <summary>
    /// The keys are call numbers, not positions: 4, 7, 8, 11, 13 and 14 have no row, so the indexer
    /// throws KeyNotFoundException for them, while TryGetValue lets a caller fall back. The form
    /// [1] = ... assigns instead of adding, so a number written twice raises no error and the later
    /// row replaces the earlier one. For example, All[10] gives the row named "Space Rabbit", whose
    /// build is Build.Plain with only HeadWidth changed to .92. The readonly keyword protects the
    /// reference, not the contents: a row replaced at run time changes for every reader.
    /// </summary>
    public static readonly Dictionary<int, Look> All = new()
    {
        [1] = new("Emperor", Coat.Blaze, "F2B24E D9853A FFF3D6 5F8AB8", "C2384A FFF7E8")
        {
            Build = Build.Round with { Size = 1.06f },
            Eye = Eye.Grumpy,
            Tail = Tail.Plume,
            Fluff = 1.2f,
            Hat = Hats.Crown,
            Wear = Clothes.Ermine,
            Pack = Packs.Cape,
            Tool = "sceptre",
        },
        [2] = new("Giraffe", Coat.Maps, "F8D48A C98A4A FFF3D6 6A4A3A", "4FA8A0 FFF7E8")
        {
            Kind = Animal.Giraffe,
            Build = new(Shoulder: .86f, Belly: .9f, Hip: .92f, Leg: 1.5f, Neck: 62, HeadWidth: .86f, Head: .88f),
            Ear = Ear.Leaf,
            Eye = Eye.Doll,
            Tail = Tail.Tuft,
            Hat = Hats.Horns,
            Wear = Clothes.BowTie,
        },
        [3] = new("Crow", Coat.Plumage, "5A5468 453F54 7A7390 F2C14E", "7A4A6E F8BD4A")
        {
            Kind = Animal.Crow,
            Build = Build.Slim,
            Ear = Ear.None,
            Eye = Eye.Sly,
            Tail = Tail.Feathers,
            Hair = Hair.Tuft,
            Wear = Clothes.Kerchief,
            Tool = "gem",
        },
        [5] = new("Humanbird", Coat.Plumage, "F8CF5A E8933A FFF6DA 4F86C0", "E8604A FFF7E8")
        {
            Kind = Animal.Songbird,
            Build = Build.Tall,
            Ear = Ear.None,
            Eye = Eye.Spark,
            Tail = Tail.Feathers,
            Hair = Hair.Quiff,
            Wear = Clothes.Board,
            Tool = "megaphone",
        },
        [6] = new("Songbird", Coat.Plumage, "F6A8B4 D9688A FFF3F0 5F9AB8", "8F7AD0 FFF7E8")
        {
            Kind = Animal.Songbird,
            Ear = Ear.None,
            Eye = Eye.Doll,
            Tail = Tail.Feathers,
            Hat = Hats.Ribbon,
            Wear = Clothes.Pearls,
        },
        [9] = new("Hotdog", Coat.Blaze, "B8643C 8A4630 F3C79A 7A5A3A", "E8503F F8BD4A")
        {
            Kind = Animal.Dog,
            Build = Build.Plain with { Torso = 1.12f, Leg = .6f },
            Ear = Ear.Flop,
            Eye = Eye.Spark,
            Tail = Tail.Whip,
            Wear = Clothes.Bun,
            Pack = Packs.Bun,
        },
        [10] = new("Space Rabbit", Coat.Solid, "F3EEF8 D9CDE8 FFFFFF B58CE0", "E9E4F2 B9A6DC")
        {
            Build = Build.Plain with { HeadWidth = .92f },
            Ear = Ear.Rabbit,
            Eye = Eye.Spark,
            Tail = Tail.Puff,
            Hat = Hats.Bubble,
            Wear = Clothes.Space,
        },
        [12] = new("Polar Bear", Coat.Solid, "F7F5F0 DCE2E8 FFFFFF 5F86A8", "4F9AC0 FFF7E8")
        {
            Kind = Animal.Bear,
            Build = Build.Broad with { Size = 1.18f, Belly = 1.5f, Hip = 1.3f, Head = .94f },
            Ear = Ear.Round,
            Eye = Eye.Old with { Bushy = false },
            Tail = Tail.Stub,
            Wear = Clothes.Scarf,
        },
        [15] = new("Night Cricket", Coat.Solid, "9CCB6A 5F8F4E E4F3C0 7A5A3A", "3F4A5A F2C14E")
        {
            Kind = Animal.Cricket,
            Build = Build.Slim with { Size = .92f },
            Ear = Ear.None,
            Eye = Eye.Spark,
            Tail = Tail.Stub,
            Hat = Hats.Feelers,
            Wear = Clothes.Tails,
            Pack = Packs.Wings,
            Tool = "violin",
        },
        [16] = new("Albatross", Coat.Plumage, "FBF6EE 6E7F95 FFFFFF 6E9CC4", "35507E F27B4F")
        {
            Kind = Animal.Albatross,
            Build = Build.Pear,
            Ear = Ear.None,
            Eye = Eye.Old,
            Tail = Tail.Feathers,
            Hat = Hats.Captain,
            Wear = Clothes.Scarf,
        },
        [17] = new("Pumpkin", Coat.Ribs, "F39A3F D9702A FFD98A F8E08A", "4A3A5E 8FB65A")
        {
            Kind = Animal.Pumpkin,
            Ear = Ear.None,
            Eye = Eye.Carved,
            Tail = Tail.Vine,
            Hat = Hats.Stem,
            Wear = Clothes.Cape,
            Pack = Packs.Cape,
        },
        [18] = new("Reindeer", Coat.Blaze, "C08A5E 8A5C42 F6E3C8 7A5A3A", "C2384A F8BD4A")
        {
            Kind = Animal.Reindeer,
            Ear = Ear.Leaf,
            Eye = Eye.Doll,
            Tail = Tail.Stub,
            Hat = Hats.Antlers,
            Wear = Clothes.Scarf,
        },
        [19] = new("Host", Coat.Tabby, "D9CBB8 B09C88 FBF5EC 7FA86A", "E9B93F 6F9A5A")
        {
            Build = Build.Elder with { HeadWidth = 1 },
            Eye = Eye.Old,
            Fluff = .6f,
            Hair = Hair.Bun,
            Specs = Glasses.Half,
            Wear = Clothes.Cardigan,
        },
        [20] = new("Muffler", Coat.Tabby, "C9B6A8 9A8474 F6EDE4 6FA9C9", "D8503F FFF0D0")
        {
            Build = Build.Round with { Size = .94f },
            Eye = Eye.Sleepy,
            Tail = Tail.Bob,
            Hat = Hats.Beanie,
            Specs = Glasses.Muffler,
            Wear = Clothes.Muffler,
        },
        [21] = new("Duke", Coat.Tuxedo, "5A5064 463C50 F6EEF4 E8504A", "7A1F3A 3A2A44")
        {
            Build = Build.Slim,
            Ear = Ear.Bat,
            Eye = Eye.Sly,
            Tail = Tail.Hook,
            Specs = Glasses.Fangs,
            Wear = Clothes.Tails,
            Pack = Packs.Collar,
        },
    };
}
