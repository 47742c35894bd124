using Mewbay.Game;

namespace Mewbay.Players;

// How he looks after those who work for him.
public sealed partial class Settler
{
    void Hire(StaffKind kind)
    {
        Press<UI_Staff_Employee>("Popup_Employ_Take");
        int before = kind.Hired;
        var desk = Open<UI_Staff_Employee>();
        Tap(desk.Below<SoapButton>().ElementAt(kind.Position));
        Pass(1);
        Press("Popup_Result_Pick");
        if (kind.Hired > before)
            Note($"somebody for the {kind.Name.ToLowerInvariant()}");
    }

    void Rest()
    {
        if (RestManager.instance.List_Cushions.FirstOrDefault(c => c.isEmpty) is not { } cushion)
            return;
        var list = Open<UI_Staff_Rest>(s => s.Set_Cushion(cushion));
        if (list.Below<SoapButton>().FirstOrDefault() is { } first)
            Tap(first);
        Leave();
    }

    /// <summary>Teaches whoever knows least, when there is catnip for it.</summary>
    void Train()
    {
        var pupil = StaffKind.All.SelectMany(kind => kind.Roster).Where(s => s is { get: 1, Idle: true }).MinBy(s => s.lv);
        if (pupil == null || StaffKind.All.First(kind => kind.Roster.Contains(pupil)).TrainingPrice(pupil.lv) > Money.Catnip.Owned)
            return;
        int level = pupil.lv;
        var detail = Open<UI_Staff_Detail>(s => s.Set_Staff(pupil));
        if (detail.Below<SoapButton>().FirstOrDefault(b => b.Label.Text.Contains(Texts.Icon(Money.Catnip.Icon))) is { } button)
            Tap(button);
        Press("Popup_Staff_Train");
        while (world.Screens.AnyVisible)
            Leave();
        if (pupil.lv > level)
            Note($"level {pupil.lv} for {Texts.Get(pupil.Book().Name)}");
    }

    /// <summary>A massage that was given often enough is improved, which costs nothing.</summary>
    void Practise()
    {
        int skill = Json_Skill_Massage.instance.Rows.FindIndex(s => s is { Skill_massage_get: 1, Progress: >= 1 });
        if (skill < 0)
            return;
        Open<UI_Popup_Massage_Skill_Info>(s => s.Open_Skill_Info(skill));
        Press("Skill_Button_Upgrade");
        Leave();
    }

    /// <summary>Nobody is left to work: crystals wake the one who has slept longest, or else a little advertisement.</summary>
    void Wake()
    {
        if (StaffKind.Massage.Roster.Where(s => s.Sleeps).MinBy(s => s.time) is not { } sleeper)
            return;
        var detail = Open<UI_Staff_Detail>(s => s.Set_Staff(sleeper));
        bool rich = Money.Crystal.Owned >= Math.Ceiling(sleeper.time / 300);
        if (detail.Below<SoapButton>().FirstOrDefault(b => b.Label.Text.Contains(rich ? "Icon_Crystal" : "\"ad\"")) is { } button)
            Tap(button);
        Leave();
    }
}
