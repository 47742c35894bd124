using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>The deep night that a guest may bring: the rooms turn dark until it leaves.</summary>
public sealed class NightManager : Manager<NightManager>, ITicks
{
    const float Dusk = .5f,
        Lit = 10;

    readonly Air NightBackground;

    /// <summary>The light on the one who brought the night.</summary>
    readonly Sprite Special_Guest_Spotlight;
    Node? star;

    public bool isDark { get; private set; }

    public NightManager()
    {
        Grow = new(1);
        NightBackground = Add(new Air("air/night", World.Design, -1, 1) { Alpha = 0, Spreads = true });
        Special_Guest_Spotlight = Add(new Sprite("glow/lamp", 640) { Blend = Blend.Add, On = false });
        Special_Guest_Spotlight.Add(new Sprite("glow/soft", 420) { Blend = Blend.Add });
    }

    /// <summary>The light follows him for a while, and longer when he is asked again.</summary>
    public void Light(Node who)
    {
        (star, Special_Guest_Spotlight.On) = (who, true);
        Cancel(LightOff);
        After(Lit, LightOff);
    }

    public void LightOff() => Special_Guest_Spotlight.On = false;

    public void Tick()
    {
        if (star != null)
            Special_Guest_Spotlight.Position = Special_Guest_Spotlight.PositionAt(star.Middle);
    }

    public void Darken(bool dark)
    {
        isDark = dark;
        NightBackground.FadeTo(dark ? 1 : 0, Dusk);
    }
}
