using SkiaSharp;
using static Mewbay.Art.Pal;

namespace Mewbay.Art;

/// The wet side: the pool itself, the slide, the diving board and the fountain.
static class Pools
{
    enum Chute
    {
        Straight,
        Wave,
        Tube,
        Snake,
    }

    public static readonly Family Basins = Furniture.Family<(Theme Theme, string Outline)>(
        "pool",
        [
            (Theme.Grove, "M-260,-190 L260,-190 C400,-190 400,190 260,190 L-260,190 C-400,190 -400,-190 -260,-190 Z"),
            (
                Theme.Tide,
                "M-300,-120 C-240,-230 -60,-200 20,-170 C120,-220 330,-200 360,-60 C390,80 260,200 80,180 C-40,220 -260,210 -330,90 C-370,20 -340,-60 -300,-120 Z"
            ),
            (
                Theme.Frog,
                "M-360,20 C-370,-100 -250,-200 -60,-196 C140,-200 310,-160 350,-80 L190,0 L350,70 C300,170 120,200 -40,194 C-220,190 -350,130 -360,20 Z"
            ),
            (
                Theme.Rainbow,
                "M-250,170 C-380,180 -400,20 -300,0 C-330,-110 -190,-170 -110,-120 C-70,-220 130,-220 160,-110 C260,-170 380,-70 310,10 C400,40 370,180 250,170 Z"
            ),
        ],
        pool => pool.Theme,
        (p, pool) => Basin(p, pool.Theme, pool.Outline)
    );

    public static readonly Family Slides = Furniture.Family<(Theme Theme, Chute Chute)>(
        "slide",
        [
            (Theme.Grove, Chute.Straight),
            (Theme.Lemon, Chute.Wave),
            (Theme.Tide, Chute.Tube),
            (Theme.Summer, Chute.Straight),
            (Theme.Mushroom, Chute.Wave),
            (Theme.Jungle, Chute.Snake),
            (Theme.Frog, Chute.Tube),
            (Theme.DeepSea, Chute.Snake),
            (Theme.Carousel, Chute.Wave),
            (Theme.Coconut, Chute.Snake),
        ],
        slide => slide.Theme,
        (p, slide) => Slide(p, slide.Theme, slide.Chute)
    );

    public static readonly Family Boards = Furniture.Family<Theme>(
        "diving",
        [Theme.Grove, Theme.Linen, Theme.Tide, Theme.Summer, Theme.Picnic, Theme.Jungle, Theme.Frog, Theme.DeepSea, Theme.Royal, Theme.Flamingo],
        theme => theme,
        Board
    );

    public static readonly Family Fountains = Furniture.Family<Theme>(
        "fountain",
        [Theme.Grove, Theme.Tide, Theme.Blossom, Theme.DeepSea, Theme.Royal],
        theme => theme,
        Fountain
    );

    static void Basin(Pen p, Theme t, string outline)
    {
        using var rim = outline.Soft(50);
        using var water = new SKPath(rim);
        water.Transform(SKMatrix.CreateScale(.9f, .86f));
        p.Form(rim.At(0, 14), t.Frame.Dark(.2f), 0);
        p.Form(rim, t.Soft, 9, q =>
        {
            for (int i = 0; i < 60; i++) // tiles along the rim
                q.Line(t.Frame.A(.4f), 4, 0, 0, MathF.Cos(i * .1047f) * 460, MathF.Sin(i * .1047f) * 260);
        });
        p.Form(water, Hex("#6FD3DA"), 0, q =>
        {
            using (var depth = Ink.Grad(0, -180, 0, 180, Hex("#43B0C6"), Hex("#9BE8E4")))
                q.Canvas.DrawRect(-400, -200, 800, 400, depth);
            q.Edge(water.At(0, 14), Hex("#2F8FAA").A(.35f), 22);
            var random = new Random(3);
            for (int i = 0; i < 16; i++)
            {
                float x = random.Next(-280, 280),
                    y = random.Next(-130, 140);
                q.Line(White.A(.55f), 4, x - 26, y, x, y + 5, x + 26, y);
            }
        });
        p.Both(q =>
            q.Edge(q.Mirrored ? "M-34,198 L-34,118 C-34,92 -10,92 -10,112" : "M-34,198 L-34,118 C-34,92 -10,92 -10,112", Pal.Line(Hex("#C9D3DE")), 14)
        );
        p.Both(q => q.Edge("M-34,198 L-34,118 C-34,92 -10,92 -10,112", Hex("#DDE5EC"), 7));
        foreach (int y in new[] { 138, 164 })
            p.Box(-34, y, 68, 9, 4, Hex("#DDE5EC"), 2, null, 2.8f);
    }

    static void Slide(Pen p, Theme t, Chute chute)
    {
        Ink.Shadow(p.Canvas, -60, -3, 130, 16);
        foreach (int x in new[] { -150, -62 })
            Legs.Draw(p, t, x, 0, 20, 330, left: x < -100);
        for (int y = -40; y > -320; y -= 44)
            p.Box(-146, y, 80, 12, 5, t.Dark.Light(.2f), 3, null, 3);
        var path = chute switch
        {
            Chute.Wave => "M-70,-322 C0,-330 10,-210 70,-214 C120,-218 110,-110 190,-84",
            Chute.Tube => "M-70,-322 C60,-330 120,-270 40,-214 C-30,-160 60,-84 190,-76",
            Chute.Snake => "M-70,-322 C40,-330 60,-280 60,-240 C60,-190 130,-210 140,-160 C146,-120 150,-90 196,-76",
            _ => "M-70,-322 C0,-326 60,-140 196,-76",
        };
        if (chute == Chute.Tube)
        {
            p.Edge(path, Pal.Line(t.Cloth), 71);
            p.Edge(path, t.Cloth, 62);
            p.Edge(path.Path().At(-4, -12), t.Cloth.Light(.4f), 16);
            for (int i = 0; i < 3; i++)
                p.Flat(Shape.Oval(new[] { 44f, 40, 74 }[i], new[] { -282f, -210, -118 }[i], 10, 14), Hex("#CBEFF2"));
        }
        else
        {
            p.Edge(path, Pal.Line(t.Cloth), 59);
            p.Edge(path, t.Cloth, 50);
            p.Edge(path, Hex("#BFEDF2"), 27);
            p.Edge(path.Path().At(-2, -5), White.A(.7f), 6);
        }
        p.Box(-176, -340, 124, 20, 8, t.Frame, 5);
        foreach (int x in new[] { -164, -66 })
            p.Box(x - 6, -430, 12, 94, 5, t.Frame, 3);
        p.Form("M-196,-414 C-170,-470 -140,-484 -115,-490 C-90,-484 -60,-470 -34,-414 Z", t.Cloth, 7);
        p.Form(t.Hem.Cloth(-192, -422, 154, 12, 14, 6).Soft(4), t.Glow, 5);
        Emblems.Draw(p, t.Emblem, -115, -496, .95f);
    }

    /// Stands on the right bank and reaches to the left.
    static void Board(Pen p, Theme t)
    {
        Ink.Shadow(p.Canvas, 60, -3, 74, 12);
        Legs.Draw(p, t, 30, 0, 18, 128, left: true);
        Legs.Draw(p, t, 92, 0, 18, 128);
        foreach (int y in new[] { -34, -66, -98 })
            p.Box(34, y, 56, 10, 4, t.Dark.Light(.2f), 3, null, 3);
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
        Legs.Draw(p, t, 0, -66, 26, 70);
        p.Form("M-66,-150 L66,-150 C60,-126 40,-116 0,-116 C-40,-116 -60,-126 -66,-150 Z".Soft(5), t.Frame, 6);
        p.Oval(0, -152, 69, 13, t.Soft, 5);
        p.Flat(Shape.Oval(0, -151, 56, 8), Hex("#7FD8E0"));
        foreach (int side in new[] { -1, 1 })
        {
            Ponds.Stream(p, side * 8, -226, side * 54, -154);
            Ponds.Stream(p, side * 62, -146, side * 94, -74);
        }
        Emblems.Draw(p, t.Emblem, 0, -196, 1.45f);
    }
}
