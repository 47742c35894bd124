/*
 * Draws the travel posters of other resorts, one method for each picture. Friends ties two sets of
 * colors to each of these methods and hands the poster to Print. The pictures are built from back
 * to front, often with something painted late to hide what should be behind it: a boat over a
 * cat's legs, a blanket over a neck. Head, Bread and Box are the shared parts. Scattered waves,
 * stars, snow and rain come from multiplying and taking remainders, so they look random but never
 * change.
 */
using SkiaSharp;
using static Mewbay.Art.Pal;

namespace Mewbay.Art;

// The resorts of friends. Their names and what they promise stand on the paper in the player's language.
static partial class Posters
{
    const float Picture = 626;

    static readonly SKColor board = Hex("#D9A36B"),
        crust = Hex("#E2A052");

    public static readonly Family Friends = Furniture.Numbered<Poster>(
        "friend",
        [
            new("8FDDE6 D9F5EC", "F4FFF6", Speck),
            new("8EA9D8 E7EDF7", "FFFFFF", Mitten),
            new("2F2C5E 6A5A9C", "FFE7A0", Lighthouse),
            new("8A4A3C D9824A", "FFC46B", Loaf),
            new("6F8CA8 B9CBD3", "D6E4E8", Puddle),
            new("7FC6E8 E9F6E2", "FFFFFF", Gusty),
            new("F6C7A8 F2E2B8", "FFF4D6", Cardboard),
        ],
        (p, poster) => Print(p, poster, Picture)
    );

    /// <summary>
    /// A sprite starts at its upper left corner. Moving back by half the size makes x,y its middle,
    /// and the head also turns around that point. For size 112 the shift is 56.
    /// </summary>
    static void Head(Pen p, string look, float x, float y, float size, float turn = 0) =>
        p.Put(x, y, 1, turn, q =>
        {
            q.Canvas.Translate(-size / 2, -size / 2);
            Sprites.Draw(q.Canvas, "head/" + look, size, size);
        });

    /// <summary>An island with one bed, and those who wait for it.</summary>
    static void Speck(Pen p)
    {
        using (var water = Ink.Grad(0, 400, 0, 680, Hex("#6FD0D6"), Hex("#2F93B4")))
            p.Canvas.DrawRect(0, 404, 600, 300, water);
        // The product is taken first and then its remainder, so i = 5 gives 485 % 480 = 5 and x
        // 65. The steps of 97 spread the waves without a visible pattern, while y simply goes down
        // by 17.
        for (int i = 0; i < 14; i++)
            p.Line(White.A(.45f), 4, 60 + i * 97 % 480, 424 + i * 17, 80 + i * 97 % 480, 429 + i * 17, 100 + i * 97 % 480, 424 + i * 17);
        p.Flat(Shape.Oval(300, 462, 214, 34), White.A(.7f));
        p.Form("M110,456 C150,392 226,376 300,376 C382,376 452,396 490,456 C420,484 180,484 110,456 Z", Hex("#F8DDA4"), 9);
        Resort.Palm(p, 424, 404, 1.34f, 6);
        p.Form("M164,424 L392,424 L406,450 L150,450 Z", Persimmon, 5, q =>
        {
            foreach (int x in new[] { 170, 220, 270, 320, 370 })
                q.Area(x, 420, 22, 40, Cream);
        });
        Cat(p, "guest/10", "Lie", 280, 444, .9f);
        // Each guest floats in a boat of its own. Cat, hull and the line of water are drawn in
        // that order at one size, so the hull hides the legs and the water hides the keel.
        foreach (var (look, x, y, color) in new[] { ("guest/01", 118f, 552f, Lagoon), ("guest/38", 292f, 578f, Berry), ("guest/28", 468f, 596f, Honey) })
            p.Put(x, y, .74f, q =>
            {
                Cat(q, look, "Idle", 0, 44, .98f);
                q.Form("M-86,0 C-50,12 50,12 90,-6 C84,40 58,62 0,62 C-52,62 -78,40 -86,0 Z", color, 7, r => r.Area(-100, 14, 200, 9, Cream));
                q.Line(White.A(.85f), 5, -96, 58, -40, 68, 40, 68, 100, 56);
            });
    }

    /// <summary>A hot spring at the foot of a mountain that somebody has lost.</summary>
    static void Mitten(Pen p)
    {
        p.Form("M-20,470 C60,330 120,300 190,420 L190,700 L-20,700 Z", Hex("#C3D2EA"), 8);
        p.Form(
            "M214,480 L208,300 C206,214 262,176 320,180 C384,184 424,226 422,300 C436,262 472,246 500,262 C532,282 520,330 484,376 C460,406 444,430 440,480 Z",
            Hex("#7FA6D6"),
            12,
            q =>
            {
                // The knitting: a stitch is 28 wide and ends where the next begins, 228 + i * 28,
                // so every row becomes one zigzag. The snow on the tips follows and lies over it.
                for (int row = 0; row < 9; row++)
                for (int i = 0; i < 12; i++)
                    q.Line(Hex("#6289BE"), 4, 200 + i * 28, 200 + row * 32, 214 + i * 28, 214 + row * 32, 228 + i * 28, 200 + row * 32);
                q.Form("M190,262 C230,250 246,290 274,270 C300,252 322,290 352,266 C384,246 400,282 440,262 L540,300 L540,150 L190,150 Z", White, 5);
            }
        );
        // The cuff covers the lower end of the mitten, which stops at y 480, within the cuff's 452
        // to 504.
        p.Box(196, 452, 262, 52, 20, Cream, 7, q =>
        {
            for (int x = 214; x < 460; x += 22)
                q.Line(Oat, 4, x, 456, x, 500);
        });
        p.Form("M-20,520 C90,470 180,498 300,496 C420,494 520,474 640,520 L640,720 L-20,720 Z", White, 6);
        p.Oval(300, 592, 236, 68, Hex("#8C93B0"), 8);
        using (var water = Ink.Grad(0, 530, 0, 660, Hex("#BFF0EA"), Hex("#55B5BE")))
            p.Canvas.DrawOval(300, 592, 214, 54, water);
        // The middle guest sits lowest and comes last, so he is in front of the other two.
        foreach (var (look, x, y, size) in new[] { ("guest/46", 186f, 612f, 1.06f), ("guest/16", 412f, 614f, 1.08f), ("guest/00", 300f, 634f, 1.2f) })
        {
            Cat(p, look, "Swim", x, y, size);
            // The cap is placed with the same x, y and size as the cat, so it stays on the head
            // when those numbers change.
            p.Put(x, y, size, q => q.Form("-26,-122 -20,-140 0,-150 20,-140 26,-122 12,-115 -12,-115", White, 4));
        }
        foreach (var (x, y) in new[] { (110f, 470f), (500f, 480f) })
            Icons.Draw(p.Canvas, "steam", x, y, 96);
        // Flakes fall over everything, so they come last. 137 and 512 share no divisor, so no two
        // of the 46 have the same x; the radius goes from 3 to 6.
        for (int i = 0; i < 46; i++)
            p.Dot(44 + i * 137 % 512, 60 + i * 71 % 560, 3 + i % 4, White.A(.9f));
    }

    /// <summary>A room with a view, and with the lamp.</summary>
    static void Lighthouse(Pen p)
    {
        for (int i = 0; i < 30; i++)
            p.Dot(50 + i * 173 % 500, 50 + i * 59 % 380, 1.5f + i % 3, Cream.A(.8f));
        // side mirrors the beam: both start at 300,330 and end at x -120 or 720, beyond the paper.
        // They come before the tower, whose bright room covers the point where they meet.
        foreach (int side in new[] { -1, 1 })
            using (var beam = Ink.Glow(300, 330, 420, Hex("#FFF3B8").A(.95f), Hex("#FFE08A").A(.1f)))
                p.Canvas.DrawPath(Shape.Poly(300, 330, 300 + side * 420, 190, 300 + side * 420, 470), beam);
        p.Form("M-20,640 C120,596 480,596 640,640 L640,720 L-20,720 Z", Hex("#3A4A7C"), 6);
        p.Form("M196,460 L404,460 L436,700 L164,700 Z", Cream, 12, q =>
        {
            q.Flat("M180,520 L420,520 L428,590 L170,590 Z", Ember);
            q.Flat("M160,660 L440,660 L440,700 L160,700 Z", Ember);
        });
        p.Box(182, 226, 236, 216, 16, Hex("#FFE99C"), 0, q =>
        {
            using var light = Ink.Glow(300, 300, 170, White, Hex("#FFE58A"));
            q.Canvas.DrawRect(170, 210, 260, 240, light);
            // The bars of the window stand 59 to each side of the middle.
            foreach (int x in new[] { 241, 359 })
                q.Line(Hex("#E8BE62"), 5, x, 220, x, 450);
        });
        p.Form("M168,230 C200,176 250,150 300,146 C350,150 400,176 432,230 Z", Ember, 9);
        p.Dot(300, 138, 12, Honey);
        // the bed
        p.Box(196, 330, 22, 104, 9, Teak, 5);
        p.Form("206,372 216,346 262,342 284,362 276,392 226,398", White, 5);
        Head(p, "guest/10", 252, 350, 122, -10);
        p.Form("M214,392 C260,376 350,372 396,396 L396,440 L212,440 Z", Lagoon, 7, q =>
        {
            for (int i = 0; i < 5; i++)
                q.Paw(238 + i * 38, 414 + i % 2 * 8, .7f, Mist);
        });
        p.Box(156, 436, 288, 30, 10, Hex("#8D4A55"), 6);
        // The posts reach from the rail at 400 down to the floor of the balcony, which starts at
        // 436.
        foreach (int x in new[] { 170, 235, 300, 365, 430 })
            p.Line(Hex("#5B3046"), 5, x, 400, x, 438);
        p.Line(Hex("#5B3046"), 6, 160, 400, 440, 400);
        // the neighbours below are awake too
        p.Oval(300, 556, 44, 44, Hex("#FFD978"), 5);
        Head(p, "guest/04/tired", 300, 566, 78);
    }

    /// <summary>The oven, and who has been rising in it since the morning.</summary>
    static void Loaf(Pen p)
    {
        p.Form("M70,700 L70,400 C70,240 530,240 530,400 L530,700 Z", Hex("#B8674A"), 10, q =>
        {
            // Bricks repeat every 74, and odd rows are moved by half of that, 37, so the joints
            // don't line up. A brick of 70 x 34 leaves 4 for the mortar on both sides.
            for (int row = 0; row < 12; row++)
            for (int i = 0; i < 8; i++)
                q.Edge(Shape.Round(40 + i * 74 + row % 2 * 37, 250 + row * 38, 70, 34, 6), Hex("#96503C"), 4);
        });
        p.Form("M122,620 L122,420 C122,296 478,296 478,420 L478,620 Z", Hex("#4A2430"), 8, q =>
        {
            using var fire = Ink.Glow(300, 600, 260, Hex("#FFE08A"), Hex("#F27B4F"), Hex("#7A2F38").A(.2f));
            q.Canvas.DrawCircle(300, 600, 260, fire);
        });
        // The upper shelf comes first and its loaf is smaller, so it seems farther back.
        Bread(p, 300, 470, .84f, "guest/07/sleep", Hex("#4A4356"));
        p.Area(130, 474, 340, 10, Hex("#8A7C86"));
        // The underside of a loaf is 4 below its y: 586 + 4 = 590, the top of the board drawn
        // below.
        Bread(p, 206, 586, 1, "guest/00/sleep", Hex("#F0A04E"));
        Bread(p, 414, 586, 1, "guest/02/happy", Hex("#FBEBD3"));
        p.Box(30, 590, 540, 34, 10, Hex("#9A8C96"), 7);
        foreach (var (x, y) in new[] { (120f, 250f), (470f, 236f) })
            Icons.Draw(p.Canvas, "steam", x, y, 90);
    }

    /// <summary>It lies as cats do: no paws, no worries.</summary>
    static void Bread(Pen p, float x, float y, float size, string look, SKColor fur) => p.Put(x, y, size, q =>
        {
            q.Form("M-92,4 C-110,-54 -72,-92 0,-92 C72,-92 108,-54 92,4 C60,14 -60,14 -92,4 Z", fur, 11, r =>
            {
                // The cuts of the crust lie from the middle to the right, since the head covers
                // the left side. Their color is halfway between fur and crust, then darkened, so
                // it suits every fur.
                foreach (int i in new[] { 4, 40, 74 })
                    r.Edge(Shape.Curve(i - 10, -96, i + 8, -70, i + 4, -46), Pal.Mix(fur, crust, .5f).Dark(.25f), 9);
            });
            Head(q, look, -48, -48, 112);
        });

    /// <summary>Whoever wants to swim here steps out of the door.</summary>
    static void Puddle(Pen p)
    {
        // The houses stand at y 480, but the water that follows starts at 452 and so floods their
        // lowest 28.
        foreach (var (x, w, h, roof) in new[] { (110f, 170f, 200f, Berry), (300f, 150f, 250f, Deep), (490f, 180f, 180f, Persimmon) })
            p.Put(x, 480, 1, q => Resort.Hall(q, w, h * .72f, roof));
        using (var water = Ink.Grad(0, 450, 0, 680, Hex("#A9D3DC"), Hex("#4C86A2")))
            p.Canvas.DrawRect(0, 452, 600, 240, water);
        foreach (var (x, y, r) in new[] { (90f, 520f, 30f), (520f, 500f, 24f), (180f, 640f, 34f), (470f, 640f, 40f), (320f, 490f, 20f) })
            p.Edge(Shape.Oval(x, y, r, r * .32f), White.A(.7f), 4);
        // An umbrella upside down as a boat. Handle and cat come first, then the bowl that hides
        // the cat's lower half; all of it tilts together by -5.
        p.Put(232, 590, 1.2f, -5, q =>
        {
            q.Cord(Teak, 8, 44, 30, 56, -60, 60, -132);
            Cat(q, "guest/31", "Sit", -6, 6, .98f);
            q.Form("M-116,-22 C-70,-4 70,-4 116,-22 C104,36 54,58 0,58 C-54,58 -104,36 -116,-22 Z", Honey, 9, r =>
            {
                // The ribs start apart at the rim and all meet at 0,60, close to the bottom of the
                // bowl.
                foreach (int x in new[] { -58, 0, 58 })
                    r.Line(Hex("#D98F2E"), 5, x * 1.1f, -20, x * .8f, 26, 0, 60);
            });
        });
        Cat(p, "guest/22", "Swim", 446, 606, 1.14f);
        for (int i = 0; i < 60; i++)
        {
            // Steps of 113 and 67 within 560 and 590 scatter the drops. Each is drawn from its own
            // x and y and leans 9 to the left over a fall of 24.
            float x = 30 + i * 113 % 560,
                y = 40 + i * 67 % 590;
            p.Line(White.A(.55f), 3.4f, x, y, x - 5, y + 12, x - 9, y + 24);
        }
    }

    /// <summary>Guests hold on to the pole, and are dry in no time.</summary>
    static void Gusty(Pen p)
    {
        foreach (var (x, y, w) in new[] { (120f, 210f, 90f), (470f, 260f, 110f) })
            p.Flat(Shape.Union(Shape.Oval(x, y, w, 22), Shape.Oval(x + 20, y - 18, w * .5f, 26)), White.A(.85f));
        p.Form("M-20,560 C120,470 300,470 420,540 C500,580 580,560 640,540 L640,720 L-20,720 Z", Leaf, 10);
        p.Form("M-20,640 C140,580 300,620 640,610 L640,720 L-20,720 Z", Moss.Light(.2f), 8);
        // The same remainder is taken off all three points, so a blade of grass moves up by 0 to
        // 39 but keeps its shape. With i = 2 it is 58 % 40 = 18.
        for (int i = 0; i < 16; i++)
            p.Line(Moss, 5, 40 + i * 34, 616 - i * 29 % 40, 50 + i * 34, 600 - i * 29 % 40, 66 + i * 34, 596 - i * 29 % 40);
        // The cat's feet are 168 below the point it turns around, so a turn of about -80 swings
        // them out to the right, and the paws stay near the pole.
        foreach (var (look, y, turn, size) in new[] { ("guest/57", 236f, -80f, .96f), ("guest/04", 362f, -86f, .96f), ("guest/05", 484f, -78f, .94f) })
            p.Put(178, y, size, turn, q =>
            {
                // Up here nobody casts a shadow.
                q.Canvas.ClipRect(new(-200, -300, 200, 167));
                Cat(q, look, "Cheer", 0, 168, 1);
            });
        // The pole follows the guests, so it passes in front of the paws that hold it.
        p.Cord(Teak, 15, 146, 590, 148, 400, 146, 190);
        p.Dot(146, 184, 15, Honey);
        // The string ends inside the kite, which is drawn over it.
        p.Line(Cream, 4, 408, 560, 430, 420, 486, 214);
        p.Form("M486,138 L536,196 L486,288 L440,196 Z", Rose, 6, q =>
        {
            q.Flat("M486,138 L536,196 L486,196 Z", Butter);
            q.Flat("M486,288 L440,196 L486,196 Z", Lagoon);
        });
        Cat(p, "guest/18", "Wave", 440, 648, .96f);
        foreach (var (x, y) in new[] { (70f, 330f), (380f, 336f), (60f, 450f), (390f, 480f) })
            p.Line(White.A(.9f), 6, x, y, x + 60, y - 8, x + 120, y + 4, x + 132, y - 16, x + 112, y - 20);
    }

    /// <summary>The best address in town: five floors, no stairs.</summary>
    static void Cardboard(Pen p)
    {
        p.Area(0, 600, 600, 120, Hex("#D9B98C"));
        // The boxes go from top to bottom. A head rises above its own box and into the one over
        // it: the box at foot 420 has its head from y 222 to 334, while the upper box ends at 300.
        // The lower one therefore has to come later.
        Box(p, 300, 300, 150, 104, "guest/38");
        Box(p, 208, 420, 170, 112, "guest/07");
        Box(p, 392, 420, 176, 112, "guest/36");
        Box(p, 140, 556, 184, 128, "guest/33");
        Box(p, 460, 556, 184, 128, "guest/42");
        p.Cord(Teak, 7, 368, 214, 368, 130);
        p.Form("M370,132 C392,122 410,146 438,132 L438,172 C410,186 392,162 370,172 Z", Ember, 5, q => q.Paw(402, 152, .7f, Cream));
        // He has booked the smallest one.
        Cat(p, "guest/12", "Sit", 300, 640, 1.42f);
        // Painted over the sitting cat, so only what doesn't fit into the box can be seen.
        p.Box(236, 590, 128, 62, 5, board, 8, Tape);
        foreach (int side in new[] { -1, 1 })
            p.Form(Shape.Poly(300 + side * 64, 592, 300 + side * 104, 608, 300 + side * 100, 628, 300 + side * 64, 616), board.Light(.3f), 4);

        void Tape(Pen q) => q.Area(290, 580, 20, 90, Hex("#F3DDB0"));
    }

    /// <summary>
    /// x is the middle of the box and foot its lower edge; everything else is measured from these
    /// two, so a box of any size keeps its parts together.
    /// </summary>
    static void Box(Pen p, float x, float foot, float w, float h, string look)
    {
        p.Area(x - w / 2 + 6, foot - h - 14, w - 12, 24, Hex("#8A5A3C"));
        // The head is 112 high and its middle is 30 above the rim, so it reaches 26 below the rim.
        // The front, drawn next, hides that part and makes the cat look out from inside.
        Head(p, look, x, foot - h - 30, 112);
        p.Box(x - w / 2, foot - h, w, h, 5, board, 8, q =>
        {
            q.Area(x - 12, foot - h, 24, h, Hex("#EBCB95"));
            Icons.Draw(q.Canvas, "paw", x + w * .3f, foot - 30, 34, -12);
        });
        // The flaps are one shape mirrored by side, and they reach 24 beyond the box. They come
        // last, over the edge of the front.
        foreach (int side in new[] { -1, 1 })
            p.Form(Shape.Poly(x + side * w / 2, foot - h, x + side * (w / 2 + 24), foot - h + 20, x + side * (w / 2 + 20), foot - h + 44, x + side * w / 2, foot - h + 30), board.Light(.3f), 4);
    }
}
