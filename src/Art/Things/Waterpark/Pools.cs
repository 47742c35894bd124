/*
 * Draws the pools and what stands around them, each in the colours of a theme. A pool is three
 * layers over one outline: Water fills Surface, Light draws the net clipped to it, and Rim fills
 * the ring between Surface and Shore. Whole stacks them at once, while Waters, Ripples and Rims
 * give them singly, so that the light can change between the other two. Slides, boards and
 * fountains are built from the ground up, and Slide and Roofs share the method Roof.
 */
using Mewbay.Game;
using SkiaSharp;
using static Mewbay.Art.Pal;

namespace Mewbay.Art;

/// <summary>The wet side: the pool itself, the slide, the diving board and the fountain.</summary>
static class Pools
{
    /// <summary>
    /// Has to stay above the families that use it, since their initialisers read it in the order of
    /// the text. Each theme here also needs an outline in ParkLines.Basins under its Word.
    /// </summary>
    static readonly Theme[] basins = [Theme.Grove, Theme.Tide, Theme.Frog, Theme.Rainbow];

    /// <summary>A whole pool for menus. In the park its water moves, so there it comes in layers: "basin", "ripples", "rim".</summary>
    public static readonly Family Whole = Layer("pool", (p, theme) =>
            {
                // The rim comes last to cover the edge of the water and the cut ends of the net.
                Water(p, theme);
                Light(p, theme, 0);
                Rim(p, theme);
            }),
        Waters = Layer("basin", Water),
        Rims = Layer("rim", Rim);

    /// <summary>The net of light on the ground, at three moments that pass into each other.</summary>
    public static readonly Family Ripples = Furniture.Family<(Theme Theme, int Moment)>(
        "ripples",
        basins.SelectMany(theme => Enumerable.Range(0, Pool.Moments).Select(moment => (theme, moment))).ToDictionary(x => $"{x.theme.Word}-{x.moment}"),
        (p, x) => Light(p, x.Theme, x.Moment)
    );

    /// <summary>
    /// Feeds slides and roofs alike, so that each slide has its roof. A theme added here needs a
    /// chute in ParkLines.Chutes.
    /// </summary>
    static readonly Theme[] slides =
    [
        Theme.Grove,
        Theme.Lemon,
        Theme.Tide,
        Theme.Summer,
        Theme.Mushroom,
        Theme.Jungle,
        Theme.Frog,
        Theme.DeepSea,
        Theme.Carousel,
        Theme.Coconut,
        Theme.Lanterns,
        Theme.Starlight,
        Theme.Bunny,
    ];

    /// <summary>A slide, and the roof of its tower alone, for whoever stands below it.</summary>
    public static readonly Family Slides = Furniture.Family("slide", slides, theme => theme, Slide),
        Roofs = Furniture.Family("roof", slides, theme => theme, Roof);

    public static readonly Family Boards = Furniture.Family<Theme>(
        "diving",
        [Theme.Grove, Theme.Linen, Theme.Tide, Theme.Summer, Theme.Picnic, Theme.Jungle, Theme.Frog, Theme.DeepSea, Theme.Royal, Theme.Flamingo, Theme.Lanterns, Theme.Starlight],
        theme => theme,
        Board
    );

    public static readonly Family Fountains = Furniture.Family<Theme>(
        "fountain",
        [Theme.Grove, Theme.Tide, Theme.Blossom, Theme.DeepSea, Theme.Royal, Theme.Lanterns, Theme.Starlight, Theme.Bunny],
        theme => theme,
        Fountain
    );

    /// <summary>
    /// One list for all layers of a pool, so that a theme found in one is found in the others.
    /// </summary>
    static Family Layer(string word, Action<Pen, Theme> draw) => Furniture.Family(word, basins, theme => theme, draw);

    static SKPath Shore(Theme t) => ParkLines.Basins[t.Word].Path.Soft(50);

    static SKPath Surface(Theme t)
    {
        // Transform changes a path in place, so it works on a copy. Scaling about the origin makes
        // the rim a tenth of the half width at the sides and .14 of the half height above and
        // below: 40 for a half width of 400. The caller owns the result.
        var water = new SKPath(Shore(t));
        water.Transform(SKMatrix.CreateScale(.9f, .86f));
        return water;
    }

    static void Water(Pen p, Theme t)
    {
        using var water = Surface(t);
        p.Form(water, Hex("#6FD3DA"), 0, q =>
        {
            using (var depth = Ink.Grad(0, -200, 0, 200, Hex("#43B0C6"), Hex("#9BE8E4")))
                q.Canvas.DrawRect(-430, -220, 860, 440, depth);
            q.Edge(water.At(0, 14), Hex("#2F8FAA").A(.35f), 22);
        });
    }

    /// <summary>Water gathers the sun into a net with wide meshes.</summary>
    static void Light(Pen p, Theme t, int moment)
    {
        // The 9 in the knots' x is the middle of these 19 columns and has to follow a change.
        const int Across = 19,
            Down = 14;
        // The same seed for each moment gives each knot the same starting angle. Only the share of
        // a turn added below differs, so the knots circle and the last moment leads back to the
        // first.
        var random = new Random(5);
        var knots = new SKPoint[Down, Across];
        for (int row = 0; row < Down; row++)
        for (int x = 0; x < Across; x++)
        {
            // The cast is needed: whole numbers would divide to 0 and all moments would look the
            // same.
            var (sin, cos) = MathF.SinCos(MathF.Tau * (random.NextSingle() + moment / (float)Pool.Moments));
            // Spreads the lower rows, as if they were nearer: from .8 in the first to 1.255 in the
            // last.
            float near = .8f + row * .035f;
            knots[row, x] = new((x - 9) * 50 * near + 15 * cos, -214 + row * 33 + ((row + x) % 2 == 0 ? -8 : 8) + 9 * sin);
        }
        var net = new SKPathBuilder();
        void Thread(SKPoint a, SKPoint b)
        {
            net.MoveTo(a);
            net.QuadTo((a.X + b.X) / 2, (a.Y + b.Y) / 2 + 5, b.X, b.Y);
        }
        for (int row = 0; row < Down; row++)
        for (int x = 0; x < Across; x++)
        {
            if (x + 1 < Across)
                Thread(knots[row, x], knots[row, x + 1]);
            // Only every second knot has a thread downwards. It joins a knot pushed down by 8 to
            // one pushed up by 8, which gives meshes like a honeycomb instead of squares.
            if (row + 1 < Down && (row + x) % 2 == 1)
                Thread(knots[row, x], knots[row + 1, x]);
        }
        using var threads = net.Detach();
        // Restore has to follow the drawing, or the clip would also cut off the rim that Whole
        // draws next.
        p.Canvas.Save();
        p.Canvas.ClipPath(Surface(t), SKClipOperation.Intersect, true);
        // A wide faint stroke under a narrow brighter one gives each thread a soft edge.
        p.Edge(threads, White.A(.16f), 9);
        p.Edge(threads, White.A(.3f), 3.4f);
        p.Canvas.Restore();
    }

    /// <summary>Tiles all around, and a ladder.</summary>
    static void Rim(Pen p, Theme t)
    {
        using var shore = Shore(t);
        using var water = Surface(t);
        p.Flat(Shape.Cut(shore.At(0, 14), shore), t.Frame.Dark(.2f));
        p.Form(Shape.Cut(shore, water), t.Soft, 9, q =>
        {
            // .1047 is a full turn divided by 60, so the joints go once around; the count and the
            // step belong together.
            for (int i = 0; i < 60; i++)
                q.Line(t.Frame.A(.4f), 4, 0, 0, MathF.Cos(i * .1047f) * 500, MathF.Sin(i * .1047f) * 290);
        });
        const string Rail = "M-34,218 L-34,138 C-34,112 -10,112 -10,132";
        // Both outlines come before both fills, which leaves an edge of 3.5 on each side of the
        // rail.
        p.Both(q => q.Edge(Rail, Pal.Line(Hex("#C9D3DE")), 14));
        p.Both(q => q.Edge(Rail, Hex("#DDE5EC"), 7));
        foreach (int y in new[] { 158, 184 })
            p.Box(-34, y, 68, 9, 4, Hex("#DDE5EC"), 2, null, 2.8f);
    }

    static void Slide(Pen p, Theme t)
    {
        Ink.Shadow(p.Canvas, -60, -3, 130, 16);
        foreach (int x in new[] { -150, -62 })
            Legs.Draw(p, t, x, 0, 20, 330, left: x < -100);
        // Seven rungs, from -40 to -304, ending below the platform.
        for (int y = -40; y > -320; y -= 44)
            p.Box(-146, y, 80, 12, 5, t.Dark.Light(.2f), 3, null, 3);
        var chute = ParkLines.Chutes[t.Word];
        string path = chute.Path;
        // The tube is closed: it gets a sheen and windows in place of the open strip of water.
        if (chute == ParkLines.Tube)
        {
            p.Edge(path, Pal.Line(t.Cloth), 71);
            p.Edge(path, t.Cloth, 62);
            p.Edge(path.Path().At(-4, -12), t.Cloth.Light(.4f), 16);
            // The windows' places are written for the tube's path and have to move with it.
            for (int i = 0; i < 3; i++)
                p.Flat(Shape.Oval(new[] { 44f, 40, 74 }[i], new[] { -282f, -210, -118 }[i], 10, 14), Hex("#CBEFF2"));
        }
        else
        {
            // Outline, chute and water lie over each other: 59 against 50 leaves an edge of 4.5,
            // and 27 leaves walls of 11.5 on each side.
            p.Edge(path, Pal.Line(t.Cloth), 59);
            p.Edge(path, t.Cloth, 50);
            p.Edge(path, Hex("#BFEDF2"), 27);
            p.Edge(path.Path().At(-2, -5), White.A(.7f), 6);
        }
        // Comes after the legs and the chute to cover their upper ends.
        p.Box(-176, -340, 124, 20, 8, t.Frame, 5);
        foreach (int x in new[] { -164, -66 })
            p.Box(x - 6, -430, 12, 94, 5, t.Frame, 3);
        // Drawn in the slide's own coordinates, so the picture from Roofs, laid at the same place,
        // fits over this one.
        Roof(p, t);
    }

    static void Roof(Pen p, Theme t)
    {
        p.Form("M-196,-414 C-170,-470 -140,-484 -115,-490 C-90,-484 -60,-470 -34,-414 Z", t.Cloth, 7);
        p.Form(t.Hem.Cloth(-192, -422, 154, 12, 14, 6).Soft(4), t.Glow, 5);
        Emblems.Draw(p, t.Emblem, -115, -496, .95f);
    }

    /// <summary>Stands on the right bank and reaches to the left.</summary>
    static void Board(Pen p, Theme t)
    {
        Ink.Shadow(p.Canvas, 60, -3, 74, 12);
        Legs.Draw(p, t, 30, 0, 18, 128, left: true);
        Legs.Draw(p, t, 92, 0, 18, 128);
        foreach (int y in new[] { -34, -66, -98 })
            p.Box(34, y, 56, 10, 4, t.Dark.Light(.2f), 3, null, 3);
        // Thins from 20 at the right to 14 at the free end, which reaches far beyond the legs at
        // 30 and 92.
        p.Form("M-128,-150 L112,-146 L112,-126 L-128,-136 Z".Soft(6), t.Soft, 5, q => q.Area(-140, -152, 70, 40, t.Cloth));
        p.Form(t.Hem.Cloth(4, -132, 108, 10, 12, 5).Soft(3), t.Cloth, 4);
        p.Cord("M16,-146 L16,-186 L104,-186 L104,-146", t.Frame, 7);
        Emblems.Draw(p, t.Emblem, 104, -196, .9f);
    }

    static void Fountain(Pen p, Theme t)
    {
        Ink.Shadow(p.Canvas, 5, -3, 130, 16);
        p.Form("M-128,-62 L128,-62 C122,-20 90,0 0,0 C-90,0 -122,-20 -128,-62 Z".Soft(6), t.Frame, 9, q =>
            Prints.Draw(q, t, new(-130, -50, 130, 0), .5f)
        );
        p.Form(t.Hem.Cloth(-133, -66, 266, 16, 24, 9).Soft(4), t.Cloth, 5);
        p.Oval(0, -68, 132, 24, t.Soft, 6);
        p.Flat(Shape.Oval(0, -67, 114, 17), Hex("#7FD8E0"));
        // Comes after the lower water so that the column stands in it, and before the bowl that
        // hides its top.
        Legs.Draw(p, t, 0, -66, 26, 70);
        p.Form("M-66,-150 L66,-150 C60,-126 40,-116 0,-116 C-40,-116 -60,-126 -66,-150 Z".Soft(5), t.Frame, 6);
        p.Oval(0, -152, 69, 13, t.Soft, 5);
        p.Flat(Shape.Oval(0, -151, 56, 8), Hex("#7FD8E0"));
        // Water falls in two steps on each side: from the top into the bowl near -152, then from
        // the bowl's edge to the basin near -67.
        foreach (int side in new[] { -1, 1 })
        {
            Ponds.Stream(p, side * 8, -226, side * 54, -154);
            Ponds.Stream(p, side * 62, -146, side * 94, -74);
        }
        Emblems.Draw(p, t.Emblem, 0, -196, 1.45f);
    }
}
