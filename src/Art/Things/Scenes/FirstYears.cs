/*
 * Draws the numbered photographs of the album and the back of its cards. Family receives a name: a
 * number picks a method from the list, which Snapshots.Frame gets as the picture to frame, and a
 * name that is no number leads to Back. Each scene begins with Snapshots.Place and then paints
 * from back to front, so the order of calls decides what covers what. Cat, Thing and Dusk are the
 * shared brushes of the scenes, and nothing is kept from one picture to the next.
 */
using SkiaSharp;
using static Mewbay.Art.Pal;

namespace Mewbay.Art;

/// <summary>The old photographs of the birthday album, 600 x 440. What their captions tell can be seen in them.</summary>
static class FirstYears
{
    /// <summary>
    /// The position in this list is the number of the picture: FirstDay is "00" and AllOfUs is
    /// "13". Inserting or reordering entries puts other pictures under the same names, so a new
    /// scene goes to the end. The field has to stay above Family, because static fields are
    /// initialized in the order they are written and Family reads all.Length.
    /// </summary>
    static readonly Action<Pen>[] all =
    [
        FirstDay,
        FirstGuest,
        Megaphone,
        SpringCleaning,
        FirstHaircut,
        SwimmingLesson,
        NightShift,
        WinterFishing,
        WhoAteTheCake,
        Serenade,
        TreasureMap,
        Unsinkable,
        EyesClosed,
        AllOfUs,
    ];

    /// <summary>
    /// The names are made from the length of the list and grow with it: "00" to "13", then "back".
    /// </summary>
    public static readonly Family Family = new("album", [.. Enumerable.Range(0, all.Length).Select(n => n.ToString("00")), "back"], (c, name, w, h) =>
        {
            // This has to come first, since the scenes and the back count in 600 x 440 units
            // whatever w and h are.
            Art.Family.Fit(c, w, h, 600, 440);
            // "back" doesn't parse and takes this branch, while "07" gives 7 and so WinterFishing.
            // A number past the end, such as "14", draws nothing.
            if (!int.TryParse(name, out int n))
                Back(new(c));
            else if (n < all.Length)
                Snapshots.Frame(new(c), all[n]);
        });

    /// <summary>Of the cards that lie on the photographs.</summary>
    static void Back(Pen p)
    {
        p.Box(0, 0, 600, 440, 30, Lilac, 22, q =>
        {
            // The middle paw is told from the corner ones by its x alone: at exactly 300 it gets
            // size 5, elsewhere 2.6. Moving it sideways would shrink it.
            foreach (var (x, y, turn) in new[] { (110f, 110f, -18f), (490f, 104f, 14f), (300f, 224f, 0f), (116f, 340f, 12f), (484f, 338f, -12f) })
                q.Put(x, y, x == 300 ? 5 : 2.6f, turn, r => r.Paw(0, 0, 1, Cream.A(.75f)));
        });
        p.Edge(Shape.Round(44, 44, 512, 352, 30), Cream, 9);
    }

    /// <summary>
    /// Put does the placing and scaling, so the cat itself is drawn at the origin. A clip is an
    /// animation, and moment picks the one point of it that the photograph shows.
    /// </summary>
    static void Cat(Pen p, string look, string clip, float x, float y, float size = 1.2f, float moment = .35f) =>
        p.Put(x, y, size, q => Characters.Draw(q.Canvas, "business/" + look, clip, moment));

    static void Thing(Pen p, string icon, float x, float y, float size, float turn = 0) => Icons.Draw(p.Canvas, icon, x, y, size, turn);

    /// <summary>The light goes out, but for the window.</summary>
    static void Dusk(Pen p, float strength = .5f) => p.Area(0, 0, 600, 440, Night.A(strength));

    /// <summary>The house is there, and its roof is on the way.</summary>
    static void FirstDay(Pen p)
    {
        Snapshots.Place(p, "dock");
        Thing(p, "sun", 330, 92, 104);
        Thing(p, "cloud", 120, 110, 110);
        Snapshots.Piece(p, "boat/02", 470, 330, .8f);
        // The upper piece of the house, set down on the boat. At size .44 it spans y from 372 -
        // 480 * .44, about 161, to 372 - 150 * .44 = 306.
        Part(470, 372, .44f, new(-260, -480, 260, -150));
        // The ground comes after the boat and its load, so that it covers whatever reaches below
        // its edge.
        p.Flat("0,352 150,340 330,350 460,376 600,388 600,460 0,460", Linen.Dark(.06f));
        // The posts end at 228 + 60 = 288, just where the lower piece of the house begins: 402 -
        // 146 * .78 is about 288. Changing the size or place of that piece means moving the posts
        // too.
        foreach (int x in new[] { 56, 116, 212, 272 })
            p.Box(x - 7, 228, 14, 60, 3, Teak, 3);
        Part(164, 402, .78f, new(-260, -146, 260, 10));
        Cat(p, "pang", "Cheer", 340, 430, .92f);

        // Shows one slice of Resort.House. The clip is set inside Put, so part is measured in the
        // house's own units, with negative y above its foot, and not in those of the photograph.
        void Part(float x, float y, float size, SKRect part) => p.Put(x, y, size, q =>
            {
                q.Canvas.ClipRect(part);
                Resort.House(q);
            });
    }

    /// <summary>Three years of calendars hang above him.</summary>
    static void FirstGuest(Pen p)
    {
        Snapshots.Place(p, "hall");
        Thing(p, "calendar", 330, 96, 104, -5);
        Thing(p, "calendar", 430, 106, 104, 4);
        Thing(p, "calendar", 530, 94, 104, -3);
        Cat(p, "pang", "Sad", 104, 398, 1.15f);
        Snapshots.Piece(p, "mat/linen", 374, 398, .95f);
        Cat(p, "meshi", "Lie", 374, 292, 1);
    }

    static void Megaphone(Pen p)
    {
        Snapshots.Place(p, "hall");
        Snapshots.Piece(p, "window/linen", 432, 166, .9f);
        // The same star is filled and then edged, so the broken rim fits the hole. It comes after
        // the window, which it has to cover.
        var hole = Shape.Star(438, 176, 74, .45f, 9, 12);
        p.Flat(hole, Hex("#7CC4D8"));
        p.Edge(hole, White, 5);
        // One splinter shape serves for all four, and only the turn makes them look different.
        foreach (var (x, y, turn) in new[] { (350f, 350f, 10f), (404f, 380f, 70f), (462f, 356f, 30f), (520f, 388f, 120f) })
            p.Put(x, y, 1, turn, q => q.Form("M-16,10 L4,-18 L16,8 Z", Hex("#CDEBF2"), 2, null, 3));
        Cat(p, "luna", "Call", 176, 404, 1.45f);
    }

    /// <summary>The whole floor shines, but for his place.</summary>
    static void SpringCleaning(Pen p)
    {
        Snapshots.Place(p, "rest");
        // The patch that was left unswept. All four pieces of litter lie within this oval, and the
        // sparkles outside it, which is what tells the joke; keep that when moving anything.
        p.Flat(Shape.Oval(396, 390, 200, 44), Walnut.A(.4f));
        Thing(p, "leaf", 222, 398, 50, 20);
        Thing(p, "peel", 262, 420, 50);
        Thing(p, "wrapper", 524, 414, 50, 30);
        Thing(p, "can", 566, 386, 50, 70);
        Snapshots.Piece(p, "cushion/linen", 396, 394, .95f);
        Cat(p, "harold", "Rest", 396, 336, 1);
        Cat(p, "mei", "Sweep", 120, 402, 1.25f);
        Thing(p, "sparkles", 44, 130, 60);
        Thing(p, "sparkles", 236, 250, 50);
    }

    static void FirstHaircut(Pen p)
    {
        Snapshots.Place(p, "salon");
        Snapshots.Piece(p, "mirror/linen", 500, 300, .8f);
        Snapshots.Piece(p, "chair/linen", 330, 400, 1.05f);
        Cat(p, "pang", "SitForCut", 330, 332, 1.2f);
        Cat(p, "aily", "Cut", 160, 404, 1.25f);
        // The x of a tuft is also its turn, so each lies at another angle without a third number:
        // the one at 410 is turned like 50 degrees.
        foreach (var (x, y) in new[] { (246f, 404f), (276f, 418f), (410f, 414f), (440f, 400f), (380f, 424f) })
            p.Put(x, y, 1, x, q => q.Form("-18,4 -8,-12 6,-10 18,2 6,10", Hex("#E8893F"), 2, null, 3));
    }

    /// <summary>One knows all about water, and the other one about what comes after.</summary>
    static void SwimmingLesson(Pen p)
    {
        Snapshots.Place(p, "pool");
        Thing(p, "sun", 90, 80, 110);
        Cat(p, "wei", "Swim", 150, 396, 1.35f);
        Cat(p, "mei", "Swim", 356, 402, 1.25f);
        p.Box(484, 316, 150, 160, 12, Oat, 8);
        // The towels pile upwards from y 290 in steps of 27. Being 29 high they overlap by 2, so
        // no gap shows, and odd ones are shifted 6 to the left. The stripe at 304 - n * 27 stays
        // 14 below the top of its towel.
        foreach (var (n, color) in new[] { Rose, Butter, Lagoon, Lilac, Sky }.Index())
            p.Box(496 - n % 2 * 6, 290 - n * 27, 90, 29, 12, color, 5, q => q.Line(White.A(.7f), 4, 480, 304 - n * 27, 600, 304 - n * 27));
    }

    static void NightShift(Pen p)
    {
        Snapshots.Place(p, "rest");
        Snapshots.Piece(p, "window/linen-night", 300, 150, .8f);
        // Only what is already painted gets darker. Cushions, cats, bell and sleep signs follow
        // after this and keep their full colors.
        Dusk(p, .38f);
        Snapshots.Piece(p, "cushion/linen", 166, 398, .84f);
        Cat(p, "luna", "Rest", 166, 346, 1);
        Snapshots.Piece(p, "cushion/tide", 434, 398, .84f);
        Cat(p, "vin", "Rest", 434, 346, 1);
        Thing(p, "bell", 300, 392, 66);
        Thing(p, "sleep", 84, 220, 70, -8);
        Thing(p, "sleep", 532, 216, 70, 8);
    }

    /// <summary>Cut through the ice: below, somebody sits at home.</summary>
    static void WinterFishing(Pen p)
    {
        Snapshots.Place(p, "snow");
        p.Area(0, 262, 600, 190, Hex("#3E86A8"));
        // Two sheets of ice over the water, with a gap between x 326 and 392 at the top. The
        // fishing line hangs at about 356 and has to stay within that gap.
        p.Form("M-20,242 L326,240 L318,288 C210,296 100,282 -20,290 Z".Soft(10), White, 5);
        p.Form("M392,240 L620,242 L620,288 C520,282 460,296 400,288 Z".Soft(10), White, 5);
        p.Cord(Teak, 6, 250, 196, 300, 150, 356, 132);
        // Begins at 356,132, where the rod ends, and runs on below the ice to 330.
        p.Line(Plum.A(.7f), 2.6f, 356, 132, 357, 240, 356, 330);
        Cat(p, "harold", "Fish", 204, 262, 1.1f);
        Thing(p, "home", 478, 366, 124);
        Thing(p, "fish", 478, 382, 50, -6);
        foreach (var (x, y, r) in new[] { (430f, 318f, 5f), (420f, 300f, 7f) })
            p.Ring(x, y, r, White.A(.8f), 3);
    }

    /// <summary>Only the candle is left, and somebody has cream on his whiskers.</summary>
    static void WhoAteTheCake(Pen p)
    {
        Snapshots.Place(p, "hall");
        Cat(p, "meshi", "Sad", 110, 398, 1.2f);
        foreach (int x in new[] { 224, 340 })
            p.Box(x, 340, 14, 68, 4, Teak, 4);
        p.Box(204, 326, 170, 22, 9, Teak.Light(.2f), 6);
        p.Oval(289, 322, 66, 13, White, 4);
        // The candle is drawn upright around its own middle and tipped over by the turn of 68, so
        // flame end and wax stay together.
        p.Put(300, 312, 1, 68, q =>
        {
            q.Box(-7, -22, 14, 44, 5, Rose, 4);
            q.Line(Plum, 3, 0, -22, 2, -32);
        });
        p.Spots("246,318 262,324 336,322 240,412 330,420 374,412 396,402", 6, 4.4f, Hex("#E9B36B"));
        Cat(p, "pang", "Idle", 476, 398, 1.35f);
        // The cream has to follow the cat, or his face would cover it. The dots mirror each other
        // around x 476, the x of the cat: 430 and 522 are both 46 away. Move them together with
        // him.
        foreach (var (x, y, r) in new[] { (430f, 252f, 10f), (522f, 252f, 10f), (446f, 264f, 7f), (506f, 264f, 7f), (476f, 272f, 6f) })
            p.Oval(x, y, r, r * .8f, Cream, 2, null, 2.4f);
    }

    /// <summary>The neighbors have brought their pillows.</summary>
    static void Serenade(Pen p)
    {
        Snapshots.Place(p, "night");
        p.Box(-10, 366, 620, 90, 4, Walnut, 6, q =>
        {
            // The seams of the boards lean 10 to the left on their way down.
            for (int x = 50; x < 600; x += 74)
                q.Line(Plum.A(.4f), 4, x, 366, x - 10, 440);
        });
        Cat(p, "vin", "Sing", 170, 402, 1.4f);
        Thing(p, "music", 300, 120, 84, 10);
        Thing(p, "music", 50, 130, 60, -12);
        Cat(p, "wei", "Angry", 392, 398, 1.1f);
        Cat(p, "harold", "Angry", 526, 398, 1.1f);
        // The pillows take the x of the two listeners, 392 and 526, and are drawn after them so
        // that they are held in front.
        foreach (var (x, color) in new[] { (392f, Rose), (526f, Sky) })
            p.Put(x, 350, 1, -6, q => q.Form("-46,-22 0,-16 46,-24 42,0 48,24 0,17 -47,24 -42,0", color, 6));
    }

    static void TreasureMap(Pen p)
    {
        Snapshots.Place(p, "rest");
        // A dashed trail from the map towards the cushion: dashes start every 26 from x 214, and
        // every other one lies 5 lower. It is painted before the cushion and the map, which may
        // cover its ends.
        for (int step = 0; step < 4; step++)
            p.Line(Ember, 6, 214 + step * 26, 408 + step % 2 * 5, 228 + step * 26, 410 + step % 2 * 5);
        Snapshots.Piece(p, "cushion/linen", 400, 388, .95f);
        Thing(p, "bone", 540, 386, 92, 30);
        Cat(p, "meshi", "Rest", 400, 330, 1);
        Cat(p, "mei", "Watch", 104, 398, 1.25f);
        Thing(p, "map", 176, 384, 92, -8);
    }

    /// <summary>Its bow still looks out of the water.</summary>
    static void Unsinkable(Pen p)
    {
        Snapshots.Place(p, "dock");
        // The boat is drawn at 0,0 inside Put, so it tilts around its own origin instead of
        // swinging around the corner of the picture.
        p.Put(420, 330, 1.05f, -24, q => Snapshots.Piece(q, "boat/04", 0, 0, 1));
        // Painted over the boat to sink it: what lies below about y 340 disappears. The swimmers
        // come later and stay on top.
        p.Flat("0,344 150,336 300,346 450,338 600,346 600,460 0,460", Hex("#4C9AB4"));
        foreach (int x in new[] { 330, 420, 510 })
            p.Line(White.A(.7f), 5, x - 34, 352, x, 344, x + 34, 352);
        Cat(p, "harold", "Swim", 110, 410, 1.15f);
        Cat(p, "aily", "Swim", 260, 416, 1.1f);
    }

    static void EyesClosed(Pen p)
    {
        Snapshots.Place(p, "rest");
        Snapshots.Piece(p, "window/linen-night", 300, 130, .8f);
        // As in NightShift, the window gets darker with the room, and the cat drawn afterwards
        // doesn't.
        Dusk(p, .3f);
        Snapshots.Piece(p, "cushion/linen", 300, 404, 1.3f);
        Cat(p, "pang", "Rest", 300, 322, 1.5f);
    }

    /// <summary>In their party costumes.</summary>
    static void AllOfUs(Pen p)
    {
        Snapshots.Place(p, "hall");
        p.Put(0, 0, 1, q => Sprites.Draw(q.Canvas, "prop/garland-party", 600, 84));
        // The back row goes first and is smaller, so the front row can overlap it. The moments
        // rise by .2 from cat to cat, and the front row starts at .1, so no two of the eight cheer
        // in the same pose at once.
        foreach (var (n, who) in new[] { "wei", "aily", "vin", "harold" }.Index())
            Cat(p, who + "/anniversary", "Cheer", 84 + n * 144, 292, .92f, n * .2f);
        foreach (var (n, who) in new[] { "mei", "pang", "luna", "meshi" }.Index())
            Cat(p, who + "/anniversary", "Cheer", 78 + n * 148, 416, 1, .1f + n * .2f);
        Thing(p, "cake", 300, 398, 92);
    }
}
