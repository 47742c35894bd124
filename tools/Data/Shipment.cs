/*
 * Gathers everything that ships when it is constructed: the design tables, then each text
 * collection compiled once per language. The main texts take in the furniture, swimwear and
 * costume names before the manual and shop texts are built on them and before anything is
 * compiled. Faults and missing keys are asked of the same three collections later.
 */
namespace Mewbay.Data;

/// <summary>All files that ship as data, made from their sources.</summary>
public sealed class Shipment
{
    readonly Texts main,
        manual,
        shop;

    public Shipment(string root)
    {
        string texts = Path.Combine(root, "texts");
        main = new(texts);
        main.Add(Furniture.Names);
        main.Add(Swimwear.Names);
        main.Add(Staff.CostumeNames);
        manual = new(Path.Combine(texts, "manual"), main);
        shop = new(Path.Combine(texts, "shop"), main);
        Files =
        [
            .. Tables.All.Select(t => (t.File, t.Text)),
            .. Words(main, "Language", "Text_translation"),
            .. Words(manual, "ManualText", "Manual_Text"),
            .. Words(shop, "ShopText", "Shop_Text"),
        ];
    }

    /// <summary>By path in the resources.</summary>
    public (string Path, string Text)[] Files { get; }

    public IEnumerable<string> Faults => [.. main.Faults, .. manual.Faults, .. shop.Faults];

    public IEnumerable<string> Missing(string language) => [.. main.Missing(language), .. manual.Missing(language), .. shop.Missing(language)];

    static IEnumerable<(string, string)> Words(Texts texts, string folder, string name)
    {
        // The number in the file name is the language's place in `Texts.Languages`, in two digits,
        // so reordering that list renames the files.
        for (int n = 0; n < Texts.Languages.Length; n++)
            yield return ($"00_JSON/{folder}/{n:00}_{name}_{Texts.Languages[n]}.json", texts.Compile(Texts.Languages[n]));
        // Only the main texts ship English a second time, under a name without a number.
        if (folder == "Language")
            yield return ($"00_JSON/{folder}/{name}_{Texts.English}.json", texts.Compile(Texts.English));
    }
}
