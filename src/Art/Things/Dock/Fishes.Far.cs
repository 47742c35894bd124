/*
 * Draws the fish of the farther waters, one method for each, in a space of about 50 units to every
 * side of 0, 0, with the head of a fish to the left. The usual course is fins first, then the
 * body, which covers their roots, then the eye. Many use the shared Fin, Body and Eye, and hand
 * Body a method or lambda that paints the pattern. Those whose shape is too unusual give an
 * outline of their own to Form or Cord.
 */
using SkiaSharp;
using static Mewbay.Art.Pal;

namespace Mewbay.Art;

// Those that one finds further out, and further down.
static partial class Fishes
{
    static void Eel(Pen p)
    {
        p.Cord("M-36,-16 C-14,-40 4,-8 -4,8 C-10,28 20,38 40,12", Hex("#6FA86B"), 17);
        // A thin light line that follows the thick cord a little to one side, as a shine along the
        // back.
        p.Edge("M-30,-14 C-12,-32 -2,-6 -10,8 C-14,22 18,32 36,14", Hex("#B9DE9C"), 4);
        Eye(p, -36, -18);
    }

    static void Lantern(Pen p)
    {
        // The stalk goes first, so that the light covers one end and the body the other.
        p.Cord("M-10,-18 C-14,-44 -40,-44 -42,-28", Hex("#5A5488"), 4);
        p.Oval(-42, -24, 8, 8, Butter, 2, null, 4);
        p.Dot(-44, -27, 2.6f, White);
        // Inside this class Deep means the method below and hides the colour of that name in Pal.
        // The lantern fish is that fish, a little smaller and moved down to the right to make room
        // for the light.
        p.Put(6, 6, .92f, q => Deep(q));
        // Four teeth, 6 wide and 8 apart, from -38 to -8. They are drawn outside the scaled block,
        // so their places are in the units of this method.
        for (int i = 0; i < 4; i++)
            p.Flat(Shape.Poly(-38 + i * 8, 12, -32 + i * 8, 12, -35 + i * 8, 20), White);
    }

    static void Deep(Pen p)
    {
        var skin = Hex("#5F5A94");
        Fin(p, skin, Fan);
        Fin(p, skin, "M-4,-22 L14,-38 L18,-12 Z");
        Body(p, skin, 24, 26);
        Eye(p, -29, -4);
    }

    static void Tuna(Pen p)
    {
        var skin = Hex("#4F6FA8");
        Fin(p, skin, Sickle, 2);
        Fin(p, skin, "M-8,-20 C0,-26 8,-38 18,-44 C12,-30 14,-22 16,-12 Z", 2);
        Fin(p, skin, "M-4,20 C4,26 10,38 20,44 C14,30 14,22 16,12 Z", 2);
        Body(p, skin, 23, 23, (q, _) => q.Line(Honey, 4, -20, -4, 4, -7, 28, 0), nose: -48);
        Eye(p, -32, -4);
    }

    static void Ray(Pen p)
    {
        // The tail starts at x = 18, inside the body that is drawn after it, so no joint shows.
        p.Cord("M18,8 C32,18 40,30 46,44", Hex("#6F8FB8"), 4);
        p.Form("M-40,6 C-30,-10 -18,-38 0,-42 C8,-26 34,-8 46,-8 C36,10 22,18 8,18 C-8,34 -26,26 -40,6 Z", Hex("#7FA8CC"), 8, q =>
            q.Spots("0,-22 12,-8 -8,-8 -4,10", 4, 4, Hex("#BFD8EA"))
        );
        Eye(p, -24, 0);
        Eye(p, -14, 12);
    }

    /// <summary>On its way home, which is upwards.</summary>
    static void Salmon(Pen p) => p.Put(0, 2, .98f, 32, q =>
        {
            // Everything has to be drawn with q, which is turned by 32 degrees and so lifts the
            // head on the left. What is drawn with p would stay level.
            var skin = Hex("#F59A7C");
            Fin(q, skin, "M24,-3 L45,-17 L45,17 L24,3 Z", 4);
            Fin(q, skin, "M-8,-15 L-2,-32 L12,-13 Z", 3);
            Fin(q, skin, "M16,-8 L24,-20 L26,-6 Z", 2);
            Fin(q, skin, "M4,13 L10,30 L20,9 Z", 3);
            q.Form("M-50,10 C-52,-2 -42,-12 -28,-15 C-6,-20 14,-12 29,-4 L29,4 C12,16 -8,19 -28,16 C-36,15 -40,14 -44,2 Z".Soft(3), skin, 7, r =>
            {
                r.Flat(Shape.Oval(-4, 19, 38, 9), Cream);
                // The same method that Whiskers hands to Body as its pattern, called directly here
                // because the salmon has an outline of its own.
                Spots(r, skin);
            });
            Eye(q, -28, -4);
        });

    static void Swordfish(Pen p)
    {
        var skin = Hex("#5F7FB8");
        Fin(p, skin, "M26,-2 L48,-26 L38,0 L48,26 L26,2 Z", 2);
        Fin(p, skin, "M-8,-8 C-4,-26 2,-34 14,-40 C8,-26 10,-18 12,-8 Z", 2);
        // The sword is part of the outline: it runs from 4 high at the tip, x = -49, to the head
        // at about -20, so there is no seam between them.
        p.Form("M-49,-3 L-20,-10 C0,-16 18,-8 30,-3 L30,4 C16,13 -4,15 -18,10 L-24,4 L-49,1 Z".Soft(2), skin, 6, q => q.Flat(Shape.Oval(4, 14, 30, 8), Cream));
        Eye(p, -14, -3);
    }

    /// <summary>Full once a month. Not today.</summary>
    static void Moonfish(Pen p)
    {
        var skin = Hex("#C9C2E8");
        Fin(p, skin, "M26,-26 L46,-46 L46,-22 Z", 3);
        Fin(p, skin, "M26,26 L46,46 L46,22 Z", 3);
        // A crescent: the oval from -44 to 32 loses one that begins at -10, which leaves 34 units
        // at the thickest place and opens to the right. Soft comes after the cut, so it rounds the
        // horns as well. Eye and mouth have to stay in the part that is left.
        p.Form(Shape.Cut(Shape.Oval(-6, 0, 38, 40), Shape.Oval(20, 0, 30, 28)).Soft(6), skin, 9, q => q.Spots("-20,18 -10,28 -28,6", 4, 4, Butter));
        Eye(p, -26, -10);
        p.Line(Plum, 3, -41, 5, -35, 8, -30, 5);
    }

    static void Lobster(Pen p)
    {
        // Seen from above, so claws and legs are written for the right and drawn on both sides.
        // They begin at x = 12, under the shell that follows.
        p.Both(q =>
        {
            q.Cord("M12,-8 L30,-22", Ember, 6);
            q.Form("M24,-20 C20,-44 40,-48 46,-30 L36,-30 L42,-18 Z".Soft(4), Ember, 4);
            q.Line(Ember.Dark(.4f), 3, 12, 8, 28, 10);
            q.Line(Ember.Dark(.4f), 3, 12, 16, 26, 22);
        });
        p.Form("M-14,36 L-22,46 L0,42 L22,46 L14,36 Z".Soft(3), Ember, 3);
        p.Form("-15,-16 0,-24 15,-16 14,14 9,38 -9,38 -14,14", Hex("#E8604C"), 7, q =>
        {
            // Each band dips by 4 in the middle, and reaches 18 to either side where the shell is
            // at most 15 wide.
            foreach (int y in new[] { 8, 18, 28 })
                q.Line(Ember.Dark(.25f), 3.4f, -18, y, 0, y + 4, 18, y);
        });
        p.Both(q => q.Dot(6, -14, 3.6f, Plum));
    }

    /// <summary>Its sail is up from head to tail.</summary>
    static void Marlin(Pen p)
    {
        var skin = Hex("#3F6FB0");
        // The sail comes before the body, which hides its foot. Its rays begin at -50, above the
        // cloth, so that they run through to its upper edge.
        p.Form("M-22,-6 C-26,-30 -18,-46 -4,-44 C4,-34 14,-42 22,-30 C24,-20 28,-14 30,-4 Z".Soft(3), Hex("#7C8FD8"), 5, q =>
        {
            foreach (int x in new[] { -12, 0, 12 })
                q.Line(skin, 3, x, -50, x + 2, 0);
        });
        Fin(p, skin, "M28,-2 L47,-20 L40,4 L47,28 L28,8 Z", 2);
        p.Form("M-50,4 L-26,-6 C-6,-12 16,-6 32,0 L32,7 C16,18 -8,20 -22,15 L-30,9 Z".Soft(2), skin, 6, q => q.Flat(Shape.Oval(0, 19, 30, 8), Cream));
        Eye(p, -20, 2);
    }

    /// <summary>Has had legs in mind for a very long time.</summary>
    static void Coelacanth(Pen p)
    {
        var skin = Hex("#5E6E9C");
        // One fin, written with its root at 0, 0, serves four times. The two below turn by 30 and
        // 8 degrees, the two on the back by 160 and 190, which points them upwards.
        foreach (var (x, y, turn) in new[] { (-16f, 16f, 30f), (8f, 14f, 8f), (10f, -14f, 160f), (-12f, -18f, 190f) })
            p.Form("M-4,0 L-4,12 C-16,20 -10,30 0,30 C10,30 16,20 4,12 L4,0 Z".Path().At(x, y, .8f, turn), skin.Dark(.14f), 3);
        p.Form("M22,-8 C34,-26 44,-22 42,-8 L50,-5 L50,5 L42,8 C44,22 34,26 22,8 Z".Soft(3), skin.Dark(.14f), 3);
        Body(p, skin, 21, 21, Scales);
        Eye(p, -31, -4);
    }

    /// <summary>Ends behind its fins, and doesn't mind.</summary>
    static void Sunfish(Pen p)
    {
        var skin = Hex("#9FB4C8");
        Fin(p, skin, "M4,-22 L22,-49 L28,-16 Z");
        Fin(p, skin, "M4,22 L22,49 L28,16 Z");
        // Five lobes in place of a tail. The middle one is at x = 28 and the outer ones at 22.4,
        // so that they follow the round end of the body, which then covers their inner halves. The
        // union keeps lines from showing between them.
        p.Form(Shape.Union([.. Enumerable.Range(-2, 5).Select(i => Shape.Oval(28 - i * i * 1.4f, i * 11, 8, 7))]), skin.Dark(.14f), 3);
        p.Oval(-6, 0, 36, 30, skin, 9, q => q.Flat(Shape.Oval(-12, 22, 32, 18), Cream));
        Eye(p, -26, -6);
        p.Line(Plum, 3, -37, 6, -31, 9, -26, 6);
    }

    /// <summary>Wears veils.</summary>
    static void Koi(Pen p)
    {
        var skin = Hex("#F7C23E");
        // The veils are drawn in a paler tone before the body and begin at points inside it, so
        // they seem to grow from under the scales.
        foreach (string veil in new[] { "M16,0 C28,-12 34,-34 48,-42 C46,-26 50,-14 36,-2 Z", "M16,0 C28,12 34,34 48,42 C46,26 50,14 36,2 Z", "M-8,14 C-10,28 2,42 14,44 C8,32 14,24 10,14 Z", "M-14,-16 C-10,-34 8,-38 18,-34 C10,-26 12,-18 10,-10 Z" })
            p.Form(veil, Hex("#FFE9B4"), 4);
        // The second argument is left unused, because the patches have a colour of their own and
        // take none from the skin.
        Body(p, skin, 19, 19, (q, _) =>
        {
            q.Flat("-14,-24 6,-22 8,-4 -8,0", Persimmon);
            q.Flat("14,-12 28,-8 26,8 12,6", Persimmon);
        }, end: 26);
        Eye(p, -29, -3);
        p.Line(Honey.Dark(.35f), 4, -42, 8, -49, 18);
        p.Line(Honey.Dark(.35f), 4, -36, 12, -39, 24);
    }

    static void Wink(Pen p)
    {
        var skin = Hex("#C98AD6");
        // The tail is a heart turned by 90 degrees. Its point, 38 from the middle at half size,
        // lands at 30 - 19 = 11 and is hidden when the body is drawn.
        p.Put(30, 0, .5f, 90, q => q.Form("M0,38 C-34,16 -44,-2 -40,-18 C-35,-36 -12,-36 0,-16 C12,-36 35,-36 40,-18 C44,-2 34,16 0,38 Z", Rose, 6, null, 9));
        Fin(p, skin, "M-14,-18 C-12,-34 4,-36 8,-14 Z");
        Body(p, skin, 22, 24, Scales, end: 20);
        // A bent line takes the place of the call to Eye, which makes this the closed eye.
        p.Line(Plum, 4, -36, -4, -30, 1, -24, -4);
        p.Oval(-20, 9, 6, 3.6f, Rose, 0, null, 0);
    }

    static void Whiskers(Pen p)
    {
        var skin = Hex("#7C6A86");
        Fin(p, skin, Fan);
        Fin(p, skin, "M-32,-16 L-34,-42 L-16,-24 Z", 3);
        Fin(p, skin, "M-14,-22 L0,-44 L6,-20 Z", 3);
        Body(p, skin, 24, 24, Spots, nose: -42);
        // Drawn after the body, since the whiskers start on the face and have to lie over it.
        // Curve makes a path of the three points in each string.
        foreach (string whisker in new[] { "-38,8 -48,18 -46,40", "-34,12 -34,30 -20,44", "-24,14 -14,30 4,36" })
            p.Edge(whisker.Curve(), Hex("#4A3F57"), 5);
        Eye(p, -25, -4);
        p.Line(White, 5, -34, -16, -20, -17);
    }
}
