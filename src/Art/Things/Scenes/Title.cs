/*
 * Paints the title picture in two layers of 1080 x 1920. Back goes from far to near: sky, sun,
 * clouds, coast, sea and island, with a haze over it all; each step relies on the next to cover
 * its lower edge. Front adds the lantern string, the deck with the two friends and the plants, and
 * a darker foot. The horizon at 900 and the sun at 250, 800 tie the steps together, so moving
 * either means changing several methods.
 */
using SkiaSharp;
using static Mewbay.Art.Pal;

namespace Mewbay.Art;

/// <summary>The first thing a player sees: the bay in golden light. Two layers, so that the front can move a little more than the back.</summary>
static class Title
{
    /// <summary>
    /// The sky ends and the sea begins here; the sun's path and the ripples measure their distance
    /// from it.
    /// </summary>
    const float Horizon = 900;

    /// <summary>Sky, sea and the resort; opaque.</summary>
    public static void Back(SKCanvas c)
    {
        var p = new Pen(c, 3);
        using (var sky = Ink.Grad(0, 0, 0, Horizon, Hex("#6F7FC4"), Hex("#B48FC6"), Hex("#F7A68C"), Hex("#FFD58F"), Hex("#FFEDB8")))
            c.DrawRect(0, 0, 1080, Horizon, sky);
        // The haze below is centred on this same point, and Sea lays the sun's path around x =
        // 250.
        Sun(p, 250, 800);
        Clouds(p);
        Coast(p);
        Sea(p);
        Island(p);
        // Screen can only lighten, so this warms the whole picture near the sun and fades to
        // nothing 900 away. It has to come last to reach the island too.
        using var haze = Ink.Glow(250, 800, 900, Hex("#FFE6A8").A(.34f), Hex("#FFB48C").A(.10f), Hex("#FFB48C").A(0));
        haze.BlendMode = SKBlendMode.Screen;
        c.DrawRect(0, 0, 1080, 1920, haze);
    }

    static void Sun(Pen p, float x, float y)
    {
        // Eighteen rays, 20 degrees apart, close the circle, strong and weak in turn. Those
        // pointing down, like the lower part of the glow, vanish under the sea.
        for (int i = 0; i < 18; i++)
            p.Flat(Shape.Poly(0, 0, -50, -1700, 50, -1700).At(x, y, 1, i * 20 + 6), Hex("#FFF1C0").A(i % 2 == 0 ? .10f : .05f));
        using (var glow = Ink.Glow(x, y, 430, Hex("#FFF8DC").A(.95f), Hex("#FFE08F").A(.45f), Hex("#FFE08F").A(0)))
            p.Canvas.DrawCircle(x, y, 430, glow);
        p.Dot(x, y, 88, Hex("#FFF9DF"));
    }

    static void Clouds(Pen p)
    {
        foreach (
            var (x, y, size, turn) in new[]
            {
                (150f, 560f, 2.9f, 0),
                (900f, 300f, 3.6f, 1),
                (420f, 690f, 1.8f, 0),
                (1010f, 640f, 2.2f, 1),
                (640f, 160f, 2f, 0),
                (60f, 250f, 2.4f, 1),
            }
        )
        {
            // Three copies make one cloud: a shadow down to the right, the body, and a smaller
            // light patch up to the left. The shifts grow with the size, 17.4 and 20.3 at 2.9. The
            // value called turn only picks the body's colour.
            Bay.Cloud(p, x + 6 * size, y + 7 * size, size, Hex("#D98FA8").A(.5f));
            Bay.Cloud(p, x, y, size, Hex(turn == 0 ? "#FFE3C8" : "#FBC9BE").A(.92f));
            Bay.Cloud(p, x - 5 * size, y - 2 * size, size * .78f, Hex("#FFF6E4").A(.7f));
        }
        foreach (var (x, y, size) in new[] { (470f, 520f, .5f), (540f, 490f, .36f), (410f, 470f, .3f) })
            p.Put(x, y, size, q => q.Edge("M-44,-4 C-30,-24 -12,-20 0,4 C12,-20 30,-24 44,-4", White, 9));
    }

    static void Coast(Pen p)
    {
        p.Flat("M-20,900 C60,850 120,862 190,880 C240,892 300,890 330,900 Z", Hex("#B98FB4").A(.7f));
        // Reaches down to 920, past the horizon, so that the sea drawn next cuts it off in a clean
        // line.
        p.Flat("M300,900 C420,830 520,800 640,830 C760,780 900,760 1100,800 L1100,920 L300,920 Z", Hex("#B28AB8").A(.65f));
        p.Put(78, 866, .62f, q => // a lighthouse, already lit
        {
            q.Flat("M-13,0 L-9,-74 L9,-74 L13,0 Z", Hex("#FFF1E0"));
            q.Area(-12, -30, 24, 14, tint);
            q.Area(-10, -60, 20, 12, tint);
            q.Flat("M-12,-74 L12,-74 L0,-98 Z", tint);
            using var beam = Ink.Glow(0, -82, 80, Butter.A(.9f), Butter.A(0));
            q.Canvas.DrawCircle(0, -82, 80, beam);
        });
    }

    static readonly SKColor tint = Hex("#D9637A");

    static void Sea(Pen p)
    {
        using (var water = Ink.Grad(0, Horizon, 0, 1500, Hex("#FFCFA0"), Hex("#C99AB8"), Hex("#5FA9BC"), Hex("#2F8A9C")))
            p.Canvas.DrawRect(0, Horizon, 1080, 1020, water);
        // The fixed seed gives the same sea at each drawing. Both loops draw from it, so one more
        // call in the first changes every ripple of the second.
        var random = new Random(5);
        for (float y = Horizon + 8; y < 1440; y += 7 + (y - Horizon) * .03f) // the sun's path widens and breaks up towards us
        {
            // Runs from near 0 at the horizon to almost 1 at 1440. Half the width grows from 26 to
            // 76 and is then multiplied by .5 to 1.5, while the sideways stray grows from 30 to
            // 125 and the light fades from .95 to .35.
            float far = (y - Horizon) / 540,
                half = (26 + far * 50) * (.5f + random.NextSingle()),
                x = 250 + (random.NextSingle() - .5f) * (60 + far * 190);
            p.Line(Hex("#FFF6D2").A(.95f - far * .6f), 4 + far * 4, x - half, y, x, y + 3, x + half, y);
        }
        for (int i = 0; i < 60; i++)
        {
            // Heights run from 930 to 1489, and the half width grows with them from 11.5 to about
            // 39, so near ripples look larger.
            float y = Horizon + 30 + random.Next(560),
                x = random.Next(1080),
                w = 10 + (y - Horizon) * .05f;
            p.Line(White.A(.35f), 3, x - w, y, x, y + w * .3f, x + w, y);
        }
        Bay.Sail(p, 130, 1010, 1.35f, false);
        Bay.Sail(p, 372, 944, .7f, false);
    }

    static void Island(Pen p)
    {
        // meadow and beach
        p.Form(
            "M330,1230 C360,1120 440,1060 560,1040 C760,1000 920,1010 1120,990 L1120,1560 L420,1560 C340,1480 300,1340 330,1230 Z",
            Hex("#F4D49C"),
            0,
            null,
            0
        );
        p.Edge("M352,1180 C300,1300 330,1470 430,1570", Hex("#BFE6DC").A(.8f), 34);
        // The same curve as the line before, narrower and on top: white foam within a pale rim.
        // Change both paths together.
        p.Edge("M352,1180 C300,1300 330,1470 430,1570", White.A(.9f), 12);
        // Before the meadow, so grass lies over the beach where they meet.
        Beach(p);
        p.Flat(
            "M372,1200 C410,1110 500,1060 600,1046 C780,1010 940,1016 1120,1000 L1120,1320 C980,1360 760,1330 640,1300 C520,1280 420,1270 372,1200 Z",
            Hex("#A9C77C")
        );
        p.Flat("M420,1180 C520,1100 700,1070 1120,1040 L1120,1000 C940,1016 780,1010 600,1046 C520,1058 450,1110 420,1180 Z", Hex("#C6D88C"));
        Resort.Palm(p, 1010, 1050, 1.35f, 5);
        p.Put(936, 1110, 1.04f, q => Resort.Hall(q, 300, 120, Hex("#3E9C97")));
        p.Put(470, 1150, .94f, q => Resort.Hall(q, 210, 104, Hex("#8E6BB0")));
        Resort.Palm(p, 386, 1196, 1.1f, -9);
        // A lambda, because House has an optional parameter and can't be passed directly as an
        // Action<Pen>.
        p.Put(690, 1150, 1.06f, q => Resort.House(q));
        Springs(p);
        // After the house, whose doorstep is at 690, 1150, so the top step at 1160 lies in front
        // of it.
        Steps(p);
        Resort.Palm(p, 1040, 1330, 1.5f, 8);
        foreach (var (x, y, size) in new[] { (560f, 1238f, .5f), (900f, 1190f, .55f), (430f, 1238f, .42f), (850f, 1330f, .6f) })
            p.Put(x, y, size, Displays.FlowerBush);
    }

    static void Beach(Pen p)
    {
        foreach (var (x, y, turn, color) in new[] { (900f, 1478f, 8f, Persimmon), (1040f, 1440f, -6f, Lagoon) })
        {
            // Drawn outside the Put below, so the shadow stays flat on the sand while the parasol
            // tilts.
            p.Form(Shape.Oval(x + 26, y + 6, 84, 16), Hex("#D9A878").A(.6f), 0, null, 0);
            p.Put(x, y, .8f, turn, q =>
            {
                q.Cord(Teak, 6, 0, 0, 0, -130);
                q.Form(
                    "M-112,-96 C-100,-170 -50,-196 0,-196 C50,-196 100,-170 112,-96 C92,-110 72,-110 56,-96 C38,-110 18,-110 0,-96 C-18,-110 -38,-110 -56,-96 C-72,-110 -92,-110 -112,-96 Z",
                    color,
                    8,
                    r =>
                    {
                        r.Flat("M0,-200 C-40,-180 -56,-140 -56,-90 L0,-90 Z", Cream);
                        r.Flat("M0,-200 C80,-190 108,-140 112,-90 L56,-90 C56,-140 40,-180 0,-200 Z", Cream);
                    }
                );
            });
        }
        foreach (
            var (icon, x, y, size) in new[]
            {
                ("starfish", 430f, 1400f, 40f),
                ("shell", 800f, 1500f, 38f),
                ("tube", 760f, 1420f, 70f),
                ("starfish", 990f, 1500f, 34f),
            }
        )
            Icons.Draw(p.Canvas, icon, x, y, size);
    }

    static void Springs(Pen p)
    {
        p.Put(930, 1262, .62f, q =>
        {
            q.Oval(0, 0, 182, 66, Hex("#7FD3D0"), 0, r =>
            {
                foreach (var (x, y) in new[] { (-70f, -14f), (40f, 22f), (70f, -24f) })
                    r.Line(White.A(.7f), 5, x - 34, y, x, y + 5, x + 34, y);
            });
            // The step .2856 is a full turn divided by 22, so a different count needs a different
            // step. The remainder gives the stones shades of 0, .3, .6, .9, .2 and so on, uneven
            // but fixed.
            for (int i = 0; i < 22; i++)
                q.Oval(MathF.Cos(i * .2856f) * 190, MathF.Sin(i * .2856f) * 72, 25, 18, Mix(Hex("#C9B8C6"), Hex("#EBD6C8"), i * 53 % 10 / 10f), 5);
        });
        foreach (var (x, y, size) in new[] { (880f, 1180f, 1.5f), (950f, 1150f, 1.9f), (1000f, 1190f, 1.3f) })
            p.Put(x, y, size, q =>
            {
                // A new paint for each puff, released when its drawing ends.
                using var steam = Ink.Blur(White.A(.55f), 6);
                q.Canvas.DrawPath("4,-44 22,-30 14,-8 26,12 12,42 -12,40 -4,14 -20,-6 -12,-32".Path(), steam);
            });
    }

    static void Steps(Pen p)
    {
        // The steps come towards us: half the width grows from 60 to 140, and the square bends the
        // path left from 690 to 570. They are 30 high and 34 apart, which leaves a gap of 4. The
        // last one, at 1500, runs under the deck's edge.
        for (int i = 0; i < 11; i++)
        {
            float y = 1160 + i * 34,
                half = 60 + i * 8,
                x = 690 - i * i * 1.2f;
            p.Box(x - half, y, half * 2, 30, 9, Mix(Hex("#FFE9CC"), Hex("#E9C39C"), i / 11f), 4, null, 2.6f);
        }
    }

    /// <summary>The deck from which we look, its plants and lanterns; see-through elsewhere.</summary>
    public static void Front(SKCanvas c)
    {
        var p = new Pen(c, 3.5f);
        Lanterns(p);
        // The shape goes 40 beyond the picture at both sides and below, so only its curved upper
        // edge shows. It also hides the straight foot of the island at 1560.
        p.Form("M-40,1560 C200,1500 880,1500 1120,1560 L1120,1960 L-40,1960 Z", Hex("#B9785A"), 0, q =>
        {
            // The joints repeat the arch of the deck's edge. Their gaps widen towards us, 27, 37,
            // 47 and so on, because of the square.
            for (int i = 0; i < 8; i++)
                q.Edge(Shape.Svg("M-40,0 C200,-60 880,-60 1120,0").At(0, 1572 + i * i * 5 + i * 22), Hex("#8A4F4A").A(.55f), 4);
            foreach (
                var (x, y, w) in new[] { (180f, 1590f, 90f), (700f, 1620f, 130f), (420f, 1690f, 120f), (860f, 1750f, 150f), (120f, 1780f, 140f) }
            )
                q.Line(Hex("#E9AE84").A(.45f), 5, x, y, x + w * .5f, y - 4, x + w, y);
            using var light = Ink.Grad(0, 1500, 0, 1700, Hex("#FFD9A0").A(.55f), Hex("#FFD9A0").A(0));
            q.Canvas.DrawRect(0, 1480, 1080, 240, light);
        });
        p.Put(330, 1640, 1.12f, Resort.Friends);
        p.Put(1000, 1740, 1.5f, Displays.Agave);
        p.Put(70, 1730, 1.45f, Displays.FlowerBush);
        // Last, so that it darkens the friends and plants along with the deck, from nothing at
        // 1640 to half at the bottom.
        using var dusk = Ink.Grad(0, 1640, 0, 1920, Hex("#5A2F55").A(0), Hex("#5A2F55").A(.5f));
        c.DrawRect(0, 1640, 1080, 280, dusk);
    }

    static void Lanterns(Pen p)
    {
        p.Line(Hex("#6B4A5E"), 4, -10, 30, 220, 120, 540, 60, 860, 120, 1090, 30);
        // The lanterns mirror each other around 540, so move them in pairs. Each glow is 1.5 times
        // the lantern's size, 132 for 88, and lies beneath it.
        foreach (var (x, y, size) in new[] { (90f, 120f, 88f), (262f, 158f, 76f), (818f, 158f, 76f), (990f, 120f, 88f) })
        {
            using (var glow = Ink.Glow(x, y, size * 1.5f, Hex("#FFE6A0").A(.6f), Hex("#FFE6A0").A(0)))
                p.Canvas.DrawCircle(x, y, size * 1.5f, glow);
            Icons.Draw(p.Canvas, "lantern", x, y, size);
        }
    }
}
