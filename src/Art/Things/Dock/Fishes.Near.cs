/*
 * Paints fish around the origin, head to the left, with y growing downwards. As a rule a drawing
 * runs from back to front: fins and tail, then the body that covers their roots, then the eye, so
 * changing the order of calls uncovers the joints. Plain fish leave their outline to Body; the
 * others give p.Form an outline of their own and add belly and marks in its callback. Fin, Body,
 * Eye and the marks are shared with the rest of the class, whose table of drawings decides which
 * number a fish gets.
 */
using SkiaSharp;
using static Mewbay.Art.Pal;

namespace Mewbay.Art;

// Those that come to the quay.
static partial class Fishes
{
    /// <summary>Never alone.</summary>
    static void Sardines(Pen p)
    {
        // Shift and scale keep the shoal within 100 units: a tail tip at 46 lands at 46 * .68 +
        // 16, about 47, and a nose at -45 at -45 * .68 - 12, about -43. The last one lies on top.
        foreach (var (x, y, turn) in new[] { (14f, -27f, 4f), (-12f, 0f, -3f), (16f, 27f, 2f) })
            p.Put(x, y, .68f, turn, q =>
            {
                // The copy made by `with` changes the line for this sardine alone; p keeps its own
                // width.
                q = q with { Width = 6.4f };
                Fin(q, Hex("#9CC4DE"), Fork);
                Body(q, Hex("#9CC4DE"), 13, 13, Stripe);
                Eye(q, -30, -2);
            });
    }

    /// <summary>Rests on its fins, and looks up to nobody.</summary>
    static void Goby(Pen p)
    {
        var skin = Hex("#C9A06C");
        Fin(p, skin, Fan);
        Fin(p, skin, "M-14,-14 L-8,-36 L4,-32 L4,-12 Z");
        Fin(p, skin, "M8,-10 L12,-28 L30,-22 L26,-6 Z");
        Fin(p, skin, "M-20,10 L-30,34 L-12,32 L-8,12 Z");
        p.Form("-48,4 -44,-14 -30,-22 -12,-18 10,-9 30,-4 30,5 8,10 -16,16 -38,16", skin, 7, q =>
        {
            q.Flat(Shape.Oval(-20, 18, 34, 10), Cream);
            Spots(q, skin);
        });
        // With a radius of 6 the eye reaches up to -22, the highest point of the back, and so
        // bulges from the head.
        Eye(p, -32, -16);
        p.Line(Plum, 3, -46, 6, -38, 9, -32, 6);
    }

    /// <summary>Thin as a leaf, with its mouth open.</summary>
    static void Anchovy(Pen p)
    {
        var skin = Hex("#8FB0D8");
        Fin(p, skin, "M28,0 L46,-15 L41,0 L46,15 Z");
        Fin(p, skin, "M4,-6 L10,-20 L18,-5 Z", 3);
        // The open mouth is part of the outline: from the lower lip at -44,18 it runs back to
        // -30,-2 and closes at the upper lip at -46,-15.
        p.Form("M-46,-15 C-30,-18 0,-12 32,-3 L32,3 C6,9 -16,10 -30,8 L-44,18 C-40,6 -34,2 -30,-2 Z".Soft(4), skin, 5, q =>
            q.Flat(Shape.Oval(0, 9, 40, 6), Cream)
        );
        Eye(p, -28, -9);
    }

    static void Mackerel(Pen p)
    {
        var skin = Hex("#5F9FB8");
        Fin(p, skin, "M24,-2 L48,-27 L36,0 L48,27 L24,2 Z", 3);
        Fin(p, skin, "M-20,-10 L-16,-32 L-4,-12 Z", 3);
        // Two places times two sides make four finlets. For x = 8 and side = -1 the corners are
        // 3,-9 and 12,-19 and 14,-7; the other side mirrors them.
        foreach (int x in new[] { 8, 18 })
            foreach (int side in new[] { -1, 1 })
                p.Form(Shape.Poly(x - 5, side * 9, x + 4, side * 19, x + 6, side * 7).Soft(2), skin.Dark(.14f), 2, null, 4);
        Body(p, skin, 15, 15, Bars);
        Eye(p, -30, -3);
    }

    /// <summary>Under the sand, but for the eyes.</summary>
    static void SandDab(Pen p)
    {
        var (skin, sand) = (Hex("#C9A878"), Hex("#F0DDB0"));
        Fin(p, skin, "M26,14 L40,-14 L48,-8 L44,16 Z");
        p.Form("M-40,24 C-38,0 -16,-8 0,-6 C18,-4 32,8 34,24 Z", skin, 5, q => q.Spots("2,4 16,8 -20,8", 5, 3.4f, skin.Dark(.2f)));
        // Eye would give no lid, so these are built by hand: a bulge of skin, the white in it, and
        // the pupil one unit towards the nose.
        foreach (int x in new[] { -24, -6 })
        {
            p.Oval(x, -10, 10, 11, skin, 4);
            p.Dot(x, -11, 6, Cream);
            p.Dot(x - 1, -11, 4, Plum);
        }
        // Has to come last. The sand covers the body from about y 14 downwards, while the eyes at
        // -10 stay clear of it.
        p.Form("M-49,32 C-44,16 -30,22 -18,14 C-4,8 6,20 20,14 C34,10 44,20 49,32 C30,38 -30,38 -49,32 Z", sand, 6, q =>
            q.Spots("-30,26 -10,22 12,27 32,24", 3, 2, sand.Dark(.25f))
        );
    }

    static void Bream(Pen p)
    {
        var skin = Hex("#F2929A");
        Fin(p, skin, Fork);
        // The fin reaches down to y -8 and the back rises to -31, so the body painted next leaves
        // only the spikes to be seen.
        p.Form("M-22,-22 L-16,-42 L-8,-34 L-1,-45 L6,-33 L14,-40 L17,-27 L25,-30 L24,-8 Z".Soft(2), skin.Dark(.14f), 3);
        Fin(p, skin, "M4,24 L10,40 L24,16 Z");
        p.Form("-45,6 -36,-18 -18,-31 4,-27 24,-7 30,0 24,7 4,26 -18,28 -36,18", skin, 7, q => q.Flat(Shape.Oval(-10, 30, 38, 16), Cream));
        Eye(p, -27, -6);
        p.Dot(-44, 8, 4, skin.Dark(.3f));
    }

    /// <summary>Leaps, as anybody would who is as loved as this.</summary>
    static void Herring(Pen p)
    {
        var skin = Hex("#7FC0C8");
        Fin(p, skin, "M26,18 L16,47 L34,37 L50,25 L36,12 Z", 3);
        Fin(p, skin, "M-4,-16 L10,-32 L14,-12 Z", 3);
        Fin(p, skin, "M-10,4 L-8,24 L6,8 Z", 3);
        p.Form("-47,14 -38,-8 -16,-21 8,-17 26,2 36,24 28,26 14,12 -6,5 -22,10 -38,20", skin, 7, q =>
        {
            // The body is bent like a bow, so the pale belly is a broad stroke along the lower
            // edge and not the flat oval of the straight fish.
            q.Edge("M-44,22 C-26,4 2,2 28,28", Cream, 11);
            q.Line(skin.Dark(.3f), 4, -24, -6, -2, -8, 18, 6);
        });
        Eye(p, -31, 2);
    }

    static void Flounder(Pen p)
    {
        var skin = Hex("#A98B6C");
        Fin(p, skin, "M32,0 L48,-14 L45,0 L48,14 Z");
        // Its hem flutters.
        var hem = Shape.Union([.. Enumerable.Range(0, 8).SelectMany(i => new[] { -1, 1 }.Select(side => Shape.Oval(-31 + i * 8.4f, side * (11 + 6 * MathF.Sin(i * .45f)), 7, 9)))]);
        // Sixteen ovals joined into one outline, so no lines cross between them. They stand 11
        // from the middle at the head, nearly 17 at i = 3 and 11 again at the tail, since the sine
        // runs through about half a turn.
        p.Form(hem, skin.Dark(.18f), 3);
        p.Form("-48,0 -24,-13 4,-17 36,0 4,17 -24,13", skin, 6, q => q.Spots("-4,-7 8,5 16,-6 -10,8 0,0", 4, 3.4f, skin.Light(.45f)));
        Eye(p, -31, -3);
        Eye(p, -20, -7);
    }

    static void Squid(Pen p)
    {
        // The arms spread as they leave the head: y = 14 starts at 9.8, passes 19.6 and ends at
        // 26.6. The body hides their starts.
        foreach (int y in new[] { -14, -5, 5, 14 })
            p.Cord(Hex("#F3A9B8"), 5, -6, y * .7f, -24, y * 1.4f, -42, y * 1.9f);
        p.Form("M18,-18 L44,-24 L44,24 L18,18 Z".Soft(10), Hex("#EE8FA6"), 4);
        p.Form("-16,-16 12,-18 38,0 12,18 -16,16 -20,0", Hex("#F7B7C4"), 7);
        Eye(p, -8, -5);
        Eye(p, -8, 8);
    }

    /// <summary>Long in front, long behind.</summary>
    static void Garfish(Pen p)
    {
        var skin = Hex("#6FBFA8");
        Fin(p, skin, "M34,0 L48,-12 L44,0 L48,12 Z", 3);
        Fin(p, skin, "M20,-5 L26,-17 L34,-4 Z", 2);
        Fin(p, skin, "M20,5 L26,17 L34,4 Z", 2);
        // The beak takes 40 of the 86 units of length, which is why the eye sits as far back as
        // -9.
        p.Form("M-49,-4 L-12,-8 C4,-12 24,-6 37,-2 L37,3 C24,8 4,10 -10,8 L-20,4 L-46,3 Z".Soft(3), skin, 5, q => q.Flat(Shape.Oval(10, 9, 30, 6), Cream));
        Eye(p, -9, -2);
    }

    /// <summary>Business in front, party at the back.</summary>
    static void Mullet(Pen p)
    {
        var skin = Hex("#A9B4C4");
        // Strands in place of a tail fin: y = -30 runs from -4.5 through -27 to -40. They start at
        // x 16, under the body, which ends at 26 here instead of 30.
        foreach (var (y, end) in new[] { (-30f, -40f), (-12f, -16f), (10f, 12f), (28f, 38f) })
            p.Cord(skin.Dark(.2f), 7, 16, y * .15f, 32, y * .9f, 47, end);
        Fin(p, skin, "M-12,-16 L0,-34 L12,-12 Z");
        Body(p, skin, 18, 18, Stripe, end: 26);
        Eye(p, -29, -4);
    }

    /// <summary>Prefers the drums.</summary>
    static void Rockfish(Pen p)
    {
        var skin = Hex("#E0663F");
        p.Form("M-26,-14 L-24,-40 L-14,-26 L-8,-48 L0,-26 L8,-47 L12,-24 L22,-40 L24,-8 Z".Soft(2), Ember, 3);
        Fin(p, skin, Fan);
        Fin(p, skin, "M-14,16 L-20,40 L-4,34 L2,16 Z");
        Body(p, skin, 21, 21, Bars);
        Eye(p, -29, -5);
    }

    static void Puffer(Pen p)
    {
        // Twelve spines, 30 degrees apart, turn around -4,0, the middle of the body. They reach
        // from 28 to 42 and the body is about 32 in radius, so some ten units stick out.
        for (int i = 0; i < 12; i++)
            p.Form("M-5,-28 L0,-42 L5,-28 Z".Soft(2).At(-4, 0, 1, i * 30), Honey.Dark(.15f), 1, null, 3.6f);
        p.Form("M26,-8 L44,-14 L44,14 L26,8 Z".Soft(5), Honey, 3);
        p.Oval(-4, 0, 32, 31, Honey, 9, q => q.Flat(Shape.Oval(-6, 20, 30, 20), Cream));
        Eye(p, -20, -8);
        p.Oval(-34, 4, 5, 4, Rose, 1, null, 3);
    }

    static void Seahorse(Pen p)
    {
        p.Form("M10,-12 L32,-18 L28,8 L12,10 Z".Soft(6), Hex("#F7C95C"), 3);
        p.Cord("M4,-14 C26,10 -4,16 2,32 C6,44 22,40 16,30", Honey, 14);
        p.Form("-42,-20 -22,-30 -6,-44 16,-32 14,-10 -4,-6 -22,-12", Honey, 6);
        // The spots follow the trunk by hand: halfway along its first curve the cord is at 9,12,
        // and the second spot at 6,12. Move one and the other has to follow.
        p.Spots("10,2 6,12 2,22", 3, 3, Persimmon);
        Eye(p, -4, -26);
    }

    static void Octopus(Pen p)
    {
        // Arms leave the head at two fifths of their final x, so -38 starts at -15.2; the head
        // painted after them covers that end.
        foreach (var (x, y) in new[] { (-38f, 18f), (-22f, 32f), (22f, 32f), (38f, 18f), (-7f, 34f), (8f, 34f) })
            p.Cord(Hex("#D9637A"), 9, x * .4f, 6, x * .9f, 12, x, y);
        p.Form("M-30,8 C-42,-60 42,-60 30,8 C18,20 -18,20 -30,8 Z", Hex("#E8788C"), 9);
        p.Both(q => q.Dot(11, -10, 4.6f, Plum));
        p.Line(Plum, 3.4f, -5, 2, 0, 5, 5, 2);
    }

    /// <summary>Sings the low notes of the tide.</summary>
    static void Bass(Pen p)
    {
        var skin = Hex("#6F86A8");
        Fin(p, skin, "M24,-3 L46,-20 L46,20 L24,3 Z", 6);
        p.Form("M-12,-18 L-8,-36 L0,-28 L6,-35 L10,-16 Z".Soft(2), skin.Dark(.14f), 3);
        Fin(p, skin, "M12,-12 L18,-28 L28,-8 Z", 3);
        p.Form("M-34,-20 C-10,-28 12,-18 30,-5 L30,5 C14,20 -8,26 -30,24 L-48,22 L-32,6 L-48,-16 Z".Soft(7), skin, 7, q =>
        {
            q.Flat(Shape.Oval(-8, 25, 40, 12), Cream);
            Spots(q, skin);
        });
        // The notch of the mouth ends at x -32. The wedge is painted after the body and reaches to
        // -28, so that it covers the line along the notch.
        p.Flat("M-46,-12 L-28,4 L-46,18 L-38,4 Z".Soft(3), Rose);
        Eye(p, -22, -9);
    }
}
