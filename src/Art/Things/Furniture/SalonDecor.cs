/*
 * Holds the drawing tables of the salon's furniture and the methods that paint each piece. A table
 * pairs a theme with a method or with measurements, and its last argument passes them on, so one
 * shape serves several themes and takes its colours and emblem from the theme. Standing pieces
 * have the floor at y = 0 and grow towards negative y, while the lamps hang from the top towards
 * positive y. Within a method later calls cover earlier ones, and many joints are hidden that way.
 */
using SkiaSharp;

namespace Mewbay.Art;

/// <summary>What else stands and hangs in the hair salon: decor, lamps, the perm machine and a toy train.</summary>
static class SalonDecor
{
    /// <summary>
    /// Shape is the method that draws the piece; it gets the theme of the same entry, so any method
    /// here that takes a pen and a theme fits.
    /// </summary>
    sealed record Piece(Theme Theme, Action<Pen, Theme> Shape);

    public static readonly Family Decor = Furniture.Family<Piece>(
        "hairprop",
        [
            new(Theme.Grove, Trolley),
            new(Theme.Linen, Vase),
            new(Theme.Tide, BarberPole),
            new(Theme.Picnic, Gumballs),
            new(Theme.Lemon, Vase),
            new(Theme.Blossom, Trolley),
            new(Theme.Honey, Gumballs),
            new(Theme.Mushroom, Mannequin),
            new(Theme.Summer, Jukebox),
            new(Theme.Jungle, Vase),
            new(Theme.Halloween, Gumballs),
            new(Theme.Christmas, Mannequin),
            new(Theme.Starlight, Jukebox),
            new(Theme.DeepSea, BarberPole),
            new(Theme.Wonderland, Mannequin),
            new(Theme.Cake, Trolley),
            new(Theme.Royal, Mannequin),
            new(Theme.Coconut, Trolley),
            new(Theme.Rainbow, Jukebox),
            new(Theme.Snow, Gumballs),
            new(Theme.Bunny, Jukebox),
        ],
        piece => piece.Theme,
        (p, piece) => piece.Shape(p, piece.Theme)
    );

    /// <summary>
    /// The numbers are half widths of the shade. They are handed to Pendant in this order, from top
    /// to bottom.
    /// </summary>
    public static readonly Family Lamps = Furniture.Family<(Theme Theme, float Top, float Middle, float Bottom)>(
        "hairlamp",
        [
            (Theme.Grove, 20, 54, 66),
            (Theme.Lemon, 46, 68, 46),
            (Theme.Tide, 18, 60, 74),
            (Theme.Mushroom, 56, 76, 60),
            (Theme.Halloween, 42, 66, 48),
            (Theme.Christmas, 14, 42, 76),
            (Theme.Starlight, 34, 72, 30),
            (Theme.Royal, 24, 46, 82),
            (Theme.Flamingo, 60, 50, 76),
            (Theme.Snow, 30, 80, 52),
            (Theme.Bunny, 50, 74, 58),
        ],
        lamp => lamp.Theme,
        (p, lamp) => Pendant(p, lamp.Theme, lamp.Top, lamp.Middle, lamp.Bottom)
    );

    public static readonly Family Perms = Furniture.Family<Theme>(
        "perm",
        [Theme.Grove, Theme.Tide, Theme.Picnic, Theme.Starlight, Theme.Honey, Theme.Coconut, Theme.Snow],
        theme => theme,
        Perm
    );

    /// <summary>
    /// Both train families read this table, so it must stay above them: static fields are set in
    /// the order they are written, and a family placed higher would be given null. The keys do not
    /// follow the method names: "express" is pulled by Steamer and "sleeper" by Express.
    /// </summary>
    static readonly Dictionary<string, (Theme Theme, Action<Pen, Theme> Engine)> trains = new()
    {
        ["express"] = (Theme.Tide, Steamer),
        ["sleeper"] = (Theme.Starlight, Express),
    };

    public static readonly Family Trains = Furniture.Family("train", trains, (p, train) => Train(p, train.Theme, train.Engine, loaded: true));

    /// <summary>The same trains before they have brought anything.</summary>
    public static readonly Family EmptyTrains = Furniture.Family(
        "emptytrain",
        trains,
        (p, train) => Train(p, train.Theme, train.Engine, loaded: false)
    );

    static void Trolley(Pen p, Theme t)
    {
        Ink.Shadow(p.Canvas, 4, -3, 82, 12);
        p.Both(q =>
        {
            q.Oval(56, -10, 11, 11, t.Dark, 3);
            q.Box(60, -170, 10, 156, 5, t.Frame, 3);
        });
        // The lowest shelf holds three towels and the two above it four bottles each. The board is
        // painted after its goods, so its outline runs over their feet.
        foreach (int y in new[] { -40, -102, -166 })
        {
            if (y < -40)
                for (int i = 0; i < 4; i++)
                {
                    // The remainder gives uneven but fixed heights: 22, 35, 33 and 31.
                    float x = -46 + i * 30,
                        h = 22 + i * 13 % 15;
                    p.Box(x - 9, y - h, 18, h, 6, i % 2 == 0 ? t.Cloth : t.Glow, 3, null, 2.8f);
                    p.Box(x - 5, y - h - 9, 10, 11, 3, t.Dark.Light(.3f), 1, null, 2.8f);
                }
            else
                for (int i = 0; i < 3; i++)
                    Pictures.Towel(p, -38 + i * 38, y - 18, i % 2 == 0 ? t.Soft : t.Cloth.Light(.3f));
            p.Box(-74, y, 148, 15, 7, t.Soft, 4);
        }
        Emblems.Draw(p, t.Emblem, 0, -16, .7f);
    }

    static void Vase(Pen p, Theme t)
    {
        Ink.Shadow(p.Canvas, 4, -3, 56, 11);
        // The outer stems come first and the largest one, upright in the middle, last, so it
        // stands in front. All of them turn around (0, -96), which is 20 below the rim at -116;
        // the vase drawn afterwards hides where they meet.
        foreach (var (turn, size) in new[] { (-44f, .95f), (44f, .95f), (-20f, 1.15f), (21f, 1.12f), (0f, 1.3f) })
            p.Put(0, -96, size, turn, q =>
            {
                q.Cord(Pal.Moss, 3, 0, 0, 0, -62);
                Emblems.Draw(q, t.Emblem, 0, -84, .8f);
            });
        p.Form("-22,-116 22,-116 24,-96 46,-56 36,-10 18,-1 -18,-1 -36,-10 -46,-56 -24,-96", t.Frame, 9, q =>
            q.Edge("M-60,-60 C-30,-48 30,-48 60,-60", t.Soft, 9)
        );
    }

    static void BarberPole(Pen p, Theme t)
    {
        Ink.Shadow(p.Canvas, 4, -3, 56, 11);
        p.Box(-46, -24, 92, 24, 9, t.Dark, 5);
        p.Box(-34, -204, 68, 184, 14, t.Soft, 7, q =>
        {
            // Each stripe is 16 high, rises by 42 to the right and follows the last after 34,
            // which leaves 18 of the soft ground between them. The count starts at -2 and goes on
            // to 8 because slanted stripes must begin below the pole and end above it to fill its
            // corners.
            for (int i = -2; i < 9; i++)
                q.Flat(Shape.Poly(-50, -10 - i * 34, 50, -52 - i * 34, 50, -36 - i * 34, -50, 6 - i * 34), i % 2 == 0 ? t.Cloth : t.Frame);
        });
        // The two collars are drawn after the pole and cover its ends.
        p.Box(-42, -40, 84, 18, 8, t.Frame, 4);
        p.Box(-42, -214, 84, 18, 8, t.Frame, 4);
        p.Oval(0, -230, 24, 22, t.Glow, 5);
        Emblems.Draw(p, t.Emblem, 0, -116, 1);
    }

    static void Gumballs(Pen p, Theme t)
    {
        Ink.Shadow(p.Canvas, 4, -3, 64, 12);
        p.Form("M-40,-96 L40,-96 L54,-2 L-54,-2 Z".Soft(9), t.Frame, 7);
        p.Box(-22, -62, 44, 34, 8, t.Soft, 4);
        p.Oval(0, -146, 62, 60, Pal.Hex("#DDF1F3"), 6, q =>
        {
            SKColor[] sweets = [t.Cloth, t.Frame, t.Glow, Pal.Rose, Pal.Lagoon];
            // Seven sweets lie in a row, 18 apart, and every second row is shifted by 9 to sit in
            // the gaps. Sweet 7 starts the second row at (-45, -111). The 26 sweets reach up to y
            // = -141, so the globe is filled to about its middle. Stepping through the colours by
            // 3 of 5 uses each one before any repeats.
            for (int i = 0; i < 26; i++)
                q.Dot(-54 + i % 7 * 18 + i / 7 % 2 * 9, -96 - i / 7 * 15, 9, sweets[i * 3 % 5]);
            q.Line(Pal.White.A(.8f), 8, -44, -150, -34, -178, -14, -192);
        });
        // Collar and lid come after the globe, which reaches from -206 to -86, and cover its lower
        // and upper edge.
        p.Box(-46, -104, 92, 16, 7, t.Dark, 4);
        p.Box(-32, -214, 64, 16, 7, t.Dark, 4);
        Emblems.Draw(p, t.Emblem, 0, -228, .85f);
    }

    static void Mannequin(Pen p, Theme t)
    {
        Ink.Shadow(p.Canvas, 4, -3, 56, 11);
        p.Form("-38,-3 -32,-16 0,-21 32,-16 38,-3 0,2", t.Dark, 5);
        Legs.Draw(p, t, 0, -14, 13, 62);
        // The print is drawn inside the body's form, over an area slightly wider than the body, so
        // it reaches the outline everywhere. The hem, neck and head follow from bottom to top, the
        // head covering the upper end of the neck.
        p.Form(
            "M-26,-150 L26,-150 C52,-140 40,-112 38,-96 C44,-80 52,-66 50,-56 L-50,-56 C-52,-66 -44,-80 -38,-96 C-40,-112 -52,-140 -26,-150 Z".Soft(
                5
            ),
            t.Soft,
            8,
            q => Prints.Draw(q, t, new(-56, -152, 56, -56))
        );
        p.Form(t.Hem.Cloth(-52, -72, 104, 18, 15, 6).Soft(4), t.Cloth, 5);
        p.Box(-11, -166, 22, 22, 7, Pal.Linen, 4);
        p.Oval(0, -186, 28, 28, Pal.Linen, 6);
        Emblems.Draw(p, t.Emblem, 0, -216, 1.05f);
        p.Oval(0, -138, 8, 8, t.Cloth, 3);
    }

    static void Jukebox(Pen p, Theme t)
    {
        Ink.Shadow(p.Canvas, 5, -3, 86, 13);
        p.Form("M0,0 L-74,0 L-74,-150 C-74,-242 74,-242 74,-150 L74,0 Z".Soft(7), t.Frame, 8);
        p.Edge("M-58,-20 L-58,-146 C-58,-218 58,-218 58,-146 L58,-20", t.Glow, 11);
        // The window ends at y = -104 but the record reaches down to -92, so its lowest part falls
        // outside the form and it seems to stand in a slot.
        p.Form("M-44,-104 L-44,-146 C-44,-196 44,-196 44,-146 L44,-104 Z", t.Dark, 5, q =>
        {
            q.Dot(0, -122, 30, Pal.Night);
            q.Ring(0, -122, 20, Pal.Lilac.A(.5f), 2.4f);
            q.Dot(0, -122, 9, t.Cloth);
        });
        for (int i = 0; i < 4; i++)
            p.Line(t.Soft, 7, -34, -80 + i * 17, 34, -80 + i * 17);
        Emblems.Draw(p, t.Emblem, 0, -222, 1);
        Icons.Draw(p.Canvas, "music", 86, -190, 42, 12);
    }

    /// <summary>Hangs from the ceiling; the shade's half widths are given from top to bottom.</summary>
    static void Pendant(Pen p, Theme t, float top, float middle, float bottom)
    {
        // The cord comes first and ends at 92, where the shade and its cap cover it.
        p.Line(t.Dark, 5, 0, -6, 0, 92);
        // The points go once around the shade, the right side downwards and the left side back up
        // with the same half widths negated, so it stays symmetrical for any three numbers.
        p.Form(Shape.Blob(-top, 96, 0, 90, top, 96, middle, 142, bottom, 186, 0, 192, -bottom, 186, -middle, 142), t.Glow, 8, q =>
        {
            // Five ribs follow the shape of the shade, since each x is a share of the half width
            // at that height. For 20, 54 and 66 the outermost runs through about 17, 50 and 61,
            // and the middle one is straight.
            for (int i = -2; i <= 2; i++)
                q.Line(t.Cloth.A(.4f), 4, i * top * .42f, 88, i * middle * .46f, 142, i * bottom * .46f, 194);
            using var light = Ink.Glow(0, 150, 64, Pal.White.A(.95f), Pal.White.A(0));
            q.Canvas.DrawCircle(0, 150, 64, light);
        });
        p.Form(t.Hem.Cloth(-bottom - 4, 178, bottom * 2 + 8, 10, 11, 7).Soft(3), t.Cloth, 4);
        // The cap is measured from the top half width, so it fits narrow and wide shades: a top of
        // 20 makes it 44 wide.
        p.Box(-top * .8f - 6, 84, top * 1.6f + 12, 14, 6, t.Frame, 3);
        Emblems.Draw(p, t.Emblem, 0, 76, .7f);
    }

    static void Perm(Pen p, Theme t)
    {
        Ink.Shadow(p.Canvas, 4, -3, 84, 13);
        p.Form("M-30,-3 L-26,-17 L70,-17 L74,-3 Z".Soft(6), t.Dark, 4);
        // The arm is drawn before the hood, which covers its upper end.
        p.Cord(t.Dark, 9, 52, -14, 58, -120, 44, -196, 0, -214);
        p.Form("M-72,-128 C-78,-226 58,-240 66,-136 Z".Soft(6), t.Frame, 10, q =>
        {
            q.Line(Pal.White.A(.5f), 8, -50, -150, -40, -184, -12, -202);
            q.Area(-90, -146, 180, 9, t.Cloth);
        });
        p.Form(t.Hem.Cloth(-80, -138, 154, 10, 11, 7).Soft(3), t.Cloth, 4);
        // The wires start at the height of the hem and end at -104, just inside the curlers, whose
        // boxes begin at -106 and are drawn over them.
        foreach (var (x, color) in new[] { (-48f, t.Glow), (-16f, t.Cloth), (16f, t.Glow), (46f, t.Cloth) })
        {
            p.Line(t.Dark, 3, x, -124, x, -104);
            p.Box(x - 12, -106, 24, 13, 6, color, 3, null, 2.8f);
        }
        p.Box(26, -76, 56, 42, 10, t.Soft, 5, q =>
        {
            q.Dot(44, -55, 7, t.Cloth);
            q.Dot(64, -55, 7, t.Frame);
        });
        Emblems.Draw(p, t.Emblem, -2, -226, .85f);
    }

    /// <summary>
    /// Draws two wagons, lets engine paint the body of the locomotive, then adds the face and the
    /// large wheels on top. An engine therefore needs a closed front around x = 158 to 178 and y =
    /// -66 to -49, and a body that reaches down to the wheels.
    /// </summary>
    static void Train(Pen p, Theme t, Action<Pen, Theme> engine, bool loaded)
    {
        foreach (var (x, color) in new[] { (-168f, t.Cloth), (-52f, t.Glow) })
        {
            // The coupling goes under the wagons: it starts 8 inside its own wagon, and the first
            // one ends 8 inside the next.
            p.Line(t.Dark, 7, x + 40, -34, x + 76, -34);
            if (loaded)
            {
                // The goods come before the wagon, whose box then hides all that hangs below its
                // rim at -74. The test on x tells the wagons apart: the first carries an apple and
                // a crystal, the second wool and an apple.
                Icons.Draw(p.Canvas, x < -100 ? "apple" : "wool", x - 16, -80, 46);
                Icons.Draw(p.Canvas, x < -100 ? "crystal" : "apple", x + 18, -80, 44);
            }
            p.Box(x - 48, -74, 96, 50, 10, color, 7, q => q.Area(x - 50, -48, 100, 7, t.Soft));
            foreach (int side in new[] { -26, 26 })
                p.Oval(x + side, -19, 14, 14, t.Dark, 4, q => q.Dot(x + side, -19, 5, t.Glow));
        }
        engine(p, t);
        p.Line(Pal.Plum, 3, 161, -54, 168, -49, 175, -54);
        foreach (int x in new[] { 158, 178 })
            p.Dot(x, -66, 4.6f, Pal.Plum);
        // The centre is placed one radius above -6, so large and small wheels stand on the same
        // line: a radius of 20 gives -26 and one of 17 gives -23.
        foreach (var (x, r) in new[] { (62f, 20f), (122f, 17f), (172f, 17f) })
            p.Oval(x, -6 - r, r, r, t.Cloth, 4, q => q.Dot(x, -6 - r, r * .4f, t.Glow));
    }

    static void Steamer(Pen p, Theme t)
    {
        p.Box(34, -140, 74, 116, 12, t.Frame, 7);
        p.Box(48, -124, 46, 40, 8, Pal.Hex("#CBEBF0"), 3, null, 3);
        p.Box(26, -150, 90, 18, 8, t.Cloth, 4);
        // The boiler overlaps the cab from x = 92 to 108 and is drawn later, so no gap shows
        // between them.
        p.Box(92, -92, 108, 68, 20, t.Frame, 8, q => q.Area(120, -100, 9, 90, t.Soft));
        p.Form("M142,-90 L148,-128 L136,-140 L176,-140 L164,-128 L170,-90 Z".Soft(4), t.Dark, 4);
        p.Form(Shape.Union("M84,-88 L88,-112 L104,-94 Z".Soft(4), "M128,-94 L130,-112 L118,-94 Z".Soft(4)), t.Frame, 2);
        // The puffs grow from 12 to 20 as they rise and drift left, away from the front, which
        // makes the train seem to move right.
        foreach (var (x, y, r) in new[] { (150f, -162f, 12f), (128f, -182f, 16f), (96f, -196f, 20f) })
            p.Oval(x, y, r, r * .85f, Pal.White, 4, null, 2.6f);
    }

    static void Express(Pen p, Theme t)
    {
        // The two points come before the body, which covers their lower ends, so only the tips
        // rise above the roof.
        p.Form(Shape.Union("M44,-118 L50,-152 L78,-126 Z".Soft(6), "M92,-126 L116,-148 L118,-110 Z".Soft(6)), t.Frame, 4);
        p.Form("M30,-24 L30,-116 C30,-128 38,-132 48,-132 C120,-132 190,-104 212,-56 C216,-38 208,-24 194,-24 Z", t.Frame, 9, q =>
            q.Area(20, -44, 220, 9, t.Cloth)
        );
        p.Form("M48,-112 L96,-112 C116,-108 130,-100 140,-88 L48,-88 Z".Soft(5), Pal.Hex("#CBEBF0"), 3, null, 3);
    }
}
