using Mewbay.Engine;

namespace Mewbay.Game;

/// What the lessons are waiting for. Until they exist, nothing: a new player starts as if he had skipped the first ones.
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
        var lessons = Json_Tutorial_New.instance;
        if (!BaseIsDone || lessons.IsDone(t => t.Tutorial_Rest_Complete))
            return;
        if (!lessons.IsDone(t => t.Tutorial_Base_Complete))
            Tutorial_AllSkip();
        foreach (var line in lessons.Rows.Where(r => r.index < 30000))
            line.Tutorial_Get = 1;
        lessons.Save();
    }

    /// Who skips the lessons gets what they would have brought him: a mat, a masseur, a skill, and the pay for one massage.
    static void Tutorial_AllSkip()
    {
        var user = Json_UserData.instance.UserData;
        var mat = Json_Object_Massage.instance.List_Massage_Table_01[0];
        var skill = Json_Skill_Massage.instance.Rows[0];
        (mat.get, mat.set) = (1, 1);
        Json_Object_Massage.instance.Save();
        user.UserData_Honor += mat.add_honor;
        EmployeeManager.instance.TutorialSkip_Employee();
        user.UserData_Apple += mat.add_ability + skill.Tip + Json_Staff_Massage.instance.Rows[0].tip;
        user.UserData_Churu++;
        Json_Skill_Massage.instance.Get_Skill(skill.index);

        // The first day begins when the lessons are over.
        user.UserData_D_Day = 1;
        Json_UserData.instance.Save();
        Deeds.Count(Deed.DayPlayed);
        QuestManager.instance.Accept_DailyQuest(1);
    }
}
