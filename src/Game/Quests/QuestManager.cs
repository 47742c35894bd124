using Mewbay.Engine;

namespace Mewbay.Game;

public sealed class QuestManager : Manager<QuestManager>
{
    /// Draws the quests of the day: on a new one, or when forced with 1.
    public void Accept_DailyQuest(int force) { }
}
