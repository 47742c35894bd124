using Mewbay.Engine;

namespace Mewbay.Game;

// Who comes, and when: by the minute, at the player's call, and while nobody was playing.
public sealed partial class GameManager
{
    public const int Max_Promote_Stack = 10;
    const int MostWaiting = 30,
        ChargeSeconds = 10;

    /// <summary>Special guests may come: after three minutes of play.</summary>
    public bool isSpecialGuest { get; private set; }

    /// <summary>Until the promoter bird may come again.</summary>
    public float HumanbirdCoolTime;

    float SpecialTime,
        Promote_Stack_ChargeTime;

    /// <summary>Nobody else would find a place in the line.</summary>
    public static bool Full => WaitingManager.instance.Count >= MostWaiting;

    static bool AtTheDock => ScreenControl.instance.Room_Num == RoomNumber.Dock;

    /// <summary>Whoever is called now finds a place where the player is. Nobody comes to the dock before he can fish.</summary>
    public static bool RoomForMore => AtTheDock ? !FishingManager.Learning && !FishingManager.Full : !Full;

    /// <summary>A guest may come.</summary>
    public void Check_Spawn_Guest()
    {
        if (Full)
            return;
        Check_Boostmode();
        int roll = isSpecialGuest ? World.Chance.Range(0, 100) : 0;
        if (roll >= 98)
            Spawn_Guest_Special();
        else if (roll >= 93)
            Spawn_Guest_Promote();
        else
            Spawn_Guest(0);
    }

    /// <summary>`promoteType` isn't 0 when one of the resort's own people has called him.</summary>
    public void Spawn_Guest(int promoteType)
    {
        Pooling_Guest.instance.GetPooled_Guest().Invite_Guest(promoteType);
        Deeds.Count(Deed.GuestCame);
    }

    /// <summary>The very first guest has no wishes of his own.</summary>
    public void Spawn_Guest_Tutorial() => Pooling_Guest.instance.GetPooled_Guest().Invite_Guest(0, Json_Guest.instance.Rows[0]);

    /// <summary>The first who swims wears the first suit.</summary>
    public void Spawn_Guest_Tutorial_Waterpark() => Pooling_Guest.instance.GetPooled_Guest().Invite_Guest_Tutorial_Waterpark(Json_Guest.instance.Rows[0]);

    /// <summary>The promoter bird, when it may come; else anybody.</summary>
    public void Spawn_Guest_Promote()
    {
        if (HumanbirdCoolTime > 0 || !Forced_Spawn_Guest_Promote())
            Spawn_Guest(0);
    }

    static bool Forced_Spawn_Guest_Promote() => Special.Send(Special.Get<Guest_Special_HumanBird>());

    static SpecialGuestManager Special => SpecialGuestManager.instance;

    void Spawn_Guest_Special()
    {
        if (!Special.SendAny())
            Spawn_Guest(0);
    }

    /// <summary>One guest for every whole hour.</summary>
    public void Offline_SpawnGuest()
    {
        if (!Json_Tutorial_New.instance.IsDone(t => t.Tutorial_Base_Complete))
            return;
        int most = User.UserData_Hair_Open switch
        {
            0 => 10,
            1 => 15,
            _ => 0,
        };
        for (int n = Math.Min((int)Math.Min(TimeManager.instance.offline_time / 3600, most), most); n > 0; n--)
            Spawn_Guest(0);
    }

    /// <summary>The player calls for a guest.</summary>
    public void Promote_Guest()
    {
        if (User.UserData_Promote_Stack < 1)
        {
            Kit.Click();
            // Whoever taps the empty button charges it a little faster.
            Promote_Stack_ChargeTime++;
            return;
        }
        if (!RoomForMore)
        {
            Kit.Click();
            Kit.Tell("Popup_Guest_Message_04");
            return;
        }
        if (AtTheDock)
            FishingManager.instance.Invite_Guest();
        else if (!isGameInitialize)
            Spawn_Guest_Tutorial();
        else
            Check_Spawn_Guest();
        Deeds.Count(Deed.GuestCalled);
        User.UserData_Promote_Stack--;
        Json_UserData.instance.Save();
        Hud.Btn_Promote.Called();
        hintTime = 0;
    }

    void TickPromoteStack()
    {
        bool full = User.UserData_Promote_Stack >= Max_Promote_Stack;
        if (full)
            Promote_Stack_ChargeTime = 0;
        else if ((Promote_Stack_ChargeTime += Step) > ChargeSeconds)
        {
            User.UserData_Promote_Stack++;
            Promote_Stack_ChargeTime = 0;
            Json_UserData.instance.Save();
        }
        Hud.Btn_Promote.Show(User.UserData_Promote_Stack, full ? 1 : Promote_Stack_ChargeTime / ChargeSeconds);
    }

    /// <summary>Reminds a new player of the button while he could press it, somebody is up to serve, and nobody is there.</summary>
    void TickPromoteHint() => Every(ref hintTime, 10, () =>
        {
            bool empty = WaitingManager.instance.Count == 0 && MassageManager.instance.List_Massage.All(table => table.Guest == null);
            if (empty && !Surprises.instance.Busy && StaffKind.Massage.AnyAwake && User is { UserData_Honor: < 200, UserData_Promote_Stack: > 0 })
                Hud.Btn_Promote.Hint(true);
        });

    static void GetRand_Report_GoldenApple() => ReportManager.instance.Roll_Report(Report.GoldenApple);

    /// <summary>Reports for those who play early or late.</summary>
    public void GetReport_ByHour()
    {
        var strike = Json_Report.instance[Report.Strike];
        int hour = World.Platform.Clock.Now.Hour;
        if (hour is >= 8 and <= 10 && strike.Report_Check_num >= strike.Report_Max_Num)
            ReportManager.instance.Roll_Report(Report.Strike);
        if (hour >= 22)
            ReportManager.instance.Roll_Report(Report.NightPorter);
    }
}
