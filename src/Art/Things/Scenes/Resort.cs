/*
 * Paints the resort's buildings, its palms and two seated cats for larger pictures to place with a
 * Pen. House and Hall are put together from the same parts: Window and Inside for lit openings,
 * Eaves for roofs. Both stand on y = 0 and grow upwards into negative y, so a caller moves and
 * scales them through Put. The parts are painted from back to front, and later ones hide the seams
 * of earlier ones. Friends draws two Sitters and then lays their tails over them.
 */
using SkiaSharp;
using static Mewbay.Art.Pal;

namespace Mewbay.Art;

/// <summary>The resort from outside: a bath house that looks like a dozing cat, with its wings, palms and pier.</summary>
static class Resort
{
    static readonly SKColor plaster = Hex("#FFF1DA"),
        tiles = Hex("#E8754F"),
        teal = Hex("#3E9C97"),
        timber = Hex("#A8694A");

    /// <summary>The main house; its doorstep is the origin. It stands 470 high.</summary>
    public static void House(Pen p, float lit = 1)
    {
        // ground floor and porch
        p.Box(-190, -150, 380, 150, 10, plaster, 9, q =>
        {
            foreach (int x in new[] { -160, -100, 100, 160 })
                q.Area(x - 5, -150, 10, 150, timber.Light(.2f));
        });
        foreach (int x in new[] { -130, 130 })
            Window(p, x, -84, 34, 44, lit);
        p.Form("M-48,0 L-48,-76 C-48,-122 48,-122 48,-76 L48,0 Z", Hex("#8A4F4A"), 4, q => Inside(q, 0, -40, 70, lit));
        p.Form(Hem.Scallop.Cloth(-50, -116, 100, 40, 9, 5).Soft(3), teal, 4, q => q.Paw(0, -94, .9f, Cream));
        // Spans about -191 to -134 and so covers the top edge of the wall at -150. The head, drawn
        // next, hides its middle in turn.
        Eaves(p, 0, -146, 460, 44, tiles.Dark(.06f));
        // the head: tiles for fur, round windows for eyes
        var head = Shape.Union(
            "M-168,-170 C-204,-330 -120,-396 0,-396 C120,-396 204,-330 168,-170 Z".Path(),
            "M-172,-290 L-162,-470 L-42,-376 Z".Soft(24),
            "M172,-290 L162,-470 L42,-376 Z".Soft(24)
        );
        p.Form(head, tiles, 12, q =>
        {
            // Thirteen rows, 25 apart, run from -466 to -166 and so cover the head from ear tips
            // to chin. Odd rows shift by 14, half a tile, which sets each tile under the joint of
            // two above.
            for (int row = 0; row < 13; row++)
            for (int i = -7; i <= 7; i++)
                q.Edge(Shape.Svg("M-14,0 C-14,15 14,15 14,0").At(i * 28 + row % 2 * 14, -466 + row * 25), tiles.Dark(.24f).A(.5f), 3);
            // Only the right ear is given here; Both supplies the other side, as it does for the
            // mouth, cheeks and whiskers below.
            q.Both(r => r.Flat("M150,-320 L148,-432 L74,-374 Z".Soft(14), Hex("#FFC9B0")));
        });
        p.Form("M-150,-170 C-176,-282 -104,-336 0,-336 C104,-336 176,-282 150,-170 Z", plaster, 8);
        foreach (int x in new[] { -72, 72 })
        {
            p.Oval(x, -258, 42, 43, timber, 4);
            p.Oval(x, -258, 32, 33, Hex("#FFC95C"), 0, q => Inside(q, x, -258, 44, lit), 2.8f);
            p.Line(timber, 5, x, -290, x, -226);
            p.Line(timber, 5, x - 32, -258, x + 32, -258);
            // The rectangle ends at -274 and cuts the oval off straight. The lid thus hides the
            // top 17 of the pane, which begins at -291, and must come after the bars to cover
            // their upper end too.
            p.Form(Shape.And(Shape.Oval(x, -262, 48, 46), Shape.Round(x - 60, -320, 120, 46, 0)), teal, 4, null, 2.8f); // a sleepy lid
        }
        p.Form("M-17,-224 L17,-224 L0,-206 Z".Soft(6), Rose, 3, null, 2.6f);
        p.Both(q =>
        {
            q.Line(Plum.A(.85f), 4.4f, 0, -206, 8, -196, 22, -200);
            q.Flat(Shape.Oval(122, -218, 18, 10), Rose.A(.65f));
            q.Line(White, 5, 214, -244, 152, -232);
            q.Line(White, 5, 214, -212, 152, -214);
        });
        // Reaches from about -180 to -146, over the lower edge of the head and face at -170, so it
        // has to follow them.
        Eaves(p, 0, -158, 396, 22, teal);
        foreach (int x in new[] { -196, 196 })
            Icons.Draw(p.Canvas, "lantern", x, -112, 54);
    }

    /// <summary>A long low hall with a tiled roof.</summary>
    public static void Hall(Pen p, float w, float h, SKColor roof, float lit = 1)
    {
        p.Box(-w / 2, -h, w, h, 8, plaster, 8, q => q.Area(-w / 2, -16, w, 16, timber.Light(.2f)));
        // The fraction is dropped: a width of 300 gives 4 windows at -93, -31, 31 and 93, a width
        // of 210 gives 3. Below 66 there are none. Spacing them by 62, less than the 66 each one
        // needs, keeps the row inside the wall.
        int windows = (int)(w / 66);
        for (int i = 0; i < windows; i++)
            Window(p, (i - (windows - 1) / 2f) * 62, -h * .48f, 30, h * .46f, lit);
        Eaves(p, 0, -h + 6, w + 60, h * .62f, roof);
    }

    /// <summary>
    /// Here x, y is the middle of the pane, while Box takes the top left corner. The bars run a
    /// full w and h each way, twice the pane, so they reach the frame at any size.
    /// </summary>
    static void Window(Pen p, float x, float y, float w, float h, float lit) =>
        p.Box(
            x - w / 2,
            y - h / 2,
            w,
            h,
            w * .3f,
            Hex("#FFCF70"),
            0,
            q =>
            {
                Inside(q, x, y, w, lit);
                q.Line(timber, 3.4f, x, y - h, x, y + h);
                q.Line(timber, 3.4f, x - w, y, x + w, y);
            },
            3
        );

    static void Inside(Pen p, float x, float y, float r, float lit)
    {
        // The light fades through alpha alone: at lit .5 the three rings have .5, .35 and .15, and
        // at 0 only the colour beneath is left.
        using var light = Ink.Glow(x, y, r, Hex("#FFF6CF").A(lit), Hex("#FFC765").A(lit * .7f), Hex("#E58A4C").A(lit * .3f));
        p.Canvas.DrawCircle(x, y, r * 1.3f, light);
    }

    /// <summary>A roof with turned-up corners; the origin is the middle of its lower edge.</summary>
    static void Eaves(Pen p, float x, float y, float w, float h, SKColor color)
    {
        float half = w / 2;
        var roof = Shape.Blob(
            -half,
            -10,
            -half * .86f,
            -h * .4f,
            -half * .72f,
            -h,
            0,
            -h * 1.02f,
            half * .72f,
            -h,
            half * .86f,
            -h * .4f,
            half,
            -10,
            half * .8f,
            8,
            0,
            12,
            -half * .8f,
            8
        );
        // At moves the shape but not the pen, so the lines inside have to add x and y themselves.
        p.Form(roof.At(x, y), color, 7, q =>
        {
            // The upper ends are drawn in to .74 of the lower ones, which makes the tile lines fan
            // out from the ridge. The ridge bar below uses the same .74 and has to change with it.
            for (float i = -half; i <= half; i += 24)
                q.Line(color.Dark(.22f), 3, x + i * .74f, y - h * 1.1f, x + i, y + 12);
        });
        p.Box(x - half * .74f, y - h - 6, half * 1.48f, 12, 6, color.Light(.2f), 3);
    }

    /// <summary>A palm, 200 high, that leans by its turn.</summary>
    public static void Palm(Pen p, float x, float y, float size, float turn = 0) => p.Put(x, y, size, turn, q =>
        {
            q.Form("M-11,0 C-2,-60 2,-100 -8,-150 L8,-152 C18,-96 16,-54 13,0 Z", Teak, 5, r =>
            {
                for (int i = 0; i < 7; i++)
                    r.Line(Walnut, 3, -20, -12 - i * 21, 4, -8 - i * 21, 26, -16 - i * 21);
            });
            // Angle and size of each leaf, which starts at the trunk's top, 150 up, and hides it.
            // The colour is picked by comparing the angle with -172, -8 and -106, so a changed
            // angle must be changed there too or the leaf silently turns dark.
            foreach (var (a, s) in new[] { (-172f, 1.5f), (-8f, 1.5f), (-140f, 1.7f), (-40f, 1.7f), (-106f, 1.5f), (-72f, 1.5f) })
                q.Form(
                    "M0,0 C10,-13 32,-13 44,4 C34,1 28,3 24,8 C18,1 9,5 0,0 Z".Path().At(0, -150, s, a),
                    a is -172 or -8 or -106 ? Moss.Light(.1f) : Leaf,
                    5
                );
        });

    /// <summary>Two friends from behind, their tails a heart, as they watch the sun go down.</summary>
    public static void Friends(Pen p)
    {
        Ink.Shadow(p.Canvas, 4, -2, 160, 14);
        Sitter(p, -88, Hex("#F4A259"), Hex("#D97F3C"));
        Sitter(p, 88, Hex("#8F84A8"), Hex("#6F658C"));
        // The tails come after both bodies to lie on top. Each is half a heart, mirrored by side,
        // and starts at 60, within the body around 88. The colours repeat those of the Sitter
        // calls and must match them.
        foreach (var (side, fur, stripe) in new[] { (-1, Hex("#F4A259"), Hex("#D97F3C")), (1, Hex("#8F84A8"), Hex("#6F658C")) })
            p.Form(
                Shape.Ribbon(side * 60, -12, 10, side * 22, -10, 10, side * 6, -34, 10, side * 46, -78, 10, side * 36, -108, 10, side * 9, -94, 9),
                fur,
                4,
                q =>
                {
                    foreach (var (x, y) in new[] { (30f, -58f), (48f, -88f), (16f, -18f) })
                        q.Line(stripe, 5, side * (x - 12), y - 6, side * (x + 12), y + 6);
                }
            );
    }

    static void Sitter(Pen p, float x, SKColor fur, SKColor stripe)
    {
        // The body stands on y = 0 and ends at -94; the head below starts at -86 and overlaps it,
        // so no gap shows between them.
        p.Form(Shape.Blob(x - 28, -94, x + 28, -94, x + 50, -44, x + 44, -4, x, 0, x - 44, -4, x - 50, -44), fur, 8, q =>
        {
            foreach (int y in new[] { -70, -50, -30 })
                q.Line(stripe, 6, x - 13, y, x, y + 5, x + 13, y);
        });
        // Joined into one shape, head and ears share a single outline with no line across the
        // ears.
        p.Form(
            Shape.Union(
                Shape.Blob(x, -162, x + 34, -152, x + 56, -118, x + 38, -92, x, -86, x - 38, -92, x - 56, -118, x - 34, -152),
                Shape.Poly(x - 46, -126, x - 46, -186, x - 6, -152).Soft(10),
                Shape.Poly(x + 46, -126, x + 46, -186, x + 6, -152).Soft(10)
            ),
            fur,
            8,
            q =>
            {
                foreach (int i in new[] { -14, 0, 14 })
                    q.Line(stripe, 6, x + i, -164, x + i, -138);
            }
        );
    }
}
