/*
 * Draws furniture, signs and decorations, each picked by name. Family looks the name up in the
 * table of drawing actions, fits the canvas to the size Boxes gives and moves the origin, so that
 * the methods can draw around x = 0 with negative y pointing up. Looks for a season or an hour
 * share one method and differ by the text it is passed. Within a method the order of calls is the
 * order of depth, from back to front.
 */
using Mewbay.Game;
using SkiaSharp;
using static Mewbay.Art.Pal;

namespace Mewbay.Art;

/// <summary>Fixed pieces of the rooms. The porthole shows the bay at four hours. Desk, screen and garland have three looks: plain, "-snow" for
/// Christmas and "-party" for the anniversary.</summary>
static class Fittings
{
    /// <summary>
    /// Starts as a copy of Fixtures.All. Entries are set by index, so a name that is already there
    /// is replaced instead of throwing. Has to stay above Family, which reads the keys when the
    /// class is set up.
    /// </summary>
    static readonly Dictionary<string, Action<Pen>> all = new(Fixtures.All)
    {
        ["lantern"] = Lantern,
        ["bush"] = p => p.Put(0, 0, .86f, q => Displays.FlowerBush(q)),
        ["porthole"] = p => Porthole(p, "noon"),
        ["porthole-morning"] = p => Porthole(p, "morning"),
        ["porthole-evening"] = p => Porthole(p, "evening"),
        ["porthole-night"] = p => Porthole(p, "night"),
        ["sign-skill"] = p => Sign(p, q => Sprites.Draw(q.Canvas, "skill/01", 84, 84)),
        ["sign-staff"] = p => Sign(p, q => Sprites.Draw(q.Canvas, "icon/staff", 84, 84)),
        ["sign-table"] = p => Sign(p, q => Sprites.Draw(q.Canvas, "icon/bed", 84, 84)),
        ["sign-chair"] = p => Sign(p, q => Sprites.Draw(q.Canvas, "icon/scissors", 84, 84)),
        ["sign-cushion"] = p => Sign(p, q => Sprites.Draw(q.Canvas, "icon/cushion", 84, 84)),
        ["sign-wig"] = p => Sign(p, q => Sprites.Draw(q.Canvas, "icon/wig", 84, 84)),
        ["bust"] = p => WigStands.Busts(p, Theme.Linen, 0, 0),
        ["sign-fishchair"] = p => Sign(p, q => Sprites.Draw(q.Canvas, "icon/rod", 84, 84)),
        ["sign-shop"] = p => Plot(p, "bait"),
        ["sign-jetty"] = p => Plot(p, "boat"),
        ["works"] = Works,
        ["desk"] = p => Desk(p, ""),
        ["desk-snow"] = p => Desk(p, "snow"),
        ["desk-party"] = p => Desk(p, "party"),
        ["screen"] = p => Screen(p, ""),
        ["screen-snow"] = p => Screen(p, "snow"),
        ["screen-party"] = p => Screen(p, "party"),
        ["rails"] = Rails,
        ["basket"] = Basket,
        ["stool"] = Stool,
        ["styles"] = Styles,
        ["garland-snow"] = p => Garland(p, Hex("#4F9A63"), ["ball", "star", "bell", "ball", "snowflake", "bell", "star", "ball"]),
        ["garland-party"] = p => Garland(p, Cream, ["star", "heart", "gift", "star", "cake", "heart", "gift", "star"]),
    };

    public static readonly Family Family = new("prop", [.. all.Keys], (c, name, w, h) =>
    {
        if (!all.TryGetValue(name, out var draw))
            return;
        // Variants share the box of the plain piece: desk-snow is measured as prop/desk. Names
        // that begin with sign are looked up whole, so sign-shop and sign-skill can differ in
        // size.
        var box = Boxes.Of("prop/" + (name.StartsWith("sign") ? name : name.Split('-')[0]));
        // Fit comes before the shift, as Width and Foot are in the units of the box.
        Art.Family.Fit(c, w, h, box.Width, box.Height);
        c.Translate(box.Width / 2, box.Foot);
        draw(new(c));
    });

    /// <summary>A shelf along the whole wall, for a toy train.</summary>
    static void Rails(Pen p)
    {
        for (int x = -560; x <= 560; x += 36)
            p.Box(x - 6, -6, 12, 12, 3, Teak, 2, null, 2.4f);
        p.Line(Walnut, 6, -570, -4, 570, -4);
    }

    /// <summary>Four pegs, a rope, a few boards, and what shall stand there.</summary>
    static void Plot(Pen p, string what)
    {
        Ink.Shadow(p.Canvas, 5, -12, 132, 22);
        // These two pegs stand at the back. The front pair comes after sign and boards, 44 lower
        // and a little wider apart, which gives the plot its depth.
        foreach (var (x, y) in new[] { (-118f, -44f), (118f, -44f) })
            p.Box(x - 7, y - 40, 14, 44, 4, Teak, 4);
        p.Cord(Flax, 5, -118, -76, 0, -62, 118, -76);
        p.Put(0, -34, 1.5f, q => Sign(q, r => Sprites.Draw(r.Canvas, "icon/" + what, 84, 84)));
        for (int i = 0; i < 3; i++)
            p.Box(-104 + i * 8, -20 - i * 13, 92, 13, 4, Hex("#DDAE80"), 3);
        foreach (var (x, y) in new[] { (-124f, 0f), (124f, 0f) })
            p.Box(x - 7, y - 40, 14, 44, 4, Teak, 4);
        p.Cord(Flax, 5, -124, -30, 0, -14, 124, -30);
        Icons.Draw(p.Canvas, "gear", 76, -34, 44);
    }

    /// <summary>What becomes of it is still under a sheet; only two busts look out.</summary>
    static void Works(Pen p)
    {
        Ink.Shadow(p.Canvas, 5, -3, 172, 17);
        // The heads are centred at -190 and the sheet's upper edge lies near -160, so drawing the
        // sheet afterwards hides the necks and leaves the heads out.
        foreach (int x in new[] { -62, 8 })
        {
            p.Form(Shape.Poly(x - 10, -176, x + 10, -176, x + 18, -140, x - 18, -140).Soft(5), Hex("#C79468"), 3, null, 2.8f);
            p.Oval(x, -190, 21, 22, Pal.Linen, 5, null, 2.8f);
        }
        p.Form("M-148,0 L-136,-88 C-132,-128 -112,-158 -60,-160 C-20,-164 40,-164 76,-156 C110,-146 118,-110 122,-84 L136,0 C110,-12 92,4 66,-6 C40,-14 20,4 -8,-6 C-36,-14 -56,4 -86,-6 C-108,-14 -126,4 -148,0 Z", Cream, 8, q =>
        {
            foreach (int x in new[] { -96, -34, 30, 88 })
                q.Line(Oat, 4, x, -130, x - 6, -70, x + 4, -10);
            q.Area(-160, -66, 320, 12, Butter);
        });
        p.Form(Shape.Ribbon(112, -4, 8, 158, -168, 8), Teak, 3);
        p.Form(Shape.Ribbon(164, -4, 8, 138, -120, 8), Hex("#D9A566"), 3);
        p.Box(-176, -50, 46, 48, 8, Lagoon, 5);
        p.Cord(Walnut, 4, -172, -48, -153, -74, -134, -48);
        p.Oval(-153, -50, 21, 7, Rose, 0, null, 2.6f);
    }

    /// <summary>Brings stylists up to their guests' ears.</summary>
    static void Stool(Pen p)
    {
        Ink.Shadow(p.Canvas, 4, -2, 52, 9);
        // Only the right-hand leg is given; Both is relied on for its mirror image.
        p.Both(q => q.Form("M24,-44 L40,-44 L50,0 L34,0 Z".Soft(3), Teak, 4));
        p.Box(-40, -26, 80, 10, 4, Teak, 3);
        p.Box(-52, -58, 104, 18, 8, Rose, 5);
    }

    /// <summary>What a salon can do, for those who can't decide.</summary>
    static void Styles(Pen p)
    {
        foreach (var (x, wig, wall) in new[] { (-170f, "curls", Mist), (0, "braids", Blush), (170, "quiff", Butter) })
        {
            p.Line(Walnut, 3, x - 26, -40, x, -64, x + 26, -40);
            p.Oval(x, 8, 54, 56, Hex("#C79468"), 5);
            p.Oval(x, 8, 44, 46, wall, 0, null, 2.6f);
            p.Oval(x, 12, 18, 17, Flax, 3, null, 2.6f);
            // The wig is 76 wide, so x - 38 centres it. It comes last to lie over the face.
            p.Put(x - 38, -32, 1, q => Sprites.Draw(q.Canvas, "wig/" + wig, 76, 76));
        }
    }

    /// <summary>
    /// Repeats the lamp of Room.Lantern for a cord of 118 and a scale of .92, but without the wide
    /// glow around it. A change of shape has to be made in both places if they are to look alike.
    /// </summary>
    static void Lantern(Pen p)
    {
        p.Line(Walnut, 4, 0, -4, 0, 120);
        p.Put(0, 118, .92f, q =>
        {
            q.Form("-20,4 20,4 42,36 24,74 -24,74 -42,36", Hex("#FFE9B8"), 6, r =>
            {
                foreach (int y in new[] { 18, 38, 58 })
                    r.Line(Hex("#E9A65C").A(.7f), 3, -50, y, 0, y + 5, 50, y);
                using var light = Ink.Glow(0, 42, 40, White, White.A(0));
                r.Canvas.DrawCircle(0, 42, 40, light);
            });
            q.Box(-18, -4, 36, 11, 4, Walnut, 2, null, 2.6f);
            q.Box(-16, 70, 32, 9, 4, Walnut, 2, null, 2.6f);
            q.Line(Persimmon, 5, 0, 80, 0, 98);
        });
    }

    static void Porthole(Pen p, string hour)
    {
        p.Oval(0, 0, 92, 92, Hex("#C79468"), 7);
        p.Oval(0, 0, 74, 74, Hex("#F6E4C6"), 4);
        // The view is a square of 140 for a glass of radius 66, so its edges fall outside the
        // glass, where Oval has to cut them off.
        p.Oval(0, 0, 66, 66, Sky, 0, q => Bay.Paint(q.Canvas, new(-70, -70, 70, 70), hour, .62f, 1.3f), 2.6f);
        p.Line(Hex("#F6E4C6"), 6, 0, -66, 0, 66);
        p.Line(Hex("#F6E4C6"), 6, -66, 0, 66, 0);
        // A step of .785 is 45 degrees. Starting at .39, half a step, keeps the screws away from
        // the ends of the cross bars, and 83 is the middle of the rim between 74 and 92.
        for (int i = 0; i < 8; i++)
            p.Dot(MathF.Cos(i * .785f + .39f) * 83, MathF.Sin(i * .785f + .39f) * 83, 4, Walnut);
    }

    /// <summary>A board that can be tapped; the emblem is 84 wide.</summary>
    static void Sign(Pen p, Action<Pen> emblem)
    {
        Ink.Shadow(p.Canvas, 3, -2, 46, 9);
        p.Box(-8, -70, 16, 70, 5, Teak, 4);
        p.Form("M-62,-156 C-20,-166 20,-166 62,-156 L62,-60 C20,-52 -20,-52 -62,-60 Z".Soft(12), Teak, 7);
        p.Form("M-51,-146 C-20,-154 20,-154 51,-146 L51,-70 C20,-63 -20,-63 -51,-70 Z".Soft(8), Cream, 4, null, 2.8f);
        // Puts the emblem's origin at the upper left of the board, so an emblem must draw from 0,
        // 0 to the right and down: 84 wide, it reaches from -42 to 42.
        p.Put(-42, -150, 1, emblem);
    }

    /// <summary>
    /// season is snow or party; any other text gives the plain desk with a soda.
    /// </summary>
    static void Desk(Pen p, string season)
    {
        Ink.Shadow(p.Canvas, 5, -3, 118, 14);
        p.Form("M36,-128 C40,-176 96,-176 98,-128 L92,-60 L42,-60 Z".Soft(8), Lagoon, 6); // the chair behind
        p.Box(-104, -92, 208, 90, 10, Teak, 7, q =>
        {
            q.Flat(Shape.Round(-94, -76, 86, 64, 8), Teak.Light(.2f));
            q.Flat(Shape.Round(8, -76, 86, 64, 8), Teak.Light(.2f));
        });
        p.Both(q => q.Oval(50, -44, 6, 5, Honey, 2, null, 2.6f));
        p.Box(-116, -108, 232, 22, 9, Hex("#E0B07C"), 5);
        p.Box(-44, -118, 30, 12, 4, Hex("#8E86A8"), 2, null, 2.8f);
        p.Box(-86, -196, 114, 80, 10, Hex("#6C6590"), 5);
        p.Box(
            -77,
            -187,
            96,
            60,
            5,
            Hex("#BFEAF0"),
            0,
            q =>
            {
                // Bars are 40 high and each begins 11 above the last. The screen ends at -127, so
                // 7, 18, 29 and 40 of them show, and Box is counted on to cut off the rest.
                for (int i = 0; i < 4; i++)
                    q.Area(-68 + i * 22, -134 - i * 11, 14, 40, i % 2 == 0 ? Lagoon : Honey);
                q.Line(Persimmon, 4, -66, -150, -40, -160, -16, -166, 8, -180);
            },
            2.8f
        );
        if (season == "snow")
        {
            Icons.Draw(p.Canvas, "tree", 70, -144, 74);
            p.Form(Hem.Drip.Cloth(-116, -112, 232, 10, 9, 11).Soft(4), Hex("#F8FCFF"), 3, null, 2.8f);
        }
        else if (season == "party")
        {
            Icons.Draw(p.Canvas, "cake", 70, -140, 66);
            p.Form(Hem.Flags.Cloth(-112, -92, 224, 4, 20, 9).Soft(2), Rose, 3, null, 2.8f);
        }
        else
            Icons.Draw(p.Canvas, "soda", 66, -138, 56);
    }

    /// <summary>Somebody small enough sleeps in it.</summary>
    static void Basket(Pen p)
    {
        Ink.Shadow(p.Canvas, 4, 30, 104, 14);
        p.Form("M-104,-8 L-92,26 C-56,40 56,40 92,26 L104,-8 Z".Soft(10), Hex("#D9A566"), 5, q =>
        {
            // Strands end at nine tenths of their x, so they lean inward with the basket's sides:
            // 92 at the rim becomes 82.8 below.
            for (int x = -92; x <= 92; x += 23)
                q.Line(Hex("#B9814A"), 4, x, -10, x * .9f, 42);
        });
        p.Oval(0, -8, 106, 24, Hex("#E7BE85"), 5);
        p.Oval(0, -9, 93, 17, Blush, 4, null, 2.8f);
    }

    /// <summary>A folding screen of linen.</summary>
    static void Screen(Pen p, string season)
    {
        Ink.Shadow(p.Canvas, 5, -3, 108, 11);
        for (int i = 0; i < 3; i++)
        {
            // The middle panel begins 8 lower and is 8 shorter, so all three end at -2 while the
            // uneven tops make the screen look folded.
            float x = -105 + i * 70,
                drop = i == 1 ? 8 : 0;
            p.Box(x, -160 + drop, 70, 158 - drop, 7, season == "snow" ? Hex("#B9413F") : Teak, 5);
            p.Box(
                x + 9,
                -150 + drop,
                52,
                132 - drop,
                4,
                Cream,
                4,
                q => q.Area(x, -150 + drop, 80, 140, season == "party" ? Blush.A(.6f) : Mist.A(.45f)),
                2.8f
            );
            Icons.Draw(
                p.Canvas,
                season == "snow" ? "snowflake"
                    : season == "party" ? "star"
                    : "leaf",
                x + 35,
                -88,
                44
            );
        }
    }

    static void Garland(Pen p, SKColor cord, string[] charms)
    {
        // Four swags of 270 span -540 to 540. The cord is drawn 15 wide and then 9, which leaves
        // an outline of 3 on either side.
        for (int i = 0; i < 4; i++)
        {
            float x = -540 + i * 270;
            p.Line(Pal.Line(cord), 15, x, 4, x + 135, 62, x + 270, 4);
            p.Line(cord, 9, x, 4, x + 135, 62, x + 270, 4);
        }
        // Two charms go to a swag, 135 apart: eight reach from -472 to 473, and a ninth at 608
        // would hang past the end of the cord. Every second one hangs 4 lower.
        for (int i = 0; i < charms.Length; i++)
            Icons.Draw(p.Canvas, charms[i], -472 + i * 135, 78 + i % 2 * 4, 66);
    }
}
