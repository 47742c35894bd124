/*
 * Makes costumes by changing a finished look, so that fur, build and face stay those of the
 * wearer. For those who run the resort, Of combines each themed set with a member's number; for
 * guests, a table holds functions that take the look and return a dressed copy. Cast asks for both
 * while it builds its list and names the results, by the set for the first and by the place in the
 * owner's array for the second. A guest is found by name, so a key must match the guest's name
 * exactly, or the costume is silently left out.
 */
namespace Mewbay.Art;

/// <summary>What the wardrobe holds beside everyday clothes.</summary>
static class Costumes
{
    /// <summary>
    /// Of takes Hats[number % 3] and Clothes[number % 2] from a full set, so numbers 0 to 5 each
    /// get another pair: 0 has the first hat and first clothes, 1 the second of both, 2 the third
    /// hat with the first clothes, 3 the first hat with the second. With one hat, as in "frog",
    /// even and odd numbers differ just in clothes. Neither array may be empty, since the remainder
    /// by zero throws. Name becomes the end of the look's name, and "anniversary" is also compared
    /// in Of, so renaming that set leaves numbers from 6 on without costumes.
    /// </summary>
    sealed record Set(string Name, string Dye, Prop[] Hats, Wear[] Clothes);

    /// <summary>A theme for everybody who runs the resort. Three hats and two pieces of clothing make six outfits.</summary>
    static readonly Set[] sets =
    [
        new("store", "4FA86A FFF7E8", [Hats.Cap, Hats.Visor, Hats.Bandana], [Clothes.Tee, Clothes.Apron]),
        new("wonderland", "7FB4E0 FBD3DA", [Hats.Top, Hats.Ribbon, Hats.Candy], [Clothes.Tails, Clothes.Puff]),
        new("halloween", "F28A3A 5A4078", [Hats.Pumpkin, Hats.Witch, Hats.Bandana], [Clothes.Cape, Clothes.Marine]),
        new("starlight", "4A5AA8 F8CF5A", [Hats.Stars, Hats.Crown, Hats.Tiara], [Clothes.Space, Clothes.Gown]),
        new("christmas", "D8433F FFF7E8", [Hats.Elf, Hats.Muffs, Hats.Beanie], [Clothes.Parka, Clothes.Cape]),
        new("jungle", "6FA84F F2C14E", [Hats.Wreath, Hats.Safari, Hats.Sprout], [Clothes.Ranger, Clothes.Shawl]),
        new("anniversary", "B8476B F8BD4A", [Hats.Party, Hats.Tiara, Hats.Boater], [Clothes.Uniform, Clothes.Tails]),
        new("bunny", "4F465E F2A9B4", [Hats.Bunny], [Clothes.Tails, Clothes.Dress]),
        new("deepsea", "3F8AB8 BFE3DA", [Hats.Shell, Hats.Fish, Hats.Goggles], [Clothes.Scales, Clothes.Marine]),
        new("frog", "84B95C FFF7E8", [Hats.Frog], [Clothes.Raincoat, Clothes.Sweater]),
    ];

    /// <summary>The dock came late: its two have been at the anniversary only.</summary>
    public static IEnumerable<(string Name, Look Look)> Of(Look member, int number) =>
        from set in sets
        where number < 6 || set.Name == "anniversary"
        let hat = set.Hats[number % set.Hats.Length]
        let wear = set.Clothes[number % set.Clothes.Length]
        select (set.Name, member with { Dye = set.Dye, Hat = hat, Wear = wear, Pack = null });

    /// <summary>Some guests have a costume, or a few. What is new stands at the end of its owner's.</summary>
    public static readonly Dictionary<string, Func<Look, Look>[]> Guests = new()
    {
        ["Apricot"] =
        [
            k => k with { Dye = "A8324A F8CF5A", Hat = Hats.Bell, Wear = Clothes.Uniform },
            k => k with { Dye = "B08A58 F3DFB8", Hat = Hats.Hunter, Wear = Clothes.Trench },
        ],
        ["Grandpa Oak"] = [k => k with { Dye = "F2C14E 4A7A8C", Hat = Hats.Angler, Wear = Clothes.Fisher, Tool = "" }],
        ["Static"] = [k => k with { Dye = "E4ECF2 F27B4F", Hat = Hats.Bubble, Wear = Clothes.Space }],
        ["Velvet"] = [k => k with { Dye = "2E2A44 A8324A", Hat = Hats.Top, Wear = Clothes.Cape }],
        ["Rico"] =
        [
            k => k with { Dye = "E8503F FFFFFF", Hat = Hats.Visor, Wear = Clothes.Guard, Tool = "" },
            k => k with { Dye = "2F4A78 FFFFFF", Hat = Hats.Captain, Wear = Clothes.Marine, Tool = "" },
        ],
        ["Big Bjorn"] =
        [
            k => k with { Dye = "5F7A4E F3DFB8", Hat = Hats.Beanie, Wear = Clothes.Braces },
            k => k with { Dye = "8FA05A F3DFB8", Hat = Hats.Safari, Wear = Clothes.Ranger },
        ],
        ["Dahlia"] =
        [
            k => k with { Dye = "E8B04A FFF7E8", Hat = Hats.Tiara, Wear = Clothes.Gown },
            k => k with { Dye = "BFE3F2 FFFFFF", Hat = Hats.Ice, Wear = Clothes.Puff },
        ],
        ["Waffles"] =
        [
            k => k with { Dye = "FFF7E8 8FC0D8", Hat = Hats.Flat, Wear = Clothes.Apron },
            k => k with { Dye = "A8324A FFF7E8", Hat = Hats.Crown, Wear = Clothes.Ermine },
        ],
        ["Sir Bramble"] = [k => k with { Dye = "C3CCD8 A8324A", Hat = Hats.Helmet, Wear = Clothes.Armour, Tool = "flag" }],
        ["Mango"] =
        [
            k => k with { Dye = "2F4A78 F8CF5A", Wear = Clothes.Runner, Pack = null },
            k => k with { Dye = "F8CF5A 3F8AB8", Hat = Hats.Rain, Wear = Clothes.Raincoat, Pack = null },
        ],
        ["Quill"] =
        [
            k => k with { Dye = "6A4A7A FFF7E8", Hat = Hats.Beret, Wear = Clothes.Ruff },
            k => k with { Dye = "4A5AA8 F8CF5A", Hat = Hats.Witch, Wear = Clothes.Robe },
        ],
        ["Mademoiselle Minuet"] = [k => k with { Dye = "4F465E 8A7CA8", Hat = Hats.Plume, Wear = Clothes.Tutu }],
        ["Saffron"] =
        [
            k => k with { Dye = "3FA9A1 F8BD4A", Hat = Hats.Flower, Wear = Clothes.Shawl },
            k => k with { Dye = "C2384A 2E2A44", Hat = Hats.Dahlia, Wear = Clothes.Flamenco },
        ],
        ["Compass"] = [k => k with { Dye = "F27B4F FFF7E8", Hat = Hats.Goggles, Wear = Clothes.Parka }],
        ["Ada"] = [k => k with { Dye = "9A6A48 FFF7E8", Hat = Hats.Goggles, Specs = null, Wear = Clothes.Punk }],
        ["Clementine"] = [k => k with { Dye = "6FA84F FFF7E8", Hat = Hats.Straw, Wear = Clothes.Apron }],
        ["Tempo"] = [k => k with { Dye = "C2384A F8BD4A", Hat = Hats.Bell, Wear = Clothes.Uniform, Pack = Packs.Drum, Tool = "" }],
        ["Wisteria"] = [k => k with { Dye = "3F5586 F2A9B4", Hat = Hats.Lotus, Wear = Clothes.Kimono }],
        ["Maestro Umber"] = [k => k with { Dye = "A8324A F8BD4A", Wear = Clothes.Uniform }],
        ["Pixel"] =
        [
            k => k with { Dye = "B9C4D2 F27B4F", Hat = Hats.Feelers, Wear = Clothes.Space },
            k => k with { Dye = "84B95C FFF7E8", Hat = Hats.Frog, Wear = Clothes.Raincoat },
        ],
        ["Countess Marzipan"] = [k => k with { Dye = "7A4A8A F8CF5A", Hat = Hats.Tiara, Wear = Clothes.Gown }],
    };
}
