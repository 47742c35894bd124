/*
 * Leads from the logo to the resort in a chain: the logo's tween ends, the login event is sent,
 * Check_InEurope opens one popup or starts the load, and the finished load opens the main scene.
 * Check_InEurope takes a single step per call, so it has to run again after an answer. Tick moves
 * the bar by the counts in JsonManager.
 */
using System.Collections;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>The logo, the questions that must be asked once, and the bar that fills while the tables load.</summary>
public sealed class LoadingScene : Manager<LoadingScene>, ITicks
{
    readonly TitlePicture title;
    readonly Node loading;
    readonly Gauge progress;
    readonly Figure runner;

    public LoadingScene()
    {
        Grow = new(1);
        title = Add(new TitlePicture());
        loading = Add(new Node { Grow = new(1), On = false });
        progress = loading.Add(new Gauge(760, "honey", 40) { Anchor = new(.5f, .86f) });
        loading.Add(new Words(Type.Button, "Loading_Message") { Anchor = new(.5f, .9f) });
        runner = loading.Add(new Figure { Clip = "Walk", Anchor = new(.5f, .86f) });
    }

    protected override void Start()
    {
        title.Logo.Scale = new(.8f);
        title.Logo.ScaleTo(1, .8f, Ease.OutBack).Then(() => After(.4, Game_Login));
    }

    public void Game_Login()
    {
        TitleScene.Once("Tutorial1_EnterGame", "NewTutorial_1_EnterGame (Login)");
        Check_InEurope();
    }

    /// <summary>Consent where it must be asked for, then the age, then the load. Each is asked until it is answered once.</summary>
    public void Check_InEurope()
    {
        var preferences = World.Platform.Preferences;
        int hours = (int)World.Platform.Clock.UtcOffset.TotalHours;
        // Judged by the clock's offset from UTC, not by place. The cast drops the fraction, so
        // +3:30 becomes 3 and is still asked.
        if (preferences.Int("HasShownGDPR") == 0 && hours is >= -2 and <= 3)
            UIManager.Open<UI_Popup_GDPR>();
        else if (preferences.Int("Check_Age") == 0)
            UIManager.Open<UI_Popup_AgeGate>();
        else
            AccountConnect();
    }

    void AccountConnect()
    {
        loading.On = true;
        runner.Look = World.Chance.Pick(Looks.Loading);
        Run(Load());
    }

    IEnumerator Load()
    {
        yield return JsonManager.instance.Load_PlayerData();
        yield return Wait.Seconds(.2);
        World.Scenes.Open("Main");
    }

    public void Tick()
    {
        var store = JsonManager.instance;
        // While jsonCount is 0 the divisor is 1, which avoids a NaN that the sum below would keep.
        float done = (float)store.Complete_Json_Count / Math.Max(1, store.jsonCount);
        // Closes a fifth of the gap each tick: towards 1 it goes 0, .2, .36, .488.
        progress.Share += (done - progress.Share) * .2f;
        runner.Position = new(-380 + 760 * progress.Share, -34);
    }
}
