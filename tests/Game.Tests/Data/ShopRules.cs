/*
 * Pins down rows of the shop, package, wig and gacha tables that the game relies on. Each test
 * looks its tables up by name in a Book, chains conditions on their rows and columns, and closes
 * with book.Check(), so a new condition goes before that call. A table's indexer and Position
 * count rows from 0, while Find takes the value of the index column. Several names in one string,
 * parted by spaces, put the same condition on each of those columns.
 */
using Xunit;

namespace Mewbay.Tests.Data;

public class ShopRules
{
    readonly Book book = new();

    [Fact]
    public void Shelves_are_where_the_shops_look()
    {
        // Find gives nothing for an index that is absent, and the pattern then makes the condition
        // false instead of throwing.
        var old = book["20_Shop"];
        old.Has(old.Find(100) is { } booster && booster["Shop_Kind"] == 0 && booster["Shop_Remaintime"] == 0);
        // Each block of ten must hold exactly five rows, with their kinds in this order. A sixth
        // row at 115, or two rows changing places, breaks the sequence even if each row is right
        // by itself.
        foreach (int first in new[] { 110, 120, 130 })
            old.Has(old.Lines.Where(r => r["index"] >= first && r["index"] < first + 10).Select(r => r["Shop_Kind"]).SequenceEqual([1, 2, 2, 2, 3]));
        old.Where(r => r["Shop_Kind"] == 2).Each("Shop_Money_Value", x => x > 0);
        old.Where(r => r["Shop_Kind"] is 1 or 3).Each("Shop_Buy_Max_Count", x => x > 0);

        var money = book["33_Shop_Money"];
        money
            .Has(money[0]["Shop_Money_Type"] == 0 && money[1]["Shop_Money_Type"] == 1)
            .Each("Shop_Money_Buy_Count Shop_Money_Remaintime", x => x == 0);
        // These five rows must be of type 1, so they also fall under the conditions on count and
        // cooldown below.
        foreach (int first in new[] { 110, 120, 130, 140, 150 })
            money.Has(money.Find(first) is { } ad && ad["Shop_Money_Type"] == 1, $"{first} is the row for an ad");
        money
            .Where(r => r["Shop_Money_Type"] == 1)
            .Each("Shop_Money_Buy_Max_Count", x => x > 0)
            .Each("Shop_Money_Cooltime", x => x is > 0 and < 3600);
        // A pack of crystals would be given away at every tap.
        money.Where(r => r["index"] < 110).Each("Shop_Money_Type", x => x is 0 or 1);
        // Since rows below 110 may only be of type 0 or 1, this condition concerns rows from 110
        // upwards.
        money.Where(r => r["Shop_Money_Type"] == 2).Each("Shop_Money_Value", x => x > 0);
        book.Check();
    }

    [Fact]
    public void Packages_open_in_their_order_and_have_limits()
    {
        var packages = book["35_Shop_Package"];
        // These are positions, not indexes. A position missing from a list must hold 0: position 9
        // expects open 1 and count 1, position 3 expects 0 and -1, and position 5 expects 0 and 0.
        // Moving a row therefore means changing the lists too.
        int[] open = [1, 9, 10, 13],
            once = [0, 4, 7, 9, 10, 12, 13],
            again = [3, 11];
        packages
            .Has(packages.Count == 14)
            .Rises()
            .All("Shop_Package_Open", r => r["Shop_Package_Open"] == (open.Contains(r.Position) ? 1 : 0))
            .All("Shop_Package_Buy_Max_Count", r => r["Shop_Package_Buy_Max_Count"] == (once.Contains(r.Position) ? 1 : again.Contains(r.Position) ? -1 : 0));
        var sets = book["32_Shop_Furniture"];
        sets.Has(sets.Count == 7).Rises().Each("Shop_Furniture_Type", x => x == 3);
        book.Check();
    }

    [Fact]
    public void Wigs_and_their_stand_start_empty()
    {
        var wigs = book["09_Hair_Wig"];
        // Thirty rows counted from 100 give the indexes 100 to 129, so Find(120) is the row at
        // position 20. Were it missing, Value would throw and end the test before Check is
        // reached.
        wigs.Has(wigs.Count == 30)
            .CountsFrom(100)
            .Each(
                "Hair_Wig_Lv Hair_Wig_Value Hair_Wig_Open Hair_Wig_Crafting Hair_Wig_Craft_Time Hair_Wig_Exp Hair_Wig_Get Hair_Wig_Expected_Value",
                x => x == 0
            )
            .Each("Hair_Wig_Stand", x => x == -1)
            .Each("Hair_Wig_type", x => x is 0 or 1 or 2)
            // The lesson insists on the first one, whatever the player has left.
            .Has(wigs[0]["Hair_Wig_Buy"] == 0 && wigs[0]["Hair_Wig_Need_Honor"] <= 200 && wigs[0]["Hair_Wig_type"] == 0)
            .Has(wigs.Find(120)!.Value["Hair_Wig_type"] == 1);
        // The numbers are offsets from 100: 15 stands for the wig with index 115.
        foreach (int wanted in new[] { 1, 3, 4, 7, 15 })
            wigs.Where(r => r["index"] == 100 + wanted).Each("Hair_Wig_type", x => x == 0);
        book["10_Salestand_Item"].CountsFrom(0).Each("Salestand_Item_Index", x => x == -1).Each("Salestand_Item_Value", x => x == 0);
        book.Check();
    }

    [Fact]
    public void The_palm_always_has_something_to_drop()
    {
        var goods = book["43_Gacha_List_Table"];
        // The division drops the remainder, so a row with index 2345 must be of kind 2. That is
        // why the filter from 2000 upwards below leaves out kind 1.
        goods
            .Rises()
            .All("Gacha_List_Kind", r => r["Gacha_List_Kind"] == r["index"] / 1000)
            .Each("Gacha_List_Class", x => x is >= 1 and <= 4)
            .Each("Gacha_List_Get Gacha_List_Rotation", x => x == 0);
        goods
            .Where(r => r["index"] >= 2000)
            .Each("Gacha_List_Money", x => x == 0)
            .Each("Gacha_List_Mileage", x => x > 0)
            .All("Gacha_Mileage_Cost", r => r["Gacha_Mileage_Cost"] > r["Gacha_List_Mileage"]);

        // Gacha_List_index refers to a different table for each kind, so the rows are narrowed to
        // one kind before they are matched with its table.
        foreach (var (kind, table) in new[] { (2, "46_Guest_Costume_table"), (4, "13_Guest"), (5, "07_skill_massage"), (6, "09_Hair_Wig") })
            goods.Where(r => r["Gacha_List_Kind"] == kind).Names("Gacha_List_index", book[table]);
        // The flag completes the name of a column, as in Gacha_List_Type_AD. One row of kind 1 in
        // each listed grade is enough.
        foreach (var (flag, grades) in new[] { ("Apple", new[] { 1, 2 }), ("AD", [1, 2]), ("Crystal", [2, 3]) })
            goods.Has(
                grades.All(g => goods.Lines.Any(r => r["Gacha_List_Kind"] == 1 && r["Gacha_List_Class"] == g && r["Gacha_List_Type_" + flag] == 1)),
                $"{flag} has money of the grades"
            );
        for (int week = 1; week <= 3; week++)
        {
            // Kept as an array because four searches below go through the same rows.
            var costumes = goods.Lines.Where(r => r["Gacha_List_Kind"] == 2 && r["Gacha_List_Rotation_Week"] == week).ToArray();
            goods.Has(
                new[] { 3, 4 }.All(g => costumes.Any(r => r["Gacha_List_Class"] == g && r["Gacha_List_Type_Crystal"] == 1)),
                $"week {week} has fine costumes for crystals"
            );
            goods.Has(
                costumes.Any(r => r["Gacha_List_Type_Apple"] == 1) && costumes.Any(r => r["Gacha_List_Type_AD"] == 1),
                $"week {week} has costumes for everybody"
            );
        }
        var furniture = goods.Where(r => r["Gacha_List_Kind"] == 3);
        // Groups come in the order in which their weeks first appear, hence the sorting. The six
        // counts add up to 32, and a week without rows would have no group at all and so break the
        // sequence.
        furniture
            .Has(furniture.Count == 32)
            .Has(
                furniture
                    .Lines.GroupBy(r => r["Gacha_List_Rotation_Week"])
                    .OrderBy(g => g.Key)
                    .Select(g => (g.Key, g.Count()))
                    .SequenceEqual([(1, 6), (2, 6), (3, 5), (4, 5), (5, 5), (6, 5)])
            );
        foreach (int kind in new[] { 4, 5, 6 })
            goods.Has(goods.Lines.Any(r => r["Gacha_List_Kind"] == kind && r["Gacha_List_Type_Crystal"] == 1), $"kind {kind} falls for crystals");

        // A shake must cost more than it gives back.
        double Mean(string flag, int grade, int money) =>
            goods
                .Lines.Where(r => r["Gacha_List_Kind"] == 1 && r["Gacha_List_Class"] == grade && r["Gacha_List_Type_" + flag] == 1)
                .Average(r => r["Gacha_List_Money"] == money ? r["Gacha_List_Money_Value"] : 0);
        // Mean counts a row that pays another money as 0 but keeps it in the divisor: 300, 0 and 0
        // average 100. Each mean is then weighted by grade, so apple means of 10,000 and 20,000
        // give 7,500 + 4,000 = 11,500, just under the limit. Average throws if a grade has no row
        // with the flag.
        goods
            .Has(.75 * Mean("Apple", 1, 1) + .2 * Mean("Apple", 2, 1) < 12_000)
            .Has(.717 * Mean("Crystal", 2, 4) + .143 * Mean("Crystal", 3, 4) < 20);
        book.Check();
    }
}
