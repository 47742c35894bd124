/*
 * Gives Shop its offers from the business staff, each a price with a deferred Pay, if the habits
 * include managers. Without that habit, Sit calls ForgetManagers at the start of the session
 * instead, which sets Clear_Check on four guide quests.
 */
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

    /// <summary>Whom he could hire, and who has learned enough for the next level, or would after an ad.</summary>
    IEnumerable<(double Cost, Action Buy)> Managers() =>
        Job.Everybody()
            .Where(staff => (staff.Trained || staff is { Hired: false, Locked: false } || IsTrainedByAds(staff)) && staff.Price.Affordable)
            .Select(staff => (staff.Price.Amount, (Action)(() => Pay(staff))));

    bool IsTrainedByAds(Data_Staff_Business staff) => habits.HasFlag(Habits.Posters) && staff is { Hired: true, Best: false };

    void Pay(Data_Staff_Business staff)
    {
        // Kept to compare after the taps: the diary gets an entry when Honor has risen, not merely
        // because a button was touched.
        int before = staff.Honor;
        var screen = Open<UI_Staff_Business_Detail>(s => s.Set_Staff(staff));
        if (staff is { Hired: true, Trained: false } && screen.Below<SoapButton>().FirstOrDefault(b => b.Tone == Tone.Honey) is { } ad)
            Tap(ad);
        // Trained is read again here because the ad above may have changed it; someone hired and
        // still untrained gets no second tap.
        if (staff.Trained || !staff.Hired)
            Tap(screen.Below<SoapButton>().First());
        if (staff.Honor > before)
            Note($"{Texts.Get(staff.Staff_Business_name)}, level {staff.Staff_Business_lv}");
        Leave();
    }
}
