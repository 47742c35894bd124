using Mewbay.Engine;

namespace Mewbay.Game;

/// What the lessons are waiting for. Until they exist, nothing: a new player starts as if the first ones were done.
public sealed class TutorialManager : Manager<TutorialManager>
{
    /// The one switch for a game without its lessons.
    public const bool BaseIsDone = true;

    public bool Tutorial_Waterpark,
        Tutorial_Fishing,
        Tutorial_Promote,
        Tutorial_ScreenMove,
        Tutorial_Rest,
        Tutorial_Massage,
        Tutorial_GuideQuest;

    protected override void Start()
    {
        if (!BaseIsDone || Json_Tutorial_New.instance.Tutorial_Base_Complete[0].Tutorial_Get == 1)
            return;
        foreach (var line in Json_Tutorial_New.instance.Rows.Where(r => r.index < 30000))
            line.Tutorial_Get = 1;
        Json_Tutorial_New.instance.Save();
        // The first day begins when the lessons are over.
        Json_UserData.instance.UserData.UserData_D_Day = 1;
        Json_Achievement_Quest.instance.Count_Achievement(0, 1);
        QuestManager.instance.Accept_DailyQuest(1);
    }
}
