/*
 * Checks the tables of staff, their slots, massage skills, managers and wardrobes against each
 * other and against the Role and SkillId of the game. Each test takes its tables from a Book,
 * chains conditions on their rows and ends with book.Check(). Many conditions depend on the
 * position of a row and not only on its index, so inserting or sorting rows can break them though
 * no value has changed.
 */
using Mewbay.Game;
using Xunit;

namespace Mewbay.Tests.Data;

public class StaffRules
{
    readonly Book book = new();

    [Fact]
    public void Places_for_staff_are_free_and_match_their_slots()
    {
        // Massage and hair staff have tables of the same shape, whose columns differ only in the
        // prefix: with lv it gives Staff_Massage_lv or Staff_Hair_lv. A condition added here holds
        // for both.
        foreach (
            var (staff, slots, prefix) in new[]
            {
                ("05_staff_massage", "11_Staff_Massage_Inven", "Staff_Massage_"),
                ("06_staff_hair", "12_Staff_Hair_Inven", "Staff_Hair_"),
            }
        )
        {
            book[staff]
                .Has(book[staff].Count == 8)
                .Has(book[slots].Count == 8)
                .Each("index", x => x > 0)
                .Each($"{prefix}get {prefix}type {prefix}stat {prefix}work {prefix}tired {prefix}time {prefix}training", x => x == 0)
                .Each(prefix + "inven", x => x == -1)
                .Each(prefix + "lv", x => x == 1);
            // An empty slot has -1 as its index but 0 in the other two columns, so the two values
            // can't be checked together.
            book[slots].Each($"{prefix}inven_get {prefix}inven_cooltime", x => x == 0).Each(prefix + "inven_index", x => x == -1);
        }
        // Four rows counted from 0 give the indexes 0 to 3.
        book["08_cushion_restroom"]
            .Has(book["08_cushion_restroom"].Count == 4)
            .CountsFrom(0)
            .Each("Cushion_staff Cushion_position", x => x == -1)
            .Each("Cushion_using Cushion_time", x => x == 0);
        // Type must repeat the position of the row, 0 to 19, so a new look can only go at the end,
        // and the count rises with it.
        foreach (
            var (looks, prefix) in new[]
            {
                ("16_Dictionary_Staff_Massage", "Dictionary_Staff_Massage_"),
                ("17_Dictionary_Staff_Hair", "Dictionary_Staff_Hair_"),
            }
        )
            book[looks]
                .Has(book[looks].Count == 20)
                .All(prefix + "Type", r => r[prefix + "Type"] == r.Position)
                .Each($"{prefix}Get {prefix}Notice", x => x == 0);
        book.Check();
    }

    [Fact]
    public void Skills_are_as_quests_and_formulas_expect_them()
    {
        var skills = book["07_skill_massage"];
        // Looks a skill up by its index and throws if there is none, which ends the test at once.
        int Honor(int skill) => skills.Find(skill)!.Value["Skill_massage_honor"];
        // The indexes run from 1000 to 1051. The "null" compared here is a word in the table, not
        // a missing value, and only skills of type 0 may have it. The limits on honor are upper
        // bounds: a skill may become cheaper without breaking them, but not dearer.
        skills
            .Has(skills.Count == 52)
            .CountsFrom(1000)
            .Each("Skill_massage_lv Skill_massage_public", x => x == 1)
            .Each("Skill_massage_open Skill_massage_get Skill_massage_exp Skill_massage_notice", x => x == 0)
            .Each("Skill_massage_time", x => x is >= 20 and <= 60)
            .Each("Skill_Massge_shorten", x => x is >= 0 and <= 4)
            .Each("Skill_Massge_type", x => x is 0 or 1 or 2)
            .All("Skill_Massage_field_07", r => r["Skill_Massge_type"] == 0 || r.Text("Skill_Massage_field_07") != "null")
            .Has(skills[0]["Skill_massage_honor"] == 0)
            .Has(Honor(SkillId.OilOfHappiness) <= 5 && Honor(SkillId.PinkSalt) <= 60 && Honor(SkillId.Aloe) <= 110)
            .Has(skills.Find(SkillId.PumpkinMask)!.Value["Skill_Massge_type"] == 1);
        // These must be of type 0, unlike PumpkinMask, which must be of type 1.
        int[] bought =
        [
            SkillId.HotStones, SkillId.OilOfHappiness, SkillId.WarmTowels, SkillId.PinkSalt, SkillId.Aloe, SkillId.IceCubes, SkillId.Seaweed,
        ];
        foreach (int skill in bought)
            skills.Where(r => r["index"] == skill).Each("Skill_Massge_type", x => x == 0);
        book.Check();
    }

    [Fact]
    public void Managers_and_their_wardrobes_fit()
    {
        var managers = book["04_staff_business"];
        // Rows of clothes have an order of their own. Each is traced back to the first manager who
        // names it: the third row belongs to the manager at position 3 and the fourth to the one
        // at position 2. First throws if no manager names a row.
        var clothes = book["37_Business_Staff_Clothes"];
        var costumes = book["36_Business_Staff_Costume"];
        // Position is cast to Role, so the row with index 10 must carry the name of the role with
        // value 0. A new role needs a row at its own position, and the lists of eight below must
        // grow with it. Positions 0 to 3 are owned from the start.
        managers
            .Has(managers.Count == Enum.GetValues<Role>().Length)
            .CountsFrom(10)
            .All("Staff_Business_name", r => r.Text("Staff_Business_name") == $"Name_{(Role)r.Position}")
            .Each("Staff_Business_lv", x => x == 1)
            .Each("Staff_Business_buy", x => x > 0)
            .Each("Staff_Business_work Staff_Business_work_time Staff_Business_rest_time Staff_Business_time Staff_Business_notice", x => x == 0)
            // Only the later ones are called by the opening of their facility.
            .All("Staff_Business_get", r => r["Staff_Business_get"] == (r.Position < 4 ? 1 : 0))
            .Names("Staff_Business_Clothes", clothes)
            .Has(managers.Lines.Select(r => r["Staff_Business_Clothes"]).Distinct().Count() == 8);

        // The pictures of the wardrobe are loaded for Pang, Luna, Mei, Meshi, Aily, Wei, Vin, Harold.
        clothes.Has(
            clothes
                .Lines.Select(r => managers.Lines.First(m => m["Staff_Business_Clothes"] == r["index"]).Position)
                .SequenceEqual([0, 1, 3, 2, 4, 5, 7, 6])
        );
        // The costume data holds two lists side by side. CostumeEquip must have a 1 for each entry
        // of CostumeID, so three ids need exactly [1, 1, 1].
        foreach (var row in clothes.Lines)
        {
            var worn = row.Row.GetProperty("Business_Staff_Clothes_CostumeData");
            int[] ids = [.. worn.GetProperty("CostumeID").EnumerateArray().Select(x => x.GetInt32())];
            clothes.Has(worn.GetProperty("CostumeEquip").EnumerateArray().Select(x => x.GetInt32()).SequenceEqual(ids.Select(_ => 1)));
            // A manager with a single costume must have one of kind 6. Otherwise the place in the
            // list is the kind: the first id is of kind 0, the second of kind 1, and so on.
            clothes.Has(ids.Select((id, set) => costumes.Find(id)!.Value["Business_Staff_Costume_Kind"] == (ids.Length == 1 ? 6 : set)).All(x => x));
        }
        clothes.Each("Business_Staff_Clothes_Base_Set", x => x == 0);

        var sets = book["34_Shop_Costume"];
        // Kind is a position in the table of sets and also fixes the hundred of the index: kind 6
        // lies from 1600 to 1699. Each of the ten sets has six costumes except set 6, which has
        // eight.
        costumes
            .All("index", r => r["index"] / 100 == 10 + r["Business_Staff_Costume_Kind"])
            .Each("Business_Staff_Costume_Money_Kind", x => x is 0 or 1)
            .Each("Business_Staff_Costume_Buy", x => x > 0)
            .Each("Business_Staff_Costume_Get", x => x == 0)
            .Has(
                Enumerable.Range(0, sets.Count).All(set => costumes.Lines.Count(r => r["Business_Staff_Costume_Kind"] == set) == (set == 6 ? 8 : 6))
            );
        sets.Has(sets.Count == 10).CountsFrom(100).Each("Shop_Costume_Type", x => x == 3);
        book.Check();
    }
}
