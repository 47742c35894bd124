/*
 * Paints pictures of building sites, 1080 by 1920. Family splits a name into place and hour, fits
 * the canvas and calls the painter from the table. The painters work from back to front, since
 * later shapes cover earlier ones: background first, then props, then a barrier with the notice
 * before it. Props such as cones and buckets are placed by their foot and drawn upwards from
 * there.
 */
using Mewbay.Game;
using SkiaSharp;
using static Mewbay.Art.Pal;

namespace Mewbay.Art;

/// <summary>Parts of the resort that are not open yet: the builders are at it, or at lunch.</summary>
static class Sites
{
    /// <summary>
    /// Has to stay above Family, which reads the keys as it is built. A key must not hold a hyphen,
    /// because names are split there. The salon ignores the hour, so it looks the same all day.
    /// </summary>
    static readonly Dictionary<string, Action<SKCanvas, string>> all = new()
    {
        ["hair"] = (c, _) => Hair(c),
        ["waterpark"] = Waterpark,
        ["fishing"] = Dock,
    };

    /// <summary>Each at every hour: "waterpark-night".</summary>
    public static readonly Family Family = new(
        "site",
        [.. all.Keys.SelectMany(place => Bay.Hours.Select(hour => $"{place}-{hour}"))],
        (c, name, w, h) =>
        {
            // A name that is not exactly two parts, or an unknown place, leaves the canvas
            // untouched.
            if (name.Split('-') is not [var place, var hour] || !all.TryGetValue(place, out var draw))
                return;
            Art.Family.Fit(c, w, h, 1080, 1920);
            draw(c, hour);
        }
    );

    static void Hair(SKCanvas c)
    {
        var p = new Pen(c);
        // The wall takes 500 and the floor 1420, together the full 1920.
        Sprites.Draw(c, "hairwallpaper/stripes", 1080, 500);
        p.Put(0, 500, 1, q => Sprites.Draw(q.Canvas, "hairfloor/checkers", 1080, 1420));
        // half of the wall still shows its bricks
        c.Save();
        // The jagged right side is where the wallpaper begins; the lower edge stops the bricks at
        // 404, just inside the rail that starts at 400.
        c.ClipPath("M-20,-20 L470,-20 L520,90 L460,190 L540,300 L480,404 L-20,404 Z".Path(), SKClipOperation.Intersect, true);
        p.Area(0, 0, 560, 404, Hex("#E9C9B4"));
        // Ten courses of seven bricks. i / 7 is the course, and odd ones shift by 44, half the
        // pitch of 88. Every fifth i is darker, and as the courses count seven, these bricks
        // scatter.
        for (int i = 0; i < 70; i++)
            p.Flat(Shape.Round(i % 7 * 88 - 40 + i / 7 % 2 * 44, i / 7 * 42 + 4, 82, 36, 6), i * 7 % 5 == 0 ? Hex("#D99E86") : Hex("#E3B19A"));
        c.Restore();
        Ladder(p, 620, 860, 640);
        Bucket(p, 742, 880, Rose);
        Bucket(p, 830, 910, Hex("#F6CFCF"));
        Covered(p, 240, 930, 300, 230, "scissors");
        Covered(p, 800, 1250, 260, 290, "mirror");
        Planks(p, 210, 1330);
        Cone(p, 420, 1380);
        Cone(p, 690, 1440);
        Tape(p, 1560);
        Notice(p, 540, 1600, "salon");
    }

    static void Waterpark(SKCanvas c, string hour)
    {
        var p = new Pen(c);
        // The bay is painted down to 800; the upper edge of the sand lies higher than that and
        // hides where it stops.
        Bay.Paint(c, new(0, 0, 1080, 800), hour, .8f, .4f);
        using (var sand = Ink.Grad(0, 740, 0, 1920, Hex("#F3DAA8"), Hex("#E6BF86")))
            c.DrawPath("M-20,780 C200,700 420,740 640,720 C820,700 960,740 1120,760 L1120,1960 L-20,1960 Z".Path(), sand);
        Resort.Palm(p, 150, 900, 2f, -7);
        Resort.Palm(p, 940, 880, 1.8f, 8);
        // the pool is still a hole
        p.Oval(540, 1130, 400, 150, Hex("#D8A976"), 0, null, 0);
        // Smaller than the rim and 16 lower, so 38 of the rim shows above it but only 6 below,
        // which makes the hole look deep.
        p.Oval(540, 1146, 372, 128, Hex("#B98459"), 10, q => q.Flat(Shape.Oval(540, 1200, 300, 90), Hex("#A8744E")), 0);
        p.Oval(520, 1200, 130, 34, Hex("#7FD3D8"), 4, q => q.Line(White.A(.8f), 4, 440, 1196, 500, 1202, 560, 1196), 2.8f);
        Icons.Draw(c, "tube", 560, 1180, 92, 12);
        p.Form("M790,1060 C830,960 900,930 960,960 C1030,980 1060,1060 1050,1110 L770,1110 Z".Soft(10), Hex("#E9BE85"), 9); // what came out of it
        // The spade's own origin is where shaft and blade meet, so both tilt together. The blade
        // comes second and covers the end of the shaft.
        p.Put(900, 960, 1, 24, q =>
        {
            q.Cord(Teak, 9, 0, -120, 0, 0);
            q.Form("M-28,-6 L28,-6 L22,52 L0,74 L-22,52 Z".Soft(7), Hex("#B6C0CE"), 6);
        });
        Slide(p);
        Planks(p, 250, 1390);
        Cone(p, 90, 1240);
        Cone(p, 1000, 1290);
        Fence(p, 1660);
        Notice(p, 540, 1600, "waterpark");
    }

    /// <summary>The same coast as later. Its boards have come as far as the beach.</summary>
    static void Dock(SKCanvas c, string hour)
    {
        var p = new Pen(c);
        // Sets a picture by the middle of its foot. The box is looked up without the hour, by the
        // part before the hyphen.
        void Put(string picture, float x, float y)
        {
            var box = Boxes.Of(picture.Split('-')[0]);
            p.Put(x - box.Width / 2, y - box.Foot, 1, q => Sprites.Draw(q.Canvas, picture, box.Width, box.Height));
        }
        // Leaves out what the plan puts at 1100 or beyond, past the right edge of 1080. Only sky
        // places get the hour in their picture's name, and at noon they go by the plain one.
        foreach (var place in RoomPlan.Dock.Flat.Where(place => place.X < 1100))
            Put(place.Sky && hour != "noon" ? $"{place.Family}-{hour}" : place.Family, place.X, place.Y);
        Resort.Palm(p, 120, 880, 2f, 5);
        Covered(p, 450, 920, 330, 260, "fish");
        Covered(p, 800, 900, 230, 200, "bait");
        Planks(p, 250, 1190);
        Cone(p, 70, 1120);
        Cone(p, 640, 1110);
        p.Put(830, 1230, 1, q => // a boat, keel up
        {
            Ink.Shadow(q.Canvas, 6, 0, 190, 17);
            q.Form("M-176,0 C-166,-64 -90,-108 0,-108 C90,-108 166,-64 176,0 Z".Soft(8), Lagoon, 11, r =>
            {
                r.Edge("M-190,-22 C-90,-50 90,-50 190,-22", Cream, 12);
                r.Edge("M-150,-56 C-70,-88 70,-88 150,-56", Lagoon.Dark(.25f), 4);
            });
            q.Form("M-120,-86 C-60,-122 60,-122 120,-86 C60,-106 -60,-106 -120,-86 Z", Teak, 4);
        });
        // The dark is multiplied over what has been painted so far. Gate and notice follow it, so
        // they keep their full colours at night.
        if (hour == "night")
        {
            using var dark = new SKPaint { Color = Hex("#B4AEE2"), BlendMode = SKBlendMode.Multiply };
            c.DrawRect(0, 0, 1080, 1920, dark);
        }
        Gate(p, 1560);
        Notice(p, 540, 1600, "dock");
    }

    static void Ladder(Pen p, float x, float y, float h)
    {
        Ink.Shadow(p.Canvas, x + 8, y, 90, 12);
        p.Put(x, y, 1, 4, q =>
        {
            // Rungs are 62 apart, starting 50 up: ten for a height of 640. They reach 52 to each
            // side while the rails begin at 46, so painting the rails afterwards hides the ends.
            for (float step = 50; step < h; step += 62)
                q.Box(-52, -step, 104, 15, 5, Hex("#E2B078"), 3);
            q.Both(r => r.Box(46, -h, 18, h, 7, Teak, 5));
        });
    }

    /// <summary>
    /// The order matters: the body with its drips, then the paint's surface across the rim, then
    /// the brush, which has to stick out in front of both.
    /// </summary>
    static void Bucket(Pen p, float x, float y, SKColor paint) => p.Put(x, y, 1, q =>
        {
            Ink.Shadow(q.Canvas, 3, -2, 42, 8);
            q.Form("M-36,-58 L36,-58 L28,0 L-28,0 Z".Soft(6), Hex("#B6C0CE"), 6, r =>
                r.Flat("M-40,-60 L40,-60 L36,-40 L20,-44 L14,-22 L2,-24 L-4,-44 L-40,-40 Z".Soft(6), paint)
            );
            q.Oval(0, -58, 36, 10, paint, 3);
            q.Put(12, -78, 1, 26, r =>
            {
                r.Box(-5, -44, 10, 50, 5, Teak, 2);
                r.Box(-13, 2, 26, 22, 4, paint, 3);
            });
        });

    /// <summary>Furniture that waits under a sheet for its great day.</summary>
    static void Covered(Pen p, float x, float y, float w, float h, string hint) => p.Put(x, y, 1, q =>
        {
            Ink.Shadow(q.Canvas, 5, -3, w * .58f, 15);
            float half = w / 2;
            // The outline follows w and h, with a few fixed units of wave at the hem. The hem
            // reaches 1.12 times half the width: 168 to each side for a w of 300.
            q.Form(
                Shape.Blob(
                    -half * .7f,
                    -h,
                    0,
                    -h * 1.06f,
                    half * .7f,
                    -h,
                    half * .9f,
                    -h * .4f,
                    half * 1.12f,
                    -2,
                    half * .5f,
                    -12,
                    0,
                    2,
                    -half * .5f,
                    -12,
                    -half * 1.12f,
                    -2,
                    -half * .9f,
                    -h * .4f
                ),
                Hex("#FBF3EE"),
                11,
                r =>
                {
                    // Folds spread on their way down: with half at 150, the one at -.6 runs
                    // through x = -72, -90 and -112.5.
                    foreach (float fold in new[] { -.6f, -.2f, .25f, .62f })
                        r.Line(Hex("#D9C4CC"), 5, half * fold * .8f, -h * .86f, half * fold, -h * .4f, half * fold * 1.25f, 0);
                }
            );
            Icons.Draw(q.Canvas, hint, 0, -h * .54f, 84);
        });

    static void Planks(Pen p, float x, float y)
    {
        Ink.Shadow(p.Canvas, x + 6, y, 170, 15);
        // Stacked from the bottom up. Each plank lies 26 higher, starts 13 further right and is 18
        // shorter, so the lengths are 290, 272 and 254.
        for (int i = 0; i < 3; i++)
            p.Box(x - 150 + i * 13, y - 26 - i * 26, 290 - i * 18, 25, 6, i % 2 == 0 ? Teak : Hex("#E2B078"), 4);
    }

    /// <summary>Even the cones have ears.</summary>
    static void Cone(Pen p, float x, float y) => p.Put(x, y, 1, q =>
        {
            Ink.Shadow(q.Canvas, 4, -2, 52, 9);
            // Body and ears are united first, so the outline runs around the whole and not between
            // the parts.
            q.Form(
                Shape.Union(
                    "M-34,-8 L-13,-96 L13,-96 L34,-8 Z".Soft(6),
                    "M-17,-88 L-18,-116 L0,-100 Z".Soft(4),
                    "M17,-88 L18,-116 L0,-100 Z".Soft(4)
                ),
                Persimmon,
                7,
                r => r.Area(-40, -62, 80, 20, Cream)
            );
            q.Box(-46, -14, 92, 14, 6, Ember, 4);
            q.Both(r => r.Dot(6, -78, 2.6f, Plum));
        });

    static void Tape(Pen p, float y)
    {
        // The posts stand at 90 and 990, just within the tape's ends at 80 and 1000, and the tape
        // is painted over them.
        foreach (int x in new[] { 90, 990 })
        {
            Ink.Shadow(p.Canvas, x, y + 122, 50, 10);
            p.Box(x - 12, y - 40, 24, 160, 8, Teak, 5);
        }
        // Invariant keeps the decimal point in every culture; with a comma, a y such as 1560.5
        // would be read as two numbers.
        p.Form(
            Shape.Svg(
                FormattableString.Invariant($"M80,{y} C380,{y + 60} 700,{y + 60} 1000,{y} L1000,{y + 40} C700,{y + 100} 380,{y + 100} 80,{y + 40} Z")
            ),
            Honey,
            5,
            q =>
            {
                // Slanted stripes, 30 wide and 60 apart. They reach from y - 10 to y + 110 because
                // the tape sags: its lower edge comes down to y + 85 in the middle.
                for (int i = 0; i < 17; i++)
                    q.Flat(Shape.Poly(60 + i * 60, y - 10, 90 + i * 60, y - 10, 60 + i * 60, y + 110, 30 + i * 60, y + 110), Hex("#5B4660"));
            }
        );
    }

    static void Fence(Pen p, float y)
    {
        // Boards stand 88 apart, from 12 to 1068. i * 37 % 11 lowers them by 0 to 10 in a fixed
        // disorder that begins 0, 4, 8, 1.
        for (int i = 0; i < 13; i++)
            p.Put(12 + i * 88, y + i * 37 % 11, 1, q =>
                q.Form(
                    "M-38,170 L-38,-130 L-32,-176 L-10,-150 L10,-150 L32,-176 L38,-130 L38,170 Z".Soft(8),
                    i % 2 == 0 ? Hex("#8FD0D4") : Hex("#FFF4E2"),
                    7,
                    r => r.Line(Plum.A(.16f), 4, -14, -100, -10, 0, -16, 160)
                )
            );
        // Drawn after the boards, so the rails lie across them.
        foreach (int rail in new[] { -70, 60 })
            p.Box(-20, y + rail, 1120, 26, 8, Teak, 5);
    }

    static void Gate(Pen p, float y)
    {
        foreach (int side in new[] { -1, 1 })
        {
            p.Box(540 + side * 330 - 26, y - 220, 52, 420, 14, Walnut, 8);
            p.Oval(540 + side * 330, y - 232, 32, 28, Honey, 6);
        }
        // Two chains from post to post. 4 * t * (1 - t) is 0 at the ends and 1 in the middle, so
        // the upper one sinks from y - 150 to y - 90. The division needs 18f: with whole numbers,
        // t would be 0 for every link but the last.
        foreach (var (top, sag) in new[] { (-150f, 60f), (-40f, 70f) })
            for (int i = 0; i < 19; i++)
            {
                float t = i / 18f,
                    x = 230 + t * 620;
                // The ring of 15 lies under the one of 8, so 3.5 of it shows on each side as an
                // outline. Large and small links take turns.
                p.Edge(Shape.Oval(x, y + top + sag * 4 * t * (1 - t), i % 2 == 0 ? 21 : 12, i % 2 == 0 ? 12 : 7), Pal.Line(Hex("#B6C0CE")), 15);
                p.Edge(Shape.Oval(x, y + top + sag * 4 * t * (1 - t), i % 2 == 0 ? 21 : 12, i % 2 == 0 ? 12 : 7), Hex("#CBD3DE"), 8);
            }
    }

    static void Slide(Pen p)
    {
        // Each support is as high as 1090 - top, so they end on one level. The chute is painted
        // next and covers their upper ends.
        foreach (var (x, top) in new[] { (96f, 700f), (210f, 760f), (300f, 860f) })
            p.Box(x - 10, top, 20, 1090 - top, 6, Teak, 5);
        p.Form("M40,660 C160,650 200,720 260,800 C320,880 380,940 470,960 L462,1010 C340,1000 260,930 210,860 C160,790 130,720 40,720 Z", Honey, 8);
        p.Form("M-10,600 L150,600 L140,560 L110,600 L30,600 L6,556 Z".Soft(8), Persimmon, 5);
    }

    static void Notice(Pen p, float x, float y, string place)
    {
        // Posts first, so the board hides their tops. The last argument names an icon and not a
        // key of the table: the salon passes salon, not hair.
        p.Put(x, y, 1, q =>
        {
            q.Both(r => r.Box(110, -30, 22, 190, 7, Teak, 5));
            q.Form("M-190,-170 L-174,-224 L-130,-182 L130,-182 L174,-224 L190,-170 L186,46 L-186,46 Z".Soft(18), Teak, 9);
            q.Form("M-166,-160 L166,-160 L164,24 L-164,24 Z".Soft(14), Cream, 6);
            Icons.Draw(q.Canvas, place, -64, -66, 150);
        });
    }
}
