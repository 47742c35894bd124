/*
 * Paints what is tapped or calls for attention: buttons, badge, bubbles, progress ring and bar,
 * side tab, spotlight and toggle. Nothing here remembers a state; pressed, lit, share and on come
 * in as arguments, and the caller draws again when they change. Most methods layer shadow, dark
 * outline, body and gloss in that order, each covering part of the one before. Bubbles join their
 * parts into one shape first, so that a single outline runs round the whole.
 */
using SkiaSharp;

namespace Mewbay.Art;

// Soap and bubbles: everything that is tapped, or that calls for it.
static partial class Skins
{
    static void Button(SKCanvas c, SKRect r, SKColor color, bool down)
    {
        // The lip is the dark strip left visible below the face. The radius is taken before a
        // pressed button loses height, so the corners keep their shape: 27.6 at a height of 60,
        // and 34 from about 74 on.
        float radius = MathF.Min(r.Height * .46f, 34),
            lip = down ? 3 : 9;
        // Pressing moves the top 6 down while the lip shrinks by 6, so the face sinks without
        // changing size. At a height of 100 it spans 0 to 91 when raised and 6 to 97 when pressed.
        if (down)
            r = new(r.Left, r.Top + 6, r.Right, r.Bottom);
        Shadow(c, r, radius, down ? 3 : 8, .28f, 5);
        Line(c, r, radius, Pal.Line(color), 9);
        Flat(c, r, radius, color.Dark(.30f));
        var top = new SKRect(r.Left, r.Top, r.Right, r.Bottom - lip);
        Slope(c, top, radius, down ? color : color.Light(.30f), down ? color.Dark(.08f) : color);
        // The corner radius is half the strip's height, which makes its ends fully round. The
        // strip needs a button wider than 24.
        Flat(c, R(r.Left + 12, r.Top + 7, r.Width - 24, r.Height * .2f), r.Height * .1f, Pal.White.A(down ? .2f : .38f));
    }

    static void Round(SKCanvas c, SKRect r, SKColor color, bool down)
    {
        float x = r.MidX,
            y = r.MidY,
            size = MathF.Min(r.Width, r.Height) / 2;
        using (var soft = Ink.Blur(shade.A(.36f), 6))
            c.DrawCircle(x, y + (down ? 4 : 9), size, soft);
        using (var line = Ink.Stroke(Pal.Plum, 9))
            c.DrawCircle(x, y, size, line);
        Ink.Dot(c, x, y, size, color.Dark(.24f));
        // Raised, the face shows 7 of the dark disc below it; pressed, it sits centred with an
        // even rim of 3.
        float lift = down ? 0 : 4;
        using var top = Ink.Grad(0, y - size, 0, y + size, down ? color : color.Light(.4f), color);
        c.DrawCircle(x, y - lift, size - 3, top);
    }

    /// <summary>The large button that calls guests in, with a ring of ten charges round it.</summary>
    static void Invite(SKCanvas c, SKRect r, int lit, bool down)
    {
        // The measures are laid out for a width of 208, and `k` scales them to the rectangle. The
        // dark rim has a radius of 109, so it reaches 5 `k` beyond the rectangle's sides.
        float x = r.MidX,
            y = r.MidY,
            k = r.Width / 208;
        using (var soft = Ink.Blur(Pal.Plum.A(.45f), 9))
            c.DrawCircle(x, y + 12, 104 * k, soft);
        Ink.Dot(c, x, y, 109 * k, Pal.Plum);
        Ink.Dot(c, x, y, 104 * k, Pal.Hex("#8A6A7E"));
        // Ten steps of 36 degrees, each with an arc of 30 and a gap of 6. Starting at -87 centres
        // one gap on the top, from -93 to -87. The first `lit` parts, clockwise, are honey; 0 or
        // less lights none, 10 or more lights all.
        for (int i = 0; i < 10; i++)
        {
            using var part = Ink.Stroke(i < lit ? Pal.Honey : Pal.Hex("#B79AA6"), 13 * k);
            // The gap is just under 10 `k` wide at this radius. Round or square caps would add 6.5
            // `k` at either end and close it.
            part.StrokeCap = SKStrokeCap.Butt;
            c.DrawArc(new(x - 93 * k, y - 93 * k, x + 93 * k, y + 93 * k), -87 + i * 36, 30, false, part);
        }
        Ink.Dot(c, x, y, 82 * k, Pal.Plum);
        Ink.Dot(c, x, y, 78 * k, Pal.Ember);
        float lift = down ? 0 : 5;
        using (var top = Ink.Grad(0, y - 78 * k, 0, y + 78 * k, down ? Pal.Persimmon : Pal.Hex("#FFB07A"), Pal.Persimmon))
            c.DrawCircle(x, y - lift, 75 * k, top);
        Ink.Flat(c, Shape.Oval(x - 20 * k, y - 53 * k - lift, 34 * k, 9 * k), Pal.White.A(down ? .2f : .45f));
    }

    static void Badge(SKCanvas c, SKRect r)
    {
        float radius = r.Height / 2;
        // Both lines follow the same edge, so the wide dark one must come first or it would hide
        // the white one.
        Line(c, r, radius, Pal.Plum, 10);
        Line(c, r, radius, Pal.White, 4);
        Slope(c, r, radius, Pal.Hex("#FF7F6B"), Pal.Hex("#E5484D"));
    }

    /// <summary>A speech bubble with the house's ears; its tail ends in the middle of the lower edge.</summary>
    static void Bubble(SKCanvas c, SKRect r)
    {
        // The body leaves 18 above for the ears and 24 below for the tail, so the rectangle must
        // be higher than 42. With a height of 142 the body runs from 18 to 118, and the tail's tip
        // touches 142.
        float l = r.Left,
            t = r.Top + 18,
            w = r.Width,
            h = r.Height - 42,
            x = r.MidX,
            y = r.Bottom,
            round = MathF.Min(h * .42f, 40);
        // Tail and ears start inside the body, the tail 6 deep, so that the union leaves no seam.
        // The ears scale sideways with the corner radius and stay by the corners.
        var form = Shape.Union(
            Shape.Round(l, t, w, h, round),
            Shape.Poly(x - 15, y - 30, x + 15, y - 30, x + 1, y).Soft(5),
            Shape.Poly(l + round * .55f, t + 12, l + round * .85f, t - 18, l + round * 1.95f, t + 8).Soft(12),
            Shape.Poly(r.Right - round * .55f, t + 12, r.Right - round * .85f, t - 18, r.Right - round * 1.95f, t + 8).Soft(12)
        );
        using (var soft = Ink.Blur(shade.A(.3f), 5))
        {
            c.Save();
            c.Translate(0, 7);
            c.DrawPath(form, soft);
            c.Restore();
        }
        Ink.Form(c, form, Pal.Cream, 4.5f, 5);
    }

    /// <summary>A plain bubble for a sentence. Its tip, above or below, points at who says it.
    /// `x` and `y` tell at which side its tip points at who speaks.</summary>
    static void Speech(SKCanvas c, SKRect r, int x, int y)
    {
        const float Long = 24;
        // Expects one of `x` and `y` to be 0 and the other 1 or -1. Only the side that the tip
        // points to gives up 24: with `y` at 1 the bottom rises and the rest stays.
        var body = new SKRect(r.Left - Math.Min(0, x) * Long, r.Top - Math.Min(0, y) * Long, r.Right - Math.Max(0, x) * Long, r.Bottom - Math.Max(0, y) * Long);
        // The tip touches the rectangle's edge and its foot lies 30 back, so 6 inside the body.
        // For `x` 0, `y` 1 in a box of 300 by 124, the tip is at 150, 124 and the foot runs from
        // 132 to 168 at height 94.
        float tipX = r.MidX + x * r.Width / 2,
            tipY = r.MidY + y * r.Height / 2,
            footX = tipX - 30 * x,
            footY = tipY - 30 * y,
            wide = 18 * Math.Abs(y),
            high = 18 * Math.Abs(x),
            radius = MathF.Min(36, body.Height / 2);
        Shadow(c, body, radius, 7, .3f, 5);
        Ink.Form(
            c,
            Shape.Union(
                Shape.Round(body.Left, body.Top, body.Width, body.Height, radius),
                Shape.Poly(footX - wide, footY - high, footX + wide, footY + high, tipX, tipY).Soft(5)
            ),
            Pal.Cream,
            4.5f,
            4
        );
    }

    static void Ring(SKCanvas c, SKRect r, float share, SKColor color)
    {
        float x = r.MidX,
            y = r.MidY,
            size = r.Width / 2;
        using (var soft = Ink.Blur(Pal.Plum.A(.35f), 5))
            c.DrawCircle(x, y + 5, size, soft);
        Ink.Dot(c, x, y, size + 4, Pal.Plum);
        Ink.Dot(c, x, y, size, Pal.Hex("#E9CFAE"));
        // A pie slice from the top, clockwise; a share of .25 covers 90 degrees. The two discs
        // after it hide its middle and leave a ring. The slice follows the whole rectangle but the
        // discs only its width, so it should be square.
        using (var fill = Ink.Fill(color))
            c.DrawArc(r, -90, 360 * share, true, fill);
        Ink.Dot(c, x, y, size * .72f, Pal.Plum);
        Ink.Dot(c, x, y, size * .66f, Pal.Cream);
    }

    static void BarTrack(SKCanvas c, SKRect r)
    {
        Line(c, r, r.Height / 2, Pal.Plum, 7);
        Flat(c, r, r.Height / 2, Pal.Hex("#7B5D74"));
    }

    static void BarFill(SKCanvas c, SKRect r, SKColor color)
    {
        Slope(c, r, r.Height / 2, color.Light(.35f), color);
        // The caller passes the bar already cut to its filled length. A very short one, say 10
        // wide, would give the gloss a width of -6, hence the floor at 0.
        Flat(c, R(r.Left + 8, r.Top + r.Height * .18f, MathF.Max(0, r.Width - 16), r.Height * .2f), 3, Pal.White.A(.45f));
    }

    /// <summary>The tab at the side of the screen that leads to the next room.</summary>
    static void SideArrow(SKCanvas c, SKRect r, int way, float dark = 0)
    {
        // The tab hangs off the edge it belongs to.
        var tab = way < 0 ? new SKRect(r.Left - 60, r.Top, r.Right, r.Bottom) : new SKRect(r.Left, r.Top, r.Right + 60, r.Bottom);
        Shadow(c, tab, 26, 6, .3f, 6);
        Line(c, tab, 26, Pal.Plum, 8);
        Slope(c, tab, 26, Pal.Cream.Dark(dark), Pal.Hex("#F8E3C2").Dark(dark));
        // The arrow is centred in the given rectangle, not in the lengthened tab, so it stays in
        // view. `way` is -1 or 1, and its sign turns the chevron round: at 1 the point lies 11
        // right of the middle.
        float x = r.MidX,
            y = r.MidY,
            d = 11 * way;
        foreach (var (color, width) in new[] { (Pal.Deep.Dark(.3f), 18f), (Pal.Lagoon, 11f) })
        {
            using var line = Ink.Stroke(color, width);
            c.DrawPath(Chevron(x - d, y - 22, x + d, y, x - d, y + 22), line);
        }
    }

    /// <summary>
    /// The path stays open, since it is meant to be stroked; closing it would add a third side.
    /// </summary>
    static SKPath Chevron(float x0, float y0, float x1, float y1, float x2, float y2)
    {
        var b = new SKPathBuilder();
        b.MoveTo(x0, y0);
        b.LineTo(x1, y1);
        b.LineTo(x2, y2);
        return b.Detach();
    }

    /// <summary>The small triangle that asks to read on.</summary>
    static void Next(SKCanvas c, SKRect r) => Ink.Form(c, Shape.Poly(r.Left, r.Top, r.Right, r.Top, r.MidX, r.Bottom).Soft(7), Pal.Lagoon, 4, 3);

    /// <summary>The edge of the spotlight: dark outside, clear inside, a dashed butter frame between. The opening is the box without its rim of
    /// 40.</summary>
    static void Spot(SKCanvas c, SKRect r)
    {
        const float Rim = 40;
        var whole = In(r, -Mewbay.Game.Skin.Bleed);
        var hole = In(r, Rim);
        // At most half the shorter side, so the corners never meet: an opening of 100 by 80 gets
        // 40. The box must measure more than 80 each way to leave an opening.
        float radius = MathF.Min(62, MathF.Min(hole.Width, hole.Height) / 2);
        var b = new SKPathBuilder();
        b.AddRect(In(whole, -60));
        b.AddRoundRect(hole, radius, radius);
        var dark = b.Detach();
        // The opening lies in both the rectangle and the round rectangle. Even-odd filling counts
        // it twice and leaves it clear, whichever way the two outlines run.
        dark.FillType = SKPathFillType.EvenOdd;
        using (var soft = Ink.Blur(Pal.Hex("#2A1B3F").A(.68f), 7))
            c.DrawPath(dark, soft);
        using var line = Ink.Stroke(Pal.Butter, 7);
        using var dash = SKPathEffect.CreateDash([26, 17], 0);
        line.PathEffect = dash;
        // The frame lies 12 outside the opening, and its radius grows by the same 12 so that the
        // distance stays even round the corners.
        c.DrawRoundRect(In(hole, -12), radius + 12, radius + 12, line);
    }

    static void Toggle(SKCanvas c, SKRect r, bool on)
    {
        float radius = r.Height / 2;
        Line(c, r, radius, Pal.Plum, 8);
        Slope(c, r, radius, on ? Pal.Leaf.Dark(.12f) : Pal.Hex("#A995A4"), on ? Pal.Leaf : Pal.Hex("#C5B5BD"));
        // The knob gets a square as high as the track, at the right for on and at the left for
        // off. A track of 100 by 40 puts it at 60 to 100 or 0 to 40.
        Knob(c, on ? R(r.Right - r.Height, r.Top, r.Height, r.Height) : R(r.Left, r.Top, r.Height, r.Height));
    }

    static void Knob(SKCanvas c, SKRect r) => Ink.Form(c, Shape.Oval(r.MidX, r.MidY, r.Width / 2 - 3, r.Height / 2 - 3), Pal.Cream, 4, 4);
}
