/*
 * Draws themed furniture and untinted room dressing directly on a canvas, with y = 0 at the floor
 * for the furniture and negative y going up. A piece takes its colours from a Theme and leaves
 * hem, leg, textile print and emblem to Hem, Leg, Cloth and Emblem, which switch on the theme's
 * values. Each piece is painted from back to front, so the order of calls decides which joints are
 * hidden. Most shapes go through F, which passes them to Ink.Form with a common line width. Plant
 * and Pond take no theme, and Pond is laid out around the middle of its water.
 */
using SkiaSharp;

namespace Mewbay.Art;

/// <summary>
/// Steers two things: the lower edge built by Hem and the print chosen by Cloth. A new value
/// without a case gets a straight hem and the leaf print, as Plain does; Leafy has its own hem but
/// shares that print.
/// </summary>
enum Trim
{
    Plain,
    Scallop,
    Point,
    Leafy,
    Bat,
    Drip,
}

/// <summary>A theme is data: five colours, a hem, a pattern, an emblem, a leg. The shape functions never ask for its name.</summary>
sealed record Theme(
    string Name,
    SKColor Frame,
    SKColor Dark,
    SKColor Soft,
    SKColor Cloth,
    SKColor Glow,
    Trim Hem,
    string Emblem,
    string Leg,
    float[] Shade
)
{
    /// <summary>
    /// Shortens the colour table below.
    /// </summary>
    static SKColor H(string s) => Pal.Hex(s);

    /// <summary>
    /// Emblem and Leg strings must match the cases in Furniture. "holly" and "candy" have no case
    /// of their own and are drawn by the default branches, so a misspelt name turns into those
    /// without an error. Shade holds the lamp shade's half-widths at top, middle and bottom, as
    /// factors of 58, and Lamp reads exactly these three.
    /// </summary>
    public static readonly Theme[] All =
    [
        new("Teak Grove", H("#C98A58"), H("#94593F"), H("#FFF3DC"), H("#86B56A"), H("#FFE1A0"), Trim.Plain, "sprig", "turned", [.62f, .92f, .80f]),
        new("Tide Pool", H("#6FC3C6"), H("#2E8592"), H("#FFF8EE"), H("#F59A93"), H("#C9F5EE"), Trim.Scallop, "shell", "coral", [.30f, 1.0f, 1.02f]),
        new("Starlight", H("#6E66B4"), H("#443C7C"), H("#E7E2FA"), H("#F7CB62"), H("#FFF2B0"), Trim.Point, "moon", "slim", [.55f, 1.05f, .55f]),
        new("Jungle", H("#B98E4C"), H("#7C5A34"), H("#F4F0CF"), H("#4F9A63"), H("#FFD98C"), Trim.Leafy, "monstera", "bamboo", [.25f, .78f, 1.1f]),
        new("Halloween", H("#6C5379"), H("#41304F"), H("#F3E3EE"), H("#F08A3C"), H("#FFC45E"), Trim.Bat, "pumpkin", "claw", [.70f, 1.08f, .74f]),
        new("Christmas", H("#B9413F"), H("#7E2B38"), H("#FFFBF4"), H("#3F8F68"), H("#FFE7A6"), Trim.Drip, "holly", "candy", [.20f, .66f, 1.12f]),
    ];
}

/// <summary>Category shapes. Origin: middle of the foot line. Every function takes only a theme.</summary>
static class Furniture
{
    /// <summary>
    /// Has to be a constant because F uses it as a default argument.
    /// </summary>
    const float W = 3.5f;

    /// <summary>
    /// Puts shape and colour first and the line width last, so that most calls can leave the width
    /// out. Small details pass a thinner line, such as 2.6, to keep their form readable.
    /// </summary>
    static void F(SKCanvas c, SKPath p, SKColor col, float d = 7, Action<SKCanvas>? decor = null, float w = W) => Ink.Form(c, p, col, w, d, decor);

    /// <summary>A cloth or fascia whose lower edge carries the theme's signature.</summary>
    public static SKPath Hem(Trim k, float x, float y, float w, float h, float drop, int n)
    {
        // h is the height down to the line the trim hangs from, and drop sets how far the trim
        // goes below it. n must be at least 1: with 0 the loop adds no lower edge and the path
        // closes as a triangle.
        var p = new SKPathBuilder();
        // For the table, width 344 in 8 parts gives s = 43, and y = -98 with height 30 gives b =
        // -68.
        float s = w / n,
            b = y + h;
        p.MoveTo(x, y);
        p.LineTo(x + w, y);
        p.LineTo(x + w, b);
        // Runs from right to left because the outline has just come down the right side. Each case
        // must end at (l, b), or for Bat at its low point, since the next part continues from
        // there.
        for (int i = n; i > 0; i--)
        {
            float r = x + i * s,
                l = r - s,
                m = (l + r) / 2;
            switch (k)
            {
                case Trim.Scallop:
                    // A curve with both control points at 1.25 drop reaches three quarters of
                    // that, about .94 drop: a drop of 16 hangs 15 down.
                    p.CubicTo(r, b + drop * 1.25f, l, b + drop * 1.25f, l, b);
                    break;
                case Trim.Point:
                    p.LineTo(m, b + drop);
                    p.LineTo(l, b);
                    break;
                case Trim.Leafy:
                    // The outer control points lie 6 percent of a part beyond its sides, so
                    // neighbouring leaves swell towards each other. The tip hangs 1.3 drop down.
                    p.CubicTo(r + s * .06f, b + drop * .6f, m + s * .16f, b + drop * .8f, m, b + drop * 1.3f);
                    p.CubicTo(m - s * .16f, b + drop * .8f, l - s * .06f, b + drop * .6f, l, b);
                    break;
                case Trim.Bat:
                    // Goes down to the wing tip first. In later parts the path is already there,
                    // so this line has no length.
                    p.LineTo(r, b + drop);
                    // The control point above the hem lifts the middle of the arch to .3 drop,
                    // while both tips stay at the full drop.
                    p.QuadTo(m, b - drop * .4f, l, b + drop);
                    // The last part ends at a wing tip, so the path must return to the hem line
                    // before it closes up the left side.
                    if (i == 1)
                        p.LineTo(l, b);
                    break;
                case Trim.Drip:
                {
                    // Uneven lengths in a cycle of three, fixed by the index so that a hem looks
                    // the same at each drawing. With drop 10, i = 3, 2, 1 gives q = 13, 9.5 and
                    // 5.5.
                    float q =
                        drop
                        * (
                            i % 3 == 0 ? 1.3f
                            : i % 3 == 1 ? .55f
                            : .95f
                        );
                    p.CubicTo(r - s * .05f, b + q * 1.3f, m - s * .05f, b + q * 1.3f, m - s * .08f, b + 2);
                    // The control point above the hem line makes a small hollow between this drip
                    // and the next.
                    p.QuadTo(m - s * .25f, b - drop * .25f, l, b);
                    break;
                }
                default:
                    p.LineTo(l, b);
                    break;
            }
        }
        p.Close();
        return p.Detach();
    }

    /// <summary>
    /// (x, y) is the middle of the foot and the leg rises to y - h. Callers draw it before the
    /// body, which then covers the top end. Widths are fractions of w, so one design serves both
    /// the 24 wide table leg and the 15 wide lamp pole.
    /// </summary>
    public static void Leg(SKCanvas c, Theme t, float x, float y, float h, float w = 20)
    {
        switch (t.Leg)
        {
            case "turned":
                F(
                    c,
                    Shape.Blob(
                        x - w * .5f,
                        y - h,
                        x + w * .5f,
                        y - h,
                        x + w * .32f,
                        y - h * .55f,
                        x + w * .55f,
                        y - h * .3f,
                        x + w * .3f,
                        y,
                        x - w * .3f,
                        y,
                        x - w * .55f,
                        y - h * .3f,
                        x - w * .32f,
                        y - h * .55f
                    ),
                    t.Frame,
                    4
                );
                break;
            case "coral":
                // Stem and side branches are merged first, so that a single outline runs around
                // them and no line crosses the joints.
                F(
                    c,
                    Shape.Union(
                        Shape.Ribbon(x, y - h, w * .42f, x - 2, y - h * .4f, w * .36f, x, y - 4, w * .5f),
                        Shape.Ribbon(x, y - h * .45f, w * .26f, x + w * .8f, y - h * .75f, w * .24f),
                        Shape.Ribbon(x, y - h * .3f, w * .24f, x - w * .8f, y - h * .6f, w * .22f)
                    ),
                    t.Cloth,
                    4
                );
                break;
            case "slim":
                // Tapers from .84 w at the top to .32 w at the foot: 16.8 to 6.4 for a width of
                // 20.
                F(c, Shape.Poly(x - w * .42f, y - h, x + w * .42f, y - h, x + w * .16f, y, x - w * .16f, y).Soft(4), t.Frame, 3);
                F(c, Shape.SoftStar(x, y - h * .45f, w * .55f), t.Cloth, 2, null, 2.6f);
                break;
            case "bamboo":
                F(c, Shape.Round(x - w * .42f, y - h, w * .84f, h, 5), Pal.Hex("#A9B85C"), 4, q =>
                {
                    // Three joints at the quarter heights, 14, 28 and 42 for a leg of 56. The
                    // lines run to x - w and x + w, beyond the cane's sides.
                    for (int i = 1; i < 4; i++)
                        Ink.Line(q, Pal.Moss, 3, x - w, y - h * i / 4 + 1, x, y - h * i / 4 - 1, x + w, y - h * i / 4 + 1);
                });
                break;
            case "claw":
                // Two flat ovals at the foot spread the paw, merged with the shin into one
                // outline.
                F(
                    c,
                    Shape.Union(
                        Shape.Ribbon(x, y - h, w * .45f, x, y - h * .4f, w * .3f, x, y - 6, w * .42f),
                        Shape.Oval(x - w * .42f, y - 5, w * .3f, 6),
                        Shape.Oval(x + w * .42f, y - 5, w * .3f, 6)
                    ),
                    t.Dark,
                    3
                );
                break;
            // Serves "candy" as well as a name without a case.
            default:
                F(c, Shape.Round(x - w * .4f, y - h, w * .8f, h, 6), Pal.Cream, 4, q =>
                {
                    // Each stripe is 9 high and repeats after 18, so coloured and cream bands are
                    // equally wide. It climbs 16 from left to right.
                    for (int i = -1; i < 5; i++)
                        Ink.Flat(q, Shape.Poly(x - w, y - i * 18, x + w, y - i * 18 - 16, x + w, y - i * 18 - 7, x - w, y - i * 18 + 9), t.Frame);
                });
                break;
        }
    }

    /// <summary>
    /// a multiplies the opacity of the print: .8 on the table turns .7 into .56. r sets where marks
    /// may start, not where they end, so a mark near the border can reach past it.
    /// </summary>
    static void Cloth(SKCanvas q, Theme t, SKRect r, float a = 1)
    { // quiet textile print, derived from the emblem
        // Counts rows, not marks: it goes up once when a row's x is set. Odd rows thereby shift by
        // 17, half the step of 34, which gives a brick pattern.
        int i = 0;
        // The table's cloth runs from -122 to -84, so rows fall at y = -112 and -86.
        for (float y = r.Top + 10; y < r.Bottom; y += 26)
        for (float x = r.Left + 8 + (i++ % 2) * 17; x < r.Right; x += 34)
            switch (t.Hem)
            {
                case Trim.Point:
                    Ink.Flat(q, Shape.Star(x, y, 5.5f, .4f, 4), t.Cloth.A(.75f * a));
                    break;
                case Trim.Scallop:
                    using (var s = Ink.Stroke(t.Frame.A(.75f * a), 2.6f))
                        q.DrawPath(Shape.Curve(x - 7, y, x, y - 5, x + 7, y), s);
                    break;
                case Trim.Drip:
                    Ink.Dot(q, x, y, 3, t.Frame.A(.7f * a));
                    break;
                case Trim.Bat:
                    Ink.Flat(
                        q,
                        Shape.Svg("M0,4 C-2,0 -6,1 -9,-3 C-5,-4 -3,-3 -2,-5 L0,-3 L2,-5 C3,-3 5,-4 9,-3 C6,1 2,0 0,4 Z").At(x, y),
                        t.Frame.A(.7f * a)
                    );
                    break;
                // Plain and Leafy share this leaf. i has already moved on for the current row, so
                // the first row leans by -35 and the second by 35.
                default:
                    Ink.Flat(q, Shape.Svg("M0,5 C-6,1 -5,-6 0,-8 C5,-6 6,1 0,5 Z").At(x, y, .9f, i % 2 == 0 ? 35 : -35), t.Cloth.A(.7f * a));
                    break;
            }
    }

    /// <summary>
    /// Designs are drawn around the origin, roughly 30 units each way, and s scales their lines
    /// too: a 3.5 line becomes 2.5 at .72 on the table and 4.4 at 1.25 on the counter. The cases
    /// must not return early, because Restore has to undo the shift and scale for whatever is drawn
    /// next.
    /// </summary>
    public static void Emblem(SKCanvas c, Theme t, float x, float y, float s)
    {
        c.Save();
        c.Translate(x, y);
        c.Scale(s);
        switch (t.Emblem)
        {
            case "sprig":
                // The upright leaf comes last so that it lies over the two side leaves; it is also
                // larger and lighter.
                foreach (var a in new[] { -62f, 62, 0 })
                    F(
                        c,
                        Shape.Svg("M0,4 C-11,-4 -10,-20 0,-28 C10,-20 11,-4 0,4 Z").At(0, 6, a == 0 ? 1.1f : .95f, a),
                        a == 0 ? t.Cloth.Light(.15f) : t.Cloth,
                        4
                    );
                F(c, Shape.Oval(0, 6, 6, 6), Pal.Persimmon, 2);
                break;
            case "shell":
                Icons.Draw(c, "shell", 0, 0, 50);
                break;
            case "moon":
                // The second disc is taken out of the first, which leaves the crescent. The star
                // then sits in the hollow.
                F(c, Shape.Cut(Shape.Oval(0, 0, 25, 25), Shape.Oval(13, -7, 20, 20)), t.Cloth, 5);
                F(c, Shape.SoftStar(11, -5, 11), Pal.Cream, 2, null, 2.8f);
                break;
            case "monstera":
                F(
                    c,
                    Shape
                        .Svg(
                            "M0,26 C-10,22 -28,12 -28,-6 L-16,-2 L-25,-16 C-20,-26 -10,-28 -8,-27 L-5,-14 L0,-30 C12,-30 22,-24 25,-16 L14,-8 L28,-6 C28,12 10,22 0,26 Z"
                        )
                        .Soft(3),
                    t.Cloth,
                    5,
                    q =>
                    {
                        Ink.Line(q, t.Cloth.Light(.45f), 2.6f, 0, 26, 0, -16);
                        Ink.Line(q, t.Cloth.Light(.45f), 2.2f, 0, 10, -16, 4);
                        Ink.Line(q, t.Cloth.Light(.45f), 2.2f, 0, 10, 16, 2);
                    }
                );
                F(c, Shape.SoftStar(15, 12, 12, .6f), Pal.Hex("#F4698A"), 2, null, 2.8f);
                Ink.Dot(c, 15, 12, 3, Pal.Honey);
                break;
            case "pumpkin":
                F(c, Shape.Ribbon(0, -16, 4, 4, -27, 4), Pal.Moss, 1);
                // Three lobes and two pointed ears become one shape with one outline; the ribs are
                // added as lines inside it.
                F(
                    c,
                    Shape.Union(
                        Shape.Oval(-12, 2, 15, 18),
                        Shape.Oval(12, 2, 15, 18),
                        Shape.Oval(0, 2, 14, 20),
                        Shape.Poly(-25, -6, -23, -25, -8, -14).Soft(4),
                        Shape.Poly(25, -6, 23, -25, 8, -14).Soft(4)
                    ),
                    t.Cloth,
                    5,
                    q =>
                    {
                        Ink.Line(q, t.Cloth.Dark(.28f), 2.4f, -7, -18, -11, 2, -7, 20);
                        Ink.Line(q, t.Cloth.Dark(.28f), 2.4f, 7, -18, 11, 2, 7, 20);
                    }
                );
                // Multiplying by m mirrors one eye to both sides.
                foreach (int m in new[] { -1, 1 })
                    Ink.Flat(c, Shape.Poly(m * 5, 0, m * 14, 0, m * 10, -8).Soft(2), t.Glow.Light(.3f));
                Ink.Line(c, t.Glow.Light(.3f), 3.2f, -9, 8, -4, 12, 0, 8, 4, 12, 9, 8);
                break;
            // Reached by "holly". The second leaf is the first one mirrored and tilted the other
            // way.
            default:
                foreach (int m in new[] { -1, 1 })
                    F(
                        c,
                        Shape.Svg("M0,0 L6,-9 L11,-5 L17,-13 L21,-7 L30,-8 L26,0 L30,7 L21,7 L17,12 L11,6 L6,8 Z").Soft(3).At(0, 0, 1, -14 * m, m),
                        t.Cloth,
                        3
                    );
                // The upper berry is drawn last and overlaps the two below.
                foreach (var (a, b) in new[] { (-6f, 3f), (6f, 3f), (0f, -6f) })
                    F(c, Shape.Oval(a, b, 7, 7), Pal.Hex("#E5484D"), 3, null, 3);
                break;
        }
        c.Restore();
    }

    /// <summary>Massage table, 372 wide; the guest lies on y = -112.</summary>
    public static void Table(SKCanvas c, Theme t)
    {
        // Painted from the floor up. The legs reach -56 and vanish behind the frame, which spans
        // -74 to -44, and the mattress, down to -82, covers the top of the hem that starts at -98.
        Ink.Shadow(c, 6, -4, 196, 22, .32f);
        Leg(c, t, -146, 0, 56, 24);
        Leg(c, t, 150, 0, 56, 24);
        F(c, Shape.Round(-178, -74, 356, 30, 13), t.Frame, 6, q => Ink.Line(q, t.Frame.Light(.3f), 3, -170, -66, 170, -66));
        F(c, Hem(t.Hem, -172, -98, 344, 30, 15, 8).Soft(4), t.Cloth, 5);
        F(c, Shape.Round(-186, -124, 372, 42, 20), t.Soft, 9, q => Cloth(q, t, new SKRect(-180, -122, 186, -84), .8f));
        // The pillow comes after the mattress because its lower edge lies on it.
        F(c, Shape.Blob(-172, -124, -166, -142, -120, -147, -76, -142, -70, -124, -120, -116), t.Soft.Light(.4f), 6, q =>
            Ink.Line(q, t.Cloth, 3.4f, -170, -127, -120, -122, -72, -127)
        );
        F(c, Shape.Round(-203, -176, 22, 130, 10), t.Frame, 5);
        // x = -192 is the middle of the 22 wide post that starts at -203, so the emblem crowns it.
        Emblem(c, t, -192, -184, .72f);
    }

    /// <summary>Standing lamp, 250 high.</summary>
    public static void Lamp(SKCanvas c, Theme t, bool lit = true)
    {
        Ink.Shadow(c, 3, -2, 50, 10);
        F(c, Shape.Blob(-40, -3, -34, -16, 0, -21, 34, -16, 40, -3, 0, 2), t.Dark, 5);
        // The pole stands on the base at -14 and ends at -134, where the lower edge of the shade
        // begins.
        Leg(c, t, 0, -14, 120, 15);
        // Drawn before the shade so that the light appears behind it. Screen blending can only
        // brighten what is already on the canvas. The flag governs this outer light; the light
        // inside the shade is painted either way.
        if (lit)
        {
            using var g = Ink.Glow(0, -178, 190, t.Glow.A(.50f), t.Glow.A(.18f), t.Glow.A(0));
            g.BlendMode = SKBlendMode.Screen;
            c.DrawCircle(0, -178, 190, g);
        }
        // Half-widths at top, middle and bottom. Teak Grove gets about 36, 53 and 46, a rounded
        // shade; Jungle gets 14.5, 45 and 64, a cone.
        float a = t.Shade[0] * 58,
            b = t.Shade[1] * 58,
            d = t.Shade[2] * 58;
        var sh = Shape.Blob(-a, -224, 0, -230, a, -224, b, -182, d, -138, 0, -134, -d, -138, -b, -182);
        F(c, sh, t.Glow, 8, q =>
        {
            // Five ribs follow the shade's profile because each point is a share of that level's
            // half-width. The outermost lie at .84 a, .92 b and .92 d.
            for (int i = -2; i <= 2; i++)
                Ink.Line(q, t.Cloth.A(.34f), 4, i * a * .42f, -232, i * b * .46f, -182, i * d * .46f, -130);
            using var g = Ink.Glow(0, -176, 56, Pal.White.A(.95f), Pal.White.A(0));
            q.DrawCircle(0, -176, 56, g);
        });
        // Follows the bottom width d and stands out 4 on each side, so it fits a narrow shade as
        // well as a wide one. The cap below does the same with the top width a.
        F(c, Hem(t.Hem, -d - 4, -146, d * 2 + 8, 10, 9, 6).Soft(3), t.Cloth, 3);
        F(c, Shape.Round(-a * .8f - 6, -236, a * 1.6f + 12, 14, 6), t.Frame, 3);
        Emblem(c, t, 0, -250, .62f);
    }

    /// <summary>Reception counter, 340 wide, top at y = -150.</summary>
    public static void Counter(SKCanvas c, Theme t)
    {
        Ink.Shadow(c, 6, -3, 186, 20, .32f);
        F(c, Shape.Round(-160, -140, 320, 138, 14), t.Frame, 8, q =>
        {
            // Four panels 66 wide at steps of 76 leave gaps of 10 and span -148 to 146, inside the
            // 320 wide body.
            for (int i = 0; i < 4; i++)
            {
                using var f = Ink.Fill(t.Frame.Light(.20f));
                q.DrawRoundRect(-148 + i * 76, -98, 66, 84, 12, 12, f);
            }
        });
        F(c, Shape.Round(-168, -16, 336, 18, 8), t.Dark, 3);
        // Comes before the worktop, whose lower edge at -134 hides the straight top of the cloth
        // at -140.
        F(c, Hem(t.Hem, -158, -140, 316, 26, 16, 7).Soft(4), t.Cloth, 5);
        F(c, Shape.Round(-176, -162, 352, 28, 12), t.Soft, 6);
        Emblem(c, t, 0, -62, 1.25f);
    }

    /// <summary>Salon chair, 170 wide, seat at y = -62.</summary>
    public static void Chair(SKCanvas c, Theme t)
    {
        Ink.Shadow(c, 4, -3, 92, 13);
        Leg(c, t, -52, 0, 42, 20);
        Leg(c, t, 52, 0, 42, 20);
        // Gives the right half from the axis at the top round to the axis at the bottom; the left
        // half mirrors it.
        F(c, Shape.Sym(0, -196, 46, -190, 70, -160, 66, -90, 52, -40, 0, -36), t.Frame, 7);
        F(c, Shape.Sym(0, -180, 38, -174, 54, -150, 50, -90, 36, -60, 0, -56), t.Soft, 7, q => Cloth(q, t, new SKRect(-60, -182, 60, -56)));
        F(c, Hem(t.Hem, -68, -56, 136, 20, 12, 5).Soft(3), t.Frame, 4);
        // The cushion reaches down to -46 and so covers the upper 10 units of the hem, which
        // starts at -56.
        F(c, Shape.Round(-70, -78, 140, 32, 15), t.Cloth, 7);
        foreach (int m in new[] { -1, 1 })
        {
            // Subtracting 13, half the width, centres each armrest on x = -76 or 76.
            F(c, Shape.Round(m * 76 - 13, -112, 26, 74, 13), t.Frame.Light(.08f), 5);
        }
        Emblem(c, t, 0, -198, .95f);
    }

    /// <summary>
    /// Lamp needs a lambda: a method with an optional third parameter does not convert to this
    /// two-argument delegate.
    /// </summary>
    public static readonly (string Name, Action<SKCanvas, Theme> Draw)[] Categories =
    [
        ("Massage table", Table),
        ("Counter", Counter),
        ("Salon chair", Chair),
        ("Lamp", (c, t) => Lamp(c, t)),
    ];

    // ---------- room dressing ----------
    public static void Plant(SKCanvas c, int kind, SKColor pot)
    {
        Ink.Shadow(c, 3, -2, 48, 10);
        // Kind 0 is a fan of tall leaves; other values give a flowering bush. Outer leaves come
        // first, so the upright one ends in front. The vein is computed without the leaf's
        // transform, hence the division by 57.3 to turn degrees into radians: a = 30 and s = 1.1
        // end it at about (44, -126), 88 of the leaf's 101 units along.
        if (kind == 0)
            foreach (var (a, s) in new[] { (-58f, .9f), (58f, .9f), (-30f, 1.15f), (30f, 1.1f), (0f, 1.28f) })
                F(c, Shape.Svg("M0,0 C-20,-22 -18,-68 0,-92 C18,-68 20,-22 0,0 Z").At(0, -50, s, a), Math.Abs(a) > 40 ? Pal.Moss : Pal.Leaf, 6, q =>
                    Ink.Line(q, Pal.Moss.A(.7f), 3, 0, -50, MathF.Sin(a / 57.3f) * 80 * s, -50 - MathF.Cos(a / 57.3f) * 80 * s)
                );
        else
        {
            // Only the top ball, at y = -112, passes the height test and is lightened, as if lit
            // from above.
            foreach (var (x, y, r) in new[] { (-26f, -84f, 26f), (26f, -86f, 27f), (0f, -112f, 30f), (0f, -76f, 26f) })
                F(c, Shape.Oval(x, y, r, r * .92f), Pal.Leaf.Light(y < -100 ? .12f : 0), 7);
            foreach (var (x, y) in new[] { (-28f, -92f), (6f, -122f), (30f, -80f), (-4f, -84f) })
                F(c, Shape.SoftStar(x, y, 10, .6f), Pal.Blush, 2, null, 2.4f);
        }
        // Follows the greenery so that the pot hides where leaves and bush begin.
        F(c, Shape.Blob(-34, -56, 34, -56, 30, -20, 20, -1, -20, -1, -30, -20), pot, 7, q =>
        {
            using var f = Ink.Fill(pot.Light(.35f));
            q.DrawRect(-60, -38, 120, 7, f);
        });
        F(c, Shape.Round(-38, -62, 76, 16, 8), pot.Light(.12f), 4);
    }

    public static void Pond(SKCanvas c)
    {
        Ink.Shadow(c, 6, 14, 214, 84, .30f);
        // Lays the stones at the back before the water. y grows downwards, so a sine above .2
        // means the front edge, which waits for the second loop. Of 22 stones 12 are drawn here
        // and 10 later; the two tests must stay exact opposites, or stones go missing or appear
        // twice.
        for (int i = 0; i < 22; i++)
        {
            float a = i / 22f * MathF.Tau;
            if (MathF.Sin(a) > .2f)
                continue;
            Stone(c, a, i);
        }
        // The water's radii, 182 and 66, are just under the 190 and 72 of the stone ring. The rear
        // stones are therefore partly covered by water, while the front ones overlap it.
        F(c, Shape.Oval(0, 0, 182, 66), Pal.Hex("#63C2C4"), 0, q =>
        {
            using (var g = Ink.Grad(0, -66, 0, 66, Pal.Hex("#3C9FAE"), Pal.Hex("#8FE0D6")))
                q.DrawRect(-200, -80, 400, 160, g);
            foreach (var (x, y, w) in new[] { (-90f, -14f, 56f), (30f, 18f, 74f), (96f, -20f, 44f), (-40f, 38f, 50f) })
                Ink.Line(q, Pal.White.A(.55f), 4, x - w / 2, y, x, y + 4, x + w / 2, y);
        });
        // Each fish has its own position, angle and colour. The spot is cream, except on the cream
        // fish, where it would not show.
        foreach (var (x, y, r, col) in new[] { (-54f, 8f, 12f, Pal.Persimmon), (48f, -18f, -18f, Pal.Cream), (86f, 26f, 160f, Pal.Honey) })
        {
            c.Save();
            c.Translate(x, y);
            c.RotateDegrees(r);
            F(
                c,
                Shape.Union(Shape.Blob(-20, 0, -8, -9, 12, -8, 22, 0, 12, 8, -8, 9), Shape.Poly(-16, 0, -34, -11, -30, 0, -34, 11).Soft(4)),
                col,
                3,
                q => Ink.Dot(q, 2, -5, 7, col == Pal.Cream ? Pal.Persimmon : Pal.Cream),
                2.6f
            );
            c.Restore();
        }
        // A wedge from the centre is cut out, which gives the lily pad its notch.
        F(c, Shape.Cut(Shape.Oval(-112, 22, 30, 13), Shape.Poly(-112, 22, -70, 8, -74, 30)), Pal.Leaf, 4, null, 2.8f);
        F(c, Shape.SoftStar(-118, 16, 13, .6f, 6), Pal.Blush, 3, null, 2.6f);
        // The front stones come after fish and lily so that they stand before everything in the
        // water.
        for (int i = 0; i < 22; i++)
        {
            float a = i / 22f * MathF.Tau;
            if (MathF.Sin(a) <= .2f)
                continue;
            Stone(c, a, i);
        }
        // bamboo spout
        F(c, Shape.Ribbon(138, -36, 11, 138, -118, 11), Pal.Hex("#9DB35C"), 4, q =>
        {
            Ink.Line(q, Pal.Moss, 3, 120, -70, 160, -70);
            Ink.Line(q, Pal.Moss, 3, 120, -98, 160, -98);
        });
        F(c, Shape.Ribbon(160, -108, 8, 86, -86, 8), Pal.Hex("#B7C86E"), 3);
        // The falling water starts near the spout's mouth at (86, -86) and ends just above the
        // ripple drawn around (74, -22).
        Ink.Line(c, Pal.White.A(.9f), 7, 80, -84, 74, -60, 73, -28);
        Ink.Line(c, Pal.Hex("#9BE3E0"), 3, 82, -80, 77, -58, 76, -28);
        using var r2 = Ink.Stroke(Pal.White.A(.8f), 3);
        c.DrawOval(74, -22, 20, 7, r2);
        void Stone(SKCanvas q, float a, int i)
        {
            // Remainders scatter size and colour without a random source, so the pond looks the
            // same at each drawing. Sizes run from 1 to 1.27: stone 3 gives 111 % 10 = 1, hence
            // 1.03, and a colour mix of .9.
            float s = 1 + (i * 37 % 10) * .03f;
            F(
                q,
                Shape.Oval(MathF.Cos(a) * 190, MathF.Sin(a) * 72, 25 * s, 17 * s),
                Pal.Mix(Pal.Hex("#B9B3C6"), Pal.Hex("#D9CFC8"), i * 53 % 10 / 10f),
                5,
                null,
                3
            );
        }
    }
}
