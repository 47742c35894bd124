using Mewbay.Engine;

namespace Mewbay.Game;

// Who serves him, and when.
public sealed partial class Guest_BehaviourTree
{
    /// The player has tapped him.
    public void ReceiveService()
    {
        if (World.Screens.AnyVisible)
            return;
        if (GS == Guest_State.Massage)
            Target_Table!.Work_Reaction();
        else if (GS == Guest_State.Massage_Prepared && !AskForService())
            NoMasseur();
    }

    /// The resort's own staff serve him.
    public void ReceiveService_Auto()
    {
        if (GS != Guest_State.Massage_Prepared)
            return;
        bool first = Massages.List_Massage_Waiting.Count == 0;
        if (!AskForService())
            Kit.Tell("Popup_Guest_Message_06");
        else if (first && GS != Guest_State.Massage)
            Delay_Auto();
    }

    /// His turn has come. Without a masseur he can ask again.
    public void ReservationService()
    {
        Massages.List_Massage_Waiting.Remove(this);
        if (FreeMasseur() is { } staff)
            Serve(staff);
        else
        {
            Kit.Tell("Popup_Guest_Message_06");
            Prepare();
            Massages.Check_Massage_Reservation();
        }
    }

    /// Nobody is served before those who asked earlier. False when there isn't anybody who could ever serve him now.
    bool AskForService()
    {
        if (Massages.List_Massage_Waiting.Count == 0 && FreeMasseur() is { } staff)
            Serve(staff);
        else if (
            Massages.List_Massage_Waiting.Count > 0
            || Json_Staff_Massage.instance.Rows.Exists(s => s is { get: 1, Exhausted: false, Sleeps: false })
        )
            Reserve();
        else
            return false;
        return true;
    }

    Data_Staff_Massage? FreeMasseur()
    {
        var free = Json_Staff_Massage.instance.Rows.FindAll(s => s is { get: 1, Idle: true, Exhausted: false });
        return free.Count == 0 ? null : World.Chance.Pick(free);
    }

    void Reserve()
    {
        GS = Guest_State.Massage_Reservation;
        Solid = false;
        Massages.List_Massage_Waiting.Add(this);
        Target_Table!.Reservation_Massage();
    }

    void Serve(Data_Staff_Massage staff)
    {
        var skill = Json_Skill_Massage.instance.Rows[Target_Table!.Behaviour_Skill_Id];
        if (skill.Skill_massage_get != 1)
        {
            Kit.Tell("Popup_Guest_Message_02", Texts.Get(skill.Skill_Massage_name));
            Target_Table.Cancle_Massage();
            ReportManager.instance.Check_Failed_Massage();
            return;
        }
        GetDictionary_Guest();
        GetRand_Report_Penguin();
        GetRand_Report_MoutainCrazy();
        GetReport_HoneyMassage(Target_Table.Behaviour_Skill_Id);
        GS = Guest_State.Massage;
        Solid = true;
        Sfx.Service_Start.Play();
        InCharge_Staff_Massage = staff;
        Change_Staff_Work(staff, 1, 0);
        Clip = "LieMassaged";
        Target_Table.Working_Massage(staff);
        ReportManager.instance.Massage_Failed_Count = 0;
    }

    static void Change_Staff_Work(Data_Staff_Massage staff, int work, double tired)
    {
        staff.work = work;
        staff.tired += tired;
        UIManager.instance.UI_Notice_Staff_Tired();
        Json_Staff_Massage.instance.Save();
    }

    /// All masseurs are tired, or there are none.
    void NoMasseur()
    {
        bool hired = Json_Staff_Massage.instance.Count_Staff() > 0;
        bool room = Json_Staff_Massage_Inven.instance.Rows.Exists(s => s.inven_index == -1);
        if (hired && room)
            UIManager.Open<UI_Popup_Employee_Staff_NotEnough>();
        else
            Kit.Tell("Popup_Guest_Message_06");
    }

    /// The first time that a guest is served he goes into the collection book.
    void GetDictionary_Guest()
    {
        if (data_Guest is not { Guest_Open: 1, Guest_Get: 0 })
            return;
        Sfx.Get_Dictionary.Play();
        Json_Guest.instance.Get_Guest(data_Guest.index);
        var game = GameManager.instance;
        if (game.isTutorial || game.isStory)
            Json_MessageBox.instance.Input_MessageBox(Data_MessageBox.Guest, 0, data_Guest.index);
        else
            UIManager.Open<UI_DictionaryInfo_Guest>().Show_Info(data_Guest);
        UIManager.instance.Dictionary_Notice = true;
        if (data_Guest.index == 1055)
            ReportManager.instance.Get_Report(89);
        Deeds.Count(Deed.GuestMet);
    }
}
