/*
 * Checks that quests, reports, goals and daily errands can be fulfilled, and that their rows agree
 * with the enums of the game. Report is matched with the position of a row, while Goal and
 * DailyQuest are matched with a type column. A new member of Report therefore needs its row at the
 * same place. Limits are mostly counted from other tables, so removing guests, furniture or wigs
 * there can make a goal here too high.
 */
using Mewbay.Game;
using Xunit;

namespace Mewbay.Tests.Data;

public class QuestRules
{
    readonly Book book = new();

    [Fact]
    public void Lines_ask_for_more_each_time_they_ask_again()
    {
        foreach (
            var (table, prefix) in new[]
            {
                ("23_Guide_Quest", "Guide_"),
                ("26_Aily_Quest", "Aily_"),
                ("31_Wei_Quest", "Wei_"),
                ("25_Luna_Quest", "Luna_"),
                ("66_Fishing_Guide_Quest", "Harold_"),
            }
        )
        {
            // Rows with the same name are one request that comes back, and its Clear_Value has to
            // grow from row to row: 5, 10, 20 passes, 5, 20, 10 fails. Requests with other names
            // may stand between them.
            var line = book[table];
            line.CountsFrom(100).Each(prefix + "Reward_Value", x => x > 0).Each($"{prefix}Now_Value {prefix}Clear_Check", x => x == 0);
            foreach (var same in line.Lines.GroupBy(r => r.Text(prefix + "Name")))
                line.Where(r => r.Text(prefix + "Name") == same.Key).Rises(prefix + "Clear_Value");
        }
        // One bag from the store is enough.
        var bags = book["33_Shop_Money"].Lines.Where(r => r["index"] is >= 120 and < 130);
        // Position 14 of the guide's quests may not ask for more than the smallest of the bags
        // gives, those with index 120 to 129.
        book["23_Guide_Quest"].Has(book["23_Guide_Quest"][14]["Guide_Clear_Value"] <= bags.Min(r => r["Shop_Money_Reward_Value"]));
        book.Check();
    }

    [Fact]
    public void Reports_can_be_earned()
    {
        var reports = book["15_Report"];
        // The position of a row is its number in Report. Names are compared without underscores:
        // Report_Warm_Towels_Name becomes ReportWarmTowelsName, which needs WarmTowels at that
        // position.
        reports
            .Has(reports.Count == Enum.GetValues<Report>().Length)
            .CountsFrom(1000)
            .All("Report_Name", r => r.Text("Report_Name").Replace("_", "") == $"Report{(Report)r.Position}Name")
            .Each("Report_Check_num Report_Get Report_Honor_Get", x => x == 0)
            .Each("Report_grade", x => x is >= 0 and <= 3)
            .Each("Report_Honor", x => x is >= 0 and <= 5)
            .Has(reports.Lines.Sum(r => r["Report_Honor"]) <= 150)
            // The strike is rolled only when its count has been reached, and nothing counts it before.
            .All("Report_Max_Num", r => r["Report_Max_Num"] >= 1 || r.Position == (int)Report.Strike)
            .Has(reports[(int)Report.Strike]["Report_Max_Num"] == 0);
        // These tell of something that happens once, so a count above 1 could not be reached. A
        // new report of that sort has to be added here to be checked.
        Report[] once =
        [
            Report.OpeningDay,
            Report.WarmTowels,
            Report.ThirtyDays,
            Report.IceCubes,
            Report.MeiArrives,
            Report.Seaweed,
            Report.TenFriends,
            Report.LunaArrives,
            Report.CropCircle,
            Report.SalonOpens,
            Report.OffKey,
            Report.GiraffeGone,
            Report.HotdogGone,
            Report.BearAtTheDoor,
            Report.BearHug,
            Report.WaterparkOpens,
            Report.DiceFour,
            Report.DiceEleven,
            Report.DiceSixteen,
            Report.DiceTwenty,
            Report.ToyTable,
            Report.RedNose,
            Report.Waterfall,
            Report.Snowball,
            Report.Gardener,
            Report.AlbatrossLost,
            Report.FashionShow,
            Report.MoonAndPearl,
            Report.Comet,
            Report.PalmCushion,
            Report.PalmShaken,
            Report.PalmTreasures,
            Report.CrowDeal,
            Report.Birthday,
            Report.AlbumFounders,
            Report.DockOpens,
            Report.FineShop,
            Report.OldAcquaintance,
            Report.BoatsIn,
            Report.SecondBirthday,
        ];
        reports.Where(r => once.Contains((Report)r.Position)).Each("Report_Max_Num", x => x == 1);
        book.Check();
    }

    [Fact]
    public void Goals_can_be_reached()
    {
        var goals = book["19_Achievement_Quest"];
        // Distinct keeps the order in which the types first appear, so each Goal needs at least
        // one row, and their first rows have to follow the order of the enum.
        goals
            .Rises()
            .Each("Achievement_Quest_Count Achievement_Quest_Complete", x => x == 0)
            .Each("Achievement_Quest_Reward", x => x is >= 0 and <= 6)
            .Each("Achievement_Quest_Reward_Ad", x => x is 0 or 1)
            .Each("Achievement_Quest_Max_Count Achievement_Quest_Reward_Value", x => x >= 1)
            .All("Achievement_Quest_Content", r => r.Text("Achievement_Quest_Content") == $"Achievement_{(Goal)r["Achievement_Quest_Type"]}")
            .Has(goals.Lines.Select(r => (Goal)r["Achievement_Quest_Type"]).Distinct().SequenceEqual(Enum.GetValues<Goal>()));

        // Presents from closed feasts and reports without a teller don't count.
        Most(Goal.Guests, book["13_Guest"].Lines.Count(r => r["Guest_Type"] == 0));
        // Counts the pieces whose event is 0, 7 or 9 in the four tables. Each table has its own
        // prefix for the column.
        Most(
            Goal.Pieces,
            new[]
            {
                ("01_object_massage", "Massage_"),
                ("02_object_restroom", "Restroom_"),
                ("03_object_hair", "Hair_"),
                ("27_Object_Waterpark", "Waterpark_"),
            }.Sum(x => book[x.Item1].Lines.Count(r => r[x.Item2 + "event"] is 0 or 7 or 9))
        );
        Most(Goal.Skills, book["07_skill_massage"].Lines.Count(r => r["Skill_Massge_type"] != 1));
        Most(Goal.Wigs, book["09_Hair_Wig"].Lines.Count(r => r["Hair_Wig_type"] != 1));
        // A fixed number, which doesn't follow the report table when that grows or shrinks.
        Most(Goal.Reports, 90);
        foreach (var once in new[] { Goal.Salon, Goal.Waterpark, Goal.Wei })
            Most(once, 1);
        book.Check();

        // Applies to all steps of a goal, so the highest one is what counts: with 30 guests of
        // type 0, a step that asks for 31 fails. The last argument words the complaint with the
        // limit.
        void Most(Goal goal, int most) =>
            goals.Where(r => (Goal)r["Achievement_Quest_Type"] == goal).Each("Achievement_Quest_Max_Count", x => x <= most, $"at most {most}");
    }

    [Fact]
    public void Every_day_has_errands()
    {
        var errands = book["99_Daily_Quest_List"];
        // The first row is exempt from the rule for names and from the count of types. Among the
        // others, five different types out of 0, 1, 2, 3, 4 and 7 must be open from the start: 0,
        // 1, 2, 3, 7 is enough, while five rows of type 0 count as one. Types 8 and 9, and all
        // errands with reward type 2, wait until at least 200.
        errands
            .All("Daily_Quest_Content", r => r.Position == 0 || r.Text("Daily_Quest_Content") == $"Daily_{(DailyQuest)r["Daily_Quest_Type"]}")
            .Each("Daily_Quest_Reward_Type", x => x is 0 or 1 or 2)
            .Each("Daily_Quest_Max_Count Daily_Quest_Reward_Value", x => x >= 1)
            .Each("Daily_Quest_Open Daily_Quest_Count Daily_Quest_Accept Daily_Quest_Complete", x => x == 0)
            .Has(errands[0]["Daily_Quest_Max_Count"] is >= 1 and <= 5)
            .Has(
                errands
                    .Lines.Skip(1)
                    .Where(r => r["Daily_Quest_Require_Open_Value"] == 0)
                    .Select(r => r["Daily_Quest_Type"])
                    .Distinct()
                    .Count(t => t is 0 or 1 or 2 or 3 or 4 or 7) >= 5
            )
            .Where(r => r["Daily_Quest_Type"] is 8 or 9 || r["Daily_Quest_Reward_Type"] == 2)
            .Each("Daily_Quest_Require_Open_Value", x => x >= 200);
        // Both tracks last seven days, and none of their rewards may be marked as taken.
        foreach (var track in new[] { "24_Attend_Reward", "47_Starter_Attend" })
            book[track].Has(book[track].Count == 7).Each("Attend_Reward_Get", x => x == 0);
        book.Check();
    }
}
