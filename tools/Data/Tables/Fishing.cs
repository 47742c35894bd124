/*
 * Builds the dock's tables: fish, baits, rods, shop and dock floors, furniture, boats and Harold's
 * tasks. Rows are computed by arithmetic on a position and a few short arrays, lazily, so going
 * through a property again makes new rows. Nothing checks that the tables agree. They fit because
 * they repeat the same divisions: six fish to a floor and rod, two baits to a shop floor, two
 * boats to a dock floor, and the baits of the fish by Group. Change one of these numbers and its
 * counterparts in the other tables must follow.
 */
namespace Mewbay.Data;

/// <summary>The dock. Five floors of the shop open one rod for each chair, two baits and six fish each; three docks open two boats for each berth
/// each.</summary>
public static class Fishing
{
    /// <summary>
    /// Floors also fixes the lengths of other lists: prices, honors and the base prices in Fishes
    /// need an entry for each floor, and fish needs six names for each, 30 in all, because Rod
    /// numbers its pictures up to 6 * 4 + 5 = 29.
    /// </summary>
    const int Floors = 5,
        Docks = 3,
        Berths = 3;

    /// <summary>Starfish that a floor costs. Rods cost a quarter.</summary>
    static readonly int[] prices = [0, 4_000, 7_500, 30_000, 200_000];
    /// <summary>
    /// Honor needed, by floor. The dock reads only the first three entries, and Furniture reads the
    /// array by the position of a piece instead of by floor.
    /// </summary>
    static readonly int[] honors = [800, 950, 1_200, 1_700, 2_500];

    /// <summary>
    /// Counts from 0 to n - 1, so that positions can serve directly as array indexes and picture
    /// numbers.
    /// </summary>
    static IEnumerable<int> Count(int n) => Enumerable.Range(0, n);

    /// <summary>Fish in the order of their pictures, from the shore outwards.</summary>
    static readonly string[] fish =
    [
        "Sardine",
        "Goby",
        "Anchovy",
        "Mackerel",
        "Sand_Dab",
        "Sea_Bream",
        "Herring",
        "Flounder",
        "Squid",
        "Garfish",
        "Mullet",
        "Rockfish",
        "Puffer",
        "Seahorse",
        "Octopus",
        "Sea_Bass",
        "Eel",
        "Lantern_Fish",
        "Tuna",
        "Ray",
        "Salmon",
        "Swordfish",
        "Moonfish",
        "Lobster",
        "Marlin",
        "Coelacanth",
        "Sunfish",
        "Golden_Koi",
        "Winking_Fish",
        "Old_Whiskers",
    ];

    /// <summary>The fish that winks has an odd taste: it comes for a bait of the middle floor, and an octopus takes its place in the last
    /// group.</summary>
    static int Group(int n) =>
        n switch
        {
            28 => 4,
            14 => 9,
            _ => n / 3,
        };

    /// <summary>
    /// The inverse of Group: the positions of the fish that come for one bait, in ascending order.
    /// Each of the ten baits gets three. Bait 4 gives 12, 13 and 28, and bait 9 gives 14, 27 and
    /// 29, because the two exceptions in Group swap places.
    /// </summary>
    static int[] Fans(int bait) => [.. Count(fish.Length).Where(n => Group(n) == bait)];

    /// <summary>
    /// A fish's position gives its id, picture, texts and rod, so moving a name in the list changes
    /// all of these for the fish after it.
    /// </summary>
    public static IEnumerable<Row> Fishes =>
        fish.Select(
            (name, n) =>
            {
                // Whole division splits the position into a floor from 0 to 4 and a rank from 0 to
                // 5 within it. Fish 28 is on floor 4 with rank 4, and so needs the fifth rod,
                // although its bait is number 4, which opens on floor 2.
                int floor = n / 6,
                    rank = n % 6;
                // Fish 28 costs 280 + 4 * (3 + 5 * 4) = 372, with a minimum of 14 and a maximum of
                // 38. Weight falls with rank from 100 to 15; a seventh fish on a floor would get
                // -2.
                return new Row("Fishing_")
                {
                    { "index", 1000 + n },
                    { "Fish_Sprite_Num", n },
                    { "Fish_Bait_Group", Group(n) },
                    { "Fish_Price", new[] { 15, 40, 90, 170, 280 }[floor] + rank * (3 + 5 * floor) },
                    { "Fish_Min", 2 + 2 * floor + rank },
                    { "Fish_Max", 6 + 6 * floor + 2 * rank },
                    { "Fish_Reward_Get_Bait Fish_Reward_Get_00 Fish_Reward_Get_01 Fish_Reward_Get_02 Fish_Get Fish_Count Fish_Exp Fish_Lv", 0 },
                    { "Fish_Getable", n == 0 ? 1 : 0 },
                    { "Require_FishingRod_Lv", floor },
                    { "Fish_Weight", 100 - 17 * rank },
                    { "Fish_Notice", 0 },
                    { "Bait_Field_00", "Fish_Likes" },
                    { "Bait_Field_01", $"Bait_{Group(n) + 1:00}_Name" },
                    { "Fishingrod_Field_00", "Fish_Rod" },
                    { "Fishingrod_Field_01", $"Rod_{floor + 1:00}_Name" },
                    { "Fish_Name", $"Fish_{name}_Name" },
                    { "Fish_Content_00", $"Fish_{name}_Content" },
                    { "Fish_Content_01", $"Fish_{name}_Content_1" },
                    { "Fish_Content_02", $"Fish_{name}_Content_2" },
                };
            }
        );

    /// <summary>
    /// Two baits open on each floor, hence n / 2 as the rank. The first is priced apart, 50 in
    /// money kind 0. The others use kind 1 and rise with the square, rounded down: 2, 5, 8 and so
    /// on up to 62 for the last.
    /// </summary>
    public static IEnumerable<Row> Baits =>
        Count(2 * Floors)
            .Select(n =>
            {
                var row = new Row("Fishing_")
                {
                    { "index", 1000 + n },
                    { "Bait_Sprite_Num Bait_Group", n },
                    { "Bait_Price", n == 0 ? 50 : 2 + 3 * n * n / 4 },
                    { "Bait_Money_Kind", n == 0 ? 0 : 1 },
                    { "Bait_Need_Rank", n / 2 },
                    { "Bait_Get Bait_Value", 0 },
                    { "Bait_Set", n == 0 ? 1 : 0 },
                    { "Add_Weight", 120 },
                    { "Bait_Name", $"Bait_{n + 1:00}_Name" },
                    { "Bait_Content_00", $"Bait_{n + 1:00}_Content" },
                };
                // Place counts from 0 within the bait's own fish, so the columns are
                // Fish_Sprite_Num_00 to 02 while their values are positions in the whole list of
                // fish.
                foreach (var (picture, place) in Fans(n).Select((x, i) => (x, i)))
                    row.Add($"Fish_Sprite_Num_{place:00}", picture);
                return row;
            });

    /// <summary>
    /// Four lines of five rods, one line for each of the four Fishchair entries in kinds. Ids run
    /// from 1000 to 1004 for the first line and from 4000 to 4004 for the last.
    /// </summary>
    public static IEnumerable<Row> Rods => from line in Count(4) from floor in Count(Floors) select Rod(line, floor);

    /// <summary>
    /// Only the price and the id depend on the line. The first rod of the first line is free and
    /// that of the other lines costs 100; above that a rod costs a quarter of its floor, as 4,000 /
    /// 4 = 1,000.
    /// </summary>
    static Row Rod(int line, int floor)
    {
        var row = new Row("Fishing_")
        {
            { "index", 1000 * (line + 1) + floor },
            {
                "Fishingrod_Price",
                floor > 0 ? prices[floor] / 4
                : line == 0 ? 0
                : 100
            },
            { "Fishingrod_Money_Kind", 0 },
            { "Fishingrod_Add_Ability", 12 + 2 * floor },
            { "Fishingrod_Need_Rank", floor },
            { "Fishingrod_Get", 0 },
            { "Require_FishingRod_Lv", floor },
            { "Fishingrod_Using", 0 },
            { "Fishingrod_Sprite_Num", floor },
            { "Fishingrod_Name", $"Rod_{floor + 1:00}_Name" },
            { "Fishingrod_Content", $"Rod_{floor + 1:00}_Content" },
        };
        // The same six fish that Fishes assigns to this floor by n / 6: floor 1 lists 6 to 11.
        foreach (int n in Count(6))
            row.Add($"Fish_Sprite_Num_{n:00}", 6 * floor + n);
        return row;
    }

    /// <summary>
    /// One state for each line of rods, not for each rod. Its id is that of the line's first rod,
    /// so both must keep the step of 1000.
    /// </summary>
    public static IEnumerable<Row> RodStates =>
        Count(4)
            .Select(line => new Row("Fishingrod_Status_")
            {
                { "index", 1000 * (line + 1) },
                { "Cur_Durability Max_Durability State RepairTime", 0 },
            });

    /// <summary>
    /// A floor opens the rod of its own number and the baits 2 * floor and 2 * floor + 1, which
    /// undoes the n / 2 in Baits. Two looks follow the five floors.
    /// </summary>
    public static IEnumerable<Row> ShopFloors => Buildings("Fishingshop_Building_", "Fishshop", Floors, 2, (row, floor) =>
        {
            row.Add("Sprite_Num_00", floor);
            row.Add("Sprite_Num_01", 2 * floor);
            row.Add("Sprite_Num_02", 2 * floor + 1);
        });

    /// <summary>
    /// Each floor opens two boats, matching p / 2 in Boats. One look follows the three floors.
    /// </summary>
    public static IEnumerable<Row> DockFloors => Buildings("Dock_Building_", "Dock", Docks, 1, (row, floor) =>
        {
            row.Add("Sprite_Num_00", 2 * floor);
            row.Add("Sprite_Num_01", 2 * floor + 1);
        });

    /// <summary>Floors come first and open things; looks follow, cost crystals and open nothing.</summary>
    static IEnumerable<Row> Buildings(string prefix, string text, int floors, int looks, Action<Row, int> opens) =>
        Count(floors + looks)
            .Select(p =>
            {
                // Looks have no entry in honors or prices, so this test must guard each use of p
                // as an index there. In the shop, p = 5 is the first look and gets id 200.
                bool look = p >= floors;
                var row = new Row(prefix)
                {
                    { "index", look ? 200 + p - floors : 100 + p },
                    { "Need_Honor", look ? 800 : honors[p] },
                    { "Money_Kind", look ? 1 : 0 },
                    { "Buy", look ? 200 : prices[p] },
                    { "Upgrade Set", 0 },
                    { "Lv", look ? -1 : p },
                };
                // A look passes floor 0, so its opening columns repeat the numbers of the first
                // floor; Type and Lv = -1 tell it apart.
                opens(row, look ? 0 : p);
                row.Add("Type", look ? 1 : 0);
                row.Add("Sprite_Num", p);
                row.Add("Name", $"{text}_{p + 1:00}_Name");
                return row;
            });

    /// <summary>
    /// Words are split at single spaces, and their order sets id, price and picture. A kind can
    /// have no more than five, since Furniture looks up honors and prices by the same position.
    /// </summary>
    const string Chairs = "folding barrel deck captain whale",
        Boxes = "tin wooden icebox cabinet treasure";

    /// <summary>Its pictures, first id, what a piece adds to a catch, by how many seconds guests come sooner, pieces by the names of their
    /// pictures.</summary>
    static readonly (string Word, string Family, int First, int Catch, int Sooner, string Pieces)[] kinds =
    [
        ("Fishchair", "fishchair", 50100, 3, 0, Chairs),
        ("Fishchair", "fishchair", 50200, 3, 0, Chairs),
        ("Fishchair", "fishchair", 50300, 3, 0, Chairs),
        ("Fishchair", "fishchair", 50400, 3, 0, Chairs),
        ("Baitbox", "baitbox", 50500, 2, 0, Boxes),
        ("Baitbox", "baitbox", 50600, 2, 0, Boxes),
        ("Baitbox", "baitbox", 50700, 2, 0, Boxes),
        ("Baitbox", "baitbox", 50800, 2, 0, Boxes),
        ("Fishtree", "tree", 50900, 0, 2, "pine palm willow lantern"),
        ("Fishdeco", "line", 51000, 0, 2, "clothesline net pennants shell"),
        ("Fishtable", "fishtable", 51100, 0, 2, "crate picnic driftwood captain"),
        ("Fishgarden", "garden", 51200, 0, 2, "herb shell rose pumpkin"),
        ("Campfire", "campfire", 51300, 0, 2, "small stone bowl great"),
    ];

    /// <summary>
    /// Catch is halved after multiplying and rounded down: chairs add 1, 3, 4, 6 and 7, bait boxes
    /// 1 to 5. The other kinds add 0 and carry Sooner instead, the same for each piece. The very
    /// first chair is free; the second piece of any kind costs 40 + 4,000 / 3 = 1,373.
    /// </summary>
    public static IEnumerable<Row> Furniture =>
        from kind in kinds
        let pieces = kind.Pieces.Split(' ')
        from p in Count(pieces.Length)
        select new Row("Fishing_")
        {
            { "index", kind.First + p },
            { "Ability_Add", kind.Catch * (p + 1) / 2 },
            { "Ability_Entry", kind.Sooner },
            { "add_honor", 5 + 4 * p },
            { "need_honor", p == 0 ? 800 : honors[p] },
            { "money_kind", 0 },
            { "buy", kind.First == 50100 && p == 0 ? 0 : 40 + prices[p] / 3 },
            { "get set", 0 },
            { "name", $"{kind.Word}_{p + 1:00}_Name" },
            { "content", $"{kind.Word}_{p + 1:00}_Content" },
            { "field_01", kind.Catch > 0 ? "Fishing_Catch" : "Fishing_Sooner" },
            { "field_02", "Massage_Field_02" },
            { "field_03", "Massage_Field_03" },
            { "special Event set_num rung", 0 },
            { "img_num", $"{kind.Family}/{p + 1:00}-{pieces[p]}" },
        };

    /// <summary>
    /// Six boats for each berth, two for each dock floor. The price rises with the square of the
    /// position, so the last boat of the third berth costs 300 + 250 * 25 = 6,550. The first boat
    /// of the first berth is set to 50.
    /// </summary>
    public static IEnumerable<Row> Boats =>
        from berth in Count(Berths)
        from p in Count(2 * Docks)
        select new Row("Fishing_Boat_")
        {
            { "index", 1000 * (berth + 1) + p },
            { "Price", berth == 0 && p == 0 ? 50 : 100 * (berth + 1) + 250 * p * p },
            { "Money_Kind", 0 },
            { "Add_Ability", 2 + p / 2 },
            { "Need_Rank", p / 2 },
            { "Get Set", 0 },
            // In cabins nobody is seen.
            { "Type", p is 2 or 4 ? 0 : 1 },
            { "Sprite_Num", p },
            { "Name", $"Boat_{p + 1:00}_Name" },
            { "Content", $"Boat_{p + 1:00}_Content" },
        };

    /// <summary>
    /// One state for each berth, under the id of the berth's first boat.
    /// </summary>
    public static IEnumerable<Row> BoatStates =>
        Count(Berths)
            .Select(berth => new Row("Boat_Status_")
            {
                { "index", 1000 * (berth + 1) },
                { "State Cur_Sprite_Num Guest Remain_Time", 0 },
                { "Name", $"Berth_{berth + 1}" },
            });

    /// <summary>Harold's line. He pays in crystals or in starfish.</summary>
    static readonly (string Task, int Target, bool Starfish, int Amount)[] quests =
    [
        ("Catch", 3, true, 60),
        ("Bait", 5, false, 5),
        ("Catch", 10, true, 100),
        ("Baitbox", 1, true, 120),
        ("Catch", 20, false, 10),
        ("Rod", 1, true, 200),
        ("Chair", 1, false, 10),
        ("Shrimp", 5, true, 200),
        ("Catch", 30, true, 300),
        ("Tree", 1, false, 15),
        ("Floor", 1, true, 500),
    ];

    /// <summary>
    /// The id comes from the position, so a task put in the middle shifts those after it. Tasks
    /// with the same word share their texts, as the four of Catch do, and differ only in target and
    /// reward. Reward_Kind 1 means starfish, the reverse of Money_Kind in Buildings.
    /// </summary>
    public static IEnumerable<Row> Quests =>
        quests.Select(
            (q, p) =>
                new Row("Harold_")
                {
                    { "index", 100 + p },
                    { "Name", $"Harold_{q.Task}_Name" },
                    { "Content", $"Harold_{q.Task}_Content" },
                    { "Tip", $"Harold_{q.Task}_Tip" },
                    { "Now_Value", 0 },
                    { "Clear_Value", q.Target },
                    { "Reward_Kind", q.Starfish ? 1 : 0 },
                    { "Reward_Value", q.Amount },
                    { "Clear_Check", 0 },
                }
        );
}
