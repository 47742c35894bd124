using SkiaSharp;
using static Mewbay.Art.Pal;

namespace Mewbay.Art;

/// The fish of the bay, "fish/01" to "fish/30"; 100 wide, heading left. Until one is caught it is a black shape, so none has the outline of another.
static class Fishes
{
    static readonly Action<Pen>[] all =
    [
        Sardines,
        Goby,
        Anchovy,
        Mackerel,
        SandDab,
        Bream,
        Herring,
        Flounder,
        Squid,
        Garfish,
        Mullet,
        Rockfish,
        Puffer,
        Seahorse,
        p => p.Put(0, 12, .84f, Octopus),
        Bass,
        Eel,
        Lantern,
        Tuna,
        Ray,
        Salmon,
        Swordfish,
        Moonfish,
        Lobster,
        Marlin,
        Coelacanth,
        Sunfish,
        Koi,
        Wink,
        Whiskers,
    ];

    public static readonly Family Family = Icons.Numbered("fish", all);

    const string Fork = "M24,0 L46,-22 L40,0 L46,22 Z",
        Fan = "M22,-4 C32,-22 48,-18 47,0 C48,18 32,22 22,4 Z",
        Sickle = "M26,-3 C36,-8 40,-24 47,-36 C43,-14 43,14 47,36 C40,24 36,8 26,3 Z";

    /// `back` and `belly` are its height above and below the nose.
    static void Body(Pen p, SKColor skin, float back, float belly, Action<Pen, SKColor>? marks = null, float nose = -45, float end = 30)
    {
        float At(float share) => nose + (end - nose) * share;
        var outline = Shape.Blob(nose, 2, At(.22f), -back * .8f, At(.55f), -back, At(.93f), -back * .26f, end, 0, At(.93f), belly * .26f, At(.55f), belly, At(.22f), belly * .8f);
        p.Form(outline, skin, 7, q =>
        {
            q.Flat(Shape.Oval(At(.46f), belly * 1.08f, (end - nose) * .56f, belly * .72f), Cream);
            marks?.Invoke(q, skin);
        });
    }

    static void Fin(Pen p, SKColor skin, string outline, float soft = 4) => p.Form(outline.Path().Soft(soft), skin.Dark(.14f), 3);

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
            p.Line(skin.Dark(.35f), 4, -14 + i * 9, -24, -10 + i * 9, -6);
    }

    static void Scales(Pen p, SKColor skin)
    {
        for (int i = 0; i < 12; i++)
            p.Edge("M-5,-5 C5,-5 5,5 -5,5".Path().At(-10 + i % 4 * 10, -10 + i / 4 * 9), skin.Light(.4f), 2.8f);
    }

    /// Never alone.
    static void Sardines(Pen p)
    {
        foreach (var (x, y, turn) in new[] { (14f, -27f, 4f), (-12f, 0f, -3f), (16f, 27f, 2f) })
            p.Put(x, y, .68f, turn, q =>
            {
                q = q with { Width = 6.4f };
                Fin(q, Hex("#9CC4DE"), Fork);
                Body(q, Hex("#9CC4DE"), 13, 13, Stripe);
                Eye(q, -30, -2);
            });
    }

    /// Rests on its fins, and looks up to nobody.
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
        Eye(p, -32, -16);
        p.Line(Plum, 3, -46, 6, -38, 9, -32, 6);
    }

    /// Thin as a leaf, with its mouth open.
    static void Anchovy(Pen p)
    {
        var skin = Hex("#8FB0D8");
        Fin(p, skin, "M28,0 L46,-15 L41,0 L46,15 Z");
        Fin(p, skin, "M4,-6 L10,-20 L18,-5 Z", 3);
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
        foreach (int x in new[] { 8, 18 })
            foreach (int side in new[] { -1, 1 })
                p.Form(Shape.Poly(x - 5, side * 9, x + 4, side * 19, x + 6, side * 7).Soft(2), skin.Dark(.14f), 2, null, 4);
        Body(p, skin, 15, 15, Bars);
        Eye(p, -30, -3);
    }

    /// Under the sand, but for the eyes.
    static void SandDab(Pen p)
    {
        var (skin, sand) = (Hex("#C9A878"), Hex("#F0DDB0"));
        Fin(p, skin, "M26,14 L40,-14 L48,-8 L44,16 Z");
        p.Form("M-40,24 C-38,0 -16,-8 0,-6 C18,-4 32,8 34,24 Z", skin, 5, q => q.Spots("2,4 16,8 -20,8", 5, 3.4f, skin.Dark(.2f)));
        foreach (int x in new[] { -24, -6 })
        {
            p.Oval(x, -10, 10, 11, skin, 4);
            p.Dot(x, -11, 6, Cream);
            p.Dot(x - 1, -11, 4, Plum);
        }
        p.Form("M-49,32 C-44,16 -30,22 -18,14 C-4,8 6,20 20,14 C34,10 44,20 49,32 C30,38 -30,38 -49,32 Z", sand, 6, q =>
            q.Spots("-30,26 -10,22 12,27 32,24", 3, 2, sand.Dark(.25f))
        );
    }

    static void Bream(Pen p)
    {
        var skin = Hex("#F2929A");
        Fin(p, skin, Fork);
        p.Form("M-22,-22 L-16,-42 L-8,-34 L-1,-45 L6,-33 L14,-40 L17,-27 L25,-30 L24,-8 Z".Soft(2), skin.Dark(.14f), 3);
        Fin(p, skin, "M4,24 L10,40 L24,16 Z");
        p.Form("-45,6 -36,-18 -18,-31 4,-27 24,-7 30,0 24,7 4,26 -18,28 -36,18", skin, 7, q => q.Flat(Shape.Oval(-10, 30, 38, 16), Cream));
        Eye(p, -27, -6);
        p.Dot(-44, 8, 4, skin.Dark(.3f));
    }

    /// Leaps, as anybody would who is as loved as this.
    static void Herring(Pen p)
    {
        var skin = Hex("#7FC0C8");
        Fin(p, skin, "M26,18 L16,47 L34,37 L50,25 L36,12 Z", 3);
        Fin(p, skin, "M-4,-16 L10,-32 L14,-12 Z", 3);
        Fin(p, skin, "M-10,4 L-8,24 L6,8 Z", 3);
        p.Form("-47,14 -38,-8 -16,-21 8,-17 26,2 36,24 28,26 14,12 -6,5 -22,10 -38,20", skin, 7, q =>
        {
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
        p.Form(hem, skin.Dark(.18f), 3);
        p.Form("-48,0 -24,-13 4,-17 36,0 4,17 -24,13", skin, 6, q => q.Spots("-4,-7 8,5 16,-6 -10,8 0,0", 4, 3.4f, skin.Light(.45f)));
        Eye(p, -31, -3);
        Eye(p, -20, -7);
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

    /// Long in front, long behind.
    static void Garfish(Pen p)
    {
        var skin = Hex("#6FBFA8");
        Fin(p, skin, "M34,0 L48,-12 L44,0 L48,12 Z", 3);
        Fin(p, skin, "M20,-5 L26,-17 L34,-4 Z", 2);
        Fin(p, skin, "M20,5 L26,17 L34,4 Z", 2);
        p.Form("M-49,-4 L-12,-8 C4,-12 24,-6 37,-2 L37,3 C24,8 4,10 -10,8 L-20,4 L-46,3 Z".Soft(3), skin, 5, q => q.Flat(Shape.Oval(10, 9, 30, 6), Cream));
        Eye(p, -9, -2);
    }

    /// Business in front, party at the back.
    static void Mullet(Pen p)
    {
        var skin = Hex("#A9B4C4");
        foreach (var (y, end) in new[] { (-30f, -40f), (-12f, -16f), (10f, 12f), (28f, 38f) })
            p.Cord(skin.Dark(.2f), 7, 16, y * .15f, 32, y * .9f, 47, end);
        Fin(p, skin, "M-12,-16 L0,-34 L12,-12 Z");
        Body(p, skin, 18, 18, Stripe, end: 26);
        Eye(p, -29, -4);
    }

    /// Prefers the drums.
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

    /// Sings the low notes of the tide.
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
        p.Flat("M-46,-12 L-28,4 L-46,18 L-38,4 Z".Soft(3), Rose);
        Eye(p, -22, -9);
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
        p.Oval(-42, -24, 8, 8, Butter, 2, null, 4);
        p.Dot(-44, -27, 2.6f, White);
        p.Put(6, 6, .92f, q => Deep(q));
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
        p.Cord("M18,8 C32,18 40,30 46,44", Hex("#6F8FB8"), 4);
        p.Form("M-40,6 C-30,-10 -18,-38 0,-42 C8,-26 34,-8 46,-8 C36,10 22,18 8,18 C-8,34 -26,26 -40,6 Z", Hex("#7FA8CC"), 8, q =>
            q.Spots("0,-22 12,-8 -8,-8 -4,10", 4, 4, Hex("#BFD8EA"))
        );
        Eye(p, -24, 0);
        Eye(p, -14, 12);
    }

    /// On its way home, which is upwards.
    static void Salmon(Pen p) => p.Put(0, 2, .98f, 32, q =>
        {
            var skin = Hex("#F59A7C");
            Fin(q, skin, "M24,-3 L45,-17 L45,17 L24,3 Z", 4);
            Fin(q, skin, "M-8,-15 L-2,-32 L12,-13 Z", 3);
            Fin(q, skin, "M16,-8 L24,-20 L26,-6 Z", 2);
            Fin(q, skin, "M4,13 L10,30 L20,9 Z", 3);
            q.Form("M-50,10 C-52,-2 -42,-12 -28,-15 C-6,-20 14,-12 29,-4 L29,4 C12,16 -8,19 -28,16 C-36,15 -40,14 -44,2 Z".Soft(3), skin, 7, r =>
            {
                r.Flat(Shape.Oval(-4, 19, 38, 9), Cream);
                Spots(r, skin);
            });
            Eye(q, -28, -4);
        });

    static void Swordfish(Pen p)
    {
        var skin = Hex("#5F7FB8");
        Fin(p, skin, "M26,-2 L48,-26 L38,0 L48,26 L26,2 Z", 2);
        Fin(p, skin, "M-8,-8 C-4,-26 2,-34 14,-40 C8,-26 10,-18 12,-8 Z", 2);
        p.Form("M-49,-3 L-20,-10 C0,-16 18,-8 30,-3 L30,4 C16,13 -4,15 -18,10 L-24,4 L-49,1 Z".Soft(2), skin, 6, q => q.Flat(Shape.Oval(4, 14, 30, 8), Cream));
        Eye(p, -14, -3);
    }

    /// Full once a month. Not today.
    static void Moonfish(Pen p)
    {
        var skin = Hex("#C9C2E8");
        Fin(p, skin, "M26,-26 L46,-46 L46,-22 Z", 3);
        Fin(p, skin, "M26,26 L46,46 L46,22 Z", 3);
        p.Form(Shape.Cut(Shape.Oval(-6, 0, 38, 40), Shape.Oval(20, 0, 30, 28)).Soft(6), skin, 9, q => q.Spots("-20,18 -10,28 -28,6", 4, 4, Butter));
        Eye(p, -26, -10);
        p.Line(Plum, 3, -41, 5, -35, 8, -30, 5);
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

    /// Its sail is up from head to tail.
    static void Marlin(Pen p)
    {
        var skin = Hex("#3F6FB0");
        p.Form("M-22,-6 C-26,-30 -18,-46 -4,-44 C4,-34 14,-42 22,-30 C24,-20 28,-14 30,-4 Z".Soft(3), Hex("#7C8FD8"), 5, q =>
        {
            foreach (int x in new[] { -12, 0, 12 })
                q.Line(skin, 3, x, -50, x + 2, 0);
        });
        Fin(p, skin, "M28,-2 L47,-20 L40,4 L47,28 L28,8 Z", 2);
        p.Form("M-50,4 L-26,-6 C-6,-12 16,-6 32,0 L32,7 C16,18 -8,20 -22,15 L-30,9 Z".Soft(2), skin, 6, q => q.Flat(Shape.Oval(0, 19, 30, 8), Cream));
        Eye(p, -20, 2);
    }

    /// Has had legs in mind for a very long time.
    static void Coelacanth(Pen p)
    {
        var skin = Hex("#5E6E9C");
        foreach (var (x, y, turn) in new[] { (-16f, 16f, 30f), (8f, 14f, 8f), (10f, -14f, 160f), (-12f, -18f, 190f) })
            p.Form("M-4,0 L-4,12 C-16,20 -10,30 0,30 C10,30 16,20 4,12 L4,0 Z".Path().At(x, y, .8f, turn), skin.Dark(.14f), 3);
        p.Form("M22,-8 C34,-26 44,-22 42,-8 L50,-5 L50,5 L42,8 C44,22 34,26 22,8 Z".Soft(3), skin.Dark(.14f), 3);
        Body(p, skin, 21, 21, Scales);
        Eye(p, -31, -4);
    }

    /// Ends behind its fins, and doesn't mind.
    static void Sunfish(Pen p)
    {
        var skin = Hex("#9FB4C8");
        Fin(p, skin, "M4,-22 L22,-49 L28,-16 Z");
        Fin(p, skin, "M4,22 L22,49 L28,16 Z");
        p.Form(Shape.Union([.. Enumerable.Range(-2, 5).Select(i => Shape.Oval(28 - i * i * 1.4f, i * 11, 8, 7))]), skin.Dark(.14f), 3);
        p.Oval(-6, 0, 36, 30, skin, 9, q => q.Flat(Shape.Oval(-12, 22, 32, 18), Cream));
        Eye(p, -26, -6);
        p.Line(Plum, 3, -37, 6, -31, 9, -26, 6);
    }

    /// Wears veils.
    static void Koi(Pen p)
    {
        var skin = Hex("#F7C23E");
        foreach (string veil in new[] { "M16,0 C28,-12 34,-34 48,-42 C46,-26 50,-14 36,-2 Z", "M16,0 C28,12 34,34 48,42 C46,26 50,14 36,2 Z", "M-8,14 C-10,28 2,42 14,44 C8,32 14,24 10,14 Z", "M-14,-16 C-10,-34 8,-38 18,-34 C10,-26 12,-18 10,-10 Z" })
            p.Form(veil, Hex("#FFE9B4"), 4);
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
        p.Put(30, 0, .5f, 90, q => q.Form("M0,38 C-34,16 -44,-2 -40,-18 C-35,-36 -12,-36 0,-16 C12,-36 35,-36 40,-18 C44,-2 34,16 0,38 Z", Rose, 6, null, 9));
        Fin(p, skin, "M-14,-18 C-12,-34 4,-36 8,-14 Z");
        Body(p, skin, 22, 24, Scales, end: 20);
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
        foreach (string whisker in new[] { "-38,8 -48,18 -46,40", "-34,12 -34,30 -20,44", "-24,14 -14,30 4,36" })
            p.Edge(whisker.Curve(), Hex("#4A3F57"), 5);
        Eye(p, -25, -4);
        p.Line(White, 5, -34, -16, -20, -17);
    }
}
