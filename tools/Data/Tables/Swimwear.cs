namespace Mewbay.Data;

/// <summary>What the shop at the pool sells, a swimsuit and a tube for each of these guests. The first suit is a present: shells come only from
/// guests who swim.</summary>
public static class Swimwear
{
    static readonly string[] wearers =
    [
        "Apricot",
        "Biscotti",
        "Madame Plume",
        "Professor Sable",
        "Inkwell",
        "Pip",
        "Grandpa Oak",
        "Midnight",
        "Static",
        "Marbella",
        "Rico",
        "Snowpea",
        "Big Bjorn",
        "Domino",
        "Dahlia",
        "Pepper",
        "Miso",
        "Old Anchor",
        "Duchess Fern",
        "Waffles",
        "Tinker",
        "Sardine",
        "Nimbus",
        "Paprika",
    ];

    /// <summary>One number names a guest's suit and tube; 0 is none.</summary>
    public static int Of(string guest) => Array.IndexOf(wearers, guest) is >= 0 and var n ? 100 + n : 0;

    public static IEnumerable<Row> Suits => Rows("Suit", 0);
    public static IEnumerable<Row> Tubes => Rows("Tube", 20);

    public static IEnumerable<(string Key, string Text)> Names =>
        from piece in new[] { "Suit", "Tube" }
        from x in wearers.Select((guest, p) => (guest, Number: p + 1))
        select ($"{piece}_{x.Number:00}_Name", $"[Kind_{piece}] · [Name_{Guests.Key(x.guest)}]");

    static IEnumerable<Row> Rows(string piece, int first) =>
        wearers.Select(
            (guest, p) =>
            {
                // Every third piece is paid with apples, so that neither purse is idle.
                bool shells = p % 3 != 2;
                return new Row($"Waterpark_{piece}_")
                {
                    { "index", 100 + p },
                    { "Money_Kind", shells ? 1 : 0 },
                    { "Need_Honor", p == 0 ? 200 : 460 + 80 * p },
                    { "Add_Honor", 2 + p / 2 },
                    {
                        "Buy",
                        p == 0 ? first
                        : shells ? Rung.Round(30 + 15 * p + 6 * p * p)
                        : 15_000 * (p + 1)
                    },
                    { "Open Get Notice", 0 },
                    { "Name", $"{piece}_{p + 1:00}_Name" },
                    { "Content", $"{piece}_{p + 1:00}_Content" },
                    { "Field_01 Field_02", "null" },
                    { "Field_03", "Suit_For" },
                    { "Field_04", "Name_" + Guests.Key(guest) },
                };
            }
        );
}
