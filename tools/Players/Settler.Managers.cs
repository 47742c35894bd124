using Mewbay.Game;

namespace Mewbay.Players;

// Those who run the resort for him.
public sealed partial class Settler
{
    static void ForgetManagers()
    {
        foreach (var quest in Giver.Guide.Quests.Where(quest => quest.index is 109 or 117 or 124 or 128))
            quest.Clear_Check = 1;
    }

    /// Whom he could hire, and who has learned enough for the next level.
    IEnumerable<(double Cost, Action Buy)> Managers() =>
        Job.Candidates()
            .Where(staff => (staff.Trained || staff is { Hired: false, Locked: false }) && staff.Price.Affordable)
            .Select(staff => (staff.Price.Amount, (Action)(() => Pay(staff))));

    void Pay(Data_Staff_Business staff)
    {
        int before = staff.Honor;
        Tap(Open<UI_Staff_Business_Detail>(s => s.Set_Staff(staff)).Below<SoapButton>().First());
        if (staff.Honor > before)
            Note($"{Texts.Get(staff.Staff_Business_name)}, level {staff.Staff_Business_lv}");
        Leave();
    }
}
