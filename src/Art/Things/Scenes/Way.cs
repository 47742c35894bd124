/*
 * Paints the resort seen across the water on a 1080 by 1920 canvas, in the colours of one hour.
 * Draw looks up the hour's Tones and works from back to front: sky, orb, clouds, hills and house,
 * then Water over what lies below the shore, then the lamps' warmth, and at night a dusk with
 * fireflies on top. That order is the layering, so a moved step changes what covers what. The
 * random generators have fixed seeds, so an hour looks the same each time it is drawn.
 */
using SkiaSharp;
using static Mewbay.Art.Pal;

namespace Mewbay.Art;

/// <summary>The resort from the water, on the way to the dock and back. The lower third stays calm for the progress bar.</summary>
static class Way
{
    /// <summary>
    /// Height of the waterline: the sky ends here and the water fills the 740 below it, down to
    /// 1920. The hill paths and the beach have their heights written out and do not follow a
    /// change.
    /// </summary>
    const float Shore = 1180;

    /// <summary>Colours of an hour: the air from above, the water towards the player, the hills, the clouds. `Lit` is how much lamps do.</summary>
    sealed record Tones(string Air, string Sea, string Hills, string Cloud, float Lit)
    {
        /// <summary>
        /// Rows are stored without "#", parted by single spaces. Draw reads Hills by index, so that
        /// row needs at least two colours.
        /// </summary>
        public static SKColor[] Of(string row) => [.. row.Split(' ').Select(x => Hex("#" + x))];
    }

    static readonly Dictionary<string, Tones> hours = new()
    {
        ["morning"] = new("86BFE6 B9DCEE FBDCCB FFF1CE", "A9DDDA 5FB0C2 357F9F", "B3C6D6 93BC8C", "FFFFFF", .15f),
        ["noon"] = new("5FB4E4 96D3EC CDEBE8 FFF3D2", "86DCD8 41ABBE 277A9C", "9ACAC6 82B87A", "FFFFFF", .1f),
        ["evening"] = new("6E6FB0 C488AC F79F7E FFD798", "E3A8A2 8E7AA8 4C5690", "9C7099 7F8468", "FFC9B4", .7f),
        ["night"] = new("1E2456 3C3F86 7A6BAE D29AB4", "6C68B0 3A3F88 1D2252", "5A4E8C 6F8C72", "8F86C4", 1),
    };

    public static void Draw(SKCanvas c, string hour)
    {
        var p = new Pen(c, 3);
        // Throws for an hour that is not a key of the table.
        var tones = hours[hour];
        bool night = hour == "night";
        using (var sky = Ink.Grad(0, 0, 0, Shore, Tones.Of(tones.Air)))
            c.DrawRect(0, 0, 1080, Shore, sky);
        if (night)
            Stars(p);
        Orb(p, 700, 520, night);
        foreach (var (x, y, size) in new[] { (180f, 430f, 2.6f), (960f, 760f, 2.2f), (90f, 800f, 1.8f) })
            Bay.Cloud(p, x, y, size, Hex("#" + tones.Cloud).A(night ? .5f : .85f));
        var hills = Tones.Of(tones.Hills);
        p.Flat("M-20,1180 C160,1040 360,1010 560,1060 C760,1000 960,1030 1100,1120 L1100,1200 L-20,1200 Z", hills[0]);
        p.Flat("M40,1190 C160,1130 340,1110 540,1112 C760,1112 940,1130 1050,1190 Z", hills[1]);
        Resort.Palm(p, 190, 1170, 1.5f, -8);
        Resort.Palm(p, 900, 1176, 1.3f, 9);
        p.Put(540, 1168, 1.12f, q => Resort.House(q, tones.Lit));
        foreach (var (x, y, size) in new[] { (250f, 1186f, .6f), (836f, 1186f, .66f), (330f, 1190f, .46f) })
            p.Put(x, y, size, Displays.FlowerBush);
        // The hills reach down to 1200 and the bushes stand at 1186, so the water comes after them
        // to cut them off at the shore.
        Water(p, tones);
        // Screen can only lighten, and each strength is scaled by Lit: the middle has .42 at night
        // but .042 at noon. The glow spans 470 to 1590, well inside the rectangle.
        using (var warmth = Ink.Glow(540, 1030, 560, Hex("#FFC46A").A(.42f * tones.Lit), Hex("#FFC46A").A(.12f * tones.Lit), Hex("#FFC46A").A(0)))
        {
            warmth.BlendMode = SKBlendMode.Screen;
            c.DrawRect(0, 400, 1080, 1300, warmth);
        }
        if (!night)
            return;
        // Darkens from the middle outwards; the fireflies come later so that they keep their
        // brightness.
        using (var dusk = Ink.Glow(540, 840, 1080, Hex("#2A2360").A(0), Hex("#2A2360").A(.1f), Hex("#1B1640").A(.55f)))
            c.DrawRect(0, 0, 1080, 1920, dusk);
        var random = new Random(11);
        for (int i = 0; i < 22; i++)
            p.Put(random.Next(1080), 980 + random.Next(420), .3f + .5f * random.NextSingle(), q => Sprites.Draw(q.Canvas, "fx/firefly", 60, 60));
    }

    static void Stars(Pen p)
    {
        var random = new Random(2);
        for (int i = 0; i < 110; i++)
            p.Flat(
                Shape.Star(random.Next(1080), random.Next(900), 3 + 8 * random.NextSingle(), .3f, 4),
                Hex("#FFF3C8").A(.3f + .6f * random.NextSingle())
            );
    }

    /// <summary>Sun or moon.</summary>
    static void Orb(Pen p, float x, float y, bool moon)
    {
        using (var glow = Ink.Glow(x, y, 420, Hex("#FFF3C4").A(.6f), Hex("#CDB8F0").A(.22f), Hex("#CDB8F0").A(0)))
            p.Canvas.DrawCircle(x, y, 420, glow);
        p.Dot(x, y, moon ? 150 : 110, Hex("#FFF3CE"));
        if (!moon)
            return;
        foreach (var (dx, dy, r) in new[] { (-56f, -40f, 26f), (34f, 44f, 34f), (60f, -52f, 17f), (-30f, 66f, 15f) })
            p.Dot(x + dx, y + dy, r, Hex("#F5DFA6"));
    }

    /// <summary>The bay holds the lights once more.</summary>
    static void Water(Pen p, Tones tones)
    {
        using (var water = Ink.Grad(0, Shore, 0, 1920, Tones.Of(tones.Sea)))
            p.Canvas.DrawRect(0, Shore, 1080, 740, water);
        p.Flat("M20,1176 C260,1196 820,1196 1060,1176 L1060,1190 C820,1214 260,1214 20,1190 Z", Hex("#F0D2A4"));
        var random = new Random(7);
        // The step grows with distance from the shore, from about 13.7 to about 25, so the glints
        // lie closer together far away.
        for (float y = Shore + 34; y < 1800; y += 13 + (y - Shore) * .02f)
        {
            // Stays below 1 because the loop ends at 1800: 620 / 640 is .97. A longer loop would
            // make the opacity below negative.
            float far = (y - Shore) / 640;
            // The columns at 540 and 700 stand under the house and the orb as Draw places them,
            // and have to move with them.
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
                p.Line(color.A((.3f + .32f * tones.Lit) * (1 - far)), 5, at - half, y, at, y + 3, at + half, y);
            }
        }
    }
}
