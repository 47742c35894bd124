using System.Collections;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>The hub of the main scene: its loop, its timers, and what every feature asks for.</summary>
public sealed partial class GameManager : Manager<GameManager>, ITicks
{
    const float Step = (float)World.Step;

    /// <summary>The main scene has finished its start: the timers run.</summary>
    public bool isGameInitialize;

    /// <summary>A story is on screen: most taps are refused.</summary>
    public bool isStory;

    /// <summary>A lesson holds the player.</summary>
    public bool isTutorial => TutorialManager.instance.Running != null;

    /// <summary>The resort is open, and no story, no lesson and no fish holds the player.</summary>
    public bool PlayerIsFree => isGameInitialize && !isStory && !isTutorial && !FishingManager.instance.isFishing;

    /// <summary>Whether the player may touch this now: in a lesson, what it lights.</summary>
    public bool IsFreeFor(Node thing) => isTutorial ? TutorialManager.instance.Lights(thing) : PlayerIsFree;

    /// <summary>When 1, every season's things can be had.</summary>
    public int Custom_EventSeason;

    /// <summary>1 while the developers' tools are open to whoever plays.</summary>
    public int EditorMode;

    /// <summary>Ads pay without being shown.</summary>
    public bool Cheat_Ad;

    /// <summary>Black tickets are used up by themselves: `BlackTickets` says when.</summary>
    public bool _isBlackTicket;

    float minute,
        bannerTime,
        hintTime,
        networkTime;
    int saveTime;
    bool toldOffline;

    static Data_User User => Json_UserData.instance.UserData;
    static UIManager Hud => UIManager.instance;

    public void Tick()
    {
        if (isGameInitialize)
        {
            Timers();
            if (World.Input.Hit(Key.Back) && PlayerIsFree && !World.Screens.AnyVisible)
                Run(Show_ExitPopup());
        }
        Every(ref networkTime, 3, WatchNetwork);
    }

    /// <summary>Says once that the network is gone; the resort goes on without it.</summary>
    void WatchNetwork()
    {
        if (World.Platform.NetworkTime.Reachable)
            toldOffline = false;
        else if (!toldOffline)
        {
            toldOffline = true;
            Surprises.instance.Announce(Tell_Offline);
        }
    }

    void Tell_Offline()
    {
        if (toldOffline)
            UIManager.Open<UI_Popup_NeedInternet>("UI-Popup_NeedInternet_Main");
    }

    void Timers()
    {
        Every(ref bannerTime, 3, HideBanner);
        Every(ref minute, 60, EveryMinute);
        CountDown(ref BoostCoolTime);
        CountDown(ref HumanbirdCoolTime);
        TickBoost();
        TickPromoteHint();
        TickPromoteStack();
        if (!isSpecialGuest && (SpecialTime += Step) >= 180)
            isSpecialGuest = true;
    }

    static void Every(ref float clock, float seconds, Action action)
    {
        if ((clock += Step) < seconds)
            return;
        clock = 0;
        action();
    }

    static void CountDown(ref float clock) => clock = Math.Max(0, clock - Step);

    /// <summary>Screens that show the banner leave it; it goes soon after the last of them has closed.</summary>
    void HideBanner()
    {
        if (!World.Screens.AnyVisible)
            World.Platform.Ads.Banner = false;
    }

    /// <summary>Five minutes with a look at the calendar, then one that saves everything.</summary>
    void EveryMinute()
    {
        Check_Spawn_Guest();
        if (World.Unsaved.Refuses)
            Tell_Unsaved();
        bool save = saveTime >= 5;
        saveTime = save ? 0 : saveTime + 1;
        TimeManager.instance.GetServerTime(save ? TimeType.SaveNowTime : TimeType.DayChange);
    }

    IEnumerator Show_ExitPopup()
    {
        GameSave();
        yield return Wait.Seconds(.1);
        if (!World.Screens.AnyVisible)
            UIManager.Open<UI_Popupp_GameExit>();
    }

    /// <summary>Everything that the player has done.</summary>
    public void GameSave()
    {
        World.Platform.Log.Say("Game Data Save !!");
        ItemManager.instance.Settle();
        Json_OptionData.instance.Save();
        JsonManager.instance.SaveAll();
    }

    /// <summary>Back to the title, as if the game had just been opened.</summary>
    public void GameRestart()
    {
        Hud.Cover(1);
        World.Scenes.Open("Title");
    }
}
