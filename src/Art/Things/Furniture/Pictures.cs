/*
 * Draws the wall decorations: framed paintings, a scroll, a wreath, pennants and shelves of
 * towels. A row gives theme, frame, ground and motif; Draw switches on the frame and builds it
 * around the origin. Framed pictures go through the local Painting, which insets the canvas, lets
 * Paint fill the ground and puts the motif icon on top. The other frames place the icon
 * themselves. Towel is public and keeps nothing, so other scenes can call it too.
 */
using SkiaSharp;

namespace Mewbay.Art;

/// <summary>What hangs on the wall over the reception.</summary>
static class Pictures
{
    /// <summary>
    /// A value without a case in Draw leaves the wall empty.
    /// </summary>
    enum Frame
    {
        Plain,
        Oval,
        Ears,
        Scroll,
        Pair,
        Arch,
        Wreath,
        Gilded,
        Pennants,
        Shelf,
    }

    /// <summary>What the painter saw behind the motif.</summary>
    enum Ground
    {
        Sea,
        Hills,
        Night,
        /// <summary>
        /// Has no scene: Paint falls through to the theme's print.
        /// </summary>
        Plain,
    }

    /// <summary>
    /// Ground counts only for frames that call Paint: Plain, Oval, Ears, Arch, Pair and Scroll. The
    /// other four ignore it.
    /// </summary>
    sealed record Picture(Theme Theme, Frame Frame, Ground Ground, string Motif);

    /// <summary>
    /// The theme's word is the key and must be unique. The first row copies Grove under the word
    /// "towels", so it keeps Grove's colours without clashing with Grove's own row.
    /// </summary>
    public static readonly Family Family = Furniture.Family<Picture>(
        "frame",
        [
            new(Theme.Grove with { Word = "towels" }, Frame.Shelf, Ground.Plain, "leaf"),
            new(Theme.Grove, Frame.Plain, Ground.Sea, "boat"),
            new(Theme.Linen, Frame.Pair, Ground.Plain, "paw"),
            new(Theme.Lemon, Frame.Oval, Ground.Hills, "sun"),
            new(Theme.Tide, Frame.Shelf, Ground.Plain, "shell"),
            new(Theme.Tea, Frame.Scroll, Ground.Plain, "bone"),
            new(Theme.Picnic, Frame.Pennants, Ground.Plain, "heart"),
            new(Theme.Honey, Frame.Ears, Ground.Hills, "flower"),
            new(Theme.Summer, Frame.Plain, Ground.Sea, "tube"),
            new(Theme.Mushroom, Frame.Arch, Ground.Hills, "home"),
            new(Theme.Jungle, Frame.Pair, Ground.Hills, "leaf"),
            new(Theme.Halloween, Frame.Ears, Ground.Night, "pumpkin"),
            new(Theme.Christmas, Frame.Wreath, Ground.Plain, "bell"),
            new(Theme.Snow, Frame.Oval, Ground.Night, "tree"),
            new(Theme.Starlight, Frame.Arch, Ground.Night, "moon"),
            new(Theme.DeepSea, Frame.Oval, Ground.Sea, "fish"),
            new(Theme.Lanterns, Frame.Pennants, Ground.Night, "lantern"),
            new(Theme.Wonderland, Frame.Gilded, Ground.Plain, "clock"),
            new(Theme.Coconut, Frame.Scroll, Ground.Sea, "gacha"),
            new(Theme.Royal, Frame.Gilded, Ground.Plain, "staff"),
            new(Theme.Bunny, Frame.Ears, Ground.Night, "hearts"),
        ],
        picture => picture.Theme,
        (p, picture) => Draw(p with { Width = 2.8f }, picture)
    );

    /// <summary>
    /// Nails and cords are drawn before what hangs on them, so that the frame covers the cord ends.
    /// </summary>
    static void Draw(Pen p, Picture picture)
    {
        var (t, frame, ground, motif) = picture;
        // The size is that of the motif; small frames pass a smaller one, as Pair does with 52 for
        // an inner width of 62.
        void Painting(SKPath outline, float border, float size = 74) => p.Form(outline, t.Frame, 5, q =>
            {
                var b = outline.Bounds;
                using var inner = new SKPath(outline);
                // Width and height get their own factor so the border is equally wide on all
                // sides: 184 by 132 with a border of 15 becomes 154 by 102. Scaling about the
                // centre keeps the inset even left and right, top and bottom.
                inner.Transform(SKMatrix.CreateScale(1 - 2 * border / b.Width, 1 - 2 * border / b.Height, b.MidX, b.MidY));
                q.Form(inner, t.Soft, 3, r =>
                {
                    // The ground must come before the icon, or it would paint over it.
                    Paint(r, inner.Bounds, t, ground);
                    Icons.Draw(r.Canvas, motif, b.MidX, b.MidY + 3, size);
                });
            });
        // Draws the cord as an upside-down V, 18 high and twice `wide` across. For Plain it ends
        // at -64, just behind the frame's top at -66.
        void Nail(float x, float y, float wide)
        {
            p.Line(Pal.Walnut.A(.7f), 2.6f, x - wide, y + 18, x, y, x + wide, y + 18);
            p.Dot(x, y, 4, Pal.Walnut);
        }
        switch (frame)
        {
            case Frame.Plain:
                Nail(0, -82, 40);
                Painting(Shape.Round(-92, -66, 184, 132, 12), 15);
                break;
            case Frame.Oval:
                Nail(0, -86, 26);
                Painting(Shape.Oval(0, 2, 86, 70), 14, 80);
                break;
            case Frame.Ears:
                Painting("M-80,72 L-86,-10 L-82,-86 L-40,-52 L40,-52 L82,-86 L86,-10 L80,72 Z".Soft(18), 15);
                break;
            case Frame.Arch:
                Painting("M0,74 L-66,74 L-66,-10 C-66,-100 66,-100 66,-10 L66,74 Z".Soft(8), 14, 84);
                break;
            case Frame.Pair:
                // The right picture hangs 18 lower than the left, and so does its nail. Move a
                // nail and its frame together.
                Nail(-48, -78, 20);
                Nail(50, -60, 20);
                Painting(Shape.Round(-92, -62, 84, 104, 10), 11, 52);
                Painting(Shape.Round(8, -44, 84, 104, 10), 11, 52);
                break;
            case Frame.Scroll:
                // The cord goes first, then the sheet from -66 to 66, and last the two rods at -76
                // and 62, which cover the sheet's ends.
                p.Line(Pal.Walnut, 2.6f, -40, -68, 0, -88, 40, -68);
                p.Box(-52, -66, 104, 132, 2, t.Cloth, 4, q =>
                {
                    // A plain field goes under the ground because the print used for Ground.Plain
                    // is laid over it as a pattern.
                    q.Area(-40, -52, 80, 104, t.Soft);
                    Paint(q, new(-40, -52, 40, 52), t, ground);
                    Icons.Draw(q.Canvas, motif, 0, 0, 66);
                });
                foreach (int y in new[] { -76, 62 })
                    p.Box(-64, y, 128, 14, 7, t.Dark, 3);
                break;
            case Frame.Wreath:
                // Steps of .449 radians are 25.7 degrees, so 14 leaves close the circle and each
                // turns along with its place on the ring. The number is even, which lets the two
                // colours alternate without a seam.
                for (int i = 0; i < 14; i++)
                    p.Form(
                        "M0,0 C-16,-8 -16,-26 0,-38 C16,-26 16,-8 0,0 Z"
                            .Path()
                            .At(MathF.Cos(i * .449f) * 46, MathF.Sin(i * .449f) * 46, .95f, i * 25.7f + 60),
                        i % 2 == 0 ? t.Cloth : Pal.Leaf,
                        4
                    );
                // Seven steps of .9 radians also make about one full turn.
                for (int i = 0; i < 7; i++)
                    p.Oval(MathF.Cos(i * .9f) * 48, MathF.Sin(i * .9f) * 48, 6, 6, Pal.Hex("#E5484D"), 2);
                Icons.Draw(p.Canvas, motif, 0, 0, 50);
                Emblems.Draw(p, "bow", 0, 58, .95f);
                break;
            case Frame.Gilded:
                Nail(0, -88, 50);
                // The lowest bit picks left or right and i < 2 picks the upper pair, giving the
                // four corners. The box drawn next leaves only their outer parts in view.
                for (int i = 0; i < 4; i++)
                    p.Oval(i % 2 == 0 ? -80 : 80, i < 2 ? -56 : 62, 17, 17, Pal.Honey, 5);
                p.Box(-86, -64, 172, 134, 14, Pal.Honey, 6, q => q.Edge(Shape.Round(-78, -56, 156, 118, 10), Pal.Butter, 4));
                p.Box(-66, -45, 132, 96, 6, t.Frame, 4, q => Icons.Draw(q.Canvas, motif, 0, 4, 88));
                Emblems.Draw(p, t.Emblem, 0, -66, .7f);
                break;
            case Frame.Pennants:
                p.Line(Pal.Walnut, 3, -100, -54, 0, -22, 100, -54);
                // The height follows the sagging cord: -26 in the middle, -32 beside it and -50 at
                // the ends. In C# -1 % 2 is -1, which still counts as not zero, so the colours
                // alternate on the left as well.
                for (int i = -2; i <= 2; i++)
                {
                    float x = i * 39,
                        y = -26 - i * i * 6;
                    p.Form(Shape.Poly(x - 18, y, x + 18, y, x, y + 44).Soft(3), i % 2 == 0 ? t.Cloth : t.Soft, 4);
                }
                // The middle motif hangs lower, at 58 instead of 40, below the tip of the middle
                // flag.
                foreach (int x in new[] { -50, 0, 50 })
                    Icons.Draw(p.Canvas, motif, x, x == 0 ? 58 : 40, 46);
                break;
            case Frame.Shelf:
                // Rolls have a radius of 18, so steps of 36 make them touch, and a centre at 34
                // rests them on the shelf at 52. The second row is shifted by 18 and raised by 31,
                // which lets it settle in the gaps.
                for (int i = 0; i < 4; i++)
                    Towel(p, -62 + i * 36, 34, i % 2 == 0 ? t.Soft : t.Cloth.Light(.35f));
                for (int i = 0; i < 3; i++)
                    Towel(p, -44 + i * 36, 3, i % 2 == 0 ? t.Cloth.Light(.35f) : t.Soft);
                Icons.Draw(p.Canvas, motif, 76, 22, 60);
                p.Box(-98, 52, 196, 16, 7, t.Frame, 4);
                break;
        }
    }

    /// <summary>
    /// Shows the rolled end around (x, y). The spiral is a darker shade of the given colour, so it
    /// shows on any cloth.
    /// </summary>
    public static void Towel(Pen p, float x, float y, SKColor color)
    {
        p.Oval(x, y, 18, 18, color, 4);
        p.Edge("M-8,3 C-9,-11 10,-11 9,2 C8,9 -2,9 -3,3".Path().At(x, y), color.Dark(.35f), 2.6f);
    }

    /// <summary>
    /// Works from r alone, so the same scene fits frames of different sizes. Shapes may run past r;
    /// callers use it inside the callback of a form or box.
    /// </summary>
    static void Paint(Pen p, SKRect r, Theme t, Ground ground)
    {
        float w = r.Width,
            h = r.Height;
        switch (ground)
        {
            case Ground.Sea:
                p.Area(r.Left, r.Top, w, h, Pal.Hex("#CBEAF0"));
                // The sea starts at 58% of the height and is itself h high, so it reaches beyond
                // the lower edge.
                p.Area(r.Left, r.Top + h * .58f, w, h, Pal.Hex("#7CC6CE"));
                break;
            case Ground.Hills:
                p.Area(r.Left, r.Top, w, h, Pal.Hex("#FFF0C9"));
                // Both hills have their centre below the edge, so only the caps show: 40% of the
                // height at the left, 28% at the right.
                p.Flat(Shape.Oval(r.Left + w * .25f, r.Bottom + h * .1f, w * .5f, h * .5f), Pal.Hex("#B4D48C"));
                p.Flat(Shape.Oval(r.Right - w * .1f, r.Bottom + h * .1f, w * .55f, h * .38f), Pal.Hex("#94C078"));
                break;
            case Ground.Night:
                p.Area(r.Left, r.Top, w, h, Pal.Hex("#5A5A9C"));
                // Remainders scatter the stars without a random source, so the picture is the same
                // at each drawing. Across they fall at 0, 37, 74, 11% and so on; down they stay
                // within 55% plus 5, which leaves the lower part empty.
                for (int i = 0; i < 9; i++)
                    p.Flat(Shape.Star(r.Left + w * (i * 37 % 100) / 100, r.Top + h * (i * 53 % 70) / 100 + 5, 4, .35f, 4), Pal.Butter);
                break;
            default:
                Prints.Draw(p, t, r, .4f);
                break;
        }
    }
}
