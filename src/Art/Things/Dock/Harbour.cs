/*
 * Draws the stages of the shop and the boats, and registers both as numbered furniture. Shops
 * stand on y = 0 and grow upwards into negative y; they are put together from Walls, Door, Hatch,
 * Window, Sign and Tiles, painted from back to front so that roofs cover the tops of walls and
 * signs hang in front. Boats go through Boat, which runs the drawing and then lays the ripples
 * over it. Within a boat the parts above deck usually come before Hull, so that its edge lies in
 * front of them.
 */
using SkiaSharp;
using static Mewbay.Art.Pal;

namespace Mewbay.Art;

/// <summary>The tackle shop as it grows, and the boats. A boat's origin is the middle of its waterline.</summary>
static class Harbour
{
    /// <summary>
    /// The order of the lists is the order of the numbers, so a new stage belongs at the end unless
    /// the later ones are to be renumbered. Boats differ from shops in that the callback wraps the
    /// drawing in Boat.
    /// </summary>
    public static readonly Family Shops = Furniture.Numbered<Action<Pen>>(
            "tackle",
            [Hut, RoofedHut, House, Tower, Palace, Lighthouse, Shipwreck],
            (p, draw) => draw(p)
        ),
        Boats = Furniture.Numbered<Action<Pen>>("boat", [Nutshell, Rowing, Cabin, Sailing, Steamer, Swan], (p, draw) => Boat(p, draw));

    /// <summary>
    /// Set after Shops and Boats, because static fields follow the order of the text. Drawings that
    /// use these colours must therefore not run while the two families are being built.
    /// </summary>
    static readonly SKColor plaster = Hex("#FFF1DA"),
        navy = Hex("#35507E");

    /// <summary>
    /// Here x and y are the middle of the pane. The bars run a full w and h to either side, twice
    /// as far as the pane itself, so that they reach the frame at any size.
    /// </summary>
    static void Window(Pen p, float x, float y, float w = 46, float h = 50) => p.Box(x - w / 2, y - h / 2, w, h, w * .3f, Hex("#FFD98A"), 3, q =>
        {
            q.Line(Walnut, 4, x, y - h, x, y + h);
            q.Line(Walnut, 4, x - w, y, x + w, y);
        });

    /// <summary>
    /// The outline is drawn around zero and then moved to x, while the knob is placed in the
    /// coordinates of the shop and has to add x itself. The arch peaks at about -114, so a wall
    /// must be higher than that.
    /// </summary>
    static void Door(Pen p, float x, SKColor color) =>
        p.Form("M-34,0 L-34,-84 C-34,-124 34,-124 34,-84 L34,0 Z".Path().At(x, 0), color, 5, q => q.Dot(x + 20, -48, 5, Honey));

    /// <summary>
    /// Spans -half to half, with its foot at y 0. The shadow comes first and is 18 wider on both
    /// sides, so that it shows beside the wall.
    /// </summary>
    static void Walls(Pen p, float half, float high, SKColor color)
    {
        Ink.Shadow(p.Canvas, 6, -3, half + 18, 17);
        p.Box(-half, -high, half * 2, high, 9, color, 9, q =>
        {
            // Joints between planks, counted from the top: a wall 150 high gets them at -126,
            // -100, -74, -48 and -22.
            for (float y = -high + 24; y < 0; y += 26)
                q.Area(-half, y, half * 2, 3, color.Dark(.25f).A(.5f));
        });
    }

    /// <summary>The open window in which the rods stand for sale.</summary>
    static void Hatch(Pen p, float x, float wide, SKColor awning)
    {
        // The opening has the same height in every shop and only its width varies, so the rods
        // need no scaling.
        const float Sill = -52,
            Top = -122;
        p.Box(x - wide / 2, Top, wide, Sill - Top, 6, Hex("#6B4A52"), 0, q =>
        {
            // Light falls from the upper edge and is painted before the rods, which stand in front
            // of it. The paint is disposed of as soon as the rectangle is filled.
            using (var lamp = Ink.Glow(x, Top, wide * .8f, Hex("#FFCF7A"), Hex("#FFCF7A").A(0)))
                q.Canvas.DrawRect(x - wide, Top, wide * 2, 90, lamp);
            SKColor[] canes = [Honey, Hex("#5F86B8"), Rose, Ember, Hex("#8E86D6")];
            // One rod for 25 units of width, rounded down: 100 gives four, 160 gives six.
            int count = (int)(wide / 25);
            for (int i = 0; i < count; i++)
            {
                // Centres the row on x: four rods stand at -36, -12, 12 and 36 from it. With more
                // than five the colours start again at the first.
                float at = x + (i - (count - 1) / 2f) * 24;
                q = q with { Width = 2 };
                q.Cord(canes[i % 5], 4, at - 3, Sill, at + 5, Top - 8);
                q.Cord(Walnut, 6, at - 3, Sill, at - 1, Sill - 18);
                q.Oval(at + 3, Sill - 24, 6, 6, Honey, 2);
            }
        });
        // Sill and awning are wider than the opening and painted after it, so they cover its edges
        // and the tips of the rods, which rise 8 above it.
        p.Box(x - wide / 2 - 9, Sill - 5, wide + 18, 15, 6, Teak.Light(.3f), 4);
        p.Form(Hem.Scallop.Cloth(x - wide / 2 - 10, Top - 12, wide + 20, 18, 11, 6).Soft(3), awning, 4);
    }

    static void Sign(Pen p, float x, float y, float size = 1) => p.Put(x, y, size, q =>
        {
            q.Form("-54,0 -40,-28 0,-34 40,-28 54,0 40,28 0,34 -40,28", Cream, 5);
            Icons.Draw(q.Canvas, "fish", 0, 0, 66);
        });

    static void Hut(Pen p)
    {
        Walls(p, 110, 150, Teak);
        Door(p, -62, Walnut);
        Hatch(p, 42, 100, Butter);
        p.Form("M-136,-142 L-124,-168 L124,-182 L138,-156 Z".Soft(6), Hex("#B7A08C"), 6);
        Sign(p, -62, -182, .8f);
    }

    static void RoofedHut(Pen p)
    {
        Walls(p, 124, 160, Teak.Light(.15f));
        Door(p, -72, Lagoon);
        Hatch(p, 46, 116, Cream);
        // The ridge at -270 is handed to Tiles as well, and 160 is half the width at the eaves;
        // change the outline and both have to follow.
        p.Form("M-160,-148 L0,-270 L160,-148 L146,-134 L-146,-134 Z".Soft(10), Persimmon, 9, q => Tiles(q, 160, -270));
        Sign(p, 0, -184, .85f);
    }

    static void House(Pen p)
    {
        Walls(p, 156, 180, Hex("#8FC9D0"));
        Door(p, -98, Persimmon);
        Hatch(p, 48, 172, Cream);
        p.Form("M-192,-164 L-120,-300 L120,-300 L192,-164 L176,-150 L-176,-150 Z".Soft(12), navy.Light(.2f), 10, q => Tiles(q, 190, -300));
        // The dormer stands in front of the main roof, so its box comes after that roof and its
        // own gable last, over the upper edge of the box.
        p.Box(-40, -264, 80, 78, 8, Cream, 6);
        Window(p, 0, -222, 44, 48);
        p.Form("M-56,-256 L0,-306 L56,-256 Z".Soft(8), Persimmon, 6);
        Sign(p, -98, -150, .72f);
    }

    static void Tower(Pen p)
    {
        Walls(p, 150, 160, Teak.Light(.1f));
        Door(p, -92, Lagoon);
        Hatch(p, 48, 160, Butter);
        p.Form("M-186,-144 L-150,-220 L150,-220 L186,-144 L170,-130 L-170,-130 Z".Soft(10), Persimmon, 8, q => Tiles(q, 186, -220));
        // The upper storey ends at -200, 20 below the ridge of the lower roof at -220, and so
        // seems to rise out of it.
        p.Box(-66, -410, 132, 210, 9, plaster, 9);
        Window(p, 0, -256);
        Window(p, 0, -344);
        p.Form("M-96,-392 L0,-506 L96,-392 L84,-378 L-84,-378 Z".Soft(9), Persimmon, 8, q => Tiles(q, 96, -506));
        Sign(p, 10, -178, .85f);
    }

    static void Palace(Pen p)
    {
        Walls(p, 196, 190, plaster);
        Door(p, -48, Berry);
        Window(p, -136, -104, 48, 60);
        Hatch(p, 92, 160, Rose);
        // Both turrets come from one set of numbers: 160 is the distance of their middle from the
        // axis, so the left one spans -204 to -116 and the right one 116 to 204.
        foreach (int side in new[] { -1, 1 })
        {
            p.Box(side * 160 - 44, -330, 88, 170, 9, plaster, 7);
            Window(p, side * 160, -262, 38, 50);
            p.Form(Shape.Poly(side * 160 - 62, -316, side * 160, -412, side * 160 + 62, -316).Soft(10), Lagoon, 8);
        }
        p.Form("M-134,-176 C-130,-330 130,-330 134,-176 Z", Honey, 12, q =>
            q.Both(r => r.Edge("M0,-300 C40,-290 66,-240 70,-170", Honey.Dark(.25f), 5))
        );
        p.Both(q => q.Form("M20,-286 L86,-338 L100,-246 Z".Soft(14), Honey, 7));
        // Runs from -192 to -172 and hides the foot of the dome, which ends at -176; it has to
        // follow the dome.
        p.Box(-206, -192, 412, 20, 9, Lagoon, 5);
        p.Line(Walnut, 6, 0, -296, 0, -380);
        p.Form("M3,-380 L62,-362 L3,-340 Z".Soft(4), Ember, 4);
        Sign(p, 0, -236, 1.05f);
    }

    static void Lighthouse(Pen p)
    {
        Walls(p, 140, 130, Cream);
        Door(p, -88, Ember);
        Hatch(p, 46, 148, Butter);
        p.Form("M-170,-118 L-130,-176 L130,-176 L170,-118 L156,-106 L-156,-106 Z".Soft(9), navy, 7);
        p.Form("M-66,-156 L-46,-410 L46,-410 L66,-156 Z".Soft(6), Cream, 9, q =>
        {
            // The bands are 160 wide and the tower 132 at its foot, so they are painted inside its
            // form and need not follow its taper.
            q.Area(-80, -226, 160, 44, Ember);
            q.Area(-80, -326, 160, 44, Ember);
        });
        // The glow lies behind the lamp room, which is painted next and keeps its sharp edge.
        using (var beam = Ink.Glow(0, -440, 130, Butter.A(.7f), Butter.A(0)))
            p.Canvas.DrawCircle(0, -440, 96, beam);
        p.Box(-34, -470, 68, 62, 8, Butter, 5);
        p.Box(-60, -418, 120, 14, 6, navy, 4);
        p.Form("M-50,-464 L0,-516 L50,-464 Z".Soft(8), Ember, 6);
        Sign(p, 0, -140, .75f);
    }

    static void Shipwreck(Pen p)
    {
        // There are no Walls here, so the wreck casts its own shadow. Mast and sail come before
        // the hull, which covers the foot of the mast.
        Ink.Shadow(p.Canvas, 6, -3, 210, 18);
        p.Cord(Walnut, 13, 20, -150, 44, -490);
        p.Form("M52,-470 L150,-330 L42,-316 Z".Soft(6), Cream, 7, q => q.Put(84, -368, 1, r => r.Paw(0, 0, 1.4f, Ember)));
        p.Form(
            "M-206,-204 C-180,-150 -60,-160 60,-170 L196,-236 C210,-120 180,-40 150,0 L-140,0 C-180,-50 -204,-120 -206,-204 Z".Soft(12),
            Teak,
            11,
            q =>
            {
                foreach (int y in new[] { -120, -80, -40 })
                    q.Line(Walnut, 4, -210, y, 0, y + 14, 210, y);
            }
        );
        Door(p, -66, Walnut.Dark(.25f));
        Hatch(p, 58, 140, Cream);
        Icons.Draw(p.Canvas, "starfish", 150, -150, 50);
        Sign(p, -66, -168, .72f);
    }

    static void Tiles(Pen p, float half, float top)
    {
        // Six rows at 28 to 178 below the ridge, whatever the height of the roof. On a low one,
        // such as the 90 units of the tower's lower roof, the last rows fall outside, so this
        // belongs in the callback of the roof's form.
        for (float y = top + 28; y < top + 200; y += 30)
            p.Area(-half, y, half * 2, 4, Plum.A(.22f));
    }

    static void Boat(Pen p, Action<Pen> draw)
    {
        // The ripples lie at y 34 to 70 and hulls reach down to about 40, so painting them
        // afterwards puts the keel into the water.
        draw(p);
        p.Line(White.A(.85f), 6, -180, 34, -90, 42, 0, 34, 90, 42, 180, 34);
        p.Line(White.A(.5f), 5, -150, 50, -70, 56, 10, 50, 90, 56, 150, 50);
    }

    /// <summary>
    /// Everything scales with `half` in width but not in height: at 172 the bottom is 172 wide and
    /// still lies at y 40. The stripe spans the full width and is cut to shape by the hull's form.
    /// </summary>
    static void Hull(Pen p, SKColor color, SKColor stripe, float half = 150) =>
        p.Form(Shape.Blob(-half, -46, 0, -34, half, -50, half * .82f, 10, half * .5f, 40, -half * .5f, 40, -half * .82f, 10), color, 10, q =>
            q.Area(-half, -18, half * 2, 12, stripe)
        );

    static void Nutshell(Pen p) => p.Form("M-96,-40 C-60,-28 60,-28 96,-40 C96,20 50,40 0,40 C-50,40 -96,20 -96,-40 Z", Hex("#B98A54"), 10, q =>
        {
            // The ribs lean towards the keel: x = 56 passes 44.8 at the waterline and ends at 28.
            foreach (int x in new[] { -56, -20, 20, 56 })
                q.Line(Walnut, 4, x, -34, x * .8f, 0, x * .5f, 40);
        });

    static void Rowing(Pen p)
    {
        // Shaft and blade are one path in two pieces, tilted together. Painted before the hull,
        // the oar passes behind it.
        p.Put(-20, -50, 1, -28, q => q.Form("M-120,-5 L40,-5 L40,5 L-120,5 Z M-150,-14 L-112,-12 L-112,12 L-150,14 Z", Honey, 3));
        Hull(p, Lagoon, Cream);
        foreach (int x in new[] { -60, 40 })
            p.Box(x, -54, 40, 14, 5, Hex("#E2B078"), 3);
    }

    static void Cabin(Pen p)
    {
        p.Box(-60, -128, 110, 90, 12, Cream, 7);
        Window(p, -30, -90, 34, 34);
        Window(p, 20, -90, 34, 34);
        p.Box(-72, -140, 134, 18, 8, Persimmon, 5);
        Hull(p, Ember, Cream);
        p.Put(110, -20, .6f, q => Icons.Draw(q.Canvas, "tube", 0, 0, 100));
    }

    static void Sailing(Pen p)
    {
        // Whoever steers sits behind the sail.
        p.Cord(Walnut, 9, -50, -40, -50, -320);
        // The band is wider than the sail and painted within its form, so it ends at the slanting
        // edge.
        p.Form("M-40,-310 C10,-250 42,-150 44,-74 L-40,-74 Z".Soft(8), Cream, 9, q =>
        {
            q.Area(-50, -200, 140, 24, Persimmon);
            q.Paw(0, -122, 1.5f, Persimmon);
        });
        p.Form("M-62,-280 C-96,-220 -128,-140 -136,-74 L-62,-74 Z".Soft(8), Butter, 8);
        Hull(p, navy, Honey);
        p.Form("M-47,-320 L-2,-306 L-47,-292 Z".Soft(3), Ember, 3);
    }

    static void Steamer(Pen p)
    {
        // The puffs grow from 20 to 32 as they rise and drift to the right. The first ends at
        // about -233, just above the funnel's rim at -220.
        foreach (var (x, y, r) in new[] { (40f, -250f, 20f), (72f, -276f, 26f), (112f, -296f, 32f) })
            p.Oval(x, y, r, r * .84f, White, 6);
        // From the funnel down, a part is covered at its foot by the next: the funnel ends at -130
        // and the upper deck begins at -146, which in turn ends at -86, below the top of the lower
        // deck at -94.
        p.Box(6, -220, 50, 90, 8, Ember, 7, q => q.Area(0, -190, 70, 18, Cream));
        p.Box(-96, -146, 190, 60, 12, Cream, 7);
        p.Box(-120, -94, 240, 56, 12, Cream, 7);
        foreach (int x in new[] { -84, -28, 28, 84 })
            p.Oval(x, -66, 15, 15, Hex("#BFEAF0"), 3);
        foreach (int x in new[] { -60, -14 })
            Window(p, x, -116, 30, 30);
        Hull(p, Hex("#5F86B8"), Honey, 172);
    }

    static void Swan(Pen p)
    {
        // The neck is a thick stroke that ends at y -40, a little below the edge of the body,
        // which is painted later and closes the joint.
        p.Cord("M-112,-40 C-140,-140 -50,-170 -84,-238", White, 42, Pal.Line(White));
        p.Oval(-98, -250, 38, 31, White, 9);
        p.Form("M-130,-262 L-178,-242 L-130,-230 Z".Soft(6), Persimmon, 5);
        p.Dot(-108, -256, 7, Plum);
        Icons.Draw(p.Canvas, "crown", -88, -294, 64, 8);
        p.Form("-150,-50 -60,-46 40,-56 130,-108 172,-120 166,-40 130,20 60,40 -70,40 -130,10", White, 12, q =>
        {
            q.Line(Hex("#D9CBE6"), 7, -20, -20, 50, -4, 130, -60);
            q.Line(Hex("#D9CBE6"), 7, 0, 10, 50, 20, 110, -20);
        });
        p.Box(-40, -70, 110, 24, 11, Rose, 6);
    }
}
