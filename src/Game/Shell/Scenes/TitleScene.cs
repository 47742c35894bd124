using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>The first scene: what outlives all others is made here, then the game goes on to load.</summary>
public sealed class TitleScene : Manager<TitleScene>
{
    protected override void Start()
    {
        Keep<Json_OptionData>();
        Keep<Json_TextData>();
        Keep<Json_TextData_Manual>();
        Keep<Json_TextData_Shop>();
        Keep<JsonManager>();
        Keep<CloudSaveManager>();
        Init_Title();
    }

    void Keep<T>()
        where T : Manager<T>, new()
    {
        if (Manager<T>.instance?.World != World)
            World.Scenes.Keep(new T());
    }

    public void Init_Title()
    {
        Once("Tutorial_OpenApp", "Tutorial_Complete_00_OpenApp");
        Json_OptionData.instance.CheckJson();
        Language.Load();
        CCPA.SetAnalyticsCollection();
        World.Scenes.Open("Loading");
    }

    /// <summary>Sends an event the first time that the game gets this far.</summary>
    public static void Once(string preference, string name)
    {
        var platform = World.Current.Platform;
        if (platform.Preferences.IsFirst(preference))
            platform.Analytics.Send(name);
    }
}
