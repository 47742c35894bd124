/*
 * Paints the 1080 x 1920 loading picture in one pass from far to near. Draw lays down sky, stars,
 * moon, clouds, hills and house, then the water from Shore downwards, and at last light, shade and
 * fireflies over everything. Shore is the line at which sky and water meet, and Draw and Water
 * both measure from it. The scattered things come from Random with fixed seeds, so the picture is
 * the same each time.
 */
using SkiaSharp;
using static Mewbay.Art.Pal;

namespace Mewbay.Art;

/// <summary>The resort asleep under a full moon. The lower third stays calm for the progress bar.</summary>
static class Loading
{
    const float Shore = 1180;

    public static void Draw(SKCanvas c)
    {
        var p = new Pen(c, 3);
        using (var sky = Ink.Grad(0, 0, 0, Shore, Hex("#1E2456"), Hex("#3C3F86"), Hex("#7A6BAE"), Hex("#D29AB4")))
            c.DrawRect(0, 0, 1080, Shore, sky);
        Stars(p);
        Moon(p, 700, 520);
        foreach (var (x, y, size) in new[] { (180f, 430f, 2.6f), (960f, 760f, 2.2f), (90f, 800f, 1.8f) })
            Bay.Cloud(p, x, y, size, Hex("#8F86C4").A(.5f));
        p.Flat("M-20,1180 C160,1040 360,1010 560,1060 C760,1000 960,1030 1100,1120 L1100,1200 L-20,1200 Z", Hex("#5A4E8C"));
        p.Flat("M40,1190 C160,1130 340,1110 540,1112 C760,1112 940,1130 1050,1190 Z", Hex("#6F8C72"));
        Resort.Palm(p, 190, 1170, 1.5f, -8);
        Resort.Palm(p, 900, 1176, 1.3f, 9);
        p.Put(540, 1168, 1.12f, q => Resort.House(q));
        foreach (var (x, y, size) in new[] { (250f, 1186f, .6f), (836f, 1186f, .66f), (330f, 1190f, .46f) })
            p.Put(x, y, size, Displays.FlowerBush);
        Water(p);
        // Screen can only brighten, so this lamplight has to come after the house and the water it
        // falls on. The glow reaches 560 from y 1030, that is from 470 to 1590, and the rectangle
        // holds all of it.
        using (var warmth = Ink.Glow(540, 1030, 560, Hex("#FFC46A").A(.42f), Hex("#FFC46A").A(.12f), Hex("#FFC46A").A(0)))
        {
            warmth.BlendMode = SKBlendMode.Screen;
            c.DrawRect(0, 400, 1080, 1300, warmth);
        }
        // Clear in the middle and darker outwards. The fireflies come after it, so they aren't
        // dimmed.
        using (var dusk = Ink.Glow(540, 840, 1080, Hex("#2A2360").A(0), Hex("#2A2360").A(.1f), Hex("#1B1640").A(.55f)))
            c.DrawRect(0, 0, 1080, 1920, dusk);
        var random = new Random(11);
        for (int i = 0; i < 22; i++)
            p.Put(random.Next(1080), 980 + random.Next(420), .3f + .5f * random.NextSingle(), q => Sprites.Draw(q.Canvas, "fx/firefly", 60, 60));
    }

    static void Stars(Pen p)
    {
        // Every star takes four numbers from the generator in turn: x, y, size and strength. One
        // more call in between would move all the stars that follow.
        var random = new Random(2);
        for (int i = 0; i < 110; i++)
            p.Flat(
                Shape.Star(random.Next(1080), random.Next(900), 3 + 8 * random.NextSingle(), .3f, 4),
                Hex("#FFF3C8").A(.3f + .6f * random.NextSingle())
            );
    }

    static void Moon(Pen p, float x, float y)
    {
        using (var glow = Ink.Glow(x, y, 420, Hex("#FFF3C4").A(.6f), Hex("#CDB8F0").A(.22f), Hex("#CDB8F0").A(0)))
            p.Canvas.DrawCircle(x, y, 420, glow);
        p.Dot(x, y, 150, Hex("#FFF3CE"));
        // The spots are offsets from the middle of the moon. The farthest reaches about 96 from
        // it, well within the radius of 150.
        foreach (var (dx, dy, r) in new[] { (-56f, -40f, 26f), (34f, 44f, 34f), (60f, -52f, 17f), (-30f, 66f, 15f) })
            p.Dot(x + dx, y + dy, r, Hex("#F5DFA6"));
    }

    /// <summary>The bay holds the lights once more.</summary>
    static void Water(Pen p)
    {
        using (var water = Ink.Grad(0, Shore, 0, 1920, Hex("#6C68B0"), Hex("#3A3F88"), Hex("#1D2252")))
            p.Canvas.DrawRect(0, Shore, 1080, 740, water);
        // The beach covers the seam between land and water at Shore, so it has to follow the
        // water.
        p.Flat("M20,1176 C260,1196 820,1196 1060,1176 L1060,1190 C820,1214 260,1214 20,1190 Z", Hex("#F0D2A4"));
        var random = new Random(7);
        // The rows drift apart as they come nearer: the first step is 13.68, and near y 1780 it is
        // 25.
        for (float y = Shore + 34; y < 1800; y += 13 + (y - Shore) * .02f)
        {
            // Runs from about .05 to just under 1. The loop ends at 1800, before 1820 where the
            // strength .62 * (1 - far) would reach zero.
            float far = (y - Shore) / 640;
            foreach (
                var (x, color, wide) in new[]
                {
                    (540f, Hex("#FFC765"), 70f),
                    (700f, Hex("#FFF3CE"), 46f),
                    (330f, Hex("#F59A5C"), 26f),
                    (750f, Hex("#F59A5C"), 26f),
                }
            )
            {
                float half = wide * (.4f + random.NextSingle()),
                    at = x + (random.NextSingle() - .5f) * 60;
                p.Line(color.A(.62f * (1 - far)), 5, at - half, y, at, y + 3, at + half, y);
            }
        }
    }
}
