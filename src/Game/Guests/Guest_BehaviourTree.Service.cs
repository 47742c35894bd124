using Mewbay.Engine;

namespace Mewbay.Game;

// Who serves him, and when.
public sealed partial class Guest_BehaviourTree
{
    /// <summary>It was the resort's own staff who saw to him.</summary>
    bool unasked;

    /// <summary>The player has tapped him.</summary>
    public void ReceiveService()
    {
        if (World.Screens.AnyVisible)
            return;
        unasked = false;
        if (GS == Guest_State.Waiting)
            Purr();
        else if (GS == Guest_State.Served)
            Target!.Work_Reaction();
        else if (GS == Guest_State.Reserved)
            Kit.Tell("Popup_NotEnoughStaff_Title");
        else if (GS == Guest_State.Prepared && !AskForService())
            Nobody();
    }

    /// <summary>The resort's own staff serve him.</summary>
    public void ReceiveService_Auto()
    {
        if (GS != Guest_State.Prepared)
            return;
        unasked = true;
        var service = Target!.Service;
        bool first = service.Waiting.Count == 0;
        bool asked = AskForService();
        if (!asked)
            Complain();
        // Who waits for a stylist mustn't keep them from those whom the machines can serve.
        if (GS != Guest_State.Served && (asked ? first : service.Staff == StaffKind.Hair))
            Delay_Auto();
    }

    /// <summary>His turn has come. When nobody is free after all, he can ask again.</summary>
    public void ReservationService()
    {
        var service = Target!.Service;
        service.Waiting.Remove(this);
        if (service.Staff.Free() is { } staff)
            Serve(staff);
        else
        {
            Complain();
            Prepare();
        }
    }

    /// <summary>Tells that nobody is free. The resort's own staff do it once, and again only after somebody was.</summary>
    void Complain()
    {
        var service = Target!.Service;
        if (!unasked || !service.Complained)
            Excuse(service.Staff);
        service.Complained |= unasked;
    }

    /// <summary>Why nobody comes.</summary>
    static void Excuse(StaffKind staff)
    {
        if (staff.Awaited is { } sleeper)
            StaffRest.Tell(sleeper);
        else
            Kit.Tell("Popup_Guest_Message_06", Texts.Get($"Popup_Staff_{staff.Name}"));
    }

    /// <summary>Nobody is served before those who asked earlier. False when there isn't anybody who could ever serve him now.</summary>
    bool AskForService()
    {
        var service = Target!.Service;
        if (!Target.NeedsStaff)
            Serve(null);
        else if (service.Waiting.Count == 0 && service.Staff.Free() is { } staff)
            Serve(staff);
        else if (service.Waiting.Count > 0 || service.Staff.AnyAwake)
            Reserve();
        else
            return false;
        return true;
    }

    void Reserve()
    {
        GS = Guest_State.Reserved;
        Target!.Service.Waiting.Add(this);
        Target.Reserve();
    }

    void Serve(Data_Staff? staff)
    {
        var place = Target!;
        if (place.Refusal is { } why)
        {
            GameManager.instance.Send_System_Message(why);
            place.Cancle();
            ReportManager.instance.Check_Failed_Massage();
            return;
        }
        GetDictionary_Guest(asked: !unasked);
        GetRand_Report_Penguin();
        if (place is Data_MassageTable table)
        {
            GetRand_Report_MoutainCrazy();
            GetReport_HoneyMassage(table.Skill.index);
            ReportManager.instance.Massage_Failed_Count = 0;
        }
        GS = Guest_State.Served;
        Sfx.Service_Start.Play(Here);
        if (staff != null)
        {
            place.Service.Complained = false;
            Change_Staff_Work(staff, 1, 0);
        }
        Clip = place.Enjoys;
        place.Work(staff);
    }

    void Change_Staff_Work(Data_Staff staff, int work, double tired)
    {
        staff.work = work;
        staff.tired += tired;
        if (staff.Kind == StaffKind.Hair)
            GetRand_Report_IndianChief();
        if (staff is Data_Staff_Hair { type: StylistId.Fig, Works: true })
            GetRand_Report_HairStaff_01();
        if (staff is Data_Staff_Hair { type: StylistId.Razor, Works: true })
            GetRand_Report_TrueOfAily();
        UIManager.instance.UI_Notice_Staff_Tired();
        staff.Kind.Save();
    }

    /// <summary>All who could serve him are tired, or there are none. Who hasn't learned yet where they sleep is shown it.</summary>
    void Nobody()
    {
        var staff = Target!.Service.Staff;
        if (staff.Awaited != null && !Json_Tutorial_New.instance.IsDone(t => t.Tutorial_Rest_Complete))
            ScreenControl.instance.SwipeToRestroom();
        if (staff.Hired > 0 && staff.FreePlace() != null)
            UIManager.Open<UI_Popup_Employee_Staff_NotEnough>().Show_Sleeper(staff);
        else
            Excuse(staff);
    }
}
