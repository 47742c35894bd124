/*
 * Draws the waterpark's backdrop and its high chairs. Grounds combines each entry of the table
 * with each of Bay's hours into a named picture, and Ground paints it from the sky down to the
 * paving; Lookouts has one chair per theme, built from the theme's colours, hem and emblem.
 */
using SkiaSharp;
using static Mewbay.Art.Pal;

namespace Mewbay.Art;

/// <summary>The waterpark's grounds with what lies beyond, and its lookouts.</summary>
static class Parks
{
    /// <summary>
    /// Has to stay above Grounds, whose initialiser reads it at once. Near stands before Far here,
    /// but Ground takes far first. Day replaces only noon: "stars" is painted with the night sky,
    /// "stars-evening" with the evening one.
    /// </summary>
    static readonly Dictionary<string, (string Day, string Near, string Far, bool Clouds)> grounds = new()
    {
        ["waves"] = ("noon", "F3E2C4", "E6CBA0", false),
        ["clouds"] = ("morning", "E9EFF6", "C9D9EA", true),
        ["horizon"] = ("evening", "F4D3B4", "DBA887", false),
        ["stars"] = ("night", "B9B4DC", "8F8CC4", true),
    };

    /// <summary>At noon each has a sky of its own; later the hour is the same for all: "waves-evening".</summary>
    public static readonly Family Grounds = Furniture.Family(
        "parkwallpaper",
        grounds
            .SelectMany(ground => Bay.Hours.Select(hour => (Name: hour == "noon" ? ground.Key : $"{ground.Key}-{hour}", ground.Value, hour)))
            .ToDictionary(x => x.Name),
        (p, x) => Ground(p, x.hour == "noon" ? x.Value.Day : x.hour, Hex("#" + x.Value.Far), Hex("#" + x.Value.Near), x.Value.Clouds)
    );

    public static readonly Family Lookouts = Furniture.Family<Theme>(
        "poolprop",
        [Theme.Grove, Theme.Tide, Theme.Summer, Theme.Jungle, Theme.DeepSea, Theme.Rainbow, Theme.Lanterns],
        theme => theme,
        Lookout
    );

    static void Ground(Pen p, string hour, SKColor far, SKColor near, bool clouds)
    {
        var c = p.Canvas;
        // Moves the origin from the middle of the top edge to the left corner, so that x runs from
        // 0 to 1080 below.
        c.Translate(-540, 0);
        Bay.Paint(c, new(0, 0, 1080, 640), hour, .74f, .45f);
        if (clouds)
            foreach (var (x, y, size) in new[] { (160f, 330f, 3.4f), (900f, 250f, 4f), (520f, 420f, 2.4f) })
                Bay.Cloud(p, x, y, size, White.A(hour == "night" ? .25f : .8f));
        // The remainder is taken before the sum, so the heights vary by 0, 5, 10, 3 and so on.
        for (int i = 0; i < 15; i++) // a hedge keeps the towels from flying away
            p.Oval(i * 80 - 20, 612 + i * 17 % 12, 58, 46, i % 2 == 0 ? Moss.Light(.1f) : Leaf, 9, null, 0);
        foreach (var (x, color) in new[] { (60f, Blush), (250f, Butter), (470f, Blush), (640f, Cream), (850f, Butter), (1010f, Blush) })
            p.Form(Shape.SoftStar(x, 606, 15, .6f), color, 2, null, 2.4f);
        // Starts at 636 to cover the feet of the hedge, which reach below 650.
        using (var stone = Ink.Grad(0, 640, 0, 1920, far, near))
            c.DrawRect(0, 636, 1080, 1290, stone);
        int row = 0;
        // y moves on by the old height before h grows, so the rows meet without gaps: they start
        // at 636, 698 and 765.
        for (float y = 636, h = 62; y < 1920; y += h, h += 5, row++)
        {
            p.Area(0, y, 1080, 3, far.Dark(.22f).A(.5f));
            for (int i = 0; i < 8; i++)
            {
                // Odd rows shift by 77, half a slab, so that the joints do not line up.
                p.Area(i * 154 + row % 2 * 77 - 20, y, 3, h, far.Dark(.22f).A(.5f));
                // A fixed scatter without a random generator: row 0 brightens slabs 0 and 7, row 1
                // slab 5, row 2 slab 3.
                if ((i * 5 + row * 3) % 7 == 0)
                    p.Flat(Shape.Round(i * 154 + row % 2 * 77 - 14, y + 6, 142, h - 10, 9), White.A(.2f));
            }
        }
        using var shade = Ink.Grad(0, 636, 0, 690, Hex("#7B4F7A").A(.3f), Hex("#7B4F7A").A(0));
        c.DrawRect(0, 636, 1080, 54, shade);
    }

    /// <summary>A high chair from which somebody should watch the water.</summary>
    static void Lookout(Pen p, Theme t)
    {
        Ink.Shadow(p.Canvas, 5, -3, 92, 13);
        foreach (int x in new[] { -58, 58 })
            Legs.Draw(p, t, x, 0, 18, 172, left: x < 0);
        foreach (int y in new[] { -36, -78, -120 })
            p.Box(-56, y, 112, 12, 5, t.Dark.Light(.2f), 3);
        p.Box(-46, -236, 92, 70, 14, t.Frame, 6, q => q.Flat(Shape.Round(-34, -226, 68, 54, 9), t.Soft));
        p.Form(t.Hem.Cloth(-72, -176, 144, 18, 13, 6).Soft(4), t.Cloth, 5);
        // Lies over the upper edge of the hem drawn just before, so the cloth seems to hang from
        // under the seat.
        p.Box(-78, -186, 156, 18, 8, t.Soft, 5);
        p.Both(q => q.Box(56, -262, 9, 82, 4, t.Frame, 3));
        p.Form("M-86,-256 C-50,-306 50,-306 86,-256 Z".Soft(4), t.Cloth, 7);
        p.Form(t.Hem.Cloth(-86, -262, 172, 10, 12, 7).Soft(3), t.Glow, 4);
        Emblems.Draw(p, t.Emblem, 0, -304, .85f);
        Icons.Draw(p.Canvas, "tube", 52, -136, 58);
    }
}
