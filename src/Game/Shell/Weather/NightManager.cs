using Mewbay.Engine;

namespace Mewbay.Game;

/// The deep night that a guest may bring: the rooms turn dark until it leaves.
public sealed class NightManager : Manager<NightManager>
{
    const float Dusk = .5f;

    readonly Sprite NightBackground;

    /// The light on the one who brought the night.
    public readonly Sprite Special_Guest_Spotlight;

    public bool isDark { get; private set; }

    public NightManager()
    {
        Grow = new(1);
        NightBackground = Add(
            new Sprite("air/night", 0)
            {
                Grow = new(1),
                Blend = Blend.Multiply,
                Alpha = 0,
            }
        );
        Special_Guest_Spotlight = Add(new Sprite("glow/moon", 700) { Blend = Blend.Add, On = false });
    }

    public void Darken(bool dark)
    {
        isDark = dark;
        NightBackground.FadeTo(dark ? 1 : 0, Dusk);
    }
}
