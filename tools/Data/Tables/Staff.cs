/*
 * Produces the starting tables for masseurs, stylists and the managers of the facilities, with the
 * managers' costumes. Masseurs and stylists go through the same three helpers, which differ only
 * in the prefixes they are given. Managers and costume sets are arrays whose positions serve as
 * numbers: a manager's position gives the index and, with the set's position, the id of each
 * costume. The costume table, the composed names and the wardrobes all rely on these positions, so
 * reordering either array changes them together.
 */
namespace Mewbay.Data;

/// <summary>Who works in the resort: places for masseurs and stylists, the looks that they can have, and the eight who run a facility each.</summary>
public static class Staff
{
    /// <summary>
    /// Places gives the indexes 100 to 107, Looks 100 to 119. One more look needs eleven more texts
    /// for masseurs and as many for stylists: name, content and nine lines.
    /// </summary>
    const int Places = 8,
        Looks = 20;

    /// <summary>
    /// Counts from 0 and stops before n, so results serve directly as array positions.
    /// </summary>
    static IEnumerable<int> Count(int n) => Enumerable.Range(0, n);

    /// <summary>
    /// The roster and the places of one trade carry the same row prefix. Looks take two prefixes,
    /// because their texts are keyed Staff_ while their rows begin with Dictionary_Staff_.
    /// </summary>
    public static IEnumerable<Row> Massage => Roster("Staff_Massage_");
    public static IEnumerable<Row> Hair => Roster("Staff_Hair_");
    public static IEnumerable<Row> MassagePlaces => Slots("Staff_Massage_");
    public static IEnumerable<Row> HairPlaces => Slots("Staff_Hair_");
    public static IEnumerable<Row> MassageLooks => Book("Staff_Massage_", "Dictionary_Staff_Massage_");
    public static IEnumerable<Row> HairLooks => Book("Staff_Hair_", "Dictionary_Staff_Hair_");

    /// <summary>
    /// All places start alike, at level 1, and only the index tells them apart.
    /// </summary>
    static IEnumerable<Row> Roster(string prefix) =>
        Count(Places)
            .Select(p => new Row(prefix)
            {
                { "index", 100 + p },
                { "type stat", 0 },
                { "inven", -1 },
                { "lv", 1 },
                { "get work tired time training", 0 },
                { "field_01", "Staff_Speed" },
                { "field_02", "Staff_Tip" },
                { "field_03", "Staff_Wool" },
                { "field_04", "Staff_Training" },
            });

    /// <summary>
    /// Indexes run as in Roster, so place p is 100 + p in both tables.
    /// </summary>
    static IEnumerable<Row> Slots(string prefix) =>
        Count(Places)
            .Select(p => new Row(prefix)
            {
                { "index", 100 + p },
                { "inven_get inven_cooltime", 0 },
                { "inven_index", -1 },
            });

    /// <summary>What a look says when it is hired, at rest and at work stands in the texts under its number.</summary>
    static IEnumerable<Row> Book(string text, string prefix)
    {
        foreach (int look in Count(Looks))
        {
            // Texts count from 01 while Type counts from 0: look 0 reads Staff_Massage_01_Name,
            // look 19 Staff_Massage_20_Name.
            string key = $"{text}{look + 1:00}_";
            var row = new Row(prefix)
            {
                { "index", 100 + look },
                { "Type", look },
                { "Get Notice", 0 },
                { "Name", key + "Name" },
                { "Content", key + "Content" },
            };
            // Adds nine entries, Employ_00 to Employ_02, then Rest and Work likewise. The same
            // string names the entry and ends the key of its text, so renaming a moment changes
            // both.
            foreach (var line in from moment in new[] { "Employ", "Rest", "Work" } from n in Count(3) select $"{moment}_{n:00}")
                row.Add(line, key + line);
            yield return row;
        }
    }

    /// <summary>Lines are what the detail page calls the effects of a level. The first four wait at the door, the others for their
    /// facility.</summary>
    sealed record Manager(string Name, int Price, int Clothes, string First, string Second = "null", bool Waiting = false);

    /// <summary>
    /// The order matters beyond the index: the first six have a piece in every set, Harold and Vin
    /// only in the anniversary's. Clothes is a separate number that follows another order, Meshi
    /// having 103 and Mei 102, and it must be unique because it becomes the index of a wardrobe.
    /// </summary>
    static readonly Manager[] managers =
    [
        new("Pang", 2_000, 100, "Business_Work", "Business_Rest", Waiting: true),
        new("Luna", 6_000, 101, "Business_Call", Waiting: true),
        new("Meshi", 15_000, 103, "Business_Work", "Business_Rest", Waiting: true),
        new("Mei", 30_000, 102, "Business_Work", "Business_Rest", Waiting: true),
        new("Aily", 50_000, 104, "Business_Batch", "Business_Batches"),
        new("Wei", 90_000, 105, "Business_Swim", "Business_Shells"),
        new("Harold", 150_000, 107, "Business_Starfish"),
        new("Vin", 200_000, 106, "Business_Repair"),
    ];

    /// <summary>
    /// Indexes run from 10 for Pang to 17 for Vin. A manager with a single effect gets the word
    /// null as field_03, a string and not a missing value.
    /// </summary>
    public static IEnumerable<Row> Business =>
        managers.Select(
            (m, p) =>
                new Row("Staff_Business_")
                {
                    { "index", 10 + p },
                    { "lv", 1 },
                    { "get", m.Waiting ? 1 : 0 },
                    { "work work_time rest_time", 0 },
                    { "buy", m.Price },
                    { "time notice", 0 },
                    { "Clothes", m.Clothes },
                    { "name", "Name_" + m.Name },
                    { "content", $"Business_{m.Name}_Content" },
                    { "field_01", $"Business_{m.Name}_Task" },
                    { "field_02", m.First },
                    { "field_03", m.Second },
                    { "field_04", "Massage_Field_02" },
                    { "field_05", "null" },
                }
        );

    /// <summary>Sets of costumes, one piece for each of the first six; the anniversary dresses all eight. Crystals buy single pieces of the sets that
    /// have a price.</summary>
    static readonly (string Name, int Price, bool Single)[] sets =
    [
        ("Store", 80, true),
        ("Wonderland", 150, false),
        ("Halloween", 120, true),
        ("Starlight", 150, false),
        ("Christmas", 120, true),
        ("Jungle", 150, false),
        ("Anniversary", 100, true),
        ("Bunny", 180, false),
        ("Deepsea", 180, false),
        ("Frog", 180, false),
    ];

    /// <summary>
    /// Costumes and Clothes both take ids from here, so that a wardrobe refers to rows that exist.
    /// Set 8 and member 2, Meshi's Deepsea piece, give 1802; ids stay distinct as long as a set has
    /// at most 100 members.
    /// </summary>
    static int Costume(int set, int member) => 1000 + 100 * set + member;

    /// <summary>
    /// The 6 is the position of Anniversary in sets, repeated in CostumeNames and Clothes; moving
    /// that set means changing all three. Nine sets of six and one of eight make 62 rows.
    /// </summary>
    public static IEnumerable<Row> Costumes =>
        from set in Count(sets.Length)
        from member in Count(set == 6 ? 8 : 6)
        select new Row("Business_Staff_Costume_")
        {
            { "index", Costume(set, member) },
            { "Kind", set },
            { "Money_Kind", sets[set].Single ? 1 : 0 },
            { "Buy", sets[set].Price },
            { "Get", 0 },
            { "Name", $"Costume_{sets[set].Name}_{managers[member].Name}_Name" },
            { "Content", $"Costume_{sets[set].Name}_Content" },
            { "Icon", $"business/{managers[member].Name.ToLowerInvariant()}/{sets[set].Name.ToLowerInvariant()}" },
        };

    /// <summary>
    /// Walks the same pairs as Costumes and must build the same keys, or a costume's name would
    /// have no text. The text consists of references, which Texts resolves in each language, so no
    /// combination has to be translated by itself.
    /// </summary>
    public static IEnumerable<(string Key, string Text)> CostumeNames =>
        from set in Count(sets.Length)
        from member in Count(set == 6 ? 8 : 6)
        let m = managers[member].Name
        select ($"Costume_{sets[set].Name}_{m}_Name", $"[Name_{m}] · [Costume_{sets[set].Name}_Name]");

    /// <summary>What each of them has in the wardrobe; 0 is worn. Only the basic outfit is, at first.</summary>
    public static IEnumerable<Row> Clothes =>
        managers
            .Select((m, member) => (m, member))
            .OrderBy(x => x.m.Clothes)
            .Select(x =>
            {
                // The member's number was taken before the sorting by Clothes, as ids depend on
                // the place in managers. Pang gets 1000, 1100 and so on to 1900, Harold only 1606.
                int[] costumes = x.member < 6 ? [.. Count(sets.Length).Select(set => Costume(set, x.member))] : [Costume(6, x.member)];
                // CostumeEquip holds one entry for each id, in the same order, so the two lists
                // must stay equally long.
                return new Row("Business_Staff_Clothes_")
                {
                    { "index", x.m.Clothes },
                    { "Base_Set", 0 },
                    { "CostumeData", new { CostumeID = costumes, CostumeEquip = costumes.Select(_ => 1) } },
                };
            });

    /// <summary>The store sells the sets above, numbered alike.</summary>
    public static IEnumerable<Row> CostumeSets =>
        sets.Select(
            (s, set) =>
                new Row("Shop_Costume_")
                {
                    { "index", 100 + set },
                    { "Type", 3 },
                    { "Value Discount", 0 },
                    { "Name", "Costumes_" + s.Name },
                    { "Bouns_01 Bouns_02 Bouns_03 AllCollect", 0 },
                }
        );
}
