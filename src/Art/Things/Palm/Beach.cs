/*
 * Paints the still background of the beach, 1080 by 1920, from back to front: sky and sea, boat,
 * island, wet and dry sand, ripples, then shells and grass. The hour picks the colours through
 * Sands and Isle, and night adds a last dark layer over the sand.
 */
using SkiaSharp;
using static Mewbay.Art.Pal;

namespace Mewbay.Art;

/// <summary>The beach where the coconut palm stands, at every hour of the day. Palm, foam and crab are pictures of their own.</summary>
static class Beach
{
    /// <summary>Of the 1920 of the whole picture.</summary>
    const float Horizon = 985,
        Shore = 1170;

    public static void Draw(SKCanvas c, string hour)
    {
        var p = new Pen(c, 3);
        // The horizon is handed over as a share of this area's height, 985 / 1280 or about .77, so
        // both numbers must change together.
        Bay.Paint(c, new(0, 0, 1080, 1280), hour, Horizon / 1280, .62f, boat: false);
        Bay.Sail(p, 846, Horizon + 40, 2, hour == "night");
        // The island's base is written as y 986 in its paths and does not follow Horizon.
        Isle(p, hour);
        var (dry, wet) = Sands(hour);
        // Lies about 50 higher than the dry sand painted over it, which leaves a wet strip along
        // the water.
        p.Flat("M-20,1196 C180,1150 330,1186 520,1168 C740,1146 900,1186 1100,1156 L1100,1940 L-20,1940 Z", wet);
        using (var sand = Ink.Grad(0, Shore + 40, 0, 1920, dry.Light(.2f), dry, dry.Dark(.1f)))
            c.DrawPath("M-20,1246 C180,1196 330,1236 520,1214 C740,1192 900,1234 1100,1204 L1100,1940 L-20,1940 Z".Path(), sand);
        Ripples(p, wet);
        foreach (var (name, x, y, size, turn) in new[]
        {
            ("shell", 118f, 1330f, 58f, -16f),
            ("starfish", 968, 1318, 60, 18),
            ("shell", 896, 1846, 50, 24),
            ("starfish", 92, 1822, 52, -24),
        })
            Icons.Draw(c, name, x, y, size, turn);
        foreach (var (x, y, size) in new[] { (26f, 1262f, 1.5f), (92, 1250, 1), (1052, 1244, 1.7f), (990, 1236, 1), (1064, 1480, 1.2f), (14, 1560, 1.1f) })
            p.Put(x, y, size, Strand.Grass);
        if (hour != "night")
            return;
        // Multiplying darkens what is already there, so this has to come after the shells and
        // grass.
        using var dusk = Ink.Fill(Hex("#6E6AC0").A(.34f));
        dusk.BlendMode = SKBlendMode.Multiply;
        c.DrawRect(0, Shore - 30, 1080, 800, dusk);
    }

    /// <summary>
    /// Any hour but evening and night gets the colours of the day.
    /// </summary>
    static (SKColor Dry, SKColor Wet) Sands(string hour) =>
        hour switch
        {
            "evening" => (Hex("#F6CDA0"), Hex("#D39C86")),
            "night" => (Hex("#A99BCB"), Hex("#7C74AC")),
            _ => (Hex("#F6DDAB"), Hex("#DDB985")),
        };

    /// <summary>The resort's own island lies far out, small and green.</summary>
    static void Isle(Pen p, string hour)
    {
        var green = hour == "night" ? Hex("#3C4A7E") : Hex("#7FB79A");
        p.Flat("M60,986 C120,930 190,910 250,934 C300,900 370,930 420,986 Z", green);
        p.Flat("M170,987 C220,956 280,952 330,987 Z", green.Dark(.14f));
    }

    static void Ripples(Pen p, SKColor wet)
    {
        // The fixed seed gives the same ripples at each drawing; the order of the calls to Next
        // matters too.
        var random = new Random(5);
        for (int i = 0; i < 26; i++)
        {
            float x = random.Next(1080),
                y = 1290 + 24 * i,
                w = 60 + random.Next(110);
            p.Line(wet.A(.42f), 5, x - w, y, x, y - 9, x + w, y + 3);
            p.Line(White.A(.3f), 4, x - w * .7f, y + 12, x, y + 4, x + w * .6f, y + 13);
        }
    }
}
