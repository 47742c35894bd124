using SkiaSharp;
using static Mewbay.Art.Pal;

namespace Mewbay.Art;

/// The fish of the bay, "fish/01" to "fish/30", and what they bite on, "bait/01" to "bait/10"; 100 wide, heading left.
static class Fishes
{
    static readonly Action<Pen>[] all =
    [
        p => Swim(p, "9CC4DE", 13), // sardine
        p => Swim(p, "C9A06C", 17, Spots), // goby
        p => Swim(p, "8FB0D8", 10), // anchovy
        p => Swim(p, "5F9FB8", 16, Bars), // mackerel
        p => Flat(p, "D9BE8C", false), // sand dab
        p => Swim(p, "F2929A", 25), // sea bream
        p => Swim(p, "7FC0C8", 15, Stripe), // herring
        p => Flat(p, "A98B6C", true), // flounder
        Squid,
        p => Bill(p, "6FBFA8", 9, 20), // garfish
        p => Swim(p, "A9B4C4", 19, Stripe), // mullet
        p => Rock(p),
        Puffer,
        Seahorse,
        p => p.Put(0, 12, .84f, Octopus),
        p => Swim(p, "6F86A8", 20, Spots), // sea bass
        Eel,
        Lantern,
        p => Swim(p, "4F6FA8", 24, Stripe), // tuna
        Ray,
        p => Swim(p, "F59A7C", 19, Spots), // salmon
        p => Bill(p, "5F7FB8", 17, 30), // swordfish
        p => Round(p, "C9C2E8", Butter), // moonfish
        Lobster,
        p => Bill(p, "3F6FB0", 20, 22), // marlin
        p => Swim(p, "5E6E9C", 24, Scales), // coelacanth
        p => Round(p, "9FB4C8", Cream), // sunfish
        Koi,
        Wink,
        Whiskers,
    ];

    static readonly Action<Pen>[] baits =
    [
        p => // bread crumbs
        {
            p.Form("M0,34 L-30,34 L-30,0 C-50,-34 50,-34 30,0 L30,34 Z".Soft(6), Hex("#C98A4E"), 7);
            p.Flat("M0,27 L-23,27 L-23,-2 C-38,-26 38,-26 23,-2 L23,27 Z".Soft(5), Hex("#F6DDB0"));
            foreach (var (x, y, r) in new[] { (-38f, 36f, 7f), (36f, 38f, 8f), (44f, 18f, 5f) })
                p.Oval(x, y, r, r * .9f, Hex("#E6B978"), 2, null, 3.6f);
        },
        p => // shrimps
        {
            foreach (var (x, y, size) in new[] { (-12f, -10f, .9f), (14f, 20f, .7f) })
                p.Put(x, y, size, q =>
                {
                    q.Cord("M-26,10 C-30,-24 20,-34 26,-4 C28,10 18,18 10,16", Hex("#F79A86"), 15);
                    q.Line(Hex("#D9685C"), 3, -14, -14, -6, -4);
                    q.Line(Hex("#D9685C"), 3, 4, -24, 6, -10);
                    q.Dot(-27, 4, 3.4f, Plum);
                });
        },
        p =>
            p.Form("M-28,34 C-40,-6 -24,-36 0,-36 C24,-36 40,-6 28,34 Z".Soft(9), Hex("#A9DE8C"), 8, q =>
                q.Line(Rose, 8, -12, 18, 2, 4, -8, -8, 8, -20)
            ), // worm jelly
        p => // corn
            p.Put(0, 0, 1, 24, q =>
            {
                q.Form("-18,-24 0,-44 18,-24 18,16 0,36 -18,16", Honey, 7, r =>
                    r.Spots("-8,-24 8,-24 -8,-8 8,-8 -8,8 8,8 0,-16 0,0 0,16", 5, 5, Butter)
                );
                q.Both(r => r.Form("M2,42 C30,34 34,4 24,-10 C16,6 6,20 2,42 Z", Leaf, 4));
            }),
        p => // glitter spoon
        {
            p.Ring(0, -36, 7, Pal.Line(Hex("#C9D3DE")), 9);
            p.Ring(0, -36, 7, Hex("#DDE5EC"), 4);
            p.Form("0,-28 18,-8 16,20 0,34 -16,20 -18,-8", Hex("#BFE3F0"), 8, q => q.Spots("-5,-6 6,4 -4,16", 3.4f, 3.4f, Rose));
            p.Cord("M0,34 C0,50 18,48 16,36", Hex("#B6C0CE"), 4);
            p.Form(Shape.Star(24, -22, 13, .3f, 4), White, 0, null, 2.6f);
        },
        p =>
            p.Form("M-40,20 L-34,-10 L30,-30 C40,-20 42,0 40,24 Z".Soft(6), Honey, 7, q =>
                q.Spots("-14,4 8,-8 14,12 -24,14 28,0", 6, 6, Hex("#D9952F"))
            ), // cheese
        p => // squid rings
        {
            foreach (var (x, y, color) in new[] { (-14f, -12f, Cream), (16f, -4f, Blush), (-4f, 20f, Cream) })
                p.Form(Shape.Cut(Shape.Oval(x, y, 22, 20), Shape.Oval(x, y, 9, 8)), color, 5);
        },
        p => // herring cake
        {
            p.Form("M-38,0 L38,0 L32,34 L-32,34 Z".Soft(7), Hex("#E9C08A"), 7);
            p.Put(0, -12, .62f, -12, q => Icons.Fish(q with { Width = 7 }, Hex("#7FC0C8")));
        },
        p => // music box
        {
            p.Cord("M34,10 L46,10 L46,-4", Honey, 5);
            p.Box(-36, -8, 72, 44, 8, Berry, 7, q => q.Area(-40, 10, 80, 6, Honey));
            p.Put(0, -24, .52f, q => Icons.Draw(q.Canvas, "music", 0, 0, 100));
        },
        p => // secret mix
        {
            p.Form("-10,-20 10,-20 34,10 24,38 0,42 -24,38 -34,10", Hex("#8E6BB0"), 8);
            p.Form("M-8,-20 L-20,-42 L-4,-36 L4,-46 L10,-36 L22,-40 L8,-20 Z".Soft(5), Hex("#8E6BB0"), 4);
            p.Box(-14, -24, 28, 9, 4, Honey, 2);
            p.Edge("M-8,5 C-8,-6 9,-6 9,5 C9,12 0,11 0,18", Cream, 6);
            p.Dot(0, 28, 3.6f, Cream);
        },
    ];

    public static readonly Family Family = Icons.Numbered("fish", all),
        Baits = Icons.Numbered("bait", baits);

    /// The common fish: `high` is half its height.
    static void Swim(Pen p, string color, float high, Action<Pen, SKColor>? marks = null)
    {
        var skin = Hex("#" + color);
        p.Form("M24,0 L46,-22 L40,0 L46,22 Z".Soft(6), skin.Dark(.12f), 4);
        p.Form(Shape.Poly(-14, -high * .7f, 10, -high - 14, 18, -high * .5f).Soft(5), skin.Dark(.12f), 3);
        p.Form(Shape.Blob(-45, 2, -28, -high * .8f, 0, -high, 26, -high * .24f, 30, 0, 26, high * .24f, 0, high, -28, high * .8f), skin, 7, q =>
        {
            q.Flat(Shape.Oval(-8, high * 1.05f, 44, high * .75f), Cream);
            marks?.Invoke(q, skin);
        });
        Eye(p, -29, -high * .16f);
    }

    static void Eye(Pen p, float x, float y)
    {
        p.Dot(x, y, 6, Cream);
        p.Dot(x - 1, y, 4, Plum);
    }

    static void Spots(Pen p, SKColor skin) => p.Spots("-8,-9 6,-4 0,-14 16,-2 -14,-2", 3.4f, 3.4f, skin.Dark(.3f));

    static void Stripe(Pen p, SKColor skin) => p.Line(skin.Dark(.3f), 4, -22, -2, 4, -5, 30, 0);

    static void Bars(Pen p, SKColor skin)
    {
        for (int i = 0; i < 5; i++)
            p.Line(skin.Dark(.35f), 4, -14 + i * 9, -22, -10 + i * 9, -6);
    }

    static void Scales(Pen p, SKColor skin)
    {
        for (int i = 0; i < 12; i++)
            p.Edge("M-5,-5 C5,-5 5,5 -5,5".Path().At(-10 + i % 4 * 10, -12 + i / 4 * 10), skin.Light(.4f), 2.8f);
    }

    static void Flat(Pen p, string color, bool spots)
    {
        var skin = Hex("#" + color);
        p.Form("M26,0 L46,-16 L42,0 L46,16 Z".Soft(5), skin.Dark(.12f), 4);
        p.Form(Hem.Scallop.Cloth(-30, -22, 58, 44, 7, 6).Soft(16), skin.Dark(.15f), 3);
        p.Form("-44,0 -22,-24 8,-24 30,0 8,24 -22,24", skin, 7, q =>
        {
            if (spots)
                q.Spots("-6,-10 8,6 14,-10 -10,12 0,0", 4.6f, 4.6f, skin.Light(.45f));
        });
        Eye(p, -28, -8);
        Eye(p, -18, -13);
    }

    static void Bill(Pen p, string color, float high, float bill)
    {
        var skin = Hex("#" + color);
        p.Form(Shape.Poly(-16, -3, -18 - bill, 2, -16, 6).Soft(2), skin.Dark(.2f), 2);
        p.Put(8, 0, .82f, q => Swim(q with { Width = 6 }, color, high));
        if (high > 12)
            p.Form("M-4,-14 L2,-42 L24,-14 Z".Soft(5), skin.Dark(.15f), 4);
    }

    static void Round(Pen p, string color, SKColor belly)
    {
        var skin = Hex("#" + color);
        p.Form("M-4,-26 L12,-48 L16,-20 Z".Soft(5), skin.Dark(.12f), 3);
        p.Form("M-4,26 L12,48 L16,20 Z".Soft(5), skin.Dark(.12f), 3);
        p.Form("M24,-12 L40,-14 L40,14 L24,12 Z".Soft(6), skin.Dark(.12f), 3);
        p.Oval(-4, 0, 33, 32, skin, 9, q => q.Flat(Shape.Oval(-10, 22, 30, 18), belly));
        Eye(p, -22, -6);
        p.Line(Plum, 3, -33, 6, -27, 9, -22, 6);
    }

    static void Rock(Pen p)
    {
        p.Form("M-22,-16 L-14,-36 L-6,-22 L4,-38 L10,-20 L20,-32 L22,-10 Z".Soft(3), Ember, 3);
        Swim(p, "E0663F", 23, Bars);
    }

    static void Squid(Pen p)
    {
        foreach (int y in new[] { -14, -5, 5, 14 })
            p.Cord(Hex("#F3A9B8"), 5, -6, y * .7f, -24, y * 1.4f, -42, y * 1.9f);
        p.Form("M18,-18 L44,-24 L44,24 L18,18 Z".Soft(10), Hex("#EE8FA6"), 4);
        p.Form("-16,-16 12,-18 38,0 12,18 -16,16 -20,0", Hex("#F7B7C4"), 7);
        Eye(p, -8, -5);
        Eye(p, -8, 8);
    }

    static void Puffer(Pen p)
    {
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
        p.Spots("10,2 6,12 2,22", 3, 3, Persimmon);
        Eye(p, -4, -26);
    }

    static void Octopus(Pen p)
    {
        foreach (var (x, y) in new[] { (-38f, 18f), (-22f, 32f), (22f, 32f), (38f, 18f), (-7f, 34f), (8f, 34f) })
            p.Cord(Hex("#D9637A"), 9, x * .4f, 6, x * .9f, 12, x, y);
        p.Form("M-30,8 C-42,-60 42,-60 30,8 C18,20 -18,20 -30,8 Z", Hex("#E8788C"), 9);
        p.Both(q => q.Dot(11, -10, 4.6f, Plum));
        p.Line(Plum, 3.4f, -5, 2, 0, 5, 5, 2);
    }

    static void Eel(Pen p)
    {
        p.Cord("M-36,-16 C-14,-40 4,-8 -4,8 C-10,28 20,38 40,12", Hex("#6FA86B"), 17);
        p.Edge("M-30,-14 C-12,-32 -2,-6 -10,8 C-14,22 18,32 36,14", Hex("#B9DE9C"), 4);
        Eye(p, -36, -18);
    }

    static void Lantern(Pen p)
    {
        p.Cord("M-10,-18 C-14,-44 -40,-44 -42,-28", Hex("#5A5488"), 4);
        using (var light = Ink.Glow(-42, -22, 22, Butter, Butter.A(0)))
            p.Canvas.DrawCircle(-42, -22, 22, light);
        p.Oval(-42, -22, 7, 7, Butter, 2, null, 3);
        p.Put(6, 6, .92f, q => Swim(q, "5F5A94", 24));
        for (int i = 0; i < 4; i++)
            p.Flat(Shape.Poly(-38 + i * 8, 12, -32 + i * 8, 12, -35 + i * 8, 20), White);
    }

    static void Ray(Pen p)
    {
        p.Cord("M18,8 C32,18 40,30 46,44", Hex("#6F8FB8"), 4);
        p.Form("M-40,6 C-30,-10 -18,-38 0,-42 C8,-26 34,-8 46,-8 C36,10 22,18 8,18 C-8,34 -26,26 -40,6 Z", Hex("#7FA8CC"), 8, q =>
            q.Spots("0,-22 12,-8 -8,-8 -4,10", 4, 4, Hex("#BFD8EA"))
        );
        Eye(p, -24, 0);
        Eye(p, -14, 12);
    }

    static void Lobster(Pen p)
    {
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
            foreach (int y in new[] { 8, 18, 28 })
                q.Line(Ember.Dark(.25f), 3.4f, -18, y, 0, y + 4, 18, y);
        });
        p.Both(q => q.Dot(6, -14, 3.6f, Plum));
    }

    static void Koi(Pen p)
    {
        Swim(p, "F7C23E", 21, (q, skin) =>
        {
            q.Flat("-14,-24 6,-22 8,-4 -8,0", Persimmon);
            q.Flat("16,-8 28,-6 26,8 14,6", Persimmon);
        });
        p.Line(Honey.Dark(.35f), 3, -42, 8, -46, 16);
        p.Form(Shape.Star(30, -32, 13, .3f, 4), White, 0, null, 2.6f);
    }

    static void Wink(Pen p)
    {
        p.Put(0, 0, 1, q => Icons.Fish(q, Hex("#C98AD6")));
        p.Dot(-25, -3, 7.4f, Hex("#C98AD6"));
        p.Line(Plum, 4, -32, -4, -25, 1, -19, -4);
        p.Put(30, -32, .34f, q =>
            q.Form("M0,38 C-34,16 -44,-2 -40,-18 C-35,-36 -12,-36 0,-16 C12,-36 35,-36 40,-18 C44,-2 34,16 0,38 Z", Rose, 6, null, 9)
        );
    }

    static void Whiskers(Pen p)
    {
        Swim(p, "7C6A86", 27, Spots);
        foreach (var (x, y) in new[] { (-48f, 24f), (-36f, 34f), (-48f, -10f) })
            p.Line(Hex("#4A3F57"), 4, -40, 8, (x - 40) / 2 - 4, (y + 8) / 2, x, y);
        p.Line(White, 4, -36, -16, -22, -18);
    }
}
