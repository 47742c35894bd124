/*
 * Fills a rectangle of cloth with the pattern that a theme names in its Print. Draw paints checks
 * and stripes as long bands and returns early; the other patterns share one staggered grid, where
 * dots, waves and scales are drawn in place and the rest fetch an outline from Motif. Motif draws
 * around (0, 0), and Draw moves the outline to its spot in the grid.
 */
using SkiaSharp;

namespace Mewbay.Art;

/// <summary>The quiet pattern on a theme's textiles.</summary>
enum Print
{
    Leaves,
    Checks,
    Dots,
    Waves,
    Blossoms,
    Stripes,
    Scales,
    Bats,
    Snow,
    Hearts,
    Drops,
    Stars,
    Diamonds,
}

static class Prints
{
    /// <summary>Covers the area with the theme's pattern; call it inside a form.</summary>
    public static void Draw(Pen p, Theme t, SKRect area, float alpha = .8f, float size = 1)
    {
        SKColor cloth = t.Cloth.A(alpha),
            frame = t.Frame.A(alpha);
        switch (t.Print)
        {
            // Both sets of bands are 13 wide and 26 apart and so faint that the squares where they
            // cross come out stronger, which makes the checks.
            case Print.Checks:
                for (float x = area.Left; x < area.Right; x += 26 * size)
                    p.Area(x, area.Top, 13 * size, area.Height, t.Cloth.A(alpha * .34f));
                for (float y = area.Top; y < area.Bottom; y += 26 * size)
                    p.Area(area.Left, y, area.Width, 13 * size, t.Cloth.A(alpha * .34f));
                return;
            case Print.Stripes:
                for (float x = area.Left; x < area.Right; x += 30 * size)
                {
                    p.Area(x, area.Top, 9 * size, area.Height, t.Cloth.A(alpha * .62f));
                    p.Area(x + 13 * size, area.Top, 3 * size, area.Height, t.Cloth.A(alpha * .62f));
                }
                return;
        }
        int row = 0;
        // Odd rows start 17 further right, half the column step of 34, so motifs sit between those
        // of the row above. All steps are multiples of size, which must be above zero or the loops
        // would not move on.
        for (float y = area.Top + 9 * size; y < area.Bottom + 8; y += 25 * size, row++)
        for (float x = area.Left + (8 + row % 2 * 17) * size; x < area.Right + 8; x += 34 * size)
            switch (t.Print)
            {
                case Print.Dots:
                    p.Dot(x, y, 3.4f * size, cloth);
                    break;
                case Print.Waves:
                    p.Line(frame, 2.6f * size, x - 8 * size, y, x, y - 5 * size, x + 8 * size, y);
                    break;
                case Print.Scales:
                    p.Edge(Shape.Svg("M-8,-4 C-8,7 8,7 8,-4").At(x, y, size), cloth, 2.6f * size);
                    break;
                default:
                    p.Flat(Motif(t.Print).At(x, y, size, (row + (int)(x / 34)) % 2 * 50 - 25), t.Print is Print.Bats or Print.Snow ? frame : cloth);
                    break;
            }
    }

    /// <summary>
    /// Leaves has no arm and takes the fallback. A new print without an arm here or a case in Draw
    /// would come out as a leaf too.
    /// </summary>
    static SKPath Motif(Print print) =>
        print switch
        {
            Print.Bats => Shape.Svg("M0,4 C-2,0 -6,1 -9,-3 C-5,-4 -3,-3 -2,-5 L0,-3 L2,-5 C3,-3 5,-4 9,-3 C6,1 2,0 0,4 Z"),
            Print.Blossoms => Shape.SoftStar(0, 0, 7.5f, .5f),
            Print.Snow => Shape.Star(0, 0, 6.5f, .3f, 6),
            Print.Hearts => Shape.Svg("M0,6 C-9,0 -8,-7 -4,-7 C-1,-7 0,-4 0,-3 C0,-4 1,-7 4,-7 C8,-7 9,0 0,6 Z"),
            Print.Drops => Shape.Svg("M0,-7 C3,-2 5,0 5,3 C5,8 -5,8 -5,3 C-5,0 -3,-2 0,-7 Z"),
            Print.Stars => Shape.Star(0, 0, 6, .4f, 4),
            Print.Diamonds => Shape.Poly(0, -8, 6, 0, 0, 8, -6, 0),
            _ => Shape.Svg("M0,5 C-6,1 -5,-6 0,-8 C5,-6 6,1 0,5 Z"),
        };
}
