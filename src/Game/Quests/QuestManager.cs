using Mewbay.Engine;

namespace Mewbay.Game;

public sealed class QuestManager : Manager<QuestManager>
{
    const int QuestsADay = 5;

    /// <summary>Draws the quests of the day: on a new one, when forced with 1, or when those of today are lost.</summary>
    public void Accept_DailyQuest(int ForceAble)
    {
        var table = Json_Daily_Quest.instance;
        if (ForceAble != 1 && !TimeManager.instance.Change_Day && !table.IsLost)
            return;
        table.IsLost = false;
        // The first row is the bonus for claiming the others; it is there every day.
        var quests = table.Rows[1..];
        foreach (var row in table.Rows)
            (row.Daily_Quest_Count, row.Daily_Quest_Complete) = (0, 0);
        foreach (var row in quests)
            row.Daily_Quest_Accept = 0;
        var open = quests.FindAll(q => q.Daily_Quest_Open == 1 && Possible(q.Counts));
        for (int n = 0; n < QuestsADay && open.Count > 0; n++)
        {
            var drawn = World.Chance.Pick(open);
            drawn.Daily_Quest_Accept = 1;
            open.RemoveAll(q => q.Counts == drawn.Counts);
        }
        table.Check_Complete();
        table.Save();
    }

    static bool Possible(DailyQuest quest) =>
        quest switch
        {
            DailyQuest.Trash => ItemManager.TrashComes,
            DailyQuest.Wigs => Data_Hair_SaleStand.instance.isEnable,
            DailyQuest.Haircuts => StaffKind.Hair.Open,
            _ => true,
        };
}
