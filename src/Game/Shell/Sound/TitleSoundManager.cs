using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>The click of the first scenes: the resort's own sounds come with the resort.</summary>
public static class TitleSoundManager
{
    public static void SFX_Sound()
    {
        if (Json_OptionData.instance.OptionData.Option_SFX == 0)
            World.Current.Platform.Sound.Play("effects/00", 1, 0);
    }
}
