/*
 * Paints interface parts straight onto a canvas at places given by the caller, keeping nothing
 * between calls. The methods work from back to front: shadow, outline, body, gloss, then icon and
 * text, so the order of the drawing calls is part of the look. Outlines are strokes centred on the
 * edge, and the body drawn over them hides their inner half. `Panel` and `Counter` add their seam
 * with `Stitch`, and `Close` is a `Button` without text under a cross. Where the clip or the
 * origin is changed, it is restored before the next layer.
 */
using SkiaSharp;

namespace Mewbay.Art;

/// <summary>"Linen and soap": panels are hemmed towels, buttons are soap bars, badges are bubbles.</summary>
static class Ui
{
    /// <summary>
    /// The rectangle is a copy, so the offset moves only the shadow. Callers draw this first, under
    /// everything else.
    /// </summary>
    static void Drop(SKCanvas c, SKRect r, float rad, float dy = 10, float a = .34f, float blur = 9)
    {
        using var s = Ink.Blur(Pal.Hex("#3B2350").A(a), blur);
        r.Offset(0, dy);
        c.DrawRoundRect(r, rad, rad, s);
    }

    static SKRect R(float x, float y, float w, float h) => new(x, y, x + w, y + h);

    public static void Stitch(SKCanvas c, SKRect r, float rad, SKColor col, float w = 3.5f)
    {
        using var s = Ink.Stroke(col, w);
        // The pattern is 13 on and 10 off, begun 4 into the first dash.
        s.PathEffect = SKPathEffect.CreateDash([13, 10], 4);
        c.DrawRoundRect(r, rad, rad, s);
    }

    /// <summary>Hemmed linen panel: outline 5, flax border 16, linen field, dashed stitch 3.5 at 12 inside.</summary>
    public static void Panel(SKCanvas c, float x, float y, float w, float h, float rad = 48, bool big = true)
    {
        var o = R(x, y, w, h);
        Drop(c, o, rad, 16, .42f, 16);
        // The width of the flax border, from which the inner field and its corner radii follow.
        // `rad` must be above b + 12, so 28 for a big panel and 22 for a small one, to leave the
        // stitch a round corner.
        float b = big ? 16 : 10;
        // Drawn 10 wide, but the fill that follows covers the inner half, which leaves the outline
        // of 5.
        using (var s = Ink.Stroke(Pal.Plum, 10))
            c.DrawRoundRect(o, rad, rad, s);
        using (var f = Ink.Grad(0, y, 0, y + h, Pal.Hex("#F4DDB8"), Pal.Hex("#E3BF90")))
            c.DrawRoundRect(o, rad, rad, f);
        // A light edge just inside the outline. Its radius shrinks by the same 5 as the box, which
        // keeps the corners parallel; the inner layers do likewise with `b`.
        using (var f = Ink.Stroke(Pal.White.A(.65f), 4))
            c.DrawRoundRect(R(x + 5, y + 5, w - 10, h - 10), rad - 5, rad - 5, f);
        // The extra 4 makes the border thicker at the bottom. A big panel of 400 by 300 gets a
        // field of 368 by 264, with 16 above it and 20 below.
        var inn = R(x + b, y + b, w - 2 * b, h - 2 * b - 4);
        // The same shape as the field but 3 higher. The field covers the rest of it, so only a
        // thin dark line remains along the upper edge.
        using (var f = Ink.Fill(Pal.Oat))
            c.DrawRoundRect(R(inn.Left, inn.Top - 3, inn.Width, inn.Height), rad - b, rad - b, f);
        using (var f = Ink.Grad(0, y, 0, y + h, Pal.Cream, Pal.Linen))
            c.DrawRoundRect(inn, rad - b, rad - b, f);
        c.Save();
        // Keeps the threads of the weave inside the round corners. The clip has to end before the
        // stitch and whatever the caller draws next.
        c.ClipRoundRect(new SKRoundRect(inn, rad - b), SKClipOperation.Intersect, true);
        using (var g = Ink.Stroke(Pal.Oat.A(.09f), 2))
        {
            // One thread every 7 units: a field 264 high gets 38 of them.
            for (float i = inn.Top; i < inn.Bottom; i += 7)
                c.DrawLine(inn.Left, i, inn.Right, i, g);
            for (float i = inn.Left; i < inn.Right; i += 7)
                c.DrawLine(i, inn.Top, i, inn.Bottom, g);
        }
        c.Restore();
        // Changes `inn` itself, which is possible only now that the field, the clip and the weave
        // are done with it.
        inn.Inflate(-12, -12);
        Stitch(c, inn, rad - b - 12, Pal.Oat.A(.75f));
    }

    /// <summary>Title: a towel laid over the panel's upper edge, ends folded behind, two woven stripes.</summary>
    public static void Ribbon(SKCanvas c, float cx, float y, float w, string text, SKColor? col = null, float size = 54)
    {
        var k = col ?? Pal.Lagoon;
        float h = 104;
        // Both folded ends come from one outline, mirrored by `m`. For a width of 400 an end
        // starts 166 from the middle, reaches 244 and is notched back to 220. They are drawn
        // before the band, which covers their inner part.
        foreach (int m in new[] { -1, 1 })
            Ink.Form(
                c,
                Shape
                    .Poly(
                        cx + m * (w / 2 - 34),
                        y + 26,
                        cx + m * (w / 2 + 44),
                        y + 26,
                        cx + m * (w / 2 + 20),
                        y + 26 + h * .46f,
                        cx + m * (w / 2 + 44),
                        y + 26 + h * .92f,
                        cx + m * (w / 2 - 34),
                        y + 26 + h * .92f
                    )
                    .Soft(8),
                k.Dark(.28f),
                5,
                6
            );
        // The middle points of the upper and lower edge lie 14 above the corners, so the cloth
        // arches upwards, and the sides swell out by 6.
        var p = Shape.Blob(
            cx - w / 2,
            y + 8,
            cx,
            y - 6,
            cx + w / 2,
            y + 8,
            cx + w / 2 + 6,
            y + h * .5f,
            cx + w / 2,
            y + h + 4,
            cx,
            y + h - 10,
            cx - w / 2,
            y + h + 4,
            cx - w / 2 - 6,
            y + h * .5f
        );
        using (var s = Ink.Blur(Pal.Plum.A(.3f), 6))
        {
            // Only the shadow is shifted; without the restore the band and its text would move
            // down by 9 too.
            c.Save();
            c.Translate(0, 9);
            c.DrawPath(p, s);
            c.Restore();
        }
        Ink.Form(c, p, k, 5, 8, q =>
        {
            foreach (int m in new[] { -1, 1 })
            {
                using var f = Ink.Fill(Pal.Cream.A(.9f));
                // The stripes run from y - 20 to y + 140, beyond the band on both sides, so they
                // reach its curved edges everywhere. They are placed from the ends, not from the
                // middle, and so follow the width.
                q.DrawRect(cx + m * (w / 2 - 32) - 5, y - 20, 10, 160, f);
                q.DrawRect(cx + m * (w / 2 - 50) - 2.5f, y - 20, 5, 160, f);
            }
        });
        Txt.Draw(c, text, cx, y + h * .48f, size, Pal.White, Face.Title, 0, k.Dark(.55f), 4.5f, 3);
    }

    /// <summary>Soap bar: outline 5, lip 9 in the dark tone, body gradient, gloss bar on the upper third.</summary>
    public static void Button(
        SKCanvas c,
        float x,
        float y,
        float w,
        float h,
        SKColor col,
        string text,
        string? icon = null,
        float size = 38,
        SKColor? ink = null,
        bool flat = false
    )
    {
        // The corners grow with the height up to 34, reached at about 74: a height of 60 gives
        // 27.6. The lip is the strip of dark tone left free below the body.
        float r = MathF.Min(h * .46f, 34),
            lip = flat ? 3 : 9;
        var o = R(x, y, w, h);
        Drop(c, o, r, 8, .28f, 5);
        using (var s = Ink.Stroke(Pal.Line(col), 9))
            c.DrawRoundRect(o, r, r, s);
        using (var f = Ink.Fill(col.Dark(.30f)))
            c.DrawRoundRect(o, r, r, f);
        // Shorter than the dark shape beneath it by the lip, at the bottom only, which makes the
        // bar look thick.
        var t = R(x, y, w, h - lip);
        using (var f = Ink.Grad(0, y, 0, y + h, col.Light(.30f), col))
            c.DrawRoundRect(t, r, r, f);
        if (!flat)
        {
            using var g = Ink.Fill(Pal.White.A(.38f));
            c.DrawRoundRect(R(x + 12, y + 7, w - 24, h * .20f), h * .1f, h * .1f, g);
        }
        // Icon and text are centred together. With size 38, a text 100 wide and a bar of 300, the
        // icon takes 50.16 plus a gap of 6, so the row is 156.16 wide and starts at x + 71.92.
        // Nothing is shrunk to fit: a row wider than the bar sticks out on both sides. `my` is the
        // middle of the body without the lip.
        float tw = Txt.Width(text, Face.Title, size),
            isz = size * 1.32f,
            tot = tw + (icon != null ? isz + 6 : 0),
            sx = x + w / 2 - tot / 2,
            my = y + (h - lip) / 2;
        if (icon != null)
        {
            Icons.Draw(c, icon, sx + isz / 2, my, isz);
            sx += isz + 6;
        }
        // A given ink is drawn plain; otherwise the text is white with an outline in a dark tone
        // of the bar. The -1 makes the text start at `sx`, which by now is behind the icon.
        if (ink is { } k)
            Txt.Draw(c, text, sx, my, size, k, Face.Title, -1);
        else
            Txt.Draw(c, text, sx, my, size, Pal.White, Face.Title, -1, col.Dark(.62f), 3.2f, 2);
    }

    /// <summary>
    /// (x, y) is the middle. The cross has a fixed size, whatever `s` is, and sits 3.5 above the
    /// middle because the lip raises the centre of the body.
    /// </summary>
    public static void Close(SKCanvas c, float x, float y, float s = 84)
    {
        Button(c, x - s / 2, y - s / 2, s, s, Pal.Persimmon, "");
        // Both dark arms come before the white ones. Drawn pair by pair, the second dark arm would
        // cut through the first white one.
        Ink.Line(c, Pal.Ember.Dark(.4f), 17, x - 15, y - 18, x + 15, y + 11);
        Ink.Line(c, Pal.Ember.Dark(.4f), 17, x + 15, y - 18, x - 15, y + 11);
        Ink.Line(c, Pal.White, 9.5f, x - 15, y - 18, x + 15, y + 11);
        Ink.Line(c, Pal.White, 9.5f, x + 15, y - 18, x - 15, y + 11);
    }

    /// <summary>Bubble badge.</summary>
    public static void Badge(SKCanvas c, float x, float y, string t = "!", float r = 22)
    {
        // Never narrower than a circle. With a radius of 22 it becomes a pill once the text is
        // wider than 19.8.
        float w = MathF.Max(r * 2, Txt.Width(t, Face.Title, r * 1.35f) + r * 1.1f);
        var o = R(x - w / 2, y - r, w, r * 2);
        using (var s = Ink.Stroke(Pal.Plum, 10))
            c.DrawRoundRect(o, r, r, s);
        // Lies on the same edge as the wider plum stroke. After the fill, 2 of white and another 3
        // of plum remain outside.
        using (var s = Ink.Stroke(Pal.White, 4))
            c.DrawRoundRect(o, r, r, s);
        using (var f = Ink.Grad(0, y - r, 0, y + r, Pal.Hex("#FF7F6B"), Pal.Hex("#E5484D")))
            c.DrawRoundRect(o, r, r, f);
        if (t.Length < 2)
            Ink.Flat(c, Shape.Oval(x - r * .5f, y - r * .5f, r * .22f, r * .14f), Pal.White.A(.8f));
        Txt.Draw(c, t, x, y, r * 1.35f, Pal.White);
    }

    /// <summary>Laundry-label counter: cream tag, icon overlapping its left end.</summary>
    public static void Counter(SKCanvas c, float x, float y, float w, string icon, string text, bool plus = false, float h = 58)
    {
        var o = R(x, y, w, h);
        Drop(c, o, h / 2, 6, .35f, 5);
        using (var s = Ink.Stroke(Pal.Plum, 8))
            c.DrawRoundRect(o, h / 2, h / 2, s);
        using (var f = Ink.Grad(0, y, 0, y + h, Pal.Cream, Pal.Hex("#F8E3C2")))
            c.DrawRoundRect(o, h / 2, h / 2, f);
        // The tag is already drawn, so its box can be reused for the seam.
        o.Inflate(-6, -6);
        Stitch(c, o, h / 2 - 6, Pal.Oat.A(.55f), 2.4f);
        // The icon is larger than the tag: at a height of 58 it measures about 79 and stands out
        // at the top, the bottom and the left.
        Icons.Draw(c, icon, x + 20, y + h / 2 - 1, h * 1.36f);
        // The text ends at this place and grows to the left, towards the icon. With a plus it ends
        // 60 before the right edge at the default height, clear of the disc, which begins at 51.
        Txt.Draw(c, text, x + w - (plus ? h + 2 : 22), y + h / 2, 35, Pal.Plum, Face.Title, 1);
        if (plus)
        {
            float px = x + w - h / 2 - 2,
                py = y + h / 2;
            Ink.Form(c, Shape.Oval(px, py, 20, 20), Pal.Leaf, 4, 4);
            Ink.Line(c, Pal.White, 6.5f, px - 9, py, px + 9, py);
            Ink.Line(c, Pal.White, 6.5f, px, py - 9, px, py + 9);
        }
    }

    /// <summary>Round HUD button (a soap with the icon spilling over the top) and its label.</summary>
    public static void Round(SKCanvas c, float x, float y, float r, string icon, string? label = null, SKColor? col = null, float iconK = 1.45f)
    {
        var k = col ?? Pal.Cream;
        using (var s = Ink.Blur(Pal.Hex("#3B2350").A(.36f), 6))
            c.DrawCircle(x, y + 9, r, s);
        using (var s = Ink.Stroke(Pal.Plum, 9))
            c.DrawCircle(x, y, r, s);
        using (var f = Ink.Fill(k.Dark(.24f)))
            c.DrawCircle(x, y, r, f);
        // Smaller by 3 and raised by 4, so a dark crescent up to 7 high stays visible at the
        // bottom as the lip.
        using (var f = Ink.Grad(0, y - r, 0, y + r, k.Light(.4f), k))
            c.DrawCircle(x, y - 4, r - 3, f);
        Icons.Draw(c, icon, x, y - 6, r * iconK);
        if (label != null)
            Txt.Draw(c, label, x, y + r + 6, 27, Pal.White, Face.Title, 0, Pal.Plum, 5);
    }

    /// <summary>Speech bubble with the house ears; (x, y) is the tip of its tail.</summary>
    public static SKRect Bubble(SKCanvas c, float x, float y, float w, float h, float tail = 0)
    {
        // `tail` moves the body sideways while the tip stays at (x, y); it must stay well below
        // half the width, or the tail loses the body. For a tip at (200, 300) and a size of 160 by
        // 80, the body spans 120 to 280 across and 196 to 276 down.
        float l = x - w / 2 + tail,
            t = y - h - 24,
            r = MathF.Min(h * .42f, 40);
        // Joined into one path, so that a single outline runs around it without seams. The tail
        // begins 6 inside the body for that reason.
        var p = Shape.Union(
            Shape.Round(l, t, w, h, r),
            Shape.Poly(x - 15, y - 30, x + 15, y - 30, x + 1, y).Soft(5),
            Shape.Poly(l + r * .55f, t + 12, l + r * .85f, t - 18, l + r * 1.95f, t + 8).Soft(12),
            Shape.Poly(l + w - r * .55f, t + 12, l + w - r * .85f, t - 18, l + w - r * 1.95f, t + 8).Soft(12)
        );
        using (var s = Ink.Blur(Pal.Hex("#3B2350").A(.3f), 5))
        {
            c.Save();
            c.Translate(0, 7);
            c.DrawPath(p, s);
            c.Restore();
        }
        Ink.Form(c, p, Pal.Cream, 4.5f, 5);
        // The body alone, for placing the contents; the ears rise above it and the tail hangs
        // below.
        return R(l, t, w, h);
    }

    /// <summary>
    /// `t` is the share that is filled, from 0 to 1. It starts at the top and runs clockwise: .25
    /// ends at the right.
    /// </summary>
    public static void Ring(SKCanvas c, float x, float y, float r, float t, string icon, SKColor? col = null)
    {
        using (var s = Ink.Blur(Pal.Plum.A(.35f), 5))
            c.DrawCircle(x, y + 5, r, s);
        Ink.Dot(c, x, y, r + 4, Pal.Plum);
        Ink.Dot(c, x, y, r, Pal.Hex("#E9CFAE"));
        using (var f = Ink.Fill(col ?? Pal.Leaf))
            c.DrawArc(new SKRect(x - r, y - r, x + r, y + r), -90, 360 * t, true, f);
        // The arc is a full wedge down to the centre. These two discs cover its middle and leave a
        // ring of .28 of the radius, so they have to follow it.
        Ink.Dot(c, x, y, r * .72f, Pal.Plum);
        Ink.Dot(c, x, y, r * .66f, Pal.Cream);
        Icons.Draw(c, icon, x, y, r * 1.06f);
    }

    /// <summary>
    /// `t` has to lie between 0 and 1, as neither the filling nor its gloss is cut off at the end
    /// of the track.
    /// </summary>
    public static void Bar(SKCanvas c, float x, float y, float w, float h, float t, SKColor col)
    {
        using (var s = Ink.Stroke(Pal.Plum, 7))
            c.DrawRoundRect(R(x, y, w, h), h / 2, h / 2, s);
        using (var f = Ink.Fill(Pal.Hex("#7B5D74")))
            c.DrawRoundRect(R(x, y, w, h), h / 2, h / 2, f);
        // Never shorter than it is high, so that its ends stay round: a bar of 200 by 20 shows a
        // dot of 20 for everything from 0 to .05.
        using (var f = Ink.Grad(0, y, 0, y + h, col.Light(.35f), col))
            c.DrawRoundRect(R(x, y, MathF.Max(h, w * t), h), h / 2, h / 2, f);
        // Starts 8 in and ends 8 before the filling does, and vanishes when the filling is 16 or
        // shorter.
        using (var f = Ink.Fill(Pal.White.A(.45f)))
            c.DrawRoundRect(R(x + 8, y + h * .18f, MathF.Max(0, w * t - 16), h * .2f), 3, 3, f);
    }
}
