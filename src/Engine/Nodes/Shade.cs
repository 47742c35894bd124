namespace Mewbay.Engine;

/// <summary>One colour over all that a window shows.</summary>
public sealed class Shade : Sprite
{
    /// <summary>So many times the design cover any window.</summary>
    const float Everywhere = 9;

    public Shade(Rgba color) => (Picture, Tint, Grow, Spreads) = ("white", color, new(Everywhere), true);
}
