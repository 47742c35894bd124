namespace Mewbay.Data;

/// <summary>Who visits, in the order of the guest book, and what has to be there before each of them comes. Saves know them by their place: new guests
/// stand at the end.</summary>
public static class Guests
{
    enum Kind
    {
        Normal,
        Special,

        /// <summary>Comes only after being won or given.</summary>
        Invited,
    }

    /// <summary>Likes are skills, by number. Needs are ids of furniture. Second is the chance of a second apple, Speed how much sooner a massage is
    /// done.</summary>
    sealed record Guest(string Name, int Honor = 0, int Second = 0, double Speed = 0, Kind Kind = Kind.Normal)
    {
        public int[] Likes { get; init; } = [];

        /// <summary>A skill that he wishes for also where nobody has learned it. Then he leaves angry.</summary>
        public int Hope { get; init; }
        public int[] Needs { get; init; } = [];
        public int[] Wigs { get; init; } = [];
        public int Report { get; init; }
        public bool Tall { get; init; }
        public int Look { get; init; } = -1;
    }

    static Guest Special(string name, int look, int honor = 0) => new(name, honor, Kind: Kind.Special) { Look = look };

    static Guest Invited(string name) => new(name, Kind: Kind.Invited, Second: 15);

    /// <summary>The first of them come soon after each other: a line of guests shall not look like one guest in many mirrors.</summary>
    static readonly Guest[] all =
    [
        new("Apricot"), // 1000, the first of all
        new("Inkwell"),
        new("Biscotti"),
        new("Professor Sable", 1),
        new("Madame Plume", 1),
        new("Pip", 2),
        new("Grandpa Oak", 3),
        new("Midnight", 4),
        new("Static", 6),
        Special("Humanbird", 5),
        new("Marbella", 15) { Needs = [10901] },
        new("Rico", 9, 4),
        new("Snowpea", 26) { Needs = [11200] },
        new("Big Bjorn", 13, 4) { Tall = true },
        new("Domino", 40) { Needs = [11100] },
        new("Dahlia", 44) { Needs = [10802] },
        new("Pepper", 48, 5) { Likes = [1003] },
        new("Miso", 52, 5) { Needs = [30501] },
        new("Old Anchor", 56, 5) { Needs = [10803] },
        Special("Emperor", 1, 60),
        new("Duchess Fern", 60, 6) { Needs = [11201] },
        new("Waffles", 65, 6) { Needs = [30500] },
        new("Tinker", 70, 6, .05) { Likes = [1005] },
        new("Sardine", 80, 6) { Needs = [11102] },
        new("Nimbus", 80, 7) { Likes = [1006] },
        new("Paprika", 85, 7, .05) { Likes = [1004] },
        Special("Hotdog", 9, 90),
        new("Velvet", 90, 7) { Needs = [11003] },
        new("Sir Bramble", 95, 8) { Tall = true, Needs = [10702] },
        Special("Space Rabbit", 10, 100),
        new("Do", 100, 8), // 1030, and the trio of 1031 to 1033
        new("Re", 105, 8),
        new("Mi", 110, 8),
        new("Mango", 115, 8) { Needs = [11003] },
        new("Glacier", 120, 9) { Likes = [1008] },
        new("Puddle", 125, 9) { Needs = [11101] },
        new("Edelweiss", 130, 9, .1) { Tall = true, Likes = [1009] },
        new("Cricket Jones", 135, 9) { Report = 1034 },
        new("Sandy", 140, 10) { Needs = [11403] },
        new("Quill", 145, 10) { Needs = [30401] },
        new("Bonbon", 150, 10) { Needs = [30504] },
        new("Captain Tuna", 160, 11) { Needs = [10103] },
        new("Mademoiselle Minuet", 170, 11) { Needs = [10805] },
        new("Rusty", 180, 12, .1) { Likes = [1011] },
        Special("Giraffe", 2, 110),
        Special("Polar Bear", 12, 130),
        new("Drizzle", 190, 12) { Likes = [1012] },
        Special("Night Cricket", 15, 30),
        new("Saffron", 200, 13) { Needs = [20200] },
        new("Moustache", 215, 13)
        {
            Tall = true,
            Needs = [20600],
            Hope = 1016,
        },
        Special("Albatross", 16, 160),
        new("Compass", 90, 10) { Needs = [10901] }, // 1051 must have come before the albatross does
        new("Ada", 300, 14, .15) { Likes = [1013] },
        new("Pistachio", 400, 15) { Needs = [20100], Hope = 1022 },
        new("Baron Bristle", 550, 16) { Wigs = [103] },
        new("Clementine", 750, 18) { Needs = [10110], Hope = 1028 },
        Invited("Jack"), // 1056 to 1059, 1062 and 1063 visit only around their feasts
        Invited("Boo"),
        Special("Songbird", 6),
        Invited("Hex"),
        new("Tempo", 1_000, 20, .2) { Likes = [1018] },
        new("Wisteria", 1_400, 22) { Needs = [10109] },
        Invited("Tinsel"),
        Invited("Icicle"),
        new("Maestro Umber", 2_000, 25, .2) { Tall = true, Likes = [1022] },
        new("Pixel", 2_800, 28, .25) { Needs = [11207] },
        new("Countess Marzipan", 3_600, 32) { Wigs = [109] },
        Invited("Lotus"), // 1067 to 1069 are shaken from the palm
        Invited("Comet"),
        Invited("Pearl"),
        Special("Crow", 3, 50),
        Special("Pumpkin", 17, 180),
        Special("Muffler", 20, 800),
        Special("Duke", 21, 200),
    ];

    static int Id(int position) => 1000 + position;

    public static string Key(string name) => name.Replace(' ', '_');

    /// <summary>The ordinary guests, each with the number of the outfit and of the picture.</summary>
    static readonly Dictionary<string, int> looks = all.Where(g => g.Kind != Kind.Special)
        .Select((g, n) => (g.Name, n))
        .ToDictionary(x => x.Name, x => x.n);

    public static IEnumerable<Row> Rows =>
        all.Select(
            (g, p) =>
            {
                bool special = g.Kind == Kind.Special;
                static int At(int[] ids, int n) => n < ids.Length ? ids[n] : 0;
                return new Row("Guest_")
                {
                    { "index", Id(p) },
                    { "Size", g.Tall ? 1 : 0 },
                    { "Type", (int)g.Kind },
                    { "Sprite_Num", special ? g.Look : looks[g.Name] },
                    { "Massage_01", g.Hope != 0 ? g.Hope : At(g.Likes, 0) },
                    { "Massage_02", At(g.Likes, 1) },
                    { "Massage_03", At(g.Likes, 2) },
                    { "Add_Money", g.Second },
                    { "Time", g.Speed },
                    { "Require_Honor", g.Honor },
                    { "Require_Massage_01", At(g.Likes, 0) },
                    { "Require_Massage_02", At(g.Likes, 1) },
                    { "Require_Object_01", At(g.Needs, 0) },
                    { "Require_Object_02", At(g.Needs, 1) },
                    { "Require_Wig_01", At(g.Wigs, 0) },
                    { "Require_Wig_02", At(g.Wigs, 1) },
                    { "Require_Report", g.Report },
                    { "Open", p < 3 ? 1 : 0 },
                    { "Get Notice", 0 },
                    { "Story", special ? 1 : 0 },
                    { "Clothes_index", special ? 0 : Outfit(g) },
                    { "Massage_Enter Hair_Enter", 0 },
                    { "Waterpark_Enter", Swims(g) ? 0 : 1 },
                    { "Name", "Name_" + Key(g.Name) },
                    { "Content", $"Guest_{Key(g.Name)}_Content" },
                    { "Field_01", special ? $"Guest_{Key(g.Name)}_Field_01" : "Guest_Field_01" },
                    { "Field_02", special ? $"Guest_{Key(g.Name)}_Field_02" : "Guest_Field_02" },
                    { "Field_03", special ? "null" : "Guest_Field_03" },
                    { "Field_04", special && g.Report == 0 ? "null" : "Guest_Field_04" },
                    { "Field_05", "Guest_Field_05" },
                    { "Field_06", special ? "null" : "Guest_Field_06" },
                    { "Field_07", special ? "null" : "Guest_Field_07" },
                    { "Field_08", "null" },
                };
            }
        );

    /// <summary>Nobody goes in without a swimsuit, but for three whose stories are about the water. Everybody else has more time for a
    /// massage.</summary>
    static bool Swims(Guest g) => Swimwear.Of(g.Name) != 0 || g.Name is "Mango" or "Sandy" or "Drizzle";

    static int Outfit(Guest g) => 100 + looks[g.Name];

    /// <summary>Some have a swimsuit and a tube of the same number in the shop, and wear everyday clothes until they are bought.</summary>
    public static IEnumerable<Row> Outfits =>
        all.Where(g => g.Kind != Kind.Special)
            .Select(g => new Row
            {
                { "index", Outfit(g) },
                { "Guest_Clothes_Base_Set", 0 },
                { "Guest_Waterpark_Suit_index", Swimwear.Of(g.Name) },
                { "Guest_Clothes_Waterpark_Suit_Set Guest_Clothes_Waterpark_Tube_Set Guest_Clothes_Waterpark_All_Set", 1 },
            });

    /// <summary>Costumes are shaken from the palm. Saves know them by their place: new ones stand at the end.</summary>
    static readonly (string Guest, string Name)[] costumes =
    [
        ("Apricot", "Bellhop"), ("Grandpa Oak", "Fisher"), ("Static", "Astronaut"), ("Rico", "Lifeguard"), ("Big Bjorn", "Woodcutter"),
        ("Dahlia", "Ballroom"), ("Waffles", "Baker"), ("Velvet", "Opera"), ("Sir Bramble", "Knight"), ("Mango", "Diver"), ("Quill", "Poet"),
        ("Mademoiselle Minuet", "Ballet"), ("Saffron", "Sari"), ("Compass", "Explorer"), ("Ada", "Pilot"), ("Clementine", "Gardener"),
        ("Tempo", "Drummer"), ("Wisteria", "Kimono"), ("Maestro Umber", "Conductor"), ("Pixel", "Robot"), ("Countess Marzipan", "Gala"),
        ("Dahlia", "Snow"), ("Quill", "Wizard"), ("Waffles", "King"), ("Saffron", "Flamenco"), ("Apricot", "Detective"), ("Mango", "Puddle"),
        ("Pixel", "Frog_Prince"), ("Rico", "Captain"), ("Big Bjorn", "Safari"),
    ];

    public static IEnumerable<(int Id, string Name)> CostumeNames => costumes.Select((x, n) => (100 + n, $"Costume_{x.Name}_Name"));

    public static IEnumerable<Row> Costumes =>
        costumes.Select(
            (x, n) =>
                new Row("Guest_Cotume_")
                {
                    { "index", 100 + n },
                    { "get", 0 },
                    { "Clothes_index", 100 + looks[x.Guest] },
                    { "equip", 1 },
                    { "Clothes_notice", 0 },
                    { "name", $"Costume_{x.Name}_Name" },
                    { "content", $"Costume_{x.Name}_Content" },
                }
        );
}
