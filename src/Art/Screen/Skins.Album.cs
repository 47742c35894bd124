/*
 * Paints the paper goods of the album: cover and page, prints, empty places, corners, tape and
 * stamp. Each method draws straight onto the canvas it is given and works from back to front, so
 * the order of calls inside it is the layering. Album builds its open page from Sheet, Dots and
 * BinderRing, and AlbumPage shares Dots. Margins are mostly fixed canvas units, so the rectangles
 * must be clearly larger than them.
 */
using SkiaSharp;

namespace Mewbay.Art;

// Paper and paste: the album in which everybody has a place.
static partial class Skins
{
    /// <summary>
    /// Both read only from Pal. C# leaves open in which order the files of a partial class
    /// initialise their static fields, so a colour here must not build on one that sits in another
    /// file.
    /// </summary>
    static readonly SKColor cloth = Pal.Hex("#9C86CC"),
        brass = Pal.Honey;

    /// <summary>A cloth-bound album, open at a page that is held by rings.</summary>
    static void Album(SKCanvas c, SKRect r)
    {
        Shadow(c, r, 40, 14, .42f, 10);
        Line(c, r, 40, Pal.Plum, 10);
        Slope(c, r, 40, cloth.Light(.12f), cloth.Dark(.08f));
        Weave(c, r, 40);
        Dashes(c, In(r, 9), 32, Pal.Cream.A(.6f), 3);
        var page = new SKRect(r.Left + 30, r.Top + 22, r.Right - 22, r.Bottom - 24);
        // The deepest sheet comes first so that nearer ones overlap it. All share the left edge
        // and fan out to the right and down: sheet 3 ends 5 right of and 6 below the page, sheet 2
        // ends 2 beyond on both.
        for (int i = 3; i > 0; i--)
            Sheet(c, new(page.Left, page.Top + i * 2, page.Right + i * 3 - 4, page.Bottom + i * 4 - 6), i % 2 == 0 ? Pal.Linen : Pal.Flax);
        Sheet(c, page, Pal.Cream);
        Dots(c, page);
        // One ring sits in the middle of each fifth: a page 500 high gives a step of 100 and rings
        // at 50, 150, up to 450. They come last because they pass over the paper.
        float step = page.Height / 5;
        for (int i = 0; i < 5; i++)
            BinderRing(c, r.Left + 14, page.Top + (i + .5f) * step, page.Left + 26);
    }

    /// <summary>One page of it: two punched holes, and a strip of tape that holds it.</summary>
    static void AlbumPage(SKCanvas c, SKRect r)
    {
        Shadow(c, r, 18, 14, .42f, 10);
        Line(c, r, 18, Pal.Plum, 9);
        Slope(c, r, 18, Pal.Cream, Pal.Linen);
        Dots(c, r);
        Dashes(c, In(r, 13), 10, Pal.Oat.A(.75f), 3.5f);
        // The holes keep a fixed distance from the middle, so the page must be well over 300 high.
        // The dark dot is smaller and 2 lower than the pale one; both end at y + 13, which leaves
        // the rim showing as a crescent on top.
        foreach (float y in new[] { r.MidY - 150, r.MidY + 150 })
        {
            Ink.Dot(c, r.Left + 30, y + 1, 12, Pal.Oat);
            Ink.Dot(c, r.Left + 30, y + 3, 10, Pal.Hex("#7A6488"));
        }
    }

    static void Sheet(SKCanvas c, SKRect r, SKColor paper)
    {
        Line(c, r, 14, Pal.Hex("#8A6F86").A(.55f), 3);
        Flat(c, r, 14, paper);
    }

    /// <summary>The pale dots on which one glues straight.</summary>
    static void Dots(SKCanvas c, SKRect r)
    {
        using var dot = Ink.Fill(Pal.Oat.A(.34f));
        // The grid is anchored at the top left, and what is left over falls to the right and
        // below. A width of 100 gives columns at 34 and 62; at 50 or less there are none.
        for (float y = r.Top + 34; y < r.Bottom - 16; y += 28)
        for (float x = r.Left + 34; x < r.Right - 16; x += 28)
            c.DrawCircle(x, y, 2, dot);
    }

    static void BinderRing(SKCanvas c, float from, float y, float to)
    {
        Ink.Dot(c, to, y, 9, Pal.Hex("#7A6488"));
        // The same curve is stroked three times, widest first, so outline, brass and gleam lie
        // side by side. It starts 20 left of `from`, which for Album is 6 outside the cover, and
        // ends in the hole drawn before it.
        foreach (var (color, width) in new[] { (Pal.Line(brass), 15f), (brass, 8f), (Pal.Butter, 3f) })
        {
            using var wire = Ink.Stroke(color, width);
            c.DrawPath(Shape.Curve(from - 20, y + 5, from, y - 9, to - 12, y - 9, to, y), wire);
        }
    }

    /// <summary>A photograph's paper, with the backdrop before which everybody was taken.</summary>
    static void Print(SKCanvas c, SKRect r, SKColor top, SKColor bottom)
    {
        Shadow(c, r, 8, 6, .3f, 5);
        Line(c, r, 8, Pal.Hex("#A98C86"), 4);
        Flat(c, r, 8, Pal.White);
        // The margin is 12 on three sides and 92 below, the broad foot of the print. A print of
        // 300 by 400 leaves a photo of 276 by 296.
        var photo = new SKRect(r.Left + 12, r.Top + 12, r.Right - 12, r.Bottom - 92);
        Slope(c, photo, 5, top, bottom);
        // The glow fades to the same white without opacity, so only its strength changes. It is
        // drawn through the photo's own round rectangle and so stays off the white margin.
        using var light = Ink.Glow(photo.Left + photo.Width * .3f, photo.Top + photo.Height * .3f, photo.Height * .8f, Pal.White.A(.55f), Pal.White.A(0));
        c.DrawRoundRect(photo, 5, 5, light);
    }

    /// <summary>The place that is kept for somebody.</summary>
    static void Vacancy(SKCanvas c, SKRect r)
    {
        Flat(c, r, 8, Pal.Hex("#EBDCC2").A(.75f));
        Dashes(c, In(r, 3), 6, Pal.Hex("#B39A8E"), 3.5f);
    }

    /// <summary>Four corners that hold a photograph.</summary>
    static void PhotoCorners(SKCanvas c, SKRect r, SKColor color)
    {
        const float Leg = 40;
        // `sx` and `sy` point into the photograph. Each corner starts 5 outside it and its legs
        // run 40 inwards: a left edge at 100 gives 95 to 135. Below 70 in width or height,
        // opposite legs would overlap.
        foreach (var (x, y, sx, sy) in new[] { (r.Left, r.Top, 1, 1), (r.Right, r.Top, -1, 1), (r.Left, r.Bottom, 1, -1), (r.Right, r.Bottom, -1, -1) })
        {
            float l = x - 5 * sx,
                t = y - 5 * sy;
            Ink.Form(c, Shape.Poly(l, t, l + Leg * sx, t, l, t + Leg * sy).Soft(3), color, 2.6f, 2);
        }
    }

    /// <summary>A strip of paper tape with torn ends. One sees through it a little.</summary>
    static void Tape(SKCanvas c, SKRect r, SKColor color)
    {
        const int Teeth = 5;
        float tooth = r.Height / Teeth;
        var edge = new SKPathBuilder();
        edge.MoveTo(r.Left, r.Top);
        edge.LineTo(r.Right, r.Top);
        // The outline runs clockwise, so this side is torn downwards: 6 in at the middle of each
        // tooth, then back out. With a height of 50 the notches lie at 5, 15, up to 45.
        for (int i = 0; i < Teeth; i++)
        {
            edge.LineTo(r.Right - 6, r.Top + (i + .5f) * tooth);
            edge.LineTo(r.Right, r.Top + (i + 1) * tooth);
        }
        edge.LineTo(r.Left, r.Bottom);
        // Counts down because the path now climbs the left side; counting up would make the
        // outline cross itself.
        for (int i = Teeth; i > 0; i--)
        {
            edge.LineTo(r.Left + 6, r.Top + (i - .5f) * tooth);
            edge.LineTo(r.Left, r.Top + (i - 1) * tooth);
        }
        edge.Close();
        var strip = edge.Detach();
        using (var soft = Ink.Blur(shade.A(.18f), 3))
        {
            c.Save();
            c.Translate(0, 3);
            c.DrawPath(strip, soft);
            c.Restore();
        }
        // The clip cuts both paper and stripes to the torn outline, and only Restore takes it off
        // again.
        c.Save();
        c.ClipPath(strip, SKClipOperation.Intersect, true);
        using (var paper = Ink.Fill(color.A(.9f)))
            c.DrawRect(r, paper);
        // Each stripe leans right by the strip's height, so the first starts that far to the left;
        // otherwise the lower left corner would stay bare.
        using (var stripe = Ink.Stroke(Pal.White.A(.4f), 7))
            for (float x = r.Left - r.Height; x < r.Right; x += 22)
                c.DrawLine(x, r.Bottom + 4, x + r.Height, r.Top - 4, stripe);
        c.Restore();
    }

    /// <summary>The stamp of the house, a little worn.</summary>
    static void Postmark(SKCanvas c, SKRect r)
    {
        var ink = Pal.Berry.A(.72f);
        float x = r.MidX,
            y = r.MidY,
            size = r.Width / 2;
        // All sizes follow half the width, so the rectangle should be square. At a width of 200
        // the outer ring reaches 97.5 from the middle and stays inside.
        using (var ring = Ink.Stroke(ink, size * .07f))
        {
            c.DrawCircle(x, y, size * .94f, ring);
            ring.StrokeWidth = size * .035f;
            c.DrawCircle(x, y, size * .8f, ring);
        }
        // The ovals are joined and filled once, because the translucent ink would darken wherever
        // two separate fills met.
        Ink.Flat(
            c,
            Shape.Union(
                Shape.Oval(x, y + size * .2f, size * .32f, size * .26f),
                Shape.Oval(x - size * .42f, y - size * .04f, size * .13f, size * .17f),
                Shape.Oval(x - size * .16f, y - size * .32f, size * .13f, size * .18f),
                Shape.Oval(x + size * .16f, y - size * .32f, size * .13f, size * .18f),
                Shape.Oval(x + size * .42f, y - size * .04f, size * .13f, size * .17f)
            ),
            ink
        );
    }
}
