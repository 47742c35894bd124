/*
 * Measures what is drawn: how far a point lies from a posed figure, how high a figure stands, and
 * whether a point hits the visible part of a thing. Away and Height let Figures.Pose fill one
 * shared list and work on the rectangles of its parts. Fills works on pixels instead and looks a
 * point up in a coarse raster that it keeps per picture. Because both pose methods clear and
 * refill the same list, one must not run while the other still walks it.
 */
using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Art;

/// <summary>The outlines of characters, from the parts that are drawn at that moment, and those of things.</summary>
public sealed class Bodies : IBodies
{
    /// <summary>
    /// Raster pixels per unit of the thing: eight units share one pixel, which keeps the raster
    /// small and the hit test rough.
    /// </summary>
    const float Coarse = 1 / 8f;
    /// <summary>
    /// The alpha a pixel must exceed to count as filled; 90 itself is still outside, 91 is inside.
    /// </summary>
    const byte Shadow = 90;
    /// <summary>
    /// Holds null as well, so a picture without a raster is asked for once and then answered from
    /// here.
    /// </summary>
    readonly Dictionary<string, Pixels?> things = [];
    readonly List<FigurePart> parts = [];

    public float Away(string look, string clip, float seconds, Vector2 point)
    {
        parts.Clear();
        Figures.Pose(look, clip, seconds, parts);
        float nearest = float.PositiveInfinity;
        // Parts on the ground don't count towards the figure, and a part whose matrix can't be
        // inverted, such as one scaled to zero, has no way back into its own space and is skipped.
        foreach (var part in parts)
            if (!Stage.OnGround(part) && Matrix3x2.Invert(part.At, out var back))
            {
                // In the part's own space its rectangle runs from zero to Size however it is
                // turned. Clamping gives the nearest point of it: with Size (10, 10) the point
                // (13, 14) clamps to (10, 10) and lies 5 away, and a point inside gives 0. The
                // distance is in the part's units, so a scaled part measures in its own scale.
                var own = Vector2.Transform(point, back);
                nearest = MathF.Min(nearest, Vector2.Distance(own, Vector2.Clamp(own, default, part.Size)));
            }
        // Stays infinite when no part could be measured, so a test against any finite limit fails.
        return nearest;
    }

    public float Height(string look)
    {
        parts.Clear();
        Figures.Pose(look, "Idle", 0, parts);
        // Up is negative, so the smaller Y of the two upper corners is the higher one: M32 is the
        // Y of the corner at zero, the other is that at the full width. Corners at -120 and -130
        // give a height of 130. A look without parts counts as 1 high.
        return parts.Select(part => -Math.Min(part.At.M32, Vector2.Transform(new(part.Size.X, 0), part.At).Y)).DefaultIfEmpty(1).Max();
    }

    public bool Fills(string picture, Vector2 size, Vector2 point)
    {
        // The key is the picture alone, and the size is used just when the raster is made, so one
        // picture should come with the same size in every call.
        if (!things.TryGetValue(picture, out var seen))
            things[picture] = seen = Raster.Sprite(picture, size.X, size.Y, Coarse);
        if (seen == null)
            return false;
        // The raster has a border around the picture, which shifts every pixel: a point at 40
        // units lies at Border + 5. The cast cuts towards zero, so 47 units give the same pixel.
        int x = Raster.Border + (int)(point.X * Coarse),
            y = Raster.Border + (int)(point.Y * Coarse);
        // The bounds come first because a point outside would index past the data or into a
        // neighbouring row. Four bytes make a pixel and the fourth is its alpha, hence the + 3.
        return x >= 0 && x < seen.Width && y >= 0 && y < seen.Height && seen.Data[(y * seen.Width + x) * 4 + 3] > Shadow;
    }
}
