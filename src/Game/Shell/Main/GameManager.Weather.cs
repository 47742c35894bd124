namespace Mewbay.Game;

// Day, night and weather.
public sealed partial class GameManager
{
    const int DayMusic = 0,
        NightMusic = 2;

    public bool isNight { get; private set; }

    /// <summary>The night by the clock: 0 it is, 1 it isn't.</summary>
    public void ChangeNightTime(int day)
    {
        if (day is 0 or 1)
            isNight = day == 0;
    }

    /// <summary>A guest brings the deep night, or takes it back.</summary>
    public void SwitchNightTime() => Darken(!NightManager.instance.isDark);

    public void OffNightTime() => Darken(false);

    void Darken(bool dark)
    {
        NightManager.instance.Darken(dark);
        PlayTheme();
    }

    /// <summary>The music of the resort, or of the deep night.</summary>
    public void PlayTheme() => SoundManager.instance.Change_BGM(NightManager.instance.isDark ? NightMusic : DayMusic);

    public void WeatherChange() => WeatherManager.instance.WeatherChange();
}
