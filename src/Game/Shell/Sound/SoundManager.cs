using Mewbay.Engine;

namespace Mewbay.Game;

/// The music of the rooms and the seasons, and every sound effect by its number.
public sealed class SoundManager : Manager<SoundManager>
{
    const float FadeSeconds = .6f;
    const int MainTheme = 0,
        NightTheme = 2,
        ChristmasTheme = 5,
        ChristmasNight = 6,
        DockTheme = 9,
        SalonTheme = 10;

    IVoice? music,
        salon,
        dock,
        waves;

    static bool Musical => Json_OptionData.instance.OptionData.Option_BGM == 0;
    static bool AtDock => ScreenControl.instance?.Room_Num == RoomNumber.Dock;

    /// By day the salon has a tune of its own; nights and Christmas belong to the whole resort.
    bool InSalon => theme == MainTheme && ScreenControl.instance?.Here is { Plan.Number: RoomNumber.Hair, Open: true };
    int theme;
    static bool Loud => Json_OptionData.instance.OptionData.Option_SFX == 0;

    public void SFX_Sound(Sfx sound, float pitch = 0)
    {
        if (Loud)
            World.Platform.Sound.Play($"effects/{(int)sound:00}", 1, pitch);
    }

    public void Initialized_Sound()
    {
        salon = World.Platform.Sound.Play($"music/{SalonTheme:00}", 0, loops: true);
        dock = World.Platform.Sound.Play($"music/{DockTheme:00}", 0, loops: true);
        waves = World.Platform.Sound.Play("music/waves", 0, loops: true);
        Change_BGM(MainTheme);
        BGM_OnOff();
    }

    public void Change_BGM(int number)
    {
        if (SeasonTime.CheckSeasonTime(6) && Json_Tutorial_New.instance.IsDone(t => t.Tutorial_Base_Complete))
            number = number switch
            {
                MainTheme => ChristmasTheme,
                NightTheme => ChristmasNight,
                _ => number,
            };
        theme = number;
        music?.Stop();
        music = World.Platform.Sound.Play($"music/{number:00}", Musical && !AtDock && !InSalon ? 1 : 0, loops: true);
        Change_BGM_Room();
    }

    /// After the music was switched on or off in the options.
    public void BGM_OnOff() => Change_BGM_Room();

    /// Fades over to the music of the place on screen.
    public void Change_BGM_Room()
    {
        this.StopTweens();
        Fade(music, !AtDock && !InSalon);
        Fade(salon, InSalon);
        Fade(dock, AtDock);
        Fade(waves, AtDock);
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
        foreach (var voice in new[] { music, salon, dock, waves })
            voice?.Stop();
    }
}
