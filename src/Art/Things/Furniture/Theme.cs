/*
 * Describes a furniture theme as one set of parts: a word, five colours, a hem, a leg, a print and
 * an emblem. Pieces hold a Theme in the rows of their tables and ask it for colours and shapes
 * while they draw, so a change here reaches the pieces that use it. The colours arrive as one
 * string of hex codes, split once on construction and then read by position through named
 * properties. Windows also uses Word as a key and splits its names at a hyphen, so a word given to
 * a window has to be unique there and free of hyphens.
 */
using SkiaSharp;

namespace Mewbay.Art;

/// <summary>What makes pieces of different kinds look like one family. A shape asks for these parts, never for the theme's name.</summary>
sealed record Theme(string Word, string Colors, Hem Hem, Leg Leg, Print Print, string Emblem)
{
    /// <summary>
    /// Filled while the theme is constructed, so reading a colour costs no parsing. A copy made by
    /// a with expression shares this array, even if Colors is changed in the copy. Record equality
    /// compares the array by reference, so two themes built apart from the same values are not
    /// equal.
    /// </summary>
    readonly SKColor[] colors = [.. Colors.Split(' ').Select(c => Pal.Hex("#" + c))];

    /// <summary>
    /// The order in the string decides the role: Frame, Dark, Soft, Cloth, Glow. Grove's C98A58 is
    /// thus its Frame and FFE1A0 its Glow. A theme with fewer than five codes would fail when a
    /// missing one is read.
    /// </summary>
    public SKColor Frame => colors[0];
    public SKColor Dark => colors[1];
    public SKColor Soft => colors[2];
    public SKColor Cloth => colors[3];
    public SKColor Glow => colors[4];

    /// <summary>From plain wood to splendour. Neighbours never share hem and leg, nor the emblem.</summary>
    public static readonly Theme Grove = new("grove", "C98A58 94593F FFF3DC 86B56A FFE1A0", Hem.Plain, Leg.Turned, Print.Leaves, "sprig"),
        Linen = new("linen", "E6C898 B08757 FFFAEF 86AFD6 FFF0C8", Hem.Tabs, Leg.Peg, Print.Checks, "bow"),
        Lemon = new("lemon", "A9C46C 6F8F47 FFFCE8 F8D24F FFF3A8", Hem.Wave, Leg.Beads, Print.Dots, "lemon"),
        Tide = new("tide", "6FC3C6 2E8592 FFF8EE F59A93 C9F5EE", Hem.Scallop, Leg.Coral, Print.Waves, "shell"),
        Blossom = new("blossom", "B9788A 7E4A60 FFF5F5 F7AFC0 FFDDE3", Hem.Petal, Leg.Curved, Print.Blossoms, "blossom"),
        Tea = new("tea", "8E6E4E 57443A F3F1D6 7F9F58 FFE3A6", Hem.Fringe, Leg.Bamboo, Print.Stripes, "teapot"),
        Honey = new("honey", "E3A540 935F2E FFF6DA FBD768 FFE9A0", Hem.Drip, Leg.Beads, Print.Scales, "bee"),
        Picnic = new("picnic", "F3E4D6 C49A84 FFFBF6 E0626A FFE6CF", Hem.Flags, Leg.Peg, Print.Checks, "berry"),
        Mushroom = new("mushroom", "A97C5A 6B4B3C FFF3E2 DB5B4C FFE0B0", Hem.Cloud, Leg.Stem, Print.Dots, "mushroom"),
        Summer = new("summer", "58B3D6 2C7BA6 FFFDF2 FFC84A FFF2B8", Hem.Wave, Leg.Rope, Print.Stripes, "sun"),
        Jungle = new("jungle", "B98E4C 7C5A34 F4F0CF 4F9A63 FFD98C", Hem.Leaf, Leg.Branch, Print.Leaves, "monstera"),
        Halloween = new("halloween", "6C5379 41304F F3E3EE F08A3C FFC45E", Hem.Bat, Leg.Claw, Print.Bats, "pumpkin"),
        Ghost = new("ghost", "9A93B8 5A5378 FBF8FF B9D98B F0FBC8", Hem.Drip, Leg.Stem, Print.Stars, "ghost"),
        Witch = new("witch", "4F4668 2E2744 EFE6F6 A6C95B E9F5A0", Hem.Point, Leg.Curved, Print.Bats, "hat"),
        Christmas = new("christmas", "B9413F 7E2B38 FFFBF4 3F8F68 FFE7A6", Hem.Drip, Leg.Candy, Print.Snow, "holly"),
        Snow = new("snow", "8FB0D8 54739F F8FCFF BCDFF2 E8F8FF", Hem.Icicle, Leg.Ice, Print.Snow, "snowflake"),
        Toys = new("toys", "D9A06A 8C5E42 FFF4E0 EB6F5E FFE2AE", Hem.Notch, Leg.Paw, Print.Hearts, "teddy"),
        Frog = new("frog", "7FBF5F 437F4A F8FBE2 F3A1BA EAF7B0", Hem.Petal, Leg.Beads, Print.Drops, "frog"),
        Starlight = new("starlight", "6E66B4 443C7C E7E2FA F7CB62 FFF2B0", Hem.Point, Leg.Slim, Print.Stars, "moon"),
        DeepSea = new("deepsea", "3C73AC 224374 DDF0F7 56C9C0 A9F0EC", Hem.Wave, Leg.Tentacle, Print.Scales, "jellyfish"),
        Wonderland = new("wonderland", "3F9A94 265F68 FFF5EC DB628A FFE9A8", Hem.Point, Leg.Curved, Print.Diamonds, "watch"),
        Cake = new("cake", "F2C48C B06E47 FFFAF2 F58FA8 FFE8C0", Hem.Drip, Leg.Candy, Print.Dots, "cake"),
        Bunny = new("bunny", "564C66 2F283D F6EEF6 E592B2 FFD7E6", Hem.Scallop, Leg.Paw, Print.Hearts, "bunny"),
        Royal = new("royal", "AE4456 6B2540 FFF6E0 E9BB4E FFE9A0", Hem.Fringe, Leg.Column, Print.Diamonds, "crown"),
        Lanterns = new("lanterns", "C9503F 7C2A35 FFF1DC F4A640 FFD98A", Hem.Flags, Leg.Bamboo, Print.Waves, "lantern"),
        Carousel = new("carousel", "F4D9A4 BE8A54 FFF9EE 4FB0AE FFEFC0", Hem.Notch, Leg.Rope, Print.Stripes, "balloon"),
        Coconut = new("coconut", "C79A5E 7A5637 FFF7E0 55BB8B FFF0B5", Hem.Leaf, Leg.Branch, Print.Waves, "palm"),
        Flamingo = new("flamingo", "F4A0AC B85578 FFF3F2 4DB6A8 FFE0D8", Hem.Petal, Leg.Slim, Print.Drops, "flamingo"),
        Rainbow = new("rainbow", "B9A7E8 7C69B8 FFFDFF F9BFD8 FFF6C9", Hem.Cloud, Leg.Beads, Print.Stars, "rainbow");
}
