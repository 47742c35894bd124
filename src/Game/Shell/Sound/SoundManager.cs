using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>The music of the rooms and the seasons, and every sound effect by its number.</summary>
public sealed class SoundManager : Manager<SoundManager>
{
    const float FadeSeconds = .6f;
    const int MainTheme = 0,
        NightTheme = 2;

    IVoice? music,
        waves;

    /// <summary>Those of single rooms.</summary>
    readonly Dictionary<int, IVoice> tunes = [];

    static bool Musical => Json_OptionData.instance.OptionData.Option_BGM == 0;

    /// <summary>The tune of the room on screen, if it has one of its own. Where the rooms lie side by side, nights and Christmas belong to the whole
    /// resort.</summary>
    int? Tune => ScreenControl.instance?.Here is { } room && (room.Plan.Apart || (room.Open && theme == MainTheme)) ? room.Plan.Tune : null;
    int theme;
    static bool Loud => Json_OptionData.instance.OptionData.Option_SFX == 0;

    public void SFX_Sound(Sfx sound, float pitch = 0)
    {
        if (Loud)
            World.Platform.Sound.Play($"effects/{(int)sound:00}", 1, pitch);
    }

    public void Event_Chrismas_SFX_Sound(int bell, float pitch = 0)
    {
        if (Loud)
            World.Platform.Sound.Play($"effects/chrismas-{bell}", 1, pitch);
    }

    public void Initialized_Sound()
    {
        foreach (int tune in RoomPlan.All.Select(room => room.Tune).OfType<int>())
            tunes[tune] = World.Platform.Sound.Play($"music/{tune:00}", 0, loops: true);
        waves = World.Platform.Sound.Play("music/waves", 0, loops: true);
        Change_BGM(MainTheme);
        BGM_OnOff();
    }

    public void Change_BGM(int number)
    {
        if (Json_Tutorial_New.instance.IsDone(t => t.Tutorial_Base_Complete) && Feast.Today.FirstOrDefault(feast => feast.Tunes != null)?.Tunes is { } tunes)
            number = number switch
            {
                MainTheme => tunes.Day,
                NightTheme => tunes.Night,
                _ => number,
            };
        if (number == theme && music is { Playing: true })
            return;
        theme = number;
        music?.Stop();
        music = World.Platform.Sound.Play($"music/{number:00}", Musical && Tune == null ? 1 : 0, loops: true);
        Change_BGM_Room();
    }

    /// <summary>After the music was switched on or off in the options.</summary>
    public void BGM_OnOff() => Change_BGM_Room();

    /// <summary>Fades over to the music of the place on screen.</summary>
    public void Change_BGM_Room()
    {
        this.StopTweens();
        Fade(music, Tune == null);
        foreach (var (tune, voice) in tunes)
            Fade(voice, tune == Tune);
        Fade(waves, ScreenControl.instance?.Here.Plan.BySea == true);
    }

    void Fade(IVoice? voice, bool on)
    {
        if (voice == null)
            return;
        float from = voice.Volume,
            to = on ? 1 : 0;
        if (Musical)
            this.Over(FadeSeconds, t => voice.Volume = from + (to - from) * t);
        else
            voice.Volume = 0;
    }

    protected override void Ended()
    {
        foreach (var voice in tunes.Values.Append(music).Append(waves))
            voice?.Stop();
    }
}
