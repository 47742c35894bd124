/*
 * Draws the fishing gear and the bait stalls as vector shapes. Reels and stamps put the Pen's
 * origin in the middle of the box and scale by its shorter side, so Disc, Handle and Stamp work in
 * fixed units around 0, 0, while Shutter works in the width and height it is given. The stalls
 * share the method Stall, which draws the counter and then calls the Roof delegate from its row of
 * the table. Nothing is remembered between calls, but the order of drawing matters, since later
 * shapes cover earlier ones.
 */
using SkiaSharp;
using static Mewbay.Art.Pal;

namespace Mewbay.Art;

/// <summary>What the player handles at the dock: the big reel, the stamps for a catch, the shutter of the shop, and the stalls for bait.</summary>
static class Angling
{
    static readonly SKColor steel = Hex("#C9D3DE"),
        brass = Hex("#E9B75A");

    /// <summary>Both fill the same box around the axle, so that the handle can be turned on the disc.</summary>
    public static readonly Family Reels = new("reel", ["disc", "handle"], (c, name, w, h) =>
        new Pen(c, 5).Put(w / 2, h / 2, Math.Min(w, h) / 460, name == "disc" ? Disc : Handle)
    );

    /// <summary>
    /// The grade is read from the first character of the name, '3' - '0' = 3, so names have to stay
    /// single digits: "10" would be drawn as grade 1.
    /// </summary>
    public static readonly Family Stamps = new("stamp", ["1", "2", "3", "4", "5"], (c, name, w, h) =>
        new Pen(c, 4).Put(w / 2, h / 2, Math.Min(w, h) / 210, p => Stamp(p, name[0] - '0'))
    );

    public static readonly Family Shutters = new("shutter", ["shop"], (c, _, w, h) => Shutter(new(c), w, h));

    /// <summary>Like the seven shops, beside which they stand.</summary>
    public static readonly Family Stalls = Furniture.Numbered<(SKColor Wall, Action<Pen> Roof)>(
        "baitstand",
        [
            (Teak, Boards),
            (Teak.Light(.15f), p => Awning(p, Persimmon, Cream)),
            (Hex("#8FC9D0"), p => Gable(p, Hex("#5A7398"), Persimmon)),
            (Teak.Light(.1f), Spire),
            (Hex("#FFF1DA"), Dome),
            (Cream, Lantern),
            (Walnut, Sail),
        ],
        Stall
    );

    /// <summary>The line shows through five windows.</summary>
    static void Disc(Pen p)
    {
        p.Oval(0, 0, 206, 206, Deep, 14, q =>
        {
            // 48 notches at 7.5 degrees make the full 360, so a change to one number needs a
            // change to the other.
            for (int i = 0; i < 48; i++)
                q.Put(0, 0, 1, i * 7.5f, r => r.Area(-3, -206, 6, 13, Deep.Dark(.35f)));
        });
        // The darker ring is 11 wide and the brass one over it 7, which leaves a rim of 2 on
        // either side.
        p.Ring(0, 0, 184, brass.Dark(.3f), 11);
        p.Ring(0, 0, 184, brass, 7);
        p.Oval(0, 0, 168, 168, Lagoon, 12);
        // One window is written out at the top and repeated every 72 degrees. Joined into one
        // shape, the five can be filled, wound with line and shaded in one go.
        var windows = Shape.Union([.. Enumerable.Range(0, 5).Select(i => "M-30,-78 C-12,-84 12,-84 30,-78 L64,-132 C34,-152 -34,-152 -64,-132 Z".Soft(16).At(0, 0, 1, i * 72))]);
        p.Form(windows, Hex("#E9B083"), 0, q =>
        {
            // Rings from radius 152 down to 62 in steps of 9 look like wound line.
            for (int r = 152; r > 60; r -= 9)
                q.Ring(0, 0, r, Hex("#FBD9B4"), 5);
            q.Edge(windows.At(5, 7), Hex("#7A4A6A").A(.35f), 16);
        });
        // The extra 36 degrees, half of 72, put the bolts between the windows.
        for (int i = 0; i < 5; i++)
            p.Put(0, 0, 1, i * 72 + 36, q => q.Oval(0, -112, 10, 10, brass, 3, r => r.Line(Walnut, 3, -7, -112, 7, -112), 3));
        p.Oval(0, 0, 56, 56, Deep, 8);
        p.Shine(-122, -128, 4);
    }

    /// <summary>Its knob is on the right, where an angle begins.</summary>
    static void Handle(Pen p)
    {
        p.Form("M-46,-17 L168,-13 C190,-13 190,13 168,13 L-46,17 C-70,17 -70,-17 -46,-17 Z", steel, 8);
        p.Oval(-52, 0, 26, 26, steel, 7);
        p.Oval(0, 0, 34, 34, brass, 9);
        p.Paw(0, 4, 1.2f, Walnut);
        // The knob reaches 170 + 48 = 218, past the disc's rim at 206 but within the 230 units
        // that a scale of 1 / 460 leaves on each side.
        p.Oval(170, 0, 48, 48, Persimmon, 13, q => q.Ring(170, 0, 30, Persimmon.Light(.35f), 5));
        p.Shine(154, -20, 2.2f);
    }

    /// <summary>Ink on paper, from a plain ring to a golden seal.</summary>
    static void Stamp(Pen p, int grade)
    {
        var (ink, paper) = grade switch
        {
            1 => (Hex("#8C95A8"), White.A(.75f)),
            2 => (Hex("#4E9A6A"), White.A(.8f)),
            3 => (Hex("#3F7FC0"), White.A(.85f)),
            4 => (Hex("#A35BB5"), White.A(.9f)),
            _ => (Hex("#D2831E"), Hex("#FFEFB0")),
        };
        if (grade == 5)
            p.Form(Shape.SoftStar(0, 0, 104, .84f, 16), Honey, 6);
        else if (grade == 4)
            p.Flat(Shape.SoftStar(0, 0, 100, .88f, 14), ink);
        p.Flat(Shape.Oval(0, 0, 84, 84), paper);
        p.Ring(0, 0, 82, ink, grade > 1 ? 8 : 6);
        if (grade > 1)
            p.Ring(0, 0, 68, ink, 3);
        // The paw sits 8 below the middle to leave room for the stars. They are 27 degrees apart
        // and centred on the top: for grade 4 at -40.5, -13.5, 13.5 and 40.5.
        p.Put(0, 8, 3.1f, q => q.Paw(0, 0, 1, ink));
        // As many stars as the grade, in a bow over the paw.
        for (int i = 0; i < grade; i++)
            p.Put(0, 0, 1, (i - (grade - 1) / 2f) * 27, q => q.Flat(Shape.SoftStar(0, -54, 11), ink));
    }

    static void Shutter(Pen p, float w, float h)
    {
        // In units of the box and not scaled, so a higher shutter gets more slats, not bigger
        // ones.
        const float Slat = 56;
        p.Area(0, 0, w, h, Hex("#C98F62"));
        // Counted up from the bottom, so that a slat which doesn't fit whole is cut at the top.
        // With h = 200 the lower edges are at 200, 144, 88, 32 and -24.
        for (float y = h; y > -Slat; y -= Slat)
        {
            p.Area(0, y - Slat, w, 7, White.A(.2f));
            p.Area(0, y - 10, w, 10, Walnut.A(.65f));
        }
        // The sign keeps its size whatever the box: 264 * 1.9 is about 502 units wide.
        p.Put(w / 2, h * .44f, 1.9f, q =>
        {
            q.Form("-132,0 -96,-68 0,-84 96,-68 132,0 96,68 0,84 -96,68", Cream, 9);
            Icons.Draw(q.Canvas, "fish", 0, 0, 160);
        });
        p.Box(w / 2 - 90, h - 96, 180, 26, 12, Hex("#6E4A3C"), 6);
        p.Area(0, h - 18, w, 18, Hex("#6E4A3C"));
    }

    /// <summary>
    /// The ground is at y = 0 and up is negative. Drawn from back to front: posts, dark opening,
    /// jars, counter, roof.
    /// </summary>
    static void Stall(Pen p, (SKColor Wall, Action<Pen> Roof) stall)
    {
        Ink.Shadow(p.Canvas, 5, -3, 132, 14);
        p.Both(q => q.Box(98, -226, 13, 224, 5, Walnut, 4));
        p.Area(-98, -198, 196, 110, Plum.A(.24f));
        // The jars end at -142 + 44 = -98, and the counter's top, from -108 to -88, is drawn later
        // and hides their feet.
        foreach (var (x, color) in new[] { (-62f, Leaf), (-12f, Rose), (38f, Honey) })
        {
            p.Box(x - 17, -142, 42, 44, 8, Mist, 4, q => q.Area(x - 17, -122, 42, 30, color));
            p.Box(x - 20, -152, 48, 14, 5, Cream, 3);
        }
        p.Box(-118, -98, 236, 96, 10, stall.Wall, 8, q =>
        {
            for (int i = -4; i <= 4; i++)
                q.Area(i * 26 - 2, -98, 4, 96, stall.Wall.Dark(.25f).A(.5f));
        });
        p.Box(-128, -108, 256, 20, 8, stall.Wall.Light(.3f), 5);
        Icons.Draw(p.Canvas, "bait", 0, -42, 76);
        // Last, so that the roof lies over the posts, which end at -226.
        stall.Roof(p);
    }

    static void Boards(Pen p)
    {
        // Boards are 19 high but only 14 apart, so each laps over the one before. They get
        // narrower by 8, from 272 to 248, and tilt by -3 and -2 degrees in turn.
        for (int i = 0; i < 4; i++)
            p.Put(0, -212 - i * 14, 1, -3 + i % 2, q => q.Box(-138 + i * 5, 0, 272 - i * 8, 19, 6, Hex("#B7A08C").Light(i % 2 * .2f), 4));
    }

    static void Awning(Pen p, SKColor roof, SKColor stripe)
    {
        p.Form("M-140,-208 L-106,-284 L106,-284 L140,-208 Z".Soft(8), roof, 8, q =>
        {
            // Four stripes, at i = -3, -1, 1 and 3. They are 30 wide at the top and 40 at the
            // bottom, and so spread with the slope of the roof.
            for (int i = -3; i <= 3; i += 2)
                q.Flat(Shape.Poly(i * 30 - 15, -288, i * 30 + 15, -288, i * 40 + 20, -200, i * 40 - 20, -200), stripe);
        });
        p.Form(Hem.Scallop.Cloth(-142, -216, 284, 14, 14, 10).Soft(4), stripe, 5);
    }

    static void Gable(Pen p, SKColor roof, SKColor edge)
    {
        p.Form("M-148,-204 L0,-300 L148,-204 L134,-188 L-134,-188 Z".Soft(8), roof, 9, q =>
        {
            for (int y = -276; y < -190; y += 24)
                q.Area(-150, y, 300, 4, Plum.A(.22f));
        });
        p.Oval(0, -234, 20, 20, Cream, 5, q => q.Paw(0, -232, .9f, edge));
    }

    static void Spire(Pen p)
    {
        // The whole awning is reused. The pole starts at -284, its upper edge, so the two have to
        // move together.
        Awning(p, Persimmon, Butter);
        p.Line(Walnut, 5, 0, -284, 0, -316);
        p.Form("M2,-316 L44,-304 L2,-292 Z".Soft(3), Lagoon, 4);
    }

    static void Dome(Pen p)
    {
        p.Form("M-134,-200 C-130,-318 130,-318 134,-200 Z", Lagoon, 11, q => q.Both(r => r.Edge("M0,-292 C40,-284 66,-246 70,-196", Honey, 7)));
        p.Both(q => q.Form("M30,-272 L78,-306 L88,-246 Z".Soft(10), Lagoon, 6));
        p.Form(Hem.Scallop.Cloth(-142, -212, 284, 12, 14, 10).Soft(4), Honey, 5);
    }

    static void Lantern(Pen p)
    {
        // Built from the bottom up, with tiers that overlap by a few units so that no gap shows:
        // the second ends at -220, the first begins at -222.
        p.Box(-136, -222, 272, 28, 9, Hex("#35507E"), 6);
        p.Box(-70, -262, 140, 42, 8, Cream, 6, q => q.Area(-80, -248, 160, 14, Ember));
        p.Box(-26, -296, 52, 36, 8, Butter, 5);
        p.Form("M-40,-292 L0,-318 L40,-292 Z".Soft(6), Ember, 5);
    }

    static void Sail(Pen p)
    {
        p.Cord(Walnut, 9, -116, -220, 116, -220);
        p.Form("M-110,-216 C-60,-180 60,-180 110,-216 L92,-304 C30,-286 -30,-286 -92,-304 Z".Soft(8), Cream, 9, q =>
        {
            q.Paw(0, -246, 1.7f, Ember);
            q.Box(48, -286, 30, 26, 5, Blush, 2, null, 2.4f);
        });
    }
}
