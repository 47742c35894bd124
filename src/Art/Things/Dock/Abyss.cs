/*
 * Paints the underwater scenery as separate pictures: the water with its waves, rays of light,
 * wrecks, the bottom and pieces of weed. `Family` finds a picture's own measures and its drawing
 * in `all`, fits the canvas to those measures and runs the drawing. Each method can therefore use
 * fixed coordinates whatever size is asked for. The layers share a few blues, and `Kelp` and `Tip`
 * share `Blade` and the place of the stem.
 */
using SkiaSharp;
using static Mewbay.Art.Pal;

namespace Mewbay.Art;

/// <summary>Below the surface of the bay, where the big one lives. The farther down, the less is left of the light.</summary>
static class Abyss
{
    const float Wide = 1120,
        High = 1560;

    static readonly SKColor far = Hex("#1C6A92"),
        near = Hex("#114468"),
        ground = Hex("#0F3358");

    /// <summary>
    /// The measures belong to the coordinates inside each drawing: `Ground` fades out down to 520,
    /// and the stem of the weed stands at 95, half of 190. Change both together.
    /// </summary>
    static readonly Dictionary<string, (float Width, float Height, Action<Pen> Draw)> all = new()
    {
        ["water"] = (Wide, High, Water),
        ["rays"] = (Wide, High, Rays),
        ["wrecks"] = (Wide, 900, Wrecks),
        ["ground"] = (Wide, 520, Ground),
        ["kelp"] = (190, 200, Kelp),
        ["kelp-tip"] = (190, 200, Tip),
    };

    public static readonly Family Family = new("deep", [.. all.Keys], (c, name, w, h) =>
    {
        // A name that isn't in `all` throws here.
        var (width, height, draw) = all[name];
        Art.Family.Fit(c, w, h, width, height);
        draw(new(c));
    });

    /// <summary>Its upper edge are the waves, seen from the side.</summary>
    static void Water(Pen p)
    {
        // Begins with a curve and has no starting point, so that the filled water and both edges
        // can each put their own before it. It ends at 1140, 20 beyond the picture, like the start
        // at -20, which hides the ends of the strokes.
        const string Waves =
            "C70,4 120,40 190,26 C260,10 300,2 380,22 C450,40 500,34 570,18 C640,4 700,8 770,26 C840,42 900,26 960,14 C1020,4 1070,14 1140,26";
        SKColor[] colors = [Hex("#7FDCD8"), Hex("#3FAFC2"), Hex("#2583A8"), Hex("#175C8A"), Hex("#10406C"), Hex("#0B2A50"), Hex("#081F3E")];
        using (var depth = Ink.Grad(0, 0, 0, High, colors))
            p.Canvas.DrawPath(Shape.Svg($"M-20,24 {Waves} L1140,{High + 20} L-20,{High + 20} Z"), depth);
        p.Edge(Shape.Svg($"M-20,48 {Waves}").At(0, 16), White.A(.25f), 12);
        p.Edge(Shape.Svg($"M-20,24 {Waves}"), White.A(.9f), 9);
    }

    /// <summary>Light that the waves have broken.</summary>
    static void Rays(Pen p)
    {
        // `length` is the height at which a ray ends, and `foot` is what it gains in width on the
        // way. The first is 50 wide at 40; at 900 it has moved left by 198 and is 50 + 150 = 200
        // wide, from -108 to 92.
        foreach (var (x, top, foot, length, strength) in new[]
            {
                (90f, 50f, 150f, 900f, .3f),
                (270f, 26f, 90f, 700f, .22f),
                (420f, 70f, 230f, 1160f, .32f),
                (640f, 34f, 120f, 800f, .24f),
                (790f, 60f, 190f, 1020f, .3f),
                (980f, 30f, 110f, 640f, .2f),
            })
        {
            // Fades to nothing exactly at the ray's lower end, so no edge shows there.
            using var light = Ink.Grad(0, 40, 0, length, Hex("#D8FFF0").A(strength), Hex("#9FE8E0").A(0));
            light.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 9);
            p.Canvas.DrawPath(Shape.Poly(x, 40, x + top, 40, x + top - length * .22f + foot, length, x - length * .22f, length), light);
        }
    }

    /// <summary>Others have tried before. Their boats lie at the back, pale with distance.</summary>
    static void Wrecks(Pen p)
    {
        // The layer keeps the wrecks apart from what is already on the canvas. The shade at the
        // end is painted only where this layer has colour; without the layer it would darken the
        // water above the hills too.
        p.Canvas.SaveLayer();
        const string Hills = "C60,250 90,330 170,350 C250,368 270,440 380,452 C520,468 600,430 700,440 C800,448 850,360 930,330 C1010,300 1060,230 1140,250",
            Plain = "C80,400 140,480 260,500 C420,524 560,500 700,510 C860,520 930,450 1020,440 C1080,432 1110,400 1140,410";
        p.Flat($"M-20,920 L-20,300 {Hills} L1140,920 Z", far);
        p.Flat($"M-20,920 L-20,430 {Plain} L1140,920 Z", far.Dark(.12f));
        // The boat is drawn around its own origin, then placed, enlarged and tilted, so its
        // numbers are not those of the picture.
        p.Put(330, 470, 1.25f, -17, q =>
        {
            var hull = far.Dark(.24f);
            q.Flat("M-118,-62 C-60,-48 60,-48 118,-62 C108,-20 80,4 44,8 L-44,8 C-80,4 -108,-20 -118,-62 Z".Soft(8), hull);
            q.Line(hull, 9, 6, -50, 0, -208);
            q.Flat("M4,-204 L66,-176 L46,-168 L60,-150 L2,-154 Z".Soft(4), hull);
            q.Dot(-38, -26, 9, far);
            q.Dot(0, -24, 9, far);
        });
        p.Put(800, 500, 1, 24, q =>
        {
            var hull = far.Dark(.22f);
            q.Flat("M-84,-56 C-40,-48 40,-48 84,-56 C84,-10 50,10 0,10 C-50,10 -84,-10 -84,-56 Z".Soft(8), hull);
            q.Line(hull, 6, 30, -50, 92, -170, 130, -150);
        });
        using var dark = Ink.Grad(0, 330, 0, 860, ground.A(0), ground.A(.95f));
        // Keeps the empty part above the hills clear, although the rectangle covers the whole
        // picture.
        dark.BlendMode = SKBlendMode.SrcATop;
        p.Canvas.DrawRect(0, 0, Wide, 900, dark);
        p.Canvas.Restore();
    }

    /// <summary>The bottom, with rocks that have ears.</summary>
    static void Ground(Pen p)
    {
        void Rock(float x, float y, float size) => p.Put(x, y, size, q =>
            q.Form(
                "M-120,60 C-128,0 -112,-40 -94,-60 L-92,-104 L-58,-78 C-20,-90 20,-90 54,-78 L88,-104 L90,-58 C114,-36 128,10 120,60 Z".Soft(14),
                near,
                10,
                r => r.Both(eye => eye.Line(ground, 5, 24, -22, 36, -14, 48, -22)),
                4
            )
        );
        // The rocks come before the ground, which hides their flat feet: this one reaches down to
        // 190 + 60 * 1.15 = 259, well below the ground's edge there.
        Rock(150, 190, 1.15f);
        Rock(1000, 170, .9f);
        p.Flat("M-20,540 L-20,210 C120,150 260,230 420,226 C620,222 760,160 900,176 C1010,188 1080,170 1140,186 L1140,540 Z", ground);
        p.Edge("M-20,210 C120,150 260,230 420,226 C620,222 760,160 900,176 C1010,188 1080,170 1140,186", near.Light(.16f), 7);
        foreach (var (x, y, size) in new[] { (60f, 300f, 46f), (960f, 250f, 40f), (1060f, 360f, 34f) })
        {
            Icons.Draw(p.Canvas, "starfish", x, y, size);
            // A veil in the colour of the ground mutes the starfish, so that it seems to lie in
            // the same dim light.
            p.Flat(Shape.Oval(x, y, size * .62f, size * .62f), ground.A(.45f));
        }
        // Ends in the colour that `Water` has at its deepest, so the two darken alike.
        using var dark = Ink.Grad(0, 230, 0, 520, Hex("#081F3E").A(0), Hex("#081F3E").A(.8f));
        p.Canvas.DrawRect(0, 230, Wide, 290, dark);
    }

    /// <summary>
    /// Stands after `Family`, but is read only when weed is drawn.
    /// </summary>
    static readonly SKColor leaf = Hex("#2C7F78");

    /// <summary>A length of weed; the next one grows from its top.</summary>
    static void Kelp(Pen p)
    {
        Blade(p, -1, 150);
        Blade(p, 1, 76);
        // Runs 14 beyond the picture at both ends, so that stacked lengths join without a gap.
        // Drawn last, it covers the feet of the leaves.
        p.Cord(leaf.Dark(.2f), 13, 95, 214, 95, -14);
    }

    static void Tip(Pen p)
    {
        Blade(p, -1, 168);
        Blade(p, 1, 120);
        // The foot is 14 wide around x = 95, which suits the stem of 13 below it.
        p.Form("M88,200 C70,130 74,70 100,10 C124,70 122,140 102,200 Z".Soft(6), leaf, 8);
    }

    /// <summary>
    /// The leaf is drawn to the right and mirrored for side -1. It reaches 84 from the stem, to 179
    /// or 11, and so stays within the 190.
    /// </summary>
    static void Blade(Pen p, int side, float y) => p.Put(95, y, 1, q =>
        (q with { Mirrored = side < 0 }).Form("M0,6 C20,-44 56,-66 84,-70 C80,-30 50,10 0,14 Z".Soft(6), leaf, 7, r =>
            r.Line(leaf.Dark(.25f), 3, 6, 4, 40, -26, 66, -52)
        )
    );
}
