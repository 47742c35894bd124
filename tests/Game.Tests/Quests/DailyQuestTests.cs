/*
 * Checks which quests Accept_DailyQuest draws for a day and when a new day replaces them. The
 * tests steer the draw by opening rows of the quest table and by setting the user's progress, then
 * count the rows marked as accepted. Tables and managers are reached through static instances, so
 * the resort has to be open first, which the field sees to.
 */
using Mewbay.Game;
using Xunit;

namespace Mewbay.Tests;

public class DailyQuestTests
{
    readonly Resort resort = new Resort().Open();

    static List<Data_DailtyQuest> Rows => Json_Daily_Quest.instance.Rows;

    /// <summary>
    /// Searched anew at each use, so it shows the quests as they are after the latest draw.
    /// </summary>
    static List<Data_DailtyQuest> Today => Rows.FindAll(q => q.Daily_Quest_Accept == 1);

    /// <summary>Opens the first so many kinds of quests.</summary>
    static void Open(int kinds)
    {
        // Types count from 0: Open(3) leaves types 0, 1 and 2 open, and Open(0) closes every row.
        foreach (var row in Rows)
            row.Daily_Quest_Open = row.Daily_Quest_Type < kinds ? 1 : 0;
    }

    [Theory]
    [InlineData(10, 5)]
    [InlineData(3, 3)]
    [InlineData(0, 0)]
    public void A_day_brings_up_to_five_quests_of_different_kinds(int kinds, int quests)
    {
        Open(kinds);
        for (int day = 0; day < 20; day++)
        {
            // Every row is marked as counted and claimed, so the last check of the turn shows that
            // a draw wipes both, also on rows it doesn't choose.
            Rows.ForEach(q => (q.Daily_Quest_Count, q.Daily_Quest_Complete) = (1, 1));
            QuestManager.instance.Accept_DailyQuest(1);
            // As many types as quests means that no type comes twice. With three open types a day
            // has three quests, with ten it stops at five.
            Assert.Equal(quests, Today.DistinctBy(q => q.Daily_Quest_Type).Count());
            Assert.Equal(quests, Today.Count);
            Assert.DoesNotContain(Rows[0], Today);
            Assert.All(Rows, q => Assert.Equal((0, 0), (q.Daily_Quest_Count, q.Daily_Quest_Complete)));
        }
    }

    /// <summary>Haircuts can be asked for once there is a salon, wigs once it has a stand, and on the first day trash once somebody has rested.</summary>
    [Theory]
    [InlineData(0, false, 0, 1, 0)]
    [InlineData(0, false, 1, 1, 1)]
    [InlineData(0, false, 0, 2, 1)]
    [InlineData(1, false, 0, 1, 1)]
    [InlineData(1, true, 0, 1, 2)]
    public void A_day_asks_for_nothing_that_cannot_be_done(int salon, bool stand, int rested, int day, int quests)
    {
        Json_Tutorial_New.instance.Tutorial_Rest_Complete.ForEach(line => line.Tutorial_Get = rested);
        Json_UserData.instance.UserData.UserData_D_Day = day;
        Json_UserData.instance.UserData.UserData_Hair_Open = salon;
        Json_UserData.instance.UserData.UserData_Hair_Salestand_Open = stand ? 2 : 0;
        Json_Object_Hair.instance["Hair_SaleStand"][0].get = 1;
        // Only types from 7 up are open, so the number of quests drawn tells directly which
        // conditions were met.
        foreach (var row in Rows)
            row.Daily_Quest_Open = row.Daily_Quest_Type >= 7 ? 1 : 0;
        QuestManager.instance.Accept_DailyQuest(1);
        Assert.Equal(quests, Today.Count);
    }

    [Fact]
    public void New_quests_come_with_the_new_day_only()
    {
        QuestManager.instance.Accept_DailyQuest(1);
        var quest = Today[0];
        quest.Daily_Quest_Complete = 1;
        // The date is still the same, so this check must leave the claimed quest alone. Only after
        // the clock has moved on by a day does the next one draw again.
        TimeManager.instance.Check_DayChange();
        Assert.Equal(1, quest.Daily_Quest_Complete);
        Json_Daily_Quest.instance.Count_DailyQuest(Today[1].Counts, double.MaxValue);
        resort.Clock.Now = resort.Clock.Now.AddDays(1);
        TimeManager.instance.GetServerTime(TimeType.DayChange);
        Assert.Equal((0, 5, false), (quest.Daily_Quest_Complete, Today.Count, Json_Daily_Quest.instance.isComplete));
    }
}
