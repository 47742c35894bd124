using System.Collections;
using Mewbay.Engine;

namespace Mewbay.Game;

// How the main scene comes to life, and what has passed in the meantime.
public sealed partial class GameManager
{
    protected override void Start()
    {
        World.Screens.ForbidBack();
        World.Paused += OnPause;
        World.Unsaved.Refused += Tell_Unsaved;
        Run(GameInitialize());
    }

    protected override void Ended()
    {
        World.Paused -= OnPause;
        World.Unsaved.Refused -= Tell_Unsaved;
    }

    void Tell_Unsaved() => Kit.Tell("Popup_Save_Message");

    /// <summary>Not in the first lessons, nor before the time away has been made good.</summary>
    static bool TimePasses =>
        TimeManager.instance.current_ServerTime != default && Json_Tutorial_New.instance.IsDone(t => t.Tutorial_Base_Complete);

    void OnPause(bool paused)
    {
        if (!TimePasses)
        {
            if (paused)
                GameSave();
        }
        else if (paused)
            TimeManager.instance.SetPauseTime();
        else
            TimeManager.instance.CheckPauseTime();
    }

    /// <summary>Whatever fails here is written down; the resort opens all the same.</summary>
    IEnumerator GameInitialize()
    {
        Each(
            CountChuru,
            Know_Guide,
            SoundManager.instance.Initialized_Sound,
            Json_Staff_Massage.instance.Compare_Inven,
            Json_Staff_Hair.instance.Compare_Inven,
            ResourcesManager.instance.Load_Data,
            ItemManager.instance.PayOwed
        );
        yield return Wait.Seconds(.1);

        Each([
            Json_Rest_Cushion.Check_RestStaff,
            .. ScreenControl.instance.Rooms.Select(room => (Action)room.Furniture.Furnish),
            Present.Restore,
            RestManager.instance.Initialize_RestRoom,
            WeatherChange,
            () => TimeManager.instance.GetServerTime(TimeType.OfflineTime),
            Json_Store_Package.instance.Check_Opend_Package,
            Json_Gacha.instance.Check_Gacha_Rotation,
            BlackTickets.Know,
        ]);
        yield return Wait.Seconds(.1);

        yield return Hud.Drawn();
        Hud.Cover(0);
        yield return Wait.Seconds(.5);

        World.Screens.AllowBack(force: true);
        if (Json_Tutorial_New.instance.IsDone(t => t.Tutorial_Base_Complete))
            Open();
        else if (Json_UserData.instance.IsLost)
        {
            UIManager.Open<UI_Popup_ProfileLost>();
            yield return Wait.Until(() => !World.Screens.AnyVisible);
        }
        TutorialManager.instance.On = true;
    }

    /// <summary>Time begins to run, and guests come.</summary>
    void Open()
    {
        World.Platform.Log.Say("Game Init");
        isGameInitialize = true;
        Hud.Dictionary_Notice |= Entry.Calls;
        if (World.Unsaved.Refuses)
            Tell_Unsaved();
        After(120, Forced_Boostmode);
        After(120, () => Forced_Spawn_Guest_Promote());
        Each(Open_FirstReport, () => Check_Spawn_Guest());
    }

    /// <summary>A resort that has opened is worth a report.</summary>
    static void Open_FirstReport() => ReportManager.instance.Get_Report(Report.OpeningDay);

    /// <summary>The first lessons are over, and the first day begins.</summary>
    public void Complete_Tutorial()
    {
        User.UserData_D_Day = 1;
        Json_UserData.instance.Save();
        Deeds.Count(Deed.DayPlayed);
        QuestManager.instance.Accept_DailyQuest(1);
        Json_Guest.instance.Check_Open_Guest();
        Surprises.instance.Rest();
        // From now on a feast may have tunes of its own.
        PlayTheme();
        Open();
    }

    void Each(params Action[] steps) => Array.ForEach(steps, Try);

    /// <summary>Earlier versions took the guide for known before he had ever come. Who has done nothing for him yet sees him arrive.</summary>
    void Know_Guide()
    {
        var preferences = World.Platform.Preferences;
        if (preferences.Int("Guide_Arrives") == 0 && Giver.Guide.Quests.All(quest => quest.Clear_Check == 0))
            Giver.Guide.Known = false;
        preferences.Set("Guide_Arrives", 1);
    }

    void CountChuru()
    {
        int churu = User.UserData_Churu;
        World.Platform.Analytics.Send(
            "UserChuru_"
                + churu switch
                {
                    <= 2000 => 2000,
                    <= 5000 => 5000,
                    <= 10000 => 10000,
                    _ => 10001,
                }
        );
    }

    /// <summary>After the game was closed.</summary>
    public void Check_OfflineTime()
    {
        Offline_SpawnGuest();
        double away = TimeManager.instance.offline_time;
        User.UserData_Promote_Stack = (int)Math.Min(Max_Promote_Stack, User.UserData_Promote_Stack + Math.Floor(away / ChargeSeconds));
        CatchUp(away);
    }

    /// <summary>After a short pause.</summary>
    public void Check_GamePause()
    {
        Offline_SpawnGuest();
        CatchUp(TimeManager.instance.offline_time);
    }

    static void CatchUp(double away)
    {
        Clocks.instance.CatchUp(away);
        StaffRest.CatchUp(away);
        BusinessManager.CatchUp(away);
        Data_Counter.instance.Check_Offline_Apple();
        Data_Hair_SaleStand.instance.Check_OfflineSale(away);
        ItemManager.instance.Initialize_Trash();
    }
}
