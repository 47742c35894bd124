using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>Who introduces himself at the desk. He is paid for when he appears, and belongs to the staff once he is welcomed.</summary>
public sealed class EmployeeManager : Manager<EmployeeManager>
{
    const int Usual = 30;
    int slot,
        row;

    public Data_Staff? Candidate { get; private set; }

    /// <summary>The lesson about hiring is still to come: the first masseur is free, and always the same.</summary>
    static bool isLesson => !Json_Tutorial_New.instance.IsDone(t => t.Tutorial_Employee_01);

    public static Price PriceOf(StaffKind kind) => new(Money.Catnip, kind == StaffKind.Massage && isLesson ? 0 : Usual);

    /// <summary>Somebody comes for the first free place; false when all are taken.</summary>
    public bool Employ(StaffKind kind)
    {
        if (kind.FreePlace() is not { } place)
            return false;
        (slot, row) = place;
        Roll(kind);
        return true;
    }

    public void Repick_Employee()
    {
        if (Candidate != null)
            Roll(Candidate.Kind);
    }

    void Roll(StaffKind kind)
    {
        bool chosen = kind == StaffKind.Massage && isLesson;
        int look = chosen ? MasseurId.Clover : World.Chance.Range(0, kind.Looks.Count),
            stat = chosen ? 0 : World.Chance.Range(0, 4);
        Candidate = kind.Nobody();
        Candidate.Begin(look, stat, row);
    }

    /// <summary>Welcome! Nothing happens when that has been said already.</summary>
    public void Pick_Employee()
    {
        if (!Settle())
            return;
        GetReport_StaffCount_10();
        GetReport_Staff_Twin();
        Deeds.Count(Deed.StaffHired);
    }

    /// <summary>Who skips the lessons gets the masseur whom they would have brought.</summary>
    public void TutorialSkip_Employee()
    {
        Employ(StaffKind.Massage);
        Settle();
    }

    /// <summary>The candidate takes his place in the roster, the staff list and the collection book.</summary>
    bool Settle()
    {
        if (Candidate is not { Kind: var kind } staff)
            return false;
        Candidate = null;
        ItemManager.instance.Advance = null;
        kind.Roster[row].Begin(staff.type, staff.stat, row);
        kind.Slots[slot].inven_index = row;
        foreach (var page in kind.Looks.Where(p => p.Type == staff.type && p.Get == 0))
        {
            page.Get = 1;
            UIManager.instance.Dictionary_Notice = true;
        }
        kind.Save();
        return true;
    }

    public void GetReport_StaffCount_10()
    {
        if (StaffKind.All.Sum(k => k.Hired) + Json_Staff_Business.instance.Count_Dictionary_Business() == 10)
            ReportManager.instance.Get_Report(Report.TenFriends);
    }

    static void GetReport_Staff_Twin()
    {
        if (StaffKind.Massage.Looks[MasseurId.Pinto].Get == 1 && StaffKind.Hair.Looks[StylistId.Paint].Get == 1)
            ReportManager.instance.Get_Report(Report.Twins);
    }
}
