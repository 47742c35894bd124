/*
 * Draws one upright of a theme at a given foot point, width and height. Draw takes a fixed outline
 * for the theme's Leg, stretches it to the asked size, fills it with a colour that depends on both
 * Leg and theme, and has Marks add rings, stripes or dots. Outline, Color and Marks each switch on
 * the same enum with a fallback, so a new Leg value works at once as a plain bar in the frame
 * colour. No state is kept between calls.
 */
using SkiaSharp;

namespace Mewbay.Art;

/// <summary>How a theme makes whatever stands upright: table legs, posts, the poles of lamps.</summary>
enum Leg
{
    Turned,
    /// <summary>
    /// Has no case of its own in Outline, Color or Marks, so it comes out as the fallback bar.
    /// </summary>
    Peg,
    Beads,
    Coral,
    Curved,
    Bamboo,
    Stem,
    Rope,
    Branch,
    Claw,
    Candy,
    Ice,
    Paw,
    Slim,
    Tentacle,
    Column,
}

static class Legs
{
    /// <summary>Outlines in a box 20 wide and 100 high that stands on the origin; they are stretched to what is asked.</summary>
    static SKPath Outline(Leg leg) =>
        leg switch
        {
            Leg.Turned => "-10,-100 10,-100 6.4,-55 11,-30 6,0 -6,0 -11,-30 -6.4,-55".Path(),
            Leg.Beads => Shape.Union(Shape.Oval(0, -83, 9, 19), Shape.Oval(0, -50, 10.5f, 20), Shape.Oval(0, -17, 9, 18)),
            Leg.Coral => Shape.Union(
                Shape.Ribbon(0, -96, 8, -2, -40, 7, 0, -8, 9),
                Shape.Ribbon(0, -45, 5, 13, -74, 4.6f),
                Shape.Ribbon(0, -26, 4.6f, -13, -56, 4.2f)
            ),
            Leg.Curved => "M-9,-100 L9,-100 C15,-74 3,-46 7,-18 C8,-8 14,-8 14,0 L-3,0 C-5,-20 -4,-40 -7,-60 Z".Path(),
            Leg.Stem => "M-7,-100 L7,-100 C7,-50 13,-30 12,-8 C11,2 -11,2 -12,-8 C-13,-30 -7,-50 -7,-100 Z".Path(),
            Leg.Branch => "M-8,-100 L8,-100 L7,-72 L17,-86 L20,-78 L8,-56 L9,0 L-10,0 L-8,-40 Z".Path(),
            Leg.Claw => Shape.Union(
                Shape.Ribbon(0, -96, 9, 0, -40, 6, 0, -12, 8),
                Shape.Oval(-8.6f, -7, 6, 8),
                Shape.Oval(8.6f, -7, 6, 8),
                Shape.Oval(0, -7, 6, 8)
            ),
            Leg.Ice => "M-10,-100 L10,-100 L6,-62 L10,-44 L2,0 L-3,-14 L-9,-50 L-6,-66 Z".Path(),
            Leg.Paw => Shape.Union(Shape.Round(-8, -100, 16, 92, 6), Shape.Oval(0, -14, 13, 15)),
            Leg.Slim => "M-8.4,-100 L8.4,-100 L3.4,0 L-3.4,0 Z".Path(),
            Leg.Tentacle =>
                "M-9,-100 L9,-100 C12,-70 2,-50 6,-28 C8,-14 16,-16 16,-24 C22,-10 14,2 2,1 C-9,0 -8,-20 -6,-36 C-4,-56 -12,-70 -9,-100 Z".Path(),
            Leg.Column => "M-11,-100 L11,-100 L11,-90 L7.4,-86 L7.4,-14 L12,-8 L12,0 L-12,0 L-12,-8 L-7.4,-14 L-7.4,-86 L-11,-90 Z".Path(),
            _ => Shape.Round(-8, -100, 16, 100, 0),
        };

    /// <summary>
    /// Fixed palette colours look the same in whichever theme uses that leg; the rest follow the
    /// theme.
    /// </summary>
    static SKColor Color(Theme t) =>
        t.Leg switch
        {
            Leg.Coral or Leg.Tentacle => t.Cloth,
            Leg.Bamboo => Pal.Hex("#A9B85C"),
            Leg.Candy or Leg.Stem => Pal.Cream,
            Leg.Ice => t.Glow,
            Leg.Claw => t.Dark,
            Leg.Rope or Leg.Column => Pal.Butter,
            _ => t.Frame,
        };

    /// <summary>Something upright of the theme, `h` high, its foot at (x, y). It leans away from the middle when `left` is set.</summary>
    public static void Draw(Pen p, Theme t, float x, float y, float w, float h, bool left = false)
    {
        // The outlines are 20 by 100, so w = 18 and h = 60 scale by .9 and .6. Their foot lies on
        // the origin, which is why the move to (x, y) keeps it on the floor. A negative x scale
        // mirrors the leg.
        var size = SKMatrix.CreateScaleTranslation(left ? -w / 20 : w / 20, h / 100, x, y);
        using var outline = Outline(t.Leg);
        outline.Transform(size);
        p.Form(outline, Color(t), 4, q => Marks(q, t, x, y, w, h));
        // Drawn after the form and not in its callback, so the star lies on top of the finished
        // leg.
        if (t.Leg == Leg.Slim)
            p.Form(Shape.SoftStar(x, y - h * .5f, w * .55f), t.Cloth, 2, null, 2.6f);
    }

    /// <summary>
    /// Works in the caller's coordinates, not in the 20 by 100 box, so line widths and stripe
    /// spacing do not stretch with the leg.
    /// </summary>
    static void Marks(Pen p, Theme t, float x, float y, float w, float h)
    {
        void Rings(SKColor color, int count, float rise = 0)
        {
            // Counts from the foot up and includes both ends: h = 60 and count = 3 give rings at
            // 0, 20, 40 and 60. A positive rise lowers the left end and lifts the right one.
            for (int i = 0; i <= count; i++)
                p.Line(color, 3, x - w, y - h * i / count + rise, x, y - h * i / count + rise * .2f, x + w, y - h * i / count - rise);
        }
        // About one ring per 17 of height, 3 for h = 60. The minimum of 2 also keeps the divisions
        // by this number away from zero.
        int rings = Math.Max(2, (int)(h / 17));
        switch (t.Leg)
        {
            case Leg.Bamboo:
                Rings(Pal.Moss, rings);
                break;
            case Leg.Candy:
                // Stripes are a fixed 18 apart, so the loop starts below the foot and runs past
                // the top: for h = 60 they start at -18 and end at 72.
                for (int i = -1; i <= rings + 1; i++)
                    p.Flat(Shape.Poly(x - w, y - i * 18, x + w, y - i * 18 - 16, x + w, y - i * 18 - 7, x - w, y - i * 18 + 9), t.Frame);
                break;
            case Leg.Rope:
                Rings(t.Dark.A(.75f), rings * 2, 5);
                break;
            case Leg.Branch:
                p.Line(t.Dark, 2.4f, x - w * .1f, y - h, x - w * .18f, y - h * .5f, x, y);
                break;
            case Leg.Stem:
                p.Area(x - w, y - h, w * 2, 9, t.Cloth);
                break;
            case Leg.Tentacle:
                // The .4 keeps the dots off both ends: h = 60 puts them 8, 28 and 48 above the
                // foot.
                for (int i = 0; i < rings; i++)
                    p.Dot(x, y - h * (i + .4f) / rings, 2.6f, t.Glow);
                break;
            case Leg.Column:
                p.Line(t.Dark.A(.45f), 2.4f, x, y - h * .82f, x, y - h * .16f);
                break;
            case Leg.Paw:
                p.Flat(Shape.Oval(x, y, w, h * .22f), t.Soft);
                break;
        }
    }
}
