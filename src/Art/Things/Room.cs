/*
 * Paints one full screen of the game as a still picture, straight onto the canvas it is given.
 * Full runs World, then Signs, then Hud, and World itself goes from the back wall to the cats and
 * dropped items in front. Nothing is sorted by depth: the order of calls alone decides what covers
 * what. The methods share only the canvas, and a method that moves or clips it restores it before
 * returning. Positions are plain canvas numbers, so Signs has to be kept in step with World by
 * hand.
 */
using SkiaSharp;

namespace Mewbay.Art;

/// <summary>The massage room in play at 1080 x 1920.</summary>
static class Room
{
    /// <summary>
    /// Wall ends and floor begins at this height. The wainscot at 400, the window light at 480 and
    /// the cats have numbers of their own, so changing this alone pulls them apart.
    /// </summary>
    const float FloorY = 500;

    static void Wall(SKCanvas c)
    {
        using (var f = Ink.Grad(0, 0, 0, FloorY, Pal.Hex("#A9D3C4"), Pal.Hex("#CBE6D6")))
            c.DrawRect(0, 0, 1080, FloorY, f);
        // tone-on-tone paper: sprigs and small paws, contrast under 8 %
        for (int j = 0; j < 6; j++)
        for (int i = 0; i < 11; i++)
        {
            // Odd rows move half a step to the right, 54 of 108. In even rows the eleventh motif
            // is centred on 1080, so half of it closes the right edge.
            float x = i * 108 + j % 2 * 54,
                y = j * 76 + 20;
            c.Save();
            c.Translate(x, y);
            if ((i + j) % 3 == 0)
                Icons.Paw(c, 0, 0, 1.1f, Pal.Hex("#8FC0B0").A(.55f));
            else
                foreach (int m in new[] { -1, 1 })
                    Ink.Flat(c, Shape.Svg("M0,14 C-3,0 4,-14 14,-16 C16,-4 10,8 0,14 Z").At(0, 0, 1, 0, m), Pal.Hex("#8FC0B0").A(.55f));
            c.Restore();
        }
        // window onto the bay
        Window(c, 540, 128, 250, 262);
        // shelf with rolled towels
        foreach (int side in new[] { -1, 1 })
        {
            float x = 540 + side * 318;
            Ink.Form(c, Shape.Round(x - 104, 352, 208, 16, 7), Pal.Hex("#C79468"), 2.6f, 4);
            // The added 4 keeps the index from going below zero, as C# keeps the sign of a
            // remainder: the first towel on the left shelf gives (0 - 1 + 4) % 4 = 3, butter.
            for (int i = 0; i < 4; i++)
                Ink.Form(
                    c,
                    Shape.Oval(x - 70 + i * 38, 332, 19, 19),
                    new[] { Pal.Cream, Pal.Blush, Pal.Mist, Pal.Butter }[(i + side + 4) % 4],
                    2.6f,
                    4,
                    q =>
                    {
                        using var s = Ink.Stroke(Pal.Walnut.A(.35f), 2.6f);
                        q.DrawPath(
                            Shape.Curve(
                                x - 70 + i * 38 - 8,
                                334,
                                x - 70 + i * 38,
                                323,
                                x - 70 + i * 38 + 9,
                                333,
                                x - 70 + i * 38,
                                341,
                                x - 70 + i * 38 - 3,
                                334
                            ),
                            s
                        );
                    }
                );
            // Each upper towel sits half a step in, at x - 51 against x - 70, and 32 higher, so it
            // rests in the dip between two lower ones of radius 19.
            for (int i = 0; i < 3; i++)
                Ink.Form(c, Shape.Oval(x - 51 + i * 38, 300, 19, 19), new[] { Pal.Mist, Pal.Cream, Pal.Blush }[(i + side + 3) % 3], 2.6f, 4);
            c.Save();
            c.Translate(x + 82, 352);
            c.Scale(.5f);
            Furniture.Plant(c, side > 0 ? 1 : 0, Pal.Persimmon);
            c.Restore();
        }
        // wainscot
        using (var f = Ink.Grad(0, 400, 0, FloorY, Pal.Hex("#F7E6C9"), Pal.Hex("#E8CDA4")))
            c.DrawRect(0, 404, 1080, FloorY - 404, f);
        using (var f = Ink.Fill(Pal.Hex("#D9B586")))
        {
            c.DrawRect(0, 400, 1080, 11, f);
            c.DrawRect(0, FloorY - 14, 1080, 14, f);
        }
        using (var f = Ink.Fill(Pal.White.A(.5f)))
            c.DrawRect(0, 400, 1080, 4, f);
        for (int i = 0; i < 9; i++)
        {
            using var s = Ink.Stroke(Pal.Hex("#D9B586").A(.8f), 3);
            c.DrawRoundRect(i * 122 + 6, 424, 104, 50, 10, 10, s);
        }
    }

    /// <summary>
    /// x is the middle of the window and y its top. Clouds, boat and waves keep fixed distances
    /// from that point, so another w or h changes the frame without rescaling the view.
    /// </summary>
    static void Window(SKCanvas c, float x, float y, float w, float h)
    {
        // The sides end at y + 90 and the control points lie at y - 30, which puts the crown
        // exactly at y: for y = 128, 218 / 4 + 98 * 3 / 4 = 128. The invariant culture is needed
        // because a decimal comma would split one number into two in path data.
        var arch = Shape.Svg(
            FormattableString.Invariant(
                $"M{x - w / 2},{y + h} L{x - w / 2},{y + 90} C{x - w / 2},{y - 30} {x + w / 2},{y - 30} {x + w / 2},{y + 90} L{x + w / 2},{y + h} Z"
            )
        );
        Ink.Form(
            c,
            arch,
            Pal.Hex("#9FD9EC"),
            16,
            0,
            q =>
            {
                // Sky and sea are drawn twice as wide as the window, so they count on Form to keep
                // the callback's drawing within the arch.
                using (var g = Ink.Grad(0, y, 0, y + h, Pal.Hex("#8FD0EA"), Pal.Hex("#FFE9C4")))
                    q.DrawRect(x - w, y - 20, w * 2, h, g);
                Ink.Dot(q, x + 56, y + 72, 30, Pal.Hex("#FFF3C4"));
                foreach (var (a, b, s) in new[] { (-64f, 70f, 1f), (20f, 112f, .7f) })
                    Ink.Flat(
                        q,
                        Shape.Union(
                            Shape.Oval(x + a, y + b, 34 * s, 12 * s),
                            Shape.Oval(x + a - 8, y + b - 9 * s, 17 * s, 13 * s),
                            Shape.Oval(x + a + 12, y + b - 6 * s, 14 * s, 11 * s)
                        ),
                        Pal.White.A(.9f)
                    );
                using (var g = Ink.Grad(0, y + 160, 0, y + h, Pal.Hex("#5FB9C8"), Pal.Hex("#3E95AE")))
                    q.DrawRect(x - w, y + 160, w * 2, h, g);
                for (int i = 0; i < 6; i++)
                    Ink.Line(
                        q,
                        Pal.White.A(.6f),
                        3,
                        x - 110 + i * 40,
                        y + 178 + i % 3 * 22,
                        x - 96 + i * 40,
                        y + 181 + i % 3 * 22,
                        x - 82 + i * 40,
                        y + 178 + i % 3 * 22
                    );
                Ink.Form(q, Shape.Poly(x - 60, y + 166, x - 8, y + 166, x - 18, y + 182, x - 50, y + 182).Soft(5), Pal.Ember, 2, 2);
                Ink.Form(q, Shape.Poly(x - 32, y + 118, x - 32, y + 160, x - 4, y + 160).Soft(3), Pal.Cream, 2, 2);
            },
            Pal.Hex("#B98558")
        );
        using (var s = Ink.Stroke(Pal.Hex("#F6E4C6"), 9))
        {
            c.DrawPath(arch, s);
            c.DrawLine(x, y, x, y + h, s);
            c.DrawLine(x - w / 2, y + 130, x + w / 2, y + 130, s);
        }
        Ink.Form(c, Shape.Round(x - w / 2 - 22, y + h - 6, w + 44, 18, 8), Pal.Hex("#F1D9B2"), 2.6f, 4);
    }

    static void Floor(SKCanvas c)
    {
        using (var f = Ink.Grad(0, FloorY, 0, 1920, Pal.Hex("#E9C79C"), Pal.Hex("#F3D8B0")))
            c.DrawRect(0, FloorY, 1080, 1420, f);
        // planks: tone steps of 3 %, gaps get wider toward the viewer
        var rnd = new Random(4);
        // The fixed seed above gives the same boards on each drawing. Planks take their numbers
        // from it in turn, so one call to rnd more or less changes all planks that follow.
        float y = FloorY,
            h = 40;
        // Rows are 40, 42.2, 44.4 and so on high; the twenty-third starts at about 1888 and is the
        // last to begin above 1920.
        while (y < 1920)
        {
            float x = -rnd.Next(300);
            while (x < 1080)
            {
                float w = 260 + rnd.Next(220);
                using var f = Ink.Fill(rnd.Next(2) == 0 ? Pal.Hex("#D9AE7C").A(.10f + rnd.Next(12) * .01f) : Pal.White.A(.05f + rnd.Next(8) * .01f));
                c.DrawRoundRect(x + 2, y + 2, w - 4, h - 3, 5, 5, f);
                Ink.Line(c, Pal.Hex("#C99B6B").A(.28f), 2, x + 30, y + h * .4f, x + w * .4f, y + h * .46f, x + w * .7f, y + h * .38f);
                x += w;
            }
            using (var s = Ink.Stroke(Pal.Hex("#C4935F").A(.45f), 2.4f))
                c.DrawLine(0, y, 1080, y, s);
            y += h;
            h += 2.2f;
        }
        using (var s = Ink.Grad(0, FloorY, 0, FloorY + 60, Pal.Hex("#7B4F7A").A(.30f), Pal.Hex("#7B4F7A").A(0)))
            c.DrawRect(0, FloorY, 1080, 60, s);
        // runner
        var rug = Shape.Round(446, 770, 188, 1200, 18);
        // The outline runs from 770 to 1970, past the picture's lower edge, so the rug seems to go
        // on toward the viewer.
        Ink.Form(
            c,
            rug,
            Pal.Hex("#7FBDB2"),
            3,
            0,
            q =>
            {
                using var f = Ink.Fill(Pal.Hex("#F6E6C8"));
                q.DrawRect(460, 700, 7, 1300, f);
                q.DrawRect(613, 700, 7, 1300, f);
                for (int i = 0; i < 12; i++)
                {
                    float yy = 830 + i * 96;
                    Ink.Flat(q, Shape.Poly(540, yy - 34, 578, yy, 540, yy + 34, 502, yy), Pal.Hex("#94CDBF"));
                    Icons.Paw(q, 540, yy - 1, 1.05f, Pal.Hex("#F6E6C8").A(.85f));
                }
            },
            Pal.Hex("#5C8F8C")
        );
        for (int i = 0; i < 18; i++)
            Ink.Line(c, Pal.Hex("#F1DDB8"), 4, 452 + i * 10.4f, 766, 452 + i * 10.4f, 756);
        // window light on the boards
        using (var g = Ink.Grad(0, 520, 0, 1100, Pal.Hex("#FFF4CE").A(.42f), Pal.Hex("#FFF4CE").A(0)))
        {
            g.BlendMode = SKBlendMode.Screen;
            g.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 12);
            c.Save();
            // The beams start at 480, still on the wall, and the blur spreads them further; the
            // clip keeps them to the floor.
            c.ClipRect(new SKRect(0, FloorY, 1080, 1920));
            c.DrawPath(Shape.Poly(440, 480, 530, 480, 640, 1080, 440, 1080), g);
            c.DrawPath(Shape.Poly(552, 480, 642, 480, 880, 1080, 680, 1080), g);
            c.Restore();
        }
    }

    /// <summary>
    /// x and len give the lower end of a cord that hangs from the top of the picture. s scales lamp
    /// and glow but leaves the cord 4 wide.
    /// </summary>
    static void Lantern(SKCanvas c, float x, float len, float s)
    {
        Ink.Line(c, Pal.Walnut, 4, x, 0, x, len);
        // Drawn before the canvas is moved, so s has to be worked in by hand: with len 118 and s
        // .92 the glow centres on 154.8 and has a radius of 193.2. It comes first so that the lamp
        // stands in front of it.
        using (var g = Ink.Glow(x, len + 40 * s, 210 * s, Pal.Hex("#FFE2A0").A(.62f), Pal.Hex("#FFD78C").A(.2f), Pal.Hex("#FFD78C").A(0)))
        {
            g.BlendMode = SKBlendMode.Screen;
            c.DrawCircle(x, len + 40 * s, 210 * s, g);
        }
        c.Save();
        c.Translate(x, len);
        c.Scale(s);
        Ink.Form(c, Shape.Blob(-20, 4, 20, 4, 42, 36, 24, 74, -24, 74, -42, 36), Pal.Hex("#FFE9B8"), 3.2f, 6, q =>
        {
            foreach (var i in new[] { 18f, 38, 58 })
                Ink.Line(q, Pal.Hex("#E9A65C").A(.7f), 3, -50, i, 0, i + 5, 50, i);
            using var g = Ink.Glow(0, 42, 40, Pal.White, Pal.White.A(0));
            q.DrawCircle(0, 42, 40, g);
        });
        Ink.Form(c, Shape.Round(-18, -4, 36, 11, 4), Pal.Walnut, 2.6f, 2);
        Ink.Form(c, Shape.Round(-16, 70, 32, 9, 4), Pal.Walnut, 2.6f, 2);
        Ink.Line(c, Pal.Persimmon, 5, 0, 80, 0, 98);
        c.Restore();
    }

    /// <summary>
    /// One massage table with its guest and masseur, layered from back to front: staff without
    /// arms, table, guest, then the arms over the guest. Either cat can be null and is left out, so
    /// two nulls give an empty table. k scales the squash of both cats and is handed on to Reach;
    /// Joy is on only when it is above 0.
    /// </summary>
    static void Station(SKCanvas c, float x, float top, Theme t, CatLook? staff, CatLook? guest, float k = 0)
    {
        // NoArms leaves the arms to Reach at the end, since they have to lie over a guest who
        // isn't drawn yet. The changes go into a copy, so the caller's look stays as it was.
        if (staff != null)
            CatRig.Draw(
                c,
                staff with
                {
                    Tool = "",
                    Wave = 0,
                },
                new Pose
                {
                    Turn = -.3f,
                    Nod = -6,
                    Squash = .02f * k,
                    Joy = k > 0,
                    NoShadow = true,
                    NoArms = true,
                },
                x + 46,
                top - 24,
                .98f
            );
        c.Save();
        c.Translate(x, top + 112);
        Furniture.Table(c, t);
        c.Restore();
        if (guest != null)
        {
            Ink.Shadow(c, x + 8, top + 1, 120, 8, .28f);
            // Four kinds of hat come off for lying down and the others stay on, while the specs go
            // in any case. The squash is twice that of the staff.
            CatRig.Draw(
                c,
                guest with
                {
                    Hat = guest.Hat is Hat.Straw or Hat.Beret or Hat.Sailor or Hat.Phones ? Hat.None : guest.Hat,
                    Specs = Eyewear.None,
                },
                new Pose(Stance.Lie) { Squash = .04f * k },
                x - 28,
                top + 3,
                1.12f
            );
        }
        if (staff != null && guest != null)
        {
            c.Save();
            // Has to repeat the offset and scale of the staff cat above, x + 46, top - 24 and .98,
            // or the arms would part from the shoulders.
            c.Translate(x + 46, top - 24);
            c.Scale(.98f);
            CatRig.Reach(c, staff, k);
            c.Restore();
        }
    }

    static void Sparkle(SKCanvas c, float x, float y, float s) => Ink.Flat(c, Shape.Star(x, y, s, .24f, 4), Pal.White.A(.95f));

    static void DropItem(SKCanvas c, string id, float x, float y, float s = 62, float r = 0)
    {
        Icons.Draw(c, id, x, y, s, r, true);
    }

    /// <summary>
    /// Composes the room without signs or buttons. Cats and themes are picked by index, so it needs
    /// at least 14 guests, 4 staff and 2 themes, and reordering those lists puts others in these
    /// places.
    /// </summary>
    public static void World(SKCanvas c)
    {
        var g = Cast.Guests;
        var st = Cast.Staff;
        var wood = Theme.All[0];
        var tide = Theme.All[1];
        Wall(c);
        Floor(c);
        Lantern(c, 300, 118, .92f);
        Lantern(c, 780, 118, .92f);
        // back row: counter and pond
        CatRig.Draw(
            c,
            st[2] with
            {
                Tool = "",
            },
            new Pose
            {
                Turn = .3f,
                Joy = true,
                NoShadow = true,
            },
            232,
            588,
            .98f
        );
        c.Save();
        c.Translate(232, 716);
        c.Scale(.98f);
        Furniture.Counter(c, wood);
        c.Restore();
        // The small things on the counter are placed in canvas units after the restore, so they
        // don't move along when the counter does.
        Ink.Form(c, Shape.Blob(318, 558, 322, 536, 340, 528, 358, 536, 362, 558), Pal.Honey, 3, 5);
        Ink.Form(c, Shape.Oval(340, 527, 5, 4), Pal.Honey, 2.6f, 1);
        Ink.Form(c, Shape.Round(126, 530, 50, 28, 5), Pal.Cream, 3, 4, q =>
        {
            Ink.Line(q, Pal.Oat, 3, 134, 540, 168, 540);
            Ink.Line(q, Pal.Oat, 3, 134, 549, 158, 549);
        });
        c.Save();
        c.Translate(812, 626);
        c.Scale(.98f);
        Furniture.Pond(c);
        c.Restore();
        c.Save();
        c.Translate(1034, 720);
        c.Scale(1.02f);
        Furniture.Plant(c, 0, Pal.Rose);
        c.Restore();
        c.Save();
        c.Translate(34, 762);
        c.Scale(.92f);
        Furniture.Plant(c, 1, Pal.Lagoon);
        c.Restore();
        CatRig.Draw(c, g[9], new Pose { Turn = -.4f, TailWag = 6 }, 470, 742, .92f);
        // six stations
        float[] ys = [930, 1232, 1534];
        // Dresses a guest as one who gives the massage: wrap, colour and hat as told, and the
        // traits that alter the build set to neutral. The result is a copy, so g[i] itself keeps
        // its own look.
        CatLook S(int i, SKColor a, Hat h) =>
            g[i] with
            {
                Wear = Wear.Wrap,
                A = a,
                B = Pal.Cream,
                Hat = h,
                Specs = Eyewear.None,
                Lock = 0,
                Size = 1,
                HeadScale = 1,
                Cane = false,
            };
        // Rows are 302 apart and drawn from back to front, each followed by the walker who passes
        // in front of it, so a nearer row covers what reaches down from the one behind.
        Station(c, 250, ys[0], wood, st[0], g[0], 1);
        Station(c, 830, ys[0], wood, S(7, Pal.Persimmon, Hat.Bandana) with { B = Pal.Cream }, g[4], .4f);
        CatRig.Draw(c, g[2], Pose.Walk(.14f), 530, 1016, .95f, true);
        Station(c, 250, ys[1], tide, S(8, Pal.Lagoon, Hat.TowelTwist), g[12], .7f);
        Station(c, 830, ys[1], tide, null, null);
        CatRig.Draw(c, g[5], Pose.Walk(.66f), 548, 1322, 1f);
        Station(c, 250, ys[2], wood, null, g[11]);
        Station(c, 830, ys[2], wood, S(3, Pal.Lagoon, Hat.TowelTwist), g[13], 1);
        CatRig.Draw(c, st[3], Pose.Walk(.62f), 500, 1600, .98f, true);
        // drops and trash
        foreach (
            var (id, x, y, s, r) in new[]
            {
                ("apple", 96f, 1076f, 62f, -12f),
                ("apple", 152f, 1092f, 66f, 10f),
                ("apple", 84f, 1388f, 60f, 6f),
                ("catnip", 672f, 1092f, 64f, 16f),
                ("apple", 968f, 1086f, 64f, -8f),
                ("apple", 918f, 1102f, 60f, 14f),
                ("catnip", 392f, 1384f, 62f, -14f),
                ("apple", 324f, 1394f, 62f, 8f),
                ("bone", 776f, 1116f, 62f, 0f),
                ("paper", 606f, 1496f, 54f, 0f),
                ("apple", 604f, 1392f, 60f, 0f),
                ("bone", 66f, 1694f, 58f, -20f),
            }
        )
            DropItem(c, id, x, y, s, r);
        // Sparkles belong to the drops by position alone: this one lies up and to the right of the
        // apple at 152, 1092.
        Sparkle(c, 176, 1066, 13);
        Sparkle(c, 78, 1050, 9);
        Sparkle(c, 992, 1062, 12);
        Sparkle(c, 350, 1364, 11);
        Ink.Grain(c, new SKRect(0, 0, 1080, 1920), .16f, .55f);
        // lantern air: warm from the top, lilac in the lower corners
        using (var v = Ink.Glow(540, 760, 1250, Pal.White.A(0), Pal.White.A(0), Pal.Hex("#6B4A8C").A(.30f)))
        {
            // Multiply leaves the picture alone where the tint is transparent. The lower corners
            // are about 1280 from the centre, beyond the radius of 1250, and get the full lilac;
            // the upper ones, about 932 away, get less. Signs and Hud are drawn later and stay
            // untinted.
            v.BlendMode = SKBlendMode.Multiply;
            c.DrawRect(0, 0, 1080, 1920, v);
        }
    }

    /// <summary>
    /// Puts bubbles, rings and hearts over places that World uses. A ring stands 152 to the right
    /// of its station and 130 above it: 250, 930 gives 402, 800. When a station moves in World, its
    /// signs have to be moved here as well.
    /// </summary>
    static void Signs(SKCanvas c)
    {
        var b = Ui.Bubble(c, 500, 556, 118, 92, 10);
        Icons.Draw(c, "stones", b.MidX, b.MidY, 72);
        b = Ui.Bubble(c, 552, 1156, 96, 78, 0);
        Icons.Draw(c, "heart", b.MidX, b.MidY + 2, 52);
        Ui.Ring(c, 402, 800, 38, .72f, "stones");
        Ui.Ring(c, 982, 800, 38, .35f, "heart", Pal.Rose);
        Ui.Ring(c, 402, 1102, 38, .9f, "stones");
        Ui.Ring(c, 982, 1404, 38, .15f, "stones");
        // Belongs to the station at 250, 1534, which World draws with a guest and no staff.
        b = Ui.Bubble(c, 200, 1440, 108, 88, 0);
        Icons.Draw(c, "staff", b.MidX, b.MidY - 2, 70);
        foreach (
            var (x, y, s, a) in new[]
            {
                (92f, 800f, 30f, -14f),
                (120f, 770f, 20f, 12f),
                (686f, 804f, 26f, -10f),
                (690f, 1404f, 28f, -12f),
                (716f, 1374f, 19f, 14f),
            }
        )
            Icons.Draw(c, "heart", x, y, s, a);
        Txt.Draw(c, "z", 200, 1070, 34, Pal.White, Face.Title, 0, Pal.Deep, 4);
        Txt.Draw(c, "z", 220, 1046, 25, Pal.White, Face.Title, 0, Pal.Deep, 4);
        Txt.Draw(c, "+340", 128, 1026, 44, Pal.Butter, Face.Title, 0, Pal.Plum, 6, 2);
    }

    /// <summary>
    /// Draws counters, buttons and badges with fixed sample values, so nothing here reads the state
    /// of a game. It relies on no earlier call and can go over another picture as well.
    /// </summary>
    public static void Hud(SKCanvas c)
    {
        using (var g = Ink.Grad(0, 0, 0, 190, Pal.Hex("#3B2350").A(.42f), Pal.Hex("#3B2350").A(0)))
            c.DrawRect(0, 0, 1080, 190, g);
        // honor
        Ui.Bar(c, 96, 66, 210, 30, .64f, Pal.Honey);
        Txt.Draw(c, "1,240", 206, 42, 38, Pal.White, Face.Title, 0, Pal.Plum, 5, 2);
        Icons.Draw(c, "honor", 72, 74, 118);
        Ui.Counter(c, 366, 40, 220, "apple", "48.6K");
        Ui.Counter(c, 626, 40, 176, "catnip", "312");
        Ui.Counter(c, 846, 40, 206, "crystal", "85", true);
        Ui.Round(c, 74, 216, 48, "boost", "04:32", Pal.Hex("#CFC6F2"));
        Ui.Round(c, 74, 352, 48, "roulette", null, Pal.Cream);
        Ui.Badge(c, 112, 318, "1", 17);
        Ui.Round(c, 1006, 216, 48, "quest", "Quests", Pal.Mist);
        Ui.Badge(c, 1044, 182, "!", 17);
        Ui.Round(c, 1006, 352, 48, "inbox", null, Pal.Cream);
        foreach (int m in new[] { -1, 1 })
        { // room tabs
            const float y = 1176;
            Ink.Form(c, Shape.Round(m < 0 ? -30 : 1014, y - 58, 96, 116, 28), Pal.Cream, 4.5f, 6);
            float ax = m < 0 ? 34 : 1046;
            // The tip lies at ax + m * 10, so the arrow points outward on both sides. The wide
            // line goes first and leaves a rim of 4 around the narrow one.
            Ink.Line(c, Pal.Line(Pal.Lagoon), 17, ax - m * 9, y - 20, ax + m * 10, y, ax - m * 9, y + 20);
            Ink.Line(c, Pal.Lagoon, 9, ax - m * 9, y - 20, ax + m * 10, y, ax - m * 9, y + 20);
        }
        // bottom shelf: a towel with a scalloped hem hung over the screen's lower edge
        var sb = new SKPathBuilder();
        sb.MoveTo(0, 1920);
        sb.LineTo(0, 1800);
        // Twelve arcs of 90 fill the width of 1080. With ends at 1800 and control points at 1782,
        // each rises to 1786.5 in its middle.
        for (int i = 0; i < 12; i++)
            sb.CubicTo(i * 90 + 14, 1782, i * 90 + 76, 1782, (i + 1) * 90, 1800);
        sb.LineTo(1080, 1920);
        sb.Close();
        var shelf = sb.Detach();
        // The shadow is pushed up by 6, since the towel drawn next covers whatever falls below its
        // hem.
        using (var s = Ink.Blur(Pal.Plum.A(.4f), 12))
        {
            c.Save();
            c.Translate(0, -6);
            c.DrawPath(shelf, s);
            c.Restore();
        }
        Ink.Form(c, shelf, Pal.Linen, 5, 0, q =>
        {
            using var f = Ink.Fill(Pal.Lagoon);
            q.DrawRect(0, 1816, 1080, 9, f);
            q.DrawRect(0, 1832, 1080, 4, f);
        });
        Ui.Round(c, 110, 1806, 66, "facility", "Furnish", Pal.Hex("#FFE3B0"));
        Ui.Round(c, 292, 1806, 66, "staff", "Staff", Pal.Hex("#FFD3CB"), 1.6f);
        Ui.Badge(c, 344, 1756, "2", 19);
        Ui.Round(c, 788, 1806, 66, "map", "Map", Pal.Mist);
        Ui.Round(c, 970, 1806, 66, "menu", "Menu", Pal.Hex("#DCD3F2"));
        // promote with its stack ring
        float px = 540,
            py = 1776,
            r = 104;
        using (var s = Ink.Blur(Pal.Plum.A(.45f), 9))
            c.DrawCircle(px, py + 12, r, s);
        Ink.Dot(c, px, py, r + 5, Pal.Plum);
        Ink.Dot(c, px, py, r, Pal.Hex("#8A6A7E"));
        // Ten arcs of 30 degrees, one in every 36, start at the top and run clockwise; the first
        // covers -87 to -57. The seven in honey go with the 7 in the badge below, so change the
        // two together.
        for (int i = 0; i < 10; i++)
        {
            using var s = Ink.Stroke(i < 7 ? Pal.Honey : Pal.Hex("#B79AA6"), 13);
            // A round cap would add 6.5 to each end, and two of those are more than the gap of
            // about 9.7 between arcs, so the ring would close.
            s.StrokeCap = SKStrokeCap.Butt;
            c.DrawArc(new SKRect(px - 93, py - 93, px + 93, py + 93), -90 + i * 36 + 3, 30, false, s);
        }
        Ink.Dot(c, px, py, 82, Pal.Plum);
        Ink.Dot(c, px, py, 78, Pal.Ember);
        using (var f = Ink.Grad(0, py - 78, 0, py + 78, Pal.Hex("#FFB07A"), Pal.Persimmon))
            c.DrawCircle(px, py - 5, 75, f);
        Ink.Flat(c, Shape.Oval(px - 20, py - 58, 34, 9), Pal.White.A(.45f));
        Icons.Draw(c, "promote", px, py - 8, 120);
        Txt.Draw(c, "Invite", px, py + 62, 36, Pal.White, Face.Title, 0, Pal.Plum, 5.5f, 2);
        Ui.Badge(c, px + 78, py - 78, "7", 24);
    }

    /// <summary>
    /// World and Hud can also be drawn alone. Signs has to come after World, whose cats it labels,
    /// and before Hud, which stays on top.
    /// </summary>
    public static void Full(SKCanvas c)
    {
        World(c);
        Signs(c);
        Hud(c);
    }
}
