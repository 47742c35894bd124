/*
 * Draws windows that look out on the bay, with one row per theme that picks an outline, bars and
 * extras. The family offers a name for each pair of window and hour; its callback takes a name
 * apart again, finds the row, fits the canvas to the box of a window and calls Draw. Draw lays
 * down the outer frame, paints the view and the bars inside the outline, and then adds rim,
 * curtains, sill, flowers and emblem over them. The clips it sets are undone before the rim, which
 * has to cross the outline.
 */
using Mewbay.Game;
using SkiaSharp;

namespace Mewbay.Art;

/// <summary>Windows onto the bay. "window/tide" shows noon, "window/tide-night" the same window at night.</summary>
static class Windows
{
    /// <summary>
    /// An outline serves both as a stroked path and as the clip around the view. The Z at its end
    /// matters for the stroke, which would otherwise leave the last side open.
    /// </summary>
    const string Arch = "M-122,128 L-122,-42 C-122,-160 122,-160 122,-42 L122,128 Z",
        Square = "M-124,128 L-124,-114 C-124,-124 -118,-130 -108,-130 L108,-130 C118,-130 124,-124 124,-114 L124,128 Z",
        Round = "M0,-132 C74,-132 130,-76 130,0 C130,76 74,128 0,128 C-74,128 -130,76 -130,0 C-130,-76 -74,-132 0,-132 Z",
        Hexagon = "M-72,-128 L72,-128 L136,0 L72,126 L-72,126 L-136,0 Z",
        Ears =
            "M-122,128 C-130,40 -132,-60 -122,-136 C-100,-128 -78,-112 -62,-94 C-24,-102 24,-102 62,-94 C78,-112 100,-128 122,-136 C132,-60 130,40 122,128 Z",
        Hare =
            "M-108,128 C-146,70 -136,8 -92,-22 C-116,-66 -112,-138 -78,-140 C-46,-142 -30,-92 -30,-46 C-10,-51 10,-51 30,-46 C30,-92 46,-142 78,-140 C112,-138 116,-66 92,-22 C136,8 146,70 108,128 Z",
        Twin = "M-126,128 L-126,-52 C-126,-146 -6,-146 0,-62 C6,-146 126,-146 126,-52 L126,128 Z",
        Gothic = "M-116,128 L-116,-18 C-116,-74 -54,-100 0,-140 C54,-100 116,-74 116,-18 L116,128 Z",
        Cloud =
            "M-104,128 C-140,110 -142,64 -118,44 C-146,12 -126,-44 -86,-48 C-82,-112 -8,-150 40,-116 C92,-126 126,-80 108,-40 C142,-20 142,34 116,50 C140,76 136,116 104,128 Z",
        Heart = "M0,130 C-84,72 -136,12 -132,-48 C-126,-128 -36,-142 0,-78 C36,-142 126,-128 132,-48 C136,12 84,72 0,130 Z",
        Petals =
            "M0,-134 C44,-140 62,-104 58,-80 C92,-104 134,-74 130,-30 C126,0 108,10 96,16 C124,48 110,96 70,104 C44,108 28,96 20,80 L20,128 L-20,128 L-20,80 C-28,96 -44,108 -70,104 C-110,96 -124,48 -96,16 C-108,10 -126,0 -130,-30 C-134,-74 -92,-104 -58,-80 C-62,-104 -44,-140 0,-134 Z",
        Dome = "M-130,128 L-130,20 C-126,-70 -60,-104 0,-136 C60,-104 126,-70 130,20 L130,128 Z",
        Barrel = "M-84,-128 L84,-128 C150,-60 150,60 84,128 L-84,128 C-150,60 -150,-60 -84,-128 Z";

    /// <summary>
    /// The lines run out past the glass, and Draw cuts them off at the outline, so the same bars
    /// serve windows of different shapes.
    /// </summary>
    const string Cross = "M0,-160 L0,140 M-160,0 L160,0",
        Low = "M0,-160 L0,140 M-160,-30 L160,-30",
        Three = "M-44,-160 L-44,140 M44,-160 L44,140",
        Lattice = "M-160,-90 L90,160 M-90,-160 L160,90 M160,-90 L-90,160 M90,-160 L-160,90",
        Rays = "M0,40 L0,-160 M0,40 L-160,-60 M0,40 L160,-60 M-160,40 L160,40",
        Frame = "M0,-160 L0,140";

    sealed record Window(Theme Theme, string Outline, string Bars, bool Curtains = false, bool Flowers = false);

    /// <summary>
    /// Has to stay above Family, which reads the keys while the class initialises. ToDictionary
    /// throws on a repeated key, so a theme can have one window.
    /// </summary>
    static readonly Dictionary<string, Window> windows = new Window[]
    {
        new(Theme.Grove, Arch, Low),
        new(Theme.Linen, Square, Cross, Curtains: true),
        new(Theme.Tide, Round, Cross),
        new(Theme.Tea, Hexagon, Three),
        new(Theme.Blossom, Arch, Rays, Flowers: true),
        new(Theme.Picnic, Square, Low, Curtains: true, Flowers: true),
        new(Theme.Mushroom, Dome, Cross, Flowers: true),
        new(Theme.Summer, Twin, Frame),
        new(Theme.Jungle, Petals, Cross, Flowers: true),
        new(Theme.Halloween, Ears, Lattice),
        new(Theme.Christmas, Gothic, Low, Flowers: true),
        new(Theme.Snow, Hexagon, Lattice),
        new(Theme.Starlight, Round, Rays),
        new(Theme.Wonderland, Heart, Cross),
        new(Theme.Royal, Twin, Cross, Curtains: true),
        new(Theme.Lanterns, Barrel, Three),
        new(Theme.Rainbow, Cloud, Frame, Flowers: true),
        new(Theme.Witch, Gothic, Lattice),
        new(Theme.Cake, Dome, Rays, Curtains: true),
        new(Theme.Bunny, Hare, Frame),
    }.ToDictionary(window => window.Theme.Word);

    public static readonly Family Family = new(
        "window",
        [.. windows.Keys.SelectMany(n => Bay.Hours.Select(hour => hour == "noon" ? n : n + "-" + hour))],
        (c, name, w, h) =>
        {
            // "tide-night" splits in two and gives tide and night; "tide" gives tide at noon. A
            // name with two hyphens is kept whole, finds no window and draws nothing.
            var (word, hour) = name.Split('-') is [var n, var at] ? (n, at) : (name, "noon");
            if (!windows.TryGetValue(word, out var window))
                return;
            var box = Boxes.Of("window");
            Art.Family.Fit(c, w, h, box.Width, box.Height);
            c.Translate(box.Width / 2, box.Foot);
            Draw(new(c, 2.6f), window, hour);
        }
    );

    static void Draw(Pen p, Window window, string hour)
    {
        var t = window.Theme;
        SKColor inner = Pal.Mix(t.Soft, Pal.Flax, .25f);
        using var outline = window.Outline.Path();
        p.Canvas.Save();
        // Cuts the outer strokes off at y 130. Around a foot at 128 the 37 wide stroke would reach
        // 146.5 and show below the sill, which ends at 140.
        p.Canvas.ClipRect(new(-160, -160, 160, 130));
        p.Edge(outline, Pal.Line(t.Frame).A(.8f), 37);
        p.Edge(outline, t.Frame, 32);
        p.Canvas.Restore();
        p.Canvas.Save();
        p.Canvas.ClipPath(outline, SKClipOperation.Intersect, true);
        Bay.Paint(p.Canvas, new(-140, -142, 140, 130), hour);
        p.Edge(window.Bars, Pal.Plum.A(.16f), 14);
        p.Edge(window.Bars, inner, 9);
        p.Canvas.Restore();
        p.Edge(outline, inner, 10);
        if (window.Curtains)
            Curtains(p, t);
        p.Box(-147, 122, 294, 18, 8, inner, 4);
        if (window.Flowers)
            Flowers(p, t);
        // The emblem follows the top edge: higher on the valance of a curtain, lower between the
        // ears, where the outline dips. Curtains are asked first and would win for an Ears window
        // too. The pen is copied, so p keeps its own width.
        Emblems.Draw(
            p with
            {
                Width = 3,
            },
            t.Emblem,
            0,
            window.Curtains ? -134
                : window.Outline == Ears ? -106
                : -128,
            .72f
        );
    }

    static void Curtains(Pen p, Theme t)
    {
        p.Both(q => q.Form("M60,-126 L136,-126 L138,118 L104,118 C112,60 100,-20 60,-126 Z".Soft(5), t.Cloth, 6, r =>
            {
                foreach (int x in new[] { 96, 114, 128 })
                    r.Line(t.Cloth.Dark(.2f), 3, x - 14, -126, x, 0, x + 2, 120);
            }));
        p.Both(q => q.Form(Shape.Round(98, 30, 40, 12, 6), t.Glow, 2));
        p.Form(t.Hem.Cloth(-144, -146, 288, 24, 16, 8).Soft(3), t.Cloth.Light(.2f), 5);
    }

    static void Flowers(Pen p, Theme t)
    {
        for (int i = -4; i <= 4; i++)
            p.Oval(i * 27, 108, 17, 15, i % 2 == 0 ? Pal.Leaf : Pal.Moss, 4);
        // In C# the remainder keeps the sign of i, so odd flowers left of the middle sit at y 96,
        // odd ones right of it at 108, and even ones at 102. The colour test against 0 works for
        // either sign.
        for (int i = -3; i <= 3; i++)
            p.Form(Shape.SoftStar(i * 33 + 6, 102 + i % 2 * 6, 10, .6f), i % 2 == 0 ? t.Cloth : t.Glow, 2, null, 2.2f);
        p.Box(-126, 114, 252, 20, 7, t.Frame, 4);
    }
}
