/*
 * Paints sea and sky at a chosen hour into a rectangle. Paint works from back to front within a
 * clip: air, then Sun or Night, clouds, water, Glitter and the boat, so the water hides what hangs
 * below the horizon. Sizes follow from the rectangle's width through one factor that Paint hands
 * to its helpers. Family offers the same view under the names in Hours.
 */
using SkiaSharp;

namespace Mewbay.Art;

/// <summary>The bay at four times of the day: what every window looks out on.</summary>
static class Bay
{
    public static readonly string[] Hours = ["morning", "noon", "evening", "night"];

    /// <summary>The colours from the zenith down to the horizon, the sea from the horizon to the shore, then the clouds.</summary>
    static string Colors(string hour) =>
        hour switch
        {
            "morning" => "9CCDE8 FBDCCB FFF1CE 8FCFD2 5AA9BE FFFFFF",
            "evening" => "6E6FB0 F0917C FFD38C B87FA0 6A6BA8 FFC3B0",
            "night" => "1F2757 3C4686 6A72B4 34488A 1F2F68 7A84C4",
            _ => "7FC8E8 B9E2EC FFEFCB 62BDCB 3A92AD FFFFFF",
        };

    /// <summary>
    /// Has to stay below Hours: static fields are set in the order they are written, and this one
    /// would otherwise be given null.
    /// </summary>
    public static readonly Family Family = new("sky", Hours, (c, hour, w, h) => Paint(c, new(0, 0, w, h), hour));

    /// <summary>Fills the area; `detail` scales clouds, sun and boat.</summary>
    public static void Paint(SKCanvas c, SKRect r, string hour, float horizon = .62f, float detail = 1, bool boat = true)
    {
        // An hour that Colors doesn't list, noon among them, gets its last row.
        SKColor[] colors = [.. Colors(hour).Split(' ').Select(x => Pal.Hex("#" + x))];
        // For the porthole, 140 wide and high with detail 1.3, the horizon falls at -70 + 140 *
        // .62 = 16.8 and size becomes 140 / 250 * 1.3 = .728.
        float sea = r.Top + r.Height * horizon,
            size = r.Width / 250 * detail;
        var p = new Pen(c, 2.6f * size);
        c.Save();
        c.ClipRect(r);
        using (var air = Ink.Grad(0, r.Top, 0, sea, colors[0], colors[1], colors[2]))
            c.DrawRect(r, air);
        if (hour == "night")
            Night(p, r, sea, size);
        else
            Sun(p, r, sea, size, hour);
        foreach (var (x, y, s) in new[] { (.24f, .34f, 1f), (.6f, .5f, .7f), (.86f, .2f, .6f) })
            Cloud(p, r.Left + r.Width * x, r.Top + (sea - r.Top) * y, s * size, colors[5].A(hour == "night" ? .35f : .9f));
        using (var water = Ink.Grad(0, sea, 0, r.Bottom, colors[3], colors[4]))
            c.DrawRect(r.Left, sea, r.Width, r.Bottom - sea, water);
        Glitter(p, r, sea, size, hour);
        if (boat)
            Sail(p, r.Left + r.Width * .34f, sea + 12 * size, size * .9f, hour == "night");
        c.Restore();
    }

    static void Sun(Pen p, SKRect r, float sea, float size, string hour)
    {
        var (x, y, color) = hour switch
        {
            "morning" => (.72f, .62f, "#FFF6D8"),
            "evening" => (.66f, .9f, "#FFE2A0"),
            _ => (.72f, .3f, "#FFF3C4"),
        };
        // y is a share of the height between top and horizon. At .9 the evening sun hangs so low
        // in the porthole that the water hides its lower part.
        float cx = r.Left + r.Width * x,
            cy = r.Top + (sea - r.Top) * y;
        using (var glow = Ink.Glow(cx, cy, 90 * size, Pal.Hex(color).A(.75f), Pal.Hex(color).A(0)))
            p.Canvas.DrawCircle(cx, cy, 90 * size, glow);
        p.Dot(cx, cy, 28 * size, Pal.Hex(color));
    }

    static void Night(Pen p, SKRect r, float sea, float size)
    {
        var random = new Random(3);
        for (int i = 0; i < 34; i++)
        {
            float x = r.Left + r.Width * random.NextSingle(),
                y = r.Top + (sea - r.Top) * .92f * random.NextSingle();
            p.Flat(Shape.Star(x, y, (1.6f + 3 * random.NextSingle()) * size, .36f, 4), Pal.Butter.A(.55f + .45f * random.NextSingle()));
        }
        float cx = r.Left + r.Width * .72f,
            cy = r.Top + (sea - r.Top) * .34f;
        using (var glow = Ink.Glow(cx, cy, 95 * size, Pal.Butter.A(.45f), Pal.Butter.A(0)))
            p.Canvas.DrawCircle(cx, cy, 95 * size, glow);
        // The disc taken away reaches past the moon's upper right rim, which leaves a crescent
        // open to that side.
        p.Flat(
            Shape.Cut(Shape.Oval(cx, cy, 27 * size, 27 * size), Shape.Oval(cx + 13 * size, cy - 7 * size, 22 * size, 22 * size)),
            Pal.Hex("#FFF0BE")
        );
    }

    /// <summary>
    /// The parts are joined into one shape first, as a see-through colour would show their overlaps
    /// if they were drawn singly.
    /// </summary>
    public static void Cloud(Pen p, float x, float y, float size, SKColor color) =>
        p.Flat(Shape.Union(Shape.Round(-36, -8, 74, 20, 10), Shape.Oval(-10, -11, 18, 15), Shape.Oval(14, -6, 14, 12)).At(x, y, size), color);

    /// <summary>Short waves, and the path of light under sun or moon.</summary>
    static void Glitter(Pen p, SKRect r, float sea, float size, string hour)
    {
        var random = new Random(8);
        // Rows lie further apart toward the viewer: at size 1 the first is 14 below the horizon
        // and the next 12.98 below that. size has to be above zero for y to advance.
        for (float y = sea + 14 * size; y < r.Bottom; y += 12 * size + (y - sea) * .07f)
        for (float x = r.Left - 30 * size * random.NextSingle(); x < r.Right; x += (50 + 40 * random.NextSingle()) * size)
            p.Line(Pal.White.A(hour == "night" ? .2f : .5f), 2.6f * size, x, y, x + 9 * size, y + 2.4f * size, x + 20 * size, y);
        if (hour is "noon")
            return;
        // These shares must match the x used in Sun and Night, or the light would lie beside its
        // source.
        float middle = r.Left + r.Width * (hour == "evening" ? .66f : .72f);
        for (int i = 0; i < 7; i++)
        {
            // At size 1 the half widths go 22, 27, 18, 23, 14, 19, 10: shrinking, with every
            // second stroke 7 longer so the edge looks broken by waves.
            float y = sea + (5 + i * 9) * size,
                half = (22 - i * 2 + i % 2 * 7) * size;
            if (y < r.Bottom)
                p.Line(Pal.Hex("#FFEBB0").A(.75f), 3.4f * size, middle - half, y, middle + half, y);
        }
    }

    /// <summary>
    /// The boat's own zero is the top of the hull, which reaches 16 below y before scaling. lit
    /// swaps the colours and adds a lamp at the masthead.
    /// </summary>
    public static void Sail(Pen p, float x, float y, float size, bool lit)
    {
        p.Put(x, y, size, q =>
        {
            q = q with { Width = 2.4f };
            q.Line(Pal.Walnut, 3, 0, 2, 0, -48);
            q.Form("M3,-46 C16,-34 24,-18 26,-6 L3,-6 Z".Soft(2), lit ? Pal.Hex("#C9C6E8") : Pal.Cream, 2);
            q.Form("M-26,0 L28,0 C24,12 16,16 8,16 L-10,16 C-18,16 -24,10 -26,0 Z".Soft(3), lit ? Pal.Hex("#7D4A66") : Pal.Ember, 2);
            if (lit)
                q.Dot(0, -50, 3.4f, Pal.Butter);
        });
    }
}
