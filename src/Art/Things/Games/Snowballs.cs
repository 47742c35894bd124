/*
 * Paints the pictures of a snowball game as one picture family: two balls, a cord and two scenes
 * on cards. Family turns a name into a drawing function and a width in drawing units, then puts a
 * Pen at the middle of the target and scales it so that this width fills w. The functions draw
 * around that origin from back to front, so the order of calls decides what covers what. Room
 * leaves parts of its scene to Window, Hearth and Tree, and Hill repeats Fir at several sizes.
 */
using SkiaSharp;
using static Mewbay.Art.Pal;

namespace Mewbay.Art;

/// <summary>The Christmas room, the hill before its door, and what rolls down there.</summary>
static class Snowballs
{
    const float Wide = 900,
        RoomTall = 620,
        HillTall = 733;
    static readonly SKColor night = Hex("#3E4A86"),
        snow = Hex("#EAF3FC"),
        shade = Hex("#BFD3EE"),
        red = Hex("#D9433F"),
        fir = Hex("#4F9A63");

    public static readonly Family Family = new("snowball", ["0", "1", "line", "room", "hill"], (c, name, w, h) =>
    {
        float wide = name is "0" or "1" ? 124 : name == "line" ? 570 : Wide;
        // The scale comes from w alone and h just sets the centre, so the target needs the
        // picture's own ratio: the room at w = 450 is scaled by .5 and takes up 310 in height.
        new Pen(c, 5).Put(w / 2, h / 2, w / wide, name switch
        {
            "0" => Snow,
            "1" => Ball,
            "line" => Line,
            "room" => Card(Wide, RoomTall, Room),
            _ => Card(Wide, HillTall, Hill),
        });
    });

    static Action<Pen> Card(float wide, float tall, Action<Pen> draw) => p => p.Box(3 - wide / 2, 3 - tall / 2, wide - 6, tall - 6, 26, Cream, 0, draw);

    /// <summary>One has a bobble hat, so that nobody needs to know colours.</summary>
    static void Snow(Pen p)
    {
        p.Oval(0, 8, 40, 40, snow, 9, q => q.Spots("-24,20 10,34 30,6 -6,-4", 5, 5, shade));
        p.Form("M-32,-14 C-28,-50 28,-50 32,-14 C12,-22 -12,-22 -32,-14 Z", Lagoon, 6);
        p.Box(-36, -22, 72, 15, 7, Cream, 4);
        p.Oval(0, -46, 9, 9, Cream, 3);
    }

    static void Ball(Pen p)
    {
        // The ring of 10 under the one of 4 leaves an edge of 3 on both sides. Pal has to be
        // named, as the method Line in this class hides the imported one.
        p.Ring(0, -40, 7, Pal.Line(Honey), 10);
        p.Ring(0, -40, 7, Honey, 4);
        p.Oval(0, 8, 40, 40, red, 9, q => q.Flat(Shape.Star(0, 8, 26, .45f, 5), Butter));
        p.Box(-11, -38, 22, 13, 4, Honey, 3);
        p.Shine(-20, -10, 1);
    }

    static void Line(Pen p) => p.Cord("M-280,-12 C-140,16 140,16 280,-12", Teak, 5);

    static void Room(Pen p)
    {
        for (int plank = 0; plank < 9; plank++)
            p.Flat(Shape.Round(-Wide / 2, -RoomTall / 2 + plank * 52, Wide, 50, 0), plank % 2 == 0 ? Hex("#C98F5E") : Hex("#C18655"));
        // The ninth plank ends at 156 and the floor starts at 158. Hearth reaches down to 184, so
        // it must be painted after the floor.
        p.Flat(Shape.Round(-Wide / 2, 158, Wide, 160, 0), Hex("#9C6A48"));
        p.Flat(Shape.Oval(-180, 262, 250, 44), Hex("#C7534F"));
        p.Flat(Shape.Oval(-180, 262, 212, 33), Hex("#E6A29A"));
        Window(p);
        Hearth(p);
        Tree(p);
    }

    static void Window(Pen p)
    {
        p.Box(-372, -222, 240, 200, 18, Cream, 8);
        p.Box(-357, -207, 210, 170, 10, night, 0, q =>
        {
            q.Flat(Shape.Oval(-200, -170, 20, 20), Butter);
            q.Flat(Shape.Oval(-300, 0, 150, 70), snow);
            q.Flat(Shape.Oval(-170, 6, 120, 60), shade);
        });
        p.Line(Cream, 8, -252, -206, -252, -38);
        p.Line(Cream, 8, -356, -122, -148, -122);
        p.Form("M-384,-28 L-120,-28 C-130,-8 -170,-16 -200,-4 C-240,-16 -300,2 -384,-28 Z".Soft(6), snow, 5);
    }

    static void Hearth(Pen p)
    {
        p.Box(-26, -20, 352, 204, 16, Hex("#8F7C8C"), 9, q =>
        {
            for (int row = 0; row < 5; row++)
            for (int stone = 0; stone < 7; stone++)
                q.Flat(Shape.Round(-50 + stone * 62 + row % 2 * 30, -16 + row * 42, 54, 35, 10), (row + stone) % 3 == 0 ? Hex("#A493A0") : Hex("#9A8896"));
        });
        p.Form("M44,184 L44,92 C44,30 256,30 256,92 L256,184 Z", Hex("#3B2A3A"), 6);
        // The flames share a base at 172 and are painted in this order, so the small Butter one
        // must come last to show inside the Honey one.
        foreach (var (x, size, color) in new[] { (112f, .9f, Persimmon), (188f, .9f, Persimmon), (150f, 1.25f, Honey), (150f, .7f, Butter) })
            p.Put(x, 172, size, q => q.Flat("M-34,0 C-44,-34 -12,-44 -4,-92 C14,-62 44,-36 32,0 Z", color));
        p.Line(Walnut, 20, 92, 176, 208, 168);
        p.Line(Teak, 20, 96, 166, 206, 178);
        p.Box(-46, -40, 392, 26, 8, Teak, 6);
    }

    static void Tree(Pen p) => p.Put(-398, 236, 1, q =>
    {
        q.Box(-12, -30, 24, 34, 4, Walnut, 4);
        // Tiers go from the bottom up at sizes 1, .8 and .6, so that a higher one covers the tip
        // of the one below.
        for (int tier = 0; tier < 3; tier++)
            q.Put(0, -24 - tier * 56, 1 - tier * .2f, r => r.Form("M0,-96 C20,-50 60,-16 88,0 C40,14 -40,14 -88,0 C-60,-16 -20,-50 0,-96 Z", fir, 7));
        foreach (var (x, y) in new[] { (-42f, -32f), (24f, -42f), (-8f, -84f), (30f, -98f), (-20f, -136f) })
            q.Oval(x, y, 9, 9, x > 0 ? red : Honey, 3);
        q.Form(Shape.SoftStar(0, -206, 20), Butter, 4);
    });

    /// <summary>
    /// The way is a row of flat ovals from place 12.6 near the summit to about -2 at the foot. At
    /// 12.6 the centre is about 58, -284 with a half-width of 36; at 0 it is 0, 296 with 250. Steps
    /// of .04 move it down by 1.84, so the ovals merge into one band. The half-width reaches zero
    /// near 14.7, which limits how far up the way can start.
    /// </summary>
    static void Hill(Pen p)
    {
        p.Flat(Shape.Round(-Wide / 2, -HillTall / 2, Wide, HillTall, 0), night);
        p.Spots("-400,-330 -330,-250 -210,-320 -120,-240 -40,-330 60,-270 130,-335 350,-330 400,-220 -280,-190", 4, 4, Butter);
        p.Flat(Shape.Oval(250, -250, 46, 46), Butter);
        p.Flat("M-330,120 C-190,20 -90,-344 50,-346 C190,-344 250,10 400,120 Z", Hex("#C2D3EC"));
        p.Flat(Shape.Oval(-260, 130, 420, 290), Hex("#9DB7DE"));
        p.Flat(Shape.Oval(280, 150, 420, 290), Hex("#AFC6E8"));
        foreach (var (x, y, size) in new[] { (-380f, -70f, .7f), (-300f, -112f, .5f), (372f, -66f, .66f), (300f, -104f, .5f) })
            p.Put(x, y, size, Fir);
        // The way down winds as the balls do.
        for (float place = 12.6f; place > -2; place -= .04f)
            p.Flat(Shape.Oval(157 * MathF.Sin(place * .62f) * (1 - place * .05f), 296 - place * 46, 250 - place * 17, 44 - place * 2), snow);
        p.Flat(Shape.Oval(0, 380, 520, 90), White);
    }

    static void Fir(Pen p)
    {
        p.Box(-9, -8, 18, 30, 3, Walnut, 3);
        for (int tier = 0; tier < 3; tier++)
            p.Put(0, -tier * 40, 1 - tier * .22f, q =>
            {
                q.Form("M0,-80 C16,-40 46,-12 66,0 C30,10 -30,10 -66,0 C-46,-12 -16,-40 0,-80 Z", fir.Dark(.16f), 5);
                q.Flat("M0,-80 C10,-54 24,-34 34,-24 C10,-30 -12,-20 -30,-28 C-18,-42 -8,-58 0,-80 Z", snow);
            });
    }
}
