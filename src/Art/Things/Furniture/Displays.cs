/*
 * Collects the standing decor pieces by name and paints them. Unlike a themed family, this one
 * maps each key straight to a drawing method that takes the pen. Most pieces choose their own
 * colours, while Lamp is given a theme. Each method starts with a ground shadow and stacks its
 * parts from rear to front, with y = 0 as the floor and negative y going up. Pot is shared by the
 * potted pieces, and Rack reuses Agave whole at half size.
 */
using SkiaSharp;
using static Mewbay.Art.Pal;

namespace Mewbay.Art;

/// <summary>Standing decor beside the pond: each piece is its own little idea.</summary>
static class Displays
{
    public static readonly Family Family = Furniture.Family(
        "display",
        new()
        {
            ["agave"] = Agave,
            ["rack"] = Rack,
            ["camellia"] = FlowerBush,
            ["cairn"] = Cairn,
            ["lamp"] = p => Lamp(p, Theme.Tide, 30, 58, 59),
            ["bonsai"] = Bonsai,
            ["pampas"] = Pampas,
            ["aquarium"] = Aquarium,
            ["luckycat"] = LuckyCat,
            ["surfboard"] = Surf,
            ["parrot"] = Parrot,
            ["pumpkins"] = Pumpkins,
            ["fir"] = FirTree,
            ["snowcat"] = SnowCat,
            ["umbrella"] = Umbrella,
            ["coconutpalm"] = Palm,
            ["cloudlamp"] = CloudLamp,
        }
    );

    /// <summary>
    /// Drawn around its own foot at the origin, then moved and scaled by Put. The rim lies between
    /// -80 and -60 at full size, so a plant rooted there is hidden by calling Pot last; at .95 the
    /// rim's top drops to -76.
    /// </summary>
    static void Pot(Pen p, SKColor color, float y = 0, float size = 1)
    {
        p.Put(0, y, size, q =>
        {
            q.Form("-44,-72 44,-72 39,-26 26,-1 -26,-1 -39,-26", color, 7, r => r.Area(-80, -49, 160, 9, color.Light(.35f)));
            q.Box(-50, -80, 100, 20, 10, color.Light(.12f), 4);
        });
    }

    public static void Agave(Pen p)
    {
        Ink.Shadow(p.Canvas, 4, -2, 62, 12);
        // The widest turns come first, so the upright leaf ends up in front. Leaves turned by more
        // than 40 degrees get the Moss colour. The tallest reaches 68 + 92 * 1.75 = 229 above the
        // floor.
        foreach (var (turn, size) in new[] { (-62f, 1.1f), (62f, 1.1f), (-32f, 1.5f), (32f, 1.45f), (0f, 1.75f) })
            p.Form("M0,0 C-20,-22 -18,-68 0,-92 C18,-68 20,-22 0,0 Z".Path().At(0, -68, size, turn), Math.Abs(turn) > 40 ? Moss : Leaf, 7, q =>
                q.Put(0, -68, size, turn, r => r.Line(Moss.A(.7f), 3, 0, 0, 0, -80))
            );
        Pot(p, Rose);
    }

    static void Rack(Pen p)
    {
        Ink.Shadow(p.Canvas, 5, -3, 100, 13);
        foreach (int x in new[] { -84, 84 })
            p.Box(x - 8, -146, 16, 146, 6, Teak, 4);
        SKColor[] towels = [Cream, Blush, Mist, Butter];
        for (int y = 0; y < 2; y++)
        {
            // Adding y to the index shifts the colours by one place on the upper row, so it starts
            // with Blush where the lower one starts with Cream.
            for (int i = 0; i < 4; i++)
                Pictures.Towel(p, -54 + i * 36, -47 - y * 64, towels[(i + y) % 4]);
            p.Box(-94, -32 - y * 64, 188, 14, 6, Hex("#C79468"), 3);
        }
        // The whole plant, pot and shadow included, at half size with its foot at -150. The top
        // bar is painted afterwards, from -158 to -144, and covers that foot.
        p.Put(44, -150, .5f, Agave);
        Icons.Draw(p.Canvas, "soda", -48, -178, 62);
        p.Box(-94, -158, 188, 14, 6, Hex("#C79468"), 3);
    }

    public static void FlowerBush(Pen p)
    {
        Ink.Shadow(p.Canvas, 4, -2, 60, 12);
        // The test on y lightens just the crown at -148. The last oval fills the middle, and its
        // lower edge, near -65, disappears behind the rim of the pot painted at the end.
        foreach (var (x, y, r) in new[] { (-36f, -108f, 36f), (36f, -110f, 37f), (0f, -148f, 41f), (0f, -98f, 36f) })
            p.Oval(x, y, r, r * .92f, Leaf.Light(y < -140 ? .12f : 0), 8);
        foreach (var (x, y) in new[] { (-40f, -120f), (8f, -164f), (42f, -104f), (-6f, -112f), (-18f, -146f), (26f, -136f) })
            p.Form(Shape.SoftStar(x, y, 14, .6f), Blush, 2, null, 2.6f);
        Pot(p, Lagoon, 0, .95f);
    }

    static void Cairn(Pen p)
    {
        Ink.Shadow(p.Canvas, 5, -3, 92, 13);
        // Listed from the ground up, because each stone is painted over the one below and overlaps
        // it slightly: the first reaches up to -50 and the second down to -44. Tone moves the
        // colour from the dark end of the mix toward the light one.
        foreach (
            var (x, y, rx, ry, tone) in new[]
            {
                (0f, -24f, 74f, 26f, 0f),
                (-6f, -66f, 57f, 22f, .3f),
                (6f, -102f, 42f, 18f, .6f),
                (-2f, -132f, 28f, 14f, .9f),
            }
        )
            p.Oval(x, y, rx, ry, Mix(Hex("#8A88A2"), Hex("#CFCAD8"), tone), 8);
        Emblems.Draw(p, "sprig", 0, -158, .8f);
        foreach (var (x, h) in new[] { (-82f, 34f), (82f, 44f) })
        {
            // The flame's foot lies 3 above the candle: for h = 34 it is at -37, while the wax
            // ends at -34.
            p.Form("0,-22 7,-10 0,0 -7,-10".Path().At(x, -h - 3), Honey, 2, null, 2.6f);
            p.Box(x - 14, -h, 28, h, 6, Cream, 5);
        }
    }

    /// <summary>A standing lamp; the shade's half widths are given from top to bottom.</summary>
    public static void Lamp(Pen p, Theme t, float top, float middle, float bottom)
    {
        Ink.Shadow(p.Canvas, 3, -2, 54, 11);
        p.Form("-42,-3 -36,-17 0,-22 36,-17 42,-3 0,2", t.Dark, 5);
        Legs.Draw(p, t, 0, -14, 16, 136);
        // The three half widths apply at y = -236, -190 and -144, and the points run once round
        // the shade. It follows the stand, so it covers the upper end of the pole.
        p.Form(Shape.Blob(-top, -236, 0, -242, top, -236, middle, -190, bottom, -144, 0, -140, -bottom, -144, -middle, -190), t.Glow, 8, q =>
        {
            // Five ribs spread with the shade. At i = 2 they lie at .84 of the top half width and
            // .92 of the lower two, so the outer ribs stay inside the edge.
            for (int i = -2; i <= 2; i++)
                q.Line(t.Cloth.A(.34f), 4, i * top * .42f, -244, i * middle * .46f, -190, i * bottom * .46f, -136);
            // Gradient and circle share their centre and the radius 60, so the light has faded out
            // where the circle ends. The paint is disposed when the callback returns, after it has
            // been used.
            using var light = Ink.Glow(0, -184, 60, White.A(.95f), White.A(0));
            q.Canvas.DrawCircle(0, -184, 60, light);
        });
        // Hem and cap follow the half widths: a bottom of 59 gives a hem 126 wide starting at -63,
        // and a top of 30 gives a cap 60 wide starting at -30.
        p.Form(t.Hem.Cloth(-bottom - 4, -152, bottom * 2 + 8, 10, 9, 6).Soft(3), t.Cloth, 3);
        p.Box(-top * .8f - 6, -248, top * 1.6f + 12, 14, 6, t.Frame, 3);
        Emblems.Draw(p, t.Emblem, 0, -258, .62f);
    }

    static void Bonsai(Pen p)
    {
        Ink.Shadow(p.Canvas, 5, -3, 84, 12);
        p.Both(q => q.Box(46, -44, 14, 44, 5, Walnut, 3));
        p.Box(-78, -56, 156, 18, 7, Teak, 4);
        p.Form("M-6,-84 C-12,-120 20,-130 -8,-164 L10,-172 C34,-140 6,-120 16,-84 Z", Walnut, 6);
        // Only the crown, above -180, gets the lighter leaf colour. The highlight sits 8 left and
        // 10 up from each centre, at .6 of the half width and .4 of the half height.
        foreach (var (x, y, w, h) in new[] { (50f, -136f, 42f, 23f), (-52f, -150f, 46f, 25f), (4f, -190f, 54f, 32f) })
            p.Oval(x, y, w, h, y < -180 ? Leaf : Moss, 8, q => q.Flat(Shape.Oval(x - 8, y - 10, w * .6f, h * .4f), Leaf.Light(.25f)));
        // The bowl comes last, to hide the trunk's foot at -84.
        p.Form("M-58,-92 L58,-92 L46,-58 L-46,-58 Z".Soft(7), Hex("#5F86B8"), 6);
    }

    static void Pampas(Pen p)
    {
        Ink.Shadow(p.Canvas, 4, -2, 52, 11);
        // The outer plumes come first and the upright one last, so the paler middle plume lies in
        // front. All turn about (0, -92), a point that the vase painted afterwards covers.
        foreach (int turn in new[] { -34, 34, -16, 17, 0 })
            p.Put(0, -92, 1, turn, q =>
            {
                q.Cord(Hex("#C4A878"), 3, 0, 0, 0, -90);
                q.Form("M0,-62 C-16,-84 -13,-128 2,-152 C14,-126 15,-84 0,-62 Z", turn == 0 ? Hex("#FFF0D8") : Hex("#F2D8B8"), 5, r =>
                {
                    // Barbs climb by 17 and change sides: the first runs from (0, -76) to (12,
                    // -90), the second from (0, -93) to (-12, -107).
                    for (int i = 0; i < 4; i++)
                        r.Line(Hex("#D9B78C"), 2.4f, 0, -76 - i * 17, i % 2 == 0 ? 12 : -12, -90 - i * 17);
                });
            });
        p.Form("-20,-110 20,-110 24,-92 48,-58 40,-14 20,-1 -20,-1 -40,-14 -48,-58 -24,-92", Hex("#8FC4C6"), 9, q =>
        {
            q.Edge("M-60,-62 C-30,-50 30,-50 60,-62", Cream, 7);
            q.Edge("M-60,-46 C-30,-34 30,-34 60,-46", Cream, 4);
        });
    }

    static void Aquarium(Pen p)
    {
        Ink.Shadow(p.Canvas, 5, -3, 100, 13);
        p.Both(q => q.Box(62, -60, 18, 60, 6, Walnut, 3));
        p.Box(-92, -72, 184, 24, 8, Teak, 5);
        p.Box(-86, -190, 172, 122, 12, Hex("#A9DFE8"), 5, q =>
        {
            // The water starts 14 below the tank's top, which leaves a strip of the paler tank
            // colour above it. Sand, weed, fish and bubbles follow in that order.
            q.Area(-90, -176, 180, 110, Hex("#6CC0D2"));
            q.Flat("-90,-80 -30,-90 30,-82 90,-92 90,-60 -90,-60", Hex("#F2DDB0"));
            foreach (int x in new[] { -66, -54, 62 })
                q.Line(Moss, 7, x, -84, x - 6, -110, x + 5, -134);
            // The pen is widened to make up for the scaling: 7 * .42 and 8 * .34 both come out a
            // little under 3.
            q.Put(-14, -134, .42f, r => Icons.Fish(r with { Width = 7 }, Persimmon));
            q.Put(38, -110, .34f, r => Icons.Fish(r with { Width = 8 }, Honey));
            foreach (var (x, y) in new[] { (-46f, -150f), (-40f, -164f), (16f, -158f) })
                q.Ring(x, y, 4, White, 2.4f);
            q.Line(White.A(.6f), 7, 66, -160, 66, -124);
        });
        p.Box(-92, -202, 184, 18, 7, Teak, 4);
    }

    static void LuckyCat(Pen p) // waves customers in
    {
        Ink.Shadow(p.Canvas, 5, -3, 84, 13);
        p.Box(-76, -24, 152, 24, 8, Hex("#B9413F"), 5, q => q.Area(-90, -16, 180, 5, Honey));
        p.Form("-34,-110 34,-110 58,-64 56,-26 30,-20 -30,-20 -56,-26 -58,-64", Honey, 9, q => q.Flat(Shape.Oval(0, -48, 34, 32), Butter));
        // Head and ears are joined first, so no edge is drawn where an ear meets the head.
        p.Form(Shape.Union(Shape.Oval(0, -138, 52, 42), "M-48,-144 L-46,-204 L-10,-172 Z".Soft(9), "M48,-144 L46,-204 L10,-172 Z".Soft(9)), Honey, 9);
        p.Both(q =>
        {
            q.Line(Plum, 4, 14, -138, 22, -145, 30, -138);
            q.Flat(Shape.Oval(35, -126, 8, 5), Persimmon.A(.6f));
        });
        p.Line(Plum, 3.4f, -8, -122, 0, -118, 8, -122);
        p.Dot(0, -128, 3.6f, Ember);
        p.Cord(Ember, 8, -38, -104, 0, -96, 38, -104);
        // The raised arm is drawn once, outside Both, because the pose is one-sided. It comes
        // after head and collar and so lies in front of them.
        p.Form("M26,-84 C50,-90 58,-120 60,-152 C52,-176 66,-190 80,-186 C96,-182 98,-162 90,-150 C90,-110 78,-70 44,-62 Z", Honey, 7, q =>
            q.Flat(Shape.Oval(78, -166, 9, 8), Rose)
        );
        p.Oval(0, -92, 10, 10, Butter, 3);
        p.Put(0, -46, .9f, q => q.Paw(0, 0, 1, Hex("#C9782B")));
    }

    static void Surf(Pen p)
    {
        Ink.Shadow(p.Canvas, 5, -3, 92, 13);
        // The stripe and the wave are in the board's own coordinates, so they tilt with it. The
        // stripe runs from -270 to 30, longer than the board's -252 to 0, to reach both ends.
        p.Put(-30, -4, 1, -8, q => q.Form("M0,-252 C44,-190 46,-70 18,0 L-18,0 C-46,-70 -44,-190 0,-252 Z".Soft(8), Hex("#FFC84A"), 9, r =>
            {
                r.Area(-6, -270, 12, 300, Cream);
                r.Flat("M-60,-90 C-20,-120 20,-60 60,-90 L60,-40 C20,-10 -20,-70 -60,-40 Z", Persimmon);
            }));
        p.Put(44, -4, 1, 9, q => q.Form("M0,-190 C34,-140 36,-50 14,0 L-14,0 C-36,-50 -34,-140 0,-190 Z".Soft(7), Hex("#5FB7D8"), 8, r =>
            {
                r.Area(-5, -200, 10, 220, Cream);
                r.Put(0, -70, .6f, s => s.Flat(Shape.SoftStar(0, 0, 40), Butter));
            }));
        Icons.Draw(p.Canvas, "tube", 20, -34, 84);
        Icons.Draw(p.Canvas, "shell", -72, -20, 48);
    }

    static void Parrot(Pen p)
    {
        Ink.Shadow(p.Canvas, 4, -2, 66, 12);
        p.Cord(Teak, 8, 0, -60, 0, -212);
        p.Cord(Teak, 7, -66, -140, 66, -140);
        // The tail goes before the body, which covers the place where they join.
        p.Form("M-10,-150 C-20,-110 -14,-90 -2,-70 C8,-90 12,-120 8,-150 Z", Hex("#3F8FC8"), 5);
        p.Form("-2,-238 24,-222 26,-180 10,-136 -16,-138 -30,-176 -26,-220", Hex("#E8534A"), 8, q =>
        {
            q.Flat("-44,-190 -14,-184 -10,-150 -30,-130 -50,-160", Hex("#3F8FC8"));
            q.Flat("-40,-196 -16,-194 -14,-178 -44,-176", Honey);
        });
        p.Oval(10, -214, 10, 10, Cream, 0, null, 2.4f);
        p.Dot(12, -214, 4.4f, Plum);
        p.Form("M20,-216 C42,-220 42,-196 32,-188 L22,-200 Z".Soft(3), Night, 2);
        p.Both(q => Emblems.Draw(q, "monstera", 44, -76, 1.15f));
        Emblems.Draw(p, "monstera", 0, -88, 1.3f);
        // Last, so that the pot covers the foot of the perch, which ends at -60 inside it.
        Pot(p, Teak, 0, .95f);
    }

    static void Pumpkins(Pen p)
    {
        Ink.Shadow(p.Canvas, 5, -3, 100, 14);
        // Painted before the pumpkins, so that the ghost looks out from behind them.
        p.Put(4, -172, 1.5f, 6, q => Emblems.Draw(q with { Width = 2.6f }, "ghost"));
        // Dividing the width by the size cancels the scaling, so all three get lines of 3.5: at
        // size 1.75 the pen is 2. The top pumpkin is last and rests in front of the lower pair.
        foreach (var (x, y, size, turn) in new[] { (-50f, -50f, 1.75f, -6f), (52f, -44f, 1.55f, 7f), (2f, -108f, 1.35f, 0f) })
            p.Put(x, y, size, turn, q => Emblems.Draw(q with { Width = 3.5f / size }, "pumpkin"));
        Icons.Draw(p.Canvas, "wrapper", 4, -18, 44);
    }

    static void FirTree(Pen p)
    {
        Ink.Shadow(p.Canvas, 5, -3, 94, 13);
        p.Box(-13, -50, 26, 34, 5, Teak, 4);
        // From the lowest tier up, each overlapping the one below. A scalloped cloth is cut by a
        // triangle, which gives sloping sides and keeps the wavy lower edge: for y = -96 and w =
        // 92 the triangle runs from (0, -166) to 108 on either side at -54.
        foreach (var (y, w) in new[] { (-96f, 92f), (-148f, 72f), (-196f, 50f) })
            p.Form(
                Hem.Scallop.Cloth(-w, y - 56, w * 2, 76, 12, 6)
                    .Op(Shape.Poly(0, y - 70, w + 16, y + 42, -w - 16, y + 42).Soft(14), SKPathOp.Intersect),
                Hex("#4F9A63"),
                8
            );
        p.Edge("M-58,-100 C-20,-72 30,-74 70,-104 M-42,-152 C-14,-130 20,-132 50,-156", Butter, 4);
        SKColor[] balls = [Hex("#E5484D"), Honey, Hex("#8CCBE0")];
        // The first number is an index into balls, so it must stay between 0 and 2.
        foreach (
            var (i, x, y) in new[]
            {
                (0, -52f, -84f),
                (1, -10f, -70f),
                (2, 40f, -80f),
                (1, -30f, -134f),
                (0, 24f, -132f),
                (2, -4f, -180f),
                (1, 16f, -206f),
            }
        )
            p.Oval(x, y, 9, 9, balls[i], 3, null, 2.8f);
        p.Form(Shape.SoftStar(0, -258, 20), Honey, 4);
        p.Form("M-36,-30 L36,-30 L28,0 L-28,0 Z".Soft(5), Hex("#D9433F"), 5);
        Icons.Draw(p.Canvas, "gift", -72, -26, 62);
        Icons.Draw(p.Canvas, "giftbox", 74, -22, 52);
    }

    static void SnowCat(Pen p)
    {
        Ink.Shadow(p.Canvas, 5, -3, 86, 13);
        SKColor snow = Hex("#F4FAFF");
        p.Oval(0, -52, 68, 52, snow, 10);
        p.Form(
            Shape.Union(Shape.Oval(0, -138, 54, 46), "M-50,-142 L-48,-206 L-10,-176 Z".Soft(10), "M50,-142 L48,-206 L10,-176 Z".Soft(10)),
            snow,
            10
        );
        // Eyes, cheeks and arms are given for the right side alone; the nose points to one side
        // and the scarf has a single loose end, so those are drawn outside Both.
        p.Both(q =>
        {
            q.Dot(18, -142, 6, Plum);
            q.Flat(Shape.Oval(34, -128, 8, 5), Rose.A(.7f));
            q.Cord(Walnut, 5, 60, -66, 88, -92);
        });
        p.Form("M-4,-134 L30,-126 L-4,-120 Z".Soft(3), Persimmon, 2, null, 2.8f);
        p.Cord(Hex("#D9433F"), 13, -42, -98, 0, -88, 42, -98);
        p.Form("M24,-94 L46,-92 L42,-44 L22,-46 Z".Soft(5), Hex("#D9433F"), 4, q => q.Area(10, -58, 50, 6, Cream));
        foreach (int y in new[] { -66, -42 })
            p.Dot(0, y, 5, Plum);
        Emblems.Draw(p, "holly", -30, -180, .8f, -16);
    }

    static void Umbrella(Pen p) // a frog keeps dry
    {
        Ink.Shadow(p.Canvas, 5, -3, 86, 13);
        p.Cord(Moss, 7, 44, -60, 50, -140, 30, -206);
        p.Form(
            "M-84,-150 C-76,-220 -10,-258 40,-240 C84,-222 102,-180 96,-146 C70,-164 50,-160 40,-150 C20,-166 -2,-162 -14,-150 C-40,-166 -64,-162 -84,-150 Z",
            Leaf,
            9,
            q =>
            {
                // The ribs fan out from (20, -238), and two of them end at the canopy's inner
                // points, -14 and 40. The halving is integer division, which loses nothing while
                // each x is even: -14 gives 3.
                foreach (int x in new[] { -60, -14, 40, 80 })
                    q.Line(Moss, 3.4f, 20, -238, (x + 20) / 2, -196, x, -150);
            }
        );
        p.Form("-50,-6 -58,-40 -38,-66 38,-66 58,-40 50,-6 0,0", Hex("#8CCB62"), 9, q => q.Flat(Shape.Oval(0, -26, 34, 28), Hex("#DDF0B8")));
        // Drawn at twice the size, so the pen of 1.8 comes out as 3.6. It follows the body, which
        // it overlaps.
        p.Put(-2, -94, 2, q => Emblems.Draw(q with { Width = 1.8f }, "frog"));
        p.Both(q => q.Oval(44, -8, 20, 9, Hex("#7FBF5F"), 4));
    }

    static void Palm(Pen p)
    {
        Ink.Shadow(p.Canvas, 5, -3, 88, 13);
        p.Form("M-18,-8 C-4,-80 0,-120 -12,-190 L12,-194 C28,-120 26,-70 22,-8 Z", Teak, 7, q =>
        {
            // Eight bent notches, 23 apart, climb the trunk. They run from -26 to 34, beyond the
            // trunk on both sides.
            for (int i = 0; i < 8; i++)
                q.Line(Walnut, 3.4f, -26, -22 - i * 23, 4, -16 - i * 23, 34, -26 - i * 23);
        });
        // The frond's path points right, so -12 leans right, -168 leans left and -74 and -106
        // stand nearly upright. The colour test below matches these turns exactly, so changing one
        // here means changing it there too.
        foreach (var (turn, size) in new[] { (-168f, 1.8f), (-12f, 1.8f), (-140f, 1.9f), (-42f, 1.9f), (-106f, 1.8f), (-74f, 1.8f) })
            p.Form(
                "M0,0 C10,-13 32,-13 44,4 C34,1 28,3 24,8 C18,1 9,5 0,0 Z".Path().At(0, -190, size, turn),
                turn is -168 or -12 or -106 ? Leaf : Leaf.Light(.15f),
                6
            );
        // The coconuts follow the fronds to cover the point at (0, -190) where those meet.
        foreach (var (x, y) in new[] { (-16f, -178f), (18f, -176f), (2f, -166f) })
            p.Oval(x, y, 15, 15, Walnut.Light(.1f), 5);
        p.Form("-86,-4 -60,-22 0,-28 60,-20 86,-4 0,2", Hex("#F2D79C"), 6);
        Icons.Draw(p.Canvas, "starfish", -50, -18, 36);
        Icons.Draw(p.Canvas, "shell", 56, -18, 34);
    }

    static void CloudLamp(Pen p)
    {
        Ink.Shadow(p.Canvas, 4, -2, 70, 12);
        p.Form("M-96,-60 C-96,-260 96,-260 96,-60 L58,-60 C58,-190 -58,-190 -58,-60 Z", Hex("#F58A8A"), 7, q =>
        {
            // The shape's own colour is the outermost band. The strokes are 13 wide but lie 12
            // apart at the feet, so no gap shows between them there, and they start at -50, below
            // the arch's ends at -60.
            q.Edge("M-86,-50 C-86,-246 86,-246 86,-50", Honey, 13);
            q.Edge("M-74,-50 C-74,-226 74,-226 74,-50", Hex("#8FD0A0"), 13);
            q.Edge("M-62,-50 C-62,-204 62,-204 62,-50", Hex("#8CCBE0"), 13);
        });
        // The puff offsets of -10 and 12 are not multiplied by side, so both clouds have the same
        // shape instead of mirroring each other. They come after the arch to hide its feet.
        foreach (int side in new[] { -1, 1 })
            p.Form(
                Shape.Union(
                    Shape.Round(side * 72 - 34, -44, 68, 40, 20),
                    Shape.Oval(side * 72 - 10, -48, 22, 20),
                    Shape.Oval(side * 72 + 12, -42, 18, 16)
                ),
                White,
                8
            );
        p.Line(Hex("#C9B8E8"), 3, 0, -198, 0, -142);
        // The star's upper point, near -148, covers the end of the thread at -142.
        p.Form(Shape.SoftStar(0, -122, 26), Butter, 5);
    }
}
