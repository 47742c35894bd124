/*
 * Paints the layers of the view as separate pictures: sky, moon, far shore, sea, waves and the
 * glitter on them. An hour is looked up in `hours` for its colours, and the size of a picture
 * comes from Boxes. Sky and Shore shift the canvas so that a fixed middle part stays centred, and
 * fill the rest on both sides by `more`. Stars, woods, waves and glitter use random numbers from
 * fixed seeds, so a layer looks the same whenever it is drawn at the same size; the order of the
 * draws is therefore part of the picture.
 */
using Mewbay.Game;
using SkiaSharp;
using static Mewbay.Art.Pal;

namespace Mewbay.Art;

/// <summary>What the dock looks out on: the sky, the other side of the bay and the water between.</summary>
static class Offing
{
    /// <summary>Colours of an hour. `Sun` is the moon at night; `Windows` are lit when it gets dark.</summary>
    sealed record Tones(string Air, string Sea, string Hills, SKColor Sun, SKColor Cloud, SKColor Wall, bool Lit)
    {
        /// <summary>
        /// Parses the row anew at each call, as do the two below, so keep the result when it is
        /// needed often.
        /// </summary>
        public SKColor[] Sky => Colors(Air);

        /// <summary>From the horizon to the player.</summary>
        public SKColor[] Water => Colors(Sea);

        /// <summary>The farthest first.</summary>
        public SKColor[] Land => Colors(Hills);

        /// <summary>
        /// Expects hex colours without the sign, one space apart; a double space would yield an
        /// empty entry.
        /// </summary>
        static SKColor[] Colors(string row) => [.. row.Split(' ').Select(x => Hex("#" + x))];
    }

    /// <summary>
    /// An hour that is missing here throws at the lookup. Sky[1], Water[0] and Land[0] to Land[2]
    /// are read by index, so a new row needs at least that many colours.
    /// </summary>
    static readonly Dictionary<string, Tones> hours = new()
    {
        ["morning"] = new("9CCDE8 FBDCCB FFF1CE", "BFE0DA 7FC6CC 4FA3B8 3C87A4", "D3D9E0 B3CFCB 8DBBA0", Hex("#FFF6D8"), White, Hex("#FFF3E4"), false),
        ["noon"] = new("6FC0E6 A9DDEB F1F3DC", "9FE0DC 5FC3CC 3A9FB8 2B7F9E", "BCDDE2 93CBC0 6FB58A", Hex("#FFF3C4"), White, Hex("#FFF6E6"), false),
        ["evening"] = new("6E6FB0 F0917C FFD38C", "F5B99A B98AA8 7C70A8 55609A", "C48FA6 9A7098 75588C", Hex("#FFE9B4"), Hex("#FFC3B0"), Hex("#E3B3AC"), true),
        ["night"] = new("2E3B80 5A66B4 9A94D6", "7C88D0 5068B4 3A549C 2E4684", "6A74B8 5560A4 445290", Hex("#FFF0BE"), Hex("#7A84C4"), Hex("#7E86BE"), true),
    };

    /// <summary>So wide is what one sees of the sky and of the other side in a narrow window. All that is told apart stands there; a wide one
    /// shows more hills and clouds around it.</summary>
    const float Air = 1440,
        Land = 1740;

    /// <summary>Where sun and moon stand, so that no button lies over them.</summary>
    const float Noon = 690;

    /// <summary>
    /// How far down the middle of sun or moon stands: in the evening it is lowest, at 500. Noon,
    /// night and anything unknown share 250.
    /// </summary>
    public static float Height(string hour) =>
        hour switch
        {
            "evening" => 500,
            "morning" => 380,
            _ => 250,
        };

    public static void Sky(Pen p, string hour)
    {
        var (box, tones) = (Boxes.Of("coast/sky"), hours[hour]);
        var c = p.Canvas;
        using (var air = Ink.Grad(0, 0, 0, box.Height, tones.Sky))
            c.DrawRect(0, 0, box.Width, box.Height + 2, air);
        // Half of what the window shows beyond Air: a box 2400 wide gives 480, and after the shift
        // x runs from -480 to 1920. The air is painted before, in unshifted coordinates.
        float more = (box.Width - Air) / 2;
        c.Translate(more, 0);
        float y = Height(hour);
        using (var glow = Ink.Glow(Noon, y, 430, tones.Sun.A(.7f), tones.Sun.A(.22f), tones.Sun.A(0)))
            c.DrawCircle(Noon, y, 430, glow);
        // At night only the glow and the stars are drawn here; the disc comes from Moon, and Stars
        // keeps its place free.
        if (hour == "night")
            Stars(p, y, more);
        else
            p.Dot(Noon, y, hour == "evening" ? 78 : 62, tones.Sun);
        // The six clouds are repeated one Air to the left and to the right, so the one at 230 also
        // stands at -1210 and 1670 and fills a wide window.
        foreach (var (x, at, size) in new[] { (230f, 210f, 2f), (980f, 300f, 1.5f), (470f, 388f, 1.2f), (1290f, 190f, 2.3f), (60f, 400f, 1.6f), (1180f, 420f, 1.1f) })
        foreach (float turn in new[] { -Air, 0, Air })
            Cloud(p, x + turn, at, size, tones.Cloud.A(hour == "night" ? .28f : .92f), tones.Sky[1]);
    }

    /// <summary>Its belly takes the colour of the air.</summary>
    static void Cloud(Pen p, float x, float y, float size, SKColor color, SKColor air)
    {
        // A copy shifted down and right, painted first, shows as the shaded underside. The air
        // takes on the cloud's own alpha, so mixing the two changes the hue but not the
        // transparency.
        Bay.Cloud(p, x + 5 * size, y + 5 * size, size, Mix(color, air.WithAlpha(color.Alpha), .55f));
        Bay.Cloud(p, x, y, size, color);
    }

    static void Stars(Pen p, float y, float more)
    {
        var random = new Random(12);
        for (int i = 0; i < 230; i++)
        {
            // The power crowds the stars towards the top: a draw of .5 gives 227 and not 280.
            float x = (Air + 2 * more) * random.NextSingle() - more,
                at = 560 * MathF.Pow(random.NextSingle(), 1.3f);
            // Leaves out a diamond around the moon: 70 across and 70 down adds up to 140 and is
            // kept. A star left out skips two draws, so moving the moon changes the stars that
            // follow. The cube keeps the larger ones rare: .5 gives a size of about 3.3.
            if (MathF.Abs(x - Noon) + MathF.Abs(at - y) > 130)
                p.Flat(Shape.Star(x, at, 2.4f + 7 * MathF.Pow(random.NextSingle(), 3), .32f, 4), Butter.A(.5f + .5f * random.NextSingle()));
        }
    }

    /// <summary>Lies over the night, not in it.</summary>
    public static void Moon(Pen p)
    {
        var moon = hours["night"].Sun;
        // Drawn around the origin, so whoever calls this has to move the pen to where the moon
        // stands.
        p.Dot(0, 0, 66, moon);
        foreach (var (x, y, r) in new[] { (-22f, -14f, 13f), (20f, 12f, 17f), (-12f, 30f, 8f), (26f, -26f, 7f) })
            p.Dot(x, y, r, moon.Dark(.14f));
    }

    /// <summary>The other side of the bay: hills, a village with its lighthouse, and the resort.</summary>
    public static void Shore(Pen p, string hour)
    {
        var (box, tones) = (Boxes.Of("coast/shore"), hours[hour]);
        float more = (box.Width - Land) / 2,
            foot = box.Height;
        var land = tones.Land;
        p.Canvas.Translate(more, 0);
        // Three ridges from the farthest to the nearest, each lower, flatter and with more waves
        // than the one behind. The order matters, since the nearer one covers the foot of the
        // farther.
        p.Flat(Ridge(more, foot, foot - 96, 62, 2.1f, 0), land[0]);
        p.Flat(Ridge(more, foot, foot - 56, 34, 3.2f, 2), land[1]);
        p.Flat(Ridge(more, foot, foot - 20, 17, 5.3f, 4), land[2]);
        Woods(p, more, foot, land[2]);
        foreach (var (x, high, size) in new[] { (300f, 22f, 1f), (334f, 15f, 1.25f), (374f, 24f, .9f), (402f, 14f, 1.1f), (1150f, 20f, 1.1f), (1186f, 14f, .9f) })
            House(p, x, foot - high, size, tones);
        Home(p, 716, foot - 12, tones);
        Lighthouse(p, 1440, foot - 18, tones);
        // Comes last so that it veils the feet of hills and houses alike, fading into the first
        // colour of the water. Starting at -more, it covers the full width of the box.
        using (var haze = Ink.Grad(0, foot - 40, 0, foot, tones.Water[0].A(0), tones.Water[0].A(.55f)))
            p.Canvas.DrawRect(-more, foot - 40, box.Width, 40, haze);
    }

    /// <summary>Hills whose ends fit nothing: they are never seen.</summary>
    static SKPath Ridge(float more, float foot, float top, float high, float waves, float start)
    {
        // Extends the line in whole steps of 60, so its points stay where they are in a wider
        // window: more = 0 starts at -40, more = 100 at -160. Otherwise the hills would change
        // shape with the width.
        float from = -40 - 60 * MathF.Ceiling(more / 60);
        List<float> line = [from, foot + 20];
        // The two sines weigh .6 and .4, so a point strays at most `high` from `top`. The corners
        // at foot + 20 keep the rounded lower edge out of sight.
        for (float x = from; x <= Land + more + 80; x += 60)
            line.AddRange([x, top - high * (MathF.Sin(start + x / Land * MathF.Tau * waves * .5f) * .6f + MathF.Sin(start * 2 + x / Land * MathF.Tau * waves) * .4f)]);
        line.AddRange([Land + more + 80, foot + 20]);
        return Shape.Poly([.. line]).Soft(50);
    }

    static void Woods(Pen p, float more, float foot, SKColor color)
    {
        var random = new Random(6);
        // Trees follow at distances of 16 to 46. The first depends on `more`, so the wood, unlike
        // the hills, shifts with the width.
        for (float x = 10 - more; x < Land + more; x += 16 + 30 * random.NextSingle())
        {
            float r = 9 + 9 * random.NextSingle();
            // Clearings for the resort around 716, the two groups of houses and the lighthouse at
            // 1440. Whoever moves a building in Shore has to move its gap as well.
            if (x is > 610 and < 820 or > 270 and < 430 or > 1120 and < 1210 or > 1400 and < 1480)
                continue;
            p.Flat(Shape.Oval(x, foot - 10 - r, r, r * 1.1f), color.Dark(.08f + .12f * random.NextSingle()));
        }
    }

    /// <summary>The resort seen from here, as pale as everything so far away; at night its windows are lit.</summary>
    static void Home(Pen p, float x, float y, Tones tones)
    {
        var box = new SKRect(x - 80, y - 130, x + 80, y + 10);
        // The resort gets a layer of its own, because SrcATop tints only what is already painted
        // there. Drawn straight onto the hills, the tint would fill the whole rectangle.
        p.Canvas.SaveLayer(box, null);
        p.Put(x, y, .24f, q => Resort.House(q with { Width = 6 }));
        using (var air = new SKPaint { Color = tones.Land[1].A(tones.Lit ? .62f : .42f), BlendMode = SKBlendMode.SrcATop })
            p.Canvas.DrawRect(box, air);
        p.Canvas.Restore();
        // Lit windows come after the layer is merged, so that the haze does not dull them.
        if (tones.Lit)
            foreach (float side in new[] { -17.3f, 17.3f })
            {
                using var glow = Ink.Glow(x + side, y - 62, 26, Butter.A(.6f), Butter.A(0));
                p.Canvas.DrawCircle(x + side, y - 62, 26, glow);
                p.Flat(Shape.Round(x + side - 7, y - 62, 14, 7, 4), Butter);
            }
    }

    /// <summary>
    /// The foot of the house is at y, and the roof leans further towards the colour of the hills in
    /// the dark, .6 against .35.
    /// </summary>
    static void House(Pen p, float x, float y, float size, Tones tones) => p.Put(x, y, size, q =>
        {
            q.Area(-12, -16, 24, 20, tones.Wall);
            q.Flat("M-17,-14 L0,-31 L17,-14 Z".Soft(2), Mix(Persimmon, tones.Land[1], tones.Lit ? .6f : .35f));
            q.Area(-4, -10, 8, 9, tones.Lit ? Butter : tones.Land[2].Dark(.2f));
        });

    static void Lighthouse(Pen p, float x, float y, Tones tones)
    {
        // The beam starts at the lamp, widens to 60 over 330 units to the left and fades out on
        // the way. Painted first, it seems to come from behind the tower.
        if (tones.Lit)
            using (var beam = Ink.Grad(x, 0, x - 330, 0, Butter.A(.5f), Butter.A(0)))
                p.Canvas.DrawPath(Shape.Poly(x, y - 89, x - 330, y - 126, x - 330, y - 66), beam);
        p.Flat(Shape.Poly(x - 12, y + 6, x - 8, y - 80, x + 8, y - 80, x + 12, y + 6), tones.Wall);
        foreach (float stripe in new[] { -58, -26f })
            p.Area(x - 10, y + stripe, 20, 13, Mix(Ember, tones.Land[1], .35f));
        p.Area(x - 6, y - 94, 12, 14, tones.Lit ? Butter : tones.Land[2].Dark(.2f));
        p.Flat(Shape.Poly(x - 12, y - 92, x, y - 108, x + 12, y - 92), Mix(Ember, tones.Land[1], .35f));
    }

    /// <summary>The same all along the coast.</summary>
    public static void Sea(Pen p, string hour)
    {
        var box = Boxes.Of("coast/sea");
        using var depth = Ink.Grad(0, 0, 0, box.Height * .86f, hours[hour].Water);
        // Overshoots by 2 above and below, so that no seam shows at the edge.
        p.Canvas.DrawRect(0, -2, box.Width, box.Height + 4, depth);
    }

    /// <summary>Every other row of waves, so that two layers can move against each other. Their sides fit together.</summary>
    public static void Waves(Pen p, bool odd)
    {
        var box = Boxes.Of("coast/swells");
        var random = new Random(21);
        int row = 0;
        // The step uses `near` as the row just drawn has set it: rows lie 24 apart at the horizon,
        // 52 halfway down and nearly 80 at the bottom.
        for (float y = 16, near = 0; y < box.Height; y += 24 + near * 56, row++)
        {
            near = y / box.Height;
            // The gap is rounded so that a whole number of waves fits: at near = 0 a width of 1000
            // holds 1000 / 98.6, rounded to 10, and the gap becomes 100.
            float wide = 34 + near * 190,
                gap = box.Width / MathF.Round(box.Width / (wide * (2.9f - near)));
            float start = gap * random.NextSingle();
            // Stopping one unit early keeps a rounding error from adding a wave on top of the
            // first.
            for (float x = start; x < start + box.Width - 1; x += gap)
            {
                // Drawn for both kinds of row before the parity is tested. That way the two layers
                // use the same sequence and their rows interlock; testing earlier would shift all
                // that follow.
                float size = wide * (.55f + .6f * random.NextSingle()),
                    at = x + gap * .3f * random.NextSingle(),
                    down = y + (8 + 30 * near) * random.NextSingle();
                // Copies one width to the left and right carry on a wave that crosses the edge,
                // which is what lets the sides meet.
                if (row % 2 == (odd ? 1 : 0))
                    foreach (float turn in new[] { -box.Width, 0, box.Width })
                    {
                        Swell(p, at + turn, down + 3 + 9 * near, size, Hex("#1B4C78").A(.2f));
                        Swell(p, at + turn, down, size, White.A(.32f * (.7f + near)));
                    }
            }
        }
    }

    /// <summary>A crest, thick in the middle.</summary>
    static void Swell(Pen p, float x, float y, float size, SKColor color)
    {
        // Thickness grows more slowly than length: 34 long gives about 4.3, 200 long 13.4.
        float high = 2.4f + size * .055f;
        // From x the upper edge runs to the tip at x + size and the lower one comes back.
        // Invariant formatting keeps a decimal comma from being read as a separator.
        p.Flat(
            FormattableString.Invariant(
                $"M{x},{y} C{x + size * .2f},{y - high * 1.6f} {x + size * .42f},{y - high * 1.5f} {x + size * .55f},{y - high * .2f} C{x + size * .7f},{y + high * .4f} {x + size * .85f},{y} {x + size},{y - high * .5f} C{x + size * .82f},{y + high * 1.5f} {x + size * .62f},{y + high * 1.4f} {x + size * .5f},{y + high * .7f} C{x + size * .38f},{y - high * .3f} {x + size * .2f},{y - high * .4f} {x},{y} Z"
            ),
            color
        );
    }

    /// <summary>The path of light under sun or moon, which follows whoever looks.</summary>
    public static void Glitter(Pen p, string hour)
    {
        var box = Boxes.Of("coast/glitter");
        var sun = hours[hour].Sun;
        var random = new Random(9);
        float strength = hour switch
        {
            "noon" => .4f,
            "morning" => .55f,
            _ => .8f,
        };
        // Rows move apart towards the viewer: after y = 100 comes 114.
        for (float y = 7; y < box.Height; y += 9 + y * .05f)
        {
            // Strength falls evenly to nothing at the lower edge, while the path widens: at y =
            // 100 `half` is 80.
            float fade = 1 - y / box.Height,
                half = 46 + y * .34f;
            for (int i = 0; i < 3; i++)
            {
                // The draw is spread over -.8 to .8, so at that height a glint lies at most 64
                // from the middle. Its length also grows with y.
                float x = box.Width / 2 + half * (random.NextSingle() * 1.6f - .8f),
                    size = (16 + 34 * random.NextSingle()) * (.7f + y / 240);
                p.Flat(Shape.Oval(x, y, size, 2.2f + y * .012f), sun.A(strength * fade));
            }
        }
    }
}
